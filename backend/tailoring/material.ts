// What a run starts from: the job, and the person's résumé with all they have confirmed, removed and edited.
import type { Deliverable, ResumeDeliverable } from "../../core/contract/deliverable";
import type { KeptCard } from "../../core/evidence/cards";
import { factsOf, factsOfReading } from "../../core/evidence/gather";
import { bodyOfAdvert } from "../../core/jobs/advert/body";
import type { ScoredJob } from "../../core/jobs/match/posting";
import type { Reading } from "../../core/reading/reading";
import { isEdited } from "../../core/tailoring/edited-copy";
import type { Material } from "../../core/tailoring/material";
import { profileOf } from "../ats/read";
import { settledReading } from "../ats/readings";
import type { Owner } from "../ats/resume-in-work";
import { currentDocuments } from "../documents/current";
import { proofreadFor } from "../heavy/proofread-facts";
import { Refusal } from "../http/refusal";
import { cardsOfResume } from "../store/cards";
import type { DocumentJob } from "../store/documents";
import { type EvidenceRow, evidenceOf } from "../store/evidences";
import { jobsById } from "../store/job-feed";
import { originalLookOf } from "../store/originals";
import { findOwnJob } from "../store/own-jobs";
import { ownSkills } from "../store/own-skills";
import { findInWork, type ResumeRow } from "../store/resumes";
import { improvementsOf, latestRuns } from "../store/tailoring";
import { copyOf, type Tailorer } from "./copies";

/**
 * Thrown by callers that get nothing from resumeToTailor. It builds a new Refusal at each call, so
 * the stack belongs to the request that failed.
 */
export const noResume = () => new Refusal(422, "Check or import your resume first. Tailoring starts from it.");

/**
 * A résumé in work with no text counts as none, so callers need to test only for undefined.
 */
export async function resumeToTailor({ services, ownerKey }: Owner): Promise<ResumeRow | undefined> {
  const resume = await findInWork(services.database, ownerKey);
  return resume?.text ? resume : undefined;
}

/** A posting has made its demands long before this. */
export const LONGEST_POSTING = 20_000;

/**
 * The two fields picked from the stored document's job travel with the scored job, so a run can
 * keep them too.
 */
type Job = ScoredJob & Pick<DocumentJob, "jobIntel" | "logoUrl">;

/** As it stands now, in the feed or as its owner has set it right. */
export async function standingJob(
  { services: { database }, ownerKey }: Owner,
  jobId: string,
): Promise<Job | undefined> {
  // The owner's own jobs are asked first, by owner key, and the feed only when none has this id.
  // Only an own job goes through bodyOfAdvert here.
  const own = await findOwnJob(database, ownerKey, jobId);
  const [found] = own
    ? [{ ...own.job, description: bodyOfAdvert(own.description) }]
    : await jobsById(database, [jobId]);
  if (!found) return undefined;
  const { id, title, company, location, country, remote, seniority, skills, jobIntel, logoUrl } = found;
  // The cut falls at a fixed count of characters, even within a word: of 25,000 the last 5,000 are
  // dropped. It bounds what later steps have to read.
  const desc = found.description.slice(0, LONGEST_POSTING);
  return { id, title, company, location, country, remote, seniority, skills, desc, jobIntel, logoUrl };
}

/** One that is gone lives on in its run. */
export async function jobOf(owner: Owner, resumeId: string, jobId: string): Promise<Job> {
  // The standing posting wins over the run's, so what was set right since the run is used. Only a
  // job with neither is refused.
  const standing = await standingJob(owner, jobId);
  if (standing) return standing;
  const [run] = await latestRuns(owner.services.database, owner.ownerKey, resumeId, jobId);
  if (!run) throw new Refusal(404, "This job is not there any more.");
  return run.job;
}

interface Sources {
  reading: Reading;
  resume: ResumeRow;
  evidence: EvidenceRow;
  /** A résumé was written from the confirmed cards. */
  isWritten: boolean;
}

