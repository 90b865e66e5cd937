// Two or three sentences on who somebody is. The person's own come first; the rules fill up what they leave unsaid.

import { firstPersonWords, genericPhrases } from "../../ats/wording";
import { isJob } from "../../evidence/career";
import type { FactEntry, Facts, Statement } from "../../evidence/facts";
import { aimOf, isObjective } from "../../evidence/objective";
import { resultOf } from "../../evidence/statement-parts";
import type { LanguageCode } from "../../text/language";
import { atsNorm } from "../../text/plain";
import { isThai } from "../../text/thai";
import { sentencesIn, sharedStems, stemsOf } from "../../text/words";
import { mentionsIn, skillOf } from "../../trades/skills/vocabulary";
import { isJobTitle } from "../../trades/titles";
import { opensWithShare } from "../../wording/claim-size";
import { openingForm } from "../../wording/english/verb-phrase";
import { languageOf } from "../../wording/tidy";
import { atEmployer } from "../employers";
import { covers, hasFigure, type Line, standsAlone, statesResult, termsIn } from "../lines";
import { asParagraph, withoutStop } from "../sentences";
import { skillIn } from "../terms";
import { ENGLISH } from "./english";
import { GERMAN } from "./german";
import { openingOf, spokenTitle } from "./opening";
import { THAI } from "./thai";
import type { Achievement, Voice } from "./voice";

export interface Material {
  /** Newest first. */
  facts: Facts;
  /** The lines of each role. */
  lines: ReadonlyMap<FactEntry, readonly Line[]>;
  emphasis: readonly string[];
  /** The role that the person is after; "" to leave it unsaid. */
  aim: string;
  /** The emphasis is one posting's. */
  isTailored: boolean;
  today: Date;
}

interface Summary {
  text: string;
  /** What it says beyond the facts, and is true all the same: the counted years, the role aimed at. */
  derived: string[];
  /** Whose sentences or lines it repeats. */
  statements: Statement[];
}

export const VOICES: Record<LanguageCode, Voice> = { en: ENGLISH, de: GERMAN, th: THAI };
const MOST_SENTENCES = 3;
/** Thai has no full stops to count: this many letters are about a sentence. */
const THAI_SENTENCE = 80;
const MEANS = / by \p{Ll}+ing /u;
const NAMES_YEARS = /\byears\b|\bJahren?\b|ประสบการณ์/;
/** They do not fit behind "skilled in" or into a list. */
const UNWIELDY = / (?:and|und|&) |และ|skills$|^(?:agile|lean)$/i;
const LONGEST_CORE = 160;
const MOST_ROLES_SEARCHED = 3;
/** Of a line's strength, for each role that has come after its own. */
const AGEING = 2.5;
const INTRODUCTION_WORDS = 8;
/** Less is a line that others can stand beside. */
const FEWEST_WORDS = 12;
const NAMED_SKILLS = 3;
export const BEGINNER = /basic|beginner|grund|พื้นฐาน/i;

/** A motto in quotation marks, or a stray word, is the person's text and says nothing about them. */
export const isAboutThem = (text: string) => !/^["“„«].*["”“»]\.?$/.test(text) && (isThai(text) || text.includes(" "));

/** The person's sentences but those that anybody could have written. One with a figure always stays. */
function ownSentences({ summary, language }: Facts, wanted: LanguageCode): string[] {
  const sentences = summary
    .flatMap(({ claim }) => sentencesIn(claim))
    .filter(isAboutThem)
    .filter((text) => languageOf(text, language) === wanted)
    .filter((text) => hasFigure(text) || !genericPhrases(atsNorm(text)).length);
  const spare = sentences.slice(1).filter((text) => !hasFigure(text));
  const surplus = spare.slice(Math.max(0, spare.length - (sentences.length - MOST_SENTENCES)));
  return sentences.filter((text) => !surplus.includes(text));
}

/** The first sentence of a line, and of "Cut waste by 18% by changing the orders" only what came of it. */
export function coreOf(line: string): string {
  const sentence = withoutStop((sentencesIn(line)[0] ?? "").split("; ")[0] ?? "");
  const result = resultOf(sentence);
  const cuts = [sentence.startsWith(result) ? result : "", sentence.split(MEANS)[0] ?? ""];
  const core = withoutStop(cuts.find(hasFigure) ?? sentence);
  const isWhole = core.split("(").length === core.split(")").length;
  return isWhole && core.length <= LONGEST_CORE ? core : "";
}

