/*
 * Keeps one row per bucket in `tries`: a count and the time until which it holds. `countAttempts`
 * adds to it, `attemptsIn` reads without adding, and the other two take a try back or drop the
 * row. A span that has ended is not cleared; its row is skipped in reading and begun anew by the
 * next count.
 */
import type { Database } from "./engine/database";

/** What is counted until when. */
type Spans = Readonly<Record<string, Date>>;
type Counts = Partial<Record<string, number>>;

/**
 * A bucket without a row is missing from the result, not 0, which is why `Counts` is partial.
 */
const countsIn = (rows: { bucket: string; count: number }[]): Counts =>
  Object.fromEntries(rows.map(({ bucket, count }) => [bucket, count]));

/** Counts more tries in each bucket and gives the numbers within their current spans, which begin with the first. */
export async function countAttempts(database: Database, spans: Spans, tries: number, now: Date): Promise<Counts> {
  // With 3 stored, one more try gives 4 and leaves `until` alone, so trying on does not lengthen a
  // span. At `until` itself the count starts again at `tries`, in step with `attemptsIn`, which
  // wants `until` to be later than now.
  const rows = await database.query<{ bucket: string; count: number }>(
    `insert into tries (bucket, count, until)
     select bucket, $4, until from unnest($1::text[], $3::timestamptz[]) as span (bucket, until)
     -- In one order, or two requests could wait for each other.
     order by bucket
     on conflict (bucket) do update set
       count = case when tries.until <= $2 then $4 else tries.count + $4 end,
       until = case when tries.until <= $2 then excluded.until else tries.until end
     returning bucket, count`,
    [Object.keys(spans), now, Object.values(spans).map((until) => until.toISOString()), tries],
  );
  return countsIn(rows);
}

export async function attemptsIn(database: Database, buckets: readonly string[], now: Date): Promise<Counts> {
  return countsIn(
    await database.query("select bucket, count from tries where bucket = any($1) and until > $2", [buckets, now]),
  );
}

/**
 * Leaves `until` as it is, and a count of 0 stays 0.
 */
export async function uncountAttempt(database: Database, bucket: string): Promise<void> {
  await database.query("update tries set count = count - 1 where bucket = $1 and count > 0", [bucket]);
}

export async function forgetAttempts(database: Database, bucket: string): Promise<void> {
  await database.query("delete from tries where bucket = $1", [bucket]);
}
