/*
 * Chooses which rules an operation runs on a text, and in which order. A table holds them for each
 * language in five groups, and `rulesOf` strings the groups together, with the two rules that its
 * caller brings placed between the typos and the spacing. The register then narrows the choice: a
 * label gets corrections of spelling and spacing at most, and prose loses the rules that fit only
 * the lines of a role.
 */
import type { AssistOp } from "../contract/assist";
import type { LanguageCode } from "../text/language";
import { emptyEnding } from "./empty-words";
import * as englishGrammar from "./english/grammar";
import * as englishOpenings from "./english/openings";
import * as englishRecasts from "./english/recast";
import { resultAsVerb, resultFirst } from "./english/results";
import * as englishWords from "./english/words";
import { dutyAsDeed } from "./german/deeds";
import * as germanGrammar from "./german/grammar";
import { infinitivesAsDeeds } from "./german/infinitives";
import * as germanOpenings from "./german/openings";
import * as germanRecasts from "./german/recast";
import * as germanWords from "./german/words";
import { type Rule, signSwaps } from "./rule";
import { thaiFiller, thaiTypos } from "./thai";
import { TIDYING } from "./tidy";

export type Operation = Exclude<AssistOp, "custom">;

/** "duty": a line of a role. "prose": any other sentence. "label": a title, a heading, a skill. */
export type Register = "duty" | "prose" | "label";

/**
 * The look at what follows a sign protects names and numbers: "Excel , Word" loses its blank, but
 * " .NET" keeps it, as a letter comes right after the dot. A blank is put behind a comma only
 * between letters, so "1,5" stays whole.
 */
const spacing = signSwaps("grammar", [
  ["(?<=\\S) {2,}(?=\\S)", " "],
  ["(?<=[\\p{L}\\p{N}%)]) ([,.])(?= [^.]|$)", "$1"],
  ["(?<=\\p{L}) ,(?=\\p{L})", ", "],
  ["(?<=\\p{Ll}{2}),(?=\\p{L}{2})", ", "],
  ["(?<=\\p{L}),,", ","],
  ["(?<= \\() (?=\\p{L})", ""],
  ["(?<=\\p{L})\\.\\.(?= |$)", "."],
]);

type Steps = Record<"typos" | "grammar" | "shorter" | "stronger" | "plainer", readonly Rule[]>;

/**
 * Each group has to do without the others, since an operation may run it alone. That is why
 * `emptyEnding` stands in both `shorter` and `stronger`, and comes twice in a `rewrite`. A group
 * may be empty, as `grammar` is for Thai.
 */
const STEPS: Record<LanguageCode, Steps> = {
  en: {
    typos: [englishGrammar.typos],
    grammar: [englishGrammar.grammar, englishGrammar.verbForms, englishGrammar.articles, englishGrammar.firstCapital],
    shorter: [emptyEnding, englishWords.wordiness, resultAsVerb],
    stronger: [
      emptyEnding,
      englishRecasts.dutyAndItsParts,
      englishOpenings.nounOpening,
      englishWords.strongerVerbs,
      resultAsVerb,
      resultFirst,
      englishRecasts.recast,
      englishRecasts.asOver,
      englishRecasts.furtherDuties,
      englishRecasts.deedsAsList,
    ],
    plainer: [englishWords.plainWords, englishWords.filler, englishRecasts.shorterSentences],
  },
  de: {
    typos: [germanGrammar.typos],
    grammar: [germanGrammar.grammar],
    shorter: [emptyEnding, germanWords.wordiness],
    stronger: [
      emptyEnding,
      germanWords.strongerVerbs,
      germanOpenings.asNote,
      germanRecasts.recast,
      dutyAsDeed,
      infinitivesAsDeeds,
      germanRecasts.mixedDuties,
      germanRecasts.deedsAsList,
    ],
    plainer: [germanWords.plainWords, germanWords.filler, germanRecasts.shorterSentences],
  },
  th: { typos: [thaiTypos], grammar: [], shorter: [emptyEnding, thaiFiller], stronger: [emptyEnding], plainer: [] },
};

/** Elsewhere "Design of experiments" is a subject and no deed. */
const ONLY_IN_ROLES = [
  englishRecasts.asOver,
  englishRecasts.dutyAndItsParts,
  englishOpenings.nounOpening,
  englishOpenings.firstPersonNow,
  germanOpenings.asNote,
  dutyAsDeed,
  infinitivesAsDeeds,
  germanRecasts.mixedDuties,
];

export const typosOf = (language: LanguageCode) => STEPS[language].typos;

/** The rules of an operation, in their order. `slips` are those that were found in this very text. */
export function rulesOf(
  operation: Operation,
  language: LanguageCode,
  register: Register,
  [spelling, found]: readonly [spelling: Rule, grammar: Rule],
): Rule[] {
  const { typos, grammar, shorter, stronger, plainer } = STEPS[language];
  const spelt = [...typos, spelling, found, spacing];
  // Without `grammar`, `fix` and `rewrite` come to the same for a label; the other operations get
  // no rules here.
  if (register === "label") return operation === "fix" || operation === "rewrite" ? spelt : [];
  const tidying = TIDYING[language];
  // In a `rewrite` the corrections come first, because later patterns look for exact words and
  // would miss a misspelt one.
  const rules = {
    fix: [...spelt, ...grammar],
    shorter: [...shorter, ...tidying],
    stronger: [...tidying, ...stronger],
    plainer: [...plainer, ...shorter],
    rewrite: [...spelt, ...grammar, ...shorter, ...tidying, ...stronger, ...plainer],
  }[operation];
  // `includes` compares the objects themselves: a rule is left out of prose only if
  // `ONLY_IN_ROLES` holds the very same object as the table, not a copy or a newly built one.
  return register === "duty" ? rules : rules.filter((rule) => !ONLY_IN_ROLES.includes(rule));
}
