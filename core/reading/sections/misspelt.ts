// "Kentnisse", "Refrences", "Work Experiance": headings with a slip are headings.

const SHORTEST = 8;
const LATIN_WORD = new RegExp(`^[a-zäöüß]{${SHORTEST},}$`);
/** Words of their own. */
const REAL_WORDS = new Set(["sprechen", "schilling"]);
/** They end longer words, too: "Sprachkentnisse". */
const ENDINGS = ["kenntnisse", "fähigkeiten", "erfahrung", "zertifikate"];

const withoutDoubles = (word: string) => word.replace(/(\p{L})\1+/gu, "$1");
/** People mostly mistake a vowel, an "h" or one of two equal letters. */
const skeletonOf = (word: string) => withoutDoubles(word).replace(/(?!^)[aeiouyäöüh]/g, "");

/** One letter is lost, added, another one, or has changed places with the next. */
function isNear(written: string, meant: string): boolean {
  const [one, other] = [withoutDoubles(written), withoutDoubles(meant)];
  let [start, end] = [0, 0];
  while (start < one.length && one[start] === other[start]) start++;
  while (end < Math.min(one.length, other.length) - start && one.at(-1 - end) === other.at(-1 - end)) end++;
  const [left, right] = [one.slice(start, one.length - end), other.slice(start, other.length - end)];
  return Math.max(left.length, right.length) < 2 || (left.length === 2 && [...left].reverse().join("") === right);
}

/** Gives each word as it was meant, of those in the lists; "*" before one stands for the beginning of a longer word. */
export function speller(lists: readonly string[]): (word: string) => string {
  const words = lists.flatMap((list) => list.split(/\s+/)).map((word) => word.replace(/^\*/, ""));
  const meant = new Map<string, string[]>();
  for (const word of words)
    if (LATIN_WORD.test(word)) meant.set(skeletonOf(word), [...(meant.get(skeletonOf(word)) ?? []), word]);
  return (word) => {
    if (!LATIN_WORD.test(word) || REAL_WORDS.has(word)) return word;
    const whole = meant.get(skeletonOf(word))?.find((other) => isNear(word, other));
    if (whole) return whole;
    for (const ending of ENDINGS)
      for (const length of [-1, 1]) {
        const start = word.length - ending.length - length;
        if (start >= 0 && skeletonOf(word.slice(start)) === skeletonOf(ending) && isNear(word.slice(start), ending))
          return word.slice(0, start) + ending;
      }
    return word;
  };
}
