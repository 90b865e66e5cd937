// People breathe in the middle of a sentence, and a recogniser sets a full stop there.
import type { LanguageCode } from "../text/language";
import { isSmallWord, wordsIn } from "../text/words";
import { numbersIn } from "./numbers";

type Patterns = Readonly<Record<LanguageCode, RegExp>>;

/** The person looked for the next word when they paused. */
const UNFINISHED: Patterns = {
  en: /(?:^| )(?:and|but|or|because|about|roughly|the|a|an|of|with|by|my|our|to|for|than|just|from)$/i,
  de: /(?:^| )(?:und|aber|oder|weil|dass|etwa|ungefähr|der|die|das|ein|(?<!(?:war|war's|ist|nur|jetzt) )eine|einen|von|mit|für|zum|zur|im|mein|unser|nur noch|nur)$/i,
  th: /(?:และ|แต่|เพราะ|ประมาณ)$/,
};

/** What begins so and has nobody in it that does something only goes on: "for ten years", "mit zwölf Leuten". */
const LEANS_BACK: Patterns = {
  en: /^(?:because|for|with|without|at|in|on|to|from|until|till|since|by|than|which|who|of|per|every)\s/i,
  de: /^(?:weil|für|mit|ohne|bei|beim|in|im|an|am|auf|zu|zum|zur|von|vom|bis|seit|durch|als|pro|jede[nrs]?|damit|obwohl)\s/i,
  th: /^$/,
};
const SOMEBODY: Patterns = {
  en: /(?:^|\s)(?:i|i'm|we|they|he|she|it|you|there|that)\s/i,
  de: /(?:^|\s)(?:ich|wir|sie|er|es|man|das|war|waren|habe|haben)(?:\s|$)/i,
  th: /^$/,
};
/** "Because I was alone" leans back whoever is in it. */
const REASON = /^(?:because|which|who|weil|damit|obwohl)\s/i;
const FRAGMENT_WORDS = 8;

const withoutEnd = (text: string) => text.replace(/[\s.,…-]+$/, "");

export const isUnfinished = (text: string, language: LanguageCode): boolean =>
  UNFINISHED[language].test(withoutEnd(text));

function leansBack(text: string, language: LanguageCode): boolean {
  if (!LEANS_BACK[language].test(text)) return false;
  return REASON.test(text) || (wordsIn(text).length <= FRAGMENT_WORDS && !SOMEBODY[language].test(text));
}

/** The recogniser's capital letter goes; that of a name or a German noun stays. */
function inMidSentence(text: string, language: LanguageCode): string {
  const [first = ""] = text.split(/[\s,.]/, 1);
  if (LEANS_BACK[language].test(text)) return text.charAt(0).toLowerCase() + text.slice(1);
  const isOwn = language === "de" ? !isSmallWord(first.toLowerCase()) && !numbersIn(first).length : /^I\b/.test(first);
  return isOwn ? text : text.charAt(0).toLowerCase() + text.slice(1);
}

/** What was said before a pause and what came after it; undefined when these are two sentences. */
function overPause(begun: string, rest: string, language: LanguageCode): string | undefined {
  const isOne = isUnfinished(begun, language) || leansBack(rest, language);
  const comma = language === "de" && REASON.test(rest) ? "," : "";
  return isOne ? `${withoutEnd(begun)}${comma} ${inMidSentence(rest, language)}` : undefined;
}

/** All that was said before somebody had finished. */
export const inOneBreath = (pieces: readonly string[], language: LanguageCode): string =>
  pieces.reduce((begun, rest) => overPause(begun, rest, language) ?? `${begun} ${rest}`);
