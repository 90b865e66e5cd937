/** The width of the page on the stage, in pixels. */
export const CE_STAGE_PAGE = 780;
export const CE_STAGE_ZOOMS = [0.5, 0.67, 0.75, 0.9, 1, 1.1, 1.25, 1.5, 1.75, 2];

const ROOM_BESIDE_PX = 48;
const SMALLEST_FIT = 0.4;
const LARGEST_FIT = 1.6;
/** A step this close to the zoom would look like no step. */
const SAME_WITHIN = 0.01;

export function fittedZoom(viewWidth: number): number {
  return Math.min(LARGEST_FIT, Math.max(SMALLEST_FIT, (viewWidth - ROOM_BESIDE_PX) / CE_STAGE_PAGE));
}

/** The next step, if there is one. */
export const zoomedIn = (zoom: number) => CE_STAGE_ZOOMS.find((step) => step > zoom + SAME_WITHIN);
export const zoomedOut = (zoom: number) => CE_STAGE_ZOOMS.findLast((step) => step < zoom - SAME_WITHIN);
