import type { LanguageCode } from "../../core/text/language";
import type { Wanted, Wordings } from "../../core/writing/with-model/wording";
import { type Asker, hasModel } from "../model/ask";
import { type WordingTask, wordingsFor } from "../model/wording";

interface Order {
  language: LanguageCode;
  task: WordingTask;
  /** Also what the model has worded before. */
  anew?: boolean;
  /** The summary is written for one job, by itself. */
  leavesSummary?: boolean;
}

/**
 * Writes by the rules, has the texts that came up worded, and writes again. Without an answer the first writing stands.
 * `isByModel`: it answered for every text. A text that has a wording among `known` keeps it.
 */
export async function writtenWithModel<Written>(
  asker: Asker,
  order: Order,
  write: (wordings: Wordings) => Promise<{ written: Written; wanted: Wanted[] }>,
  known: Wordings = new Map(),
): Promise<{ written: Written; isByModel: boolean; wordings: Wordings }> {
  const byRules = await write(known);
  if (!hasModel(asker.services)) return { written: byRules.written, isByModel: false, wordings: known };
  const open = byRules.wanted.filter(
    ({ plain, use }) => !known.has(plain) && !(order.leavesSummary && use === "summary"),
  );
  const worded = await wordingsFor(asker, open, order);
  const { written } = worded.size ? await write(new Map([...known, ...worded])) : byRules;
  // What got no answer is asked for again next time.
  const answered = [...worded].filter(([, wording]) => wording !== null);
  return { written, isByModel: answered.length === worded.size, wordings: new Map([...known, ...answered]) };
}
