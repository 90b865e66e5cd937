// Where entries begin. People write all entries of a section in one way, so the first one shows how to find the others.
import { splitPlace } from "../place";
import { anchorsIn } from "./anchors";
import { endOf } from "./head-end";
import { startsOf } from "./head-start";
import { recurringIn } from "./recurring";
import { type Head, namesIn, type Row } from "./rows";
import { undatedIn } from "./undated";

/** "Joiner, Elpers, Vreden": a town stands behind the employer. */
const endsInTown = ({ pieces }: Row) =>
  pieces.some(({ text, title }) => {
    const [names, town] = splitPlace(text);
    return title && town !== "" && names.includes(", ");
  });

/** `haveEmployers`: entries that lack one beside their dates have it below. A course may have no school. */
export function headsIn(rows: readonly Row[], haveEmployers: boolean): Head[] {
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
  const dated = anchors.map((anchor, at) => {
    const from = starts[at] ?? anchor;
    const names = haveEmployers ? rows.slice(from, anchor + 1) : rows.slice(starts[0], first + 1);
    const areNamesBelow = namesIn(names) < 2 && !(haveEmployers && names.some(endsInTown));
    return { from, anchor, to: endOf(rows, { from, to: anchor }, starts[at + 1] ?? rows.length, areNamesBelow) };
  });
  const bodies = dated.map(({ to }, at) => rows.slice(to + 1, dated[at + 1]?.from));
  return [...dated, ...undatedIn(rows, dated, recurringIn(bodies))].sort((one, other) => one.from - other.from);
}
