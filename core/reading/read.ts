// lines → furniture and columns → sections → what each kind of section holds.

import type { Print } from "../contract/print";
import { emailIn, phoneIn } from "../text/contact";
import { withoutOrderedLines } from "../text/orders";
import { anyOf } from "../text/plain";
import { isThai } from "../text/thai";
import { sharedStems, stemsOf } from "../text/words";
import { skillOf } from "../trades/skills/vocabulary";
import { isJobTitle, TIME_OFF } from "../trades/titles";
import { datesIn, dayOrderIn } from "./dates";
import { withHeadsAsSet, withHeadsWritten } from "./entries/as-set";
import { entriesIn, type Habits } from "./entries/entries";
import { OF_STUDY, OF_WORK } from "./entries/names";
import { withColumnsNamed, withListsTold } from "./entries/table-columns";
import { withRolesTold } from "./entries/told-roles";
import { fullLinesIn, type IsFull, roomIn, SAME_EDGE } from "./lines/full-lines";
import { DOCUMENT_TITLE } from "./lines/furniture";
import {
  bodyLookOf,
  type Cell,
  type Field,
  type Line,
  leftOf,
  lookOf,
  passageOf,
  sizeOf,
  withText,
  wordsOf,
} from "./lines/line";
import { type Source, sourceOf } from "./lines/source";
import { SAME_GAP } from "./lines/spacing";
import { joinWrapped, OPEN_END } from "./lines/wrapped";
import { wordsFor } from "./patterns/patterns";
import { formRowsIn, isLabel, isLicence, personalIn, WANTED_JOB } from "./person/details";
import { nameByAddress } from "./person/name";
import { introductionIn, isDetails } from "./person/person";
import { tellsOfPerson } from "./person/statements";
import type { Detail, Entry, Heading, Passage, Period, Person, Reading, SectionKind } from "./reading";
import { certificatesIn, namesCertificate } from "./sections/certificates";
import { groupsIn } from "./sections/groups";
import { headsAim, headsSideWork, knownHeading } from "./sections/heading-words";
import { isAboutLanguages, languageAmongSkills, languagesListedIn, tellsLevelFirst } from "./sections/languages";
import { isSum, layoutOf, tagsInRows } from "./sections/layout";
import { withListsBeside } from "./sections/lists-beside";
import { type Section, sectionsOf } from "./sections/sections";
import { studiesIn } from "./sections/studies";
import { gridBelow } from "./skills/grid";
import { itemsIn, skillsListedIn } from "./skills/listed";
import { withPairsApart, withTablesTold } from "./skills/tables";
import { skillsUnder } from "./skills/under-roles";
import { isOfStudy, isUniversity, studyIn, withDegree } from "./studies";
import { headingWithoutCapitals, smallWordsIn } from "./words/capitals";
import { languagesIn } from "./words/languages";
import { isDegree, isEmployer, isSchool } from "./words/organisations";

/** Reads a résumé, given as plain text or as the print of a PDF, by fixed rules. */
export function readResume(resume: string | Print): Reading {
  const source = sourceOf(resume);
  const habits = { body: bodyLookOf(source.lines), dayOrder: dayOrderIn(source.texts.join("\n")) };
  const whole = withAimApart(withPapersApart(withSideWorkApart(withSummaryNamed(wholeSections(source)))));
  const { sections: told, orders } = withOrdersApart(withWorkFound(whole, habits));
  const [sections, closing] = withClosingApart(told);
  const reading: Reading = {
    lines: source.texts,
    person: { name: null, headline: null, place: null, details: [] },
    summary: [],
    roles: [],
    education: [],
    skills: [],
    languages: [],
    certificates: [],
    sections: [],
    headings: sections.flatMap(({ heading }) => heading ?? []),
    unplaced: closing,
    furniture: [...source.furniture, ...orders],
  };
  const hasWork = sections.some(({ heading }) => heading?.kind === "experience");
  const introduction: Line[] = [];
  for (const { heading, lines: written } of sections) {
    if (heading && WANTED_JOB.test(heading.text)) {
      introduction.push(...written.slice(0, 1).map((line) => namedBy(heading, line)));
      reading.unplaced.push(...written.slice(1).map(passageOf));
      continue;
    }
    const letter = heading ? [] : letterIn(written);
    reading.summary.push(...letter.map(passageOf));
    const lines = written.filter((line) => !letter.includes(line));
    const own =
      hasWork || !["contact", "summary", "other", undefined].includes(heading?.kind)
        ? lines
        : withoutWork(reading, lines, habits);
    if (!heading || heading.kind === "contact") introduction.push(...withoutLists(reading, own, habits));
    else if (heading.kind === "summary") {
      if (areStatements(own)) {
        reading.person.details.push(...own.flatMap(detailsIn));
        continue;
      }
      // "About" heads the contact details as often as a summary.
      const form = formRowsIn(own);
      const isPersonal = (line: Line) => personalIn(line).some(({ label }) => !WANTED_JOB.test(label));
      const isStated = (line: Line) => wordsOf(line).length < LONGEST_DETAIL && tellsOfPerson(wordsOf(line));
      const isDetail = (line: Line) => form.has(line) || isDetails(line) || isPersonal(line) || isStated(line);
      introduction.push(...own.filter(isDetail));
      const told = own.filter((line) => !isDetail(line));
      const grid = gridBelow(told);
      const skillIn = ({ cells, from }: Line) => cells.map(({ text }) => ({ text, level: "", group: "", from }));
      reading.skills.push(...grid.flatMap(skillIn));
      reading.summary.push(...told.filter((line) => !grid.includes(line)).map(passageOf));
    } else readSection(reading, heading, own, habits);
  }
  if (!hasWork && !reading.roles.some(({ title }) => isJobTitle(title))) takeOtherWork(reading);
  const { person, summary, unplaced, furniture } = introductionIn(introduction);
  reading.summary.unshift(...summary);
  const printed = introductionIn(source.letterhead).person;
  const isNew = ({ text }: Passage, at: number) =>
    [...person.details, ...printed.details.slice(0, at)].every((known) => known.text !== text);
  person.details.push(...printed.details.filter(isNew), ...reading.person.details);
  person.place ??= printed.place;
  const email = person.details.find(({ kind }) => kind === "email");
  const isJob = reading.roles.some(({ title }) => title && person.name?.text.startsWith(title));
  const addressed = email && (!person.name || isJob) ? nameByAddress(source.lines.map(passageOf), email.text) : null;
  if (addressed) {
    // A trade that no list knows, set large above a column, looks like its owner's name.
    person.headline ??= person.name;
    person.name = addressed;
  }
  const isLabelled = person.details.some(
    ({ label, text }) => label && person.headline && text.startsWith(person.headline.text),
  );
  if (person.headline && !isLabelled && !isCalling(person.headline, reading.roles)) {
    unplaced.unshift(person.headline);
    person.headline = null;
  }
  const calling = person.headline
    ? undefined
    : (unplaced.find((line) => namesWorkOf(line, reading.roles) || isBelowName(line, person.name, reading.roles)) ??
      unplaced.find((line) => areLettersOfName(line, person.name)));
  if (calling) person.headline = calling;
  // "Feilding, Manawatū": no list has the town, and somebody has worked there.
  const home = person.place ? undefined : unplaced.find((line) => line !== calling && isTownOf(line, reading.roles));
  if (home) person.place = home;
  const titles = unplaced.filter((line) => line !== calling && line !== home && isTitleOfPaper(line, person));
  const [lines, isFull] = [sections.flatMap((section) => section.lines), fullLinesIn(source.lines)];
  // In a plain text the skills of the next column stand on the same lines.
  const mayTellWork = ({ heading }: Section) => !heading || ["experience", "other"].includes(heading.kind);
  const ofWork = sections.filter(mayTellWork).flatMap((section) => section.lines);
  const asSet = (entries: readonly Entry[]) => withHeadsAsSet(entries, lines, isFull);
  return {
    ...reading,
    roles: withHeadsWritten(withOneQuestion(reading.roles, person.headline !== null), ofWork, isFull),
    education: asSet(reading.education.map(withoutQuestion)),
    sections: reading.sections.map((section) => ({ ...section, entries: asSet(section.entries) })),
    layout: layoutOf(
      sections.filter(({ heading }) => !heading || !WANTED_JOB.test(heading.text)),
      reading,
      person.details,
    ),
    person,
    unplaced: [
      ...unplaced.filter((line) => line !== calling && line !== home && !titles.includes(line)),
      ...reading.unplaced,
      ...source.unread,
    ],
    furniture: [...reading.furniture, ...furniture, ...titles],
  };
}

