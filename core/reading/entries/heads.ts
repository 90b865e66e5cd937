// Where entries begin. People write all entries of a section in one way, so the first one shows how to find the others.
import { leftOf, sizeOf } from "../lines/line";
import { POINTS_LABEL, type Row } from "./rows";

/** The rows that name an entry: `from` to `to`, both included. Its dates stand at `anchor`, mostly among them. */
export interface Head {
  from: number;
  anchor: number;
  to: number;
}

const MOST_ABOVE = 3;
const MOST_BELOW = 4;

/** `body` is the look of running text. */
export function headsIn(rows: readonly Row[], body: string): Head[] {
  const anchors = anchorsIn(rows);
  const [first] = anchors;
  if (first === undefined) return undatedIn(rows, [], body);
  const model = rows.slice(first - countAbove(rows, first, -1, body), first);
  if (!model.length && first > 1 && rows[0]?.isNames && anchors.at(-1) === rows.length - 1) {
    // Every entry ends with its dates.
    return anchors.flatMap((anchor, at) => {
      const from = (anchors[at - 1] ?? -1) + 1;
      return { from, anchor, to: endOf(rows, from, from, anchor, true, body) };
    });
  }
  const starts = anchors.map((anchor, at) =>
    at ? startOf(rows, anchor, anchors[at - 1] ?? -1, { model, first, body }) : first - model.length,
  );
  const namesAbove = namesIn(rows.slice(first - model.length, first + 1));
  const heads = anchors.map((anchor, at) => {
    const from = starts[at] ?? anchor;
    return { from, anchor, to: endOf(rows, from, anchor, starts[at + 1] ?? rows.length, namesAbove < 2, body) };
  });
  return [...heads, ...undatedIn(rows, heads, body)].sort((one, other) => one.from - other.from);
}

const isKnown = ({ pieces }: Row) => pieces.some(({ title, organisation }) => title || organisation);
const hasTitle = ({ pieces }: Row) => pieces.some(({ title }) => title);
const isEmployer = ({ pieces }: Row) => pieces.some(({ organisation }) => organisation);
const isPlaceOnly = ({ pieces }: Row) => pieces.length > 0 && pieces.every(({ place }) => place);

/** How many names some rows hold. "Buyer, Harbour Ltd" are two; "Buyer, Fresh Food" may be one or two. */
function namesIn(rows: readonly Row[]): number {
  const names = rows.flatMap(({ pieces }) => pieces).filter(({ place }) => !place);
  const double = names.filter(({ text, title }) => title && text.includes(", "));
  return names.length + (double.length + double.filter(({ organisation }) => organisation).length) / 2;
}

/** The rows whose dates are an entry's. A single year counts where the line names something or is set like the others. */
function anchorsIn(rows: readonly Row[]): number[] {
  const sure = rows.filter(({ isDated }) => isDated);
  const areMarked = sure.every(({ line }) => line.mark);
  const looks = new Set(sure.map(({ look }) => look));
  const isBare = (row?: Row) => row?.isDated && !row.pieces.length && !row.rest;
  const isAnchor = (row: Row, at: number) => {
    // Copied from a PDF, a column of dates may come in one pile; then nothing tells whose they are.
    if (isBare(row) && (isBare(rows[at - 1]) || isBare(rows[at + 1]))) return false;
    if (row.isDated) return !row.line.mark || areMarked || hasTitle(row);
    if (!row.period || (row.line.mark && !areMarked)) return false;
    if (row.look) return sure.length ? looks.has(row.look) && row.isNames : row.isNames || isKnown(row);
    const isUnderName = rows[at - 1]?.isNames && !rows[at - 1]?.line.mark && !rows[at - 1]?.period;
    return isKnown(row) ? row.isNames || !sure.length : row.isNames && (!sure.length || Boolean(isUnderName));
  };
  return rows.flatMap((row, at) => (isAnchor(row, at) ? at : []));
}

