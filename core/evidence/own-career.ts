// A career as its owner sees it, and the corrections in what they send back.
import type {
  Career,
  CareerEntries,
  CareerEntry,
  CareerForm,
  CareerList,
  CareerPerson,
  Doubt,
} from "../contract/career";
import type { Entry, Period, Reading } from "../reading/reading";
import type { LanguageCode } from "../text/language";
import { withoutOrders } from "../text/orders";
import { singleSpaced } from "../text/spacing";
import { lettersOf } from "../text/words";
import type { KeptCard } from "./cards";
import { isOfList, listsOf, saidOfLists, typedLinesIn, withCards } from "./career-lists";
import { careerPersonOf } from "./corrected-person";
import { CAREER_SECTIONS, type CareerSection, type Corrections, type OwnersWord, type SetEntry } from "./corrections";
import { entryFinder, headOf, isOwnLine, type MarkedEntry, outlineOf } from "./entries";
import { languageOfReading } from "./gather";
import { periodIn } from "./head-answers";
import { doubtsOfJobs, doubtsOfStudies } from "./head-doubts";
import { printedNotes, printedPlace } from "./head-notes";
import { type OwnText, retelling } from "./own-texts";
import { ownDatesOf, printedDates } from "./printed-dates";
import { formOf, printedHead } from "./printed-head";
import { placesIn, type Standing, settled, settledPerson, standingIn } from "./settled";
import { isEntry } from "./statements";

/** Dates are written in the language of who reads them, and say what is still ahead of that day. */
interface Reader {
  language: LanguageCode;
  today: Date;
  /** Those of the résumé, where there are any yet. */
  cards?: readonly KeptCard[];
}

