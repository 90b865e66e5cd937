import type { JobRecord } from "../../core/contract/jobs";
import { statedMarks } from "../../core/jobs/conditions";
import { yearlyEuros } from "../../core/jobs/pay";
import { wordsOfPlace } from "../../core/jobs/places";
import { searchWords } from "../../core/jobs/search-words";
import { marksOf } from "../../core/trades/marks";
import type { Database } from "./engine/database";
import { inTurn } from "./engine/in-turn";

/** What a job keeps of its record whatever the time is and whoever looks at it. */
type StoredRecord = Omit<JobRecord, "desc" | "posted" | "semantic" | "match" | "jobIntel" | "sourceType">;

/** A job as it comes from a board. */
export interface NewJob extends StoredRecord {
  description: string;
  postedAt: Date;
  freelance: boolean;
  /** The employer promises an answer within a week. */
  special: boolean;
}

/** For whoever writes to the feed: its counts are changed by one at a time. */
export const inFeedsTurn = <Result>(database: Database, work: () => Promise<Result>): Promise<Result> =>
  inTurn(database, "job feed", work);

/** Adds jobs to the feed. One that is there already takes its new form, at its place in the order of arrival. */
export function addJobs(database: Database, jobs: readonly NewJob[], arrivedAt: Date): Promise<void> {
  return inFeedsTurn(database, async () => {
    const numbers = await saveRecords(database, jobs);
    const arrivals = await takeOut(database, [...numbers.values()]);
    const groups = await countIntoGroups(database, jobs, await placeIds(database, jobs));
    const rows = jobs.map((job) => {
      const number = numbers.get(job.id) ?? 0;
      return {
        number,
        group_id: groups.get(groupKey(job)),
        posted_at: job.postedAt,
        arrived_at: arrivals.get(number) ?? arrivedAt,
        yearly_pay: yearlyEuros(job),
        words: [
          ...searchWords([job.title, job.company, ...job.skills].join(" ")),
          ...marksOf(job.title),
          ...statedMarks(job),
        ],
      };
    });
    await database.query(
      `insert into open_jobs (number, group_id, posted_at, arrived_at, yearly_pay, words)
       select number, group_id, posted_at, arrived_at, yearly_pay, array_to_tsvector(words)
       from jsonb_to_recordset($1) as row
         (number int, group_id int, posted_at timestamptz, arrived_at timestamptz, yearly_pay int, words text[])`,
      [JSON.stringify(rows)],
    );
    await database.query("insert into job_words (word) select unnest($1::text[]) on conflict do nothing", [
      [...new Set(rows.flatMap(({ words }) => words))].filter((word) => !word.startsWith("@")),
    ]);
  });
}

/** The number of each by its id. */
async function saveRecords(database: Database, jobs: readonly NewJob[]): Promise<Map<string, number>> {
  const rows = jobs.map(({ description, postedAt, freelance, special, ...record }) => ({
    id: record.id,
    record,
    description,
  }));
  const saved = await database.query<{ id: string; number: number }>(
    `insert into jobs (id, record, description)
     select id, record, description from jsonb_to_recordset($1) as row (id text, record jsonb, description text)
     on conflict (id) do update set record = excluded.record, description = excluded.description
     returning id, number`,
    [JSON.stringify(rows)],
  );
  return new Map(saved.map(({ id, number }) => [id, number]));
}

/** Jobs leave the feed; whoever works on one keeps it. */
export const closeJobs = (database: Database, numbers: readonly number[]): Promise<unknown> =>
  inFeedsTurn(database, () => takeOut(database, numbers));

/** Gives back when each had arrived, by its number. */
async function takeOut(database: Database, numbers: readonly number[]): Promise<Map<number, Date>> {
  const left = await database.query<{ number: number; group_id: number; arrived_at: Date }>(
    "delete from open_jobs where number = any($1::int[]) returning number, group_id, arrived_at",
    [numbers],
  );
  if (left.length) {
    const groups = left.map((job) => job.group_id);
    await database.query(
      `update job_groups set open_jobs = open_jobs - left_jobs
       from (select id as left_id, count(*)::int as left_jobs from unnest($1::int[]) as id group by id) as gone
       where id = left_id`,
      [groups],
    );
    await database.query("delete from job_groups where id = any($1::int[]) and open_jobs = 0", [groups]);
  }
  return new Map(left.map(({ number, arrived_at }) => [number, arrived_at]));
}

type Place = Pick<NewJob, "location" | "country">;
const placeKey = ({ location, country }: Place) => `${location}\n${country}`;

export const wordsToFind = ({ location, country }: Place): string[] => wordsOfPlace(`${location}, ${country}`);

