const SMALL_WORDS = /^(?:and|of|for|the|in|und|für|der|die)$/i;

/** A text set in capitals as people write it elsewhere; anything else stays as it is. */
export function withoutCapitals(text: string): string {
  if (text !== text.toUpperCase()) return text;
  return text.toLowerCase().replace(/(?<![\p{L}\p{M}])\p{L}/gu, (letter) => letter.toUpperCase());
}

/** The same for a job title, whose short words (HR, UX, VP) are usually abbreviations. */
export function titleWithoutCapitals(title: string): string {
  if (title !== title.toUpperCase()) return title;
  return title
    .split(" ")
    .map((word) => (SMALL_WORDS.test(word) ? word.toLowerCase() : word.length > 3 ? withoutCapitals(word) : word))
    .join(" ");
}
