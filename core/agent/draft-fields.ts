// What Odalie can read and change of a résumé, each text under its address.
import type { EntryItem, ResumeDoc, ResumeSection } from "../contract/resume";
import { valueAt, writtenAt } from "../resume/doc-path";

interface DraftField {
  path: string;
  /** In words, with positions counted from 1. */
  label: string;
  value: string;
}

export const LONGEST_FIELD = 1_200;

type Place = [path: string, label: string, value: unknown];

const ENTRY_KEYS = ["title", "org", "location", "dates"] as const satisfies (keyof EntryItem)[];
const RUNNING_SIDES = ["left", "center", "right"] as const;

export const nameOfSection = ({ title }: ResumeSection, index: number) => title || `Section ${index + 1}`;

function* placesOfItem(section: ResumeSection, index: number, at: string): Generator<Place> {
  const item: unknown = section.items[index];
  const named = (otherwise: string) => `${section.title || otherwise} ${index + 1}`;
  const keyed = (otherwise: string, keys: readonly string[]) =>
    keys.map((key): Place => [`${at}.${key}`, `${named(otherwise)} ${key}`, Object(item)[key]]);
  switch (section.type) {
    case "entries":
      yield* keyed("Entry", ENTRY_KEYS);
      for (const [line, text] of section.items[index]?.lines.entries() ?? [])
        yield [`${at}.lines.${line}`, `${named("Entry")} detail ${line + 1}`, text];
      break;
    case "pairs":
      yield* keyed("Details", ["label", "value"]);
      break;
    case "levels":
      yield* keyed("Skills", ["label", "note"]);
      break;
    default:
      yield [at, `${section.title || "Section"} item ${index + 1}`, item];
  }
}

function* placesOfSection(section: ResumeSection, index: number): Generator<Place> {
  const at = `sections.${index}`;
  yield [`${at}.title`, `Section ${index + 1} title`, section.title];
  for (const item of section.items.keys()) yield* placesOfItem(section, item, `${at}.items.${item}`);
  if (section.type !== "table") return;
  const table = section.title || "Table";
  for (const [column, text] of section.columns.entries())
    yield [`${at}.columns.${column}`, `${table} column ${column + 1}`, text];
  for (const [row, cells] of section.rows.entries())
    for (const [cell, text] of cells.entries())
      yield [`${at}.rows.${row}.${cell}`, `${table} row ${row + 1} cell ${cell + 1}`, text];
}

function* placesOf(doc: ResumeDoc): Generator<Place> {
  yield ["identity.name", "Name", doc.identity.name];
  yield ["identity.headline", "Headline", doc.identity.headline];
  for (const part of ["header", "footer"] as const)
    for (const side of RUNNING_SIDES) yield [`${part}.${side}`, `${part} ${side}`, doc[part]?.[side]];
  for (const [index, section] of doc.sections.entries()) yield* placesOfSection(section, index);
}

/** Every text of the résumé, in the order of its pages. */
export function draftFields(doc: ResumeDoc): DraftField[] {
  return [...placesOf(doc)].flatMap(([path, label, value]) =>
    typeof value === "string" ? [{ path, label, value: value.slice(0, LONGEST_FIELD) }] : [],
  );
}

export const draftSections = (doc: ResumeDoc) =>
  doc.sections.map((section, sectionIndex) => ({
    sectionIndex,
    title: nameOfSection(section, sectionIndex),
    type: section.type || "text",
    itemCount: section.items.length || (section.type === "table" ? section.rows.length : 0),
  }));

/** A line of an entry, or an item of a section: these can go as a whole. */
const IN_A_LIST = /^(.+\.(?:lines|items))\.(\d+)$/;

/** Takes a line or an item out, with what stood there; nothing when the path names none, or one that is gone. */
export function withoutItem(doc: ResumeDoc, path: string): { doc: ResumeDoc; removed: unknown } | undefined {
  const [, listPath = "", position] = IN_A_LIST.exec(path) ?? [];
  const list = valueAt(doc, listPath);
  const index = Number(position);
  if (!Array.isArray(list) || index >= list.length) return undefined;
  const written = writtenAt(doc, listPath, list.toSpliced(index, 1));
  return written ? { doc: written.doc, removed: list[index] } : undefined;
}
