// What "Yes, since 2021" puts into the résumé when a licence, a certificate or a language was asked for.
import type { LinePurpose } from "../contract/answer-line";
import { wordsIn } from "../text/words";
import { isNo, YES } from "./topics";

/** It says when, and not what: "since 2006, renewed every year". */
const TELLS_WHEN = /^(?:(?:since|in|from|until|till|valid|got it|seit|ab|bis|gültig|im)(?!\p{L})|ตั้งแต่|ปี|ถึง|\d{4})/iu;
const MOST_WORDS_OF_REMARK = 6;
const withoutYes = (answer: string) => answer.trim().replace(YES, "").replace(/[.!]$/, "");
/** "Yes, since 2021": of itself it names nothing. */
export const tellsOnlyWhen = (answer: string) =>
  TELLS_WHEN.test(withoutYes(answer)) && wordsIn(answer).length <= MOST_WORDS_OF_REMARK;
const LEAD_IN = /^(?:since|in|from|got it in|seit|ab|im Jahr|ตั้งแต่ปี|ตั้งแต่|ปี) ?(?=\d{4}$)/iu;
const MOST_WORDS_OF_A_LEVEL = 5;

/** `thing` is what was asked for. Nothing for an answer that says more than a yes: its owner words it. */
export function heldBy(answer: string, thing: string, purpose: LinePurpose): string | undefined {
  if (!thing || isNo(answer) || !(purpose === "paper" || purpose === "language")) return undefined;
  const said = withoutYes(answer);
  if (!said) return thing;
  const namesIt = said.toLowerCase().includes(thing.toLowerCase());
  const isRemark = purpose === "paper" ? TELLS_WHEN.test(said) : wordsIn(said).length <= MOST_WORDS_OF_A_LEVEL;
  return isRemark && !namesIt ? `${thing} (${said.replace(LEAD_IN, "")})` : undefined;
}
