/*
 * Times a first diagnosis as a device asks for it, through the app's own route and on an embedded
 * database in a temporary folder. The database, the sample jobs and the check are made once,
 * before the clock runs. Then the same résumé is sent run after run, and the middle time is the
 * result.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { twoPages } from "../../core/ats/ats.bench";
import { atsScreen } from "../../core/ats/screen";
import { createApp } from "../app";
import { SAMPLE_JOBS } from "../jobs/samples/feed";
import { sampleJobs } from "../jobs/samples/jobs";
import { startServices } from "../services";
import { readSettings } from "../settings";
import { openEmbedded } from "../store/engine/embedded";
import { vacuum } from "../store/engine/vacuum";
import { addJobs } from "../store/jobs";

/**
 * An odd number, so the sorted times have a true middle: index 7, with seven runs on either side.
 */
const RUNS = 15;

/** The median milliseconds of a first diagnosis with its check, the search for the role's postings included. */
export async function diagnosisTime(): Promise<number> {
  const folder = mkdtempSync(join(tmpdir(), "zelmora-bench-"));
  const database = await openEmbedded(folder);
  const app = createApp(await startServices(readSettings({}), database));
  await addJobs(database, [...sampleJobs(SAMPLE_JOBS, new Date())], new Date());
  await vacuum(database);
  const { text, layout } = twoPages();
  const atsCheck = { ...atsScreen({ text, layout, fileName: "resume.pdf", version: "v2" }), rawText: text };
  const taken = [];
  for (let run = 0; run < RUNS; run++) {
    // A new owner for each run, so none finds a résumé or cards from the run before.
    const body = JSON.stringify({ action: "ce_diagnose", ownerKey: `u_bench${run}`, cvText: text, atsCheck });
    const start = performance.now();
    const reply = await app.request("/functions/v1/merkavo-cv", {
      method: "POST",
      headers: { "content-type": "application/json" },
      body,
    });
    taken.push(performance.now() - start);
    if (!reply.ok) throw new Error(await reply.text());
  }
  // The database lives in the folder, so it is closed before the folder goes.
  await database.close();
  rmSync(folder, { recursive: true });
  return taken.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0;
}