/** In empty lines: the paragraphs of a section stand no further apart. */
const APART = 1.5;
const LONGEST_CLOSING_LINE = 160;
const OF_OTHERS: ReadonlySet<SectionKind> = new Set(["references", "contact", "other"]);

/** "Own tools. Can start in May." set apart below the last section is no part of it. */
function withClosingApart(sections: readonly Section[]): [sections: readonly Section[], closing: Passage[]] {
  const { heading = null, lines = [] } = sections.at(-1) ?? {};
  const [last] = lines.slice(1).slice(-1);
  if (!heading || !last || last.mark || last.cells.length > 1) return [sections, []];
  const text = wordsOf(last);
  // "Non-smoker. Own tools." below two people with their numbers
  const hasNumber = (line: Line) => /\d{3}[\d ]*\d{3}$/.test(wordsOf(line));
  const isNobody = lines.length > 2 && lines.slice(0, -1).every(hasNumber) && !/\d/.test(text) && text.endsWith(".");
  if (heading.kind === "references" && isNobody)
    return [[...sections.slice(0, -1), { heading, lines: lines.slice(0, -1) }], [passageOf(last)]];
  if (OF_OTHERS.has(heading.kind)) return [sections, []];
  const widest = Math.max(0, ...lines.slice(1, -1).map(({ gap }) => gap));
  const isApart = last.gap > Math.max(APART, widest + APART / 2) && last.column === lines.at(-2)?.column;
  const isDetail = datesIn(text).length > 0 || personalIn(last).length > 0;
  if (!isApart || isDetail || text.length > LONGEST_CLOSING_LINE) return [sections, []];
  return [[...sections.slice(0, -1), { heading, lines: lines.slice(0, -1) }], [passageOf(last)]];
}

/** "Bewerbungsdossier", "ใบประวัติย่อ / RESUME": what stands above all that introduces somebody, and tells nothing of them, names the paper. */
function isTitleOfPaper({ text, from }: Passage, { name, headline, place, details }: Person): boolean {
  const told = [name, headline, place, ...details].flatMap((passage) => passage?.from ?? []);
  const isOnTop = name !== null && from.every((at) => at < Math.min(...told)) && !/\d/.test(text);
  return isOnTop || (from.some((at) => name?.from.includes(at)) && DOCUMENT_TITLE.test(text));
}

/** "Desired employment" above "Train Driver" */
const namedBy = ({ text, from }: Heading, line: Line): Line => ({
  ...line,
  cells: line.cells
    .slice(0, 1)
    .flatMap((cell) => [{ ...withText(cell, text), x: 0, end: 0 }, withText(cell, wordsOf(line))]),
  from: [...from, ...line.from],
});

const withoutQuestion = (entry: Entry): Entry => ({
  ...entry,
  doubts: entry.doubts.filter((doubt) => doubt !== "title" && doubt !== "organisation"),
});

/** A head that lacks a name reads well as it stands. Of today's job a reader wants to know more, unless a headline says it. */
function withOneQuestion(roles: readonly Entry[], isTold: boolean): Entry[] {
  const today = roles.find(({ title, period }) => period?.end.present && !TIME_OFF.test(title));
  const isAsked = (role: Entry) => role === today && (!isTold || isJobTitle(role.title));
  return roles.map((role) => (isAsked(role) ? role : withoutQuestion(role)));
}

/** Internships and side jobs keep the heading that their owner gave them, unless there is no other work. */
function withSideWorkApart(sections: readonly Section[]): Section[] {
  const isSide = ({ text, kind }: Heading) => kind === "experience" && headsSideWork(text);
  const hasCareer = sections.some(({ heading }) => heading?.kind === "experience" && !isSide(heading));
  return sections.map(({ heading, lines }) =>
    hasCareer && heading && isSide(heading) ? { heading: { ...heading, kind: "other" }, lines } : { heading, lines },
  );
}

/** "Venue work": without a heading for work, the first with jobs that lasted is one. */
function withWorkFound(sections: readonly Section[], habits: Habits): readonly Section[] {
  if (sections.some(({ heading }) => heading?.kind === "experience")) return sections;
  const isJob = ({ title, period }: Entry) => isJobTitle(title) && period !== null && lasts(period);
  const found = sections.find(({ heading, lines }) => {
    const jobs = heading?.kind === "other" ? entriesIn(lines, OF_WORK, habits).entries : [];
    return jobs.length > 1 && 2 * jobs.filter(isJob).length > jobs.length;
  });
  return sections.map((section) =>
    section === found && section.heading
      ? { ...section, heading: { ...section.heading, kind: "experience" } }
      : section,
  );
}

/** "Who I am", "Kurz gesagt": sentences under the first heading below the name sum somebody up, whatever it says. */
function withSummaryNamed(sections: readonly Section[]): Section[] {
  const first = sections.find(({ heading }) => heading && heading.kind !== "contact");
  const isText = (line: Line) => !line.mark && line.cells.length === 1 && !datesIn(wordsOf(line)).length;
  const isSummary =
    first?.heading?.kind === "other" &&
    !sections.some(({ heading }) => heading?.kind === "summary") &&
    first.lines.every(isText) &&
    first.lines.some((line) => wordsOf(line).length > LONGEST_DETAIL && smallWordsIn(wordsOf(line)) > 6);
  return sections.map((section) =>
    isSummary && section === first && section.heading
      ? { ...section, heading: { ...section.heading, kind: "summary" } }
      : section,
  );
}

