const LEAST_RESUME = 40;

/** Anything shorter is a line or two, not a résumé. */
export const isResumeText = (text: string | null | undefined): boolean => (text ?? "").trim().length > LEAST_RESUME;

/** Why what was read from a file is no résumé; empty when it may be one. */
export function faultOfReadText(text: string): string {
  if (text.includes("\0")) return "This file couldn't be read.";
  return isResumeText(text) ? "" : "We couldn't read enough text from this file. Try another one, or paste the text.";
}
