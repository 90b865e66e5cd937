// Reading what somebody sent, and making a profile of it; much of either outside this process.
import { atsProfileOf } from "../../core/ats/profile/profile";
import type { Print } from "../../core/contract/print";
import type { Reading } from "../../core/reading/reading";
import { type KeptReading, readToKeep } from "../../core/reading/tidy-text";
import { linesOf } from "../../core/text/plain";
import { childProcess } from "../heavy/child-process";
import { workQueue } from "../heavy/queue";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import type profileTask from "./profile.child";
import type readingTask from "./reading.child";

const tooHeavy = () => new Refusal(422, "This text is too long to read as a resume. Shorten it and try again.");
export const readingQueue = workQueue({ atOnce: 2, mostWaiting: 12, deadlineMs: 15_000 });
export const readingLimits = { mostMegabytes: 512, tooHeavy };
const readApart = childProcess<typeof readingTask>(new URL("reading.child", import.meta.url), readingLimits);
const profileApart = childProcess<typeof profileTask>(new URL("profile.child", import.meta.url), readingLimits);

/** Three full pages are read faster than a process starts, whatever stands in them. */
const LONGEST_READ_HERE = 10_000;
const MOST_RUNS_READ_HERE = 400;
/** A profile takes a fifth of the time that its reading took. */
const LONGEST_PROFILED_HERE = 40_000;

/** A long academic résumé has 60,000 characters. Cards and findings are made in this process, so more is refused. */
const LONGEST_CAREER = { characters: 80_000, lines: 2_000 };

export function refuseEndless(text: string): void {
  if (text.length > LONGEST_CAREER.characters || linesOf(text).length > LONGEST_CAREER.lines) throw tooHeavy();
}

export async function read(sender: Sender, resume: string | Print): Promise<KeptReading> {
  const text = typeof resume === "string" ? resume : resume.map((run) => run.text).join("");
  const isSmall = text.length <= LONGEST_READ_HERE && (resume === text || resume.length <= MOST_RUNS_READ_HERE);
  return isSmall ? readToKeep(resume) : readingQueue(sender, (deadline) => readApart(resume, deadline));
}

export async function profileOf(sender: Sender, reading: Reading, about: Parameters<typeof atsProfileOf>[1]) {
  const length = reading.lines.reduce((sum, line) => sum + line.length, 0);
  if (length <= LONGEST_PROFILED_HERE) return atsProfileOf(reading, about);
  return readingQueue(sender, (deadline) => profileApart([reading, about], deadline));
}
