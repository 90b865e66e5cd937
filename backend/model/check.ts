// The model checks what it wrote.
import type { Asker } from "./ask";
import { askAboutTexts } from "./texts";

const QUESTION =
  "Each text is a pair. A is what an applicant has said of their work; B is to stand for it in their application, worded " +
  "anew or translated. Does B claim anything that A does not? Compare what was done, to what, by whom, for whom, how often " +
  "and what came of it. Look for other or larger work, a larger part in it, another object, place, person or outcome, and " +
  "remarks that belong to no application. Other words for the same, spelling, order, grammar and tone claim nothing: " +
  'whoever "picked up the phone" has "answered calls", but whoever "passed tools to the fitter" has not "fitted engines".';

const KEEPS_ALL =
  " A statement of A that B leaves out counts too, above all one that makes the work smaller, such as a trial, a share in it or " +
  "how seldom it was, but not the name of the employer alone.";

const ANSWER = '"" where B claims nothing more, or else the few words that differ.';

interface Pair {
  /** What is true. */
  a: string;
  /** What is to be judged. */
  b: string;
}

/**
 * `keepsAll`: B stands for all of A, and does not only rest on it.
 *
 * Hears for each pair which words make B say more than A, "" for none. A pair that gets no answer is not heard of.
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
    { purpose: "check", instructions: QUESTION + (keepsAll ? KEEPS_ALL : ""), answer: ANSWER, growth: 0.1 },
    async (answers) => {
      for (const [text, more] of answers) {
        const pair = asked.get(text);
        if (pair) await onVerdict(pair, more);
      }
    },
  );
}
