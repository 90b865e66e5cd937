// One line may tell of several jobs: two times at one employer, or one trade at several.
import { anyOf } from "../../text/plain";
import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { type Cell, type Field, type Line, withText, wordsOf } from "../lines/line";
import { wordsFor } from "../patterns/patterns";
import { isPlace, splitPlace } from "../place";
import type { Entry } from "../reading";
import { isSchool } from "../words/organisations";

const AND = `(?:,|;|/|&|\\+|(?:${anyOf(wordsFor("and"))}))`;
const AND_WORD = `(?:${anyOf(wordsFor("and"))})`;
/**
 * The lookahead wants a year, with at most one word such as a month before it, and uses nothing
 * up: "2004 – 2010 und 2013 – 2016" parts into two whole times.
 */
const JOINS_TIMES = new RegExp(`\\s*${AND}\\s+(?=(?:\\p{L}+\\.? )?[\\d./]*\\d{4})`, "u");
const BETWEEN_EMPLOYERS = new RegExp(`^\\s*${AND}(?:\\s+${AND})?\\s+`);
/** "im Hotel Ibis, auf der MS Reiher": each has its own "at". */
const AT_NEXT = /^(?:\p{Ll}+ ){1,2}(?=\p{Lu})/u;
/**
 * The lazy first part stops at the first comma or "at" word, so later commas stay with the
 * employer: "Car wash attendant, Okapi Cars, Leeds" leaves "Okapi Cars, Leeds".
 */
const BEFORE_EMPLOYER = new RegExp(`^(.+?)(?:,| (?:${anyOf(wordsFor("worksFor"))})) (.+)$`, "u");

/** "1991 – 1995 and 1999 – 2002   Secretary, Okapi Law": somebody was there twice. */
function eachTime(line: Line): Line[] {
  const [cell, ...beside] = line.cells;
  const [first] = datesIn(cell?.text ?? "");
  const times = cell?.text.slice(0, LONGEST_TIMES).split(JOINS_TIMES) ?? [];
  const dates = times.map((text) => datesIn(text)[0]);
  const last = dates.at(-1);
  // Each time but the last has to fill its part, as the names may follow only the last. One date
  // that is no range leaves the line whole.
  const areTimes = dates.every(
    (date, at) => date?.isRange && date.at === 0 && (date === last || date.end === times[at]?.length),
  );
  if (!cell || !last || first?.at !== 0 || times.length < 2 || !areTimes) return [line];
  // Text past the first 200 characters wasn't searched but belongs to the names, so it is put
  // back. "2015–2018 and 2021–now Roofer, Okapi Ltd" gives one line for 2015–2018 and one for
  // 2021–now, both with the roofer.
  const names = (times.at(-1)?.slice(last.end) ?? "") + cell.text.slice(LONGEST_TIMES);
  // Times without names would make lines that tell of nothing. They stay together until
  // withTimesApart finds them as the period of an entry.
  if (!beside.length && !/\p{L}/u.test(names)) return [line];
  return dates.map((date) => ({ ...line, cells: [withText(cell, `${date?.period.written}${names}`), ...beside] }));
}

/** The same below or behind the names. What stands below the job tells of the last time named. */
export const withTimesApart = (entries: readonly Entry[]): Entry[] =>
  entries.flatMap((entry) => {
    const times = entry.period?.written.slice(0, LONGEST_TIMES).split(JOINS_TIMES) ?? [];
    const periods = times.flatMap((time) => {
      const [date] = datesIn(time);
      return date?.isRange && date.at === 0 && date.end === time.length ? date.period : [];
    });
    // Parts that aren't a whole range were dropped above, so fewer periods than parts means that
    // something else stood there, and the entry stays as it is.
    if (times.length < 2 || periods.length < times.length) return entry;
    return periods.map((period, at) => ({ ...entry, period, lines: at + 1 < times.length ? [] : entry.lines }));
  });
const LONGEST_TIMES = 200;

