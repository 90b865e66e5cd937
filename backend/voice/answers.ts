/*
 * Takes one spoken answer, turns it down in a test meeting or during interview preparation, and
 * leaves the check against what was heard, and the saving, to saveSpokenAnswer.
 */
import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import { callOf, countCallAnswer } from "../store/voice-calls";
import { callInRoom } from "../store/voice-rooms";
import { saveSpokenAnswer } from "./agenda";

export const answerActions = [
  action("ce_voice_answer", async (spoken, context) => {
    const { ownerKey } = context;
    const { database } = context.services;
    const { callId, meetingBookingId, meetingTestTicket } = spoken;
    if (meetingTestTicket) throw new Refusal(403, "Nothing is saved in a test meeting.");
    // In a meeting the page names the call that it held before, if any.
    const id = meetingBookingId ? await callInRoom(database, ownerKey, meetingBookingId) : callId;
    const call = id ? await callOf(database, ownerKey, id) : undefined;
    if (call?.mode === "interview_prep") throw new Refusal(403, "Nothing is saved while you prepare for an interview.");
    const saved = await saveSpokenAnswer(context, spoken);
    // Comes after the saving, so a refused answer is not counted; without a call there is nothing
    // to count on.
    if (call) await countCallAnswer(database, call);
    return saved;
  }),
];
