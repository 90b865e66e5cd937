// What a case saves when it is made.
import { hash } from "node:crypto";
import type { Owner } from "../ats/resume-in-work";
import { jobRecordOf } from "../jobs/job-record";
import { cardsOfResume } from "../store/cards";
import { resumeOfDocument } from "../store/documents";
import { jobsById } from "../store/job-feed";
import type { CaseEntry } from "../store/opportunities";
import { findOwnJob } from "../store/own-jobs";
import { runOfDocument } from "../store/tailoring";
import { copyOf } from "../tailoring/copies";

/**
 * Follows the document back to the tailoring run that made it, and takes the job from that run. A
 * later change to the feed's description therefore does not reach the entry.
 */
export async function entryFrom({ services, ownerKey }: Owner, documentId: string): Promise<CaseEntry> {
  const { database } = services;
  const runId = await runOfDocument(database, ownerKey, documentId);
  const { run, document } = await copyOf({ services, ownerKey }, runId ?? "");
  const { id, title, company, location, desc } = run.job;
  // The document names the evidence it used by id. The cards come from the résumé as it is now, so
  // a card deleted since is left out.
  const captured = new Set(document.evidence_ids);
  const cards = await cardsOfResume(database, await resumeOfDocument(database, ownerKey, documentId));
  const saved = {
    // The posting as the résumé was tailored to it.
    job: { location, description: desc, ...(await linksOf({ services, ownerKey }, id)) },
    resume: { title: document.title, content: { doc: document.content.doc } },
    cards: cards.filter((card) => captured.has(card.id)),
  };
  // The hash covers the document's id and all that is saved. With the same content it comes out
  // the same, and one card fewer changes it.
  return {
    ...saved,
    artifact_id: documentId,
    generated_cv_id: run.id,
    job_id: id,
    role_title: title,
    company_name: company,
    entry_hash: hash("sha256", JSON.stringify([documentId, saved])),
  };
}

/**
 * The owner's own jobs come first, and the feed is asked only if none matches. If neither knows
 * the job the result is undefined, and spreading that adds no links.
 */
async function linksOf({ services, ownerKey }: Owner, jobId: string) {
  const own = await findOwnJob(services.database, ownerKey, jobId);
  const [listed] = own ? [] : await jobsById(services.database, [jobId]);
  const job = own?.job ?? (listed && jobRecordOf({ ...listed, postedAt: listed.postedAt ?? services.now() }, services));
  return job && { url: job.url, logoUrl: job.logoUrl, jobIntel: job.jobIntel };
}
