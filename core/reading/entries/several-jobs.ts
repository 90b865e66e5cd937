// One line may tell of several jobs: two times at one employer, or one trade at several.
import { anyOf } from "../../text/plain";
import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { type Line, withText } from "../lines/line";
import { wordsFor } from "../patterns/patterns";
import type { Entry } from "../reading";

const AND = `(?:,|;|/|&|\\+|(?:${anyOf(wordsFor("and"))}))`;
const JOINS_TIMES = new RegExp(`\\s*${AND}\\s+(?=(?:\\p{L}+\\.? )?[\\d./]*\\d{4})`, "u");
const BETWEEN_EMPLOYERS = new RegExp(`^\\s*${AND}(?:\\s+${AND})?\\s+`);
const BEFORE_EMPLOYER = new RegExp(`^(.+?)(?:,| (?:${anyOf(wordsFor("worksFor"))})) (.+)$`, "u");

/** "1991 – 1995 and 1999 – 2002   Secretary, Okapi Law": somebody was there twice. */
function eachTime(line: Line): Line[] {
  const [cell, ...beside] = line.cells;
  const [first] = datesIn(cell?.text ?? "");
  const times = cell?.text.slice(0, LONGEST_TIMES).split(JOINS_TIMES) ?? [];
  const dates = times.map((text) => datesIn(text)[0]);
  const last = dates.at(-1);
  const areTimes = dates.every(
    (date, at) => date?.isRange && date.at === 0 && (date === last || date.end === times[at]?.length),
  );
  if (!cell || !last || first?.at !== 0 || times.length < 2 || !areTimes) return [line];
  const names = cell.text.slice(times.slice(0, -1).join(" ").length).replace(/^.*?\d{4}(?!.*\d{4})/su, "");
  if (!beside.length && !/\p{L}/u.test(names)) return [line];
  return dates.map((date) => ({ ...line, cells: [withText(cell, `${date?.period.written}${names}`), ...beside] }));
}
const LONGEST_TIMES = 200;

/** "Joiner at Okapi Doors (1990 – 1993), Nightjar Stairs (1993 – 1998) and Heron Ltd (1998 – 2004)" */
function eachEmployer(line: Line): Line[] {
  const cell = line.cells.at(-1);
  const text = cell?.text ?? "";
  const times = datesIn(text).filter(
    ({ at, end }) => /\($|\((?:\p{Ll}+ )$/u.test(text.slice(0, at)) && text[end] === ")",
  );
  const [, title = "", employers = ""] = BEFORE_EMPLOYER.exec(text) ?? [];
  if (!cell || times.length < 2 || !isJobTitle(title) || times.at(-1)?.end !== text.length - 1) return [line];
  const start = text.length - employers.length;
  const jobs = times.map(({ end }, nth) => {
    const from = nth ? (times[nth - 1]?.end ?? 0) + 1 : start;
    return text.slice(from, end + 1).replace(BETWEEN_EMPLOYERS, "");
  });
  // "Operator II (since 2021), Operator I (2018 – 2021)" are posts at one employer.
  if (jobs.some((job) => isJobTitle(job) || !/^\p{Lu}/u.test(job))) return [line];
  // "1990 – 2004   … (to 1993)" began when the line does.
  const [whole] = datesIn(line.cells[0]?.text ?? "");
  const [began = ""] = whole?.period.written.split(/\s?[–—-]/) ?? [];
  return jobs.map((job, at) => {
    const isOpen = at === 0 && began && !times[0]?.isRange;
    const text = isOpen ? job.replace(/\([^()]*(\d{4}\))$/, `(${began} – $1`) : job;
    return { ...line, cells: [withText(cell, `${title}, ${text}`)] };
  });
}

const SENT_TO = new RegExp(`,? ((?:${anyOf(wordsFor("sentTo"))}) [^,()|·]*[^,()|·\\s])(?=\\s*(?:[,|·]|$))`);

/** "Okapi Staffing, assigned to Heron Ltd, Leeds": the agency is the employer. */
const withAgency = (line: Line): Line => ({
  ...line,
  cells: line.cells.map((cell) =>
    SENT_TO.test(cell.text) ? withText(cell, cell.text.replace(SENT_TO, " ($1)")) : cell,
  ),
});

const IN_BRACKETS = new RegExp(`^(.+) \\(((?:${anyOf(wordsFor("sentTo"))}) [^()]+)\\)$`);

export const withAgenciesNamed = (entries: readonly Entry[]): Entry[] =>
  entries.map((entry) => {
    const [, agency = "", assignment = ""] = IN_BRACKETS.exec(entry.organisation) ?? [];
    return agency ? { ...entry, organisation: agency, notes: [assignment, ...entry.notes] } : entry;
  });

/** The lines, each with the names and the time of one job. */
export const withJobsApart = (lines: readonly Line[]): Line[] =>
  lines.flatMap((line) => (line.mark ? line : eachTime(withAgency(line)).flatMap(eachEmployer)));
