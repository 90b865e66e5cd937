// The skills of a posting that came without tags, in its own words.

import { languagesIn } from "../../reading/words/languages";
import { atsNorm } from "../../text/plain";
import { occupationOf } from "../../trades/occupations";
import { type Mention, mentionsIn, skillName, skillOf } from "../../trades/skills/vocabulary";
import { GERMAN } from "./patterns/de";
import { ENGLISH } from "./patterns/en";
import { anyOf } from "./patterns/patterns";
import { ROMANCE } from "./patterns/romance";
import { THAI } from "./patterns/th";
import type { Demand } from "./posting-parts";

const LONGEST_LIST = 200;
const NAMES_TOOLS =
  /^.{0,40}?(?:experience (?:with|using)|proficien(?:t|cy) (?:with|in)|knowledge of|familiar(?:ity)? with|erfahrung mit|kenntnisse in) /i;
const BETWEEN_NAMES = /[,;()]| (?:and|or|und|oder|sowie) /;
const AFTER_NAME = /(?: (?:preferred|required|is a plus|card|certification|experience))?\.?$/;
const CAPITALISED = /^[a-z]?[A-Z][A-Za-z\d]{1,20}(?: [A-Z\d][A-Za-z\d]{0,20}){0,2}$/;
/** "iManage", "HIPAA", "Navis N4": no ordinary word is written so. */
const LIKE_A_PRODUCT = /[a-z][A-Z]|[A-Z]{3}|[A-Z]\d/;
const NO_SKILL = /^(?:USA|DACH|EMEA|APAC|GCSEs?|GED|MBA|PhD|[BM]Sc|B2[BC]|[ABC][12])$/;
const SCHOOLING = /degree|bachelor|master|diploma|\b[BM][AS] in\b|studium/i;

/** "Stock control" stays what the posting calls it: under our name for it, a résumé with that very word would lack it. */
function nameOf({ written, skill }: Mention, language: string): string {
  const spelling = language !== "Thai" && skill.spellings.find((one) => atsNorm(one) === atsNorm(written));
  if (!spelling) return skillName(skill, language === "German" ? "de" : language === "Thai" ? "th" : "en");
  return spelling === spelling.toLowerCase() ? written.charAt(0).toUpperCase() + written.slice(1) : spelling;
}

/** No table has every program and certificate. In English a capital tells them, where a sentence lists such things. */
function namesIn({ text, isTask }: Demand, language: string): string[] {
  if (isTask || text.length > LONGEST_LIST || SCHOOLING.test(text)) return [];
  const items = text
    .replace(NAMES_TOOLS, "")
    .split(BETWEEN_NAMES)
    .map((item) => item.trim().replace(AFTER_NAME, ""));
  const names = items.filter((item) => CAPITALISED.test(item) && !NO_SKILL.test(item) && !languagesIn(item).length);
  const isKnown = (name: string) => mentionsIn(name).length > 0;
  const listsTools = NAMES_TOOLS.test(text) || names.slice(1).some(isKnown) || names.some(isLikeAProduct);
  const isName = (name: string) => language === "English" && listsTools && !text.startsWith(name);
  return names.filter((name) => !isKnown(name) && (isLikeAProduct(name) || isName(name)));
}

const COLLEAGUES = anyOf([ENGLISH, GERMAN, THAI, ROMANCE].flatMap(({ colleagues }) => colleagues));

/** Who plans "together with product management" need not have learnt it. */
export function mentionsOfOwnWork(text: string): Mention[] {
  const at = text.search(COLLEAGUES);
  if (at < 0) return mentionsIn(text);
  const others = mentionsIn(text.slice(at)).filter(({ written }) => !occupationOf(written));
  return [...mentionsIn(text.slice(0, at)), ...others];
}

const isLikeAProduct = (name: string) => LIKE_A_PRODUCT.test(name);

export function skillsAskedIn(demands: readonly Demand[], language: string): string[] {
  const names = demands.flatMap((demand) => [
    ...mentionsOfOwnWork(demand.text).map((mention) => nameOf(mention, language)),
    ...namesIn(demand, language),
  ]);
  return eachOnce(names).toSorted((one, other) => Number(isPaper(other)) - Number(isPaper(one)));
}

/** Licences and certificates that somebody has to hold. */
export const papersAskedIn = (demands: readonly Demand[], language: string): string[] =>
  eachOnce(
    demands.flatMap(({ text, isTask, isWelcome }) =>
      isTask || isWelcome ? [] : mentionsIn(text).flatMap((one) => (one.skill.isPaper ? nameOf(one, language) : [])),
    ),
  );

const isPaper = (name: string) => skillOf(name)?.isPaper === true;

/** Two names for one skill are the first of them. */
export function eachOnce(names: readonly string[]): string[] {
  const firsts = new Map(names.toReversed().map((name) => [skillOf(name) ?? name, name]));
  return [...new Set(names)].filter((name) => firsts.get(skillOf(name) ?? name) === name);
}
