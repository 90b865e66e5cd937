import { clamp } from "../../../core/clamp";
import { RT_GAP, RT_PAGE_H, RT_PAGE_W } from "../../../core/pages/paper";

export const RT_ZOOMS: readonly number[] = [0.5, 0.67, 0.75, 0.9, 1, 1.1, 1.25, 1.5, 1.75, 2];

export type Zoom = number | "fit";

const FIT = { marginsPx: 48, leastPx: 240, mostPx: 860 };
/** Widths are whole pixels, so a scale is never quite its step. */
const SAME_SCALE = 0.01;
/** The page in view is the one at this share of the stage's height. */
const READING_LINE = 0.3;

export function pageWidth(zoom: Zoom, stageWidth: number): number {
  return zoom === "fit" ? clamp(stageWidth - FIT.marginsPx, FIT.leastPx, FIT.mostPx) : Math.round(RT_PAGE_W * zoom);
}

export const zoomAbove = (scale: number) => RT_ZOOMS.find((step) => step > scale + SAME_SCALE);
export const zoomBelow = (scale: number) => RT_ZOOMS.findLast((step) => step < scale - SAME_SCALE);

/** The pages in a stage that scrolls. */
interface PageStack {
  scale: number;
  /** How far the stage is scrolled when the first page stands under the toolbar. */
  top: number;
}

const stepOf = ({ scale }: PageStack) => (RT_PAGE_H + RT_GAP) * scale;

export const scrollTopOf = (page: number, stack: PageStack) => Math.max(0, stack.top + (page - 1) * stepOf(stack));

export function pageAt(stage: { scrollTop: number; clientHeight: number }, stack: PageStack): number {
  return Math.floor((stage.scrollTop - stack.top + READING_LINE * stage.clientHeight) / stepOf(stack)) + 1;
}
