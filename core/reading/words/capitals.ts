const SMALL_WORDS = /^(?:and|of|for|the|in|at|with|de|bei|und|für|der|die|mit|im|zum|zur)$/i;
/** Of names: "Ursula von der Heide", "Ana dos Santos". */
const PARTICLE = /(?<=\s)(?:von|van|zu|zur|de[nrls]?|d[ao]s?)(?=\s)/gi;

/** How many words begin small: sentences have many, names and titles next to none. */
export const smallWordsIn = (text: string) => text.match(/(?<!\S)\p{Ll}/gu)?.length ?? 0;

/** "(AP/AR)" behind a Thai title is an abbreviation: only a line whose every letter could be small is set in capitals. */
export const isSetInCapitals = (text: string) => text === text.toUpperCase() && !/\p{Lo}/u.test(text);

/** "Operator II" */
const ROMAN = /(?<![\p{L}\p{M}])(?:Ii{1,2}|Iv|Vi{1,3})(?![\p{L}\p{M}])/gu;

/** A text set in capitals as people write it elsewhere; anything else stays as it is. */
export function withoutCapitals(text: string): string {
  if (!isSetInCapitals(text)) return text;
  return text
    .toLowerCase()
    .replace(/(?<![\p{L}\p{M}])(?!s(?<=\p{L}['’]s)(?!\p{L}))\p{L}/gu, (letter) => letter.toUpperCase())
    .replace(ROMAN, (number) => number.toUpperCase())
    .replace(PARTICLE, (word) => word.toLowerCase());
}

const SHORT_WORDS = /^(?:WEB|ART|BAR|CAR|TAX|LAB|LAW|AID|BUS|KEY|MAN)$/;
/** "HR", "CNC", "LKW": no word goes without a vowel. Those that have one are listed. */
const ABBREVIATION = /^(?:[BCDFGHJ-NP-TV-XZ]{2,4}|HVAC|HACCP|SCADA|OSHA|EMEA|APAC|ITIL|ISTQB)$/;

/** The same for a job title, whose short words (HR, UX, VP) are usually abbreviations. */
export function titleWithoutCapitals(title: string): string {
  const [opening = ""] = SEVERAL_WORDS.exec(title) ?? [];
  const end = isSetInCapitals(title) ? title.length : opening.length;
  const set = title.slice(0, end).replace(/[\p{L}\p{M}\p{N}'’-]+/gu, (word) => {
    if (SMALL_WORDS.test(word)) return word.toLowerCase();
    if (word.length <= 3 && !SHORT_WORDS.test(word)) return word;
    const parts = word.split("-").map((part, at) => {
      if (at && SMALL_WORDS.test(part)) return part.toLowerCase();
      return ABBREVIATION.test(part) ? part : withoutCapitals(part);
    });
    return parts.join("-");
  });
  return set + title.slice(end);
}

/** "ENGLISH TUTOR" before "(home-based)" or ", F&B and housekeeping": words of more than a few letters are no abbreviations. */
const SEVERAL_WORDS = /^(?=[^,(]*\p{Lu}{5})[\p{Lu}\d&/'’-]+(?: [\p{Lu}\d&/'’-]+)+(?=, | \()/u;

const LITTLE_WORDS =
  /^(?:and|of|for|the|in|at|by|to|with|und|für|der|die|das|des|mit|von|ich|mich|bin|kann|gut|noch)$/i;

/** "BERUFLICHE BILDUNG": German adjectives are small. */
const BEFORE_NOUN = /^\p{L}+(?:lich|isch|ig)e[nrs]? \p{L}/iu;

/** The same for a heading, where a short word is seldom an abbreviation: "ABOUT ME", "DAS KANN ICH", "EDV UND PC". */
export function headingWithoutCapitals(heading: string): string {
  if (!isSetInCapitals(heading)) return heading;
  return heading.replace(/[\p{L}\p{M}\p{N}'’-]+/gu, (word, at) => {
    if (at && (LITTLE_WORDS.test(word) || BEFORE_NOUN.test(heading.slice(at)))) return word.toLowerCase();
    return ABBREVIATION.test(word) || /^(?:IT|EDV)$/.test(word) ? word : withoutCapitals(word);
  });
}
