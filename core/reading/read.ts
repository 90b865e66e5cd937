// lines → furniture and columns → sections → what each kind of section holds.
import type { Print } from "../contract/print";
import { isJobTitle, TIME_OFF } from "../trades/titles";
import { dayOrderIn } from "./dates";
import { withHeadsAsSet, withHeadsWritten } from "./entries/as-set";
import { entriesIn, type Habits } from "./entries/entries";
import { OF_WORK } from "./entries/names";
import { careerTold } from "./entries/told-careers";
import { fullLinesIn } from "./lines/full-lines";
import { bodyLookOf, type Line, passageOf, withText, wordsOf } from "./lines/line";
import { type Source, sourceOf } from "./lines/source";
import { formRowsIn, personalIn, WANTED_JOB } from "./person/details";
import { withCallingAndHome } from "./person/introduced";
import { nameByAddress } from "./person/name";
import { introductionIn, isDetails } from "./person/person";
import { tellsOfPerson } from "./person/statements";
import type { Entry, Heading, Passage, Reading } from "./reading";
import { withClosingApart, withOrdersApart } from "./sections/apart";
import { withoutLists } from "./sections/asides";
import { layoutOf } from "./sections/layout";
import { areStatements, detailsIn, LONGEST_DETAIL } from "./sections/of-person";
import { readSection } from "./sections/readers";
import { withKindsMeant } from "./sections/renamed";
import { type Section, sectionsOf } from "./sections/sections";
import { letterIn } from "./sections/told";
import { takeOtherWork, withoutWork } from "./sections/unheaded-work";
import { wholeSections } from "./sections/whole";
import { gridBelow } from "./skills/grid";

/** Reads a résumé, given as plain text or as the print of a PDF, by fixed rules. */
export function readResume(resume: string | Print): Reading {
  const source = sourceOf(resume);
  // Both habits are taken from the whole document before a section is read, so that entries in
  // different sections are judged by the same body look and the same order of day and month.
  const habits = { body: bodyLookOf(source.lines), dayOrder: dayOrderIn(source.texts.join("\n")) };
  const { sections: told, orders } = withOrdersApart(withKindsMeant(wholeSections(source), habits));
  // This has to follow withOrdersApart: it looks only at the last line of the last section, and a
  // line meant for programs could stand there and hide the real closing one.
  const [sections, closing] = withClosingApart(told);
  // One object that the steps below fill: readInto, readSummary and takeOtherWork push into its
  // lists. withPerson and withHeadsOfOwners no longer change it but give copies.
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
  // Settled over all sections before the first is read, because a section without a heading is
  // searched for jobs only if no other place is known to hold them.
  const hasWork = sections.some(({ heading, isOfRecords }) => isOfRecords || heading?.kind === "experience");
  const introduction = sections.flatMap((section) => readInto(reading, section, hasWork, habits));
  // It gets nothing but the reading, so it can run only once all sections have been read into it.
  if (!hasWork && !reading.roles.some(({ title }) => isJobTitle(title))) takeOtherWork(reading);
  const whole = withPerson(reading, introduction, source);
  // The layout is made from `reading`, before the introduction was merged in, and gets the merged
  // details separately. `layout` and `unplaced` must stand after the spread, or its values would
  // replace them.
  return {
    ...withHeadsOfOwners(whole, sections, source),
    layout: layoutOf(
      sections.filter(({ heading }) => !heading || !WANTED_JOB.test(heading.text)),
      reading,
      whole.person.details,
    ),
    unplaced: [...whole.unplaced, ...source.unread],
  };
}

