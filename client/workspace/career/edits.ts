// What somebody changes about single entries, before it is saved.
import type { Career, CareerEntries, CareerEntry, CareerHead } from "../../../core/contract/career";
import { isRecord } from "../../common/storage";
import { toggled } from "../../common/toggled";

export type Section = keyof CareerEntries;

/** The fields of an entry's form. `text`: what was done there, a point a line. */
export type Head = Record<"title" | "organisation" | "place" | "dates" | "text", string>;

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
  /** The key of the row that it takes in. */
  joinedWith?: string;
}

/** By the key of their row. */
export type Edits = Readonly<Record<string, Edit>>;

export const areEdits = (value: unknown): value is Edits =>
  isRecord(value) && Object.values(value).every((edit) => isRecord(edit) && areHeads(edit.heads));

const areHeads = (value: unknown) =>
  Array.isArray(value) && value.every((head) => isRecord(head) && typeof head.text === "string");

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

function headOf(entry: CareerEntry): Head {
  const { title, organisation, place, dates, lines } = entry.form ?? entry;
  return { title, organisation, place, dates, text: lines.join("\n") };
}

const together = (...texts: string[]) => texts.filter(Boolean).join("\n");

export const pointsIn = ({ text }: Head) => text.split("\n").filter((line) => line.trim());

export const unchanged = (entry: CareerEntry): Edit => ({ heads: [headOf(entry)], moved: [] });

/** What was taken for a name, and is none in the other reading, may be something that somebody did. */
export const takeAsked = (edit: Edit, asked: CareerHead): Edit => ({
  ...edit,
  heads: edit.heads.map((head) => {
    const now = { ...head, ...asked };
    const said = Object.values(now).join("\n");
    return {
      ...now,
      text: together(...[head.title, head.organisation].filter((name) => !said.includes(name)), head.text),
    };
  }),
});

/** A promotion is the usual reason: the employer stays. */
export function split(edit: Edit): Edit {
  const [head] = edit.heads;
  return head ? { ...edit, heads: [head, { ...head, title: "", dates: "", text: "" }] } : edit;
}

/** The first line that is pressed takes those below along, since the second job mostly begins there. */
export function moveLine(edit: Edit, at: number, count: number): Edit {
  const fromHere = Array.from({ length: count - at }, (_, further) => at + further);
  return { ...edit, moved: edit.moved.length ? toggled(edit.moved, at) : fromHere };
}

/** One of the two is often no job at all: the head that was read without doubt leads, the other fills its gaps. */
export function join({ at, entry }: Row, { heads: [own = headOf(entry)] }: Edit, neighbour: Row): Edit {
  const next = headOf(neighbour.entry);
  const [main, other] = neighbour.entry.doubts.length < entry.doubts.length ? [next, own] : [own, next];
  const title = main.title || other.title;
  // What was taken for a job, and is none, may be something that somebody did.
  const textOf = (head: Head, { doubts }: CareerEntry) =>
    together(doubts.length && head.title !== title ? head.title : "", head.text);
  const texts = [textOf(own, entry), textOf(next, neighbour.entry)];
  const head = {
    title,
    organisation: main.organisation || other.organisation,
    place: main.place || other.place,
    dates: main.dates || other.dates,
    text: together(...(neighbour.at < at ? texts.reverse() : texts)),
  };
  return { heads: [head], moved: [], joinedWith: neighbour.key };
}

/** The career with one entry as its owner wants it. */
export function withEdit(career: Career, { key }: Row, edit: Edit): Career {
  const taken = rowsOf(career).filter((row) => row.key === key || row.key === edit.joinedWith);
  const [first] = taken;
  if (!first) return career;
  const entries = taken.map(({ entry }) => entry);
  const from = [...new Set(entries.flatMap((entry) => entry.from))];
  const lines = edit.heads.flatMap(pointsIn);
  const made = edit.heads.map(({ text, ...head }, part) => ({
    ...head,
    from,
    doubts: [],
    lines: lines.filter((_, at) => edit.moved.includes(at) === part > 0),
    isTyped: true,
  }));
  const others = career[first.section].filter((entry) => !entries.includes(entry));
  return { ...career, [first.section]: others.toSpliced(first.at, 0, ...made) };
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
