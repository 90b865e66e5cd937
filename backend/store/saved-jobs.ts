import type { Database } from "./engine/database";

export type JobList = "job_favorites" | "own_job_descriptions";

/** How large the list is when it is sent. */
export async function bytesOfJobList(database: Database, list: JobList, ownerKey: string): Promise<number> {
  const [sum] = await database.query<{ bytes: number }>(
    `select coalesce(sum(octet_length(job::text)), 0)::int8 as bytes from ${list} where owner_key = $1`,
    [ownerKey],
  );
  return sum?.bytes ?? 0;
}
