import { datesIn } from "../dates";
import { DATES_LABEL } from "../entries/labels";
import { groupsOf, lookOf } from "../lines/line";
import { isLabel } from "../person/details";
import { kindOfHeading, knownHeading } from "../sections/heading-words";
import { type Box, rowsOf } from "./boxes";

const LONGEST_DATES = 30;
const isRange = ({ text }: Box) =>
  text.length < LONGEST_DATES && datesIn(text).some(({ at, isRange }) => isRange && at < 2);
/** "Okapi Hotel, Leeds [2015 – 2017]" */
const endsInDates = ({ text }: Box) => /\p{L}.* [[(][^\])]*\d{4}[^\])]*[\])]?$/u.test(text);
const isOfJob = (box: Box) => isRange(box) || endsInDates(box);

/** Jobs that stand side by side bring their own dates, which a table has on one side. */
const areJobsBeside = ({ left, right }: Pick<Band, "left" | "right">) => left.some(isOfJob) && right.some(isOfJob);

/** Rows in which nothing reaches across the gutter at `at`. */
interface Band {
  from: number;
  to: number;
  left: Box[];
  right: Box[];
}

/** Columns within columns within columns are no résumé. */
const DEEPEST = 4;

/** The boxes in the order in which a person reads them: one column after the other, each through all its pages. */
export function columnsOf(boxes: readonly Box[], depth = 0): Box[][] {
  const rows = rowsOf(boxes);
  const band = depth < DEEPEST ? tallestBand(rows) : undefined;
  if (!band) return boxes.length ? [[...boxes]] : [];
  const within = (part: readonly Box[]) => columnsOf(part, depth + 1);
  const nextPart = headingAcross(rows, band);
  if (nextPart > 0) return [rows.slice(0, nextPart), rows.slice(nextPart)].flatMap((part) => within(part.flat()));
  const [above, below] = [rows.slice(0, band.from).flat(), rows.slice(band.to).flat()];
  const { left, right } = band;
  const [narrow, wide] = widthOf(left) < widthOf(right) ? [left, right] : [right, left];
  // Beside the heading "Referees" the second one has none of their own: they go on from the first.
  const isOwnColumn = wide.some(isHeading) || largestOf(wide) > largestOf(narrow);
  // Below other sections a narrow list on the left is only the first of two.
  const isSidebar =
    !(narrow === left && above.some(isHeading)) &&
    isOwnColumn &&
    !areJobsBeside(band) &&
    widthOf(narrow) < 0.8 * widthOf(wide) &&
    narrow.some(isHeading);
  // What follows a sidebar across the whole page goes on with the wide column, so nothing may come between them.
  const order = !isSidebar
    ? [above, left, right, below]
    : largestOf(narrow) > largestOf([...above, ...wide])
      ? [above, narrow, wide, below]
      : [above, wide, below, narrow];
  return order.flatMap(within);
}

/**
 * Where a page was drawn part by part, the next part begins with a heading: "Education" on the left heads the cards on the
 * right too, unless they have one beside it.
 */
function headingAcross(rows: readonly Box[][], { from, to, left, right }: Band): number {
  const onLeft = new Set(left);
  const isOnLineOf = (one: Box) => (other: Box) => one.page === other.page && Math.abs(one.y - other.y) < one.size / 2;
  /** "Skills" above a card whose neighbours have "Joiner's diploma" there is a title among others. */
  const isTitleOfCard = (box: Box) => left.some((other) => isOnLineOf(box)(other) && !isHeading(other));
  return rows.findIndex((row, at) => {
    const [heading, ...beside] = row;
    if (at <= from || at >= to || !heading || !row.every(isHeading) || !onLeft.has(heading)) return false;
    const isUpper = (box: Box) => isAbove(box, heading) && !row.includes(box);
    const [above, below] = [right.filter(isUpper), right.filter((box) => !isUpper(box))];
    const isApart = !right.some((box) => !row.includes(box) && isOnLineOf(heading)(box));
    // A heading of their own says what they are.
    if (!beside.length && below.some((box) => isHeading(box) && !isTitleOfCard(box))) return false;
    const areDrawnInTurn =
      above.every(({ drawn }) => drawn < heading.drawn) && below.every(({ drawn }) => drawn > heading.drawn);
    return isApart && above.length > 0 && areDrawnInTurn;
  });
}

const widthOf = (boxes: readonly Box[]) =>
  Math.max(...boxes.map(({ end }) => end)) - Math.min(...boxes.map(({ x }) => x));
const largestOf = (boxes: readonly Box[]) => Math.max(0, ...boxes.map(({ size }) => size));
const isHeading = ({ text }: Box) => knownHeading(text) !== null;

