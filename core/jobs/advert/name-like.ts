// Whether words can be what somebody is called, in whatever way they were found.
import { pattern } from "../../text/pattern";
import { isThai } from "../../text/thai";
import { runsOn } from "./body";
import { LEGAL_END } from "./legal-name";
import { listOf, oneOf } from "./patterns/all";

/** "A small hotel", "ร้านแว่นตา": what it is, and not what it is called */
export const KIND = new RegExp(`^${oneOf("kinds")}$`, "iu");

/** "Vollbeschäftigung, 40 Wochenstunden", "Free meals on shift", "รถบริษัทพร้อมบัตรน้ำมัน" */
const TERMS = pattern("iu")`
  (?<!\p{L})(?:full|part)[- ]time(?!\p{L})|\d ?(?:hours|hrs|days|weeks|stunden|std|tage|wochen)(?!\p{L})|
  (?<!\p{L})(?:company (?:car|phone|pension|van)|free (?:parking|meals?|lunch\p{L}*|uniforms?|accommodation)|
  annual leave|(?:paid|days['’]?) (?:holidays?|leave)|flexible working|(?:birthday|weekends?) off)(?!\p{L})|
  (?<!\p{L})(?:(?:voll|teil)(?:zeit|beschäftigung)|gleitzeit|(?:un)?befristet)(?!\p{L})|wochenstunden|
  (?:firmen|dienst)(?:wagen|handy)|jobticket|deutschlandticket|(?:weihnachts|urlaubs)geld|mitarbeiterrabatt|
  urlaubstage|บัตรน้ำมัน|ประกันสังคม|ประกันชั้น|เบี้ยขยัน|โบนัส|สวัสดิการ|เงินเดือน|รถรับส่ง|ค่าน้ำมัน|ค่าเดินทาง|ประจำปี|ปีละ|
  อาหารกลางวัน|วันหยุด|ทุกวัน|ส่วนลด|ประกันกลุ่ม|เงินช่วยเหลือ`;
/** "โรงแรมมีที่พักให้": what a house does for those who work there; "ร้านมีสุข" is one. */
const THAI_GIVES =
  /^(?:บริษัท|โรงแรม|ร้าน|โรงงาน|โรงเรียน|รีสอร์ท|คลินิก) ?(?:มี(?:$|ที่พัก|อาหาร|รถ|ค่า|หอ|บริการ|พนักงาน|ห้อง|สาขา|ประกัน)|ให้|จะ|จัด(?:ให้|หา)|ออกค่า|ช่วยค่า)/;
/** "24 Hours Fitness Ltd", "บริษัท โบนัสทอง จำกัด" */
const IS_FIRM = new RegExp(`${LEGAL_END.source}|จำกัด(?: ?\\(มหาชน\\))?$`, "u");
/** Two remarks, or a sentence and what follows it. */
const GOES_ON = /;|[!?] \S/;
/** "für", "of" and "and" are part of many names. */
const INSIDE = new RegExp(`(?<!\\p{L})(?:${[...listOf("insideNames"), ...listOf("links")].join("|")})(?!\\p{L})`, "gu");

const isWholeInBrackets = (text: string) => text.split("(").length === text.split(")").length;

/** No terms, no benefits, no sentence, and nothing that was torn out of brackets. */
export const isNameLike = (text: string): boolean =>
  isWholeInBrackets(text) &&
  !KIND.test(text.trim()) &&
  !GOES_ON.test(text) &&
  (!TERMS.test(text) || IS_FIRM.test(text)) &&
  !THAI_GIVES.test(text.trim()) &&
  (isThai(text) || !runsOn(text.replace(INSIDE, "")));