async function placeIds(database: Database, jobs: readonly Place[]): Promise<Map<string, number>> {
  const places = new Map(jobs.map((job) => [placeKey(job), job]));
  const rows = [...places.values()].map(({ location, country }) => ({
    location,
    country,
    words: wordsToFind({ location, country }),
  }));
  const stored = await database.query<Place & { id: number }>(
    `insert into job_places (location, country, words)
     select location, country, array_to_tsvector(words)
     from jsonb_to_recordset($1) as row (location text, country text, words text[])
     on conflict (location, country) do update set location = excluded.location
     returning id, location, country`,
    [JSON.stringify(rows)],
  );
  return new Map(stored.map((place) => [placeKey(place), place.id]));
}

type Grouped = Pick<NewJob, "location" | "country" | "source" | "seniority" | "remote" | "freelance" | "special">;
const groupKey = (job: Grouped) =>
  [placeKey(job), job.source, job.seniority, job.remote, job.freelance, job.special].join("\n");

async function countIntoGroups(
  database: Database,
  jobs: readonly Grouped[],
  places: ReadonlyMap<string, number>,
): Promise<Map<string, number>> {
  const counted = new Map<string, { key: string; open_jobs: number; place_id?: number } & Grouped>();
  for (const job of jobs) {
    const key = groupKey(job);
    const { source, seniority, remote, freelance, special, location, country } = job;
    const group = counted.get(key) ?? {
      ...{ key, open_jobs: 0, place_id: places.get(placeKey(job)) },
      ...{ source, seniority, remote, freelance, special, location, country },
    };
    group.open_jobs++;
    counted.set(key, group);
  }
  const stored = await database.query<{ key: string; id: number }>(
    `with counted as (
       select * from jsonb_to_recordset($1) as row (key text, place_id int, source text, seniority text, remote boolean,
         freelance boolean, special boolean, open_jobs int)
     ), stored as (
       insert into job_groups (place_id, source, seniority, remote, freelance, special, open_jobs)
       select place_id, source, seniority, remote, freelance, special, open_jobs from counted
       on conflict (place_id, source, seniority, remote, freelance, special)
         do update set open_jobs = job_groups.open_jobs + excluded.open_jobs
       returning *
     )
     select key, id from stored join counted using (place_id, source, seniority, remote, freelance, special)`,
    [JSON.stringify([...counted.values()])],
  );
  return new Map(stored.map(({ key, id }) => [key, id]));
}

/** After many new jobs: until the planner knows how common each word is, it walks the whole feed for a search. */
export function learnWords(database: Database): Promise<void> {
  return database.script("analyze open_jobs, job_groups, job_places, job_words");
}

type FeedContent = "samples" | "postings" | "nothing";

/** Invented and real jobs never stand together, so any one of them tells. */
export async function contentOfFeed(database: Database): Promise<FeedContent> {
  const [job] = await database.query<{ is_sample: boolean }>(
    `select coalesce((record -> 'sample')::boolean, false) as is_sample
     from (select number from open_jobs limit 1) as one join jobs using (number)`,
  );
  if (!job) return "nothing";
  return job.is_sample ? "samples" : "postings";
}

/** All jobs leave at once, which takes no longer for many than for one. */
export const emptyFeed = (database: Database): Promise<void> =>
  database.script("truncate open_jobs, job_groups, job_places, job_words, board_postings");

export async function openJobs(database: Database): Promise<{ count: number; youngest: Date | null }> {
  const [row] = await database.query<{ count: number; youngest: Date | null }>(
    "select count(*)::int as count, max(posted_at) as youngest from open_jobs",
  );
  return row ?? { count: 0, youngest: null };
}

/** Makes the youngest job of a feed of samples a new one; the others keep their distance to it, so their order stays. */
export async function renewSampleJobs(database: Database, now: Date): Promise<void> {
  await database.query(
    "update open_jobs set posted_at = posted_at + ($1::timestamptz - (select max(posted_at) from open_jobs))",
    [now],
  );
}

/** Boards bring thousands a day, so what was closed before this time goes. Runs, cases and picks have their own copies. */
export async function forgetClosedJobs(database: Database, before: Date, now: Date): Promise<void> {
  await database.query("delete from closed_jobs where number in (select number from open_jobs)");
  await database.query(
    `insert into closed_jobs (number, since)
     select number, $1 from jobs where not exists (select from open_jobs where open_jobs.number = jobs.number)
     on conflict do nothing`,
    [now],
  );
  await database.query("delete from jobs where number in (select number from closed_jobs where since < $1)", [before]);
}
