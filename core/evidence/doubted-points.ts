// Whether a point of a job may be two, none, or tell of another job.
import { datesIn } from "../reading/dates";
import { isWithin } from "../reading/entries/positions";
import type { Entry, Period } from "../reading/reading";
import { emailIn, phoneIn } from "../text/contact";
import { startsWithAction } from "../text/deeds";
import { TIME_OFF, titleEvidence } from "../trades/titles";

export const namesTimeOff = (line: string) => line.split(/[(,] ?/).some((part) => TIME_OFF.test(part));

/** "Before 98: Warehouse man at Dunning & Sons" */
const TELLS_OF_BEFORE = /^\p{Lu}\p{Ll}+ (?:19|20)?\d\d: \p{Lu}/u;
/** What lies further back was no job: "letters of 1868 – 1934". */
const WORKING_LIFE = 50;
const yearOf = ({ start }: Period) => start.y ?? 0;
/** "Before that driver (2009 – 2012)" in a job that began in 2013 */
const leavesTime = (text: string, own: Period) =>
  datesIn(text).some(
    ({ isRange, period }) =>
      isRange && !period.end.present && !isWithin(period, own) && yearOf(period) > yearOf(own) - WORKING_LIFE,
  );

export const tellsOfOtherJob = ({ lines, period }: Entry): boolean =>
  lines.some(
    ({ text }) =>
      TELLS_OF_BEFORE.test(text) ||
      titleEvidence(text) === 1 ||
      (period !== null && !namesTimeOff(text) && leavesTime(text, period)),
  );

/** "28,000", "Results:", "call me on 0151 …" */
const tellsNoWork = (text: string) =>
  !/\p{L}{2}/u.test(text) || text.endsWith(":") || Boolean(phoneIn(text) || emailIn(text));

/** "… calculator in Kotlin Mentored two graduates" */
const tellsTwice = (text: string) =>
  [...text.matchAll(/(?<=[\p{L}\d%)] )\p{Lu}\p{Ll}+ [\p{Ll}\d]/gu)].some(({ index }) =>
    startsWithAction(text.slice(index)),
  );

const LONG_POINT = 90;
const MUCH_LONGER = 2.5;

export function usualLengthIn(entries: readonly Entry[]): number {
  const lengths = entries
    .flatMap(({ lines }) => lines.map(({ text }) => text.length))
    .sort((one, other) => one - other);
  return lengths[Math.floor(lengths.length / 2)] ?? 0;
}

export const arePointsCutWrongly = ({ lines }: Entry, usualLength: number): boolean =>
  lines.some(
    ({ text }) =>
      tellsNoWork(text) || tellsTwice(text) || text.length > Math.max(LONG_POINT, MUCH_LONGER * usualLength),
  );
