import type { LanguageCode } from "../../core/text/language";
import { isUntranslated, type Wanted, type Wordings } from "../../core/writing/with-model/wording";
import { type Asker, hasModel } from "../model/ask";
import { type WordingTask, wordingsFor } from "../model/wording";

interface Order {
  language: LanguageCode;
  task: WordingTask;
  /** Also what the model has worded before. */
  anew?: boolean;
  /** Which document it is. */
  subject?: string;
  /** The summary is written for one job, by itself. */
  leavesSummary?: boolean;
}

/**
 * Writes by the rules, has the texts that came up worded, and writes again. Without an answer the first writing stands.
 * `open`: for so many texts no answer can be used. They are asked about again next time. A text that has a wording among
 * `known` keeps it.
 */
export async function writtenWithModel<Written>(
  asker: Asker,
  order: Order,
  write: (wordings: Wordings) => Promise<{ written: Written; wanted: Wanted[] }>,
  known: Wordings = new Map(),
): Promise<{ written: Written; open: number; wordings: Wordings }> {
  const byRules = await write(known);
  if (!hasModel(asker.services)) return { written: byRules.written, open: byRules.wanted.length, wordings: known };
  const asked = byRules.wanted.filter(
    ({ plain, use }) => !known.has(plain) && !(order.leavesSummary && use === "summary"),
  );
  const worded = await wordingsFor(asker, asked, order);
  const { written } = worded.size ? await write(new Map([...known, ...worded])) : byRules;
  const open = asked.filter((text) => {
    const wording = worded.get(text.plain) ?? null;
    return wording === null || isUntranslated(text, wording, order.language);
  });
  const answered = new Map([...known, ...worded]);
  for (const { plain } of open) answered.delete(plain);
  return { written, open: open.length, wordings: answered };
}
