// Heads as their owner set them. What is read out of a course or a club serves to compare; a document prints the lines.
import { monthsOf } from "../../text/dates";
import { lettersOf } from "../../text/words";
import { isJobTitle, titleEvidence } from "../../trades/titles";
import { datesIn, isPeriod } from "../dates";
import { type IsFull, SAME_EDGE } from "../lines/full-lines";
import { joinedTexts } from "../lines/hyphens";
import { type Cell, endsItself, type Line, lookOf, passageOf, withText, wordsOf } from "../lines/line";
import { OPEN_END } from "../lines/wrapped";
import { isPlace } from "../place";
import type { Entry, Passage, SetHead } from "../reading";
import { knownHeading } from "../sections/heading-words";
import { saysWhyItEnded, tellsWhyItEnded } from "../words/leaving";
import { isDegree, isEmployer, isSchool } from "../words/organisations";
import { ENDS_NO_NAME } from "./evident";
import { isField } from "./form";
import { POINTS_LABEL } from "./labels";
import { labelNamed, OPENS_EMPLOYER, OPENS_NAME } from "./pieces";
import { isDuration } from "./rows";
import { withoutStop } from "./written";

interface Part extends Passage {
  cell: Cell;
  line: Line;
  /** "2012 – 2015, then on Saturdays" */
  isBehindDates?: boolean;
}

/** "BSc Nursing | Leeds University" parts its names as a gap does. */
const SIGN_BETWEEN = / +[|·•] +/;
const AT_START = /^(?:[\s,:;|·•–—-]|\. )+/;
const AT_END = /[\s,;|·•–—-]+$/;

/**
 * Each text of a head, without the dates where they stand apart: in a cell or on a line of their own, or first. "2012 – 2015
 * worked abroad." is a sentence, which needs them.
 */
function partsOf(line: Line, written: string): { parts: Part[]; isDated: boolean; dates: string } {
  let isDated = false;
  let dates = "";
  const parts = line.cells
    .flatMap((cell) => cell.text.split(SIGN_BETWEEN).map((text) => withText(cell, text)))
    .flatMap((cell): Part[] => {
      // "current", where the others have their year
      if (cell.text === written) {
        isDated = true;
        dates ||= written;
        return [];
      }
      const [date] = datesIn(cell.text);
      const before = cell.text.slice(0, date?.at);
      const isSentence = /^ \p{Ll}.*\.$/u.test(cell.text.slice(date?.end));
      const isOfEntry =
        date !== undefined && !isSentence && /^[[(]? ?$/.test(before) && written.includes(date.period.written);
      // "2018 – 2021 (evenings)": what is said of the dates stands beside them.
      const [, said = ""] = isOfEntry ? written.split(date.period.written) : [];
      const told = cell.text.slice(date?.end);
      const behind = told.startsWith(said) ? told.slice(said.length) : told;
      // "[ 09/2020 – 06/2021 ]" stands alone in forms.
      const text = (isOfEntry ? (before ? behind.replace(/^ ?[\])]/, "") : behind) : cell.text).replace(AT_START, "");
      if (isOfEntry) dates ||= date.period.written + (told.startsWith(said) ? said : "");
      isDated ||= isOfEntry;
      return /[\p{L}\p{N}]/u.test(text) ? [{ text, from: line.from, cell, line, isBehindDates: isOfEntry }] : [];
    });
  return { parts, isDated, dates };
}

/** "Final exam passed with great" above "Success" */
const ENDS_SMALL = / \p{Ll}+$/u;

/** The page's width broke it where no name ends. */
function goesOn(above: Part | undefined, part: Part, isFull: IsFull): above is Part {
  if (!above || above.line === part.line || part.line.mark || endsItself(above.line)) return false;
  const isBelow = Math.abs(above.cell.x - part.cell.x) < SAME_EDGE && above.cell.size === part.cell.size;
  const isOpen = [ENDS_NO_NAME, OPEN_END, OPENS_NAME, / [–-]$/, ENDS_SMALL].some((end) => end.test(above.text));
  return isBelow && isOpen && isFull(above.line, above.cell, part.cell);
}

