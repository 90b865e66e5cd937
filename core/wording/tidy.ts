import type { LanguageCode } from "../text/language";
import { remembering } from "../text/remembering";
import { isThai } from "../text/thai";
import * as englishOpenings from "./english/openings";
import * as englishWords from "./english/words";
import * as germanOpenings from "./german/openings";
import * as germanWords from "./german/words";
import { applyRules, type Rule, type Tense, WHOLE, type Worded } from "./rule";
import { THAI_TIDYING } from "./thai";
import { staysWhole } from "./whole";

export const TIDYING: Record<LanguageCode, readonly Rule[]> = {
  en: [englishWords.filler, englishOpenings.weakOpening, englishOpenings.firstPerson, englishOpenings.firstPersonNow],
  de: [germanWords.filler, germanOpenings.weakOpening, germanOpenings.firstPerson],
  th: THAI_TIDYING,
};

/** No line of a résumé is this long; what is stays as it is. */
const LONGEST_WORDED = 6_000;

/** What it announced stands in lines of its own. */
const ANNOUNCES_LIST = /(?<=[.!?]) (?:(?:My|Main|Key|Other) )?(?:duties|tasks|responsibilities) includ(?:e|ed)[.:]?$/i;

const wordings = new Map<string, (text: string) => Worded>();

/** A résumé is written several times over, to see which version is worth most; its lines are worded once. */
function wordingIn(language: LanguageCode, tense: Tense): (text: string) => Worded {
  const key = `${language} ${tense}`;
  const wording =
    wordings.get(key) ??
    remembering((text) => {
      const worded = applyRules(text, TIDYING[language], { tense, margins: WHOLE });
      return staysWhole(text, worded.text, language) ? worded : { text, changes: [] };
    });
  wordings.set(key, wording);
  return wording;
}

/** A line without its weak opening, first person and filler. It never claims more than it did. */
export function tidyLine(written: string, language: LanguageCode, tense: Tense = "past"): Worded {
  if (written.length > LONGEST_WORDED) return { text: written, changes: [] };
  const text = written.replace(ANNOUNCES_LIST, "");
  return wordingIn(languageOf(text, language), tense)(text);
}

const ENGLISH = /(?<!\p{L})(?:the|and|of|for|with|to|from|by|at|I|my|[a-z]{3,}(?:ed|ing))(?!\p{L})/gu;
const GERMAN =
  /(?<!\p{L})(?:und|der|die|das|des|den|mit|für|von|bei|eine?[mnrs]?|zu[mr]?|im|auf|[Ii]ch|\p{L}{3,}ung(?:en)?)(?!\p{L})/gu;

const leadOfEnglish = remembering((text) => (text.match(ENGLISH)?.length ?? 0) - (text.match(GERMAN)?.length ?? 0));

/** The language of a line, which need not be its document's; that decides where the words do not tell. */
export function languageOf(text: string, ofDocument: LanguageCode): LanguageCode {
  if (isThai(text)) return "th";
  const lead = leadOfEnglish(text);
  if (lead !== 0) return lead > 0 ? "en" : "de";
  return ofDocument === "th" ? "en" : ofDocument;
}
