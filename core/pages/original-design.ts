import type { DesignInput, TemplateSpec } from "../contract/design";
import { rtEnsure, rtLum } from "./colour";
import { designOf } from "./normalize";
import type { Portrait } from "./original-portrait";

/** The colours of a page, row by row. Margins hold no text, so the cells at the edges show what is painted there. */
type Grid = readonly (readonly string[])[];

/** No printer leaves more of a page's width white at one side. */
const WIDEST_MARGIN = 1 / 7;

/** Pictures of paper vary by a few steps of a channel. */
const LEAST_DIFFERENCE = 14;
const PAPER_WIDTH_MM = 210;
/** Of a mark to what it stands on, by the web's accessibility guidelines. */
const LEAST_CONTRAST = 3;

const channelsOf = (colour: string) => [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));

function difference(one: string, other: string): number {
  const second = channelsOf(other);
  return channelsOf(one).reduce((sum, channel, index) => sum + Math.abs(channel - (second[index] ?? 0)), 0);
}

function middle(colours: readonly string[]): string {
  const sorted = [...colours].sort((one, other) => rtLum(one) - rtLum(other));
  return sorted[Math.floor(sorted.length / 2)] ?? "#ffffff";
}

const lighter = (one: string, other: string) => (rtLum(one) > rtLum(other) ? one : other);

/** Percent of the page's width that is painted like the edge; a cell on the border counts by its share. */
function widthOf(columns: readonly string[], paper: string): number {
  const [edge = paper] = columns;
  let filled = 0;
  for (const column of columns) {
    const share = Math.min(1, difference(column, paper) / difference(edge, paper));
    filled += share;
    if (share < 0.5) break;
  }
  return (100 * filled) / columns.length;
}

/** A page's ground without the white that a printer or an office program leaves around what it paints. */
export function withoutMargins(ground: readonly string[]): string[] {
  const page: Grid = ground.map((row) => row.split(" "));
  const white = page.flatMap((row) => [row.at(0) ?? "", row.at(-1) ?? ""]).reduce(lighter);
  const isBlank = (column: number) =>
    page.every((row) => difference(row.at(column) ?? white, white) < LEAST_DIFFERENCE);
  const columns = (page[0] ?? []).map((_, column) => column);
  const painted = columns.findIndex((column) => !(isBlank(column) && isBlank(-1 - column)));
  if (painted < 1 || painted > WIDEST_MARGIN * columns.length) return [...ground];
  return page.slice(1, -1).map((row) => row.slice(painted, -painted).join(" "));
}

/** Bullets and markers wear it, so a pale colour is darkened until it can be seen. */
const accentOf = (painted: string, paper: string) => rtEnsure(painted, paper, LEAST_CONTRAST);

/** The portrait stands in the new pages as it stood in the old ones. */
function photoOf({ box: [left, , right], shape }: Portrait): NonNullable<DesignInput["photo"]> {
  return { shape, size: (right - left) * PAPER_WIDTH_MM, side: left + right < 1 ? "left" : "right" };
}

/**
 * What a page's colours tell of its design: paper, sidebar and header band, and its portrait of the photo's place.
 * Everything else takes its default.
 */
export function designOfOriginal(colours: readonly string[], portrait?: Portrait): TemplateSpec {
  const grid: Grid = colours.map((row) => row.split(" "));
  // Below the head a column is painted alike from top to bottom.
  const body = grid.slice(grid.length / 2);
  const columns = (grid[0] ?? []).map((_, column) => middle(body.map((row) => row[column] ?? "")));
  const [left = "", right = ""] = [columns.at(0), columns.at(-1)];
  const paper = lighter(left, right);
  const side = left === paper ? right : left;

  const input: DesignInput = {
    id: "original",
    name: "Your original design",
    source: "original",
    description: "Read from the resume you uploaded.",
    ...(portrait && { photo: photoOf(portrait) }),
  };
  const tokens: DesignInput["tokens"] = { page: paper };
  const [top = []] = grid;
  let besideSidebar = top;
  if (difference(side, paper) >= LEAST_DIFFERENCE) {
    input.layout = side === left ? "sidebar-left" : "sidebar-right";
    const sideWidth = widthOf(side === left ? columns : [...columns].reverse(), paper);
    Object.assign(tokens, { sideBg: side, accent: accentOf(side, paper), sideWidth });
    const taken = Math.ceil((sideWidth * columns.length) / 100);
    besideSidebar = side === left ? top.slice(taken) : top.slice(0, -taken);
  }
  // A photo in the corner fills one end of the row, a band both.
  const band = lighter(besideSidebar.at(0) ?? paper, besideSidebar.at(-1) ?? paper);
  if (difference(band, paper) >= LEAST_DIFFERENCE) {
    input.header = "band";
    Object.assign(tokens, { bandBg: band, accent: accentOf(band, paper) });
  }
  return designOf({ ...input, tokens });
}
