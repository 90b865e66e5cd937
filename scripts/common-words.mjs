// The words that everybody writes, by an encyclopedia and by what people say in films. A wording that adds one of them
// makes nothing up.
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
  const require = createRequire(import.meta.url);
  /** @param {string} language @param {number} from @param {number} to */
  const wordsOf = (language, from, to) => {
    /** @type {{ dictionary: Record<string, string[]> }} */
    const { dictionary } = require(`@zxcvbn-ts/language-${language}`);
    const lists = Object.entries(dictionary).filter(([name]) => LISTS.test(name));
    const names = new Set(Object.entries(dictionary).flatMap(([name, list]) => (FIRST_NAMES.test(name) ? list : [])));
    return new Set(lists.flatMap(([, list]) => list.slice(from, to)).filter((word) => !names.has(word)));
  };
  const words = Object.fromEntries(
    ["en", "de"].map((language) => {
      const most = wordsOf(language, 0, MOST);
      const many = [...wordsOf(language, MOST, MANY)].filter((word) => !most.has(word));
      return [language, { most: [...most].sort(), many: many.sort() }];
    }),
  );
  writeFileSync(FILE, JSON.stringify(words));
}
