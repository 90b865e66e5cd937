import { published } from "../../common/surface";
import type { Backdrop } from "../backdrop/backdrop";

/**
 * One player's hold on the moving backdrop, which competes with films for the graphics processor. The backdrop arrives
 * late, so it is looked up at every start; only what was held is released.
 */
export function backdropHold(): (on: boolean) => void {
  let held: Backdrop | undefined;
  return (on) => {
    if (on === Boolean(held)) return;
    held?.hold(false);
    held = on ? published("zmBackdrop") : undefined;
    held?.hold(true);
  };
}
