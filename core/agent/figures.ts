// Numbers as people say them; speech recognition writes the small ones as words.
import { anyWord } from "../text/words";

const SPELT = anyWord(`one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen
  seventeen eighteen nineteen twenty thirty forty fifty sixty seventy eighty ninety hundred thousand million half twice
  zwei drei vier fünf sechs sieben acht neun zehn elf zwölf dreizehn vierzehn fünfzehn
  sechzehn siebzehn achtzehn neunzehn zwanzig dreißig vierzig fünfzig sechzig siebzig achtzig
  neunzig hundert tausend hälfte doppelt`);
const THAI_DIGIT = "(?:สอง|สาม|สี่|ห้า|หก|เจ็ด|แปด|เก้า)";
/**
 * The longer Thai form stands before the lone digit, so "สามสิบ" is one figure, not two. A numeral
 * ends in a digit: "1,200." gives "1,200".
 */
export const FIGURE = `\\d(?:[\\d.,]*\\d)?|${SPELT}(?: ${SPELT})*|${THAI_DIGIT}?(?:สิบ|ร้อย|พัน)(?:เอ็ด|${THAI_DIGIT})?|${THAI_DIGIT}`;

/**
 * "Two hundred and ten" gives two matches, since "and" joins nothing.
 */
export const figuresIn = (text: string): RegExpExecArray[] => [...text.matchAll(new RegExp(FIGURE, "giu"))];

export const withoutFigures = (text: string): string => text.replace(new RegExp(FIGURE, "giu"), " ");

/**
 * Without the group, ^ would bind only the first alternative and $ only the last.
 */
export const isFigure = (word: string): boolean => new RegExp(`^(?:${FIGURE})$`, "iu").test(word);
