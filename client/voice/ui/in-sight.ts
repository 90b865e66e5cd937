import { type RefObject, useEffect } from "react";
import { createStore, useStore } from "../../common/store";

/** The parts of one kind that somebody can see just now. */
const parts = () => createStore<readonly Element[]>([]);

/** The conversation: without it the call bar shows Odalie's latest words, and a card opens the talk. */
export const TALK = parts();
/** The panel's own buttons, beside which the call bar is not needed. */
export const CALL_BUTTONS = parts();

/** So much of a part counts as in sight. */
const SEEN_SHARE = 0.5;

export function useSeen(kind: typeof TALK, part: RefObject<Element | null>): void {
  useEffect(() => {
    const element = part.current;
    if (!element || typeof IntersectionObserver === "undefined") return;
    const leave = () => kind.update((seen) => seen.filter((one) => one !== element));
    const observer = new IntersectionObserver(
      (entries) => {
        leave();
        if (entries.at(-1)?.isIntersecting) kind.update((seen) => [...seen, element]);
      },
      { threshold: SEEN_SHARE },
    );
    observer.observe(element);
    return () => {
      observer.disconnect();
      leave();
    };
  }, [kind, part]);
}

export const useIsInSight = (kind: typeof TALK): boolean => useStore(kind).length > 0;
