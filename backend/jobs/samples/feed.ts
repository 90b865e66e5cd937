import type { Services } from "../../services";
import type { Database } from "../../store/engine/database";
import { inTurn } from "../../store/engine/in-turn";
import { renewMarks } from "../../store/job-marks";
import { addJobs, countSampleJobs, learnWords, renewSampleJobs } from "../../store/jobs";
import { sampleJobs } from "./jobs";

/** Enough that most trades have openings in each of the larger countries. */
export const SAMPLE_JOBS = 6_000;
const BATCH = 800;
/** The youngest sample is never older than this. */
const RENEWED_AFTER_MS = 21_600_000;
/** It takes half a second, which nobody should wait for at the start. */
const FIRST_RENEWED_AFTER_MS = 5_000;

/** Fills an empty feed with sample jobs and keeps them as young as they were written. */
export async function keepSampleFeed({ database, now }: Services): Promise<void> {
  await inTurn(database, "sample jobs", async () => {
    await renewMarks(database);
    if ((await countSampleJobs(database)) < SAMPLE_JOBS) await fillFeed(database, SAMPLE_JOBS, now());
  });
  // An old feed does no harm: the next time tries again.
  const renew = () => inTurn(database, "sample jobs", () => renewSampleJobs(database, now())).catch(() => {});
  setTimeout(renew, FIRST_RENEWED_AFTER_MS).unref();
  setInterval(renew, RENEWED_AFTER_MS).unref();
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
