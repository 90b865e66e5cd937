// What was said, part by part: people greet, agree and answer in one breath.
import type { LanguageCode } from "../text/language";
import { jottedSentencesIn, sentencesIn, wordsIn } from "../text/words";
import { plainly, tidied } from "./as-said";
import { asksHer } from "./asking";
import { tellsDeedOf } from "./deeds";
import { type Likelier, type Meaning, meaningOf } from "./intents";
import { numbersIn } from "./numbers";

/** So likely must it be that a part is nothing else. */
export const SURE = 0.5;
export const BEYOND_DOUBT = 0.8;

interface Part extends Meaning {
  text: string;
}

/** Thai sets no full stops, but closes a sentence with a particle. */
const AFTER_PARTICLE = /(?<=ค่ะ|ค่า|คะ|ครับ|คับ|เจ้า|จ้ะ|จ้า)\s+/;
const MOST_IN_AN_OPENING = 4;
/** "Aye, that's it", "no, thirteen": what is said first can stand for itself. */
function withOpening(sentence: string): string[] {
  const [, opening = "", rest = ""] =
    /^([^,]+),\s+(.+)$/s.exec(sentence) ?? /^(\S+)\s+((?:and|but|und|aber)\s.+)$/is.exec(sentence) ?? [];
  return opening && wordsIn(opening).length <= MOST_IN_AN_OPENING ? [opening, rest] : [sentence];
}

/** What was jotted without capitals is parted too, unless it is to be kept as it was said. */
const sentencesOf = (said: string, language: LanguageCode, partedBy = jottedSentencesIn): string[] =>
  partedBy(said)
    .flatMap((sentence) => sentence.split(language === "th" ? AFTER_PARTICLE : /(?<=[?!…]|\.\.\.)\s+/))
    .filter((sentence) => /[\p{L}\p{N}]/u.test(sentence));

const understood = (texts: readonly string[], language: LanguageCode, likelier?: Likelier): Part[] =>
  texts.map((text) => ({ ...meaningOf(text, language, likelier), text }));

/** All of it as one wish, but for a greeting and the like; where that is unclear, the clearest of its sentences. */
export function wishIn(said: string, language: LanguageCode, likelier: Likelier): Meaning {
  const whole = meaningOf(said, language, likelier);
  const parts = understood(sentencesOf(said, language), language, likelier);
  const others = parts.filter(({ intent, chance }) => !BESIDE.has(intent) || chance < SURE);
  if (whole.chance >= SURE && !BESIDE.has(whole.intent)) return whole;
  if (others.length && others.length < parts.length) {
    const rest = meaningOf(others.map(({ text }) => text).join(" "), language, likelier);
    if (rest.chance >= BEYOND_DOUBT) return rest;
  }
  if (whole.chance >= SURE || whole.tells >= SURE) return whole;
  const clear = others.filter(({ intent, chance }) => intent !== "answer" && chance >= SURE);
  return clear.sort((one, other) => other.chance - one.chance)[0] ?? whole;
}

/** Said beside something else they need no reply. */
const BESIDE: ReadonlySet<string> = new Set(["hello", "thanks", "wait", "feelings", "yes", "no", "trouble"]);

const MOST_IN_A_REPLY = 8;
/** "Why not" agrees, "yes but" does not. */
export const HOLDS_BACK =
  /(?<!\p{L})(?:but|not(?! half)|never|without|aber|nicht|ned|ohne|kein\p{L}*)(?!\p{L})|n['’]t(?!\p{L})|แต่|ไม่(?!เป็นไร|ผิด|มีปัญหา)/iu;
const REPLIES: Likelier = { yes: 3, no: 3 };

/** "Right then, could you …": what only leads on agrees to nothing. */
const LEADS_ON = /^(?:(?:so|also|well|now|oh|ah|na|ach|tja|okay|ok|right|alright|gut|then|dann)(?:\s+|$))+$/iu;

/** "Go on", when she asks whether she may. */
const AGREES: ReadonlySet<string> = new Set(["yes", "save", "goOn"]);

const isReply = ({ intent, chance, text }: Part): boolean =>
  (intent === "no" || (AGREES.has(intent) && !HOLDS_BACK.test(text) && !text.endsWith("?"))) &&
  chance >= (intent === "no" ? SURE : BEYOND_DOUBT) &&
  wordsIn(text).length <= MOST_IN_A_REPLY &&
  !numbersIn(text).length;

/** A yes or a no, in whichever words, and what else was said with it. */
export function replyIn(said: string, language: LanguageCode): { is: "yes" | "no" | null; rest: string } {
  const parts = understood(sentencesOf(said, language), language, REPLIES).flatMap((sentence) =>
    isReply(sentence)
      ? sentence
      : understood(withOpening(sentence.text), language, REPLIES).filter(({ text }) => !LEADS_ON.test(text)),
  );
  const replies = parts.filter(isReply);
  const [refuses, agrees] = [
    replies.some(({ intent }) => intent === "no"),
    replies.some(({ intent }) => intent !== "no"),
  ];
  const rest = parts.filter((part) => !isReply(part) && !BESIDE.has(part.intent) && !isEcho(part));
  // Whoever has just said what is not so agrees to nothing: "I did not lead it, only helped".
  const opening = parts.slice(0, parts.findIndex(isReply));
  const isDenied = agrees && opening.some(({ text }) => HOLDS_BACK.test(text));
  // "No no, yes": both at once are neither.
  const is = refuses === agrees || isDenied ? null : refuses ? "no" : "yes";
  return { is, rest: rest.map(({ text }) => text).join(" ") };
}

const MOST_IN_AN_ECHO = 4;
/** "How often? Every day": her own words come back first. */
const isEcho = ({ text }: Part) => text.endsWith("?") && wordsIn(text).length <= MOST_IN_AN_ECHO;

/** What they tell, as it would be saved: without greetings, the "um" and what was said to others. "" when nothing is left. */
export function toldIn(said: string, language: LanguageCode): string {
  const sentences = understood(sentencesOf(said, language, sentencesIn), language, { answer: 2 });
  const parts = sentences.flatMap((sentence) => {
    const [opening, rest] = understood(withOpening(sentence.text), language);
    const isRunUp = opening && rest && BESIDE.has(opening.intent) && opening.chance >= BEYOND_DOUBT;
    return isRunUp && !numbersIn(opening.text).length ? { ...sentence, text: rest.text } : sentence;
  });
  const hasTold = parts.some(({ tells }) => tells >= BEYOND_DOUBT);
  const told = parts.filter((part) => {
    // "Now maybe one a week?" tells, whatever the mark.
    const plain = part.tells >= SURE && numbersIn(part.text).length ? part.text.replace(/\?\s*$/, "") : part.text;
    if (isEcho(part) || asksHer(plain, language)) return false;
    if (numbersIn(part.text).length) return true;
    // Beside a clear answer only what is one too.
    if (hasTold) return part.tells >= SURE;
    return (
      part.intent === "answer" || part.chance < SURE || (part.intent === "change" && tellsDeedOf(part.text, language))
    );
  });
  return tidied(plainly(told.map(({ text }) => text).join(" "), language), language);
}
