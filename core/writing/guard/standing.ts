// What a text makes of a person: their role, their rank, what they have learnt, whom and what they lead. Such words are a
// closed class, as figures are: each stands in the facts too, in whatever language, or the text has made it up.
import { SELF_EMPLOYED } from "../../trades/titles";
import { anyOf } from "../../wording/rule";
import { newlyLeading } from "./leading";

const words = (table: string, thai: string) =>
  new RegExp(`(?<![\\p{L}-])${anyOf(table).replaceAll("_", " ")}(?![\\p{L}-])|${thai}`, "giu");

/** `told`: what else in the facts says as much. */
interface Notion {
  said: RegExp;
  told?: RegExp;
}

/** Each in all its languages: "วท.บ." is a BSc, "วท.ม." an MSc. */
const BACHELOR = words("bachelor(?:[’']?s)? b\\.?(?:sc|eng|ed)", "ปริญญาตรี|[ก-ฮ]\\.บ\\.|(?<!มหา)บัณฑิต");
const MASTER = words(
  "m\\.?(?:sc|eng|ed) mba magister master(?:[’']?s|abschluss|studium)?(?=_(?:of|in|degree))",
  "ปริญญาโท|[ก-ฮ]\\.ม\\.|มหาบัณฑิต",
);

/** Whether a text names a degree: its subject has capitals in English. */
export const namesDegree = (text: string): boolean => [BACHELOR, MASTER].some((degree) => text.search(degree) >= 0);

