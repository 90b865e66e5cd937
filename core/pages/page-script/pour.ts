import type { Cut } from "../page-data";
import { fitAcross } from "./fit";
import { type Piece, pieceOf } from "./piece";

/** Rounding makes a full column look up to this much too tall. */
const TOLERANCE_PX = 1;
/** A piece with more letters is not even tried whole: no page has room for it, and measuring it takes long. */
const MORE_THAN_A_PAGE = 20_000;
/** Where the search for what fits begins, in letters. */
const FIRST_TRY = 1_000;
/** So few letters are a single line, which does not begin a page by itself. */
const LAST_LINE = 120;
/** In letters. */
const ABOUT_A_PAGE = 2_500;

/** Why not everything could be placed, and the piece at which it ended. */
export interface Stop {
  cut: Cut;
  at: HTMLElement;
}

export function elementOf(html: string): HTMLElement | null {
  const holder = document.createElement("template");
  holder.innerHTML = html;
  const element = holder.content.firstElementChild;
  return element instanceof HTMLElement ? element : null;
}

/**
 * Fills one column, page after page. A piece that does not fit goes on to the next page whole, unless it is taller than
 * its column or would leave too much of one empty: then it is divided.
 */
export function pour(
  pieces: Iterable<HTMLElement | null>,
  /** The column on a page, which is made when it is first asked for; nothing beyond the last page allowed. */
  flowAt: (page: number) => HTMLElement | undefined,
  /** The share of a column that may stay empty to keep a piece whole. */
  mostLeftEmpty = 0.25,
): Stop | undefined {
  let at = 0;
  let cut: Cut | undefined;

  function placeInParts(piece: Piece): boolean {
    for (let from = 0; ; at += 1) {
      const flow = flowAt(at);
      if (!flow) return false;
      // The first page's head may have taken the room that the next page has.
      const isFresh = at > 0 && !flow.childElementCount;
      let to = inCompany(piece, from, lastGoodBreak(flow, piece, from));
      if (to === from && isFresh) to = lastFitting(flow, piece, from, piece.anyBreak);
      if (to === from && isFresh) {
        cut = "room";
        to = Math.min(piece.length, from + MORE_THAN_A_PAGE);
      }
      if (to > from) put(flow, piece.part(from, to));
      if (to === piece.length || cut) return true;
      from = to;
    }
  }

  for (const group of groupsOf(pieces)) {
    const endsPage = group.at(-1)?.dataset.rtBreakafter === "1";
    if (group[0]?.dataset.rtBreak === "1" && flowAt(at)?.childElementCount) at += 1;
    const flow = flowAt(at);
    const next = flow && takeWhole(group, flow);
    const [left] = group;
    if (next && next.height <= flow.clientHeight && next.top >= flow.clientHeight * (1 - mostLeftEmpty)) {
      at += 1;
    } else if (left) {
      if (!placeInParts(pieceOf(left))) return { cut: "limit", at: left };
      if (cut) return { cut, at: left };
      group.shift();
    }
    if (endsPage && !group.length) at += 1;
  }
  return undefined;
}

/**
 * What may stand on the next page together. Pieces are taken out of a group from its start; the others come again, with
 * further ones. Nothing that lies well beyond the last page is ever parsed.
 */
function* groupsOf(pieces: Iterable<HTMLElement | null>): Generator<HTMLElement[]> {
  const group: HTMLElement[] = [];
  const letters = () => group.reduce((sum, { textContent }) => sum + textContent.length, 0);
  for (const piece of pieces) {
    if (!piece) continue;
    const isApart = () => piece.dataset.rtBreak === "1" || group.at(-1)?.dataset.rtBreakafter === "1";
    const isTooMuch = () => letters() + piece.textContent.length > ABOUT_A_PAGE;
    while (group.length && (isApart() || isTooMuch())) yield group;
    group.push(piece);
  }
  while (group.length) yield group;
}

/** Adds to a column and tells whether it still holds everything. */
function put(flow: HTMLElement, element: HTMLElement): boolean {
  flow.append(element);
  fitAcross(element);
  return holdsAll(flow);
}

const holdsAll = (flow: HTMLElement) => flow.scrollHeight <= flow.clientHeight + TOLERANCE_PX;

interface Box {
  top: number;
  height: number;
}

/**
 * Takes as many pieces into a column as it holds, and tells where the next one would have stood. They are measured
 * together: one by one, each would have the browser lay the page out again.
 */
function takeWhole(pieces: HTMLElement[], flow: HTMLElement): Box | undefined {
  if (pieces.some(({ textContent }) => textContent.length > MORE_THAN_A_PAGE)) return undefined;
  const trials = pieces.map((piece) => document.importNode(piece, true));
  flow.append(...trials);
  fitAcross(...trials);
  const boxes = trials.map(({ offsetTop: top, offsetHeight: height }) => ({ top, height }));
  // Both are rounded, each for itself: what may just fit is left to the column.
  const lowest = flow.clientHeight + 2 * TOLERANCE_PX;
  let taken = boxes.filter(({ top, height }) => top + height <= lowest).length;
  for (const trial of trials.slice(taken)) trial.remove();
  while (taken && !holdsAll(flow)) trials[--taken]?.remove();
  pieces.splice(0, taken);
  return boxes[taken];
}

function lastGoodBreak(flow: HTMLElement, piece: Piece, from: number): number {
  const to = lastFitting(flow, piece, from, piece.goodBreak);
  const rest = piece.restOfItem(to);
  if (to === from || !rest || rest > LAST_LINE) return to;
  return lastFitting(flow, piece, from, piece.goodBreak, Number.parseFloat(getComputedStyle(flow).lineHeight));
}

/** An item that would begin the next page alone takes the one before it along. */
function inCompany(piece: Piece, from: number, to: number): number {
  if (to === piece.length || piece.goodBreak(piece.length - 1) !== to) return to;
  const earlier = piece.goodBreak(to - 1);
  return earlier > from && !piece.restOfItem(earlier) ? earlier : to;
}

/**
 * The last break up to which a piece fits into a column. The trials double until one is too long and then close in, so
 * none is longer than two pages, however much of the piece is left.
 */
function lastFitting(
  flow: HTMLElement,
  piece: Piece,
  from: number,
  breakAt: (place: number) => number,
  sparePx = 0,
): number {
  let longest = from;
  let tooLong = Number.POSITIVE_INFINITY;

  function fits(place: number): boolean {
    const to = breakAt(place);
    if (to <= longest || to >= tooLong) return to < tooLong;
    const trial = piece.part(from, to);
    const hasRoom =
      put(flow, trial) && (!sparePx || trial.offsetTop + trial.offsetHeight + sparePx <= flow.clientHeight);
    trial.remove();
    if (hasRoom) longest = to;
    else tooLong = to;
    return hasRoom;
  }

  let [low, high] = [from, piece.length + 1];
  for (let reach = FIRST_TRY; high - low > 1; reach *= 2) {
    const place = Math.min(low + reach, high > piece.length ? piece.length : (low + high) >> 1);
    if (fits(place)) low = place;
    else high = place;
  }
  return longest;
}
