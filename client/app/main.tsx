/*
 * Brings the page to life at module load: the shared functions are published, the address is read
 * into one start object, the opening place is recorded, and the app is mounted once the code of
 * its first screen has settled. The start object then goes into the app, which carries out the
 * errands found in the address. Remaining areas are fetched only after drawing has been set going,
 * so they do not compete with the first screen.
 */
import { startTransition } from "react";
import { createRoot } from "react-dom/client";
import { zmSetAuthReturn, zmTakeAuthReturn } from "../common/auth-return";
import { isMeetingLink } from "../common/meeting-links";
import { openPlaces, placeOfEntry } from "../common/places";
import { local } from "../common/storage";
import { publish, published } from "../common/surface";
import type { AppStart } from "./start-work";
import "../access/consent/ask";
import "../ats/pipeline/zm-ats";
import "../evidence/enter-evidence";
import { followButtonSet } from "../kit/buttons/button-sets";
import "../kit/kit.css";
import { App } from "./App";
import "./app.css";
import "../head/phone/phone.css";
import { rewriteAddress, signInLinkIn, takeErrands } from "./address";
import { loadRemainingAreas, loadRoute } from "./areas";
import { loadAuthScreen } from "./late-pieces";
import { ZMMeetingInvite, zmCaptureMeetingInvite } from "./meeting-invite";
import { Nav, NavMenu } from "./Nav";
import { firstRoute } from "./routes";
import { ScreenGuard } from "./ScreenGuard";

declare module "../common/surface" {
  interface Surface {
    Nav: typeof Nav;
    NavMenu: typeof NavMenu;
    ZMMeetingInvite: typeof ZMMeetingInvite;
    zmSetAuthReturn: typeof zmSetAuthReturn;
    zmTakeAuthReturn: typeof zmTakeAuthReturn;
  }
}

/** Reads the address once, before anything mounts: a screen that mounts writes its own parameters there. */
function readStart(): AppStart {
  // Rewriting the address bar does not change this object, so the meeting link is still recognised
  // below after zmCaptureMeetingInvite has cut off the fragment.
  const opened = new URL(location.href);
  const { errands, rest } = takeErrands(opened);
  zmCaptureMeetingInvite();
  // Compares object identity, not text: only a different URL object from takeErrands causes a
  // rewrite.
  if (rest !== opened) rewriteAddress(rest);
  return {
    errands,
    signInLink: signInLinkIn(opened),
    route: firstRoute({
      asked: placeOfEntry()?.route ?? opened.searchParams.get("route"),
      meetingLink: isMeetingLink(opened),
      remembered: local.readText("zm_route"),
      hasProfile: Boolean(published("ZM_ATS")?.loadState()?.profile),
    }),
  };
}

publish({ Nav, NavMenu, ZMMeetingInvite, zmSetAuthReturn, zmTakeAuthReturn });

const start = readStart();
openPlaces({ route: start.route, authView: start.signInLink?.mode ?? null });
const root = document.getElementById("root");

function draw(): void {
  if (!root) return;
  const app = (
    <ScreenGuard>
      <App start={start} />
    </ScreenGuard>
  );
  // In short steps, so that a slow phone answers to its person in between.
  startTransition(() => createRoot(root).render(app));
}

/**
 * When this is false, the list below holds a plain false, which allSettled counts as fulfilled. A
 * failed load does not stop the drawing either.
 */
const mayAskToSignIn = start.signInLink !== null || start.route === "meeting";
// The page's static content stays until the first screen can take its place.
void Promise.allSettled([loadRoute(start.route), mayAskToSignIn && loadAuthScreen(), followButtonSet()])
  .then(draw)
  .then(loadRemainingAreas);