/** "Secretary, Leeds" above "Rowing Club, 2017 – 2022" in a narrow column: each line but the last is full, and dates end the text. */
function isOneText(parts: readonly Part[], isFull: IsFull): boolean {
  const last = parts.at(-1);
  const end = datesIn(last?.text ?? "").at(-1);
  return (
    parts.length > 1 &&
    end !== undefined &&
    end.at > 0 &&
    end.end === last?.text.length &&
    parts.slice(1).every((part, at) => {
      const above = parts[at];
      return (
        above &&
        above.line !== part.line &&
        !endsItself(above.line) &&
        !part.line.mark &&
        lookOf(above.cell) === lookOf(part.cell) &&
        above.text.includes(", ") &&
        isFull(above.line, above.cell, part.cell)
      );
    })
  );
}

/** "Education   Leaving Certificate (2015)", a row of a form. */
const withoutHeading = (line: Line): Line =>
  line.cells.length > 1 && knownHeading(line.cells[0]?.text ?? "") === "education"
    ? { ...line, cells: line.cells.slice(1) }
    : line;

interface OwnHead {
  parts: Part[];
  isDatedApart: boolean;
  dates: string;
}

/** The texts of a head from top to bottom, cut ones whole. */
function ownHeadOf(entry: Entry, lines: readonly Line[], isFull: IsFull): OwnHead | undefined {
  const own = lines.filter(
    ({ from, cells }) => from.some((at) => entry.from.includes(at)) && !POINTS_LABEL.test(cells[0]?.text ?? ""),
  );
  // The labels of a form say what its values are, and the values are whole.
  if (own.some(isField)) return undefined;
  const read = own.map(withoutHeading).map((line) => partsOf(line, entry.period?.written ?? ""));
  const parts: Part[] = [];
  for (const part of read.flatMap((one) => one.parts)) {
    const above = parts.at(-1);
    // "Climber" and "(from 2017)" below it
    const isOneTitle = above !== undefined && entry.title.includes(`${above.text} ${part.text}`);
    if (above && (isOneTitle || goesOn(above, part, isFull)))
      parts.splice(-1, 1, { ...part, text: joinedTexts(above.text, part.text), from: [...above.from, ...part.from] });
    else parts.push(part);
  }
  const dates = read.map((one) => one.dates).find(Boolean) ?? "";
  return { parts, isDatedApart: read.some(({ isDated }) => isDated), dates };
}

/** "2019 – 2020 Graz" above "**Nursing course**": the town beside the dates is where it was, and no name. */
function withTownLast(parts: readonly Part[], { place }: Entry): readonly Part[] {
  const [first, ...others] = parts;
  const isBesideDates = first !== undefined && first.text === place && datesIn(wordsOf(first.line))[0] !== undefined;
  return isBesideDates && others.length ? [...others, first] : parts;
}

function headOf(
  entry: Entry,
  lines: readonly Line[],
  isFull: IsFull,
  { isTurned = false, areOthersSet = false } = {},
): SetHead | undefined {
  const { parts = [], isDatedApart = false } = ownHeadOf(entry, lines, isFull) ?? {};
  if (!isDatedApart && isOneText(parts, isFull)) {
    const text = parts.map((part) => part.text).reduce((above, below) => joinedTexts(above, below));
    return { parts: [{ text, from: parts.flatMap(({ from }) => from) }], isDatedApart };
  }
  /** "Abschluss: gut" stands among the lines below already. */
  const isBelow = (part: Passage) =>
    entry.lines.some(({ text, from }) => text === part.text && from.join() === part.from.join());
  const passages = withTownLast(parts, entry)
    .filter((part) => !isBelow(part))
    .map(({ text, from }) => ({ text: withoutStop(text.replace(AT_END, "")), from }))
    // "AUSBILDUNG PFLEGE" was read without its capitals.
    .map((part) => (part.text === entry.title.toUpperCase() ? { ...part, text: entry.title } : part));
  // What stands first in the others is what this one is called too.
  const isMoved = areOthersSet && !passages[0]?.text.includes(nameOf(entry));
  if (!passages.length || (!isMoved && !isTurned && areEvident(entry, passages))) return undefined;
  return { parts: passages, isDatedApart };
}

