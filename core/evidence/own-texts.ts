// Texts that somebody has set right on a written page, laid over what was read in their résumé.
import type { Entry, Reading, SectionKind } from "../reading/reading";
import { languageNamed, languagesIn } from "../reading/words/languages";
import { lettersOf } from "../text/words";
import { type EntryMark, entryFinder, headFields, isClaim, type MarkedEntry } from "./entries";

/** A personal detail is told with its label: "Marital status: married". */
export interface ChangedText {
  from: string;
  to: string;
}

export type OwnText =
  | ChangedText
  /** What the résumé did not say: a line of an entry, or an item of the list with this heading. */
  | { under: EntryMark | string; to: string }
  /** The head of a project and the like; jobs and courses of study are set right with the career. */
  | { head: EntryMark; becomes: Pick<Entry, "title" | "organisation" | "place" | "period" | "asSet"> };

export const changedIn = (texts: readonly OwnText[]) => texts.flatMap((one) => ("from" in one ? one : []));

/** What has been set right before is not told twice: the first text then becomes the last one. */
export function withOwnText(texts: readonly OwnText[], one: OwnText): OwnText[] {
  const isEarlier = (other: OwnText) =>
    "from" in one && "to" in other && other.to !== "" && lettersOf(other.to) === lettersOf(one.from);
  if (!texts.some(isEarlier)) return [...texts, one];
  return texts.map((other) => (isEarlier(other) && "to" in one ? { ...other, to: one.to } : other));
}

export function withOwnTexts(reading: Reading, texts: readonly OwnText[]): Reading {
  if (!texts.length) return reading;
  const retold = retoldIn(reading, texts);
  const find = entryFinder(markedEntriesIn(retold));
  const isOf = (mark: EntryMark, entry: MarkedEntry) => find(mark)?.mark.at === entry.mark.at;
  const told = withEntries(retold, ({ mark, asSet, ...entry }) => {
    const head = texts.findLast((one) => "head" in one && isOf(one.head, { ...entry, mark }));
    const lines = texts.flatMap((one) =>
      "under" in one && typeof one.under !== "string" && isOf(one.under, { ...entry, mark })
        ? { text: one.to, from: [] }
        : [],
    );
    const ownHead = head && "head" in head ? head.becomes : asSet && { asSet };
    return { ...entry, ...ownHead, lines: [...entry.lines, ...lines] };
  });
  return withLanguages(texts.reduce(withItem, told), texts);
}

/** What a text of the résumé says now. A sentence is found inside a paragraph too. */
export function retelling(texts: readonly OwnText[]): (text: string) => string {
  const changed = changedIn(texts);
  const byLetters = new Map(changed.map(({ from, to }) => [lettersOf(from), to]));
  const sentences = changed.filter(({ from }) => isClaim(from));
  return (text) =>
    byLetters.get(lettersOf(text)) ??
    sentences.reduce((now, { from, to }) => (now.includes(from) ? now.replace(from, () => to) : now), text);
}

function retoldIn(reading: Reading, texts: readonly OwnText[]): Reading {
  const retold = retelling(texts);
  return JSON.parse(JSON.stringify(reading), (_, value) => {
    if (typeof value?.text !== "string") return value;
    const whole = value.label ? `${value.label}: ${value.text}` : "";
    const now = retold(whole);
    return { ...value, text: now === whole ? retold(value.text) : now.slice(now.indexOf(":") + 1).trim() };
  });
}

/** All that have a head, by which they are found again. */
export function markedEntriesIn(reading: Reading): MarkedEntry[] {
  const entries: MarkedEntry[] = [];
  withEntries(reading, (entry) => {
    entries.push(entry);
    return entry;
  });
  return entries;
}

function withEntries(reading: Reading, change: (entry: MarkedEntry) => Entry): Reading {
  let count = 0;
  const changed = (section: SectionKind) => (entry: Entry) =>
    change({ ...entry, mark: { section, at: count++, ...headFields(entry) } });
  return {
    ...reading,
    roles: reading.roles.map(changed("experience")),
    education: reading.education.map(changed("education")),
    sections: reading.sections.map((section) => ({
      ...section,
      entries: section.entries.map(changed(section.heading.kind)),
    })),
  };
}

function withItem(reading: Reading, one: OwnText): Reading {
  if (!("under" in one) || typeof one.under !== "string") return reading;
  const item = { text: one.to, from: [] };
  const letters = lettersOf(one.under);
  const list = reading.layout?.findLast(({ heading }) => lettersOf(heading.text) === letters);
  return {
    ...reading,
    layout: reading.layout?.map((other) => (other === list ? { ...list, items: [...list.items, item] } : other)),
    certificates: list?.heading.kind === "certificates" ? [...reading.certificates, item] : reading.certificates,
  };
}

/** A list of languages is known language by language too. */
function withLanguages(reading: Reading, texts: readonly OwnText[]): Reading {
  const isList = (one: OwnText) =>
    "from" in one ? languagesIn(one.from).length > 0 : "under" in one && typeof one.under === "string";
  const words = texts.flatMap((one) => ("to" in one && isList(one) ? one.to.split(/[^\p{L}\p{M}]+/u) : []));
  const told = new Map(words.map((text) => [languageNamed(text), text]));
  const isNew = (name: string) => reading.languages.every((known) => known.name !== name);
  const added = [...told].flatMap(([name, text]) => (name && isNew(name) ? { name, text, level: "", from: [] } : []));
  return { ...reading, languages: [...reading.languages, ...added] };
}
