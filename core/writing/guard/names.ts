// What a text names: employers, schools, titles, certificates, products. Each language marks a name in its own way.

import { languageNamed } from "../../reading/words/languages";
import { isDegree, isEmployer, isSchool } from "../../reading/words/organisations";
import { isCity, isCountry } from "../../reading/words/places";
import { MONTHS } from "../../text/calendar";
import type { LanguageCode } from "../../text/language";
import { isJobTitle } from "../../trades/titles";

export interface Name {
  written: string;
  kind: "employer" | "school" | "title" | "certificate" | "name";
}

const CAPITAL_WORD = "(?!I\\b)[A-ZÀ-Þ][A-Za-zÀ-ž\\d+#]{0,40}";
const CAPITAL_RUN = new RegExp(`(?<![A-Za-zÀ-ž\\d])${CAPITAL_WORD}(?: (?:of |& )?${CAPITAL_WORD}){0,6}`, "g");
/** Enough of what stands before a name to see its preposition or the end of the last sentence. */
const CONTEXT = 16;
const SENTENCE_START = /(?:^|[.!?:;] |\n)[\s“„"(•-]{0,3}$/;
const BEFORE_EMPLOYER = /\b(?:at|joined|bei)(?: the)? $|(?:ที่|บริษัท) ?$/i;
const PREPOSITION = /^(?:At|As|For|With|In|Bei|Als)$/;
const AFTER_TITLE = /^(?: (?:with|at|in|who|mit|bei|im)\b|,)/;
/** SAP, PowerPoint, GmbH, B2B. */
const COINED_WORD = /[A-Z][a-z]{0,20}[A-Z\d][A-Za-z\d+#]*/g;
/** "Bei Kunden" and "bei Bedarf" name nobody. */
const GERMAN_NOUN = /(?:ung|heit|keit|ion|schaft|en|ern|eln|edarf)$/;
const GERMAN_FIRM = /\s(?:GmbH|AG|KG|SE|OHG|Inc|Ltd)\b|(?:Universität|Hochschule) \S/;
/** Titles in small letters: "as a product manager". */
const AS_TITLE = /\bas an? ((?:[a-z-]{2,20} ){0,2}?[a-z]{2,20})(?= (?:at|in|for|with|of)\b|[,.]|$)/g;
const THAI_FIRM = /บริษัท \S{2,60} จำกัด/g;
// biome-ignore format: a list to read
const CALENDAR = new Set([...MONTHS.flat(), "monday", "tuesday", "wednesday", "thursday", "friday", "saturday", "sunday", "christmas", "easter", "tag", "nacht"]);

/** These have capitals, and another name in every language. */
const isEverybodys = (run: string) =>
  CALENDAR.has(run.toLowerCase()) || languageNamed(run) !== undefined || isCountry(run) || isCity(run);

function kindOf(run: string, before: string): Name["kind"] {
  if (isSchool(run)) return "school";
  if (BEFORE_EMPLOYER.test(before) || isEmployer(run)) return "employer";
  if (/certif|zertifi/i.test(run) || (isDegree(run) && !isJobTitle(run))) return "certificate";
  return isJobTitle(run) ? "title" : "name";
}

/** The names in a run of words with capitals. */
function namesOfRun(run: string, before: string, after: string, language: LanguageCode): string[] {
  const opensSentence = SENTENCE_START.test(before);
  const [, first = "", rest = ""] = /^(\S+) ?(?:of |& )?(.*)$/.exec(run) ?? [];
  if (opensSentence && PREPOSITION.test(first)) return namesOfRun(rest, `${first} `, after, language);
  const isTitle = isJobTitle(run) && (opensSentence ? AFTER_TITLE.test(after) : /\bals $/i.test(before));
  if (isTitle || language === "th") return [run];
  const coined = (words: string) => words.match(COINED_WORD) ?? [];
  // Every German noun has a capital, and so has every first word.
  if (language === "en") return opensSentence ? [...coined(first), rest] : [run];
  const isFirm = GERMAN_FIRM.test(run) || (BEFORE_EMPLOYER.test(before) && !GERMAN_NOUN.test(run));
  return isFirm ? [run] : coined(run);
}

export function namesIn(text: string, language: LanguageCode): Name[] {
  const capitalised = [...text.matchAll(CAPITAL_RUN)].flatMap(({ 0: run, index }) => {
    const end = index + run.length;
    const before = (at: number) => text.slice(Math.max(0, at - CONTEXT), at);
    return namesOfRun(run, before(index), text.slice(end, end + CONTEXT), language)
      .filter((name) => name.length > 1 && !isEverybodys(name))
      .map((written) => ({ written, kind: kindOf(written, before(index + run.indexOf(written))) }));
  });
  const titles = [...text.matchAll(AS_TITLE)].map(([, title = ""]) => title).filter(isJobTitle);
  return [
    ...capitalised,
    ...titles.map((written): Name => ({ written, kind: "title" })),
    ...(text.match(THAI_FIRM) ?? []).map((written): Name => ({ written, kind: "employer" })),
  ];
}
