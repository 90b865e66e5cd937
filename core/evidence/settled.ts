// What its owner has set right, laid over a reading. Everything that is written about a person starts from this.
import type { Entry, Passage, Person, Reading } from "../reading/reading";
import { lettersOf } from "../text/words";
import { correctedPerson } from "./corrected-person";
import {
  CAREER_SECTIONS,
  type CareerSection,
  type Corrections,
  newsSince,
  type OwnersWord,
  type SetEntry,
} from "./corrections";
import { type EntryMark, entryFinder, headFields, type MarkedEntry, outlineOf } from "./entries";
import { withOwnLists } from "./own-lists";
import { retelling, withOwnTexts } from "./own-texts";
import { withToldContacts, withToldHeads } from "./told-heads";

interface Place {
  id: string;
  section: CareerSection;
  entry: MarkedEntry;
}

/** An entry as it stands once the corrections are laid over it. */
export interface Standing {
  section: CareerSection;
  isLeftOut: boolean;
  from: string[];
  entry: Entry;
}

export function placesIn(reading: Reading): Place[] {
  const outline = outlineOf(reading);
  return CAREER_SECTIONS.flatMap((section) =>
    outline[section].map((entry, at) => ({ id: `${section} ${at}`, section, entry })),
  );
}

export function settled(reading: Reading, word: OwnersWord): Reading {
  const standing = standingIn(reading, word);
  const entriesOf = (section: CareerSection, leftOut = false) =>
    standing.filter((one) => one.section === section && one.isLeftOut === leftOut).map(({ entry }) => entry);
  const leftOut = entriesOf("roles", true);
  const corrected = {
    ...reading,
    person: settledPerson(reading.person, word),
    roles: entriesOf("roles"),
    education: entriesOf("education"),
    ...(leftOut.length && { leftOut }),
  };
  return withOwnTexts(withOwnLists(corrected, word.corrections?.lists), word.corrections?.texts ?? []);
}

export const settledPerson = (person: Person, word: OwnersWord): Person =>
  withToldContacts(correctedPerson(person, word.corrections), answersSince(word));

/** Only answers that are newer than the corrections hold over them. */
const answersSince = ({ corrections, answers }: OwnersWord) =>
  answers.filter(({ updated_at }) => updated_at > (corrections?.at ?? ""));

export function standingIn(reading: Reading, word: OwnersWord): Standing[] {
  const standing = correctedEntries(reading, word.corrections);
  const marked = standing.map(({ section, entry }, at) => {
    const mark: EntryMark = { section: section === "roles" ? "experience" : section, at, ...headFields(entry) };
    return { ...entry, mark };
  });
  const told = withToldHeads(marked, answersSince(word));
  return standing.map((one, at) => ({ ...one, entry: told[at] ?? one.entry }));
}

function correctedEntries(reading: Reading, corrections: Corrections | null): Standing[] {
  const places = placesIn(reading);
  const asRead = ({ id, section, entry: { mark, ...entry } }: Place) => ({
    section,
    isLeftOut: false,
    from: [id],
    entry,
  });
  if (!corrections) return places.map(asRead);

  const again = placeFinder(reading, places, corrections.read);
  const found = new Map(corrections.entries.map((set) => [set, again(set)]));
  const setAt = (place: Place) => corrections.entries.filter((set) => found.get(set)?.includes(place));
  const lines = dividedLines(reading, places, setAt, retelling(corrections.texts ?? []));
  const isNews = newsSince(corrections.read);
  const placed = new Set<SetEntry>();
  return places.flatMap((place) => {
    const sets = setAt(place);
    if (!sets.length) return asRead(place);
    return sets.flatMap((set) => {
      if (placed.has(set)) return [];
      placed.add(set);
      const { mark, ...read } = place.entry;
      const { title, organisation, place: town, period, section, isLeftOut } = set;
      // A newer version of the résumé may say that the job has ended.
      const isAlone = sets.length === 1 && found.get(set)?.length === 1;
      const text = (now: string, fresh: string) => (isAlone && isNews(fresh) ? fresh : now);
      const headOf = (one: SetEntry | Entry) => JSON.stringify([headFields(one), one.place, one.notes]);
      const isAsRead = headOf(set) === headOf(read);
      const { asSet, written, ...others } = read;
      const typed = set.isTyped && typedLines(set, sets[0] === set ? (found.get(set) ?? []) : [], isNews);
      const entry: Entry = {
        ...(isAsRead ? read : others),
        title: text(title, read.title),
        organisation: text(organisation, read.organisation),
        place: text(town, read.place),
        notes: set.notes,
        period: isAlone && isNews(read.period?.written ?? "") ? read.period : period,
        doubts: [],
        readAs: headFields(read),
        lines: lines.get(set) ?? [],
        ...(typed && { lines: typed, isTyped: true, unmarked: hasBullets(reading) ? 0 : typed.length }),
      };
      return { section, isLeftOut, from: (found.get(set) ?? []).map(({ id }) => id), entry };
    });
  });
}

