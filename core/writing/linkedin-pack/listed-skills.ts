// The skills that a résumé lists, as far as they are skills.
import { kindOfClaim } from "../../evidence/card-kind";
import type { Facts } from "../../evidence/facts";
import { wordsFor } from "../../reading/patterns/patterns";
import { kindOfHeading } from "../../reading/sections/heading-words";
import type { LanguageCode } from "../../text/language";
import { anyOf } from "../../text/plain";
import { isThai } from "../../text/thai";
import { lettersOf, sharedStems, stemsOf } from "../../text/words";
import { mentionsIn, skillOf } from "../../trades/skills/vocabulary";
import { capitalised } from "../../wording/rule";
import { BEGINNER } from "../terms";
import { says } from "./subject";

/** Anything longer is a sentence in a list of skills. */
const LONGEST_SKILL = 40;

/** Any office works with these, so they come last and head no profile. */
export function isEveryday(name: string): boolean {
  const skills = mentionsIn(name).map(({ skill }) => skill);
  return skills.length > 0 && skills.every(({ field }) => field === "administration");
}

export const isTrait = (name: string) => skillOf(name)?.field === "strengths" || kindOfClaim(name) === "trait";
/** Over such a list stands what somebody is like. */
const TRAITS = /stärken|strengths|soft[- ]?skills|charakter|character|persönlich|personal|นิสัย|บุคลิก|จุดแข็ง/i;

/** "Kreditoren" alone is a word of the ledger; the skill is "Kreditorenbuchhaltung". "SAFE" is another thing than "SAFe". */
export function inFull(name: string, language: LanguageCode): string {
  const full = skillOf(name)?.names[language][0] ?? "";
  return full.length > name.length && !/[ -]/.test(full) && full.toLowerCase().startsWith(name.toLowerCase())
    ? full
    : name;
}

const PRAISE = /^(?:very |sehr )?(?:good|excellent|strong|great|gute[rs]?|ausgezeichnete[rs]?) (\p{L})/iu;
/** "โปรแกรม Opera" */
const PROGRAM = /^(?:ใช้)?โปรแกรม ?(?=\p{Script=Latin})/u;

/** "Good customer service" is customer service, "Excel (Pivot, XLOOKUP)" Excel; "SolidWorks (lesen)" is less than SolidWorks. */
function bareName(name: string): string {
  const [, bare = "", details = ""] = /^(.+?) \((.+)\)$/.exec(name) ?? [];
  const known = (mentionsIn(details).length ? bare : name).replace(PROGRAM, "");
  const praised = known.replace(PRAISE, (_, first: string) => first.toUpperCase());
  // A "good listener" is no listener by trade.
  return skillOf(praised) ? praised : known;
}

const GOES_ON = new RegExp(`^(?:(?:${anyOf(wordsFor("and"))}) |และ|หรือ|รวมทั้ง)`, "iu");

/** What opens with "and" is the rest of the skill before it: "pattern making by hand", "and by computer". */
function mended(skills: Facts["skills"]): Facts["skills"] {
  const whole: Facts["skills"] = [];
  for (const skill of skills) {
    const before = GOES_ON.test(skill.name) ? whole.pop() : undefined;
    whole.push(before ? { ...before, name: `${before.name} ${skill.name}` } : skill);
  }
  return whole;
}

/** "Forklift: sit-down, stand-up reach" names one skill and its kinds, which say nothing alone; "Inbound / outbound" is one thing. */
function ownNames({ skills, layout }: Facts): Facts["skills"] {
  const items = layout.flatMap((list) => list.items.map(({ text }) => text));
  const pairs = items.filter((text) => text.includes(" / ") && text.length <= LONGEST_SKILL && !/[:,;]/.test(text));
  const whole = (skill: Facts["skills"][number]) => {
    const [name = "", kind] = skill.name.split(": ");
    const group = kind ? name : skill.group;
    const known = skillOf(skill.name);
    if (known && known !== skillOf(group)) return skill;
    if (skillOf(group)) return { ...skill, name: group, group: "" };
    return { ...skill, name: pairs.find((pair) => pair.split(" / ").includes(name)) ?? skill.name };
  };
  return [
    ...new Map(
      mended(skills)
        .map(whole)
        .map((skill) => [skill.name, skill]),
    ).values(),
  ];
}

/** The skills that the résumé lists, in its order, without what somebody is like or has only begun to learn. */
export function listedSkills(facts: Facts, work: ReadonlySet<string>): string[] {
  const { layout, language } = facts;
  const skills = ownNames(facts);
  const lists = layout.filter(({ items }) => items.length);
  // Thai parts by spaces what others part by commas.
  const pieces = lists.flatMap((list) =>
    list.items.flatMap(({ text }) => [text, ...(isThai(text) ? text.split(" ") : [])]),
  );
  const items = new Set(pieces.map(lettersOf));
  const isLabel = (name: string) => lists.some((list) => list.items.some(({ text }) => text.startsWith(`${name}:`)));
  /** Beside traits an unknown word may be one more, unless the person has worked with it. */
  const mayBeTrait = (name: string, group: string) => {
    const heading = lists.find((list) => list.items.some(({ text }) => says(text, name)))?.heading ?? "";
    const beside = skills.filter((other) => other.group === group);
    return TRAITS.test(group || heading) || beside.some((other) => isTrait(other.name));
  };
  return skills
    .filter(({ group }) => (kindOfHeading(group) ?? "skills") === "skills")
    .map(({ name, ...rest }) => ({ name: inFull(bareName(name), language), ...rest }))
    .filter(({ name, group, level }) => {
      if (name.length > LONGEST_SKILL || isTrait(name) || BEGINNER.test(level)) return false;
      if (skillOf(name)) return true;
      if (BEGINNER.test(name) || isLabel(name)) return false;
      // What begins small only goes on with what stands before it: "Full UK licence, categories B and D, clean".
      const isWhole = group !== "" || !items.size || items.has(lettersOf(name)) || /^\p{Lu}/u.test(name);
      return isWhole && (!mayBeTrait(name, group) || sharedStems(stemsOf(name), work) > 0);
    })
    .map(({ name }) => capitalised(name));
}
