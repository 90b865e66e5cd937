import type { VacancyDossier } from "../../core/contract/opportunity";
import { comparedWithEarlier } from "../../core/opportunity/history";
import { action } from "../actions/action";
import { isAnswered, once } from "../actions/once";
import type { Owner } from "../ats/resume-in-work";
import type { Services } from "../services";
import type { Database } from "../store/engine/database";
import { recordEvent } from "../store/opportunities";
import { addSighting, checksOfCase, publicationOf, type Sighting } from "../store/vacancy-checks";
import { boardBehind, lookAtBoard } from "./board";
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
  services: Services,
  { id, job_id }: { id: string; job_id: string },
): Promise<VacancyDossier> {
  const { database } = services;
  const provider = await boardBehind(services, job_id);
  const { first, last, checked } = await publicationOf(database, id);
  const { timeline, hasMore } = await stretch(database, id);
  return {
    ...(provider && { sourceBasis: "SUPPORTED_EMPLOYER_BOARD", provider }),
    ...(first && { firstPublishedAt: first.toISOString() }),
    ...(last && { lastPublishedAt: last.toISOString() }),
    ...(checked && { lastCheckedAt: checked.toISOString() }),
    timeline,
    historyTruncated: hasMore,
  };
}

async function lookFor(owner: Owner, id: string): Promise<Sighting> {
  const { job_id, job_snapshot } = await caseNamed(owner, id);
  return lookAtBoard(owner, job_id, job_snapshot.description);
}

async function remember(owner: Owner, id: string, found: Sighting): Promise<void> {
  const { database, now } = owner.services;
  await addSighting(database, id, found, now());
  await recordEvent(database, owner.ownerKey, id, "VACANCY_CHECKED", now());
}

/** Looks for the posting now, and remembers what is there. A board may take seconds to answer. */
export const checkVacancy = async (owner: Owner, id: string): Promise<void> =>
  remember(owner, id, await lookFor(owner, id));

export const vacancyActions = [
  action("ce_opportunity_recheck", async (fields, context) => {
    if (await isAnswered(context, fields)) return;
    const found = await lookFor(context, fields.id);
    const note = async () => {
      await remember(context, fields.id, found);
      return {};
    };
    await once(context, fields, note, REPEATED_WITHIN_MS);
  }),

  action("ce_opportunity_history", async ({ id, beforeId }, context) => {
    await caseNamed(context, id);
    return stretch(context.services.database, id, beforeId);
  }),
];
