// "Presently working as a storekeeper in Okapi Ltd., Leeds from August 2021 to date": a head written as a sentence.
import { anyOf } from "../../text/plain";
import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { type Cell, type Field, type Line, withText, wordsOf } from "../lines/line";
import { wordsFor } from "../patterns/patterns";

const BEFORE_TITLE = new RegExp(`^(?:\\S+ ){0,3}?(?:${anyOf(wordsFor("worksAs"))}) (?:an? )?`, "i");
const BEFORE_EMPLOYER = new RegExp(` (?:${anyOf(wordsFor("worksFor"))}) (?=\\p{Lu}|[\\u0e00-\\u0e7f])`, "u");
const LONGEST_ROLE = 200;
const LONGEST_TITLE = 60;

/** The line with its title, employer and dates as cells of their own; the dates may also stand alone on the next one. */
export function withRolesTold(line: Line, at: number, lines: readonly Line[]): Line {
  const [cell, ...beside] = line.cells;
  const opening = cell && !beside.length && cell.text.length < LONGEST_ROLE && BEFORE_TITLE.exec(cell.text)?.[0];
  if (!cell || !opening) return line;
  const [dates] = datesIn(cell.text).filter(({ isRange }) => isRange);
  const names = cell.text.slice(opening.length, dates?.at).trim();
  const [title = "", ...parts] = names.split(BEFORE_EMPLOYER);
  const employer = names.slice(title.length).replace(BEFORE_EMPLOYER, "");
  const isWhole = !dates || /^\W*$/.test(cell.text.slice(dates.end));
  const next = lines[at + 1];
  const isDated = dates ?? (next && datesIn(wordsOf(next)).some((date) => date.isRange && date.at === 0));
  // "Worked as part of a team in Leeds" is a point; people number what they tell as a role.
  const isRole = /^\d/.test(line.mark) || (!line.mark && isJobTitle(title));
  if (!parts.length || title.length > LONGEST_TITLE || !isWhole || !isDated || !isRole) return line;
  const part = (field: Field, text: string): Cell => ({ ...withText(cell, text), field });
  const named = [part("title", title), part("organisation", employer.replace(/[,.\s]+$/, ""))];
  return { ...line, mark: "", cells: dates ? [...named, part("dates", dates.period.written)] : named };
}
