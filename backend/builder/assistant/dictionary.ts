// The German word list takes two seconds and 200 MB to unpack, so the lists live in a thread that ends when unused.
import { fileURLToPath } from "node:url";
import { Worker } from "node:worker_threads";
import type { Dictionary, SpeltLanguage } from "../../../core/wording/spelling";

const WORD_LISTS: Record<SpeltLanguage, [module: string, file: string][]> = {
  en: [
    ["@cspell/dict-en_us", "en_US.trie.gz"],
    ["@cspell/dict-en-gb-mit", "en_GB.trie.gz"],
  ],
  de: [["@cspell/dict-de-de", "de_DE.trie.gz"]],
};

/**
 * Counted from the last question, since each one restarts the timer.
 */
const IDLE_MS = 10 * 60_000;

/** Answers each list of words with those that are known, in the order of asking. Sent as text: it imports nothing. */
function lookUpWords({ decodeTrie }: typeof import("cspell-trie-lib"), files: string[]): void {
  const { parentPort } = process.getBuiltinModule("node:worker_threads");
  const { readFileSync } = process.getBuiltinModule("node:fs");
  const { gunzipSync } = process.getBuiltinModule("node:zlib");
  // The lists are unpacked once, before the listener is attached. Words posted meanwhile wait in
  // the port's queue and are answered afterwards.
  const tries = files.map((file) => decodeTrie(gunzipSync(readFileSync(file))));
  parentPort?.on("message", (words: string[]) =>
    parentPort.postMessage(words.filter((word) => tries.some((trie) => trie.hasWord(word, true)))),
  );
}

type LookUp = (words: string[]) => Promise<string[]>;

const open = new Map<SpeltLanguage, LookUp>();

function openDictionary(language: SpeltLanguage): LookUp {
  // A package name resolves to the URL of its entry file, and the list is then looked up in the
  // same folder as that entry.
  const files = WORD_LISTS[language].map(([module, file]) => fileURLToPath(new URL(file, import.meta.resolve(module))));
  const library = JSON.stringify(import.meta.resolve("cspell-trie-lib"));
  // The function's own source is pasted in, so it can use only its parameters and globals; a name
  // from this module would be undefined there. JSON.stringify makes the paths valid literals,
  // backslashes included.
  const call = `import(${library}).then((library) => (${lookUpWords})(library, ${JSON.stringify(files)}))`;
  const worker = new Worker(call, { eval: true, execArgv: [] });
  // The thread answers one message after another, so the oldest entry belongs to the next reply
  // and no ids are needed.
  const waiting: { resolve(known: string[]): void; reject(failure: Error): void }[] = [];
  const close = () => {
    clearTimeout(idle);
    open.delete(language);
    void worker.terminate();
  };
  const idle = setTimeout(close, IDLE_MS).unref();
  worker.on("message", (known: string[]) => waiting.shift()?.resolve(known));
  worker.on("error", (failure) => {
    // Leaves the map before the callers hear of the failure, so a retry opens a new thread.
    close();
    for (const { reject } of waiting.splice(0)) reject(failure);
  });
  worker.unref();
  return (words) =>
    new Promise((resolve, reject) => {
      idle.refresh();
      waiting.push({ resolve, reject });
      worker.postMessage(words);
    });
}

export const dictionary: Dictionary = async (words, language) => {
  const lookUp = open.get(language) ?? openDictionary(language);
  // No await stands between get and set, so two calls at once share one thread.
  open.set(language, lookUp);
  return new Set(await lookUp(words));
};
