/*
 * Lists the latest runs for administrators and gathers one run in full: its evidence, documents,
 * job matches and packages. The detail starts from the stored run, whose progress names the ids
 * that the other reads look up under the run's owner.
 */
import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import { latestRuns, runWithEvidence } from "../store/ats-runs";
import { writeAudit } from "../store/audit";
import { findDocument } from "../store/documents";
import { matchesOf } from "../store/job-matches";

/** What administrators see of people's way from a check to a package. Reading somebody's texts is written down. */
export const runActions = [
  action("ce_ats_admin_runs", async ({ limit }, { services: { database } }) => ({
    runs: await latestRuns(database, limit),
  })),

  action("ce_ats_admin_run_detail", async ({ id }, { services: { database, now }, account: actor }) => {
    const run = await runWithEvidence(database, id);
    if (!run) throw new Refusal(404, "This run is gone. Refresh the list.");
    const { owner_key, evidence, progress } = run;
    // Awaited before the reply is put together: if the entry cannot be written, the request fails
    // and no text is handed out.
    await writeAudit(database, now(), { action: "Texts of a run read", actor, target: { owner_key } });

    const jobIds = progress.match_runs.flatMap((round) => round.jobIds);
    const documents = progress.artifact_lineage.map((made) => findDocument(database, owner_key, made.id));
    // Progress may name documents that are not found any more; those drop out here, and so out of
    // the package's list below, which is drawn from the same array.
    const deliverables = (await Promise.all(documents)).filter((found) => found !== undefined);
    const packed = progress.packages.flatMap(({ artifacts }) => artifacts.map((one) => one.id));
    return {
      ...(evidence && { evidence }),
      deliverables,
      matchRuns: progress.match_runs,
      matchResults: [...(await matchesOf(database, owner_key, jobIds))].map(([jobId, match]) => ({ jobId, ...match })),
      packages: progress.packages,
      packageArtifacts: deliverables
        .filter((document) => packed.includes(document.id))
        .map(({ id: document, kind, title, revision, created_at }) => ({
          id: document,
          kind,
          title,
          revision,
          created_at,
        })),
    };
  }),
];
