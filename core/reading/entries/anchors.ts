import { TIME_OFF } from "../../trades/titles";
import { datesIn, isSince, isSinceMonth } from "../dates";
import { SAME_EDGE } from "../lines/full-lines";
import { type Cell, leftOf, wordsOf } from "../lines/line";
import type { Period } from "../reading";
import { isWithin, leadsTo } from "./positions";
import { hasEmployer, hasTitle, isBareDates, isKnown, outsideTable, type Row } from "./rows";

const FEWEST_ALIKE = 3;
/** Of a head. */
const MOST_ROWS = 4;
export const beginsWithDates = ({ line }: Row) => datesIn(line.cells[0]?.text ?? "")[0]?.at === 0;

/** "• since 2021 Trainer of apprentices" tells of the job whose title stands above, "• 2015 – 2018 Buyer" below an employer is one. */
function pointsUnderTitles(rows: readonly Row[]): Set<Row> {
  let head: Row[] = [];
  return new Set(
    rows.filter((row, at) => {
      if (row.line.mark) return head.some(hasTitle);
      head = rows[at - 1]?.line.mark ? [row] : [...head, row].slice(-MOST_ROWS);
      return false;
    }),
  );
}

/** Where the others have their dates in a margin, "since 2022 Trainer of apprentices" or "2022 – 2023 parental leave" in the text beside it tells of the same job. */
function besideMargin(rows: readonly Row[]): (row: Row) => boolean {
  const margin = rows.filter(({ line: { cells } }) => cells.length > 1 && cells[0]?.size && isDatesAlone(cells[0]));
  const end = Math.max(...margin.map(({ line }) => line.cells[0]?.end ?? 0));
  return ({ line }) => margin.length > 0 && line.cells.length === 1 && leftOf(line) > end;
}

const isDatesAlone = ({ text }: Cell) => datesIn(text).some(({ at, end }) => at === 0 && end === text.length);

/** "Casual, part time since 2024" below "2022 – now": dates alone in their cell are the entry's, and these are said of them. */
function isBelowDates({ line: { cells } }: Row, above: Row | undefined): boolean {
  const [cell, ...beside] = cells;
  const isTold = datesIn(cell?.text ?? "").some(({ at }) => {
    const time = cell?.text.slice(at) ?? "";
    return at > 0 && (isSince(time) || isSinceMonth(time));
  });
  const dates = above?.line.cells.at(-1);
  return isTold && !beside.length && dates !== undefined && dates.size > 0 && isDatesAlone(dates);
}

/** What somebody has done "since 2019" is no part of a job that ended then. */
function beganDuring(since: Period | null, job: Period | null | undefined): boolean {
  if (!since?.end.present || !job || job.end.present) return true;
  return (since.start.y ?? 0) < (job.end.y ?? 0);
}

/** "Team Leader (since 2021)" above "Clerk (2018 – 2021)": whoever dates the post before too tells of two. */
const isRiseFrom = ({ period }: Row, below: Row | undefined): boolean =>
  Boolean(period && below?.period && below.isDated && hasTitle(below) && leadsTo(below.period, period));

/** In empty lines: so much more stands above an entry than between its lines. */
const APART = 0.3;

/** In print "2020 – 2022" may open the entry below "2016 – 2019": the space above it shows that. */
const arePiled = (row: Row | undefined, below: Row | undefined) =>
  isBareDates(row) && isBareDates(below) && !(row?.look && (below?.line.gap ?? 0) > row.line.gap + APART);

const isOneDate = (period: Period | null) => JSON.stringify(period?.start) === JSON.stringify(period?.end);

