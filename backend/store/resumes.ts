import type { Database } from "./database";

/** What the client calls an owner's first résumé before it has heard of an id. */
const FIRST = "primary";

/** The id of the résumé in work, or null when the owner has none. */
export async function resumeInWork(database: Database, ownerKey: string): Promise<string | null> {
  const [found] = await database.query<{ id: string }>("select id from resumes where owner_key = $1 and in_work", [
    ownerKey,
  ]);
  return found?.id ?? null;
}

/** True when `named` is the résumé in work, also under the name that the first one has. */
export async function isInWork(database: Database, ownerKey: string, named: string): Promise<boolean> {
  const inWork = await resumeInWork(database, ownerKey);
  if (named !== FIRST) return named === inWork;
  if (inWork === null) return true;
  const [first] = await database.query<{ id: string }>(
    "select id from resumes where owner_key = $1 order by created_at, id limit 1",
    [ownerKey],
  );
  return first?.id === inWork;
}
