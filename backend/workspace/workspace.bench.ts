import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { twoPages } from "../../core/ats/ats.bench";
import { atsProfileFromText } from "../../core/ats/profile/profile";
import { atsScreen } from "../../core/ats/screen";
import { createApp } from "../app";
import { startServices } from "../services";
import { readSettings } from "../settings";
import type { Database } from "../store/engine/database";
import { openEmbedded } from "../store/engine/embedded";
import { vacuum } from "../store/engine/vacuum";

const RUNS = 25;
const WARM_UPS = 5;
const RESUMES_EACH = 10;
const OWNER = "u_bench0";

/**
 * What the workspace is asked most, each with its median of milliseconds and the slowest first, while the disk holds so
 * many checked résumés. The one who asks has a full shelf.
 */
export async function workspaceTimes(stored: number): Promise<{ action: string; ms: number }[]> {
  const folder = mkdtempSync(join(tmpdir(), "zelmora-bench-"));
  const database = await openEmbedded(folder);
  const app = createApp(await startServices(readSettings({}), database));

  async function ask(action: string, fields: object = {}) {
    const reply = await app.request("/functions/v1/merkavo-cv", {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ action, ownerKey: OWNER, ...fields }),
    });
    const answer = await reply.text();
    if (!reply.ok) throw new Error(answer);
    return JSON.parse(answer);
  }

  for (let resume = 0; resume < RESUMES_EACH; resume++) await ask("ce_ats_save", checkOf(resume));
  await copyShelf(database, stored / RESUMES_EACH - 1);
  const { resumes } = await ask("ce_resumes");
  for (const { id } of resumes) {
    await ask("ce_resume_open", { id });
    await ask("ce_diagnose");
  }

  const actions: Record<string, (run: number) => object> = {
    ce_resumes: () => ({}),
    ce_resume_open: (run) => ({ id: resumes[run % RESUMES_EACH].id }),
    ce_ats_get: () => ({}),
    ce_get_workspace: () => ({}),
    ce_save_card: (run) => ({ card: { claim: `Trained ${run} apprentices` } }),
    ce_ats_save: (run) => checkOf(run % RESUMES_EACH),
    ce_evidence_start: () => ({ intent: "open" }),
    track_application: (run) => ({ jobId: `job-${run}`, applicationStatus: "applied", sentResumeCv: true }),
  };
  const times = [];
  for (const [action, fieldsOf] of Object.entries(actions)) {
    const taken = [];
    for (let run = -WARM_UPS; run < RUNS; run++) {
      const fields = fieldsOf(run + WARM_UPS);
      const start = performance.now();
      await ask(action, fields);
      if (run >= 0) taken.push(performance.now() - start);
    }
    times.push({ action, ms: taken.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0 });
  }
  await database.close();
  rmSync(folder, { recursive: true });
  return times.sort((a, b) => b.ms - a.ms);
}

/** What the page sends for a checked résumé of two pages. Each is about other work, so none is a version of another. */
function checkOf(resume: number) {
  const today = new Date();
  const { text: same, layout } = twoPages();
  const ending = "aeiouylnrs"[resume];
  const text = same.replace(/^(?:•|Data).*/gm, (line) => line.replace(/\p{Ll}{4,}/gu, (word) => word + ending));
  const check = atsScreen({ text, layout, fileName: `${resume}.pdf`, version: "v2" });
  return {
    check: { ...check, checkedAt: today.toISOString() },
    profile: atsProfileFromText(text, { today }),
    rawText: text,
    source: "upload",
  };
}

/** Gives so many other owners the same shelf. */
async function copyShelf(database: Database, owners: number): Promise<void> {
  // It would hold a lock for each of them.
  await database.script("alter table resumes disable trigger refuse_closed_key");
  await database.query(
    `insert into resumes (id, owner_key, in_work, created_at, text, file_name)
     select id || owner, 'u_other' || owner, in_work, created_at, text, file_name
     from resumes, generate_series(1, $1::int) as owner`,
    [owners],
  );
  await database.script("alter table resumes enable trigger refuse_closed_key");
  await database.query(
    `insert into resume_checks (resume_id, result, profile, raw_text, source, history)
     select resume_id || owner, result, profile, raw_text, source, history
     from resume_checks, generate_series(1, $1::int) as owner`,
    [owners],
  );
  await vacuum(database);
}
