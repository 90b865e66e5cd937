// One entry from its rows and the names in its head, before its neighbours have a say.
import { tellsDeed } from "../../text/deeds";
import { isThai } from "../../text/thai";
import { SENTENCE_GAP } from "../../text/words";
import { isTelling } from "../../trades/marks";
import { subjectsNamedIn } from "../../trades/occupations";
import { withoutDenied } from "../../trades/skills/denied";
import { isJobTitle, titleEvidence } from "../../trades/titles";
import { type Cell, type Line, passageOf, withText, wordsOf } from "../lines/line";
import { withMarksApart } from "../lines/marks";
import { isPlace } from "../place";
import type { Entry, Passage } from "../reading";
import { headsTime } from "../sections/heading-words";
import { titleWithoutCapitals } from "../words/capitals";
import { isLabelledAside, saysWhyItEnded } from "../words/leaving";
import { isSchool } from "../words/organisations";
import { isTermOfWork } from "../words/terms";
import type { Leaning } from "./evident";
import { headsColumn, POINTS_LABEL } from "./labels";
import { type Names, OF_WORK } from "./names";
import { IN_BRACKETS, isRemark } from "./pieces";
import type { HeadWithBody } from "./positions";
import { isToldBeside, type Row } from "./rows";
import { withSubPoints } from "./sub-points";
import { headWritten, isCutOff } from "./written";

/** What the other entries of a section tell about one. */
export interface Section {
  leaning: Leaning;
  /** Rows below the heads that say something else than what was done. */
  asides: ReadonlySet<Row>;
  /** All titles are in capital letters. */
  areInCapitals: boolean;
}

/** An entry with what it was made from. */
export interface Draft {
  entry: Entry;
  named: Names;
  head: readonly Row[];
  anchor: number;
  /** What was done, and the labels above it. */
  below: readonly Row[];
  hasRemarks: boolean;
  /** Its head stands as it was written, as nothing parts its names. */
  isWritten: boolean;
  /** Where its title opened the text below it, the entry as it was without that. */
  untitled?: Entry;
}

/** "Okapi Computers – repairs and sales" */
const isDeedBehind = (note: string, { pieces }: Row) =>
  tellsDeed(note) && pieces.slice(1).some(({ text }) => text === note);

/** "2018 – 2021 (closed in winter)": short brackets right behind the dates tell of them, whatever they say. */
const isBehindDates = (note: string, dates: string, head: readonly Row[]): boolean =>
  /^\(.{3,40}\)$/.test(note) && head.some(({ line }) => wordsOf(line).includes(`${dates} ${note}`));

/** "Summers and weekends 2011 – 2016" stays as it was written; what stood elsewhere follows the dates. */
const withTerms = (dates: string, terms: readonly string[], head: readonly Row[]): string =>
  terms.reduce((told, term) => {
    const whole = `${term} ${told}`;
    if (isBehindDates(term, dates, head)) return `${told} ${term}`;
    return !/\d/.test(term) && head.some(({ line }) => wordsOf(line).includes(whole)) ? whole : `${told}, ${term}`;
  }, dates);

interface Body {
  /** Of the employer or the time. */
  remarks: Passage[];
  /** "Reason for leaving: moved" */
  labelled: Passage[];
  below: Row[];
}

