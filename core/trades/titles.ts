import { pattern } from "../text/pattern";
import { readTitle } from "./read-title";

/** How surely a text is a job title, from 0 to 1. In a company's name, "Baker Street Foods Ltd", its words say less. */
export const titleEvidence = (text: string): number => readTitle(text).evidence;

const ENOUGH = 0.5;

/** Whether a short text names a job rather than an employer, a place or what somebody did. */
export const isJobTitle = (text: string): boolean => !NO_THAI_TITLE.test(text) && titleEvidence(text) >= ENOUGH;
/** In the district of Phra Pradaeng there is no monk, and in a school uniform no pupil. */
const NO_THAI_TITLE = /^(?:(?:[ตอจ]\.|ตำบล|อำเภอ|จังหวัด) ?[\u0e00-\u0e7f]{4}|ชุด)/;

/** What stands among the roles and has no employer. */
export const SELF_EMPLOYED =
  /self[- ]?employed|sole trader|freelanc|independent|selbst(?:st)?ändig|freiberuflich|อิสระ|ฟรีแลนซ์|ธุรกิจส่วนตัว|ขายเอง|ของตัวเอง/i;
/**
 * Who still learns a trade does not yet count years in it, and pupils count none for their holidays. "Apprentice, then
 * steeplejack" was both.
 */
export const APPRENTICE =
  /^(?!.*,? (?:then|later|afterwards|dann|danach|später|anschließend) )(?:apprentice|auszubildende|azubi|lehrling|umschüler|(?:ausbildung|lehre|umschulung)(?!\p{L}| (?:und|&) )|training (?:as|to)(?= )|feri(?:al|en)(?:job|arbeit|praxis)|(?:holiday|summer) jobs?(?!\p{L}))|(?<!\p{L})apprentice$/iu;
/** What says little of the work that somebody lives by. */
export const UNPAID = /volunteer|voluntary|unpaid|(?<!\p{L})(?:ehrenamt|freiwillige)|จิตอาสา|อาสาสมัคร/iu;
const IN_PROGRAMME = /(?<!\p{L})(?:im|in an?|in the) (?:freiwillig|volunt)/iu;
/**
 * "Ranger im Freiwilligenprogramm / Umweltbildner" names the work once more, without the programme. In "Volunteer Coach /
 * Treasurer" both are unpaid.
 */
export const workIn = (title: string): string =>
  IN_PROGRAMME.test(title) ? (title.split(" / ").find((part) => !UNPAID.test(part)) ?? title) : title;
/** Who does it instead of military service works in a house that has a name. */
export const CIVIL_SERVICE = /^zivildienst(?!\p{L})/iu;
/** Leave, a search for work, and the service that a state demands of everybody. */
export const TIME_OFF = pattern("iu")`
  ^\(?(?:career break|parental leave|maternity(?=$|[,(:]| (?:leave|break|time|pause|and|[/&–-])(?!\p{L}))|
  mutterschaft|mutterschutz|erziehungszeit|off (?:work|sick)|out of work|unemployed|
  (?:looking|searching) for (?:a job|work)|seeking work|job[- ](?:hunt|search|seek)|between jobs|working holiday|
  at home(?=$|[,(.]| with (?:(?:my|our|the) |(?:family|kids|children)(?!\p{L}))| (?:bringing up|rearing|raising|minding|caring|nursing|looking after) )|
  bringing up (?:my|our)(?!\p{L})|zu ?hause (?:bei|mit|für) (?:den|meinen|unseren|meiner|meinem) |(?:erziehung|betreuung|pflege) (?:meine|unsere)[rs](?!\p{L})|sabbatical|gap year|
  family (?:time|break|carer(?!\p{L}))|full[- ]time (?:parent|mum|mom|mother|father|dad)(?!\p{L})|stay[- ]at[- ]home|
  homemaker|retired(?=$|[,(])|rentner(?:in)?(?!\p{L})|pensionist(?:in)?(?!\p{L})|im ruhestand|ruhestand(?!\p{L})|raising (?:my |our )?(?:child|famil|son|daughter)|haus(?:frau|mann)(?!\p{L})|kindererziehung|
  familienarbeit|elternzeit|familien(?:zeit|pause)|kinderpause|(?:\p{L}*)karenz(?!\p{L})|arbeit(?:s| )?suchend|
  (?:auf )?arbeitssuche|suche nach arbeit|arbeitslos|auszeit|weltreise(?!\p{L})|militär(?:dienst)?(?!\p{L})|
  (?:grund)?wehrdienst|zivildienst(?!\p{L})|kurzarbeit(?!\p{L})|[^,]{2,20}, (?:arbeitslos|unemployed)$|präsenzdienst|
  (?:military|national) service(?!\p{L})|(?:reisen?|travel(?:l?ing)?|illness|sick leave|krankheit|พักงาน)(?=$|
  [,:(]| [/–-]| \p{M}*[\u0e00-\u0e7f])|reisen? (?:durch|nach|mit|und)(?!\p{L})|(?:krankheit und|illness and)(?!\p{L})|
  travel(?:l?ing|s|led) (?:in|through|around)(?!\p{L})|
  (?:moved|moving|relocat(?:ed|ing|ion)|emigrat(?:ed|ing|ion)) (?:back )?to (?!.*(?<!\p{L})(?:as|branch|department|
  office|team|ward)(?!\p{L}))|(?:umzug|auswanderung|übersied(?:e)?lung) (?:nach|in)(?!\p{L})|
  ย้าย(?:ไปอยู่|มาอยู่|บ้าน|กลับบ้าน)|เกณฑ์ทหาร|ทหารเกณฑ์|ลาคลอด|เลี้ยงลูก|เลี้ยงบุตร|
  ดูแล(?:ลูก|บุตร|ครอบครัว|พ่อแม่|แม่ที่ป่วย|พ่อที่ป่วย)|ว่างงาน|(?:กำลัง)?หางาน|รองาน)|
  ^(?:full[- ]time )?(?:carer for|caring for|looking after) my |^pflege (?:meine[rs]|der mutter|des vaters)`;
