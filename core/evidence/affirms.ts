// Whether an answer says that somebody has a skill. In doubt it does not: one left out harms less than one made up.
import { ONLY_STUDIED } from "../text/only-studied";
import { anyWord, lettersOf, sharedStems, stemsOf, wordsIn } from "../text/words";
import { type Mention, mentionsIn, skillOf } from "../trades/skills/vocabulary";
import { openingForm } from "../wording/english/verb-phrase";
import { capitalised } from "../wording/rule";
import { ownLineIn } from "./answer-lines";
import { isClaim } from "./entries";
import { BUT, clausesOf, hasBlank, negates, saysNo, YES } from "./topics";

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

/** Without a "yes" it takes something that was done, or for how long. */
const HAS_DONE = new RegExp(
  `${anyWord(`i_have i['’]ve i_had i_did i_do i_am i_was use used using \\p{L}{2,20}ed built ran led wrote taught daily weekly
    since years? months? habe nutze arbeite verwende setze \\p{L}{0,8}ge\\p{L}{3,20}t täglich seit jahren? monaten?`)}|เคย|ใช้|ประสบการณ์|\\d ?ปี`,
  "iu",
);

/** "I won 14 accounts" needs neither a "yes" nor the skill's name. */
function tellsDeed(answer: string): boolean {
  const deed = answer.replace(YES, "").replace(/^(?:(?:at|for|in|with) [^,:]{2,60}[,:] )?I /i, "");
  return openingForm(capitalised(deed)) === "past" || (/\d/.test(deed) && isClaim(deed));
}

/** "Have a car licence", "ขับรถยนต์ได้": enough where the answer names what was asked. */
const HAS = new RegExp(`${anyWord("have hold got can habe hab kann besitze")}|มี|ได้`, "iu");
/** "I used it daily" speaks of what was asked. */
const SPEAKS_OF_IT = /\b(?:it|them|damit)\b|\bthat(?=[.,!]|$)|\b(?:das|den|die) (?:hab|mach|nutz|benutz|kann)|มัน/i;
/** "3 years at Acme" leaves out only what was asked; "I trained six drivers" speaks of something else. */
const HAS_USED = new RegExp(
  `${anyWord("used? using daily since years? months? seit jahren? monaten? täglich genutzt benutzt verwendet eingesetzt")}|เคย|ใช้|\\d ?ปี`,
  "iu",
);
const USES_ANOTHER =
  /(?:(?:use[sd]?|using|know|kenne|nutzen?|benutzen?|verwenden?|haben|arbeiten? mit) (?:the )?|ใช้ ?)(?=[A-Z])/;

const MOST = 0.6;

/** "I've got my Working at Heights" names the "Working at Heights ticket". */
function namesMostOf(answer: string, asked: string): boolean {
  if (lettersOf(answer).includes(lettersOf(asked))) return true;
  const stems = stemsOf(asked);
  return stems.size > 1 && sharedStems(stemsOf(answer), stems) >= MOST * stems.size;
}

/** Of a text that is no "no". It is a yes to the skill that was asked, and to none that is only near it. */
export function affirms(answer: string, skill: string): boolean {
  if (ownLineIn(answer)) return !saysNo(answer);
  if (!tellsOfHaving(answer, skill)) return false;
  if (YES.test(answer.trim())) return true;
  const asked = skillOf(skill);
  const named = mentionsIn(answer).map((mention) => mention.skill);
  const hasDone = HAS_DONE.test(answer) || tellsDeed(answer.trim());
  if (asked ? named.includes(asked) : namesMostOf(answer, skill)) return hasDone || HAS.test(answer);
  const itAt = answer.search(SPEAKS_OF_IT);
  const before = answer.slice(0, itAt);
  // "I know R, I've built dashboards in it" speaks of R.
  if (itAt >= 0 && !mentionsIn(before).length && !USES_ANOTHER.test(before)) return hasDone;
  if (named.length || USES_ANOTHER.test(answer)) return false;
  // What somebody won or built may have been done without the program or the licence.
  return asked?.isProduct || asked?.isPaper ? HAS_USED.test(answer) : hasDone;
}

/** They sound like a "no" and are none. */
const NO_DENIAL = /no (?:worries|problem)|not only|kein problem|nicht nur|ไม่(?:เพียง|น้อยกว่า|ต่ำกว่า|มีปัญหา)/gi;

/** What it begins with, what speaks of the thing asked, and what takes something back. */
const clausesAbout = (text: string) =>
  clausesOf(text).filter((clause, at) => at === 0 || SPEAKS_OF_IT.test(clause) || BUT.test(clause));

/** Neither a "no" nor a wish. What the answer goes on to say of something else denies nothing that was asked. */
export function tellsOfHaving(answer: string, asked = ""): boolean {
  // "Machine learning" is no wish to learn, and "no criminal record" may be what is asked.
  const names = [asked, ...mentionsIn(answer).flatMap(({ written }) => (/learn|lern/i.test(written) ? written : []))];
  const text = names
    .filter(Boolean)
    .reduce((rest, name) => rest.replaceAll(name.toLowerCase(), "it"), answer.trim().toLowerCase());
  if (!text || saysNo(text) || hasBlank(text)) return false;
  if (NOT_DONE.test(text) || ONLY_STUDIED.test(text)) return false;
  const isYes = YES.test(text);
  return !clausesAbout(text.replace(YES, "")).some(
    (clause) => negates(clause.replace(NO_DENIAL, "")) || (!isYes && DOUBTFUL.test(clause)),
  );
}

/** "Excel little bit", "etwas SAP", "tried Playwright at weekends": too little for a list of skills. */
const HARDLY =
  /(?<!\p{L})(?:(?:a )?(?:little|bit)|basics?|barely|hardly|tried|played (?:around )?with|ausprobiert|etwas|(?:ein )?(?:wenig|bisschen)|kaum|Grundkenntnisse)(?!\p{L})|นิดหน่อย|เล็กน้อย|พื้นฐาน|(?<!ทด)ลอง(?:ใช้|ทำ|เล่น)/iu;

/** What somebody names in the part of an answer that says yes: "Built two shops with Vue, never used Svelte". */
function namedAsOwn(answer: string): Mention[] {
  const clauses = clausesOf(ownLineIn(answer) ?? answer);
  return mentionsIn(
    clauses
      .filter((clause) => !negates(clause.replace(NO_DENIAL, "")) && !HARDLY.test(clause) && !ONLY_STUDIED.test(clause))
      .join(" "),
  );
}

/**
 * Of several skills that one demand names, those that the person names too. "Yes" to "Office software (Word, Excel)" may be
 * about a tablet, so only one paper that was asked for needs no name in the answer.
 */
export function provenAmong(answer: string, names: readonly string[]): string[] {
  const named = namedAsOwn(answer);
  const isYes = YES.test(answer.trim()) && !ownLineIn(answer) && names.length === 1;
  return names.flatMap((name) => {
    const asked = skillOf(name);
    const own = named.find(({ skill }) => skill === asked)?.written;
    // "Use Sunix practice software" stands in the résumé, and the posting's word for the kind adds nothing.
    if (ownLineIn(answer) && !asked?.isProduct && !asked?.isPaper) return [];
    if (!affirms(answer, name) || !(own || (isYes && asked?.isPaper))) return [];
    return own && lettersOf(own) !== lettersOf(name) ? own : name;
  });
}

/** Of one skill, as any list of skills would have it. "gesundheitliche Eignung" and "Makaton or PECS" are a posting's words. */
const isName = (asked: string) =>
  wordsIn(asked).length === 1 || skillOf(asked)?.spellings.some((name) => lettersOf(name) === lettersOf(asked));

/** "Head of the rescue team since 2008" is an answer to "leading staff", and its words are others. */
function speaksOf(answer: string, skill: string): boolean {
  const asked = skillOf(skill);
  return (
    YES.test(answer.trim()) ||
    SPEAKS_OF_IT.test(answer) ||
    namesMostOf(answer, skill) ||
    asked === undefined ||
    asked.isProduct ||
    asked.isPaper ||
    mentionsIn(answer).some((mention) => mention.skill === asked)
  );
}

/** "Cook staff meals for 40" is cooking; "Excelled at service" is no Excel. */
function isNamedIn(line: string, skill: string): boolean {
  if (lettersOf(line).includes(lettersOf(skill))) return true;
  const [asked, stems] = [skillOf(skill), stemsOf(skill)];
  return !asked?.isProduct && !asked?.isPaper && stems.size > 0 && sharedStems(stems, stemsOf(line)) === stems.size;
}

/**
 * The skills that an answer to "Do you have experience with …?" proves: the one that was asked, or else those that it
 * names itself, by their names to the letter.
 */
export function provenBy(answer: string, skill: string): string[] {
  const own = ownLineIn(answer);
  // The line that somebody settled on may leave out what was asked.
  const isMeant =
    own === undefined
      ? speaksOf(answer, skill)
      : clausesOf(own).some((clause) => isNamedIn(clause, skill) && !HARDLY.test(clause));
  if (isMeant && isName(skill) && affirms(answer, skill)) return [skill];
  if (!own && !tellsOfHaving(answer)) return [];
  const isItsName = ({ written, skill: { spellings } }: Mention) =>
    spellings.some((name) => lettersOf(name) === lettersOf(written));
  return [
    ...new Set(
      namedAsOwn(answer)
        .filter(isItsName)
        .map(({ written }) => written),
    ),
  ];
}

/** "Yes, I have it already" is no will to get it. */
export const hasAlready = (answer: string) =>
  ownLineIn(answer) !== undefined ||
  (!negates(answer) &&
    /(?<!\p{L})(?:already|schon|got it|have it|passed|bestanden)(?!\p{L})|มีแล้ว|มีอยู่แล้ว/iu.test(answer));

/** "Not yet, but I'd do the course": asked for the will, a wish is the answer. */
export const isWilling = (answer: string) => {
  if (hasAlready(answer)) return false;
  const clauses = clausesOf(answer.replace(YES, ""));
  return (
    (YES.test(answer.trim()) && !saysNo(answer)) || clauses.some((clause) => WILL.test(clause) && !negates(clause))
  );
};
const WILL = new RegExp(
  `${anyWord("would will willing happy glad ready planning booked enrolled würde? werde bereit gerne? mach(?:e|en)? angemeldet")}|['’](?:d|ll) |ยินดี|พร้อม|สนใจ|อยาก`,
  "iu",
);
