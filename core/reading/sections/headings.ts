// Headings are found by what they share in this document. Their words only show which look that is.

import { isThai } from "../../text/thai";
import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { POINTS_LABEL } from "../entries/labels";
import { headsTable, namesColumns } from "../entries/table-columns";
import { bodyLookOf, type Cell, commonest, groupsOf, type Line, lookOf, wordsOf } from "../lines/line";
import { isLabel, opensField } from "../person/details";
import { isTitledName } from "../person/name";
import type { SectionKind } from "../reading";
import { isDegree, isEmployer, isSchool } from "../words/organisations";
import { headsTime, kindOfHeading, knownHeading } from "./heading-words";

/** A line whose first cell could be a heading. */
interface Candidate {
  at: number;
  line: Line;
  cell: Cell;
  known: SectionKind | null;
  /** Of a column or a page, where no space tells. */
  isOnTop: boolean;
  /** Everything that sets it apart: type, capitals, a colon, a sign before it, the space above. */
  style: string;
}

const MOST_WORDS = 7;
const LONGEST = 60;
const SAME_EDGE = 15;
/** In empty lines: with less above it, a line stands with those before it. */
const NO_SPACE = 0.25;

/** Thai and Latin headings have a font each; then their size tells, if no running text has it. */
const isInOtherScript = (one: Cell, other: Cell, body: string) =>
  isThai(one.text) !== isThai(other.text) && one.size === other.size && one.size > Number.parseFloat(body);

const FEWEST_NUMBERED = 3;

/** What most headings of this document share. */
interface MainLook {
  style: string;
  of: readonly Candidate[];
  /** Several kinds of section have it, and it is not that of the running text. */
  isShared: boolean;
  kindsIn: (style: string) => ReadonlySet<SectionKind | null | undefined>;
  standsOut: (one: Candidate) => boolean;
  /** "EDV" among "Sprachen" and "Hobbys": where the type tells, capitals say nothing. */
  isOfMainType: (one: Candidate) => boolean;
  body: string;
}

function mainLookOf(known: readonly Candidate[], body: string): MainLook {
  const styles = groupsOf(known, ({ style }) => style);
  const kindsIn = (style: string) => new Set(styles.get(style)?.map((candidate) => candidate.known));
  const weightOf = (style: string) => [...kindsIn(style)].reduce((sum, kind) => sum + (isMain(kind) ? 2 : 1), 0);
  const standsOut = ({ cell, style }: Candidate) => lookOf(cell) !== body || !style.endsWith("|||");
  /** The names of a form's rows are often those of sections; where others stand out, they head nothing. */
  const isPlain = (style: string) =>
    Number(kindsIn(style).size < 2 || styles.get(style)?.some(({ cell }) => lookOf(cell) === body));
  const [style = ""] = [...styles.keys()].sort(
    (one, other) => isPlain(one) - isPlain(other) || weightOf(other) - weightOf(one),
  );
  const main = styles.get(style) ?? [];
  const isOfMainType = ({ cell, line }: Candidate) =>
    line.cells.length === 1 &&
    lookOf(cell) !== body &&
    main.slice(0, 1).some((other) => lookOf(cell) === lookOf(other.cell) || isInOtherScript(cell, other.cell, body));
  const isShared = kindsIn(style).size > 1 && main.every(standsOut);
  return { style, of: main, isShared, kindsIn, standsOut, isOfMainType, body };
}

/** Whether a text whose words are those of a heading is one here. */
function isKnownHeading(candidate: Candidate, isOnce: boolean, main: MainLook, below: Line | undefined): boolean {
  const { cell, line, style, known: kind } = candidate;
  const { isShared, standsOut, body } = main;
  if (style === main.style || (isOnce && isShared && main.isOfMainType(candidate)))
    return isShared || isOnce || isMain(kind);
  // "Languages: | English, French", a row of a table under headings that stand alone.
  if (lookOf(cell) === body && line.cells.length > 1 && main.of.every((other) => other.line.cells.length === 1))
    return false;
  // "Technologies:" under every role, "Languages" among the skills: labels, unless they name what no heading has.
  if (!isOnce) return false;
  // "Volunteer" right below an employer is what somebody was there.
  if (cell.size && isShared && !candidate.isOnTop && line.gap < NO_SPACE) return false;
  if (isMain(kind) && !main.kindsIn(main.style).has(kind) && (line.cells.length === 1 || standsOut(candidate)))
    return true;
  if (line.cells.length > 1 && main.kindsIn(style).size < 3) return false;
  if (!cell.size) return !isShared ? !cell.text.endsWith(":") || line.gap > 0 : line.gap > 0 && isCapitals(cell.text);
  const isAside = !main.of.some((other) => other.line.column === line.column);
  // "Short courses" in smaller type than the headings, above its own lines in a plainer one
  const isSubheading = line.cells.length === 1 && line.gap > 0.5 && lookOf(below?.cells[0]) === body;
  return (
    standsOut(candidate) && (isAside || !isShared || isSubheading || cell.size >= (main.of[0]?.cell.size ?? 0) + 0.5)
  );
}

