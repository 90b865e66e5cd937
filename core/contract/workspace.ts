import type { LanguageCode } from "../text/language";
import type { LinePurpose } from "./answer-line";
import type { AtsCheck, AtsHistoryEntry } from "./ats";
import type { DeliverableSummary } from "./deliverable";
import type { Contradiction, Severity } from "./findings";
import type { ConfirmedLinkedInProfile, LinkedInUpdatePack } from "./linkedin";

/**
 * Nothing was processed: the warnings name what looks confidential. When the person goes on, the same request comes
 * again under the same run with `acknowledgeSensitive`.
 */
export interface NeedsAcknowledgement {
  needsAcknowledgement: true;
  warnings: string[];
}

/** Everything that is kept for the evidence in work. At a first visit there are only the empty lists. */
export interface CareerWorkspace {
  workspace?: Workspace;
  /** Those that were not removed. */
  cards: EvidenceCard[];
  /** Newest first. */
  deliverables: DeliverableSummary[];
  evidence?: { id: string };
}

/** A document in the list of an account. `resume` is the file of the résumé that it was written for, "" without one. */
export interface KeptDocument extends Pick<DeliverableSummary, "id" | "kind" | "title" | "created_at"> {
  resume: string;
}

export interface Workspace {
  target: CareerTarget;
  source_text: string;
  /** The language of that text, where no language model is there to translate or word it. */
  stays_in_language?: LanguageCode;
  diagnosis?: Diagnosis;
  positioning_brief?: PositioningBrief;
  ats_check?: AtsCheck;
  ats_history?: AtsHistoryEntry[];
  linkedin_text?: string;
  /** The owner's: it stays across their résumés. */
  linkedin_profile?: ConfirmedLinkedInProfile;
  linkedin_audit?: LinkedInUpdatePack;
}

// biome-ignore format: a list to read
export const TARGET_KEYS = [
  "roles", "seniority", "industry", "targetCountry", "language", "outputFormat",
  "employmentType", "workModel", "residence", "preferredLocation", "timezoneOverlap", "workAuthorization",
  "sponsorship", "setupOpenness", "voice", "thaiFormality", "languages", "resumeWorkFootnote", "resumeWorkFootnoteText",
] as const;

/** How a language model may be asked to sound. The first is how it is asked to write anyway. */
export const VOICES = [
  "concise and factual",
  "direct and technical",
  "calm and senior",
  "practical and hands-on",
  "warm and collaborative",
  "formal German",
  "conversational English",
  "simple Thai",
] as const;

/** What the person aims for, in their own words. `clarifications` is their saved answers as one text. */
export type CareerTarget = Partial<Record<(typeof TARGET_KEYS)[number] | "clarifications", string>>;

export interface PriorityIssue {
  severity: Severity;
  title: string;
  detail: string;
  fix: string;
  /** "ats_check" was measured by the check. */
  source: "ats_check" | "material";
  /**
   * Who can mend it in the documents that we write: we do so by ourselves, or it takes what the person knows. Without
   * either it can only be mended in the person's own file.
   */
  mendedBy?: "writer" | "answer";
  /** The question of `missingEvidence` that asks for it. */
  question?: string;
}

export interface Diagnosis {
  createdAt: string;
  /** The same for the same material. */
  fingerprint: string;
  /** That it is told in; older ones do not say. */
  language?: LanguageCode;
  ats?: { score: number; sourceLabel?: string };
  executive: { strongestAssets: string[]; biggestRisks: string[]; nextActions: string[] };
  /** The most important first. */
  priorityIssues: PriorityIssue[];
  contradictions: Contradiction[];
  /** Questions to the person, the most important first. */
  missingEvidence: string[];
  /** Those of them whose answer becomes a line of a résumé. */
  askedForLines?: Record<string, LinePurpose>;
  linkedinGaps: string[];
  profile: { roles: { title: string; employer: string; dates: string; uncertain?: string }[] };
}

/** "inferred" is our own reading, which no document uses. */
export type Confidence = "confirmed" | "needs_confirmation" | "inferred";

export type CardSource = "Resume" | "LinkedIn" | "Notes" | "User answer";

/** What a card says. A text that is not known is "". */
export interface CardFields {
  claim: string;
  context: string;
  /** What the person personally owned. */
  role: string;
  actions: string[];
  technology: string[];
  constraints: string;
  scale: string;
  result: string;
  metric: string;
}

interface CardAnswer {
  q: string;
  a: string;
  skipped: boolean;
  at: string;
}

/**
 * A licence or certificate; something the person can do; what they say they are like; and "plain": how long, what they
 * look for, whatever is complete as it stands.
 */
export type CardKind = "credential" | "skill" | "trait" | "plain";

/** One statement about the person's work, which becomes a fact when they confirm it. */
export interface EvidenceCard extends CardFields {
  id: string;
  confidence: Confidence;
  source: CardSource;
  source_excerpt: string;
  /** What it is when it tells of no work done. */
  kind?: CardKind;
  /** The role or project that it stands under: the same duty may have a card under each of two employers. */
  entry?: string;
  /** The title of that role. */
  job?: string;
  approved_for_public_use: boolean;
  approved_languages: LanguageCode[];
  answers: CardAnswer[];
  /** False once it is removed. */
  active: boolean;
}

export type FindingDecision = "auto" | "provided" | "ignored";

export type AnswerSource = "finding" | "guided" | "recheck";

export interface ClarificationAnswer {
  key: string;
  question: string;
  answer: string;
  decision?: FindingDecision;
  source: AnswerSource;
  updated_at: string;
}

/** Characters of one answer about the person's work. */
export const LONGEST_ANSWER = 4_000;

/** `grounded`: taken from the person's material, which `basis` names; otherwise a frame to fill in. */
export interface AnswerOption {
  text: string;
  grounded: boolean;
  basis: string;
}

/** Without a find `answer` is empty, and `missing` says what only the person knows. */
export interface SuggestedAnswer {
  answer: string;
  basis: "Your text" | "Evidence" | "LinkedIn" | "Resume";
  found: boolean;
  missing?: string;
}

export interface PositioningBrief {
  /** That it is told in; older ones do not say. */
  language?: LanguageCode;
  targetRole: string;
  targetSeniority: string;
  primaryValueProposition: string;
  leadershipOwnershipLevel: string;
  targetMarket: string;
  targetLanguage: string;
  locationExplanation: string;
  workAuthorizationExplanation: string;
  separateVariantsAdvice: string;
  mostCredibleStrengths: string[];
  relevantIndustries: string[];
  relevantTechnologies: string[];
  potentialConcerns: string[];
  claimsNeedingConfirmation: string[];
  bestEvidence: { cardId: string; why: string }[];
}
