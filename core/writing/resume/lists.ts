// The short lists of a résumé: contact, skills, languages.

import { type Facts, statementsOf } from "../../evidence/facts";
import { withLevel } from "../../evidence/further-sections";
import { NETWORK } from "../../evidence/gathered";
import { printedAddress } from "../../evidence/printed-address";
import { isHandle } from "../../reading/person/statements";
import { atsNorm } from "../../text/plain";
import { skillOf } from "../../trades/skills/vocabulary";
import { capitalised } from "../../wording/rule";
import { keywordsIn, termsIn } from "../lines";
import type { Pen } from "../pen";
import { languageIn, levelIn, skillIn } from "../terms";

/**
 * Contact items are printed in this order, whatever order the person wrote them in. Details of
 * kind "other" have no place in it and follow behind.
 */
const CONTACT_ORDER = ["email", "phone", "address", "link"] as const;

/** A form leaves open how many there are: "Mother tongue(s):", "Staatsangehörigkeit(en)". */
export const withoutFormMarks = (label: string) => label.replace(/(?:\((?:s|e?n)\))?:?$/, "");

/** Fonts for hiring software have no stars: "SAP ★☆☆☆☆" is told as "SAP (1/5)". */
export const withStarsCounted = (text: string) =>
  text.replace(
    /(?<! ) ?\(?(?=[★●■◆☆○◯□◇])([★●■◆]*)([☆○◯□◇]*)\)?(?: ?(?=,)|$)/gu,
    (signs, full: string, empty: string) =>
      full.length + empty.length < FEWEST_STARS ? signs : ` (${full.length}/${full.length + empty.length})`,
  );
/**
 * A shorter run of signs stays as it was written: "★★★" counts 3 + 0 and is left alone, while
 * "★★★★☆" counts 4 + 1 and becomes " (4/5)".
 */
const FEWEST_STARS = 5;

type Detail = Facts["person"]["details"][number];

function profileOf({ kind, label, text }: Detail): string[] {
  const handle = text.replace(/ ?\( ?\)$/, "");
  if (kind === "other" && !label && isHandle(text)) return [text];
  // A label that names a network needs a handle behind it. "Profile ()" loses its empty brackets
  // above and is then only the word "Profile", which tells nobody where to look, so it gives no
  // item.
  return kind === "other" && NETWORK.test(label) && !/^profile?$/i.test(handle) ? [`${label}: ${handle}`] : [];
}

export function contactOf({ person: { details, place } }: Facts): string[] {
  const ofKind = (kind: string) => details.flatMap((detail) => (detail.kind === kind ? detail.text : []));
  const town = place.split(",")[0] ?? "";
  // The place joins the address only if no address line has its town, the part before the first
  // comma. With "12 Mill Lane, Leeds" told, a place "Leeds, UK" is not added, or the town would be
  // printed twice.
  const address = [...ofKind("address"), ...(ofKind("address").some((text) => text.includes(town)) ? [] : [place])];
  const items = CONTACT_ORDER.flatMap((kind) => (kind === "address" ? printedAddress(address) : ofKind(kind)));
  return [...new Set([...items, ...details.flatMap(profileOf)].filter(Boolean))];
}

interface SkillGroup {
  /** "" for skills under no label. */
  label: string;
  names: string[];
}

/** What the person told as a bare name, and not as work. The sentences about their work name skills enough. */
export function unlistedSkills({ skills, ...facts }: Facts): string[] {
  const told = statementsOf({ skills, ...facts }).flatMap(keywordsIn);
  const listed = termsIn(skills.map(({ name }) => name).join("\n"), told);
  const unlisted = told.filter((term) => !listed.includes(term));
  // Spellings that skillOf finds to be one skill share a key; a term it does not know is keyed by
  // its normalised text. A Map keeps the position of the first spelling and the value of the last.
  return [...new Map(unlisted.map((term) => [skillOf(term) ?? atsNorm(term), capitalised(term)])).values()];
}

export function listedSkill(term: string, facts: Facts, pen: Pen): string {
  return pen.language === facts.language ? term : (skillIn(term, pen.language) ?? pen.label(term));
}

/** In the person's own groups and order. */
export function skillGroupsOf(facts: Facts, pen: Pen): SkillGroup[] {
  // All groups are set up before any name is added, so a group that returns further down the list
  // keeps its first position and gathers all its names. The sets drop names that read the same
  // once their level is added.
  const groups = new Map(facts.skills.map(({ group }) => [group, new Set<string>()]));
  for (const { name, group, level } of facts.skills)
    groups.get(group)?.add(withLevel(listedSkill(name, facts, pen), levelOf(level, facts, pen)));
  return [...groups].map(([label, names]) => ({ label: pen.label(label), names: [...names] }));
}

function levelOf(written: string, facts: Facts, pen: Pen): string {
  const level = withoutFormMarks(written);
  // In the person's own language the level stays as written, without its form marks. Otherwise the
  // list of levels is asked first, and the pen's label is used where it has no answer.
  return pen.language === facts.language ? level : (levelIn(level, pen.language) ?? pen.label(level));
}

export function languagesOf(facts: Facts, pen: Pen): string[] {
  return facts.languages.map(({ name, text, level }) => {
    // The list knows "Chinese", and the person wrote "Mandarin".
    const isItsName = pen.language !== facts.language && languageIn(name, facts.language) === text;
    // Only a text equal to the list's own name is exchanged for the name in the other language.
    // "Mandarin" would otherwise come out as the broader "Chinese", so it stays as the person
    // wrote it, and so does a language without a name there.
    return withLevel((isItsName && languageIn(name, pen.language)) || text, levelOf(level, facts, pen));
  });
}
