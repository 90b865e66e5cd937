import type { VacancyDossier } from "../../core/contract/opportunity";
import { comparedWithEarlier } from "../../core/opportunity/history";
import { action } from "../actions/action";
import { once } from "../actions/once";
import type { Owner } from "../ats/resume-in-work";
import type { Database } from "../store/engine/database";
import { recordEvent } from "../store/opportunities";
import { addSighting, checksOfCase, publicationOf } from "../store/vacancy-checks";
import { isOnBoard, lookAtBoard, PLAYED_BOARD } from "./board";
import { caseNamed } from "./cases";

const CHECKS_AT_ONCE = 20;

/** A page that was closed before the answer came asks again with the same id, and means a new look. */
export const REPEATED_WITHIN_MS = 600_000;

/** A stretch of the history. One more than shown tells whether there are older ones. */
async function stretch(database: Database, caseId: string, beforeId?: string) {
  const checks = await checksOfCase(database, caseId, { limit: CHECKS_AT_ONCE + 1, ...(beforeId && { beforeId }) });
  return {
    timeline: comparedWithEarlier(checks).slice(0, CHECKS_AT_ONCE),
    hasMore: checks.length > CHECKS_AT_ONCE,
  };
}

/** All that is known of whether the job is still there. */
export async function dossierOf(
  database: Database,
  { id, job_id }: { id: string; job_id: string },
): Promise<VacancyDossier> {
  const { first, last, checked } = await publicationOf(database, id);
  const { timeline, hasMore } = await stretch(database, id);
  return {
    ...((await isOnBoard(database, job_id)) && { sourceBasis: "SUPPORTED_EMPLOYER_BOARD", provider: PLAYED_BOARD }),
    ...(first && { firstPublishedAt: first.toISOString() }),
    ...(last && { lastPublishedAt: last.toISOString() }),
    ...(checked && { lastCheckedAt: checked.toISOString() }),
    timeline,
    historyTruncated: hasMore,
  };
}

/** Looks for the posting now, and remembers what is there. */
export async function checkVacancy(owner: Owner, id: string): Promise<void> {
  const { database, now } = owner.services;
  const { job_id, job_snapshot } = await caseNamed(owner, id);
  const found = await lookAtBoard(database, job_id, job_snapshot.description);
  await addSighting(database, id, found, now());
  await recordEvent(database, owner.ownerKey, id, "VACANCY_CHECKED", now());
}

export const vacancyActions = [
  action("ce_opportunity_recheck", async (fields, context) => {
    const look = async () => {
      await checkVacancy(context, fields.id);
      return {};
    };
    await once(context, fields, look, REPEATED_WITHIN_MS);
  }),

  action("ce_opportunity_history", async ({ id, beforeId }, context) => {
    await caseNamed(context, id);
    return stretch(context.services.database, id, beforeId);
  }),
];
