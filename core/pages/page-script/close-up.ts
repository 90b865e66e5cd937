// A last page with a few lines on it is saved as a typesetter would: by a little less space, and at last by slightly smaller type.
import type { Spacing } from "../page-data";
import type { Filled } from "./fill-pages";
import type { Page } from "./page";

interface Step {
  gap: number;
  leading: number;
  margin: number;
  /** Of the text. */
  size?: number;
}

/** Factors of the design's spacing, the gentlest first, and how much more than the pages hold each can take in. */
const STEPS: (Step & { takesIn: number })[] = [
  { gap: 0.82, leading: 0.96, margin: 1, takesIn: 0.04 },
  { gap: 0.64, leading: 0.91, margin: 1, takesIn: 0.11 },
  { gap: 0.5, leading: 0.88, margin: 0.8, takesIn: 0.2 },
  { gap: 0.5, leading: 0.88, margin: 0.7, size: 0.95, takesIn: 0.3 },
];
const AS_DESIGNED: Step = { gap: 1, leading: 1, margin: 1 };
const CLOSEST_LEADING = 1.3;
/** A job goes on overleaf sooner than leave more of the main column unused. */
const MOST_LEFT_EMPTY = 0.1;
/** A last page that is fuller is a page in its own right. */
const SHORT_PAGE = 0.5;
/** In a longer document nobody minds, and every trial lays all of it out again. */
const MOST_PAGES = 4;

/** Fills the pages, and again more closely if that saves a short last one. */
export function closedUp(root: HTMLElement, spacing: Spacing | null, fill: (mostLeftEmpty?: number) => Filled): Filled {
  if (!spacing) return fill();
  const space = ({ gap, leading, margin, size = 1 }: Step = AS_DESIGNED) => {
    const closest = Math.min(CLOSEST_LEADING, spacing.leading);
    root.style.setProperty("--rt-size-body", String(spacing.size * size));
    root.style.setProperty("--rt-gap", `${spacing.gap * gap}mm`);
    root.style.setProperty("--rt-leading", String(Math.max(closest, spacing.leading * leading)));
    root.style.setProperty("--rt-mx", `${spacing.marginX * margin}mm`);
    root.style.setProperty("--rt-my", `${spacing.marginY * margin}mm`);
  };
  space();
  const designed = fill();
  const { pages, cut } = designed;
  if (cut || pages.length < 2 || pages.length > MOST_PAGES) return designed;

  const excess = Math.max(excessOf(pages, "main"), excessOf(pages, "side"));
  const steps = STEPS.filter(({ takesIn }) => excess <= takesIn);
  for (const step of steps) {
    space(step);
    const closer = fill(MOST_LEFT_EMPTY);
    if (!closer.cut && closer.pages.length < pages.length) return closer;
  }
  space();
  if (steps.length) root.replaceChildren(...pages.map(({ element }) => element));
  return designed;
}

/** How much more a column holds than it has room for without the last page, as a share of that room. */
function excessOf(pages: readonly Page[], column: "main" | "side"): number {
  const flows = pages.map((page) => page[column]);
  const used = (flow: HTMLElement) =>
    flow.lastChild instanceof HTMLElement ? flow.lastChild.offsetTop + flow.lastChild.offsetHeight : 0;
  const last = flows.pop();
  if (!last?.hasChildNodes()) return 0;
  if (used(last) > last.clientHeight * SHORT_PAGE) return Number.POSITIVE_INFINITY;
  const room = flows.reduce((sum, { clientHeight }) => sum + clientHeight, 0);
  return flows.reduce((sum, flow) => sum + used(flow), used(last)) / room - 1;
}
