// What a newly read profile changes against the one that the person confirmed before.

import {
  COMPARED_FIELDS,
  ENTRY_LISTS,
  ENTRY_STATES,
  type EntryState,
  type LiField,
  type LinkedInDraft,
  type LinkedInProfile,
} from "../../contract/linkedin";
import { singleSpaced } from "../../text/spacing";
import { periodOf } from "./entries";
import { entryKey, entryLabel, type ListedEntry } from "./entry-names";
import { recordOf } from "./profile";

/**
 * Spacing alone never makes a field count as changed.
 */
const wordsOf = ({ value }: LiField) => singleSpaced(value);

/**
 * Equality is tested before hand edits, so an edited field that the new profile agrees with is
 * unchanged, not a conflict. Confirmed "Baker" against an empty reading gives "removed", or
 * "conflict" if "Baker" was edited.
 */
function stateOfField(now: LiField, before: LiField | undefined): EntryState {
  if (!before) return now.value ? "new" : "unchanged";
  if (wordsOf(now) === wordsOf(before)) return "unchanged";
  // A field that is empty and has an excerpt was cleared by hand.
  if (before.status === "edited" || (!before.value && before.was)) return "conflict";
  if (!before.value) return "new";
  return now.value ? "changed" : "removed";
}

/**
 * One conflicting field decides for the whole entry. Any other mix, even a single removed field,
 * makes it "changed", since "removed" is kept for entries that found no partner.
 */
function stateOfEntry(now: ListedEntry, before: Record<string, LiField> | undefined): EntryState {
  if (!before) return "new";
  const states = Object.entries(now).map(([name, field]) => stateOfField(field, before[name]));
  if (states.includes("conflict")) return "conflict";
  return states.every((state) => state === "unchanged") ? "unchanged" : "changed";
}

/** Somebody may hold the same title at the same employer twice; the year in which it began tells the two apart. */
const named = <Entry extends ListedEntry>(entry: Entry) => ({
  entry,
  key: entryKey(entry),
  label: entryLabel(entry),
  began: periodOf(entry.dates.value)?.start.y,
});

function compareList<Entry extends ListedEntry>(now: Entry[], before: Entry[]) {
  const [entries, left] = [now.map(named), before.map(named)];
  // Taking an entry also removes it from the shared list, so no earlier entry is paired twice and
  // what remains at the end is what the new profile lacks.
  const take = (isIt: (old: (typeof left)[number]) => boolean) => {
    const at = left.findIndex(isIt);
    return at < 0 ? undefined : left.splice(at, 1)[0];
  };
  // This pass must finish for all entries before the looser one starts. With 2015 confirmed and
  // 2021 and 2015 read under one key, a single pass would give the old 2015 entry to 2021 and call
  // the real 2015 new.
  const exact = entries.map(({ key, began }) => take((old) => old.key === key && old.began === began));
  const rows = entries.map(({ entry, key, label }, at) => {
    // A corrected start year still finds its earlier entry by key, instead of showing up as one
    // new and one removed.
    const earlier = exact[at] ?? take((old) => old.key === key);
    return { key, label, state: stateOfEntry(entry, earlier?.entry) };
  });
  // Looks only within the new profile. A missing year matches any year, while 2015 and 2019 stay
  // two separate stays, and entries with an empty key are never duplicates.
  const repeated = entries.filter(({ key, began }, at) =>
    entries.slice(0, at).some((other) => key && other.key === key && (!began || !other.began || other.began === began)),
  );
  return {
    rows: [...rows, ...left.map(({ key, label }) => ({ key, label, state: "removed" as const }))],
    dropped: left.map(({ entry }) => entry),
    duplicates: [...new Map(repeated.map(({ key, label }) => [key, label])).values()],
  };
}

export function compareProfiles(
  read: LinkedInProfile,
  confirmed: LinkedInProfile | undefined,
): Pick<LinkedInDraft, "diff" | "duplicates" | "previous"> {
  const lists = {
    experience: compareList(read.experience, confirmed?.experience ?? []),
    education: compareList(read.education, confirmed?.education ?? []),
    projects: compareList(read.projects, confirmed?.projects ?? []),
  };
  // The counts cover list entries, removed ones included, but not the single fields.
  const rows = ENTRY_LISTS.flatMap((list) => lists[list].rows);
  return {
    diff: {
      first: !confirmed,
      counts: recordOf(ENTRY_STATES, (state) => rows.filter((row) => row.state === state).length),
      fields: recordOf(COMPARED_FIELDS, (name) => stateOfField(read[name], confirmed?.[name])),
      items: recordOf(ENTRY_LISTS, (list) => lists[list].rows),
    },
    duplicates: recordOf(ENTRY_LISTS, (list) => lists[list].duplicates),
    previous: {
      experience: lists.experience.dropped,
      education: lists.education.dropped,
      projects: lists.projects.dropped,
    },
  };
}
