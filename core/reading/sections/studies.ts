// A section of qualifications holds courses of study, and often trainings and certificates that fill a line each.
import { anyOf } from "../../text/plain";
import { datesIn } from "../dates";
import { entriesIn, type Habits } from "../entries/entries";
import { OF_STUDY } from "../entries/names";
import { IN_BRACKETS } from "../entries/pieces";
import { SAME_EDGE } from "../lines/full-lines";
import { type Line, leftOf, lookOf, passageOf, wordsOf } from "../lines/line";
import { wordsFor } from "../patterns/patterns";
import { isPlace, splitPlace } from "../place";
import type { Entry, Passage } from "../reading";
import { namesDegree, withDegree } from "../studies";
import { isDegree, isSchool } from "../words/organisations";
import { namesCertificate } from "./certificates";
import { kindOfHeading } from "./heading-words";

interface Studies {
  studies: Entry[];
  certificates: Passage[];
  unplaced: Passage[];
}

/** What names a degree or a school is a course of study, wherever its year stands: "BA History, Leeds University 2012, grade 2.9". */
export function studiesIn(written: readonly Line[], habits: Habits): Studies {
  const { studies, certificates, unplaced } = studiesAndPapersIn(written, habits);
  const isStudy = ({ text }: Passage) => (isDegree(text) || isSchool(text)) && !namesCertificate(text);
  const placeOf = ({ from }: Entry) => Math.min(...from);
  const isOther = (passage: Passage) => !isStudy(passage);
  const named = [...certificates, ...unplaced].filter(isStudy).map(studyNamed);
  return {
    studies: named.length ? [...studies, ...named].sort((one, other) => placeOf(one) - placeOf(other)) : studies,
    certificates: certificates.filter(isOther),
    unplaced: unplaced.filter(isOther),
  };
}

function studiesAndPapersIn(written: readonly Line[], habits: Habits): Studies {
  if (areOneALine(written)) return withDegreesNamed(listedIn(written, habits));
  const alone = setAlone(written);
  const lines = written.filter((line) => !alone.includes(line));
  const listed = listedIn(alone, habits);
  const { unplaced, entries } = entriesIn(lines, OF_STUDY, habits);
  const found: Studies = {
    studies: unplaced.filter(isDegreeAlone).map(studyNamed),
    certificates: [],
    unplaced: unplaced.filter((passage) => !isDegreeAlone(passage)),
  };
  const headIn = ({ from }: Entry) => wordsOf(lines.find((line) => line.from.includes(from[0] ?? -1)) ?? { cells: [] });
  const isNamedAlone = ({ title, organisation, period }: Entry) => Boolean(title && !organisation && period);
  // "Food Safety, 2019" above "• Enhanced DBS": in a list with a line for each, one without a year is another item.
  const isList = entries.filter((study) => isNamedAlone(study) && !study.lines.length).length > 1;
  for (const study of entries.map(withDegree)) {
    const isWhole = study.title && study.period;
    const further =
      isList && isNamedAlone(study)
        ? [...study.lines]
        : isWhole
          ? study.lines.filter(
              ({ text }) =>
                isWholeQualification(text) || listsCourses(text) || (endsInYear(headIn(study)) && isCourseOfYear(text)),
            )
          : [];
    const inRow = besideDates(study, lines);
    further.splice(0, further.length, ...further.filter((line) => !inRow.has(line.from[0] ?? -1)));
    const left = study.lines.filter((line) => !further.includes(line));
    const doubts = left.length ? study.doubts : study.doubts.filter((doubt) => doubt !== "lines");
    const here = isBelowSchool(study, lines) ? further.filter(isWithoutSchool) : [];
    further.splice(0, further.length, ...further.filter((line) => !here.includes(line)));
    const notes = [...study.notes, ...here.map(({ text }) => text)];
    found.studies.push({
      ...study,
      notes,
      lines: left,
      doubts,
      from: [...study.from, ...here.flatMap(({ from }) => from)],
    });
    const own = lines.filter(({ from }) => further.some((line) => line.from[0] === from[0]));
    const { studies, certificates } = listedIn(own, habits);
    found.studies.push(...studies);
    found.certificates.push(...certificates);
  }
  found.studies.push(...listed.studies);
  found.certificates.push(...listed.certificates);
  return found;
}

