// What a model says of itself, of its task or of the text that it has just written, and nobody of their work.
import { lettersOf, sentencesIn, sharedStems, stemsOf } from "../../text/words";

/** An answer that says this is none. */
const ASIDE = new RegExp(
  `(?<!\\p{L})(?:${[
    "apologi[sz]e|apologies|sorry|I(?:['’]m| am) unable|I (?:cannot|can['’]t)|hope (?:this|it|that) helps",
    "(?:as|I am|I['’]m) an AI|language model|no (?:changes?|improvements?) (?:is |are )?(?:needed|necessary|required)",
    "entschuldigung|entschuldigen Sie|tut mir leid|ich kann (?:\\p{L}+ ){0,4}nicht|als KI|sprachmodell|hoffe, das hilft",
    "keine (?:Änderung|Verbesserung)(?:en)? (?:nötig|notwendig|erforderlich)",
  ].join("|")})(?!\\p{L})|ขออภัย|ขอโทษ|(?:ฉัน|ผม)ไม่สามารถ|โมเดลภาษา|หวังว่าจะเป็นประโยชน์`,
  "iu",
);

/** Those words of a text, unless its source speaks in such a way too. */
export const asidesIn = (text: string, source: readonly string[]): string[] =>
  source.some((one) => ASIDE.test(one)) ? [] : (ASIDE.exec(text)?.slice(0, 1) ?? []);

/** By these an answer speaks of texts; a translation has few words of its source. */
const OF_TEXTS =
  /(?<!\p{L})(?:improved|text|sentences?|versions?|wordings?|translat\p{L}+|rewritten|unchanged|notes?|zeilen?|satz|fassung|formulierung|übersetzung|hinweis|anmerkung)(?!\p{L})|ประโยค|ข้อความ|คำแปล|หมายเหตุ/iu;
const OPENING = /^[^:.()]{2,60}: +/u;
const IN_BRACKETS = / ?\([^()]*\)/gu;

/** A wording without what stands before its colon, in brackets or under an exclamation mark and has nothing of its source. */
export function withoutChatter(text: string, source: string, { isTranslation }: { isTranslation: boolean }): string {
  const [letters, stems] = [lettersOf(source), stemsOf(source)];
  const isStrange = (piece: string) =>
    !letters.includes(lettersOf(piece)) &&
    (OF_TEXTS.test(piece) || (!isTranslation && !sharedStems(stemsOf(piece), stems)));
  const cut = (piece: string) => (isStrange(piece) ? "" : piece);
  const isCall = (sentence: string) => sentence.endsWith("!") && !source.includes("!");
  const plain = source.includes("*") ? text : text.replace(/\*+/g, "");
  return sentencesIn(plain)
    .filter((sentence) => !isCall(sentence))
    .join(" ")
    .replace(IN_BRACKETS, cut)
    .replace(OPENING, cut)
    .trim();
}
