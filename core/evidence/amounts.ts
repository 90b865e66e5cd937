// The amounts of a statement with their units, word for word.
import { anyWord, wordsIn } from "../text/words";

const DIGITS = "\\d(?:[\\d.,]{0,14}\\d)?";
const LARGE = "(?: ?(?:k|m|bn|mio\\.?|mrd\\.?|million(?:en)?|billion|ล้าน)(?![a-z]))?";
const SPELT = anyWord(`
  two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen twenty thirty
  zwei drei vier fünf sechs sieben acht neun zehn elf zwölf zwanzig`);
const NUMBER = `(?:[$€£฿]?${DIGITS}(?:[-–]${DIGITS})?${LARGE}|${SPELT})`;
const NO_PART_OF_A_NAME = "(?<![\\p{Script=Latin}\\d.,/:#-])";
const LINKING = anyWord(`and or to in for with by of on at from as that which who across through within is are was were
  und oder bis mit für im von auf bei durch in`);
const WORD = `(?!${LINKING})\\p{Script=Latin}[\\p{Script=Latin}\\d-]{1,30}`;
const PLURAL = `(?:${WORD}(?<!s)s|people|staff|children|feet)(?![\\p{L}-])`;
const GERMAN_ADJECTIVE = `(?:neuen?|weiteren?|${WORD}(?<=(?:iv|isch|lich|frei|ell|agil)en?))`;
const THAI_UNIT = "(?:วัน|ชั่วโมง|นาที|สัปดาห์|เดือน|คน|ราย|บาท)";

const MEASURE = new RegExp(
  `${NO_PART_OF_A_NAME}(?:${[
    `(?:from|von|จาก) ?${NUMBER}[^\\d,;]{1,20}?(?:to|auf|เป็น|เหลือ) ?${NUMBER}(?: ?%| ${WORD}| ?${THAI_UNIT})?`,
    `${DIGITS} ?%? ?(?:→|➔|➝|->) ?${DIGITS}(?: ?%)?`,
    `(?:[$€£฿]|EUR |USD |CHF |THB )${DIGITS}${LARGE}`,
    `${DIGITS}${LARGE} ?(?:%|€|บาท|(?:percent|prozent|euro?|franken|x)(?![a-z]))`,
  ].join("|")})`,
  "giu",
);

/** What is counted runs up to its plural: "40 emergency referrals". */
const COUNTED = [
  `-${WORD}(?: ${WORD}){0,2}`,
  ` (?:${WORD} ){0,2}?${PLURAL}`,
  ` ${WORD} and ${WORD} ${PLURAL}`,
  ` (?:${GERMAN_ADJECTIVE} )?${WORD}(?:(?<=-) und ${WORD})?`,
  " ?[\\u0e00-\\u0e7f]{1,24}",
].join("|");
const RATE = "(?: (?:a|per|pro|im|am) (?:day|week|month|year|shift|Tag|Woche|Monat|Jahr|Schicht))?";
const COUNT = new RegExp(
  `team (?:of|von|mit) ${NUMBER}(?:${COUNTED})?|${NO_PART_OF_A_NAME}${NUMBER}\\+?(?! (?:years?|jahren?|ปี))(?:${COUNTED})${RATE}`,
  "giu",
);

const YEAR_FIRST = /^(?:from |von |จาก ?)?(?:19|20|25)\d\d\b/i;
/** "ISO 9001 audits", "Year 12 physics" and "within 48 hours" count nothing. */
const COUNTS_NOTHING =
  /(?:\b(?:ISO|DIN|IATF|EN|Windows|Office|Microsoft|Level|Grades?|Years?|Klasse|Python|Java|Angular|Vue|Tier|within|binnen)|§) $/;
/** An hour of the day, a width, an age or how shifts change is no count of anything: "11 am show", "15 mm lead glass". */
const MEASURES_ONE_THING = new RegExp(
  `^(?:${NUMBER})[ -]?(?:${anyWord("mm cm inch inches foot feet ft am pm o'clock uhr volt watt hour hours hrs std stunden day days night nights week weeks jährige[nrs]?")}|schicht|(?:มม|ซม|นิ้ว|น\\.|นาฬิกา|โมง|ปี|ชั่วโมง|วัน))`,
  "iu",
);
const LONGEST_NAME = 12;

/** "Kids from 2 to 9" tells their ages, and no before and after. */
const OF_AGES = /(?<!\p{L})(?:kids|children|pupils|ages?|aged|Kinder\p{L}?|Alter)(?: \p{L}+)? $|(?:เด็ก|อายุ) ?$/iu;

/** "Teilzeit 50 %", "80% FTE": how much of a week somebody works measures nothing of what they do. */
const WORKING_TIME =
  "(?:teilzeit|vollzeit|part[- ]time|full[- ]time|(?:arbeits|beschäftigungs)?pensum|stellenumfang|fte)";
const AFTER_WORKING_TIME = new RegExp(`${WORKING_TIME}[ ,:(]{0,3}$`, "iu");
const BEFORE_WORKING_TIME = new RegExp(`^[ -]?(?:${WORKING_TIME}|stelle|anstellung)(?!\\p{L})`, "iu");

/** Shares, sums of money, and a before with its after. */
export const measuresIn = (text: string): string[] =>
  [...text.matchAll(MEASURE)]
    .filter(
      ({ 0: one, index }) =>
        !YEAR_FIRST.test(one) &&
        !(/^\p{L}/u.test(one) && OF_AGES.test(text.slice(0, index))) &&
        !AFTER_WORKING_TIME.test(text.slice(0, index)) &&
        !BEFORE_WORKING_TIME.test(text.slice(index + one.length)),
    )
    .map(([one]) => one);

/** How many of something: "40 customers". */
export function countsIn(text: string): string[] {
  const rest = text.replace(MEASURE, ";");
  const before = (index: number) => rest.slice(Math.max(0, index - LONGEST_NAME), index);
  return [...rest.matchAll(COUNT)]
    .filter(
      ({ 0: count, index }) =>
        !YEAR_FIRST.test(count) && !COUNTS_NOTHING.test(before(index)) && !MEASURES_ONE_THING.test(count),
    )
    .map(([count]) =>
      count.replace(/[\u0e00-\u0e7f]+$/, (run) => wordsIn(run)[0]?.replace("\u0e4d\u0e32", "\u0e33") ?? run),
    );
}

/** Stricter than having a figure: "eight years" and "ISO 9001" measure no work. */
export const statesAmount = (text: string) => measuresIn(text).length + countsIn(text).length > 0;
