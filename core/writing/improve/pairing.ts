import { sharedStems, stemsOf } from "../../text/words";

export interface Likeness<Item> {
  /** Items with the same key are the same one; the surest key first. */
  keys: ((item: Item) => string | undefined)[];
  /** By which those that no key pairs are compared. */
  text: (item: Item) => string;
}

/** Of the shorter text's telling words, so many stand in another version of it. */
const LEAST_SHARED = 0.5;
/** Each is held against every other. */
const MOST_COMPARED = 60;
const LONGEST_COMPARED = 600;

/** Which item of a later version each item of a list has become, by their positions. */
export function paired<Item>(earlier: readonly Item[], later: readonly Item[], { keys, text }: Likeness<Item>) {
  const pairs = new Map<number, number>();
  const [left, right] = [new Map(earlier.entries()), new Map(later.entries())];
  function pair(from: number, to: number): void {
    if (!left.has(from) || !right.has(to)) return;
    pairs.set(from, to);
    left.delete(from);
    right.delete(to);
  }

  for (const keyOf of keys) {
    const places = new Map<string | undefined, number[]>();
    for (const [at, item] of right) {
      const key = keyOf(item);
      if (key) places.get(key)?.push(at) ?? places.set(key, [at]);
    }
    for (const [at, item] of left) pair(at, places.get(keyOf(item))?.shift() ?? -1);
  }

  const stemmed = (rest: typeof left) =>
    [...rest]
      .slice(0, MOST_COMPARED)
      .map(([at, item]) => ({ at, stems: stemsOf(text(item).slice(0, LONGEST_COMPARED)) }));
  const others = stemmed(right);
  const alike = stemmed(left).flatMap(({ at: from, stems }) =>
    others.map((other) => {
      const share = sharedStems(stems, other.stems) / (Math.min(stems.size, other.stems.size) || 1);
      return { from, to: other.at, share };
    }),
  );
  for (const { from, to, share } of alike.sort((one, other) => other.share - one.share))
    if (share >= LEAST_SHARED) pair(from, to);
  return pairs;
}
