// Where a statement stands, told so that it is found again in a later version of the résumé.
import type { Entry, FurtherSection, Passage, Period, Reading, SectionKind } from "../reading/reading";
import { headsAim } from "../reading/sections/heading-words";
import { lettersOf, likeness, sharedStems, stemsOf, wordsIn } from "../text/words";
import { SELF_EMPLOYED } from "../trades/titles";

export interface EntryMark {
  section: SectionKind;
  /** Its position in the résumé, which tells apart entries whose heads say the same. */
  at: number;
  title: string;
  organisation: string;
  period: Period | null;
}

/** The position of an entry that only the LinkedIn profile has. */
export const NOT_IN_RESUME = -1;

export interface MarkedEntry extends Entry {
  mark: EntryMark;
}

/** Typed by its owner, so that nobody has to confirm or word it. */
export const isOwnLine = ({ isTyped }: Pick<Entry, "isTyped">, { from }: Passage) => Boolean(isTyped) && !from.length;

/** The entries of a reading. Those of `work` hold claims, which need the person's word; the rest is the frame. */
export interface Outline {
  roles: MarkedEntry[];
  leftOut: MarkedEntry[];
  education: MarkedEntry[];
  sections: (Omit<FurtherSection, "entries"> & { entries: MarkedEntry[] })[];
  work: MarkedEntry[];
}

const WORK_SECTIONS: readonly SectionKind[] = ["experience", "projects", "volunteering", "skills", "other"];
const WORDS_OF_A_CLAIM = 4;
const ENOUGH_TO_TELL = 100;

/** An address or a handle is one word, however many parts it has. */
export const isClaim = (text: string) =>
  wordsIn(text.slice(0, ENOUGH_TO_TELL).replace(/(?<=\w)[-./@_](?=\w)/g, "")).length >= WORDS_OF_A_CLAIM;

export function outlineOf(reading: Reading): Outline {
  let count = 0;
  const marked = (section: SectionKind) => (entry: Entry) => {
    return { ...entry, mark: { section, at: count++, ...headFields(entry) } };
  };
  const roles = reading.roles.map(marked("experience"));
  const education = reading.education.map(marked("education"));
  const sections = reading.sections
    .map(withClaimsInEntries)
    .map((section) => ({ ...section, entries: section.entries.map(marked(section.heading.kind)) }));
  const read = sections.filter(({ isTyped }) => !isTyped);
  const work = [...roles, ...read.flatMap(({ entries }) => entries)].filter(({ mark }) =>
    WORK_SECTIONS.includes(mark.section),
  );
  const leftOut = (reading.leftOut ?? []).map(marked("experience"));
  return { roles, leftOut, education, sections, work };
}

/** Claims that stand directly under a heading become an entry without a head, so that every claim has an entry. */
function withClaimsInEntries(section: FurtherSection): FurtherSection {
  const { heading, lines, entries } = section;
  // What somebody looks for is true because they say so.
  const isOfWork = WORK_SECTIONS.includes(heading.kind) && !headsAim(heading.text);
  if (!isOfWork || !lines.some(({ text }) => isClaim(text))) return section;
  const headless = { title: "", organisation: "", place: "", period: null, notes: [], doubts: [], from: [], lines };
  return { ...section, lines: [], entries: [headless, ...entries] };
}

type Head = Pick<Entry, "title" | "organisation" | "period">;

/** What tells an entry from others, without all else that it holds. */
export const headFields = ({ title, organisation, period }: Head): Head => ({ title, organisation, period });

/** "Buyer, Nordlicht GmbH" */
export const nameOf = ({ title, organisation, period }: Head): string =>
  [title, organisation].filter(Boolean).join(", ") || (period?.written ?? "");

/** "Buyer, Nordlicht GmbH (2019 – 2021)" */
export const headOf = (head: Head): string =>
  head.period && (head.title || head.organisation) ? `${nameOf(head)} (${head.period.written})` : nameOf(head);

export const LEGAL_FORMS = stemsOf(
  "gmbh ggmbh eg ag kg ug se co ltd limited inc llc llp plc corp company group บริษัท จำกัด มหาชน บจก หจก บมจ",
);

const nameStems = (name: string) => new Set([...stemsOf(name)].filter((stem) => !LEGAL_FORMS.has(stem)));

const holds = (stems: ReadonlySet<string>, part: ReadonlySet<string>) =>
  part.size > 0 && sharedStems(stems, part) === part.size;

/** "Nordlicht" and "Nordlicht Logistik GmbH" are one employer. */
export function isSameOrganisation(one: string, other: string): boolean {
  const [first, second] = [nameStems(one), nameStems(other)];
  return holds(first, second) || holds(second, first) || [one, other].every((name) => SELF_EMPLOYED.test(name));
}

/** Two of title, employer and start make an entry the same one. */
const ENOUGH_AGREEMENT = 2;
const ALIKE_TITLES = 0.6;

function agreement(one: EntryMark, other: EntryMark): number {
  if (one.section !== other.section) return 0;
  const isUnchanged = lettersOf(headOf(one)) === lettersOf(headOf(other));
  if (isUnchanged) return one.at === other.at ? 5 : 4;
  const titles = likeness(stemsOf(one.title), stemsOf(other.title));
  const agreeing = [
    titles >= ALIKE_TITLES,
    isSameOrganisation(one.organisation, other.organisation),
    one.period !== null && one.period.start.y === other.period?.start.y,
  ].filter(Boolean).length;
  return agreeing + titles / 2;
}

/** What was said of an entry before its owner set it right still finds it. */
const marksOf = ({ mark, readAs }: MarkedEntry): EntryMark[] => (readAs ? [mark, { ...mark, ...readAs }] : [mark]);

/** Finds the entry that a mark means, and remembers it: the cards of one entry all ask the same. */
export function entryFinder(entries: readonly MarkedEntry[]): (mark: EntryMark) => MarkedEntry | undefined {
  const found = new Map<string, MarkedEntry | undefined>();
  const find = (mark: EntryMark) =>
    entries.find(
      (entry) => entry.mark.at === mark.at && headOf(entry) === headOf(mark) && entry.mark.section === mark.section,
    ) ??
    entries
      .slice(0, MOST_COMPARED)
      .map((entry) => ({ entry, points: Math.max(...marksOf(entry).map((own) => agreement(mark, own))) }))
      .filter(({ points }) => points >= ENOUGH_AGREEMENT)
      .sort((one, other) => other.points - one.points)[0]?.entry;
  return (mark) => {
    if (mark.at === NOT_IN_RESUME) return undefined;
    const key = keyOf(mark);
    if (!found.has(key)) found.set(key, find(mark));
    return found.get(key);
  };
}

/** Each is held against every other, and no career has more. */
export const MOST_COMPARED = 40;

export const keyOf = (mark: EntryMark) => `${mark.section} ${mark.at} ${headOf(mark)}`;

/** The one entry whose employer a text names; of several at that employer, the one whose title it names too. */
export function entryNamedIn<Named extends Omit<Head, "period">>(
  entries: readonly Named[],
): (text: string) => Named | undefined {
  const names = entries
    .slice(0, MOST_COMPARED)
    .map((entry) => ({ entry, organisation: nameStems(entry.organisation), title: stemsOf(entry.title) }));
  return (text) => {
    const stems = stemsOf(text);
    const there = names.filter(({ organisation }) => holds(stems, organisation));
    const named = there.length > 1 ? there.filter(({ title }) => holds(stems, title)) : there;
    return named.length === 1 ? named[0]?.entry : undefined;
  };
}
