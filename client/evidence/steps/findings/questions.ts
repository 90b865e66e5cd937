import type { Diagnosis } from "../../../../core/contract/workspace";
import { contradictionKey } from "../../../../core/evidence/clarifications";
import { type Answers, answerTo, type ReviewQuestion } from "../answers";

const MOST_CONTRADICTIONS = 3;
const MOST_QUESTIONS = 5;
/** A question that shares this many words with a contradiction asks the same again. */
const SHARED_WORDS = 2;

/** How many of a diagnosis' issues the person is shown and decides on. */
export const REVIEWED_ISSUES = 8;

const wordsOf = (text: string) => new Set(text.toLowerCase().match(/[\p{L}\p{N}]{4,}/gu));

/** What only the person can answer: contradictions first, then what their material leaves open. */
export function questionsOf(diagnosis: Pick<Diagnosis, "contradictions" | "missingEvidence">): ReviewQuestion[] {
  const contradictions = diagnosis.contradictions.slice(0, MOST_CONTRADICTIONS);
  const asked = contradictions.map(({ between, detail }) => wordsOf(`${between} ${detail}`));
  const isCovered = (entry: string) =>
    asked.some((words) => [...wordsOf(entry)].filter((word) => words.has(word)).length >= SHARED_WORDS);
  return [
    ...contradictions.map((found) => ({
      key: contradictionKey(found),
      label: `Which is correct? ${found.between}`,
      detail: found.detail,
    })),
    ...diagnosis.missingEvidence.filter((entry) => !isCovered(entry)).map((entry) => ({ key: entry, label: entry })),
  ].slice(0, MOST_QUESTIONS);
}

export const answeredOf = (questions: readonly ReviewQuestion[], answers: Answers) =>
  questions.filter((asked) => answerTo(asked, answers));

/** Of the answers found in a file, those for empty questions; `kept` counts the person's own that stay instead. */
export function fillable(questions: readonly ReviewQuestion[], own: Answers, found: Answers) {
  const matched = answeredOf(questions, found);
  const empty = matched.filter((asked) => !answerTo(asked, own));
  const filled: Answers = Object.fromEntries(empty.map((asked) => [asked.key, answerTo(asked, found)]));
  return { filled, kept: matched.length - empty.length };
}
