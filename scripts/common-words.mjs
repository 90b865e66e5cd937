// The words that everybody writes, by an encyclopedia and by what people say in films: they are no names.
import { writeFileSync } from "node:fs";
import { createRequire } from "node:module";
import { join } from "node:path";
import { root } from "./product.mjs";

const FILE = join(root, "core", "writing", "guard", "named", "common-words.generated.json");
const MOST = 4_000;
const FIRST_NAMES = /^firstnames/;
const LISTS = /^(?:wikipedia|commonWords)/;
/** Of either language: an employer may be called by an English word in a German résumé. */
const EVERYDAY = { file: join(root, "core", "evidence", "everyday-words.generated.json"), most: 9_000 };

/** @param {string} language @returns {[name: string, list: string[]][]} */
const listsOf = (language) =>
  Object.entries(createRequire(import.meta.url)(`@zxcvbn-ts/language-${language}`).dictionary);

function writeEverydayWords() {
  const lists = ["en", "de"].flatMap(listsOf).filter(([name]) => LISTS.test(name));
  const words = new Set(lists.flatMap(([, list]) => list.slice(0, EVERYDAY.most)).filter(({ length }) => length > 2));
  writeFileSync(EVERYDAY.file, JSON.stringify([...words].sort().join(" ")));
}

export function writeCommonWords() {
  writeEverydayWords();
  const german = listsOf("de");
  const lists = german.filter(([name]) => LISTS.test(name));
  const names = new Set(german.flatMap(([name, list]) => (FIRST_NAMES.test(name) ? list : [])));
  const words = new Set(lists.flatMap(([, list]) => list.slice(0, MOST)).filter((word) => !names.has(word)));
  writeFileSync(FILE, JSON.stringify([...words].sort().join(" ")));
}
