// Whether two texts tell of one piece of work, and whether one says what the other has said. A word in common is chance:
// "concert halls" stand in the line of whoever tunes there, and in that of whoever books them.
import { lettersOf, sharedStems, stemsOf } from "../text/words";

const FEWEST_SHARED = 3;
const LEAST_SHARE = 0.6;
const REPEATED = 0.75;
const SUMMED_UP = 0.5;
const FEWEST_REPEATED = 2;
const LONGEST_ENDING = 2;

const isFigure = (stem: string) => /^\d/.test(stem);

/** What tells one piece of work from the others of a job: neither its figures nor the job's own name. */
function tellingStems(text: string, job: string): Set<string> {
  const common = stemsOf(job);
  return new Set([...stemsOf(text)].filter((stem) => !isFigure(stem) && !common.has(stem)));
}

/** Sure, or false. `job`: the title and the employer, which all lines of a job may have in common. */
export function isSameWork(one: string, other: string, job = ""): boolean {
  const [own, others] = [tellingStems(one, job), tellingStems(other, job)];
  const shared = sharedStems(own, others);
  return shared >= FEWEST_SHARED && shared >= LEAST_SHARE * Math.min(own.size, others.size);
}

/** "Normteile" and "Normteilen", "cow" and "cows": no stem has every ending. */
const isOneWord = (one: string, other: string) =>
  Math.abs(one.length - other.length) <= LONGEST_ENDING && (one.startsWith(other) || other.startsWith(one));

/**
 * Makes ready to be asked whether a text says nothing but what is said already: no other figure, hardly another word.
 * `share`: of its words, as many are known then.
 */
export function saidIn(said: string, share = REPEATED): (text: string) => boolean {
  const [letters, stems] = [lettersOf(said), stemsOf(said)];
  const isKnown = (stem: string) =>
    stems.has(stem) || (!isFigure(stem) && [...stems].some((one) => isOneWord(one, stem)));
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
