// The short lists of a résumé: contact, skills, languages.

import { type Facts, statementsOf } from "../../evidence/facts";
import { atsNorm } from "../../text/plain";
import { mentionsIn, type Skill, skillName, skillOf } from "../../trades/skills/vocabulary";
import { isJobTitle } from "../../trades/titles";
import { capitalised } from "../../wording/rule";
import { keywordsIn, termsIn } from "../lines";
import type { Pen } from "../pen";
import { languageIn, levelIn, skillIn } from "../terms";

const CONTACT_ORDER = ["email", "phone", "address", "link"] as const;
const NETWORK = /^(?:linkedin|xing|github|gitlab|twitter|behance|dribbble|medium|skype)$/i;
const MOST_ADDED_SKILLS = 8;

const withLevel = (name: string, level: string) => (level && !name.includes(level) ? `${name} (${level})` : name);

/** A form leaves open how many there are: "Mother tongue(s):", "Staatsangehörigkeit(en)". */
export const withoutFormMarks = (label: string) => label.replace(/(?:\((?:s|e?n)\))?:?$/, "");

type Detail = Facts["person"]["details"][number];

const WAY = /^(?:e-?mail|phone|telefon|tel\.?|mobil|โทร\.?|โทรศัพท์|อีเมล์?):?$/i;

/** "LinkedIn: @ann" is a way to reach somebody. A link's bare caption, or a value under the wrong label, is none. */
export const isOfContact = ({ label, text }: Detail) => NETWORK.test(label) || WAY.test(label) || WAY.test(text);

function profileOf({ kind, label, text }: Detail): string[] {
  const handle = text.replace(/ ?\( ?\)$/, "");
  return kind === "other" && NETWORK.test(label) && !/^profile?$/i.test(handle) ? [`${label}: ${handle}`] : [];
}

/** A form prints its commas also around the fields that were left empty. */
const withoutEmptyFields = (address: string) =>
  address
    .split(",")
    .map((part) => part.trim())
    .filter(Boolean)
    .join(", ");

export function contactOf({ person: { details, place } }: Facts): string[] {
  const ofKind = (kind: string) => details.flatMap((detail) => (detail.kind === kind ? detail.text : []));
  const town = place.split(",")[0] ?? "";
  const address = [...ofKind("address"), ...(ofKind("address").some((text) => text.includes(town)) ? [] : [place])];
  const items = CONTACT_ORDER.flatMap((kind) =>
    kind === "address" ? withoutEmptyFields(address.join(",")) : ofKind(kind),
  );
  return [...new Set([...items, ...details.flatMap(profileOf)].filter(Boolean))];
}

interface SkillGroup {
  /** "" for skills under no label. */
  label: string;
  names: string[];
}

/**
 * Skills that confirmed work names and the list lacks. A product is a skill wherever it stands; other words may be
 * somebody else's field ("reports for the payroll team"), so they count only when postings ask for them.
 */
export function unlistedSkills(facts: Facts, emphasis: readonly string[]): string[] {
  const { roles, further, skills, language } = facts;
  const asSkill = (term: string): string | [] => {
    const [mention] = mentionsIn(term);
    const skill = skillOf(term) ?? (mention?.written === term ? mention.skill : undefined);
    if (!skill) return term;
    // "Worked with Product Owners" names colleagues.
    if (isJobTitle(skill.name)) return [];
    if (!(skill.isProduct && /\p{Lu}/u.test(term)) && !termsIn(term, emphasis).length) return [];
    // In a sentence a word is declined, and in a list it is not.
    return skillOf(term) ? term : skillName(skill, language);
  };
  const unlisted = (terms: string[], known: readonly string[]) => {
    const listed = termsIn(known.join("\n"), terms);
    const found = new Map<Skill | string, string>();
    for (const term of terms.filter((one) => !listed.includes(one))) {
      const meaning = skillOf(term) ?? atsNorm(term);
      if (!found.has(meaning)) found.set(meaning, capitalised(term));
    }
    return [...found.values()];
  };
  const own = skills.map(({ name }) => name);
  const keywords = unlisted(statementsOf(facts).flatMap(keywordsIn), own);
  const named = [...roles.flatMap(({ statements }) => statements), ...further].flatMap(({ technology }) => technology);
  return [...keywords, ...unlisted(named.flatMap(asSkill), [...own, ...keywords]).slice(0, MOST_ADDED_SKILLS)];
}

export function listedSkill(term: string, facts: Facts, pen: Pen): string {
  return pen.language === facts.language ? term : (skillIn(term, pen.language) ?? pen.label(term));
}

/** In the person's own groups, and in each the skills that are asked for first. */
export function skillGroupsOf(facts: Facts, emphasis: readonly string[], pen: Pen, where: string): SkillGroup[] {
  const isAsked = (name: string) => Number(termsIn(name, emphasis).length > 0);
  const groups = new Map(facts.skills.map(({ group }) => [group, new Set<string>()]));
  const ranked = facts.skills.map((skill) => ({ ...skill, rank: isAsked(skill.name) }));
  for (const { name, group, level } of ranked.sort((one, other) => other.rank - one.rank))
    groups.get(group)?.add(withLevel(listedSkill(name, facts, pen), levelOf(level, facts, pen)));
  return [...groups].map(([label, names]) => ({ label: pen.translated(label, where), names: [...names] }));
}

function levelOf(written: string, facts: Facts, pen: Pen): string {
  const level = withoutFormMarks(written);
  return pen.language === facts.language ? level : (levelIn(level, pen.language) ?? pen.label(level));
}

export function languagesOf(facts: Facts, pen: Pen): string[] {
  return facts.languages.map(({ name, text, level }) => {
    // The list knows "Chinese", and the person wrote "Mandarin".
    const isItsName = pen.language !== facts.language && languageIn(name, facts.language) === text;
    return withLevel((isItsName && languageIn(name, pen.language)) || text, levelOf(level, facts, pen));
  });
}
