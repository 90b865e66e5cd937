/*
 * Records what the person answered or decided for a key, together with the words they were heard
 * to say. Both tools gather those words and hand them to one shared save, which sends them to the
 * backend and then updates the call's counters, the agenda on screen and Odalie's view of what is
 * still open. A failed save becomes a refusal that she can act on, not an exception.
 */
import { keptUnder } from "../../../core/agent/talk";
import { ceApi } from "../../access/ce-api";
import { BackendError } from "../../access/workspace-request";
import { messageOf } from "../../common/texts";
import { forgetBrief } from "../core/brief";
import { currentCall } from "../core/call-record";
import { patch, turnsSoFar } from "../core/call-store";
import { agreedAnswer } from "../core/waiting-answer";
import { heardInMeeting, meetingContextPayload } from "./meeting-context";
import { refusal, type Tools, textIn } from "./tool";

const LONGEST_HEARD = 6_000;

const DECISIONS = ["auto", "provided", "ignored"] as const;
type Decision = (typeof DECISIONS)[number];

/** What the person said, which every answer is held against. What an administrator typed to try her is no answer. */
function heard(): string {
  const spoken = turnsSoFar().filter(({ who }) => who === "person");
  // In a meeting only its own words count, even when none were heard yet, since an empty list does
  // not fall through to the call's turns. The cut below keeps the end, so the latest words
  // survive.
  const said = heardInMeeting() ?? spoken.map(({ text }) => text);
  return [...said, agreedAnswer()].join(" ").trim().slice(-LONGEST_HEARD);
}

async function record(key: string, said: string, answer: string, decision: Decision, employer = ""): Promise<object> {
  // Held from before the request, so that a reply arriving late is booked on the call that asked
  // and not on its successor.
  const call = currentCall();
  const { callId } = call;
  const savedCount = call.saved + 1;
  const told = { key, heard: said, answer, ...(employer && { employer }), decision };
  const fields = { callId, ...told, savedCount, ...meetingContextPayload() };
  try {
    const { agenda, left, still } = await ceApi("ce_voice_answer", fields);
    forgetBrief();
    // It is saved all the same when the call has ended meanwhile; the next call counts its own.
    if (!call.over.aborted) {
      call.saved += 1;
      if (answer) call.answered.add(keptUnder(key, answer));
      else call.answered.delete(key);
      // The count shown is the number of distinct answers held, not of saves: a decision without
      // an answer raises call.saved but adds nothing here.
      patch({ agenda: agenda ?? [], saved: call.answered.size });
      // not translated: for Odalie
      const content = `Still open:\n${still}`;
      if (still) {
        call.send({ type: "session.thinking.append", event_id: `left_${call.saved}`, delegation_id: null, content });
      }
    }
    return { ok: true, recorded: key, left };
  } catch (failure) {
    // The flag tells the caller that Odalie has to ask first, as opposed to a save that simply
    // failed.
    const needsAnswer = codeOf(failure) === "voice_ungrounded";
    return { ...refusal(sentenceOf(failure)), ...(needsAnswer && { needsAnswer }) };
  }
}

const codeOf = (failure: unknown) => (failure instanceof BackendError ? failure.data.code : undefined);

function sentenceOf(failure: unknown): string {
  const message = messageOf(failure, "It could not be recorded.");
  const code = codeOf(failure);
  if (code === "voice_unknown_key") return "That key is not on the list. Use one of the keys you were given.";
  if (code === "voice_ungrounded") return `${message} Ask the person for it and record exactly what they say.`;
  return message;
}

export const answerTools = {
  save_answer(args) {
    const said = heard();
    if (!said.trim()) {
      const error = "No answer was heard yet. Ask the person, then record exactly what they say.";
      return { ...refusal(error), needsAnswer: true };
    }
    return record(textIn(args, "key"), said, textIn(args, "answer"), "provided", textIn(args, "employer"));
  },

  set_decision(args) {
    // A missing or unknown decision counts as "provided".
    const decision = DECISIONS.find((known) => known === args.decision) ?? "provided";
    return record(textIn(args, "key"), heard(), "", decision);
  },
} satisfies Tools;
