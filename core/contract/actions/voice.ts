import { z } from "zod";
import type { ResumeDeliverable } from "../deliverable";
import { cutText, id, language, MEGABYTE, recordAsSent, requestId } from "../fields";
import type { ResumeDoc, ResumeSection } from "../resume";
import type {
  AgendaItem,
  Booking,
  CallStarted,
  ComputerAction,
  ResumeDraft,
  ResumeVersion,
  VoiceBrief,
  VoiceSchedule,
} from "../voice";
import { type ActionTable, reply } from "./table";

const sdp = z.string().min(1).max(60_000);
const questionKey = z.string().min(1).max(1_000);
const time = z.iso.datetime({ offset: true }).max(40);
const timeZone = z.string().min(1).max(60);

/** The meeting in which Odalie acts: a joined one, or an administrator's test, in which nothing is kept. */
const meeting = {
  meetingBookingId: id.optional(),
  meetingTestTicket: z.string().max(4_096).optional(),
};
const inMeeting = z.object(meeting);

const MOST_TURNS = 2_000;
const MOST_CALL_SECONDS = 7_200;

/** The whole draft as Odalie's tools changed it. */
const draft = recordAsSent<ResumeDraft>(
  8 * MEGABYTE,
  z.object({
    id,
    kind: z.enum(["ats_resume", "recruiter_resume"]),
    language,
    content: z.object({ doc: z.object({}) }),
  }),
);

