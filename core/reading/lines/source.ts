import type { Print } from "../../contract/print";
import { linesOf } from "../../text/plain";
import { linesOfPrint } from "../print/print-lines";
import type { Passage } from "../reading";
import { withWholeRanges } from "./cut-ranges";
import { furnitureIn } from "./furniture";
import { type Line, passageOf, textOf } from "./line";
import { withMarksApart } from "./marks";
import { unmixed } from "./mixed-columns";
import { linesOfText } from "./plain";
import { withThaiSigns } from "./thai-signs";
import { withTicksRead } from "./ticked";

/** A résumé as numbered lines. */
export interface Source {
  texts: string[];
  /** What there is to read, in the order in which to read it. */
  lines: Line[];
  furniture: Passage[];
  /** The furniture that says how to reach the person. */
  letterhead: Line[];
  /** What comes after more than any résumé holds. */
  unread: Passage[];
}

/** Anybody can send a text; a long academic résumé has 800 lines and 60,000 characters. */
const MOST_LINES = 1_200;
const MOST_CHARACTERS = 80_000;
const MOST_LETTERHEAD = 30;

const CONTACT = /\w@\w|\+\d\d|\b\d{4,5} \p{Lu}\p{Ll}{2}.{0,20}(?:$|[–|·•,])/u;

export function sourceOf(given: string | Print): Source {
  const resume = withThaiSigns(given);
  const isPlain = typeof resume === "string";
  const [text, beyond] = isPlain ? withinBounds(resume) : ["", ""];
  const { lines, furniture } = isPlain ? { lines: linesOfText(text), furniture: [] } : linesOfPrint(resume);
  const all = [...lines, ...furniture];
  for (const [at, line] of all.entries()) line.from.push(at);
  const texts = all.map(textOf);
  let characters = 0;
  const read = lines.slice(0, MOST_LINES).filter((_, at) => {
    characters += texts[at]?.length ?? 0;
    return characters <= MOST_CHARACTERS;
  });
  const unread = lines.slice(read.length).map(passageOf);
  for (const line of linesOf(beyond)) unread.push({ text: line, from: [texts.push(line) - 1] });

  const ofPage = [...(isPlain ? furnitureIn(read) : furniture)];
  const content = read.filter((line) => !ofPage.includes(line));
  const answers = withTicksRead(withWholeRanges(isPlain ? unmixed(content) : content));
  const marked = withMarksApart(answers.lines);
  const bullets = marked.filter(({ cells }) => !cells.length).map(({ mark, from }) => ({ text: mark, from }));
  return {
    texts,
    lines: marked.filter(({ cells }) => cells.length),
    letterhead: ofPage.slice(0, MOST_LETTERHEAD).filter((line) => CONTACT.test(textOf(line))),
    furniture: [...[...ofPage, ...answers.idle].map(passageOf), ...bullets],
    unread,
  };
}

/** The start of a text, ending with a whole line where it has lines, and the rest. */
function withinBounds(text: string): [start: string, rest: string] {
  const start = text.slice(0, MOST_CHARACTERS).split("\n", 2 * MOST_LINES);
  if (text.length > MOST_CHARACTERS && start.length > 1) start.pop();
  const read = start.join("\n");
  return [read, text.slice(read.length)];
}
