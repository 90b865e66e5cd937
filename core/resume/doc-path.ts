import type { ResumeDoc } from "../contract/resume";

/** The address of one text of a `ResumeDoc`: property names and positions joined by dots. */
export type DocPath =
  | `identity.${"name" | "headline"}`
  | `${"header" | "footer"}.${"left" | "center" | "right"}`
  | `sections.${number}.title`
  | `sections.${number}.columns.${number}`
  | `sections.${number}.rows.${number}.${number}`
  | `sections.${number}.items.${number}`
  | `sections.${number}.items.${number}.${ItemField}`
  | `sections.${number}.items.${number}.lines.${number}`;

type ItemField = "title" | "org" | "location" | "dates" | "label" | "value" | "note";

const DOC_PATH =
  /^(?:identity\.(?:name|headline)|(?:header|footer)\.(?:left|center|right)|sections\.\d+\.(?:title|columns\.\d+|rows\.\d+\.\d+|items\.\d+(?:\.(?:title|org|location|dates|label|value|note|lines\.\d+))?))$/;

export function isDocPath(path: string): path is DocPath {
  return DOC_PATH.test(path);
}

/** The place on a drawn page that a click, a rest of the pointer or a selection belongs to. */
export interface PagePart {
  /** The name or the headline. */
  f: string | null;
  /** The section's position in the document, hidden sections counted. */
  s: number | null;
  /** The item's position in the section, as the page carries it. */
  i: string | null;
  /** The line's position in an entry. */
  l: string | null;
  /** "title", "dates" or "org" of an entry, "label" or "value" of a pair, "title" of a section. */
  k: string | null;
}

/** The text that a place on the page shows. A table reports its rows: their first cell stands for them. */
export function pathOfPart({ f, s, i, l, k }: PagePart, inTable = false): DocPath | null {
  if (f) return f === "name" ? "identity.name" : "identity.headline";
  if (s === null) return null;
  if (i === null) return `sections.${s}.title`;
  const path = inTable
    ? `sections.${s}.rows.${i}.0`
    : [`sections.${s}.items.${i}`, k ?? (l && `lines.${l}`)].filter(Boolean).join(".");
  return isDocPath(path) ? path : null;
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === "object" && value !== null;
}

/** Lists have their positions only; records have their own fields only. */
function has(node: Record<string, unknown>, step: string): boolean {
  return Object.hasOwn(node, step) && !(Array.isArray(node) && step === "length");
}

const stepsOf = (path: string) => path.split(".").filter(Boolean);

/** What stands at a path; nothing where the document has no such place. */
export function valueAt(doc: ResumeDoc, path: string): unknown {
  let node: unknown = doc;
  for (const step of stepsOf(path)) {
    if (!isRecord(node) || !has(node, step)) return undefined;
    node = node[step];
  }
  return node;
}

/** The text at a path; empty when there is none. */
export function textAt(doc: ResumeDoc, path: string): string {
  const value = valueAt(doc, path);
  return typeof value === "string" ? value : "";
}

/**
 * The document with one value replaced, and what stood there before. A missing record on the way is made. A path
 * that has gone stale, because its section or item was removed, gives nothing.
 */
export function writtenAt(doc: ResumeDoc, path: string, value: unknown): { doc: ResumeDoc; before: unknown } | null {
  const steps = stepsOf(path);
  const last = steps.pop();
  if (!last) return null;
  const copy: ResumeDoc = JSON.parse(JSON.stringify(doc));
  let node: unknown = copy;
  for (const step of steps) {
    if (!isRecord(node)) return null;
    if (!has(node, step)) {
      if (Array.isArray(node) || step === "__proto__") return null;
      node[step] = {};
    }
    node = node[step];
  }
  if (!isRecord(node) || (Array.isArray(node) && !has(node, last))) return null;
  const before = has(node, last) ? node[last] : undefined;
  node[last] = value;
  return { doc: copy, before };
}
