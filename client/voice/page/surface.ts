import { signedIn } from "../../access/session/session";
import { zmvVisible } from "./geometry";
import { zmvCurrentRoute } from "./navigation-guard";

/** What lies over the page and can be worked in; other dialogs leave the agent where she was. */
const OVERLAYS = ".zmm, [data-zmv-surface]";

/** The first of these that is there holds the work. */
const SCREENS = [".wz-wrap", ".app-shell .page", ".app-shell .zm-meeting-page"];

/** Whether the app is on screen: not the sign-in, and a meeting only for somebody signed in. */
export function zmvEvidenceActive(): boolean {
  if (document.querySelector(".auth-screen")) return false;
  if (document.querySelector(".app-shell .zm-meeting-page") && signedIn()) return true;
  return (document.querySelector(".app-shell .page")?.childElementCount ?? 0) > 0;
}

/** The one part of the page that the agent reads and works in. */
export function zmvEvidenceSurface(): HTMLElement {
  // A name or a résumé shown to an administrator must not lead the agent to change accounts.
  if (!zmvEvidenceActive() || zmvCurrentRoute() === "admin") {
    throw new Error(
      "Odalie's browser tools only run inside the signed-in Evidence, ATS check, Matches or meeting workflow.",
    );
  }
  const surface = topOverlay() ?? SCREENS.map((screen) => document.querySelector<HTMLElement>(screen)).find(Boolean);
  if (!surface || !zmvVisible(surface)) {
    throw new Error("The current allowed Zelmora workspace screen is not available in the browser.");
  }
  return surface;
}

function topOverlay(): HTMLElement | undefined {
  const height = (overlay: Element) => Number.parseInt(getComputedStyle(overlay).zIndex, 10) || 0;
  return [...document.querySelectorAll<HTMLElement>(OVERLAYS)]
    .filter(zmvVisible)
    .sort((a, b) => height(b) - height(a))[0];
}
