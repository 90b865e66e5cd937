import type { Services } from "../../services";
import type { Database } from "../../store/engine/database";
import { renewMarks } from "../../store/job-marks";
import { addJobs, contentOfFeed, inFeedsTurn, learnWords, openJobs, renewSampleJobs } from "../../store/jobs";
import { sampleJobs } from "./jobs";

/** Enough that most trades have openings in each of the larger countries. */
export const SAMPLE_JOBS = 6_000;
const BATCH = 800;
/** So old the youngest sample may get. Renewing them all takes half a second, in which nobody else is served. */
const RENEWED_AFTER_MS = 6 * 3_600_000;
const LOOK_EVERY_MS = 3_600_000;

/** Fills a feed without postings with sample jobs, and keeps them as young as they were written. */
export async function keepSampleFeed({ database, now }: Services): Promise<void> {
  const keep = () =>
    inFeedsTurn(database, async () => {
      await renewMarks(database);
      if ((await contentOfFeed(database)) === "postings") return;
      const { count, youngest } = await openJobs(database);
      if (count < SAMPLE_JOBS) await fillFeed(database, SAMPLE_JOBS, now());
      // Also when the clock was set back.
      else if (youngest && Math.abs(now().getTime() - youngest.getTime()) > RENEWED_AFTER_MS)
        await renewSampleJobs(database, now());
    });
  await keep();
  // An old feed does no harm: the next time tries again.
  setInterval(() => keep().catch(() => {}), LOOK_EVERY_MS).unref();
}

/** Adds the first `count` sample jobs; those that are there already stay. */
export async function fillFeed(database: Database, count: number, now: Date): Promise<void> {
  let batch = [];
  for (const job of sampleJobs(count, now)) {
    batch.push(job);
    if (batch.length < BATCH) continue;
    await addJobs(database, batch, now);
    batch = [];
  }
  if (batch.length) await addJobs(database, batch, now);
  await learnWords(database);
}
