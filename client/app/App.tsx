import { lazy, Suspense, useCallback, useEffect, useRef, useState } from "react";
import type { AtsState } from "../../core/contract/ats";
import type { JobRecord } from "../../core/contract/jobs";
import { useAuth, ZMAuth } from "../access/auth";
import { zmTakeAuthReturn } from "../common/auth-return";
import { listen, send } from "../common/events";
import { isTextList, local } from "../common/storage";
import { published, usePublished } from "../common/surface";
import { AppScreen } from "./AppScreen";
import { type Errands, rewriteAddress, type SignInLink, without, withoutJobFilters } from "./address";
import { loadRoute } from "./areas";
import { Greeting } from "./Greeting";
import { AuthScreen, loadAuthScreen, ResumeChoice } from "./late-pieces";
import { MeetingRoute } from "./MeetingRoute";
import { ZMMeetingInvite } from "./meeting-invite";
import { Nav, NavMenu } from "./Nav";
import { type AuthView, isAuthView, isRoute, type RouteId, ZM_PRIVATE_ROUTES, ZM_ROUTES } from "./routes";
import { ScreenGuard } from "./ScreenGuard";
import { useStartWork } from "./start-work";

export interface AppStart {
  route: RouteId;
  /** What the address asked for when the page was opened. */
  signInLink: SignInLink | null;
  errands: Errands;
}

interface Tailoring {
  job: JobRecord;
  /** Shown inside the media viewer instead of a dialog. */
  inMedia: boolean;
}

/** Only a page inside a frame can have a design host, so only there the panel is fetched. */
const Tweaks = window.parent === window ? null : lazy(() => import("./Tweaks"));

const ATS = () => published("ZM_ATS");

/** Writes a value to the device at every change, unless the device is being emptied for another owner. */
function useKept(key: string, value: string): void {
  useEffect(() => {
    if (!ZMAuth.wiping()) local.writeText(key, value);
  }, [key, value]);
}

const readSaved = () => local.readJson("zm_saved", isTextList) ?? [];

