import type { JobRecord } from "../../core/contract/jobs";
import { yearlyEuros } from "../../core/jobs/pay";
import { searchWords } from "../../core/jobs/search-words";
import { occupationMark } from "../../core/trades/marks";
import type { Database } from "./engine/database";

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

/** Adds jobs to the feed. One that is known already stays as it was. */
export function addJobs(database: Database, jobs: readonly NewJob[], arrivedAt: Date): Promise<void> {
  return database.transaction(async () => {
    const numbers = await insertRecords(database, jobs);
    const added = jobs.flatMap((job) => {
      const number = numbers.get(job.id);
      return number === undefined ? [] : [{ ...job, number }];
    });
    if (!added.length) return;
    const groups = await countIntoGroups(database, added, await placeIds(database, added));
    const rows = added.map((job) => ({
      number: job.number,
      group_id: groups.get(groupKey(job)),
      posted_at: job.postedAt,
      yearly_pay: yearlyEuros(job),
      words: [...searchWords([job.title, job.company, ...job.skills].join(" ")), occupationMark(job.title)].filter(
        Boolean,
      ),
    }));
    await database.query(
      `insert into open_jobs (number, group_id, posted_at, arrived_at, yearly_pay, words)
       select number, group_id, posted_at, $2, yearly_pay, array_to_tsvector(words)
       from jsonb_to_recordset($1) as row (number int, group_id int, posted_at timestamptz, yearly_pay int, words text[])`,
      [JSON.stringify(rows), arrivedAt],
    );
    await database.query("insert into job_words (word) select unnest($1::text[]) on conflict do nothing", [
      [...new Set(rows.flatMap(({ words }) => words))].filter((word) => !word.startsWith("@")),
    ]);
  });
}

async function insertRecords(database: Database, jobs: readonly NewJob[]): Promise<Map<string, number>> {
  const rows = jobs.map(({ description, postedAt, freelance, special, ...record }) => ({
    id: record.id,
    record,
    description,
  }));
  const inserted = await database.query<{ id: string; number: number }>(
    `insert into jobs (id, record, description)
     select id, record, description from jsonb_to_recordset($1) as row (id text, record jsonb, description text)
     on conflict (id) do nothing
     returning id, number`,
    [JSON.stringify(rows)],
  );
  return new Map(inserted.map(({ id, number }) => [id, number]));
}

type Place = Pick<NewJob, "location" | "country">;
const placeKey = ({ location, country }: Place) => `${location}\n${country}`;

async function placeIds(database: Database, jobs: readonly Place[]): Promise<Map<string, number>> {
  const places = new Map(jobs.map((job) => [placeKey(job), job]));
  const rows = [...places.values()].map(({ location, country }) => ({
    location,
    country,
    words: searchWords(`${location} ${country}`),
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

export async function samplesInFeed(database: Database): Promise<{ count: number; youngest: Date | null }> {
  const [row] = await database.query<{ count: number; youngest: Date | null }>(
    `select count(*)::int as count, max(posted_at) as youngest
     from jobs left join open_jobs using (number) where (record -> 'sample')::boolean`,
  );
  return row ?? { count: 0, youngest: null };
}

/** Makes the youngest sample job a new one; the others keep their distance to it, so their order stays. */
export async function renewSampleJobs(database: Database, now: Date): Promise<void> {
  await database.query(
    `with samples as (select number from jobs where (record -> 'sample')::boolean)
     update open_jobs
     set posted_at = posted_at + ($1::timestamptz - (select max(posted_at) from open_jobs join samples using (number)))
     where number in (select number from samples)`,
    [now],
  );
}
