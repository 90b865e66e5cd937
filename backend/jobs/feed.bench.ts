import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import type { JobFeedPage } from "../../core/contract/jobs";
import { rtEsc } from "../../core/text/html";
import { type Services, startServices } from "../services";
import { readSettings } from "../settings";
import { readBoards } from "../store/board-readings";
import type { Database } from "../store/engine/database";
import { openInMemory } from "../store/engine/embedded";
import { addJobs, learnWords, type NewJob } from "../store/jobs";
import { readNextPage } from "./boards/gather";
import { namedBoards } from "./boards/named-boards";
import { jobsFunction } from "./function";
import { sampleJobs } from "./samples/jobs";

const RUNS = 15;
const ADDED_AT_ONCE = 800;
const OF_ONE_EMPLOYER = 1_500;
const ASKED_EVERY_MS = 20;
/** Real postings are three to four times as long as samples. */
const POSTING_CHARS = { least: 3_000, most: 6_000 };
/** New jobs between two pages of somebody who reads to the end. */
const ARRIVALS = 10;

/** What people ask of the feed, from the widest to a narrow question. */
const QUESTIONS: Record<string, string> = {
  "all jobs": "",
  "remote, mid level": "remote=1&seniority=Mid",
  "one country, two boards": "country=Germany&sources=personio,arbeitnow",
  "a town": "location=Berlin",
  "the past 24 hours": "last24=1",
  "two words": "q=senior+engineer",
  "a trade": "q=nurse",
  "a trade, and a word of its text": "q=nurse+weekly+rota",
  "a trade that nobody seeks": "q=florist+bristol+nights",
  "best paid": "sort=salary&country=United+States",
  "a late page": "offset=5000&remote=1",
  "a résumé's own words": "q=Senior+Software+Engineer+Python&runId=1&limit=50",
  "the same around its town": "q=Senior+Software+Engineer&location=Berlin&runId=1&limit=50",
};

/** Lists that are read to their end, in both orders. */
const READ_WHOLE = ["remote=1&seniority=Mid", "sort=salary&country=Thailand&seniority=Senior"];

/** With `count` jobs stored: how long a page takes, and whether paging gives every job once. */
export async function measureJobFeed(count = 100_000) {
  const database = await openInMemory();
  const services = await startServices(readSettings({}), database);
  await withoutWordIndex(database, async () => {
    let batch: NewJob[] = [];
    for (const job of longPostings(count, services.now())) {
      if (batch.push(job) < ADDED_AT_ONCE) continue;
      await addJobs(database, batch, services.now());
      batch = [];
    }
    await addJobs(database, batch, services.now());
  });
  await learnWords(database);
  const app = jobsFunction(services);
  const ask: Ask = async (query) => (await app.request(`/?${query}`)).json() as Promise<JobFeedPage>;

  const times = [];
  for (const [question, query] of Object.entries(QUESTIONS)) times.push({ question, ms: await medianMs(ask, query) });

  let seed = 1;
  const newJobsArrive = () => addJobs(database, [...longPostings(ARRIVALS, services.now(), ++seed)], services.now());
  const readings = [];
  for (const query of READ_WHOLE) readings.push({ query, ...(await readToEnd(ask, query, newJobsArrive)) });
  const besideBoardMs = await worstWaitBesideBoard(services, ask, [
    ...longPostings(OF_ONE_EMPLOYER, services.now(), 0),
  ]);
  await database.close();
  return { times, readings, besideBoardMs };
}

/** How long somebody waits for a page at worst while a large employer's whole list comes in for the first time. */
async function worstWaitBesideBoard({ database, now, ...services }: Services, ask: Ask, jobs: readonly NewJob[]) {
  const list = JSON.stringify({
    jobs: jobs.map(({ title, location, description }, id) => ({
      ...{ id, title, location: { name: location }, absolute_url: "https://example.com/" },
      ...{ updated_at: now().toISOString(), content: rtEsc(`<p>${description.replaceAll("\n", "<br>")}</p>`) },
    })),
  });
  const board = createServer((_, response) => response.end(list));
  await new Promise<void>((ready) => board.listen(0, "127.0.0.1", ready));
  const settings = readSettings({
    JOB_BOARDS: "greenhouse:acme",
    JOB_BOARDS_STAND_IN: `http://127.0.0.1:${(board.address() as AddressInfo).port}`,
  });
  await readBoards(database, settings.jobBoards, now());
  let isReading = true;
  const reading = readNextPage({ ...services, database, now, settings }, namedBoards(settings), console.log).finally(
    () => {
      isReading = false;
    },
  );
  const waits = [];
  while (isReading) {
    const start = performance.now();
    await ask("");
    waits.push(performance.now() - start);
    await new Promise((next) => setTimeout(next, ASKED_EVERY_MS));
  }
  await reading;
  board.close();
  return Math.max(...waits);
}

/** As if they were real: samples with the texts of others behind their own, until they are as long as real ones. */
function* longPostings(count: number, now: Date, seed = 1): Generator<NewJob> {
  const texts = [...sampleJobs(Math.min(count, 1_000), now, seed + 1)].map(({ description }) => description);
  let next = 0;
  for (const job of sampleJobs(count, now, seed)) {
    const length = POSTING_CHARS.least + ((next * 997) % (POSTING_CHARS.most - POSTING_CHARS.least));
    let { description } = job;
    while (description.length < length) description += `\n\n${texts[next++ % texts.length]}`;
    yield { ...job, description: description.slice(0, length), sample: false };
  }
}

type Ask = (query: string) => Promise<JobFeedPage>;

async function medianMs(ask: Ask, query: string): Promise<number> {
  const taken = [];
  for (let run = 0; run < RUNS; run++) {
    const start = performance.now();
    await ask(query);
    taken.push(performance.now() - start);
  }
  return taken.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0;
}

async function readToEnd(ask: Ask, query: string, betweenPages: () => Promise<void>) {
  let page = await ask(`${query}&limit=50`);
  const { total = 0 } = page;
  const read = page.jobs.map(({ id }) => id);
  while (page.hasMore) {
    await betweenPages();
    page = await ask(`${query}&limit=50&offset=${read.length}`);
    read.push(...page.jobs.map(({ id }) => id));
  }
  const different = new Set(read).size;
  return { total, lostOrRepeated: Math.abs(total - different) + read.length - different };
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
