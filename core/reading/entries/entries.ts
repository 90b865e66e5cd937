import type { Doubt } from "../../contract/career";
import { tellsDeed } from "../../text/deeds";
import { isThai } from "../../text/thai";
import { SENTENCE_GAP } from "../../text/words";
import { isTelling } from "../../trades/marks";
import { subjectsNamedIn } from "../../trades/occupations";
import { withoutDenied } from "../../trades/skills/denied";
import { isJobTitle, SELF_EMPLOYED, TIME_OFF, titleEvidence } from "../../trades/titles";
import type { DayOrder } from "../dates";
import { type Cell, groupsOf, type Line, passageOf, withText, wordsOf } from "../lines/line";
import { withMarksApart } from "../lines/marks";
import { isPlace } from "../place";
import type { Entry, Passage, Period } from "../reading";
import { headsTime } from "../sections/heading-words";
import { titleWithoutCapitals } from "../words/capitals";
import { isLabelledAside, saysWhyItEnded } from "../words/leaving";
import { isEmployer, isSchool } from "../words/organisations";
import { isTermOfWork } from "../words/terms";
import { beginsWithDates } from "./anchors";
import { withDrawnBullets } from "./drawn-bullets";
import type { Leaning } from "./evident";
import { entriesOfForm } from "./form";
import { headsIn } from "./heads";
import { headsColumn, POINTS_LABEL } from "./labels";
import { type Names, namesOf, OF_WORK } from "./names";
import { inOneWay } from "./one-way";
import { IN_BRACKETS, isRemark, isSameEmployer } from "./pieces";
import { isWithin, leadsTo, withPositions } from "./positions";
import { recurringIn } from "./recurring";
import {
  type Head,
  hasEmployer,
  hasTitle,
  isKnown,
  isPlaceOnly,
  isToldBeside,
  namesIn,
  outsideTable,
  type Row,
  rowsOf,
} from "./rows";
import { withJobsApart } from "./several-jobs";
import { withSubPoints } from "./sub-points";
import { withWorkBehindDates } from "./told-behind";
import { areLinesUnsure } from "./unsure-lines";
import { withEndsAtNext } from "./until-next";
import { headWritten, isCutOff } from "./written";

/** What holds for the whole document. */
export interface Habits {
  /** The look of running text. */
  body: string;
  dayOrder: DayOrder;
}

/** "Okapi Computers – repairs and sales" */
const isDeedBehind = (note: string, { pieces }: Row) =>
  tellsDeed(note) && pieces.slice(1).some(({ text }) => text === note);

/** What is left of words in small capitals when their font names no letters. */
const LONE_CAPITALS = /^\p{Lu}(?: \p{Lu}){0,3}$/u;

