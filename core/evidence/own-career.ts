// A career as its owner sees it, and the corrections in what they send back.
import type { Career, CareerEntries, CareerEntry, CareerList, CareerPerson, Doubt } from "../contract/career";
import type { Entry, Period, Reading } from "../reading/reading";
import { isEmployer } from "../reading/words/organisations";
import type { LanguageCode } from "../text/language";
import { withoutOrders } from "../text/orders";
import { lettersOf, sharedStems, stemsOf } from "../text/words";
import { isJobTitle } from "../trades/titles";
import type { KeptCard } from "./cards";
import { listsOf, saidOfLists } from "./career-lists";
import { careerPersonOf } from "./corrected-person";
import { CAREER_SECTIONS, type CareerSection, type Corrections, type OwnersWord, type SetEntry } from "./corrections";
import { periodIn } from "./head-answers";
import { printedNotes, printedPlace } from "./head-notes";
import { retelling } from "./own-texts";
import { ownDatesOf } from "./printed-dates";
import { placesIn, type Standing, settled, settledPerson, standingIn } from "./settled";

/** Dates are written in the language of who reads them, and say what is still ahead of that day. */
interface Reader {
  language: LanguageCode;
  today: Date;
  /** Those of the résumé, where there are any yet. */
  cards?: readonly KeptCard[];
}

export function careerOf(reading: Reading, word: OwnersWord, { language, today, cards }: Reader): Omit<Career, "of"> {
  const standing = standingIn(reading, word);
  const retold = retelling(word.corrections?.texts ?? []);
  const shown = ({ from, entry }: Standing): CareerEntry => ({
    from,
    title: entry.title,
    organisation: entry.organisation,
    place: placeOf(entry),
    dates: ownDatesOf(entry.period, language, today),
    doubts: doubtsOf(entry),
    lines: entry.lines.map(({ text }) => retold(text)),
  });
  const entries = (isLeftOut: boolean): CareerEntries => {
    const of = (section: CareerSection) =>
      standing.filter((one) => one.section === section && one.isLeftOut === isLeftOut).map(shown);
    return { roles: of("roles"), education: of("education") };
  };
  const person = careerPersonOf(settledPerson(reading.person, word));
  return {
    person: { ...person, address: retold(person.address) },
    ...entries(false),
    lists: listsIn(reading, word, cards),
    leftOut: entries(true),
    // A newer version of the résumé may bring a job that nobody has confirmed yet.
    isSettled: Boolean(word.corrections?.isSettled) && standing.every(({ entry }) => entry.readAs),
  };
}

const isTorn = (text: string) => text.split("(").length !== text.split(")").length;

/** Half a bracket is half a name. */
const doubtsOf = ({ doubts, title, organisation, place, notes, readAs }: Entry): Doubt[] =>
  !readAs && [title, organisation, place, ...notes].some(isTorn) ? ["torn", ...doubts] : doubts;

/** The lines that an entry was read from, up to where they turn to a program. */
export function ownTextOf(reading: Reading, { from }: Pick<CareerEntry, "from">): string {
  const entries = placesIn(reading).flatMap(({ id, entry }) => (from.includes(id) ? entry : []));
  const places = new Set(entries.flatMap((entry) => [entry, ...entry.lines].flatMap((part) => part.from)));
  return withoutOrders(reading.lines.filter((_, at) => places.has(at)).join("\n"));
}

/**
 * What a career that came back says otherwise than the reading; all of it, once its owner says that all is right. An
 * entry whose dates nobody can read comes back instead.
 */