/** An "Objective" beside a "Summary" is no sentence of it, nor is the list below "What I do". */
function withAimApart(sections: readonly Section[]): Section[] {
  const isAim = ({ heading }: Section) => heading !== null && headsAim(heading.text);
  const isList = ({ lines }: Section) => lines.length > 1 && lines.every(({ mark }) => mark);
  const summaries = sections.filter(({ heading, lines }) => heading?.kind === "summary" && lines.length > 0);
  const isAside = (one: Section) =>
    summaries.includes(one) &&
    summaries.some((other) => other !== one && !isAim(other) && (isAim(one) || (isList(one) && !isList(other))));
  return sections.map((section) => {
    const { heading, lines } = section;
    return heading && isAside(section) ? { heading: { ...heading, kind: "other" }, lines: asOneText(lines) } : section;
  });
}

/** The sentences of a text may have a line each; a list has marks. */
function asOneText(lines: readonly Line[]): Line[] {
  const [first] = lines;
  const cell = first?.cells[0];
  if (!first || !cell || lines.some(({ mark, cells }) => mark || cells.length > 1)) return [...lines];
  const text = lines.map(wordsOf).join(" ");
  return [{ ...first, cells: [withText(cell, text)], from: lines.flatMap(({ from }) => from) }];
}

/** "Qualifications and Training" above a list of papers is not the "Education" that names the schools below a heading of its own. */
function withPapersApart(sections: readonly Section[]): Section[] {
  const isStudy = ({ heading }: Section) => heading?.kind === "education";
  const schoolsIn = ({ lines }: Section) => lines.filter((line) => isSchool(wordsOf(line))).length;
  const isList = ({ lines }: Section) => lines.length > 1 && lines.every(({ mark }) => mark);
  const hasSchools = sections.some((section) => isStudy(section) && !isList(section) && schoolsIn(section) > 0);
  return sections.map((section) => {
    const { heading, lines } = section;
    const isOfPapers = hasSchools && isStudy(section) && isList(section) && schoolsIn(section) < lines.length / 2;
    return heading && isOfPapers ? { heading: { ...heading, kind: "certificates" }, lines } : section;
  });
}

/** The space above a paragraph, in empty lines. */
const PARAGRAPH_GAP = 0.4;

/** What turns to a program that reads along says nothing of the person. It is kept like a page number. */
function withOrdersApart(sections: readonly Section[]): { sections: Section[]; orders: Passage[] } {
  const orders: Passage[] = [];
  const toPeople = (lines: readonly Line[]): Line[] => {
    const texts = lines.map(({ cells }) => cells.map(({ text }) => text).join("\n"));
    const told = withoutOrderedLines(
      lines.map(({ mark, gap }, at) => ({ text: texts[at] ?? "", isNew: mark !== "" || gap > PARAGRAPH_GAP })),
    );
    return lines.flatMap((line, at) => {
      const [text = "", own = ""] = [texts[at], told[at]];
      if (own === text) return line;
      orders.push({ text: text.slice(own.length).replaceAll("\n", " ").trim(), from: line.from });
      const kept = own ? own.split("\n") : [];
      const cells = line.cells.flatMap((cell, nth) => (kept[nth] ? withText(cell, kept[nth]) : []));
      return cells.length ? { ...line, cells } : [];
    });
  };
  return { sections: sections.map((section) => ({ ...section, lines: toPeople(section.lines) })), orders };
}

/** Under a name stand labels of a form and hobbies too; a trade that no list knows is one that the person has worked in. */
const isCalling = ({ text }: Passage, roles: readonly Entry[]) =>
  !roles.length || isJobTitle(text) || roles.some(({ title }) => sharedStems(stemsOf(text), stemsOf(title)) > 0);

/** "Board Certified Ocularist" above an ocularist's jobs is what the person is, though no list knows the trade. */
function namesWorkOf({ text }: Passage, roles: readonly Entry[]): boolean {
  // "Bricklayer EFZ" above a bricklayer's jobs
  if (text.length < 60 && roles.some(({ title }) => title.length > 3 && text.startsWith(`${title} `))) return true;
  const last = /(?<=^|\s)\p{Lu}[\p{L}\p{M}]{4,}(?=$| \([^()]+\)$)/u.exec(text)?.[0];
  // "Rettungspatrouilleur" is a "Patrouilleur".
  const isSame = (word: string) =>
    word === last || (word.length >= SAME_BEGINNING && last?.toLowerCase().endsWith(word.toLowerCase()));
  return last !== undefined && text.length < 60 && roles.some(({ title }) => title.split(/[\s,]+/).some(isSame));
}

/** "Vergolderin-Einrahmerin EFZ" right below the name of somebody whose jobs were all about gilding. */
function isBelowName({ text, from }: Passage, name: Passage | null, roles: readonly Entry[]): boolean {
  // Beside a column of contact details both may stand in one line.
  const [line = -1, last] = [from[0], Math.max(...(name?.from ?? []))];
  if (line < last || line > last + 1) return false;
  const told = roles.flatMap(({ title, organisation, lines }) => [
    title,
    organisation,
    ...lines.map((line) => line.text),
  ]);
  if (isTownOf({ text, from }, roles)) return false;
  const trades = text.match(/\p{L}{7,}/gu) ?? [];
  const isOfWork = (word: string) =>
    told.join("\n").toLowerCase().includes(word.slice(0, SAME_BEGINNING).toLowerCase());
  return /^\p{Lu}[^\d.:!?]{3,50}$/u.test(text) && trades.some(isOfWork);
}

/** "BSc" and "MPharm, MPSI" behind a name, or right below it: such a word has more than one capital. */
const areLettersOfName = ({ text, from: [line = -1] }: Passage, name: Passage | null) =>
  name !== null &&
  [0, 1].includes(line - Math.max(...name.from)) &&
  text.split(", ").every((word) => /^(?:\p{Ll}*\p{Lu}){2}\p{L}{0,6}$/u.test(word));

const isTownOf = ({ text }: Passage, roles: readonly Entry[]) =>
  roles.some(({ place }) => place !== "" && (text === place || text.startsWith(`${place}, `)));

/** "Vergolderin" and "Vergoldung" */
const SAME_BEGINNING = 7;

/** The name alone: telling people apart takes no more, and reading everything takes several times as long. */
export function nameIn(text: string): string {
  const sections = sectionsOf(sourceOf(text).lines).filter(({ heading }) => !heading || heading.kind === "contact");
  return introductionIn(sections.flatMap(({ lines }) => lines)).person.name?.text ?? "";
}

