// The skills of a posting that came without tags, in its own words.

import { languagesIn } from "../../reading/words/languages";
import { atsNorm } from "../../text/plain";
import { type Mention, mentionsIn, skillName, skillOf } from "../../trades/skills/vocabulary";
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

export const isLikeAProduct = (name: string) => LIKE_A_PRODUCT.test(name);

export function skillsAskedIn(demands: readonly Demand[], language: string): string[] {
  const names = demands.flatMap((demand) => [
    ...mentionsIn(demand.text).map((mention) => nameOf(mention, language)),
    ...namesIn(demand, language),
  ]);
  const firsts = new Map(names.toReversed().map((name) => [skillOf(name) ?? name, name]));
  return [...new Set(names)].filter((name) => firsts.get(skillOf(name) ?? name) === name);
}
