import type { AtsSource } from "../../../core/contract/ats";

/** What was checked, as the person reads it. */
export const ATS_SOURCE_NAME: Readonly<Record<AtsSource, string>> = {
  upload: "Uploaded file",
  original: "Your original resume",
  ats_resume: "The ATS resume we wrote",
  recruiter_resume: "The recruiter resume we wrote",
  text: "Your original resume, as text",
};