/** "Result: A levels" says how a course ended. */
const couldStandFirst = (title: string) => (isDegree(title) || isJobTitle(title)) && !title.includes(": ");

/** Title, school and place have each a line or a cell of their own, so that nothing has been taken apart. */
function areEvident({ title, organisation, place, notes, lines }: Entry, parts: readonly Passage[]): boolean {
  if (parts.length === 1) return parts[0]?.text === title;
  // The line below a course whose words say nothing.
  if (!organisation && notes.some((note) => parts.at(-1)?.text === note)) return false;
  // "Primary School" above "Hull and Leeds": what no word calls a degree does not move above its school.
  const [ofTitle, ofSchool] = [title, organisation].map((name) => parts.findIndex(({ text }) => text.includes(name)));
  const isMoved = title && organisation && (ofSchool ?? 0) < (ofTitle ?? 0);
  const isBelow = parts[ofTitle ?? 0]?.from[0] !== parts[ofSchool ?? 0]?.from[0];
  // "renewed 2024" behind a name is never its beginning.
  if (isMoved && (isBelow || /^\p{Ll}/u.test(title)) && !couldStandFirst(title)) return false;
  // What stands on top is what the entry is called.
  if ([title, organisation].every((name) => !name || !parts[0]?.text.includes(name))) return false;
  const texts = parts.map(({ text }) => lettersOf(text));
  const names = [title, organisation, place].map(lettersOf).filter(Boolean);
  const whole = [
    ...names,
    lettersOf(organisation + place),
    ...[...notes, ...lines.map(({ text }) => text)].map(lettersOf),
  ];
  return (
    texts.every((text) => whole.includes(text)) && names.every((name) => texts.some((text) => text.includes(name)))
  );
}

const linesOfHead = ({ from }: Entry, lines: readonly Line[]) =>
  lines.filter((line) => line.from.some((at) => from.includes(at)));

/** "• Level 6 Herd Management" and "• Level 5 Agriculture" below a college: the first is no more its head than the second. */
function withPointsBelow(entry: Entry, lines: readonly Line[]): Entry {
  const head = linesOfHead(entry, lines);
  const points = head.filter(({ mark }) => mark);
  if (points.length < 2 || head[0]?.mark) return entry;
  const texts = points.map(passageOf);
  return {
    ...entry,
    notes: entry.notes.filter((note) => !texts.some(({ text }) => text.includes(note))),
    lines: [...texts, ...entry.lines],
    unmarked: 0,
    from: entry.from.filter((at) => !points.some(({ from }) => from.includes(at))),
  };
}

/** Those whose title was found below a name that stands where most others have their titles: "Day course, in-house". */
function turnedAmong(entries: readonly Entry[], lines: readonly Line[]): Set<Entry> {
  const isBelow = (entry: Entry, name: string, other: string) => {
    const head = linesOfHead(entry, lines).map(wordsOf);
    const at = head.findIndex((text) => text.includes(other));
    return name !== "" && other !== "" && at >= 0 && head.findIndex((text) => text.includes(name)) > at;
  };
  const turned = entries.filter((entry) => isBelow(entry, entry.title, entry.organisation));
  const others = entries.filter((entry) => isBelow(entry, entry.organisation, entry.title));
  return new Set(turned.length < others.length ? turned : []);
}

