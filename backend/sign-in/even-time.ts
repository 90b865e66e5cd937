import { setTimeout as pause } from "node:timers/promises";

/** More than looking up an address and writing a mail take. */
const ANSWER_MS = 120;

/** Answers after the same time whether there was something to do or not, so that the wait tells nothing. */
export async function inEvenTime(work: () => Promise<void>): Promise<void> {
  await Promise.all([work(), pause(ANSWER_MS)]);
}
