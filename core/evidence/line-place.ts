// Under which entry of the résumé a line stands while its owner has not said otherwise.
import type { LinePlace } from "../contract/answer-line";
import { sharedWords, tellingWordsOf } from "../jobs/match/tellers";
import { guidesOthers } from "../text/guides-others";
import { anyWord, sharedStems, stemsOf, wordsIn } from "../text/words";
import { openingForm } from "../wording/english/verb-phrase";
import { entryNamedIn } from "./entries";
import { skillsAlone } from "./only-skills";
import { AMONG_PAPERS, AMONG_SKILLS, NOWHERE } from "./own-line";
import { isPaperLine } from "./paper-line";

const BUDDHIST_YEARS = 543;
/** The 2000 of "2000 Kunden" is mostly an amount. */
const YEAR = /(?<![\d.,])(?:19\d\d|20(?!00)\d\d|25\d\d)(?![.,]?\d)/g;
const SINCE = /(?<!\p{L})(?:since|seit)(?!\p{L})|ตั้งแต่/iu;

/** The year in which something ends that has not ended. */
export const STILL = 9_999;

function yearsIn(line: string): number[] {
  const years = (line.match(YEAR) ?? []).map(Number).map((year) => (year > 2400 ? year - BUDDHIST_YEARS : year));
  return years.length && SINCE.test(line) ? [...years, STILL] : years;
}

/** "3 years of home visits as a carer", "ตอนเป็นพนักงานขาย", "เคยคุมเครื่อง CNC" */
const AS = /(?<!\p{L})(?:as|als) (?:an? |the )?(?=\p{L})|(?:ตอน|สมัย|ช่วง)เป็น|(?<!ไม่|คุ้น)เคย(?:เป็น)?/iu;
/** "พนักงานคุมเครื่อง CNC" is whoever has done that. */
const THAI_STAFF = /^(?:พนักงาน|เจ้าหน้าที่)(?=\S)/;

/** "At Wistan Hall I had an assistant", "Bei Rehm zwei Azubis begleitet", "In der Bäckerei hatte ich 6 Leute" */
const AT = /(?<!\p{L})(?:[Aa]t|[Ff]or|[Bb]ei|[Ff]ür|[Ii]n der) (\p{Lu}[\p{L}-]+)/gu;

/** The name of the job whose employer or title a line names; nowhere for one of several. */
export function jobNamedIn(line: string, jobs: readonly LinePlace[]): string | undefined {
  const short = stemsOf([...line.matchAll(AT)].map(([, name]) => name).join(" "));
  const [there, ...others] = jobs.filter(
    (job) => entryNamedIn([job])(line) || sharedStems(short, stemsOf(job.organisation)),
  );
  // Of several posts with one employer, the latest.
  if (there && others.every(({ organisation }) => organisation === there.organisation)) return there.name;
  const [, ...behind] = line.split(AS);
  const stems = stemsOf(behind.join(" "));
  const [titled, another] = jobs.filter(({ title }) => {
    const own = stemsOf(title.replace(THAI_STAFF, ""));
    return own.size > 0 && sharedStems(stems, own) === own.size;
  });
  return titled && !another ? titled.name : there && NOWHERE;
}

