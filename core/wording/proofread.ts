// Slips are found with tools that the backend lends: word lists and a grammar checker.
import type { LanguageCode } from "../text/language";
import { atOnce, type InSteps } from "../text/steps";
import { agreeing } from "./agreement";
import { ENGLISH_LOOKS } from "./english/agreement";
import { GERMAN_LOOKS } from "./german/agreement";
import { rulesOf, typosOf } from "./operations";
import { applyRules, type Rule, sentencesOf, swaps, WHOLE, type Worded } from "./rule";
import { checkSpelling, type Spelling } from "./spelling";
import type { Dictionary } from "./word-list";

export interface Proofreader {
  dictionary: Dictionary;
  /** Gives each English sentence back, set right where its grammar is surely wrong. */
  grammar(sentences: string[]): Promise<string[]>;
}

export interface Slips {
  /** Set them right. The second knows the sentences only as the first leaves them. */
  rules: [spelling: Rule, grammar: Rule];
  /** In no dictionary, and left. */
  unknown: string[];
  perhaps: Spelling["perhaps"];
}

export interface Circumstances {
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
  rules: [swaps("spelling", []), grammarRule(new Map())],
  unknown: [],
  perhaps: new Map(),
};

/** The checker takes "they luggage" for "them luggage". */
function* asSpelt(sentences: readonly string[], rules: readonly Rule[]): Generator<void, string[]> {
  const spelt: string[] = [];
  for (const sentence of sentences) {
    spelt.push(applyRules(sentence, rules, { tense: "past", margins: WHOLE }).text);
    yield;
  }
  return spelt;
}

export async function slipsIn(
  text: string,
  { language, isTitle = false, elsewhere }: Circumstances,
  proofreader: Proofreader | null,
  inSteps: InSteps = async (steps) => atOnce(steps),
): Promise<Slips> {
  if (language === "th" || !proofreader) return NO_SLIPS;
  const { dictionary, grammar } = proofreader;
  const forms = async (words: string[]) =>
    new Map([...(await dictionary(words, language))].filter(([, { kind }]) => kind !== "seen"));
  async function agreed(sentences: string[]): Promise<string[]> {
    if (!sentences.length || language === "de") return agreeing(sentences, GERMAN_LOOKS, forms);
    return agreeing(await grammar(sentences), ENGLISH_LOOKS, forms);
  }
  const { corrections, ...left } = await checkSpelling(text, language, dictionary, { isTitle, elsewhere });
  const spelling = swaps("spelling", corrections);
  // What stands beside a word decides its form only once both are spelt right.
  const spelt = isTitle ? [] : await inSteps(asSpelt(sentencesOf(text), [...typosOf(language), spelling]));
  const mended = await agreed(spelt);
  const rule = grammarRule(new Map(spelt.map((sentence, at) => [sentence, mended[at] ?? sentence])));
  return { rules: [spelling, rule], ...left };
}

const digitsIn = (text: string) => text.replace(/\D/g, "");

/** A whole text as it should have been typed. Its figures are never touched. */
export async function proofread(text: string, about: Circumstances, proofreader: Proofreader | null): Promise<Worded> {
  const { rules } = await slipsIn(text, about, proofreader);
  const register = about.isTitle ? "label" : "prose";
  const worded = applyRules(text, rulesOf("fix", about.language, register, rules), { tense: "past", margins: WHOLE });
  return digitsIn(worded.text) === digitsIn(text) ? worded : { text, changes: [] };
}
