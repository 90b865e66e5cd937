// What somebody is and not what they did: when they were born, whom they married, where they live. It proves no work, so
// it gets no card and no question, and no text for the public may tell it.
import { isThai } from "../text/thai";
import { wordsIn } from "../text/words";

const DATE = "\\d{1,2}[./ -]|(?:19|20|25)\\d\\d";
const BORN = new RegExp(
  `^(?:d\\.?o\\.?b\\.?|(?:date of birth|born|geburtsdatum|geboren|geb\\.?)(?!\\p{L})|(?:วัน(?:เดือนปี)?)?เกิด)\\D{0,40}(?:${DATE})`,
  "iu",
);
/** Each alone, or one after the other: "married, 2 children". */
const STATUS = new RegExp(
  `^(?:${[
    "(?:marital status|familienstand|สถานภาพ(?:สมรส)?)?[: ]*(?:un)?(?:married|single|divorced|widowed|engaged|verheiratet|ledig|geschieden|verwitwet|โสด|สมรส|แต่งงานแล้ว)",
    "(?:\\d{1,2}|one|two|three|four|no|an?|eine?|zwei|drei|vier|keine) (?:(?:small|grown(?:-up)?|young|erwachsene|kleine) )?(?:kids?|child(?:ren)?|sons?|daughters?|kind(?:er)?|söhne?|töchter|tochter)",
    "(?:aged?|alter|อายุ)[: ]*\\d\\d(?: (?:years?(?: old)?|jahre|ปี))?",
    "\\d\\d (?:years? old|jahre alt)",
    "(?:nationality|citizenship|religion|gender|sex|height|weight|staatsangehörigkeit|nationalität|konfession|geschlecht|größe|gewicht|เพศ|ศาสนา|สัญชาติ|เชื้อชาติ|ส่วนสูง|น้ำหนัก)[: ]+\\S+(?: \\S+)?",
    `\\d['’′]\\d{1,2}(?:["”″]|'')?`,
    "\\d{2,3} ?(?:lbs?|kgs?|kilos?|cm|กก|กิโล|ซม)\\.?",
    "(?:มี)?(?:ลูก|บุตร) ?\\d{1,2} ?คน",
    "(?:jahrgang|jg\\.?|year of birth:?|born(?: in)?) (?:19|20)\\d\\d",
    "(?:male|female|männlich|weiblich|non-smoker|nichtraucher(?:in)?)",
  ].join("|")})$`,
  "iu",
);
const STREET = new RegExp(
  [
    "^\\d{1,4}\\w?,? (?:\\p{Lu}[\\p{L}'’]+ ){1,3}(?:Street|St|Road|Rd|Lane|Avenue|Ave|Drive|Close|Way|Court|Terrace|Crescent)\\b",
    // "Opened a second shop in spring 2020" has more words than a street, and a year for its number.
    "^(?=\\S+(?: [^\\s,]+){0,4}(?:,|$))\\p{Lu}[\\p{L}. -]*(?:str(?:\\.|aße|asse)|weg|gasse|allee|platz|(?<!sp)ring|damm) ?\\d{1,4} ?\\w?(?:,|$)",
    "^\\d[\\d/ ]* ?(?:หมู่|ม\\.|ถ\\.|ถนน|ซอย|ซ\\.|ต\\.|ตำบล|แขวง)",
  ].join("|"),
  "u",
);
/** Thai sets only spaces between them, and one inside each as well. */
const NEXT_IN_THAI = /[,;|/·]| (?<!(?:สถานภาพ|สมรส|น้ำหนัก|ส่วนสูง|อายุ|เพศ|ศาสนา|สัญชาติ|เชื้อชาติ):? )(?!\d|คน|กก|กิโล|ซม|ปี)/u;
const partsIn = (plain: string) =>
  plain.split(isThai(plain) ? NEXT_IN_THAI : / ?[,;|/·] ?| und | and /).map((part) => part.trim());
const LONGEST = 20;
/** "Born in Leeds, I have run kitchens for 12 years" */
const GOES_ON = /, (?:I|ich) \p{Ll}/u;

/** "Schweizer, Jahrgang 1985": of a line below somebody's name one part tells what the others are. */
export const tellsStatus = (text: string): boolean => partsIn(text.trim()).some((part) => STATUS.test(part));

export function isPersonal(text: string): boolean {
  const plain = text.trim().replace(/[.;]$/, "");
  if (wordsIn(plain.slice(0, 300)).length > LONGEST) return false;
  const parts = partsIn(plain);
  const ofStatus = parts.filter((part) => STATUS.test(part)).length;
  // "Baker, 47, married, two children"
  return (
    (BORN.test(plain) && !GOES_ON.test(plain)) ||
    STREET.test(plain) ||
    ofStatus === parts.length ||
    (ofStatus > 1 && ofStatus * 2 > parts.length)
  );
}

/** "Class 1 licence", "Available immediately", "Nichtraucher": what people set below their name and an employer wants to know. */
const IN_SHORT = new RegExp(
  [
    "(?<!\\p{L})(?:non-?smok(?:er|ing)|available|immediate start|licen[cs]ed?|own (?:car|van|vehicle|transport|tools)|willing to (?:travel|relocate)|right to work|work permit|security clear(?:ed|ance))(?!\\p{L})",
    "(?<!\\p{L})(?:nichtraucher(?:in)?|verfügbar|führerschein|führerausweis|fahrerlaubnis|eigene[rs] (?:pkw|auto|wagen|fahrzeug)|(?:reise|umzugs|schicht)bereit|ungekündigt|arbeitserlaubnis)(?!\\p{L})",
    "ไม่สูบบุหรี่|เริ่มงานได้|พร้อมเริ่มงาน|ใบขับขี่|ใบอนุญาต|(?:รถยนต์|รถ)ส่วนตัว|มีรถ(?:ยนต์|จักรยานยนต์|มอเตอร์ไซค์)|เกณฑ์ทหาร",
  ].join("|"),
  "iu",
);
const LONGEST_IN_SHORT = 60;

export const tellsInShort = (text: string): boolean => text.length < LONGEST_IN_SHORT && IN_SHORT.test(text);
