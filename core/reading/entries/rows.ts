// What each line of a section could be, before it is known where its entries begin.

import { atsParseDate } from "../../text/dates";
import { startsWithAction } from "../../text/deeds";
import { anyOf } from "../../text/plain";
import { isJobTitle, SELF_EMPLOYED, TIME_OFF } from "../../trades/titles";
import { type DayOrder, datesIn, type FoundPeriod, isSince, isSinceMonth, wholeTimeOf } from "../dates";
import { SAME_EDGE } from "../lines/full-lines";
import { type Cell, groupsOf, type Line, leftOf, lookOf, withText, wordsOf } from "../lines/line";
import { wordsFor } from "../patterns/patterns";
import { splitPlace } from "../place";
import type { Period } from "../reading";
import { headsTime } from "../sections/heading-words";
import { smallWordsIn } from "../words/capitals";
import { DEED_AS_NOUN } from "../words/deeds";
import { saysWhyItEnded } from "../words/leaving";
import { isEmployer } from "../words/organisations";
import { isTermOfWork, withoutStudies } from "../words/terms";
import { DATES_LABEL, DATES_LABELS, POINTS_LABEL } from "./labels";
import { IN_BRACKETS, isRemark, type Piece, pieceOf, piecesOf } from "./pieces";

export interface Row {
  line: Line;
  /** The dates that could be an entry's. */
  period: Period | null;
  /** How sure it is that they are: a range or a cell of their own, against a year at the end of a line. */
  isDated: boolean;
  /** All of the names on the line as they stand there, without its dates. */
  written: string;
  /** The same, cell by cell. */
  cells: string[];
  /** The names on the line, if it were part of a head. */
  pieces: Piece[];
  /** A sentence that follows the names on the same line. */
  rest: string;
  /** The sign between the two: ";", " –" */
  stop: string;
  /** It reads like names and not like something that somebody did. */
  isNames: boolean;
  look: string;
  /** Its type is not that of running text. */
  isSetApart: boolean;
  /** "Before that", where the other entries have their dates. */
  time?: string;
  /** The same with its date, where that is part of what the names say: "(apprentice to 1992)". */
  whole?: Row;
}

/** The rows that name an entry: `from` to `to`, both included. Its dates stand at `anchor`, mostly among them. */
export interface Head {
  from: number;
  anchor: number;
  to: number;
}

export const hasTitle = ({ pieces }: Row) => pieces.some(({ title }) => title);
export const hasEmployer = ({ pieces }: Row) => pieces.some(({ organisation }) => organisation);
export const isKnown = (row: Row) => hasTitle(row) || hasEmployer(row);
export const isPlaceOnly = ({ pieces }: Row) => pieces.length > 0 && pieces.every(({ place }) => place);
export const isBareDates = (row?: Row) => row?.isDated && !row.pieces.length && !row.rest;

/** How many names some rows hold. "Buyer, Harbour Ltd" are two; "Buyer, Fresh Food" may be one or two. */
export function namesIn(rows: readonly Row[]): number {
  const names = rows.flatMap(({ pieces }) => pieces).filter(({ place, text }) => !place && !isRemark(text));
  const double = names.filter(({ text, title }) => title && text.includes(", ") && splitPlace(text)[0].includes(", "));
  return names.length + (double.length + double.filter(({ organisation }) => organisation).length) / 2;
}

