// An employer may stand once above several posts, or be named in another entry.
import { isJobTitle, SELF_EMPLOYED, TIME_OFF } from "../../trades/titles";
import { groupsOf, wordsOf } from "../lines/line";
import type { Entry, Period } from "../reading";
import { isEmployer, isSchool } from "../words/organisations";
import { beginsWithDates } from "./anchors";
import type { Draft } from "./entry-of";
import type { Leaning } from "./evident";
import { OF_WORK } from "./names";
import { isSameEmployer } from "./pieces";
import { isWithin, leadsTo } from "./positions";
import { hasEmployer, hasTitle, type Row } from "./rows";

/** Whoever works for themselves, or not at all, has no employer. */
export const needsNoEmployer = ({ title }: Entry) => SELF_EMPLOYED.test(title) || TIME_OFF.test(title);

/** The employer that stands above the entries that follow. */
interface House {
  entry: Entry;
  /** "Valley High School 1995 – 2000" says when somebody was there: a course of 2007 below it was held elsewhere. */
  stay: Period | null;
}

/** Gives entries without an employer the one above them, where the page shows that it holds for them too. */
export function shareEmployers(drafts: readonly Draft[], leaning: Leaning, isOutside: (row: Row) => boolean): void {
  const employers = drafts.map((one) => one.named).filter(({ organisation }) => organisation);
  const namedAbove = employers.filter(({ isAbove }) => isAbove).length;
  let house: House | undefined;
  for (const [at, draft] of drafts.entries()) {
    const { entry, named, head } = draft;
    const before = drafts[at - 1];
    const above = before?.entry;
    if (above?.organisation && isSameEmployer(entry.organisation))
      Object.assign(entry, { organisation: above.organisation, place: entry.place || above.place });
    // All employers but the one of this head.
    const others = employers.length - Number(Boolean(named.organisation));
    const areAbove = !named.isAbove && others > 1 && namedAbove === others;
    if (house && areAbove && isOneTitle(entry, above, head))
      Object.assign(entry, { title: `${entry.title}, ${entry.organisation}`, organisation: "" });
    if (entry.organisation) house = houseOf(draft);
    else if (house && !head.some(isOutside) && isAtHouse(draft, before, house, leaning)) {
      entry.organisation = house.entry.organisation;
      entry.place ||= house.entry.place;
      if (above) shareLines(above, entry);
    }
  }
}

/** Behind or below dates of its own an employer heads no other ones; in a table it may stand once beside them. */
function houseOf({ entry, named, head, anchor }: Draft): House | undefined {
  const dated = head[anchor];
  const employerAt = head.findIndex(hasEmployer);
  const isBehindDates = employerAt > anchor || (employerAt === anchor && dated && beginsWithDates(dated));
  const isInColumn = head.some(({ line }) => line.cells.some(({ field }) => field === "organisation"));
  const stay = dated && hasEmployer(dated) && !hasTitle(dated) ? entry.period : null;
  return (named.isAbove && !isBehindDates) || isInColumn ? { entry, stay } : undefined;
}

function isAtHouse(draft: Draft, above: Draft | undefined, { entry: house, stay }: House, leaning: Leaning): boolean {
  const { entry, head, anchor, isWritten } = draft;
  const { place, period, title } = entry;
  const isFurtherPost = head.length < (above?.head.length ?? 0) && isPostBefore(entry, above?.entry);
  const isNamedAlike =
    leaning === OF_WORK
      ? isFurtherPost || (!isWritten && !isElsewhereByName(title))
      : !isWritten && isHouse(house.organisation);
  const isElsewhere =
    (place !== "" && house.place !== "" && place !== house.place) ||
    (stay !== null && period !== null && !isWithin(period, stay) && !(house.title && leadsTo(period, stay)));
  return isNamedAlike && !needsNoEmployer(entry) && !isPlaceAbove(entry, head.slice(0, anchor)) && !isElsewhere;
}

/** "Orchard Hand", right below the post to which it led: what holds for one of them holds for both, whatever the trade. */
const isPostBefore = ({ period, title }: Entry, next: Entry | undefined): boolean =>
  Boolean(period && next?.period && !next.lines.length && leadsTo(period, next.period) && !TIME_OFF.test(title));

/** What stands below two titles of one employer tells of both, and first of the post to which the other led. */
function shareLines(now: Entry, before: Entry): void {
  const isRise = now.period && before.period && leadsTo(before.period, now.period);
  if (!isRise || now.lines.length) return;
  now.lines = before.lines.splice(0);
  now.unmarked = before.unmarked;
}

/** "Western Australia" where the other posts have their employer: that was no longer at the one above. */
const isPlaceAbove = ({ place }: Entry, above: readonly Row[]): boolean =>
  place !== "" && above.some(({ line }) => wordsOf(line) === place);

/** "Claims Consultant, Contents and Motor", from which somebody rose to the post above it. */
function isOneTitle({ title, organisation, place, period }: Entry, above: Entry | undefined, head: readonly Row[]) {
  if (!organisation || place || isEmployer(organisation)) return false;
  const isOneLine = head.some(({ line }) => wordsOf(line).includes(`${title}, ${organisation}`));
  return isOneLine && Boolean(period && above?.period && leadsTo(period, above.period));
}

/** "Manual Handling (renewed)" is no school, though it may stand where others have theirs. */
const isHouse = (name: string) => isSchool(name) || isEmployer(name);

const SEVERAL = /^(?:various|several|different|diverse|verschieden\p{Ll}*|mehrere)(?!\p{L})/iu;

/** "Helped at home", "Various shop and temp work": no post at the employer above. */
const isElsewhereByName = (title: string) => !isJobTitle(title) || SEVERAL.test(title);

/** "Team Leader – Goods In, Okapi Ltd": who employs somebody in another entry does so here, and the rest is the title. */
export function withKnownEmployers(entries: readonly Entry[]): Entry[] {
  const employers = new Set(entries.map(({ organisation }) => organisation).filter(Boolean));
  const alike = groupsOf(entries, ({ organisation }) => organisation);
  return entries.map((entry) => {
    const { title, organisation, notes } = entry;
    const employer = notes.find((note) => employers.has(note) && note !== organisation);
    if (!employer || !title || !organisation || (alike.get(organisation)?.length ?? 0) > 1) return entry;
    const left = notes.filter((note) => note !== employer);
    return { ...entry, title: `${title} – ${organisation}`, organisation: employer, notes: left };
  });
}

/** "Okapi Insurance, Leeds" and a line on what it does, above the posts that somebody had there: no post itself. */
export function withoutHouses(entries: readonly Entry[]): Entry[] {
  const isHouse = (entry: Entry | undefined, next: Entry | undefined) =>
    Boolean(entry && !entry.title && !entry.period && next?.title && next.period) &&
    entry?.organisation === next?.organisation;
  return entries.flatMap((entry, at) => {
    const above = entries[at - 1];
    if (isHouse(entry, entries[at + 1])) return [];
    if (!above || !isHouse(above, entry)) return entry;
    const notes = [...above.notes, ...above.lines.map(({ text }) => text), ...entry.notes];
    return { ...entry, notes, from: [...above.from, ...above.lines.flatMap(({ from }) => from), ...entry.from] };
  });
}
