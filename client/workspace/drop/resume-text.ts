const LEAST_RESUME = 40;
const LONGEST_NAME = 80;
const LONGEST_HEADLINE = 89;

/** Anything shorter is a line or two, not a résumé. */
export const isResumeText = (text: string | null | undefined): boolean => (text ?? "").trim().length > LEAST_RESUME;

/** Enough of a résumé for its owner to know which one it is. */
export function ceResumeSummary(text: string): { name: string; headline: string; words: number } {
  const [first = "", ...later] = text
    .split("\n")
    .map((line) => line.replace(/^#+/, "").trim())
    .filter(Boolean);
  const name = first.slice(0, LONGEST_NAME);
  const headline = later.find((line) => line.toLowerCase() !== name.toLowerCase() && line.length <= LONGEST_HEADLINE);
  return { name, headline: headline ?? "", words: text.match(/\S+/g)?.length ?? 0 };
}

/** Why what was read from a file is no résumé; empty when it may be one. */
export function faultOfReadText(text: string): string {
  if (text.includes("\0")) return "This file couldn't be read.";
  return isResumeText(text) ? "" : "We couldn't read enough text from this file. Try another one, or paste the text.";
}
