import { useCallback, useEffect, useLayoutEffect, useRef, useState } from "react";
import { ZMAuth } from "../access/auth";
import { takeSignInPlace, takeWaitingWork, type WaitingWork } from "../common/auth-return";
import { send } from "../common/events";
import { forgetOpenJob, type OpenJob, openJobOf } from "../common/open-jobs";
import { enterJob, enterPlace, followPlaces } from "../common/places";
import { local } from "../common/storage";
import { addressOn, rewriteAddress, without } from "./address";
import { loadRoute } from "./areas";
import { loadAuthScreen } from "./late-pieces";
import { ZMMeetingInvite } from "./meeting-invite";
import { type AuthView, isAuthView, isRoute, type RouteId, ZM_PRIVATE_ROUTES, ZM_ROUTES } from "./routes";

/** A link to somebody's own work leads there also when they have to sign in first. */
const LINKED_WHEN_SIGNED_IN: readonly RouteId[] = ["career", "account", "admin"];

/** Which screen shows, which jobs lie over it, which sign-in view covers it, and every way from one to the next. */
export function useNavigation(firstRoute: RouteId, firstAuthView?: AuthView) {
  const [route, setRoute] = useState(firstRoute);
  const [authView, setAuthView] = useState(firstAuthView ?? null);
  const [jobs, setJobs] = useState<readonly string[]>([]);
  const [menuOpen, setMenuOpen] = useState(false);
  /** Where the person was before the meeting asked them to sign in. */
  const beforeMeeting = useRef<RouteId | null>(null);
  const askedFor = useRef<RouteId | AuthView>(firstRoute);

  /** The screen on view stays until the next one can be drawn; of two that are on their way only the last one comes. */
  const whenLoaded = useCallback((next: RouteId | AuthView, loading: Promise<unknown>, draw: () => void) => {
    askedFor.current = next;
    const drawIfWanted = () => {
      if (askedFor.current === next) draw();
    };
    // A screen whose code did not arrive says so itself.
    return loading.then(drawIfWanted, drawIfWanted);
  }, []);

  const draw = useCallback((screen: RouteId, cover: AuthView | null, over: readonly string[] = []) => {
    beforeMeeting.current = null;
    setAuthView(cover);
    setRoute(screen);
    setJobs(over);
  }, []);

  const show = useCallback(
    (next: RouteId) =>
      whenLoaded(next, loadRoute(next), () => {
        enterPlace({ route: next, authView: null }, addressOn(next));
        draw(next, null);
        window.scrollTo(0, 0);
      }),
    [whenLoaded, draw],
  );

  const showSignIn = useCallback(
    (view: AuthView, behind: RouteId) =>
      whenLoaded(view, loadAuthScreen(), () => {
        enterPlace({ route: behind, authView: view, jobs });
        draw(behind, view, jobs);
      }),
    [whenLoaded, draw, jobs],
  );

  const go = useCallback(
    (asked: string) => {
      setMenuOpen(false);
      if (isAuthView(asked)) return void showSignIn(asked, route);
      if (!isRoute(asked)) return;
      // The live state: a person who has just signed in is signed in here too.
      const signedIn = ZMAuth.signedIn();
      if (asked === "meeting" && !signedIn) {
        return void showSignIn("signin", "meeting").then(() => {
          beforeMeeting.current = route;
        });
      }
      if ((asked === "account" || asked === "admin") && !signedIn) return void showSignIn("signin", route);
      void show(asked);
    },
    [route, show, showSignIn],
  );

  /** The address asked for this sign-in; left there, it would ask again after every reload. */
  const forgetAskedSignIn = () => rewriteAddress(without(addressOn(route), "auth"));

  const uncover = (screen: RouteId) => {
    enterPlace({ route: screen, authView: null, jobs });
    draw(screen, null, jobs);
  };

  const openJob = useCallback((opened: OpenJob) => setJobs(enterJob(opened)), []);

  const closeJob = (view: OpenJob["view"]) => {
    for (const id of jobs) if (openJobOf(id)?.view === view) forgetOpenJob(id);
    setJobs(jobs.filter(openJobOf));
  };

  const cancelAuthView = () => {
    forgetAskedSignIn();
    takeSignInPlace();
    uncover(beforeMeeting.current ?? route);
  };

  const meetingWaits = () => route === "meeting" && (ZMMeetingInvite.read() || location.hash.startsWith("#test="));

  /** Leads to what waited for the sign-in; false when nothing did. */
  const goOn = ({ handOff, hasPackage, place }: WaitingWork): boolean => {
    const linked = new URL(location.href).searchParams.get("route");
    if (handOff && isRoute(handOff.route)) {
      if (handOff.intent) {
        window.__zmPendingAuthResume = handOff;
        send("zm:auth-resume", handOff);
      }
      go(handOff.route);
    } else if (linked === route && LINKED_WHEN_SIGNED_IN.includes(route)) go(route);
    else if (hasPackage) go("career");
    else if (place && isRoute(place.route)) {
      // A mailed link opens without the search.
      const address = new URL(location.href);
      address.search = place.query;
      rewriteAddress(address);
      void show(place.route).then(() => place.job && send("zm:tailor", place.job));
    } else return false;
    return true;
  };

  const afterAuth = () => {
    forgetAskedSignIn();
    if (meetingWaits()) uncover(route);
    else if (!goOn(takeWaitingWork())) go("account");
  };

  /** The page was left for a provider's: it has opened on the last screen again. */
  const afterProvider = (waiting: WaitingWork, isNew: boolean) => {
    if (!meetingWaits() && !goOn(waiting) && isNew) go("account");
  };

  useEffect(
    () =>
      followPlaces(({ route: last, authView: view, jobs: over }) => {
        if (!isRoute(last)) return;
        const cover = isAuthView(view) && !ZMAuth.signedIn() ? view : null;
        if (!cover) takeSignInPlace();
        return whenLoaded(cover ?? last, cover ? loadAuthScreen() : loadRoute(last), () => draw(last, cover, over));
      }),
    [whenLoaded, draw],
  );

  useEffect(() => describePage(route), [route]);

  // Before anybody can see the screen: a reload in that very moment must not lead back to the last one.
  useLayoutEffect(() => {
    if (route !== "meeting") local.writeText("zm_route", route);
  }, [route]);

  useEffect(() => {
    rewriteAddress(addressOn(route));
    send("zm:route", { route, auth: authView !== null });
  }, [route, authView]);

  useEffect(() => {
    window.ZMAppNavigate = go;
    return () => {
      if (window.ZMAppNavigate === go) delete window.ZMAppNavigate;
    };
  }, [go]);

  const menu = { open: menuOpen, toggle: () => setMenuOpen((open) => !open) };
  const open = jobs.map(openJobOf);
  const opened = {
    inDrawer: open.find((job) => job?.view === "drawer")?.job,
    inTailoring: open.find((job) => job?.view === "tailoring")?.job,
  };
  return { route, authView, menu, go, show, opened, openJob, closeJob, cancelAuthView, afterAuth, afterProvider };
}

function describePage(route: RouteId): void {
  const { title, description } = ZM_ROUTES[route];
  const robots = ZM_PRIVATE_ROUTES.includes(route)
    ? "noindex,nofollow"
    : "index,follow,max-snippet:-1,max-image-preview:large";
  document.title = title;
  document.querySelector('meta[name="description"]')?.setAttribute("content", description);
  document.querySelector('meta[name="robots"]')?.setAttribute("content", robots);
}
