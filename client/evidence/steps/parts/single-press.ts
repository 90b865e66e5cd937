import type { MouseEvent } from "react";

/**
 * For `onClickCapture` where a press puts another button in the place of the pressed one: the second half of a double
 * click would answer for a statement, or a step, that nobody has seen.
 */
export function dropSecondPress(press: MouseEvent): void {
  if (press.detail > 1) press.stopPropagation();
}
