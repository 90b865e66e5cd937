import { isJobTitle, TIME_OFF } from "../../trades/titles";
import { datesIn } from "../dates";
import { type Line, withText, wordsOf } from "../lines/line";
import { BULLET } from "../lines/marks";
import { isEmployer } from "../words/organisations";

const LONGEST_NAME = 40;

/** "Cashier, Okapi Shop (2016 – 2019)", and what stands behind it. */
function partsOf(line: Line): { head: string; told: string; names: number } | undefined {
  const text = wordsOf(line);
  const date = datesIn(text).find(({ isRange }) => isRange);
  if (!date || line.cells.length > 1) return undefined;
  const names = text.slice(0, date.at);
  const [, closing = "", told = ""] = /^(\)?)[\s,.:;–-]*(.*)$/su.exec(text.slice(date.end)) ?? [];
  return {
    head: text.slice(0, date.end) + closing,
    told,
    names: [isJobTitle, isEmployer].filter((is) => is(names)).length,
  };
}

const FEWEST_WORDS = 4;

const asPoint = (line: Line, text: string): Line[] =>
  line.cells
    .slice(0, 1)
    .map((cell) => ({ ...line, mark: BULLET, cells: [{ ...withText(cell, text), field: "points" }] }));

/** "2015 to 2018. Warehouse, test and tag, corporate gigs." below the names */
const tellsWorkOnly = ({ head, told }: { head: string; told: string }) =>
  datesIn(head)[0]?.at === 0 && told.endsWith(".") && !isJobTitle(told) && !isEmployer(told);

/** "Maternity leave, 2 – 11/2024. Four days a week since then." has its name before the stop. */
function withSentenceBelow(line: Line): Line[] {
  const [part, cell] = [line.mark ? undefined : partsOf(line), line.cells[0]];
  const isSentence =
    part &&
    wordsOf(line).startsWith(`${part.head}. `) &&
    part.told.split(" ").length >= FEWEST_WORDS &&
    (TIME_OFF.test(part.head) || tellsWorkOnly(part));
  return isSentence && cell
    ? [{ ...line, cells: [withText(cell, part.head)] }, ...asPoint({ ...line, gap: 0 }, part.told)]
    : [line];
}

/** In letters: title, employer and town. */
const LONGEST_NAMES = 80;

/** "2017 – 2020   Farm hand, Okapi Dairy, Hull. 260 cows. Did my training here.": names end with no full stop. */
function withTextBelow(line: Line): Line[] {
  const [dates, cell, ...others] = line.cells;
  const date = datesIn(dates?.text ?? "")[0];
  const [, names = "", told = ""] = /^([^.:]+, [^.:]*\p{Ll}{3})\. ([\p{Lu}\d].*\.)$/su.exec(cell?.text ?? "") ?? [];
  const isRow = dates && cell && !others.length && !line.mark && date?.at === 0 && date.end === dates.text.length;
  return isRow && names && names.length <= LONGEST_NAMES && told.split(" ").length >= FEWEST_WORDS
    ? [{ ...line, cells: [dates, withText(cell, names)] }, ...asPoint({ ...line, cells: [cell], gap: 0 }, told)]
    : [line];
}

/**
 * A list with a job in each item: "- Cashier, Okapi Shop (2016 – 2019) till and stock". Where most items name title and
 * employer before their dates, what stands behind these was done there. So was whatever is too long for a name.
 */
export function withWorkBehindDates(written: readonly Line[]): readonly Line[] {
  const lines = written.flatMap(withSentenceBelow).flatMap(withTextBelow);
  const heads = lines.filter(({ mark }) => mark);
  if (heads.length < 2 || !lines[0]?.mark) return lines;
  const parts = new Map(heads.map((line) => [line, partsOf(line)]));
  const found = [...parts.values()];
  const areNamed = (least: number) => 2 * found.filter((part) => part && part.names >= least).length >= found.length;
  const told = found.flatMap((part) => part?.told || []);
  const areDeeds =
    areNamed(2) || (areNamed(1) && told.every((text) => text.length > LONGEST_NAME && !isEmployer(text)));
  if (found.some((part) => !part) || !told.length || !areDeeds) return lines;
  return lines.flatMap((line) => {
    const [part, cell] = [parts.get(line), line.cells[0]];
    if (!part || !cell) return asPoint(line, wordsOf(line));
    const head = { ...line, mark: "", cells: [withText(cell, part.head)] };
    return part.told ? [head, ...asPoint({ ...line, gap: 0 }, part.told)] : head;
  });
}
