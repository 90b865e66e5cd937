import { z } from "zod";
import { cutList, cutText } from "../../core/contract/fields";
import type { Database } from "../store/engine/database";
import { checkOf } from "../store/resume-checks";

const sentence = cutText(600);

/** What a diagnosis reads of a check. Checks are made on the device and stored as they came. */
export const checkSchema = z.object({
  score: z.number(),
  checks: cutList(
    z.object({
      id: z.string(),
      status: z.enum(["pass", "warn", "fail"]),
      label: sentence,
      detail: sentence,
      fix: sentence,
    }),
    30,
  ),
  rawText: z.string().optional(),
  sourceLabel: sentence.nullish(),
});

export async function storedCheck(database: Database, resumeId: string) {
  const kept = await checkOf(database, resumeId);
  if (!kept) return undefined;
  const { result, raw_text, source_label } = kept;
  return checkSchema.safeParse({ ...result, rawText: raw_text, sourceLabel: source_label }).data;
}
