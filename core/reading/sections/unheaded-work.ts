// Work that stands under no heading for it.

import { emailIn } from "../../text/contact";
import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { entriesIn, type Habits } from "../entries/entries";
import { OF_WORK } from "../entries/names";
import { type Line, wordsOf } from "../lines/line";
import { SAME_GAP } from "../lines/spacing";
import { isDetails } from "../person/person";
import type { Entry, Reading } from "../reading";
import { isOfStudy } from "../studies";
import { isEmployer } from "../words/organisations";
import { studiesIn } from "./studies";

/** No heading says so. */
export const doubtedAsWork = (entry: Entry): Entry => ({ ...entry, doubts: [...entry.doubts, "section"] });

/** What somebody did for a club or a charity is all the work that a pupil has to show. */
export function takeOtherWork(reading: Reading): void {
  const isWork = ({ title, organisation, period }: Entry) => Boolean(title && organisation && period);
  const others = reading.sections.filter(({ heading, entries }) => {
    const isUnpaid = heading.kind === "volunteering" || heading.kind === "other";
    return isUnpaid && entries.length > 0 && entries.every(isWork);
  });
  reading.roles.push(...others.flatMap(({ entries }) => entries.map(doubtedAsWork)));
  reading.sections = reading.sections.flatMap((section) => {
    if (!others.includes(section)) return section;
    return section.lines.length ? { ...section, entries: [] } : [];
  });
}

/** "Donauarchiv Linz          since September 2019": a time of its own, in a column of its own. Texts and prizes have a year. */
function isDatedLikeWork({ from }: Entry, lines: readonly Line[]): boolean {
  const head = lines.find((line) => line.from.some((at) => from.includes(at)) && datesIn(wordsOf(line)).length > 0);
  const last = head?.cells.at(-1)?.text ?? "";
  const [date] = datesIn(last);
  return head !== undefined && head.cells.length > 1 && date?.at === 0 && date.isRange;
}

/** What stands below the last entry, further down than any two lines of the others, is no part of it. */
function endOfEntries(entries: readonly Entry[], lines: readonly Line[]): number {
  const starts = entries.map((entry) => lines.findIndex(({ from }) => from.includes(Math.min(...entry.from))));
  const [first = 0, last = 0] = [starts[0], starts.at(-1)];
  const within = lines.filter((_, at) => at > first && at < last && !starts.includes(at)).map(({ gap }) => gap);
  const end = lines.findIndex(({ gap }, at) => at > last && gap > Math.max(0, ...within) + SAME_GAP);
  return within.length && end > 0 ? end : lines.length;
}

/** The courses of study among jobs, read as such. */
function studiesApart(entries: readonly Entry[], lines: readonly Line[], habits: Habits) {
  const ofStudy = entries.filter(isOfStudy);
  const own = new Set(ofStudy.flatMap((entry) => [entry, ...entry.lines]).flatMap(({ from }) => from));
  const { studies } = studiesIn(
    lines.filter(({ from }) => from.some((at) => own.has(at))),
    habits,
  );
  return { studies, others: entries.filter((entry) => !ofStudy.includes(entry)) };
}

/** Without a heading for work, dated entries count wherever they name a job. Gives the lines that are left. */
export function withoutWork(reading: Reading, lines: readonly Line[], habits: Habits): Line[] {
  // A name and a profession above an e-mail address look like an employer and a job.
  const firstDated = lines.findIndex((line) => datesIn(wordsOf(line)).length > 0);
  const address = lines
    .slice(0, Math.max(0, firstDated))
    .findLastIndex((line) => (isDetails(line) && !isEmployer(wordsOf(line))) || emailIn(wordsOf(line)));
  const career = lines.slice(address + 1);
  const { entries } = entriesIn(career, OF_WORK, habits);
  const end = endOfEntries(entries, career);
  const own = end < career.length ? entriesIn(career.slice(0, end), OF_WORK, habits).entries : entries;
  const dated = own.filter(({ period }) => period);
  const { studies, others } = studiesApart(dated, lines, habits);
  const isSound = ({ title, organisation, period, doubts }: Entry) =>
    title && organisation && !doubts.length && period?.start?.y !== period?.end?.y;
  const named = others.some(({ title }) => isJobTitle(title));
  const jobs = others.filter((entry) => isJobTitle(entry.title) || (named && isSound(entry)));
  const isWhole = jobs.length > 0 && others.every(({ title, organisation }) => title || organisation);
  const roles = isWhole || others.every((entry) => isDatedLikeWork(entry, lines)) ? others : jobs;
  reading.roles.push(...roles.map(doubtedAsWork));
  reading.education.push(...studies);
  const taken = new Set([...roles, ...studies].flatMap((entry) => [entry, ...entry.lines].flatMap(({ from }) => from)));
  return lines.filter(({ from }) => !from.some((at) => taken.has(at)));
}
