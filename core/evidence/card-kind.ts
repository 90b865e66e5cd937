// What a card is when it tells of no work done. A driving licence solved no problem, and kindness has no scale.
import type { CardKind } from "../contract/workspace";
import { anyWord } from "../text/words";
import { openingForm } from "../wording/english/verb-phrase";
import { statesAmount } from "./amounts";
import type { KeptCard } from "./cards";
import { resultOf } from "./statement-parts";

const start = (...patterns: string[]) => new RegExp(`^(?:${patterns.join("|")})`, "iu");

/** German sets its adjectives before the thing; a duty has its noun there: "Prüfung der Führerscheine". */
const ADJECTIVES = "(?:\\p{L}+e[rsnm]? ){0,3}";
/** "Ich bin am Samstag mit zwei Lkw hingefahren" tells of a deed. */
const WENT = "[^.!?]* \\p{Ll}*ge(?:fahren|gangen|flogen|kommen|reist|laufen|stiegen|sprungen|blieben|zogen)(?!\\p{L})";
const YEARS = "(?:years?|jahren?)(?!\\p{L})|ปี";

/** The first that fits holds. What opens with an English verb other than "have" has been sorted out before. */
const SIGNS: readonly [CardKind, RegExp][] = [
  [
    "credential",
    new RegExp(
      `${anyWord(`licen[cs]e(?!_(?:applic|renew|admin|manag|fee|agree|check)) licen[cs]ed certificate certification certified
        diploma accreditation accredited dbs cpc nvq vaccinated first_aider security_clearance work_permit right_to_work
        (?:tachograph|cscs|ecs)_card sia_badge`)}`,
      "iu",
    ),
  ],
  [
    "credential",
    start(
      `(?:ich (?:besitze|habe)|(?:im )?besitz|inhaber(?:in)?) .{0,40}(?:schein|erlaubnis|zeugnis|zertifikat|brief|nachweis)(?!\\p{L})`,
      `${ADJECTIVES}(?:(?:führer|stapler|kran|schweißer|personenbeförderungs|ausbilder|rettungs)schein|fahrerlaubnis|(?:gesundheits|führungs)zeugnis|zertifikat|zertifiziert|(?:meister|gesellen)brief|befähigung|approbation|(?:sachkunde|befähigungs)nachweis|ausbildereignung|geimpft)(?![\\p{L}-])`,
      "(?:มี|ได้รับ|ถือ|สอบได้|ผ่าน)?(?:ใบขับขี่|ใบอนุญาต|ใบประกอบ|ใบประกาศ|ประกาศนียบัตร|วุฒิบัตร|ใบรับรอง)",
    ),
  ],
  [
    "plain",
    start(
      `.{0,80}(?:${YEARS}).{0,20}(?:experience|erfahrung|working as)`,
      `(?:I have |I've )?work(?:ed|ing) (?:as|in) .{1,60} (?:for|since) .{0,20}(?:${YEARS}|\\d{4})`,
      `seit .{1,20}(?:${YEARS}|\\d{4}) (?:arbeite|bin) ich`,
      "(?:มี)?ประสบการณ์.{0,60}\\d+ ?ปี",
      "(?:I am |I'm )?(?:currently )?(?:willing|happy|available|ready|prepared|open|seeking|looking (?:for|to)|able to (?:work|travel|start|relocate))(?!\\p{L})",
      "(?:I have |I own )?(?:my )?own (?:car|van|transport|tools)",
      "(?:ich bin |ich suche |suche )?(?:bereit|bereitschaft|verfügbar|reisebereit|eigene[rs]? (?:auto|pkw|wagen))(?!\\p{L})",
      "(?:สามารถ(?:ทำงาน|เดินทาง|เริ่มงาน|ย้าย)|พร้อม|ยินดี|มีรถ)",
    ),
  ],
  [
    "skill",
    start(
      ".{0,80}\\bskills?[.]?$",
      `(?:I am |I'm |I have |I can )?(?:(?:a|an|very|some|good|excellent|strong|basic|advanced|working|sound|solid|in-depth) )*(?:${anyWord(
        `knowledge understanding_of command_of experience_(?:with|in|of|using) experienced_(?:in|with|at) fluent proficient
        competent confident_(?:with|using|in) familiar_with skilled good_(?:with|at) comfortable_(?:with|using)
        able_to_(?:use|speak|drive|operate|read|write) (?:use|speak|operate)`,
      )})`,
      `(?:ich (?:habe|verfüge über) )?${ADJECTIVES}(?:\\p{L}*kenntnisse|erfahrung(?:en)? (?:in|mit|im)|umgang mit)(?!\\p{L})`,
      "(?:vertraut mit|fließend|verhandlungssicher|ich (?:spreche|beherrsche|kann))(?!\\p{L})",
      "(?:มี)?(?:ความรู้|ทักษะ|ความสามารถ|ความเชี่ยวชาญ|ประสบการณ์ด้าน)|สามารถ(?:ใช้|พูด|ขับ|อ่าน|เขียน|สื่อสาร)|เชี่ยวชาญ|(?:ใช้|พูด).{1,60}ได้(?:ดี|คล่อง)?$",
    ),
  ],
  [
    "trait",
    start(
      `(?:I am|I'm|I have an?|I enjoy|I love|I like|I get on|I take pride|I work (?:well|hard)|ich bin(?!${WENT})|ich arbeite (?:gerne?|sorgfältig|selbst|zuverlässig|genau))(?!\\p{L})`,
      `(?:(?:a|an|very|highly|extremely|always|sehr) )?(?:${anyWord(`friendly reliable hard-?_?working punctual honest trustworthy
        enthusiastic motivated self-motivated conscientious diligent dependable hardworking cheerful polite team_player
        (?:quick|fast)_learner (?:patient|kind|caring|calm|flexible|adaptable|organi[sz]ed|creative|positive)(?=,|_and|\\.?$)
        teamfähig teamfähigkeit belastbar belastbarkeit flexibel flexibilität zuverlässig zuverlässigkeit freundlich pünktlich
        pünktlichkeit motiviert engagiert ehrlich sorgfältig gewissenhaft selbstständig kommunikativ kontaktfreudig
        lernbereit hilfsbereit geduldig kreativ`)})`,
      "(?:ผม|ดิฉัน|ฉัน|ข้าพเจ้า)?(?:เป็นคน|มีความ(?:รับผิดชอบ|ซื่อสัตย์|ขยัน|อดทน|กระตือรือร้น|ตั้งใจ|มุ่งมั่น)|ขยัน|ซื่อสัตย์|ตรงต่อเวลา|อดทน|มีมนุษย)",
    ),
  ],
];

/** Such a verb only says that the person has the thing it names. */
const HAS = /^(?:passed|obtained|gained|achieved|completed|earned|received|holds?|have|possess) (?:an? |my |the )?/i;

const YEAR = /(?<!\d)(?:19|20|25)\d\d(?!\d)/;

/** Nothing for work done, which most statements tell of. */
export function kindOfClaim(claim: string): CardKind | undefined {
  const thing = claim.replace(HAS, "");
  if (openingForm(thing) || resultOf(claim)) return undefined;
  const kind = SIGNS.find(([, sign]) => sign.test(thing))?.[0];
  return kind === "credential" && YEAR.test(claim) ? "plain" : kind;
}

export function kindOf({ claim, home, isHead }: KeptCard): CardKind | undefined {
  if (isHead) return undefined;
  // A summary introduces the person; only a deed or an amount shows that a sentence of it tells of work.
  const isIntroduction = home === "summary" && !openingForm(claim) && !resultOf(claim) && !statesAmount(claim);
  return kindOfClaim(claim) ?? (isIntroduction ? "plain" : undefined);
}
