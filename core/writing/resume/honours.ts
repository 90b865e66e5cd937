// An award or a publication is one item, on however many lines the layout set its name, giver, date and description.
import { datesIn } from "../../reading/dates";
import { asParagraph } from "../sentences";

const FEWEST_SMALL_WORDS = 4;

const isDescription = (line = "") => (line.match(/(?<!\S)\p{Ll}/gu)?.length ?? 0) >= FEWEST_SMALL_WORDS;
const hasDate = (line = "") => datesIn(line).length > 0;
const isDateAlone = (line: string) => datesIn(line).some(({ at, end }) => end - at === line.length);
const withDateApart = (line: string) =>
  line.replace(/(?<!,) (\p{L}{3,9}\.? \d{4})$/u, (end, date: string) => (isDateAlone(date) ? ` (${date})` : end));

/** Lines are joined only where their order leaves no doubt: two that share one date, and sentences behind them. */
export function honoursIn(lines: readonly string[]): string[] {
  const opensItem = (at: number) =>
    hasDate(lines[at]) !== hasDate(lines[at + 1]) &&
    !isDescription(lines[at + 1]) &&
    isDescription(lines[at + 2]) &&
    !hasDate(lines[at + 2]?.slice(0, 4));
  const items: string[] = [];
  for (let at = 0; at < lines.length; ) {
    const [name = "", second = ""] = lines.slice(at, at + 2);
    if (opensItem(at) && !/[.!?]$/.test(name)) {
      let end = at + 3;
      while (isDescription(lines[end]) && !opensItem(end)) end++;
      items.push(asParagraph([`${withDateApart(name)}, ${withDateApart(second)}`, ...lines.slice(at + 2, end)]));
      at = end;
    } else {
      const isDated = isDateAlone(second) && !hasDate(name);
      items.push(isDated ? `${name} (${second})` : name);
      at += isDated ? 2 : 1;
    }
  }
  return items;
}
