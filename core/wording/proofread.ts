// Slips are found with tools that the backend lends: word lists and a grammar checker.
import type { LanguageCode } from "../text/language";
import { atOnce, type InSteps } from "../text/steps";
import { agreeing } from "./agreement";
import { ENGLISH_LOOKS } from "./english/agreement";
import { typos } from "./english/grammar";
import { GERMAN_LOOKS } from "./german/agreement";
import { rulesOf } from "./operations";
import { applyRules, type Rule, sentencesOf, swaps, WHOLE, type Worded } from "./rule";
import { checkSpelling, type Spelling } from "./spelling";
import type { Dictionary } from "./word-list";

export interface Proofreader {
  dictionary: Dictionary;
  /** Gives each English sentence back, set right where its grammar is surely wrong. */
  grammar(sentences: string[]): Promise<string[]>;
}

export interface Slips {
  /** Set them right. The first knows the sentences only as they were. */
  rules: [grammar: Rule, spelling: Rule];
  /** In no dictionary, and left. */
  unknown: string[];
  perhaps: Spelling["perhaps"];
}

interface Circumstances {
  language: LanguageCode;
  /** In which every word may have a capital. */
  isTitle?: boolean;
  /** What else the résumé says: a word that stands there too is meant. */
  elsewhere: string;
}

const grammarRule = (mended: ReadonlyMap<string, string>): Rule => ({
  kind: "grammar",
  apply: (sentence) => mended.get(sentence) ?? sentence,
});

export const NO_SLIPS: Slips = {
  rules: [grammarRule(new Map()), swaps("spelling", [])],
  unknown: [],
  perhaps: new Map(),
};

/** The checker takes "they luggage" for "them luggage". */
function* meantBy(sentences: readonly string[]): Generator<void, string[]> {
  const meant: string[] = [];
  for (const sentence of sentences) {
    meant.push(typos.apply(sentence, { tense: "past", margins: WHOLE }));
    yield;
  }
  return meant;
}

export async function slipsIn(
  text: string,
  { language, isTitle = false, elsewhere }: Circumstances,
  proofreader: Proofreader | null,
  inSteps: InSteps = async (steps) => atOnce(steps),
): Promise<Slips> {
  if (language === "th" || !proofreader) return NO_SLIPS;
  const { dictionary, grammar } = proofreader;
  const sentences = isTitle ? [] : sentencesOf(text);
  const forms = async (words: string[]) =>
    new Map([...(await dictionary(words, language))].filter(([, { kind }]) => kind !== "seen"));
  async function agreed(): Promise<string[]> {
    if (!sentences.length || language === "de") return agreeing(sentences, GERMAN_LOOKS, forms);
    return agreeing(await grammar(await inSteps(meantBy(sentences))), ENGLISH_LOOKS, forms);
  }
  const [{ corrections, ...left }, mended] = await Promise.all([
    checkSpelling(text, language, dictionary, { isTitle, elsewhere }),
    agreed(),
  ]);
  const rule = grammarRule(new Map(sentences.map((sentence, at) => [sentence, mended[at] ?? sentence])));
  return { rules: [rule, swaps("spelling", corrections)], ...left };
}

const digitsIn = (text: string) => text.replace(/\D/g, "");

/** A whole text as it should have been typed. Its figures are never touched. */
export async function proofread(text: string, about: Circumstances, proofreader: Proofreader | null): Promise<Worded> {
  const { rules } = await slipsIn(text, about, proofreader);
  const register = about.isTitle ? "label" : "prose";
  const worded = applyRules(text, rulesOf("fix", about.language, register, rules), { tense: "past", margins: WHOLE });
  return digitsIn(worded.text) === digitsIn(text) ? worded : { text, changes: [] };
}
