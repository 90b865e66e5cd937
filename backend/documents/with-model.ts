import type { LanguageCode } from "../../core/contract/language";
import type { Rewording } from "../../core/writing/pen";
import { type Asker, hasModel } from "../model/ask";
import { translatedByModel, type WordingTask, wordedByModel } from "../model/wording";

/**
 * Writes by the rules, hands the texts that came up to the model, and writes again with its wordings, which the writer
 * holds against the facts. Without an answer the first writing stands. `isByModel`: every question was answered.
 */
export async function writtenWithModel<Written>(
  asker: Asker,
  { language, task }: { language: LanguageCode; task: WordingTask },
  write: (reword: Rewording) => Written,
): Promise<{ written: Written; isByModel: boolean }> {
  const wanted = new Map<WordingTask | "translation", string[]>();
  const byRules = write((plain, from, use) => {
    const job = from !== language ? "translation" : use === "summary" ? "summary" : task;
    wanted.set(job, [...(wanted.get(job) ?? []), plain]);
    return undefined;
  });
  if (!hasModel(asker.services)) return { written: byRules, isByModel: false };

  const answers = await Promise.all(
    [...wanted].map(async ([job, texts]) => {
      const answer = await (job === "translation"
        ? translatedByModel(asker, texts, language)
        : wordedByModel(asker, texts, { task: job, language }));
      return answer && texts.map((text, at) => [text, answer[at]] as const);
    }),
  );
  const wordings = new Map(answers.flatMap((pairs) => pairs ?? []));
  return {
    written: wordings.size ? write((plain) => wordings.get(plain)) : byRules,
    isByModel: !answers.includes(null),
  };
}