/** How many rows directly above an anchor could be names. */
function countAbove(rows: readonly Row[], anchor: number, previous: number, body: string): number {
  let count = 0;
  for (let at = anchor - 1; at > previous && count < MOST_ABOVE; at--, count++) {
    const row = rows[at];
    if (!row) break;
    // "Harbour Foods · a family firm that packs and sells fish", between title and dates.
    const isDescribed =
      row.rest !== "" && row.rest.length < 90 && row.pieces.length > 0 && !count && !rows[anchor]?.pieces.length;
    if (!isDescribed && (row.rest || !(row.isNames || (row.look !== body && row.pieces.length)))) break;
    // An employer may stand behind a bullet, where the points below it have another sign or stand further in.
    if (row.line.mark && !isOutermost(row, rows)) break;
  }
  return count;
}

function isOutermost({ line }: Row, rows: readonly Row[]): boolean {
  const marked = rows.filter((row) => row.line.mark);
  const isInner = (other: Row) => other.line.mark !== line.mark || leftOf(other.line) > leftOf(line) + 4;
  return (marked[0] && !isInner(marked[0]) && (marked[0] === rows[0] || marked.some(isInner))) ?? false;
}

interface Arrangement {
  /** The rows above the first entry's dates. */
  model: readonly Row[];
  first: number;
  body: string;
}

/** The first row of the entry whose dates stand at `anchor`. */
function startOf(rows: readonly Row[], anchor: number, previous: number, { model, first, body }: Arrangement): number {
  const own = rows[anchor];
  if (!own) return anchor;
  const firstHead = rows.slice(first - model.length, first + 1);
  const gaps = rows.slice(previous + 1, anchor + 1).map(({ line }) => line.gap);
  const widest = Math.max(...gaps);
  const isTelling = gaps.filter((gap) => gap > widest - 0.15).length < Math.max(2, gaps.length / 2);
  // The entry above needs the rows below its dates when the first one did.
  const reserved = previous + Math.max(0, Math.ceil(1.5 - namesIn(firstHead)));

  const suits = (row: Row, at: number): number => {
    if (isPlaceOnly(row)) return model.some(isPlaceOnly) ? 0.5 : -3;
    const needed = at <= reserved ? -2.5 : 0;
    if (!row.look) return needed + (isKnown(row) ? 0.3 : -0.3) + (anchor - at > model.length ? -0.8 : 0.5);
    if (model.some(({ look }) => look === row.look)) return needed + (row.look === body ? 0.3 : 2);
    return needed + (sizeOf(row.line) > sizeOf(own.line) && row.look !== body ? 1 : -1.5);
  };
  const pointsOf = (from: number): number => {
    const above = rows.slice(from, anchor);
    const start = rows[from] ?? own;
    const isTop = start.line.page !== rows[from - 1]?.line.page;
    // Plain text from a PDF has an empty line before dates that stood apart.
    const isDatesAlone = from === anchor && !own.pieces.length && model.length > 0;
    const isApart = isTelling && start.line.gap > widest - 0.15 && !isDatesAlone;
    const head = [...above, own];
    const titles = head.filter(hasTitle).length;
    return (
      above.reduce((sum, row, at) => sum + suits(row, from + at), 0) +
      (isApart ? 2 : isTop ? 0.5 : 0) +
      (above.length === model.length ? 0.5 : 0) +
      (titles === 1 && firstHead.some(hasTitle) ? 0.5 : 0) +
      (above.length === 1 && completes(start, own, rows[anchor + 1]) ? 2 : 0)
    );
  };
  const starts = Array.from({ length: countAbove(rows, anchor, previous, body) + 1 }, (_, above) => anchor - above);
  return (
    starts.map((from) => ({ from, points: pointsOf(from) })).sort((a, b) => b.points - a.points)[0]?.from ?? anchor
  );
}

/** Whatever the other entries do: one name above, the other beside the dates, and none below. */
function completes(above: Row, own: Row, below: Row | undefined): boolean {
  const isNamedBelow = below?.isNames && !below.line.mark;
  return isEmployer(above) !== isEmployer(own) && namesIn([own]) === 1 && !isNamedBelow;
}