/** In "Run a depot. Raised accuracy to 99%." the second sentence is the one to quote. */
function laterResultOf(line: string): string | undefined {
  const [first = "", ...later] = sentencesIn(line);
  if (statesResult(first)) return undefined;
  return later.find((text) => openingForm(text) === "past" && statesResult(text) && hasFigure(text));
}

/** Of the latest roles, the one with the strongest line first. What only keeps somebody busy recommends nobody. */
function achievementsOf({ facts, lines }: Material, language: LanguageCode, said: string) {
  const jobs = facts.roles.filter(isJob).slice(0, MOST_ROLES_SEARCHED);
  const found = jobs.map((role, age) => {
    const telling = (lines.get(role) ?? [])
      .filter((line) => standsAlone(line) && languageOf(line.text, facts.language) === language)
      .map((line) => ({ ...line, text: coreOf(laterResultOf(line.text) ?? line.text) }))
      .filter(({ text }) => hasFigure(text) && statesResult(text) && !opensWithShare(text))
      .filter(({ text }) => !covers(said, text) && !firstPersonWords(atsNorm(text)));
    const isLatest = role.organisation === jobs[0]?.organisation;
    const employer = atEmployer(role.organisation, language);
    const isNamed = isLatest && said.includes(employer);
    const achievement = { lines: telling, role, isLatest, employer: isNamed ? "" : employer } satisfies Achievement;
    return { ...achievement, weight: (telling[0]?.strength ?? 0) - AGEING * age };
  });
  return found.filter(({ lines }) => lines.length).sort((one, other) => other.weight - one.weight);
}

/** Known skills only, for a sentence must know what kind of word it holds. Those asked for and those at work first. */
function skillsSentence({ facts, lines, emphasis }: Material, language: LanguageCode, said: string, personal: boolean) {
  const work = [...lines.values()].flatMap((ofRole) => ofRole.map(({ text }) => text)).join("\n");
  const listed = facts.skills.filter(({ level }) => !BEGINNER.test(level)).map(({ name }) => name);
  const [atWork, inSummary] = [termsIn(work, listed), termsIn(said, listed)];
  const rank = (name: string) => 2 * termsIn(name, emphasis).length + Number(atWork.includes(name));
  const skills = listed
    .filter((name) => !inSummary.includes(name) && !UNWIELDY.test(name))
    .flatMap((term) => {
      const skill = skillOf(term);
      const name = language === facts.language ? term : skillIn(term, language);
      return skill && name && !skill.isPaper ? { name, isProduct: skill.isProduct, rank: rank(term) } : [];
    })
    .sort((one, other) => other.rank - one.rank);
  const sentences = [skills[0]?.isProduct, !skills[0]?.isProduct].map((products) => {
    const names = skills.flatMap((skill) => (skill.isProduct === products ? skill.name : [])).slice(0, NAMED_SKILLS);
    return names.length < 2 ? "" : VOICES[language][products ? "products" : "practices"](names, personal);
  });
  return sentences.find(Boolean) ?? "";
}

const sizeOf = (sentences: readonly string[]) =>
  sentences.reduce((sum, text) => sum + (isThai(text) ? Math.round(text.length / THAI_SENTENCE) || 1 : 1), 0);

/** Whether the person's own sentences say who they are, or leave no room to say it for them. */
function introduce(own: readonly string[], titles: readonly string[]): boolean {
  const start = own[0]?.split(" ", INTRODUCTION_WORDS) ?? [];
  const namesTitle = sharedStems(stemsOf(start.join(" ")), stemsOf(titles.join(" "))) > 0 || start.some(isJobTitle);
  return namesTitle || sizeOf(own) >= MOST_SENTENCES || own.some((text) => NAMES_YEARS.test(text));
}

