import { useSyncExternalStore } from "react";
import { prefersReducedMotion, REDUCED_MOTION } from "./media";

function subscribe(changed: () => void): () => void {
  if (typeof matchMedia !== "function") return () => {};
  const list = matchMedia(REDUCED_MOTION);
  list.addEventListener("change", changed);
  return () => list.removeEventListener("change", changed);
}

/** As `prefersReducedMotion`, and renders again when the system's setting changes. */
export function useReducedMotion(): boolean {
  return useSyncExternalStore(subscribe, prefersReducedMotion);
}
