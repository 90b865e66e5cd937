// What a posting asks of a person, each in its own few words, with alternatives kept together.

import { languagesIn } from "../../reading/words/languages";
import { emailIn, phoneIn } from "../../text/contact";
import { guidesOthers } from "../../text/guides-others";
import { pattern } from "../../text/pattern";
import { isThai } from "../../text/thai";
import { anyWord } from "../../text/words";
import { mentionsIn } from "../../trades/skills/vocabulary";
import { isOfThePage } from "../advert/lines";
import { GERMAN } from "./patterns/de";
import { ENGLISH } from "./patterns/en";
import { anyOf, beginsWith, type PostingPatterns } from "./patterns/patterns";
import { THAI } from "./patterns/th";
import { educationAsked, yearsAsked } from "./posting-conditions";
import { type Demand, namesHours, SOUNDS_WELCOME } from "./posting-parts";

export interface Ask {
  text: string;
  /** Good to have, not needed. */
  isWelcome: boolean;
}

const wordsFor = (list: "obliges" | "unprovable" | "leadsIn") =>
  [ENGLISH, GERMAN, THAI].flatMap((language: PostingPatterns) => language[list]);
const OBLIGES = anyOf(wordsFor("obliges"));
const UNPROVABLE = anyOf(wordsFor("unprovable"));
const LEADS_IN = new RegExp(`(?:${beginsWith(wordsFor("leadsIn")).source})\\s+(?=\\S)`, "iu");
const ALTERNATIVES = /(?<!\p{L})(?:or|oder|bzw\.?)(?!\p{L})|หรือ/iu;
/**
 * Where a sentence may go on to another demand. Between alternatives a comma parts nothing, nor does an "und" the halves of
 * "Gesundheits- und Krankenpfleger".
 */
const JOINT = /(?<!-)(?:,| and| und| sowie|;| –)\s+/u;
const JOINT_OF_ALTERNATIVES = /(?<!-)(?: and| und| sowie|;)\s+/u;
const ALTERNATIVE_SOON = /^(?:\S+\s+){0,4}(?:or|oder|bzw\.?)\s/iu;
const MOST_WORDS_OF_ALTERNATIVE = 3;
/** A remark in brackets stays whole, with what it is about. */
const OUTSIDE = "(?![^()]*\\))";
const CLAUSE = new RegExp(
  `(?:(?<=\\p{L}{2})[.;]\\s+|,?\\s(?:and|und)\\s(?=(?:that|you|your|have|dass|sie|du)\\s))${OUTSIDE}`,
  "iu",
);
const COMMA = new RegExp(`(?<!-),\\s+${OUTSIDE}`, "u");
/** "ใช้ Excel ได้ดี ถ้าใช้ SAP ได้จะพิจารณาเป็นพิเศษ" asks for two things. */
const IN_LIST = new RegExp(`(?:;\\s+|\\s(?:ถ้า|หาก)(?=[\\u0e00-\\u0e7f]))${OUTSIDE}`, "u");
/** "a real bonus", "sind von Vorteil" */
const REMARK = new RegExp(
  `(?:[\\s,(–-]+|(?<=[\\u0e00-\\u0e7f]))(?:(?:is|are|will be|would be|considered|strongly|ist|sind|wäre[n]?|wär|auch|ein|a|an|real|จะ|เป็น)\\s*)*(?:${SOUNDS_WELCOME.source}).*$`,
  "iu",
);

/** "Knowledge of social law, ideally in housing" is one demand, and needed. */
const ASIDE =
  /^(?:ideally|preferably|idealerweise|gerne?|vorzugsweise) (?:in|im|with|mit|of|at|an|am|bei|from|aus|als|as) /i;