function earlierSentence({ facts }: Material, latest: FactEntry | undefined, language: LanguageCode, said: string) {
  const role = facts.roles.find((one) => isJob(one) && one.title !== latest?.title && !one.period?.end.present);
  const title = spokenTitle(role?.title ?? "", language);
  if (!role || !title) return "";
  const employer = atEmployer(role.organisation, language);
  const isNamed = said.includes(employer.replace(/^at /, ""));
  // That a Senior Buyer was a Buyer before is no news.
  return isNamed && said.includes(title) ? "" : VOICES[language].earlier(title, isNamed ? "" : employer);
}

/** Whoever has introduced themselves has said what matters to them; nothing is cut from it or put between. */
function ownIntroduction({ summary, language }: Facts, wanted: LanguageCode): Summary | undefined {
  const told = summary.filter(({ claim }) => isAboutThem(claim) && languageOf(claim, language) === wanted);
  const text = asParagraph(told.map(({ claim }) => claim));
  const said = sentencesIn(text)
    .filter((sentence) => !isObjective(sentence))
    .join(" ");
  const isWhole = isThai(said) ? said.length >= THAI_SENTENCE : said.split(" ").length >= FEWEST_WORDS;
  return isWhole ? { text, derived: [], statements: told } : undefined;
}

export function summaryOf(material: Material, language: LanguageCode): Summary {
  const { facts, today } = material;
  const introduction = ownIntroduction(facts, language);
  if (introduction) return introduction;
  const voice = VOICES[language];
  const own = ownSentences(facts, language);
  const ownAims = own.filter(isObjective);
  const body = own.filter((text) => !ownAims.includes(text));
  const aims = ownAims.map(aimOf).filter(Boolean);
  const personal = [...body, ...aims].some((text) => firstPersonWords(atsNorm(text)) > 0);
  // An objective such as "To lead a team" is no sentence beside others.
  const closing = aims.map((text) => text.replace(/^To (?=\p{Ll})/u, personal ? "I aim to " : "Aims to "));
  const hasRoom = () => sizeOf([...body, ...closing]) < MOST_SENTENCES;
  const said = () => body.join(" ");
  const add = (text: string, to = body) => text && hasRoom() && to.push(text);

  const opening = openingOf(facts, voice, language, today);
  const titles = [facts.person.headline, ...facts.roles.map(({ title }) => title)];
  // A title alone stands at the head of the page already.
  if (opening.text.includes(" ") && !titles.includes(opening.text) && !introduce(body, titles))
    body.unshift(opening.text);

  const [proof, ...further] = achievementsOf(material, language, said()).flatMap((achievement) => {
    const text = voice.achievement(achievement, personal);
    return text ? { ...achievement, text, lines: achievement.lines.filter((line) => covers(text, line.text)) } : [];
  });
  // A result says more than a sentence without a figure or a skill.
  const weakest = body.findLastIndex((text, at) => at > 0 && !hasFigure(text) && !mentionsIn(text).length);
  const isBetter = proof && !body.slice(1).some(hasFigure);
  if (isBetter && weakest > 0 && !hasRoom()) body.splice(weakest, 1);
  const proofs = proof && add(proof.text) ? [proof] : [];

  const aim = closing.length ? "" : spokenTitle(material.aim, language);
  if (aim && !titles.some((title) => atsNorm(title).includes(atsNorm(aim)))) add(voice.aim(aim, personal), closing);
  if (!proof && !own.length) add(earlierSentence(material, opening.role, language, said()));
  // A list of skills could be anybody's and stands below anyway: it answers a posting, or keeps our opening company.
  const skills = skillsSentence(material, language, said(), personal);
  const answersPosting = material.isTailored && termsIn(skills, material.emphasis).length > 0;
  const second = proof?.isLatest && further.find(({ isLatest }) => !isLatest);
  const opensAlike = (text: string) => text.split(" ")[0] === proof?.text.split(" ")[0];
  const isSecondBetter = second && language !== "th" && !answersPosting;
  if (isSecondBetter && !opensAlike(second.text) && add(second.text)) proofs.push(second);
  if (answersPosting || (sizeOf(body) === 1 && !own.length)) add(skills);

  const text = asParagraph([...body, ...closing]);
  return {
    text,
    derived: [...opening.years.map(String), aim],
    statements: [
      ...facts.summary.filter(({ claim }) => sentencesIn(claim).some((sentence) => covers(text, sentence))),
      ...proofs.flatMap(({ lines }) => lines.map(({ statement }) => statement)),
    ],
  };
}
