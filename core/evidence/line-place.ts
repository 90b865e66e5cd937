// Under which entry of the résumé a line stands while its owner has not said otherwise.
import type { LinePlace } from "../contract/answer-line";
import { sharedWords, tellingWordsOf } from "../jobs/match/tellers";
import { tellsDeed } from "../text/deeds";
import { guidesOthers } from "../text/guides-others";
import { anyWord, sharedStems, stemsOf, wordsIn } from "../text/words";
import { UNPAID } from "../trades/titles";
import { openingForm } from "../wording/english/verb-phrase";
import { capitalised } from "../wording/rule";
import { entryNamedIn } from "./entries";
import { skillsAlone } from "./only-skills";
import { AMONG_PAPERS, AMONG_SKILLS, NOWHERE } from "./own-line";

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

/** "Forklift licence, renewed in 2024", "Schellack-Kurs (3 Tage)" */
function namesPaper(line: string): boolean {
  if (tellsOfLearning(line)) return true;
  if (wordsIn(line).length > MOST_WORDS_OF_PAPER) return false;
  const thing = capitalised(line.replace(GOT, ""));
  return PAPER.test(thing) && !openingForm(thing) && !tellsDeed(thing);
}

const BUDDHIST_YEARS = 543;
const YEAR = /(?<!\d)(?:19|20|25)\d\d(?!\d)/g;
const SINCE = /(?<!\p{L})(?:since|seit)(?!\p{L})|ตั้งแต่/iu;

/** The year in which something ends that has not ended. */
export const STILL = 9_999;

function yearsIn(line: string): number[] {
  const years = (line.match(YEAR) ?? []).map(Number).map((year) => (year > 2400 ? year - BUDDHIST_YEARS : year));
  return years.length && SINCE.test(line) ? [...years, STILL] : years;
}

/** "3 years of home visits as a carer", "ตอนเป็นพนักงานขาย" */
const AS = /(?<!\p{L})(?:as|als) (?:an? |the )?(?=\p{L})|(?:ตอน|สมัย|ช่วง|เคย)เป็น/iu;

function jobNamedAs(line: string, jobs: readonly LinePlace[]): LinePlace | undefined {
  const [, ...behind] = line.split(AS);
  const stems = stemsOf(behind.join(" "));
  const named = jobs.filter(({ title }) => {
    const own = stemsOf(title);
    return own.size > 0 && sharedStems(stems, own) === own.size;
  });
  return named.length === 1 ? named[0] : undefined;
}

/** So many more telling words an earlier job has to share with a line than the present one. */
const CLEARLY_MORE = 2;

const NOW =
  /(?<!\p{L})(?:now|currently|these days|at the moment|jetzt|derzeit|aktuell|zurzeit|momentan|inzwischen)(?!\p{L})|ตอนนี้|ปัจจุบัน|ทุกครั้ง/iu;

/**
 * The earlier job that tells of the same things. Where the present one has none of them, a word of an earlier employer's name
 * is enough: "96 Wohnungen" are those of the "Wohnanlage". Who guides cleaners is not at the job where they were one.
 */
function placeTellingOf(line: string, [latest, ...earlier]: readonly LinePlace[], unpaid: readonly LinePlace[]) {
  const words = tellingWordsOf(line);
  const sharedWith = (text: string) => sharedWords(words, tellingWordsOf(text)).length;
  const shared = ({ title, organisation, lines = [] }: LinePlace) =>
    sharedWith([guidesOthers(line) ? "" : title, organisation, ...lines].join("\n"));
  const [best] = earlier.map((job) => ({ job, count: shared(job) })).toSorted((one, other) => other.count - one.count);
  if (!best || !latest || NOW.test(line)) return undefined;
  const atLatest = shared(latest);
  if (best.count >= atLatest + CLEARLY_MORE) return best.job;
  if (atLatest) return undefined;
  const named = [
    ...earlier.filter(({ organisation }) => sharedWith(organisation)),
    ...unpaid.filter(({ name }) => sharedWith(name)),
  ];
  return named.length === 1 ? named[0] : undefined;
}

