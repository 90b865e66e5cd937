import { capitalised, type Rule } from "./rule";

const LONG = 140;
const LEAST_PIECE = 30;

/** A long sentence as two, cut where the second stands by itself. `starts` turns what follows the cut into a sentence. */
export const inTwo = (joint: RegExp, starts: (joint: string) => string): Rule => ({
  kind: "split",
  apply(sentence) {
    if (sentence.length < LONG) return sentence;
    const cut = [...sentence.matchAll(joint)].find(
      ({ index }) => index > LEAST_PIECE && sentence.length - index > LEAST_PIECE,
    );
    if (!cut) return sentence;
    const rest = starts(cut[0]) + sentence.slice(cut.index + cut[0].length);
    return `${sentence.slice(0, cut.index)}. ${capitalised(rest.trimStart())}`;
  },
});
