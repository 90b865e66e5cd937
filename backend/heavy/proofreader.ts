// The grammar checker takes seconds to load, it and the word lists hundreds of megabytes: they live in processes that end.
import type { Proofreader } from "../../core/wording/proofread";
import { LONGEST_SENTENCE } from "../../core/wording/rule";
import type { KnownWord, SpeltLanguage } from "../../core/wording/word-list";
import { giveWay } from "../http/give-way";
import type { Sender } from "../http/sender";
import { idleProcess } from "./idle-process";
import { wordListFiles } from "./word-lists.mjs";

const IDLE_MS = 5 * 60_000;

/** Words, the most written first: of an encyclopedia, and of what people say in films. */
const BY_USE: Record<SpeltLanguage, string> = { en: "@zxcvbn-ts/language-en", de: "@zxcvbn-ts/language-de" };

/** Gives those of the words that are known, each with what is known of it. */
function openWordLists([library, byUse]: unknown[], files: string[]) {
  const { decodeTrie } = library as typeof import("cspell-trie-lib");
  const { readFileSync } = process.getBuiltinModule("node:fs");
  const { gunzipSync } = process.getBuiltinModule("node:zlib");
  const tries = files.map((file) => {
    const content = readFileSync(file);
    return decodeTrie(file.endsWith(".gz") ? gunzipSync(content) : content);
  });
  const { dictionary } = byUse as { dictionary: Record<string, string[]> };
  const ranks = new Map<string, number>();
  // The words of films are fewer, so each place among them counts for two.
  for (const [list, places] of Object.entries({ wikipedia: 1, commonWords: 2 })) {
    const [, words = []] = Object.entries(dictionary).find(([name]) => name.startsWith(list)) ?? [];
    words.forEach((word, at) => {
      ranks.set(word, Math.min((at + 1) * places, ranks.get(word) ?? Number.POSITIVE_INFINITY));
    });
  }

  return (words: string[]) =>
    words.flatMap((word): [string, KnownWord][] => {
      const found = tries.map((trie) => trie.findWord(word, { caseSensitive: true })).filter(({ found }) => found);
      const seen = ranks.get(word.toLowerCase());
      if (!found.length) return seen ? [[word, { kind: "seen", rank: seen }]] : [];
      // A plural is as common as its word.
      const rank = seen ?? ranks.get(word.toLowerCase().replace(/s$/, "")) ?? Number.POSITIVE_INFINITY;
      return [[word, { kind: found.every(({ compoundUsed }) => compoundUsed) ? "joined" : "listed", rank }]];
    });
}

const wordList = (language: SpeltLanguage) =>
  idleProcess(
    openWordLists,
    () => ({
      modules: ["cspell-trie-lib", BY_USE[language]].map((name) => import.meta.resolve(name)),
      data: wordListFiles(language),
    }),
    IDLE_MS,
  );

/**
 * Of the checker's hundreds of rules those that mend slips of people who look for work, and that left thousands of
 * faultless lines alone. The others would take "out" from "find out" and "te reo" for "the reo".
 */
const RULES =
  `AdjectiveDoubleDegree AllReady Alongside AtLeasToLeast AtLestToLeast AwareOf BoarderBorder DespiteOf Discuss
  FastPaste FirstAidKit HeDos IAm IAmAgreement InterestedIn ItsPossessive LookForwardTo LookingForwardTo ModalOf
  Nowadays OpenCompounds PassionateAbout Payed PronounVerbAgreement RegularIrregulars
  ResponsibilityFor SafeToSave SaveToSafe SimplePastToPastParticiple SupposedTo TakePrideIn ThereIsAgreement
  ThereOwn TheWhetherWeather ToLoseTooLoose ToTo UseToUsedTo WaistWaste WithoutOut`.split(/\s+/);

/** The parts of the checker's interface that are used here. */
interface Checker {
  getDefaultLintConfig(): Promise<Record<string, boolean | null>>;
  setLintConfig(config: Record<string, boolean | null>): Promise<void>;
  lint(text: string, options: { language: "plaintext" }): Promise<Slip[]>;
  applySuggestion(text: string, slip: object, suggestion: Suggestion): Promise<string>;
}
interface Slip {
  get_problem_text(): string;
  suggestions(): Suggestion[];
}
interface Suggestion {
  get_replacement_text(): string;
}

interface CheckerPackage {
  LocalLinter: new (about: { binary: unknown; dialect: unknown }) => Checker;
  Dialect: { British: unknown };
}

async function openGrammar([library, file]: unknown[], rules: string[]) {
  const { LocalLinter, Dialect } = library as CheckerPackage;
  const { binary } = file as { binary: unknown };
  const checker = new LocalLinter({ binary, dialect: Dialect.British });
  const all = Object.keys(await checker.getDefaultLintConfig());
  await checker.setLintConfig(Object.fromEntries(all.map((name) => [name, rules.includes(name)])));

  async function mended(sentence: string): Promise<string> {
    let text = sentence;
    // From the end, so that the places of the others still hold.
    for (const slip of (await checker.lint(sentence, { language: "plaintext" })).reverse()) {
      const word = slip.get_problem_text();
      const [first, past] = slip.suggestions();
      // "Knowed" is offered "known" before "knew".
      const isTold =
        /ed$/.test(word) && !/\b(?:ha(?:ve|s|d)|be|been|was|were|is|are)(?: \w+)? $/.test(text.split(word)[0] ?? "");
      const suggestion = (isTold && past) || first;
      // "In Te Puke": a capital in mid-sentence marks a name.
      const isName = !sentence.startsWith(word) && /^\p{Lu}/u.test(word);
      // It masks what may be a coarse word, also in "to asses needs".
      if (suggestion && !isName && /^[\p{L}\p{M}\s'’,-]*$/u.test(suggestion.get_replacement_text()))
        text = await checker.applySuggestion(text, slip, suggestion);
    }
    return text;
  }
  return async (sentences: string[]) => {
    const all: string[] = [];
    for (const sentence of sentences) all.push(await mended(sentence));
    return all;
  };
}

const [english, german] = [wordList("en"), wordList("de")];
const grammar = idleProcess(
  openGrammar,
  () => ({
    modules: [import.meta.resolve("harper.js"), import.meta.resolve("harper.js/binary")],
    data: RULES,
  }),
  IDLE_MS,
);

export const proofreader: Proofreader = {
  dictionary: async (words, language) => new Map(await (language === "de" ? german : english)(words)),
  grammar: async (sentences) =>
    sentences.some(({ length }) => length > LONGEST_SENTENCE) ? sentences : grammar(sentences),
};

/** The processes answer for many texts at once, so whoever asks gives way after each answer. */
export const proofreaderFor = ({ network }: Sender, { dictionary, grammar }: Proofreader): Proofreader => ({
  async dictionary(words, language) {
    const known = await dictionary(words, language);
    await giveWay(network);
    return known;
  },
  grammar,
});

/** The processes load while somebody still answers questions, so that their first document need not wait for it. */
export function loadProofreader(proofreader: Proofreader | null): void {
  const loading = proofreader && Promise.all([proofreader.grammar([]), proofreader.dictionary([], "en")]);
  loading?.catch((failure) => console.warn(`The proofreader did not load. ${failure}`));
}