/** Done for no employer, or for none of today. */
const ELSEWHERE = new RegExp(
  `${anyWord(`volunteer(?:ed|ing|s)? charity church clubs? fire_(?:brigade|department) hobby i_left
    (?:old|last|previous|former|first)_(?:job|employer|firm|company|boss) as_an?_(?:student|trainee|apprentice)
    my_(?:(?:spare|free)_time|studies|training|apprenticeship|internship|uncle|aunt|brother|sister|father|mother|dad|mum|mom|parents|family)(?:['’]s)?
    \\p{L}*(?:feuerwehr|verein)s? ehrenamt\\p{L}* freiwillige\\p{L}* kirchengemeinde freizeit damals
    (?:letzten|alten|früheren|ersten)_(?:job|stelle|firma|arbeitgeber|betrieb) (?:in|während|aus)_meiner_(?:ausbildung|lehre) (?:in|während)_der_(?:ausbildung|lehre)(?!_(?:von|der|unserer|für|neuer)) im_(?:studium|praktikum)
    meine?[mnrs]?_(?:onkel|tante|bruder|schwester|vater|mutter|eltern|familie)`)}|(?:ที่ทำงาน|งาน|บริษัท)เ(?:ก่า|ดิม)|(?<!นักศึกษา|นักเรียน|น้อง|เด็ก)(?:ตอน|ช่วง)(?:เรียน|ฝึกงาน)|เวลาว่าง|งานอดิเรก|อาสา|ชมรม|ช่วย(?:งาน)?(?:ที่บ้าน|ครอบครัว)`,
  "iu",
);
const TODAY = new RegExp(
  `${anyWord("now currently (?:I|we)(?:['’](?:m|re)|_(?:am|are|do|use|run|look)) jetzt derzeit aktuell zurzeit momentan inzwischen seitdem täglich")}|ตอนนี้|ปัจจุบัน|ทุก|(?:วัน|เดือน|ปี|สัปดาห์|กะ|รอบ|ครั้ง)ละ`,
  "iu",
);

/** Nearly all telling words of a line, and more than a chance. */
const SAME_THING = { share: 0.9, words: 2 };
/** So many more words an earlier job shares with a line than the present one. One alone may be chance, unless it names an employer. */
const CLEARLY_MORE = 2;

/**
 * The entry that a line names by its employer, title or years, or else the question that it answers, or that has told the
 * same thing already. Nearly all other lines are of the job of today. Where an earlier one is nearer, or the line is of
 * another time, nobody can know.
 */
export function placeFor(line: string, places: readonly LinePlace[], question = ""): string {
  if (isPaperLine(line)) return AMONG_PAPERS;
  if (skillsAlone(line).length) return AMONG_SKILLS;
  const jobs = places
    .filter(({ isJob }) => isJob)
    .toSorted((one, other) => (other.years?.[1] ?? 0) - (one.years?.[1] ?? 0));
  const nameIn = (text: string) => entryNamedIn(places)(text)?.name ?? jobNamedIn(text, jobs);
  const named = nameIn(line) ?? nameIn(question);
  if (named) return named;
  const shared = (text: string, ...told: string[]) =>
    sharedWords(tellingWordsOf(text), tellingWordsOf(told.join("\n"))).length;
  const [elsewhere] = ELSEWHERE.exec(line) ?? [];
  if (elsewhere) return theOnly(places.filter(({ name, lines = [] }) => shared(elsewhere, name, ...lines)));

  const isThere = ({ town }: LinePlace) => Boolean(town) && wordsIn(line).includes(wordsIn(town ?? "")[0] ?? "");
  const there = jobs.filter(isThere);
  if (there.length && !there.includes(jobs[0] as LinePlace)) return theOnly(there);

  const told = yearsIn(line);
  const then = jobs.filter(({ years }) => !years || told.every((year) => year >= years[0] && year <= years[1]));
  const [latest, ...earlier] = then;
  if (!latest || latest !== jobs[0]) return theOnly(then);
  if (told.length || TODAY.test(line) || openingForm(line) === "base") return latest.name;

  const isSame = (own: string) =>
    shared(line, own) >= Math.max(SAME_THING.words, SAME_THING.share * tellingWordsOf(own).length);
  const same = theOnly(jobs.filter(({ lines = [] }) => lines.some(isSame)));
  if (same !== NOWHERE) return same;
  const nearness = ({ title, organisation, lines = [] }: LinePlace) =>
    shared(line, title, organisation, ...lines) + shared(line, organisation);
  const guides = ({ lines = [] }: LinePlace) => lines.some(guidesOthers);
  const isNearer = (job: LinePlace) =>
    nearness(job) >= nearness(latest) + CLEARLY_MORE || (guidesOthers(line) && guides(job) && !guides(latest));
  return earlier.some(isNearer) ? NOWHERE : latest.name;
}

const theOnly = ([one, another]: readonly LinePlace[]): string => (one && !another ? one.name : NOWHERE);