/** What nobody knows as a heading, and is set like those that are known. */
function headingsAlike(
  found: ReadonlySet<Candidate>,
  candidates: readonly Candidate[],
  { standsOut }: MainLook,
  lines: readonly Line[],
): Candidate[] {
  const models = groupsOf([...found], ({ style }) => style);
  const [first] = found;
  return [...groupsOf(candidates, ({ style }) => style)].flatMap(([style, alike]) => {
    const model = models.get(style) ?? [];
    if (!model.every(standsOut) || (model.length < 2 && !isRhythm(alike))) return [];
    const unknown = alike.filter(
      (other) => !other.known && !isOfForm(other) && !isDatedDegree(other, lines) && isSetLike(other, model),
    );
    // Where titles or employers are set like the headings, the look alone says nothing.
    const ofEntries = unknown.filter((other) => isOfEntry(other, lines));
    const areFew = ofEntries.length <= Math.max(1, unknown.length / 3);
    const isSpacedLikeAll = spacedLike(model);
    const isTelling = Boolean(model[0]?.cell.size) && (areFew || ofEntries.every(isSpacedLikeAll));
    return unknown.filter((other) => {
      const kind = kindOfHeading(other.cell.text);
      const isHeading = isTelling || (!ofEntries.includes(other) && (kind !== null || isLoneHeading(other, lines)));
      // Above the first heading stand name and headline, which may well share its look.
      // On top of a column right below the name, a job's dates follow its heading.
      const opensWork = other.isOnTop && lines.slice(other.at + 1, other.at + 3).some(hasDates);
      const isOnLetterhead = other.at < 2 || (other.at === 2 && !opensWork && !isSpacedLikeAll(other));
      const isIntroduction = other.at < (first?.at ?? 0) && !kind && (isOnLetterhead || isJobTitle(other.cell.text));
      // "Personal Profile" on top is the document's title, and what stands right below it in the same type the name.
      const isBelowTitle = first?.at === 0 && other.at === 1 && !kind;
      return isHeading && !isIntroduction && !isBelowTitle;
    });
  });
}

const FEWEST_APART = 3;
const MOST_LOOKS = 10;

/** In points, since an empty line is higher in larger type. */
const spaceAbove = ({ cells: [cell], gap }: Line) => (gap + 1) * (cell?.size ?? 0);

/** Alone in a type of their own, with more space above them than anything else has: so parts begin, whatever their words. */
function headingsApart(
  found: ReadonlySet<Candidate>,
  candidates: readonly Candidate[],
  main: MainLook,
  lines: readonly Line[],
) {
  const looks = [...groupsOf(candidates, ({ cell }) => lookOf(cell)).values()]
    .map((alike) => alike.filter(({ at, line }) => at > 1 && line.cells.length === 1 && !line.mark))
    .filter((alike) => alike.length >= (alike.some((one) => found.has(one)) ? 2 : FEWEST_APART))
    .filter((alike) => alike.every((one) => one.cell.size && main.standsOut(one)))
    .filter((alike) => !found.size || alike.some((one) => found.has(one)))
    .slice(0, MOST_LOOKS);
  return looks.flatMap((alike) => {
    const own = new Set(alike.map(({ line }) => line));
    const closest = Math.min(...alike.flatMap(({ line, isOnTop }) => (isOnTop ? [] : spaceAbove(line))));
    const isCloser = (line: Line, at: number) =>
      own.has(line) ||
      spaceAbove({ ...line, gap: line.gap + SAME_SPACE / 2 }) < closest ||
      line.column !== lines[at - 1]?.column;
    const isAbove = (alike[0]?.at ?? 0) + 1;
    const ofEntries = alike.filter((one) => isOfEntry(one, lines) || isDatesAlone(lines[one.at + 1] ?? one.line, ""));
    return ofEntries.length <= alike.length / 3 && lines.every((line, at) => at < isAbove || isCloser(line, at))
      ? alike
      : [];
  });
}

