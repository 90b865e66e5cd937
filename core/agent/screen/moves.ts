import type { ComputerAction } from "../../contract/voice";
import type { ScreenControl } from "./snapshot";

/** The picture that moves are made on; `viewportWidth` is the page's own width. */
export interface Picture {
  width: number;
  height: number;
  viewportWidth?: number;
}

/** A click in the middle of a control; while that is out of sight, the scroll that brings it there. */
export function moveTo({ bounds }: ScreenControl, picture: Picture): ComputerAction {
  const scale = picture.width / (picture.viewportWidth ?? picture.width);
  const x = Math.round((bounds.x + bounds.width / 2) * scale);
  const y = Math.round((bounds.y + bounds.height / 2) * scale);
  if (y >= 0 && y < picture.height) return { type: "click", x, y };
  const middle = Math.round(picture.height / 2);
  return { type: "scroll", x, y: middle, scroll_y: Math.round((y - middle) / scale) };
}
