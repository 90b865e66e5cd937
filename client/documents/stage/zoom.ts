import { clamp } from "../../../core/clamp";
import { RT_ZOOMS } from "../../templates/dialog/stage-geometry";

/** The width of the page on the stage, in pixels. */
export const CE_STAGE_PAGE = 780;
export const CE_STAGE_ZOOMS = RT_ZOOMS;

const ROOM_BESIDE_PX = 48;
const SMALLEST_FIT = 0.4;
const LARGEST_FIT = 1.6;

export function fittedZoom(viewWidth: number): number {
  return clamp((viewWidth - ROOM_BESIDE_PX) / CE_STAGE_PAGE, SMALLEST_FIT, LARGEST_FIT);
}
