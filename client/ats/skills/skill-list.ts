/** A skill that counts as the person's own, and where it came from. */
export interface OwnSkill {
  label: string;
  source: string;
}

const SEEDED_FROM_PROFILE = 30;

export function seededSkills(profileSkills: readonly string[]): OwnSkill[] {
  return profileSkills.slice(0, SEEDED_FROM_PROFILE).map((label) => ({ label, source: "existing" }));
}

/** The kept list with what the person has added before it came. */
export function joined(kept: readonly OwnSkill[], added: readonly OwnSkill[]): readonly OwnSkill[] {
  return added.reduce((list, { label, source }) => withSkill(list, label, source), kept);
}

/** The list with one more skill, or the same list when it is blank or already there in other letters. */
export function withSkill(skills: readonly OwnSkill[], typed: string, source: string): readonly OwnSkill[] {
  const label = typed.trim().replace(/\s+/g, " ");
  const known = skills.some((skill) => skill.label.toLowerCase() === label.toLowerCase());
  return label && !known ? [...skills, { label, source }] : skills;
}
