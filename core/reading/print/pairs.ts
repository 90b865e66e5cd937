// "Systems   Linux, macOS      Tools   Jira, Git": labels that are set to the right, each beside its own list, two lists in a row.
import { datesIn } from "../dates";
import { joinedTexts } from "../lines/hyphens";
import { lookOf, withText } from "../lines/line";
import { type Box, type Changes, rowsOf, withChanges } from "./boxes";

const SAME_EDGE = 1.5;
/** From baseline to baseline, in multiples of the type size. */
const WIDEST_LEADING = 1.5;
const LONGEST_LABEL = 30;
const MOST_LINES = 6;
const HALF_A_LINE = 0.6;

type Pairs = [label: Box, value: Box, label: Box, value: Box];

const areInLine = (one: number, other: number) => Math.abs(one - other) < SAME_EDGE;
const couldBeLabel = ({ text }: Box) =>
  /^\p{L}[^,;]*$/u.test(text) && text.length < LONGEST_LABEL && !datesIn(text).length;

function pairsIn(row: readonly Box[]): Pairs | undefined {
  const [label, value, another, list] = row;
  const areFour = label && value && another && list && row.length === 4;
  return areFour && couldBeLabel(label) && couldBeLabel(another) ? [label, value, another, list] : undefined;
}

/** Their labels end in line, and begin where they like. */
function areAlike(one: Pairs, other: Pairs): boolean {
  const areLabels = [0, 2].every((at) => areInLine(one[at]?.end ?? 0, other[at]?.end ?? 0));
  const areValues = [1, 3].every((at) => areInLine(one[at]?.x ?? 0, other[at]?.x ?? 0));
  return areLabels && areValues && [0, 2].every((at) => !areInLine(one[at]?.x ?? 0, other[at]?.x ?? 0));
}

/** Sets the second list of each row below the first, both whole. */
export function withPairsBelow(boxes: readonly Box[]): Box[] {
  const rows = rowsOf(boxes);
  const found = rows.flatMap((row, at) => {
    const pairs = pairsIn(row);
    return pairs ? [{ pairs, below: rows.slice(at + 1, at + MOST_LINES) }] : [];
  });
  const own = found.filter(({ pairs }) => found.some((other) => areAlike(pairs, other.pairs)));
  const moved: Changes = new Map();
  for (const { pairs, below } of own) {
    const [label, value, another, list] = pairs;
    const further = furtherLines(pairs, below);
    for (const line of further.flat()) moved.set(line, null);
    const whole = (first: Box) =>
      further
        .flatMap((row) => row.filter(({ x }) => areInLine(x, first.x)))
        .reduce((text, line) => joinedTexts(text, line.text), first.text);
    const y = label.y - (further.length ? 1 : HALF_A_LINE) * label.size;
    const aside = another.end - label.end;
    moved.set(value, withText(value, whole(value)));
    moved.set(another, { ...another, x: another.x - aside, end: label.end, y });
    moved.set(list, { ...withText(list, whole(list)), x: value.x, end: list.end - list.x + value.x, y });
  }
  return withChanges(boxes, moved);
}

/** The rows right below in which only the lists go on. */
function furtherLines([label, value, , list]: Pairs, below: readonly Box[][]): Box[][] {
  const end = below.findIndex((row, at) => {
    const down = label.y - (row[0]?.y ?? 0);
    const isClose = row[0]?.page === label.page && down < (at + 1) * WIDEST_LEADING * label.size;
    const isList = (box: Box) => lookOf(box) === lookOf(value) && [value, list].some(({ x }) => areInLine(x, box.x));
    return !isClose || !row.every(isList);
  });
  return below.slice(0, end < 0 ? undefined : end);
}
