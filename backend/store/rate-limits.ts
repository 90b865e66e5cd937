import type { Database } from "./engine/database";

/** Counts more tries and gives the number within the current span, which begins with the first. */
export async function countAttempts(
  database: Database,
  bucket: string,
  tries: number,
  now: Date,
  until: Date,
): Promise<number> {
  const [counted] = await database.query<{ count: number }>(
    `insert into tries (bucket, count, until) values ($1, $4, $3)
     on conflict (bucket) do update set
       count = case when tries.until <= $2 then $4 else tries.count + $4 end,
       until = case when tries.until <= $2 then excluded.until else tries.until end
     returning count`,
    [bucket, now, until, tries],
  );
  return counted?.count ?? tries;
}

export async function attemptsIn(database: Database, bucket: string, now: Date): Promise<number> {
  const [found] = await database.query<{ count: number }>("select count from tries where bucket = $1 and until > $2", [
    bucket,
    now,
  ]);
  return found?.count ?? 0;
}

export async function uncountAttempt(database: Database, bucket: string): Promise<void> {
  await database.query("update tries set count = count - 1 where bucket = $1 and count > 0", [bucket]);
}

export async function forgetAttempts(database: Database, bucket: string): Promise<void> {
  await database.query("delete from tries where bucket = $1", [bucket]);
}
