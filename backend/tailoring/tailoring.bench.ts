/*
 * Measures how long one tailoring request takes, on a throwaway database in a temporary folder
 * filled with sample postings. One checked résumé is saved first, then postings are tried in turn
 * until enough requests have succeeded, and the median of their times is returned.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { twoPages } from "../../core/ats/ats.bench";
import { atsScreen } from "../../core/ats/screen";
import { createApp } from "../app";
import { sampleJobs } from "../jobs/samples/jobs";
import { startServices } from "../services";
import { readSettings } from "../settings";
import { openEmbedded } from "../store/engine/embedded";
import { addJobs } from "../store/jobs";

/**
 * An odd count gives a true middle: of 15 sorted times, index 7 is the eighth, with seven on
 * either side.
 */
const RUNS = 15;
const SAMPLES = 1_000;

/** The median milliseconds of a run for somebody who has only checked a résumé, each for another posting. */
export async function tailoringTime(): Promise<number> {
  const folder = mkdtempSync(join(tmpdir(), "zelmora-bench-"));
  const database = await openEmbedded(folder);
  const app = createApp(await startServices(readSettings({}), database));
  const jobs = [...sampleJobs(SAMPLES, new Date())];
  await addJobs(database, jobs, new Date());
  const ask = (fields: object) =>
    app.request("/functions/v1/merkavo-cv", {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ ownerKey: "u_benchmark", ...fields }),
    });
  const { text, layout } = twoPages();
  await ask({ action: "ce_ats_save", check: atsScreen({ text, layout }), rawText: text, source: "upload" });

  const taken = [];
  for (const { id } of jobs) {
    // The clock covers the whole request through the app, but not the saving of the résumé above.
    const start = performance.now();
    const reply = await ask({ action: "improve", jobId: id });
    // A job that has nothing to do with the résumé is refused, and sooner.
    if (reply.ok) taken.push(performance.now() - start);
    if (taken.length === RUNS) break;
  }
  // The database has to be closed before the folder that holds its files is deleted.
  await database.close();
  rmSync(folder, { recursive: true });
  // Reached when the postings ran out first. A median of fewer runs would not compare with other
  // measurements.
  if (taken.length < RUNS) throw new Error("Too few runs were made.");
  return taken.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0;
}
