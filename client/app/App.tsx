/*
 * Ties the whole client together: it holds the résumé state, listens for events from other parts
 * of the app and decides which screen is drawn. State changes come from a check, the account, a
 * correction or a deletion, and all of them end in `setAtsState`, from which the screens and
 * dialogs are redrawn. Navigation owns the route and the opened jobs, apart from a job tailored in
 * the media viewer, which is kept here. A sign-in view goes before the meeting route, and both
 * replace the usual shell.
 */
import { lazy, Suspense, useCallback, useEffect, useState } from "react";
import type { AtsState } from "../../core/contract/ats";
import type { JobRecord, JobToTailor } from "../../core/contract/jobs";
import { useAuth, ZMAuth } from "../access/auth";
import { checkedHere } from "../ats/landing/checked-here";
import { afterDictionary } from "../common/dictionary";
import { listen } from "../common/events";
import { useChosenLanguage } from "../common/lang";
import { closeLayers } from "../common/layers";
import { local } from "../common/storage";
import { useStore } from "../common/store";
import { published, useFetched, usePublished, whenPublished } from "../common/surface";
import { toggleSavedJob, useSavedJobs } from "../jobs/saved-jobs";
import { AppScreen } from "./AppScreen";
import { Greeting } from "./Greeting";
import { useKept } from "./kept";
import { AuthScreen, ResumeChoice } from "./late-pieces";
import { MeetingRoute } from "./MeetingRoute";
import { Nav, NavMenu } from "./Nav";
import { ScreenGuard } from "./ScreenGuard";
import { type AppStart, useStartWork } from "./start-work";
import { useNavigation } from "./use-navigation";

/** Only a page inside a frame can have a design host, so only there the panel is fetched. */
const Tweaks = window.parent === window ? null : lazy(() => afterDictionary(() => import("./Tweaks")));

/**
 * Looked up at each use instead of once, because it may be published after this module has loaded.
 * Until then it gives undefined, hence the `?.` at the calls.
 */
const ATS = () => published("ZM_ATS");

/**
 * All hooks have to stay above the early returns for sign-in and the meeting, since React needs
 * them in the same order at every draw.
 */
