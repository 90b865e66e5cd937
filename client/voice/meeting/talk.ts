// What is said and typed in the meeting, and the questions that it answers.
import { createStore } from "../../common/store";
import { zmvCall } from "../core/zmv-call";
import { meetingAgenda } from "./agenda";
import { type MeetingMessage, typedMessage, withMessage } from "./messages";
import type { Room, RoomListener } from "./room";
import type { MeetingStore } from "./state";
import { zmvReadTranscript } from "./transcript";

/** What the person said is saved by then, if it was an answer. */
const AGENDA_AFTER_MS = 1_800;

/** In a test nothing is saved. The page has gone when `over` aborts. */
export function meetingTalk(store: MeetingStore, { isTest, over }: { isTest: boolean; over: AbortSignal }) {
  const messages = createStore<readonly MeetingMessage[]>([]);
  const agenda = meetingAgenda();

  const append = (message: MeetingMessage) => messages.update((list) => withMessage(list, message));

  /** An answer, spoken or typed, closes a question. */
  function refreshSoon(): void {
    if (!isTest) setTimeout(() => over.aborted || agenda.refresh(), AGENDA_AFTER_MS);
  }

  const writeDown: RoomListener["transcription"] = async (reader, participantInfo) => {
    const isOdalie = (identity: string) => identity === "odalie";
    const onPersonFinished = refreshSoon;
    const said = await zmvReadTranscript({ reader, participantInfo, isOdalie, append, onPersonFinished });
    if (said.speaker === "you" && said.final && said.text) zmvCall.hearInMeeting(said.text);
  };

  function send(typed: string, room: Room): void {
    const text = typed.trim();
    if (!text) return;
    append(typedMessage(text));
    try {
      room.say(text);
      zmvCall.hearInMeeting(text);
      refreshSoon();
    } catch {
      store.set({ error: "The message could not be sent to Odalie. Check the connection and try again." });
    }
  }

  return { messages, agenda, writeDown, send };
}

export type MeetingTalk = ReturnType<typeof meetingTalk>;
