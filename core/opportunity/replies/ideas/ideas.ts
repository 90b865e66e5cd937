// What employers write about, whatever their words and their language. A mail is known by the ideas that meet in it.
import { english, type Idea } from "./english";
import { german } from "./german";
import { thai } from "./thai";

const oneOf = (words: string) =>
  words
    .split(" ")
    .sort((one, other) => other.length - one.length)
    .join("|")
    .replaceAll("_", " ")
    .replaceAll("-", "\\p{L}*");

const PATTERNS = (Object.keys(english) as Idea[]).map((idea) => {
  const words = oneOf(`${english[idea]} ${german[idea]}`);
  return [idea, new RegExp(`(?<![\\p{L}'])(?:${words})(?!\\p{L})|${oneOf(thai[idea])}`, "gu")] as const;
});
const SIGNS = /[?!]|\d+/g;

/** The ideas of a text in their order; question marks, exclamation marks and numbers are some too. */
export function ideasIn(text: string): string[] {
  const plain = text.toLowerCase().replace(/[’‘`´]/g, "'");
  const signs = Array.from(plain.matchAll(SIGNS), ({ 0: sign, index }) => ({
    idea: /\d/.test(sign) ? "#" : sign,
    index,
  }));
  const found = PATTERNS.flatMap(([idea, pattern]) =>
    Array.from(plain.matchAll(pattern), ({ index }) => ({ idea, index })),
  );
  return [...found, ...signs].sort((one, other) => one.index - other.index).map(({ idea }) => idea);
}