/** "Joiner at Okapi Doors (1990 – 1993), Nightjar Stairs (1993 – 1998) and Heron Ltd (1998 – 2004)" */
function eachEmployer(line: Line): Line[] {
  const cell = line.cells.at(-1);
  const text = cell?.text ?? "";
  const times = datesIn(text).filter(
    ({ at, end }) => /\($|\((?:\p{Ll}+ )$/u.test(text.slice(0, at)) && text[end] === ")",
  );
  const [, title = "", employers = ""] = BEFORE_EMPLOYER.exec(text) ?? [];
  // The last bracket has to close the text, since anything behind it would be in none of the jobs.
  if (!cell || times.length < 2 || !isJobTitle(title) || times.at(-1)?.end !== text.length - 1) return [line];
  const start = text.length - employers.length;
  const jobs = times.map(({ end }, nth) => {
    // A later job starts one character past the time before it, over the closing bracket; the
    // first starts where the title and its comma or "at" end.
    const from = nth ? (times[nth - 1]?.end ?? 0) + 1 : start;
    return text
      .slice(from, end + 1)
      .replace(BETWEEN_EMPLOYERS, "")
      .replace(AT_NEXT, "");
  });
  // "Operator II (since 2021), Operator I (2018 – 2021)" are posts at one employer.
  if (jobs.some((job) => isJobTitle(job) || !/^\p{Lu}/u.test(job))) return [line];
  // "1990 – 2004   … (to 1993)" began when the line does.
  const [whole] = datesIn(line.cells[0]?.text ?? "");
  // With "1990 – 2006" in the first cell this is "1990", and "Heron Glass (to 1997)" becomes
  // "Heron Glass (1990 – 1997)" below.
  const [began = ""] = whole?.period.written.split(/\s?[–—-]/) ?? [];
  return jobs.map((job, at) => {
    const isOpen = at === 0 && began && !times[0]?.isRange;
    const text = isOpen ? job.replace(/\([^()]*(\d{4}\))$/, `(${began} – $1`) : job;
    // The other cells are dropped, or the time of the whole line would stand beside each job's
    // own.
    return { ...line, cells: [withText(cell, `${title}, ${text}`)] };
  });
}

const BETWEEN_JOBS = new RegExp(`^\\)?(?:\\s*[;,/]\\s*(?:${AND_WORD}\\s+)?|\\s+${AND_WORD}\\s+|\\.\\s+)`);
const OPENS_NEXT = new RegExp(`^(?:${anyOf(wordsFor("opensNextTitle"))})(?:\\s*[:,]|\\s)\\s*`, "i");
const LONGEST_LIST = 600;
/** "2008 to 2012 on and off;" */
const ASIDE = /^ \p{Ll}[\p{Ll} ]{2,30}(?=\)?\.?$|;)/u;

/** "Cleaner, Okapi School (2012 – 2014); barman, The Heron, 2011" */
function eachJob(line: Line): Line[] {
  const [cell, ...beside] = line.cells;
  const text = cell?.text ?? "";
  if (!cell || beside.length || text.length > LONGEST_LIST) return [line];
  const jobs: { names: string; dates: string; aside: string }[] = [];
  // "from" is where the names of the next job begin; "isParted" stays true as long as semicolons
  // alone part the jobs.
  let [from, isParted] = [0, true];
  for (const { at, end, period } of datesIn(text)) {
    const [aside = ""] = ASIDE.exec(text.slice(end)) ?? [];
    const behind = text.slice(end + aside.length);
    const [link = ""] = BETWEEN_JOBS.exec(behind) ?? [];
    const names = text
      .slice(from, at)
      .replace(OPENS_NEXT, "")
      .replace(/[\s,(]+$/, "");
    jobs.push({ names, dates: period.written, aside: aside.trim() });
    from = end + aside.length + link.length;
    isParted &&= link.includes(";") || /^\)?\.?$/.test(behind);
    // Words behind a date that neither lead to another job nor end the text mean that this is no
    // list, so nothing is split.
    if (!link && !/^\)?\.?$/.test(behind)) return [line];
  }
  const known = jobs.filter(({ names }) => isJobTitle(partsOf(names).title));
  const areJobs = jobs.every(({ names }) => partsOf(names).employer) && /^\)?\.?$/.test(text.slice(from));
  // Semicolons are a strong sign, so half of the titles need to be known, which is two of three.
  // With commas or "and" a single unknown title keeps the line whole.
  const areKnown = isParted ? 2 * known.length >= jobs.length : known.length === jobs.length;
  if (jobs.length < 2 || !areJobs || !areKnown) return [line];
  return jobs.map(({ names, dates, aside }) => {
    const { title, employer } = partsOf(names);
    const [organisation, place] = splitPlace(employer);
    const fields: [Field, string][] = [
      ["title", title],
      ["organisation", organisation],
      ["place", place],
      ["dates", dates],
      ["other", aside],
    ];
    const cells = fields.flatMap(([field, text]) => (text ? { ...withText(cell, text), field } : []));
    return { ...line, cells, opensEntry: true };
  });
}

function partsOf(names: string): { title: string; employer: string } {
  const [, title = "", employer = ""] = BEFORE_EMPLOYER.exec(names) ?? [];
  return { title, employer };
}

/** "…; mushroom picker, Okapi" above "Farm (2016 – 2017)": the list goes on, as its last job has no dates yet. */
function withListsWhole(lines: readonly Line[]): Line[] {
  const whole: Line[] = [];
  for (const line of lines) {
    const above = whole.at(-1);
    const [cell, ...beside] = above?.cells ?? [];
    const list = cell && cell.text.length < LONGEST_LIST ? cell.text : "";
    // Dropping the first part means that a line without a semicolon gives an empty text and counts
    // as no open list.
    const last = list.split(";").slice(1).at(-1) ?? "";
    const isOpen = last && !datesIn(last).length && datesIn(list).length > 0;
    // The line below has to bring a date. The joined line takes the place of the one above, so a
    // list can go on over a third line, and "from" keeps the origins of both.
    if (above && cell && !beside.length && isOpen && !above.mark && !line.mark && datesIn(wordsOf(line)).length)
      whole.splice(-1, 1, {
        ...above,
        cells: [withText(cell, `${cell.text} ${wordsOf(line)}`)],
        from: [...above.from, ...line.from],
      });
    else whole.push(line);
  }
  return whole;
}

