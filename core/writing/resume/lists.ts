// The short lists of a résumé: contact, skills, languages.
import { atsNorm } from "../../ats/text";
import type { Facts } from "../../evidence/facts";
import { type Skill, skillOf } from "../../reading/skills/vocabulary";
import { termsIn } from "../lines";
import type { Pen } from "../pen";
import { isProduct, languageIn, levelIn, skillIn } from "../terms";
import { capitalised } from "../wording/rule";

const CONTACT_ORDER = ["email", "phone", "address", "link"] as const;
const MOST_ADDED_SKILLS = 8;

const withLevel = (name: string, level: string) => (level && !name.includes(level) ? `${name} (${level})` : name);

/** A form leaves open how many there are: "Mother tongue(s):", "Staatsangehörigkeit(en)". */
export const withoutFormMarks = (label: string) => label.replace(/(?:\((?:s|e?n)\))?:?$/, "");

export function contactOf({ person: { details, place } }: Facts): string[] {
  const ofKind = (kind: string) => details.flatMap((detail) => (detail.kind === kind ? detail.text : []));
  const town = place.split(",")[0] ?? "";
  const address = [...ofKind("address"), ...(ofKind("address").some((text) => text.includes(town)) ? [] : [place])];
  const items = CONTACT_ORDER.flatMap((kind) =>
    kind === "address" ? address.filter(Boolean).join(", ") : ofKind(kind),
  );
  return [...new Set(items.filter(Boolean))];
}

export interface SkillGroup {
  /** "" for skills under no label. */
  label: string;
  names: string[];
}

/**
 * Skills that confirmed work names and the list lacks. A product is a skill wherever it stands; other words may be
 * somebody else's field ("reports for the payroll team"), so they count only when postings ask for them.
 */
export function unlistedSkills({ roles, further, skills }: Facts, emphasis: readonly string[]): string[] {
  const named = [...roles.flatMap(({ statements }) => statements), ...further].flatMap(({ technology }) => technology);
  const listed = termsIn(skills.map(({ name }) => name).join("\n"), named);
  const found = new Map<Skill | string, string>();
  for (const term of named.filter((one) => !listed.includes(one))) {
    const skill = skillOf(term);
    const counts = !skill || (isProduct(skill) && /\p{Lu}/u.test(term)) || termsIn(term, emphasis).length > 0;
    if (counts && !found.has(skill ?? atsNorm(term))) found.set(skill ?? atsNorm(term), capitalised(term));
  }
  return [...found.values()].slice(0, MOST_ADDED_SKILLS);
}

export function listedSkill(term: string, facts: Facts, pen: Pen, where: string): string {
  return pen.language === facts.language ? term : (skillIn(term, pen.language) ?? pen.label(term, where));
}

/** In the person's own groups, and in each the skills that are asked for first. */
export function skillGroupsOf(facts: Facts, emphasis: readonly string[], pen: Pen, where: string): SkillGroup[] {
  const isAsked = (name: string) => Number(termsIn(name, emphasis).length > 0);
  const groups = new Map(facts.skills.map(({ group }) => [group, new Set<string>()]));
  const ranked = facts.skills.map((skill) => ({ ...skill, rank: isAsked(skill.name) }));
  for (const { name, group, level } of ranked.sort((one, other) => other.rank - one.rank))
    groups.get(group)?.add(withLevel(listedSkill(name, facts, pen, where), levelOf(level, facts, pen, where)));
  return [...groups].map(([label, names]) => ({ label: pen.label(label, where), names: [...names] }));
}

function levelOf(written: string, facts: Facts, pen: Pen, where: string): string {
  const level = withoutFormMarks(written);
  return pen.language === facts.language ? level : (levelIn(level, pen.language) ?? pen.label(level, where));
}

export function languagesOf(facts: Facts, pen: Pen, where: string): string[] {
  return facts.languages.map(({ name, text, level }) => {
    // The list knows "Chinese", and the person wrote "Mandarin".
    const isItsName = pen.language !== facts.language && languageIn(name, facts.language) === text;
    return withLevel((isItsName && languageIn(name, pen.language)) || text, levelOf(level, facts, pen, where));
  });
}
