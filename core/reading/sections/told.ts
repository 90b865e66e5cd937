// What people tell in sentences where others have lists.

import { isParagraph } from "../entries/told-careers";
import { type Line, wordsOf } from "../lines/line";
import { isDetails } from "../person/person";
import { LONGEST_DETAIL } from "./of-person";

const IN_FIRST_PERSON = /(?<![\p{L}'’])(?:I|ich|Ich)(?!\p{L})|ผม|ดิฉัน|ฉัน/u;

/** "From 2007 to 2014 I was a gardener at …": such a career has no heads, and reads best as it was written. */
export function isToldInSentences(lines: readonly Line[]): boolean {
  const told = lines.filter((line) => IN_FIRST_PERSON.test(wordsOf(line)));
  return lines.length > 0 && lines.every(isParagraph) && told.length > lines.length / 2;
}

const FEWEST_PARAGRAPHS = 3;
const LONGEST_CLOSING = 25;

/** A life told like a letter, without headings: its paragraphs say what they mean only whole and in their order. */
export function letterIn(lines: readonly Line[], fewest = FEWEST_PARAGRAPHS): Line[] {
  const isParagraph = (line: Line) =>
    !line.mark && line.cells.length === 1 && wordsOf(line).length > LONGEST_DETAIL && !isDetails(line);
  const first = lines.findIndex((line) => isParagraph(line) && IN_FIRST_PERSON.test(wordsOf(line)));
  const told = first < 0 ? [] : lines.slice(first);
  if (told.filter(isParagraph).length < fewest || told.some(({ mark, cells }) => mark || cells.length > 1)) return [];
  // "Yours sincerely", and the name once more
  return told.filter((line) => {
    const text = wordsOf(line);
    return !isDetails(line) && (text.length > LONGEST_CLOSING || /\p{L} .*[.!?]$/u.test(text));
  });
}
