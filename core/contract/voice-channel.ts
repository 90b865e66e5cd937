// What travels on the data channel of a conversation with Odalie: one JSON record a message. A call, the guide of a
// landing page and a meeting are the same connection; the messages named "room…" are a meeting's.
import { z } from "zod";
import type { LanguageCode } from "../text/language";

export const VOICE_CHANNEL = "oai-events";

/** Longer messages are dropped, in both directions. */
export const LONGEST_MESSAGE_BYTES = 262_144;

const eventId = z.string().max(200).optional();
const content = z.string().max(8_000);
/** `delegation_id` is null: the page speaks for itself. */
const append = { event_id: eventId, delegation_id: z.null().optional(), content };

/** What the person types or says at once; a longer one is cut. */
export const LONGEST_SAID = 2_000;
const said = z.string().transform((text) => text.trim().slice(0, LONGEST_SAID));

/** What the page sends. */
export const clientEvent = z.discriminatedUnion("type", [
  /** The greeting she is to speak. */
  z.object({ type: z.literal("session.instructions.append"), ...append }),
  /** Something she should know and not answer yet. */
  z.object({ type: z.literal("session.thinking.append"), ...append }),
  /** She is to speak now. */
  z.object({ type: z.literal("response.create"), event_id: eventId }),
  z.object({
    type: z.literal("response.item.create"),
    event_id: eventId,
    item: z.object({
      type: z.literal("function_call_output"),
      call_id: z.string().max(200),
      output: z.string().max(100_000),
    }),
  }),
  z.object({ type: z.literal("session.input_audio.mute"), event_id: eventId }),
  z.object({ type: z.literal("session.input_audio.unmute"), event_id: eventId }),
  z.object({ type: z.literal("session.close") }),

  /**
   * The answer to the first "session.recognition": whether this browser has a speech recognition of its own. Without an
   * answer within a second she takes it that there is none, and says so. A later "false" says that it has given up.
   */
  z.object({ type: z.literal("session.recognition.available"), available: z.boolean() }),
  /** A finished sentence from the browser's recognition, or typed. It comes back as "session.input_transcript.delta". */
  z.object({ type: z.literal("session.input_text"), text: said, isTyped: z.boolean().optional() }),

  /** The person has changed by hand what she will save, or agrees to it so. */
  z.object({ type: z.literal("session.answer"), answer: said, isAgreed: z.boolean() }),

  /** From the person to the room. */
  z.discriminatedUnion("topic", [
    z.object({ type: z.literal("room.message"), topic: z.literal("lk.chat"), text: said }),
    z.object({
      type: z.literal("room.message"),
      topic: z.literal("zm.odalie.action.result"),
      /** JSON of `MeetingActionReply`. */
      text: z.string().max(200_000),
    }),
  ]),
]);

export type ClientEvent = z.input<typeof clientEvent>;

/** "lk.agent.state" of the agent. While it is "speaking" she is also the room's active speaker. */
export type AgentState = "initializing" | "listening" | "idle" | "speaking";

/** The participants of a meeting. */
export type RoomIdentity = "odalie" | "person";

export interface UnsavedAnswer {
  question: string;
  answer: string;
  /** It stands there only to be put right. */
  isSaved?: boolean;
  /** She has asked which of these to take out: the person says its number, or presses it. */
  choices?: readonly string[];
}

interface FunctionCallDone {
  type: "response.output_item.done";
  response_id?: string;
  item: { type: "function_call"; call_id: string; name: string; arguments: string };
}

/** Named in one place or the other. */
interface ResponseCompleted {
  type: "response.completed";
  response?: { id: string };
  response_id?: string;
}

/** What Odalie's side sends. */
export type ServerEvent =
  | { type: "session.started" }
  | { type: "session.closed"; reason: string; usage: { seconds: number } }
  | { type: "session.input_transcript.delta"; delta: string; end_ms: number }
  /** With `speak` she has no voice for this language: the browser's own reads it out, where there is one. */
  | { type: "session.output_transcript.delta"; delta: string; end_ms: number; speak?: LanguageCode }
  | { type: "session.usage.updated"; usage: { seconds: number } }
  | { type: "session.input_audio.muted" | "session.input_audio.unmuted" }
  | { type: "session.thinking.appended" | "session.instructions.appended"; client_event_id?: string }
  | { type: "response.event"; event: FunctionCallDone | ResponseCompleted }
  | { type: "error"; error: { message: string; client_event_id?: string }; client_event_id?: string }
  /**
   * The browser's own recognition is her ears: run it in this language while `listening`, stop it and drop what it
   * heard while not (she speaks, or the person is muted). The first one comes before "session.started" and is answered
   * with "session.recognition.available"; none comes when a speech server listens to the sound itself.
   */
  | { type: "session.recognition"; listening: boolean; language: LanguageCode }
  /** What she will save when the person agrees, as it will be saved; null when nothing waits. */
  | { type: "session.answer"; waiting: UnsavedAnswer | null }
  /** The agent came into the room or its state changed; null: it left. */
  | { type: "room.participant"; identity: "odalie"; attributes: { "lk.agent.state": AgentState } | null }
  /** JSON of `MeetingActionRequest`, at most 18,000 bytes. */
  | { type: "room.message"; topic: "zm.odalie.action"; from: "odalie"; text: string }
  /** One text stream each; those of one segment replace each other. `text` is the whole segment so far. */
  | {
      type: "room.message";
      topic: "lk.transcription";
      from: RoomIdentity;
      text: string;
      attributes: { "lk.segment_id": string; "lk.transcription_final": "true" | "false" };
    };

/** An action that Odalie asks the page of a meeting to carry out. */
export interface MeetingActionRequest {
  requestId: string;
  action: string;
  args?: object;
}

export interface MeetingActionReply {
  requestId: string;
  /** The tool's JSON text, perhaps cut. */
  result: string;
}

/**
 * How the page of a meeting connects: it posts this to the `serverUrl` of its admission, with one audio track and the
 * channel in a complete offer, and sets the reply's `sdp` as the answer. Odalie comes in when the meeting is started.
 */
export const roomOffer = z.object({ token: z.string().max(4_096), sdp: z.string().max(60_000) });

export interface RoomAnswer {
  sdp: string;
}
