import { useLayoutEffect, useState } from "react";

/** Chromium moves an element with the frames in it as they are; elsewhere frames load anew. */
interface Mover {
  moveBefore(moved: Element, before: Element | null): void;
}

function moveInto(place: Element, home: Element): void {
  if (home.isConnected && place.isConnected && "moveBefore" in place) (place as Mover).moveBefore(home, null);
  else place.append(home);
}

/**
 * An element to draw into that follows its place. What is drawn into the place itself begins anew in the next one, and
 * what was typed there is gone.
 */
export function useMovingHome(place: Element = document.body): Element {
  const [home] = useState(() => document.createElement("div"));
  useLayoutEffect(() => moveInto(place, home), [place, home]);
  useLayoutEffect(() => () => home.remove(), [home]);
  return home;
}