/** Gives the lines that introduce the person, wherever they stand. */
function readInto(reading: Reading, section: Section, hasWork: boolean, habits: Habits): Line[] {
  const { heading, lines: written, isOfRecords } = section;
  if (isOfRecords) {
    reading.roles.push(...entriesIn(written, OF_WORK, habits).entries);
    return [];
  }
  if (heading && WANTED_JOB.test(heading.text)) {
    // Only the first line is taken as the wanted job. With "Train Driver" and "Full time" below
    // the heading, the first joins the introduction and the second stays unplaced.
    reading.unplaced.push(...written.slice(1).map(passageOf));
    return written.slice(0, 1).map((line) => namedBy(heading, line));
  }
  // Two paragraphs may tell a whole career; a text about anything else has more where it is a letter.
  const story = heading || hasWork ? [] : letterIn(written, 2);
  const career = careerTold(story);
  const letter = career ? story : heading ? [] : letterIn(written);
  if (career) {
    const { entries, unplaced } = entriesIn(career, OF_WORK, habits);
    reading.roles.push(...entries);
    reading.summary.push(...unplaced);
  } else reading.summary.push(...letter.map(passageOf));
  // Lines are compared by identity: letterIn must give the very objects of `written`, or the
  // letter would be read a second time below.
  const lines = written.filter((line) => !letter.includes(line));
  // `undefined` is in the list for sections without a heading. These and the three vague kinds may
  // hide jobs; under "skills" or "education" nobody looks for them.
  const hasOtherKind = !["contact", "summary", "other", undefined].includes(heading?.kind);
  const own = hasWork || hasOtherKind ? lines : withoutWork(reading, lines, habits);
  if (!heading || heading.kind === "contact")
    return withoutLists(own, (other, some) => readSection(reading, { heading: other, lines: [...some] }, habits));
  // The summary does not go through readSection, since its personal lines have to come back as
  // part of the introduction.
  if (heading.kind === "summary") return readSummary(reading, own);
  readSection(reading, { ...section, heading, lines: own }, habits);
  return [];
}

/** "About" heads the contact details as often as a summary: these introduce the person. */
function readSummary(reading: Reading, lines: readonly Line[]): Line[] {
  // Where the whole section is statements, they become details at once and skip introductionIn;
  // withPerson puts them behind all other details.
  if (areStatements(lines)) {
    reading.person.details.push(...lines.flatMap(detailsIn));
    return [];
  }
  const form = formRowsIn(lines);
  // A label for the wanted job does not make a line personal, so such a line stays in the summary
  // unless another test claims it.
  const isPersonal = (line: Line) => personalIn(line).some(({ label }) => !WANTED_JOB.test(label));
  const isStated = (line: Line) => wordsOf(line).length < LONGEST_DETAIL && tellsOfPerson(wordsOf(line));
  const isDetail = (line: Line) => form.has(line) || isDetails(line) || isPersonal(line) || isStated(line);
  const told = lines.filter((line) => !isDetail(line));
  // The grid is sought after the details are taken out. Each line thus ends in one place: details
  // go back to the caller, the grid to the skills, the rest to the summary.
  const grid = gridBelow(told);
  // A row of three cells gives three skills, which share one `from` array: changing it for one
  // changes it for all.
  const skillIn = ({ cells, from }: Line) => cells.map(({ text }) => ({ text, level: "", group: "", from }));
  reading.skills.push(...grid.flatMap(skillIn));
  reading.summary.push(...told.filter((line) => !grid.includes(line)).map(passageOf));
  return lines.filter(isDetail);
}

/**
 * Joins what the introduction, the letterhead and the sections say of the person. The introduction
 * goes first, so its name, place and wording win; the letterhead adds only a place and details.
 */
