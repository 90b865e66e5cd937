// Rules that recognise something hold no German and no Thai words: these stand in the file of their language.
import { fileURLToPath } from "node:url";
import { parseSync, Visitor } from "vite";
import { sourcesLike } from "./import-graph.mjs";

/** @import { Source } from "./import-graph.mjs" */

/** Where the words have moved out; `letters.ts` mends single letters. A folder is added with its last file. */
const RULES = /^core\/reading\/(?:dates\.ts$|entries\/|lines\/(?!letters)|print\/)(?!.*\.test\.ts$)/;
const GERMAN = "core/reading/patterns/de.ts";
const ENGLISH = "core/reading/patterns/en.ts";

/**
 * The strings and expressions of a file as they are written, with their lines.
 * @param {Source} file
 */
function literalsOf({ path, source }) {
  /** @type {{ text: string, line: number }[]} */
  const found = [];
  /** @param {{ start: number, end: number }} node */
  const add = ({ start, end }) => {
    found.push({ text: source.slice(start, end), line: source.slice(0, start).split("\n").length });
  };
  new Visitor({ Literal: add, TemplateElement: add }).visit(parseSync(path, source).program);
  return found;
}

/** @param {string} text */
const wordsOf = (text) => text.replace(/\\[a-zA-Z]/g, " ").match(/[\p{L}\p{M}]{3,}/gu) ?? [];

/**
 * One line for each literal with a word of another language than the code's.
 * @param {Source[]} files
 */
export function wordFaults(files) {
  /** @param {string} path */
  const listed = (path) => files.filter((file) => file.path === path).flatMap(literalsOf);
  const english = new Set(listed(ENGLISH).flatMap(({ text }) => wordsOf(text)));
  const german = new Set(
    listed(GERMAN)
      .flatMap(({ text }) => wordsOf(text))
      .filter((word) => !english.has(word)),
  );
  /** @param {string} word */
  const isForeign = (word) => /[ก-ฮ]/.test(word) || /\p{L}[äöü]\p{Ll}|ß/u.test(word) || german.has(word);
  return files
    .filter(({ path }) => RULES.test(path))
    .flatMap((file) =>
      literalsOf(file).flatMap(({ text, line }) => {
        const words = wordsOf(text.replaceAll("a-zäöü", "")).filter(isForeign);
        return words.length ? `${file.path}:${line} holds words of a language: ${words.join(", ")}` : [];
      }),
    );
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const faults = wordFaults(sourcesLike(/^core\/reading\/.*\.ts$/));
  for (const fault of faults) console.error(fault);
  process.exit(faults.length ? 1 : 0);
}
