// Years, degrees and languages, where a demand names them for certain.

import { languagesIn, withoutOrigins } from "../../reading/words/languages";
import { pattern } from "../../text/pattern";

export type Education = "doctorate" | "degree" | "training" | "none";

const MOST_YEARS = 15;

const EXPERIENCE =
  /experience|worked|years['’]?\+? (?:in|of|as|on|with|post|(?:\p{Ll}+ )?(?!during|training)\p{Ll}+ing)(?!\p{L})|erfahrung|praxis|ประสบการณ์|expérience|ans ou plus|experiencia|años o más/iu;
/** They have years of their own: "held for at least three years", "at least 18 years old". */
const OTHER_YEARS =
  /licen[cs]e|years old|years of age|führerschein|fahrerlaubnis|jahre alt|(?<!\p{L})alter|อายุ(?!งาน)|ใบขับขี่/iu;
const YEARS =
  /(\d{1,2}|one|two|three|four|five|six|seven|eight|ten|ein(?:em)?|zwei|drei|vier|fünf|sechs|sieben|acht|zehn)\s*(?:\+\s*)?(?:or more years|or more|years?|jahren?|ปี|ans|años)/i;
/** A language a row, as they are counted. */
const NUMBERS = [
  "",
  "one ein einem",
  "two zwei",
  "three drei",
  "four vier",
  "five fünf",
  "six sechs",
  "seven sieben",
  "eight acht",
  "",
  "ten zehn",
].map((words) => words.split(" "));
const DEGREE =
  /\bdegree\b|studium|staatsexam|approbation|hochschul(?!reife)|ปริญญา|diplôme|\bgrado en\b|\bb\.? ?tech\b|ป\.ตรี/i;
const TRAINING = pattern("iu")`
  apprenticeship|(?:teaching|professional|recogni[sz]ed|formal|trade) (?:\w+ )?qualification|vocational|
  (?<!\p{L})examen (?:in|als)(?!\p{L})|(?<!school )\bdiploma\b|completed training|trained as|\bNVQ\b|ausbildung|
  abschluss als|fähigkeitszeugnis|(?<!\p{L})EFZ(?!\p{L})|gesellenbrief|(?<!\p{L})geprüfte[nrs]?(?!\p{L})|
  (?<!\p{L})gelernte[nrs]?(?!\p{L})|(?<!\p{L})lehre(?!\p{L})|meisterbrief|ปวช|ปวส|วุฒิวิชาชีพ|\bcap\b|formación en`;
/** Beside a degree these offer another way in. */
const INSTEAD = /training|diploma|techni(?:cian|ker)|meister|praxis/i;

export function educationAsked(needs: readonly string[]): Education {
  if (needs.some((line) => DEGREE.test(line) && !TRAINING.test(line) && !INSTEAD.test(line))) return "degree";
  return needs.some((line) => DEGREE.test(line) || TRAINING.test(line)) ? "training" : "none";
}

export function yearsAsked(lines: readonly string[]): number | undefined {
  const numbers = lines
    .filter((line) => EXPERIENCE.test(line) && !OTHER_YEARS.test(line))
    .map((line) => {
      // "Four (4) years"
      const written = YEARS.exec(line.replace(/ \(\d+\)/, ""))?.[1]?.toLowerCase() ?? "";
      return Number(written || Number.NaN) || NUMBERS.findIndex((words) => written && words.includes(written));
    });
  return numbers.find((years) => years > 0 && years <= MOST_YEARS);
}

/** Years or practice in some work, or the training for it. */
export const asksForPractice = (text: string): boolean =>
  (EXPERIENCE.test(text) && !OTHER_YEARS.test(text)) || yearsAsked([text]) !== undefined || TRAINING.test(text);

export const languagesAskedIn = (line: string) => languagesIn(apart(line));

/**
 * "Deutschkenntnisse" names a language too, and so does "ภาษาอังกฤษ" inside a Thai sentence. A small letter tells the verb
 * "polish" from the language.
 */
function apart(line: string): string {
  return withoutOrigins(line)
    .replace(/(?<!\p{L})\p{Ll}+/gu, " ")
    .replace(/(?<=\p{L})kenntnisse/giu, "")
    .replace(/ภาษา(?:อังกฤษ|ไทย|เยอรมัน|จีน|ญี่ปุ่น)/g, " $& ");
}
