// How a section of a PDF sets its points apart. Many bullets are drawn and not written, so their lines must tell.
import { writtenLanguage } from "../../text/written-language";
import { type IsFull, SAME_EDGE } from "./full-lines";
import { type Cell, groupsOf, type Line, lookOf, wordsOf } from "./line";

export interface Spacing {
  /** The space between the lines of one point. */
  leading: number;
  /** Some point follows another as closely as its own lines do. */
  isTight: boolean;
  /** All lines stand equally close, and some end early: each is an item. */
  isEven: boolean;
  /** Of the texts that are set like a cell: points stand further apart than their lines; they end with full stops. */
  isSpaced(cell: Cell): boolean;
  /** Lines set like the cell end with room for the next word, and yet stand as close as those of one text. */
  areItems(cell: Cell): boolean;
  hasFullStops(cell: Cell): boolean;
  /** German writes every noun with a capital letter. */
  hasCapitalNouns: boolean;
}

/** Browsers round baselines to whole pixels. */
export const SAME_GAP = 0.08;
const WIDEST_LEADING = 0.45;

export const startsSmall = (text: string): boolean => /^(?:\p{Ll}(?![\p{L}\d]*(?:-?\p{Lu}|[.@]\w))|&)/u.test(text);

/** An indented list has other habits than the paragraph above it, though their type is the same. */
const settingOf = (cell: Cell) => `${lookOf(cell)}/${Math.round(cell.x / SAME_EDGE)}`;

/** Two lines, the lower one right below, set alike. */
function pairsIn(lines: readonly Line[], isFull: IsFull) {
  return lines.flatMap(({ cells: [next], mark, gap, page }, at) => {
    const above = lines[at - 1];
    const cell = next && above?.cells.findLast(({ x }) => x < next.x + 3 * next.size);
    if (!above || !cell || !next || mark || page !== above.page || lookOf(cell) !== lookOf(next)) return [];
    return { cell, next, gap, isCut: isFull(above, cell, next), isUnder: Math.abs(cell.x - next.x) < SAME_EDGE };
  });
}

/** `alike` are other lists of the document: an award on two lines only shows beside them that these stand closer. */
export function spacingOf(lines: readonly Line[], isFull: IsFull, alike: readonly (readonly Line[])[] = []): Spacing {
  const pairs = pairsIn(lines, isFull);
  const wrapped = pairs.filter(({ next, isCut }) => isCut && startsSmall(next.text)).map(({ gap }) => gap);
  const stacked = pairs.filter(({ isUnder }) => isUnder);
  const settings = groupsOf(stacked, ({ cell }) => settingOf(cell));
  for (const pair of alike.flatMap((list) => pairsIn(list, isFull)))
    if (pair.isUnder) settings.get(settingOf(pair.cell))?.push(pair);
  const closest = [...settings].flatMap(([look, set]) => {
    const gaps = set.map(({ gap }) => gap);
    const least = Math.min(...gaps);
    // A gap of a whole line or more may be that between two entries.
    const wider = gaps.filter((gap) => gap > least + SAME_GAP && gap < least + 1);
    const isUsual = alike.length > 0 && wider.length > 2 * (gaps.length - wider.length);
    return wider.length ? { look, least, isLeading: isUsual || least < WIDEST_LEADING } : [];
  });
  const leadings = [...wrapped, ...closest.flatMap(({ least, isLeading }) => (isLeading ? least : []))];
  const leading = leadings.length ? Math.min(...leadings) : WIDEST_LEADING;
  const isTight = stacked.some(
    ({ cell, gap, isCut }) => gap <= leading + SAME_GAP && cell.text.endsWith(".") && !isCut,
  );
  const isItem = ({ gap, next, isCut }: (typeof stacked)[number]) =>
    gap <= leading + SAME_GAP && !isCut && !startsSmall(next.text) && !/^\d+$/.test(next.text);
  const own = groupsOf(stacked, ({ cell }) => settingOf(cell));
  const listed = [...settings].flatMap(([look, all]) => {
    const within = own.get(look) ?? [];
    const areApart = within.some(({ gap }) => gap > leading + SAME_GAP);
    return (areApart ? within : all).some(isItem) ? look : [];
  });
  const gaps = stacked.map(({ gap }) => gap);
  const isEven =
    gaps.length > 2 &&
    Math.max(...gaps) - Math.min(...gaps) < SAME_GAP &&
    stacked.some(({ next, isCut }) => !isCut && !startsSmall(next.text));
  const stopped = [
    ...groupsOf(
      lines.flatMap(({ cells }) => cells),
      settingOf,
    ),
  ]
    .filter(([, cells]) => cells.filter(({ text }) => text.endsWith(".")).length >= Math.max(2, cells.length / 3))
    .map(([look]) => look);
  return {
    leading,
    isTight,
    isEven,
    isSpaced: (cell) => closest.some(({ look }) => look === settingOf(cell)),
    areItems: (cell) => listed.includes(settingOf(cell)),
    hasFullStops: (cell) => stopped.includes(settingOf(cell)),
    hasCapitalNouns: writtenLanguage(lines.map(wordsOf).join("\n")) === "German",
  };
}