export function correctionsIn(
  career: Omit<Career, "of">,
  reading: Reading,
  before: OwnersWord,
  { language, today, cards }: Reader,
): Corrections | { unreadable: CareerEntry } {
  const standing = standingIn(reading, before);
  const places = new Map(placesIn(reading).map((place) => [place.id, place]));
  const sent = entriesIn(career);
  /** What its owner had before them: several entries when one had been split. */
  const shownAs = (entry: CareerEntry) =>
    standing.filter(({ from }) => from.some((id) => entry.from.includes(id))).map((one) => one.entry);
  const periodOf = (entry: CareerEntry): Period | null | undefined => {
    const dates = entry.dates.trim();
    if (!dates) return null;
    const same = shownAs(entry).find(({ period }) => ownDatesOf(period, language, today) === dates);
    return same?.period ?? periodIn(dates);
  };
  const unreadable = sent.find(({ entry }) => periodOf(entry) === undefined);
  if (unreadable) return { unreadable: unreadable.entry };

  /** Place and notes are printed as one text, so a new text replaces both. */
  const whereaboutsOf = (entry: CareerEntry): Pick<Entry, "place" | "notes"> => {
    const shown = shownAs(entry);
    const same = shown.find((one) => placeOf(one) === entry.place);
    if (same) return { place: same.place, notes: same.notes };
    return { place: entry.place, notes: shown[0] ? printedNotes(shown[0]).below : [] };
  };
  const isAsRead = (set: SetEntry, { doubts }: CareerEntry) => {
    const [id = "", ...joined] = set.from;
    const place = places.get(id);
    return (
      place?.section === set.section &&
      // An entry that came back without its doubts was confirmed as it is.
      (doubts.length > 0 || !doubtsOf(place.entry).length) &&
      !set.isLeftOut &&
      !joined.length &&
      !standing.some(({ from, entry }) => entry.readAs && from.includes(id)) &&
      sent.filter(({ entry }) => entry.from.includes(id)).length === 1 &&
      saysTheSame(set, place.entry)
    );
  };
  const entries = sent.flatMap(({ section, isLeftOut, entry }) => {
    const { title, organisation } = entry;
    const isSplit = sent.some(
      (other) => other.entry !== entry && other.entry.from.some((id) => entry.from.includes(id)),
    );
    const lines = [...(isSplit ? [] : displacedIn(shownAs(entry), entry)), ...entry.lines];
    const from = entry.from.filter((id) => places.has(id));
    const period = periodOf(entry) ?? null;
    const set = { section, isLeftOut, from, title, organisation, ...whereaboutsOf(entry), period, lines };
    return career.isSettled || !isAsRead(set, entry) ? set : [];
  });
  const read = careerPersonOf(reading.person);
  const changed = Object.entries(career.person).filter(
    ([field, text]) => career.isSettled || text !== read[field as keyof CareerPerson],
  );
  return {
    at: today.toISOString(),
    read: reading,
    person: Object.fromEntries(changed),
    entries,
    ...listsSaid(career.lists, reading, before, cards),
    isSettled: career.isSettled,
  };
}

/** A page from before lists could be set right leaves them as they are. */
function listsSaid(
  sent: readonly CareerList[] | undefined,
  reading: Reading,
  word: OwnersWord,
  cards: readonly KeptCard[] | undefined,
): Pick<Corrections, "lists" | "texts"> {
  const { lists, texts } = word.corrections ?? {};
  if (!sent) return { ...(lists && { lists }), ...(texts && { texts }) };
  const [shown, read] = [listsIn(reading, word, cards), listsIn(reading, withoutLists(word), cards)];
  return saidOfLists({ reading, sent, shown, read, before: { lists, texts } });
}

const withoutLists = ({ corrections, ...word }: OwnersWord): OwnersWord => ({
  ...word,
  corrections: corrections && { ...corrections, lists: [] },
});

const listsIn = (read: Reading, word: OwnersWord, cards: readonly KeptCard[] | undefined) =>
  listsOf({ reading: settled(read, withoutLists(word)), read, corrections: word.corrections ?? {}, cards });

/**
 * What was taken for a title or an employer and is neither, once its owner has named the right one: a line of the job. A
 * name that was merely put better is gone.
 */
function displacedIn([read, ...others]: readonly Entry[], now: CareerEntry): string[] {
  if (!read || others.length) return [];
  const isMisread = (was: string, is: string) =>
    was !== "" && is !== "" && !isJobTitle(was) && !isEmployer(was) && !sharedStems(stemsOf(was), stemsOf(is));
  const names = [read.title, read.organisation].filter((was, at) =>
    isMisread(was, [now.title, now.organisation][at] ?? ""),
  );
  if (!names.length) return [];
  const kept = lettersOf([now.title, now.organisation, now.place, ...now.lines].join(" "));
  const told = [...names, ...printedNotes(read).beside].filter((text) => !kept.includes(lettersOf(text)));
  return told.length ? [told.join(", ")] : [];
}

function entriesIn({ leftOut, ...career }: CareerEntries & Pick<Career, "leftOut">) {
  const of = (entries: CareerEntries, isLeftOut: boolean) =>
    CAREER_SECTIONS.flatMap((section) => entries[section].map((entry) => ({ section, isLeftOut, entry })));
  return [...of(career, false), ...of(leftOut, true)];
}

const placeOf = (entry: Entry) => printedPlace(entry, printedNotes(entry).beside);

function saysTheSame(set: SetEntry, read: Entry): boolean {
  const head = ({ title, organisation, place, notes, period }: Omit<SetEntry, "lines"> | Entry) =>
    JSON.stringify([title, organisation, place, notes, period]);
  return head(set) === head(read) && set.lines.join("\n") === read.lines.map(({ text }) => text).join("\n");
}
