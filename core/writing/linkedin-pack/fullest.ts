import { saidIn } from "../../evidence/same-work";

/** Two figures in common are no chance, however their words stand: "150 to 200 covers a day", "buffet 150–200, team of 5". */
const TELLING_FIGURES = 2;
const HALF = 0.5;

function telling(line: string): (text: string) => boolean {
  const [says, halfSays] = [saidIn(line), saidIn(line, HALF)];
  return (text) => says(text) || ((text.match(/\d+/g) ?? []).length >= TELLING_FIGURES && halfSays(text));
}

/** Of lines that tell the same, the one that tells the most. */
export function fullest<Line extends { text: string }>(lines: readonly Line[]): Line[] {
  const longestFirst = lines
    .toSorted((one, other) => other.text.length - one.text.length)
    .map((line) => ({ line, tells: telling(line.text) }));
  const kept: typeof longestFirst = [];
  for (const one of longestFirst) if (!kept.some(({ tells }) => tells(one.line.text))) kept.push(one);
  return lines.filter((line) => kept.some((one) => one.line === line));
}
