// The sections as their owner set them. A document prints lists from here; what was read out of them serves to compare.
import { isThai } from "../../text/thai";
import { datesIn } from "../dates";
import { SAME_EDGE } from "../lines/full-lines";
import { joinedTexts } from "../lines/hyphens";
import {
  type Cell,
  commonest,
  endsItself,
  groupsOf,
  isSetLikeLabel,
  type Line,
  leftOf,
  lookOf,
  sizeOf,
  widthOfColumns,
  withText,
  wordsOf,
} from "../lines/line";
import type { Detail, Passage, Reading, SectionKind, SetSection } from "../reading";
import { hasLevel, isLevel } from "../skills/listed";
import { KEYWORDS_LABEL } from "../words/keywords";
import { languagesIn } from "../words/languages";
import { isAboutPaperAbove } from "./certificates";
import { knownHeading } from "./heading-words";
import { LEVEL_LABEL } from "./languages";
import type { Section } from "./sections";

const LISTS: readonly SectionKind[] = ["skills", "languages", "certificates", "other"];
const BULLET = / +[•·▪●■◆|] +/;
const COMMA = /, (?![^(]*\))/;
/** "(2019)" below a licence in a narrow column. */
const IN_BRACKETS = /^\([^()]+\)$/;

export function layoutOf(
  sections: readonly Section[],
  {
    sections: further,
    lines: texts,
    roles,
    education,
    furniture,
  }: Pick<Reading, "sections" | "lines" | "roles" | "education" | "furniture">,
  details: readonly Detail[],
): SetSection[] {
  const ofWork = sections.filter(({ heading }) => heading?.kind === "experience").flatMap(({ lines }) => lines);
  const columns = new Set(ofWork.map(({ column }) => column));
  const isBeside = besideLines(ofWork);
  // What was read as a job or a course is told there, whatever its heading.
  const entries = [...roles, ...education];
  const told = new Set(
    [...details, ...entries, ...entries.flatMap((entry) => entry.lines)].flatMap(({ from }) => from),
  );
  // "In case of emergency   Tom Lee (father)"; other fields of its row may tell something.
  const isFurniture = (line: Line) =>
    furniture.some(({ text, from }) => from[0] === line.from[0] && wordsOf(line).endsWith(text));
  return sections.flatMap(({ heading, lines }) => {
    if (!heading) return [];
    const hasEntries = further.some((section) => section.heading === heading && section.entries.length > 0);
    const isList = LISTS.includes(heading.kind) && !hasEntries && !lines.some(isOfForm);
    const [first] = lines;
    const isInOther = first !== undefined && columns.size > 0 && !columns.has(first.column);
    // Referees come last, whatever stands beside them.
    const isAside = isInOther && (heading.kind === "references" || isBeside(lines));
    const own = isList ? lines.filter((line) => !line.from.some((at) => told.has(at)) && !isFurniture(line)) : [];
    const isClose = isInOther ? closeLinesIn(own) : () => false;
    const belongsToDate = besideDates(own);
    const edge = Math.max(0, ...own.flatMap(({ cells }) => cells.map(({ end }) => end)));
    const isRun = own.every((line) => COMMA.test(wordsOf(line)));
    const labelAbove = labelsOver(own);
    const isOfPaper = heading.kind === "certificates" ? linesBelowPapers(own) : () => false;
    const hasLabel = labelsBeside(own, heading.kind);
    const isFurther = valuesBelow(own, hasLabel);
    const items: Passage[] = [];
    const ofGrid = rowsOfGrid(own, heading.kind === "skills" ? 2 : 3);
    const tags = own.some(hasLabel) ? undefined : tagsInRows(own);
    if (tags) return [{ heading, isAside, items: [tags] }];
    for (const [at, line] of own.entries()) {
      const last = items.at(-1);
      const isDated = last !== undefined && datesIn(last.text).some(({ at, end }) => end - at === last.text.length);
      const above = own[at - 1];
      const isNew = above !== undefined && endsItself(above);
      const isEnd = !isNew && isEndOfValue(line, above, edge);
      const goesOn =
        (!isNew && isClose(line)) ||
        isEnd ||
        (isDated && isOfPaper(line)) ||
        belongsToDate(line) ||
        IN_BRACKETS.test(wordsOf(line));
      // "First Aid, 2022" below "**Food Safety**", "2023"
      const isNext = isDatedItself(line) && last !== undefined && datesIn(last.text).length > 0;
      const isBeside = (isOfPaper(line) && !isDated && !isNext) || (isFurther(line) && !isEnd);
      const sign = labelAbove(line) ? ":" : isBeside ? "," : "";
      if (last && sign) {
        items.splice(-1, 1, { text: `${last.text}${sign} ${wordsOf(line)}`, from: [...last.from, ...line.from] });
        continue;
      }
      if (last && (goesOn || last.text.lastIndexOf("(") > last.text.lastIndexOf(")")))
        items.splice(-1, 1, {
          text: isEnd
            ? joinedTexts(last.text, wordsOf(line))
            : `${last.text}${isDate(line) && !datesIn(last.text).length ? "," : ""} ${wordsOf(line)}`,
          from: [...last.from, ...line.from],
        });
      else items.push(...itemsIn(line, texts, { isRun, hasLabel: hasLabel(line), isOfGrid: ofGrid.has(line) }));
    }
    return { heading, isAside, items };
  });
}