const NOTIONS: Notion[] = [
  {
    said: words("(?:as|am|was|is)_one_of als_einer? (?:bin|war)_einer?_(?:von|der)", "เป็นหนึ่งใน"),
    told: /one of|of us|team|colleague|\bwith\b|\bwe\b|einer? (?:von|der)|kolleg|\bwir\b|ทีม/iu,
  },
  {
    said: words(
      "senior(?:-level)?(?!_(?:citizens?|people|residents?)) sr\\. as_(?:an?_|the_)?lead principal expert(?:e|in)? leitende[mnrs]? oberste[mnrs]? second_in_command master(?=_\\p{L}+(?:er|or|ian|man)s?(?!\\p{L})) sachverständige\\p{L}*",
      "อาวุโส|เชี่ยวชาญ",
    ),
  },
  // Titles before a name and ranks of office are conferred, each by itself.
  { said: words("prof(?:essor(?:in)?)?", "ศาสตราจารย์|(?<![\\p{L}\\p{M}.])(?:ผศ|รศ|ศ)\\.") },
  { said: words("dr doktor(?:in)?", "ดร\\."), told: /ph\.?d|doctor|promo(?:tion|viert)|ปริญญาเอก|ดุษฎีบัณฑิต/iu },
  {
    said: words(
      "ober(?:arzt|ärztin|lehrer(?:in)?|schwester|studien\\p{L}+) chef(?:arzt|ärztin|koch|köchin) studien(?:rat|rätin|direktor(?:in)?)",
      "วิทยฐานะ",
    ),
    told: /head|chief|senior|consultant|küchenchef|leit(?:er|end)|หัวหน้า/iu,
  },
  {
    said: words(
      "chair(?:man|woman|person)?(?=_of) president(?=_of) vorsitz(?:end\\p{L}+)? \\p{L}*vorsteher(?:in)? präsident(?:in)?",
      "ประธาน",
    ),
    told: /chair|president|vorsitz|vorsteh|präsident/iu,
  },
  {
    said: words(
      "(?:\\p{L}+-?)?meister(?:brief|prüfung|titel|schule) master_craftsm\\p{L}* master[’']s_certificate",
      "(?:ระดับ|จป\\.) ?(?:ผู้)?บริหาร",
    ),
    told: /meister|master craft/iu,
  },
  // For whom somebody works: a name is known by its capital, and these have none.
  {
    said: words("universit(?:y|ies) (?:\\p{L}+-)?universität(?:en)? college", "มหาวิทยาลัย"),
    told: /universi|college|hochschul|uni\b|วิทยาลัย/iu,
  },
  { said: words("schools? schulen?", "โรงเรียน"), told: /school|schul|klasse|class|pupil|academy|โรงเรียน/iu },
  { said: words("banks? (?<=der_|die_|für_)bank banken", "ธนาคาร"), told: /bank|ธนาคาร/iu },
  {
    said: words("governments? council ministr(?:y|ies) regierung ministerium gemeinde", "รัฐบาล|กระทรวง|เทศบาล"),
    told: /govern|council|minist|public|regier|behörd|amt|gemeinde|\p{L}{3}rat(?:s|es)?(?!\p{L})|รัฐ|กระทรวง|ราชการ/iu,
  },
  {
    said: words("navy army military marine armee bundeswehr", "กองทัพ|ทหาร"),
    told: /navy|naval|army|milit|marine|armee|wehr|ทหาร|กองทัพ/iu,
  },
  { said: /ชำนาญการ|ทรงคุณวุฒิ/gu, told: /speciali|expert|spezialist/iu },
  {
    said: words(
      `registered qualified (?:\\p{L}+-)?accredited fully_trained time-served
      examiniert\\p{L}* geprüfte[mnrs]? gelernte[mnrs]? staatlich_anerkannt\\p{L}* ausgebildete[mnrs]? fachkraft`,
      "วิชาชีพ|ขึ้นทะเบียน|วิศวกร",
    ),
  },
  {
    said: words(
      "fluent(?:ly)? native proficient bilingual fließend\\p{L}* verhandlungssicher\\p{L}* muttersprach\\p{L}*",
      "คล่อง",
    ),
    told: /fluent|native|mother tongue|proficient|bilingual|fließ|verhandl|mutterspr|zweispr|\b[BC][12]\b|คล่อง|เจ้าของภาษา/iu,
  },
  { said: BACHELOR },
  { said: MASTER },
  {
    said: words(
      "degree graduated? studied ph\\.?d studiert\\p{L}* \\p{L}*studium diplom(?:-\\p{L}+)? dipl\\.(?:-\\p{L}+\\.?)? staatsexamen",
      "จบการศึกษา|ปริญญา(?!ตรี|โท)",
    ),
    told: new RegExp(`${BACHELOR.source}|${MASTER.source}`, "iu"),
  },
  { said: words("honou?rs distinction diploma abitur auszeichnung", "เกียรตินิยม"), told: /\bhons?\b/i },
  {
    said: words(
      `co-?owner owner proprietor self-employed
      own(?:_the|_an?)?_(?:business|company|firm|shop) eigene[mnrs]?_(?:betrieb|firma|unternehmen|geschäft|salon|praxis) inhaber(?:in)? selbst(?:st)?ändige[rs]?(?=_[A-ZÄÖÜ]\\p{L}+(?:er|in)(?!\\p{L}))`,
      "เจ้าของ|ธุรกิจส่วนตัว",
    ),
    told: SELF_EMPLOYED,
  },
  {
    said: words("promoted appointed elected befördert\\p{L}* ernannt\\p{L}*", "เลื่อนตำแหน่ง|แต่งตั้ง"),
    told: /(?:was|were|got|been) (?:made|named|picked|chosen|voted)|became|(?:moved|went|stepped|worked my way) up|(?:^|ich )wurde|wurde ich|geworden|aufge?st[ie]+g|gewählt|ได้เป็น/iu,
  },
  {
    said: words("on_behalf im_auftrag", "ในนาม"),
    told: /\bfor\b|\bask|\btold\b|\bfür\b|auftrag|aufgabe|gebeten|\bbat\b|แทน|ให้/iu,
  },
  {
    said: words(
      `single-handed(?:ly)? independently solely sole_\\p{L}+ alone unaided by_(?:my|him|her)self on_(?:my|his|her)_own
      eigenständig\\p{L}* eigenverantwortlich\\p{L}* selbst(?:st)?ändig(?!e[rs]?_[A-ZÄÖÜ])\\p{L}* allein\\p{L}* im_alleingang`,
      "คนเดียว|ตามลำพัง",
    ),
    told: /\bown\b|self|alone|single|\bsol[eo]|only|independent|unsupervised|without|nobody|eigen|allein|selbst|selbständig|einzige|ohne|เอง|เดียว|ลำพัง|อิสระ/iu,
  },
  {
    said: words(
      `best finest greatest excellent outstanding exceptional perfect ideal renowned prestigious award\\p{L}*(?:-winning)? world-class
      beste[mnrs]? hervorragend\\p{L}* ausgezeichnet\\p{L}* exzellent\\p{L}* führende[mnrs]? renommiert\\p{L}* preisgekrönt\\p{L}*`,
      "ดีที่สุด|ยอดเยี่ยม|ชั้นนำ|ดีเด่น|รางวัล",
    ),
  },
];

/** "เป็นผู้ดูแล" is whoever "ดูแล"; any other is a role. */
const IS_ONE_WHO = /เป็นผู้(?=([\u0e00-\u0e7f]{2,4}))/gu;
const newlyOneWho = (text: string, facts: string): string[] =>
  [...text.matchAll(IS_ONE_WHO)].flatMap(([is, does = ""]) => (facts.includes(does) ? [] : is + does));

/** The words by which a text makes more of its writer than the facts do. */
export function standingBeyond(text: string, sources: readonly string[]): string[] {
  const facts = sources.join("\n");
  const isTold = ({ said, told }: Notion) => [said, told].some((pattern) => pattern && facts.search(pattern) >= 0);
  return [
    ...newlyLeading(text, facts),
    ...newlyOneWho(text, facts),
    ...NOTIONS.flatMap((notion) => (isTold(notion) ? [] : (text.match(notion.said) ?? []))),
  ];
}
