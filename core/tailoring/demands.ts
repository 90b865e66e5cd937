// What of a posting a document may repeat. A posting is a stranger's text.

import { kindOfClaim } from "../evidence/card-kind";
import type { Posting, ScoredJob } from "../jobs/match/posting";
import { isPaper, isProvable } from "../jobs/match/posting-asks";
import { yearsAsked } from "../jobs/match/posting-conditions";
import { type Demand, demandsIn } from "../jobs/match/posting-parts";
import { pattern } from "../text/pattern";
import { anyWord } from "../text/words";
import { withoutStop } from "../writing/sentences";
import { askedOfLetter } from "./letter/asked";

export type { Demand };

const MOST_DEMANDS = 30;
const LONGEST_DEMAND = 260;

/** Markup, addresses and numbers to ring, and what is to be sent in. */
const HOSTILE = new RegExp(
  `[<>{}\`]|https?:|www\\.|javascript:|@|${anyWord(`the_(?:candidate|applicant) cover_letter r[eé]sum[eé] cv anschreiben
    lebenslauf`)}|เรซูเม่|แชร์|(?<!\\d)0\\d{2,5}[ /-]+\\d[\\d /-]{4,}|\\d{3}[- ]\\d{3}[- ]\\d{4}`,
  "iu",
);

/** What is asked of the person, needed things first. */
export const termsAsked = ({ asks }: Posting): string[] =>
  asks.flatMap(({ text }) =>
    text.length <= LONGEST_DEMAND && !HOSTILE.test(text) && !askedOfLetter(text).length ? text : [],
  );

/** "You will", "Sie werden": the list below goes on, and says what. */
const OPENS_LIST =
  /^(?:you(?:['’]ll)?|sie|du|ihr)(?: (?:will|must|should|can|have|are|need|werden|wirst|werdet|sind|bist|haben|hast|können|kannst|sollten|solltest))?(?: (?:also|be|have|to|auch))*$/iu;

export const demandsOf = ({ desc }: Pick<ScoredJob, "desc">): Demand[] =>
  demandsIn(desc)
    .filter(({ text }) => text.length <= LONGEST_DEMAND && !HOSTILE.test(text) && !askedOfLetter(text).length)
    .slice(0, MOST_DEMANDS)
    .map((demand) => ({ ...demand, text: withoutStop(demand.text.replace(WITH_WHAT, "").replace(FOR_WHAT, "")) }))
    .filter(({ text }) => !OPENS_LIST.test(text.replace(/[:… ]+$/, "")));

/** "Hit the daily plan; we use SAP for production bookings" */
const WITH_WHAT = /[,;–-] ?(?:we|wir) (?:use|work (?:with|in)|nutzen|verwenden|arbeiten mit) .*$/i;

/** "Recommend products (you'll earn 10 % on each)" */
const FOR_WHAT =
  / ?\((?:you(?:['’]ll| will|['’]re| are)? (?:earn|get|receive|be paid|paid)|(?:dafür )?(?:sie|du) (?:erhalten|erhältst|bekommen|bekommst|verdienen|verdienst)|(?:คุณ)?(?:จะ)?(?:ได้รับ|ได้ค่า|มีค่าคอม))[^()]*\)/iu;

/** "It's a proper kitchen", "Join a team of three", "Write to us", "Full job description": no work of whoever has the job. */
const NO_WORK = pattern("iu")`
  ^(?:(?:join|joining|(?:report|reporting|belong) to) (?:an?|our|the|us)|(?:ein )?teil (?:eines|unseres)|it|this|that|
  they|these|there|we|(?:hybrid|remote|on-?site)(?= \S+$| ?[/,–-])|(?:full )?job (?:description|details)(?=:?$)|
  location:|stellenbeschreibung(?=:?$)|รายละเอียดงาน(?=:?$)|our|the|expect|you(?: will|['’]ll) have|
  [^\s\u0e00-\u0e7f]+$|es|das|wir|unser\p{L}*)(?!\p{L})|(?<!\p{L})(?:to|tell|write) us(?!\p{L})|^\p{L}+ uns(?!\p{L})|
  [!?]$`;

/** "Quay Foods is a family firm", "Hours: nights", "Requisition ID: 418826" */
const OF_THE_FIRM = pattern("u")`
  ^(?:Requisition|Req|Job|Posting|Reference|Closing|Vacancy)\.? (?:ID|No|Number|Ref\p{Ll}*|
  (?:Start |End |Closing )?Date|Code)(?!\p{L})|^[Hh]ere['’]s how |
  ^(?:\p{Lu}\S* |& |of )+(?:is|are|was|has|have|makes?|provides?|offers?|runs?|ist|sind|hat|bietet)(?!\p{L})|
  ^(?:Hours|Shifts?|Schedule|Pay|Arbeitszeit|Gehalt)[\p{L} ]{0,12}:`;
/** "Der Schulverband Lindau sucht für die Grundschule eine Hausmeisterin" */
const SEEKS =
  /^(?!(?:sie|du|you|kund\p{L}*|customers?)\s).{2,80}? (?:sucht|seeks|(?:is|are) (?:looking for|seeking|recruiting|hiring))(?!\p{L})|(?:เปิด)?รับสมัคร/iu;
/** "มะม่วงมีเดียเป็นเอเจนซี…": Thai has no capitals that would show a name. */
const THAI_FIRM_IS =
  /^\S{2,40}?(?<!ที่|ให้|ซึ่ง|และ|หรือ|สามารถ)(?:เป็น|คือ)(?:หนึ่งใน)?(?:บริษัท|เอเจนซี|ร้าน|โรงแรม|โรงงาน|โรงเรียน|โรงพยาบาล|คลินิก|สตูดิโอ|องค์กร|มูลนิธิ|ธุรกิจ|แบรนด์|ผู้(?:ผลิต|นำ(?:ด้าน|ใน|ตลาด)|ให้บริการ|จัดจำหน่าย|นำเข้า|ส่งออก))|เรากำลัง(?:มองหา|ตามหา|เปิดรับ)/u;
const isWork = (text: string) =>
  !THAI_FIRM_IS.test(text) && !NO_WORK.test(text) && !OF_THE_FIRM.test(text) && !SEEKS.test(text) && isProvable(text);

/** The work itself, in the posting's order, as far as a résumé could show it. */
export const tasksAsked = (job: Pick<ScoredJob, "desc">): string[] =>
  demandsOf(job).flatMap(({ text, isTask }) => (isTask && isWork(text) ? text : []));

/** "c) Train the teams" */
const LETTERED = /^\p{Ll}\) /u;

/** What somebody could tell a story of: neither a paper nor a number of years. */
export const deedsAsked = (job: Pick<ScoredJob, "desc">): string[] =>
  demandsOf(job).flatMap(({ text }) => {
    const isHeld = isPaper(text) || kindOfClaim(text) === "credential" || yearsAsked([text]) !== undefined;
    return isHeld || !isWork(text) ? [] : text.replace(LETTERED, "");
  });