const FEWEST_LINES = 3;
const MOST_GUTTERS = 12;

function tallestBand(rows: readonly Box[][]): Band | undefined {
  const height = ({ left, right }: Band) => Math.min(left.length, right.length);
  /** The labels of forms. */
  const forms: Set<Box>[] = [];
  return guttersOf(rows)
    .flatMap((at) => bandsAt(rows, at))
    .filter((band) => height(band) >= FEWEST_LINES - 1)
    .sort((one, other) => height(other) - height(one))
    .find((band) => {
      // A long label ends the band of another gutter early: what is left is still a piece of the form.
      if (forms.some((labels) => band.left.every((box) => labels.has(box)))) return false;
      if (!areRowsUnderHeadings(band.left, band.right)) return areColumns(band);
      forms.push(new Set(band.left));
      return false;
    });
}

/** Where a column may begin: just before the places at which many boxes do. */
function guttersOf(rows: readonly Box[][]): number[] {
  const boxes = rows.flat();
  const starts = [...groupsOf(boxes, ({ x }) => Math.floor(x))]
    .filter(([, alike]) => alike.length >= 2)
    .sort(([, one], [, other]) => other.length - one.length)
    .slice(0, MOST_GUTTERS);
  // Bullets, icons and framed headings stand out of a column's edge.
  return starts.flatMap(([x]) => [x - 14, x - 1]);
}

function bandsAt(rows: readonly Box[][], at: number): Band[] {
  const bands: Band[] = [];
  let from = 0;
  for (let to = 0; to <= rows.length; to++) {
    if (rows[to]?.map((box) => box.table ?? box).every(({ x, end }) => x >= at || end <= at)) continue;
    const headed = rows.slice(from, to).findIndex((row, nth, all) => areHeadedBeside(row, at, all[nth + 1]));
    const above = rows.slice(from, from + Math.max(headed, 0)).flat();
    // Dates at the right edge belong to the entries beside them.
    const areDatesBeside = above.some(({ x }) => x >= at) && above.every((box) => box.x < at || areDatesOnly(box));
    // Nor do the ends of a letterhead's lines that happen to stand above the second column.
    const isLetterhead = above.length > 0 && !above.some(isHeading);
    for (const start of new Set([areDatesBeside || isLetterhead ? from + headed : from, from + Math.max(headed, 0)]))
      if (to - start >= FEWEST_LINES || (to - start > 1 && areHeadedBeside(rows[start] ?? [], at)))
        bands.push(bandOf(rows, start, to, at));
    from = to + 1;
  }
  return bands;
}

/** "LICENCES   COMPUTER": here two columns begin, though the rows above may leave the same gap. Of one the type may tell. */
function areHeadedBeside(row: readonly Box[], at: number, below?: readonly Box[]): boolean {
  const looks = new Set(row.filter(isHeading).map(lookOf));
  const couldHead = (box: Box) => isHeading(box) || (looks.has(lookOf(box)) && kindOfHeading(box.text) !== null);
  const sides = [row.filter(({ x }) => x < at), row.filter(({ x }) => x >= at)];
  return sides.every((side) => side.some(couldHead)) || areHeadingsAlike(row, below, sides);
}

/** "What I have learnt   What I am good at": one larger than what stands below it on each side, both in one type. */
function areHeadingsAlike(row: readonly Box[], below: readonly Box[] | undefined, sides: readonly (readonly Box[])[]) {
  const [first] = row;
  const isHeadingLike = (box: Box) => lookOf(box) === lookOf(first) && /^\p{Lu}[\p{L}\p{M} ]{3,40}$/u.test(box.text);
  return (
    sides.every((side) => side.length === 1) &&
    row.every(isHeadingLike) &&
    below?.length === 2 &&
    below.every(({ size }) => size < (first?.size ?? 0))
  );
}

/** A column's lines begin no further from its gutter than this, in points. */
const INDENT = 60;

const isInCapitals = ({ text }: Box) => text === text.toUpperCase() && /\p{Lu}{3}/u.test(text);

