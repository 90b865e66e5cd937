import type { LanguageCode } from "../../core/contract/language";
import type { Wanted, Wordings } from "../../core/writing/pen";
import { type Asker, hasModel } from "../model/ask";
import { translatedByModel, type WordingTask, wordedByModel } from "../model/wording";

/**
 * Writes by the rules, hands the texts that came up to the model, and writes again with its wordings, which the writer
 * holds against the facts. Without an answer the first writing stands. `isByModel`: every question was answered.
 */
export async function writtenWithModel<Written>(
  asker: Asker,
  { language, task }: { language: LanguageCode; task: WordingTask },
  write: (wordings: Wordings) => Promise<{ written: Written; wanted: Wanted[] }>,
): Promise<{ written: Written; isByModel: boolean }> {
  const byRules = await write(new Map());
  if (!hasModel(asker.services)) return { written: byRules.written, isByModel: false };

  const jobs = new Map<WordingTask | "translation", string[]>();
  for (const { plain, from, use } of byRules.wanted) {
    const job = from !== language ? "translation" : use === "summary" ? "summary" : task;
    jobs.set(job, [...(jobs.get(job) ?? []), plain]);
  }
  const answers = await Promise.all(
    [...jobs].map(async ([job, texts]) => {
      const answer = await (job === "translation"
        ? translatedByModel(asker, texts, language)
        : wordedByModel(asker, texts, { task: job, language }));
      return answer && texts.map((text, at) => [text, answer[at]] as const);
    }),
  );
  const wordings = new Map(
    answers.flatMap((pairs) => pairs ?? []).flatMap(([plain, text]) => (text ? [[plain, text] as const] : [])),
  );
  const { written } = wordings.size ? await write(wordings) : byRules;
  return { written, isByModel: !answers.includes(null) };
}
