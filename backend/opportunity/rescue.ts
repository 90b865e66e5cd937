/*
 * Helps a person judge an application that was sent: it lists what is known, starts a rescue and
 * evaluates it again later. Both starting and evaluating look at the job board first, then check
 * within once that the application is still marked as sent, and only then spend the rate limit and
 * store a result. evaluationOf gathers vacancy, case, replies and other listings, and rescueOf
 * draws the conclusion from them.
 */
import { rescueOf } from "../../core/opportunity/rescue";
import { wasSent } from "../../core/opportunity/status";
import { action } from "../actions/action";
import { isAnswered, once } from "../actions/once";
import type { Owner } from "../ats/resume-in-work";
import { rateLimit } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import { jobRecordOf } from "../jobs/job-record";
import { findDocument } from "../store/documents";
import { applicationFor } from "../store/job-applications";
import { jobsById } from "../store/job-feed";
import { listCases } from "../store/opportunities";
import { repliesOfCase } from "../store/opportunity-replies";
import { findOwnJob } from "../store/own-jobs";
import {
  addRescue,
  type Evaluation,
  findRescue,
  type RescueSubject,
  rescuesOf,
  saveEvaluation,
} from "../store/rescues";
import type { Sighting } from "../store/vacancy-checks";
import { lookAtBoard } from "./board";
import { otherListings } from "./listings";

const notThatApplication = () =>
  new Refusal(
    409,
    "That application or resume changed, is not marked as sent, or does not belong to this job. Reload and try again.",
  );

/**
 * The person's own jobs come before the feed. A listed job without a posting date gets the present
 * time instead, and a job found in neither place gives undefined, which callers have to handle.
 */
async function jobNamed({ services, ownerKey }: Owner, jobId: string) {
  const own = await findOwnJob(services.database, ownerKey, jobId);
  if (own) return own.job;
  const [listed] = await jobsById(services.database, [jobId]);
  return listed && jobRecordOf({ ...listed, postedAt: listed.postedAt ?? services.now() }, services);
}

/**
 * An application in any other state counts as none, so comparing its id with a known one fails as
 * well.
 */
async function sentApplication({ services: { database }, ownerKey }: Owner, jobId: string) {
  const application = await applicationFor(database, ownerKey, jobId);
  return application?.application_status === "applied" ? application : undefined;
}

/** Whoever applies again has newer cases, which say nothing of the application that is out. */
const sentCase = async ({ services, ownerKey }: Owner, jobId: string) =>
  (await listCases(services.database, ownerKey)).find(({ job_id, status }) => job_id === jobId && wasSent(status));

async function evaluationOf(
  owner: Owner,
  { job_id, document_id, intake }: RescueSubject,
  { status }: Sighting,
): Promise<Evaluation> {
  const { services, ownerKey } = owner;
  const { database, now } = services;
  const job = await jobNamed(owner, job_id);
  // Without a job there is no company to search by, so the evaluation goes on with no
  // alternatives.
  const others = job ? await otherListings(database, { id: job_id, company: job.company }, now()) : [];
  // A case that was sent for this job wins. Failing that, the first case that rests on the same
  // document is taken, whatever its status. With neither, the result is drawn without a case
  // status and without replies.
  const linked =
    (await sentCase(owner, job_id)) ??
    (await listCases(database, ownerKey)).find(({ artifact_id }) => artifact_id === document_id);
  const replies = linked ? await repliesOfCase(database, linked.id) : [];
  // The rules get all their facts from here, including the date. A reply counts as confirmed only
  // where its class was corrected.
  const result = rescueOf({
    intake,
    vacancy: status,
    caseStatus: linked?.status,
    today: now(),
    replies: replies.map(({ classification, is_corrected }) => ({ classification, isConfirmed: is_corrected })),
    alternatives: others.map(({ id, title, url }) => ({ jobId: id, title, ...(url && { url }) })),
  });
  return { created_at: now().toISOString(), vacancy: { status }, result };
}

export const rescueActions = [
  action("ce_rescue_list", async ({ jobId }, context) => {
    const job = await jobNamed(context, jobId);
    // The answer lists one application at most, and none once it is no longer marked as applied.
    const sent = await sentApplication(context, jobId);
    return {
      isDeclined: (await sentCase(context, jobId))?.status === "REJECTED",
      ...(job && { job }),
      applications: sent ? [{ id: sent.id, ...(sent.applied_on && { applied_on: sent.applied_on }) }] : [],
      rescues: await rescuesOf(context.services.database, context.ownerKey, jobId),
    };
  }),

  action("ce_rescue_start", async (fields, context) => {
    const { services, ownerKey } = context;
    const { database, now } = services;
    if (await isAnswered(context, fields)) return;
    // What remains after taking out the named fields is the intake, which is stored with the
    // rescue and used again by each later evaluation. A new field of the request ends up in it
    // unless it is named here.
    const { requestId, applicationId, artifactId, submittedVersionConfirmed, receiptNotAssumed, ...intake } = fields;
    const document = await findDocument(database, ownerKey, artifactId);
    // The job is taken from the tailored résumé and not from the request. A document that is
    // missing or of another kind leaves it undefined, which is refused inside once.
    const jobId = document?.kind === "tailored_resume" ? document.content.jobId : undefined;
    const seen = await lookAtBoard(context, jobId ?? "", "");
    await once(context, fields, async () => {
      // The application is looked up by the document's job, so a résumé made for another job leads
      // to another application or to none, and the ids differ.
      if (!jobId || (await sentApplication(context, jobId))?.id !== applicationId) throw notThatApplication();
      // Counted after the check above, so a request that is refused there does not use up the
      // allowance.
      await rateLimit(services, "rescueChecks", ownerKey);
      const subject = { application_id: applicationId, document_id: artifactId, job_id: jobId, intake };
      await addRescue(database, ownerKey, subject, await evaluationOf(context, subject, seen), now());
      return {};
    });
  }),

  action("ce_rescue_evaluate", async (fields, context) => {
    const { services, ownerKey } = context;
    const { rescueId } = fields;
    if (await isAnswered(context, fields)) return;
    // This first reading only tells which job to look up on the board. The rescue is read again
    // inside once, and that second reading is the one that gets checked and evaluated.
    const known = await findRescue(services.database, ownerKey, rescueId);
    const seen = await lookAtBoard(context, known?.job_id ?? "", "");
    await once(context, fields, async () => {
      const subject = await findRescue(services.database, ownerKey, rescueId);
      if (!subject) throw new Refusal(404, "Rescue not found.");
      // The ids are compared because the job alone is not enough: if another application for it is
      // now the one marked as sent, this rescue no longer speaks of it.
      if ((await sentApplication(context, subject.job_id))?.id !== subject.application_id)
        throw new Refusal(409, "This application is no longer marked as sent. Nothing was checked.");
      await rateLimit(services, "rescueChecks", ownerKey);
      // The new evaluation uses the stored intake together with the vacancy status just seen, so
      // the person need not answer the questions again.
      await saveEvaluation(services.database, rescueId, await evaluationOf(context, subject, seen));
      return {};
    });
  }),
];
