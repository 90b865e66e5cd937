/*
 * Works out how much call time an owner has left today and answers with what a page needs before a
 * call: settings, agenda and allowance. The allowance is computed in one place, which the schedule
 * in the bookings uses too.
 */
import { openIn } from "../../core/agent/agenda";
import type { VoiceAllowance } from "../../core/contract/voice";
import type { VoiceSettings } from "../../core/contract/voice-settings";
import { DAY_MS } from "../../core/day";
import { action } from "../actions/action";
import type { Owner } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import { callSecondsSince } from "../store/voice-calls";
import { readVoiceSettings } from "../store/voice-settings";
import { agendaInWork } from "./agenda";

const MINUTE_S = 60;

/** What is left of today's call minutes. The day is that of UTC. */
export async function allowanceOf(
  { services: { database, now }, ownerKey }: Owner,
  { minutes_per_day }: VoiceSettings,
): Promise<Required<VoiceAllowance>> {
  // Rounding down to whole days since the epoch gives the last midnight: 15:30 becomes 00:00 of
  // the same date.
  const today = new Date(Math.floor(now().getTime() / DAY_MS) * DAY_MS);
  const used = await callSecondsSince(database, ownerKey, today);
  // With 10 minutes a day and 450 seconds used, this gives 7.5 minutes used and 150 seconds left.
  // After 700 seconds the rest is 0, not -100, while the minutes used go on above the limit.
  return {
    minutesPerDay: minutes_per_day,
    minutesUsedToday: used / MINUTE_S,
    secondsRemainingToday: Math.max(0, minutes_per_day * MINUTE_S - used),
  };
}

/**
 * Builds the refusal without throwing it; that is left to the caller.
 */
export const minutesUsed = () => new Refusal(429, "Today's minutes with Odalie are used. You have new ones tomorrow.");

export const briefActions = [
  action("ce_voice_brief", async (_, context) => {
    const settings = await readVoiceSettings(context.services.database, context.account?.id);
    const { agenda, savedAnswers } = await agendaInWork(context);
    return {
      enabled: settings.enabled,
      hears: context.services.settings.speech !== undefined,
      agentName: settings.agent_name,
      agenda,
      counts: { open: openIn(agenda).length },
      savedAnswers,
      ...(await allowanceOf(context, settings)),
    };
  }),
];
