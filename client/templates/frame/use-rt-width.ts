import { type RefObject, useEffect, useState } from "react";
import { watchSize } from "../../common/watch-size";

const NARROWEST_PX = 160;

/** The width that an element gives its content, in whole pixels; the fallback until it is known. */
export function useRtWidth(element: RefObject<HTMLElement | null>, fallback = 600): number {
  const [width, setWidth] = useState(fallback);
  useEffect(() => {
    const { current } = element;
    if (current) return watchSize(current, () => setWidth(Math.max(NARROWEST_PX, Math.floor(current.clientWidth))));
  }, [element]);
  return width;
}
