import { useEffect, useState } from "react";
import type { JobApplication, JobRecord } from "../../../core/contract/jobs";
import { cvApi } from "../../access/cv-api";

export const trackApplication = ({ id, url, title, company }: JobRecord, sentCv: boolean) =>
  cvApi("track_application", {
    jobId: id,
    providerLink: url,
    jobTitle: title,
    jobCompany: company,
    sentResumeCv: sentCv,
    applicationStatus: sentCv ? "applied" : "not_applied",
  });

/** What the person noted about applying for a job. */
export function useApplication(job: JobRecord) {
  const { id, url } = job;
  const [application, setApplication] = useState<JobApplication | null>(null);
  useEffect(() => {
    cvApi("get_application", { jobId: id }).then(
      // An answer given while this was on its way is the newer one.
      (reply) => setApplication((answered) => answered ?? reply.application ?? null),
      // The drawer works without the note.
      () => {},
    );
  }, [id]);

  const recordApply = async (sentCv: boolean) => {
    const reply = await trackApplication(job, sentCv);
    setApplication({
      id: reply.id,
      application_status: reply.status,
      applied_on: reply.appliedOn,
      user_confirmation_sent_resume_cv: sentCv,
      provider_apply_link: url,
    });
  };
  return { application, recordApply };
}
