import type { Print } from "../contract/print";
import { CELL_GAP, type Line } from "./lines/line";
import { BULLET } from "./lines/marks";
import { sourceOf } from "./lines/source";
import { readResume } from "./read";
import type { Heading, Reading } from "./reading";
import { wholeSections } from "./sections/whole";

/** What is kept of a résumé that was read. */
export interface KeptReading {
  reading: Reading;
  /** Of a PDF: its text for people to see and to edit. Null where the text itself reads well. */
  tidyText: string | null;
}

export function readToKeep(resume: string | Print): KeptReading {
  const reading = readResume(resume);
  return { reading, tidyText: typeof resume === "string" ? null : tidyTextOf(resume, reading) };
}

/**
 * A PDF as a plain text that keeps what its type and positions showed: columns one after the other, cut lines whole,
 * two empty lines above a heading, one above an entry, a bullet before every point. It is read again only once somebody
 * has changed it.
 */
export function tidyTextOf(print: Print, reading = readResume(print)): string {
  const source = sourceOf(print);
  const { roles, education, sections, certificates } = reading;
  const entries = [...roles, ...education, ...sections.flatMap((section) => section.entries)];
  const heads = new Set(entries.flatMap(({ from }) => from));
  const openings = new Set(entries.map(({ from }) => Math.min(...from)));
  const points = new Set(entries.flatMap(({ lines }) => lines).map(({ from }) => from[0]));
  const listed = new Set(certificates.map(({ from }) => from[0]));

  const written = ({ mark, cells, from: [at = -1] }: Line, heading?: Heading | null): string => {
    const isHead = heads.has(at);
    // Among courses of study a certificate has a line like theirs.
    const isItem = listed.has(at) && heading?.kind !== "education";
    const texts = cells.flatMap(({ spans, text }) => (isHead ? spans.map((span) => span.text.trim()) : text));
    const bullet = !isHead && (mark || points.has(at) || isItem) ? `${/\d/.test(mark) ? mark : BULLET} ` : "";
    return (openings.has(at) ? "\n" : "") + bullet + texts.join(CELL_GAP);
  };
  const parts = wholeSections(source).map(({ heading, lines }) => ({
    heading,
    text: lines
      .map((line) => written(line, heading))
      .join("\n")
      .trim(),
  }));
  const letterhead = new Set(source.letterhead.map((line) => written(line)));
  const introduction = [...parts.filter(({ heading }) => !heading).map(({ text }) => text), ...letterhead];
  return [
    introduction.filter(Boolean).join("\n"),
    ...parts.flatMap(({ heading, text }) => (heading ? `${heading.text}\n${text}` : [])),
    source.unread.map(({ text }) => text).join("\n"),
  ]
    .join("\n\n\n")
    .trim();
}
