import { MOST_COMPARED } from "../../evidence/entries";
import { tellsAllOf } from "../../evidence/same-work";
import { sentencesIn } from "../../text/words";
import { asParagraph } from "../sentences";

const HALF = 0.5;

/** One piece of work in several sentences, each of them once: half of its words in common are enough there. */
export const sentencesOnce = (text: string): string =>
  asParagraph(
    fullest(
      sentencesIn(text).map((sentence) => ({ text: sentence })),
      HALF,
    ).map((one) => one.text),
  );

/** Of lines that tell the same, the one that tells the most. Each is held against every other, and no job has so many. */
export function fullest<Line extends { text: string }>(lines: readonly Line[], share?: number): Line[] {
  if (lines.length > MOST_COMPARED) return [...lines];
  const longestFirst = lines
    .toSorted((one, other) => other.text.length - one.text.length)
    .map((line) => ({ line, tells: tellsAllOf(line.text, share) }));
  const kept: typeof longestFirst = [];
  for (const one of longestFirst) if (!kept.some(({ tells }) => tells(one.line.text))) kept.push(one);
  return lines.filter((line) => kept.some((one) => one.line === line));
}
