import { useCallback, useEffect, useRef, useState } from "react";
import { smoothly } from "../../common/media";
import { watchSize } from "../../common/watch-size";

/** Closer than this counts as at the end. */
const NEAR_PX = 80;
/** How long scroll events belong to a scroll that was made here. */
const OWN_SCROLL_MS = { smooth: 420, auto: 60 };

/**
 * Keeps the end of a growing list in sight. Whoever scrolls up is left there until the next entry comes. The list gets
 * `feed` and `scrolled`, the one element inside it `content`.
 */
export function useFollow(entries: number) {
  const feed = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  const isFollowing = useRef(true);
  const ownScroll = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isAway, setAway] = useState(false);

  const toEnd = useCallback((how: "smooth" | "auto") => {
    clearTimeout(ownScroll.current);
    ownScroll.current = setTimeout(() => {
      ownScroll.current = undefined;
    }, OWN_SCROLL_MS[how]);
    feed.current?.scrollTo?.({ top: feed.current.scrollHeight, behavior: how });
    isFollowing.current = true;
    setAway(false);
  }, []);

  useEffect(() => {
    if (entries > 0) toEnd(entries > 1 && smoothly() === "smooth" ? "smooth" : "auto");
  }, [entries, toEnd]);

  useEffect(() => {
    const follow = () => isFollowing.current && toEnd("auto");
    const ends = [feed.current, content.current].map((element) => element && watchSize(element, follow));
    return () => {
      clearTimeout(ownScroll.current);
      for (const end of ends) end?.();
    };
  }, [toEnd]);

  const scrolled = () => {
    const list = feed.current;
    if (!list || ownScroll.current !== undefined) return;
    isFollowing.current = list.scrollHeight - list.scrollTop - list.clientHeight < NEAR_PX;
    setAway(!isFollowing.current && entries > 0);
  };
  const jump = () => toEnd(smoothly() === "smooth" ? "smooth" : "auto");
  return { feed, content, isAway, scrolled, jump };
}
