import { anyOf } from "../../text/plain";
import { isThai } from "../../text/thai";
import { wordsIn } from "../../text/words";
import { wordsFor } from "../patterns/patterns";
import { isDegree, isSchool } from "../words/organisations";

/** "light- and soundproof" keeps its hyphen and its space. */
const HANGING_HYPHEN = new RegExp(`^(?:${anyOf(wordsFor("joinsHalves"))})\\s`);
/** Before or after these a hyphen is part of the word; any other was put there by the typesetter. */
const FIRST_HALF =
  /(?:^|[^\p{L}])(?:\p{L}|\p{L}+-\p{L}+|self|cross|well|high|low|long|short|full|real|non|end|one|two|three|four|five|six|ten|first|third|large|small|open|day|year|month|user|data|on|front|back)-$/iu;
const SECOND_HALF =
  /^(?:\p{L}+-|(?:based|driven|facing|oriented|related|level|time|term|scale|wide|free|friendly|up|off|house|site|making|owned|led)\b)/u;

/** "ไม่ดื่ม" is not over before it says what: "เหล้า"; neither is "และรถ". */
const DENIES = anyOf(wordsFor("deniesNext"));
const GOES_ON = new RegExp(
  `(?:${DENIES}| (?:${DENIES})[\\u0e00-\\u0e7f]{1,6}|(?:${anyOf(wordsFor("and"))})[\\u0e00-\\u0e7f]{1,4})$`,
);

/** "…ส่งงานตรงเวลา" and "อยากเติบโต" are two things that somebody says. */
const OPENS_CLAUSE = new RegExp(`^(?:${anyOf(wordsFor("opensClause"))})`);

/** "ภาย" is nothing without "ใต้". */
const LEADS_ON = new Set(wordsFor("endsNoLine"));
const LONGEST_WORD = 30;
/** Thai sets no space before such a word. */
export const leadsOnInThai = (text: string): boolean =>
  /[\u0e00-\u0e7f]$/.test(text) && LEADS_ON.has(wordsIn(text.slice(-LONGEST_WORD)).at(-1) ?? "");

/** "อาหาร" above "กลางวัน": two halves are each much shorter than the other items, and as long as them together. */
function areHalves(list: string, below: string): boolean {
  const pieces = list.split(" ");
  // "Illustrator พื้นฐาน" is one item.
  if (!isThai(pieces.at(-2) ?? "")) return false;
  const items = pieces.filter(isThai);
  const [last = 0, next = 0] = [items.pop()?.length, below.split(" ", 1)[0]?.length];
  const lengths = items.map(({ length }) => length).sort((one, other) => one - other);
  const usual = lengths[Math.floor(lengths.length / 2)] ?? 0;
  const oddness = (length: number) => Math.abs(Math.log(length / usual));
  return usual > 0 && oddness(last + next) < oddness(last) + oddness(next);
}

const PART_OF_ADDRESS = `(?:${anyOf(wordsFor("partsOfAddress").filter(isThai))})`;
const IN_ADDRESS = new RegExp(`(?:^| )${PART_OF_ADDRESS}\\S*$`);
const BEGINS_PART = new RegExp(`^${PART_OF_ADDRESS}`);

/** "www.linkedin.com/in/ann-": the hyphen is part of the link. */
export const endsInCutLink = (text: string) =>
  /(?:^|[\s(:])(?:https?:\/\/|www\.)?[\w-]+(?:\.[\w-]+)+\/\S*-$/.test(text);

/** "ann.lee" above "@example.com", "ann.lee@" above "example.com" */
export const isCutEmail = (above: string, below: string): boolean =>
  (/[\w-]$/.test(above) && /^@[\w-]+\./.test(below)) || (/\w@$/.test(above) && /^[\w-]+\.\w/.test(below));

/** Two lines of one text, with the word that was cut between them whole again. */
export function joinedTexts(above: string, below: string): string {
  if (/[\u0e00-\u0e7f]$/.test(above) && /^[\u0e00-\u0e7f]/.test(below)) {
    // A course and who taught it.
    const isSchoolBelow = isSchool(below.split(" ")[0] ?? "") && isDegree(above);
    if (isSchoolBelow || (IN_ADDRESS.test(above) && BEGINS_PART.test(below))) return `${above} ${below}`;
    // Thai sets spaces between the items of a list and hardly any in a sentence.
    const isList = above.split(" ").length > Math.max(3, above.length / 16) && !/\d/.test(above);
    if (leadsOnInThai(above) || GOES_ON.test(above)) return above + below;
    return OPENS_CLAUSE.test(below) || (isList && !areHalves(above, below)) ? `${above} ${below}` : above + below;
  }
  // A narrow column cuts an address too: "ann.lee" above "@example.com".
  if (isCutEmail(above, below) || endsInCutLink(above)) return above + below;
  // "2017–" above "2022"
  if (/\d[–—]$/.test(above) && /^\d/.test(below)) return above + below;
  if (!/[\p{L}\d]-$/u.test(above) || HANGING_HYPHEN.test(below)) return `${above} ${below}`;
  const end = above.slice(-30);
  const isCut = /\p{Ll}-$/u.test(end) && /^\p{Ll}/u.test(below) && !FIRST_HALF.test(end) && !SECOND_HALF.test(below);
  return (isCut ? above.slice(0, -1) : above) + below;
}
