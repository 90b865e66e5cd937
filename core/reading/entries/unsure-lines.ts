// Signs that what stands below a head is not parted as its writer meant it. Whoever wrote it is asked then.
import { wordsOf } from "../lines/line";
import { startsSmall } from "../lines/spacing";
import { POINTS_LABEL } from "./labels";
import { isUnlike } from "./recurring";
import { hasEmployer, type Row } from "./rows";

const isFew = (some: readonly Row[], all: readonly Row[]) => some.length > 0 && some.length < all.length / 2;

const LONGEST_REST = 12;
const SHORTEST_FULL = 55;
/** No page's width ended it, so what follows is no rest of it. */
const endsEarly = (row: Row | undefined) => row !== undefined && wordsOf(row.line).length < SHORTEST_FULL;

/** "Till work", "Stock counts": whoever tells in such short lines has no names that a page's width would cut. */
const areShort = (body: readonly Row[]) => body.length > 1 && body.every(endsEarly);

/** "A team of eight covering the coast. I stand in for the manager." opens a job well, above its points. */
const isParagraph = ({ line, isNames }: Row) => !isNames && /[\p{Ll}\d)]\.$/u.test(wordsOf(line));

/** What speaks against the rows below a head as its points. */
const SIGNS: Record<string, (body: readonly Row[]) => boolean> = {
  "only the page's width joined two lines": (body) => body.some(({ line }) => line.isUnsure),
  "a point begins amid a sentence": (body) =>
    isFew(
      body.filter(({ line }) => startsSmall(wordsOf(line))),
      body,
    ),
  "a point has no mark among marked ones": (body) =>
    isFew(
      body.filter((row, at) => !row.line.mark && !(at === 0 && isParagraph(row))),
      body,
    ),
  "a point is the rest of a name or a word": (body) =>
    body.some(
      ({ line }, at) =>
        !line.mark && wordsOf(line).length <= LONGEST_REST && !areShort(body) && !(at > 0 && endsEarly(body[at - 1])),
    ),
  "the first names something, and not as the others do": (body) =>
    body.slice(0, 1).some((row) => !row.line.mark && row.isNames && (isUnlike(row, body) || hasEmployer(row))),
};

export function areLinesUnsure(below: readonly Row[]): boolean {
  const body = below.filter(({ line }) => !POINTS_LABEL.test(wordsOf(line)));
  return Object.values(SIGNS).some((holds) => holds(body));
}
