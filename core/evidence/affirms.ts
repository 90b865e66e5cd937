// Whether an answer says that somebody has what was asked for, or would get it. In doubt it does not.
import { ONLY_STUDIED } from "../text/only-studied";
import { anyWord } from "../text/words";
import { BUT, clausesOf, negates, saysNo, YES } from "./denial";
import { hasBlank } from "./topics";

/** A wish, a plan, hearsay, or somebody else's skill: whatever else is said, nothing was done. */
const NOT_DONE = new RegExp(
  `${anyWord(`would will wish hope hoping want wants willing eager keen interested curious intend plan_to planning_to
    going_to like_to love_to happy_to ready_to open_to learn learning studying enrolled soon
    heard read_about watched tutorials? theory ran_out expired lapsed abgelaufen
    würde möchte will werde könnte gerne? bereit interessiert interessiere interesse vor_es lernen erlernen lerne
    aneignen einarbeiten demnächst bald gehört theorie theoretisch`)}|^(?:my|our|an?|the|another|mein\\p{L}?|unser\\p{L}?|ein\\p{L}?|das|die|der) (?:other |andere\\p{L}? )?(?:colleague|team|department|boss|friend|kolleg|abteilung)|^(?:colleagues|kolleg(?:en|innen)) |['’](?:d|ll) |\\?|อยาก|สนใจ|(?:กำลัง|พร้อม|ยินดี|ตั้งใจ|จะ)(?:ที่จะ)?(?:เรียน|ศึกษา|ฝึก)|ได้ยิน|ทฤษฎี|หมดอายุ`,
  "iu",
);
/** Behind a "yes" they only say how much: "Yes, only at weekends." */
const DOUBTFUL = new RegExp(
  `${anyWord(`maybe perhaps probably possibly might could unsure hardly barely only similar instead if zero none nothing
    without_experience tried_it tried_out lack pretend just_add just_write cannot
    vielleicht eventuell kaum nur ähnlich\\p{L}{0,2} stattdessen ausprobiert falls nein niemals nichts leider fehlt fehlen`)}|อาจ|แค่|คล้าย`,
  "iu",
);
/** "I used it daily" speaks of what was asked. */
const SPEAKS_OF_IT = /\b(?:it|them|damit)\b|\bthat(?=[.,!]|$)|\b(?:das|den|die) (?:hab|mach|nutz|benutz|kann)|มัน/i;
/** They sound like a "no" and are none. */
const NO_DENIAL = /no (?:worries|problem)|not only|kein problem|nicht nur|ไม่(?:เพียง|น้อยกว่า|ต่ำกว่า|มีปัญหา)/gi;

/** What it begins with, what speaks of the thing asked, and what takes something back. */
const clausesAbout = (text: string) =>
  clausesOf(text).filter((clause, at) => at === 0 || SPEAKS_OF_IT.test(clause) || BUT.test(clause));

const OF_RECORD = /leumund|strafregister|führungszeugnis|(?:clean|criminal|police) record/i;

/** Neither a "no" nor a wish. What the answer goes on to say of something else denies nothing that was asked. */
export function tellsOfHaving(answer: string, asked = ""): boolean {
  const said = answer.trim().toLowerCase();
  // "No criminal record" may be what is asked.
  const text = asked ? said.replaceAll(asked.toLowerCase(), "it") : said;
  if (!text || saysNo(text) || hasBlank(text)) return false;
  if (NOT_DONE.test(text) || ONLY_STUDIED.test(text)) return false;
  const isYes = YES.test(text);
  // "Yes, there is nothing on my record", but not "Yes, but there is an entry"
  if (isYes && OF_RECORD.test(asked)) return !clausesOf(text.replace(YES, "")).some((clause) => BUT.test(clause));
  return !clausesAbout(text.replace(YES, "")).some(
    (clause) => negates(clause.replace(NO_DENIAL, "")) || (!isYes && DOUBTFUL.test(clause)),
  );
}

/** "Yes, I have it already" is no will to get it. */
export const hasAlready = (answer: string) =>
  !negates(answer) && /(?<!\p{L})(?:already|schon|got it|have it|passed|bestanden)(?!\p{L})|มีแล้ว|มีอยู่แล้ว/iu.test(answer);

/** "Not yet, but I'd do the course": asked for the will, a wish is the answer. */
export const isWilling = (answer: string) => {
  if (hasAlready(answer)) return false;
  const clauses = clausesOf(answer.replace(YES, ""));
  return (
    (YES.test(answer.trim()) && !saysNo(answer)) ||
    clauses.some((clause) => WILL.test(clause) && !MUST.test(clause) && !negates(clause))
  );
};
/** "I'd have to learn it" */
const MUST = /(?:would|['’]d) (?:have|need) to(?!\p{L})|(?<!\p{L})müsste/iu;
const WILL = new RegExp(
  `${anyWord("would will willing happy glad ready planning booked enrolled würde? werde bereit gerne? mach(?:e|en)? angemeldet")}|['’](?:d|ll) |ยินดี|พร้อม|สนใจ|อยาก`,
  "iu",
);
