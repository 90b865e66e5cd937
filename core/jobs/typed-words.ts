import { isThai } from "../text/thai";
import { inPlainTitles } from "../trades/everyday-names";
import { inFull } from "../trades/forms";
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
/** No posting is called so, but people type it: "remote accountant". */
const FROM_HOME =
  /(?<![\p{L}\p{M}])(?:remote|home[ -]?office|(?:work(?:ing)? )?(?:from|at) home|von (?:zu hause|daheim)(?: aus)?)(?![\p{L}\p{M}])|(?:ทำงาน)?(?:ที่|จาก)บ้าน/giu;
/** Few postings say so, and any open one may begin soon. */
const AT_ONCE =
  /(?<![\p{L}\p{M}])(?:immediate start|start(?:ing)? (?:immediately|now)|asap|(?:ab )?sofort)(?![\p{L}\p{M}])|เริ่มงาน(?:ได้)?ทันที|รับด่วน/giu;
/** Their postings say "Junior" or "first year". */
const FOR_BEGINNERS =
  /(?<![\p{L}\p{M}])(?:entry[ -]level|freshers?|(?:no|without|zero) experience(?: (?:needed|required|necessary))?|school leavers?|berufseinst(?:ieg|eiger(?:in)?)|ohne (?:berufs)?erfahrung)(?![\p{L}\p{M}])|(?:เด็ก|นักศึกษา)?จบใหม่|ไม่(?:ต้อง)?มีประสบการณ์/giu;
const NOT_THE_WORK = [BY_A_RIVER, FROM_HOME, AT_ONCE, FOR_BEGINNERS];

export const asksForBeginners = (typed: string): boolean => typed.search(FOR_BEGINNERS) >= 0;
export const asksForHome = (typed: string): boolean => typed.search(FROM_HOME) >= 0;

/** The words of a search as somebody types it: "Stellen als Lehrer/in in Köln" asks for "lehrer" and "köln". */
export function typedWords(typed: string): string[] {
  const named = NOT_THE_WORK.reduce((text, words) => text.replace(words, " "), withoutOtherForms(inFull(typed)));
  const words = searchWords(inPlainTitles(named)).flatMap((word) => (isThai(word) ? apart(word) : word));
  return words.filter((word) => word && !ASKING.has(word));
}

/** What somebody sells belongs to the work: "เซลล์ขายประกัน" sells insurance. */
const SELLS = /^(เซลล์|เซลส์|เซลล์แมน|พนักงานขาย|ตัวแทนขาย)(?:ขาย)?(.{2,})$/;

/** Thai writes "งานพยาบาลกรุงเทพ" as one word. */
function apart(run: string): string[] {
  if (titleEvidence(run) === 1) return [run];
  const [, seller, goods] = SELLS.exec(run) ?? [];
  if (seller && goods && !countryOf(goods)) return [seller, goods];
  for (let at = 0; at <= run.length - SHORTEST_THAI_PLACE; at++) {
    const place = run.slice(at);
    if (countryOf(place)) return [run.slice(0, at).replace(ASKING_IN_THAI, ""), place];
  }
  return [run.replace(ASKING_IN_THAI, "")];
}
