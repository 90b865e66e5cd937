import { type Line, leftOf, withText, wordsOf } from "../lines/line";

/** In points, and in plain text two letters. */
const LEAST_INDENT = 8;
/** What is longer than this has points of its own right. */
const LONGEST_POINT = 320;

/** A point with those that stand further in below it: "Solved three faults:" says little without them. */
export function withSubPoints(lines: readonly Line[]): Line[] {
  const groups: Line[][] = [];
  for (const line of lines) {
    const group = groups.at(-1);
    const [point] = group ?? [];
    if (point?.mark && line.mark && leftOf(line) > leftOf(point) + LEAST_INDENT) group?.push(line);
    else groups.push([line]);
  }
  return groups.flatMap((group) => {
    const [point, ...below] = group;
    const [cell] = point?.cells ?? [];
    const text = below.map(wordsOf).join("; ");
    if (!point || !cell || !text || wordsOf(point).length + text.length > LONGEST_POINT) return group;
    const whole = `${wordsOf(point).replace(/[.:]$/, "")}: ${text}`;
    return { ...point, cells: [withText(cell, whole)], from: group.flatMap(({ from }) => from) };
  });
}
