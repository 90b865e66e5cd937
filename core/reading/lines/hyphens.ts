import type { LineEnd } from "../../contract/print";
import { anyOf, atsNorm } from "../../text/plain";
import { isThai, thaiJoin } from "../../text/thai";
import { beginsWord, wordsIn } from "../../text/words";
import { wordsFor } from "../patterns/patterns";
import { isPlace } from "../place";
import { isDegree, isSchool } from "../words/organisations";

/** "light- and soundproof" keeps its hyphen and its space. */
const HANGING_HYPHEN = new RegExp(`^(?:${anyOf(wordsFor("joinsHalves"))})\\s`);
/** Before or after these a hyphen is part of the word; any other was put there by the typesetter. */
const FIRST_HALF =
  /(?:^|[^\p{L}])(?:\p{L}|\p{L}+-\p{L}+|self|cross|well|high|low|long|short|full|real|non|end|one|two|three|four|five|six|ten|first|third|large|small|open|day|year|month|user|data|on|front|back)-$/iu;
const SECOND_HALF =
  /^(?:\p{L}+-|(?:based|driven|facing|oriented|related|level|time|term|scale|wide|free|friendly|up|offs?|house|site|making|owned|led)\b)/u;

/** "ภาย" is nothing without "ใต้". */
const LEADS_ON = new Set(wordsFor("endsNoLine"));
const LONGEST_WORD = 30;
/** Thai sets no space before such a word. */
export const leadsOnInThai = (text: string): boolean =>
  /[\u0e00-\u0e7f]$/.test(text) && LEADS_ON.has(wordsIn(text.slice(-LONGEST_WORD)).at(-1) ?? "");

/** "เชื่อมไฟฟ้า ขับ" above "รถยนต์": a verb alone behind its space lacks what it is done to. */
const LONE_VERB = new RegExp(`\\S (?:${anyOf(wordsFor("needsObject"))})$`);
export const lacksObject = (text: string): boolean => LONE_VERB.test(text);

const wordSet = (...names: Parameters<typeof wordsFor>[0][]) =>
  new Set(names.flatMap((name) => wordsFor(name).map(atsNorm)));
const OPENS = wordSet("opensClause");
const STANDS_ALONE = wordSet("standsAlone");
const ENDS = wordSet("endsClause");
const NEEDS_NEXT = wordSet("needsNext", "opensClause");
const BUILDING = `(?:${anyOf(wordsFor("buildings"))})`;
/** "อาคารพาณิชย์" above "โกดัง โรงงาน" */
const BUILDING_AT_END = new RegExp(`(?:^| )${BUILDING}\\S*$`);
const IS_BUILDING = new RegExp(`^${BUILDING}(?: |$)`);
const MACHINE = `(?:${anyOf(wordsFor("machines"))})`;
/** "ดูแลเครื่องฉีดพลาสติก" above "ชิลเลอร์ ตู้ MDB" */
const MACHINE_AT_END = new RegExp(`${MACHINE}\\S+$`);
const IS_MACHINE = new RegExp(`^${MACHINE}`);
const LEGAL_FORM = `(?:${anyOf(wordsFor("legalForms").filter(isThai))})`;
const [IS_LEGAL_FORM, ENDS_FIRM] = [new RegExp(`^${LEGAL_FORM}`), new RegExp(`${LEGAL_FORM}$`)];

/** "2 เครื่อง" are two machines, where "เครื่อง" alone, or behind a year, would need to say which. */
const IS_COUNT = new RegExp(`(?<!\\d)\\d{1,3}(?:,\\d{3})* ?(?:${anyOf(wordsFor("counted"))})$`);

const MORE_OF_COUNT = new RegExp(`^(?:${anyOf(wordsFor("saysMoreOfCount"))})`);

/** "ผัด" above "แกง ยำ": a list in which each item is one word. */
function areItemsOfOneWord(above: string, below: string): boolean {
  const [next = "", another = "", ...others] = below.split(" ", 3);
  const items = [above.split(" ").at(-1) ?? "", next, another];
  return !others.length && !isPlace(another) && items.every((item) => isThai(item) && wordsIn(item).length === 1);
}

/** "ทำแผนการ" above "สอน ดูแลเด็ก": a verb alone is the rest of a noun. */
const MAKES_NOUN = new RegExp(`(?:${anyOf(wordsFor("makesNoun"))})$`);

/** "นิคมฯ" above "ปิ่นทอง", "เลื่อนตำแหน่ง" above "ม.ค. 2565": Thai sets a space beside what it shortens. */
export const isBesideAbbreviation = (above: string, below: string): boolean =>
  above.endsWith("ฯ") || /^(?:[\u0e01-\u0e2e]{1,3}\.){2}/.test(below);

