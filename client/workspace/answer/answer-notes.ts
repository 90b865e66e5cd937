import type { SuggestedAnswer } from "../../../core/contract/workspace";

/** The line under an answer field. */
export interface AnswerNote {
  kind: "ok" | "warn" | "err";
  text: string;
  /** The backend wrote it, in the person's language. */
  isWritten?: boolean;
}

export const PICKED: AnswerNote = { kind: "ok", text: "Picked from your material. Edit it so it sounds like you." };

const SOURCES: Record<SuggestedAnswer["basis"], string> = {
  "Your text": "what you typed",
  Evidence: "your confirmed evidence",
  LinkedIn: "your LinkedIn profile",
  Resume: "your resume",
};

/** Says where a suggestion came from, or that the material holds none. */
export function noteOf({ found, basis, missing }: SuggestedAnswer, hadText: boolean): AnswerNote {
  if (found) {
    const text = hadText
      ? `Improved from ${SOURCES[basis]}. Check it and change anything that isn't exactly right.`
      : `Drafted from ${SOURCES[basis]}. Check it and change anything that isn't exactly right.`;
    return { kind: "ok", text };
  }
  if (missing) return { kind: "warn", text: missing, isWritten: true };
  return { kind: "warn", text: "Your material doesn't answer this." };
}
