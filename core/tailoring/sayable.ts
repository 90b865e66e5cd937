// Skills as a sentence of the person's may name them.

import type { ResumeDoc } from "../contract/resume";
import { isLikeAProduct } from "../jobs/match/posting-skills";
import { atsNorm } from "../text/plain";
import { termFinder } from "../text/terms";
import { mentionsIn, skillOf } from "../trades/skills/vocabulary";
import { inSmallLetters } from "../writing/summary/english";
import { skillIn } from "../writing/terms";
import type { Demand } from "./demands";
import { languageOfDoc } from "./document";
import { skillsListedIn } from "./skill-list";

/** One works *with* a product and *in* a field. */
export interface Skills {
  products: string[];
  fields: string[];
}

/** The person's skills that no table knows and the posting names all the same: "Lymphdrainage". */
export function listedAndAsked(doc: ResumeDoc, demands: readonly Demand[]): string[] {
  const presenceIn = termFinder(demands.map(({ text }) => text).join("\n"));
  const isSpecific = (name: string) =>
    !mentionsIn(name).length && !/^(?:operations|systems|tools|software)$/i.test(name);
  return skillsListedIn(doc).filter((name) => isSpecific(name) && presenceIn(name) === "matched");
}

interface SayableSkill {
  /** In the person's own word where they have one: a seller's "Forecasting" is not "Financial forecasting". */
  name: string;
  isProduct: boolean;
  isPaper: boolean;
}

function sayable(terms: readonly string[], doc: ResumeDoc, demands: readonly Demand[]): SayableSkill[] {
  const [listed, language] = [skillsListedIn(doc), languageOfDoc(doc)];
  // In the middle of an English sentence only a name keeps its capital: "Relativity".
  const isName = (name: string) =>
    isLikeAProduct(name) ||
    (language === "en" && /^\p{Lu}/u.test(name) && demands.some(({ text }) => text.includes(` ${name}`)));
  return terms.flatMap((term) => {
    const skill = skillOf(term);
    const own =
      listed.find((name) => atsNorm(name) === atsNorm(term)) ?? listed.find((name) => skill && skillOf(name) === skill);
    const name = own ?? skillIn(term, language);
    if (!name) return [];
    return { name, isProduct: skill ? skill.isProduct : isName(name), isPaper: skill?.isPaper === true };
  });
}

export function sayableSkills(
  terms: readonly string[],
  doc: ResumeDoc,
  demands: readonly Demand[],
  most: number,
): Skills {
  // Nobody works with a driving licence.
  const first = sayable(terms, doc, demands)
    .filter(({ isPaper }) => !isPaper)
    .slice(0, most);
  const named = (products: boolean) => first.flatMap((skill) => (skill.isProduct === products ? skill.name : []));
  return { products: named(true), fields: named(false) };
}

/** "Driving licence" in a sentence; "Chartered Engineer" and "AAT" are names. */
const paperName = (name: string) => name.replace(/^\p{Lu}(?=\p{Ll}+(?: \p{Ll}|$))/u, (first) => first.toLowerCase());

/** For a sentence that only lists them. */
export function sayableNames(terms: readonly string[], doc: ResumeDoc, demands: readonly Demand[]): string[] {
  const isEnglish = languageOfDoc(doc) === "en";
  return sayable(terms, doc, demands).map(({ name, isProduct, isPaper }) => {
    if (!isEnglish || isProduct) return name;
    return isPaper ? paperName(name) : inSmallLetters(name);
  });
}