function bandOf(rows: readonly Box[][], from: number, until: number, at: number): Band {
  const isRight = ({ x }: Box) => x >= at;
  const lastRight = rows.slice(from, until).findLastIndex((row) => row.some(isRight)) + from;
  const sidesUntil = (to: number) => {
    const boxes = rows.slice(from, to).flat();
    return { from, to, left: boxes.filter(({ x }) => x < at), right: boxes.filter(({ x }) => x >= at) };
  };
  // The heading of what follows across the page is short, and looks like the end of the left column.
  // Its owner may have named it as nobody else does, in capitals like theirs or in larger letters.
  const headings = rows.flat().filter(isHeading);
  const looks = new Set(headings.filter(isInCapitals).map(lookOf));
  const largest = largestOf(headings) || Number.POSITIVE_INFINITY;
  const couldHead = (box: Box) => isHeading(box) || (isInCapitals(box) && looks.has(lookOf(box))) || box.size > largest;
  // Below both columns the next part begins, whose dates stand at the right edge: "Experience", "Cook      2019 – now".
  const lastInColumn =
    rows.slice(from, until).findLastIndex((row) => row.some((box) => isRight(box) && box.x < at + INDENT)) + from;
  // Two boxes side by side were drawn one after the other, and then what goes on below them: "Who I am".
  const drawn = sidesUntil(lastRight + 1);
  const turns = drawn.right.map((box) => box.drawn);
  const [firstDrawn, lastDrawn] = [Math.min(...turns), Math.max(...turns)];
  const areInTurn = drawn.left.every((box) => box.drawn < firstDrawn);
  const below = areInTurn
    ? rows.slice(lastRight + 1, until).findIndex((row) => row.every((box) => box.drawn > lastDrawn))
    : -1;
  if (below >= 0) return sidesUntil(lastRight + 1 + below);
  const nextPart = rows.slice(lastInColumn + 1, lastRight).findIndex((row) => row.length === 1 && row.some(couldHead));
  if (nextPart >= 0) return sidesUntil(lastInColumn + 1 + nextPart);
  const next = rows.slice(lastRight + 1, until).findLastIndex((row) => row.some(couldHead));
  if (next < 0) return sidesUntil(until);
  const above = sidesUntil(lastRight + 1 + next);
  return until < rows.length || areJobsBeside(above) ? above : sidesUntil(until);
}

/** Each row of a table brings its dates and then, beside them, what was done. */
function isBesideNext(dates: Box, drawn: readonly Box[], narrow: ReadonlySet<Box>): boolean {
  const start = drawn.findIndex((box) => box.drawn > dates.drawn && !narrow.has(box));
  const length = drawn.slice(start).findIndex((box) => narrow.has(box));
  const beside = start < 0 ? [] : drawn.slice(start, length < 0 ? undefined : start + length);
  const heights = beside.filter(({ page }) => page === dates.page).map(({ y }) => y);
  return Math.max(...heights) >= dates.y - dates.size && Math.min(...heights) <= dates.y + dates.size;
}

/** "since 2016", "2019 (4 months)"; an employer with its dates behind it is no margin. */
const areDatesOnly = ({ text }: Box) =>
  text.length < LONGEST_DATES && datesIn(text).some(({ at, end }) => at < 2 || end - at > text.length / 2);

const SAME_BASELINE = 0.5;

/** Dates that belong to the text beside them stand on its lines; another column has lines of its own. */
function areOnLinesOf(side: readonly Box[], other: readonly Box[]): boolean {
  const isOnLine = (box: Box) => other.some(({ page, y }) => page === box.page && Math.abs(y - box.y) < SAME_BASELINE);
  return side.filter(isOnLine).length >= side.length / 2;
}

/** A table's column of dates, whatever stands above it: each begins a row. */
function areDatesOfRows(side: readonly Box[], other: readonly Box[]): boolean {
  const isBeside = ({ page, y, size }: Box) =>
    other.some((box) => box.page === page && box.y > y - size) &&
    other.some((box) => box.page === page && box.y < y + size);
  const own = side.filter((box) => isBeside(box) && !isHeading(box) && !DATES_LABEL.test(box.text));
  return own.length > 1 && own.every(areDatesOnly) && areOnLinesOf(own, other);
}

const isAbove = (one: Box, other: Box) => one.page < other.page || (one.page === other.page && one.y > other.y);

