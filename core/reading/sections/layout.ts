// The sections as their owner set them. A document prints lists from here; what was read out of them serves to compare.
import { datesIn } from "../dates";
import { type Line, wordsOf } from "../lines/line";
import type { Detail, Passage, Reading, SectionKind, SetSection } from "../reading";
import { KEYWORDS_LABEL } from "../words/keywords";
import { LEVEL_LABEL } from "./languages";
import type { Section } from "./sections";

const LISTS: readonly SectionKind[] = ["skills", "languages", "certificates", "other"];
const BULLET = / +[•·▪●■◆|] +/;

export function layoutOf(
  sections: readonly Section[],
  { sections: further, lines: texts }: Pick<Reading, "sections" | "lines">,
  details: readonly Detail[],
): SetSection[] {
  const ofWork = sections.filter(({ heading }) => heading?.kind === "experience").flatMap(({ lines }) => lines);
  const columns = new Set(ofWork.map(({ column }) => column));
  const ofPerson = new Set(details.flatMap(({ from }) => from));
  return sections.flatMap(({ heading, lines }) => {
    if (!heading) return [];
    const hasEntries = further.some((section) => section.heading === heading && section.entries.length > 0);
    const isList = LISTS.includes(heading.kind) && !hasEntries && !lines.some(isOfForm);
    const items = isList
      ? lines.filter(({ from }) => !from.some((at) => ofPerson.has(at))).flatMap((line) => itemsIn(line, texts))
      : [];
    const isAside = columns.size > 0 && lines.length > 0 && !lines.some(({ column }) => columns.has(column));
    return { heading, isAside, items: items.reduce(isAside ? withWholeItems : withWholeBrackets, []) };
  });
}

/** "Keywords: SQL", "Fluency: Native": labels of a program that wrote the résumé, and nobody's own lines. */
const isOfForm = ({ cells }: Line) =>
  cells.some(({ text }) => LEVEL_LABEL.test(text) || text.search(KEYWORDS_LABEL) === 0);

type Joined = (items: Passage[], item: Passage) => Passage[];

const joining =
  (goesOn: (last: string, next: string) => boolean): Joined =>
  (items, item) => {
    const last = items.at(-1);
    if (!last || !goesOn(last.text, item.text)) return [...items, item];
    return [...items.slice(0, -1), { text: `${last.text} ${item.text}`, from: [...last.from, ...item.from] }];
  };

const isOpen = (text: string) => text.lastIndexOf("(") > text.lastIndexOf(")");
/** "Intervention (renewed Aug" and "2026)" below it. */
const withWholeBrackets = joining(isOpen);
/** A narrow column breaks off more: what begins small there goes on with the item above. */
const withWholeItems = joining((last, next) => isOpen(last) || (/^\p{Lu}/u.test(last) && /^\p{Ll}/u.test(next)));

function itemsIn(line: Line, texts: readonly string[]): Passage[] {
  // In a list a line that may be an item of its own is one.
  if (line.isUnsure) return line.from.map((at) => ({ text: texts[at] ?? "", from: [at] }));
  const [first, ...beside] = line.cells;
  const isLabel = beside.length > 0 && first !== undefined && !/[,:]$/.test(first.text);
  if (!isLabel)
    return wordsOf(line)
      .split(BULLET)
      .map((text) => ({ text, from: line.from }));
  const [label, text] = [first.text, beside.map((cell) => cell.text).join(", ")];
  return [{ text: `${label}${datesIn(label).length ? "" : ":"} ${text}`, from: line.from }];
}
