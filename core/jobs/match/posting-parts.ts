// The sentences in which a posting says what the work is and what it takes, apart from what it says of the employer.

import { pattern } from "../../text/pattern";
import { remembering } from "../../text/remembering";
import { isThai } from "../../text/thai";
import { sentencesIn } from "../../text/words";
import { mentionsIn } from "../../trades/skills/vocabulary";
import { titleEvidence } from "../../trades/titles";
import { GERMAN } from "./patterns/de";
import { ENGLISH } from "./patterns/en";
import { anyOf, beginsWith, type PostingPatterns } from "./patterns/patterns";
import { ROMANCE } from "./patterns/romance";
import { THAI } from "./patterns/th";
import { type Line, linesOf } from "./posting-lines";

export interface Demand {
  text: string;
  /** Something to do, not something to have. */
  isTask: boolean;
  /** Good to have, not needed. */
  isWelcome: boolean;
  /** It stands below a heading for such things, and does not only sound like one of them. */
  isListed: boolean;
}

type Part = "tasks" | "needs" | "welcome" | "other";

/** Postings mix their languages: a German one has "Benefits", a Thai one "Requirements". */
const LANGUAGES = [ENGLISH, GERMAN, THAI, ROMANCE];
type Lists = { [Name in keyof PostingPatterns]: PostingPatterns[Name] extends readonly string[] ? Name : never };
const all = (list: Lists[keyof PostingPatterns]) => LANGUAGES.flatMap((language) => language[list]);

const NEEDS = anyOf(all("needs"));
const WELCOME = anyOf(all("welcome"));
export const SOUNDS_WELCOME = WELCOME;
export const SOUNDS_NEEDED = NEEDS;
const OFFERS = anyOf(all("offers"));
const APPLYING = anyOf(all("applying"));
const OF_THE_EMPLOYER = beginsWith(all("employer"));
const EMPLOYER = anyOf(all("employer"));
/** "The Lindenhof is looking for:" */
const OF_A_VACANCY = new RegExp(`(?:${EMPLOYER.source}).*:$`, "iu");
const ASKS = anyOf(all("asks"));
const HOURS = anyOf(all("hours"));
const DOES = anyOf(all("does"));
const OPENS_HEADING = beginsWith(all("opensHeading"));
const OPENS_QUESTION = beginsWith(all("opensQuestion"));
const OPENS_SHORT_HEADING = beginsWith(all("opensShortHeading"));
const WE = beginsWith(all("we"));
/** What is welcome may stand under a heading that also says "skills", and an offer under one that says "you". */
const HEADINGS = (["welcome", "other", "tasks", "needs"] as const).map(
  (part) => [part, anyOf(LANGUAGES.flatMap(({ headings }) => headings[part]))] as const,
);