export function careerOf(
  reading: Reading,
  word: OwnersWord,
  { language, today, cards = [] }: Reader,
): Omit<Career, "of"> {
  const standing = standingIn(reading, word);
  const doubts = doubtsIn(standing, reading);
  const retold = retelling(word.corrections?.texts ?? []);
  const print = { own: languageOfReading(reading), today };
  const { leftOut, work, ...now } = outlineOf(settled(reading, word));
  const find = entryFinder([...work, ...now.education, ...leftOut]);
  /** Its lines as they are by now, wherever somebody has set them right. */
  const formIn = (entry: MarkedEntry): CareerForm => {
    const form = formOf(entry, print);
    const own = cards.filter(({ home }) => isEntry(home) && find(home)?.mark.at === entry.mark.at);
    return { ...form, lines: withCards(inOwnOrder(form.lines, entry, reading), own) };
  };
  const shown = ({ from, entry }: Standing, settledEntry: MarkedEntry | undefined): CareerEntry => ({
    from,
    title: entry.title,
    organisation: entry.organisation,
    place: placeOf(entry),
    dates: ownDatesOf(entry.period, language, today),
    doubts: doubts.get(entry) ?? [],
    lines: entry.lines.map(({ text }) => retold(text)),
    printed: printedHead(settledEntry ?? entry, print),
    form: settledEntry ? formIn(settledEntry) : formOf(entry, print),
  });
  const entries = (isLeftOut: boolean): CareerEntries => {
    const of = (section: CareerSection, settledEntries: readonly MarkedEntry[]) =>
      standing
        .filter((one) => one.section === section && one.isLeftOut === isLeftOut)
        .map((one, at) => shown(one, settledEntries[at]));
    return isLeftOut
      ? { roles: of("roles", leftOut), education: of("education", []) }
      : { roles: of("roles", now.roles), education: of("education", now.education) };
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

/** What was taken for a part of the head stands among the points again where its owner had it. */
function inOwnOrder(texts: string[], entry: Entry, { lines }: Reading): string[] {
  if (texts.length === entry.lines.length) return texts;
  const places = new Set([entry, ...entry.lines].flatMap(({ from }) => from).sort((one, other) => one - other));
  const whole = lettersOf([...places].map((at) => lines[at]).join("\n"));
  const placeOf = (text: string) => whole.indexOf(lettersOf(text));
  return texts.every((text) => placeOf(text) >= 0)
    ? texts.toSorted((one, other) => placeOf(one) - placeOf(other))
    : texts;
}

/** Nothing is in doubt once its owner has set it right, or said that it is. */
function doubtsIn(standing: readonly Standing[], reading: Reading): Map<Entry, Doubt[]> {
  const entriesOf = (wanted: CareerSection) =>
    standing.flatMap(({ section, isLeftOut, entry }) => (section === wanted && !isLeftOut ? entry : []));
  const doubts = [
    ...doubtsOfJobs({ ...reading, roles: entriesOf("roles") }),
    ...doubtsOfStudies(entriesOf("education")),
  ];
  return new Map(doubts.filter(([{ readAs }]) => !readAs));
}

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
  const doubtful = doubtsIn(standing, reading);
  const own = languageOfReading(reading);
  const places = new Map(placesIn(reading).map((place) => [place.id, place]));
  const sent = entriesIn(career);
  /** What its owner had before them: several entries when one had been split. */
  const shownAs = (entry: Pick<CareerEntry, "from">) =>
    standing.filter(({ from }) => from.some((id) => entry.from.includes(id))).map((one) => one.entry);
  const periodOf = (entry: CareerEntry): Period | null | undefined => {
    const dates = entry.dates.trim();
    if (!dates) return null;
    const forms = ({ period }: Entry) => [
      ownDatesOf(period, language, today),
      printedDates(period, { own, language: own, today }),
    ];
    const same = shownAs(entry).find((one) => forms(one).includes(dates));
    if (same) return same.period;
    const period = periodIn(dates);
    return period && { ...period, written: dates };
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
      (doubts.length > 0 || !shownAs({ from: [id] }).some((one) => doubtful.get(one)?.length)) &&
      !set.isLeftOut &&
      !joined.length &&
      !standing.some(({ from, entry }) => entry.readAs && from.includes(id)) &&
      sent.filter(({ entry }) => entry.from.includes(id)).length === 1 &&
      saysTheSame(set, place.entry)
    );
  };
  /** From its form. A head that nobody has touched there stays in its owner's own order. */
  const typedIn = (entry: CareerEntry): Omit<SetEntry, "section" | "isLeftOut" | "from"> => {
    const [shown, ...others] = shownAs(entry);
    const form = shown && !others.length && formOf(shown, { own, today });
    const isHead = (field: "title" | "organisation" | "place" | "dates") => form && form[field] === entry[field];
    const isUntouched = HEAD_FIELDS.every(isHead) && form && form.lines.length === shown.lines.length;
    const { title, organisation, place } = entry;
    const head = isUntouched
      ? shown
      : {
          title: singleSpaced(title),
          organisation: singleSpaced(organisation),
          place: singleSpaced(place),
          notes: [],
        };
    return {
      ...{ title: head.title, organisation: head.organisation, place: head.place, notes: head.notes },
      period: periodOf(entry) ?? null,
      // Who copies a name out of the lines into the head does not want it twice.
      lines: typedLinesIn(entry.lines).filter(
        (line) => ![title, organisation].map(lettersOf).includes(lettersOf(line)),
      ),
      isTyped: true,
    };
  };
  const entries = sent.flatMap(({ section, isLeftOut, entry }) => {
    const { title, organisation, lines } = entry;
    const from = entry.from.filter((id) => places.has(id));
    if (entry.isTyped) return { section, isLeftOut, from, ...typedIn(entry) };
    const period = periodOf(entry) ?? null;
    const set: SetEntry = { section, isLeftOut, from, title, organisation, ...whereaboutsOf(entry), period, lines };
    const typed = shownAs(entry).filter(({ isTyped }) => isTyped);
    const unconfirmed = typed.flatMap((one) => one.lines.flatMap((line) => (isOwnLine(one, line) ? [] : line.text)));
    if (typed.length) return { ...set, isTyped: true as const, ...(unconfirmed.length && { unconfirmed }) };
    return career.isSettled || !isAsRead(set, entry) ? set : [];
  });
  const read = careerPersonOf(reading.person);
  const changed = Object.entries(career.person).filter(
    ([field, text]) => career.isSettled || text !== read[field as keyof CareerPerson],
  );
  const { texts: told = [], ...lists } = listsSaid(career.lists, reading, before, cards);
  // Single texts of an entry that was typed anew are part of it by now.
  const typed = sent.flatMap(({ entry }) => (entry.isTyped ? entry : []));
  const texts = told.filter((text) => !typed.some((entry) => isOfEntry(text, entry, shownAs(entry))));
  return {
    at: today.toISOString(),
    read: reading,
    person: Object.fromEntries(changed),
    entries,
    ...lists,
    ...(texts.length && { texts }),
    isSettled: career.isSettled,
  };
}

const HEAD_FIELDS = ["title", "organisation", "place", "dates"] as const;

function isOfEntry(text: OwnText, { lines }: CareerEntry, shown: readonly Entry[]): boolean {
  if ("from" in text) return isOfList(text, { heading: "", items: lines });
  if (!("under" in text) || typeof text.under === "string") return false;
  const mark = headOf(text.under);
  return shown.some((entry) => headOf(entry) === mark);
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