const SENT_TO = new RegExp(`,? ((?:${anyOf(wordsFor("sentTo"))}) [^,()|·]*[^,()|·\\s])(?=\\s*(?:[,|·(]|$))`);

const AT = anyOf([...wordsFor("opensEmployer"), ...wordsFor("worksAt")]);
const AT_CLIENT = new RegExp(`^([^,()|]+, \\p{Lu}[^,()|]*?) ((?:${AT}) (\\p{Lu}[^,()|]*[^,()|\\s]))`, "u");

/** "Packer, Okapi Staffing at Heron Ltd": an employer that is at another one sends people there. */
function withClientApart(text: string): string {
  const [all = "", agency = "", client = "", name = ""] = AT_CLIENT.exec(text) ?? [];
  const [title = "", employer = ""] = agency.split(", ");
  // "University of Texas at Austin"
  const isSent = !isPlace(name) && !isSchool(employer);
  // "Packer, Okapi Staffing at Heron Foods (2019 – 2021)" becomes "Packer, Okapi Staffing (at
  // Heron Foods) (2019 – 2021)". An employer that reads as a title itself is left alone.
  return all && isSent && isJobTitle(title) && !isJobTitle(employer)
    ? `${agency} (${client})${text.slice(all.length)}`
    : text;
}

/** "Okapi Staffing, assigned to Heron Ltd, Leeds": the agency is the employer. */
const withAgency = (line: Line): Line => ({
  ...line,
  cells: line.cells.map((cell) => {
    // ", assigned to Heron Foods" turns into " (assigned to Heron Foods)" and a place behind it
    // stays. These brackets are what withAgenciesNamed looks for later, so the two forms must
    // change together.
    const text = SENT_TO.test(cell.text) ? cell.text.replace(SENT_TO, " ($1)") : withClientApart(cell.text);
    return text === cell.text ? cell : withText(cell, text);
  }),
});

const IN_BRACKETS = new RegExp(`^(.+) \\(((?:${anyOf(wordsFor("sentTo"))}|${AT}) [^()]+)\\)$`);

export const withAgenciesNamed = (entries: readonly Entry[]): Entry[] =>
  entries.map((entry) => {
    // "Okapi Staffing (assigned to Heron Foods)" leaves the agency as the organisation and puts
    // the assignment first among the notes. Other brackets don't match and stay in the name.
    const [, agency = "", assignment = ""] = IN_BRACKETS.exec(entry.organisation) ?? [];
    return agency ? { ...entry, organisation: agency, notes: [assignment, ...entry.notes] } : entry;
  });

/** "Winter seasons 2020/21 and 2021/22 (December 2020 to April 2022, with a break):" above "Cook, Okapi Hotel" */
function withTimesAbove(lines: readonly Line[]): Line[] {
  let [above, from]: [Cell[], readonly number[]] = [[], []];
  return lines.flatMap((line, at) => {
    const whole = above.length ? { ...line, cells: [...above, ...line.cells], from: [...from, ...line.from] } : line;
    above = [];
    const [next, [cell, ...beside]] = [lines[at + 1], line.cells];
    const time = cell && !beside.length && !line.mark && next && !next.mark ? timeAbove(cell.text) : undefined;
    // A line below with dates of its own needs none from above, and would end up with two times.
    if (!cell || !time || datesIn(wordsOf(next ?? line)).length) return whole;
    from = line.from;
    above = [{ ...withText(cell, time.dates), field: "dates" }];
    if (time.aside) above.push({ ...withText(cell, time.aside), field: "other" });
    // Nothing is lost: the time waits in "above" and "from" for the next round, and the line
    // below, which exists and has no dates, takes it instead of waiting itself.
    return [];
  });
}

function timeAbove(text: string): { dates: string; aside: string } | undefined {
  const [, seasons = "", dates = "", aside = ""] = TIME_ABOVE.exec(text) ?? [];
  const isWhole = (part: string) => datesIn(part).some(({ at, end }) => at === 0 && end === part.length);
  // Both parts have to be dates from end to end, so "Okapi Inn (2012 – 2014)" is no time above a
  // job. The seasons aren't thrown away: the aside becomes "Winter seasons 2020/21 and 2021/22,
  // with a break".
  return isWhole(seasons) && isWhole(dates) ? { dates, aside: [seasons, aside].filter(Boolean).join(", ") } : undefined;
}
const TIME_ABOVE = /^([^(),:]{4,60}) \(([^(),:]{4,60})(?:, ([^():]{2,60}))?\):?$/;

/** The lines, each with the names and the time of one job. */
export const withJobsApart = (lines: readonly Line[]): Line[] =>
  withListsWhole(withTimesAbove(lines)).flatMap((line) =>
    line.mark ? line : eachJob(line).flatMap((one) => eachTime(withAgency(one)).flatMap(eachEmployer)),
  );
