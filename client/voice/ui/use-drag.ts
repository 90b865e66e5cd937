import { type PointerEvent, useEffect, useEffectEvent, useRef } from "react";

export interface Point {
  x: number;
  y: number;
}

/**
 * Moves something with the pointer. `place` is where it is; `moved` hears where the pointer takes it, until it is let
 * go anywhere on the page. The handle gets the returned function as `onPointerDown`.
 */
export function useDrag(place: Point, moved: (to: Point) => void) {
  const start = useRef<Point | null>(null);
  const move = useEffectEvent(({ clientX, clientY }: globalThis.PointerEvent) => {
    if (start.current) moved({ x: start.current.x + clientX, y: start.current.y + clientY });
  });

  useEffect(() => {
    const drop = () => {
      start.current = null;
    };
    const follow = (event: globalThis.PointerEvent) => move(event);
    window.addEventListener("pointermove", follow);
    window.addEventListener("pointerup", drop);
    window.addEventListener("pointercancel", drop);
    return () => {
      window.removeEventListener("pointermove", follow);
      window.removeEventListener("pointerup", drop);
      window.removeEventListener("pointercancel", drop);
    };
  }, []);

  return (event: PointerEvent) => {
    const control = event.target instanceof Element && event.target.closest("button, a");
    if (event.button !== 0 || (control && control !== event.currentTarget)) return;
    event.preventDefault();
    start.current = { x: place.x - event.clientX, y: place.y - event.clientY };
  };
}
