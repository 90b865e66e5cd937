// Two or three sentences on who somebody is. The person's own come first; the rules fill up what they leave unsaid.
import { atsNorm } from "../../ats/text";
import { firstPersonWords, genericPhrases } from "../../ats/wording";
import type { LanguageCode } from "../../contract/language";
import type { FactEntry, Facts, Statement } from "../../evidence/facts";
import { partsOf } from "../../evidence/statement-parts";
import { sentencesIn, sharedStems, stemsOf } from "../../evidence/words";
import { skillOf } from "../../reading/skills/vocabulary";
import { titleWithoutCapitals } from "../../reading/words/capitals";
import { isJobTitle } from "../../reading/words/job-titles";
import { isJob, isLearning, kindredRoles, yearsIn } from "../career";
import { atEmployer } from "../employers";
import { covers, hasFigure, type Line, standsAlone, termsIn } from "../lines";
import { asParagraph, isThai, withoutStop } from "../sentences";
import { isProduct, skillIn } from "../terms";
import { languageOf } from "../wording/tidy";
import { ENGLISH } from "./english";
import { GERMAN } from "./german";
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
  today: Date;
}

export interface Summary {
  text: string;
  /** What it says beyond the facts, and is true all the same: the counted years, the role aimed at. */
  derived: string[];
  /** Whose sentences or lines it repeats. */
  statements: Statement[];
}

const VOICES: Record<LanguageCode, Voice> = { en: ENGLISH, de: GERMAN, th: THAI };
const MOST_SENTENCES = 3;
/** Thai has no full stops to count: this many letters are about a sentence. */
const THAI_SENTENCE = 80;
const FEWEST_YEARS = 2;
const LONGEST_CORE = 160;
const MOST_ROLES_SEARCHED = 3;
/** Of a line's strength, for each role that has come after its own. */
const AGEING = 2.5;
const NAMED_SKILLS = 3;
/** "Leitung Einkauf" and "Internship" name a function, and nobody is one. */
const FUNCTION = /^\S*(?:ung|um|enz|ship)(?: |$)/;
const AIM = /^(?:to \w+|looking|seeking|aiming|now looking|i am (?:looking|seeking)|ich suche|suche|gesucht|ต้องการ|มองหา)/i;
const BEGINNER = /basic|beginner|grund|พื้นฐาน/i;

