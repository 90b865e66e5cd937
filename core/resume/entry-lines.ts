import type { EntryItem } from "../contract/resume";

/**
 * The entry with other lines. An entry without bullets gets none; among others, first lines go on without one, in new words
 * too, as long as they stand first.
 */
export function withEntryLines(entry: EntryItem, lines: string[]): EntryItem {
  const { unmarked } = entry;
  if (!unmarked) return { ...entry, lines };
  const [bare, marked] = [entry.lines.slice(0, unmarked), entry.lines.slice(unmarked)];
  // Where lines have gone, an unknown one may have been any of them.
  const isBare = (line: string) => (lines.length < entry.lines.length ? bare.includes(line) : !marked.includes(line));
  const end = lines.findIndex((line, at) => at >= unmarked || !isBare(line));
  return { ...entry, lines, unmarked: marked.length && end >= 0 ? end : lines.length };
}

/** Blank lines print nothing, but the others keep their position. */
export const printedLines = ({ lines, unmarked = 0 }: Pick<EntryItem, "lines" | "unmarked">) =>
  lines.flatMap((text, index) => (text.trim() ? [{ text, index, isMarked: index >= unmarked }] : []));
