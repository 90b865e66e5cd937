// "Yes save it, and can you show me my resume": several things in one breath, each judged alone.
import type { LanguageCode } from "../text/language";
import { isKnown, type Meaning, meaningOf } from "./intents";

export interface Clause extends Meaning {
  text: string;
}

/** Where one thing can end and the next begin. */
const JOINTS: Readonly<Record<LanguageCode, RegExp>> = {
  en: /(?<=[.!?;,…–])\s+|(?<!(?:^|\s)(?:and|but|so))\s+(?=(?:and|but|then|so|because|sorry|no wait|oh)\s)/i,
  de: /(?<=[.!?;,…–])\s+|(?<!(?:^|\s)(?:und|aber|oder|also))\s+(?=(?:und|aber|weil|entschuldigung|nein halt|ach)\s)/i,
  th: /(?<=[.!?;,…–])\s*|\s+|(?=แล้วก็|แต่ว่า|และช่วย)/,
};
const LEADING = /^(?:(?:and|but|then|so|or|also|und|aber|dann|oder)\s+|แล้วก็|แต่ว่า|และ(?=ช่วย))+(?=\S)/i;

/** "So, I'm back", "right, where were we": a run-up agrees to nothing. */
const RUN_UP = /^(?:(?:so|also|well|now|oh|ah|na|ach|tja|hm+|okay|ok|right|alright|gut|please|bitte)[\s,.!–-]*)+$/i;

/** So sure must a piece be to stand alone; all others belong to what is beside them. */
const STANDS_ALONE = 0.65;
/** "I checked people in, carried bags": a piece of an answer sounds like many things. */
const LEAVES_AN_ANSWER = 0.8;

export function clausesOf(heard: string, language: LanguageCode): Clause[] {
  if (isKnown(heard, language)) return [{ ...meaningOf(heard, language), text: heard }];
  const clauses: Clause[] = [];
  let isOpen = false;
  const pieces = heard.trim().split(JOINTS[language]).filter(Boolean);
  for (const piece of pieces.length > 1 ? pieces.filter((one) => !RUN_UP.test(one)) : pieces) {
    const meaning = meaningOf(piece.replace(LEADING, ""), language);
    const before = clauses.at(-1);
    const isAnswering: boolean = isOpen && before?.kind === "answer" && meaning.kind === "remark";
    const standsAlone: boolean =
      meaning.kind !== "answer" && meaning.chance >= (isAnswering ? LEAVES_AN_ANSWER : STANDS_ALONE);
    if (before && isOpen && !standsAlone) before.text += ` ${piece}`;
    else clauses.push({ ...meaning, text: piece });
    isOpen = !standsAlone;
  }
  return clauses.map(({ text, ...meaning }) => {
    const clause = text.replace(LEADING, "");
    const whole = meaningOf(clause, language);
    // "Seven. Eight if you count me": what began as an answer stays one.
    const isStillAnswer = meaning.kind === "answer" && meaning.chance >= STANDS_ALONE && whole.kind === "remark";
    return { ...(isStillAnswer ? meaning : whole), text: clause };
  });
}