/** The rows whose dates are an entry's. A single year counts where the line names something or is set like the others. */
export function anchorsIn(rows: readonly Row[], isOfWork: boolean): number[] {
  const sure = rows.filter(({ isDated }) => isDated);
  const outside = outsideTable(rows);
  const underTitles = pointsUnderTitles(rows);
  const areMarked = sure.every(({ line }) => line.mark);
  const looks = new Set(sure.map(({ look }) => look));
  // "Nov 2020 Harvest driver" begins an entry where all the others begin with their dates too.
  const areDatesFirst = sure.length >= FEWEST_ALIKE && sure.every(beginsWithDates);

  // Where the dates have a line and a type of their own, so has "Okapi Post House | 4 months, 2020".
  const areDatesSetApart = looks.size === 1 && sure.length > 1 && sure.every(({ isSetApart }) => isSetApart);

  const isBesideMargin = besideMargin(rows);
  /** What stands below the text of an entry begins where that does, and not where the dates do. */
  const isInMargin = ({ line }: Row) =>
    sure.length > 0 &&
    sure.every(({ line: { cells } }) => {
      const [dates, text] = cells;
      return dates?.size && text && isDatesAlone(dates) && Math.abs(dates.x - leftOf(line)) < SAME_EDGE;
    });
  /** "Driver (mentor since 2023)" beside "Okapi Buses, 2017 – now" */
  const hasDatesOf = (row: Row, next?: Row) =>
    Boolean(next?.isDated && !next.whole && !next.line.mark && !(hasTitle(next) && hasTitle(row))) &&
    beganDuring(row.period, next?.period);

  // Where the others have their dates on a line of their own, "since 2022 Trainer of apprentices" tells of the same job too.
  const others = sure.filter(({ line }) => !isSince(wordsOf(line)));
  const areDatesAlone = others.length > 1 && others.every(isBareDates);

  /** "Since 2019 Fitter" above its points and "2015 – 2019 Operator", all of it beside "since 2015   Okapi Ltd". */
  const postBefore = (row: Row) => {
    const later = rows.slice(rows.indexOf(row) + 1);
    const next = later.find((one) => !one.line.mark && one.isDated && beginsWithDates(one));
    return next && isBesideMargin(next) && beginsWithDates(row) && next.look === row.look ? next : undefined;
  };
  // Above the dates of each entry stands a title in a type of its own.
  const areTitlesAbove =
    sure.length > 0 &&
    sure.every((row) => !row.isSetApart && !row.line.mark && rows[rows.indexOf(row) - 1]?.isSetApart);

  function isAnchor(row: Row, above?: Row, below?: Row): boolean {
    if (isBesideMargin(row) && row.pieces.some(({ text }) => TIME_OFF.test(text))) return false;
    const isRise = isRiseFrom(row, below) || (isBesideMargin(row) && isRiseFrom(row, postBefore(row)));
    if (!isRise && isBelowDates(row, above) && beganDuring(row.period, above?.period)) return false;
    // "Secondary school leaver 2005" beside "1999 – 2007"
    if (isBesideMargin(row) && !beginsWithDates(row) && isOneDate(row.period)) return false;
    // "Kept the books. Cared for my mother 2011 – 2015."
    if (isBesideMargin(row) && /\. .*\d\.$/.test(wordsOf(row.line))) return false;
    if (!isRise && isSince(wordsOf(row.line)) && (isBesideMargin(row) || (areDatesAlone && !isBareDates(row))))
      return false;
    if (row.whole && !isRise && (hasDatesOf(row, above) || hasDatesOf(row, below))) return false;
    // Copied from a PDF, a column of dates may come in one pile; then nothing tells whose they are.
    if (arePiled(above, row) || arePiled(row, below)) return false;
    if (outside.has(row) && row.period && beginsWithDates(row)) return true;
    const isPoint = Boolean(row.line.mark) && !areMarked;
    if (row.isDated) return !isPoint || ((hasTitle(row) || (row.isNames && hasEmployer(row))) && !underTitles.has(row));
    if (!row.period || isPoint || (row.whole && sure.length)) return false;
    if ((areDatesFirst || isInMargin(row)) && beginsWithDates(row) && looks.has(row.look)) return true;
    if (areDatesSetApart && row.isSetApart && looks.has(row.look)) return true;
    if (!sure.length) return row.isNames || isKnown(row);
    // "Finalist, packaging award 2019" in running text below "Leeds, 2016 – 2020", and no title above it.
    if (areTitlesAbove && !row.isSetApart && !above?.isSetApart) return false;
    if (!row.isNames) return false;
    if (row.look) return looks.has(row.look);
    // "Disability awareness, 2022" below "First Aid at Work, 2023"
    return isKnown(row) || Boolean(above?.isNames && !above.line.mark && !(above.period && above.isDated));
  }
  const found = rows.filter((row, at) => isAnchor(row, rows[at - 1], rows[at + 1]));
  const dated = isOfWork ? withoutTimesWithin(found, rows) : found;
  const numbered = goesOnCounting(dated, rows);
  return rows.flatMap((row, at) => (row.line.opensEntry || dated.includes(row) || numbered.includes(row) ? at : []));
}

