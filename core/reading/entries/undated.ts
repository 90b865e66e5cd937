// Entries without dates, so that their points do not go to the employer above.
import { tellsDeed } from "../../text/deeds";
import { isThai } from "../../text/thai";
import { datesIn } from "../dates";
import { SAME_EDGE } from "../lines/full-lines";
import { leftOf, wordsOf } from "../lines/line";
import { endOf, MOST_BELOW } from "./head-end";
import { type Head, hasEmployer, hasTitle, isKnown, namesIn, type Row } from "./rows";

/** In empty lines. */
const CLOSER = 0.2;

/** Where dates open the rows of a table, what stands below a text of theirs, and nearer than the next row, goes on with it. */
function besideDatesAbove(dated: readonly Row[]): (row: Row) => boolean {
  const texts = dated.flatMap(({ line: { cells } }) => (datesIn(cells[0]?.text ?? "")[0]?.at === 0 && cells[1]) || []);
  const [text] = texts;
  const closest = Math.min(...dated.slice(1).map(({ line }) => line.gap));
  if (!text?.size || dated.length < 2 || texts.length < dated.length) return () => false;
  return ({ line }) =>
    line.cells.length === 1 && Math.abs(leftOf(line) - text.x) < SAME_EDGE && line.gap < closest - CLOSER;
}

const LONGEST_LABEL = 40;

/** "Projects", "Skills used" above marked points: without a title, an employer or a second name it heads some of a job's points. */
export const isLabelOfPoints = (row: Row, below: Row | undefined): boolean =>
  Boolean(below?.line.mark) &&
  !row.line.mark &&
  !row.period &&
  !isKnown(row) &&
  row.line.cells.length === 1 &&
  wordsOf(row.line).length < LONGEST_LABEL;

/** They begin with a row that is set like the first of the dated entries, or that names a job or an employer. */
export function undatedIn(rows: readonly Row[], dated: readonly Head[], asides: ReadonlySet<Row>): Head[] {
  const taken = new Set([...asides, ...dated.flatMap(({ from, to }) => rows.slice(from, to + 1))]);
  const openings = dated.length ? dated.flatMap(({ from }) => rows[from] ?? []) : rows.slice(0, 1);
  const named = openings.filter(({ pieces }) => pieces.length);
  const looks = new Set(named.map(({ look }) => look));
  const edges = named.flatMap(({ line }) => line.cells.map(({ x }) => x));
  const isIndented = ({ line: { cells } }: Row) => !edges.some((x) => Math.abs(x - (cells[0]?.x ?? 0)) < SAME_EDGE);
  const areAllSetApart = named.length > 0 && named.every(({ isSetApart }) => isSetApart);

  const isBesideDates = besideDatesAbove(dated.flatMap(({ anchor }) => rows[anchor] ?? []));

  function isFree(at: number): boolean {
    const [row, below] = [rows[at], rows[at + 1]];
    if (!row || taken.has(row) || !row.isNames || !row.pieces.length || isBesideDates(row)) return false;
    // "Secondment, 2022 – 2023: Project Lead" has a date, and was found to tell of the job above.
    if (dated.length && row.isDated && row.period && !row.line.mark) return false;
    // "(from 2017)" belongs to the title above.
    if (/^\([^()]*\)$/.test(wordsOf(row.line))) return false;
    // Thai tells deeds without a sign that a name would lack.
    if (isThai(row.written) && tellsDeed(row.written)) return false;
    if (!row.line.mark || (!dated.length && hasTitle(row) && namesIn([row]) > 1)) return true;
    // Copied from a PDF, a bullet may come loose and land before the next employer.
    return hasEmployer(row) && !hasTitle(row) && below?.isNames === true && !below.line.mark && hasTitle(below);
  }

  function namesAnEntry(row: Row, at: number): boolean {
    const above = rows[at - 1];
    // Where the other entries begin in a type of their own, running text begins none.
    if (row.look && above && !row.isSetApart && areAllSetApart) return false;
    const head = rows.slice(at, isFree(at + 1) ? at + 2 : at + 1);
    const hasGap = row.line.gap > 0.5;
    const isApart = hasGap || above?.line.mark !== "" || !dated.length;
    if (head.some(hasTitle)) {
      const followsSentence = !above?.isNames && (head.length > 1 || hasEmployer(row));
      return hasGap || (namesIn(head) > 1 && (isApart || followsSentence));
    }
    return head.some(hasEmployer) && isApart && (Boolean(rows[at + head.length]?.line.mark) || !dated.length);
  }

  /** Two rows of unknown names between sentences, as in the entry above. */
  function repeats(above: Head | undefined, at: number): boolean {
    const isSentence = (row?: Row) => row?.isNames === false;
    const isBetweenSentences = isSentence(rows[at - 1]) && isSentence(rows[at + 2]);
    return above !== undefined && above.to - above.from === 1 && isFree(at + 1) && isBetweenSentences;
  }

  const found: Head[] = [];
  for (let at = 0; at < rows.length; at++) {
    const row = rows[at];
    if (!row || !isFree(at) || row.pieces.some(({ label }) => label)) continue;
    const isSetLikeOthers =
      row.isSetApart &&
      looks.has(row.look) &&
      !isIndented(row) &&
      !(dated.length && isLabelOfPoints(row, rows[at + 1]));
    if (!isSetLikeOthers && !namesAnEntry(row, at) && !repeats(found.at(-1), at)) continue;
    let next = at + 1;
    while (isFree(next) && next <= at + MOST_BELOW && !(isSetLikeOthers && rows[next]?.look === row.look)) next++;
    const to = endOf(rows, { from: at, to: at }, next);
    found.push({ from: at, anchor: at, to });
    at = to;
  }
  return found;
}
