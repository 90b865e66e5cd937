/*
 * Keeps the screen position of a floating card, restores it from local storage and moves it by
 * pointer or arrow key. Both kinds of move end in the same state, and an effect then stores the
 * new place, but only while the card floats. A stored value without two finite numbers is passed
 * over for a computed first place.
 */
import { type KeyboardEvent, useEffect, useState } from "react";
import { clamp } from "../../../../core/clamp";
import { isRecord, local } from "../../../common/storage";
import { useDrag } from "../use-drag";

const PLACE_KEY = "zm_odalie_position";
const EDGE_PX = 12;
const STEP_PX = 24;
/** As much of the card as stays on the screen, to take hold of it again. */
const KEPT = { width: 840, height: 120 };

interface Place {
  left: number;
  top: number;
}

const isPlace = (value: unknown): value is Place =>
  isRecord(value) && Number.isFinite(value.left) && Number.isFinite(value.top);

const within = (value: number, most: number) => clamp(value, EDGE_PX, most);

const cardWidth = () => Math.min(KEPT.width, innerWidth - 2 * EDGE_PX);

/**
 * Near the right edge: a 1280 px window gives 1280 - 840 - 24 = 416. At 400 px the card is 376
 * wide and the sum gives 0, so the edge of 12 wins.
 */
const firstPlace = (): Place => ({ left: Math.max(EDGE_PX, innerWidth - cardWidth() - 2 * EDGE_PX), top: 72 });

const STEPS: Record<string, Place> = {
  ArrowLeft: { left: -STEP_PX, top: 0 },
  ArrowRight: { left: STEP_PX, top: 0 },
  ArrowUp: { left: 0, top: -STEP_PX },
  ArrowDown: { left: 0, top: STEP_PX },
};

/** Where the card floats. Its handle moves it by pointer and by arrow keys. */
export function useFloating(isFloating: boolean) {
  const [place, setPlace] = useState(() => local.readJson(PLACE_KEY, isPlace) ?? firstPlace());
  useEffect(() => {
    if (isFloating) local.writeJson(PLACE_KEY, place);
  }, [isFloating, place]);

  const onPointerDown = useDrag({ x: place.left, y: place.top }, ({ x, y }) =>
    setPlace({
      left: within(x, innerWidth - cardWidth() - EDGE_PX),
      top: within(y, innerHeight - KEPT.height - EDGE_PX),
    }),
  );

  function onKeyDown(event: KeyboardEvent): void {
    const step = STEPS[event.key];
    if (!step) return;
    // Keys without a step have returned by now and keep their usual effect; an arrow would
    // otherwise scroll the page too.
    event.preventDefault();
    setPlace({
      left: within(place.left + step.left, innerWidth - 120),
      top: within(place.top + step.top, innerHeight - 80),
    });
  }
  return { place, handle: { onPointerDown, onKeyDown } };
}
