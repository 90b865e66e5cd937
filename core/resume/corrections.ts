// What a person has set right in one résumé, so that their others can have it too.
import type { Correction, EntryHead } from "../contract/correction";
import type { EntryItem, ResumeDoc, ResumeSection } from "../contract/resume";
import { lettersOf, likeness, stemsOf } from "../text/words";
import { withEntryLines } from "./entry-lines";

/** What presents the person to one employer is no fact about them. */
const FOR_ONE_JOB = ["summary", "skills"];
/** In the same place, a line that shares so much with another is that one, changed. */
const SAME_LINE = 0.4;
/** Among the lines of another document, it takes more. */
const SAME_WORK = 0.6;

const headOf = ({ title, org, location, dates }: EntryItem): EntryHead => ({ title, org, location, dates });
const nameOfHead = ({ title, org, dates }: EntryHead) => lettersOf([title, org, dates].join(" "));
const isSame = (one: string, other: string) => lettersOf(one) === lettersOf(other);

/** Each new text with the one that it took the place of, "" for none. */
function changedTexts(before: readonly string[], after: readonly string[]): { from: string; to: string }[] {
  const gone = before.filter((text) => !after.includes(text));
  return after
    .filter((text) => text.trim() && !before.includes(text))
    .map((to) => {
      const alike = (from: string) => likeness(stemsOf(from), stemsOf(to));
      const [from = ""] = gone.toSorted((one, other) => alike(other) - alike(one));
      if (!from || (alike(from) < SAME_LINE && before.length !== after.length)) return { from: "", to };
      gone.splice(gone.indexOf(from), 1);
      return { from, to };
    });
}

const textsIn = (section: ResumeSection): string[] => {
  if (section.type === "pairs") return section.items.map(({ label, value }) => (label ? `${label}: ${value}` : value));
  return section.type === "list" || section.type === "text" || section.type === "contact" ? section.items : [];
};

export function correctionsIn(before: readonly ResumeSection[], after: readonly ResumeSection[]): Correction[] {
  return after.flatMap((section): Correction[] => {
    const old = before.find(({ id }) => id === section.id);
    if (!old || FOR_ONE_JOB.includes(section.role)) return [];
    const { role } = section;
    if (section.type !== "entries" || old.type !== "entries")
      return changedTexts(textsIn(old), textsIn(section)).map((change) => ({ role, ...change }));
    const isOneEach = section.items.length === old.items.length;
    return section.items.flatMap((entry, at): Correction[] => {
      const was = isOneEach ? old.items[at] : old.items.find((one) => nameOfHead(one) === nameOfHead(entry));
      if (!was) return [];
      const [from, to] = [headOf(was), headOf(entry)];
      const lines = changedTexts(was.lines, entry.lines).map((change) => ({ role, under: from, ...change }));
      return JSON.stringify(from) === JSON.stringify(to) ? lines : [...lines, { role, head: from, becomes: to }];
    });
  });
}

/** In the place of what it corrects, however that is put here; the person's own words are a line more where it is gone. */
function withLine(lines: string[], { from, to }: { from: string; to: string }): string[] {
  if (lines.some((line) => isSame(line, to))) return lines;
  const alike = lines.map((line) => (isSame(line, from) ? 1 : likeness(stemsOf(line), stemsOf(from))));
  const closest = Math.max(...alike);
  return closest >= SAME_WORK ? lines.with(alike.indexOf(closest), to) : [...lines, to];
}

function withText(section: ResumeSection, { from, to }: { from: string; to: string }): ResumeSection {
  if (section.type === "list") return { ...section, items: withLine(section.items, { from, to }) };
  const at = textsIn(section).findIndex((text) => isSame(text, from));
  if (at < 0) return section;
  if (section.type === "text" || section.type === "contact") return { ...section, items: section.items.with(at, to) };
  if (section.type !== "pairs") return section;
  const [label = "", ...value] = to.split(": ");
  const pair = value.length ? { label, value: value.join(": ") } : { label: "", value: to };
  return { ...section, items: section.items.with(at, pair) };
}

function withEntry(entry: EntryItem, correction: Correction): EntryItem {
  const place = "head" in correction ? correction.head : correction.under;
  if (!place || nameOfHead(entry) !== nameOfHead(place)) return entry;
  return "head" in correction
    ? { ...entry, ...correction.becomes }
    : withEntryLines(entry, withLine(entry.lines, correction));
}

/** The very same document when it has nothing to correct. */
function corrected(doc: ResumeDoc, correction: Correction): ResumeDoc {
  const sections = doc.sections.map((section): ResumeSection => {
    if (section.role !== correction.role) return section;
    if (section.type === "entries")
      return { ...section, items: section.items.map((entry) => withEntry(entry, correction)) };
    return "head" in correction || correction.under ? section : withText(section, correction);
  });
  return JSON.stringify(sections) === JSON.stringify(doc.sections) ? doc : { ...doc, sections };
}

/** The document with all that it lacks of them, and which those were. */
export function withCorrections(doc: ResumeDoc, corrections: readonly Correction[]) {
  const taken: Correction[] = [];
  let now = doc;
  for (const correction of corrections) {
    const next = corrected(now, correction);
    if (next !== now) taken.push(correction);
    now = next;
  }
  return { doc: now, taken };
}
