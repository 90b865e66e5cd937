// The job that an advert is about, among all the titles that it names.

import { isPlace, splitPlace } from "../../reading/place";
import { titleWithoutCapitals } from "../../reading/words/capitals";
import { isEmployer } from "../../reading/words/organisations";
import { thaiCityIn } from "../../reading/words/places";
import { pattern } from "../../text/pattern";
import { remembering } from "../../text/remembering";
import { isThai } from "../../text/thai";
import { writtenLanguage } from "../../text/written-language";
import { fold } from "../../trades/forms";
import { isLeading } from "../../trades/leading";
import { titleEvidence } from "../../trades/titles";
import { educationAsked } from "../match/posting-conditions";
import { runsOn } from "./body";
import { type AdvertLine, isOfThePage } from "./lines";
import { oneOf } from "./patterns/all";
import { piecesOf } from "./pieces";

/** "(m/w/d)", "(all genders)", "m/f/x": only a title has one behind it. */
const WHOEVER =
  /\s*[([]\s*(?:\p{L}{1,2}\s?[/|,*]\s?){1,3}\p{L}{1,2}\s*[)\]]|\s*[([](?:all genders?|gn|any gender|div\.?)[)\]]|\s+(?<!\p{L})[mwfd]\s?\/\s?[mwfd]\s?\/\s?[mwfdxi*](?!\p{L})/iu;
/** "Fachinformatiker (m/w/d) Systemintegration", "Ausbilder (m/w/d) für Lokführer" */
const IN_TWO =
  /\)(?: für(?: die| den)?| als)?(?! (?:Schwerpunkt|Fachrichtung) )(?: \p{Lu}[\p{L}-]+){1,3}(?:(?:, \p{Lu}[\p{L}-]+)* (?:&|und|and) \p{Lu}[\p{L}-]+)?$/u;
export const WANTED = new RegExp(`(?<![\\p{Script=Latin}])${oneOf("beforeTitle")}(?![\\p{Ll}])[\\s:]*`, "giu");
/** "Night nurse for our ward wanted" */
const WANTED_BEHIND = new RegExp(`([^.!?:;]{3,90}) ${oneOf("wantedBehind")}(?![\\p{L}\\p{M}])`, "giu");
const PRAISE = new RegExp(`^${oneOf("praise")}(?![\\p{L}\\p{M}-])[\\s,]*`, "iu");
const AROUND = new RegExp(`^${oneOf("aroundTitle")}[\\s:!–-]+|[\\s:–-]+${oneOf("aroundTitle")}[.!]*$`, "giu");
/** "Nurse for our ward" */
const BEHIND = new RegExp(`(?<=[\\p{L}\\p{M})]) ${oneOf("behindTitle")}(?![\\p{L}\\p{M}]).*`, "iu");
/** "รับสมัครบุคคลเพื่อคัดเลือกเป็นพนักงาน": an office says that it takes somebody on, and the post stands below. */
const ANYBODY = /^บุคคล(?:เพื่อ|เข้า|ทั่วไป|ภายนอก)/;
/** "80%", "60 – 100 %", and what stands behind it but for a second half of the post: "Köchin 80 %, stv. Küchenchefin" */
const WORKLOAD = /\s+\d{1,3}\s?%?\s?(?:(?:[-–—]|bis)\s?\d{1,3}\s?)?%(?:(?=, (?:stv\.|stellvertretende|mit) )|.*)/u;
/** "Lohnbuchhalter:in, 25–38,5 Stunden" */
const HOURS = /,?\s+\d[\d.,–-]*\s?(?:Std|Stunden|Wochenstunden|hours|hrs|h)(?!\p{L}).*/u;
const LONGEST_TITLE = 90;
const WORDS_TO_TITLE = 14;
const LONGEST_IN_WORDS = 7;

export interface Found {
  text: string;
  weight: number;
  /** Its line. */
  at: number;
}

const THAI_WANTED =
  /^(?:(?:ด่วน|มาก(?=!)|งาน(?=ด่วน)|เพิ่ม(?=\s)|เปิด|รับสมัคร(?:งาน(?=\s))?|รับ|ประกาศ|ต้องการ|หา(?![ดยร])|พนักงานตำแหน่ง|ตำแหน่ง|เพื่อนร่วม(?:ทีม|งาน))[!\s]*)+(?=[\u0e00-\u0e7f\p{Lu}])/u;

/** "ร้านกาแฟ ดอยหมอก เปิดรับบาริสต้า": who takes somebody on stands in front. */
const THAI_SEEKER =
  /^.{2,80}\s(?:เปิดรับสมัคร|เปิดรับ|รับสมัคร|ตามหา|กำลังหา|มองหา|(?:รับ|หา)(?=ช่าง|พนักงาน|ครู|คน|แม่|ผู้))\s?(?!ด่วน|จำนวน|หลาย|ทั้ง|เพิ่ม)(?=[\u0e00-\u0e7f\p{Lu}])/u;

