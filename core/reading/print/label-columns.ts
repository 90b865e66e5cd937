// Labels that are set to the right, each in a row with its value.
import { datesIn } from "../dates";
import { groupsOf, lookOf, withText } from "../lines/line";
import { type Box, type Changes, rowsOf, withChanges } from "./boxes";
import { FEWEST_LABELS, isNear, WIDEST_GUTTER } from "./gutters";

/**
 * Each label in one row with its value, whatever else would make columns of them. "Occupation or position" above "held": a
 * narrow column cuts its labels, whose lines stand closer than those of two fields.
 */
export function withLabelsWhole(boxes: readonly Box[]): Box[] {
  const rows = rowsOf(boxes);
  const pairs = rows.flatMap(([label, value]) =>
    label && value && value.x - label.end < WIDEST_GUTTER * value.size ? [{ label, value }] : [],
  );
  const changed: Changes = new Map();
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
  return withChanges(boxes, changed);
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
