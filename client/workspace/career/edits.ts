// What somebody changes about single entries, before it is saved.
import type { Career, CareerEntries, CareerEntry } from "../../../core/contract/career";
import { isRecord } from "../../common/storage";
import { toggled } from "../../common/toggled";

export type Section = keyof CareerEntries;
export type Head = Pick<CareerEntry, "title" | "organisation" | "place" | "dates">;

export interface Row {
  /** Stays the same when other entries are joined, divided or left out. */
  key: string;
  section: Section;
  at: number;
  entry: CareerEntry;
}

/** What an entry becomes. */
export interface Edit {
  /** One, or two once it is split. */
  heads: readonly Head[];
  /** The numbers of the lines that go to the second. */
  moved: readonly number[];
  /** It takes in the entry before it (-1) or after it (1). */
  joined: -1 | 0 | 1;
}

/** By the key of their row. */
export type Edits = Readonly<Record<string, Edit>>;

export const areEdits = (value: unknown): value is Edits =>
  isRecord(value) && Object.values(value).every((edit) => isRecord(edit) && Array.isArray(edit.heads));

const SECTIONS = ["roles", "education"] as const;

export function rowsOf(entries: CareerEntries): Row[] {
  return SECTIONS.flatMap((section) =>
    entries[section].map((entry, at, all) => {
      const from = entry.from.join("+");
      // The parts of an entry that was split have the same origin.
      const part = all.slice(0, at).filter((other) => other.from.join("+") === from).length;
      return { key: `${from}/${part}`, section, at, entry };
    }),
  );
}

const headOf = ({ title, organisation, place, dates }: Head): Head => ({ title, organisation, place, dates });

export const unchanged = (entry: CareerEntry): Edit => ({ heads: [headOf(entry)], moved: [], joined: 0 });

/** The rows that an edit is about, in the order of the career. */
const takenBy = ({ joined }: Edit, { section, at }: Row, career: CareerEntries): CareerEntry[] =>
  career[section].slice(at + Math.min(joined, 0), at + Math.max(joined, 0) + 1);

export const neighbourOf = (rows: readonly Row[], { section, at }: Row, direction: -1 | 1) =>
  rows.find((other) => other.section === section && other.at === at + direction);

/** The rows that others take in. */
export const joinedTo = (rows: readonly Row[], edits: Edits): Row[] =>
  rows.flatMap((row) => {
    const direction = edits[row.key]?.joined;
    return (direction && neighbourOf(rows, row, direction)) || [];
  });

export const swapNames = (edit: Edit): Edit => ({
  ...edit,
  heads: edit.heads.map((head) => ({ ...head, title: head.organisation, organisation: head.title })),
});

/** A promotion is the usual reason: the employer stays. */
export function split(edit: Edit): Edit {
  const [head] = edit.heads;
  return head ? { ...edit, heads: [head, { ...head, title: "", dates: "" }] } : edit;
}

/** The first line that is pressed takes those below along, since the second job mostly begins there. */
export function moveLine(edit: Edit, at: number, count: number): Edit {
  const fromHere = Array.from({ length: count - at }, (_, further) => at + further);
  return { ...edit, moved: edit.moved.length ? toggled(edit.moved, at) : fromHere };
}

/** One of the two is often no job at all: the head that was read without doubt leads, the other fills its gaps. */
export function join({ entry }: Row, neighbour: Row, direction: -1 | 1): Edit {
  const [main, other] =
    neighbour.entry.doubts.length < entry.doubts.length ? [neighbour.entry, entry] : [entry, neighbour.entry];
  const head = {
    title: main.title || other.title,
    organisation: main.organisation || other.organisation,
    place: main.place || other.place,
    dates: main.dates || other.dates,
  };
  return { heads: [head], moved: [], joined: direction };
}

/** The career with one entry as its owner wants it. */
export function withEdit<Whole extends CareerEntries>(career: Whole, row: Row, edit: Edit): Whole {
  const taken = takenBy(edit, row, career);
  const from = [...new Set(taken.flatMap((entry) => entry.from))];
  const lines = taken.flatMap((entry) => entry.lines);
  const made = edit.heads.map((head, part) => ({
    ...head,
    from,
    doubts: [],
    lines: lines.filter((_, at) => edit.moved.includes(at) === part > 0),
  }));
  const first = row.at + Math.min(edit.joined, 0);
  return { ...career, [row.section]: career[row.section].toSpliced(first, taken.length, ...made) };
}

const without = (entries: CareerEntries, { section, at }: Row) => ({ [section]: entries[section].toSpliced(at, 1) });
const withLast = (entries: CareerEntries, { section, entry }: Row) => ({ [section]: [...entries[section], entry] });

export const leaveOut = (career: Career, row: Row): Career => ({
  ...career,
  ...without(career, row),
  leftOut: { ...career.leftOut, ...withLast(career.leftOut, row) },
});

export const takeBack = (career: Career, row: Row): Career => ({
  ...career,
  ...withLast(career, row),
  leftOut: { ...career.leftOut, ...without(career.leftOut, row) },
});
