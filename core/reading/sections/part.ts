// A section as the reader of its kind takes it, and where that reader puts what it finds.
import type { Habits } from "../entries/entries";
import type { Line } from "../lines/line";
import type { Entry, Heading, Passage, Reading } from "../reading";
import type { Section } from "./sections";

export interface Headed extends Section {
  heading: Heading;
}

export interface Part extends Headed {
  reading: Reading;
  habits: Habits;
  /** What belongs to another kind of section goes to that one's reader. */
  readAs: (heading: Heading, lines: readonly Line[]) => void;
}

/** Under the section's own heading. */
export function keep({ reading, heading }: Pick<Part, "reading" | "heading">, lines: Passage[], entries: Entry[] = []) {
  if (lines.length || entries.length) reading.sections.push({ heading, lines, entries });
}