/** Columns may be counted anew further down: what stands under the career or above it is not beside it. */
function besideLines(career: readonly Line[]): (lines: readonly Line[]) => boolean {
  const endOf = ({ cells }: Line) => cells.at(-1)?.end ?? 0;
  return (lines) => {
    const [first] = lines;
    const own = lines.filter(({ column }) => column === first?.column);
    const onPage = career.filter(({ page }) => page === first?.page);
    const others = onPage.length ? onPage : career;
    const isRightOf = (some: readonly Line[], more: readonly Line[]) =>
      Math.min(...some.map(leftOf)) > Math.max(...more.map(endOf)) - SAME_EDGE;
    return isRightOf(own, others) || isRightOf(others, own);
  };
}

/** Behind a year or a label in a column of its own, the end of a long item stands alone below its beginning. */
function isEndOfValue({ cells: [cell, ...beside], mark }: Line, above: Line | undefined, edge: number): boolean {
  const value = above?.cells.length === 2 ? above.cells[1] : undefined;
  if (!cell?.size || !value || mark || beside.length || Math.abs(cell.x - value.x) >= SAME_EDGE) return false;
  const [next = ""] = cell.text.split(" ");
  return value.end + ((next.length + 1) * (value.end - value.x)) / value.text.length > edge;
}

const isDate = (line: Line) => datesIn(wordsOf(line)).some(({ at, end }) => end - at === wordsOf(line).length);

const isDatedItself = (line: Line) =>
  datesIn(wordsOf(line)).length > 0 && !isDate(line) && !isAboutPaperAbove(wordsOf(line));

/** Dates on lines of their own belong to the items below them if the first line is one, else to those above. */
function besideDates(lines: readonly Line[]): (line: Line) => boolean {
  if (!lines[0] || !isDate(lines[0])) return isDate;
  const areParted = lines.filter(isDate).length > 1;
  return (line) => areParted && !isDate(line);
}

/** "Handwerkskammer" in the plain type below a bold name: who gave a paper, or until when it holds, is no paper. */
function linesBelowPapers(lines: readonly Line[]): (line: Line) => boolean {
  const [first] = lines;
  const look = lookOf(first?.cells[0]);
  // Thai fonts often lack Latin letters, which then come in another.
  const isLikeFirst = (line: Line) => isThai(wordsOf(line).slice(0, 1)) === isThai(wordsOf(first ?? line).slice(0, 1));
  const isOther = (line: Line) => !line.mark && lookOf(line.cells[0]) !== look && isLikeFirst(line);
  const areNamed = first !== undefined && !first.mark && lines.filter((line) => !isOther(line)).length > 1;
  return (line) => (areNamed && isOther(line)) || isAboutPaperAbove(wordsOf(line));
}

/** So much larger than the list is the type of a label. */
const LARGER = 1.1;

/** "DBS" in larger letters names the one line below it. */
function labelsOver(lines: readonly Line[]): (line: Line) => boolean {
  const size = commonest(lines, sizeOf) ?? 0;
  const isLabel = (line: Line | undefined) => line !== undefined && size > 0 && sizeOf(line) > size * LARGER;
  return (line) => {
    const at = lines.indexOf(line);
    const next = lines[at + 1];
    return isLabel(lines[at - 1]) && !isLabel(line) && !isDate(line) && (!next || isLabel(next));
  };
}

