import { likeness, sharedStems, stemsOf } from "../../text/words";

/** Two texts with so much in common are one, worded twice; with so little, each says something else. */
const SAME = 0.5;
const OTHER = 0.2;
/** Names and figures stay in every language. */
const ENOUGH_SHARED = 2;

/**
 * A model that leaves one text out may count on, and each of its answers then stands under the number of another text. From
 * the first that plainly belongs elsewhere, none is to be trusted: these are their texts.
 */
export function slippedIn(asked: readonly string[], answers: ReadonlyMap<string, string>): Set<string> {
  const stems = new Map(asked.map((text) => [text, stemsOf(text)]));
  function belongsElsewhere(text: string, at: number): boolean {
    const [said, own = new Set<string>()] = [stemsOf(answers.get(text) ?? ""), stems.get(text)];
    if (likeness(said, own) >= OTHER) return false;
    return asked.some((other, place) => {
      const words = stems.get(other) ?? new Set<string>();
      const isNamed = !sharedStems(said, own) && sharedStems(said, words) >= ENOUGH_SHARED;
      return place !== at && (isNamed || likeness(said, words) >= SAME);
    });
  }
  const first = asked.findIndex(belongsElsewhere);
  return new Set(first < 0 ? [] : asked.slice(first));
}