/** Who has taught or led people did so at the one job that tells of it. */
function placeOfGuiding(line: string, jobs: readonly LinePlace[]): LinePlace | undefined {
  if (!guidesOthers(line) || NOW.test(line)) return undefined;
  const [only, another] = jobs.filter(({ lines = [] }) => lines.some(guidesOthers));
  return another ? undefined : only;
}

/** Of another time, of somebody's own, or while they learnt: under the job of today it would claim something. */
const ELSEWHERE = new RegExp(
  `${anyWord(`(?:my|an?)_(?:old|last|previous|former|first)_(?:job|employer|firm|company|boss) (?:my|our)_(?:uncle|aunt|brother|sister|father|mother|dad|mum|mom|parents|family|grand\\p{L}+)(?:['’]s)?
    (?:spare|free)_time as_a_(?:hobby|volunteer|student|trainee) at_(?:uni|university|college) (?:during|in)_my_(?:training|apprenticeship|studies|placement|internship)
    (?:letzten|alten|früheren|vorigen|ersten)_(?:job|stelle|firma|arbeitgeber|betrieb)
    (?:mein|unser)(?:e[mnrs]?)?_(?:onkel|tante|bruder|schwester|vater|mutter|eltern|familie|opa|oma|schwager) (?:privat|ehrenamtlich|freizeit|nebenbei)
    (?:in|während|aus)_(?:der|meiner)_(?:ausbildung|lehre) im_(?:studium|praktikum|verein)`)}|(?:ที่ทำงาน|งาน|บริษัท)เ(?:ก่า|ดิม)|ตอน(?:เรียน|ฝึกงาน)|ช่วงฝึกงาน|เวลาว่าง|งานอดิเรก|อาสาสมัคร|ช่วย(?:งาน)?(?:ที่บ้าน|ครอบครัว)`,
  "iu",
);
const WHILE_LEARNING = /ausbildung|lehre(?!r)|apprentice|trainee|internship|placement|praktik|ฝึกงาน/iu;

/** "Monitoring aus dem Einsatz in der Ausbildung" */
function whereLearnt(line: string, places: readonly LinePlace[]): LinePlace | undefined {
  const learnt = WHILE_LEARNING.test(line) ? places.filter(({ title }) => WHILE_LEARNING.test(title)) : [];
  return learnt.length === 1 ? learnt[0] : undefined;
}

/** The entry that the line names or that tells of the same, else the job of today or the latest, if it was theirs then. */
export function placeFor(line: string, places: readonly LinePlace[]): string {
  if (namesPaper(line)) return AMONG_PAPERS;
  if (skillsAlone(line).length) return AMONG_SKILLS;
  const named = entryNamedIn(places)(line);
  if (named) return named.name;
  const told = yearsIn(line);
  const wasThen = ({ years }: LinePlace) => years && told.every((year) => year >= years[0] && year <= years[1]);
  const jobs = places
    .filter(({ isJob }) => isJob)
    .toSorted((one, other) => (other.years?.[1] ?? 0) - (one.years?.[1] ?? 0));
  const [latest, ...earlier] = jobs;
  const unpaid = places.filter(({ isJob, name }) => !isJob && UNPAID.test(name));
  const meant = jobNamedAs(line, jobs) ?? placeOfGuiding(line, jobs) ?? placeTellingOf(line, jobs, unpaid);
  if (meant && meant !== latest && (!told.length || wasThen(meant))) return meant.name;
  if (ELSEWHERE.test(line)) return whereLearnt(line, places)?.name ?? NOWHERE;
  if (latest && (!told.length || !latest.years || wasThen(latest))) return latest.name;
  return [...earlier, ...places.filter(({ isJob }) => !isJob)].find(wasThen)?.name ?? NOWHERE;
}
