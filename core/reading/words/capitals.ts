const SMALL_WORDS = /^(?:and|of|for|the|in|at|bei|und|für|der|die)$/i;
/** Of names: "Ursula von der Heide", "Ana dos Santos". */
const PARTICLE = /(?<=\s)(?:von|van|zu|zur|de[nrls]?|d[ao]s?)(?=\s)/gi;

/** How many words begin small: sentences have many, names and titles next to none. */
export const smallWordsIn = (text: string) => text.match(/(?<!\S)\p{Ll}/gu)?.length ?? 0;

/** A text set in capitals as people write it elsewhere; anything else stays as it is. */
export function withoutCapitals(text: string): string {
  if (text !== text.toUpperCase()) return text;
  return text
    .toLowerCase()
    .replace(/(?<![\p{L}\p{M}])\p{L}/gu, (letter) => letter.toUpperCase())
    .replace(PARTICLE, (word) => word.toLowerCase());
}

/** The same for a job title, whose short words (HR, UX, VP) are usually abbreviations. */
export function titleWithoutCapitals(title: string): string {
  if (title !== title.toUpperCase()) return title;
  return title
    .split(" ")
    .map((word) =>
      SMALL_WORDS.test(word)
        ? word.toLowerCase()
        : word.length > 3 || /^(?:WEB|ART|BAR|CAR|TAX|LAB|LAW|AID|BUS|KEY)$/.test(word)
          ? withoutCapitals(word)
          : word,
    )
    .join(" ");
}
