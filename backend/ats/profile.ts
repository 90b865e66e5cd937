/*
 * Makes a profile from a plain text or from the runs of a print. Small input is handled at once in
 * this process; larger input waits in a queue that lets two through at a time, and goes to a child
 * process with a memory limit.
 */
import { atsProfileFromText } from "../../core/ats/profile/profile";
import { childProcess } from "../heavy/child-process";
import { workQueue } from "../heavy/queue";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import type profileTask from "./profile.child";

/** Three full pages are read faster than a process starts, whatever stands in them. */
export const LONGEST_READ_HERE = 10_000;
const MOST_RUNS_READ_HERE = 400;

const tooHeavy = () => new Refusal(422, "This text is too long to read as a resume. Shorten it and try again.");
export const readingQueue = workQueue({ atOnce: 2, mostWaiting: 12, deadlineMs: 15_000, overdue: tooHeavy });
export const readingLimits = { mostMegabytes: 512, tooHeavy };
const readApart = childProcess<typeof profileTask>(new URL("profile.child", import.meta.url), readingLimits);

/** The profile in a text that somebody sent. */
export async function profileOf(sender: Sender, ...given: Parameters<typeof atsProfileFromText>) {
  const [resume] = given;
  const text = typeof resume === "string" ? resume : resume.map((run) => run.text).join("");
  // For a string the first comparison is true and the count of runs is skipped, as its length
  // would count characters. A print of 401 runs is not small, however short its text.
  const isSmall = text.length <= LONGEST_READ_HERE && (resume === text || resume.length <= MOST_RUNS_READ_HERE);
  if (isSmall) return atsProfileFromText(...given);
  return readingQueue(sender, (deadline) => readApart(given, deadline));
}