/** In empty lines: those of one text stand no further apart. */
const WIDEST_LEADING = 0.6;

/** A narrow column breaks short items too. Where the items stand apart, a line that is set closer goes on with one. */
function closeLinesIn(lines: readonly Line[]): (line: Line) => boolean {
  const gaps = lines.slice(1).map(({ gap }) => gap);
  const [closest, widest] = [Math.min(...gaps), Math.max(...gaps)];
  const isClose = (gap: number) => gap < (closest + widest) / 2;
  // One wider gap among many only sets two groups apart.
  const areApart = gaps.filter(isClose).length <= 2 * gaps.filter((gap) => !isClose(gap)).length;
  const isSpaced = areApart && closest < WIDEST_LEADING && widest - closest > 0.2 && widest - closest < 1;
  return ({ gap, mark }) => isSpaced && !mark && isClose(gap);
}

/** "Keywords: SQL", "Fluency: Native": labels of a program that wrote the résumé, and nobody's own lines. */
const isOfForm = ({ cells }: Line) =>
  cells.some(({ text }) => LEVEL_LABEL.test(text) || text.search(KEYWORDS_LABEL) === 0);

/**
 * "IT" and "Languages" in a column of their own, or in a type of their own, name what stands beside them. Where skills stand
 * side by side, none is part of another.
 */
function labelsBeside(lines: readonly Line[], kind: SectionKind): (line: Line) => boolean {
  const rows = lines.filter(({ cells }) => cells.length === 2);
  const isUnder = (row: Line, other: Line) =>
    !row.cells[1]?.size || Math.abs(row.cells[1].x - (other.cells[1]?.x ?? 0)) < SAME_EDGE;
  const isNamed = ({ cells: [label, value] }: Line) =>
    knownHeading(label?.text ?? "") !== null ||
    value?.text.includes(",") ||
    isLevel(value?.text ?? "") ||
    (languagesIn(label?.text ?? "").length > 0 && !languagesIn(value?.text ?? "").length);
  // Where most rows have more cells, all are tags side by side.
  const areTags = 2 * lines.filter(({ cells }) => cells.length > 2).length > lines.length;
  const hasTags = lines.some(({ cells }) => cells.length > 2);
  // "Excel, Word   PAYE, VAT": what lists things itself names no list beside it.
  const isItself = ({ cells: [label] }: Line) => COMMA.test(label?.text ?? "") && !datesIn(label?.text ?? "").length;
  const areNamed = !areTags && (kind !== "skills" || (rows.some(isNamed) && !rows.some(isItself)));
  return (line) => {
    const [label, value] = line.cells;
    // "English good   Driving licence": with its own level it names nothing.
    if (!label || !value || hasLevel(label.text)) return false;
    const column = rows.filter((row) => isUnder(row, line));
    // "French   A2   from school"
    const isLanguage = kind === "languages" && languagesIn(label.text).length > 0 && !languagesIn(value.text).length;
    const isInColumn = (line.cells.length === 2 || isLanguage) && column.length >= Math.min(2, rows.length);
    // "Sketching   งานพิมพ์" below "Packaging   Branding   Film": two tags, each in the font of its script
    const isTag = kind === "skills" && hasTags && isThai(label.text) !== isThai(value.text);
    return (!isTag && isSetLikeLabel(line.cells)) || datesIn(label.text).length > 0 || (isInColumn && areNamed);
  };
}

/** "German" beside "Languages", and "English" below it: the label names both. */
function valuesBelow(lines: readonly Line[], hasLabel: (line: Line) => boolean): (line: Line) => boolean {
  const below = new Set<Line>();
  let value: Cell | undefined;
  for (const line of lines) {
    const [first, second] = line.cells;
    const isUnder = first && value && first.size > 0 && !line.mark && Math.abs(first.x - value.x) < SAME_EDGE;
    if (isUnder && !second) below.add(line);
    else value = first && !datesIn(first.text).length && hasLabel(line) ? second : undefined;
  }
  return (line) => below.has(line);
}

