import { anyOf } from "../../text/plain";
import { wordsFor } from "../patterns/patterns";
import type { Line } from "./line";

export const BULLET = "•";
/** But "– 2023" alone ends the time that the line above began. */
const MARK =
  /^(?![-–—] ?(?:19|20)\d\d[).,]?$)(?:(?:[•·∙▪■□▫●○◦◆◇♦❖►▸▹▶➢➤➔→⇒✓✔✦★☆⋄⋆∗‣⁃›»]\s*)+|(?:(?:[-–—*+>o]|\[\d{1,4}\]|\d{1,2}\)(?=$)|\d{1,2}[.)](?!$| ?(?:\d|\p{L}+\.? \d{4})))(?:\s+|$)|[-–*](?=\p{L}[\p{L}\p{M}])|\.\s+(?=\p{L}{2})))/u;

/** "1. und 2. Lehrjahr" */
const NUMBER = new RegExp(`^(\\d{1,2})\\. (?!(?:${anyOf([...wordsFor("and"), ...wordsFor("until")])}) \\d)`);
const numberOf = ({ cells }: Line) => Number(NUMBER.exec(cells[0]?.text ?? "")?.[1] ?? Number.NaN);

/** Takes the bullets off their lines. One that stands alone belongs to the line below. */
export function withMarksApart(lines: readonly Line[]): Line[] {
  const marked: Line[] = [];
  const numbers = new Set(lines.map(numberOf).filter((number) => number > 0));
  // "1. Vorsitzende" and "1. Lehrjahr" count nothing where no "2." follows.
  const isOrdinal = (line: Line) => {
    const number = numberOf(line);
    return /^\d{1,2}\. /.test(line.cells[0]?.text ?? "") && !numbers.has(number - 1) && !numbers.has(number + 1);
  };
  for (const line of lines.map((one) => (isOrdinal(one) ? one : markApart(one)))) {
    const above = marked.at(-1);
    if (above && !above.cells.length && !line.mark) {
      marked[marked.length - 1] = { ...line, mark: above.mark, gap: above.gap, from: [...above.from, ...line.from] };
    } else marked.push(line);
  }
  return marked;
}

function markApart(line: Line): Line {
  const [first, ...others] = line.cells;
  const found = first && MARK.exec(first.text)?.[0];
  if (!first || !found) return line;
  const text = first.text.slice(found.length);
  if (!text) return markApart({ ...line, mark: found.trim(), cells: others });
  // In a PDF the text begins about one letter's height behind its bullet.
  const x = first.x + (first.size * 0.8 || ((first.end - first.x) * found.length) / first.text.length);
  const [opening, ...later] = first.spans;
  const rest = opening?.text.slice(found.length).trimStart() ?? "";
  const spans = opening && rest ? [{ ...opening, text: rest }, ...later] : later;
  return { ...line, mark: found.trim(), cells: [{ ...first, text, x, spans }, ...others] };
}
