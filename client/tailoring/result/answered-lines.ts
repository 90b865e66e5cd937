import type { TailoringRun } from "../../../core/contract/tailoring";
import { ownLinesIn } from "../../../core/evidence/own-line";
import { lettersOf } from "../../../core/text/words";
import { textsOfDoc } from "../../../core/writing/resume/texts";

/** The lines of these answers that stand in the copy, and not in the résumé it was made from. */
export function answeredLines({ doc, originalText }: TailoringRun, answers: readonly string[]): string[] {
  const [copy, original] = [textsOfDoc(doc).join("\n"), originalText].map(lettersOf);
  return [...new Set(answers.flatMap(ownLinesIn))].filter((line) => {
    const told = lettersOf(line);
    return told && copy?.includes(told) && !original?.includes(told);
  });
}
