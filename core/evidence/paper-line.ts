// Whether a line names a course, a degree or a licence, which stands among the papers.
import { tellsDeed } from "../text/deeds";
import { namesColleagues } from "../text/guides-others";
import { anyWord, wordsIn } from "../text/words";
import { openingForm } from "../wording/english/verb-phrase";
import { capitalised } from "../wording/rule";

/** What somebody has learnt, and where, is no work of any job. */
const PAPER = new RegExp(
  `${anyWord(`degree bachelor(?:['’]s)? master['’]s b\\.?sc m\\.?sc phd gcses? a-levels? leaving_cert(?:ificate)? ged high_school_diploma
    studium abitur matura(?:nd)? \\p{L}*schulabschluss hochschulreife gesellenbrief meisterbrief staatsexamen
    courses? certificates? certified certification licen[cs]e diploma nvq
    \\p{L}*(?:kurs|schein|lehrgang|zertifikat|fortbildung|weiterbildung|führerausweis|sachkundenachweis|\\p{L}schulung|\\p{L}prüfung)`)}|ผ่านการอบรม|เข้าอบรม|หลักสูตร|ปริญญา|บัณฑิต|^(?:วุฒิ|จบ|ปวส|ปวช)|ใบ(?:ขับ|อนุญาต|รับรอง|ประกาศ)`,
  "iu",
);
/** Whoever did or passed a course has learnt; whoever taught or planned one has worked. */
const GOT =
  /^(?:did|done|got|passed|took|taken|completed|attended|have|has|hold|held|earned|gained) (?:the |my |an? )?| (?:gemacht|bestanden|absolviert|besucht|erworben|abgeschlossen)$/giu;

/** "Learned AWS online", "เคยเรียน AWS ออนไลน์" */
const LEARNT =
  /^(?:I )?(?:have )?(?:learn(?:t|ed)|studied|taught myself|self-taught)(?!\p{L})|(?<!\p{L})(?:gelernt|studiert|beigebracht|belegt)$|^(?:ผม|ดิฉัน|ฉัน)?(?:เคย|กำลัง)?(?:เรียน|ศึกษา)(?!ผู้|คน)/iu;
export const tellsOfLearning = (line: string) => LEARNT.test(line);

/** Who has more to say tells of somebody's exam, or of a course in their work. */
const MOST_WORDS_OF_PAPER = 10;

/** "Forklift licence, renewed in 2024", "Schellack-Kurs (3 Tage)", and no exam of an apprentice. */
export function isPaperLine(line: string): boolean {
  if (tellsOfLearning(line)) return true;
  if (wordsIn(line).length > MOST_WORDS_OF_PAPER || namesColleagues(line)) return false;
  const thing = capitalised(line.replace(GOT, ""));
  return PAPER.test(thing) && !openingForm(thing) && !tellsDeed(thing);
}
