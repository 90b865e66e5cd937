// One reader for each kind of section.

import { skillOf } from "../../trades/skills/vocabulary";
import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { entriesIn, type Habits } from "../entries/entries";
import { OF_STUDY, OF_WORK } from "../entries/names";
import { type Line, passageOf, wordsOf } from "../lines/line";
import { isLabel, isLicence } from "../person/details";
import type { Passage, Reading, SectionKind } from "../reading";
import { itemsIn, skillsListedIn } from "../skills/listed";
import { skillsUnder } from "../skills/under-roles";
import { areStudies, isNoJob, withDegree } from "../studies";
import { languagesIn } from "../words/languages";
import { isEmployer } from "../words/organisations";
import { readAsides } from "./asides";
import { certificatesIn, namesCertificate } from "./certificates";
import { readFurther, readOther } from "./further";
import { groupsOfPoints } from "./groups-of-points";
import { isAboutLanguages, languageAmongSkills, languagesListedIn, tellsLevelFirst } from "./languages";
import { type Headed, keep, type Part } from "./part";
import { readReferences } from "./references";
import { rowOf, tableRowOf } from "./rows-told";
import { studiesIn } from "./studies";
import { isToldInSentences } from "./told";
import { doubtedAsWork } from "./unheaded-work";

/**
 * The Record type demands a reader for each kind, so a new kind won't compile without one.
 */
const READERS: Record<SectionKind, (part: Part) => void> = {
  contact: keepLines,
  summary: keepLines,
  experience: readWork,
  education: readStudies,
  skills: readSkills,
  languages: readLanguages,
  certificates: readCertificates,
  projects: readFurther,
  volunteering: readFurther,
  awards: readAwards,
  publications: keepLines,
  interests: readInterests,
  references: readReferences,
  other: readOther,
};

/**
 * No reader returns anything: each adds what it finds to the one reading that the sections share,
 * so results stand in the order of the calls.
 */
export function readSection(reading: Reading, section: Headed, habits: Habits): void {
  // Hands lines on through the same table, without isGuessed. The heading needs another kind than
  // the caller's own, or the same lines come straight back to it.
  const readAs: Part["readAs"] = (heading, lines) => readSection(reading, { heading, lines: [...lines] }, habits);
  READERS[section.heading.kind]({ ...section, reading, habits, readAs });
}

function keepLines(part: Part): void {
  keep(
    part,
    part.lines.map((line) => (line.cells.length > 2 ? tableRowOf(line) : passageOf(line))),
  );
}

function readWork(part: Part): void {
  const { reading, heading, lines, habits, isGuessed } = part;
  if (isToldInSentences(lines)) {
    keep(part, lines.map(passageOf));
    return;
  }
  // "Experience by area", and the jobs themselves under a heading of their own
  const hasHistory = reading.headings.some((other) => other !== heading && other.kind === "experience");
  const areas = hasHistory ? groupsOfPoints(lines) : undefined;
  // A single title with a job, an employer or a date sends the whole section on to be read as
  // entries. Without groups the test is undefined and falls through as well.
  if (areas?.every(({ title }) => !isJobTitle(title) && !isEmployer(title) && !datesIn(title).length)) {
    // Set on the heading itself, not on a copy: a later work section that meets this same object
    // in reading.headings no longer takes it for a history of jobs.
    heading.kind = "other";
    keep(part, [], areas);
    return;
  }
  const { unplaced, entries } = entriesIn(lines, OF_WORK, habits);
  const roles = entries.filter((entry) => !isNoJob(entry));
  reading.roles.push(...(isGuessed ? roles.map(doubtedAsWork) : roles));
  // The reverse of the filter for roles, so each entry lands in exactly one of the two lists.
  // Skills are then drawn from all entries, studies too.
  reading.education.push(...entries.filter(isNoJob).map(withDegree));
  reading.skills.push(...entries.flatMap(skillsUnder));
  reading.unplaced.push(...unplaced);
}

function readStudies(part: Part): void {
  const { reading, lines, habits } = part;
  const spoken = lines.filter((line) => !line.mark && tellsLevelFirst(line) && !datesIn(wordsOf(line)).length);
  const own = lines.filter((line) => !spoken.includes(line));
  const { unplaced, studies, certificates } = studiesIn(own, habits);
  // Nothing has been stored so far, so all lines are kept, the spoken ones too. The unplaced ones
  // are not added, as they came from the same lines.
  if (!studies.length && !certificates.length) {
    keep(part, lines.map(rowOf));
    return;
  }
  reading.education.push(...studies);
  // What is no course of study that we know stands among them all the same.
  reading.certificates.push(...certificates, ...unplaced);
  keep(part, withoutLanguages(reading, spoken));
}

