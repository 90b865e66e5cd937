// Short lines below each other that no type, sign or space tells apart: "Cashier, Okapi Inn", "2019 – 2021", "Till work",
// "Coffee", "Waiter, …". Then all entries have the shape of the first, whose head begins the section.
import { endOf } from "./head-end";
import { type Head, hasEmployer, hasTitle, type Row } from "./rows";

const MOST_ABOVE = 3;
/** In empty lines. */
const SAME_GAP = 0.15;

function areAllAlike([first, ...others]: readonly Row[]): boolean {
  const gaps = others
    .filter(({ line }, at) => line.page === (others[at - 1] ?? first)?.line.page)
    .map((row) => row.line.gap);
  return (
    Math.max(...gaps) - Math.min(...gaps) < SAME_GAP &&
    [first, ...others].every((row) => row && !row.line.mark && !row.isSetApart && row.line.cells.length === 1)
  );
}

/** The heads of such a section; nothing where another way to find them knows more. */
export function headsOfOneShape(rows: readonly Row[], anchors: readonly number[]): Head[] | undefined {
  const [above = 0, ...later] = anchors;
  const isRoomy = later.every((anchor, at) => anchor - (anchors[at] ?? 0) > above);
  if (!later.length || !above || above > MOST_ABOVE || !isRoomy || !areAllAlike(rows)) return undefined;
  const headAt = (anchor: number) => rows.slice(anchor - above, anchor + 1);
  const isTitled = (anchor: number) => headAt(anchor).some(hasTitle);
  const untitled = anchors.filter((anchor) => !isTitled(anchor));
  // A title further up shows that the shape is another.
  const areElsewhere = untitled.filter((anchor, at) => rows.slice((untitled[at - 1] ?? -1) + 1, anchor).some(hasTitle));
  const areNames = anchors.every((anchor) => headAt(anchor).every((row) => row.isNames));
  if (!areNames || !isTitled(above) || 2 * areElsewhere.length > later.length) return undefined;
  const areNamed = anchors.filter((anchor) => headAt(anchor).some(hasEmployer)).length > anchors.length / 2;
  const heads = anchors.map((anchor) => ({ from: anchor - above, anchor, to: anchor }));
  const endIn = (head: Head, at: number) =>
    endOf(rows, { ...head, to: head.anchor }, heads[at + 1]?.from ?? rows.length, true, true);
  const isNamedBelow = (head: Head, at: number) => endIn(head, at) > head.anchor;
  const areNamedBelow = !areNamed && 2 * heads.filter(isNamedBelow).length > heads.length;
  return areNamedBelow ? heads.map((head) => ({ ...head, to: head.anchor + 1 })) : heads;
}
