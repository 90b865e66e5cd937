// Apart from the questions in three languages, which no page needs to load for it.
import type { LetterPoint } from "../../contract/tailoring";

/** The answer of whoever wants none of them in it. */
const NONE = "–";

export const asAnswer = (chosen: readonly string[]): string => chosen.join("\n") || NONE;

/** Until somebody chooses, what is proposed holds. */
export const chosenOf = (points: readonly LetterPoint[], answer: string): string[] =>
  answer.trim()
    ? answer.split("\n").filter((line) => line && line !== NONE)
    : points.flatMap(({ text, isProposed }) => (isProposed ? text : []));