/** Where dates open the rows of a table, the lines below a course in its column tell of that course. */
function besideDates({ from }: Entry, lines: readonly Line[]): Set<number> {
  const dated = lines.find((line) => line.cells.length === 2 && from.includes(line.from[0] ?? -1));
  const [dates, text] = dated?.cells ?? [];
  const isRow = text !== undefined && text.size > 0 && isDateAlone(dates?.text ?? "");
  const isBelow = ({ cells: [cell, ...beside], mark }: Line) =>
    isRow && !mark && !beside.length && Math.abs((cell?.x ?? 0) - text.x) < SAME_EDGE;
  return new Set(lines.filter(isBelow).flatMap((line) => line.from));
}

/** "Valley College, 2023 – 2025" above "BTEC Engineering" and "A Level Geography": all of them were taken there. */
function isBelowSchool({ title, organisation, from }: Entry, lines: readonly Line[]): boolean {
  const head = lines.filter((line) => line.from.some((at) => from.includes(at))).map(wordsOf);
  const school = head.findIndex((text) => organisation !== "" && text.includes(organisation));
  return school >= 0 && school < head.findIndex((text) => text.includes(title));
}
const isWithoutSchool = ({ text }: Passage) => namesDegree(text) && !datesIn(text).length;

/** So much wider than between the lines of one course is the space above the next, in empty lines. */
const WIDER = 0.3;
const FEWEST_LINES = 3;

/** "ESOL Level 1, Stockport, 2024", set apart below a course with a line each for its name, school and dates. */
function setAlone(lines: readonly Line[]): Line[] {
  const closest = Math.min(...lines.slice(1).map(({ gap }) => gap));
  const blocks: Line[][] = [];
  for (const line of lines) {
    if (line.gap > closest + WIDER || !blocks.length) blocks.push([line]);
    else blocks.at(-1)?.push(line);
  }
  const isWhole = ({ cells: [cell, ...beside] }: Line) => {
    const date = datesIn(cell?.text ?? "").at(-1);
    return (
      !beside.length && (cell?.size ?? 0) > 0 && date !== undefined && date.at > 0 && date.end === cell?.text.length
    );
  };
  const isLong = blocks.some(({ length }) => length >= FEWEST_LINES);
  const look = (line: Line | undefined) => lookOf(line?.cells[0]);
  /** "**Diploma in Nursing**" above "Leeds, 2014 – 2016", and "**A levels, 2014**" further down */
  const isSetLikeHead = (line: Line) =>
    blocks.some(([head, below]) => below && look(head) === look(line) && look(below) !== look(line));
  return blocks.flatMap((block) =>
    block.length === 1 ? block.filter((line) => isWhole(line) && (isLong || isSetLikeHead(line))) : [],
  );
}

/** "Abitur": some give neither school nor year. */
const isDegreeAlone = ({ text }: Passage) => namesDegree(text);
const studyNamed = ({ text, from }: Passage): Entry => ({
  ...{ title: text, organisation: "", place: "", period: null, notes: [], lines: [] },
  ...{ doubts: ["period"], from },
});

/** "NVQ Level 2 Joinery" needs neither school nor year to be a course. */
const withDegreesNamed = (found: Studies): Studies =>
  found.studies.length
    ? found
    : {
        ...found,
        studies: found.certificates.filter(isDegreeAlone).map(studyNamed),
        certificates: found.certificates.filter((one) => !isDegreeAlone(one)),
      };

/** Each line as it would be read alone: a course with its school or year, or a certificate. */
function listedIn(lines: readonly Line[], habits: Habits): Studies {
  const found: Studies = { studies: [], certificates: [], unplaced: [] };
  for (const line of lines) {
    const [study, ...others] = entriesIn([{ ...line, mark: "" }], OF_STUDY, habits).entries.map(withDegree);
    const isStudy =
      study?.title &&
      !others.length &&
      (isSchool(study.organisation) || (study.period && (isDegree(study.title) || !line.mark)));
    if (isStudy) found.studies.push(study);
    else found.certificates.push(passageOf(line));
  }
  return found;
}

/** Or in brackets: "[ 09/2020 – 06/2021 ]" */
const isDateAlone = (text: string) => datesIn(text).some(({ at, end }) => end - at > text.length - 5);

