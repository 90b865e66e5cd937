// The words for what the case's records say in codes. A page may be older than the backend that answers it, so a code
// without words is shown as it is: `labelIn`. Some codes are shown as they are in English; phrases.json has what they say
// in German and Thai.

import type { BorderQuestion, BorderStatus } from "../contract/border-questions";
import type {
  CaseStatus,
  EligibilityCheck,
  FitDecision,
  OpportunityPackage,
  RequirementReview,
  VacancyStatus,
} from "../contract/opportunity";

export type Tone = "good" | "warn" | "stop";

type Labels = Partial<Record<string, string>>;

export const labelIn = (table: Labels, code: string): string => table[code] ?? code;

export const ceCaseStatus = {
  NEW: "New",
  REVIEWING: "Review running",
  REVIEWED: "Reviewed",
  CLARIFICATION_REQUIRED: "Needs clarification",
  SKIPPED: "Skipped",
  PREPARING: "Preparing",
  PREPARED: "Package ready",
  APPROVAL_REQUIRED: "Waiting for approval",
  APPROVED: "Approved",
  ACTIVATING: "Sending",
  ACTIVATED: "Sent",
  FOLLOW_UP: "Following up",
  REPLIED: "Reply received",
  INTERVIEW: "Interview",
  REJECTED: "Declined",
  CLOSED: "Closed",
  CANCELLED: "Cancelled",
  FAILED: "Failed",
  UNKNOWN: "Unknown",
} satisfies Record<CaseStatus, string>;

export const cePackageStatus = {
  REVIEW_REQUIRED: "Waiting for approval",
  APPROVED: "Approved",
  DECLINED: "Not accepted",
} satisfies Record<OpportunityPackage["status"], string>;

export interface Decision {
  label: string;
  tone: Tone;
}

export const ceCaseDecision: Partial<Record<string, Decision>> = {
  PREPARE: { label: "Go ahead and prepare", tone: "good" },
  CLARIFY: { label: "Clarify first", tone: "warn" },
  SKIP: { label: "Consider skipping", tone: "stop" },
  MANUAL_REVIEW: { label: "Check it yourself", tone: "warn" },
} satisfies Record<FitDecision, Decision>;

/** What a fit review finds, of what the posting rules out and of what it asks for. */
export const ceFitFindings = {
  MET: "Met",
  NOT_MET: "Not met",
  UNKNOWN: "Unknown",
  SUPPORTED: "Supported",
  PARTIAL: "Partly supported",
  MISSING: "Missing",
} satisfies Record<EligibilityCheck["status"] | RequirementReview["support"], string>;

export const ceCaseVacancy = {
  OPEN_OBSERVED: "Posting is live",
  CLOSED_OBSERVED: "Posting taken down",
  SOURCE_UNAVAILABLE: "Source unavailable",
  UNKNOWN: "Not verifiable",
} satisfies Record<VacancyStatus, string>;

/** In the order in which they can be chosen, as are the tables below. */
export const CE_INTERVIEW_STAGE_LABELS = {
  RECRUITER_SCREEN: "Recruiter screen",
  HIRING_MANAGER: "Hiring manager",
  TECHNICAL: "Technical interview",
  PANEL: "Panel interview",
  FINAL: "Final interview",
  OTHER: "Other stage",
};

export const ceCrossBorderFields = {
  employer_geography: "Employer geography and accepted work locations",
  work_authorization_and_sponsorship: "Work authorization and sponsorship statements",
  engagement_route: "Direct employment, contractor, or EOR route",
  timezone_overlap: "Time-zone overlap stated by the employer",
  onsite_and_travel: "Office, relocation, and travel requirements",
  unresolved_employment_question: "Unresolved employment or legal questions",
} satisfies Record<BorderQuestion, string>;

export const ceCrossBorderStatuses = {
  UNKNOWN: "Unknown",
  SUPPORTED: "Supported by the source",
  CONTRADICTED: "Contradicted by the source",
  REQUIRES_CLARIFICATION: "Needs clarification with the employer",
  REQUIRES_SPECIALIST: "Needs a qualified specialist",
} satisfies Record<BorderStatus, string>;

export const ceProofLabels = {
  CANDIDATE_STATED: "Candidate stated",
  CANDIDATE_APPROVED: "Candidate approved",
  SOURCE_SUPPORTED: "Traced to the candidate's own document",
};

export const ceProofFields = [
  { field: "role", name: "Role", choice: "Include role" },
  { field: "context", name: "Context", choice: "Include context" },
  { field: "result", name: "Result", choice: "Include result" },
  { field: "metric", name: "Metric", choice: "Include metric" },
] as const;

export const ceWindowSources = {
  EMAIL: "In an email",
  CALL: "On a call",
  POSTING: "In the job posting",
  OTHER: "Somewhere else",
};
