// What "Yes, since 2021" puts into the résumé when a licence, a certificate or a language was asked for.
import type { LinePurpose } from "../contract/answer-line";
import { isPlace } from "../reading/place";
import { withoutPoliteEnding } from "../text/thai";
import { anyWord, wordsIn } from "../text/words";
import { openingForm } from "../wording/english/verb-phrase";
import { capitalised } from "../wording/rule";
import { negates, YES } from "./denial";
import { isNo } from "./topics";

/** It says when, and not what: "since 2006, renewed every year". */
const TELLS_WHEN = /^(?:(?:since|in|from|until|till|valid|got it|seit|ab|bis|gültig|im)(?!\p{L})|ตั้งแต่|ปี|ถึง|\d{4})/iu;
const MOST_WORDS_OF_REMARK = 6;
const withoutYes = (answer: string) => withoutPoliteEnding(answer.trim().replace(YES, "")).trim().replace(/[.!]$/, "");
const startsWithYes = (answer: string) =>
  withoutYes(answer) !== withoutPoliteEnding(answer.trim()).replace(/[.!]$/, "");
/** "Yes, since 2021": of itself it names nothing. */
const tellsOnlyWhen = (answer: string) =>
  TELLS_WHEN.test(withoutYes(answer)) && wordsIn(answer).length <= MOST_WORDS_OF_REMARK;
/** "I do that every day", "mache ich seit Jahren": a yes to what was asked, and no line by itself. */
const POINTS_BACK = new Set(
  wordsIn(`i do did done doing use used this that it them these those have has had been am always often regularly daily weekly
    every everyday each day week shift at in on for of my the a lot lots times many years year months long current job work now since still
    little bit only basics sometimes occasionally hardly barely rarely seldom ever much well ok okay
    ich mache mach gemacht nutze benutze das dies es habe hab täglich jeden jede tag woche schicht immer oft regelmäßig seit jahren bei
    meinem meiner alltag arbeit jetzigen aktuellen stelle gehört zu schon lange vielen mehreren
    ein bisschen wenig etwas nur grundkenntnisse manchmal gelegentlich kaum selten ab und zu ganz gut
    ทำ ใช้ ทุกวัน ทุก วัน เป็น ประจำ เป็นประจำ อยู่ แล้ว มา หลาย ปี เคย ใน งาน ปัจจุบัน ตลอด
    นิดหน่อย เล็กน้อย บ้าง พอได้ พอใช้ได้ นานๆ ครั้ง`),
);
const isTime = (word: string) => /^(?:(?:19|20|25)\d\d|\d\d?)$/.test(word);

const GOES_ON = new RegExp(
  `^(?:${anyWord(`and with without since for at in on from until every only also too still very quite fully always but because when while as
    und mit ohne seit für bei beim im in auf ab bis jeden jede nur auch noch sehr ganz ziemlich immer aber weil als`)}|และ|แต่|ตั้งแต่|ตลอด|ค่อนข้าง|เพราะ)`,
  "iu",
);
const ONE_SMALL_WORD = /^\p{Ll}+$/u;
const TELLS_WORK = /(?<!\p{L})(?:I|we|ich|wir|(?:\p{L}{2,4})?ge\p{L}{3,}(?:t|en))(?!\p{L})/u;

/** Behind a yes: "clean", "and up to date with CPD", "since 2019 at the bakery". By itself it is no line of a résumé. */
function isRemark(answer: string): boolean {
  const rest = withoutYes(answer);
  if (!startsWithYes(answer)) return false;
  const words = rest.split(" ");
  const tellsWork = TELLS_WORK.test(rest) || words.some((_, at) => openingForm(words.slice(at).join(" ")) === "past");
  return ONE_SMALL_WORD.test(rest) || (GOES_ON.test(rest) && !tellsWork);
}

export const saysOnlyYes = (answer: string) =>
  wordsIn(withoutYes(answer)).every((word) => POINTS_BACK.has(word) || isTime(word)) || isRemark(answer);

const LEAD_IN = /^(?:since|in|from|got it in|seit|ab|im Jahr|ตั้งแต่ปี|ตั้งแต่|ปี) ?(?=\d{4}$)/iu;
/** Of "2022 with the Red Cross" and "since 2006, renewed every year" the list takes the time alone. */
const WHEN = /^[^\d,;.]{0,25}\d{4}/u;
const MOST_WORDS_OF_A_LEVEL = 5;