/** Gives what names none. */
function withoutLanguages(reading: Reading, lines: readonly Line[]): Passage[] {
  const { languages, others } = languagesListedIn(lines);
  reading.languages.push(...languages);
  return others;
}

function readSkills(part: Part): void {
  const { reading, heading, lines } = part;
  const groups = groupsOfPoints(lines);
  if (groups) {
    keep(part, [], groups);
    return;
  }
  const rows = readAsides(part, ["volunteering", "interests", "certificates", "references"]);
  // "Russian (school), some English, Excel" lists both.
  const isOfLanguages = (line: Line) => isAboutLanguages(line) && !itemsIn(wordsOf(line)).some(skillOf);
  // A line that mixes languages and skills stays here, and the loop below sorts its items one by
  // one.
  const own = rows.filter((line) => !isOfLanguages(line));
  const { skills, labels, sentences } = skillsListedIn(own);
  for (const skill of skills) {
    const language = languageAmongSkills(skill);
    if (language) reading.languages.push(language);
    else reading.skills.push(skill);
  }
  reading.headings.push(...labels.map((label) => ({ ...label, kind: heading.kind })));
  keep(part, [...sentences, ...withoutLanguages(reading, rows.filter(isOfLanguages))]);
}

/**
 * Only if each line has a comma and none names a language do the skills get the section; one line
 * such as "Fluent" keeps all of it here. The heading is copied, so the original keeps its kind.
 */
function readLanguages(part: Part): void {
  const { reading, heading, lines, readAs } = part;
  // "Languages: Python, Java"
  if (lines.some((line) => languagesIn(wordsOf(line)).length > 0 || !wordsOf(line).includes(",")))
    keep(part, withoutLanguages(reading, lines));
  else readAs({ ...heading, kind: "skills" }, lines);
}

function readCertificates(part: Part): void {
  const { reading, heading, lines, habits, readAs } = part;
  // "Training" may head what others call education.
  if (!namesCertificate(heading.text) && areStudies(entriesIn(lines, OF_STUDY, habits).entries)) {
    // Must come before readAs: with the kind still "certificates", the same lines would lead back
    // to this reader without end.
    heading.kind = "education";
    readAs(heading, lines);
    return;
  }
  // Under "Licences" a driving licence is no detail among others.
  reading.certificates.push(...certificatesIn(readAsides(part, ["certificates", "skills", "languages"], isLicence)));
}

function readAwards(part: Part): void {
  const passages = withYearsBehind(part.lines.map(passageOf));
  const isCertificate = ({ text }: Passage) => namesCertificate(part.heading.text) && namesCertificate(text);
  part.reading.certificates.push(...passages.filter(isCertificate));
  keep(
    part,
    passages.filter((passage) => !isCertificate(passage)),
  );
}

/** "Young Baker of the Year" above "2019 (with a rye loaf)": a year alone names no prize. */
function withYearsBehind(prizes: readonly Passage[]): Passage[] {
  // Behind a date at the very start only one bracketed remark may follow: "2019 (with a rye loaf)"
  // passes, "2019 Young Baker" does not.
  const isYear = ({ text }: Passage) => {
    const [date] = datesIn(text);
    return date?.at === 0 && /^(?: ?\([^()]+\))?$/.test(text.slice(date.end));
  };
  // A list that begins with a year has its years above the prizes; joined backwards, each would
  // end up with the prize before its own.
  if (prizes.slice(0, 1).some(isYear)) return [...prizes];
  const whole: Passage[] = [];
  for (const prize of prizes) {
    // "Prize", "2019", "2020" become "Prize 2019" and "2020": what already has a date takes no
    // second one.
    const above = whole.at(-1);
    if (above && isYear(prize) && !datesIn(above.text).length)
      whole.splice(-1, 1, { text: `${above.text} ${prize.text}`, from: [...above.from, ...prize.from] });
    else whole.push(prize);
  }
  return whole;
}

function readInterests(part: Part): void {
  const { reading, lines } = part;
  // "Full clean driving licence. References on request." below the hobbies is none of them.
  const isAside = (line: Line) => isLabel(wordsOf(line).split(/\.(?: |$)/)[0] ?? "");
  reading.person.details.push(
    ...lines.filter(isAside).map((line) => ({ kind: "other" as const, label: "", ...passageOf(line) })),
  );
  const own = lines.filter((line) => !isAside(line));
  // Side by side they are one list, however many rows it takes.
  const areTags = own.some(({ cells }) => cells.length > 2);
  // One row of more than two cells makes a single passage of the whole list: a row of three and a
  // row of one give four texts joined by commas. Otherwise each line stays a passage.
  const texts = own.flatMap(({ cells }) => cells.map(({ text }) => text));
  keep(part, areTags ? [{ text: texts.join(", "), from: own.flatMap(({ from }) => from) }] : own.map(passageOf));
}