/** Their heads stand as closely as the lines of one text. */
const OF_ENTRIES: ReadonlySet<SectionKind> = new Set(["experience", "education", "projects", "volunteering"]);

/** Skills and hobbies are often single words; what is listed here hardly is. */
const OF_PHRASES: ReadonlySet<SectionKind | null> = new Set(["certificates", "awards", "other"]);

const OF_ITEMS: ReadonlySet<SectionKind> = new Set([
  "skills",
  "languages",
  "certificates",
  "awards",
  "interests",
  "other",
]);

/** Under "About me" a narrow column leaves no more in a line. */
const SHORTEST_LINE_OF_TEXT = 20;
/** Below the name a longer line is one of a text. */
const LONGEST_DETAIL = 60;
const MOST_COMPARED = 20;
const LONGEST_STREET = 45;

/** Behind a postcode stands its town. */
const isLineOfAddress = (text: string) => text.length < LONGEST_STREET && /\d/.test(text) && !/\b\d{4,5}$/.test(text);

export function wholeSections({ lines }: Source): Section[] {
  const [isFull, hasRoomOnPage] = [fullLinesIn(lines), roomIn(lines)];
  const sections = sectionsOf(lines);
  const repeated = repeatedNames(lines);
  const isList = ({ heading }: Pick<Section, "heading">) => !heading || !OF_ENTRIES.has(heading.kind);
  // All of them beside each would take forever where every second line is a heading.
  const lists = sections
    .filter(isList)
    .slice(0, MOST_COMPARED)
    .map(({ lines }) => lines);
  // "Mr. Juma", "Operations Manager": where no comma parts a referee's name from the post, their lines do.
  const isFullList: IsFull = (above, cell, next) => cell.text.includes(",") && isFull(above, cell, next);
  // Once their owner's are known, details under a heading of their own are somebody else's.
  const isReached = sections.some(
    ({ heading, lines }) =>
      (!heading || heading.kind === "contact") &&
      lines.some((line) => emailIn(wordsOf(line)) || phoneIn(wordsOf(line))),
  );
  // "62 Mill Lane" above "Leeds LS1": the lines of an address stand for themselves.
  const isFullDetail: IsFull = (above, cell, next) =>
    (OPEN_END.test(cell.text) || !isLineOfAddress(cell.text)) && isFull(above, cell, next);
  return sections.map(({ heading, lines: own }) => {
    const isFullHere =
      heading?.kind === "references" ? isFullList : heading?.kind === "contact" ? isFullDetail : isFull;
    const leaning = heading?.kind === "education" ? OF_STUDY : OF_WORK;
    const written = withColumnsNamed(
      joinWrapped(isList({ heading }) ? own : withoutLabelsOfYears(own), isFullHere, {
        alike: isList({ heading }) ? lists : [],
        hasRoomOnPage,
        repeated,
        hasWords: !OF_PHRASES.has(heading?.kind ?? null),
        isRun: heading?.kind === "interests" || heading?.kind === "references",
        textFrom: heading?.kind === "summary" ? SHORTEST_LINE_OF_TEXT : heading ? undefined : LONGEST_DETAIL,
      }),
      leaning,
    );
    const named = heading?.kind === "experience" ? withRolesTold(written) : written;
    const kind =
      heading?.kind === "other" ? (kindOfTable(named) ?? (isReached ? undefined : kindOfDetails(named))) : undefined;
    const lines =
      heading?.kind === "skills" || heading?.kind === "languages"
        ? withTablesTold(withPairsApart(named))
        : heading?.kind === "experience"
          ? withListsTold(named)
          : heading?.kind === "other"
            ? withPairsApart(named)
            : named;
    const areItems = heading && OF_ITEMS.has(heading.kind) && !kind;
    return {
      heading: heading && kind ? { ...heading, kind } : heading,
      lines: areItems ? withListsBeside(lines) : lines,
    };
  });
}

const SHORTEST_REPEATED = 12;

/** "Okapi Motors, Leeds" below two different lines */
function repeatedNames(lines: readonly Line[]): Set<string> {
  const above = new Map<string, Set<string>>();
  for (const [at, { mark, cells }] of lines.entries()) {
    const text = cells.at(-1)?.text ?? "";
    if (mark || text.length < SHORTEST_REPEATED || !/^\p{Lu}/u.test(text)) continue;
    const before = cells.length > 1 ? "" : wordsOf(lines[at - 1] ?? { cells: [] });
    above.set(text, (above.get(text) ?? new Set()).add(before));
  }
  return new Set([...above].flatMap(([text, { size }]) => (size > 1 ? text : [])));
}

/** "**Diploma**   Leeds College   **finished**   2012": what each row of a form says before its year is the name of that field. */
function withoutLabelsOfYears(lines: readonly Line[]): Line[] {
  const isLabelled = ({ cells: [label, year, ...others], from }: Line, at: number) =>
    year !== undefined &&
    !others.length &&
    lookOf(label) !== lookOf(year) &&
    datesIn(year.text).some((date) => date.end - date.at === year.text.length) &&
    lines[at - 1]?.from.join() === from.join();
  const labelled = lines.filter(isLabelled);
  const labels = new Set(labelled.map(({ cells: [label] }) => label?.text));
  if (labelled.length < 2 || labels.size > 1) return [...lines];
  return lines.flatMap((line, at) => {
    const next = lines[at + 1];
    if (labelled.includes(line)) return [];
    return next && labelled.includes(next) ? { ...line, cells: [...line.cells, ...next.cells.slice(1)] } : line;
  });
}

/** "Give me a shout" above a telephone number and an e-mail address. */
const kindOfDetails = (lines: readonly Line[]): SectionKind | undefined =>
  lines.some((line) => emailIn(wordsOf(line))) && lines.filter(isDetails).length >= lines.length / 2
    ? "contact"
    : undefined;

/** What a section's heading does not say, the titles or degrees in its table may. One that names shows first lists these. */
function kindOfTable(lines: readonly Line[]): SectionKind | undefined {
  const rows = lines.filter(({ cells }) =>
    ["title", "organisation", "dates"].every((name) => cells.some(({ field }) => field === name)),
  );
  const areNamed = (name: Field, words: (text: string) => boolean) =>
    rows.some(({ cells }) => cells.some(({ field, text }) => field === name && words(text)));
  const namesFirst = ({ cells }: Line) => cells.find(({ field, text }) => field !== "dates" && /\p{L}/u.test(text));
  if (rows.every((row) => namesFirst(row)?.field === "other")) return undefined;
  if (areNamed("title", isDegree)) return "education";
  return areNamed("title", isJobTitle) && !areNamed("organisation", isSchool) ? "experience" : undefined;
}

