/*
 * Turns decisions about waiting lines into answers and saves them in at most two requests, one for
 * findings and one for guided answers. A line becomes quoted text through `withOwnLine`; a null
 * line sends the old answer back as ignored.
 */
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { withOwnLine } from "../../../core/evidence/answer-lines";
import { isFindingKey } from "../../../core/evidence/clarifications";
import type { LanguageCode } from "../../../core/text/language";
import { languageOf } from "../../../core/wording/tidy";
import { ceApi } from "../../access/ce-api";
import type { OwnLine } from "./LineFields";

interface Settled {
  waiting: WaitingAnswer;
  /** Null leaves the answer out of all documents, in its own words. */
  line: OwnLine | null;
}

function answerOf({ waiting: { key, question, answer, purpose }, line }: Settled, language: LanguageCode) {
  if (!line) return { key, question, answer, decision: "ignored" as const };
  const told = withOwnLine(line.text, purpose, languageOf(line.text, language), line.place);
  return { key, question, answer: told, decision: isFindingKey(key) ? ("provided" as const) : undefined };
}

/** Saves what a person has decided about lines that waited for their words. */
export async function settleLines(settled: readonly Settled[], language: LanguageCode): Promise<void> {
  // A request names one source for all its answers, hence the split. Findings go first and are
  // awaited: if they fail, the guided answers are not sent.
  for (const source of ["finding", "guided"] as const) {
    const answers = settled
      .filter(({ waiting: { key } }) => isFindingKey(key) === (source === "finding"))
      .map((one) => answerOf(one, language));
    // An empty group costs no request.
    if (answers.length) await ceApi("ce_answers_save", { answers, source });
  }
}
