/*
 * Keeps a component in step with a media query, except that changes are held back while the page
 * carries the viewer's class.
 */
import { useEffect, useState } from "react";
import { matches } from "../../common/media";

const viewerOpen = () => document.documentElement.classList.contains("zmm-on");

/** Follows a media query, but holds still while the media viewer covers the page. */
export function useMedia(query: string): boolean {
  const [held, setHeld] = useState(() => matches(query));
  useEffect(() => {
    const follow = () => setHeld(matches(query));
    const changed = () => {
      if (!viewerOpen()) follow();
    };
    const list = matchMedia(query);
    list.addEventListener("change", changed);
    // Catches up with a change that was skipped while the viewer was open.
    document.addEventListener("zm-media-close", follow);
    // The initial state is computed only once, so a new query needs a fresh reading here.
    follow();
    return () => {
      list.removeEventListener("change", changed);
      document.removeEventListener("zm-media-close", follow);
    };
  }, [query]);
  return held;
}
