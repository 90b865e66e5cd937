// @ts-check
// Dictionaries come as text that takes seconds to read. The build turns them into a form that loads at once. Plain
// JavaScript, because the build runs it.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { gunzipSync } from "node:zlib";

/** By language: each module with the name of its file. */
const WORD_LISTS = {
  en: [
    ["@cspell/dict-en_us", "en_US"],
    ["@cspell/dict-en-gb-mit", "en_GB"],
  ],
  de: [["@cspell/dict-de-de", "de_DE"]],
};

/** Beside the built backend; from the sources there is none. */
const PREPARED = fileURLToPath(new URL("word-lists", import.meta.url));

/** @param {string[]} list */
const asDelivered = ([module = "", name]) => fileURLToPath(new URL(`${name}.trie.gz`, import.meta.resolve(module)));

/**
 * The files of a language, prepared if they can be.
 * @param {keyof typeof WORD_LISTS} language
 */
export const wordListFiles = (language) =>
  WORD_LISTS[language].map((list) => {
    const prepared = join(PREPARED, `${list[1]}.btrie`);
    return existsSync(prepared) ? prepared : asDelivered(list);
  });

/** @param {string} backend the folder of the built backend */
export async function prepareWordLists(backend) {
  const { decodeTrie, encodeITrieToBTrie } = await import("cspell-trie-lib");
  const folder = join(backend, "word-lists");
  mkdirSync(folder, { recursive: true });
  for (const list of Object.values(WORD_LISTS).flat()) {
    const words = decodeTrie(gunzipSync(readFileSync(asDelivered(list))));
    writeFileSync(join(folder, `${list[1]}.btrie`), encodeITrieToBTrie(words));
  }
}
