/*
 * Reads and replaces the skills kept on the owner's résumé in work. Without such a résumé the list
 * is empty, and a save changes no row.
 */
import type { OwnSkill } from "../../core/contract/ats";
import type { Database } from "./engine/database";

/** The skills listed for the résumé in work, in the person's order. */
export async function ownSkills(database: Database, ownerKey: string): Promise<OwnSkill[]> {
  const [inWork] = await database.query<{ own_skills: OwnSkill[] }>(
    "select own_skills from resumes where owner_key = $1 and in_work",
    [ownerKey],
  );
  return inWork?.own_skills ?? [];
}

export async function saveOwnSkills(database: Database, ownerKey: string, skills: readonly OwnSkill[]): Promise<void> {
  // Writes the whole list in the given order, so a skill left out of it is gone.
  await database.query("update resumes set own_skills = $2 where owner_key = $1 and in_work", [
    ownerKey,
    JSON.stringify(skills),
  ]);
}
