import type { Print } from "../../contract/print";
import type { PdfTextItem } from "../print/pdf-lines";
import { printOf } from "../print/runs";

const LEADING = 12;

/** Lines of 10 points, each from its cells: `x|text`. A bold text begins with `*`, an empty line is "", "+6" six more points. */
export function printed(lines: readonly string[]): Print {
  let y = 760 + LEADING;
  const items = lines.flatMap((line) => {
    y -= Number(/^\+(\d+)$/.exec(line)?.[1] ?? LEADING);
    return line.split("   ").flatMap((cell): PdfTextItem[] => {
      const [, x, mark, str = ""] = /^([\d.]+)\|(\*?)(.+)/.exec(cell) ?? [];
      const transform = [10, 0, 0, 10, Number(x), y];
      return str ? [{ str, transform, width: str.length * 5, fontName: mark ? "bold" : "plain" }] : [];
    });
  });
  return printOf([items]) ?? [];
}
