import type { ResumeDoc } from "./resume";

export type DeliverableKind =
  | "ats_resume"
  | "recruiter_resume"
  | "tailored_resume"
  | "case_study"
  | "job_matches"
  | "interview_stories"
  | "linkedin_pack"
  | "work_model";

/** A document written from confirmed facts. */
export interface Deliverable {
  id: string;
  kind: DeliverableKind;
  title: string;
  /** The document as a page, when the backend wrote one. */
  html?: string;
  coverLetter?: { text?: string };
  quality?: Record<string, { status: string; note: string }>;
  content?: { doc?: ResumeDoc };
}
