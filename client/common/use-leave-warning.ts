import { useEffect } from "react";
import { sayNow } from "./lang";

export const mayLoseChanges = () => confirm(sayNow("Go on without saving your changes?", {}));

const unsaved = new Set<symbol>();

/** Asks when there is typing on the screen that is not stored yet. */
export const mayLeaveScreen = () => !unsaved.size || mayLoseChanges();

/** Somebody who goes back, reloads or closes the page is asked first while it holds typing that is not stored yet. */
export function useLeaveWarning(isUnsaved: boolean): void {
  useEffect(() => {
    if (!isUnsaved) return;
    const typing = Symbol();
    const askFirst = (leaving: BeforeUnloadEvent) => leaving.preventDefault();
    unsaved.add(typing);
    window.addEventListener("beforeunload", askFirst);
    return () => {
      unsaved.delete(typing);
      window.removeEventListener("beforeunload", askFirst);
    };
  }, [isUnsaved]);
}
