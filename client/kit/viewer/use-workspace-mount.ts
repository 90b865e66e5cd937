import { useSyncExternalStore } from "react";
import { published } from "../../common/surface";
// Only the name's type: the viewer itself comes with its own chunk.
import type {} from "./viewer";

/** The viewer hides a little after it has closed, and says nothing then. */
const LOOK_AGAIN_MS = 500;

function subscribe(changed: () => void): () => void {
  document.addEventListener("zm-media-open", changed);
  document.addEventListener("zm-media-close", changed);
  const looking = setInterval(changed, LOOK_AGAIN_MS);
  return () => {
    document.removeEventListener("zm-media-open", changed);
    document.removeEventListener("zm-media-close", changed);
    clearInterval(looking);
  };
}

/** The element of the large working surface that a screen draws itself into; nothing while the surface is hidden. */
export function useWorkspaceMount(): HTMLElement | undefined {
  return useSyncExternalStore(subscribe, () => published("ZMMedia")?.workspaceMount());
}