/** What stands below a head, by what it tells of. */
function bodyOf(body: readonly Row[], asides: ReadonlySet<Row>): Body {
  const lastPoint = body.findLastIndex(({ line }) => line.mark);
  // "Insolvency" alone is said of the employer.
  const isBelowPoints = ({ line }: Row) =>
    lastPoint >= 0 &&
    body.findIndex((row) => row.line === line) > lastPoint &&
    wordsOf(line).includes(" ") &&
    saysWhyItEnded(wordsOf(line));
  /** It stands below what was done, and never beside a name. */
  const isLabelled = (row: Row) => isLabelledAside(wordsOf(row.line)) || isBelowPoints(row);
  // "(Teilzeit)" right below the names belongs to them.
  const isAside = (row: Row, at: number) =>
    asides.has(row) ||
    (!row.line.mark && saysWhyItEnded(wordsOf(row.line))) ||
    (at === 0 && !row.line.mark && /^\(/.test(wordsOf(row.line)) && isRemark(wordsOf(row.line)));
  const others = body.filter((row) => !isLabelled(row));
  return {
    remarks: others.filter(isAside).map(({ line }) => passageOf(line)),
    labelled: body.filter(isLabelled).map(({ line }) => passageOf(line)),
    below: others.filter((row, at) => !isAside(row, at)),
  };
}

interface NamesTold {
  title: string;
  organisation: string;
  place: string;
  notes: string[];
  /** What the head tells of the work. */
  told: Passage[];
  /** What it says of the time. */
  terms: string[];
  isWritten: boolean;
}

/** The names of a head, apart from what else it says; where they are not evident it stands as it was written. */
function namesTold({ head, anchor, period }: HeadWithBody, named: Names, leaning: Leaning): NamesTold {
  const deeds = head.flatMap((row) =>
    named.notes
      .filter((note) => isToldBeside(note, row) || isDeedBehind(note, row))
      .map((text) => ({ text, from: row.line.from })),
  );
  const isOfDates = (note: string) =>
    period !== null && ((leaning === OF_WORK && isTermOfWork(note)) || isBehindDates(note, period.written, head));
  const notes = named.notes.filter(
    (note) => !headsColumn(note) && !isOfDates(note) && !deeds.some(({ text }) => text === note),
  );
  // "Before that, work on farms" names neither.
  const isWhole =
    !named.areSure ||
    headsTime(named.title) ||
    !(named.title || named.organisation) ||
    (!named.organisation && head.some(isCutOff));
  const written = isWhole ? headWritten(head, anchor) : undefined;
  if (written) {
    const { title, below, lines } = written;
    return { title, organisation: "", place: "", notes: below, told: lines, terms: [], isWritten: true };
  }
  const [title, organisation] = named.organisation ? [named.title, named.organisation] : thaiNamesIn(named.title);
  const beside = head.filter(({ rest }) => rest).map(({ rest, line }) => ({ text: rest, from: line.from }));
  const terms = named.notes.filter(isOfDates);
  return { title, organisation, place: named.place, notes, told: [...beside, ...deeds], terms, isWritten: false };
}

const textsOf = (passages: readonly Passage[]) => passages.map(({ text }) => text);

export function draftOf(one: HeadWithBody, named: Names, { leaning, asides, areInCapitals }: Section): Draft {
  const { head, anchor, period, body, employed } = one;
  const { remarks, labelled, below } = bodyOf(body, asides);
  const isForm = head.filter(({ pieces }) => pieces[0]?.label).length > 1;
  const { labels, points } = pointsOf(below.map(({ line }) => (isForm ? withLabelJoined(line) : line)));
  const { title, organisation, place, notes, told, terms, isWritten } = namesTold(one, named, leaning);
  // "Electrician   (agency staff)"
  const ofTitle = isWritten ? "" : behindTitle(title, [...notes, ...textsOf(remarks)], [...head, ...body.slice(0, 1)]);
  const isOther = (note: string) => note !== ofTitle;
  /** "WHMIS" among titles in small letters is an abbreviation. */
  const isAbbreviation = !areInCapitals && !title.includes(" ") && !isJobTitle(title);
  const entry: Entry = {
    title: [isAbbreviation ? title : titleWithoutCapitals(title), ofTitle]
      .filter(Boolean)
      .join(" ")
      .replace(/ ?:$/, ""),
    organisation,
    place,
    period: period && { ...period, written: withTerms(period.written, terms, head) },
    notes: [
      ...(isWritten ? notes : withBrackets(notes.filter(isOther), head)),
      employed,
      ...textsOf(remarks).filter(isOther),
      ...textsOf(labels),
    ].filter(Boolean),
    lines: [...told, ...points, ...labelled],
    doubts: [],
    from: [...head.map(({ line }) => line), ...remarks, ...labels].flatMap(({ from }) => from),
  };
  const whereabouts = [...entry.notes, entry.place].join(", ");
  if (entry.notes.length && entry.place && head.some(({ line }) => wordsOf(line).includes(whereabouts)))
    entry.isPlaceLast = true;
  const time = head[anchor]?.time;
  if (time) entry.title = `${time.slice(0, 1)}${time.slice(1).toLowerCase()}: ${entry.title}`;
  const draft = { entry, named, head, anchor, below, hasRemarks: remarks.length > 0, isWritten };
  return withTitleTold(draft);
}

/** A title may open the text below the head, and a head may go on with that text. */
function withTitleTold(draft: Draft): Draft {
  const { entry, head, below } = draft;
  const untitled = { ...entry, lines: [...entry.lines] };
  const isTold = !entry.title && takeTitleFrom(entry);
  if (untitled.title) tellWork(entry);
  if (head.some(({ look }) => look)) {
    const marked = new Set(below.filter(({ line }) => line.mark).flatMap(({ line }) => line.from));
    const first = entry.lines.findIndex(({ from }) => from.some((at) => marked.has(at)));
    entry.unmarked = first < 0 ? entry.lines.length : first;
  }
  return isTold && entry.organisation ? { ...draft, untitled } : draft;
}

/** What stands in brackets behind a title says how that job was done, and not where. */
function behindTitle(title: string, notes: readonly string[], rows: readonly Row[]): string {
  // "Groundsman, then Climber" may end its line, and "(from 2017)" stand below.
  const text = rows.map(({ line }) => wordsOf(line)).join(" ");
  return notes.find((note) => title && /^\(.*\)$/.test(note) && text.includes(`${title} ${note}`)) ?? "";
}

/** "various postings (food, paper)": a bracket stays behind what it explains. */
function withBrackets(notes: readonly string[], head: readonly Row[]): string[] {
  const whole: string[] = [];
  for (const note of notes) {
    const both = `${whole.at(-1)} ${note}`;
    const isOne = note.startsWith("(") && head.some(({ line }) => wordsOf(line).includes(both));
    if (isOne) whole[whole.length - 1] = both;
    else whole.push(note);
  }
  return whole;
}

/** A longer one has to begin with a trade: "Packer, then line leader on smoked haddock". */
const LONGEST_TITLE_TOLD = 40;

/** "Cleaner. Classrooms, toilets, hall floor" below an employer says first what the job was. */
function takeTitleFrom(entry: Entry): boolean {
  const [first] = entry.lines;
  // "Researcher (postdoc, until January 2027). Field trials …"
  const [, title = "", rest = ""] =
    /^([^.:()]{3,60}(?: \([^()]{3,60}\))?|[^.:]{3,60})[.:] (\S.*)$/su.exec(first?.text ?? "") ?? [];
  const name = title.replace(IN_BRACKETS, "");
  const [opening = ""] = name.split(" ");
  if (!first || !isJobTitle(name.length > LONGEST_TITLE_TOLD ? opening : name)) return false;
  Object.assign(entry, { title, from: [...entry.from, ...first.from] });
  entry.lines[0] = { ...first, text: rest };
  return true;
}

const LONGEST_NAMES = 70;
const LONGEST_FIRST = 60;
const SHORTEST_TOLD = 20;

/** "Diver, North Sea. Flange work, valve changeout …" in a table's column: behind the first full stop stands what was done. */
function tellWork(entry: Entry): void {
  const [first = "", ...told] = entry.title.split(SENTENCE_GAP);
  const rest = told.join(" ");
  if (entry.title.length <= LONGEST_NAMES || first.length > LONGEST_FIRST || rest.length < SHORTEST_TOLD) return;
  entry.title = first.replace(/\.$/, "");
  entry.lines.unshift({ text: rest, from: entry.from });
}

/** "Subjects   Maths, History" in a form whose other labels are known. */
function withLabelJoined(line: Line): Line {
  const [label, value, ...others] = line.cells;
  if (!label || !value || others.length || line.mark || headsColumn(label.text)) return line;
  return { ...line, cells: [withText(label, `${label.text.replace(/:$/, "")}: ${value.text}`)] };
}

/** "Duties   : Welding" has its colon in a column of its own. */
const withoutColon = (cell: Cell) => (/^: /.test(cell.text) ? withText(cell, cell.text.slice(2)) : cell);

/** "Okapi College   Leeds": without the gap a comma parts them. */
function withTownBehind(line: Line): Line {
  const [name, town, ...others] = line.cells;
  const isParted = name && town && !others.length && isPlace(town.text) && /[\p{L}\p{M})]$/u.test(name.text);
  return isParted ? { ...line, cells: [withText(name, `${name.text},`), town] } : line;
}

