import { emailIn, phoneIn } from "../../text/contact";
import { anyOf } from "../../text/plain";
import { SAME_EDGE } from "../lines/full-lines";
import type { Cell, Line } from "../lines/line";
import { wordsFor } from "../patterns/patterns";
import { formRowsIn } from "../person/details";
import type { Passage } from "../reading";
import { isEmployer } from "../words/organisations";
import { keep, type Part } from "./part";
import { rowOf, tableRowOf } from "./rows-told";

const RELATIVES = anyOf(wordsFor("relatives"));
/**
 * "Tom Lee, husband, 07700 900456" and "Tom Lee (husband)" are whom to call in an emergency; "Ann Lee, Sister, Okapi Hospital"
 * is a nurse.
 */
const RELATIVE = new RegExp(`(?:, (?:${RELATIVES})| \\((?:${RELATIVES})\\))(?=$|,? (?:[+(\\d]|\\S+@))`, "i");

export function readReferences(part: Part): void {
  const { reading, lines } = part;
  const form = formRowsIn(lines);
  const people =
    refereesIn(lines, form) ?? lines.map((line) => (form.has(line) ? rowOf(line) : tableRowOf(line, ", ")));
  const isRelative = ({ text }: Passage) => RELATIVE.test(text);
  // "Referees: happy to give names" has lost what it began with.
  const asSentence = ({ text, from }: Passage) => ({
    text: text.replace(/^\p{Ll}(?=\p{Ll}* )/u, (letter) => letter.toUpperCase()),
    from,
  });
  keep(part, people.filter((one) => !isRelative(one)).map(asSentence));
  reading.furniture.push(...people.filter(isRelative));
}

const LONGEST_REFEREE = 200;
const isWay = (text: string) => Boolean(emailIn(text) || phoneIn(text));
const NAME_OF_REFEREE = /^\p{Lu}[^\d:]{3,50}$|^[\u0e00-\u0e7f][^\d:]{3,50}$/u;

/** Two or three referees side by side, each a column that begins with a name and ends in a way to reach them. */
function refereesBeside(lines: readonly Line[]): Passage[] | undefined {
  const columns: Cell[][] = [];
  for (const cell of lines.flatMap(({ cells }) => cells)) {
    const column = columns.find(([top]) => top && Math.abs(top.x - cell.x) < SAME_EDGE);
    if (column) column.push(cell);
    else columns.push([cell]);
  }
  const isReferee = ([name, ...others]: readonly Cell[]) =>
    name !== undefined &&
    name.size > 0 &&
    NAME_OF_REFEREE.test(name.text) &&
    !isEmployer(name.text) &&
    !others.slice(0, -1).some(({ text }) => isWay(text)) &&
    others.length > 0;
  // One of them may give no number.
  const areReached = columns.some((cells) => cells.slice(-1).some(({ text }) => isWay(text)));
  if (columns.length < 2 || columns.length > 3 || !areReached || !columns.every(isReferee)) return undefined;
  const from = lines.flatMap((line) => line.from);
  return columns.map((cells) => ({ text: cells.map(({ text }) => text.replace(/[,;]$/, "")).join(", "), from }));
}

/** Name, post, employer and number on lines of their own, below or beside those of the next referee: each is one item. */
function refereesIn(lines: readonly Line[], form: ReadonlySet<Line>): Passage[] | undefined {
  const beside = form.size ? undefined : refereesBeside(lines);
  if (beside) return beside;
  const texts = lines.map((line) =>
    line.cells
      .slice(form.has(line) ? 1 : 0)
      .map(({ text }) => text)
      .join(", "),
  );
  const groups: Passage[][] = [];
  /** Behind a way to reach the last one, where another way follows in the column: "Please call after six" still belongs to them. */
  const isNext = (text: string, at: number) => {
    const isBelow = ({ column }: Line) => column === lines[at]?.column;
    if (lines.slice(at - 1, at).some((above) => !isBelow(above))) return true;
    const isFollowed = texts.some(
      (later, place) => place > at && isWay(later) && lines.slice(place, place + 1).some(isBelow),
    );
    return isWay(texts[at - 1] ?? "") && !isWay(text) && isFollowed;
  };
  texts.forEach((text, at) => {
    const part = { text: text.replace(/^: */, ""), from: lines[at]?.from ?? [] };
    if (at && !isNext(text, at)) groups.at(-1)?.push(part);
    else groups.push([part]);
  });
  // "Ann Lee, head of school, 0171 …": all of it may stand on one line.
  const isReferee = ([first, ...others]: readonly Passage[]) => {
    const [name = "", ...behind] = first?.text.split(/, (?=[+(]?\d|\S+@)/) ?? [];
    return NAME_OF_REFEREE.test(name) && (behind.length ? !others.length : others.some(({ text }) => isWay(text)));
  };
  const whole = groups.map((parts) => ({
    text: parts.map(({ text }) => text.replace(/[,;]$/, "")).join(", "),
    from: parts.flatMap(({ from }) => from),
  }));
  // One of two side by side may give no number.
  const isNamed = ([first, ...others]: readonly Passage[]) =>
    NAME_OF_REFEREE.test(first?.text ?? "") && !isEmployer(first?.text ?? "") && others.length > 0;
  const areReferees = groups.some(isReferee) && groups.every((parts) => isReferee(parts) || isNamed(parts));
  return areReferees && whole.every(({ text }) => text.length < LONGEST_REFEREE) ? whole : undefined;
}

export const areReferees = (lines: readonly Line[]): boolean =>
  lines.length > 1 &&
  lines.every(({ mark, cells }) => !mark && cells.length === 1) &&
  refereesIn(lines, new Set())?.every(({ text }) => isWay(text)) === true;