/** Odalie: calls, meetings and their booking. */
export const VOICE_ACTIONS = {
  ce_voice_brief: { right: "owner", reply: reply<VoiceBrief>() },

  ce_voice_session: {
    right: "owner",
    request: z.object({ sdp, interviewContextId: id.optional(), timeZone: timeZone.optional() }),
    reply: reply<CallStarted>(),
  },

  /** Sent at most once, sometimes while the page is left. */
  ce_voice_end: {
    right: "owner",
    request: z.object({
      callId: id,
      seconds: z.int().min(0).max(MOST_CALL_SECONDS),
      reason: cutText(200),
      savedCount: z.int().min(0),
      transcript: z
        .array(
          z.object({
            who: z.enum(["person", "agent", "test"]),
            synthetic: z.literal(true).optional(),
            text: cutText(6_000),
            at: z.number(),
          }),
        )
        .max(MOST_TURNS),
    }),
    reply: reply<{ agenda: AgendaItem[] }>(),
  },

  /** `heard` is what the person said, or agreed to after it was shown; an answer that it does not hold is refused as "voice_ungrounded". */
  ce_voice_answer: {
    right: "owner",
    request: inMeeting.extend({
      callId: id.nullish(),
      key: questionKey,
      heard: cutText(6_000),
      answer: cutText(6_000),
      /** Under whose name it belongs, where it answers no question. */
      employer: cutText(300).optional(),
      decision: z.enum(["auto", "provided", "ignored"]),
      savedCount: z.int().min(0),
    }),
    /** `left` counts the open questions, `still` names them for the agent. */
    reply: reply<{ agenda: AgendaItem[]; left: number; still?: string }>(),
  },

  ce_voice_resume_versions: {
    right: "owner",
    request: inMeeting,
    reply: reply<{ documents: ResumeVersion[]; current: ResumeVersion[]; recommendedDocumentId?: string }>(),
  },

  /** With a selection the text replaces only the selected words. */
  ce_voice_resume_generate_text: {
    right: "owner",
    request: inMeeting.extend({
      callId: id.nullish(),
      path: z.string().max(200),
      language,
      currentText: z.string().max(6_000),
      selectedText: z.string().max(800),
      instruction: z.string().max(600),
    }),
    reply: reply<{ text: string }>(),
  },

  ce_voice_resume_generate_section: {
    right: "owner",
    request: inMeeting.extend({
      callId: id.nullish(),
      language,
      sectionIndex: z.int().min(0).max(200),
      section: recordAsSent<ResumeSection>(MEGABYTE, z.object({ id, type: z.string().max(40) })),
      instruction: z.string().max(500),
    }),
    reply: reply<{ section: ResumeSection }>(),
  },

  ce_voice_resume_pdf: {
    right: "owner",
    load: "print",
    request: inMeeting.extend({
      callId: id.nullish(),
      draft: recordAsSent<Pick<ResumeDraft, "kind" | "language" | "title" | "template"> & { doc: ResumeDoc }>(
        8 * MEGABYTE,
        z.object({ doc: z.object({}) }),
      ),
    }),
    reply: reply<{ pdf: string; filename?: string; pages?: number }>(),
  },

  /** Stores the approved draft as a new version; the same one twice from one call is one document. */
  ce_voice_resume_save: {
    right: "owner",
    load: "pictures",
    request: inMeeting.extend({ callId: id.nullish(), draft, _rid: id.nullish() }),
    reply: reply<{ deliverable: ResumeDeliverable }>(),
  },

  ce_voice_scheduler: { right: "owner", reply: reply<VoiceSchedule>() },

  ce_voice_slots: {
    right: "signed-in",
    request: z.object({ from: time, to: time, timeZone }),
    reply: reply<{ slots: string[] }>(),
  },

  /** For the agent: its meeting links carry no invitation. */
  ce_voice_booking_list: { right: "signed-in", reply: reply<{ bookings: Booking[] }>() },

  /** With `requestId` a free time is booked, once; with `uid` a booking made on the outside page is written down. */
  ce_voice_book: {
    right: "signed-in",
    request: z.object({
      start: time,
      end: time.nullish(),
      uid: id.nullish(),
      timeZone,
      email: z.string().trim().max(254).optional(),
      requestId: requestId.optional(),
    }),
    reply: reply<{ booking: Booking }>(),
  },

  /** The meeting keeps its id and its link. */
  ce_voice_booking_reschedule: {
    right: "signed-in",
    request: z.object({ bookingId: id, start: time, timeZone }),
    reply: reply<{ booking: Booking }>(),
  },

  ce_voice_booking_cancel: { right: "signed-in", request: z.object({ id }), reply: reply<{ booking: Booking }>() },

  /** Looks at the picture of the screen and, unless `observeOnly`, chooses the next moves. */
  ce_voice_screen_assist: {
    right: "owner",
    load: "pictures",
    request: inMeeting.extend({
      callId: id.nullish(),
      task: z.string().max(800),
      screenshot: z
        .string()
        .max(8 * MEGABYTE)
        .regex(/^data:image\/jpeg;base64,/),
      width: z.int().min(1).max(4_000),
      height: z.int().min(1).max(10_000),
      /** The page's own width; the picture is smaller on a wide screen. */
      viewportWidth: z.int().min(1).max(20_000).optional(),
      observeOnly: z.boolean().default(false),
      /** JSON that was cut, so it may not parse. */
      browserSnapshot: cutText(14_000).default(""),
      /** What has been done so far, as the last answer put it. */
      responseId: z.string().max(2_000).nullish(),
      computerCallId: id.nullish(),
    }),
    reply: reply<{
      message: string;
      suspiciousContent: boolean;
      /** Left out when only looking. An empty list says that the task is done. */
      actions?: ComputerAction[];
      responseId?: string;
      computerCallId?: string;
    }>(),
  },

  /** Which pages offer the guide. */
  ce_guide_config: { right: "open", reply: reply<{ oneclick: boolean; generator: boolean }>() },

  /** A short call without tools. The device's key may be missing where it can store none. */
  ce_guide_session: {
    right: "open",
    request: z.object({
      ownerKey: z.string().max(100).default(""),
      sdp,
      uiLang: z.string().max(20).default("en"),
      page: z.enum(["oneclick", "generator"]),
    }),
    reply: reply<{ transport: { sdp: string }; secondsLeft: number; secondsPerDay: number }>(),
  },
} satisfies ActionTable;
