// A course of study is read like a role, but its degree and its subject may stand apart.
import { isJobTitle } from "../trades/titles";
import { couldBeTown, isPlace, splitPlace } from "./place";
import type { Entry, Passage } from "./reading";
import { isDegree, isEmployer, isSchool } from "./words/organisations";

/** A degree that does not say in what. */
const BARE_DEGREE =
  /^(?:(?:bachelor|master|doctor|associate)(?:['’]?s)?(?: degree| of (?:applied )?(?:science|arts|engineering|philosophy))?|diploma?|[BM]\.? ?(?:Sc?|A|Eng)\.?|Ph\.? ?D\.?)$/i;
const SUBJECT = /^\p{Lu}[\p{L}&-]+(?: [\p{L}&-]+){0,3}$/u;
const REMARK =
  /hono|laude|distinction|merit|class\b|dean|course|thesis|project|arbeit\b|scholar|time|zeit|auszeichnung|stipend/i;
/** Further down an entry tells what was done there. */
const FIRST_LINES = 2;

const MOST_WORDS = 8;
/** "High School Diploma, expected graduation: May 2020" */
const GRADUATION = /,? (?=\(?(?:expected|anticipated|voraussichtlich)\b)/i;

/** "High School Diploma", "Level 3 Certificate"; "Received the diploma" is something that happened. */
const BEGINS_WITH_DEGREE = /^(?!\S+ed )(?:[\p{Lu}\d]\S* ){0,2}\S/u;

/** It is named after the school, but is none. */
const SCHOOL_DIPLOMA = /^(?:high|secondary) school (?=diploma|certificate|degree)/i;

export function namesDegree(written: string): boolean {
  const text = written.replace(SCHOOL_DIPLOMA, "");
  const words = text.split(GRADUATION)[0]?.split(" ") ?? [];
  return (
    words.length <= MOST_WORDS &&
    BEGINS_WITH_DEGREE.test(text) &&
    isDegree(words.slice(0, 3).join(" ")) &&
    !REMARK.test(text) &&
    !isEmployer(text)
  );
}

const isSubject = (text: string) =>
  SUBJECT.test(text) && !REMARK.test(text) && !isDegree(text) && !isEmployer(text) && !isPlace(text);

/** What is learned, where the rows of the other entries begin with their school: "Apprenticeship as a joiner". */
const COURSE = /^(?:apprenticeship|ausbildung|lehre|studium|umschulung|weiterbildung)\b(?!s)/i;
/** What it ended with says less: "Abschluss: Staatsexamen". */
const TRADE = /^(?:apprenticeship as|ausbildung zu|lehre als|umschulung zu)/i;

/** Among jobs, an entry that is a course of study; it may have been read the wrong way round. */
export function studyIn(entry: Entry): Entry | null {
  const { title, organisation } = entry;
  if (isDegree(title) && (isSchool(organisation) || COURSE.test(title))) return entry;
  return isSchool(title) && isDegree(organisation) ? { ...entry, title: organisation, organisation: title } : null;
}

/** "Studium Germanistik (abgebrochen)": nobody is employed there, whatever heading it stands under. */
const AT_UNIVERSITY = /^(?:\p{L}*studium(?!\p{L})|(?:university|college) stud(?:y|ies)(?!\p{L})|stud(?:ied|ying) )/iu;
const isUniversity = ({ title, organisation }: Entry) => AT_UNIVERSITY.test(title || organisation);

/** "Mittlere Reife, Realschule Leer" is none either; whoever learns a trade may be. */
const isSchooling = ({ title, organisation }: Entry) =>
  namesDegree(title) && !COURSE.test(title) && (!organisation || isSchool(organisation));

export const isNoJob = (entry: Entry) => !isJobTitle(entry.title) && (isUniversity(entry) || isSchooling(entry));

/** "Ausbildung Vermessungstechniker"; not "Ausbildung der Lehrlinge", which is somebody's work. */
const isTrade = (note: string) =>
  /^\S+ (?:as an? |zu[rm] |als )?\p{Lu}/u.test(note) && COURSE.test(note) && isJobTitle(note);

/** Among jobs, an entry whose names are those of a degree and a school, or of a course, whichever way it was read. */
export function isOfStudy(entry: Entry): boolean {
  const { title, organisation, notes } = entry;
  const names = [title, organisation, ...notes];
  if (studyIn(entry) || [title, organisation].some((name) => COURSE.test(name)) || notes.some(isTrade)) return true;
  if (isDegree(title) && !isJobTitle(title)) return true;
  return (isDegree(title) || !isJobTitle(title)) && names.some(isDegree) && names.some(isSchool);
}

function withCourseFirst(study: Entry): Entry {
  const { title, organisation, notes } = study;
  const trade = notes.find((note) => TRADE.test(note));
  if (trade && !COURSE.test(title))
    return { ...study, title: trade, notes: [title, ...notes.filter((note) => note !== trade)].filter(Boolean) };
  if (!COURSE.test(organisation) || isSchool(organisation) || COURSE.test(title)) return study;
  const [school = "", ...others] = notes.length ? [...notes, title] : [title];
  return { ...study, title: organisation, organisation: school, notes: others.filter(Boolean) };
}

/** "Meisterschule (Teilzeit)" says what kind of school it was; its name, or who examined, stands elsewhere. */
const KIND_OF_SCHOOL = /^(?:\p{L}*schule|gymnasium|(?:high|secondary|night) school)?(?: \([^)]*\))?$/iu;

/** "Diploma, Systems and Security" above "Okapi College": no school stands behind the comma. An apprentice's firm may. */
function withSubjectWhole(study: Entry): Entry {
  const { title, organisation, place, lines } = study;
  const below = lines[0]?.text ?? "";
  const isNamedBelow = isSchool(below) && !isDegree(below) && below.length < LONGEST_SCHOOL;
  if (!isNamedBelow || !isDegree(title) || COURSE.test(title) || !organisation || isSchool(organisation)) return study;
  return { ...study, title: [title, organisation, place].filter(Boolean).join(", "), organisation: "", place: "" };
}

function withSchool(study: Entry): Entry {
  if (!KIND_OF_SCHOOL.test(study.organisation)) return study;
  const below = study.lines.slice(0, 1);
  const isName = ({ text }: Passage) =>
    /^\p{Lu}/u.test(text) &&
    text.length < LONGEST_SCHOOL &&
    (isEmployer(text) || CHAMBER.test(text)) &&
    !isDegree(text);
  const found = [...study.notes.map((text): Passage => ({ text, from: [] })), ...below].find(isName);
  if (!found) return study;
  const [organisation, place] = splitPlace(found.text);
  return {
    ...study,
    organisation,
    place: study.place || place,
    notes: [study.organisation, ...study.notes.filter((note) => note !== found.text)].filter(Boolean),
    lines: study.lines.filter((line) => line !== found),
    from: [...study.from, ...found.from],
  };
}

const LONGEST_SCHOOL = 80;
/** It examines craftsmen, and teaches some of them. */
const CHAMBER = /kammer(?!\p{L})/iu;
/** "Allgemeine Hochschulreife (Note: 2,1)" */
const GRADE = / \((?:(?:gesamt|abschluss)?note|grade|gpa|average|เกรดเฉลี่ย)[ :][^)]*\)$/i;

/** Told by their endings, since no list has them all. */
const FIELD_OF_STUDY =
  /^(?:\p{L}+ ){0,3}(?:history|law|arts?|\p{L}{3,}(?:ing|ics|logy|istry|ature|ment|logie|wesen|kunde|technik|wissenschaft(?:en)?))$/iu;

/** "History", and "M.A., London" below it: no school is named. */
function withSubject(study: Entry): Entry {
  const { title, organisation } = study;
  const isField = BARE_DEGREE.test(title) && FIELD_OF_STUDY.test(organisation) && isSubject(organisation);
  if (!isField) return study;
  return { ...study, title: `${title}, ${organisation}`, organisation: "" };
}

/** "3 days", "distance learning", "Gesellenbrief", "Physics": nobody teaches under such a name. */
const isNoSchool = (name: string) =>
  !isEmployer(name) &&
  (/^(?:\p{Ll}+(?: |$)|\d)/u.test(name) || isDegree(name) || isJobTitle(name) || FIELD_OF_STUDY.test(name));

/** What stood behind the name of a course belongs to it where it is no school. */
function withNameWhole(study: Entry): Entry {
  const { title, organisation, place } = study;
  if (!title || !organisation || !isNoSchool(organisation)) return study;
  return { ...study, title: [title, organisation, place].filter(Boolean).join(", "), organisation: "", place: "" };
}

/** "Okapi Academy, Wisbech: 6 GCSEs": the town of the school stands before the colon. */
function withTownApart(study: Entry): Entry {
  const [, town = "", degree = ""] = /^(\p{Lu}[^:,\d]{2,30}): (.+)$/u.exec(study.title) ?? [];
  const isTown = study.organisation !== "" && !study.place && couldBeTown(town) && !isDegree(town) && isDegree(degree);
  return isTown ? { ...study, title: degree, place: town } : study;
}

function withGradeApart(study: Entry): Entry {
  const [grade] = GRADE.exec(study.title) ?? [];
  if (!grade) return study;
  return { ...study, title: study.title.slice(0, -grade.length), notes: [...study.notes, grade.slice(2, -1)] };
}

/** "CompTIA A+, 2021" among schools with their courses: what is no school was learnt. */
const withNameAsTitle = (study: Entry): Entry =>
  study.title || !study.organisation || isSchool(study.organisation) || isEmployer(study.organisation)
    ? study
    : { ...study, title: study.organisation, organisation: "" };

/** The entry under the name of its degree, with the subject where that stands beside it. */
export function withDegree(entry: Entry): Entry {
  const study = withGradeApart(
    withNameWhole(withSchool(withSubjectWhole(withSubject(withCourseFirst(withTownApart(withNameAsTitle(entry))))))),
  );
  const notes = study.notes.map((text): Passage => ({ text, from: [] }));
  const nearby = [...notes, ...study.lines.slice(0, FIRST_LINES)];
  const degree =
    isDegree(study.title) || TRADE.test(study.title) ? undefined : nearby.find(({ text }) => namesDegree(text));
  const name = degree?.text.split(GRADUATION)[0] ?? study.title;
  const subject = BARE_DEGREE.test(name) ? (degree ? nearby : notes).find(({ text }) => isSubject(text)) : undefined;
  if (!degree && !subject) return study;
  const isLeft = (passage: Passage) => passage !== degree && passage !== subject;
  return {
    ...study,
    title: subject ? `${name}, ${subject.text}` : name,
    notes: [...(degree && study.title ? [study.title] : []), ...notes.filter(isLeft).map(({ text }) => text)],
    lines: study.lines.filter(isLeft),
    from: [...study.from, ...(degree?.from ?? []), ...(subject?.from ?? [])],
  };
}

export const areStudies = (entries: readonly Entry[]) => entries.length > 0 && entries.every(studyIn);