/** The rows of a section. A town that no list knows is one where it is set like the towns of the other entries. */
export function rowsOf(lines: readonly Line[], order: DayOrder, body: string): Row[] {
  const rows = withEmployersInBrackets(
    withTimesInWords(
      lines.map((line) => rowOf(line, order, body)),
      order,
      body,
    ),
  );
  const lone = rows.filter(({ pieces, isNames, isSetApart }) => pieces.length === 1 && isNames && isSetApart);
  const towns = new Set(
    [...groupsOf(lone, ({ look }) => look).values()]
      .filter((alike) => alike.filter(({ pieces }) => pieces[0]?.place).length >= alike.length / 2)
      .flat(),
  );
  const asTown = (piece: Piece) => ({ ...piece, place: !piece.title && !piece.organisation });
  const looks = new Set(rows.filter(isBareDates).map(({ look }) => look));
  const isOfDates = datesSetAbove(rows);
  return rows.map((row, at) => {
    if (row.period && isOfDates(row, rows[at + 1])) {
      const period = { ...row.period, written: wordsOf(row.line) };
      return { ...row, period, isDated: true, written: "", cells: [], pieces: [], rest: "", isNames: true };
    }
    if (row.look && !row.period && looks.has(row.look) && headsTime(wordsOf(row.line)))
      return { ...row, isDated: true, written: "", cells: [], pieces: [], time: wordsOf(row.line) };
    // "**Before 2007: shop work and bringing up two children.**"
    if (row.isSetApart && row.period && !row.isDated && row.rest && !row.line.mark) {
      const written = wordsOf(row.line);
      return {
        ...row,
        period: null,
        written,
        cells: [written],
        pieces: [pieceOf(written, row.look)],
        rest: "",
        isNames: true,
      };
    }
    return towns.has(row) ? { ...row, pieces: row.pieces.map(asTown) } : row;
  });
}

const FEWEST_DATED = 2;
const LONGEST_TIME = 20;

/** "Adjuster's licence     current": where each other line ends in a year of its own, what stands in that column is a time too. */
function withTimesInWords(rows: readonly Row[], order: DayOrder, body: string): Row[] {
  const isDatedBeside = ({ period, line: { cells, mark } }: Row) =>
    !mark && cells.length === 2 && cells[1]?.text === period?.written;
  const [dated, others] = [rows.filter(isDatedBeside), rows.filter((row) => !isDatedBeside(row))];
  const [first] = dated;
  const isInColumn = ({ period, look, line: { cells, mark } }: Row) => {
    const [cell, time] = cells;
    const edge = first?.line.cells[1];
    return (
      !period &&
      !mark &&
      look === first?.look &&
      cells.length === 2 &&
      time !== undefined &&
      time.size > 0 &&
      time.text.length < LONGEST_TIME &&
      (cell?.end ?? 0) < time.x &&
      (Math.abs(time.end - (edge?.end ?? 0)) < SAME_EDGE || Math.abs(time.x - (edge?.x ?? 0)) < SAME_EDGE)
    );
  };
  if (dated.length < FEWEST_DATED || others.length > dated.length / 2 || !others.every(isInColumn)) return [...rows];
  return rows.map((row): Row => {
    const [name, time] = row.line.cells;
    if (!others.includes(row) || !name || !time) return row;
    if (atsParseDate(time.text)?.present) {
      const { pieces, rest } = piecesOf([name]);
      const period = { written: time.text, start: TODAY, end: TODAY };
      return { ...row, period, isDated: true, written: name.text, cells: [name.text], pieces, rest, isNames: !rest };
    }
    // "expired" says nothing of when, and stays behind its name. The first line may say what the columns hold.
    if (row === rows[0]) return row;
    const whole = withText(name, `${name.text}, ${time.text}`);
    return { ...rowOf({ ...row.line, cells: [whole] }, order, body), isDated: true, isNames: true };
  });
}

const TODAY = { y: null, m: null, present: true } as const;

const LONGEST_DATES = 50;

/** "Since May 2022 · 30 hours" above a name in a type of its own, where others have their dates alone there: all of it is said of the time. */
function datesSetAbove(rows: readonly Row[]): (row: Row, below: Row | undefined) => boolean {
  const above = rows.flatMap((row, at) => (row.look && isBareDates(row) ? { dates: row, name: rows[at + 1] } : []));
  const [first] = above;
  const areAlike = above.every(
    ({ dates, name }) => dates.look === first?.dates.look && name?.look === first.name?.look,
  );
  const isSetting = areAlike && above.length > 1 && first?.name?.look !== first?.dates.look;
  return ({ look, line: { cells, mark } }, below) =>
    isSetting &&
    look === first?.dates.look &&
    below?.look === first.name?.look &&
    !mark &&
    cells.length === 1 &&
    (cells[0]?.text.length ?? 0) < LONGEST_DATES &&
    datesIn(cells[0]?.text ?? "")[0]?.at === 0;
}

