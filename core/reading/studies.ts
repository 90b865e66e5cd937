// A course of study is read like a role, but its degree and its subject may stand apart.
import { isPlace } from "./place";
import type { Entry, Passage } from "./reading";
import { isDegree, isEmployer } from "./words/organisations";

/** A degree that does not say in what. */
const BARE_DEGREE =
  /^(?:(?:bachelor|master|doctor|associate)(?:['’]?s)?(?: degree| of (?:applied )?(?:science|arts|engineering|philosophy))?|diploma?|[BM]\.? ?(?:Sc?|A|Eng)\.?|Ph\.? ?D\.?)$/i;
const SUBJECT = /^\p{Lu}[\p{L}&-]+(?: [\p{L}&-]+){0,3}$/u;
const NO_SUBJECT = /hono|laude|distinction|merit|class\b|dean|course|thesis|scholar|time|zeit|auszeichnung|stipend/i;
/** Further down an entry tells what was done there. */
const FIRST_LINES = 2;

const isSubject = (text: string) =>
  SUBJECT.test(text) && !NO_SUBJECT.test(text) && !isDegree(text) && !isEmployer(text) && !isPlace(text);

/** The entry under the name of its degree, with the subject where that stands beside it. */
export function withDegree(study: Entry): Entry {
  const notes = study.notes.map((text): Passage => ({ text, from: [] }));
  const nearby = [...notes, ...study.lines.slice(0, FIRST_LINES)];
  const degree = isDegree(study.title) ? undefined : nearby.find(({ text }) => BARE_DEGREE.test(text));
  const name = degree?.text ?? study.title;
  if (!BARE_DEGREE.test(name)) return study;
  const subject = (degree ? nearby : notes).find(({ text }) => isSubject(text));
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
