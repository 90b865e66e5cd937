// The model checks what it wrote.
import type { Asker } from "./ask";
import { askAboutTexts } from "./texts";

const QUESTION =
  "Each text is a pair. A is what an applicant did, in their own words. B is to stand in its place in their application, worded " +
  "anew or translated. Would an employer who reads B believe more of the applicant than A says?\n" +
  "B says more with another or a further task, skill, tool, object or customer; a harder task in place of a simple one; a larger " +
  "part in the work, or the work of somebody whom they only helped; more often, for longer or for more people; a purpose, a " +
  "result or praise that A does not state.\n" +
  "B says the same if it has other words for the same work, a more formal tone, another order or form, or what A plainly implies.\n";

const KEEPS_ALL =
  "B also says more if it drops what makes the work smaller, such as a trial, a share in it or how seldom it was, or leaves out " +
  "another of A's statements. The name of the employer alone may go.\n";

const EXAMPLES = `Examples:
A "Picked up the phone in a taxi office", B "Took calls for a taxi firm": same
A "Wrote down who came to the yoga class", B "Kept the attendance list of a yoga class": same
A "Hab im Freibad die Becken sauber gemacht", B "Reinigung der Schwimmbecken im Freibad": same
A "Passed tools to the boiler fitter", B "Fitted boilers": Fitted
A "Watered the greenhouse", B "Watered the greenhouse, raising its yield": raising its yield
A "Kartoffeln in der Kantine geschält", B "In der Kantine gekocht": gekocht
A "Spenden sortiert", B "Spenden sorgfältig sortiert und verteilt": sorgfältig, verteilt
`;

const ANSWER = '"same", or else the few words by which B says more.';
const SAME = /^\P{L}*same\P{L}*$/iu;

interface Pair {
  /** What is true. */
  a: string;
  /** What is to be judged. */
  b: string;
}

/**
 * `keepsAll`: B stands for all of A, and does not only rest on it.
 *
 * Hears for each pair which words make B say more than A, "" for none. A pair that gets no answer is not heard of,
 * and then the person's own words stand.
 */
export async function claimingMore<Judged extends Pair>(
  asker: Asker,
  pairs: readonly Judged[],
  { keepsAll }: { keepsAll: boolean },
  onVerdict: (pair: Judged, more: string) => Promise<void>,
): Promise<void> {
  const asked = new Map(pairs.map((pair) => [{ A: pair.a, B: pair.b }, pair]));
  await askAboutTexts(
    asker,
    [...asked.keys()],
    { purpose: "check", instructions: QUESTION + (keepsAll ? KEEPS_ALL : "") + EXAMPLES, answer: ANSWER, growth: 0.1 },
    async (answers) => {
      for (const [text, said] of answers) {
        const pair = asked.get(text);
        if (pair && said) await onVerdict(pair, SAME.test(said) ? "" : said);
      }
    },
  );
}
