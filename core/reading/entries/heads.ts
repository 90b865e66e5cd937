// Where entries begin. People write all entries of a section in one way, so the first one shows how to find the others.
import { anchorsIn } from "./anchors";
import { endOf } from "./head-end";
import { startsOf } from "./head-start";
import { recurringIn } from "./recurring";
import { type Head, namesIn, type Row } from "./rows";
import { undatedIn } from "./undated";

export function headsIn(rows: readonly Row[]): Head[] {
  const anchors = anchorsIn(rows);
  const starts = startsOf(rows, anchors);
  const [first = 0] = anchors;
  const areDatesLast = first > 1 && starts[0] === first && rows[0]?.isNames && anchors.at(-1) === rows.length - 1;
  if (areDatesLast) {
    return anchors.map((anchor, at) => {
      const from = (anchors[at - 1] ?? -1) + 1;
      return { from, anchor, to: endOf(rows, { from, to: from }, anchor) };
    });
  }
  const areNamesBelow = namesIn(rows.slice(starts[0], first + 1)) < 2;
  const dated = anchors.map((anchor, at) => {
    const from = starts[at] ?? anchor;
    return { from, anchor, to: endOf(rows, { from, to: anchor }, starts[at + 1] ?? rows.length, areNamesBelow) };
  });
  const bodies = dated.map(({ to }, at) => rows.slice(to + 1, dated[at + 1]?.from));
  return [...dated, ...undatedIn(rows, dated, recurringIn(bodies))].sort((one, other) => one.from - other.from);
}
