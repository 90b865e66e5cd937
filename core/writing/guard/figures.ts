// The figures of a text by what they amount to, so that "€1.2M", "1,2 Mio. Euro" and "1.2 ล้านยูโร" are one.
import { anyOf } from "../../text/plain";
import { remembering } from "../../text/remembering";
import { FACTOR_WORDS, NUMBER_WORD, numberSaid } from "./number-words";

interface Figure {
  written: string;
  /** Its value and its unit, the same in every language: "18%", "1200000€", "40". */
  amount: string;
  index: number;
}

const byWord = <Value>(rows: [value: Value, words: string][]) =>
  new Map(rows.flatMap(([value, words]) => words.split("|").map((word) => [word, value] as const)));

const MULTIPLES = byWord([
  [1e2, "hundred|ร้อย"],
  [1e3, "k|grand|tsd|tsd.|thousand|tausend|พัน"],
  [1e4, "หมื่น"],
  [1e5, "แสน"],
  [1e6, "m|mio|mio.|million|millionen|ล้าน"],
  [1e9, "bn|billion|mrd|mrd.|milliarde|milliarden|พันล้าน"],
]);

const UNITS = byWord([
  ["%", "%|percent|per cent|prozent|เปอร์เซ็นต์|ร้อยละ"],
  ["×", "x|×|เท่า"],
  ["€", "€|eur|euro|euros|ยูโร"],
  ["$", "$|usd|dollar|dollars|us-dollar|ดอลลาร์"],
  ["£", "£|gbp|pounds|pfund|ปอนด์"],
  ["฿", "฿|thb|baht|บาท"],
  ["¤", "quid|bucks"],
  ["CHF", "chf|franken|francs|swiss francs|ฟรังก์"],
]);

/** "Thirty grand", "fifty quid": money, in the currency of the place. */
const ANY_MONEY = /(?:grand|quid|bucks)$/i;
const CURRENCY = /[€$£฿¤]|CHF$/;
/** Whether two amounts are one, though only one of them names its currency. */
export const isSameAmount = (one: string, other: string): boolean =>
  one === other ||
  ((one.endsWith("¤") || other.endsWith("¤")) &&
    CURRENCY.test(one) &&
    CURRENCY.test(other) &&
    Number.parseFloat(one) === Number.parseFloat(other));

const WORD_ENDS = "(?![a-zäöüß²³])";
/** Digits behind a letter belong to a name: B2B, S7. */
const DIGITS = "(?<![a-z\\d])\\d{1,15}(?:[.,'’]\\d{3}(?!\\d)){0,5}(?:[.,]\\d{1,6})?";
/** "Ninety grand on nets" is money, and "ninety grand pianos" are none. */
const NO_PIANO = "(?!grand (?!(?:an?|and|by|each|for|from|in|of|off|on|per|to|with)\\b)[a-z])";
const FIGURE = new RegExp(
  `(?:(?<before>[$€£฿]|ร้อยละ|\\b(?:eur|usd|gbp|thb|chf)(?= ))\\s?)?(?<number>${DIGITS}|${NUMBER_WORD})` +
    `(?:\\s?${NO_PIANO}(?<multiple>${anyOf([...MULTIPLES.keys()])})${WORD_ENDS})?` +
    `(?:\\s?(?<after>${anyOf([...UNITS.keys()])})${WORD_ENDS})?`,
  "gi",
);
/** In "from 9 to 4%" the unit is that of both. */
const RANGE_JOINT = /^\s?(?:[-–]|to|auf|bis|เป็น|เหลือ|ถึง)\s?$/;
const THAI_ZERO = 0x0e50;

function numberOf(written: string): number {
  const digits = written.replace(/(?<=[1-9]\d*)[.,'’](?=\d{3}(?!\d))/g, "").replace(",", ".");
  return numberSaid(written.toLowerCase()) ?? Number(digits);
}

export const figuresIn = remembering((text): readonly Figure[] => {
  const plain = text.replace(/[๐-๙]/g, (digit) => String(digit.charCodeAt(0) - THAI_ZERO));
  const found = [...plain.matchAll(FIGURE)].map(({ 0: written, index, groups = {} }) => {
    const { before, number = "", multiple = "", after } = groups;
    const value = numberOf(number) * (MULTIPLES.get(multiple.toLowerCase()) ?? 1);
    const unit = FACTOR_WORDS.has(number.toLowerCase())
      ? "×"
      : (UNITS.get((before ?? after ?? "").toLowerCase()) ?? (ANY_MONEY.test(written) ? "¤" : ""));
    return { written, index, value: Number(value.toPrecision(12)), unit };
  });
  return found.map(({ written, index, value, unit }, at) => {
    const next = found[at + 1];
    const shared = next && RANGE_JOINT.test(plain.slice(index + written.length, next.index)) ? next.unit : "";
    return { written, amount: `${value}${unit || shared}`, index };
  });
});

/** A text with all its figures in digits. */
export const inFigures = (text: string): string =>
  figuresIn(text).reduceRight(
    (said, { written, amount, index }) => said.slice(0, index) + amount + said.slice(index + written.length),
    text,
  );
