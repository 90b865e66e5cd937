import { fillFeed } from "../samples/feed";
import { startServices } from "../services";
import { readSettings } from "../settings";
import type { Database } from "../store/database";
import { openInMemory } from "../store/embedded";
import { jobsFunction } from "./function";

const RUNS = 15;

/** What people ask of the feed, from the widest to a narrow question. */
const QUESTIONS: Record<string, string> = {
  "all jobs": "",
  "remote, mid level": "remote=1&seniority=Mid",
  "one country, two boards": "country=Germany&sources=personio,arbeitnow",
  "a town": "location=Berlin",
  "the past 24 hours": "last24=1",
  "two words": "q=senior+engineer",
  "best paid": "sort=salary&country=United+States",
  "a late page": "offset=5000&remote=1",
  "a résumé's own words": "q=Senior+Software+Engineer+Python&runId=1&limit=50",
};

/** Milliseconds for a filtered page with all its counts, the median for each question, with `count` jobs stored. */
export async function jobFeedTimes(count = 100_000): Promise<{ question: string; ms: number }[]> {
  const database = await openInMemory();
  const services = await startServices(readSettings({}), database);
  await withoutWordIndex(database, () => fillFeed(database, count, services.now()));
  const app = jobsFunction(services);
  const times = [];
  for (const [question, query] of Object.entries(QUESTIONS)) {
    const taken = [];
    for (let run = 0; run < RUNS; run++) {
      const start = performance.now();
      await (await app.request(`/?${query}`)).json();
      taken.push(performance.now() - start);
    }
    times.push({ question, ms: taken.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0 });
  }
  await database.close();
  return times;
}

/** Building the index of words once at the end takes a fraction of keeping it up to date for each job. */
async function withoutWordIndex(database: Database, fill: () => Promise<void>): Promise<void> {
  const [index] = await database.query<{ indexdef: string }>(
    "select indexdef from pg_indexes where indexname = 'open_jobs_words'",
  );
  await database.script("drop index open_jobs_words");
  await fill();
  await database.script(index?.indexdef ?? "");
}