/** A newer version of the résumé may say more of the job. */
function typedLines(
  { lines, unconfirmed = [] }: SetEntry,
  places: readonly Place[],
  isNews: (text: string) => boolean,
) {
  const read = places.flatMap(({ entry }) => entry.lines);
  const from = places[0]?.entry.from ?? [];
  const fresh = read.filter(({ text }) => isNews(text) && !lines.includes(text));
  return [...lines.map((text) => ({ text, from: unconfirmed.includes(text) ? from : [] })), ...fresh];
}

/** Of jobs that are told in plain lines, a typed one has no bullets either. */
const hasBullets = ({ roles }: Reading) =>
  !roles.some(({ lines }) => lines.length) || roles.some(({ lines, unmarked = 0 }) => unmarked < lines.length);

/** Finds the entries that a set one stands for: by the words of their heads, else by what most of their heads say. */
function placeFinder(reading: Reading, places: readonly Place[], read: Reading): (set: SetEntry) => Place[] {
  const before = placesIn(read);
  const byWords = new Map(keyed(places, reading));
  const certain = new Map(keyed(before, read).map(([words, { id }]) => [id, byWords.get(words)]));
  const taken = new Set(certain.values());
  const others = places.filter((place) => !taken.has(place));
  const find = entryFinder(others.map(({ entry }) => entry));
  const likely = (mark: EntryMark) => {
    const entry = find(mark);
    return others.find((place) => place.entry === entry);
  };
  return ({ from, title, organisation, period }) => {
    const found = before
      .filter(({ id }) => from.includes(id))
      .map(
        ({ id, entry: { mark } }) =>
          certain.get(id) ?? likely(mark) ?? likely({ ...mark, title, organisation, period }),
      );
    return [...new Set(found)].filter((place) => place !== undefined);
  };
}

/** Heads that say the same are told apart by their order. */
function keyed(places: readonly Place[], { lines }: Reading): [words: string, place: Place][] {
  const counts = new Map<string, number>();
  return places.map((place) => {
    const words = wordsOfHead(place, lines);
    const count = (counts.get(words) ?? 0) + 1;
    counts.set(words, count);
    return [`${count} ${words}`, place];
  });
}

const wordsOfHead = ({ entry }: Place, lines: readonly string[]) =>
  lettersOf(entry.from.map((at) => lines[at] ?? "").join("\n"));

/** A line goes where the owner has put it; one that is new since then follows the line before it. */
function dividedLines(
  { lines: texts }: Reading,
  places: readonly Place[],
  setAt: (place: Place) => SetEntry[],
  retold: (text: string) => string,
): Map<SetEntry, Passage[]> {
  const divided = new Map<SetEntry, Passage[]>();
  const add = (set: SetEntry, line: Passage) => divided.set(set, [...(divided.get(set) ?? []), line]);
  for (const place of places) {
    const sets = setAt(place).map((set) => ({ set, letters: new Set(set.lines.map(lettersOf)) }));
    const own = new Set(place.entry.lines.map(({ text }) => lettersOf(text)));
    // What was taken for a head may have been a line of this job, or of the one before it.
    const head = wordsOfHead(place, texts);
    for (const { set } of sets)
      for (const text of set.lines)
        if (!own.has(lettersOf(text)) && lettersOf(text) && head.includes(lettersOf(text)))
          add(set, { text, from: place.entry.from });
    let current = sets[0];
    for (const line of place.entry.lines) {
      current =
        sets.find(({ letters }) => [line.text, retold(line.text)].map(lettersOf).some((text) => letters.has(text))) ??
        current;
      if (current) add(current.set, line);
    }
    for (const { set } of sets) if (!divided.has(set)) divided.set(set, []);
  }
  return divided;
}
