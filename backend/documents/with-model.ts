import type { LanguageCode } from "../../core/text/language";
import type { Wanted, Wordings } from "../../core/writing/pen";
import { type Asker, hasModel } from "../model/ask";
import { translatedByModel, type WordingTask, wordedByModel } from "../model/wording";

/**
 * Writes by the rules, hands the texts that came up to the model, and writes again with its wordings, which the writer
 * holds against the facts. Without an answer the first writing stands. `isByModel`: every question was answered.
 * A text that has a wording among `known` keeps it, and the model is not asked again.
 */
export async function writtenWithModel<Written>(
  asker: Asker,
  { language, task }: { language: LanguageCode; task: WordingTask },
  write: (wordings: Wordings) => Promise<{ written: Written; wanted: Wanted[] }>,
  known: Wordings = new Map(),
): Promise<{ written: Written; isByModel: boolean; wordings: Wordings }> {
  const byRules = await write(known);
  if (!hasModel(asker.services)) return { written: byRules.written, isByModel: false, wordings: known };

  const jobs = new Map<WordingTask | "translation", string[]>();
  for (const { plain, from, use } of byRules.wanted.filter(({ plain }) => !known.has(plain))) {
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
  const wordings = new Map([
    ...known,
    ...answers.flatMap((pairs) => pairs ?? []).flatMap(([plain, text]) => (text ? [[plain, text] as const] : [])),
  ]);
  const { written } = wordings.size > known.size ? await write(wordings) : byRules;
  return { written, isByModel: !answers.includes(null), wordings };
}
