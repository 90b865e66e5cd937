// "What do they pay?": a job's advert that is open on the screen, and the part of it that somebody asks for.
import type { LanguageCode } from "../text/language";
import { isSmallWord, sharedStems, stemsOf, wordsIn } from "../text/words";
import { asksHer } from "./asking";

/** "Read me the advert." */
const ADVERT =
  /(?<!\p{L})(?:read|tell|show|lies|lesen|les)(?!\p{L}).*(?<!\p{L})(?:advert|ad|posting|job description|anzeige|stellenanzeige|ausschreibung)(?!\p{L})|อ่านประกาศ|(?<!\p{L})how (?:do|can|would|should) i apply|wie (?:kann|soll) ich mich (?:da |dort )?bewerben|สมัคร(?:ยังไง|อย่างไร|ที่ไหน)/iu;
const READS = /(?<!\p{L})(?:read|lies|lesen|vorlesen|les)(?!\p{L})|อ่าน/iu;

/** What people ask for, in the words of adverts. */
const TOPICS: readonly RegExp[] = [
  /(?<!\p{L})(?:pay|pays|paid|salary|wages?|money|earn|per hour|zahlen|gehalt|lohn|verdien\p{L}*|vergütung|brutto|tarif\p{L}*|eur|gbp|usd|chf|thb)(?!\p{L})|[€£$฿]|เงินเดือน|บาท|ค่าจ้าง/iu,
  /(?<!\p{L})(?:hours?|shifts?|days|weekends?|part[ -]time|full[ -]time|arbeitszeit\p{L}*|schicht\p{L}*|stunden|wochenende\p{L}*|teilzeit|vollzeit)(?!\p{L})|เวลาทำงาน|กะ(?=[ก-๙ ])|วันหยุด|ชั่วโมง/iu,
  /(?<!\p{L})(?:apply|application|apply by|phone|call us|bewerben|bewerbung\p{L}*|telefon|tel)(?!\p{L})|สมัคร/iu,
  /(?<!\p{L})(?:experience|qualifications?|certificates?|degree|requirements?|licen[cs]e|erfahrung|ausbildung|abschluss|voraussetzung\p{L}*|führerschein)(?!\p{L})|ประสบการณ์|วุฒิ|คุณสมบัติ|อายุ/iu,
];

/** "What would they pay?" */
const OF_THEM = /(?<!\p{L})(?:they|does it (?:say|pay)|die|da|man)(?!\p{L})|เขา/iu;
/** A draft speaks of experience and hours as well, but never of pay. */
export const isOfAdvert = (said: string, language: LanguageCode, isInDraft = false): boolean =>
  ADVERT.test(said) ||
  (asksHer(said, language) &&
    OF_THEM.test(said) &&
    TOPICS.slice(0, isInDraft ? 1 : undefined).some((topic) => topic.test(said)));

/** Of money, where nothing else is named. */
const HOW_MUCH = /(?<!\p{L})(?:how much|wie ?viel)(?!\p{L})/iu;
const MOST_WORDS_READ = 45;
const MOST_LINES = 2;

export const asksOfAdvert = (said: string, language: LanguageCode): boolean =>
  READS.test(said) || asksHer(said, language) || TOPICS.some((topic) => topic.test(said));

/** The lines that somebody asks for, or how it begins; undefined when it says nothing of that. */
export function partOfAdvert(text: string, said: string): string | undefined {
  const lines = text.split("\n").map((line) => line.trim());
  const telling = lines.filter((line) => wordsIn(line).length > 2);
  const topic = TOPICS.find((words) => words.test(said)) ?? (HOW_MUCH.test(said) ? TOPICS[0] : undefined);
  const about = telling.filter((line) => (topic ? topic.test(line) : sharedStems(stemsOf(said), stemsOf(line)) > 1));
  if (about.length) return about.slice(0, MOST_LINES).join(" ");
  if (topic || !READS.test(said)) return undefined;
  const words = telling.join(" ").split(" ");
  return words.slice(0, MOST_WORDS_READ).join(" ") + (words.length > MOST_WORDS_READ ? " …" : "");
}

const RARE_LETTERS = 4;
/** The words by which somebody means one line of many. */
const tellingStems = (text: string): string[] =>
  [
    ...stemsOf(
      wordsIn(text)
        .filter((word) => !isSmallWord(word))
        .join(" "),
    ),
  ].filter((stem) => stem.length >= RARE_LETTERS);

/** The one that shares the most of what was said. */
export function lineAbout(said: string, lines: readonly string[]): string | undefined {
  const stems = tellingStems(said);
  const shares = lines.map((line) => {
    const there = stemsOf(line);
    return stems.filter((stem) => there.has(stem)).length;
  });
  const most = Math.max(0, ...shares);
  return most ? lines[shares.indexOf(most)] : undefined;
}
