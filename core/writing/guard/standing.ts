// What a text makes of a person: their role, their rank, what they have learnt, whom and what they lead. Such words are a
// closed class, as figures are: each stands in the facts too, in whatever language, or the text has made it up.
import { anyOf } from "../../wording/rule";
import { NUMBER_WORD } from "./number-words";
import { newRoles } from "./roles";

const words = (table: string, thai: string) =>
  new RegExp(`(?<![\\p{L}-])${anyOf(table).replaceAll("_", " ")}(?![\\p{L}-])|${thai}`, "giu");

/** Neither "Begleitung" nor "Anleitung" nor a pipe. */
const LEITUNG = "(?<!beg|an|ein|ab|zu|rohr|wasser|strom)leitung";
const RANKS =
  "\\p{L}*(?:leader|manager|supervisor|director|foreman|forewoman)(?:in)? head chief \\p{L}*leiter(?:in)? vorarbeiter(?:in)? geschäftsführer(?:in)?";
const THAI_RANKS = "หัวหน้า|ผู้จัดการ|ผู้อำนวยการ";

/** `told`: what else in the facts says as much. */
interface Notion {
  said: RegExp;
  told?: RegExp;
}

/** Firmware "runs in 38,000 detectors", and whoever "ran 600 tests" led nobody. */
const OF_THINGS = "_(?:in|on|through)_|_(?:(?!and_)\\S+_){0,3}?(?:tests|checks|samples|scripts|simulations)(?!\\p{L})";
/** Whoever has "two direct reports" manages two people. */
const HAS_REPORTS = /(?<!\p{L})(?:direct reports?|report(?:s|ed|ing)? to me)(?!\p{L})/iu;
const MANAGES_SOME = new RegExp(
  `(?<!\\p{L})(?:manag|supervis|lead|led|leit)\\p{L}* (?=(?:an? team of |von )?(?:\\d+|both|${NUMBER_WORD}) (?:\\p{L}+ )?(?:reports|people|staff|mitarbeit))`,
  "giu",
);

const NOTIONS: Notion[] = [
  {
    said: words(
      `led leads leading lead(?=_(?:an?|the)_) headed heads manage[sd]? managing supervis(?:e[sd]?|ing) oversee\\p{L}* oversaw
      direct(?:ed|s|ing) chair(?:ed|s|ing)? in_charge_of (?:runs?|ran|running)(?!${OF_THINGS})
      leite(?:n|t|te|ten)? geleitet \\p{L}*${LEITUNG} verantwortet?e?`,
      "บริหาร|นำทีม|เป็นผู้นำ",
    ),
    told: words(
      `${RANKS} responsible accountable charge owned founded
      \\p{L}*führ(?:ung|te|t|e) geführt verantwort\\p{L}* zuständig`,
      `${THAI_RANKS}|รับผิดชอบ|ดูแล|ควบคุม`,
    ),
  },
  {
    said: words(
      "senior(?:-level)?(?!_(?:citizens?|people|residents?)) sr\\. principal expert(?:e|in)? leitende[mnrs]? oberste[mnrs]?",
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
  { said: /ชำนาญการ|ทรงคุณวุฒิ/gu, told: /speciali|expert|spezialist/iu },
  {
    said: words(
      `registered qualified accredited fully_trained
      examiniert\\p{L}* geprüfte[mnrs]? gelernte[mnrs]? staatlich_anerkannt\\p{L}* ausgebildete[mnrs]? fachkraft`,
      "วิชาชีพ|ขึ้นทะเบียน|วิศวกร",
    ),
  },
  {
    said: words(
      `degree graduated? studied bachelor mba ph\\.?d [bm]\\.?sc master(?:[’']?s|abschluss|studium)?(?=_(?:of|in|degree))
      studiert\\p{L}* studium diplom magister staatsexamen`,
      "จบการศึกษา|ปริญญา",
    ),
  },
  {
    said: words(
      `best finest greatest excellent outstanding exceptional perfect ideal renowned prestigious award\\p{L}*(?:-winning)? world-class
      beste[mnrs]? hervorragend\\p{L}* ausgezeichnet\\p{L}* exzellent\\p{L}* führende[mnrs]? renommiert\\p{L}* preisgekrönt\\p{L}*`,
      "ดีที่สุด|ยอดเยี่ยม|ชั้นนำ|ดีเด่น|รางวัล",
    ),
  },
];

/** The words by which a text makes more of its writer than the facts do. */
export function standingBeyond(
  text: string,
  sources: readonly string[],
  { isTranslation }: { isTranslation: boolean },
): string[] {
  const facts = sources.join("\n");
  const isTold = ({ said, told }: Notion) => [said, told].some((pattern) => pattern && facts.search(pattern) >= 0);
  const claims = HAS_REPORTS.test(facts) ? text.replace(MANAGES_SOME, "") : text;
  return [
    ...newRoles(text, facts, isTranslation),
    ...NOTIONS.flatMap((notion) => (isTold(notion) ? [] : (claims.match(notion.said) ?? []))),
  ];
}
