/*
 * Remembers what a person answered about applying for a job, in one row per owner and job. Saving
 * again replaces the earlier answer but keeps the id of the row, and reading translates the
 * columns into the names of the contract.
 */
import { randomUUID } from "node:crypto";
import type { ReadActionFields } from "../../core/contract/actions/all";
import type { ApplicationStatus, JobApplication } from "../../core/contract/jobs";
import type { Database } from "./engine/database";

interface Row {
  id: string;
  status: ApplicationStatus;
  applied_on: Date | null;
  sent_cv: boolean;
  link: string;
}

export async function applicationFor(
  database: Database,
  ownerKey: string,
  jobId: string,
): Promise<JobApplication | null> {
  const [row] = await database.query<Row>(
    "select id, status, applied_on, sent_cv, link from job_applications where owner_key = $1 and job_id = $2",
    [ownerKey, jobId],
  );
  // Null means that the person has not answered for this job, which differs from a record whose
  // applied_on is null.
  return row
    ? {
        id: row.id,
        application_status: row.status,
        applied_on: row.applied_on?.toISOString() ?? null,
        user_confirmation_sent_resume_cv: row.sent_cv,
        provider_apply_link: row.link,
      }
    : null;
}

/** One record for a job, however often the person answers. */
export async function saveApplication(
  database: Database,
  ownerKey: string,
  { jobId, applicationStatus, sentResumeCv, providerLink, jobTitle, jobCompany }: ReadActionFields<"track_application">,
  now: Date,
): Promise<{ id: string; appliedOn: Date | null }> {
  // Only "applied" carries a date. A later answer with another status clears it, and answering
  // "applied" again moves it to the new time.
  const appliedOn = applicationStatus === "applied" ? now : null;
  // The random id counts only for a new row. On a conflict the update leaves the id alone and
  // returns the stored one, so use saved.id and not the generated value.
  const [saved] = await database.query<{ id: string }>(
    `insert into job_applications (id, owner_key, job_id, status, applied_on, sent_cv, link, title, company)
     values ($1, $2, $3, $4, $5, $6, $7, $8, $9)
     on conflict (owner_key, job_id) do update set
       status = excluded.status, sent_cv = excluded.sent_cv, link = excluded.link, title = excluded.title,
       company = excluded.company, applied_on = excluded.applied_on
     returning id`,
    [randomUUID(), ownerKey, jobId, applicationStatus, appliedOn, sentResumeCv, providerLink, jobTitle, jobCompany],
  );
  // Insert and update both return a row, so this is not expected to happen.
  if (!saved) throw new Error("The application was not stored.");
  return { id: saved.id, appliedOn };
}
