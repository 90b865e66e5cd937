import { isThai } from "../../text/thai";

const thaiWords = new Intl.Segmenter("th", { granularity: "word" });
/** Finding Thai words takes time that grows with the square of a run's length. */
const LONGEST_RUN = 200;

/** The first words of a text, and what stands between them: Thai has no spaces there. */
export function piecesOf(text: string, most: number): { pieces: string[]; joint: string } {
  if (!isThai(text)) return { pieces: text.trim().split(/\s+/, most), joint: " " };
  const pieces = Array.from(thaiWords.segment(text.slice(0, LONGEST_RUN).trim()), ({ segment }) => segment);
  return { pieces: pieces.slice(0, most), joint: "" };
}