/** No page cuts a word: where the two would be other words together, a space stood between them. */
function areOtherWordsTogether(above: string, below: string): boolean {
  const [last = "", next = ""] = [above.split(" ").at(-1)?.slice(-LONGEST_WORD), below.split(" ", 1)[0]];
  return !beginsWord(last + next, last.length);
}

/**
 * Thai sets a space between two things that somebody says, and none between their words. Where a line ends nothing shows
 * which it was but the words: "ดูแลสวน" and "ตัดหญ้า" are two deeds, "งานเดินท่อ" and "งานแอร์" two items of a list.
 */
function areApart(above: string, below: string): boolean {
  if (isBesideAbbreviation(above, below) || areOtherWordsTogether(above, below)) return true;
  if (areItemsOfOneWord(above, below)) return true;
  const last = wordsIn(above.split(" ").at(-1)?.slice(-LONGEST_WORD) ?? "").at(-1) ?? "";
  const next = wordsIn(below.slice(0, LONGEST_WORD))[0] ?? "";
  if (IS_LEGAL_FORM.test(below) || ENDS_FIRM.test(above)) return true;
  if (IS_COUNT.test(above)) return !MORE_OF_COUNT.test(below);
  if (NEEDS_NEXT.has(last)) return false;
  if (isPlace(last) && isPlace(below.split(" ")[0] ?? "")) return true;
  if (BUILDING_AT_END.test(above) && IS_BUILDING.test(below)) return true;
  if (MACHINE_AT_END.test(above) && IS_MACHINE.test(below)) return true;
  const [item = "", ...further] = below.split(" ", MOST_COMPARED).map(atsNorm);
  if (item === next && MAKES_NOUN.test(above)) return false;
  if (OPENS.has(next) || ENDS.has(last) || (item === next && STANDS_ALONE.has(next))) return true;
  const others = [...above.split(" ").slice(-MOST_COMPARED).map(atsNorm), ...further];
  return next.length > 2 && item !== next && others.some((other) => other !== item && other.startsWith(next));
}
const MOST_COMPARED = 8;

const PART_OF_ADDRESS = `(?:${anyOf(wordsFor("partsOfAddress").filter(isThai))})`;
const IN_ADDRESS = new RegExp(`(?:^| )${PART_OF_ADDRESS}\\S*$`);
const BEGINS_PART = new RegExp(`^${PART_OF_ADDRESS}`);

/** "www.linkedin.com/in/ann-": the hyphen is part of the link; and "linkedin.com/in/" is nobody's. */
export const endsInCutLink = (text: string) =>
  /(?:^|[\s(:])(?:https?:\/\/|www\.)?[\w-]+(?:\.[\w-]+)+\/(?:\S*-|in\/)$/.test(text);

/** "ann.lee" above "@example.com", "ann.lee@" above "example.com" */
export const isCutEmail = (above: string, below: string): boolean =>
  (/[\w-]$/.test(above) && /^@[\w-]+\./.test(below)) || (/\w@$/.test(above) && /^[\w-]+\.\w/.test(below));

/** "คลินิกณิชา", and below it where it is */
const STREET = /^(?:ถ|ซ)\. ?[\u0e00-\u0e7f]/;

/** Two lines of one text, with the word that was cut between them whole again. */
export function joinedTexts(above: string, below: string, lineEnd?: LineEnd): string {
  if (lineEnd === "space") return `${above} ${below}`;
  if (lineEnd === "tight" && isThai(above.slice(-1))) return thaiJoin(above, below);
  if (/[\u0e00-\u0e7f]$/.test(above) && /^[\u0e00-\u0e7f]/.test(below)) {
    // A course and who taught it.
    const isSchoolBelow = isSchool(below.split(" ")[0] ?? "") && isDegree(above);
    if (isSchoolBelow || STREET.test(below) || (IN_ADDRESS.test(above) && BEGINS_PART.test(below)))
      return `${above} ${below}`;
    return leadsOnInThai(above) || !areApart(above, below) ? thaiJoin(above, below) : `${above} ${below}`;
  }
  // A narrow column cuts an address too: "ann.lee" above "@example.com".
  if (isCutEmail(above, below) || endsInCutLink(above)) return above + below;
  // "2017–" above "2022" or "heute"
  if (/\d[–—]$/.test(above) && /^(?:\d|\S+$)/.test(below)) return above + below;
  if (!/[\p{L}\p{M}\d]-$/u.test(above) || HANGING_HYPHEN.test(below)) return `${above} ${below}`;
  const end = above.slice(-30);
  // Where the file tells that a text was cut, its typesetter's hyphens are gone: "quick-" above "change" is the owner's.
  const isCut =
    lineEnd !== "cut" &&
    /\p{Ll}-$/u.test(end) &&
    /^\p{Ll}/u.test(below) &&
    !FIRST_HALF.test(end) &&
    !SECOND_HALF.test(below);
  return (isCut ? above.slice(0, -1) : above) + below;
}
