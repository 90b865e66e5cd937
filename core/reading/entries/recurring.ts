// What comes again in the same place below the heads of a section and tells nothing that was done: a web address, the
// terms of a role, a department. Single lines rarely show what they are; that they recur does.
import { isBullet, startsWithAction, tellsDeed } from "../../text/deeds";
import { leftOf, lookOf, wordsOf } from "../lines/line";
import { SAME_GAP } from "../lines/spacing";
import { smallWordsIn } from "../words/capitals";
import { POINTS_LABEL } from "./labels";
import { isBareDates, type Row } from "./rows";

const WEB_ADDRESS = /^(?:\p{L}+: ?)?(?:https?:\/\/|www\.)\S+$/iu;
/** "Tools: SAP, Excel" */
const LABEL = /^\p{L}[^:.,]{2,30}:(?: +|$)/u;
const BETWEEN_TERMS = /\s*[•·|]\s*|[,;]\s+|\s[-–—/]\s/;
const LONGEST_TERM = 40;
const MOST_WORDS = 4;

const textsOf = ({ line }: Row) => line.cells.map(({ text }) => text);

function isTerm(text: string): boolean {
  const isShort = text.length <= LONGEST_TERM && text.split(" ").length <= MOST_WORDS;
  return isShort && smallWordsIn(text) < 2 && !/[.!?]$/.test(text) && !startsWithAction(text);
}

/** "SAP, Excel, Triage", "Tools: SAP": names of what somebody used or dealt with. */
export function listsTerms(texts: readonly string[], fewest = 2): boolean {
  const [first = "", ...others] = texts;
  const label = LABEL.exec(first)?.[0] ?? "";
  const terms = [first.slice(label.length), ...others].flatMap((text) => text.split(BETWEEN_TERMS)).filter(Boolean);
  return terms.length >= (label ? 1 : fewest) && terms.every(isTerm);
}

/** It stands nearer to the first point than the points to one another, or lacks the full stop that they all have. */
function isAbovePoints(row: Row, [first, second, ...later]: readonly Row[]): boolean {
  if (row !== first || !second || !later.length) return false;
  const lacksStop = ({ line }: Row) => !/[.!?]$/.test(wordsOf(line));
  const isNearer = later.every(({ line }) => line.page !== row.line.page || line.gap > second.line.gap + SAME_GAP);
  return isNearer || (lacksStop(row) && ![second, ...later].some(lacksStop));
}

/** Its type, its missing bullet or its place sets the row apart from the points around it. */
export function isUnlike(row: Row, points: readonly Row[]): boolean {
  const others = points.filter((point) => point !== row);
  if (isAbovePoints(row, points)) return true;
  const differs = (point: Row) =>
    Boolean(point.line.mark) !== Boolean(row.line.mark) || lookOf(point.line.cells[0]) !== lookOf(row.line.cells[0]);
  return others.length > 0 && others.filter(differs).length > others.length / 2;
}

const LONGEST_DESCRIPTION = 70;

/** "Maker of packaging paper"; not "Duties   - Led a team of six", a label with the first point beside it. */
function describesEmployer(row: Row): boolean {
  if (row.line.cells.slice(1).some(({ text }) => isBullet(text))) return false;
  const text = textsOf(row).join(" ");
  return text.length < LONGEST_DESCRIPTION && !/[.:]$/.test(text) && !tellsDeed(text);
}

/** The rows that are no points, given the rows below each head. */
export function recurringIn(below: readonly (readonly Row[])[]): Set<Row> {
  // A single point is not unlike the "Duties:" that announce it.
  const bodies = below.map((body) => body.filter(({ line }) => !POINTS_LABEL.test(wordsOf(line))));
  const found = new Set(bodies.flat().filter((row) => WEB_ADDRESS.test(textsOf(row).join(" "))));
  const isMarked = (row: Row, body: readonly Row[]) => Boolean(row.line.mark) && !isUnlike(row, body);
  const kinds: ((row: Row, body: readonly Row[]) => boolean)[] = [
    (row, body) => !isMarked(row, body) && listsTerms(textsOf(row)),
    (row, body) => (row.isNames || describesEmployer(row)) && !isBareDates(row) && isUnlike(row, body),
  ];
  for (const isKind of kinds) {
    for (const end of [0, -1]) {
      const left = bodies.map((body) => body.filter((row) => !found.has(row))).filter((body) => body.length);
      const ends = left.flatMap((body) => {
        const row = body.at(end);
        return row ? { row, body } : [];
      });
      const alike = ends.filter(({ row, body }) => isKind(row, body)).map(({ row }) => row);
      if (alike.length < 2 || alike.length <= left.length / 2) continue;
      // The only line below a head is what was done there: "Deeds, preparing of weddings". Where most are, so is the last of several.
      const amongOthers = ends.filter(({ row, body }) => alike.includes(row) && body.length > 1);
      if (amongOthers.length < alike.length / 2) continue;
      for (const { row } of amongOthers) found.add(row);
      // Elsewhere the same place may hold a single term.
      const [model] = alike;
      const isSetAlike = (row: Row) => row.look === model?.look && leftOf(row.line) === leftOf(model.line);
      for (const { row, body } of ends)
        if (isSetAlike(row) && isUnlike(row, body) && textsOf(row).every(isTerm)) found.add(row);
    }
  }
  return found;
}
