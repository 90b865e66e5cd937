import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import { callOf, countCallAnswers } from "../store/voice-calls";
import { saveSpokenAnswer } from "./agenda";

export const answerActions = [
  action("ce_voice_answer", async (spoken, context) => {
    const { services, ownerKey } = context;
    const { callId, meetingTestTicket, savedCount } = spoken;
    if (meetingTestTicket) throw new Refusal(403, "Nothing is saved in a test meeting.");
    const call = callId ? await callOf(services.database, ownerKey, callId) : undefined;
    if (call?.mode === "interview_prep") throw new Refusal(403, "Nothing is saved while you prepare for an interview.");
    const saved = await saveSpokenAnswer(context, spoken);
    if (call) await countCallAnswers(services.database, call, savedCount);
    return saved;
  }),
];
