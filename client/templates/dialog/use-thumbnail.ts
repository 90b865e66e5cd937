import { type RefObject, useEffect, useState } from "react";
import { watchSize } from "../../common/watch-size";

/** How far above and below what can be seen a thumbnail is kept. */
const NEAR_PX = 900;
/** A box this narrow is hidden or still being laid out. */
const NARROWEST_PX = 40;

/** An observer's margin widens its root only, so the root has to be the list that scrolls. */
function scrollerOf(element: Element): Element | null {
  const parent = element.parentElement;
  if (!parent || parent === document.body) return null;
  return /auto|scroll/.test(getComputedStyle(parent).overflowY) ? parent : scrollerOf(parent);
}

/** Every thumbnail lays out a résumé. They come to life one a frame, those in sight first, so that nothing stalls. */
const waiting = new Map<Element, () => void>();
let isDrawing = false;

function isInSight(box: Element): boolean {
  const { top, bottom } = box.getBoundingClientRect();
  return bottom > 0 && top < window.innerHeight;
}

function drawNext(): void {
  const all = [...waiting];
  const next = all.find(([box]) => isInSight(box)) ?? all[0];
  isDrawing = Boolean(next);
  if (!next) return;
  requestAnimationFrame(drawNext);
  const [box, draw] = next;
  waiting.delete(box);
  draw();
}

/** The width at which a box draws its thumbnail; 0 while it is far from sight, too narrow or waiting for its turn. */
export function useThumbnailWidth(box: RefObject<HTMLElement | null>): number {
  const [width, setWidth] = useState(0);
  const [isDrawn, setDrawn] = useState(typeof IntersectionObserver === "undefined");

  useEffect(() => {
    const { current } = box;
    if (current) return watchSize(current, () => setWidth(Math.floor(current.clientWidth)));
  }, [box]);

  const hasRoom = width > NARROWEST_PX;
  useEffect(() => {
    const { current } = box;
    if (!current || !hasRoom || typeof IntersectionObserver === "undefined") return;
    const drop = () => {
      waiting.delete(current);
      setDrawn(false);
    };
    const follow = (changes: IntersectionObserverEntry[]) => {
      if (!changes.at(-1)?.isIntersecting) return drop();
      waiting.set(current, () => setDrawn(true));
      if (!isDrawing) drawNext();
    };
    const near = new IntersectionObserver(follow, { root: scrollerOf(current), rootMargin: `${NEAR_PX}px 0px` });
    near.observe(current);
    return () => {
      near.disconnect();
      drop();
    };
  }, [box, hasRoom]);

  return isDrawn && hasRoom ? width : 0;
}
