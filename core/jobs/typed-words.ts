import { isThai } from "../text/thai";
import { withoutOtherForms } from "../trades/read-title";
import { titleEvidence } from "../trades/titles";
import { countryOf } from "./places";
import { searchWords } from "./search-words";

/** They ask for a job, not for which. */
const ASKING = new Set(
  searchWords(
    `a an the for in at near me as and of job jobs vacancy vacancies career careers work hiring position positions role roles
    als in bei im am für und der die das als nach nähe stelle stellen stellenangebote stellenangebot jobangebote arbeit
    งาน หางาน สมัครงาน รับสมัคร ตำแหน่ง ที่ ใน และ แถว จังหวัด`,
  ),
);
const ASKING_IN_THAI = /^(?:หางาน|สมัครงาน|รับสมัคร|ตำแหน่ง|งาน)(?=.{3})|(?:ที่|ใน|แถว|จังหวัด)$/g;
/** Towns by a river: "Frankfurt am Main". */
const BY_A_RIVER = /(?<=\p{L}) (?:am|an der) \p{L}+/giu;
const SHORTEST_THAI_PLACE = 4;
/** They say when somebody works, not what. */
const PART_TIME =
  /(?<![\p{L}\p{M}])(?:part[ -]?time|teilzeit(?:stelle|job)?|mini-?job|geringfügig|halbtags)(?![\p{L}\p{M}])|พาร์?[ทต]ไท(?:ม์|ม)?|นอกเวลา|ไม่เต็มเวลา/giu;
const OTHER_HOURS =
  /(?<![\p{L}\p{M}])(?:(?:full|flexi)[ -]?time|vollzeit(?:stelle|job)?|(?:night|day|late|early) shifts?|(?:nacht|früh|spät|tag)schicht|weekends?|evenings?|wochenende|abends)(?![\p{L}\p{M}])|เต็มเวลา|งานประจำ|กะ(?:กลางคืน|ดึก|เช้า|บ่าย)/giu;

/** No posting is called so, but people type it: "remote accountant". */
const FROM_HOME =
  /(?<![\p{L}\p{M}])(?:remote|home[ -]?office|(?:work(?:ing)? )?(?:from|at) home|von (?:zu hause|daheim)(?: aus)?)(?![\p{L}\p{M}])|(?:ทำงาน)?(?:ที่|จาก)บ้าน/giu;
const NOT_THE_WORK = [BY_A_RIVER, PART_TIME, OTHER_HOURS, FROM_HOME];

export const asksForHome = (typed: string): boolean => typed.search(FROM_HOME) >= 0;

/** Whether a search asks for a job of shorter hours. */
export const asksForPartTime = (typed: string): boolean => typed.search(PART_TIME) >= 0;

/** The words of a search as somebody types it: "Stellen als Lehrer/in in Köln" asks for "lehrer" and "köln". */
export function typedWords(typed: string): string[] {
  const words = searchWords(
    NOT_THE_WORK.reduce((text, words) => text.replace(words, " "), withoutOtherForms(typed)),
  ).flatMap((word) => (isThai(word) ? apart(word) : word));
  return words.filter((word) => word && !ASKING.has(word));
}

/** Thai writes "งานพยาบาลกรุงเทพ" as one word. */
function apart(run: string): string[] {
  if (titleEvidence(run) === 1) return [run];
  for (let at = 0; at <= run.length - SHORTEST_THAI_PLACE; at++) {
    const place = run.slice(at);
    if (countryOf(place)) return [run.slice(0, at).replace(ASKING_IN_THAI, ""), place];
  }
  return [run.replace(ASKING_IN_THAI, "")];
}
