// What is close to a skill and not the same. It may count for a job, and no document ever says it in the other's place.
import { SKILL_TABLE, type SkillName } from "./skill-table";
import { type Mention, type Skill, skillOf } from "./vocabulary";

const wider = new Map<SkillName, SkillName[]>();
const neighbours = new Map<SkillName, SkillName[]>();

const add = (to: Map<SkillName, SkillName[]>, name: SkillName, kin: SkillName) =>
  to.set(name, [...(to.get(name) ?? []), kin]);

for (const row of Object.values(SKILL_TABLE).flat()) {
  const name = "all" in row ? row.all[0] : row.en[0];
  for (const kin of "within" in row ? row.within : []) add(wider, name, kin);
  for (const kin of "near" in row ? row.near : []) {
    add(neighbours, name, kin);
    add(neighbours, kin, name);
  }
}

/** Every skill that this one lies in: Jest is a way of unit testing, and that of testing software. */
function widerThan(name: SkillName): SkillName[] {
  const found = new Set<SkillName>();
  const open = [name];
  for (const one of open) {
    for (const kin of wider.get(one) ?? []) {
      if (!found.has(kin)) open.push(kin);
      found.add(kin);
    }
  }
  return [...found];
}

const kinOfName = new Map<SkillName, readonly Skill[]>();

function kinOf({ name }: Skill): readonly Skill[] {
  const known = kinOfName.get(name);
  if (known) return known;
  const kin = [...widerThan(name), ...(neighbours.get(name) ?? [])].flatMap((one) => skillOf(one) ?? []);
  kinOfName.set(name, kin);
  return kin;
}

/**
 * What a text names something close to, with its own words for that. Who has worked with Salesforce is close to what a
 * job for CRM needs; whoever says "CRM" has shown no Salesforce.
 */
export function closeTo(mentions: readonly Mention[]): Map<Skill, string> {
  const named = new Set(mentions.map(({ skill }) => skill));
  const close = new Map<Skill, string>();
  for (const { skill, written } of mentions)
    for (const kin of kinOf(skill)) if (!named.has(kin) && !close.has(kin)) close.set(kin, written);
  return close;
}

/** What its neighbours are called, in all words for them. */
export const kinNamed = ({ name }: Skill): string[] =>
  (neighbours.get(name) ?? []).flatMap((one) => skillOf(one)?.spellings ?? []);

/** Whoever may drive lorries holds a driving licence. */
export const isWithin = (one: Skill, other: Skill): boolean => widerThan(one.name).includes(other.name);