const LONGEST_HEADING = 60;
/** All that can stand in a heading. */
const HEADING_WORDS = new RegExp(
  anyOf([...LANGUAGES.flatMap(({ headings }) => Object.values(headings).flat()), ...all("fillsHeading")]),
  "giu",
);
const MOST_WORDS_OF_BARE_HEADING = 2;
const MOST_WORDS_OF_QUESTION = 7;
const MOST_WORDS_OF_OUR_HEADING = 4;
const MOST_WORDS_OF_ANY_HEADING = 3;
const LONGEST_THAI_HEADING = 30;
const MARKED_HEADING = /[:?!…]$|^\p{Lu}{3,} [^\p{Ll}]+$/u;
const NO_HEADING = /[.,;]$|\d{2}|[€£$]/;
const YOU_WILL = /^(?:.{0,80}[ ,])?you(?: will|['’]ll) (?:also )?(?!be |have |get |receive |enjoy |need )/i;
/** A promise as often as a demand: the rest of the sentence tells, or what it stands below. */
const YOU_WILL_HAVE = /you(?: will|['’]ll) (?:also )?have /i;

/** "Salary according to the agreement", "Vergütung nach Tarif", "เงินเดือนตามโครงสร้าง", but "Pay suppliers" is a task. */
const OF_PAY = pattern("iu")`
  ^(?:\p{L}+ )?(?:salary|pay|wages?|remuneration|\p{L}*gehalt|\p{L}*lohn|vergütung|entgelt|bezahlung|besoldung|
  eingruppierung)(?:,? (?:is|will be|ranges?|scale|package|according|in (?:accordance|line|anlehnung)|as per|
  depend\p{L}*|commensurate|negotiable|nach|je nach|gemäß|gemäss|laut|entsprechend|richtet|erfolgt)(?!\p{L})| (?:on|
  from|of|up to|ab|von|bis) (?:[€£$\d]|scale|point|grade|band)|:| ?[€£$\d])|
  ^(?:อัตรา)?(?:เงินเดือน|ค่าจ้าง|ค่าแรง|รายได้)(?:ตาม|เริ่มต้น| ?[:\d])`;
/** "Commencing Term 2, 2027", "Eintritt per 1. April", "Beginn nach Vereinbarung" */
const OF_START =
  /^(?:commencing|starting|start date|starts? (?:in|on|from)|(?:arbeits)?beginn|(?:stellen|dienst)?antritt|eintritt|start (?:ab|im|am|zum))(?!\p{L})(?=.{0,30}(?:\d|vereinbarung|sofort|möglich|immediate|soon|asap))|^เริ่มงาน(?:วันที่|เดือน|เปิดเทอม| ?\d)/iu;
/** "Full-time, fixed term 12 months", "Befristet bis Juli" */
const OF_CONTRACT =
  /^(?:(?:full|part)[- ]time(?: [\d.]+)?, |fixed[- ]term(?!\p{L})|(?:un)?befristet(?:e[rs]?)? (?:stelle|vertrag|arbeits|für|bis|auf|ab|zum)|(?:closing date|applications close)(?!\p{L}))/iu;
/** What the post comes with is asked of nobody, whatever it stands below. */
const isTermOfPost = (text: string) => [OF_PAY, OF_START, OF_CONTRACT].some((terms) => terms.test(text));

const partNamedIn = (text: string): Part | undefined => HEADINGS.find(([, words]) => words.test(text))?.[0];

/** Pasting often loses the bullets, and then "Offer advice to clients" is a task all the same. */
function isHeading({ text, isFirst, hasBullet, hasOrnament }: Line, next: Line | undefined): boolean {
  if (hasBullet || text.length > LONGEST_HEADING || NO_HEADING.test(text)) return false;
  if (hasOrnament || MARKED_HEADING.test(text) || next?.hasBullet) return true;
  const words = text.split(" ").length;
  const most =
    [
      { opens: OPENS_QUESTION, most: MOST_WORDS_OF_QUESTION },
      { opens: WE, most: MOST_WORDS_OF_OUR_HEADING },
      { opens: OPENS_HEADING, most: MOST_WORDS_OF_ANY_HEADING },
    ].find(({ opens }) => opens.test(text))?.most ?? 0;
  if (words <= most && next) return true;
  if (partNamedIn(text) === undefined) return false;
  if (isFirst && next && !next.isFirst) return true;
  if (isThai(text)) return text.length <= LONGEST_THAI_HEADING && !NEEDS.test(text);
  return (
    words <= MOST_WORDS_OF_BARE_HEADING + Number(OPENS_SHORT_HEADING.test(text)) ||
    OPENS_HEADING.test(text) ||
    isAllHeading(text)
  );
}

const isAllHeading = (text: string) => !/\p{L}/u.test(text.replace(HEADING_WORDS, ""));

/** "Usk Vale makes yoghurt" tells what the firm does; "Load lorries by crane" is a task, and so is what "The Driver" does. */
const SOMEBODY_DOES = /^((?:\p{Lu}[\p{L}\d'’&-]* (?:of |& )?){2,6})(?!is |has |was |does |needs )\p{Ll}{2,}(?<!s)s \S/u;

function tellsOfFirm(text: string): boolean {
  const [, doer = ""] = SOMEBODY_DOES.exec(text) ?? [];
  return doer !== "" && titleEvidence(doer.trim()) < 0.5 && !mentionsIn(doer).length && !NEEDS.test(text);
}

/** What a sentence is by its own words, wherever it stands; nothing when they do not tell. */
const partOf = remembering((sentence): Part | undefined => {
  if (APPLYING.test(sentence)) return "other";
  if (YOU_WILL.test(sentence)) return "tasks";
  if (tellsOfFirm(sentence)) return "other";
  if (OF_THE_EMPLOYER.test(sentence)) return NEEDS.test(sentence) && ASKS.test(sentence) ? "needs" : "other";
  if (WELCOME.test(sentence)) return "welcome";
  if (NEEDS.test(sentence)) return "needs";
  if (OFFERS.test(sentence)) return "other";
  if (HOURS.test(sentence)) return "needs";
  return DOES.test(sentence) && !EMPLOYER.test(sentence) && !YOU_WILL_HAVE.test(sentence) ? "tasks" : undefined;
});

/**
 * "The nice bits" can head anything: its lines tell. Where they do not, a posting that has said what there is to do and
 * what it takes goes on to what it offers. Behind "WE WANT YOU!" each sentence speaks for itself.
 */
function partToldBy(heading: string, lines: readonly Line[], before: ReadonlySet<Part>): Part | undefined {
  if (NEEDS.test(heading)) return "needs";
  const told = lines.flatMap(({ text }) => partOf(text) ?? []);
  const count = (part: Part) => told.filter((one) => one === part).length;
  const most = (["needs", "other"] as const).find((part) => count(part) > told.length / 2);
  // "Das erwartet dich" comes before any task was named: neither "Ausbildung unserer Lehrlinge" is a demand, nor "Abrechnung
  // mit den Krankenkassen" an offer.
  const isList = most === "needs" || lines.every(({ hasBullet }) => hasBullet);
  if (most && isList && !before.has("tasks") && count(most) <= lines.length / 2) return "tasks";
  if (most) return most;
  if (heading.endsWith("!") || OF_A_VACANCY.test(heading)) return undefined;
  return before.has("tasks") && before.has("needs") ? "other" : "tasks";
}

/** Whoever works on a posting asks for them again and again, and many people look at the same ones. */
export const demandsIn = remembering((description): readonly Demand[] => readDemands(description), {
  longest: 10_000,
  most: 300,
});

const LONGEST_OF_HEAD = 90;
const MOST_LINES_OF_HEAD = 8;

/** Above the first heading, point or running text stand the post, its employer, its place and its date: no list of demands. */
function endOfHead(lines: readonly Line[]): number {
  const end = lines.findIndex(
    ({ text, hasBullet }, at) =>
      hasBullet ||
      lines[at + 1]?.hasBullet ||
      text.length > LONGEST_OF_HEAD ||
      /[.!?:]$/.test(text) ||
      isNamedHeading(text),
  );
  return end <= MOST_LINES_OF_HEAD ? end : 0;
}

/** "Your tasks", but not "Teaching Assistant - Experience needed" */
const isNamedHeading = (text: string) =>
  partNamedIn(text) !== undefined && (isAllHeading(text) || OPENS_HEADING.test(text) || OPENS_QUESTION.test(text));

function readDemands(description: string): Demand[] {
  const lines = linesOf(description, (line) => partNamedIn(line) !== undefined);
  const headings = lines.map((line, at) => isHeading(line, lines[at + 1]));
  const head = endOfHead(lines);
  const demands: Demand[] = [];
  const before = new Set<Part>();
  let section: Part | undefined;
  let isNamed = false;
  let isList = false;
  for (const [at, { text, hasBullet }] of lines.entries()) {
    if (at < head) {
      demands.push(...demandsOfLine(text, undefined));
      continue;
    }
    if (headings[at]) {
      const end = headings.indexOf(true, at + 1);
      isNamed = partNamedIn(text) !== undefined;
      section = partNamedIn(text) ?? partToldBy(text, lines.slice(at + 1, end < 0 ? undefined : end), before);
      if (section) before.add(section);
      isList = false;
      continue;
    }
    // Behind the last bullet the posting goes on to something else.
    if (isList && !hasBullet) section = undefined;
    isList = hasBullet;
    const found = demandsOfLine(text, section ?? (hasBullet ? "tasks" : undefined));
    // What only looks like a heading may be the posting's title, and the employer's name stands below.
    demands.push(...found.map((one) => ({ ...one, isListed: one.isListed && (isNamed || hasBullet) })));
  }
  return demands;
}

function demandsOfLine(line: string, section: Part | undefined): Demand[] {
  let part = section;
  return sentencesIn(line).flatMap((sentence) => {
    // "Ihre Aufgaben: this; that."
    const [head = "", ...rest] = sentence.split(": ");
    const named = rest.length && head.length <= LONGEST_HEADING ? partNamedIn(head) : undefined;
    part = named ?? part;
    return (named ? rest.join(": ").split("; ") : [sentence]).flatMap((text) => demandOf(text, part) ?? []);
  });
}

/** Says when the work is, where not everybody can work then. */
export const namesHours = (text: string) => HOURS.test(text);

function demandOf(text: string, section: Part | undefined): Demand | undefined {
  // "Tired of nights on a roof?", "Day to day you will:"
  if (/[?:]$/.test(text) || isTermOfPost(text)) return undefined;
  const own = partOf(text);
  // Among the tasks one may apply paint and call customers.
  const isOther = own === "other" && (section !== "tasks" || OF_THE_EMPLOYER.test(text) || tellsOfFirm(text));
  const part = section === undefined || isOther ? own : section;
  if (!part || part === "other") return undefined;
  const isListed = part === section;
  if (part === "tasks") return { text: text.replace(YOU_WILL, ""), isTask: true, isWelcome: false, isListed };
  return { text, isTask: false, isWelcome: part === "welcome" || WELCOME.test(text), isListed };
}
