// A career told in sentences: "From 2008 to 2015 I was a cook at Okapi Inn in Leeds." names a title, an employer and dates.
import { anyOf } from "../../text/plain";
import { SENTENCE_GAP } from "../../text/words";
import { isJobTitle } from "../../trades/titles";
import { datesIn, isSince } from "../dates";
import { type Cell, type Field, type Line, withText, wordsOf } from "../lines/line";
import { BULLET } from "../lines/marks";
import { wordsFor } from "../patterns/patterns";

const BEFORE_TITLE = new RegExp(
  `(?:^|[\\s,])(?:${anyOf(wordsFor("worksAs"))}) (?:(?:${anyOf(wordsFor("articles"))}) )?`,
  "i",
);
const BEFORE_EMPLOYER = new RegExp(` (?:${anyOf(wordsFor("worksFor"))}) (?=\\p{Lu}|[\\u0e00-\\u0e7f])`, "u");
/** "Okapi Inn in Leeds", then "and baked the bread" */
const WHAT_WAS_DONE = new RegExp(
  `(?:,| (?=(?:${anyOf(wordsFor("and"))}) \\p{Ll})) ?(?:(?:${anyOf(wordsFor("and"))}) )?(?=\\p{Ll})`,
  "u",
);
const LONGEST_ROLE = 200;
const LONGEST_TITLE = 60;

interface Role {
  title: string;
  employer: string;
  /** "" where they stand on the next line. */
  dates: string;
  /** What else the sentence says. */
  told: string;
}

/** People number what they tell as a role, whatever its title. */
function roleIn(text: string, isNumbered: boolean, isDatedBelow: boolean): Role | undefined {
  const [date] = datesIn(text).filter(({ isRange, period }) => isRange || isSince(period.written));
  if (text.length > LONGEST_ROLE || !(date || isDatedBelow)) return undefined;
  const sentence = date ? `${text.slice(0, date.at)}${text.slice(date.end)}` : text;
  const opening = BEFORE_TITLE.exec(sentence);
  const names = opening ? sentence.slice(opening.index + opening[0].length).replace(/[,.\s]+$/, "") : "";
  const [title = "", ...parts] = names.split(BEFORE_EMPLOYER);
  const behind = names.slice(title.length).replace(BEFORE_EMPLOYER, "");
  const { 0: link = "", index: end = behind.length } = WHAT_WAS_DONE.exec(behind) ?? {};
  const isRole = (isNumbered || isJobTitle(title)) && title.length < LONGEST_TITLE && parts.length > 0;
  return isRole
    ? {
        title,
        employer: behind.slice(0, end),
        dates: date?.period.written ?? "",
        told: behind.slice(end + link.length),
      }
    : undefined;
}

const isDated = (text: string) => datesIn(text).some(({ isRange }) => isRange);

/** The lines of a career, those that tell a job in a sentence with its names and dates in cells. */
export function withRolesTold(lines: readonly Line[]): Line[] {
  const isDatesAlone = (line: Line | undefined) =>
    line !== undefined && datesIn(wordsOf(line)).some(({ isRange, at }) => isRange && at === 0);
  let isWhole = true;
  const read = lines.flatMap((line, at) => {
    const [cell, ...beside] = line.cells;
    if (!cell || beside.length || (line.mark && !/^\d/.test(line.mark))) return line;
    const sentences = cell.text.split(SENTENCE_GAP);
    const roles = sentences.map((text) =>
      roleIn(text, line.mark !== "", sentences.length === 1 && isDatesAlone(lines[at + 1])),
    );
    // "Before that I worked at Okapi Nurseries (2003 – 2006)" names no post: then all of it stays as it is told.
    if (cell.text.endsWith(".") && sentences.some((text, nth) => !roles[nth] && isDated(text))) isWhole = false;
    if (!roles[0]) return line;
    const part = (field: Field, text: string): Cell => ({ ...withText(cell, text), field });
    const pointOf = (text: string): Line => ({ ...line, mark: BULLET, gap: 0, cells: [part("points", text)] });
    return roles.flatMap((role, nth): Line[] => {
      if (!role) return [pointOf(sentences[nth] ?? "")];
      const { title, employer, dates, told } = role;
      const names = [part("title", title), part("organisation", employer)];
      const head = { ...line, mark: "", cells: dates ? [...names, part("dates", dates)] : names };
      return told ? [head, pointOf(`${told.slice(0, 1).toUpperCase()}${told.slice(1)}`)] : [head];
    });
  });
  return isWhole ? read : [...lines];
}
