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
