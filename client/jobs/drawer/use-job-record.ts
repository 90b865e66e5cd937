/*
 * Loads a job's whole text and its noted application side by side when the component mounts, and
 * lets the caller record a new answer. The two requests fail independently, and neither failure
 * reaches the screen as an error.
 */
import { useEffect, useState } from "react";
import type {
  ApplicationStatus,
  GetApplicationReply,
  JobApplication,
  JobRecord,
  TrackApplicationReply,
} from "../../../core/contract/jobs";
import { ZMAuth } from "../../access/auth";
import { cvApi } from "../../access/cv-api";
import { fetchJobDetail } from "../data";

/**
 * Postings that people captured themselves come from their own account's store, the others from
 * the job feed's detail.
 */
async function wholeDescription({ id, sourceType }: JobRecord): Promise<string> {
  if (sourceType === "USER_CAPTURED_JD") return (await ZMAuth.ownJd(id)).job.description;
  return (await fetchJobDetail(id)).description;
}

/** The job's whole text and what the person noted about applying. */
export function useJobRecord(job: JobRecord) {
  const [description, setDescription] = useState({ text: job.desc, loading: true });
  const [application, setApplication] = useState<JobApplication | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: read once; the drawer of another job is another one
  useEffect(() => {
    // A failure becomes an empty text, which falls back to the feed's beginning, so loading ends
    // either way.
    wholeDescription(job)
      .catch(() => "")
      .then((text) => setDescription({ text: text || job.desc, loading: false }));
    cvApi<GetApplicationReply>("get_application", { jobId: job.id })
      .then((reply) => setApplication(reply.application ?? null))
      .catch(() => {});
  }, []);

  const recordApply = async (sentResumeCv: boolean) => {
    const applicationStatus: ApplicationStatus = sentResumeCv ? "applied" : "not_applied";
    const providerLink = job.url ?? "";
    // A rejection passes to the caller before any state is set, leaving the earlier note in place.
    const reply = await cvApi<TrackApplicationReply>("track_application", {
      jobId: job.id,
      providerLink,
      jobTitle: job.title,
      jobCompany: job.company,
      sentResumeCv,
      applicationStatus,
    });
    // Built from the reply and the answer, which spares a second request.
    setApplication({
      id: reply.id,
      application_status: reply.status,
      applied_on: reply.appliedOn,
      user_confirmation_sent_resume_cv: sentResumeCv,
      provider_apply_link: providerLink,
    });
  };
  return { description, application, recordApply };
}
