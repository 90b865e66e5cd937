// The conversations that this process holds. They live in its memory only: when it stops, they end.
import { dialogue } from "../../core/agent/dialogue";
import { type GuidedPage, guide } from "../../core/agent/guide";
import { practice } from "../../core/agent/practice";
import type { Occasion, Talker } from "../../core/agent/talk";
import { WORDS } from "../../core/agent/words";
import { FIXED_RULES } from "../../core/contract/voice-bounds";
import type { VoiceSettings } from "../../core/contract/voice-settings";
import { tooBusy } from "../heavy/queue";
import { Refusal } from "../http/refusal";
import { type Asker, hasModel } from "../model/ask";
import { beginConversation, type Conversation } from "./conversation/conversation";
import { speechFor } from "./speech/speech";
import { talkerWithModel } from "./turn/with-model";

/** Each takes a twentieth of a processor. */
const MOST_CALLS = 60;
/** Whoever invents people takes their places, but not everybody's. */
const MOST_OF_A_NETWORK = 40;

export interface CallPlan {
  asker: Asker;
  /** The browser's offer. */
  sdp: string;
  /** Its language comes from `spokenLanguage`, and its questions in it. */
  occasion: Occasion;
  settings: VoiceSettings;
  /** Of a guide. */
  page?: GuidedPage;
  /** How she is to open a meeting; left out, she does it her own way. */
  greeting?: string;
  /** Once, after the connection has ended for whatever reason, with the seconds that it stood. */
  ended?(seconds: number, reason: string): void;
}

interface Call {
  ownerKey: string;
  network: string;
  /** Null while it connects. */
  conversation: Conversation | null;
}

const calls = new Map<string, Call>();

/** One at a time for each owner: a new call ends the one before, which may hang in a closed tab. */
export async function startCall(callId: string, plan: CallPlan): Promise<{ sdp: string }> {
  const { asker, occasion, settings, ended } = plan;
  for (const [id, { ownerKey }] of calls) if (ownerKey === asker.ownerKey) endCall(id, "another call began");
  const { network } = asker.sender;
  const neighbours = [...calls.values()].filter((call) => call.network === network);
  if (calls.size >= MOST_CALLS || neighbours.length >= MOST_OF_A_NETWORK) throw tooBusy();
  const call: Call = { ownerKey: asker.ownerKey, network, conversation: null };
  calls.set(callId, call);

  const hello = WORDS[occasion.language].hello(occasion.agentName);
  const { talker, toTheUnheard } = cast(plan);
  call.conversation = await beginConversation({
    kind: occasion.kind === "guide" || occasion.kind === "meeting" ? occasion.kind : "call",
    sdp: plan.sdp,
    language: occasion.language,
    speech: speechFor(asker.services.settings, settings.voice, hello, occasion.language),
    talker,
    hello,
    toTheUnheard,
    mostSeconds: occasion.mostSeconds,
    ended(seconds, reason) {
      calls.delete(callId);
      ended?.(seconds, reason);
    },
  });
  if (call.conversation && calls.has(callId)) return { sdp: call.conversation.sdp };
  call.conversation?.end("another call began");
  calls.delete(callId);
  throw new Refusal(422, "The call could not be connected. Reload the page and try again.");
}

/** Who talks, and what somebody is told whom she cannot hear. */
function cast({ asker, occasion, settings, page = "oneclick", greeting = "" }: CallPlan): {
  talker: Talker;
  toTheUnheard: readonly string[];
} {
  const words = WORDS[occasion.language];
  if (occasion.kind === "guide") {
    const talker = guide(occasion, page);
    return { talker, toTheUnheard: [words.cannotHearGuide, ...talker.tellAll()] };
  }
  if (occasion.kind === "interview_prep") return { talker: practice(occasion), toTheUnheard: [words.cannotHear] };
  const byModel = hasModel(asker.services) && settings.backend_model !== FIXED_RULES;
  // One model talks and records the answers, so it is told both.
  const told = [settings.instructions.replaceAll("{{agentName}}", occasion.agentName), settings.backend_instructions];
  const prompts = { instructions: told.join("\n\n"), greeting };
  return {
    talker: byModel ? talkerWithModel(asker, occasion, prompts) : dialogue(occasion),
    toTheUnheard: [words.cannotHear],
  };
}

/** Odalie comes into a meeting. Asking again changes nothing; false when the meeting has no connection any more. */
export function enterMeeting(callId: string): boolean {
  const conversation = calls.get(callId)?.conversation;
  conversation?.enter();
  return Boolean(conversation);
}

export function endCall(callId: string, reason: string): void {
  calls.get(callId)?.conversation?.end(reason);
  calls.delete(callId);
}

/** How long a running call has lasted; undefined when it has ended. */
export const secondsOfCall = (callId: string): number | undefined => calls.get(callId)?.conversation?.seconds();
