/*
 * Reads the full-screen state from the document itself, so leaving with the Escape key updates the
 * component as well. isFull is true only for the given element; if another one fills the screen,
 * toggleFull leaves that first.
 */
import { type RefObject, useSyncExternalStore } from "react";

function subscribe(changed: () => void): () => void {
  document.addEventListener("fullscreenchange", changed);
  return () => document.removeEventListener("fullscreenchange", changed);
}

/** A browser that has no full screen, or refuses it, leaves everything as it is. */
const tolerate = (change: Promise<void> | undefined) => void change?.catch(() => {});

export function leaveFullScreen(): void {
  if (document.fullscreenElement) tolerate(document.exitFullscreen());
}

export function useFullScreen(element: RefObject<HTMLElement | null>) {
  const shown = useSyncExternalStore(subscribe, () => document.fullscreenElement);
  return {
    isFull: Boolean(shown) && shown === element.current,
    toggleFull: () => (shown ? leaveFullScreen() : tolerate(element.current?.requestFullscreen?.())),
  };
}