/** The last row of a head: below the dates stand the names that are still missing, and the place. */
function endOf(rows: readonly Row[], from: number, anchor: number, next: number, areNamesBelow: boolean, body: string) {
  let to = anchor;
  for (let at = anchor + 1; at < next && at <= anchor + MOST_BELOW; at++) {
    const row = rows[at];
    if (!row || rows[at - 1]?.rest) break;
    const head = rows.slice(from, at);
    const names = namesIn(head);
    const isSetApart = row.look !== body && row.pieces.length > 0 && !row.rest;
    const isLabelled = Boolean(row.pieces[0]?.label) && (row.isNames || row.line.cells.length > 1);
    if (
      row.line.mark &&
      !(names === 0 && row.isNames) &&
      !(names < 2 && !head.some(hasTitle) && hasTitle(row) && row.isNames)
    )
      break;
    const isMissing =
      names < 2 &&
      (areNamesBelow || isKnown(row) || isSetApart) &&
      (names < 1.5 ||
        isKnown(row) ||
        isSetApart ||
        row.pieces.some(({ place }) => place) ||
        / ?, /.test(row.pieces[0]?.text ?? ""));
    const canBeNames =
      row.isNames ||
      (isSetApart &&
        names < 2 &&
        !POINTS_LABEL.test(row.pieces[0]?.text ?? "") &&
        row.pieces.every(({ text }) => text.length < 70)) ||
      (names === 0 && row.pieces.length > 0);
    const isAside = row.isNames && row.pieces.every(({ place, text }) => place || isAddress(text));
    const isTitleAtLast = row.isNames && hasTitle(row) && !head.some(hasTitle) && namesIn([row]) === 1;
    if (!isLabelled && !isAside && !isTitleAtLast && !(canBeNames && isMissing)) break;
    to = at;
  }
  return to;
}

const isAddress = (text: string) => /^(?:https?:\/\/|www\.)\S+$|^[\w-]+(?:\.[\w-]+)+(?:\/\S*)?$/.test(text);

/**
 * Entries without dates, so that their points do not go to the employer above. They begin with a row that is set like
 * the first of the other entries, or that names a job or an employer between points.
 */
function undatedIn(rows: readonly Row[], heads: readonly Head[], body: string): Head[] {
  const taken = new Set(heads.flatMap(({ from, to }) => rows.slice(from, to + 1)));
  const openings = heads.length ? heads.flatMap(({ from }) => rows[from] ?? []) : rows.slice(0, 1);
  const looks = new Set(openings.filter(({ pieces }) => pieces.length).map(({ look }) => look));
  const isFree = (at: number): boolean => {
    const row = rows[at];
    if (!row || taken.has(row) || !row.isNames || !row.pieces.length) return false;
    if (!row.line.mark || (!heads.length && hasTitle(row) && namesIn([row]) > 1)) return true;
    // Copied from a PDF, a bullet may come loose and land before the next employer.
    const below = rows[at + 1];
    return isEmployer(row) && !hasTitle(row) && below?.isNames === true && !below.line.mark && hasTitle(below);
  };
  const isSetLikeOthers = ({ look }: Row) => look !== body && looks.has(look);

  function namesAnEntry(row: Row, at: number): boolean {
    const above = rows[at - 1];
    // Where the other entries begin in a type of their own, running text begins none.
    if (row.look && above && row.look === body && looks.size && !looks.has(body)) return false;
    const named = rows.slice(at, isFree(at + 1) ? at + 2 : at + 1);
    const isApart = above?.line.mark !== "" || row.line.gap > 0.5 || !heads.length;
    if (named.some(hasTitle)) {
      const isWhole = namesIn(named) > 1;
      return (isWhole || row.line.gap > 0.5) && (isApart || (!above?.isNames && (named.length > 1 || isEmployer(row))));
    }
    return named.some(isEmployer) && isApart && (Boolean(rows[at + named.length]?.line.mark) || !heads.length);
  }

  const found: Head[] = [];
  for (let at = 0; at < rows.length; at++) {
    const row = rows[at];
    if (!row || !isFree(at) || row.pieces.some(({ label }) => label)) continue;
    if (!isSetLikeOthers(row) && !namesAnEntry(row, at)) continue;
    let next = at + 1;
    while (isFree(next) && next <= at + MOST_BELOW && !(isSetLikeOthers(row) && rows[next]?.look === row.look)) next++;
    const to = endOf(rows, at, at, next, true, body);
    found.push({ from: at, anchor: at, to });
    at = to;
  }
  return found;
}
