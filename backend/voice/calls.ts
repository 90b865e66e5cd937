// The conversations that this process holds. They live in its memory only: when it stops, they end.
import { WORDS } from "../../core/agent/words";
import { tooBusy } from "../heavy/queue";
import { Refusal } from "../http/refusal";
import type { Scene } from "./cast";
import { beginConversation, type Conversation } from "./conversation/conversation";
import { speechFor } from "./speech/speech";

/** Each takes a twentieth of a processor. */
const MOST_CALLS = 60;
/** Whoever invents people takes their places, but not everybody's. */
const MOST_OF_A_NETWORK = 40;

export interface CallPlan extends Scene {
  /** The browser's offer. */
  sdp: string;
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
  // What she has learned fills some megabytes, and many a server never holds a call.
  const { cast } = await import("./cast");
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