/** The entries of a section, and the lines that belong to none of them. */
export function entriesIn(
  given: readonly Line[],
  leaning: Leaning,
  habits: Habits,
): { unplaced: Passage[]; entries: Entry[] } {
  const ofForm = entriesOfForm(given, habits.dayOrder);
  if (ofForm) return { unplaced: [], entries: ofForm };
  const section = leaning === OF_WORK ? withWorkBehindDates(withJobsApart(given)) : given;
  const capitals = new Set(section.map(wordsOf).filter((text) => LONE_CAPITALS.test(text)));
  // One alone may be a name: a firm can be called "X".
  const isLost = (line: Line) => capitals.size > 1 && capitals.has(wordsOf(line));
  const lines = section.filter((line) => !isLost(line));
  const written = rowsOf(lines, habits.dayOrder, habits.body);
  const marked = withDrawnBullets(written);
  const rows = marked.length ? rowsOf(marked, habits.dayOrder, habits.body) : written;
  const found = headsIn(rows, leaning === OF_WORK);
  const headings = headingsAmong(rows, found).map(({ line }) => line);
  if (headings.length) {
    const { unplaced, entries } = entriesIn(
      section.filter((line) => !headings.some(({ from }) => from === line.from)),
      leaning,
      habits,
    );
    return { unplaced: [...headings.map(passageOf), ...unplaced], entries };
  }
  const outside = outsideTable(rows);
  const isOutside = (row: Row) => outside.has(row);
  /** Notes below a table, which tell of none of its rows. */
  const notes = found.flatMap(({ anchor, to }, at) =>
    rows.slice(anchor, anchor + 1).some(isOutside) ? [] : rows.slice(to + 1, found[at + 1]?.from).filter(isOutside),
  );
  const heads = withPositions(
    found.map(({ from, anchor, to }, at, all) => {
      // Forms name the employer under a label, below what was done there.
      const later = rows.slice(to + 1, all[at + 1]?.from).filter((row) => !notes.includes(row));
      const isOfHead = (row: Row) =>
        row === rows[anchor] || (row.line.cells.length > 1 && Boolean(row.pieces[0]?.label));
      const head = [...rows.slice(from, to + 1), ...later.filter(isOfHead)];
      return {
        // The dates of an entry stand once: any other is part of what the line says.
        head: head.map((row) => (row === rows[anchor] ? row : (row.whole ?? row))),
        anchor: anchor <= to ? anchor - from : 0,
        period: rows[anchor]?.period ?? null,
        body: later.filter((row) => !isOfHead(row)),
        isFurtherPosition: false,
        employed: "",
      };
    }),
    leaning === OF_WORK,
  );
  const names = inOneWay(heads, namesOf(heads, leaning), leaning);
  const titles = names.flatMap(({ title }) => title || []);
  const areInCapitals = titles.length > 1 && titles.every((title) => title === title.toUpperCase());
  /** "WHMIS" among titles in small letters is an abbreviation. */
  const isAbbreviation = (title: string) => !areInCapitals && !title.includes(" ") && !isJobTitle(title);
  const asides = recurringIn(heads.map(({ body }) => body));
  /** Most entries say something about the employer beside their points; one that does not may have it among them. */
  const areDescribed = heads.filter(({ body }) => body.some((row) => asides.has(row))).length > heads.length / 2;
  const entries: Entry[] = [];
  /** Those whose title opened the text below them, as they were without it. */
  const toldBelow = new Map<Entry, Entry>();
  /** All employers but the one of this head. */
  const areAbove = (named: Names) => {
    const others = names.filter((one) => one !== named && one.organisation);
    return !named.isAbove && others.length > 1 && others.every(({ isAbove }) => isAbove);
  };
  /** An employer that stands above several titles. */
  let shared: Entry | undefined;
  /** "Valley High School 1995 – 2000" says when somebody was there: a course of 2007 below it was held elsewhere. */
  let stay: Period | null = null;
  const isElsewhere = ({ place, period }: Entry, shared: Entry) =>
    (place !== "" && shared.place !== "" && place !== shared.place) ||
    (stay !== null && period !== null && !isWithin(period, stay) && !(shared.title && leadsTo(period, stay)));

  heads.forEach(({ head, anchor, period, body, employed }, at) => {
    const named = names[at];
    if (!named) return;
    const lastPoint = body.findLastIndex(({ line }) => line.mark);
    // "Insolvency" alone is said of the employer.
    const isBelowPoints = ({ line }: Row) =>
      lastPoint >= 0 &&
      body.findIndex((row) => row.line === line) > lastPoint &&
      wordsOf(line).includes(" ") &&
      saysWhyItEnded(wordsOf(line));
    /** "Reason for leaving: moved" stands below what was done, and never beside a name. */
    const isLabelled = (row: Row) => isLabelledAside(wordsOf(row.line)) || isBelowPoints(row);
    // "(Teilzeit)" right below the names belongs to them.
    const isAside = (row: Row, at: number) =>
      asides.has(row) ||
      (!row.line.mark && saysWhyItEnded(wordsOf(row.line))) ||
      (at === 0 && !row.line.mark && /^\(/.test(wordsOf(row.line)) && isRemark(wordsOf(row.line)));
    const others = body.filter((row) => !isLabelled(row));
    const remarks = others.filter(isAside).map(({ line }) => passageOf(line));
    const below = others.filter((row, at) => !isAside(row, at));
    const labelled = body.filter(isLabelled).map(({ line }) => passageOf(line));
    const isForm = head.filter(({ pieces }) => pieces[0]?.label).length > 1;
    const { labels, points } = pointsOf(below.map(({ line }) => (isForm ? withLabelJoined(line) : line)));
    const told = head.flatMap((row) =>
      named.notes
        .filter((note) => isToldBeside(note, row) || isDeedBehind(note, row))
        .map((text) => ({ text, from: row.line.from })),
    );
    const isOfDates = (note: string) =>
      period !== null && ((leaning === OF_WORK && isTermOfWork(note)) || isBehindDates(note, period.written, head));
    const notes = named.notes.filter(
      (note) => !headsColumn(note) && !isOfDates(note) && !told.some(({ text }) => text === note),
    );
    // "Before that, work on farms" names neither.
    const isWhole =
      !named.areSure ||
      headsTime(named.title) ||
      !(named.title || named.organisation) ||
      (!named.organisation && head.some(isCutOff));
    const written = isWhole ? headWritten(head, anchor) : undefined;
    const terms = written ? [] : named.notes.filter(isOfDates);
    const [title, organisation] = written
      ? [written.title, ""]
      : named.organisation
        ? [named.title, named.organisation]
        : thaiNamesIn(named.title);
    const further = remarks.map(({ text }) => text);
    // "Electrician   (agency staff)"
    const ofTitle = written ? "" : behindTitle(title, [...notes, ...further], [...head, ...body.slice(0, 1)]);
    const besideNames = head.filter(({ rest }) => rest).map(({ rest, line }) => ({ text: rest, from: line.from }));
    const entry: Entry = {
      title: [isAbbreviation(title) ? title : titleWithoutCapitals(title), ofTitle]
        .filter(Boolean)
        .join(" ")
        .replace(/ ?:$/, ""),
      organisation,
      place: written ? "" : named.place,
      period: period && { ...period, written: withTerms(period.written, terms, head) },
      notes: [
        ...(written
          ? written.below
          : withBrackets(
              notes.filter((note) => note !== ofTitle),
              head,
            )),
        employed,
        ...further.filter((note) => note !== ofTitle),
        ...labels.map(({ text }) => text),
      ].filter(Boolean),
      lines: [...(written?.lines ?? [...besideNames, ...told]), ...points, ...labelled],
      doubts: [],
      from: [...head.map(({ line }) => line), ...remarks, ...labels].flatMap(({ from }) => from),
    };
    const whereabouts = [...entry.notes, entry.place].join(", ");
    if (entry.notes.length && entry.place && head.some(({ line }) => wordsOf(line).includes(whereabouts)))
      entry.isPlaceLast = true;
    const time = head[anchor]?.time;
    if (time) entry.title = `${time.slice(0, 1)}${time.slice(1).toLowerCase()}: ${entry.title}`;
    if (!entry.title) {
      const untitled = { ...entry, lines: [...entry.lines] };
      if (takeTitleFrom(entry) && entry.organisation) toldBelow.set(entry, untitled);
    } else tellWork(entry);
    if (head.some(({ look }) => look)) {
      const marked = new Set(below.filter(({ line }) => line.mark).flatMap(({ line }) => line.from));
      const first = entry.lines.findIndex(({ from }) => from.some((at) => marked.has(at)));
      entry.unmarked = first < 0 ? entry.lines.length : first;
    }
    const above = entries.at(-1);
    if (above?.organisation && isSameEmployer(entry.organisation))
      Object.assign(entry, { organisation: above.organisation, place: entry.place || above.place });
    const needsNoEmployer = SELF_EMPLOYED.test(entry.title) || TIME_OFF.test(entry.title);
    if (shared && areAbove(named) && isOneTitle(entry, above, head))
      Object.assign(entry, { title: `${entry.title}, ${entry.organisation}`, organisation: "" });
    // In a table it may stand once beside them.
    const isInColumn = head.some(({ line }) => line.cells.some(({ field }) => field === "organisation"));
    if (entry.organisation) {
      const dated = head[anchor];
      // Behind or below dates of its own an employer heads no other ones.
      const employerAt = head.findIndex(hasEmployer);
      const isBehindDates = employerAt > anchor || (employerAt === anchor && dated && beginsWithDates(dated));
      shared = (named.isAbove && !isBehindDates) || isInColumn ? entry : undefined;
      stay = dated && hasEmployer(dated) && !hasTitle(dated) ? period : null;
    } else if (
      shared &&
      (leaning === OF_WORK
        ? (head.length < (heads[at - 1]?.head.length ?? 0) && isPostBefore(entry, above)) ||
          (!written && !isElsewhereByName(entry.title))
        : !written && isHouse(shared.organisation)) &&
      !needsNoEmployer &&
      !isPlaceAbove(entry, head.slice(0, anchor)) &&
      !isElsewhere(entry, shared) &&
      !head.some(isOutside)
    ) {
      entry.organisation = shared.organisation;
      entry.place ||= shared.place;
      if (above) shareLines(above, entry);
    }
    const doubts: [Doubt, boolean][] = [
      ["title", !entry.title],
      ["organisation", !entry.organisation && !needsNoEmployer && !written],
      ["period", !entry.period],
      ["lines", areLinesUnsure(below) || (areDescribed && !remarks.length && below[0]?.line.mark === "")],
    ];
    entry.doubts = doubts.filter(([, holds]) => holds).map(([doubt]) => doubt);
    entries.push(entry);
  });
  // "Painter on new sites. Mist coats": where another employer has only a text below it, this is one too.
  if (entries.some(({ title, organisation, lines }) => !title && organisation && lines.length))
    for (const [entry, { title, lines, from }] of toldBelow)
      Object.assign(entry, { title, lines, from, doubts: ["title", ...entry.doubts] });
  entries.forEach((entry, at) => {
    const next = entries[at + 1];
    // What begins an entry without dates may as well be a point of this one.
    const isLost = next && !next.period && !names[at + 1]?.areSure;
    if (isLost && !entry.doubts.includes("lines")) entry.doubts.push("lines");
  });
  // Duties below the last row of a table may be those of all its jobs.
  const last = entries.at(-1);
  if (last && arePointsPiled(entries) && !last.doubts.includes("lines")) last.doubts.push("lines");
  const unread = [...lines.slice(0, found[0]?.from), ...section.filter(isLost), ...notes.map(({ line }) => line)].map(
    passageOf,
  );
  const doubtful = habits.body ? [] : withStrayPoints(entries).flatMap((entry) => entry.lines.splice(0));
  return { unplaced: [...unread, ...doubtful], entries: withEndsAtNext(withKnownEmployers(entries)) };
}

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

/** "Orchard Hand", right below the post to which it led: what holds for one of them holds for both, whatever the trade. */
const isPostBefore = ({ period, title }: Entry, next: Entry | undefined): boolean =>
  Boolean(period && next?.period && !next.lines.length && leadsTo(period, next.period) && !TIME_OFF.test(title));

/** What stands below two titles of one employer tells of both, and first of the post to which the other led. */
function shareLines(now: Entry, before: Entry): void {
  const isRise = now.period && before.period && leadsTo(before.period, now.period);
  if (!isRise || now.lines.length) return;
  now.lines = before.lines.splice(0);
  now.unmarked = before.unmarked;
}

/** "Team Leader – Goods In, Okapi Ltd": who employs somebody in another entry does so here, and the rest is the title. */
function withKnownEmployers(entries: readonly Entry[]): Entry[] {
  const employers = new Set(entries.map(({ organisation }) => organisation).filter(Boolean));
  const alike = groupsOf(entries, ({ organisation }) => organisation);
  return entries.map((entry) => {
    const { title, organisation, notes } = entry;
    const employer = notes.find((note) => employers.has(note) && note !== organisation);
    if (!employer || !title || !organisation || (alike.get(organisation)?.length ?? 0) > 1) return entry;
    const left = notes.filter((note) => note !== employer);
    return { ...entry, title: `${title} – ${organisation}`, organisation: employer, notes: left };
  });
}

interface Opened {
  first: Row;
  others: readonly Row[];
}

/** "WORK RECORD (oldest first)"; one word alone may be the short name of a firm. */
const isCapitals = ({ line }: Row) => /^\p{Lu}+ [\p{Lu} ]+(?: \(.*\))?$/u.test(wordsOf(line));
const areWhole = (rows: readonly Row[]) =>
  namesIn(rows) >= 2 || rows.some(({ pieces }) => pieces.some(({ text }) => SELF_EMPLOYED.test(text)));

/** "THE STORY SO FAR" above an entry: the others are whole without such a line, so it is the name of none. */
function headingsAmong(rows: readonly Row[], heads: readonly Head[]): Row[] {
  const opened = heads.flatMap(({ from, anchor, to }): Opened[] => {
    const [first, ...others] = rows.slice(from, Math.max(anchor, to) + 1);
    return first ? [{ first, others }] : [];
  });
  const couldHead = ({ first, others }: Opened) =>
    first.isSetApart && !first.period && !isKnown(first) && !isPlaceOnly(first) && namesIn(others) > 0;
  const styleOf = ({ first }: Opened) => `${first.look} ${isCapitals(first)}`;
  return [...groupsOf(opened, styleOf).values()]
    .filter((alike) => alike.every(couldHead) && alike.length <= opened.length / 2)
    .filter((alike) => {
      const others = opened.filter((one) => !alike.includes(one));
      const hasOwnLook = others.every(({ first }) => first.look !== alike[0]?.first.look);
      const areSurplus = alike.every(({ others: names }) => names.some(hasTitle) && names.some(hasEmployer));
      const areOthersWhole = others.length > 1 && others.every(({ first, others }) => areWhole([first, ...others]));
      return areSurplus || (areOthersWhole && (hasOwnLook || alike.every(({ others: names }) => areWhole(names))));
    })
    .flatMap((alike) => alike.map(({ first }) => first));
}

/** "Western Australia" where the other posts have their employer: that was no longer at the one above. */
const isPlaceAbove = ({ place }: Entry, above: readonly Row[]): boolean =>
  place !== "" && above.some(({ line }) => wordsOf(line) === place);

/** "Claims Consultant, Contents and Motor", from which somebody rose to the post above it. */
function isOneTitle({ title, organisation, place, period }: Entry, above: Entry | undefined, head: readonly Row[]) {
  if (!organisation || place || isEmployer(organisation)) return false;
  const isOneLine = head.some(({ line }) => wordsOf(line).includes(`${title}, ${organisation}`));
  return isOneLine && Boolean(period && above?.period && leadsTo(period, above.period));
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

/** "Manual Handling (renewed)" is no school, though it may stand where others have theirs. */
const isHouse = (name: string) => isSchool(name) || isEmployer(name);

const SEVERAL = /^(?:various|several|different|diverse|verschieden\p{Ll}*|mehrere)(?!\p{L})/iu;

/** "Helped at home", "Various shop and temp work": no post at the employer above. */
const isElsewhereByName = (title: string) => !isJobTitle(title) || SEVERAL.test(title);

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

/** Plain text that was copied from a PDF brings points behind a pile of heads, or behind dates that lost their names. */
function withStrayPoints(entries: readonly Entry[]): Entry[] {
  if (arePointsPiled(entries)) return entries.slice(-1);
  const isNamed = ({ title, organisation }: Entry) => Boolean(title || organisation);
  return entries.some(isNamed) ? entries.filter((entry) => !isNamed(entry) && entry.lines.length > 1) : [];
}

function arePointsPiled(entries: readonly Entry[]): boolean {
  const [last, ...others] = entries.toReversed();
  const employers = new Set(entries.map(({ organisation }) => organisation));
  return (
    employers.size > 2 && others.every(({ lines }) => !lines.length) && (last?.lines.length ?? 0) >= entries.length
  );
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