/** Two entries on one line keep their names, as neither is all that the line says. */
export function withHeadsAsSet(read: readonly Entry[], lines: readonly Line[], isFull: IsFull): Entry[] {
  const entries = read.map((entry) => withPointsBelow(entry, lines));
  const turned = turnedAmong(entries, lines);
  const isShared = ({ from }: Entry, at: number) =>
    entries.some((other, nth) => nth !== at && other.from.some((one) => from.includes(one)));
  const heads = entries.map((entry, at) =>
    isShared(entry, at) ? undefined : headOf(entry, lines, isFull, { isTurned: turned.has(entry) }),
  );
  const areMostSet = 2 * heads.filter(Boolean).length > entries.length;
  const set = entries.map((entry, at) => {
    const isAlone = areMostSet && !heads[at] && !isShared(entry, at);
    const asSet = isAlone ? headOf(entry, lines, isFull, { areOthersSet: true }) : heads[at];
    return asSet ? { ...entry, asSet } : entry;
  });
  const told = set.map((entry) => (entry.asSet ? withNamesInOrder(entry) : entry));
  if (told.every((entry): entry is Entry => entry !== undefined)) return told;
  const areApart = set.some(({ period, asSet }) => period && (!asSet || asSet.isDatedApart));
  // "Okapi College 2018 – 2021" below each course: the dates end a line that is not the course's own.
  const dated = set.map(withDatesApart);
  const areBelow = dated.every(({ period, asSet }) => !period || (asSet?.isDatedApart && asSet.parts.length > 1));
  return areApart || areBelow ? dated : set;
}

/** Where each line of a head holds one of its names, the lines are printed in the order of names: "BSc Nursing, GPA 3.4" before its school. */
function withNamesInOrder(entry: Entry): Entry | undefined {
  const { title, organisation, place, period, asSet } = entry;
  const names = [title, organisation, place].filter(Boolean);
  const found = asSet?.parts ?? [];
  const parts = names.flatMap((name) => found.find(({ text }) => text.startsWith(name)) ?? []);
  const areWhole = found.length > 1 && names.length === found.length && new Set(parts).size === found.length;
  // What a project was about stands before the part that somebody had in it.
  if (!areWhole || !isSchool(organisation) || (period && !asSet?.isDatedApart)) return undefined;
  // A word that no list knows may be the school's town.
  if (parts[0] !== found[0] && !(title.includes(" ") || isDegree(title) || isJobTitle(title))) return undefined;
  return { ...entry, asSet: { parts, isDatedApart: true } };
}

/** "ESOL Level 1, Leeds, 2024" beside courses whose dates have a column: its year goes there too. */
function withDatesApart(entry: Entry): Entry {
  const { asSet, period } = entry;
  const last = asSet?.isDatedApart ? undefined : asSet?.parts.at(-1);
  const date = datesIn(last?.text ?? "").at(-1);
  if (!asSet || !last || !date?.at || date.end < last.text.length || date.period.written !== period?.written)
    return entry;
  const text = last.text.slice(0, date.at).replace(AT_END, "");
  // "Expected graduation date: May 2020"
  if (text.endsWith(":")) return entry;
  return { ...entry, asSet: { parts: [...asSet.parts.slice(0, -1), { ...last, text }], isDatedApart: true } };
}

const LONGEST_REMARK = 40;
/** In letters: neither a title nor an employer is so long. */
const LONGEST_HEAD = 60;
/** What parts two names on one line. */
const BETWEEN = new RegExp(
  `^[\\s.,;:|·•–—-]+(?:(?:${OPENS_EMPLOYER}) (?=\\p{Lu}))?|(?:(?<=\\p{Lu}\\p{Ll}{3,})\\.)?[\\s,;:|·•–—-]*$`,
  "gu",
);
const OPENS_OTHER = new RegExp(`^\\W*(?:[,;|–—-]|(?:${OPENS_EMPLOYER}) )`);

const nameOf = ({ title, organisation }: Entry) => title || organisation;
const isRemark = (text: string) => /^\([^()]*\)$/.test(text);

interface Told {
  role: Entry;
  texts: string[];
  dates: string;
  /** The place of the title among the texts. */
  at: number;
}

