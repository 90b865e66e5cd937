import { emailIn, phoneIn } from "../../text/contact";
import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { SAME_EDGE } from "../lines/full-lines";
import { type Cell, commonest, type Line, leftOf, lookOf, sizeOf, withText, wordsOf } from "../lines/line";
import { withMarksApart } from "../lines/marks";
import type { Heading, SectionKind } from "../reading";
import { headsTime, kindOfHeading, knownHeading } from "./heading-words";
import { headingsIn } from "./headings";
import { withRunInHeadings } from "./run-in";
import { withoutListsOfJobs } from "./within-jobs";

export interface Section {
  /** None above the lines that introduce the person. */
  heading: Heading | null;
  lines: Line[];
  /** Only its lines tell that it is work. */
  isGuessed?: boolean;
  /** No heading is needed where each job answers the same questions. */
  isOfRecords?: boolean;
}

export function sectionsOf(written: readonly Line[]): Section[] {
  const lines = withRunInHeadings(written.flatMap(withListsApart).map(withRunsWhole));
  const headings = withoutListsOfJobs(headingsIn(lines), lines);
  let section: Section = { heading: null, lines: [] };
  const sections = [section];
  const open = (heading: Heading | null) => {
    section = { heading, lines: [] };
    sections.push(section);
  };
  const introductions = introductionsIn(lines, headings);
  const hasWork = [...headings.values()].includes("experience");
  /** The heading beside whose text the section began. */
  let margin: Cell | undefined;
  /** The section is the one line behind a label, among the personal details. */
  let isAmongDetails = false;
  for (const [at, line] of lines.entries()) {
    const [first, ...beside] = line.cells;
    const before = lines[at - 1];
    const isSecondLine =
      before &&
      headings.has(before) &&
      !section.lines.length &&
      line.gap < 0.3 &&
      isSetAlike(before, line) &&
      isInMargin(line, lines[at + 1]);
    const isOfReferee =
      headings.get(line) === "contact" &&
      section.heading?.kind === "references" &&
      section.lines.at(-1)?.column === line.column &&
      isReachedBy(sections);
    const kind = isOfReferee ? undefined : (headings.get(line) ?? (isSecondLine ? "other" : undefined));
    if (kind && first) {
      margin = beside.length ? first : undefined;
      const text = first.text.replace(/^[#= ]+|[\s:=•]+$/g, "");
      // Below "Declaration" may have stood a sentence that is no part of any section.
      const isNext = section.heading?.from.at(-1) === (line.from[0] ?? 0) - 1;
      const above = section.lines.length || !isNext ? null : section.heading;
      const whole = `${above?.text} ${text}`;
      // A sub-heading such as "Teaching" directly under "Experience", or a heading on two lines.
      if (section.heading?.kind === "experience" && standsForDates(line, section.lines, lines[at + 1])) {
        section.lines.push(line);
      } else if (section.heading?.kind === "experience" && headsTime(text) && !beside.length) {
        // "Before", below the jobs of "Now": people write all of them in one way.
        section.heading = { ...section.heading, from: [...section.heading.from, ...line.from] };
      } else if (above && (isSecondLine || above.kind === "experience") && kind === "other") {
        section.heading = { ...above, text: whole, from: [...above.from, ...line.from] };
      } else if (above && line.gap < 0.5 && (above.kind === "other" || knownHeading(whole))) {
        section.heading = { kind: kindOfHeading(whole) ?? kind, text: whole, from: [...above.from, ...line.from] };
      } else open({ kind, text, from: line.from });
      if (beside.length) section.lines.push(...withMarksApart([{ ...line, mark: "", cells: beside, gap: 0 }]));
    } else {
      const aside =
        section.heading &&
        (listAmongDates(line, section.lines, lines[at + 1]) ??
          asideIn(line, before?.column !== line.column) ??
          referencesIn(line, section.heading.kind));
      if (aside && aside.heading.kind !== section.heading?.kind) {
        isAmongDetails = section.heading?.kind === "contact";
        open(aside.heading);
        section.lines.push(...aside.lines);
        continue;
      }
      // "Salary: 30,000" below "Hobbies: chess" is the next detail.
      const isNextDetail = isAmongDetails && section.lines.length === 1 && /^[^:]{3,40}: \S/.test(wordsOf(line));
      if (introductions.has(line) || isNextDetail || (!hasWork && opensCareer(line, section, margin))) open(null);
      section.lines.push(line);
    }
  }
  return sections;
}

/** "BEFORE THAT" above the last job, where "2015 – 2019" stands above the others. */
function standsForDates(line: Line, above: readonly Line[], below: Line | undefined): boolean {
  const isAlike = ({ cells: [cell, ...beside] }: Line) =>
    cell !== undefined && !beside.length && cell.size > 0 && lookOf(cell) === lookOf(line.cells[0]);
  const isDates = (one: Line) => datesIn(wordsOf(one)).some(({ at, end }) => at === 0 && end === wordsOf(one).length);
  return (
    headsTime(wordsOf(line)) &&
    !datesIn(wordsOf(line)).length &&
    isAlike(line) &&
    above.some((one) => isAlike(one) && isDates(one)) &&
    below !== undefined &&
    !isDates(below)
  );
}

const UNDATED: readonly SectionKind[] = ["contact", "summary", "skills", "languages", "interests"];

/** Where the whole résumé is one table, "2016 – 2019" below "Skills" is a label like that, and none of the skills. */
function opensCareer({ cells: [first, beside] }: Line, { heading }: Section, margin: Cell | undefined): boolean {
  if (!first?.size || !beside || !margin || !heading || !UNDATED.includes(heading.kind)) return false;
  const isRange = datesIn(first.text).some((date) => date.isRange && date.end - date.at === first.text.length);
  return isRange && Math.abs(first.x - margin.x) < SAME_EDGE;
}

const MOST_LOOKED_AT = 20;

/** How to reach the person stands above already: a further "Contact" among the referees is one of theirs. */
const isReachedBy = (sections: readonly Section[]) =>
  sections
    .slice(0, MOST_LOOKED_AT)
    .filter(({ heading }) => !heading || heading.kind === "contact")
    .some(({ lines }) => lines.slice(0, MOST_LOOKED_AT).some((line) => isWayToReach(wordsOf(line))));

/** "**I can**", "Knit", "Sew" in one cell, and "**I have**" in the next: two lists side by side, each below a heading of its own. */
function withListsApart(line: Line): Line[] {
  const [first, ...others] = line.cells;
  const isBelow = (cell: Cell, top: Cell) => Math.abs(cell.x - top.x) < SAME_EDGE && lookOf(cell) !== lookOf(top);
  const at = others.findIndex((cell) => first && !isBelow(cell, first));
  const next = others[at];
  if (!first?.size || !next || at < 1 || lookOf(next) !== lookOf(first)) return [line];
  if (next.x < first.x + SAME_EDGE || !others.slice(at + 1).every((cell) => isBelow(cell, next))) return [line];
  return line.cells.map((cell) => ({ ...line, cells: [cell], gap: cell === first || cell === next ? line.gap : 0 }));
}

/** "Driving", and far behind it "/ Excel / English": a justified line is one list, not two cells. */
function withRunsWhole(line: Line): Line {
  const at = line.cells.findIndex(({ text }, nth) => nth > 0 && /^\/ \S/.test(text));
  const [before, cell] = [line.cells[at - 1], line.cells[at]];
  if (!before || !cell) return line;
  const whole = {
    ...before,
    text: `${before.text} ${cell.text}`,
    end: cell.end,
    spans: [...before.spans, ...cell.spans],
  };
  return { ...line, cells: line.cells.toSpliced(at - 1, 2, whole) };
}

/** In empty lines: further than the rows of a table. */
const APART = 0.9;

const ASIDES: readonly SectionKind[] = ["interests", "volunteering", "references"];

interface Aside {
  heading: Heading;
  lines: Line[];
}

/** "Hobbies: chess, hiking", set apart below the last section, is a section of one line. */
function asideIn(line: Line, isOnTop: boolean): Aside | null {
  const [first, ...beside] = line.cells;
  const isAlone = first?.size === 0 && beside.length === 1;
  // The last line of a form: "In case of emergency   Tom Lee   Husband   0171 …"
  const isApart = line.gap > APART && beside.length > 0 && first !== undefined && !datesIn(wordsOf(line)).length;
  const [, label = "", text] =
    /^(\p{L}[^:]{2,30}):(?: +(\S.*))?$/u.exec(first?.text ?? "") ??
    (isAlone || isApart ? [first?.text, first?.text] : []);
  const kind = line.gap > 0 || isOnTop ? knownHeading(label) : null;
  if (!first || !kind || !(isAlone || ASIDES.includes(kind)) || !(text || beside.length)) return null;
  const cells = text ? [withText(first, text), ...beside] : beside;
  return { heading: { kind, text: label, from: line.from }, lines: [{ ...line, cells, gap: 0 }] };
}

const FEWEST_DATED = 2;

/** "Certificates   First aid" below "2012 – 2015   Joiner": what stands among dates and is none heads what is beside and below it. */
function listAmongDates(line: Line, above: readonly Line[], below: Line | undefined): Aside | null {
  const [label, text, ...others] = line.cells;
  const kind = label?.size && !datesIn(label.text).length ? knownHeading(label.text) : null;
  if (!kind || !label || !text) return null;
  const isUnder = (cell: Cell | undefined, top: Cell) => cell !== undefined && Math.abs(cell.x - top.x) < SAME_EDGE;
  const inColumn = above.filter(({ cells }) => isUnder(cells[0], label));
  const areDated = inColumn.every(
    ({ cells: [dates, beside] }) => isUnder(beside, text) && datesIn(dates?.text ?? "")[0]?.at === 0,
  );
  const isList = others.every((cell) => isUnder(cell, text)) && !isUnder(below?.cells[0], label);
  if (inColumn.length < FEWEST_DATED || !areDated || !isList) return null;
  const lines = [text, ...others].map((cell) => ({ ...line, cells: [cell], gap: 0 }));
  return { heading: { kind, text: label.text, from: line.from }, lines };
}

/** Many spell them "Referances" or "Refrences". */
const OF_REFERENCES = /^(?:Zeugnisse und )?(Reff?e?rr?[ea]n[cs]es?|Referees?|Referenzen|Referenz) (?=\p{Ll})/u;
/** "REFS AVAILABLE ON REQUEST", "Zeugnisse gerne auf Anfrage" */
const ON_REQUEST =
  /^(?:Zeugnisse und )?(Ref\p{L}*|(?:Arbeits)?zeugnisse)(?: \p{L}+){0,4} (?:(?:up)?on request|auf (?:Anfrage|Wunsch))\.?$/iu;
const OF_PERSON: readonly SectionKind[] = ["interests", "languages", "skills", "certificates", "volunteering"];

/** "References can be had from my head teacher" below the hobbies is none of them, nor is it part of anything that it is set apart from. */
function referencesIn(line: Line, above: SectionKind): Aside | null {
  const isApart = OF_PERSON.includes(above) || line.gap > APART;
  const [, text] = (isApart && (OF_REFERENCES.exec(wordsOf(line)) ?? ON_REQUEST.exec(wordsOf(line)))) || [];
  return text ? { heading: { kind: "references", text, from: line.from }, lines: [line] } : null;
}

/** A heading in the margin goes on beside the first line of its section. */
function isSetAlike({ cells: [heading] }: Line, { cells: [first, beside] }: Line): boolean {
  if (!heading?.size || !first || !beside) return false;
  return lookOf(heading) === lookOf(first) && lookOf(first) !== lookOf(beside) && !/\d/.test(first.text);
}

/** What follows stands beside the margin. Word processors set the first employer right below the heading, and as bold. */
function isInMargin({ cells: [first, beside] }: Line, next: Line | undefined): boolean {
  const edge = next?.cells[0]?.x ?? Number.POSITIVE_INFINITY;
  return first !== undefined && beside !== undefined && edge > (first.x + beside.x) / 2;
}

/** "1998-2005" has the digits of a telephone number. */
const hasPhone = (text: string) => phoneIn(text) && !datesIn(text).some(({ isRange }) => isRange);
const isWayToReach = (text: string) => emailIn(text) || hasPhone(text);

const LINES_OF_LETTERHEAD = 5;
/** In points: no indent reaches as far. */
const FURTHER_LEFT = 80;
/** So much larger than every heading, a text belongs to none of them. */
const LARGER = 1.25;

/** Where a column begins with the name or with contact details instead of going on with the section before it. */
function introductionsIn(lines: readonly Line[], headings: ReadonlyMap<Line, SectionKind>): Set<Line> {
  const sizes = lines.map(sizeOf);
  const largest = Math.max(0, ...sizes);
  /** Where all of it has one size, the largest letters are no name's. */
  const hasLargeName = largest > (commonest(sizes, (size) => size) ?? 0);
  const largestHeading = Math.max(0, ...[...headings.keys()].map(sizeOf));
  const found = new Set<Line>();
  let top: Line | undefined;
  let isReached = false;
  /** Its heading ended the column before. */
  let goesOnBelowHeading = false;
  let kind: SectionKind | undefined;
  lines.forEach((line, at) => {
    const above = lines[at - 1];
    if (above && line.column !== above.column) {
      top = line;
      goesOnBelowHeading = headings.has(above);
    }
    // "Work history and education" above the name is the document's title.
    if (headings.has(line)) top = at === 0 ? lines[1] : undefined;
    kind = headings.get(line) ?? kind;
    const text = wordsOf(line);
    // Referees stand side by side, each with a number or an address of their own.
    const isLargest = hasLargeName && sizeOf(line) === largest;
    if (kind === "references" && (isReached || goesOnBelowHeading) && !(isLargest && top === line)) return;
    if (isWayToReach(text)) isReached = true;
    const isPersonal =
      top &&
      (top !== lines[1] || at <= LINES_OF_LETTERHEAD) &&
      (isLargest ||
        (top === line && headings.size > 1 && sizeOf(line) > largestHeading * LARGER) ||
        isWayToReach(text));
    // Nor does a text go on further left on its page: a trade on top of a column, right above a heading, is the person's.
    const isCalling =
      above?.page === line.page &&
      leftOf(line) < leftOf(above) - FURTHER_LEFT &&
      headings.has(lines[at + 1] ?? line) &&
      isJobTitle(text);
    // A column that begins on an earlier page than the last one ended cannot go on with it.
    if (top && (isPersonal || (top === line && above && (isCalling || line.page < above.page)))) found.add(top);
  });
  return found;
}
