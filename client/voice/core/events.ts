/*
 * Turns the messages of Odalie's side into changes of the call record, the published state and the
 * browser's own voice and hearing. `takeMessage` parses and `take` picks the handler by type.
 * Handlers keep what belongs to the connection on the `CallRecord` and patch the store with what
 * screens show. Timers for a second greeting and for a goodbye hang on the record, so they go when
 * it is released.
 */
import type { ServerEvent } from "../../../core/contract/voice-channel";
import { send } from "../../common/events";
import { browserEars } from "./browser-ears";
import { browserMouth } from "./browser-mouth";
import type { CallRecord } from "./call-record";
import { patch, setTurns, snapshot, turnsSoFar } from "./call-store";
import { finish, stop } from "./end";
import { onNested } from "./function-calls";
import { saysGoodbye } from "./goodbye";
import { addFragment } from "./turns";
import { replyToWaiting, showWaiting } from "./waiting-answer";

/** She may stay silent that long after she was asked to greet. */
export const ZMV_GREET_NUDGE_MS = 9_000;
/** Somebody who says goodbye may want to hear hers. */
export const ZMV_BYE_GRACE_MS = 4_000;

/** Takes one message of Odalie's side. What is no record in JSON has no type, and nothing happens. */
export function takeMessage(call: CallRecord, message: unknown): void {
  // A message that arrives after the release would otherwise write into the state of the next
  // call.
  if (call.over.aborted) return;
  let event: ServerEvent | null;
  try {
    event = JSON.parse(String(message));
  } catch {
    return;
  }
  // The text "null" parses without an error but has no `type` to read.
  if (event) take(call, event);
}

function take(call: CallRecord, event: ServerEvent): void {
  switch (event.type) {
    case "session.started":
      // From here on `stop` asks her side to close and waits for its answer, where before it
      // finishes the call at once.
      call.ready = true;
      patch({ phase: "live" });
      if (call.greeting) greet(call);
      break;
    case "session.closed":
      finish(call, event.reason ?? "", { seconds: event.usage?.seconds });
      break;
    case "session.input_transcript.delta":
      hear(call, event.delta, event.end_ms);
      break;
    case "session.output_transcript.delta":
      // What nobody can hear has to be in sight.
      if (event.speak && !call.mouth?.say(event.delta, event.speak) && !call.spoke) send("zm-open-odalie");
      // Set after the check above, so only the first words of a call can send `zm-open-odalie`.
      call.spoke = true;
      call.cancel("nudge");
      setTurns(addFragment(turnsSoFar(), "agent", event.delta, event.end_ms ?? 0));
      if (event.delta.trim()) call.testInput?.succeed();
      break;
    case "session.usage.updated":
      // Kept on the record as well: `finish` falls back to it when the closing message brings no
      // length.
      call.seconds = Math.round(event.usage?.seconds ?? 0);
      patch({ seconds: call.seconds });
      break;
    case "session.input_audio.muted":
    case "session.input_audio.unmuted":
      patch({ muted: event.type === "session.input_audio.muted" });
      break;
    case "session.recognition":
      follow(call, event);
      break;
    case "session.answer":
      // "Twelve people, that's it" ends the answer, and not the call.
      if (event.waiting) call.cancel("goodbye");
      showWaiting(event.waiting, (answer) => call.send(answer));
      break;
    case "response.event":
      void onNested(call, event.event);
      break;
    case "error":
      fail(call, event);
  }
}

function greet(call: CallRecord): void {
  const ask = (attempt: number, content: string) => {
    call.send({
      type: "session.instructions.append",
      event_id: `greet_${attempt}`,
      delegation_id: null,
      content,
    });
    call.send({ type: "response.create", event_id: `greet_response_${attempt}` });
  };
  ask(1, call.greeting);
  // Her first words cancel this timer, so the second request goes out only after silence.
  call.after("nudge", ZMV_GREET_NUDGE_MS, () => {
    if (!call.spoke && call.isChannelOpen) ask(2, `${call.greeting} Begin speaking now.`);
  });
}

function hear(call: CallRecord, delta: string, end = 0): void {
  // The person's words cut off the browser's voice, which also starts any listening that waited
  // for quiet.
  call.mouth?.hush();
  const turns = addFragment(turnsSoFar(), "person", delta, end);
  setTurns(turns);
  replyToWaiting();
  const { phase, waitingAnswer, meetingAction } = snapshot();
  // A meeting that waits on its card would be lost without a word: Odalie says so first.
  if (phase === "live" && !waitingAnswer && !meetingAction && saysGoodbye(turns.at(-1)?.text ?? "")) {
    // A timer that runs keeps its time, so further fragments of the same goodbye do not put off
    // the end.
    call.after("goodbye", ZMV_BYE_GRACE_MS, () => stop("said goodbye"));
  }
}

/** She hears nobody while the browser still speaks for her. */
function follow(
  call: CallRecord,
  { listening, language }: Extract<ServerEvent, { type: "session.recognition" }>,
): void {
  // Made once, at the first recognition message, and then kept for the whole call.
  call.mouth ??= mouthOf(call);
  call.ears ??= earsOf(call);
  const { ears, mouth } = call;
  if (listening) mouth.onceQuiet(() => ears.follow(true, language));
  else {
    // Replaces a start of listening that still waits for quiet; it would otherwise switch the ears
    // on again after this stop.
    mouth.onceQuiet(() => {});
    ears.follow(false, language);
  }
}

function mouthOf(call: CallRecord) {
  const mouth = browserMouth();
  call.whenOver(mouth.hush);
  return mouth;
}

function earsOf(call: CallRecord) {
  // Reports whether recognition is available while it is being built, and may ask for typing right
  // then, before `call.ears` is set.
  const ears = browserEars(
    (event) => call.send(event),
    () => patch({ mustType: true }),
  );
  call.whenOver(ears.stop);
  return ears;
}

function fail(call: CallRecord, event: Extract<ServerEvent, { type: "error" }>): void {
  const message = event.error?.message;
  if (call.testInput?.owns(event.error?.client_event_id ?? event.client_event_id)) {
    call.testInput.fail(message || "Odalie could not accept the test input.");
  }
  // The error is shown, but the call goes on until something ends it.
  patch({ error: message || "Something went wrong in the call." });
}
