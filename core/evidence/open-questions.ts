// What the guided steps and Odalie ask: one list, one set of keys.

import type { LinePurpose } from "../contract/answer-line";
import type { Diagnosis } from "../contract/workspace";
import type { LanguageCode } from "../text/language";
import { contradictionKey } from "./clarifications";

/** Its answer is saved under the key. */
export interface OpenQuestion {
  key: string;
  label: string;
  detail?: string | undefined;
  /** Set where the answer becomes a line of a résumé. */
  becomes?: LinePurpose | undefined;
}

const MOST_CONTRADICTIONS = 3;
const MOST_QUESTIONS = 5;
/** A question that shares this many words with a contradiction asks the same again. */
const SHARED_WORDS = 2;

/** The page translates the English one as it paints it; who speaks it needs it at once. */
const WHICH_IS_CORRECT: Record<LanguageCode, (between: string) => string> = {
  en: (between) => `Which is correct? ${between}`,
  de: (between) => `Was ist richtig? ${between}`,
  th: (between) => `ข้อใดถูกต้อง ${between}`,
};

const wordsOf = (text: string) => new Set(text.toLowerCase().match(/[\p{L}\p{N}]{4,}/gu));

/** What only the person can answer: contradictions first, then what their material leaves open. */
export function questionsOf(
  diagnosis: Pick<Diagnosis, "contradictions" | "missingEvidence" | "askedForLines">,
  language: LanguageCode = "en",
): OpenQuestion[] {
  const contradictions = diagnosis.contradictions.slice(0, MOST_CONTRADICTIONS);
  const asked = contradictions.map(({ between, detail }) => wordsOf(`${between} ${detail}`));
  const isCovered = (entry: string) =>
    asked.some((words) => [...wordsOf(entry)].filter((word) => words.has(word)).length >= SHARED_WORDS);
  return [
    ...contradictions.map((found) => ({
      key: contradictionKey(found),
      label: WHICH_IS_CORRECT[language](found.between),
      detail: found.detail,
    })),
    ...diagnosis.missingEvidence
      .filter((entry) => !isCovered(entry))
      .map((entry) => {
        const becomes = diagnosis.askedForLines?.[entry];
        return { key: entry, label: entry, ...(becomes && { becomes }) };
      }),
  ].slice(0, MOST_QUESTIONS);
}