/** Pay and figures of the vacancy, who may apply, and what is settled by an office or a test: no résumé answers that. */
const OF_THE_VACANCY = new RegExp(
  `[₹$€£฿] ?\\d|between \\d+ and \\d+ years|^(?:no|not|keine?) |${anyWord(`openings? vacanc(?:y|ies) citizens? nationality
    unemployed background_investigation medical_(?:exam\\p{L}*|fitness|clearance|screening|checks?) health_checks?
    (?:police|background|records?|dbs)_checks? (?:garda|security)_vetting (?:drug|alcohol)(?:_and_alcohol)?_(?:tests?|testing|screen(?:ing)?) good_manners
    you['’]re_in (?:criminal|credit)_record staats(?:bürgerschaft|angehörigkeit) handlungsfähigkeit gesundheitliche_eignung
    drogentests? sicherheitsüberprüfung`)}|ตรวจ(?:หา)?สารเสพติด|ตรวจประวัติอาชญากรรม`,
  "iu",
);
/** Behind a demand a posting goes on about itself: "Die Kosten übernehmen wir." And it welcomes who has not done the work yet. */
const REMARK_OF_FIRM = pattern("iu")`
  ^(?:(?:some|most|many|all|one) of (?:our|us|the team) |if you .{0,80} we(?:['’]ll| will| can) |
  you(?:['’]ll| will) be (?:asked|given|paid|invited|offered)(?!\p{L})|
  (?:die |alle )?(?:kosten|gebühren|kurse|ausbildung)(?: dafür)? (?:übernehmen|zahlen|tragen|bezahlen) wir|
  (?:quer|wieder|berufs)einsteiger\S* .{0,40}willkommen|
  (?:career changers|returners|beginners|school leavers) .{0,40}welcome|ยินดีรับ(?:นักศึกษา|ผู้)จบใหม่)`;
/** "Other duties as assigned": whatever comes. */
const WHATEVER_COMES = new RegExp(
  `${anyWord(`(?:duties|tasks|responsibilities|projects)_(?:\\p{L}+_){0,4}(?:assigned|allocated|delegated|directed|requested|required|set_out)
    any_other_(?:duties|tasks) (?:sonstige|weitere|andere)[nr]?_(?:\\p{L}+_)?(?:aufgaben|tätigkeiten|arbeiten)(?:_nach_\\p{L}+)?`)}|ที่ได้รับมอบหมาย`,
  "iu",
);
/** "Posted 9 December | Full time": what the page says of the advert. */
const OF_THE_PAGE =
  /^(?:(?:re)?posted|published|updated|listed|closing date|online seit|erschienen|veröffentlicht|publiziert|aktualisiert|eingestellt am)(?=:? (?:\d|vor|am|on|\p{L}+ \d|today|yesterday|heute|gestern))|^(?:ลง)?ประกาศ(?:เมื่อ|วันที่)|^(?:อัปเดต|อัพเดท|อัพเดต)/iu;
/** "Questions: Ida Holt, ida@alder.example", "Report job" */
const isForReaders = (text: string) => emailIn(text) !== null || phoneIn(text) !== null || isOfThePage(text);
const isOfTheVacancy = (text: string) =>
  OF_THE_VACANCY.test(text) ||
  WHATEVER_COMES.test(text) ||
  OF_THE_PAGE.test(text) ||
  REMARK_OF_FIRM.test(text) ||
  isForReaders(text);

const LONGEST_ASK = 180;
const MOST_ASKS = 24;
const OPENING = 45;
const SHORTEST_THING = 9;

/** By itself a piece of a sentence asks for something: a skill, years, a degree, a language. */
const asksAlone = (text: string) =>
  mentionsIn(text).length > 0 ||
  yearsAsked([text]) !== undefined ||
  educationAsked([text]) !== "none" ||
  languagesIn(text.replace(/kenntnisse/gi, "")).length > 0 ||
  namesHours(text);

/** "a second language is a plus", and not only "but no must" */
const isWelcomeThing = (text: string) =>
  SOUNDS_WELCOME.test(text) && !ASIDE.test(text) && text.replace(SOUNDS_WELCOME, "").trim().length > SHORTEST_THING;

/** "…, z. B. als Schichtleitung": it explains what stands before it. */
const EXAMPLE =
  /^(?:z\. ?b\.|e\. ?g\.|for example|such as|like|including|especially|particularly|zum beispiel|beispielsweise|etwa|wie|vor allem|insbesondere|เช่น|โดยเฉพาะ)(?![\p{Ll}])/iu;
const LONGEST_REST = 6;

/** What is left of a text without the skills that it names. */
const withoutSkills = (text: string) =>
  mentionsIn(text)
    .reduce((rest, { written }) => rest.replace(written, ""), text)
    .trim();

/** Who knows Python and no Kafka has half of what was asked. */
const LEARNT_ALONE: ReadonlySet<string> = new Set(["software", "it", "data"]);

/** "Further training in intensive care and anaesthesia", "good knowledge of HACCP and food safety": one noun for both. */
const sharesNoun = (before: string, following: string) =>
  !isPaper(following) &&
  mentionsIn(following).length > 0 &&
  !mentionsIn(following).some(({ skill }) => LEARNT_ALONE.has(skill.field)) &&
  withoutSkills(following).length <= LONGEST_REST &&
  withoutSkills(before).length > LONGEST_REST;

/** "Führerschein Klasse B und einen Staplerschein" are two; of "degree in chemistry or physics" one is enough. */
function apart(text: string): string[] {
  const joint = ALTERNATIVES.test(text) ? JOINT_OF_ALTERNATIVES : JOINT;
  for (let from = 0, found = joint.exec(text); found; found = joint.exec(text.slice(from))) {
    const [end, next] = [from + found.index, from + found.index + found[0].length];
    const [before, behind] = [text.slice(0, end), text.slice(next)];
    const [following = ""] = behind.split(joint);
    const isWithinBrackets = before.lastIndexOf("(") > before.lastIndexOf(")");
    const isOfThis = isWithinBrackets || EXAMPLE.test(behind) || sharesNoun(before, following);
    if (!isOfThis && asksAlone(before) && (asksAlone(following) || isWelcomeThing(following)))
      return [before, ...apart(behind)];
    from = next;
  }
  return [text];
}

/** The pieces between the commas, those of one list of alternatives together. */
function betweenCommas(text: string): string[] {
  const pieces: string[] = [];
  for (const piece of text.split(COMMA).reverse()) {
    const next = pieces.at(-1);
    const isRemark = next !== undefined && SOUNDS_WELCOME.test(next) && !isWelcomeThing(next);
    const isOfNext =
      next !== undefined &&
      (isRemark ||
        ALTERNATIVE_SOON.test(next) ||
        (next.includes(", ") && next.split(",")[0]?.split(" ").length === MOST_WORDS_OF_ALTERNATIVE));
    if (isOfNext) pieces[pieces.length - 1] = `${piece}, ${next}`;
    else pieces.push(piece);
  }
  return pieces.reverse();
}

/** Thai parts its clauses by spaces alone, and a mail may hold a whole advert in one line of them. */
const clausesOf = (text: string) =>
  isThai(text) ? text.split(/\s+(?=[\u0e00-\u0e7f])/) : text.split(CLAUSE).flatMap(betweenCommas);

/** In running text a demand is told by its words; what is added to one needs none of its own. */
function askedInPassing(text: string): string[] {
  let isAsking = false;
  return clausesOf(text).filter((clause) => {
    const asks = OBLIGES.test(clause) || SOUNDS_WELCOME.test(clause) || (isAsking && asksAlone(clause));
    isAsking = asks;
    return asks;
  });
}

/** "Some English, because our kitchen is open" */
const REASON = /(?:,? (?:because|weil)(?!\p{L})|\s?(?:เพราะ|เนื่องจาก)).*$/iu;

/** "ถ้าเคยแปลเกม จะพิจารณาเป็นพิเศษ": without what comes of it no "if" stands by itself. */
const IF_YOU = /^(?:และ|แต่)?(?:ถ้า|หาก)(?:คุณ|ท่าน)?(?=[\u0e00-\u0e7f])/u;

function brief(text: string): string {
  let said = text.trim().replace(/[.;,!]+$/, "");
  if (/^(?:sie bringen|du bringst) /i.test(said)) said = said.replace(/ mit$/, "");
  while (LEADS_IN.test(said)) said = said.replace(LEADS_IN, "");
  const bare = said
    .replace(REASON, "")
    .replace(REMARK, "")
    .replace(IF_YOU, "")
    .replace(/,? (?:but|aber)$/i, "")
    .replace(/\s*\([^()]*$/, "");
  return (bare.length > 2 ? bare : said).trim();
}

const IN_BRACKETS = /\([^()]*\)/g;
const OPENS_WELCOME = new RegExp(`^\\((?:(?:this|that|it|das|dies) )?(?:\\p{L}+ )?(?:${SOUNDS_WELCOME.source})`, "iu");

/** "Registered nurse (ward sister preferred)" needs a nurse; "First aid (desirable, we train you)" needs nothing. */
const isOfOther = (remark: string) =>
  !OPENS_WELCOME.test(remark) && SOUNDS_WELCOME.test(remark) && (/\d/.test(remark) || isWelcomeThing(remark));

function asksOf({ text, isListed, isWelcome }: Demand): Ask[] {
  if (isOfTheVacancy(text) && !insteadOfWill(text)) return [];
  // "A degree in any subject, if it is in trade we look twice": the second half says nothing without the first.
  const pieces = isListed
    ? text.split(IN_LIST).filter((piece, at) => !at || !/^เป็น/.test(piece))
    : askedInPassing(text);
  return pieces.flatMap(apart).flatMap((piece) => {
    const said = brief(piece);
    const isAsk = said.length <= LONGEST_ASK && said.replace(OBLIGES, "").trim().length > 1;
    const own = piece
      .replace(IN_BRACKETS, (remark) => (isOfOther(remark) ? "" : remark))
      .split(", ")
      .filter((part) => !ASIDE.test(part))
      .join(", ");
    const isWelcomeHere = SOUNDS_WELCOME.test(own) || (isWelcome && !SOUNDS_WELCOME.test(text));
    return isAsk ? { text: said, isWelcome: isWelcomeHere } : [];
  });
}

/** Needed ones first. Of the tasks only leading people is asked for: nobody learns it in the first week. */
export function asksIn(demands: readonly Demand[]): Ask[] {
  const needs = demands.filter(({ isTask }) => !isTask);
  // "Lead a team of four, allocate work": the first words are the deed.
  const leading = demands.flatMap((demand) => {
    const [text = ""] = demand.text.split(/[,;]/);
    return demand.isTask && demand.isListed && guidesOthers(text.slice(0, OPENING)) ? { ...demand, text } : [];
  });
  const asks = [...needs.flatMap(asksOf), ...leading.map(({ text }) => ({ text: brief(text), isWelcome: false }))];
  const once = asks.filter(({ text }, at) => asks.findIndex((one) => one.text === text) === at);
  return once.toSorted((one, other) => Number(one.isWelcome) - Number(other.isWelcome)).slice(0, MOST_ASKS);
}

/** Somebody holds it or does not, wherever they worked. */
const PAPER =
  /nachweis|schein(?!\p{L})|ausweis|zertifikat|zeugnis|führerschein|anerkennung|certificat|licen[cs]e|registered|register(?!\p{L})|registration|qualification|(?<!\p{L})(?:cards?|tickets?)(?!\p{L})|(?<!\p{L})(?:category|kat\.|klasse) [A-D]\d?(?!\p{L})|awareness|ใบอนุญาต|ใบขับขี่|ใบรับรอง|ใบประกอบ|หนังสือรับรอง/iu;

export const isPaper = (text: string) => PAPER.test(text);

/** "… or be willing to complete it": who lacks the thing is asked for the will. */
const WILL =
  /(?<!\p{L})willing|(?<!\p{L})(?:ability|able) to (?:obtain|get|acquire|complete)(?!\p{L})|bereitschaft(?! ?(?:sdienst|szeit))|(?<!\p{L})bereit(?!\p{L})|พร้อมที่จะ|ยินดีที่จะ/iu;
const OR_WILL = new RegExp(`(?:,\\s*|\\s)(?:or|oder)\\s(?:(?!\\s(?:or|oder)\\s).)*?(?:${WILL.source}).*$`, "iu");

/** The thing for which a will does as well; nothing where no will is asked for. */
export function insteadOfWill(text: string): string | undefined {
  const thing = text.replace(OR_WILL, "");
  return thing !== text && thing.length >= SHORTEST_THING ? thing : undefined;
}

/** What the firm works with, what it teaches, and what is to be brought to the interview. */
const OF_THE_FIRM = pattern("iu")`
  ^(?:we|wir|our) |(?:training|induction|onboarding)(?: (?:is|will be))? (?:given|provided|included)|
  (?:train|teach|show) you(?!\p{L})|(?:be|get) trained|we(?:['’]ll| will)? (?:train|teach)|
  (?:werden|wird) (?:\p{L}+ ){0,2}(?:geschult|eingearbeitet|beigebracht)|
  ^(?:strukturierte|gründliche|umfassende|sorgfältige|intensive|gute) einarbeitung|wir (?:schulen|bringen)|มีสอนให้|
  สอนให้|มีอบรมให้|(?<!\p{L})(?:at|to|for) (?:the )?interview|zum (?:vorstellungs)?gespräch|(?:วัน|ตอน)สัมภาษณ์`;

/** Whether a résumé could show it. Nobody is asked where they have been kind. */
export function isProvable(text: string): boolean {
  if (isOfTheVacancy(text) || OF_THE_FIRM.test(text)) return false;
  if (insteadOfWill(text) || isPaper(text)) return true;
  const skills = mentionsIn(text);
  const isStrength = skills.length > 0 && skills.every(({ skill }) => skill.field === "strengths");
  if (guidesOthers(text) || (skills.length && !isStrength)) return true;
  if (yearsAsked([text]) !== undefined || educationAsked([text]) !== "none") return true;
  return !(isStrength || UNPROVABLE.test(text) || namesHours(text));
}

/** The skills that a demand names, as far as a "yes" to the whole of it is one to each. */
export const skillsIn = (text: string): string[] => (ALTERNATIVES.test(text) ? [] : skillsNamed(text));

const skillsNamed = (text: string) => [
  ...new Set(mentionsIn(text).flatMap(({ written, skill }) => (skill.field === "strengths" ? [] : written))),
];

/** What one of several may answer: "Go or Python". */
export const choiceIn = (text: string): string[] => (ALTERNATIVES.test(text) ? skillsNamed(text) : []);
