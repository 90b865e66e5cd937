import { CE_KEEP_DAYS } from "../../core/contract/deliverable";
import { DAY_MS } from "../../core/day";
import type { Database } from "./engine/database";
import { deleteFilesBefore } from "./files";
import { forgetClosedJobs } from "./jobs";
import { deleteUnusedPromoFiles } from "./promo-files";
import { dropUnusedReadingsBefore } from "./readings";
import { trustedTime } from "./trusted-time";

const MAIL_KEPT_MS = 30 * DAY_MS;
/** Prompts and runs hold people's texts. */
const TRACE_KEPT_MS = 30 * DAY_MS;
/** By then the job is gone; those that somebody picked keep their match with the pick. */
const MATCH_KEPT_MS = 90 * DAY_MS;
/** Somebody may still want to read what they applied for. */
const CLOSED_JOB_KEPT_MS = 90 * DAY_MS;

/** For every hour: one start with a wrong clock must not delete everybody's documents. */
export async function keepTidy(database: Database, clock: Date): Promise<void> {
  await tidyUp(database, await trustedTime(database, clock));
}

/** Deletes what has run out: sessions, links, counted tries, undelivered mail, traces, old matches and documents. */
export async function tidyUp(database: Database, now: Date): Promise<void> {
  await database.query("delete from sessions where expires_at < $1", [now]);
  await database.query("delete from mailed_links where expires_at < $1", [now]);
  await database.query("delete from pending_sign_ins where expires_at < $1", [now]);
  await database.query("delete from tries where until < $1", [now]);
  await database.query("delete from answered_requests where until < $1", [now]);
  // No request takes a day.
  await database.query("delete from deleted_works where deleted_at < $1", [new Date(now.getTime() - DAY_MS)]);
  // Left by a process that was killed while it stored them.
  await database.query("delete from files where kind = 'unfinished' and created_at < $1", [
    new Date(now.getTime() - DAY_MS),
  ]);
  // An administrator may word an upload for a day before saving it.
  await deleteUnusedPromoFiles(database, new Date(now.getTime() - DAY_MS));
  await database.query("delete from mails where created_at < $1", [new Date(now.getTime() - MAIL_KEPT_MS)]);
  await database.query("delete from model_calls where created_at < $1", [new Date(now.getTime() - TRACE_KEPT_MS)]);
  await database.query("delete from model_wordings where created_at < $1", [new Date(now.getTime() - TRACE_KEPT_MS)]);
  await database.query("delete from ats_runs where updated_at < $1", [new Date(now.getTime() - TRACE_KEPT_MS)]);
  await database.query(
    "delete from job_matches where scored_at < $1 and job_id not in (select id from own_job_descriptions)",
    [new Date(now.getTime() - MATCH_KEPT_MS)],
  );
  await forgetClosedJobs(database, new Date(now.getTime() - CLOSED_JOB_KEPT_MS), now);
  await dropUnusedReadingsBefore(database, new Date(now.getTime() - DAY_MS));
  await deleteDocumentsBefore(database, new Date(now.getTime() - CE_KEEP_DAYS * DAY_MS));
}

/** As the account page and every package promise: documents, uploaded résumés with their pages, and kept packages. */
async function deleteDocumentsBefore(database: Database, day: Date): Promise<void> {
  await database.query("delete from documents where created_at < $1", [day]);
  // The sent copies of a mailbox that we play hold the same résumés.
  await database.query("delete from stand_in_mails where created_at < $1", [day]);
  await database.query("delete from originals where created_at < $1", [day]);
  await deleteFilesBefore(database, day);
}