/** "26,000 baht (negotiable)   Notice of 30 days": a sum names nothing beside it. */
export const isSum = (text: string) => /\d[.,'’]\d{3}(?!\d)|\d{4} ?(?:\p{Sc}|baht|บาท|euro?|chf)/iu.test(text);

interface Setting {
  isRun: boolean;
  hasLabel: boolean;
  isOfGrid: boolean;
}

/** "SAP" and "●●●○○" beside it. */
const RATING = /^[●○◯★☆■□◆◇]{3,10}$/u;

const withRatings = (line: Line): Line => ({
  ...line,
  cells: line.cells.reduce<Cell[]>((cells, cell) => {
    const last = cells.at(-1);
    if (last && RATING.test(cell.text)) cells[cells.length - 1] = withText(last, `${last.text} ${cell.text}`);
    else cells.push(cell);
    return cells;
  }, []),
});

/** "Payroll   Excel   Cold calling" above "Route planning": tags side by side are one list, in as many rows as they need. */
export function tagsInRows(lines: readonly Line[]): Passage | undefined {
  const ofTable = rowsOfGrid(lines, 3);
  const isOfTags = (line: Line) => !line.mark && !ofTable.has(line) && line.cells.every(({ size }) => size > 0);
  const areTags =
    lines.length > 1 && lines.every(isOfTags) && lines.slice(0, -1).every(({ cells }) => cells.length > 3);
  if (!areTags) return undefined;
  const rows = lines.map(({ cells }) => ({
    text: cells.map(({ text }) => text).join(", "),
    end: cells.at(-1)?.lineEnd,
  }));
  const text = rows.reduce((all, row, at) => {
    const end = rows[at - 1]?.end;
    return end && end !== "over" ? joinedTexts(all, row.text, end) : `${all}, ${row.text}`;
  }, "");
  return { text: text.replace(/^, /, ""), from: lines.flatMap(({ from }) => from) };
}

/** Columns of one width, line by line, hold an item each; those of a table are as wide as what stands in them. */
function rowsOfGrid(lines: readonly Line[], fewest: number): Set<Line> {
  const isOfGrid = (cells: readonly Cell[]) => cells.length === fewest || widthOfColumns(cells) > 0;
  const rows = lines.filter(({ cells }) => cells.every(({ size }) => size > 0) && isOfGrid(cells));
  const alike = groupsOf(rows, ({ cells }) => cells.map(({ x }) => Math.round(x / SAME_EDGE)).join());
  return new Set([...alike.values()].filter(({ length }) => length > 1).flat());
}

function itemsIn(written: Line, texts: readonly string[], { isRun, hasLabel, isOfGrid }: Setting): Passage[] {
  // "–" in a column of dates says that there is none.
  const told = written.cells.filter(({ text }) => !/^[-–—]$/.test(text));
  const line = withRatings(told.length ? { ...written, cells: told } : written);
  const isRated = line.cells.length < told.length;
  const isApart = (!hasLabel && isOfGrid) || (line.cells[1] && isSum(line.cells[0]?.text ?? ""));
  if (isRated || isApart) return line.cells.map(({ text }) => ({ text, from: line.from }));
  // In a list a line that may be an item of its own is one, unless commas part all items: then none ends without one.
  if (line.isUnsure && line.cells.length === 1 && !isRun)
    return line.from.map((at) => ({ text: texts[at] ?? "", from: [at] }));
  const [first, ...beside] = line.cells;
  // "patient ♥ creative" has signs between its items.
  const isRow = beside.some(({ text }) => /^[•·▪●/|(]/.test(text));
  const isLabel = beside.length > 0 && first !== undefined && !isRow && !/[,:]$/.test(first.text);
  if (!isLabel) {
    const parts = wordsOf(line).split(BULLET);
    // "Licence: B | C | E" is one item.
    const texts = /^[^:]{2,40}: \S+$/.test(parts[0] ?? "") && !parts[1]?.includes(":") ? [parts.join(", ")] : parts;
    return texts.map((text) => ({ text, from: line.from }));
  }
  const text = beside.map((cell) => cell.text).join(", ");
  // "Other language(s)"
  const label = first.text.replace(/(?<=\p{L})\((e?[ns])\)$/u, text.includes(",") ? "$1" : "");
  // "Water damage, 2019": a year behind a name is no value of it.
  const isDated = datesIn(text).some((date) => date.end - date.at === text.length);
  const sign = datesIn(label).length ? "" : hasLabel && !isDated ? ":" : ",";
  // A certificate without an end: "Oct 2015 –"
  return [{ text: `${label}${sign} ${text.replace(/^: */, "")}`.replace(/(?<=\d{4}) [–—-]$/, ""), from: line.from }];
}