/** The lines whose first cell opens a section, each with the section's kind. */
export function headingsIn(lines: readonly Line[]): Map<Line, SectionKind> {
  const written = lines.flatMap(candidateOf);
  // Where sections are numbered, the names of a form's rows have no number.
  const isNumbered = ({ line }: Candidate) => /^\d/.test(line.mark) && line.cells.length === 1;
  const areNumbered = written.filter((one) => one.known && isNumbered(one)).length >= FEWEST_NUMBERED;
  const candidates = written.filter((one) => !areNumbered || isNumbered(one) || one.line.cells.length === 1);
  const known = candidates.filter((candidate) => candidate.known && !isOfDuties(candidate, candidates));
  const main = mainLookOf(known, bodyLookOf(lines));
  const repeats = groupsOf(known, ({ cell }) => cell.text.toLowerCase());
  const isOnce = ({ cell }: Candidate) => repeats.get(cell.text.toLowerCase())?.length === 1;
  // A table has its heading right above the names of its columns.
  const ofTables = candidates.filter(
    ({ at, line, cell }) => line.cells.length === 1 && !isEmployer(cell.text) && headsTable(lines.slice(at + 1)),
  );
  // "เงินเดือนที่คาดหวัง", the name of a form's field, set like the headings and apart from the text above
  const ofFields = candidates.filter(
    (one) => !one.known && main.isShared && isLabel(one.cell.text) && main.isOfMainType(one) && one.line.gap > 0.5,
  );
  const certain = known.filter((one) => isKnownHeading(one, isOnce(one), main, lines[one.at + 1]));
  const found = new Set([...certain, ...ofTables, ...ofFields]);
  const styles = new Set([...found].map(({ style }) => style));
  for (const other of headingsAlike(found, candidates, main, lines)) found.add(other);
  for (const other of headingsApart(found, candidates, main, lines)) found.add(other);
  const employers = employersOver([...found], lines);
  // "WHERE I HAVE BEEN", set like the known headings, right above the first of them
  const ofWork = candidates.find(({ at, style }) => at + 1 === employers[0]?.at && styles.has(style));
  if (ofWork) found.add(ofWork);
  return new Map(
    withoutEmployers([...found], lines, employers).map((heading) => [
      heading.line,
      kindOfHeading(heading.cell.text) ?? (heading === ofWork ? "experience" : "other"),
    ]),
  );
}

/** "Achievements:" set like "Duties:" is a second list of one job. */
const isOfDuties = (one: Candidate, all: readonly Candidate[]): boolean =>
  POINTS_LABEL.test(one.cell.text) &&
  all.some(({ known, style, cell }) => !known && style === one.style && POINTS_LABEL.test(cell.text));

/** Employers and schools may be set just like headings. Then the first follows its section's heading at once. */
function withoutEmployers(
  headings: readonly Candidate[],
  lines: readonly Line[],
  employers: readonly Candidate[],
): Candidate[] {
  let isAmongEntries = false;
  return headings
    .toSorted((one, other) => one.at - other.at)
    .filter((heading, order, sorted) => {
      const { at, cell, known } = heading;
      const above = sorted[order - 1];
      const opensEntries = above?.at === at - 1 && (above.known === "experience" || above.known === "education");
      // A "Community College" has a heading's word in its name.
      const couldBeName = !kindOfHeading(cell.text) || (!known && isSchool(cell.text));
      isAmongEntries = (opensEntries || isAmongEntries) && couldBeName && lines.slice(at, at + 4).some(hasDates);
      if (employers.includes(heading) && (!above || employers.includes(above) || !above.known)) return false;
      return !isAmongEntries;
    });
}

/** Set like headings, they stand above jobs that name no employer. */
function employersOver(headings: readonly Candidate[], lines: readonly Line[]): Candidate[] {
  const overJobs = headings
    .filter(({ at, cell }) => !kindOfHeading(cell.text) && isOverJob(lines.slice(at + 1)))
    .toSorted((one, other) => one.at - other.at);
  // One alone may be "My way so far".
  return overJobs.length > 1 ? overJobs : overJobs.filter(({ cell }) => isEmployer(cell.text));
}