export function App({ start }: { start: AppStart }) {
  // Whatever writes a date or a number below is drawn anew in the language that the person switches to.
  useChosenLanguage();
  const auth = useAuth();
  const navigation = useNavigation(start.route, start.signInLink?.mode);
  const { route, authView, menu, go, show, opened, openJob, closeJob, cancelAuthView, afterAuth } = navigation;
  // Only a stored "1" counts as detached; a missing value or "0" does not. `useKept` below gets
  // the same key with these two values.
  const [detached, setDetached] = useState(local.readText("zm_odalie_detached") === "1");
  // Read once, at the first draw. When nothing is published or stored by then it starts as null,
  // and the effects below may fill it later.
  const [atsState, setAtsState] = useState<AtsState | null>(() => ATS()?.loadState() ?? null);
  // Newcomers are greeted: nobody with a résumé in work or an account.
  const [introShown, setIntroShown] = useState(() => !start.signInLink && !atsState && !ZMAuth.hint());
  const saved = useSavedJobs();
  /** Tailored inside the media viewer instead of a dialog. */
  const [inMedia, setInMedia] = useState<JobToTailor | null>(null);
  const { inDrawer } = opened;
  // A job in the media viewer goes before one opened through navigation, so a single dialog serves
  // both.
  const tailored = inMedia ?? opened.inTailoring;

  const hasResume = Boolean(atsState?.profile);
  // Only lets the navigation bar treat the visitor as having a résumé. The kept "zm_resume" flag
  // and the meeting route go by `hasResume` alone.
  const isCheckedHere = useStore(checkedHere) !== null;
  const accountId = auth.account?.id;

  // The stored state is cleared before the one on screen, so a failed clearing leaves the résumé
  // visible. Only the dashboard is left for the upload screen; other routes stay where they are.
  const deleteResume = async () => {
    await ATS()?.clearState();
    setAtsState(null);
    if (route === "dashboard") show("upload");
  };

  // Prefers the stored state, then the one on screen, as the base for what the account holds. A
  // failed hydration gives null, and then the screen keeps what it shows. The function is made
  // anew whenever `atsState` changes, which matters to the effects that use it.
  const rehydrate = useCallback(async () => {
    const store = ATS();
    const adopted = await store?.hydrateFromAccount(store.loadState() ?? atsState ?? undefined).catch(() => null);
    if (adopted) setAtsState(adopted);
  }, [atsState]);

  useKept("zm_odalie_detached", detached ? "1" : "0");
  useKept("zm_resume", hasResume ? "1" : "0");
  useStartWork({ start, accountId, afterProvider: navigation.afterProvider });

  useEffect(
    () =>
      listen("zm:work-deleted", async () => {
        // A check that still runs would bring it back.
        await ATS()?.clearState();
        setAtsState(null);
      }),
    [],
  );

  useEffect(
    () =>
      listen("zm:career-corrected", (correction) => {
        // Without a connection the next check brings it.
        if (correction)
          ATS()
            ?.followCorrection(correction, setAtsState)
            .catch(() => {});
      }),
    [],
  );

  useEffect(
    () =>
      listen("zm:tailor", async (job) => {
        // An event without a job or without an id is ignored.
        if (!job?.id) return;
        // Without the viewer the dialog serves.
        const viewer = job.mediaPlayer === true ? await whenPublished("ZMMedia").catch(() => undefined) : undefined;
        // The viewer's workspace is opened before the job is set, so that it is already there when
        // the dialog is drawn with `mediaPlayer`.
        viewer?.openWorkspace({ title: `Job match · ${job.title || "Tailored resume"}` });
        if (viewer) setInMedia(job);
        else openJob({ view: "tailoring", job });
      }),
    [openJob],
  );

  // Uses nothing that changes between draws, so its empty dependency list is right and its
  // identity stays the same.
  const followOwnPostings = useCallback(async () => {
    // Without a connection they are scored at the next visit.
    const scored = await ATS()
      ?.followOwnPostings()
      .catch(() => null);
    if (scored) setAtsState(scored);
  }, []);

  // The time of the check stands for the check as a whole. Depending on all of `atsState` could
  // start the scoring again after each result, because the result is itself stored there.
  const checkedAt = atsState?.check?.checkedAt;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another check or account asks for other scores
  useEffect(() => {
    // Without a finished check there is nothing to score against, so nothing is requested.
    if (checkedAt) void followOwnPostings();
  }, [accountId, checkedAt]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another account brings another state
  useEffect(() => {
    // `rehydrate` is left out of the dependencies because it changes with `atsState`, which it
    // sets itself; listing it could make the effect feed itself.
    if (accountId) void rehydrate();
  }, [accountId]);

  useEffect(() => {
    // Scoring waits until the account's state has been taken over, so the two do not compete for
    // `setAtsState`. A failed hydration is caught inside `rehydrate`, and the scoring still
    // follows.
    const stopUpdated = listen("zm:ownjd-updated", () => void rehydrate().then(followOwnPostings));
    const stopForm = listen("zm:ownjd-form", () => void show("jobs"));
    const stopOpen = listen("zm:ownjd-open", (job) => {
      // The drawer is opened only after `show` has finished, because a change of route runs
      // `closeLayers`.
      if (job?.id) void show("jobs").then(() => openJob({ view: "drawer", job }));
    });
    // This effect runs again whenever `rehydrate` changes, so with each new `atsState`. Without
    // the cleanup the old listeners would pile up and one event would be handled several times.
    return () => {
      stopUpdated();
      stopForm();
      stopOpen();
    };
  }, [rehydrate, followOwnPostings, show, openJob]);

  // At this moment the last screen has gone with all that it had opened, and the next one has yet to open anything.
  // biome-ignore lint/correctness/useExhaustiveDependencies: at every change of the screen
  useEffect(() => closeLayers, [route]);

  // The component is asked for only when there is a job to show, and drawn only when both the job
  // and the component are there. The same goes for the dialog on the next line.
  const JobDrawer = useFetched("JobDrawer", inDrawer !== undefined);
  const CvImproveDialog = useFetched("CvImproveDialog", tailored !== undefined);
  const VoiceCallBar = usePublished("VoiceCallBar");
  const OdalieSheet = usePublished("OdalieSheet");
  const OdalieDraftEditor = usePublished("OdalieDraftEditor");

  // Stands before the meeting check, so a person who has to sign in for a meeting sees this screen
  // first, with the message that fits the meeting.
  if (authView) {
    // The token goes only to the view its link was made for; any other view gets an empty one.
    const fromMail = start.signInLink?.mode === authView ? start.signInLink.token : "";
    // Whoever came this far without an account most likely has none.
    const isNew = authView === "signin" && local.readText("zm_wiz_auth_package") !== null;
    return (
      <AuthScreen
        mode={isNew ? "signup" : authView}
        token={fromMail}
        message={isNew ? PACKAGE_WAITS : route === "meeting" ? meetingMessage() : ""}
        onCancel={cancelAuthView}
        onDone={afterAuth}
      />
    );
  }

  // The meeting is drawn without the shell, so the navigation bar, drawer, dialogs and call bar
  // below are not mounted there.
  if (route === "meeting") {
    return <MeetingRoute auth={auth} go={go} hasResume={hasResume} menu={menu} message={meetingMessage()} />;
  }

  const tailor = (job: JobRecord) => openJob({ view: "tailoring", job });
  // Closing has to match how the job was opened. One from navigation is closed there; one in the
  // viewer needs both steps, since closing the viewer alone would leave `inMedia` set and the
  // dialog on screen.
  const closeTailoring = () => {
    if (!inMedia) return closeJob("tailoring");
    published("ZMMedia")?.close();
    setInMedia(null);
  };

  // `key={route}` mounts the screen and its guard anew at each change of route, so no local state
  // passes from one screen to the next. The drawer's key does the same for each job.
  return (
    <div className="app-shell">
      <Nav route={route} go={go} hasResume={hasResume || isCheckedHere} onMenu={menu.toggle} menuOpen={menu.open} />
      {menu.open && <NavMenu route={route} go={go} />}
      {introShown && <Greeting onDone={() => setIntroShown(false)} />}
      <main className="page" key={route} data-route={route}>
        <ScreenGuard>
          <AppScreen
            route={route}
            go={go}
            atsState={atsState}
            onCheck={setAtsState}
            onDeleteResume={deleteResume}
            saved={saved}
            onSave={toggleSavedJob}
            onOpen={(job) => openJob({ view: "drawer", job })}
            onTailor={tailor}
            odalieDetached={detached}
            onOdalieDetach={setDetached}
          />
        </ScreenGuard>
      </main>
      <ResumeChoice auth={auth} />
      {VoiceCallBar && <VoiceCallBar />}
      {OdalieSheet && <OdalieSheet />}
      {OdalieDraftEditor && <OdalieDraftEditor />}
      {inDrawer && JobDrawer && (
        <JobDrawer
          key={inDrawer.id}
          job={inDrawer}
          onClose={() => closeJob("drawer")}
          saved={saved.includes(inDrawer.id)}
          onSave={toggleSavedJob}
          match={atsState?.matchesById[inDrawer.id]}
          profile={atsState?.profile ?? null}
          onImproveCv={tailor}
        />
      )}
      {tailored && CvImproveDialog && (
        <CvImproveDialog job={tailored} mediaPlayer={inMedia !== null} go={go} onClose={closeTailoring} />
      )}
      {Tweaks && (
        <Suspense>
          <Tweaks />
        </Suspense>
      )}
    </div>
  );
}

/**
 * May stand below its use, because `App` reads it only when it draws, after the whole module has
 * run.
 */
const PACKAGE_WAITS = "Your documents are written as soon as you are signed in.";

/**
 * Reads the address at each call. A hash such as "#test=abc", the form that the admin test card
 * produces, asks for the administrator's account; any other hash, or none, asks for the account
 * that booked.
 */
function meetingMessage(): string {
  return location.hash.startsWith("#test=")
    ? "Sign in with the administrator account that started this untracked Odalie meeting test. You will return to the test meeting."
    : "Sign in with the Zelmora account that booked this meeting. After sign-in, you will return to the meeting page.";
}