/** "(Lighting)", "(Content & Packaging)", but not "(nights)" */
const FIELD = /^\p{Lu}[\p{L}-]{2,}\p{Ll}(?:,? (?:(?:&|and|und) )?\p{Lu}[\p{L}-]+){0,3}$/u;
const THAI_FIELD = /^(?:งาน(?!ประจำ|ชั่วคราว|ด่วน)|ครัว|ภาษา|แผนก|วิชา)/;

/**
 * "Teaching Assistant (SEND)", "Technician (Lighting)", but neither "Nurse (PRN)" nor "Account Officer (ACO)", which says the
 * same again.
 */
function isSpeciality(remark: string, title: string): boolean {
  const initials = title.match(/(?<!\p{L})\p{Lu}/gu)?.join("") ?? "";
  if (/^\p{Lu}{4,6}$/u.test(remark)) return !initials.startsWith(remark.slice(0, 2));
  const isOther = OF_CONTRACT.test(remark) || isOfThePage(remark) || isPlace(remark) || isEmployer(remark);
  return ((FIELD.test(remark) && !isThai(title)) || THAI_FIELD.test(remark)) && !isOther && !titleEvidence(remark);
}

/** "eine Fachkraft für Lagerlogistik" */
const ARTICLE = /^(?:eine?(?:[/(*:]?[nr]\)?)?|an?) (?=\p{Lu})/iu;

/** "Mitarbeiter für die Küche": only what stands behind it tells the work. */
const HELPS_WITH =
  /^(?:Mitarbeite|Beschäftigte|Aushilfe|Hilfskr[aä]ft|Unterstützung)[^ ]* (?:für|in) (?:die|den|das|der|dem) (?!Raum|Region|Zeit|Stadt)\p{Lu}[\p{L}-]+/u;

/** "Fachfrau Gesundheit mit Verantwortung für die Lernenden", "Nurse with responsibility for our trainees" */
const IN_CHARGE =
  /^.{3,60} (?:mit|with) (?:\p{L}+ )?(?:verantwortung|zuständigkeit|responsibility|oversight) (?:für|for) (?:\p{Ll}+ )?[\p{L}-]+/iu;

/** "Koch mit Herz", "… mit Schwerpunkt Demenz und Freude am Ausbilden": who is hoped for, not what the post is */
const HOPED_FOR =
  / (?:mit|with|und|and|&|\+) (?:viel |an? )?(?:herz(?:blut)?|freude|leidenschaft|humor|köpfchen|biss|pep|passion|heart|flair)(?!\p{L}).*/iu;

/** "Kitchen porter, evenings" */
const TERMS_BEHIND = /, (?:\p{Ll}+ ?){1,4}$/u;

/** "แม่บ้าน บ้านในหางดง เชียงใหม่" */
const THAI_TOWN_BEHIND =
  /(?<=^[\u0e00-\u0e7f]{3,60})(?: (?:บ้าน|ที่|ใน|แถว|ย่าน|สาขา)[\u0e00-\u0e7f]{2,30})? [\u0e00-\u0e7f]{3,30}$/u;

/** "2 Köche", "1 x Abwäscher" */
const HOW_MANY = /^\d{1,2} ?[x×]? (?=\p{Lu}\p{Ll})/u;

/** "ประจำภูเก็ต", "สาขาขอนแก่น", "เกาะสมุย" */
const THAI_BEFORE_TOWN = /(?<=\s)(?:ประจำ|สาขา|จังหวัด|จ\.|ที่|ใน|แถว|ย่าน|ใกล้)+(?=[\u0e00-\u0e7f])/u;
const isThaiTown = (behind: string) =>
  thaiCityIn(behind) !== "" || thaiCityIn(behind.replace(THAI_BEFORE_TOWN, "")) !== "" || /^ (?:เกาะ|หาด)/.test(behind);

/** "Gemeinde Hohenfels sucht Hauswart/in" */
const SEEKER = /^\p{Lu}[^.!?]{2,60} (?:sucht|seeks|is (?:looking for|seeking|hiring))(?: an?| eine?[nr]?)? (?=\p{Lu})/u;

