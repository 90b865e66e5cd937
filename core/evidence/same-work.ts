// Whether two texts tell of one piece of work, and whether one says what the other has said. A word in common is chance:
// "concert halls" stand in the line of whoever tunes there, and in that of whoever books them.
import { lettersOf, sharedStems, stemsOf } from "../text/words";

const FEWEST_SHARED = 3;
const LEAST_SHARE = 0.6;
const REPEATED = 0.75;
const SUMMED_UP = 0.5;
const FEWEST_REPEATED = 2;
const SHORTEST_WORD = 3;

const isFigure = (stem: string) => /^\d/.test(stem);

/**
 * Makes ready to be asked which other texts surely tell of the same work; all are given by their stems. Neither figures nor
 * the words of `job`, its title and employer, tell one piece of work from the others there.
 */
export function sameWorkAs(text: ReadonlySet<string>, job = ""): (other: ReadonlySet<string>) => boolean {
  const common = stemsOf(job);
  const telling = (stems: ReadonlySet<string>) =>
    new Set([...stems].filter((stem) => !isFigure(stem) && !common.has(stem)));
  const own = telling(text);
  return (other) => {
    const others = telling(other);
    const shared = sharedStems(own, others);
    return shared >= FEWEST_SHARED && shared >= LEAST_SHARE * Math.min(own.size, others.size);
  };
}

/** "Normteile" and "Normteilen", "cow" and "cows": no stemming knows every ending. */
const withoutEnding = (stem: string) =>
  isFigure(stem)
    ? [stem]
    : [stem, ...[stem.slice(0, -1), stem.slice(0, -2)].filter(({ length }) => length >= SHORTEST_WORD)];

/**
 * Makes ready to be asked whether a text says nothing but what is said already: no other figure, hardly another word.
 * `share`: of its words, as many are known then.
 */
export function saidIn(said: string, share = REPEATED): (text: string) => boolean {
  const [letters, stems] = [lettersOf(said), stemsOf(said)];
  const shortened = new Set([...stems].flatMap(withoutEnding));
  const isKnown = (stem: string) => shortened.has(stem) || withoutEnding(stem).some((one) => stems.has(one));
  return (text) => {
    if (letters.includes(lettersOf(text))) return true;
    const own = [...stemsOf(text)];
    const known = own.filter(isKnown).length;
    return (
      own.filter(isFigure).every((figure) => stems.has(figure)) &&
      known >= FEWEST_REPEATED &&
      known >= share * own.length
    );
  };
}

/** Whether a line of a profile only sums up what these lines about the same job tell. */
export const summedUpIn = (lines: readonly string[]) => saidIn(lines.join("\n"), SUMMED_UP);

/** Two figures in common are no chance, however their words stand: "150 to 200 covers a day", "buffet 150–200, team of 5". */
const TELLING_FIGURES = 2;

/** Makes ready to be asked whether a line tells all that another does, in whichever words. */
export function tellsAllOf(line: string, share?: number): (text: string) => boolean {
  const [says, halfSays] = [saidIn(line, share), saidIn(line, SUMMED_UP)];
  return (text) => says(text) || ((text.match(/\d+/g) ?? []).length >= TELLING_FIGURES && halfSays(text));
}
