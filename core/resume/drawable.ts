import type { EntryItem, LevelItem, ResumeDoc, ResumeIdentity, ResumeSection, RunningText } from "../contract/resume";
import { asText, fieldsOf } from "../contract/values";

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** A record has no text of its own. */
const textOf = (value: unknown): string => (typeof value === "object" ? "" : asText(value));

function levelOf(value: unknown): LevelItem {
  const { label, level, note } = fieldsOf(value);
  const number = textOf(level).trim() === "" ? Number.NaN : Number(level);
  return { label: textOf(label), level: Number.isFinite(number) ? number : null, note: textOf(note) };
}

function entryOf(value: unknown): EntryItem {
  const { title, org, location, dates, lines, unmarked, written } = fieldsOf(value);
  const head = fieldsOf(written);
  return {
    title: textOf(title),
    org: textOf(org),
    location: textOf(location),
    dates: textOf(dates),
    lines: listOf(lines).map(textOf),
    ...(typeof unmarked === "number" && unmarked > 0 && { unmarked }),
    ...(textOf(head.of) && {
      written: { title: textOf(head.title), below: textOf(head.below), dates: textOf(head.dates), of: textOf(head.of) },
    }),
  };
}

function pairOf(value: unknown) {
  const { label, value: text } = fieldsOf(value);
  return { label: textOf(label), value: textOf(text) };
}

function sectionOf(value: unknown): ResumeSection {
  const input = fieldsOf(value);
  const items = listOf(input.items);
  const section = {
    id: textOf(input.id),
    title: textOf(input.title),
    role: textOf(input.role),
    column: input.column === "side" ? "side" : "main",
    visible: input.visible !== false,
    breakBefore: Boolean(input.breakBefore),
    breakAfter: Boolean(input.breakAfter),
  } as const;
  switch (input.type) {
    case "entries":
      return { ...section, type: "entries", items: items.map(entryOf) };
    case "pairs":
      return { ...section, type: "pairs", items: items.map(pairOf) };
    case "levels":
      return { ...section, type: "levels", items: items.map(levelOf) };
    case "tags":
      return {
        ...section,
        type: "tags",
        items: items.map((item) => (typeof item === "object" ? levelOf(item) : textOf(item))),
      };
    case "table": {
      const rows = listOf(input.rows).map((row) => listOf(row).map(textOf));
      return { ...section, type: "table", items: [], columns: listOf(input.columns).map(textOf), rows };
    }
    case "text":
    case "list":
    case "contact":
      return { ...section, type: input.type, items: items.map(textOf) };
    default:
      return { ...section, type: "text", items: [] };
  }
}

function identityOf(value: unknown): ResumeIdentity {
  const { name, headline, photo } = fieldsOf(value);
  return { name: textOf(name), headline: textOf(headline), photo: typeof photo === "string" ? photo : null };
}

function runningOf(value: unknown): RunningText | undefined {
  if (typeof value !== "object" || value === null) return undefined;
  const { show, left, center, right, workModelNote } = fieldsOf(value);
  return {
    ...(show === undefined || show === null ? {} : { show: Boolean(show) }),
    left: textOf(left),
    center: textOf(center),
    right: textOf(right),
    workModelNote: Boolean(workModelNote),
  };
}

/**
 * A résumé as drawing needs it: every text a text, every list a list, every section and item in its place. Stored
 * documents can be older than today's shape; a section of a type that is not known here draws nothing.
 */
export function drawableDoc(value: unknown): ResumeDoc {
  const input = fieldsOf(value);
  const header = runningOf(input.header);
  const footer = runningOf(input.footer);
  return {
    variant: textOf(input.variant),
    language: textOf(input.language),
    identity: identityOf(input.identity),
    theme: fieldsOf(input.theme),
    ...(header && { header }),
    ...(footer && { footer }),
    sections: listOf(input.sections).map(sectionOf),
    template: null,
  };
}

/** Whether every text, figure and list of `sound` stands in `sent` as it is. Switches may be left out. */
function isIn(sent: unknown, sound: unknown): boolean {
  if (typeof sound !== "object" || sound === null)
    return typeof sound === "boolean" || (sent ?? null) === (sound ?? null);
  const fields = fieldsOf(sent);
  return (
    Array.isArray(sent) === Array.isArray(sound) &&
    Object.entries(sound).every(([key, value]) => isIn(fields[key], value))
  );
}

/** A résumé that somebody sent, fit to be kept: untouched when it is in shape, else brought into it. */
export function soundDoc(sent: ResumeDoc): ResumeDoc {
  const { template, ...drawable } = drawableDoc(sent);
  return isIn(sent, drawable) ? sent : { ...sent, ...drawable };
}
