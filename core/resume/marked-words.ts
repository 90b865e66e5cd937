export type Span = [start: number, end: number];

export const literally = (word: string) => word.replace(/[\\^$.*+?()[\]{}|]/g, "\\$&");

/** Where selected words stand in their field, if in one place only. The page may have broken them across lines. */
export function zmAssistFind(field: string, words: string): Span | null {
  const wanted = words.trim();
  if (!wanted) return null;
  const at = field.indexOf(wanted);
  if (at >= 0 && at === field.lastIndexOf(wanted)) return [at, at + wanted.length];
  const [match, another] = field.matchAll(new RegExp(wanted.split(/\s+/).map(literally).join("\\s+"), "g"));
  return match && !another ? [match.index, match.index + match[0].length] : null;
}
