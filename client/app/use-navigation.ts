import { useCallback, useEffect, useLayoutEffect, useRef, useState } from "react";
import { ZMAuth } from "../access/auth";
import { takeSignInPlace, zmTakeAuthReturn } from "../common/auth-return";
import { send } from "../common/events";
import { local } from "../common/storage";
import { rewriteAddress, without, withoutJobFilters } from "./address";
import { loadRoute } from "./areas";
import { loadAuthScreen } from "./late-pieces";
import { ZMMeetingInvite } from "./meeting-invite";
import { type AuthView, isAuthView, isRoute, type RouteId, ZM_PRIVATE_ROUTES, ZM_ROUTES } from "./routes";

/** A link to somebody's own work leads there also when they have to sign in first. */
const LINKED_WHEN_SIGNED_IN: readonly RouteId[] = ["career", "account", "admin"];

/** Which screen shows, which sign-in view covers it, and every way from one to the next. */
export function useNavigation(firstRoute: RouteId, firstAuthView?: AuthView) {
  const [route, setRoute] = useState(firstRoute);
  const [authView, setAuthView] = useState(firstAuthView ?? null);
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
    takeSignInPlace();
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
    const linked = new URL(location.href).searchParams.get("route");
    if (linked === route && LINKED_WHEN_SIGNED_IN.includes(route)) return go(route);
    const place = takeSignInPlace();
    if (local.readText("zm_wiz_auth_package") !== null) return go("career");
    if (!place) return go("account");
    // A mailed link opens without the search.
    const address = new URL(location.href);
    address.search = place.query;
    rewriteAddress(address);
    go(place.route);
  };

  useEffect(() => describePage(route), [route]);

  // Before anybody can see the screen: a reload in that very moment must not lead back to the last one.
  useLayoutEffect(() => {
    if (route !== "meeting") local.writeText("zm_route", route);
  }, [route]);

  useEffect(() => {
    if (route !== "meeting") {
      const address = new URL(location.href);
      const named = address.searchParams.get("route");
      // A reload shows the screen on view, not the one that the address opened with.
      if (isRoute(named) && named !== route) rewriteAddress(without(address, "route"));
    }
    send("zm:route", { route, auth: authView !== null });
  }, [route, authView]);

  useEffect(() => {
    window.ZMAppNavigate = go;
    return () => {
      if (window.ZMAppNavigate === go) delete window.ZMAppNavigate;
    };
  }, [go]);

  const menu = { open: menuOpen, toggle: () => setMenuOpen((open) => !open) };
  return { route, authView, menu, go, show, cancelAuthView, afterAuth };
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
