// What may be said to be missing. A duty or a quality can stand in a résumé in a hundred words, a thing with a name cannot.
import { guidesOthers } from "../../text/guides-others";
import { isThai } from "../../text/thai";
import { mentionsIn, type Skill, skillOf } from "../../trades/skills/vocabulary";
import { insteadOfWill, isPaper } from "./posting-asks";
import { languagesAskedIn, yearsAsked } from "./posting-conditions";

const MOST_WORDS = 7;
const MOST_THAI_LETTERS = 40;

const isBrief = (text: string) =>
  isThai(text) ? text.length <= MOST_THAI_LETTERS : text.split(/\s+/).length <= MOST_WORDS;

/** Of two things one may be there. */
const SEVERAL =
  /[,/;]|(?<!\p{L})(?:and|or(?! (?:above|higher|better))|und|oder(?! (?:höher|besser))|sowie)(?!\p{L})|และ|หรือ/iu;
/** Word and Excel are it, and so is much else. */
const EVERYBODYS = "Microsoft Office";
/** Whoever calls themselves by a protected title stands in one. */
const REGISTER = /regist(?:er|ration)/i;

/** A program or a paper: it is called the same wherever it stands. */
export const isNamedThing = (skill: Skill) => skill.name !== EVERYBODYS && (skill.isProduct || skill.isPaper);

/** Whether a demand names one definite thing: a paper, a program, a language, or a skill by its name alone. */
export function isDefinite(text: string): boolean {
  const skill = skillOf(text);
  if (skill) return skill.field !== "strengths" && skill.name !== EVERYBODYS;
  if (!isBrief(text) || SEVERAL.test(text) || guidesOthers(text) || yearsAsked([text]) !== undefined) return false;
  if (insteadOfWill(text) !== undefined) return false;
  const [named, ...others] = new Set(mentionsIn(text).map((mention) => mention.skill));
  if (named) return !others.length && isNamedThing(named);
  return (isPaper(text) && !REGISTER.test(text)) || languagesAskedIn(text).length > 0;
}