function withPerson(reading: Reading, introduction: readonly Line[], source: Source): Reading {
  const { person, summary, unplaced, furniture } = introductionIn(introduction);
  const printed = introductionIn(source.letterhead).person;
  // `slice(0, at)` holds the letterhead's earlier details, so a phone number that it repeats is
  // kept once: the second, at index 1, meets the first. Only texts are compared, not kinds or
  // labels.
  const isNew = ({ text }: Passage, at: number) =>
    [...person.details, ...printed.details.slice(0, at)].every((known) => known.text !== text);
  const details = [...person.details, ...printed.details.filter(isNew), ...reading.person.details];
  const email = details.find(({ kind }) => kind === "email");
  // If a role is titled "Train Driver" and so is the supposed name, the name is a job. Empty
  // titles are skipped because every text starts with "".
  const isJob = reading.roles.some(({ title }) => title && person.name?.text.startsWith(title));
  // The address is asked only where the name is missing or is a job. If it yields nothing, the
  // name stays as it was read.
  const addressed = email && (!person.name || isJob) ? nameByAddress(source.lines.map(passageOf), email.text) : null;
  const named = {
    name: addressed ?? person.name,
    // A trade that no list knows, set large above a column, looks like its owner's name.
    headline: person.headline ?? (addressed ? person.name : null),
    place: person.place ?? printed.place,
    details,
  };
  const introduced = withCallingAndHome(named, unplaced, reading.roles);
  return {
    ...reading,
    person: introduced.person,
    summary: [...summary, ...reading.summary],
    unplaced: [...introduced.unplaced, ...reading.unplaced],
    furniture: [...reading.furniture, ...furniture, ...introduced.titles],
  };
}

/** Documents print a head in its owner's own words and order. */
function withHeadsOfOwners(reading: Reading, sections: readonly Section[], source: Source): Reading {
  const [lines, isFull] = [sections.flatMap((section) => section.lines), fullLinesIn(source.lines)];
  // In a plain text the skills of the next column stand on the same lines.
  const mayTellWork = ({ heading }: Section) => !heading || ["experience", "other"].includes(heading.kind);
  // Heads of jobs are sought in these lines alone, those of schools and other entries in the lines
  // of all sections.
  const ofWork = sections.filter(mayTellWork).flatMap((section) => section.lines);
  const asSet = (entries: readonly Entry[]) => withHeadsAsSet(entries, lines, isFull);
  return {
    ...reading,
    roles: withHeadsWritten(withOneQuestion(reading.roles, reading.person.headline !== null), ofWork, isFull),
    education: asSet(reading.education.map(withoutQuestion)),
    sections: reading.sections.map((section) => ({ ...section, entries: asSet(section.entries) })),
  };
}

/** "Desired employment" above "Train Driver" */
const namedBy = ({ text, from }: Heading, line: Line): Line => ({
  ...line,
  cells: line.cells
    .slice(0, 1)
    .flatMap((cell) => [{ ...withText(cell, text), x: 0, end: 0 }, withText(cell, wordsOf(line))]),
  from: [...from, ...line.from],
});

/**
 * Gives a copy without the doubts about title and organisation; doubts of another kind stay.
 */
const withoutQuestion = (entry: Entry): Entry => ({
  ...entry,
  doubts: entry.doubts.filter((doubt) => doubt !== "title" && doubt !== "organisation"),
});

/** A head that lacks a name reads well as it stands. Of today's job a reader wants to know more, unless a headline says it. */
function withOneQuestion(roles: readonly Entry[], isTold: boolean): Entry[] {
  // The first open-ended role in reading order counts as today's. Of two such jobs, the second
  // loses its questions like any past one.
  const today = roles.find(({ title, period }) => period?.end.present && !TIME_OFF.test(title));
  // Without a headline today's job keeps its doubts; with one, only if its title is a known job
  // title.
  const isAsked = (role: Entry) => role === today && (!isTold || isJobTitle(role.title));
  return roles.map((role) => (isAsked(role) ? role : withoutQuestion(role)));
}

/** The name alone: telling people apart takes no more, and reading everything takes several times as long. */
export function nameIn(text: string): string {
  // Neither the letterhead nor the email address is consulted, so this can give "" where
  // readResume still finds a name.
  const sections = sectionsOf(sourceOf(text).lines).filter(({ heading }) => !heading || heading.kind === "contact");
  return introductionIn(sections.flatMap(({ lines }) => lines)).person.name?.text ?? "";
}
