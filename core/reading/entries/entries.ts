// The entries of a section: where they begin, what each one says, what neighbours share, and what is in doubt.
import type { Doubt } from "../../contract/career";
import { SELF_EMPLOYED } from "../../trades/titles";
import type { DayOrder } from "../dates";
import { groupsOf, type Line, passageOf, wordsOf } from "../lines/line";
import type { Entry, Passage } from "../reading";
import { withDrawnBullets } from "./drawn-bullets";
import { type Draft, draftOf } from "./entry-of";
import type { Leaning } from "./evident";
import { entriesOfForm } from "./form";
import { headsIn } from "./heads";
import { namesOf, OF_WORK } from "./names";
import { inOneWay } from "./one-way";
import { withoutOwnLabels } from "./own-labels";
import { type HeadWithBody, withPositions } from "./positions";
import { withProjectsWithin } from "./projects";
import { recurringIn } from "./recurring";
import {
  type Head,
  hasEmployer,
  hasTitle,
  isKnown,
  isPlaceOnly,
  namesIn,
  outsideTable,
  type Row,
  rowsOf,
} from "./rows";
import { withAgenciesNamed, withJobsApart, withTimesApart } from "./several-jobs";
import { needsNoEmployer, shareEmployers, withKnownEmployers, withoutHouses } from "./shared-employers";
import { withWorkBehindDates } from "./told-behind";
import { areLinesUnsure } from "./unsure-lines";
import { withEndsAtNext } from "./until-next";

/** What holds for the whole document. */
export interface Habits {
  /** The look of running text. */
  body: string;
  dayOrder: DayOrder;
}

interface Found {
  unplaced: Passage[];
  entries: Entry[];
}

/** What is left of words in small capitals when their font names no letters. */
const LONE_CAPITALS = /^\p{Lu}(?: \p{Lu}){0,3}$/u;

/** The entries of a section, and the lines that belong to none of them. */
export function entriesIn(given: readonly Line[], leaning: Leaning, habits: Habits): Found {
  const ofForm = entriesOfForm(given, habits.dayOrder);
  if (ofForm) return { unplaced: [], entries: ofForm };
  const section =
    leaning === OF_WORK ? withWorkBehindDates(withJobsApart(withProjectsWithin(withoutOwnLabels(given)))) : given;
  const capitals = new Set(section.map(wordsOf).filter((text) => LONE_CAPITALS.test(text)));
  // One alone may be a name: a firm can be called "X".
  const isLost = (line: Line) => capitals.size > 1 && capitals.has(wordsOf(line));
  const lines = section.filter((line) => !isLost(line));
  const rows = rowsIn(lines, habits);
  const found = headsIn(rows, leaning === OF_WORK);
  const headings = headingsAmong(rows, found).map(({ line }) => line);
  if (headings.length) {
    const others = section.filter((line) => !headings.some(({ from }) => from === line.from));
    const { unplaced, entries } = entriesIn(others, leaning, habits);
    return { unplaced: [...headings.map(passageOf), ...unplaced], entries };
  }
  const outside = outsideTable(rows);
  const { heads, notes } = headsWithBodies(rows, found, outside, leaning);
  const drafts = draftsOf(heads, leaning);
  shareEmployers(drafts, leaning, (row) => outside.has(row));
  const entries = withDoubts(withTitlesAlike(drafts), heads);
  const named = withKnownEmployers(withoutHouses(withAgenciesNamed(entries)));
  const unread = [...lines.slice(0, found[0]?.from), ...section.filter(isLost), ...notes.map(({ line }) => line)];
  const doubtful = habits.body ? [] : withStrayPoints(entries).flatMap((entry) => entry.lines.splice(0));
  return {
    unplaced: [...unread.map(passageOf), ...doubtful],
    entries: withEndsAtNext(leaning === OF_WORK ? withTimesApart(named) : named),
  };
}

function rowsIn(lines: readonly Line[], { dayOrder, body }: Habits): Row[] {
  const written = rowsOf(lines, dayOrder, body);
  const marked = withDrawnBullets(written);
  return marked.length ? rowsOf(marked, dayOrder, body) : written;
}