export function App({ start }: { start: AppStart }) {
  const auth = useAuth();
  const [route, setRoute] = useState(start.route);
  const [authView, setAuthView] = useState<AuthView | null>(start.signInLink?.mode ?? null);
  const [introShown, setIntroShown] = useState(!start.signInLink);
  const [detached, setDetached] = useState(local.readText("zm_odalie_detached") === "1");
  const [atsState, setAtsState] = useState<AtsState | null>(() => ATS()?.loadState() ?? null);
  const [saved, setSaved] = useState(readSaved);
  const [openJob, setOpenJob] = useState<JobRecord | null>(null);
  const [tailoring, setTailoring] = useState<Tailoring | null>(null);
  const [menuOpen, setMenuOpen] = useState(false);
  /** Where the person was before the meeting asked them to sign in. */
  const beforeMeeting = useRef<RouteId | null>(null);
  const askedFor = useRef<RouteId | AuthView>(start.route);

  const hasResume = Boolean(atsState?.profile);
  const accountId = auth.account?.id;

  /** The screen on view stays until the next one can be drawn; of two that are on their way only the last one comes. */
  const whenLoaded = useCallback((next: RouteId | AuthView, loading: Promise<unknown>, draw: () => void) => {
    askedFor.current = next;
    const drawIfWanted = () => {
      if (askedFor.current === next) draw();
    };
    // A screen whose code did not arrive says so itself.
    loading.then(drawIfWanted, drawIfWanted);
  }, []);

  const show = useCallback(
    (next: RouteId) =>
      whenLoaded(next, loadRoute(next), () => {
        beforeMeeting.current = null;
        setAuthView(null);
        setRoute(next);
        window.scrollTo(0, 0);
      }),
    [whenLoaded],
  );

  const showSignIn = useCallback(
    (view: AuthView, behind?: RouteId) =>
      whenLoaded(view, loadAuthScreen(), () => {
        setAuthView(view);
        if (behind) setRoute(behind);
      }),
    [whenLoaded],
  );

  const go = useCallback(
    (asked: string) => {
      setMenuOpen(false);
      if (isAuthView(asked)) return showSignIn(asked);
      if (!isRoute(asked)) return;
      // The live state: a person who has just signed in is signed in here too.
      const signedIn = ZMAuth.signedIn();
      if (asked === "meeting" && !signedIn) {
        beforeMeeting.current = route;
        return showSignIn("signin", "meeting");
      }
      if ((asked === "account" || asked === "admin") && !signedIn) return showSignIn("signin");
      if (route === "jobs" && asked !== "jobs") rewriteAddress(withoutJobFilters(new URL(location.href)));
      show(asked);
    },
    [route, show, showSignIn],
  );

  /** The address asked for this sign-in; left there, it would ask again after every reload. */
  const forgetAskedSignIn = () => rewriteAddress(without(new URL(location.href), "auth"));

  const cancelAuthView = () => {
    forgetAskedSignIn();
    setAuthView(null);
    if (beforeMeeting.current) setRoute(beforeMeeting.current);
    beforeMeeting.current = null;
  };

  const afterAuth = () => {
    forgetAskedSignIn();
    beforeMeeting.current = null;
    if (route === "meeting" && (ZMMeetingInvite.read() || location.hash.startsWith("#test="))) {
      return setAuthView(null);
    }
    const handOff = zmTakeAuthReturn();
    if (handOff && isRoute(handOff.route)) {
      if (handOff.intent) {
        window.__zmPendingAuthResume = handOff;
        send("zm:auth-resume", handOff);
      }
      return go(handOff.route);
    }
    go(local.readText("zm_wiz_auth_package") === null ? "account" : "career");
  };

  /** Stays the same function, so that a long list redraws one card and not all. */
  const toggleSaved = useCallback(
    (id: string) => setSaved((ids) => (ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id])),
    [],
  );

  const completeCheck = useCallback((state: AtsState) => setAtsState(state), []);

  const deleteResume = async () => {
    await ATS()?.clearState();
    setAtsState(null);
    if (route === "dashboard") show("upload");
  };

  const rehydrate = useCallback(async () => {
    const store = ATS();
    const adopted = await store?.hydrateFromAccount(store.loadState() ?? atsState ?? undefined).catch(() => null);
    if (adopted) setAtsState(adopted);
  }, [atsState]);

  useKept("zm_odalie_detached", detached ? "1" : "0");
  useStartWork({ start, accountId, showAccount: () => show("account") });

  useEffect(() => {
    const text = ZM_ROUTES[route];
    document.title = text.title;
    document.querySelector('meta[name="description"]')?.setAttribute("content", text.description);
    document
      .querySelector('meta[name="robots"]')
      ?.setAttribute(
        "content",
        ZM_PRIVATE_ROUTES.includes(route) ? "noindex,nofollow" : "index,follow,max-snippet:-1,max-image-preview:large",
      );
  }, [route]);

  useEffect(
    () =>
      listen("zm:tailor", (job) => {
        if (!job?.id) return;
        const inMedia = job.mediaPlayer === true;
        if (inMedia) published("ZMMedia")?.openWorkspace({ title: `Job match · ${job.title || "Tailored resume"}` });
        setTailoring({ job, inMedia });
      }),
    [],
  );

  useEffect(() => {
    if (route !== "meeting") {
      if (!ZMAuth.wiping()) local.writeText("zm_route", route);
      const address = new URL(location.href);
      const named = address.searchParams.get("route");
      // A reload shows the screen on view, not the one that the address opened with.
      if (isRoute(named) && named !== route) rewriteAddress(without(address, "route"));
    }
    send("zm:route", { route, auth: authView !== null });
  }, [route, authView]);

  useKept("zm_resume", hasResume ? "1" : "0");
  useKept("zm_saved", JSON.stringify(saved));

  // A job can be opened before its drawer has had an idle moment to arrive in; a failed load is tried at the next one.
  useEffect(() => {
    if (openJob) loadRoute("jobs").catch(() => {});
  }, [openJob]);

  // Saved jobs belong to one evidence: another one starts without them. Another tab may save some too.
  useEffect(() => {
    const readAgain = () => setSaved(readSaved());
    const changed = ({ key }: StorageEvent) => {
      if (key === "zm_saved") readAgain();
    };
    const stopListening = listen("zm:evidence-cleared", readAgain);
    window.addEventListener("storage", changed);
    return () => {
      stopListening();
      window.removeEventListener("storage", changed);
    };
  }, []);

  useEffect(() => {
    window.ZMAppNavigate = go;
    return () => {
      if (window.ZMAppNavigate === go) delete window.ZMAppNavigate;
    };
  }, [go]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another account brings another state
  useEffect(() => {
    if (accountId) void rehydrate();
  }, [accountId]);

  useEffect(() => {
    const stopUpdated = listen("zm:ownjd-updated", () => void rehydrate());
    const stopOpen = listen("zm:ownjd-open", (job) => {
      if (!job?.id) return;
      setOpenJob(job);
      show("jobs");
    });
    return () => {
      stopUpdated();
      stopOpen();
    };
  }, [rehydrate, show]);

  const JobDrawer = usePublished("JobDrawer");
  const CvImproveDialog = usePublished("CvImproveDialog");
  const VoiceCallBar = usePublished("VoiceCallBar");
  const OdalieSheet = usePublished("OdalieSheet");
  const OdalieDraftEditor = usePublished("OdalieDraftEditor");

  if (authView) {
    const fromMail = start.signInLink?.mode === authView ? start.signInLink.token : "";
    return (
      <AuthScreen
        mode={authView}
        token={fromMail}
        message={route === "meeting" ? meetingMessage() : ""}
        onCancel={cancelAuthView}
        onDone={afterAuth}
      />
    );
  }

  const menu = { open: menuOpen, toggle: () => setMenuOpen((open) => !open) };
  if (route === "meeting") {
    return <MeetingRoute auth={auth} go={go} hasResume={hasResume} menu={menu} message={meetingMessage()} />;
  }

  const closeTailoring = () => {
    if (tailoring?.inMedia) published("ZMMedia")?.close();
    setTailoring(null);
  };

  return (
    <div className="app-shell">
      <Nav route={route} go={go} hasResume={hasResume} onMenu={menu.toggle} menuOpen={menuOpen} />
      {menuOpen && <NavMenu route={route} go={go} />}
      {introShown && <Greeting onDone={() => setIntroShown(false)} />}
      <main className="page" key={route}>
        <ScreenGuard>
          <AppScreen
            route={route}
            go={go}
            atsState={atsState}
            onCheck={completeCheck}
            onDeleteResume={deleteResume}
            saved={saved}
            onSave={toggleSaved}
            onOpen={setOpenJob}
            onTailor={(job) => setTailoring({ job, inMedia: false })}
            odalieDetached={detached}
            onOdalieDetach={setDetached}
          />
        </ScreenGuard>
      </main>
      <ResumeChoice auth={auth} />
      {VoiceCallBar && <VoiceCallBar />}
      {OdalieSheet && <OdalieSheet />}
      {OdalieDraftEditor && <OdalieDraftEditor />}
      {openJob && JobDrawer && (
        <JobDrawer
          key={openJob.id}
          job={openJob}
          onClose={() => setOpenJob(null)}
          saved={saved.includes(openJob.id)}
          onSave={toggleSaved}
          match={atsState?.matchesById[openJob.id]}
          profile={atsState?.profile ?? null}
          onImproveCv={(job) => setTailoring({ job, inMedia: false })}
        />
      )}
      {tailoring && CvImproveDialog && (
        <CvImproveDialog job={tailoring.job} mediaPlayer={tailoring.inMedia} go={go} onClose={closeTailoring} />
      )}
      {Tweaks && (
        <Suspense>
          <Tweaks />
        </Suspense>
      )}
    </div>
  );
}

function meetingMessage(): string {
  return location.hash.startsWith("#test=")
    ? "Sign in with the administrator account that started this untracked Odalie meeting test. You will return to the test meeting."
    : "Sign in with the Zelmora account that booked this meeting. After sign-in, you will return to the meeting page.";
}