/** A job with its dates, and between them no word on where it was: that stands above. */
function isOverJob([first, second]: readonly Line[]): boolean {
  if (!first || !second || first.mark) return false;
  const [date] = datesIn(wordsOf(first));
  const dates = date ? first : second;
  const title = date
    ? wordsOf(first)
        .slice(0, date.at)
        .replace(/[\s(,–—-]+$/, "")
    : wordsOf(first);
  return isJobTitle(title) && !isEmployer(title) && !/[,|–—]/.test(title) && isDatesAlone(dates, date ? title : "");
}

/** Nothing but the dates, beside the title where they share its line. */
function isDatesAlone(line: Line, title: string): boolean {
  const rest = wordsOf(line).slice(title.length);
  const [date] = datesIn(rest);
  return date !== undefined && rest.length - (date.end - date.at) < 4;
}

const FEWEST_OF_A_RHYTHM = 4;
/** One known heading is enough where the same look opens part after part, alone on its line with much space above. */
const isRhythm = (alike: readonly Candidate[]) =>
  alike.length >= FEWEST_OF_A_RHYTHM &&
  alike.every(({ line, cell }) => line.cells.length === 1 && cell.size && line.gap > 1);

const hasDates = (line?: Line) => line?.cells.some(({ text }) => datesIn(text).length) ?? false;
const isMain = (kind: SectionKind | null) => kind === "experience" || kind === "education" || kind === "skills";
const isCapitals = (text: string) => text === text.toUpperCase() && /\p{Lu}{3}/u.test(text);

/** "… my next step in my" and "career.": the last words of a sentence, however much they look like a heading. */
function endsSentence(line: Line, above: Line | undefined): boolean {
  const [text, before] = [wordsOf(line), above?.cells.at(-1)];
  if (!before?.size || line.mark || line.column !== above?.column || line.gap > 2 * NO_SPACE) return false;
  const isOpen = before.text.includes(" ") && !/[.!?:]["”’)]?$/.test(before.text);
  // "projects   2021 – 2023   Okapi House" on top of a page begins in the margin, beside the text above.
  const [first, beside] = line.cells;
  if (first && beside && first.x < before.x - SAME_EDGE) return false;
  return isOpen && lookOf(before) === lookOf(line.cells[0]) && (/^\p{Ll}/u.test(text) || /\p{Ll}[.!?]$/u.test(text));
}

/** "Now" above a job; below "2019 –" it ends the dates. */
function opensTime({ cells: [cell, ...beside], mark, gap }: Line, above: Line | undefined, below: Line | undefined) {
  const isApart = gap > NO_SPACE || lookOf(cell) !== lookOf(below?.cells[0]);
  const isEndOfDates = above?.cells.some(({ text }) => /\d ?[-–—]$/.test(text));
  return cell && !beside.length && !mark && isApart && !isEndOfDates && headsTime(cell.text);
}

function candidateOf(line: Line, at: number, lines: readonly Line[]): Candidate | [] {
  const [cell] = line.cells;
  if (endsSentence(line, lines[at - 1]) || namesColumns(lines, at)) return [];
  // "• Training" right below "• Payroll" is the next point.
  const isNextPoint = line.mark === lines[at - 1]?.mark && line.column === lines[at - 1]?.column;
  if (line.mark && isNextPoint && line.gap < NO_SPACE) return [];
  const words = cell?.text.replace(/ \(.*\)$/, "").split(" ") ?? [];
  if (!cell || cell.text.length > LONGEST || words.length > MOST_WORDS) return [];
  if (!/\p{L}\p{M}*\p{L}/u.test(cell.text) || /[,;]$|@|:\s+\S/.test(cell.text) || datesIn(cell.text).length) return [];
  // "**Address** 3 Mill Lane **Phone** 0171 …": two fields of a form
  if (line.cells.slice(2).some((other) => isLabel(other.text) && lookOf(other) === lookOf(cell))) return [];
  if (opensField(cell) || isTitledName(cell.text)) return [];
  const known = knownHeading(cell.text) ?? (opensTime(line, lines[at - 1], lines[at + 1]) ? "experience" : null);
  // In plain text a line with a bullet or a small first letter is an item, or the end of one.
  if (
    !cell.size &&
    (/^[^\d]/.test(line.mark) || (/^\p{Ll}/u.test(cell.text) && (!line.gap || cell.text.endsWith("."))))
  )
    return [];
  const signs = [
    // "SEA SERVICE (last vessel first)"
    isCapitals(cell.text.replace(/ \(.*\)$/, "")) || (line.cells.length === 1 && /^\p{Lu}{2}$/u.test(cell.text))
      ? "capitals"
      : "",
    cell.text.endsWith(":") ? ":" : "",
    cell.size ? "" : (/^[#=]+/.exec(cell.text)?.[0] ?? (line.gap > 1 ? "space" : "")),
  ];
  const isOnTop = line.column !== lines[at - 1]?.column || line.page !== lines[at - 1]?.page;
  return { at, line, cell, known, isOnTop, style: [lookOf(cell), ...signs].join("|") };
}

const goesOnPlain = ({ text, spans }: Cell) =>
  /\p{L}, \p{L}/u.test(text) && spans.some(({ font, lastFont = font }) => lastFont !== font);

/** It stands where the known headings do: at their edge, as far below the text above, alone if they are. */
function isSetLike({ line, cell, isOnTop }: Candidate, model: readonly Candidate[]): boolean {
  if (line.cells.length > 1 && model.every((other) => other.line.cells.length === 1)) return false;
  // "**Shelf filler**, Okapi Market, Leeds" only begins like one.
  if (goesOnPlain(cell) && !model.some((other) => goesOnPlain(other.cell))) return false;
  const isInLine = (other: Cell) =>
    [other.x - cell.x, other.end - cell.end, (other.x + other.end - cell.x - cell.end) / 2].some(
      (apart) => Math.abs(apart) < SAME_EDGE,
    );
  // "EWP" in a list of tickets is written like a heading, and stands as closely as the other tickets.
  const isClose =
    !isOnTop && line.gap < NO_SPACE && model.every((other) => other.isOnTop || other.line.gap > 2 * NO_SPACE);
  if (cell.size) return !isClose && model.some((other) => other.line.column !== line.column || isInLine(other.cell));
  const usualGap = commonest(model, (other) => Math.min(1, other.line.gap)) ?? 0;
  return line.gap >= usualGap && model.some((other) => isInLine(other.cell));
}

/** In empty lines. */
const SAME_SPACE = 0.15;

/** The first employer of a section stands right below its heading, closer than any heading to what is above. */
function spacedLike(model: readonly Candidate[]): (other: Candidate) => boolean {
  const gaps = model.filter(({ isOnTop }) => !isOnTop).map(({ line }) => line.gap);
  const closest = Math.min(...gaps) - SAME_SPACE;
  return ({ line }) => gaps.length > 1 && closest > NO_SPACE && line.gap > closest;
}

/** "Bachelor of Education" */
const NAMED_DEGREE = /^(?:bachelor|master|diploma|certificate|associate|doctor)s? (?:of|in) /i;

/** "Mobile   085 555 0126": a form sets such names just like those of its sections. */
const isOfForm = ({ line, cell }: Candidate) => line.cells.length > 1 && isLabel(cell.text.replace(/\s*:$/, ""));

/** "Leaving Certificate" above "2017, 455 points" */
const isDatedDegree = ({ at, cell, known }: Candidate, lines: readonly Line[]) =>
  !known && isDegree(cell.text) && datesIn(wordsOf(lines[at + 1] ?? { cells: [] })).some((date) => date.at === 0);

/** "Okapi Foods" between "2019 – 2021" and "Buyer", as near to the one as to the other */
function isBelowDates({ at, line }: Candidate, lines: readonly Line[]): boolean {
  const [above, below] = [lines[at - 1], lines[at + 1]];
  const isClose = above?.column === line.column && below !== undefined && line.gap < below.gap + SAME_SPACE;
  return isClose && isDatesAlone(above, "");
}

function isOfEntry(candidate: Candidate, lines: readonly Line[]): boolean {
  const { at, cell } = candidate;
  if (NAMED_DEGREE.test(cell.text)) return true;
  if (kindOfHeading(cell.text) && !isJobTitle(cell.text)) return !cell.size && hasDates(lines[at]);
  if (cell.size && !candidate.known && isBelowDates(candidate, lines)) return true;
  return isJobTitle(cell.text) || isEmployer(cell.text) || (hasDates(lines[at]) && !cell.size);
}

/** Words that nobody knows as a heading are one only with space above, and no dates close by that they could belong to. */
function isLoneHeading({ at, line, cell, style }: Candidate, lines: readonly Line[]): boolean {
  if (style.endsWith("space") || style.endsWith("#")) return true;
  const isNearDates = lines.slice(at - 1, at + 3).some(hasDates);
  return line.gap > 0.5 && line.cells.length === 1 && cell.text.length > 6 && !isNearDates;
}
