import { type SyntheticEvent, useEffect, useState } from "react";

/** The place in a row of items. It moves on by itself, unless somebody points at the items or has the focus among them. */
export function useRotation(count: number, seconds: number | null) {
  const [position, setPosition] = useState(0);
  const [held, setHeld] = useState(false);
  const at = count ? position % count : 0;

  useEffect(() => {
    if (seconds === null || held || count < 2) return;
    const timer = setTimeout(() => setPosition((at + 1) % count), seconds * 1_000);
    return () => clearTimeout(timer);
  }, [at, held, count, seconds]);

  const look = ({ currentTarget }: SyntheticEvent) => setHeld(currentTarget.matches(":hover, :focus-within"));
  const hold = { onPointerEnter: look, onPointerLeave: look, onFocus: look, onBlur: look };
  return { at, setAt: setPosition, hold };
}
