// Labels that are set to the right: all end in one line, and beside them their values begin in one. Whatever they say and in
// whatever language, nothing else stands so: "          Dates 2014 – 2019", "Name of employer Okapi Ltd".
import type { Print, Run } from "../../contract/print";
import { groupsOf } from "../lines/line";
import { spaceNear } from "./spaces";

const SAME_EDGE = 1;
export const FEWEST_LABELS = 3;
const MOST_PLACES = 12;
/** Between a label and its value, in multiples of the type size. */
export const WIDEST_GUTTER = 1.5;
/** No wider gap looks like a space between two words. */
const WIDEST_SPACE = 0.6;
/** The space between two words may seem so far from where it is. */
const WIDEST_MISS = 0.7;

interface Gutter {
  from: number;
  to: number;
  fonts: ReadonlySet<number>;
  /** Of the largest that ends or begins there: a headline above is none of its rows. */
  size: number;
}

const endOf = ({ x, width }: Run) => x + width;
export const isNear = (one: number, other: number) => Math.abs(one - other) <= SAME_EDGE;

function rowsOfRuns(print: Print): Run[][] {
  const rows: Run[][] = [];
  for (const run of print.toSorted((one, other) => one.page - other.page || other.y - one.y)) {
    const [first] = rows.at(-1) ?? [];
    if (first?.page === run.page && first.y - run.y < 0.3 * run.size) rows.at(-1)?.push(run);
    else rows.push([run]);
  }
  return rows.map((row) => row.sort((one, other) => one.x - other.x));
}

/** The places that most have, from a few points on. */
const commonPlaces = (places: readonly number[]) =>
  [...groupsOf(places, Math.round).values()]
    .filter(({ length }) => length > 1)
    .sort((one, other) => other.length - one.length)
    .slice(0, MOST_PLACES)
    .map(([place = 0]) => place);

function guttersIn(rows: readonly Run[][]): Gutter[] {
  const size = Math.max(0, ...rows.flatMap(([first]) => first?.size ?? 0));
  const isLast = (run: Run, next: Run | undefined) => !next || next.x - endOf(run) > 0.2 * run.size;
  const ends = commonPlaces(rows.flatMap((row) => row.filter((run, at) => isLast(run, row[at + 1])).map(endOf)));
  const starts = commonPlaces(
    rows.flatMap((row) => row.flatMap((run, at) => (!at || isLast(row[at - 1] ?? run, run) ? run.x : []))),
  );
  return ends.flatMap((from) =>
    starts.flatMap((to) => (to > from && to - from < WIDEST_GUTTER * size ? (gutterAt(rows, from, to) ?? []) : [])),
  );
}

function gutterAt(rows: readonly Run[][], from: number, to: number): Gutter | undefined {
  const isLabelled = (row: readonly Run[]) =>
    row.some((run, at) => isNear(endOf(run), from) && (!row[at + 1] || isNear(row[at + 1]?.x ?? 0, to)));
  const labelled = rows.filter(isLabelled);
  const values = rows.flatMap((row) => row.filter(({ x }) => isNear(x, to)));
  if (labelled.length < 2 || values.length < 2) return undefined;
  const fonts = new Set([...labelled.flat(), ...values].map(({ font }) => font));
  const size = Math.max(...[...labelled.flat(), ...values].map((run) => run.size));
  const crossing = rows.flatMap((row) => {
    const run = row.find(({ x, ...run }) => x < from - SAME_EDGE && endOf({ x, ...run }) > to + SAME_EDGE);
    return run ? [{ row, isParted: fonts.has(run.font) && spaceAt(run, from, to) !== undefined }] : [];
  });
  const parted = crossing.filter(({ isParted }) => isParted).map(({ row }) => row);
  const ofLabels = [...labelled, ...parted];
  const startsOf = (some: readonly Run[][]) => new Set(some.map(([first]) => Math.round(first?.x ?? 0))).size;
  const isOfLabels =
    startsOf(labelled) > 1 &&
    startsOf(ofLabels) >= Math.max(FEWEST_LABELS, ofLabels.length / 5) &&
    crossing.length - parted.length < ofLabels.length / 4;
  return isOfLabels ? { from, to, fonts, size } : undefined;
}

/** Where the text of a run goes on beyond the gutter. */
const spaceAt = (run: Run, from: number, to: number): number | undefined =>
  to - from > WIDEST_SPACE * run.size ? undefined : spaceNear(run, (from + to) / 2, WIDEST_MISS * run.size);

/** Each value in a run of its own, and the places where they begin. */
export function withValuesApart(print: Print): { runs: Run[]; isValue: (run: Run) => boolean } {
  const gutters = guttersIn(rowsOfRuns(print));
  const values = new Set<string>();
  const keyOf = ({ page, x, y }: Run) => `${page} ${x} ${y}`;
  const runs = print.flatMap((run) => {
    if (gutters.some(({ to }) => isNear(run.x, to))) values.add(keyOf(run));
    for (const { from, to, fonts, size } of gutters) {
      const isOfRow = fonts.has(run.font) && run.size <= size;
      if (run.x >= from - SAME_EDGE || endOf(run) <= to + SAME_EDGE || !isOfRow) continue;
      const space = spaceAt(run, from, to);
      if (space === undefined) continue;
      const value = { ...run, text: run.text.slice(space + 1), x: to, width: endOf(run) - to };
      values.add(keyOf(value));
      return [{ ...run, text: run.text.slice(0, space), width: from - run.x }, value];
    }
    return [run];
  });
  return { runs, isValue: (run) => values.has(keyOf(run)) };
}
