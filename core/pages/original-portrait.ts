import type { PhotoBox, PictureOnPage } from "../contract/original";

export interface Portrait extends PhotoBox {
  shape: "square" | "circle";
}

interface PageSize {
  width: number;
  height: number;
}

interface Range {
  least: number;
  most: number;
}

/** Of the page's width: from a small passport photo to the portrait of a cover page. */
const WIDTH: Range = { least: 0.09, most: 0.45 };
/** Width by height: from a narrow portrait to a square. */
const PROPORTIONS: Range = { least: 0.6, most: 1.06 };
/** Portraits stand by the name, or in the middle of a cover page. */
const LOWEST_MIDDLE = 0.55;
/** Signs and codes consist of even surfaces. */
const MOST_EVENNESS = 0.35;
/** So does a portrait before a plain wall, but no sign has as many colours. */
const LEAST_COLOURS = 95;

/** Upright like a passport photo no sign is, so one may be drawn. An empty field has no more than an edge. */
const PASSPORT: Range = { least: 0.72, most: 0.82 };
const FEWEST_COLOURS = 4;

const isWithin = (value: number, { least, most }: Range) => value >= least && value <= most;

/** The portrait on an original's first page. A wrong picture is worse than none: only one picture may be like it. */
export function portraitAmong(pictures: readonly PictureOnPage[], page: PageSize | undefined): Portrait | undefined {
  if (!page) return undefined;
  const proportionsOf = ([left, top, right, bottom]: PhotoBox["box"]) =>
    ((right - left) * page.width) / ((bottom - top) * page.height);
  const [portrait, ...others] = pictures.filter(({ box, evenness, colours, edge }) => {
    const [left, top, right, bottom] = box;
    const proportions = proportionsOf(box);
    const isDrawn = isWithin(proportions, PASSPORT) && colours >= FEWEST_COLOURS;
    return (
      isWithin(right - left, WIDTH) &&
      isWithin(proportions, PROPORTIONS) &&
      (top + bottom) / 2 <= LOWEST_MIDDLE &&
      (evenness <= MOST_EVENNESS || colours >= LEAST_COLOURS || isDrawn) &&
      // The frame cuts off a person's shoulders; a logo is whole.
      edge !== "free"
    );
  });
  if (!portrait || others.length > 0) return undefined;
  // Before a plain wall the corners of an upright photo are as free as those of a round one.
  const isRound = portrait.edge === "round" && !isWithin(proportionsOf(portrait.box), PASSPORT);
  return { page: 1, box: portrait.box, shape: isRound ? "circle" : "square" };
}
