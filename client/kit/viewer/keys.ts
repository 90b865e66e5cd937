import { cycleFocus } from "../../common/focus";
import { focusableIn } from "../focusable";
import type { ImageZoom } from "./image-zoom";
import type { Playback } from "./playback";
import { ZOOM_STEP } from "./zoom";

interface KeyTarget {
  zoom: ImageZoom;
  playback: Playback;
  showing(): boolean;
  /** A workspace has the keys to itself, but for Escape and Tab. */
  isWorkspace(): boolean;
  step(by: number): void;
  toggleFullScreen(): void;
  close(): void;
}

export function followKeys(root: HTMLElement, target: KeyTarget): void {
  const { zoom, playback } = target;
  const keys: Record<string, () => void> = {
    ArrowLeft: () => target.step(-1),
    ArrowRight: () => target.step(1),
    " ": playback.toggle,
    k: playback.toggle,
    j: () => playback.skip(-1),
    l: () => playback.skip(1),
    m: playback.toggleMute,
    f: target.toggleFullScreen,
    "+": () => zoom.by(ZOOM_STEP),
    "=": () => zoom.by(ZOOM_STEP),
    "-": () => zoom.by(1 / ZOOM_STEP),
    "0": zoom.showWhole,
  };

  // A press on the picture, or a button that goes away, leaves the focus on the body: the keys are still the viewer's.
  document.addEventListener("keydown", (event) => {
    const from = event.target;
    if (!target.showing() || !(from instanceof Element) || !(from === document.body || root.contains(from))) return;
    if (event.key === "Escape") {
      // In full screen the key belongs to the browser, which leaves it.
      if (!document.fullscreenElement) target.close();
      return;
    }
    if (cycleFocus(event, focusableIn(root))) return;
    if (target.isWorkspace() || event.altKey || event.ctrlKey || event.metaKey) return;
    if (event.key.startsWith("Arrow") && from.matches("input")) return;
    if (event.key === " " && from.matches("button, a, input")) return;
    const act = keys[event.key.length === 1 ? event.key.toLowerCase() : event.key];
    if (!act) return;
    event.preventDefault();
    act();
  });
}
