import type { Print, Run } from "../../contract/print";
import { groupsOf } from "../lines/line";

const LEAST_TEXTS = 3;
/** A sign stands so far before the text that it belongs to. */
const BEFORE_TEXT = 30;

/** Some designs print their whole side column on each page: name, address and whatever else it holds are told once. */
export function withoutRepeatedParts(print: Print): { own: Print; again: Print } {
  const first = new Map<string, number>();
  const isAgain = ({ x, y, text, page }: Run) => {
    const key = `${x} ${y} ${text}`;
    if (!first.has(key)) first.set(key, page);
    return first.get(key) !== page;
  };
  const repeated = new Set(print.filter(isAgain));
  const again = new Set(
    [...groupsOf(print, ({ page }) => page).values()].flatMap((runs) => {
      const others = runs.filter((run) => !repeated.has(run));
      // Two jobs with one title may stand at the same height of two pages, but what is told of them differs.
      const edges = new Set(others.map(({ x }) => x));
      const texts = runs.filter((run) => repeated.has(run) && !edges.has(run.x) && /\p{L}{3}/u.test(run.text));
      const left = Math.min(...texts.map(({ x }) => x)) - BEFORE_TEXT;
      const right = Math.max(...texts.map(({ x, width }) => x + width));
      const isBeside = ({ x }: Run) => x >= left && x <= right;
      return texts.length < LEAST_TEXTS || others.some(isBeside) ? [] : runs.filter(isBeside);
    }),
  );
  return { own: print.filter((run) => !again.has(run)), again: [...again] };
}
