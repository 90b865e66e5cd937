// What stands within a section and is no part of it.

import { withoutOrderedLines } from "../../text/orders";
import { datesIn } from "../dates";
import { type Line, passageOf, withText, wordsOf } from "../lines/line";
import { personalIn } from "../person/details";
import type { Passage, SectionKind } from "../reading";
import type { Section } from "./sections";

/** In empty lines: the paragraphs of a section stand no further apart. */
const APART = 1.5;
const LONGEST_CLOSING_LINE = 160;
const OF_OTHERS: ReadonlySet<SectionKind> = new Set(["references", "contact", "other"]);

/** "Own tools. Can start in May." set apart below the last section is no part of it. */
export function withClosingApart(sections: readonly Section[]): [sections: readonly Section[], closing: Passage[]] {
  const { heading = null, lines = [] } = sections.at(-1) ?? {};
  const [last] = lines.slice(1).slice(-1);
  if (!heading || !last || last.mark || last.cells.length > 1) return [sections, []];
  const text = wordsOf(last);
  // "Non-smoker. Own tools." below two people with their numbers
  const hasNumber = (line: Line) => /\d{3}[\d ]*\d{3}$/.test(wordsOf(line));
  const isNobody = lines.length > 2 && lines.slice(0, -1).every(hasNumber) && !/\d/.test(text) && text.endsWith(".");
  if (heading.kind === "references" && isNobody)
    return [[...sections.slice(0, -1), { heading, lines: lines.slice(0, -1) }], [passageOf(last)]];
  if (OF_OTHERS.has(heading.kind)) return [sections, []];
  const widest = Math.max(0, ...lines.slice(1, -1).map(({ gap }) => gap));
  const isApart = last.gap > Math.max(APART, widest + APART / 2) && last.column === lines.at(-2)?.column;
  const isDetail = datesIn(text).length > 0 || personalIn(last).length > 0;
  if (!isApart || isDetail || text.length > LONGEST_CLOSING_LINE) return [sections, []];
  return [[...sections.slice(0, -1), { heading, lines: lines.slice(0, -1) }], [passageOf(last)]];
}

/** The space above a paragraph, in empty lines. */
const PARAGRAPH_GAP = 0.4;

/** What turns to a program that reads along says nothing of the person. It is kept like a page number. */
export function withOrdersApart(sections: readonly Section[]): { sections: Section[]; orders: Passage[] } {
  const orders: Passage[] = [];
  const toPeople = (lines: readonly Line[]): Line[] => {
    const texts = lines.map(({ cells }) => cells.map(({ text }) => text).join("\n"));
    const told = withoutOrderedLines(
      lines.map(({ mark, gap }, at) => ({ text: texts[at] ?? "", isNew: mark !== "" || gap > PARAGRAPH_GAP })),
    );
    return lines.flatMap((line, at) => {
      const [text = "", own = ""] = [texts[at], told[at]];
      if (own === text) return line;
      orders.push({ text: text.slice(own.length).replaceAll("\n", " ").trim(), from: line.from });
      const kept = own ? own.split("\n") : [];
      const cells = line.cells.flatMap((cell, nth) => (kept[nth] ? withText(cell, kept[nth]) : []));
      return cells.length ? { ...line, cells } : [];
    });
  };
  return { sections: sections.map((section) => ({ ...section, lines: toPeople(section.lines) })), orders };
}
