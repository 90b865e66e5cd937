// A career as its owner sees it, and the corrections in what they send back.
import type { Career, CareerEntries, CareerEntry, CareerPerson } from "../contract/career";
import type { Entry, Period, Reading } from "../reading/reading";
import type { LanguageCode } from "../text/language";
import { careerPersonOf } from "./corrected-person";
import type { CareerSection, Corrections, OwnersWord, SetEntry } from "./corrections";
import { periodIn } from "./head-answers";
import { printedNotes, printedPlace } from "./head-notes";
import { datesOf } from "./printed-dates";
import { placesIn, type Standing, settled, standingIn } from "./settled";

/** Whose eyes the dates are written for. */
interface Reader {
  language: LanguageCode;
  today: Date;
}

export function careerOf(reading: Reading, word: OwnersWord, { language, today }: Reader): Omit<Career, "of"> {
  const standing = standingIn(reading, word);
  const shown = ({ from, entry }: Standing): CareerEntry => ({
    from,
    title: entry.title,
    organisation: entry.organisation,
    place: placeOf(entry),
    dates: datesOf(entry.period, language, today),
    doubts: entry.doubts,
    lines: entry.lines.map(({ text }) => text),
  });
  const entries = (isLeftOut: boolean): CareerEntries => {
    const of = (section: CareerSection) =>
      standing.filter((one) => one.section === section && one.isLeftOut === isLeftOut).map(shown);
    return { roles: of("roles"), education: of("education") };
  };
  return {
    person: careerPersonOf(settled(reading, word).person),
    ...entries(false),
    leftOut: entries(true),
    // A newer version of the résumé may bring a job that nobody has confirmed yet.
    isSettled: Boolean(word.corrections?.isSettled) && standing.every(({ entry }) => entry.readAs),
  };
}

/**
 * What a career that came back says otherwise than the reading; all of it, once its owner says that all is right. An
 * entry whose dates nobody can read comes back instead.
 */
export function correctionsIn(
  career: Omit<Career, "of">,
  reading: Reading,
  before: OwnersWord,
  { language, today }: Reader,
): Corrections | { unreadable: CareerEntry } {
  const standing = standingIn(reading, before);
  const places = new Map(placesIn(reading).map((place) => [place.id, place]));
  const periodOf = (entry: CareerEntry): Period | null | undefined => {
    const dates = entry.dates.trim();
    if (!dates) return null;
    const shown = standing.find(
      (one) => one.from.some((id) => entry.from.includes(id)) && datesOf(one.entry.period, language, today) === dates,
    );
    return shown?.entry.period ?? periodIn(dates);
  };
  /** A place that was changed stands for all that was printed there. */
  const whereaboutsOf = ({ from, place }: CareerEntry): Pick<Entry, "place" | "notes"> => {
    const shown = standing.find((one) => one.from.some((id) => from.includes(id)))?.entry;
    if (shown && placeOf(shown) === place) return { place: shown.place, notes: shown.notes };
    return { place, notes: shown ? printedNotes(shown).below : [] };
  };
  const { roles, education, leftOut } = career;
  const unreadable = [roles, education, leftOut.roles, leftOut.education]
    .flat()
    .find((entry) => periodOf(entry) === undefined);
  if (unreadable) return { unreadable };

  const setEntries = (section: CareerSection, isLeftOut: boolean, entries: readonly CareerEntry[]) =>
    entries.map((entry): SetEntry => {
      const { title, organisation, lines } = entry;
      const from = entry.from.filter((id) => places.has(id));
      const period = periodOf(entry) ?? null;
      return { section, isLeftOut, from, title, organisation, ...whereaboutsOf(entry), period, lines };
    });
  const all = [
    ...setEntries("roles", false, roles),
    ...setEntries("education", false, education),
    ...setEntries("roles", true, leftOut.roles),
    ...setEntries("education", true, leftOut.education),
  ];
  // An entry that came without its doubts was confirmed as it is.
  const confirmed = new Set([...roles, ...education].flatMap(({ doubts, from }) => (doubts.length ? [] : from)));
  const isAsRead = (set: SetEntry) => {
    const [id = "", ...joined] = set.from;
    const place = places.get(id);
    return (
      place?.section === set.section &&
      !(place.entry.doubts.length && confirmed.has(id)) &&
      !set.isLeftOut &&
      !joined.length &&
      !standing.some(({ from, entry }) => entry.readAs && from.includes(id)) &&
      all.filter(({ from }) => from.includes(id)).length === 1 &&
      saysTheSame(set, place.entry)
    );
  };
  const read = careerPersonOf(reading.person);
  const changed = Object.entries(career.person).filter(
    ([field, text]) => career.isSettled || text !== read[field as keyof CareerPerson],
  );
  return {
    at: today.toISOString(),
    read: reading,
    person: Object.fromEntries(changed),
    entries: all.filter((set) => career.isSettled || !isAsRead(set)),
    isSettled: career.isSettled,
  };
}

const placeOf = (entry: Entry) => printedPlace(entry.place, printedNotes(entry).beside);

function saysTheSame(set: SetEntry, read: Entry): boolean {
  const head = ({ title, organisation, place, notes, period }: Omit<SetEntry, "lines"> | Entry) =>
    JSON.stringify([title, organisation, place, notes, period]);
  return head(set) === head(read) && set.lines.join("\n") === read.lines.map(({ text }) => text).join("\n");
}
