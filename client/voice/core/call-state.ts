import type { TemplateSpec } from "../../../core/contract/design";
import type { AgendaItem, Booking, CallMode, CallTurn, ResumeDraft } from "../../../core/contract/voice";
import type { UnsavedAnswer } from "../../../core/contract/voice-channel";

export type CallPhase = "idle" | "connecting" | "live" | "ending" | "ended";

/** Odalie's e-mail to the person, which only the person sends. */
export interface EmailDraft {
  id: string;
  to: string;
  subject: string;
  body: string;
  createdAt: number;
  sent: boolean;
  sending: boolean;
  error: string;
}

/** A change of a meeting that waits for the person. */
export interface MeetingAction {
  id: string;
  action: "book" | "reschedule" | "cancel";
  /** The one to move or cancel. */
  booking: Booking | null;
  start: string;
  timeZone: string;
  /** Of a booking; sent with it, so that a second press books nothing more. */
  requestId: string;
  busy: boolean;
}

/** What Odalie saw or did on the page, with its picture. */
export interface BrowserStep {
  label: string;
  message: string;
  image: string;
}

/** A control or a scroll area that she may name, as she is told of it. */
type BrowserSnapshot = { snapshotId: string } & Record<string, unknown>;

/** By their press: she has said no goodbye. */
export const ENDED_BY_HAND = "you ended it";

/** Everything that the screens show of a call. Replaced on every change, never changed in place. */
export interface CallState {
  phase: CallPhase;
  mode: CallMode;
  agenda: AgendaItem[];
  seconds: number;
  /** Answers of this call that have not been taken out again. */
  saved: number;
  muted: boolean;
  /** Neither a speech server nor the browser hears the person. */
  mustType: boolean;
  error: string;
  /** Why the résumés should be written again after the call. */
  rewrite: string | null;
  /** The person has read what the ended call was good for. */
  isSeen: boolean;
  agentName: string;
  adminTestInputEnabled: boolean;
  endedBy: string;
  resumeDraft: ResumeDraft | null;
  resumeOriginal: ResumeDraft | null;
  resumeTemplates: Pick<TemplateSpec, "id" | "name">[];
  /** Oldest first, at most three each. */
  resumeUndo: readonly ResumeDraft[];
  resumeRedo: readonly ResumeDraft[];
  /** -1 when none. */
  rewritingSection: number;
  resumePlayerOpen: boolean;
  resumeTemplatePickerOpen: boolean;
  approvalRequested: boolean;
  emailDraft: EmailDraft | null;
  /** What Odalie will save when the person agrees. */
  waitingAnswer: UnsavedAnswer | null;
  /** What waited for their yes when the call ended. */
  leftUnsaved: string;
  meetingAction: MeetingAction | null;
  meetingStatus: string;
  screenRequest: { task: string; busy: boolean } | null;
  screenStatus: string;
  browserStatus: string;
  /** The latest five. */
  browserSteps: BrowserStep[];
  browserSnapshot: BrowserSnapshot | null;
  /** Of the current or the last call; outlives it. */
  callId?: string | null;
}

export const ZMV_IDLE: Readonly<CallState> = {
  phase: "idle",
  mode: "evidence",
  agenda: [],
  seconds: 0,
  saved: 0,
  muted: false,
  mustType: false,
  error: "",
  rewrite: null,
  isSeen: false,
  agentName: "",
  adminTestInputEnabled: false,
  endedBy: "",
  resumeDraft: null,
  resumeOriginal: null,
  resumeTemplates: [],
  resumeUndo: [],
  resumeRedo: [],
  rewritingSection: -1,
  resumePlayerOpen: false,
  resumeTemplatePickerOpen: false,
  approvalRequested: false,
  emailDraft: null,
  waitingAnswer: null,
  leftUnsaved: "",
  meetingAction: null,
  meetingStatus: "",
  screenRequest: null,
  screenStatus: "",
  browserStatus: "",
  browserSteps: [],
  browserSnapshot: null,
};

export interface Turn extends CallTurn {
  /** When its latest fragment came, on the clock of `at`. */
  end: number;
}
