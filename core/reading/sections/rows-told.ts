// The row of a table as one text.
import { datesIn } from "../dates";
import { type Line, passageOf } from "../lines/line";
import { isLabel } from "../person/details";
import type { Passage } from "../reading";
import { isSum } from "./layout";

/** "Religion   Buddhist": a label keeps its colon where its value no longer stands apart. */
export function rowOf(line: Line): Passage {
  const [label, value, ...others] = line.cells.map(({ text }) => text);
  const isPair = label && value && !others.length && !/[,:]$/.test(label) && !datesIn(`${label} ${value}`).length;
  if (isPair && !isSum(label)) return { text: `${label}: ${value}`, from: line.from };
  return isPair || others.length ? tableRowOf(line) : passageOf(line);
}

/** "2024   New compressor   Saved a third": a table's lines are gone, so dashes part its cells, but for a year or a label before them. */
export function tableRowOf(line: Line, sign = " – "): Passage {
  const text = line.cells
    .map(({ text }) => text)
    .reduce((row, text) => {
      const isOpen = /[,;:/|·•–-]$/.test(row) || /^[(,;:/|·•–-]/.test(text);
      const isYear = datesIn(row).some(({ at, end }) => at === 0 && end === row.length);
      const isNamed = line.cells.some((cell) => row.endsWith(cell.text) && isLabel(cell.text));
      return `${row}${isOpen || isYear || isNamed ? " " : sign}${text}`;
    });
  return { text, from: line.from };
}
