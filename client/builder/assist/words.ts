type Span = [start: number, end: number];

const literally = (word: string) => word.replace(/[\\^$.*+?()[\]{}|]/g, "\\$&");

/** Where selected words stand in their field, if in one place only. The page may have broken them across lines. */
export function zmAssistFind(field: string, words: string): Span | null {
  const wanted = words.trim();
  if (!wanted) return null;
  const at = field.indexOf(wanted);
  if (at >= 0 && at === field.lastIndexOf(wanted)) return [at, at + wanted.length];
  const [match, another] = field.matchAll(new RegExp(wanted.split(/\s+/).map(literally).join("\\s+"), "g"));
  return match && !another ? [match.index, match.index + match[0].length] : null;
}

/** The field with other words in the span, and without the doubled or stray spaces that this leaves. */
export function replaced(field: string, [start, end]: Span, words: string): string {
  return (field.slice(0, start) + words + field.slice(end))
    .replace(/[ \t]{2,}/g, " ")
    .replace(/(\s+)([,.;:])?/g, (_, space, sign) => sign ?? space)
    .trim();
}

export interface Run {
  text: string;
  /** A word that the other text lacks. */
  isOwn: boolean;
}

/** A text as words and the spaces between them, held against the words of another. */
export function runsAgainst(text: string, other: string): Run[] {
  const known = new Set(other.split(/\s+/));
  return text.split(/(\s+)/).map((run) => ({ text: run, isOwn: Boolean(run.trim()) && !known.has(run) }));
}
