/*
 * Turns the agenda and the day's allowance into the sentences and counts that a person reads
 * around a call. The functions are pure: they take plain data and return text, numbers or filtered
 * lists, so they can be tested without rendering. An agenda item is either done or open, and the
 * headline and the tally both split the list by that one filter.
 */
import type { AgendaItem, VoiceAllowance } from "../../../../core/contract/voice";
import { localNumber } from "../../../common/lang";
import { oneOrMany, s } from "../../../common/texts";

/** A day without a limit never runs out. */
export const isTimeUp = ({ secondsRemainingToday }: Partial<VoiceAllowance>) => Number(secondsRemainingToday) <= 0;

/**
 * Rounds to one decimal before the number is written for the reader's language: 1.25 becomes 12.5,
 * then 13, then 1.3. A missing value counts as 0.
 */
export const minutesUsed = ({ minutesUsedToday = 0 }: Partial<VoiceAllowance>) =>
  localNumber(Math.round(minutesUsedToday * 10) / 10);

export const openOnes = (agenda: readonly AgendaItem[]) => agenda.filter(({ done }) => !done);

/**
 * Rounds the sum once, not each item, so small fractions are not lost: 2.6 and an item without
 * points give 3. Missing or unreadable points count as 0 and cannot turn the sum into NaN.
 */
const pointsOf = (agenda: readonly AgendaItem[]) =>
  Math.round(agenda.reduce((sum, { points }) => sum + (Number(points) || 0), 0));

interface Standing {
  name: string;
  live: boolean;
  timeIsUp: boolean;
  agenda: readonly AgendaItem[];
  isPractice?: boolean;
}

/** Whether a talk is worth it now, and what for: a sentence or two. */
export function headLines({ name, live, timeIsUp, agenda, isPractice }: Standing): string[] {
  // The first case that fits wins, so the order matters: a practice call is live too and must be
  // asked about before the plain live call.
  if (live && isPractice) return [`${name} practises for your interview with you. Nothing you say is saved.`];
  if (live) return [`${name} has your resume, the check and your evidence in front of her.`];
  // Stands after the live cases, so a running call keeps its own sentence even when the minutes
  // are used.
  if (timeIsUp) {
    return [
      "Today's voice minutes are used. Odalie and your saved answers stay here; your allowance resets with the next UTC day.",
    ];
  }
  if (!agenda.length) return ["Nothing is open right now."];
  const open = openOnes(agenda);
  if (!open.length) {
    return [
      "Everything she asked is answered — here it is, in your own words. Start the call if you want to change something or add to it.",
    ];
  }
  const count = open.length;
  const points = pointsOf(open);
  return [
    `${name} has read your resume, the check and your evidence.`,
    points
      ? `${count} ${oneOrMany(count, "thing still needs", "things still need")} your answer, worth ${points} point${s(points)} on the check.`
      : `${count} ${oneOrMany(count, "thing still needs", "things still need")} your answer.`,
  ];
}

/** How much of the list is behind the person: the part in bold, and the rest. */
export function tally(agenda: readonly AgendaItem[]): [bold: string, rest: string] {
  const open = openOnes(agenda).length;
  const done = agenda.length - open;
  // An empty agenda ends here too and reads "0 open", with nothing in bold.
  if (!done) return ["", `${open} open`];
  return [`${done} answered`, open ? `, ${open} to go` : ", nothing left open"];
}

export const savedTitle = (saved: number) => (saved ? `${saved} answer${s(saved)}, ready to go in` : "That's the call");

/** An address that opens the person's mail program with everything filled in. */
export const mailAddress = ({ to, subject, body }: { to: string; subject: string; body: string }) =>
  `mailto:${encodeURIComponent(to)}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