function readSection(reading: Reading, heading: Heading, lines: readonly Line[], habits: Habits): void {
  const keep = (passages: Passage[], entries: Entry[] = []) => {
    if (passages.length || entries.length) reading.sections.push({ heading, lines: passages, entries });
  };
  const addLanguages = (some: readonly Line[]) => {
    const { languages, others } = languagesListedIn(some);
    reading.languages.push(...languages);
    return others;
  };
  switch (heading.kind) {
    case "experience": {
      if (isToldInSentences(lines)) {
        keep(lines.map(passageOf));
        break;
      }
      // "Experience by area", and the jobs themselves under a heading of their own
      const hasHistory = reading.headings.some((other) => other !== heading && other.kind === "experience");
      const areas = hasHistory ? groupsOfPoints(lines) : undefined;
      if (areas?.every(({ title }) => !isJobTitle(title) && !isEmployer(title) && !datesIn(title).length)) {
        heading.kind = "other";
        keep([], areas);
        break;
      }
      const { unplaced, entries } = entriesIn(lines, OF_WORK, habits);
      reading.roles.push(...entries.filter((entry) => !isUniversity(entry)));
      reading.education.push(...entries.filter(isUniversity).map(withDegree));
      reading.skills.push(...entries.flatMap(skillsUnder));
      reading.unplaced.push(...unplaced);
      break;
    }
    case "education": {
      const spoken = lines.filter((line) => !line.mark && tellsLevelFirst(line) && !datesIn(wordsOf(line)).length);
      const own = lines.filter((line) => !spoken.includes(line));
      const { unplaced, studies, certificates } = studiesIn(own, habits);
      if (!studies.length && !certificates.length) {
        keep(lines.map(rowOf));
        break;
      }
      reading.education.push(...studies);
      // What is no course of study that we know stands among them all the same.
      reading.certificates.push(...certificates, ...unplaced);
      keep(addLanguages(spoken));
      break;
    }
    case "skills": {
      const groups = groupsOfPoints(lines);
      if (groups) {
        keep([], groups);
        break;
      }
      const rows = readAsides(reading, lines, ["volunteering", "interests", "certificates", "references"], habits);
      // "Russian (school), some English, Excel" lists both.
      const isOfLanguages = (line: Line) => isAboutLanguages(line) && !itemsIn(wordsOf(line)).some(skillOf);
      const own = rows.filter((line) => !isOfLanguages(line));
      const { skills, labels, sentences } = skillsListedIn(own);
      for (const skill of skills) {
        const language = languageAmongSkills(skill);
        if (language) reading.languages.push(language);
        else reading.skills.push(skill);
      }
      reading.headings.push(...labels.map((label) => ({ ...label, kind: heading.kind })));
      keep([...sentences, ...addLanguages(rows.filter(isOfLanguages))]);
      break;
    }
    case "languages":
      // "Languages: Python, Java"
      if (lines.some((line) => languagesIn(wordsOf(line)).length > 0 || !wordsOf(line).includes(",")))
        keep(addLanguages(lines));
      else readSection(reading, { ...heading, kind: "skills" }, lines, habits);
      break;
    case "certificates":
      // "Training" may head what others call education.
      if (!namesCertificate(heading.text) && areStudies(entriesIn(lines, OF_STUDY, habits).entries)) {
        heading.kind = "education";
        readSection(reading, heading, lines, habits);
        break;
      }
      reading.certificates.push(
        // Under "Licences" a driving licence is no detail among others.
        ...certificatesIn(readAsides(reading, lines, ["certificates", "skills", "languages"], habits, isLicence)),
      );
      break;
    case "awards": {
      const passages = withYearsBehind(lines.map(passageOf));
      const isCertificate = ({ text }: Passage) => namesCertificate(heading.text) && namesCertificate(text);
      reading.certificates.push(...passages.filter(isCertificate));
      keep(passages.filter((passage) => !isCertificate(passage)));
      break;
    }
    case "projects":
    case "volunteering":
    case "other": {
      // "Persönlich": a birthday, "ledig", a driving licence. What a form would ask stays together.
      if (heading.kind === "other" && areOfPerson(lines)) {
        reading.person.details.push(...lines.flatMap(detailsIn));
        break;
      }
      // "Geboren" above "3. Mai 1990, Ulm"
      if (heading.kind === "other" && lines.length === 1 && isLabel(heading.text) && lines.every(isOfPerson)) {
        const label = headingWithoutCapitals(heading.text);
        // "Führerschein: B" below it has its label already.
        const isLabelled = (line: Line) => personalIn(line).some((detail) => detail.label);
        reading.person.details.push(
          ...lines.flatMap((line) =>
            isLabelled(line) ? personalIn(line) : { kind: "other" as const, label, ...passageOf(line) },
          ),
        );
        break;
      }
      // "Ask my boss" above a name, an employer and a number on a line each.
      if (heading.kind === "other" && areReferees(lines)) {
        heading.kind = "references";
        readSection(reading, heading, lines, habits);
        break;
      }
      const own = heading.kind === "other" ? readAsides(reading, lines, ASIDES, habits) : lines;
      if (!own.length) break;
      // "Dispatch" and "Safety", each above what somebody does well there
      const areas = heading.kind === "other" ? groupsOfPoints(own) : undefined;
      const groups = groupsIn(own) ?? (areas?.every(({ title }) => !datesIn(title).length) ? areas : undefined);
      if (groups) {
        keep([], groups);
        break;
      }
      const { unplaced, entries } = entriesIn(own, OF_WORK, habits);
      // "Learning", "What I studied"
      if (heading.kind === "other" && areStudies(entries)) {
        heading.kind = "education";
        readSection(reading, heading, own, habits);
        break;
      }
      // Without a time that they lasted names are a list: "Coach, youth wrestling", "DBS checked (2023)".
      const isOfWork = heading.kind === "other" && headsSideWork(heading.text);
      const isList =
        !entries.some(({ period }) => period && (heading.kind !== "other" || isOfWork || lasts(period))) ||
        own.some(goesOnInSentences) ||
        (heading.kind !== "projects" && areWholeLines(own, entries)) ||
        areEqualLines(own);
      // "New barn, Leeds" has no client where the other projects have one.
      const areNamed =
        isOfWork || (heading.kind === "projects" && 2 * entries.filter(isNamedOrDated).length > entries.length);
      const isEntry = (entry: Entry) => isNamedOrDated(entry) || (areNamed && entry.period !== null);
      if (entries.length && (heading.kind === "projects" || !isList) && entries.every(isEntry)) keep(unplaced, entries);
      else keep([tagsInRows(own) ?? own.map(rowOf)].flat());
      break;
    }
    case "interests": {
      // "Full clean driving licence. References on request." below the hobbies is none of them.
      const isOfPerson = (line: Line) => isLabel(wordsOf(line).split(/\.(?: |$)/)[0] ?? "");
      reading.person.details.push(
        ...lines.filter(isOfPerson).map((line) => ({ kind: "other" as const, label: "", ...passageOf(line) })),
      );
      const own = lines.filter((line) => !isOfPerson(line));
      // Side by side they are one list, however many rows it takes.
      const areTags = own.some(({ cells }) => cells.length > 2);
      const texts = own.flatMap(({ cells }) => cells.map(({ text }) => text));
      keep(areTags ? [{ text: texts.join(", "), from: own.flatMap(({ from }) => from) }] : own.map(passageOf));
      break;
    }
    case "references": {
      const form = formRowsIn(lines);
      const people =
        refereesIn(lines, form) ?? lines.map((line) => (form.has(line) ? rowOf(line) : tableRowOf(line, ", ")));
      const isRelative = ({ text }: Passage) => RELATIVE.test(text);
      // "Referees: happy to give names" has lost what it began with.
      const asSentence = ({ text, from }: Passage) => ({
        text: text.replace(/^\p{Ll}(?=\p{Ll}* )/u, (letter) => letter.toUpperCase()),
        from,
      });
      keep(people.filter((one) => !isRelative(one)).map(asSentence));
      reading.furniture.push(...people.filter(isRelative));
      break;
    }
    default:
      keep(lines.map((line) => (line.cells.length > 2 ? tableRowOf(line) : passageOf(line))));
  }
}

