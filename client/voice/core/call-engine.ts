import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import type { ResumeDraft } from "../../../core/contract/voice";
import type { CallState, Turn } from "./call-state";

/** The meeting that the person has joined. */
export interface MeetingContext {
  active: boolean;
  /** An administrator's test: nothing is kept. */
  adminTest?: boolean;
  bookingId?: string;
  testTicket?: string;
}

export type ToolResult = { ok?: boolean; error?: string } & Record<string, unknown>;

/** What the editor shows now, which may be ahead of the draft. */
export type ShownDraft = Pick<ResumeDraft, "kind" | "language" | "title" | "template"> & {
  doc: ResumeDraft["content"]["doc"];
};

/** The one call of a page, published as `zmvCall`: what screens may do with it. */
export interface CallEngine {
  start(options?: { interviewContextId?: string }): Promise<void>;
  stop(endedBy: string): void;
  toggleMute(): void;
  /** What the person types in place of speaking. */
  type(text: string): void;
  sendAdminTestInput(text: string, onStatus?: (status: string) => void): Promise<true>;

  setMeetingContext(context: MeetingContext | null): void;
  meetingContextPayload(): { meetingBookingId?: string; meetingTestTicket?: string };
  /** What the person said or typed in the joined meeting, once it is final: answers are held against it. */
  hearInMeeting(text: string): void;
  /** The result as JSON. */
  executeMeetingTool(name: string, args: unknown): Promise<string>;
  confirmMeetingAction(): Promise<void>;
  declineMeetingAction(): void;

  cancelScreenAssistance(): void;

  /** Null discards the draft. */
  updateDraft(draft: ResumeDraft | null): void;
  openResumePlayer(): void;
  closeResumePlayer(): void;
  /** As closing, when the person has closed the media player already. */
  hideResumePlayer(): void;
  openTemplatePicker(): void;
  closeTemplatePicker(): void;
  downloadResumePdf(shown: ShownDraft): Promise<ToolResult>;
  requestResumeSave(): void;
  rewriteResumeSection(sectionIndex: number): Promise<ToolResult>;
  undoResumeChange(): Promise<ToolResult>;
  redoResumeChange(): Promise<ToolResult>;
  restoreOriginalResume(): Promise<ToolResult>;
  selectTemplate(templateId: string): Promise<ToolResult>;
  approveResumeDraft(): Promise<ResumeDeliverable>;

  dismissEmailDraft(): void;
  sendEmailDraft(): Promise<object>;

  snapshot(): CallState;
  turns(): Turn[];
  /** Connecting, live or ending. */
  live(): boolean;
  subscribe(listener: (state: CallState, turns: Turn[]) => void): () => void;
}

declare module "../../common/surface" {
  interface Surface {
    zmvCall: CallEngine;
  }
}
