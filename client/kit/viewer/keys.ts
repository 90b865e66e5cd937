import { cycleFocus } from "../../common/focus";
import { focusableIn } from "../focusable";
import { ZOOM_STEP } from "./frame";
import type { ImageZoom } from "./image-zoom";
import type { Playback } from "./playback";

interface KeyTarget {
  zoom: ImageZoom;
  playback: Playback;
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

  root.addEventListener("keydown", (event) => {
    if (event.key === "Escape") {
      // In full screen the key belongs to the browser, which leaves it.
      if (!document.fullscreenElement) target.close();
      return;
    }
    if (cycleFocus(event, focusableIn(root))) return;
    if (target.isWorkspace() || event.altKey || event.ctrlKey || event.metaKey || !(event.target instanceof Element))
      return;
    if (event.key.startsWith("Arrow") && event.target.matches("input")) return;
    if (event.key === " " && event.target.matches("button, a, input")) return;
    const act = keys[event.key.length === 1 ? event.key.toLowerCase() : event.key];
    if (!act) return;
    event.preventDefault();
    act();
  });
}
