import { atsHeadingOf } from "../headings";
import { atsLinesOf, type PdfLine, type PdfTextItem } from "../pdf-lines";

/** Words that stand on one line without a gap that could part columns. */
export interface Run {
  x: number;
  end: number;
  y: number;
  h: number;
  items: PdfTextItem[];
}

const NARROWEST_GUTTER = 18;

/** The runs of a page from top to bottom, headings above their sections. */
export function runsOf(items: readonly PdfTextItem[]): Run[] {
  const placed = items
    .filter(({ str }) => str.trim())
    .map((item) => {
      const [, , , scale = 0, x = 0, y = 0] = item.transform;
      return { x, end: x + (item.width ?? 0), y, h: Math.abs(scale), items: [item] };
    })
    .sort((a, b) => Math.round(b.y) - Math.round(a.y) || a.x - b.x);
  const runs: Run[] = [];
  for (const run of placed) {
    const last = runs.at(-1);
    const goesOn = last && Math.abs(last.y - run.y) <= 1 && Math.abs(run.x - last.end) < NARROWEST_GUTTER;
    if (!last || !goesOn) runs.push(run);
    else Object.assign(last, { end: run.end, h: Math.max(last.h, run.h), items: [...last.items, ...run.items] });
  }
  return withHeadingsAbove(withoutInitials(runs));
}

export function linesOf(runs: readonly Run[]): PdfLine[] {
  return atsLinesOf(
    runs.flatMap(({ items }) => items),
    0,
  );
}

export function textOf({ items }: Run): string {
  return items.map(({ str }) => str).join("");
}

export function areBeside(run: Run, other: Run, apart = 1): boolean {
  return Math.abs(run.y - other.y) <= apart;
}

/** A monogram is set larger than the name, and no word of the résumé. */
function withoutInitials(runs: Run[]): Run[] {
  const largest = Math.max(...runs.map(({ h }) => h));
  return runs.filter((run) => run.h < largest || !/^\p{Lu}{1,3}$/u.test(textOf(run)));
}

const FEWEST_HEADINGS = 2;

/** Some designs set headings in a narrow column beside their sections. Each becomes a line of its own above. */
function withHeadingsAbove(runs: Run[]): Run[] {
  const headings = runs.flatMap((run) => {
    const section = runs.find((other) => other.x > run.end && areBeside(run, other, 2));
    return section && atsHeadingOf(textOf(run)) ? [{ run, at: section.x }] : [];
  });
  const at = Math.min(...headings.map((heading) => heading.at));
  const top = Math.max(...headings.map(({ run }) => run.y));
  const column = runs.filter((run) => run.end < at && run.y <= top);
  // In a sidebar headings are few among other texts.
  if (headings.length < FEWEST_HEADINGS || headings.length * 3 < column.length) return runs;
  const others = runs.filter((run) => !column.includes(run));
  // From there on they reach across all that they head.
  const end = Math.max(...runs.map((run) => run.end));
  const above = wholeHeadings(column).map((heading) => ({ ...heading, end }));
  return [...others, ...above].sort((a, b) => b.y - a.y || a.x - b.x);
}

/** Puts the lines of each heading beside each other, and the whole clearly above the line where it began. */
function wholeHeadings(column: readonly Run[]): Run[] {
  const whole: Run[] = [];
  let above: Run | undefined;
  for (const run of column) {
    const last = whole.at(-1);
    if (last && above && above.y - run.y < 1.6 * run.h) {
      const next = moved(run, last.end - run.x + run.h / 3, last.y);
      Object.assign(last, { end: next.end, items: [...last.items, ...next.items] });
    } else {
      whole.push(moved(run, 0, run.y + 0.6 * run.h));
    }
    above = run;
  }
  return whole;
}

function moved(run: Run, by: number, y: number): Run {
  const items = run.items.map((item) => {
    const [a = 0, b = 0, c = 0, d = 0, x = 0] = item.transform;
    return { ...item, transform: [a, b, c, d, x + by, y] };
  });
  return { ...run, x: run.x + by, end: run.end + by, y, items };
}
