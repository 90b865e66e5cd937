// The German words that everybody writes, by an encyclopedia and by what people say in films. They are parts of longer words,
// and no names.
import { writeFileSync } from "node:fs";
import { createRequire } from "node:module";
import { join } from "node:path";
import { root } from "./product.mjs";

const FILE = join(root, "core", "writing", "guard", "named", "common-words.generated.json");
const MOST = 1_500;
const MANY = 4_000;
const FIRST_NAMES = /^firstnames/;
const LISTS = /^(?:wikipedia|commonWords)/;

export function writeCommonWords() {
  /** @type {{ dictionary: Record<string, string[]> }} */
  const { dictionary } = createRequire(import.meta.url)("@zxcvbn-ts/language-de");
  const lists = Object.entries(dictionary).filter(([name]) => LISTS.test(name));
  const names = new Set(Object.entries(dictionary).flatMap(([name, list]) => (FIRST_NAMES.test(name) ? list : [])));
  /** @param {number} from @param {number} to */
  const wordsOf = (from, to) =>
    new Set(lists.flatMap(([, list]) => list.slice(from, to)).filter((word) => !names.has(word)));
  const most = wordsOf(0, MOST);
  const many = [...wordsOf(MOST, MANY)].filter((word) => !most.has(word));
  writeFileSync(FILE, JSON.stringify({ most: [...most].sort(), many: many.sort() }));
}
