const DASHES = /[\u2010-\u2015]/g;
const WORD = /[\p{L}\p{N}][\p{L}\p{N}'’+#./-]*/gu;

/** One way of writing for comparisons: lower case, plain dashes, single spaces. */
export function atsNorm(value: unknown): string {
  return composed(textOf(value).toLowerCase()).replace(DASHES, "-").replace(/\s+/g, " ").trim();
}

/** Unicode's own limit for marks on one letter. Normalising sorts them one by one, which takes seconds for a long run. */
const SURPLUS_MARKS = /([\p{M}\uff9e\uff9f]{30})[\p{M}\uff9e\uff9f]+/gu;
const SHORT_TEXT = 100;

export const withoutSurplusMarks = (text: string): string => text.replace(SURPLUS_MARKS, "$1");

export function composed(text: string): string {
  if (text.length <= SHORT_TEXT) return text.normalize("NFKC");
  // One sign may be spelt out in eighteen letters; no real text doubles.
  return withoutSurplusMarks(text)
    .normalize("NFKC")
    .slice(0, 2 * text.length);
}

/** Marks above and below Thai letters, also as the private codes of older fonts. PDF files often lose or recode them. */
const THAI_MARKS = /[\u0e31\u0e34-\u0e3a\u0e47-\u0e4e\uf700-\uf71a]/g;

/** Thai words as they can still be compared when their marks did not survive. */
export function withoutThaiMarks(text: string): string {
  return text.replace(THAI_MARKS, "");
}

export function atsWords(text: string): string[] {
  return text.match(WORD) ?? [];
}

/** The value as text, with one kind of line break. */
export function textOf(value: unknown): string {
  return typeof value === "string" ? value.replace(/\r\n?/g, "\n") : "";
}

export function linesOf(text: string): string[] {
  return text
    .split("\n")
    .map((line) => line.trim())
    .filter(Boolean);
}

/** Matches any of the texts, longest first, so that "currently" is not read as "current". */
export function anyOf(texts: readonly string[]): string {
  return [...texts]
    .sort((a, b) => b.length - a.length)
    .map((text) => text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&"))
    .join("|");
}
