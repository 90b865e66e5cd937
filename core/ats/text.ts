const DASHES = /[\u2010-\u2015]/g;
const WORD = /[\p{L}\p{N}][\p{L}\p{N}'’+#./-]*/gu;

/** One way of writing for comparisons: lower case, plain dashes, single spaces. */
export function atsNorm(value: unknown): string {
  return textOf(value).toLowerCase().normalize("NFKC").replace(DASHES, "-").replace(/\s+/g, " ").trim();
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
