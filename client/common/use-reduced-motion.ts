import { useSyncExternalStore } from "react";
import { followReducedMotion, prefersReducedMotion } from "./media";

/** As `prefersReducedMotion`, and renders again when it changes. */
export function useReducedMotion(): boolean {
  return useSyncExternalStore(followReducedMotion, prefersReducedMotion);
}
