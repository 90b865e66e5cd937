import type { LanguageCode } from "../text/language";
import type { Deliverable, ResumeKind } from "./deliverable";
import type { TemplateSpec } from "./design";
import type { FindingDecision } from "./workspace";

/** One open question of the evidence, as Odalie asks it. Brief, call, answers and report hold the same list. */
export interface AgendaItem {
  key: string;
  question: string;
  title?: string;
  /** Why it matters. */
  why?: string;
  done: boolean;
  decision?: FindingDecision;
  /** The person's words. */
  answer?: string;
  /** What answering is worth on the check. */
  points?: number;
}

export interface SavedVoiceAnswer {
  key: string;
  question: string;
  answer: string;
  decision: FindingDecision;
}

/** The day's minutes; the last two are left out where there is no limit. */
export interface VoiceAllowance {
  minutesPerDay: number;
  minutesUsedToday?: number;
  secondsRemainingToday?: number;
}

/** What the screens know of Odalie before a call. `enabled: false` hides her everywhere. */
export interface VoiceBrief extends VoiceAllowance {
  enabled: boolean;
  /** Odalie hears by a speech server; else the browser's own recognition has to do. */
  hears: boolean;
  agenda: AgendaItem[];
  agentName: string;
  counts: { open: number };
  savedAnswers: SavedVoiceAnswer[];
}

/** The evidence call saves answers; the preparation of an interview saves nothing. */
export type CallMode = "evidence" | "interview_prep";

export interface CallStarted {
  mode: CallMode;
  callId: string;
  /** "" when the agent waits for the person. */
  greeting: string;
  agenda: AgendaItem[];
  agentName: string;
  /** Administrators only. */
  adminTestInputEnabled: boolean;
  transport: { sdp: string };
}

export interface CallTurn {
  who: "person" | "agent" | "test";
  /** Typed by an administrator, not heard. */
  synthetic?: true;
  text: string;
  at: number;
}

export interface Booking {
  id: string;
  starts_at: string;
  ends_at: string;
  /** An IANA name. */
  time_zone: string;
  /** With the invitation only for the person's own screens; what goes to the model has none. */
  meeting_url?: string;
}

/** What the agent's card shows: the same agenda in numbers, and the next meeting. */
export interface VoiceSchedule extends VoiceAllowance {
  enabled: boolean;
  agentName: string;
  open: number;
  done: number;
  points?: number;
  savedAnswers: SavedVoiceAnswer[];
  mode: "off" | "embed" | "api";
  /** Of the outside booking page. */
  calLink?: string;
  meetingMinutes: number;
  booking: Booking | null;
}

/** A résumé version that Odalie can open. */
export interface ResumeVersion {
  id: string;
  kind: ResumeKind;
  language: LanguageCode;
  title: string;
  created_at: string;
  /** A newer one of its kind and language exists. */
  historical: boolean;
}

/** The temporary copy that Odalie edits. Nothing of it is kept before the person approves. */
export type ResumeDraft = Deliverable<"ats_resume" | "recruiter_resume"> & {
  template?: TemplateSpec | null;
  resume_id?: string | null;
  /** Of a preview: a current résumé of this kind and language would become a historical one. */
  replacesExisting?: boolean;
  previousDocumentTitle?: string;
};

/** What is asked of a section when the person wishes nothing in particular. */
export const REWRITE_SECTION = "Rewrite this section clearly and professionally using confirmed evidence only.";

/** A move on the picture of the screen, in its dots; scroll amounts are the page's own pixels. */
export interface ComputerAction {
  type: "click" | "double_click" | "move" | "drag" | "scroll" | "keypress" | "type" | "wait" | "screenshot";
  x?: number;
  y?: number;
  scroll_x?: number;
  scroll_y?: number;
  keys?: string[];
  key?: string;
  text?: string;
  path?: { x: number; y: number }[];
}
