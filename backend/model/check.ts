// The model checks what it wrote.
import type { Asker } from "./ask";
import { askAboutTexts } from "./texts";

const QUESTION =
  "Each text is a pair. A is what an applicant has said of their work; B is to stand for it in their application, worded " +
  "anew or translated. Does B claim anything that A does not? Look for other or larger work, a larger part in it, another " +
  "object, place, person or outcome, and remarks that belong to no application. " +
  "Other words, spelling, order, grammar and tone claim nothing.";

const KEEPS_ALL = " A statement of A that B leaves out counts too, but not the name of the employer alone.";

const ANSWER = '"" where B claims nothing more, or else those few words of B.';

interface Pair {
  /** What is true. */
  a: string;
  /** What is to be judged. */
  b: string;
}

/**
 * `keepsAll`: B stands for all of A, and does not only rest on it.
 *
 * Hears for each pair by which words B says more than A, "" for none. A pair that gets no answer is not heard of.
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
