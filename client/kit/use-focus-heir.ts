import { type FocusEvent, useLayoutEffect, useRef } from "react";
import { focusableIn } from "./focusable";

/**
 * A press can take its own button away, and the focus with it. The first control that is left around it takes the focus
 * over, so that the keyboard goes on where it was. The element around them gets what is returned.
 */
export function useFocusHeir() {
  const last = useRef<{ control: Element; around: HTMLElement }>(undefined);
  useLayoutEffect(() => {
    if (!last.current || last.current.control.isConnected || document.activeElement !== document.body) return;
    focusableIn(last.current.around)[0]?.focus({ preventScroll: true });
  });
  return {
    onFocus({ target, currentTarget }: FocusEvent<HTMLElement>) {
      last.current = { control: target, around: currentTarget };
    },
    onBlur({ target, relatedTarget }: FocusEvent) {
      // Whoever presses beside everything has left. A dialog gives the focus back, and a button can wait for its work.
      if (!relatedTarget && !target.matches(":disabled")) last.current = undefined;
    },
  };
}
