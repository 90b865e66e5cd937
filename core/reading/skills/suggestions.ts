import { atsNorm } from "../../text/plain";
import { SKILLS, type Skill, skillOf } from "../../trades/skills/vocabulary";

const MOST_SUGGESTIONS = 6;

interface Suggestion {
  name: string;
  /** The typed words begin words of the name; "pflege" only stands inside "Altenpflege". */
  begins: boolean;
  /** How many skills of the same field the person has listed. */
  near: number;
}

/**
 * The skills that somebody may be typing, in the words they began with. What their list has already, under whatever
 * name, is left out.
 */
export function suggestSkills(typed: string, selected: readonly string[]): string[] {
  const words = atsNorm(typed).split(" ");
  const listed = [...new Set(selected.flatMap((label) => skillOf(label) ?? []))];
  const asTyped = (name: string) => (/^\s*\p{Lu}/u.test(typed) ? name.charAt(0).toUpperCase() + name.slice(1) : name);
  return SKILLS.filter((skill) => !listed.includes(skill))
    .flatMap((skill): Suggestion | [] => {
      const begun = nameWith(skill, words, " ");
      const name = begun ?? nameWith(skill, words, "");
      const near = listed.filter(({ field }) => field === skill.field).length;
      return name === undefined ? [] : { name, begins: begun !== undefined, near };
    })
    .sort((a, b) => Number(b.begins) - Number(a.begins) || b.near - a.near || a.name.length - b.name.length)
    .slice(0, MOST_SUGGESTIONS)
    .map(({ name }) => asTyped(name));
}

/** The first name of a skill in which all the words stand, each after the given text. */
function nameWith(skill: Skill, words: readonly string[], before: string): string | undefined {
  const holds = (name: string) => words.every((word) => ` ${atsNorm(name)}`.includes(before + word));
  // A few names stand for two skills; they count for one.
  return skill.spellings.find((name) => holds(name) && skillOf(name) === skill);
}
