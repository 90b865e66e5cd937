import type { Print } from "../../contract/print";
import { groupsOf } from "../lines/line";

const LEAST_TEXTS = 3;
/** A sign stands so far before the text that it belongs to. */
const BEFORE_TEXT = 30;

/** Some designs print their whole side column on each page: name, address and whatever else it holds are told once. */
export function withoutRepeatedParts(print: Print): { own: Print; again: Print } {
  const first = new Map<string, number>();
  const isAgain = ({ x, y, text, page }: Print[number]) => {
    const key = `${x} ${y} ${text}`;
    if (!first.has(key)) first.set(key, page);
    return first.get(key) !== page;
  };
  const repeated = groupsOf(print.filter(isAgain), ({ page }) => page);
  const again = new Set(
    [...repeated.values()].flatMap((runs) => {
      const texts = runs.filter(({ text }) => /\p{L}{3}/u.test(text));
      // A bullet in the text beside it may stand where one stood before.
      const left = Math.min(...texts.map(({ x }) => x)) - BEFORE_TEXT;
      const right = Math.max(...texts.map(({ x, width }) => x + width));
      return texts.length < LEAST_TEXTS ? [] : runs.filter(({ x }) => x >= left && x <= right);
    }),
  );
  return { own: print.filter((run) => !again.has(run)), again: [...again] };
}
