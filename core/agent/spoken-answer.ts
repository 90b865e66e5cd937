// An answer grows while somebody speaks: they put it right in the same breath, add to it, or correct what was read back.
import type { LanguageCode } from "../text/language";
import { sharedStems, stemsOf, wordsIn } from "../text/words";
import { numbersIn, type SpokenNumber } from "./numbers";

type Patterns = Readonly<Record<LanguageCode, RegExp>>;

/** "Er" and "um" are German words. */
const FILLERS: Patterns = {
  en: /(?<![\p{L}\p{N}])(?:u+h+m*|u+m+|e+r+m*|h+m+)(?![\p{L}\p{N}])[,.]?\s*/giu,
  de: /(?<![\p{L}\p{N}])(?:u+h+m*|h+m+|ä+h+m*)(?![\p{L}\p{N}])[,.]?\s*/giu,
  th: /(?:เอ่อ|อืม)\s*/g,
};

export const withoutFillers = (said: string, language: LanguageCode) => said.replace(FILLERS[language], "");

/** How people take a run-up. */
const RUN_UPS: Patterns = {
  en: /^(?:(?:well|oh|okay|so|and|but|now|let me (?:think|see)|you know|i (?:already )?told you)[, ]+)+(?=\S)/gi,
  de: /^(?:(?:na ja|naja|tja|ach|also|und|aber|wissen sie|hab\S* ich (?:doch |schon )*gesagt)[, ]+)+(?=\S)/gi,
  th: /^(?:ก็|บอกแล้วไง)\s*(?=\S)/g,
};

