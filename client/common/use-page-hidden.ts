import { useSyncExternalStore } from "react";

function followVisibility(changed: () => void): () => void {
  document.addEventListener("visibilitychange", changed);
  return () => document.removeEventListener("visibilitychange", changed);
}

/** Whether the page is in a tab that nobody looks at. */
export const usePageHidden = () => useSyncExternalStore(followVisibility, () => document.hidden);
