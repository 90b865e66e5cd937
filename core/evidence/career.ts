// Figures and highlights of a working life, for the diagnosis and the brief alike.
import { atsTimeline } from "../ats/timeline";
import { isWork, monthsWorked, wholeYears } from "../ats/years-worked";
import type { CardFields } from "../contract/workspace";
import type { Entry } from "../reading/reading";

export { mainJobOf, newestFirst } from "../ats/main-job";

type Dated = Pick<Entry, "title" | "period">;

const asRole = ({ title, period }: Dated) => ({ title, start: period?.start ?? null, end: period?.end ?? null });

export const timelineOf = (entries: readonly Dated[], today: Date, gapMonths?: number) =>
  atsTimeline(entries.map(asRole), { today, ...(gapMonths && { gapMonths }) });

export const isJob = isWork;

/** Whole years in work. */
export const yearsWorked = (roles: readonly Dated[], today: Date): number =>
  wholeYears(monthsWorked(roles.map(asRole), today) ?? 0);

/** "11+ years experience in …", "viereinhalb Jahre": whoever counts their years themselves is not told another number. */
const COUNTS_YEARS =
  /(?:\d[½+]?|½|(?<!\p{L})(?:two|three|four|five|six|seven|eight|nine|ten|twelve|fifteen|twenty|zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn|zwölf|zwanzig)(?:einhalb)?)[- ]?(?:years?|yrs|Jahren?)(?!\p{L})(?! (?:old|alt|jung))|(?<!อายุ ?\d?)\d ?(?:กว่า)?ปี/iu;

export const countsOwnYears = (told: readonly string[]): boolean => told.some((text) => COUNTS_YEARS.test(text));

/** How much a statement proves: a measured result most, a bare duty nothing. */
export const proofIn = ({ result, metric, scale }: CardFields): number =>
  (result ? 2 : 0) + (metric ? 2 : 0) + (scale ? 1 : 0);