/** A title as a sentence can hold it; "" when it is none that somebody can be. */
export function spokenTitle(written: string): string {
  const title = titleWithoutCapitals(written.split(/[,(|:]| [-–—/] /)[0]?.trim() ?? "");
  return isJobTitle(title) && !FUNCTION.test(title) ? title : "";
}

/** The person's sentences but those that anybody could have written. One with a figure always stays. */
function ownSentences({ summary, language }: Facts, wanted: LanguageCode): string[] {
  const sentences = summary
    .flatMap(({ claim }) => sentencesIn(claim))
    .filter((text) => languageOf(text, language) === wanted)
    .filter((text) => hasFigure(text) || !genericPhrases(atsNorm(text)).length);
  const spare = sentences.slice(1).filter((text) => !hasFigure(text));
  const surplus = spare.slice(Math.max(0, spare.length - (sentences.length - MOST_SENTENCES)));
  return sentences.filter((text) => !surplus.includes(text));
}

function openingOf({ facts, today }: Material, language: LanguageCode) {
  const jobs = facts.roles.filter(isJob);
  const role = jobs.find((job) => !isLearning(job) && (job === jobs[0] || !facts.education.length)) ?? jobs[0];
  const headline = spokenTitle(facts.person.headline);
  if (!role) return { text: "", years: 0, role };
  const [title, employer] = [spokenTitle(role.title), atEmployer(role.organisation, language)];
  const [study] = facts.education;
  if (isLearning(role) && study?.title && title) {
    const degree = study.organisation ? `${study.title} (${study.organisation})` : study.title;
    // A degree that is still being worked for must not read as if it were held.
    const end = study.period?.end;
    const isHeld = end && !end.present && end.y < today.getUTCFullYear() && !/expected|vorauss/i.test(study.period?.written ?? "");
    if (isHeld && !study.notes.join().includes("expected")) return { text: VOICES[language].graduate(degree, title, employer), years: 0, role };
  }
  const kindred = kindredRoles(role, jobs);
  const counted = yearsIn(kindred, today);
  const years = counted >= FEWEST_YEARS ? counted : 0;
  const employers = [...new Set([role, ...kindred].map(({ organisation }) => organisation))];
  const { start, end } = role.period ?? {};
  const joined = kindred.findLast(({ organisation }) => organisation === role.organisation)?.period?.start ?? start;
  const standing = {
    title: title || headline,
    years,
    employers: employers.map((name) => atEmployer(name, language)),
    since: end?.present ? (joined?.y ?? null) : null,
  };
  return { text: VOICES[language].opening(standing), years, role };
}

/** The first sentence of a line, and of "Cut waste by 18% by changing the orders" only what came of it. */
export function coreOf(line: string): string {
  const sentence = withoutStop((sentencesIn(line)[0] ?? "").split("; ")[0] ?? "");
  const { result } = partsOf(sentence);
  const core = result && sentence.startsWith(result) && hasFigure(result) ? result.replace(/ ?(?:by|,)$/, "") : sentence;
  const isWhole = core.split("(").length === core.split(")").length;
  return isWhole && core.length <= LONGEST_CORE ? core : "";
}

/** Of the latest roles, the one with the strongest line first. */
function achievementsOf({ facts, lines }: Material, language: LanguageCode, said: string) {
  const jobs = facts.roles.filter(isJob).slice(0, MOST_ROLES_SEARCHED);
  const found = jobs.map((role, age) => {
    const telling = (lines.get(role) ?? [])
      .filter((line) => standsAlone(line) && languageOf(line.text, facts.language) === language)
      .map((line) => ({ ...line, text: coreOf(line.text) }))
      .filter(({ text }) => hasFigure(text) && !covers(said, text) && !firstPersonWords(atsNorm(text)))
      .map((line) => ({ ...line, hasResult: partsOf(line.text).result !== "" }));
    const isLatest = role.organisation === jobs[0]?.organisation;
    const employer = atEmployer(role.organisation, language);
    const isNamed = isLatest && said.includes(employer) && !/ and /.test(said.slice(said.indexOf(employer)));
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
    .filter((name) => !inSummary.includes(name) && !/ (?:and|und|&) |และ/.test(name))
    .flatMap((term) => {
      const skill = skillOf(term);
      const name = language === facts.language ? term : skillIn(term, language);
      return skill && name ? { name, isProduct: isProduct(skill), rank: rank(term) } : [];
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

export function summaryOf(material: Material, language: LanguageCode): Summary {
  const { facts } = material;
  const voice = VOICES[language];
  const own = ownSentences(facts, language);
  const personal = own.some((text) => firstPersonWords(atsNorm(text)) > 0);
  const ownAims = own.filter((text) => AIM.test(text));
  const sentences = own.filter((text) => !ownAims.includes(text));
  const statements = facts.summary.filter(({ claim }) => own.some((text) => claim.includes(text)));

  const opening = openingOf(material, language);
  const titles = [facts.person.headline, ...facts.roles.map(({ title }) => title)];
  const start = (sentences[0] ?? "").slice(0, 70);
  const introduces = sharedStems(stemsOf(start), stemsOf(titles.join(" "))) > 0 || isJobTitle(start.split(" ", 3).join(" "));
  if (!introduces && opening.text) sentences.unshift(opening.text);

  const aim = ownAims.length ? "" : spokenTitle(material.aim);
  const isNewAim = aim && !titles.some((title) => atsNorm(title).includes(atsNorm(aim)));
  // An objective such as "To lead a team" is no sentence beside others.
  const closing = ownAims.map((text) => text.replace(/^To (?=\p{Ll})/u, personal ? "I aim to " : "Aims to "));
  const hasRoom = () => sizeOf([...sentences, ...closing]) < MOST_SENTENCES;
  const said = () => sentences.join(" ");

  const [proof] = achievementsOf(material, language, said()).flatMap((achievement) => {
    const text = voice.achievement(achievement, personal);
    return text ? { text, lines: achievement.lines } : [];
  });
  if (proof && hasRoom()) {
    sentences.push(proof.text);
    statements.push(...proof.lines.flatMap(({ text, statement }) => (covers(proof.text, text) ? statement : [])));
  }
  if (isNewAim && hasRoom()) closing.push(voice.aim(aim, personal));
  const skills = skillsSentence(material, language, said(), personal);
  const before = facts.roles.filter(isJob).find((job) => job.title !== opening.role?.title);
  const earlier = before && !before.period?.end.present && !personal ? spokenTitle(before.title) : "";
  if (!proof && before && earlier && hasRoom()) {
    const employer = atEmployer(before.organisation, language);
    sentences.push(voice.earlier(earlier, said().includes(employer.replace(/^at /, "")) ? "" : employer));
  }
  if (skills && hasRoom()) sentences.push(skills);

  const derived = [opening.years ? String(opening.years) : "", aim];
  return { text: asParagraph([...sentences, ...closing]), derived, statements };
}
