import { hash } from "node:crypto";
import { z } from "zod";
import { resumeText } from "../../core/contract/fields";
import { settled } from "../../core/evidence/settled";
import { readResume } from "../../core/reading/read";
import type { Reading } from "../../core/reading/reading";
import { linesOf } from "../../core/text/plain";
import { LONGEST_READ_HERE, readingLimits, readingQueue } from "../ats/profile";
import { childProcess } from "../heavy/child-process";
import type { Sender } from "../http/sender";
import type { Database } from "../store/engine/database";
import { correctionsOf, keptReading } from "../store/evidences";
import { checkOf } from "../store/resume-checks";
import type { ResumeRow } from "../store/resumes";
import type readingTask from "./reading.child";

const readApart = childProcess<typeof readingTask>(new URL("reading.child", import.meta.url), readingLimits);

/** Reads a text that somebody sent; a long one outside this process. */
export async function readingOf(sender: Sender, text: string): Promise<Reading> {
  return text.length <= LONGEST_READ_HERE
    ? readResume(text)
    : readingQueue(sender, (deadline) => readApart(text, deadline));
}

/** A long academic résumé has 60,000 characters. Cards and findings are made in this process, so more is refused. */
const LONGEST_CAREER = { characters: 80_000, lines: 2_000 };

export function refuseEndless(text: string): void {
  if (text.length > LONGEST_CAREER.characters || linesOf(text).length > LONGEST_CAREER.lines)
    throw readingLimits.tooHeavy();
}

export const digestOf = (text: string) => hash("sha256", text);

const withTidyText = z.object({ tidyText: resumeText.min(1) });

/** The profile of a checked PDF keeps a text in which its columns stand apart, which reads better than the raw one. */
export const tidyTextIn = (profile: unknown): string | undefined => withTidyText.safeParse(profile).data?.tidyText;

/** What a résumé says, as its owner has set it right. */
export async function settledReading(database: Database, sender: Sender, resume: ResumeRow): Promise<Reading> {
  return settled(await readingOfResume(database, sender, resume), await correctionsOf(database, resume.id));
}

/** What was read, before any corrections. */
export async function readingOfResume(database: Database, sender: Sender, { id, text }: ResumeRow): Promise<Reading> {
  const kept = await keptReading(database, id, digestOf(text));
  if (kept) return kept;
  const check = await checkOf(database, id);
  const tidyText = (check?.raw_text === text && tidyTextIn(check.profile)) || text;
  refuseEndless(tidyText);
  return readingOf(sender, tidyText);
}
