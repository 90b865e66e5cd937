// Whoever says yes sees the line that the letter gets for it, and can change it. What stands there is said word for word.
import { asOwnLine, IN_LETTER } from "../evidence/own-line";
import { wordsIn } from "../text/words";

const opening = (yes: string) => `${yes}: `;

export const yesWith = (yes: string, line: string) => (line ? asOwnLine(opening(yes) + line, IN_LETTER) : yes);

/** Nothing where the answer was given in other words. */
export const lineBehind = (yes: string, typed: string): string | undefined =>
  typed.startsWith(opening(yes)) ? typed.slice(opening(yes).length) : undefined;

/** "since 2021", typed where nobody saw the line, says nothing without the thing. "C" is no part of "since". */
export function lineWith(thing: string, remark: string): string {
  const said = new Set(wordsIn(remark));
  return wordsIn(thing).every((word) => said.has(word)) ? remark : [thing, remark].filter(Boolean).join(": ");
}
