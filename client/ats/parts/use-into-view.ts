import { type RefObject, useEffect, useRef } from "react";
import { smoothly } from "../../common/media";

/** Brings an element into view when it appears, for news that the person may not be looking at. */
export function useIntoView<Place extends HTMLElement>(block: ScrollLogicalPosition): RefObject<Place | null> {
  const place = useRef<Place>(null);
  useEffect(() => {
    place.current?.scrollIntoView({ block, behavior: smoothly() });
  }, [block]);
  return place;
}
