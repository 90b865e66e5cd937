// Whether the conversation is in sight: else the call bar shows Odalie's latest words, and a card opens the talk.
import { type RefObject, useEffect } from "react";
import { createStore, useStore } from "../../common/store";

/** The feeds of the panels that somebody can see just now. */
const seen = createStore<readonly Element[]>([]);

/** So much of a feed counts as in sight. */
const SEEN_SHARE = 0.5;

export function useSeen(feed: RefObject<Element | null>): void {
  useEffect(() => {
    const element = feed.current;
    if (!element || typeof IntersectionObserver === "undefined") return;
    const leave = () => seen.update((feeds) => feeds.filter((one) => one !== element));
    const observer = new IntersectionObserver(
      (entries) => {
        leave();
        if (entries.at(-1)?.isIntersecting) seen.update((feeds) => [...feeds, element]);
      },
      { threshold: SEEN_SHARE },
    );
    observer.observe(element);
    return () => {
      observer.disconnect();
      leave();
    };
  }, [feed]);
}

export const useIsTalkInSight = (): boolean => useStore(seen).length > 0;
