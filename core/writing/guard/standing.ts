// What a text makes of a person: their role, their rank, what they have learnt, whom and what they lead. Such words are a
// closed class, as figures are: each stands in the facts too, in whatever language, or the text has made it up.
import { isThai } from "../../text/thai";
import { stemsOf, wordsIn } from "../../text/words";
import { isLeading } from "../../trades/leading";
import { occupationOf } from "../../trades/occupations";
import { APPRENTICE, isJobTitle } from "../../trades/titles";
import { anyOf } from "../../wording/rule";

const words = (table: string, thai: string) =>
  new RegExp(`(?<![\\p{L}-])${anyOf(table).replaceAll("_", " ")}(?![\\p{L}-])|${thai}`, "giu");

/** Neither "Begleitung" nor "Anleitung" nor a pipe. */
const LEITUNG = "(?<!beg|an|ein|ab|zu|rohr|wasser|strom)leitung";
const RANKS =
  "\\p{L}*(?:leader|manager|supervisor|director|foreman|forewoman)(?:in)? head chief \\p{L}*leiter(?:in)? vorarbeiter(?:in)?";
const THAI_RANKS = "หัวหน้า|ผู้จัดการ|ผู้อำนวยการ";

/** `told`: what else in the facts says as much. */
interface Notion {
  said: RegExp;
  told?: RegExp;
}

const NOTIONS: Notion[] = [
  {
    said: words(
      `led leads leading lead(?=_(?:an?|the)_) headed heads manage[sd]? managing supervis(?:e[sd]?|ing) oversee\\p{L}* oversaw
      direct(?:ed|s|ing) chair(?:ed|s|ing)? in_charge_of runs? ran running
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
    said: words("head(?=_of)", THAI_RANKS),
    told: words(`${RANKS} led headed leite(?:te)? geleitet leitung`, THAI_RANKS),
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

const SMALL = "(?: \\S+){0,3}$";
/** "The manager", "with the supervisor", "helped chef": somebody else. */
const OTHERS = new RegExp(
  `(?:^| )(?:an?|the|our|my|your|his|her|their|each|every|with|for|to|by|under|from|help\\S*|assist\\S*|support\\S*|cover\\S*|
  de[mnr]|des|die|eine[mnrs]?|meine[mnrs]?|unsere[mnrs]?|mit|für|von|vom|bei|beim|unter|zum|zur|
  neue[nr]?|alle[nr]?|viele[nr]?|zwei|drei|\\d{1,2})${SMALL}`.replace(/\n\s*/g, ""),
);
/** "As a manager", "I am the manager", "I'm a trainee". */
const ONESELF = new RegExp(
  `(?:^| )(?:as|am|i m|is|was|became|als|bin|ist|war|wurde)(?: (?:an?|the|its|their|der|die|eine?))?${SMALL}`,
);
const THAI_OTHERS = /(?:กับ|ให้|แทน|ช่วย|ของ|จาก|โดย|ต่อ|แก่|พร้อม)$/;

/** Titles that mostly are another word. */
const HOMONYMS = /^(?:aid|model|nun|page|printer|leitung|\p{L}*verantwortlich\p{L}*)$/u;
/** Thai titles are found without their marks, so "จาก" is taken for a sergeant. */
const isThaiRole = (word: string) => isLeading(word) || occupationOf(word)?.th.includes(word) === true;
/** "Nurses" are others. Nobody boasts of being an apprentice. */
const isRole = (word: string) =>
  isJobTitle(word) &&
  (isThai(word) ? isThaiRole(word) : !/[^s]s$/.test(word) && !HOMONYMS.test(word) && !APPRENTICE.test(word));
/** "Mr Pask, site manager" is the site manager. */
const INTRODUCED = /(?<!\p{L})(?:Mr|Mrs|Ms|Miss|Dr|Prof|Herrn?|Frau)\.? \p{Lu}[\p{L}'’-]+(?: \p{Lu}[\p{L}'’-]+)?, /gu;
const DETERMINER = /^(?:an?|the|all|each|every|new|our|their|up)$/;

/** The titles that a text gives its writer, a word each. */
export function rolesIn(text: string): string[] {
  return text
    .replace(INTRODUCED, "the ")
    .split(/[,.;:!?()•–—\n]/)
    .flatMap((clause) => {
      const said = wordsIn(clause);
      return said.flatMap((word, at) => {
        // "ผู้" is nobody without the word behind it.
        const role = /^(?:ผู้|พ่อ|แม่)$/.test(word) ? word + (said[at + 1] ?? "") : word;
        // "Host the dinners" is a deed.
        if (!isRole(role) || DETERMINER.test(said[at + 1] ?? "")) return [];
        const before = said.slice(0, at).join(" ");
        const isOther = isThai(role) ? THAI_OTHERS.test(before) : OTHERS.test(before) && !ONESELF.test(before);
        return isOther ? [] : role;
      });
    });
}

const LED = /(?<!\p{L})(?:led|headed|lead an?|leite|leitete|geleitet|leitung)(?!\p{L})/iu;

/** "Cook" and "cooked", "guide" and "guided" */
const rootsOf = (text: string) => new Set([...stemsOf(text)].map((stem) => stem.replace(/e$/, "")));

function newRoles(text: string, facts: string, isTranslation: boolean): string[] {
  const known = rolesIn(facts);
  const roots = rootsOf(facts);
  const mentioned = wordsIn(facts);
  // "Fahrer" may be the drivers of whom the text speaks. A Thai text that opens with a title gives it to its writer.
  const others = isTranslation ? mentioned.flatMap((word) => (word.endsWith("s") && occupationOf(word)) || []) : [];
  const isKnown = (role: string) => {
    if (known.some((own) => own.includes(role) || role.includes(own))) return true;
    // Whoever is only mentioned is somebody else; but "I cook" tells what a cook does.
    if (!isThai(role) && !mentioned.includes(role) && [...rootsOf(role)].every((root) => roots.has(root))) return true;
    // In another language. Thai has no other word for who leads.
    const trade = occupationOf(role);
    const isOther = trade && others.includes(trade) && !isLeading(role) && !(isThai(role) && text.startsWith(role));
    if (isOther || (role === "หัวหน้า" && LED.test(facts))) return true;
    return known.some((own) => (trade && occupationOf(own) === trade) || (isLeading(own) && isLeading(role)));
  };
  return rolesIn(text).filter((role) => !isKnown(role));
}

/** The words by which a text makes more of its writer than the facts do. */
export function standingBeyond(
  text: string,
  sources: readonly string[],
  { isTranslation }: { isTranslation: boolean },
): string[] {
  const facts = sources.join("\n");
  const isTold = ({ said, told }: Notion) => [said, told].some((pattern) => pattern && facts.search(pattern) >= 0);
  return [
    ...newRoles(text, facts, isTranslation),
    ...NOTIONS.flatMap((notion) => (isTold(notion) ? [] : (text.match(notion.said) ?? []))),
  ];
}
