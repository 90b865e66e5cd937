import type { Booking, VoiceSchedule } from "../../../../core/contract/voice";
import { s } from "../../../common/texts";
import { isTimeUp, minutesUsed } from "../panel/panel-model";

const hasAnswers = ({ done, savedAnswers }: VoiceSchedule) => done > 0 || savedAnswers?.length > 0;

/** There is nothing to ask, or no time left to ask it: what is saved can still be looked at. */
export const isReviewOnly = (schedule: VoiceSchedule) => isTimeUp(schedule) || (!schedule.open && hasAnswers(schedule));

/** Its room is still open for a while, but nothing about it can be changed any more. */
export const hasEnded = ({ ends_at }: Booking) => Date.parse(ends_at) <= Date.now();

/** Where the review stands. */
export function standing({ open, done, points, savedAnswers }: VoiceSchedule): string[] {
  const worth = Math.round(points ?? 0);
  if (open) {
    return [
      worth
        ? `${open} open question${s(open)}, worth ${worth} check point${s(worth)}`
        : `${open} open question${s(open)}`,
      ...(done ? [`${done} answer${s(done)} saved`] : []),
    ];
  }
  if (done) return [`${done} answer${s(done)} saved for your resumes`];
  return [savedAnswers?.length ? "Your answers are saved" : "Nothing needs an answer right now"];
}

export const usageLine = (schedule: VoiceSchedule) =>
  isTimeUp(schedule)
    ? "Today's minutes are used; answers remain available"
    : `${minutesUsed(schedule)} of ${schedule.minutesPerDay} minutes used today`;
