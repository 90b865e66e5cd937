// Which lines of the résumé speak for somebody in the letter. The rules propose some, and the person chooses: nobody else
// knows what is right for this employer.
import type { ImprovementItem } from "../../contract/tailoring";
import { LANGUAGE_CODES } from "../../text/language";
import { WORDS } from "../words/all";
import { chosenOf } from "./ticked-points";

const answerIn = (items: readonly ImprovementItem[]) =>
  items.find(
    ({ suggestion_text, selected, answer }) =>
      selected && answer.trim() && LANGUAGE_CODES.some((code) => WORDS[code].points === suggestion_text),
  );

/** As they stand in the letter; nothing where the rules choose. */
export function chosenPoints(items: readonly ImprovementItem[]): string[] | undefined {
  const answer = answerIn(items)?.answer;
  return answer === undefined ? undefined : chosenOf([], answer);
}

/** One that was answered stays in its words. */
export const questionOnPoints = (items: readonly ImprovementItem[], asked: string): string =>
  answerIn(items)?.suggestion_text ?? asked;