/** Each head with the rows below it, and the notes below a table, which tell of none of its rows. */
function headsWithBodies(rows: readonly Row[], found: readonly Head[], outside: ReadonlySet<Row>, leaning: Leaning) {
  const notes = found.flatMap(({ anchor, to }, at) =>
    rows.slice(anchor, anchor + 1).some((row) => outside.has(row))
      ? []
      : rows.slice(to + 1, found[at + 1]?.from).filter((row) => outside.has(row)),
  );
  const whole = found.map(({ from, anchor, to }, at): HeadWithBody => {
    // Forms name the employer under a label, below what was done there.
    const later = rows.slice(to + 1, found[at + 1]?.from).filter((row) => !notes.includes(row));
    const isOfHead = (row: Row) => row === rows[anchor] || (row.line.cells.length > 1 && Boolean(row.pieces[0]?.label));
    const named = [...rows.slice(from, to + 1), ...later.filter(isOfHead)];
    // "Abschluss: IHK-Prüfung" below "Ausbildung zur Köchin" says how that ended.
    const isResult = (row: Row, at: number) =>
      leaning !== OF_WORK && row.pieces[0]?.label === "title" && named.slice(0, at).some(hasTitle);
    const head = named.filter((row, at) => !isResult(row, at));
    return {
      // The dates of an entry stand once: any other is part of what the line says.
      head: head.map((row) => (row === rows[anchor] ? row : (row.whole ?? row))),
      anchor: anchor <= to ? anchor - from : 0,
      period: rows[anchor]?.period ?? null,
      body: [...named.filter(isResult), ...later.filter((row) => !isOfHead(row))],
      isFurtherPosition: false,
      employed: "",
    };
  });
  return { heads: withPositions(whole, leaning === OF_WORK), notes };
}

function draftsOf(heads: readonly HeadWithBody[], leaning: Leaning): Draft[] {
  const names = inOneWay(heads, namesOf(heads, leaning), leaning);
  const titles = names.flatMap(({ title }) => title || []);
  const areInCapitals = titles.length > 1 && titles.every((title) => title === title.toUpperCase());
  const asides = recurringIn(heads.map(({ body }) => body));
  return heads.flatMap((head, at) => {
    const named = names[at];
    return named ? draftOf(head, named, { leaning, asides, areInCapitals }) : [];
  });
}

/** "Painter on new sites. Mist coats": where another employer has only a text below it, this is one too. */
function withTitlesAlike(drafts: readonly Draft[]): Draft[] {
  const haveTexts = drafts.some(({ entry }) => !entry.title && entry.organisation && entry.lines.length);
  return drafts.map((draft) => {
    const { entry, untitled } = draft;
    if (!haveTexts || !untitled) return draft;
    const { title, lines, from } = untitled;
    return { ...draft, entry: { ...entry, title, lines, from } };
  });
}

/** The entries, each with what its owner should look at. */
function withDoubts(drafts: readonly Draft[], heads: readonly HeadWithBody[]): Entry[] {
  const asides = recurringIn(heads.map(({ body }) => body));
  /** Most entries say something about the employer beside their points; one that does not may have it among them. */
  const areDescribed = heads.filter(({ body }) => body.some((row) => asides.has(row))).length > heads.length / 2;
  const arePiled = arePointsPiled(drafts.map(({ entry }) => entry));
  return drafts.map(({ entry, below, hasRemarks, isWritten }, at) => {
    const next = drafts[at + 1];
    const doubts: [Doubt, boolean][] = [
      ["title", !entry.title],
      ["organisation", !entry.organisation && !needsNoEmployer(entry) && !isWritten],
      ["period", !entry.period],
      [
        "lines",
        areLinesUnsure(below) ||
          (areDescribed && !hasRemarks && below[0]?.line.mark === "") ||
          // What begins an entry without dates may as well be a point of this one.
          (next !== undefined && !next.entry.period && !next.named.areSure) ||
          // Duties below the last row of a table may be those of all its jobs.
          (arePiled && !next),
      ],
    ];
    return { ...entry, doubts: doubts.filter(([, holds]) => holds).map(([doubt]) => doubt) };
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