/** What somebody did, apart from the labels above or beside it. */
function pointsOf(lines: readonly Line[]): { labels: Passage[]; points: Passage[] } {
  const isLabelled = ({ cells }: Line) => POINTS_LABEL.test(cells[0]?.text ?? "");
  const bare = lines.flatMap((line) =>
    isLabelled(line) ? withMarksApart([{ ...line, cells: line.cells.slice(1).map(withoutColon) }]) : line,
  );
  return {
    labels: lines.filter(isLabelled).map((line) => passageOf({ ...line, cells: line.cells.slice(0, 1) })),
    points: withSubPoints(bare.filter(({ cells }) => cells.length)).map((line) => passageOf(withTownBehind(line))),
  };
}

/** Behind a title may also stand the department, "ฝ่ายขาย", a subject, or that something is over. */
const saysMoreOfTitle = (text: string) =>
  !isTelling(text) || subjectsNamedIn(text).length > 0 || withoutDenied(text) !== text;

/** Thai has no space within a title: a name behind one is the employer's. */
function thaiNamesIn(title: string): [title: string, organisation: string] {
  const [first = "", second, ...others] = isThai(title) ? title.split(" ") : [];
  // "ครูอัตราจ้าง วิชาวิทยาศาสตร์ โรงเรียนบ้านช้าง"
  const school = others.findIndex((word) => isSchool(word) && !isJobTitle(word));
  if (second && school >= 0 && isJobTitle(first))
    return [[first, second, ...others.slice(0, school)].join(" "), others.slice(school).join(" ")];
  const areBoth =
    second && !others.length && isJobTitle(first) && isThai(second) && !isPlace(second) && !saysMoreOfTitle(second);
  return areBoth && titleEvidence(second) <= titleEvidence(first) ? [first, second] : [title, ""];
}
