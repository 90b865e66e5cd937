import type { EntryItem } from "./resume";

export type EntryHead = Omit<EntryItem, "lines">;

/** A text that took another's place, or a new one where `from` is ""; or the head of an entry. `role` is its section's. */
export type Correction =
  { role: string; under?: EntryHead; from: string; to: string } | { role: string; head: EntryHead; becomes: EntryHead };
