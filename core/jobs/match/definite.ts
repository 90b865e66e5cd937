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

/** A program or a paper: it is called the same wherever it stands. */
export const isNamedThing = (skill: Skill) => skill.isProduct || skill.isPaper;

/** Whether a demand names one definite thing: a paper, a program, a language, or a skill by its name alone. */
export function isDefinite(text: string): boolean {
  const skill = skillOf(text);
  if (skill) return skill.field !== "strengths";
  if (!isBrief(text) || guidesOthers(text) || yearsAsked([text]) !== undefined) return false;
  if (insteadOfWill(text) !== undefined) return false;
  const mentions = mentionsIn(text);
  if (mentions.length) return mentions.every((mention) => isNamedThing(mention.skill));
  return isPaper(text) || languagesAskedIn(text).length > 0;
}
