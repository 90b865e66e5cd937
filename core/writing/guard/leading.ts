// Whom and what a text lets its writer lead: people, or only a piece of work. A wording that says either needs facts that
// say as much. Who runs tests or manages a cupboard leads nobody.
import { wordsIn } from "../../text/words";
import { isJobTitle } from "../../trades/titles";
import { anyOf } from "../../wording/rule";
import { rolesIn } from "./roles";

const words = (table: string, thai: string) => new RegExp(`(?<![\\p{L}-])${anyOf(table)}(?![\\p{L}-])|${thai}`, "giu");

/** Neither "Begleitung" nor "Anleitung" nor a pipe. */
/** "For the head of finance" is somebody else. */
const OF_OTHERS = "(?<!(?:für|an|durch).die.|(?:mit|von|bei|aus).der.)";
const LEITUNG = "(?<!beg|an|ein|ab|zu|rohr|wasser|strom)leitung";
/** Whoever leads a class or a tour teaches or guides. */
const NO_LESSON = "(?!(?:.\\S+){0,4}.(?:class|course|tour|session|lesson|workshop)(?:es|s)?(?!\\p{L}))";
/** Whoever supervises children looks after them. */
const NO_CHILDREN = "(?!(?:.\\S+){0,2}.(?:child|kids|pupil|swimm|exam))";
/** These say it of whatever stands behind them, */
const LEADS = `(?:led|leads|leading|lead(?=.(?:an?|the|daily|weekly).))${NO_LESSON} headed heads head(?=.the.) direct(?:ed|s|ing)(?!(?:.\\S+){1,3}.to(?!\\p{L})) chair(?:ed|s|ing)?
  (?<!under.(?:the.|an?.|close.)?)supervis(?:es?|ed|ing|ion)${NO_CHILDREN} leite(?:n|t|te|ten)? geleitet ${OF_OTHERS}\\p{L}*${LEITUNG} beaufsichtig\\p{L}*`;
/** and these only of people and of the places where they work. */
const RUNS = `manag(?:es?|ed|ing|ement) overs(?:aw|ee\\p{L}*) r[au]ns? running in.charge.of responsible.for accountable.for
  führ(?:e|t|te|en|ung) geführt \\p{L}*führung verantwort\\p{L}* zuständig`;
const THAI_PEOPLE = "(?:ทีม|ลูกทีม|ลูกน้อง|คนงาน|พนักงาน|แผนก|ฝ่าย|สาขา)";
const LEADS_PEOPLE_IN_THAI = `(?:บริหาร|ดูแล|ควบคุม|คุม|นำ|ปกครอง) ?${THAI_PEOPLE}|ลูกทีม|ลูกน้อง|ใต้บังคับบัญชา|เป็น(?:หัวหน้า|ผู้นำ)`;

const LEADING = words(LEADS, "บริหาร");
const RUNNING = words(
  `${RUNS} charge owned founded look(?:ed|ing)?.after watch(?:ed|ing)?.over kept.an.eye aufgepasst (?<!unter.(?:\\p{L}+.)?)\\p{L}*aufsicht`,
  "รับผิดชอบ|ดูแล|คุม",
);
const WITH_PEOPLE = words(
  "(?:my|own|eigene[mnrs]?|meine?[mnrs]?).(?:team|crew|mannschaft) reporting.to.me (?:als|bin|ist|war).vorgesetzt\\p{L}* mir.unterstellt\\p{L}*",
  LEADS_PEOPLE_IN_THAI,
);
const HAS_REPORTS = /(?<!\p{L})(?:direct )?reports(?!\p{L})/iu;

/** Up to the next thing that is said. */
const OBJECT = "(?: (?!(?:and|with|in|at|for|und|mit|bei|für|an|als|wenn) )[\\p{L}\\d-]+){1,4}";
const AT_THE_HEAD = new RegExp(`(?<![\\p{L}-])${anyOf(`${LEADS} ${RUNS}`)}${OBJECT}`, "giu");
/** German puts the deed last: "ein Team von sechs Leuten geführt". */
const PEOPLE_FIRST = /(?:[\p{L}\d-]+ ){1,3}(?:geführt|geleitet|führe|leite)(?!\p{L})/giu;
const PEOPLE =
  /^(?:people|staff|colleagues|employees|workers|reports|\p{L}*teams?|crews?|mann|männern?|frauen|leuten?|personen|personal|\p{L}*mitarbeiter\p{L}*|kolleg\p{L}+|\p{L}*mannschaft|\p{L}*kräften?)$/u;
const PLACE =
  /^(?:(?:department|division|branch|shop|store|office|site|ward|kitchen|garage|workshop|warehouse|depot|hospital|company|business|firm|practice|school|hotel|restaurant|bar|plant|factory|farm|unit|shift)s?|clinic|\p{L}*(?:abteilung|filiale|küche|werkstatt|baustelle|schicht|betrieb|station|büro|laden|lager|praxis|hof))$/u;
const isPeople = (word: string) =>
  PEOPLE.test(word) || (/(?:s|er[ni]?n?)$/.test(word) && isJobTitle(word.replace(/(?:s|n)$/, "")));

/** Of the person's own titles. */
const RANK =
  /leader|manager|supervisor|director|fore(?:wo)?man|head|chief|chargehand|leit(?:er|ung)|vorarbeiter|führer|(?<!haus|platz|bade)meister|polier|chef|captain|matron|หัวหน้า|ผู้จัดการ|ผู้อำนวยการ|ผู้ควบคุม/iu;
/** Several are somebody else: "ประชุมหัวหน้างานสิบสองคน". */
const MANY_HEADS = /(?:หัวหน้า|ผู้จัดการ)[^\s\d]{0,8}?(?:\d+|[สหจแกย][^\s\d]{1,9}?) ?คน/gu;

const saidIn = (text: string, pattern: RegExp): string[] => text.match(pattern) ?? [];

const isOverPlace = (said: string) => wordsIn(said).some((word) => PLACE.test(word));
/** By which words a text has its writer lead people, or a place where they work. */
const leadingPeopleIn = (text: string): string[] => [
  ...saidIn(text, WITH_PEOPLE),
  ...[...saidIn(text, AT_THE_HEAD), ...saidIn(text, PEOPLE_FIRST)].filter(
    (said) => isOverPlace(said) || wordsIn(said).some(isPeople),
  ),
];

/** The words by which a text makes a leader of somebody whose facts do not. */
export function newlyLeading(text: string, facts: string): string[] {
  const people = leadingPeopleIn(text);
  const work = saidIn(text, LEADING);
  if (!people.length && !work.length) return [];
  const own = facts.replace(MANY_HEADS, "");
  if (HAS_REPORTS.test(own)) return people.filter(isOverPlace);
  if (rolesIn(own).some((title) => RANK.test(title)) || leadingPeopleIn(own).length) return [];
  return [...people, ...(saidIn(own, LEADING).length || saidIn(own, RUNNING).length ? [] : work)];
}
