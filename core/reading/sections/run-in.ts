import { type Line, lookOf, withText } from "../lines/line";
import { knownHeading } from "./heading-words";

/** In empty lines: less stands between the rows of a list. */
const LEAST_GAP = 0.8;

/** "**Languages** English, German" as two lines, where the other headings have the same type and space above. */
export function withRunInHeadings(lines: readonly Line[]): Line[] {
  const isHeading = ({ cells: [cell, ...beside] }: Line) =>
    cell !== undefined &&
    cell.size > 0 &&
    !beside.length &&
    cell.spans.length === 1 &&
    knownHeading(cell.text) !== null;
  const headings = lines.filter(isHeading);
  const looks = new Set(headings.map(({ cells }) => lookOf(cells[0])));
  const isNumbered = ({ mark }: Line) => /^\d/.test(mark);
  const areNumbered = headings.length > 1 && headings.every(isNumbered);
  return lines.flatMap((line) => {
    const [cell, ...beside] = line.cells;
    const [opening, ...later] = cell?.spans ?? [];
    const label = opening?.text.trim() ?? "";
    // What stands behind a colon is read beside its label, unless it is counted like the headings: "6. **Other:** …"
    const isRunIn =
      later.length > 0 &&
      (!label.endsWith(":") || (areNumbered && isNumbered(line))) &&
      looks.has(lookOf(cell)) &&
      line.gap >= LEAST_GAP &&
      knownHeading(label) !== null;
    if (!cell || !isRunIn) return line;
    const rest = { ...withText(cell, cell.text.slice(label.length).trim()), spans: later };
    return [
      { ...line, cells: [withText(cell, label.replace(/:$/, ""))] },
      { ...line, mark: "", gap: 0, cells: [rest, ...beside] },
    ];
  });
}
