import type { EntryItem } from "../contract/resume";

/** An entry without bullets gets none; among others, a first line keeps going without one as long as it stands first. */
export function withEntryLines({ unmarked = 0, ...entry }: EntryItem, lines: string[]): EntryItem {
  const isText = unmarked > 0 && unmarked >= entry.lines.length;
  const isSame = entry.lines.slice(0, unmarked).every((line, at) => line === lines[at]);
  const still = isText ? lines.length : isSame ? unmarked : 0;
  return { ...entry, lines, ...(still > 0 && { unmarked: still }) };
}