/** "Porter, Rigg Ltd, Leeds – 2019 to 2021" */
function withDatesBehind(parts: readonly Part[], period: Entry["period"]): OwnHead {
  const dates = period?.written ?? "";
  const isDated = ({ text }: Part) => dates !== "" && text.replace(/[)\]]$/, "").endsWith(dates);
  const cut = (text: string) => text.slice(0, text.lastIndexOf(dates)).replace(/ ?[([]$/, "");
  return {
    parts: parts.map((part) => (isDated(part) ? { ...part, text: cut(part.text) } : part)),
    isDatedApart: parts.filter(isDated).length === 1,
    dates,
  };
}

/** Nothing where a name was read otherwise than it stands there, or where the head tells of the work too. */
function toldIn(role: Entry, lines: readonly Line[], isFull: IsFull): Told | undefined {
  const own = ownHeadOf(role, lines, isFull);
  const { parts, isDatedApart, dates } = own?.isDatedApart ? own : withDatesBehind(own?.parts ?? [], role.period);
  const { period } = role;
  // How long it was, a range tells itself.
  const isRange = period !== null && monthsOf(period.start, 1) !== monthsOf(period.end, 1);
  /** Below both names it says more of the dates. */
  const isOfDates = ({ text, line, isBehindDates = false }: Part) =>
    isBehindDates &&
    text.length <= LONGEST_REMARK &&
    wordsOf(line).includes(`, ${text}`) &&
    ![role.title, role.organisation].some((name) => !name || wordsOf(line).includes(name));
  const ofDates = parts.filter(isOfDates).map(({ text }) => text);
  const all = parts
    .filter((part) => !isOfDates(part) && !tellsWhyItEnded(part.text))
    .map(({ text }) => withoutStop(text.replace(AT_END, "")))
    .filter((text) => /[^:]$/.test(text) && !(isRange && isDuration(text)))
    // The dates of the employer above those of the post.
    .filter((text) => !(role.notes.includes(text) && isPeriod(text)));
  const whole = all.join("\n");
  const isWhole = [role.title, role.organisation, role.place].every((name) => whole.includes(name));
  // "Farm hand, Okapi Dairy, Hull. 260 cows, no robots."
  const isBehindNames = ({ text, from }: Passage) =>
    from.some((at) => role.from.includes(at)) && !all.some((one) => lettersOf(one) === lettersOf(text));
  const isToldThere = (told: Passage) =>
    (told.text.length > LONGEST_REMARK || isBehindNames(told)) && lettersOf(whole).includes(lettersOf(told.text));
  if (!isDatedApart || !isWhole || role.lines.some(isToldThere)) return undefined;
  // "01/2023 (3 weeks)"
  const remarks = isRemark(all[0] ?? "") ? all.slice(0, 1) : [];
  // What somebody did there stands below.
  const below = new Set(role.lines.map(({ text }) => lettersOf(text)));
  // "Reason for leaving" heads a column of a table, and is gone without it.
  const named = (text: string) => role.notes.find((note) => saysWhyItEnded(note) && note.endsWith(`: ${text}`)) ?? text;
  const texts = all
    .slice(remarks.length)
    .filter((text) => !below.has(lettersOf(text)))
    .map(named)
    .sort((one, other) => Number(saysWhyItEnded(one)) - Number(saysWhyItEnded(other)));
  const at = texts.findIndex((text) => nameOf(role) !== "" && text.includes(nameOf(role)));
  return at < 0 ? undefined : { role, texts, dates: [[dates, ...remarks].join(" ").trim(), ...ofDates].join(", "), at };
}

/**
 * "Magazines, wine labels" below "Freelance" and its dates: where nothing but work stands there in the other jobs, it is work
 * here too, and no employer.
 */
function withWorkBelowDates(roles: readonly Entry[], lines: readonly Line[]): Entry[] {
  const belowDates = roles.map(({ from, period }) => {
    const head = lines.filter((line) => line.from.some((at) => from.includes(at)));
    const at = head.findLastIndex((line) => period && wordsOf(line).includes(period.written));
    return at < 0 ? undefined : head.slice(at + 1);
  });
  const others = roles.filter((role, at) => belowDates[at]?.length === 0 && role.lines.length);
  const ofWork = others.map((role) => lines.find(({ from }) => from[0] === role.lines[0]?.from[0]));
  const isWork = (line: Line) =>
    others.length > 1 &&
    line.cells.length === 1 &&
    (wordsOf(line).length > LONGEST_HEAD || !(isJobTitle(wordsOf(line)) || isEmployer(wordsOf(line)))) &&
    ofWork.every((one) => one && !one.mark && lookOf(one.cells[0]) === lookOf(line.cells[0]));
  return roles.map((role, at) => {
    const [line, ...more] = belowDates[at] ?? [];
    if (!line || more.length || role.lines.length || !isWork(line)) return role;
    const text = wordsOf(line);
    const left = (name: string) => (text.includes(name) ? "" : name);
    const [title, organisation, place] = [left(role.title), left(role.organisation), left(role.place)];
    if (!title && !organisation) return role;
    const notes = role.notes.filter((note) => !text.includes(note));
    const from = role.from.filter((one) => !line.from.includes(one));
    return { ...role, title, organisation, place, notes, from, lines: [{ text, from: line.from }] };
  });
}

const FEWEST_TASKS = 3;

/** "Registration, lost property, passports" below "Okapi Town Council" is no title, and stands among the points. */
function withWorkBelowEmployer(role: Entry, lines: readonly Line[]): Entry {
  const { title, organisation, from } = role;
  const [first, ...others] = lines.filter((line) => line.from.some((at) => from.includes(at)));
  const line = others.find((one) => wordsOf(one) === title);
  const items = title.split(", ");
  const isWork = items.length >= FEWEST_TASKS && isEmployer(organisation) && !items.some(isJobTitle);
  if (!first || !line || !isWork || !wordsOf(first).includes(organisation)) return role;
  return {
    ...role,
    title: "",
    lines: [{ text: title, from: line.from }, ...role.lines],
    unmarked: (role.unmarked ?? 0) + 1,
    from: from.filter((at) => !line.from.includes(at)),
  };
}

/** Its employer stands above it with dates of their own, so that both names are sure. */
const isHeldByDates = ({ title, organisation, notes }: Entry) =>
  title !== "" && organisation !== "" && notes.some(isPeriod);

/**
 * A job's head as its owner wrote it: where the reading parts a name from its town wrongly, nobody sees it. Titles come first
 * where they surely are some.
 */
export function withHeadsWritten(read: readonly Entry[], lines: readonly Line[], isFull: IsFull): Entry[] {
  const roles = withWorkBelowDates(read, lines).map((role) => withWorkBelowEmployer(role, lines));
  const told = roles.map((role) => toldIn(role, lines, isFull));
  const known = told.flatMap((one) => one ?? []);
  // "Okapi Foods   Leeds" above "Porter, nights": each name has a place of its own, and where one is a title, all are.
  const areApart =
    known.some(({ role }) => isJobTitle(role.title)) &&
    known.every(({ role, texts, at }) => texts[at] === role.title && texts.includes(role.place));
  // Nobody sets some titles above their employers and others below, and what may be more than a title stays where it stands.
  const areSure =
    new Set(known.flatMap(({ texts, at }) => (texts.length > 1 ? at : []))).size < 2 &&
    (areApart ||
      known.every(({ role: { title }, at }) => at === 0 || !title || (isJobTitle(title) && !/[,.] /.test(title))));
  const others = known.filter(({ role, texts }) => texts.length > 1 && !isHeldByDates(role));
  const areTitlesFirst = others.length > 0 && others.every(({ at }) => at === 0);
  // Where the others have a line for each, one line is one name: "Cycling tour Balkans – Turkey, then looking for work".
  const areBelow = known.filter(({ texts }) => texts.length > 1).length >= known.length / 2;
  const isFirst = ({ role, texts, at }: Told) => texts[at]?.startsWith(nameOf(role)) === true;
  const areFirst = known.filter(isFirst).length >= known.length / 2;
  const set = roles.map((role, nth): Entry => {
    const one = told[nth];
    if (!one) return role;
    const { texts, dates } = one;
    const at = areSure || (areTitlesFirst && isHeldByDates(role)) ? one.at : 0;
    const own = texts[at] ?? "";
    const [before = "", ...behind] = own.split(nameOf(role));
    const rest = [before, behind.join(nameOf(role))].map((text) => text.replace(BETWEEN, "")).filter(Boolean);
    // "Farrier, Willow Fork" above the firm; behind a dash, as in "Okapi Dairy – Farm hand, then foreman", all is the title.
    const isWhole = !role.title.includes(",") || /[–—-] $/.test(behind.join("") ? "" : before);
    const isTitle = isJobTitle(role.title) && isWhole;
    if (isTitle && role.place && rest.join() === role.place) return role;
    // A space alone parts names only in Thai, where it stands within them too.
    // What stands behind an employer is a title only where its words are one: "Okapi Mill, Rotherham".
    // "Okapi Home Care, Leeds (50%)" has its town there.
    const isTown = isPlace(role.organisation.replace(/ \([^()]*\)$/, ""));
    const isKnown = (!areBelow && !isTown) || titleEvidence(role.title) > 0 || isEmployer(role.organisation);
    const isParted = isTitle || (before === "" && isKnown && OPENS_OTHER.test(behind.join(nameOf(role))));
    const isNamed =
      isParted && behind.length > 0 && /^\P{Ll}/u.test(role.organisation) && rest.join().includes(role.organisation);
    const label = before.replace(BETWEEN, "");
    const isLabelled = label !== "" && labelNamed(label) === "title";
    const isApart = isLabelled || (isNamed && rest.length === 1 && isFirst(one) === areFirst);
    // "Okapi Ltd, Leeds (insolvency)"
    const others = texts
      .filter((_, place) => place !== at)
      .map((text) => (/^[^(:]+$/.test(text) && saysWhyItEnded(text) ? `(${text})` : text));
    const below = [...(isApart && !isLabelled ? rest : []), ...others].join(", ").replaceAll(", (", " (");
    return { ...role, written: { title: isApart ? role.title : own, below, dates } };
  });
  return withEmployersFirst(withOneLineBelow(set));
}

const FEWEST_ALIKE = 2;

/** "Waiter, own station, wine and banquets": where all that the others have is one line below their names, this is that line. */
function withOneLineBelow(roles: readonly Entry[]): readonly Entry[] {
  const named = roles.filter(({ written }) => written?.below);
  if (named.length < FEWEST_ALIKE || named.some(({ lines }) => lines.length)) return roles;
  return roles.map((role) => {
    const { written, lines, unmarked } = role;
    const [line, ...others] = lines;
    const isAlike = written && !written.below && line && !others.length && unmarked === 1 && !/\. /.test(line.text);
    return isAlike ? { ...role, written: { ...written, below: line.text } } : role;
  });
}

function withEmployersFirst(set: readonly Entry[]): Entry[] {
  // Where employers stand first, so does that of a post which has none of its own.
  const heads = set.filter(({ written, title, organisation }) => written?.below && title && organisation);
  const areEmployersFirst =
    heads.length > 0 && heads.every(({ written, organisation }) => written?.title.startsWith(organisation));
  return areEmployersFirst ? set.map((role) => withEmployerFirst(role, heads)) : [...set];
}

function withEmployerFirst(role: Entry, heads: readonly Entry[]): Entry {
  const { title, organisation, place, notes, period, written } = role;
  if (written || !title || !organisation) return role;
  const below = [title, ...notes].join(", ").replaceAll(", (", " (");
  const known = heads.find((head) => head.organisation === organisation && head.place === place)?.written;
  const employer = known?.title ?? [organisation, place].filter(Boolean).join(", ");
  return { ...role, written: { title: employer, below, dates: period?.written ?? "" } };
}
