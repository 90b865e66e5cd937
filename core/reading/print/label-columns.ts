// Labels that are set to the right: all end in one line, and beside them their values begin in one. Whatever they say and in
// whatever language, nothing else stands so: "          Dates 2014 – 2019", "Name of employer Okapi Ltd".
import type { Print, Run } from "../../contract/print";
import { datesIn } from "../dates";
import { groupsOf, lookOf, withText } from "../lines/line";
import { type Box, rowsOf } from "./boxes";

const SAME_EDGE = 1;
const FEWEST_LABELS = 3;
const MOST_GUTTERS = 4;
/** Between a label and its value, in multiples of the type size. */
const WIDEST_GUTTER = 1.5;
/** Letters are not of one width: so far the space between two words may seem from where it is. */
const WIDEST_MISS = 0.8;

interface Gutter {
  from: number;
  to: number;
  fonts: ReadonlySet<number>;
}

const endOf = ({ x, width }: Run) => x + width;
const isNear = (one: number, other: number) => Math.abs(one - other) <= SAME_EDGE;

function rowsOfRuns(print: Print): Run[][] {
  const rows: Run[][] = [];
  for (const run of print.toSorted((one, other) => one.page - other.page || other.y - one.y)) {
    const [first] = rows.at(-1) ?? [];
    if (first?.page === run.page && first.y - run.y < 0.3 * run.size) rows.at(-1)?.push(run);
    else rows.push([run]);
  }
  return rows.map((row) => row.sort((one, other) => one.x - other.x));
}

function guttersIn(rows: readonly Run[][]): Gutter[] {
  const beside = rows.flatMap((row) =>
    row.slice(1).flatMap((value, at) => {
      const label = row[at];
      const gap = label ? value.x - endOf(label) : 0;
      return label && gap > 0 && gap < WIDEST_GUTTER * value.size ? [{ from: endOf(label), to: value.x }] : [];
    }),
  );
  const likely = [...groupsOf(beside, ({ from, to }) => `${Math.round(from)} ${Math.round(to)}`).values()]
    .filter((alike) => alike.length > 1)
    .sort((one, other) => other.length - one.length)
    .slice(0, MOST_GUTTERS);
  return likely.flatMap(([gutter]) => {
    if (!gutter) return [];
    const { from, to } = gutter;
    const labelled = rows.filter((row) =>
      row.some((run, at) => isNear(endOf(run), from) && (!row[at + 1] || isNear(row[at + 1]?.x ?? 0, to))),
    );
    const starts = new Set(labelled.map(([first]) => Math.round(first?.x ?? 0)));
    const values = rows.filter((row) => row.some(({ x }) => isNear(x, to)));
    const crossing = rows.filter((row) =>
      row.some((run) => run.x < from - SAME_EDGE && endOf(run) > to + SAME_EDGE && !spaceAt(run, from, to)),
    );
    const isOfLabels =
      starts.size >= FEWEST_LABELS &&
      starts.size > labelled.length / 3 &&
      values.length >= FEWEST_LABELS &&
      crossing.length < labelled.length / 3;
    return isOfLabels ? [{ from, to, fonts: new Set(labelled.flat().map(({ font }) => font)) }] : [];
  });
}

/** Where the text of a run goes on beyond the gutter. */
function spaceAt({ text, x, width, size }: Run, from: number, to: number): number | undefined {
  const place = (from + to) / 2;
  const away = (at: number) => Math.abs(x + ((at + 0.5) / text.length) * width - place);
  const [space] = [...text.matchAll(/(?<=\S) (?=\S)/g)]
    .map(({ index }) => index)
    .sort((one, other) => away(one) - away(other));
  return space !== undefined && away(space) < WIDEST_MISS * size ? space : undefined;
}

/** Each value in a run of its own, and the places where they begin. */
export function withValuesApart(print: Print): { runs: Run[]; isValue: (run: Run) => boolean } {
  const gutters = guttersIn(rowsOfRuns(print));
  const values = new Set<string>();
  const keyOf = ({ page, x, y }: Run) => `${page} ${x} ${y}`;
  const runs = print.flatMap((run) => {
    if (gutters.some(({ to }) => isNear(run.x, to))) values.add(keyOf(run));
    for (const { from, to, fonts } of gutters) {
      if (run.x >= from - SAME_EDGE || endOf(run) <= to + SAME_EDGE || !fonts.has(run.font)) continue;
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

/**
 * Each label in one row with its value, whatever else would make columns of them. "Occupation or position" above "held": a
 * narrow column cuts its labels, whose lines stand closer than those of two fields.
 */
export function withLabelsWhole(boxes: readonly Box[]): Box[] {
  const rows = rowsOf(boxes);
  const pairs = rows.flatMap(([label, value]) =>
    label && value && value.x - label.end < WIDEST_GUTTER * value.size ? [{ label, value }] : [],
  );
  const changed = new Map<Box, Box | null>();
  for (const column of groupsOf(
    pairs,
    ({ label, value }) => `${Math.round(label.end)} ${Math.round(value.x)}`,
  ).values()) {
    const edge = column[0]?.label.end ?? 0;
    const inLine = rows.filter(([first]) => first && isNear(first.end, edge));
    const starts = new Set(column.map(({ label }) => Math.round(label.x)));
    if (starts.size < FEWEST_LABELS || column.length < inLine.length / 2) continue;
    for (const { label, value } of column.filter(({ label }) => !datesIn(label.text).length)) {
      const table = { x: label.x, end: value.end };
      for (const box of [label, value]) changed.set(box, { ...box, table });
    }
    for (const [above, below] of cutLabelsIn(inLine).toReversed()) {
      const rest = changed.get(below) ?? below;
      changed.set(above, withText(changed.get(above) ?? above, `${above.text} ${rest.text}`));
      changed.set(below, null);
    }
  }
  return boxes.flatMap((box) => (changed.has(box) ? (changed.get(box) ?? []) : box));
}

function cutLabelsIn(rows: readonly Box[][]): [above: Box, below: Box][] {
  const pairs = rows.slice(1).flatMap(([below, ...beside], at) => {
    const above = rows[at]?.[0];
    if (!above || !below || above.page !== below.page || lookOf(above) !== lookOf(below)) return [];
    return [{ above, below, isAlone: !beside.length, down: above.y - below.y }];
  });
  const closest = Math.min(...pairs.map(({ down }) => down));
  const close = pairs.filter(({ down, below }) => down < 1.05 * closest && down < WIDEST_LEADING * below.size);
  const areCut = close.filter(({ isAlone }) => isAlone).length > close.length / 2;
  return areCut ? close.map(({ above, below }) => [above, below]) : [];
}
/** From baseline to baseline, in multiples of the type size. */
const WIDEST_LEADING = 1.4;
