import type { Database } from "./engine/database";

/** Counts one more try and gives the number within the current span, which begins with the first. */
export async function countTry(database: Database, bucket: string, now: Date, until: Date): Promise<number> {
  const [counted] = await database.query<{ count: number }>(
    `insert into tries (bucket, count, until) values ($1, 1, $3)
     on conflict (bucket) do update set
       count = case when tries.until <= $2 then 1 else tries.count + 1 end,
       until = case when tries.until <= $2 then excluded.until else tries.until end
     returning count`,
    [bucket, now, until],
  );
  return counted?.count ?? 1;
}

export async function uncountTry(database: Database, bucket: string): Promise<void> {
  await database.query("update tries set count = count - 1 where bucket = $1 and count > 0", [bucket]);
}

export async function forgetTries(database: Database, bucket: string): Promise<void> {
  await database.query("delete from tries where bucket = $1", [bucket]);
}
