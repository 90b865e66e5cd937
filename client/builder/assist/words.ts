import type { Span } from "../../../core/resume/marked-words";

/** The field with other words in the span, and without the doubled or stray spaces that this leaves. ".NET" keeps its own. */
export function replaced(field: string, [start, end]: Span, words: string): string {
  return (field.slice(0, start) + words + field.slice(end))
    .replace(/[ \t]{2,}/g, " ")
    .replace(/(\s+)([,.;:](?![\p{L}\p{N}]))?/gu, (_, space, sign) => sign ?? space)
    .trim();
}

interface Run {
  text: string;
  /** A word that the other text lacks. */
  isOwn: boolean;
}

/** A text as words and the spaces between them, held against the words of another. */
export function runsAgainst(text: string, other: string): Run[] {
  const known = new Set(other.split(/\s+/));
  return text.split(/(\s+)/).map((run) => ({ text: run, isOwn: Boolean(run.trim()) && !known.has(run) }));
}
