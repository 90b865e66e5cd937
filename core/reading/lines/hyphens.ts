import { anyOf } from "../../text/plain";
import { wordsIn } from "../../text/words";
import { wordsFor } from "../patterns/patterns";

/** "light- and soundproof" keeps its hyphen and its space. */
const HANGING_HYPHEN = new RegExp(`^(?:${anyOf(wordsFor("joinsHalves"))})\\s`);
/** Before or after these a hyphen is part of the word; any other was put there by the typesetter. */
const FIRST_HALF =
  /(?:^|[^\p{L}])(?:\p{L}|\p{L}+-\p{L}+|self|cross|well|high|low|long|short|full|real|non|end|one|two|three|four|five|six|ten|first|third|large|small|open|day|year|month|user|data|on|front|back)-$/iu;
const SECOND_HALF =
  /^(?:\p{L}+-|(?:based|driven|facing|oriented|related|level|time|term|scale|wide|free|friendly|up|off|house|site|making|owned|led)\b)/u;

/** "ไม่ดื่ม" is not over before it says what: "เหล้า"; neither is "และรถ". */
const GOES_ON = new RegExp(
  `(?: (?:${anyOf(wordsFor("deniesNext"))})[\\u0e00-\\u0e7f]{1,6}|(?:${anyOf(wordsFor("and"))})[\\u0e00-\\u0e7f]{1,4})$`,
);

/** "ภาย" is nothing without "ใต้". */
const LEADS_ON = new Set(wordsFor("endsNoLine"));
const LONGEST_WORD = 30;

/** Among items of many letters one of a few was cut: "เตรียมห้องผ่าตัด เจาะ" above "เลือด". */
function endsShort(list: string): boolean {
  const lengths = list.split(" ").map(({ length }) => length);
  const last = lengths.pop() ?? 0;
  return last < (lengths.toSorted((one, other) => one - other)[Math.floor(lengths.length / 2)] ?? 0) / 2;
}

/** "www.linkedin.com/in/ann-": the hyphen is part of the link. */
export const endsInCutLink = (text: string) =>
  /(?:^|[\s(:])(?:https?:\/\/|www\.)?[\w-]+(?:\.[\w-]+)+\/\S*-$/.test(text);

/** Two lines of one text, with the word that was cut between them whole again. */
export function joinedTexts(above: string, below: string): string {
  if (/[\u0e00-\u0e7f]$/.test(above) && /^[\u0e00-\u0e7f]/.test(below)) {
    // Thai sets spaces between the items of a list and hardly any in a sentence.
    const isList = above.split(" ").length > Math.max(3, above.length / 16) && !/\d/.test(above);
    const isCut = LEADS_ON.has(wordsIn(above.slice(-LONGEST_WORD)).at(-1) ?? "");
    return isList && !isCut && !GOES_ON.test(above) && !endsShort(above) ? `${above} ${below}` : above + below;
  }
  // A narrow column cuts an address too: "ann.lee" above "@example.com".
  if ((/[\w-]$/.test(above) && /^@[\w-]+\./.test(below)) || endsInCutLink(above)) return above + below;
  if (!/[\p{L}\d]-$/u.test(above) || HANGING_HYPHEN.test(below)) return `${above} ${below}`;
  const end = above.slice(-30);
  const isCut = /\p{Ll}-$/u.test(end) && /^\p{Ll}/u.test(below) && !FIRST_HALF.test(end) && !SECOND_HALF.test(below);
  return (isCut ? above.slice(0, -1) : above) + below;
}