/** "**Surveyor** (Okapi Homes), 2016": brackets hold the employer where most dated titles have a name in them. */
function withEmployersInBrackets(rows: readonly Row[]): Row[] {
  const nameIn = ({ text }: Piece) => /^\((\p{Lu}[^()]+)\)$/u.exec(text)?.[1] ?? "";
  const isEmployerIn = (piece: Piece) => {
    const name = nameIn(piece);
    return name !== "" && !isRemark(name) && !pieceOf(name, "").place;
  };
  const titled = rows.filter((row) => row.period && hasTitle(row));
  // What stands before the title may be a heading in the margin.
  const ended = titled.filter(({ pieces }) => pieces.at(-2)?.title && pieces.slice(-1).some(isEmployerIn));
  const alone = ended.filter(({ pieces }) => pieces.length === 2);
  if (alone.length < 2 || alone.length < titled.length / 2) return [...rows];
  const named = (piece: Piece): Piece =>
    isEmployerIn(piece)
      ? { ...pieceOf(nameIn(piece), piece.look), title: false, organisation: true, label: "organisation" }
      : piece;
  return rows.map((row) => (ended.includes(row) ? { ...row, pieces: row.pieces.map(named) } : row));
}

/** In points: cells have a margin, and a text before or below the table has none. */
const LEAST_MARGIN = 2;

/** What stands further out than all rows of a table is none of them: "In 2016 I looked after my mother" below the last one. */
export function outsideTable(rows: readonly Row[]): Set<Row> {
  const isOfTable = ({ line }: Row) => line.cells.some(({ field }) => field);
  const first = rows.findIndex(isOfTable);
  const edge = Math.min(...rows.filter(isOfTable).map(({ line }) => leftOf(line)));
  return new Set(
    rows.filter((row, at) => {
      const isText = row.line.cells.length === 1 && !row.line.mark && row.look !== "";
      return first >= 0 && at > first && isText && !isOfTable(row) && leftOf(row.line) < edge - LEAST_MARGIN;
    }),
  );
}

/**
 * "Joiner (apprentice to 1992)", "Joiner (trainee 2018 – 2019)", "Driver, mentor since 2023", "Parental leave (daughter, born 2017)"; "Diploma (Leeds College,
 * 2013)" has its own date there.
 */
const isToldBehind = ({ text }: Cell, { at, end }: FoundPeriod) =>
  // "Casual, part time since July 2024" says how somebody worked, "since 2021 Team Leader, before that Clerk" in which post.
  isSince(text.slice(at)) || isSinceMonth(text.slice(at))
    ? /\p{L}/u.test(text.slice(0, at)) || EARLIER_TITLE.test(text.slice(end))
    : /\([^()]*\p{L}\.? $/u.test(text.slice(0, at)) && /^[^()]*\)/.test(text.slice(end));