/** "I don't know, maybe ten", "can't say exactly but a lot". */
const DOUBT =
  /(?:i (?:do not|don['’]t) know|dunno|not sure|(?:i )?can['’]?t (?:say|tell you)|(?:ich |das )?weiß (?:ich )?nicht|(?:das |genau )?kann ich (?:es )?nicht sagen|ไม่รู้สิ?|บอกไม่ได้)(?: exactly| genau|แน่นอน)?[,. ]*(?:(?:but|aber|แต่)\s*|(?=(?:maybe|perhaps|about|around|probably|roughly|vielleicht|etwa|ungefähr|so um|so|ประมาณ|น่าจะ)(?!\p{L})))/giu;

/** What somebody said as it is written down: their words without the "um", as a sentence. */
export function tidied(said: string, language: LanguageCode): string {
  const text = withoutFillers(said, language).replace(/\s+/g, " ").trim().replace(RUN_UPS[language], "");
  if (!/[\p{L}\p{N}]/u.test(text)) return "";
  const sentence = (text.charAt(0).toUpperCase() + text.slice(1)).replace(/[,;:\s]+$/, "");
  return /[.!?…\u0E00-\u0E7F]$/.test(sentence) ? sentence : `${sentence}.`;
}

const TAKES_BACK =
  "no|nope|wait|hold on|hang on|oh|oops|sorry|i mean|i meant|i said|actually|rather|make that|scratch that|correction|" +
  "nein|nee|ach|äh|halt|moment|quatsch|entschuldigung|ich meine|ich meinte|doch|besser gesagt|" +
  "ไม่ใช่|เอ๊ย|หมายถึง|ขอโทษ|เดี๋ยว";
/** "It was". */
const LEADS_ON = "it was|it's|there were|es waren|es war|das waren|เป็น";
/** Between two numbers: a few words of what was counted, then the second thought. */
const SECOND_THOUGHT = new RegExp(
  `^((?: [\\p{L}\\p{M}]+){0,2}?|(?:-odd|กว่า)?[\\u0E00-\\u0E7F]{0,12}?)[,.\\s–-]*(?:(?:or|and|oder|und) )?(?:(?:${TAKES_BACK})(?:ค่ะ|ครับ|คะ)?(?:[,.\\s–-]+|$|(?=[\\u0E00-\\u0E7F])))+(?:(?:${LEADS_ON})\\s*)?$`,
  "iu",
);
/** "No complaints since then" takes nothing back. */
const BEGINS_ANEW = new RegExp(
  `^\\P{L}*(?:(?:(?:yes|ja|no|nope|nein|nee)(?=[,.]|\\s+(?:wait|sorry|actually|hold|it was|halt|moment|warte|es ware?n?)(?!\\p{L}))|(?!(?:no|nope|nein|nee)(?!\\p{L}))(?:${TAKES_BACK})|ใช่)(?:ค่ะ|ครับ|คะ)?(?!\\p{L})[,.\\s–-]*)+`,
  "iu",
);

/** "I don't know, maybe fifteen people, no, wait, fourteen": without the doubt and the figure that was taken back. */
export const repaired = (text: string): string => withoutWrongNumbers(text.replace(DOUBT, ""));

function withoutWrongNumbers(text: string): string {
  const numbers = numbersIn(text);
  for (const [at, wrong] of numbers.entries()) {
    const right = numbers[at + 1];
    if (!right) break;
    const thought = SECOND_THOUGHT.exec(text.slice(endOf(wrong), right.index));
    if (!thought) continue;
    // "Twenty-odd rooms": the "odd" goes with the twenty.
    const counted = (thought[1] ?? "").replace(/^(?:-odd|กว่า)/, "");
    const behind = text.slice(endOf(right));
    const isRepeated = !counted || behind.toLowerCase().startsWith(counted.toLowerCase());
    return withoutWrongNumbers(text.slice(0, wrong.index) + right.text + (isRepeated ? "" : counted) + behind);
  }
  return text;
}

const endOf = ({ index, text }: SpokenNumber) => index + text.length;

/** The person looked for the next word when they paused. */
const UNFINISHED: Patterns = {
  en: /(?:^| )(?:and|but|or|because|about|roughly|the|a|an|of|with|by|my|our|to|for|than|only|just)$/i,
  de: /(?:^| )(?:und|aber|oder|weil|dass|etwa|ungefähr|der|die|das|ein|eine|einen|von|mit|für|zum|zur|im|mein|unser|nur noch|nur)$/i,
  th: /(?:และ|แต่|เพราะ|ประมาณ)$/,
};

const withoutEnd = (text: string) => text.replace(/[\s.,…-]+$/, "");

export const isUnfinished = (text: string, language: LanguageCode): boolean =>
  UNFINISHED[language].test(withoutEnd(text));

/** What comes after a pause; a recogniser sets a full stop wherever somebody breathes. */
export function continued(begun: string, text: string, language: LanguageCode): string {
  if (!isUnfinished(begun, language)) return `${begun} ${tidied(text, language)}`.trim();
  return tidied(`${withoutEnd(begun)} ${text.charAt(0).toLowerCase()}${text.slice(1)}`, language);
}

/** With any other word they tell something new. */
const AROUND_A_CORRECTION = new Set(
  `no it its s was is were there they i did say said meant mean think guess sorry about percent not to by that actually wait only
  just should be rather than instead of more like make change replace number put oh well the a or in at
  nein nee es das waren war sind sagte meinte doch nur ich etwa ungefähr prozent nicht um auf halt ach quatsch sondern eher statt in
  เปอร์เซ็นต์ คน เป็น ไม่ ใช่ ไม่ใช่ ต่าง หาก ต่างหาก ค่ะ ครับ ขอ แก้ จริง ๆ แล้ว เดี๋ยว ขอโทษ เอ๊ย`.split(/\s+/),
);

/** What only puts one word of an answer right: "No, twenty, not thirty", "Berlin, not Bern". */
function correctionIn(answer: string, said: string): { right: string; wrong?: string; isNumber: boolean } | undefined {
  const answered = new Set(wordsIn(answer));
  const numbers = numbersIn(said);
  const told = wordsIn(numbers.reduce((text, number) => text.replace(number.text, " "), said));
  const fresh = told.filter((word) => !AROUND_A_CORRECTION.has(word) && !answered.has(word));
  const stands = (number: SpokenNumber) =>
    numbersIn(answer).find(({ value }) => value === number.value || value === number.value * 1_000);
  const [right, ...others] = numbers.filter((number) => !stands(number));
  const [wrong, ...more] = numbers.flatMap((number) => stands(number)?.text ?? []);
  if (right && !others.length && !more.length && !fresh.length)
    return { right: right.text, ...(wrong && { wrong }), isNumber: true };
  const [word] = fresh;
  const replaced = told.filter((one) => !AROUND_A_CORRECTION.has(one) && answered.has(one));
  if (numbers.length || !word || fresh.length > 1 || replaced.length !== 1) return undefined;
  const at = said.toLowerCase().indexOf(word);
  return { right: said.slice(at, at + word.length), wrong: replaced[0] ?? "", isNumber: false };
}

/** Undefined when it is not clear which word is meant. */
function corrected(
  answer: string,
  said: string,
  { right, wrong, isNumber }: NonNullable<ReturnType<typeof correctionIn>>,
) {
  const put = (at: number, length: number, text: string) => answer.slice(0, at) + text + answer.slice(at + length);
  if (!isNumber) return put(answer.toLowerCase().indexOf(wrong ?? ""), wrong?.length ?? 0, right);
  const beside = neighbours(
    said,
    numbersIn(said).find(({ text }) => text === right),
  );
  const [first] = numbersIn(answer)
    .filter(({ text }) => !wrong || text === wrong)
    .map((number) => ({
      number,
      shared: neighbours(answer, number).filter((word, at) => word && word === beside[at]).length,
    }))
    // Else the one that was said last.
    .reverse()
    .sort((one, other) => other.shared - one.shared);
  if (!first) return undefined;
  const { text, index } = first.number;
  // "Eight, not nine thousand" means thousands too.
  const magnitude = MAGNITUDE.test(right) ? "" : (MAGNITUDE.exec(text)?.[0] ?? "");
  return put(index, text.length, right.toLowerCase() + magnitude);
}
const MAGNITUDE = / (?:hundred|thousand|million|hundert|tausend|millionen)$/i;

/** The words before and behind a number. */
const neighbours = (text: string, number?: SpokenNumber): (string | undefined)[] =>
  number ? [wordsIn(text.slice(0, number.index)).at(-1), wordsIn(text.slice(endOf(number)))[0]] : [];

const FEWEST_NEW_WORDS = 3;
/** People pause after a word or two, and no sentence ends there. */
const FRAGMENT_WORDS = 3;

/** "And …", "hold on, …", "no, …", "change …": how somebody comes back to what was read to them. */
export type Manner = "addition" | "repair" | "refusal" | "order";

/** What was read back together with what the person says to it; undefined when that leaves open what is right. */
export function amended(answer: string, said: string, language: LanguageCode, manner: Manner): string | undefined {
  const news = said.replace(BEGINS_ANEW, "");
  for (const told of [said, lastPartOf(said)]) {
    const correction = correctionIn(answer, told);
    if (correction && (manner !== "addition" || news !== said || correction.wrong))
      return corrected(answer, told, correction);
  }
  if (manner === "order") return undefined;
  if (manner === "refusal")
    return wordsIn(news).length >= FEWEST_NEW_WORDS ? tidied(repaired(news), language) : undefined;
  // "Nine. – Ten with me."
  const isFragment = wordsIn(answer).length <= FRAGMENT_WORDS;
  if (isFragment && numbersIn(answer).length && numbersIn(news).length) return tidied(news, language);
  return continued(answer, repaired(news), language);
}

/** "That was the year before, it was twenty." */
const lastPartOf = (text: string) => text.slice(text.lastIndexOf(",") + 1);

const LAST = /\blast\b|letzten?|สุดท้าย/i;
/** Sentences and what is joined by commas. */
const PART = /[^.!?,;]+[.!?,;]*\s*/g;

/** "Without the bit about my boss"; undefined when no part of the answer is clearly meant, or all of it. */
export function without(answer: string, said: string, language: LanguageCode): string | undefined {
  const parts = answer.match(PART) ?? [];
  const meant = stemsOf(said);
  const shares = parts.map((part) => sharedStems(meant, stemsOf(part)));
  const most = Math.max(...shares);
  const at = most ? shares.indexOf(most) : LAST.test(said) ? parts.length - 1 : -1;
  if (at < 0 || parts.length < 2 || (most && shares.lastIndexOf(most) !== at)) return undefined;
  return tidied(
    parts
      .toSpliced(at, 1)
      .join("")
      .replace(/[,;]\s*$/, ""),
    language,
  );
}
