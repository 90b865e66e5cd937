import type { LanguageCode } from "../text/language";

export const INTERVIEW_STAGES = ["RECRUITER_SCREEN", "HIRING_MANAGER", "TECHNICAL", "PANEL", "FINAL", "OTHER"] as const;
export type InterviewStage = (typeof INTERVIEW_STAGES)[number];

/** A card of an interview-story document. */
export interface StoryReference {
  deliverableId: string;
  cardId: string;
}

interface StoryOption extends StoryReference {
  likelyQuestion: string;
  language: LanguageCode;
}

/** What somebody approved to say in an interview. */
export interface InterviewClaim {
  id: string;
  claim: string;
  role?: string;
  result?: string;
}

/** A practice text: help for telling it, never a fact. */
export interface PracticeStory extends StoryOption {
  situation: string;
  action: string;
  result: string;
  followUps: string[];
}

/** All that a coach learns of an application. */
export interface InterviewBrief {
  schema: "zelmora.interview-context.v1";
  stage: InterviewStage;
  posting: { roleTitle: string; companyName: string; description: string };
  claims: InterviewClaim[];
  practiceStories: PracticeStory[];
  /** The application package that it was made for. */
  package: { id: string; payloadHash: string };
}

/** A brief as it was frozen; what it says is seen in an export only. */
export interface InterviewContext {
  id: string;
  interview_stage: InterviewStage;
  created_at: string;
  payload_hash: string;
  package_id: string;
  package_hash: string;
  /** While the person's Murmuro app may read it. */
  murmuroShare?: { last_picked_up_at?: string };
}

export interface InterviewReply {
  /** A context can be made now. */
  eligible: boolean;
  /** Why not, where there is more to say than what is always needed. */
  reason?: string;
  /** The newest one, when it is accepted. */
  package?: { id: string; payloadHash: string };
  evidenceOptions: InterviewClaim[];
  storyOptions: StoryOption[];
  /** Newest first. */
  contexts: InterviewContext[];
}

export interface ExportedContext {
  payload: InterviewBrief;
  payload_hash: string;
  created_at: string;
}