/** Until a résumé has been written from the confirmed cards, its own lines are the person's word unless removed. */
async function factsFor(
  { services: { database } }: Tailorer,
  { reading, resume, evidence: { target, answers }, isWritten }: Sources,
) {
  // With no cards at all the facts come straight from the reading. As soon as one card exists, the
  // cards are handed over with it.
  const kept = await cardsOfResume(database, resume.id);
  if (!kept.length) return factsOfReading(reading, { target, answers });
  const cards = kept.map(
    (card): KeptCard => (isWritten || card.source !== "Resume" ? card : { ...card, confidence: "confirmed" }),
  );
  return factsOf({ reading, cards, answers, target });
}

/**
 * The type guard lets the filter below narrow the list, so that ranking and design can read its
 * documents as résumés.
 */
const isOwnResume = (document: Deliverable): document is Deliverable<"ats_resume" | "recruiter_resume"> =>
  document.kind === "ats_resume" || document.kind === "recruiter_resume";

export async function materialOf(context: Tailorer, resume: ResumeRow, jobId: string) {
  const { services, ownerKey, language } = context;
  const { database } = services;
  // This comes first, so a job that can be found nowhere is refused before any reading or
  // proofreading is done.
  const job = await jobOf(context, resume.id, jobId);
  const written = (await currentDocuments(context, resume.id, ["ats_resume", "recruiter_resume"])).filter(isOwnResume);
  const reading = await settledReading(context, resume);
  const evidence = await evidenceOf(database, resume.id);
  // Whether anything was written decides if unconfirmed résumé cards are raised to confirmed, so
  // the documents have to be loaded before the facts.
  const typed = await factsFor(context, { reading, resume, evidence, isWritten: written.length > 0 });
  const facts = await proofreadFor(context, typed);
  // Without an earlier run both this and the copy below stay undefined, and no copy is looked up.
  const [run] = await latestRuns(database, ownerKey, resume.id, jobId);
  const latest = run && (await copyOf(context, run.id));

  // Language weighs more than kind. In the language of the facts a recruiter résumé scores 3 and
  // an ATS one 2; in another language they score 1 and 0.
  const rank = (one: ResumeDeliverable) =>
    2 * Number(one.language === facts.language) + Number(one.kind === "recruiter_resume");
  // Sorts a copy, highest rank first. Equal ranks keep the order in which the documents came.
  const ranked = written.toSorted((one, other) => rank(other) - rank(one));
  // The look is taken from the best recruiter résumé, even where an ATS one ranks above it.
  const designed = ranked.find(({ kind }) => kind === "recruiter_resume")?.content.doc;
  // Edits in the latest copy for this job go before edits in a general résumé. If neither was
  // edited, this stays undefined.
  const edited =
    latest && (latest.run.has_own_edits || isEdited(latest.document)) ? latest.document : ranked.find(isEdited);
  const upload = await originalLookOf(database, ownerKey, resume.id);
  // A photo in the designed résumé goes before the one from the upload. The template comes from
  // the former alone, the original design from the latter alone.
  const material: Material = {
    job,
    facts,
    original: {
      text: resume.text,
      profile: await profileOf(context.sender, reading, { today: services.now() }),
    },
    ownSkills: (await ownSkills(database, ownerKey)).map(({ skill_label }) => skill_label),
    edited,
    look: { template: designed?.template, original: upload?.design, photo: designed?.identity.photo ?? upload?.photo },
    improvements: await improvementsOf(database, resume.id, jobId),
    answers: evidence.answers,
    reader: language,
    today: services.now(),
  };
  // An edited résumé is the base even if an unedited one ranks higher. With nothing written yet
  // there is no base.
  const base = ranked.find(isEdited) ?? ranked[0];
  return { material, job, latest, base, sourceId: upload?.sourceId };
}
