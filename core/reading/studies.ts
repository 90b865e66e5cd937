// A course of study is read like a role, but its degree and its subject may stand apart.
import { isPlace } from "./place";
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

function namesDegree(text: string): boolean {
  const words = text.split(GRADUATION)[0]?.split(" ") ?? [];
  return words.length <= MOST_WORDS && isDegree(words[0] ?? "") && !REMARK.test(text) && !isEmployer(text);
}

const isSubject = (text: string) =>
  SUBJECT.test(text) && !REMARK.test(text) && !isDegree(text) && !isEmployer(text) && !isPlace(text);

/** What is learned, where the rows of the other entries begin with their school: "Apprenticeship as a joiner". */
const COURSE = /^(?:apprenticeship|ausbildung|lehre|studium|umschulung)\b(?!s)/i;

function withCourseFirst(study: Entry): Entry {
  const { title, organisation, notes } = study;
  if (!COURSE.test(organisation) || isSchool(organisation) || COURSE.test(title)) return study;
  const [school = "", ...others] = notes;
  return { ...study, title: organisation, organisation: school, notes: [title, ...others].filter(Boolean) };
}

/** The entry under the name of its degree, with the subject where that stands beside it. */
export function withDegree(entry: Entry): Entry {
  const study = withCourseFirst(entry);
  const notes = study.notes.map((text): Passage => ({ text, from: [] }));
  const nearby = [...notes, ...study.lines.slice(0, FIRST_LINES)];
  const degree = isDegree(study.title) ? undefined : nearby.find(({ text }) => namesDegree(text));
  const name = degree?.text.split(GRADUATION)[0] ?? study.title;
  const subject = BARE_DEGREE.test(name) ? (degree ? nearby : notes).find(({ text }) => isSubject(text)) : undefined;
  if (!degree && !subject) return study;
  const isLeft = (passage: Passage) => passage !== degree && passage !== subject;
  return {
    ...study,
    title: subject ? `${name}, ${subject.text}` : name,
    notes: [...(degree && study.title ? [study.title] : []), ...notes.filter(isLeft).map(({ text }) => text)],
    lines: study.lines.filter(isLeft),
    doubts: study.doubts.filter((doubt) => doubt !== "title"),
    from: [...study.from, ...(degree?.from ?? []), ...(subject?.from ?? [])],
  };
}
