/*
 * Builds two strings from the same names of a profile entry: a label for display and a lower-cased
 * key for matching.
 */
import type { EntryList, LinkedInProfile } from "../../contract/linkedin";
import { joined } from "../../text/joined";
import { singleSpaced } from "../../text/spacing";

export type ListedEntry = LinkedInProfile[EntryList][number];

function namesOf(entry: ListedEntry): string[] {
  if ("school" in entry) return [entry.school.value, entry.degree.value];
  // A project has only its title; the check is for the property, so an empty company still counts.
  return "company" in entry ? [entry.title.value, entry.company.value] : [entry.title.value];
}

export const entryLabel = (entry: ListedEntry) => joined(namesOf(entry), " · ");

/** What an entry is known by from one import to the next. */
export const entryKey = (entry: ListedEntry) => singleSpaced(namesOf(entry).join(" ").toLowerCase());
