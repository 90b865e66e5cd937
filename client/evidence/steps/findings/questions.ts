import { type Answers, answerTo, type ReviewQuestion } from "../answers";

/** How many of a diagnosis' issues the person is shown and decides on. */
export const REVIEWED_ISSUES = 8;
export const REVIEWED_STRENGTHS = 5;

export const answeredOf = (questions: readonly ReviewQuestion[], answers: Answers) =>
  questions.filter((asked) => answerTo(asked, answers));

/** Of the answers found in a file, those for empty questions; `kept` counts the person's own that stay instead. */
export function fillable(questions: readonly ReviewQuestion[], own: Answers, found: Answers) {
  const matched = answeredOf(questions, found);
  const empty = matched.filter((asked) => !answerTo(asked, own));
  const filled: Answers = Object.fromEntries(empty.map((asked) => [asked.key, answerTo(asked, found)]));
  return { filled, kept: matched.length - empty.length };
}