/** A sentence, and no name of anything: "ist nachgewiesen", "I did it at work". */
const SAID = new RegExp(
  `${anyWord(`I I['’](?:ve|m|d|ll) it it['’]s my we they have has had is are was were did does got passed
    ich mein\\p{L}* wir es habe hab hatte ist sind war wurde liegt bin kann mache vorhanden nachgewiesen`)}|ผม|ดิฉัน|ฉัน|หนู|แล้ว$|^(?:มี|เคย|ได้)(?:อยู่|มา|แล้ว)`,
  "iu",
);
/** Whoever has part of a thing has not the thing. */
const IN_PART = new RegExp(
  `${anyWord(`only just but similar almost nearly half partly provisional equivalent instead aber nur fast ähnlich\\p{L}* teilweise vorläufig\\p{L}* stattdessen`)}|แต่|แค่|คล้าย|เกือบ|เทียบเท่า`,
  "iu",
);
/** "B1", "Level 3", or a capital that neither begins a sentence nor says "I". */
const OWN_NAME = /(?<=[^.!?\s] )(?!I(?!\p{L}))\p{Lu}[\p{L}\d]*|(?<![\d./])\d{1,2}(?![\d./])|\p{L}\d|\d\p{L}/u;
const KIND = anyWord("course certificate licen[cs]e diploma degree ticket card training qualification");
const KIND_OF_PAPER = new RegExp(
  `(?<!\\p{L})(?!${anyWord("the my this that clean full valid current")})\\p{L}{3,} ${KIND}`,
  "iu",
);

/** Besides the thing that was asked for. */
function namesAnother(said: string, thing: string): boolean {
  const asked = new Set(wordsIn(thing.replace(new RegExp(KIND, "giu"), "")));
  const rest = said
    .replace(/(?<!\d)(?:19|20|25)\d\d(?!\d)/g, "")
    .replace(/[\p{L}\p{M}]+/gu, (word) => (asked.has(word.toLowerCase()) ? "it" : word));
  return OWN_NAME.test(rest) || KIND_OF_PAPER.test(rest);
}

/** "Ja, ist nachgewiesen", "Yes, no points": what is meant stands in the question. */
function confirmsOnly(answer: string, thing: string): boolean {
  const said = withoutYes(answer);
  if (!said) return true;
  const isMeant = isRemark(answer) || ((startsWithYes(answer) || SAID.test(said)) && !namesAnother(said, thing));
  return isMeant && !IN_PART.test(said);
}

/** For a licence that was asked for, and that nothing in the answer names. */
export const agreesToPaper = (answer: string, thing = "") =>
  !isNo(answer) && (tellsOnlyWhen(answer) || confirmsOnly(answer, thing));

const I_HAVE =
  /^(?:(?:I(?:['’]ve| have)?(?: got| hold| passed| completed)?|have|hold|got|ich habe|habe|hab) )?(?:an? (?!levels?(?!\p{L}))|the |my |den |die |das |einen? |meinen? )?(?=\S)/iu;

/** "Full licence and own car", "มีใบขับขี่และรถส่วนตัว": who has a car has no further paper. */
const AND_A_CAR =
  /,? ?(?:and|und|&|with|mit) (?:an? |my |own |eigene\p{Ll}{0,2} )*(?:car|vehicle|transport|auto|pkw|fahrzeug|wagen)(?!\p{L})| ?(?:และ|,)? ?(?:มี)?รถ(?:ยนต์)?ส่วนตัว/giu;
const withoutCar = (paper: string) => paper.replace(AND_A_CAR, "").trim();

/** "An associate degree and 9 years in purchasing": the years stand with the jobs. */
const YEARS_OF_WORK =
  /(?:^|,? (?:and|und|plus|with|mit) )(?:(?:over|about|über|rund) )?\d+\+? (?:years?|jahren?)(?!\p{L}).*$|(?:และ|กับ)? ?ประสบการณ์.*$/iu;

/** What an answer to "Do you have it?" calls a paper; "" where it is talk, which no list of certificates can hold. */
export function paperNamedIn(answer: string): string {
  const told = withoutYes(answer).replace(I_HAVE, "");
  // "Category D since 2017. No points. I plan to take the next one."
  const named = withoutCar(told.replace(YEARS_OF_WORK, ""))
    .split(/(?<=[.;,]) /)
    .filter((part, at) => !negates(part) && !(at > 0 && SAID.test(part)))
    .join(" ")
    .replace(/(?: ja)?[.;,]*$/, "")
    // Of a paper it is the year in which somebody got it.
    .replace(/,? (?:since|seit|ตั้งแต่ปี) (\d{4})$/u, " ($1)");
  return SAID.test(named) || IN_PART.test(named) ? "" : capitalised(named);
}

/** `thing` is what was asked for. Nothing for an answer that says more than a yes: its owner words it. */
export function heldBy(answer: string, thing: string, purpose: LinePurpose): string | undefined {
  if (!thing || isNo(answer) || !(purpose === "paper" || purpose === "language")) return undefined;
  const said = withoutYes(answer);
  if (!said) return thing;
  const namesIt = said.toLowerCase().includes(thing.toLowerCase());
  if (purpose === "language")
    return wordsIn(said).length <= MOST_WORDS_OF_A_LEVEL && !namesIt ? `${thing} (${said})` : undefined;
  const [when] = WHEN.exec(said) ?? [];
  if (TELLS_WHEN.test(said) && !namesIt) return when ? `${thing} (${when.replace(LEAD_IN, "")})` : thing;
  // "Yes, New Mexico, clean record" says which state it is from.
  return confirmsOnly(answer, thing) || (startsWithYes(answer) && isPlace(said.split(",")[0] ?? ""))
    ? thing
    : undefined;
}