/** All are set alike, mostly with a year behind, and none holds just the school, the dates or the grade of the one above. */
function areOneALine(lines: readonly Line[]): boolean {
  const [first] = lines;
  const isDated = (text: string) => datesIn(text).some(({ at }) => at > 0);
  const dated = lines.filter((line) => isDated(wordsOf(line)));
  const isPart = (text: string) =>
    isDateAlone(text) ||
    isPlace(text) ||
    /^\p{Ll}/u.test(text) ||
    isResult(text) ||
    (!isDated(text) && isSchool(text.replace(IN_BRACKETS, "")) && !isDegree(text));
  /** "• Okapi College, joinery apprenticeship, levels 1 – 3": behind a bullet of its own a school with what was learned there is whole. */
  const isWhole = (line: Line) => line.mark !== "" && splitPlace(wordsOf(line))[0].includes(", ");
  const areCourses =
    dated.length < lines.length && lines.length > 1 && lines.every((line) => isWholeCourse(wordsOf(line)));
  const areAllDated = (first?.cells[0]?.size ?? 0) > 0 && lines.length > 1 && dated.length === lines.length;
  // "First aid", "Forklift licence", "Joinery (Okapi College)": without a year none is the head of the next.
  const areUndated = !dated.some((line) => datesIn(wordsOf(line)).some(({ at }) => !isHeldUntil(wordsOf(line), at)));
  return (
    (lines.length > 2 || areCourses || areAllDated) &&
    (first?.mark !== "" || dated.length >= lines.length / 2 || areUndated) &&
    lines.every(
      (line) =>
        line.mark === first?.mark &&
        line.cells.length === 1 &&
        lookOf(line.cells[0]) === lookOf(first.cells[0]) &&
        Math.abs(leftOf(line) - leftOf(first)) < SAME_EDGE &&
        (areCourses || isWhole(line) || !isPart(wordsOf(line))),
    )
  );
}

const BEFORE_DATES = new RegExp(`(?<!\\p{L})(?:${anyOf(wordsFor("beforeDatesInSentence"))}) $`, "iu");
/** "Site safety card, expires 08/2028" */
const isHeldUntil = (text: string, at: number) => BEFORE_DATES.test(text.slice(0, at));

const OF_UNIVERSITY = /^(?:faculty|department|dept|fakultät|fachbereich|คณะ|ภาควิชา)(?!\p{Ll})/iu;

/** "School Diploma, Leeds, 2006", "Joinery, Okapi College (not completed)": neither is the school of the other. */
function isWholeCourse(text: string): boolean {
  if (isWholeQualification(text) && !isSchool(text)) return true;
  if (OF_UNIVERSITY.test(text)) return false;
  const [course = "", ...others] = text.replace(IN_BRACKETS, "").split(", ");
  const school = others.filter((other) => !isDateAlone(other)).join(", ");
  return isDegree(course) ? school !== "" : !isSchool(course) && isSchool(school);
}

/** "First Aid Certificate (current)", "A levels, Valley High School, 2012": no part of the degree above. */
const isWholeQualification = (text: string) =>
  !isResult(text) &&
  // One word below a dated course is how it ended.
  text.includes(" ") &&
  (namesDegree(text) || (isDegree(text) && isSchool(text)));

const endsInYear = (text: string) => {
  const date = datesIn(text).at(-1);
  return date !== undefined && date.at > 0 && date.end === text.replace(/\.$/, "").length && !date.isRange;
};
/** "Pattern cutting by computer, 2018" below "NVQ Level 2 Tailoring, 2004" */
const isCourseOfYear = (text: string) => endsInYear(text) && /^[\p{Lu}\p{Lo}]/u.test(text) && !isResult(text);

/** "Short courses: lone working, first aid" */
const listsCourses = (text: string) => {
  const [, label = ""] = /^(\p{L}[^:,]{3,30}): \S/u.exec(text) ?? [];
  return label !== "" && kindOfHeading(label) === "certificates" && !OF_DEGREE.test(label);
};
/** "Relevant courses: Genetics" */
const OF_DEGREE = new RegExp(`^(?:(?:relevant|selected|key|core|main)e? )?(?:${anyOf(wordsFor("courses"))})$`, "i");

const GRADED = new RegExp(`[:,] (?:(?:${anyOf(wordsFor("grades"))})(?!\\p{L})|\\d[,.]\\d)`, "iu");
/** "Lehrabschlussprüfung mit gutem Erfolg", "Final exam passed" */
const PASSED =
  /^(?:\p{L}+ )?(?:\p{L}*prüfung|examen|exam(?:ination)?s?) (?:mit|with|bestanden|passed)(?: \p{L}+){0,3}$/iu;
/** "Gesellenprüfung: befriedigend", "Examen, Note 2,0": how the course above ended. */
const isResult = (text: string) => GRADED.test(text) || /: \p{Ll}+(?: \p{Ll}+)?$/u.test(text) || PASSED.test(text);