function tidy(title: string): string {
  const text = title
    .trim()
    .replace(SEEKER, "")
    .replace(ARTICLE, "")
    .replace(HOW_MANY, "")
    .replace(WHOEVER, "")
    // "Wir suchen eine/n Fachangestellte/n"
    .replace(/(?<=\p{Ll}{3}e(?:[/*:_]-?|\())n(?!\p{L})/gu, "r")
    .replace(
      BEHIND,
      (_, at: number, whole: string) => (HELPS_WITH.exec(whole) ?? IN_CHARGE.exec(whole))?.[0].slice(at) ?? "",
    )
    .replace(/\s+\((?<=\p{L}.*)(?:([^()]*)\))?.*/u, (_, remark = "", at, whole) =>
      // "Nurse (Shift Leader)", but neither "Supervisor (Team Leader)" nor "Nurse (nights)"
      (isLeading(remark) && !isLeading(whole.slice(0, at))) || isSpeciality(remark, whole.slice(0, at))
        ? ` (${remark})`
        : "",
    )
    // "Senior Accountant หลายอัตรา"
    .replace(/\s*(?:\d{1,2}|หลาย)\s?(?:อัตรา|ตำแหน่ง)(?!\S*\p{L}).*/u, "")
    // "2 อัตรา", but not "รถ 6 ล้อ"
    .replace(/(?<=[\u0e00-\u0e7f]\)?)\s*\d[\d,.–-]*\s*(?:อัตรา|คน|ตำแหน่ง|ท่าน|นาย|บาท|ปี|$).*/u, "")
    // "ครูอนุบาล ประจำปีการศึกษา 2570", and the same where its year is cut off
    .replace(/(?<=[\u0e00-\u0e7f)]) ?(?:ประจำ)?(?:ปีการศึกษา|ปีงบประมาณ|ภาคเรียน|ภาคการศึกษา|ประจำปี).*/u, "")
    // "ครูสอนว่ายน้ำ เสาร์-อาทิตย์ ชั่วโมงละ 350 บาท"
    .replace(/(?<=[\u0e00-\u0e7f]) (?:วัน)?(?:จันทร์|เสาร์|อาทิตย์|ชั่วโมงละ|วันละ|เดือนละ|รายได้|เงินเดือน|ค่าแรง|ค่าจ้าง).*/u, "")
    .replace(THAI_TOWN_BEHIND, (behind) => (isThaiTown(behind) ? "" : behind))
    .replace(WORKLOAD, "")
    .replace(HOURS, "")
    .replace(HOPED_FOR, "")
    .replace(TERMS_BEHIND, (terms) => (OF_CONTRACT.test(terms) ? "" : terms))
    // "Vet nurse, 3 days a week", "Vet nurse x 2"
    .replace(/, \d.*| [x×] ?\d{1,2}$/u, "")
    .replace(/\s+/g, " ")
    // "จำนวนที่รับ : 1 อัตรา" is how many are wanted.
    .replace(/(?:^|\s+)จำนวน(?:ที่รับ)?$/, "")
    // "Gravedigger, part time. Alder Parish Council."
    .replace(/(?<=\p{Ll}{4})\. \p{Lu}.*$/u, "")
    .replace(/^[^\p{L}\d]+|(?:[\s"'“”*!:,.;–-]|\p{Extended_Pictographic}|\ufe0f)+$/gu, "")
    .replace(AROUND, "")
    .replace(THAI_WANTED, "")
    .replace(THAI_SEEKER, "")
    // "หาช่างทำเล็บ ร้าน Rose สาขาทองหล่อ", "หาคนขับเรือ เกาะลันตา"
    .replace(/(?<=^[\u0e00-\u0e7f]{3,60}) (?:ร้าน|บริษัท|โรงแรม|คลินิก|เกาะ)(?=[\s\u0e00-\u0e7f]).*/u, "");
  return (
    titleWithoutCapitals(text.replace(/^\p{Ll}/u, (letter) => letter.toUpperCase()))
      // "BUSLENKER:IN für Reisen"
      .replace(/\p{Lu}{4,}[/:*_]-?IN(?!\p{L})/gu, (word) => word.charAt(0) + word.slice(1).toLowerCase())
  );
}

/** The first title in a sentence, without what only describes it: "pastry chef" in "a calm pastry chef to join us". */
function titleWithin(sentence: string): string {
  const { pieces, joint } = piecesOf(sentence, WORDS_TO_TITLE + LONGEST_IN_WORDS);
  let best = { text: "", evidence: 0, end: WORDS_TO_TITLE };
  // Whatever begins behind the first title is another one.
  for (let at = 0; at < Math.min(pieces.length, best.end); at++) {
    // "Somebody to lead the team" is no "Lead".
    if (LINK.test(pieces[at] ?? "") || /^to$/i.test(pieces[at - 1] ?? "")) continue;
    let here = best;
    for (let length = 1; length <= LONGEST_IN_WORDS && at + length <= pieces.length; length++) {
      const last = pieces[at + length - 1] ?? "";
      const text = pieces
        .slice(at, at + length)
        .join(joint)
        .replace(/[.,;:!?)]+$/, "");
      const evidence = !last.trim() || LINK.test(last) ? 0 : titleEvidence(text);
      const goesOn = evidence === here.evidence && here !== best && (evidence === 1 || titleEvidence(last) > 0);
      if (evidence >= SURE && (evidence > here.evidence || goesOn)) here = { text, evidence, end: at + length };
      // A space parts Thai phrases.
      if (/[.,;:!?)]$|^[-–—|·]$/.test(last) || (!last.trim() && here !== best)) break;
    }
    best = here;
  }
  let title = best.text.trim();
  if (joint && writtenLanguage(sentence) === "English") title = withNamesBefore(title, sentence);
  while (PRAISE.test(title)) title = title.replace(PRAISE, "");
  return title;
}

/** In English a capital tells what belongs to a title that no table knows: "Growth Marketing Manager". */
function withNamesBefore(title: string, sentence: string): string {
  const before = /(?:(?<![.!?:] )(?<!^)\p{Lu}[\p{L}-]+ )+$/u.exec(
    sentence.slice(0, Math.max(0, sentence.indexOf(title))),
  );
  return (before?.[0] ?? "") + title;
}

const SURE = 0.7;
const LINK = new RegExp(`^${oneOf("links")}\\W*$`, "iu");
const WEIGHT = { labelled: 1.5, whoever: 1, wanted: 0.7, wholeLine: 0.3, first: 0.8, again: 0.25, point: -0.5 };
const LEAST = 0.5;
const ENOUGH = 0.8;

/** Between the title and what else a head says. */
const BETWEEN = /\s+[-–—|·•:]+\s+|:\s+|\s*[|·•\t]\s*|\s+(?:@|at|bei(?:m| der)?)\s+(?=[\p{Lu}\d])/u;
const SLASH = /\s+\/+\s+/;
const COMMA = /,\s+(?=\p{Lu})/u;
const LAST_OF_LIST = /^\p{Lu}[\p{L}-]+ (?:&|und|and) \p{Lu}[\p{L}-]+$/u;
const MOST_NAMES = 3;

/**
 * "Cashier / Shop Assistant", "Site Manager / Interior": behind a slash stands another name of the post, or what it is for,
 * unless it is known as something else.
 */
function isOneTitle(names: readonly string[]): boolean {
  const isOther = (name: string) => /^\p{Ll}|\d{2}|[€$£฿]/u.test(name) || isPlace(name) || isEmployer(name);
  const evidence = names.map((name) => titleEvidence(tidy(name)));
  return (
    names.length > 1 &&
    names.length <= MOST_NAMES &&
    Math.max(...evidence) >= LEAST &&
    names.every((name, at) => !isOfThePage(name.trim()) && ((evidence[at] ?? 0) >= SURE || !isOther(name.trim())))
  );
}

/** "Nurse - Oak House, Hull" in its parts, the town of "Nurse in Hull" apart. */
export function partsOfHead(text: string): string[] {
  const pieces = text.replace(WORKLOAD, "").split(BETWEEN);
  return pieces.flatMap((piece) => {
    const names = piece.split(SLASH);
    return isOneTitle(names) ? [piece.trim()] : names.flatMap(withPlaceApart);
  });
}

function withPlaceApart(written: string): string[] {
  const part = written.trim();
  if (isPlace(part.replace(/\s*\([^)]*\)$/, ""))) return [part];
  const [name, place] = splitPlace(part);
  const [first = "", ...others] = name.split(COMMA);
  // "Verkäufer Fachmarkt Garten, Tier & Hof": the list goes on behind the comma.
  const isList =
    LAST_OF_LIST.test(others.at(-1) ?? "") && / /.test(first) && !titleEvidence(first.split(" ").at(-1) ?? "");
  return (isList ? [name, place] : [first, ...others, place]).filter(Boolean);
}

/** "Nurse (m/f/d) for our new ward in the old town" is a title all the same. */
function isHeading({ text, isSentence }: AdvertLine): boolean {
  if (/(?:ครับ|ค่ะ|คะ)(?:\s|$)/.test(text)) return false;
  const name = text.replace(BEHIND, "");
  if (name !== text && !/[.!?,:;]/.test(text.replace(/(?<=\p{L}):(?=in)/gu, "")) && titleEvidence(tidy(name)) >= SURE)
    return true;
  // "Vet Nurse – small practice by the sea"
  const [post = "", remark] = text.split(/ [–—-] /);
  if (remark && NAMES_ONLY.test(post) && titleEvidence(tidy(post)) >= SURE && !/[.!?]/.test(text)) return true;
  const before = text.slice(0, Math.max(0, text.search(WHOEVER)));
  return (
    !isSentence || (before.length > 2 && !runsOn(before) && !/[.!?,]|:\s/.test(before) && before.search(WANTED) < 0)
  );
}

/** "Nurse – Night Shift": a letter applies for the work. */
const OF_CONTRACT = pattern("i")`
  time|shift|hour|day|night|weekend|remote|hybrid|based|site|live|permanent|temp|contract|cover|start|urgent|
  immediate|salary|pay(?!roll)|fixed|zeit|schicht|nacht|wochenend|befrist|vertretung|aushilf|saison|stunden|experien|
  level|opening|casual|seasonal|flexib|maternity|evening|morning|summer|winter|various|multiple|sponsor|bonus`;

/** "Home to School": no house and no firm is called so. */
const PHRASE = /^\p{Lu}[\p{L}-]+ (?:to|for) \p{Lu}/u;

/** A name keeps its capitals in a sentence, and work does not: "you will join the team that controls pests". */
function isWork(half: string, lines: readonly AdvertLine[]): boolean {
  if (OF_CONTRACT.test(half) || isOfThePage(half)) return false;
  if (PHRASE.test(half) || titleEvidence(half) >= LEAST) return true;
  const words = half.match(/\p{L}[\p{L}'’-]+/gu)?.filter((word) => !LINK.test(word)) ?? [];
  const isName = lines.some(({ text, isSentence }) => isSentence && text.includes(` ${half}`));
  return (
    words.length > 0 &&
    !isName &&
    words.every((word) => lines.some(({ text }) => smallWordsOf(text).has(word.toLowerCase())))
  );
}
const smallWordsOf = remembering((text: string) => new Set(text.match(/(?<![\p{L}'’-])\p{Ll}[\p{L}'’-]+/gu)));

/** "Manager, Customer Operations": a rank alone says nothing of the work. */
const RANK = pattern("i")`
  ^(?:(?:senior|junior|assistant|associate|deputy|regional|area|general) )*(?:manager|director|lead|associate|
  co-?ordinator|specialist|officer|analyst|supervisor|administrator|(?:vice )?president|advis[eo]r|consultant|
  assistant|teacher|lecturer|professor|engineer|technician|(?:team)?leit(?:er(?:in)?|ung)|referent(?:in)?|
  sachbearbeiter(?:in)?)$`;

/** "Teaching Assistant - KS1", "Technician – Pest Control": what the post is for stands behind a name that is whole by itself. */
function secondHalf(text: string, [first = "", second = ""]: readonly string[], lines: readonly AdvertLine[]): string {
  const isBehindComma = text.startsWith(`${first}, `);
  const [, next = ""] = isBehindComma ? [first, second] : text.startsWith(first) ? text.split(BETWEEN) : [];
  const half = PHRASE.test(next) ? next.trim() : tidy(next);
  const between = text.slice(first.length, text.indexOf(next, first.length)).trim();
  const isOther =
    !half || OF_CONTRACT.test(half) || /\d/.test(half) || isPlace(half) || isEmployer(half) || isOfThePage(half);
  const isHalf =
    (/^[-–—,]$/.test(between) && RANK.test(first) && !isOther) ||
    (/^[-–—]$/.test(between) && (/^\p{Lu}{1,4}\d{1,2}$/u.test(half) || (/^\p{Lu}/u.test(next) && isWork(half, lines))));
  return isHalf && titleEvidence(tidy(first)) >= LEAST ? `${isBehindComma ? "" : " "}${between} ${half}` : "";
}

/** "Ein Betrieb mit 38 Mitarbeiter*innen" */
const STAFF = /^(?:mitarbeiter|kolleg)[*:_/·]?innen$/i;

/** "ผู้ผลิตชิ้นส่วนพลาสติก พนักงาน 420 คน": how many work there already. */
const THAI_STAFF = /\s(?:พนักงาน|ทีมงาน|บุคลากร)(?:กว่า|มากกว่า|ประมาณ|ราว|รวม|ทั้งหมด)?\s?\d[\d,]*\s?(?:คน|ท่าน|ชีวิต)/;

/** "เปิดรับ: 3 อัตรา", "เปิดรับสมัคร: ทุกวัน" */
const THAI_TERMS = /^(?:\d+ ?(?:อัตรา|คน|ตำแหน่ง|ท่าน)|ทุกวัน|ตั้งแต่|วันนี้|วันที่|หลายตำแหน่ง|หลายอัตรา)/;

/** "โรงแรมสายหมอก" has a doctor in its name, "อู่ช่างหนุ่ม" a mechanic. */
const THAI_HOUSE =
  /^(?:บริษัท|ห้างหุ้นส่วน|หจก|บจก|สหกรณ์|โรงแรม|โรงเรียน|โรงพยาบาล|โรงงาน|รีสอร์ท|คลินิก|ร้าน|คาเฟ่|อู่|ฟาร์ม|มูลนิธิ|มหาวิทยาลัย)/;

/** "Holt and Partners" is a firm. */
const OF_PARTNERS = / (?:&|and|und) partners?$/i;

/** "We're after a deckhand!", "What we offer" */
const SPEAKS = /^(?:(?:what|who|how|why|was|wer|wie|warum|das) )?(?:we|wir|you|du|ihr|i)(?:['’ ]|$)/i;

/** "Ref: AGH/0418" asks for no referee. */
const REFERENCE = /^ref\.?\s?:/i;

/** "Mentor an apprentice", "Coach the team" */
const DOES = /^\p{L}+ (?:and \p{L}+ )?(?:an?|the|our|your|new|other) /iu;

interface Title extends Found {
  isOfHead: boolean;
  /** "Position: Nurse", "We seek: Nurse" */
  isLabelled: boolean;
}

function titlesIn(line: AdvertLine, at: number, lines: readonly AdvertLine[]): Title[] {
  const found: Title[] = [];
  const { text, label, isSentence, isPoint } = line;
  const add = (written: string, more: number, isOfHead = false) => {
    const title = tidy(written);
    const evidence = titleEvidence(title);
    // "Completed training as a nurse" is asked of whoever has the post.
    if (isPoint && DOES.test(title)) return;
    if (ANYBODY.test(title) || (isPoint && educationAsked([written]) !== "none")) return;
    if (title.length < 3 || title.length > LONGEST_TITLE || /\?$/.test(title) || isPlace(title)) return;
    if (
      THAI_TERMS.test(title) ||
      THAI_HOUSE.test(title) ||
      OF_PARTNERS.test(title) ||
      STAFF.test(title) ||
      SPEAKS.test(title)
    )
      return;
    if (evidence >= LEAST || more >= 1)
      found.push({ text: title, weight: evidence + more, at, isOfHead, isLabelled: isOfHead && label === "title" });
  };
  if (label === "employer" || label === "place" || REFERENCE.test(text)) return [];
  if (!label && THAI_STAFF.test(text) && text.search(WANTED) < 0) return [];
  // "Ann Holt, Office Manager, 01632 960 118" below the advert is no post.
  if (isHeading(line) && !(line.isContact && at >= MOST_LINES_OF_HEAD)) {
    const parts = partsOfHead(isSentence ? text.slice(0, text.search(WHOEVER)) : text);
    for (const part of parts) {
      const share = parts.length === 1 ? WEIGHT.wholeLine : 0;
      // "Technician – heat pumps (m/f/d)"
      const bears = (one = "") => one.search(WHOEVER) > 0;
      const isMarked =
        bears(part) || (part === parts[0] && parts.some((one) => bears(one) && !titleEvidence(tidy(one))));
      const marked = isMarked ? WEIGHT.whoever : 0;
      const labelled = label === "title" && part === parts[0] ? WEIGHT.labelled : 0;
      add(
        part.search(WHOEVER) > 0 && !IN_TWO.test(part) ? part.slice(0, part.search(WHOEVER)) : part,
        share + marked + labelled + (isPoint ? WEIGHT.point : 0),
        !isPoint,
      );
      const [title] = part === parts[0] ? found : [];
      if (title) title.text += secondHalf(text, parts, lines);
    }
  }
  // "Lehre als Maurer/in EFZ" is behind whoever is wanted.
  const isTraining = isPoint && educationAsked([text]) !== "none";
  for (const { 0: marker, index } of isTraining ? [] : text.matchAll(WANTED)) {
    const behind = text.slice(index + marker.length, index + marker.length + 200);
    const title = titleWithin(behind);
    if (title)
      add(
        title,
        // "Training as a cook" among the points tells where somebody comes from.
        WEIGHT.wanted +
          (isPoint ? WEIGHT.point : 0) +
          (behind.slice(behind.indexOf(title) + title.length).search(WHOEVER) === 0 ? WEIGHT.whoever : 0),
      );
  }
  // "… sucht für den Sommer eine/n Beschäftigte/n für die Badeaufsicht (m/w/d)"
  for (const [, named = ""] of isSentence ? text.matchAll(SOMEBODY) : [])
    if (text.slice(text.indexOf(named) + named.length).search(WHOEVER) === 0) add(named, WEIGHT.whoever);
  // "Rigid Driver wanted for our depot!"
  for (const [, before = ""] of isSentence ? text.matchAll(WANTED_BEHIND) : [])
    add(NAMES_ONLY.test(before) && titleEvidence(before) >= SURE ? before : titleWithin(before), WEIGHT.wanted);
  return found;
}

const SOMEBODY = /(?<!\p{L})eine?(?:[/(*:]?[nr]\)?)? (\p{Lu}[^.!?,;()]{2,60})(?= \()/gu;

const LINES_THAT_TELL = 5;

/** Where nothing says that somebody is looked for, the first sentences still tell of the job. */
function titleTold({ text }: AdvertLine, at: number): Title[] {
  const title = tidy(titleWithin(text));
  return title.length > 2 && titleEvidence(title) === 1
    ? [{ text: title, weight: 1, at, isOfHead: false, isLabelled: false }]
    : [];
}

/** A list of similar jobs stands behind the advert, so that the first titles count most. */
const LINES_THAT_COUNT = 25;

/** Above the first running text stand the job, its employer and its place, each by itself. */
export function linesOfHead(lines: readonly AdvertLine[]): number {
  const end = lines.findIndex((line) => line.isPoint || !isHeading(line));
  return Math.min(end < 0 ? lines.length : end, MOST_LINES_OF_HEAD);
}
const MOST_LINES_OF_HEAD = 6;

/** "Toledo, OH 43604" */
const BEHIND_TOWN = / \d{5}$/;

/** "ICT-Supporter/in 80–100 %": nothing but a post has a workload, or a form for women. */
const isSurelyPost = (text: string) => /\p{Ll}(?:\/-?|[:*_])in(?!\p{L})/u.test(text) || WORKLOAD.test(text);

/** "Fachperson Gesundheit EFZ" above "Spitex Hinterthurgau West": what else could stand over an employer and its town? */
function unknownTitle(lines: readonly AdvertLine[]): Found | undefined {
  const [first, second, third] = lines.slice(0, linesOfHead(lines));
  if (!first || !second || first.label || /[!?.]$/.test(first.text)) return undefined;
  const [name = ""] = partsOfHead(first.text);
  if (isSurelyPost(first.text) && !first.isSentence) return { text: tidy(first.text), weight: 1, at: 0 };
  const [below = ""] = partsOfHead(second.text);
  const isOther = isEmployer(first.text) || isPlace(name) || /\d/.test(name) || SPEAKS.test(name);
  const isTownBelow = partsOfHead(third?.text ?? "").some((part) => isPlace(part.replace(BEHIND_TOWN, "")));
  const isEmployerBelow = isEmployer(below) || isEmployer(second.text) || second.label === "employer";
  // A word by itself may as well be a brand: "Alder", "Alder Timber Ltd".
  const isTold = name.includes(" ")
    ? isEmployerBelow || isTownBelow
    : isEmployerBelow && isTownBelow && !second.text.includes(name);
  return isOther || !isTold ? undefined : { text: tidy(name), weight: 1, at: 0 };
}

/** Who does something is called by it in any trade: "Wool Classer", "Saddle Stitcher", "Glasaugenmacher" */
const DOER =
  /(?:er|or|ist|ian|man|woman|hand|smith|wright|macher|frau|mann|kraft|hirt|wirt|(?:er|or|ist|eur|hirt|wirt)in)$/i;
const NO_DOER =
  /(?:timber|leather|paper|water|flower|power|river|tower|corner|cent(?:er|re)|theat(?:er|re)|computer|partner)$/i;
const NAMES_ONLY = /^\p{Lu}[\p{L}'’-]+(?:(?: (?:[&/]|and|of|und|für) | ?\/ ?| )\p{Lu}[\p{L}'’-]+)*$/u;
const STREET = /(?:street|road|lane|avenue|square|stra(?:ß|ss)e|platz|gasse|weg)$/i;

/**
 * No list knows every trade. The first line that stands by itself names the post, unless it names the employer, the place or
 * says something: either another employer is named, or it is a word for who does something.
 */
function titleByItself(lines: readonly AdvertLine[], company: string): Found | undefined {
  const at = lines[0]?.label === "employer" ? 1 : 0;
  const first = lines[at];
  if (!first || first.label || first.isSentence || first.isPoint || first.isContact) return undefined;
  const [name] = splitPlace(first.text.replace(AROUND, "").split(BETWEEN)[0] ?? "");
  const title = tidy(name);
  const isOther =
    isEmployer(title) || isPlace(title) || STREET.test(title) || SPEAKS.test(title) || company.includes(title);
  // "หาคนดูแลคุณยาย อยู่ประจำ"
  const [sought = ""] = first.text.search(WANTED) === 0 ? title.split(" ") : [];
  if (THAI_SOMEBODY.test(sought)) return { text: sought, weight: 1, at };
  // "Fencing offsider wanted", "2IC, 620 cows, Leeds": nothing else is wanted, and no firm has its terms behind its name.
  const isPost = first.text.search(ASKED_FOR) > 0 || (company !== "" && TERMS.test(first.text));
  if (!isOther && isPost && SHORT_NAME.test(title)) return { text: title, weight: 1, at };
  const isDoer = title.split(SLASH).some((one) => DOER.test(one) && !NO_DOER.test(one));
  const isTold = title.includes(" ") ? company !== "" || isDoer : isDoer && title.length >= LONG_WORD;
  return !isOther && isTold && NAMES_ONLY.test(title) ? { text: title, weight: 1, at } : undefined;
}
const THAI_SOMEBODY = /^(?:คน|พนักงาน|เจ้าหน้าที่|ช่าง|ครู|ผู้|แม่|พี่เลี้ยง)(?!ที่|มี|ใจ|รัก)[\u0e00-\u0e7f]{3,40}$/;
const LONG_WORD = 9;
const ASKED_FOR = new RegExp(`(?<=[\\p{L}\\p{M})] )${oneOf("wantedBehind")}(?![\\p{L}\\p{M}])`, "iu");
const TERMS = /(?:,| [-–—|·]) \d+ \p{Ll}/u;
const SHORT_NAME = /^[\p{Lu}\d][\p{L}\d'’/-]+(?: [\p{L}\d'’/&-]+){0,4}$/u;

/** "Milchtechnologe EFZ" above "Stv. Betriebsleitung Käserei" */
function withRankBelow(found: Found, lines: readonly AdvertLine[]): Found {
  const { text = "", isSentence = true } = lines[found.at + 1] ?? {};
  const isRank = /^(?:stv\.|stellv\p{L}*\.?|deputy) \p{Lu}/iu.test(text) && !isSentence;
  return isRank && !isLeading(found.text) ? { ...found, text: `${found.text}, ${tidy(text)}` } : found;
}

/** "Quick question", "Exciting opportunity" */
const OPENER =
  /(?<!\p{L})(?:questions?|news|updates?|reminder|opportunit(?:y|ies)|chance|info\p{L}*|frage|neuigkeit\p{L}*|herausforderung)(?!\p{L})/iu;

/**
 * Where nothing else tells it: a title that somebody sets right is better than none. It stands first, or below the employer:
 * "Alder & Finch Ltd", "Scopist".
 */
function firstOfAll(lines: readonly AdvertLine[], company: string): Found | undefined {
  const isOfEmployer = (text: string) => isEmployer(text) || (company !== "" && text.includes(company));
  const at =
    linesOfHead(lines) > 1 && (isOfEmployer(lines[0]?.text ?? "") || OPENER.test(lines[0]?.text ?? "")) ? 1 : 0;
  const line = lines[at];
  if (!line || line.label || line.isPoint || line.isContact || /[!?.]$/.test(line.text)) return undefined;
  // "Präparator*in für das Naturkundemuseum"
  if (line.isSentence && !isSurelyPost(line.text)) return undefined;
  const title = tidy(line.text.split(line.isSentence ? / (?=\p{Ll})/u : BETWEEN)[0] ?? "");
  const isOther =
    title.length < 3 ||
    title.length > LONGEST_TITLE ||
    isOfEmployer(title) ||
    company.includes(title) ||
    isPlace(title) ||
    isOfThePage(title) ||
    [THAI_TERMS, THAI_HOUSE, OF_PARTNERS, SPEAKS, REFERENCE, STREET, OPENER].some((other) => other.test(line.text));
  const isTold = company !== "" || NAMES_ONLY.test(title) || isSurelyPost(line.text);
  return !isOther && isTold ? { text: title, weight: 1, at } : undefined;
}

/** `company`: who employs as far as the text tells it without the title. */
export function titleOf(lines: readonly AdvertLine[], company: () => string): Found | undefined {
  const folded = fold(lines.map(({ text }) => text).join("\n"));
  let best: Found | undefined;
  const said = lines.flatMap(titlesIn);
  const ofHead = said.filter(({ isOfHead, at }) => isOfHead && at < linesOfHead(lines));
  const wanted = said.filter(({ weight }) => weight >= SURE + WEIGHT.wanted);
  const isWantedInHead = wanted.some(({ at }) => at < linesOfHead(lines));
  const guessed = () =>
    (isWantedInHead ? undefined : unknownTitle(lines)) ?? (wanted.length ? undefined : titleByItself(lines, company()));
  // Below "Teachers wanted" and who wants them: "Position: Teacher of Physics"
  const labelled = said.find(
    ({ isLabelled, at, text }) => isLabelled && at < MOST_LINES_OF_HEAD && titleEvidence(text) >= SURE,
  );
  const inHead = ofHead.find(({ isLabelled }) => isLabelled) ?? labelled ?? ofHead[0] ?? guessed();
  // The path of a page may name half of "Cook and Deputy Manager".
  if (inHead)
    return withRankBelow(
      ofHead.find(({ text }) => /^ (?:und|and|&) /.test(text.replace(inHead.text, ""))) ?? inHead,
      lines,
    );
  // "Scopist" above "We edit transcripts for court reporters."
  const first = said.length ? undefined : firstOfAll(lines, company());
  if (first) return first;
  const all = said.length ? said : lines.slice(0, LINES_THAT_TELL).flatMap(titleTold);
  for (const found of all) {
    const again = Math.min(2, Math.max(0, folded.split(fold(found.text)).length - 2));
    const place = Math.max(0, 1 - found.at / LINES_THAT_COUNT);
    const weight = found.weight + WEIGHT.first * place + WEIGHT.again * again;
    if (weight > (best?.weight ?? ENOUGH)) best = { ...found, weight };
  }
  if (!best) return firstOfAll(lines, company());
  const { text: title, at } = best;
  // "Nurse" in a sentence is "Night Nurse" in the head above it.
  const inFull = all.find((one) => one.isOfHead && one.at < at && fold(one.text).includes(fold(title)));
  if (inFull) return inFull;
  // A head writes it as a title, a sentence does not.
  const spellings = all.filter(({ text }) => fold(text) === fold(title));
  const [written] = spellings.sort((one, other) => capitalsIn(other.text) - capitalsIn(one.text));
  return { ...best, text: written?.text ?? title };
}

const capitalsIn = (text: string) => text.match(/\p{Lu}/gu)?.length ?? 0;