/** "Operator II (since 2021), Operator I (2018 – 2021)": the dates of several posts, each behind its title. */
function datesOfPosts(text: string, order: DayOrder): readonly FoundPeriod[] {
  const dates = datesIn(text, order);
  const isBehindTitle = ({ at, end }: FoundPeriod, nth: number) => {
    const title = text.slice(dates[nth - 1]?.end ?? 0, at);
    // In brackets behind each name, whatever the names are.
    const isInBrackets = /\p{L}.* \([^()]*$/u.test(title) && text[end] === ")";
    return (isInBrackets || isJobTitle(title)) && !isEmployer(title);
  };
  return dates.length > 1 && dates.some(({ isRange }) => isRange) && dates.every(isBehindTitle) ? dates : [];
}

const BEFORE_YEAR = new RegExp(`^((?:${anyOf(wordsFor("beforeYear"))}) (\\d{4}|\\d\\d))(?:\\s*:|,)\\s+(\\S.*)$`, "isu");

/** "Before 98: Packer at Okapi & Sons" is a job whose start its owner leaves out. */
function openRowOf(line: Line, order: DayOrder, body: string): Row | undefined {
  const [cell, ...beside] = line.cells;
  const [, written = "", year = "", names = ""] = (!line.mark && BEFORE_YEAR.exec(cell?.text ?? "")) || [];
  if (!cell || !written || beside.length || datesIn(names).length) return undefined;
  const end = { y: Number(year.length < 4 ? `19${year}` : year) - 1, m: null, present: false } as const;
  const row = rowOf({ ...line, cells: [withText(cell, names)] }, order, body);
  return hasTitle(row) || hasEmployer(row)
    ? { ...row, line, period: { written, start: end, end }, isDated: true }
    : undefined;
}

function rowOf(line: Line, order: DayOrder, body: string, isWhole = false): Row {
  const open = isWhole ? undefined : openRowOf(line, order, body);
  if (open) return open;
  const ofPosts = line.cells.flatMap(({ text }) => datesOfPosts(text, order));
  const isTold = (cell: Cell, found: FoundPeriod) => ofPosts.includes(found) || isToldBehind(cell, found);
  const dates = line.cells.flatMap((cell) =>
    datesIn(cell.text, order).flatMap((found) =>
      isWhole && isTold(cell, found) ? [] : { cell, found: upToToday(cell, found, line) },
    ),
  );
  const [best] = dates
    .map((date) => ({
      ...date,
      weight: weightOf(date.cell, date.found, line),
      isTold: isTold(date.cell, date.found),
    }))
    .filter(({ weight }) => weight > 0)
    .sort((one, other) => Number(one.isTold) - Number(other.isTold) || other.weight - one.weight);
  const time = best && ofPosts.includes(best.found) ? wholeTimeOf(ofPosts.map(({ period }) => period)) : undefined;
  if (time) {
    const whole = rowOf(line, order, body, true);
    return { ...whole, period: time, isDated: true, whole };
  }
  const said = best ? saidOfDates(best.cell, best.found) : "";
  const cells = line.cells
    .flatMap((cell) => (cell === best?.cell ? around(cell, best.found, said) : cell))
    .filter(({ text }) => !best || !(DATES_LABEL.test(text) || isDuration(text) || isFurtherDate(text)));
  const isBelowDates = ({ x, end, size }: Cell) =>
    size > 0 && best && (Math.abs(x - best.cell.x) < SAME_EDGE || Math.abs(end - best.cell.end) < SAME_EDGE);
  const behind = best ? line.cells.slice(line.cells.indexOf(best.cell) + 1) : [];
  const aside = new Set(behind.filter(isBelowDates).map(({ text }) => text));
  const { pieces: named, rest } = piecesOf(cells);
  const pieces = named.map((piece): Piece => {
    if (ofPosts.length && datesOfPosts(piece.text, order).length) return { ...piece, title: true, label: "title" };
    return aside.has(piece.text) && !piece.title && !piece.organisation ? { ...piece, place: true } : piece;
  });
  const text = cells.map((cell) => cell.text).join(" ");
  const written = cells
    .map((cell) => cell.text.replace(EDGES, ""))
    .join(", ")
    .replaceAll(", (", " (");
  const isNames =
    !rest &&
    !isLabel(wordsOf(line)) &&
    !saysWhyItEnded(wordsOf(line)) &&
    !POINTS_LABEL.test(line.cells[0]?.text ?? "") &&
    (!pieces.length || readsAsNames(text, pieces));
  const look = lookOf(cells[0] ?? line.cells[0]);
  const names = rest ? written.slice(0, written.indexOf(rest.slice(0, SHORTEST_REST))) : written;
  return {
    line,
    period: best ? withSaid(withDurationBefore(best.cell, best.found), said) : null,
    isDated: (best?.weight ?? 0) > 1,
    written: names.replace(EDGES, ""),
    cells: cells.map((cell) => cell.text.replace(EDGES, "")),
    pieces,
    rest,
    stop: rest && (/(?:[,;]| [–—-])(?= $)/.exec(names)?.[0] ?? ""),
    isNames,
    look,
    isSetApart: look !== body,
    ...(best && isTold(best.cell, best.found) && { whole: rowOf(line, order, body, true) }),
  };
}

/** In "summer 2003 and 2004" one of them is the entry's, and the other no name. */
function isFurtherDate(text: string): boolean {
  const [date] = datesIn(text);
  return date?.at === 0 && !/\p{L}{4}/u.test(text.slice(date.end));
}

const LONGEST_NAMES = 130;

/** Dates in a sentence date what it tells. Those of an entry stand alone, first or last, or between separators. */
function weightOf({ text }: Cell, { at, end, isRange }: FoundPeriod, line: Line): number {
  const before = text.slice(0, at);
  // "Deckhand, Okapi Towage, Hull. 2014 to 2019, part time.", "2012, first year only"
  const after = text
    .slice(end)
    .replace(HELD_UNTIL, "")
    .replace(/^, ([^,]+?)\.?$/, (behind, note) => (isTermOfWork(note) || ONLY_PART.test(note) ? "" : behind));
  const isFirst = BEGINS_WITH_DATES.test(before);
  const isLast = /^[\s)\].:,*]*(?:[(·•|,] ?\d[^,|]{0,25})?$/.test(after);
  // "(The shop was closed on 30/09/2026)", "(03/2023 – 08/2023 parental leave)" below the points of a job
  if (/^\([^()]*\)$/.test(text) && (!isFirst || TIME_OFF.test(after.trim()))) return 0;
  // "Okapi Insurance, York (parental leave June 2024 – June 2025)"; who covers for somebody on leave has a job.
  const [, within = ""] = /\(([^()]*)$/.exec(before) ?? [];
  if (TIME_OFF.test(within) && !/cover|vertretung/i.test(within)) return 0;
  if (isFirst && isLast) return isRange ? 5 : line.cells.length > 1 || !line.mark ? 3 : 1;
  if (IN_SENTENCE.test(before) && !isRange) return 0;
  const isApart =
    /[|·•([,–—-] ?$/.test(before) ||
    /^ ?[|·•()\]:]/.test(after) ||
    (/^\. \p{Lu}/u.test(after) && /\d{4}/.test(text.slice(at, end)));
  if (!isFirst && !isLast && !isApart) return isRange && text.length < LONGEST_NAMES && !line.mark ? 1 : 0;
  if (!isFirst && (before.length > LONGEST_NAMES || startsWithAction(before))) return 0;
  // "No accident since 2016" tells something, "Buyer since 2016" names it.
  // Names in an earlier sentence of the same paragraph are not what the date stands behind.
  const sentence =
    before
      .trimEnd()
      .split(/(?<=\p{Ll}{3}\.) /u)
      .at(-1) ?? "";
  const isNamed =
    sentence.split(/, | [–—-] |— /).some(isJobTitle) || isEmployer(sentence) || SELF_EMPLOYED.test(sentence);
  if (isSince(text.slice(at)) && smallWordsIn(before) && !isNamed) return 0;
  // "Since 2024 guidance for one apprentice." is a sentence, "Since 2016 buyer at Okapi" names a job.
  if (isFirst && isSince(text) && /\.$/.test(after) && smallWordsIn(after) && !isJobTitle(after) && !isEmployer(after))
    return 0;
  // "Foreman (since 2016), before that Welder" dates one of two titles.
  if (/\($/.test(before) && (isSince(text.slice(at)) || isSinceMonth(text.slice(at))) && OPENS_NEXT_TITLE.test(after))
    return 0;
  // "Medical ward, since 2016 surgical ward", "Waiter, since March 2024 Head Waiter" go on about the same job.
  const begun = text.slice(at);
  if (!isFirst && isSince(begun) && /^ \p{L}/u.test(after)) return 0;
  if (!isFirst && isSinceMonth(begun) && isJobTitle(sentence) && isJobTitle(after)) return 0;
  if (isFirst && !isRange && /^ \p{Ll}/u.test(after)) return 0;
  // "Locum vet nurse, various clinics in Scotland (March 2017 – September 2018)"
  const isInBrackets = /^\p{Lu}[^.!?]* \($/u.test(before) && after === ")" && !startsWithAction(before);
  const isBehindNames =
    !line.mark &&
    (smallWordsIn(before) <= MOST_SMALL_WORDS ||
      (isNamed && isInBrackets) ||
      [TIME_OFF, SELF_EMPLOYED].some((kind) => kind.test(before)) ||
      (isNamed && /^\. /.test(after)));
  return isRange && (isFirst || isBehindNames) ? 4 : 1;
}

const NEXT_TITLE = `(?:${anyOf(wordsFor("opensNextTitle"))}) `;
const OPENS_NEXT_TITLE = new RegExp(`^\\),? ${NEXT_TITLE}`, "i");
const EARLIER_TITLE = new RegExp(`[,;] ${NEXT_TITLE}`, "i");
const BEGINS_WITH_DATES = new RegExp(`^(?:\\W{0,2}|(?:${DATES_LABELS}):? )$`, "i");
const IN_SENTENCE = new RegExp(`\\b(?:${anyOf(wordsFor("beforeDatesInSentence"))}) $`, "i");
const TIME = `(?:\\d+|less than a) ?(?:${anyOf(wordsFor("timeUnits"))}),? ?`;
const DURATION = new RegExp(`^[\\s(·•,|]*(?:${TIME})+\\)?`, "i");
/** "(5 years 10 months)" */
export const isDuration = (text: string) => DURATION.exec(text)?.[0] === text;

const AT_END = /[\s,;:–—-]+$/;
const EDGES = /^[\s,;:|·•–—-]+|(?<![\s,;:|·•–—-])[\s,;:|·•–—-]+$/g;
/** By its first words it is found again. */
const SHORTEST_REST = 12;

const AT_END_BEFORE_DATES = new RegExp(
  `(?<=\\p{Ll}{5})\\.$|,? (?:${anyOf([...wordsFor("expected"), "graduated"])})$`,
  "u",
);

/** "(Senior from January 2015)" */
const SINCE = `[^()]* (?:${anyOf([...wordsFor("since"), ...wordsFor("from")])}) `;
const CAME_LATER = new RegExp(`^ ?\\(${SINCE}[^()]*\\)$`);
/** "(seasonal, March to October)", ", 3 days a week, from home": names begin otherwise. */
const SAID_OF_DATES = new RegExp(
  `^(?: ?\\((?=[\\p{Ll}\\d]|${SINCE})[^()]{3,40}\\)|, (?=[\\p{Ll}\\d])[^()|·•.;]{3,40})$`,
  "u",
);

/** "2021, renewed 2024", "2019 (gültig bis 2027)": a qualification has one year, and this belongs to it. */
const HELD_UNTIL = new RegExp(
  `^(?:, | ?\\()(?:(?:${anyOf(wordsFor("beforeDatesInSentence"))}) ?)+(?:[\\p{L}.]{3,10} |[\\d./]{2,6})?\\d{4}\\)?$`,
  "iu",
);

/** What stands behind the dates and says how long or how much of the time it was. */
function saidOfDates({ text }: Cell, { at, end, isRange }: FoundPeriod): string {
  const behind = text.slice(end);
  if (!isRange && HELD_UNTIL.test(behind)) return behind;
  // "2018 (4 months)": a range tells that itself.
  const [duration = ""] = DURATION.exec(behind) ?? [];
  if (duration.trim()) return isRange || !/^ ?\(.*\)$/.test(duration) ? "" : duration;
  const isBeside = /^ ?\(/.test(behind) || /(?:^|[|·•])\W*$/.test(text.slice(0, at));
  const isOfYear = ONLY_PART.test(behind.slice(2));
  const [said = ""] = ((isRange || isOfYear) && isBeside && SAID_OF_DATES.exec(behind)) || [];
  if (CAME_LATER.test(said)) return said;
  return said && !datesIn(said).length && !isJobTitle(said) && !isEmployer(withoutStudies(said)) ? said : "";
}

/** Whoever did not finish a course says how far they came. */
const ONLY_PART = new RegExp(
  `^(?:first|second|one|two|three|\\d\\.?) (?:terms?|semesters?|${anyOf(wordsFor("timeUnits"))})(?: only| completed)?$|^(?:not |un)(?:finished|completed)$|^(?:${anyOf(wordsFor("grades"))})$`,
  "i",
);

/** "12/2020 – dato" beside a text: whatever somebody calls today. */
const UP_TO_TODAY = /^ ?[–—-] ?\p{Ll}[\p{L}\p{M}]{2,11}$/u;
/** "2019 – completed", "2016 – abgebrochen" */
const SAYS_HOW_IT_ENDED = /(?:ed|redundant|complete|endet|digt|schlossen|brochen|standen|laufen)$/;

function upToToday({ text }: Cell, found: FoundPeriod, { cells }: Line): FoundPeriod {
  const { at, end, isRange, period } = found;
  const behind = text.slice(end);
  if (at > 0 || isRange || cells.length < 2 || !UP_TO_TODAY.test(behind)) return found;
  if ([TIME_OFF, SELF_EMPLOYED, SAYS_HOW_IT_ENDED].some((other) => other.test(behind))) return found;
  return { at, end: text.length, isRange: true, period: { written: text, start: period.start, end: TODAY } };
}

/** "4 months, 2020": a single year does not tell how long. */
function withDurationBefore({ text }: Cell, found: FoundPeriod): FoundPeriod {
  const { at, isRange, period } = found;
  const before = text.slice(0, at);
  const isTold = !isRange && /\d/.test(before) && isDuration(before.replace(/[\s,·|(]+$/, ""));
  return isTold ? { ...found, period: { ...period, written: `${before}${period.written}` } } : found;
}

const withSaid = (found: FoundPeriod, said: string): Period =>
  said ? { ...found.period, written: found.period.written + said } : found.period;

/** What stands before and after the dates in their cell. */
function around(cell: Cell, { at, end }: FoundPeriod, said: string): Cell[] {
  const skipped = Math.max(said.length, DURATION.exec(cell.text.slice(end))?.[0].length ?? 0);
  const before = cell.text
    .slice(0, at)
    .replace(/(?<![\s([])[\s([]+$/, "")
    // "Okapi Clinic, Leeds / 2016 – 2020"
    .replace(/\s\/$/, "")
    .replace(AT_END_BEFORE_DATES, "");
  const behind = cell.text.slice(end + skipped);
  // "Cook (2016 – 2019, first year through an agency)": what stands beside the dates stays in its brackets.
  const [, remark = ""] =
    (/[([]$/.test(cell.text.slice(0, at)) && /^[\s,;:]*([^()]*\p{L}[^()]*)\)$/u.exec(behind)) || [];
  if (remark && !(isEmployer(remark) && /^\p{Lu}/u.test(remark)))
    return [before, `(${remark})`].filter(Boolean).map((text) => partOf(cell, text));
  const after = behind.replace(/^[\s)\].:]+/, "");
  // "Trainee, Okapi Ltd (Saturdays only, 2020 – 2022)"
  const isWithin = /\([^()]*$/.test(before) && behind.startsWith(")");
  if (isWithin)
    return [`${before.replace(AT_END, "")})`, after]
      .filter((text) => /\p{L}/u.test(text))
      .map((text) => partOf(cell, text));
  return [before, after].filter((text) => /\p{L}/u.test(text)).map((text) => partOf(cell, text));
}

function partOf(cell: Cell, text: string): Cell {
  const from = cell.text.indexOf(text);
  let at = 0;
  const spans = cell.spans.flatMap((span) => {
    const within = span.text.slice(Math.max(0, from - at), Math.max(0, from + text.length - at));
    at += span.text.length;
    return within ? { ...span, text: within } : [];
  });
  const isWhole = spans.map((span) => span.text).join("") === text;
  return { ...cell, text, spans: isWhole ? spans : [{ text, font: spans[0]?.font ?? 0 }] };
}

/** A name has few of them: "University of Applied Sciences for Engineering and Economics". A sentence has more. */
const MOST_SMALL_WORDS = 4;
const ABBREVIATED = /(?:\b(?:inc|ltd|corp|co|univ|dept|jr|sr)|\b\p{L}|\.\p{L}{1,3})\.$/iu;

/**
 * What somebody did there, as the last column of a table tells it behind dates, title and employer, or behind the title:
 * "Miller. Three axes, small series".
 */
export function isToldBeside(text: string, { line: { cells }, pieces }: Row): boolean {
  const last = cells.at(-1);
  if (pieces.some(({ title, text: name }) => title && last?.text.startsWith(`${name}. ${text}`))) return true;
  return cells.length > 3 && last?.text === text && !last.field && smallWordsIn(text) > 1;
}

/** "On the night shift:" belongs to what somebody did. */
function isLabel(text: string): boolean {
  return text.endsWith(":") && !/\d/.test(text);
}

/** "Keywords: Lead Generation, Outbound Sales, CRM" */
const LABELLED_LIST = /^\p{L}{4,20}: (?:[^,]+, ){3}/u;

/** "Gesellenprüfung: befriedigend" is how the course above ended. */
const TELLS_RESULT = /^\p{Lu}\S+: (?:\p{Ll}+(?: \p{Ll}+)?|\d[.,]\d)$/u;

/** "Buyer: Okapi Ltd" names a job, "Project: Retail stock system" says what it was about. */
function isName(text: string): boolean {
  const { title, organisation, place } = pieceOf(text, "");
  return title || organisation || place;
}

const OPENS_NAMES = new RegExp(`^(?:${anyOf([...wordsFor("opensEmployer"), ...wordsFor("opensTitle")])}) \\p{Lu}`, "u");

/** "Lindenhof, Teilzeit 75 %": how much somebody works stands behind names, and tells nothing of what they did. */
const WORKLOAD = new RegExp(`(?:^|[\\s,(])(?:(?:${anyOf(wordsFor("terms"))})[\\s:]*)?(?:100|[1-9]\\d) ?%\\)?$`, "i");

/** "bus driver, Okapi Buses": some type no capital letters but those of names. */
const BEFORE_NAME = /^[^,]{3,40}(?=, \p{Lu})/u;

function readsAsNames(written: string, pieces: readonly Piece[]): boolean {
  const hasKnownWords = pieces.some(({ title, organisation, place }) => title || organisation || place);
  const text = hasKnownWords ? written.replace(IN_BRACKETS, "") : written;
  const isTelling = /\d ?%|[;!?]$/.test(text.replace(WORKLOAD, ""));
  if (text.length > LONGEST_NAMES || startsWithAction(text) || isTelling) return false;
  if (pieces[0]?.label) return true;
  const [first = ""] = text.split(" ", 1);
  if (DEED_AS_NOUN.test(text) && !isJobTitle(first) && !isEmployer(first)) return false;
  if (LABELLED_LIST.test(text) || TELLS_RESULT.test(text)) return false;
  const [, label = text] = /^([^:]{2,30}): /.exec(text) ?? [];
  if (label !== text && !isName(label)) return false;
  if (/^\p{Ll}+ /u.test(text) && !OPENS_NAMES.test(text) && !isJobTitle(BEFORE_NAME.exec(text)?.[0] ?? ""))
    return false;
  if (text.endsWith(".") && !ABBREVIATED.test(text)) return hasKnownWords && smallWordsIn(text) <= 1;
  // A Thai company's name alone may fill half a line.
  if (/^[\u0e00-\u0e7f]/.test(text)) return pieces[0]?.organisation || text.length < (hasKnownWords ? 70 : 30);
  // A name's small words are short: "of", "und". Those of a sentence are not.
  const most = hasKnownWords ? MOST_SMALL_WORDS : 2;
  return (
    pieces.every((piece) => smallWordsIn(hasKnownWords ? piece.text.replace(IN_BRACKETS, "") : piece.text) <= most) &&
    (text.match(/(?<!\S)\p{Ll}{5}/gu)?.length ?? 0) < 4
  );
}