/** "Secondment, 2019 – 2020: Project Lead" */
const isToldAround = ({ line }: Row): boolean =>
  line.cells.some(({ text }) =>
    datesIn(text).some(({ at, end }) => /\p{L}/u.test(text.slice(0, at)) && /^[:,]? \p{L}/u.test(text.slice(end))),
  );

/** How a row shows its dates: in which type, where, and behind which sign. */
function settingOf(row: Row): string {
  const cell = row.line.cells.find(({ text }) => datesIn(text).length > 0);
  const [date] = datesIn(cell?.text ?? "");
  const before = cell?.text.slice(0, date?.at).trimEnd() ?? "";
  const sign = before && !/[\p{L}\p{M}\d]$/u.test(before) ? before.slice(-1) : "";
  return [row.look, Boolean(row.line.mark), row.line.cells.length > 1, before === "", sign, isToldAround(row)].join();
}

/** Whether what is dated so happened while a job lasted. "Since 2010" in a job that ended is over too. */
function isDuring(inner: Period, outer: Period): boolean {
  const isOpen = isSince(inner.written);
  // "2019 – present" below "2016 – present" may be a second job.
  return (isOpen || !inner.end.present) && isWithin(isOpen ? { ...inner, end: inner.start } : inner, outer);
}

/**
 * "Maternity leave March 2021 – January 2022", "2017–2020: Wadeley School, extension": a time within the job above, shown
 * otherwise than those of the jobs, tells of that job.
 */
function withoutTimesWithin(dated: readonly Row[], rows: readonly Row[]): Row[] {
  const within = new Set<Row>();
  const places = new Map(rows.map((row, at) => [row, at]));
  const placeOf = (row: Row) => places.get(row) ?? 0;
  let job: Row | undefined;
  for (const row of dated) {
    const isTold = job?.period && row.period && isDuring(row.period, job.period);
    const isApart = row.line.gap > (rows[placeOf(row) - 1]?.line.gap ?? 0) + APART;
    const isAmidPoints = [-1, 1].every((beside) => rows[placeOf(row) + beside]?.line.mark) && isToldAround(row);
    if (isTold && job && (!isApart || isAmidPoints) && namesTitle(job, placeOf(job), rows)) within.add(row);
    else job = row;
  }
  const settings = new Set(dated.filter((row) => !within.has(row)).map(settingOf));
  return dated.filter((row) => !within.has(row) || settings.has(settingOf(row)));
}

/** An employer's own dates hold those of the posts below them. */
function namesTitle(dated: Row, at: number, rows: readonly Row[]): boolean {
  // "Foreman" between two times is the title of the later one.
  const below = isBareDates(rows[at + 2]) && !isBareDates(dated) ? undefined : rows[at + 1];
  const beside = [rows[at - 1], below].filter((row) => row && !row.line.mark && !row.isDated);
  return [dated, ...beside].some((row) => row && hasTitle(row));
}

const numberOf = ({ line }: Row) => Number(/^ ?(\d{1,2})[.)] /.exec(`${line.mark} ${wordsOf(line)}`)?.[1]);

/** "3. Before that, farm work" below "2. 2005 – 2011 Factory hand": whoever numbers jobs numbers one without dates too. */
function goesOnCounting(dated: readonly Row[], rows: readonly Row[]): Row[] {
  const counted = rows.filter((row) => numberOf(row) > 0);
  const areJobs = dated.length > 1 && dated.every((row) => counted.includes(row));
  return areJobs && counted.every((row, at) => numberOf(row) === at + 1) ? counted : [];
}
