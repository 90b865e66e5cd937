import type { PracticeStory } from "./interview";
import type { JobIntelRecord } from "./jobs";
import type { ResumeDoc } from "./resume";

// biome-ignore format: a list to read
export type CaseStatus =
  | "NEW" | "REVIEWING" | "REVIEWED" | "CLARIFICATION_REQUIRED" | "SKIPPED"
  | "PREPARING" | "PREPARED" | "APPROVAL_REQUIRED" | "APPROVED" | "ACTIVATING"
  | "ACTIVATED" | "FOLLOW_UP" | "REPLIED" | "INTERVIEW"
  | "REJECTED" | "CLOSED" | "CANCELLED" | "FAILED" | "UNKNOWN";

/** What the person can show for a claim, as it was when the case was made. */
export interface CapturedEvidence {
  id: string;
  claim: string;
  /** The words of their own document. */
  source_excerpt?: string;
}

/** One application: a tailored résumé and its job, both kept as they were when the case was made. */
export interface OpportunityCase {
  id: string;
  /** The tailored résumé. */
  artifact_id: string;
  job_id: string;
  /** The tailoring run that wrote it. */
  generated_cv_id: string;
  status: CaseStatus;
  role_title: string;
  company_name: string;
  created_at: string;
  /** A digest of everything that was saved. */
  entry_hash: string;
  job_snapshot: {
    url?: string;
    logoUrl?: string;
    location: string;
    description: string;
    jobIntel?: JobIntelRecord;
  };
  artifact_snapshot: { title: string; content: { doc: ResumeDoc } };
  evidence_snapshot: { evidence: CapturedEvidence[] };
}

export type CaseSummary = Pick<
  OpportunityCase,
  "id" | "artifact_id" | "job_id" | "status" | "role_title" | "company_name" | "created_at"
>;

/** One line of the case's record. */
export interface CaseEvent {
  event_type: string;
  created_at: string;
}

export type VacancyStatus = "OPEN_OBSERVED" | "CLOSED_OBSERVED" | "SOURCE_UNAVAILABLE" | "UNKNOWN";

/** What one look at the employer's board found. */
export interface VacancyObservation {
  id: string;
  observation: {
    status: VacancyStatus;
    checkedAt: string;
    reason: string;
    sourceUrl?: string;
    /** The posting differs from the case's saved copy. */
    changed?: boolean;
    /** The posting as it now stands, where it differs. */
    description?: string;
  };
}

export interface VacancyTimelineEntry {
  id: string;
  status: VacancyStatus;
  checkedAt?: string;
  recordedAt: string;
  reason: string;
  /** Of the posting that was found. */
  contentHash?: string;
  sourceUrl?: string;
  /** Absent when there is nothing to compare with. */
  changedSincePrevious?: boolean;
  /** Open again after it had been taken down. */
  publishedAgain?: boolean;
}

export interface VacancyDossier {
  sourceBasis?: "SUPPORTED_EMPLOYER_BOARD";
  provider?: string;
  firstPublishedAt?: string;
  lastPublishedAt?: string;
  lastCheckedAt?: string;
  /** Newest first; the older ones are asked for. */
  timeline: VacancyTimelineEntry[];
  historyTruncated: boolean;
  /** How the latest review stands to what is known now. */
  reviewContext?: {
    /** The check behind it is at most a day old. */
    sourceFresh?: boolean;
    /** It was made by earlier rules. */
    olderPolicy?: boolean;
    newerObservation?: boolean;
  };
}

/** The same employer and title elsewhere in the feed. */
export interface RelatedListing {
  jobId: string;
  source: string;
  location?: string;
  postedAt?: string;
  url?: string;
}

export type FitDecision = "PREPARE" | "CLARIFY" | "SKIP" | "MANUAL_REVIEW";

/** A condition that decides whether an application makes sense at all. */
export interface EligibilityCheck {
  field: string;
  status: "MET" | "UNKNOWN" | "NOT_MET";
  reason: string;
  employerQuote?: string;
  candidateQuote?: string;
}

export interface RequirementReview {
  id: string;
  /** The posting's own words. */
  requirementQuote: string;
  /** UNKNOWN: a résumé may tell it in words that we do not know again. */
  support: "SUPPORTED" | "PARTIAL" | "MISSING" | "UNKNOWN";
  priority: string;
  reason: string;
  evidence: { quote: string; label: string }[];
}

export interface FitResult {
  decision: FitDecision;
  /** The résumé says something that the evidence does not; it may go into no package before that is settled. */
  documentNeedsReview?: boolean;
  eligibility: { checks: EligibilityCheck[] };
  requirements: RequirementReview[];
  unknowns: string[];
  warnings: string[];
}

export type FitReview = { id: string; observation_id?: string } & (
  | { status: "RUNNING" | "FAILED" }
  | {
      status: "SUCCEEDED";
      result: FitResult;
      /** The person has read what speaks against it, and applies all the same. */
      isOverruled?: true;
    }
);

/** A case with all that has gathered around it. Lists are newest first. */
export interface OpportunityCaseDetail {
  opportunity: OpportunityCase;
  /** In the order in which they are shown. */
  events: CaseEvent[];
  observations: VacancyObservation[];
  vacancyDossier?: VacancyDossier;
  reviews: FitReview[];
  relatedListings: RelatedListing[];
  /** Once the employer has invited the person, or they have said so. */
  interview?: CaseInterview;
}

export interface CaseInterview {
  /** Its day has passed, or the case has ended. */
  isOver: boolean;
  /** As the invitation names it, "2027-01-14"; nothing when it names none or several. */
  day?: string;
  /** "10:30" */
  time?: string;
  /** The employer's own words. */
  invitation?: string;
  /** The practice texts of the person's own package, while there is something to prepare for. */
  stories: PracticeStory[];
}

/** How a case ended, in the words of its person. */
export const CASE_ENDS = ["HIRED", "DECLINED", "WITHDRAWN"] as const;
export type CaseEnd = (typeof CASE_ENDS)[number];

/** What would be sent to the employer, frozen so that the person approves exactly this. */
export interface OpportunityPackage {
  id: string;
  status: "REVIEW_REQUIRED" | "APPROVED" | "DECLINED";
  created_at: string;
  payload_hash: string;
  payload: {
    resume: { content: { doc: ResumeDoc } };
    /** "" where the application goes without one. */
    coverLetter: { content: string };
    hiringPath: { destination: string };
    outreach: string;
    evidence: CapturedEvidence[];
    unresolvedQuestions: string[];
  };
}
