import { createRoot } from "react-dom/client";
import { zmSetAuthReturn, zmTakeAuthReturn } from "../common/auth-return";
import { local } from "../common/storage";
import { publish, published } from "../common/surface";
import "../ats/pipeline/zm-ats";
import "../evidence/enter-evidence";
import { startBackdrop } from "../kit/backdrop/backdrop";
import { followButtonSet } from "../kit/button-sets";
import "../kit/kit.css";
import { App, type AppStart } from "./App";
import "./app.css";
import "../head/phone/phone.css";
import { asksForTalk, isMeetingLink, rewriteAddress, signInLinkIn, without, withoutFragment } from "./address";
import { loadRemainingAreas, loadRoute } from "./areas";
import { ZMMeetingInvite, zmCaptureMeetingInvite } from "./meeting-invite";
import { firstRoute } from "./routes";

declare module "../common/surface" {
  interface Surface {
    ZMMeetingInvite: typeof ZMMeetingInvite;
    zmSetAuthReturn: typeof zmSetAuthReturn;
    zmTakeAuthReturn: typeof zmTakeAuthReturn;
  }
}

/** Reads the address once, before anything mounts: what it asks for is taken out of it on the way. */
function readStart(): AppStart {
  const opened = new URL(location.href);
  const talkAsked = asksForTalk(opened);
  if (talkAsked) rewriteAddress(withoutFragment(without(opened, "talk")));
  const meetingLink = isMeetingLink(opened);
  zmCaptureMeetingInvite();
  return {
    talkAsked,
    signInLink: signInLinkIn(opened),
    route: firstRoute({
      asked: opened.searchParams.get("route"),
      meetingLink,
      remembered: local.readText("zm_route"),
      hasProfile: Boolean(published("ZM_ATS")?.loadState()?.profile),
    }),
  };
}

publish({ ZMMeetingInvite, zmSetAuthReturn, zmTakeAuthReturn });

followButtonSet();
const start = readStart();
const root = document.getElementById("root");
// The page's static content stays until the first screen can take its place.
loadRoute(start.route)
  .catch(() => {})
  .then(() => {
    if (root) createRoot(root).render(<App start={start} />);
    void loadRemainingAreas();
    startBackdrop();
  });