/** "Young Baker of the Year" above "2019 (with a rye loaf)": a year alone names no prize. */
function withYearsBehind(prizes: readonly Passage[]): Passage[] {
  const isYear = ({ text }: Passage) => {
    const [date] = datesIn(text);
    return date?.at === 0 && /^(?: ?\([^()]+\))?$/.test(text.slice(date.end));
  };
  if (prizes.slice(0, 1).some(isYear)) return [...prizes];
  const whole: Passage[] = [];
  for (const prize of prizes) {
    const above = whole.at(-1);
    if (above && isYear(prize) && !datesIn(above.text).length)
      whole.splice(-1, 1, { text: `${above.text} ${prize.text}`, from: [...above.from, ...prize.from] });
    else whole.push(prize);
  }
  return whole;
}

const RELATIVES = anyOf(wordsFor("relatives"));
/**
 * "Tom Lee, husband, 07700 900456" and "Tom Lee (husband)" are whom to call in an emergency; "Ann Lee, Sister, Okapi Hospital"
 * is a nurse.
 */
const RELATIVE = new RegExp(`(?:, (?:${RELATIVES})| \\((?:${RELATIVES})\\))(?=$|,? (?:[+(\\d]|\\S+@))`, "i");

const IN_FIRST_PERSON = /(?<![\p{L}'’])(?:I|ich|Ich)(?!\p{L})|ผม|ดิฉัน|ฉัน/u;

/** "From 2007 to 2014 I was a gardener at …": such a career has no heads, and reads best as it was written. */
function isToldInSentences(lines: readonly Line[]): boolean {
  const isSentence = ({ mark, cells: [cell, ...beside] }: Line) =>
    !mark &&
    !beside.length &&
    (/[.!?]$/.test(cell?.text ?? "") || isThai(cell?.text ?? "")) &&
    (cell?.text.length ?? 0) > SHORTEST_PARAGRAPH;
  const told = lines.filter((line) => IN_FIRST_PERSON.test(wordsOf(line)));
  return lines.length > 0 && lines.every(isSentence) && told.length > lines.length / 2;
}
const SHORTEST_PARAGRAPH = 40;

const FEWEST_PARAGRAPHS = 3;
const LONGEST_CLOSING = 25;

/** A life told like a letter, without headings: its paragraphs say what they mean only whole and in their order. */
function letterIn(lines: readonly Line[]): Line[] {
  const isParagraph = (line: Line) =>
    !line.mark && line.cells.length === 1 && wordsOf(line).length > LONGEST_DETAIL && !isDetails(line);
  const first = lines.findIndex((line) => isParagraph(line) && IN_FIRST_PERSON.test(wordsOf(line)));
  const told = first < 0 ? [] : lines.slice(first);
  if (told.filter(isParagraph).length < FEWEST_PARAGRAPHS || told.some(({ mark, cells }) => mark || cells.length > 1))
    return [];
  // "Yours sincerely", and the name once more
  return told.filter((line) => {
    const text = wordsOf(line);
    return !isDetails(line) && (text.length > LONGEST_CLOSING || /\p{L} .*[.!?]$/u.test(text));
  });
}

const LONGEST_GROUP_NAME = 50;

/** "Customer service" above what somebody did there, and further such groups: a career told by its skills. */
function groupsOfPoints(lines: readonly Line[]): Entry[] | undefined {
  const groups: Entry[] = [];
  for (const line of lines) {
    const { text, from } = passageOf(line);
    const group = groups.at(-1);
    if (group && (line.mark || (text.length > LONGEST_GROUP_NAME && text.endsWith(".")))) {
      group.lines.push({ text, from });
      if (!line.mark) group.unmarked = group.lines.length;
    } else
      groups.push({ title: text, organisation: "", place: "", period: null, notes: [], lines: [], doubts: [], from });
  }
  const points = groups.flatMap((group) => group.lines);
  const areTold = points.filter(({ text }) => smallWordsIn(text) > 2).length > points.length / 2;
  const areNamed = groups.every(
    ({ title, lines }) => lines.length > 0 && title.length < LONGEST_GROUP_NAME && !/[.,:;]$|, /.test(title),
  );
  return groups.length > 1 && !lines[0]?.mark && areTold && areNamed ? groups : undefined;
}

const LONGEST_REFEREE = 200;
const isWay = (text: string) => Boolean(emailIn(text) || phoneIn(text));
const NAME_OF_REFEREE = /^\p{Lu}[^\d:]{3,50}$|^[\u0e00-\u0e7f][^\d:]{3,50}$/u;

/** Two or three referees side by side, each a column that begins with a name and ends in a way to reach them. */
function refereesBeside(lines: readonly Line[]): Passage[] | undefined {
  const columns: Cell[][] = [];
  for (const cell of lines.flatMap(({ cells }) => cells)) {
    const column = columns.find(([top]) => top && Math.abs(top.x - cell.x) < SAME_EDGE);
    if (column) column.push(cell);
    else columns.push([cell]);
  }
  const isReferee = ([name, ...others]: readonly Cell[]) =>
    name !== undefined &&
    name.size > 0 &&
    NAME_OF_REFEREE.test(name.text) &&
    !isEmployer(name.text) &&
    !others.slice(0, -1).some(({ text }) => isWay(text)) &&
    others.length > 0;
  // One of them may give no number.
  const areReached = columns.some((cells) => cells.slice(-1).some(({ text }) => isWay(text)));
  if (columns.length < 2 || columns.length > 3 || !areReached || !columns.every(isReferee)) return undefined;
  const from = lines.flatMap((line) => line.from);
  return columns.map((cells) => ({ text: cells.map(({ text }) => text.replace(/[,;]$/, "")).join(", "), from }));
}

/** Name, post, employer and number on lines of their own, below or beside those of the next referee: each is one item. */
function refereesIn(lines: readonly Line[], form: ReadonlySet<Line>): Passage[] | undefined {
  const beside = form.size ? undefined : refereesBeside(lines);
  if (beside) return beside;
  const texts = lines.map((line) =>
    line.cells
      .slice(form.has(line) ? 1 : 0)
      .map(({ text }) => text)
      .join(", "),
  );
  const groups: Passage[][] = [];
  /** Behind a way to reach the last one, where another way follows in the column: "Please call after six" still belongs to them. */
  const isNext = (text: string, at: number) => {
    const isBelow = ({ column }: Line) => column === lines[at]?.column;
    if (lines.slice(at - 1, at).some((above) => !isBelow(above))) return true;
    const isFollowed = texts.some(
      (later, place) => place > at && isWay(later) && lines.slice(place, place + 1).some(isBelow),
    );
    return isWay(texts[at - 1] ?? "") && !isWay(text) && isFollowed;
  };
  texts.forEach((text, at) => {
    const part = { text: text.replace(/^: */, ""), from: lines[at]?.from ?? [] };
    if (at && !isNext(text, at)) groups.at(-1)?.push(part);
    else groups.push([part]);
  });
  // "Ann Lee, head of school, 0171 …": all of it may stand on one line.
  const isReferee = ([first, ...others]: readonly Passage[]) => {
    const [name = "", ...behind] = first?.text.split(/, (?=[+(]?\d|\S+@)/) ?? [];
    return NAME_OF_REFEREE.test(name) && (behind.length ? !others.length : others.some(({ text }) => isWay(text)));
  };
  const whole = groups.map((parts) => ({
    text: parts.map(({ text }) => text.replace(/[,;]$/, "")).join(", "),
    from: parts.flatMap(({ from }) => from),
  }));
  // One of two side by side may give no number.
  const isNamed = ([first, ...others]: readonly Passage[]) =>
    NAME_OF_REFEREE.test(first?.text ?? "") && !isEmployer(first?.text ?? "") && others.length > 0;
  const areReferees = groups.some(isReferee) && groups.every((parts) => isReferee(parts) || isNamed(parts));
  return areReferees && whole.every(({ text }) => text.length < LONGEST_REFEREE) ? whole : undefined;
}

const areReferees = (lines: readonly Line[]): boolean =>
  lines.length > 1 &&
  lines.every(({ mark, cells }) => !mark && cells.length === 1) &&
  refereesIn(lines, new Set())?.every(({ text }) => isWay(text)) === true;

const lasts = ({ start, end }: Period) => JSON.stringify(start) !== JSON.stringify(end);

const areStudies = (entries: readonly Entry[]) => entries.length > 0 && entries.every(studyIn);

/** "Religion   Buddhist": a label keeps its colon where its value no longer stands apart. */
function rowOf(line: Line): Passage {
  const [label, value, ...others] = line.cells.map(({ text }) => text);
  const isPair = label && value && !others.length && !/[,:]$/.test(label) && !datesIn(`${label} ${value}`).length;
  if (isPair && !isSum(label)) return { text: `${label}: ${value}`, from: line.from };
  return isPair || others.length ? tableRowOf(line) : passageOf(line);
}

/** "2024   New compressor   Saved a third": a table's lines are gone, so dashes part its cells, but for a year or a label before them. */
function tableRowOf(line: Line, sign = " – "): Passage {
  const text = line.cells
    .map(({ text }) => text)
    .reduce((row, text) => {
      const isOpen = /[,;:/|·•–-]$/.test(row) || /^[(,;:/|·•–-]/.test(text);
      const isYear = datesIn(row).some(({ at, end }) => at === 0 && end === row.length);
      const isNamed = line.cells.some((cell) => row.endsWith(cell.text) && isLabel(cell.text));
      return `${row}${isOpen || isYear || isNamed ? " " : sign}${text}`;
    });
  return { text, from: line.from };
}

/** What lists things or tells in sentences has no entries, though its lines may stand like names and dates. */
function isNamedOrDated({ title, organisation, period }: Entry): boolean {
  const isSound = organisation !== "" || isJobTitle(title) || !title.includes(", ");
  return !/^\p{Ll}/u.test(title) && isSound && (period !== null || (title !== "" && organisation !== ""));
}

/** "Treasurer, Hull Rowing, 2020 to present" lacks no name: "Volunteer, Leeds food bank", set alike below it, is the next. */
function areWholeLines(lines: readonly Line[], entries: readonly Entry[]): boolean {
  const [first] = lines;
  const isWhole = (line: Line) => {
    const [date] = datesIn(wordsOf(line));
    const names = wordsOf(line).slice(0, date?.at).split(", ").filter(Boolean);
    return (
      !line.mark && line.cells.length === 1 && lookOf(line.cells[0]) === lookOf(first?.cells[0]) && names.length > 1
    );
  };
  return entries.length < lines.length && entries.every((entry) => !entry.lines.length) && lines.every(isWhole);
}

/** Behind the same bullet, or in the same type, at the same edge none is part of another; dates alone belong to their neighbour. */
function areEqualLines(lines: readonly Line[]): boolean {
  const [first] = lines;
  const isSetAlike = ({ mark, cells }: Line) =>
    mark === first?.mark && (mark !== "" || (cells.length === 1 && lookOf(cells[0]) === lookOf(first.cells[0])));
  const isDateAlone = (line: Line) => datesIn(wordsOf(line)).some(({ at, end }) => end - at === wordsOf(line).length);
  return (
    lines.length > 1 &&
    (first?.mark !== "" || sizeOf(first) > 0) &&
    lines.every((line) => isSetAlike(line) && !isDateAlone(line)) &&
    Math.max(...lines.map(leftOf)) - Math.min(...lines.map(leftOf)) < SAME_EDGE
  );
}

/** "Volunteer fireman since 2013. I like to sail.": that is a text, whose next lines tell further things. */
const goesOnInSentences = (line: Line) => /\d{4}\. \p{Lu}.* \p{Ll}.*\.$/u.test(wordsOf(line));

/** Reads the rows of a section that are sections of their own, or say something of the person. Gives the others. */
function readAsides(
  reading: Reading,
  lines: readonly Line[],
  kinds: readonly SectionKind[],
  habits: Habits,
  isOwn: (line: Line) => boolean = () => false,
): Line[] {
  return lines.filter((line) => {
    if (isOwn(line)) return true;
    const personal = personalIn(line);
    reading.person.details.push(...personal);
    const aside = personal.length ? null : asideIn(line);
    // "Persönliches: geboren 1988, verheiratet" among the rest.
    if (aside?.heading.kind === "contact" && !isDetails(aside.line))
      reading.person.details.push({ kind: "other", label: aside.heading.text, ...passageOf(aside.line) });
    else if (!aside || !kinds.includes(aside.heading.kind)) return !personal.length;
    else readSection(reading, aside.heading, [aside.line], habits);
    return false;
  });
}

const IN_FORMS: readonly SectionKind[] = ["languages", "interests", "education", "certificates", "references"];

/** A form asks for languages, hobbies and the last school among the personal details. Gives the other rows. */
function withoutLists(reading: Reading, lines: readonly Line[], habits: Habits): Line[] {
  return lines.filter((line) => {
    const aside = asideIn(line);
    if (!aside || !IN_FORMS.includes(aside.heading.kind)) return true;
    readSection(reading, aside.heading, [aside.line], habits);
    return false;
  });
}

const isOfPerson = (line: Line) => personalIn(line).length > 0 || tellsOfPerson(wordsOf(line));
const areOfPerson = (lines: readonly Line[]) =>
  lines.length > 1 &&
  lines.filter(isOfPerson).length > lines.length / 2 &&
  lines.every(({ cells }) => cells.length < 3);
const detailsIn = (line: Line): Detail[] => {
  const personal = personalIn(line);
  return personal.length ? personal : [{ kind: "other", label: "", ...passageOf(line) }];
};

/** "Born in May 1999", "Austria", "own car": what somebody is, line by line, sums nothing up. */
const areStatements = (lines: readonly Line[]) =>
  lines.length > 1 &&
  lines.some(isOfPerson) &&
  lines.every((line) => {
    const text = wordsOf(line);
    const isWayToReach = isDetails(line) && /[\d@]/.test(text);
    return line.cells.length === 1 && text.length < LONGEST_STREET && !/: |[.!?]$/.test(text) && !isWayToReach;
  });

/** What stands together under "Other". */
const ASIDES: readonly SectionKind[] = [
  "volunteering",
  "interests",
  "certificates",
  "skills",
  "languages",
  "references",
];

/** "Voluntary work: Weimar fire brigade", "Hobbies   Chess": a row of its own kind among others. */
function asideIn(line: Line): { heading: Heading; line: Line } | null {
  const [first, ...beside] = line.cells;
  if (!first) return null;
  // "Volunteer   2018 – 2020" begins an entry.
  const isRow = beside.length > 0 && !beside.some(({ text }) => datesIn(text)[0]?.at === 0);
  const [, label = "", rest = ""] =
    /^([^,:]{2,45}):(?:\s+(.*))?$/.exec(first.text) ?? (isRow ? [first.text, first.text] : []);
  const kind = knownHeading(label);
  if (!kind || !(rest || beside.length)) return null;
  const cells = rest ? [withText(first, rest), ...beside] : beside;
  return { heading: { kind, text: label, from: line.from }, line: { ...line, mark: "", cells } };
}

/** What somebody did for a club or a charity is all the work that a pupil has to show. */
function takeOtherWork(reading: Reading): void {
  const isWork = ({ title, organisation, period }: Entry) => Boolean(title && organisation && period);
  const others = reading.sections.filter(({ heading, entries }) => {
    const isUnpaid = heading.kind === "volunteering" || heading.kind === "other";
    return isUnpaid && entries.length > 0 && entries.every(isWork);
  });
  reading.roles.push(
    ...others.flatMap(({ entries }) =>
      entries.map((entry) => ({ ...entry, doubts: [...entry.doubts, "section" as const] })),
    ),
  );
  reading.sections = reading.sections.flatMap((section) => {
    if (!others.includes(section)) return section;
    return section.lines.length ? { ...section, entries: [] } : [];
  });
}

/** "Donauarchiv Linz          since September 2019": a time of its own, in a column of its own. Texts and prizes have a year. */
function isDatedLikeWork({ from }: Entry, lines: readonly Line[]): boolean {
  const head = lines.find((line) => line.from.some((at) => from.includes(at)) && datesIn(wordsOf(line)).length > 0);
  const last = head?.cells.at(-1)?.text ?? "";
  const [date] = datesIn(last);
  return head !== undefined && head.cells.length > 1 && date?.at === 0 && date.isRange;
}

/** What stands below the last entry, further down than any two lines of the others, is no part of it. */
function endOfEntries(entries: readonly Entry[], lines: readonly Line[]): number {
  const starts = entries.map((entry) => lines.findIndex(({ from }) => from.includes(Math.min(...entry.from))));
  const [first = 0, last = 0] = [starts[0], starts.at(-1)];
  const within = lines.filter((_, at) => at > first && at < last && !starts.includes(at)).map(({ gap }) => gap);
  const end = lines.findIndex(({ gap }, at) => at > last && gap > Math.max(0, ...within) + SAME_GAP);
  return within.length && end > 0 ? end : lines.length;
}

/** The courses of study among jobs, read as such. */
function studiesApart(entries: readonly Entry[], lines: readonly Line[], habits: Habits) {
  const ofStudy = entries.filter(isOfStudy);
  const own = new Set(ofStudy.flatMap((entry) => [entry, ...entry.lines]).flatMap(({ from }) => from));
  const { studies } = studiesIn(
    lines.filter(({ from }) => from.some((at) => own.has(at))),
    habits,
  );
  return { studies, others: entries.filter((entry) => !ofStudy.includes(entry)) };
}

/** Without a heading for work, dated entries count wherever they name a job. Gives the lines that are left. */
function withoutWork(reading: Reading, lines: readonly Line[], habits: Habits): Line[] {
  // A name and a profession above an e-mail address look like an employer and a job.
  const firstDated = lines.findIndex((line) => datesIn(wordsOf(line)).length > 0);
  const address = lines
    .slice(0, Math.max(0, firstDated))
    .findLastIndex((line) => (isDetails(line) && !isEmployer(wordsOf(line))) || emailIn(wordsOf(line)));
  const career = lines.slice(address + 1);
  const { entries } = entriesIn(career, OF_WORK, habits);
  const end = endOfEntries(entries, career);
  const own = end < career.length ? entriesIn(career.slice(0, end), OF_WORK, habits).entries : entries;
  const dated = own.filter(({ period }) => period);
  const { studies, others } = studiesApart(dated, lines, habits);
  const isSound = ({ title, organisation, period, doubts }: Entry) =>
    title && organisation && !doubts.length && period?.start?.y !== period?.end?.y;
  const named = others.some(({ title }) => isJobTitle(title));
  const jobs = others.filter((entry) => isJobTitle(entry.title) || (named && isSound(entry)));
  const isWhole = jobs.length > 0 && others.every(({ title, organisation }) => title || organisation);
  const roles = isWhole || others.every((entry) => isDatedLikeWork(entry, lines)) ? others : jobs;
  reading.roles.push(...roles.map((role) => ({ ...role, doubts: [...role.doubts, "section" as const] })));
  reading.education.push(...studies);
  const taken = new Set([...roles, ...studies].flatMap((entry) => [entry, ...entry.lines].flatMap(({ from }) => from)));
  return lines.filter(({ from }) => !from.some((at) => taken.has(at)));
}