/** "Telefon" and "2019 – 2021" each begin a row, and the headings stand above the rows: a form, whatever its texts are called. */
function areRowsUnderHeadings(side: readonly Box[], other: readonly Box[]): boolean {
  const isWithin = (box: Box, reach: number) =>
    other.some(({ page, y }) => page === box.page && Math.abs(y - box.y) < reach);
  const isOnLine = (box: Box) => isWithin(box, SAME_BASELINE);
  const [apart, labels] = [side.filter((box) => !isOnLine(box)), side.filter(isOnLine)];
  // "Skills" beside "Interests" begins two columns below the rows.
  const isHeadedBeside = ({ page, y }: Box) =>
    other.some((box) => isHeading(box) && box.page === page && Math.abs(box.y - y) < SAME_BASELINE);
  if (labels.some((label) => isHeading(label) && isHeadedBeside(label))) return false;
  const known = apart.find(isHeading);
  // Among headings that everybody has stands one that only its owner would think of, in the same type.
  const isAlike = (box: Box) => known?.size === box.size && labels.every(({ size }) => size < box.size);
  const headings = apart.filter((box) => isHeading(box) || isAlike(box));
  const [heading, another] = headings;
  // What the page is called stands above all rows: "My way so far".
  const titles = apart.filter((box) => !headings.includes(box) && other.every((one) => isAbove(box, one)));
  const isWhole = headings.length + labels.length + titles.length === side.length;
  if (!heading || labels.length <= headings.length || !isWhole) return false;
  // A lone one may be any column's: a form has rows above and below it, and neither a text nor headings beside it.
  const above = labels.filter((label) => isAbove(label, heading)).length;
  const isInForm = Math.min(above, labels.length - above) > 1 && !isWithin(heading, heading.size);
  return another !== undefined || (isInForm && !other.some(isHeading));
}

/** "Telefon", "Geburtsort": beside them stands what they name, in whatever order a program draws it. */
const areLabelsOf = (side: readonly Box[], other: readonly Box[]) =>
  side.filter(({ text }) => isLabel(text.replace(/\s*:$/, ""))).length > 0.7 * side.length && areOnLinesOf(side, other);

/** A table is drawn row by row; columns are drawn one after the other, and each has sections of its own. */
function areColumns({ left, right }: Band): boolean {
  if (areDatesOfRows(left, right) || areDatesOfRows(right, left) || areLabelsOf(left, right)) return false;
  const isContent = (box: Box) => !isHeading(box) && !areDatesOnly(box) && /\p{L}|(?:\d\D?){7}/u.test(box.text);
  const contents = [left, right].map((side) => side.filter(isContent));
  const isMargin = (side: readonly Box[], at: number) =>
    (contents[at]?.length ?? 0) <= side.filter((box) => box.text.length > 2 && !isHeading(box)).length / 2;
  const headings = [left, right].map((side) => side.filter(isHeading).length);
  const isHeaded = Math.min(...headings) > 0;
  if (isHeaded && [left, right].every((side) => side.slice(0, 1).every(isHeading))) return true;
  const lines = Math.min(rowsOf(left).length, rowsOf(right).length);
  if (lines < FEWEST_LINES || [left, right].some(isMargin)) return false;
  if (areJobsBeside({ left, right })) return true;

  const onLeft = new Set(left);
  // What stands above both was drawn whenever it was.
  const top = right.reduce((highest, box) => (isAbove(box, highest) ? box : highest));
  const beside = left.filter((box) => !isAbove(box, top) || Math.abs(box.y - top.y) < box.size);
  const drawn = [...beside, ...right].sort((a, b) => a.drawn - b.drawn);
  const sides = drawn.map((box) => onLeft.has(box));
  const turns = sides.filter((side, at) => at > 0 && side !== sides[at - 1]).length;
  const pages = new Set(left.map(({ page }) => page)).size;
  const narrow = widthOf(left) < widthOf(right) ? left : right;
  // "Volunteer since 2014" is no date beside a text.
  const isDated = narrow.some(({ text }) => datesIn(text).some(({ at, end }) => at < 2 || end - at > text.length / 2));
  // "2012" below one school and "2009" below the next: dates beside a text stand on one side of it.
  const areBothDated = [left, right].every((side) => side.some(areDatesOnly));
  const areDatesOfText = isDated && !areBothDated && areOnLinesOf(narrow, narrow === left ? right : left);
  if (turns <= 2 * pages - 1 && !areDatesOfText) return true;
  const areInRows = rowsOf([...left, ...right]).filter(
    (row) => row.some((box) => onLeft.has(box)) && row.some((box) => !onLeft.has(box)),
  );
  if (Math.min(...headings) >= 2) return true;
  const dated = narrow.filter(({ text }) => datesIn(text).some(({ isRange }) => isRange));
  // Columns that were drawn line by line turn at every line.
  const couldBeTable = dated.length > 1 && turns >= 2 * dated.length - 1 && turns > 2 * pages && turns < lines;
  if (couldBeTable && dated.every((box) => isBesideNext(box, drawn, new Set(narrow)))) return false;
  const isHeadedAside =
    (narrow.some(isHeading) || largestOf(narrow) > largestOf(narrow === left ? right : left)) &&
    lines >= 2 * FEWEST_LINES;
  return isHeadedAside && (turns <= lines / 4 || areInRows.length < lines * (isHeaded ? 0.8 : 0.5));
}
