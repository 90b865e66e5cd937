// A LinkedIn profile has one shape, filled with bare texts or with fields that know where they came from.
import {
  type ConfirmedLinkedInProfile,
  ENTRY_FIELDS,
  type EntryKind,
  type EntryOf,
  type LiField,
  type LinkedInProfile,
  type PlainProfile,
  type ProfileOf,
  type ProfileSection,
  TOP_FIELDS,
  VALUE_LISTS,
} from "../../contract/linkedin";

/**
 * Keys are set in the order of the names, which gives a profile its fixed field order. The cast
 * holds because each name gets a value.
 */
export function recordOf<Name extends string, Value>(names: readonly Name[], of: (name: Name) => Value) {
  return Object.fromEntries(names.map((name) => [name, of(name)])) as Record<Name, Value>;
}

/**
 * Entries are partial as well, so a caller may give a project with nothing but a title.
 */
type PartOfProfile<Field> = Partial<
  Omit<ProfileOf<Field>, EntryKind> & { [Kind in EntryKind]: Partial<EntryOf<Kind, Field>>[] }
>;

/** A whole profile with every field converted, in the order of the profile. What is absent is converted too. */
export function mapProfile<From, To>(given: PartOfProfile<From>, convert: (field?: From) => To): ProfileOf<To> {
  // Goes by the names of the fields, not by what the entry holds: absent ones reach convert as
  // undefined, and unknown ones are dropped.
  const entries = <Name extends string>(names: readonly Name[], list: Partial<Record<Name, From>>[] = []) =>
    list.map((entry) => recordOf(names, (name) => convert(entry[name])));
  // An absent top field is still converted, whereas an absent list becomes an empty one without
  // any call.
  return {
    ...recordOf(TOP_FIELDS, (name) => convert(given[name])),
    experience: entries(ENTRY_FIELDS.experience, given.experience),
    education: entries(ENTRY_FIELDS.education, given.education),
    projects: entries(ENTRY_FIELDS.projects, given.projects),
    certifications: entries(ENTRY_FIELDS.certifications, given.certifications),
    ...recordOf(VALUE_LISTS, (name) => (given[name] ?? []).map((field) => convert(field))),
  };
}

export const filledUp = (given: PartOfProfile<string>): PlainProfile => mapProfile(given, (text = "") => text.trim());

export const plainProfile = (profile: LinkedInProfile): PlainProfile =>
  mapProfile(profile, (field?: LiField) => field?.value.trim() ?? "");

/**
 * One object serves for many empty fields, so it must not be changed in place; ceLiSet makes a
 * copy.
 */
export const EMPTY_FIELD: LiField = { value: "", status: "missing", was: "" };

/** A field after the person has typed into it. Its excerpt stays. */
export function ceLiSet(field: LiField, value: string): LiField {
  // Comes before the comparison, so an empty value ends as "missing" whatever the field held.
  if (!value) return { ...field, value, status: "missing" };
  // An unchanged value gives back the same object, and with it a status such as "extracted".
  return value === field.value ? field : { ...field, value, status: "edited" };
}

const SECTIONS: readonly ProfileSection[] = ["headline", "about", "experience", "education", "skills"];

/**
 * Works for texts and lists alike, since both have a length.
 */
export const missingIn = (profile: PlainProfile) => SECTIONS.filter((section) => !profile[section].length);

const saysAnything = (entry: Record<string, LiField>) => Object.values(entry).some(({ value }) => value.trim());

export function confirmedProfile(edited: LinkedInProfile, fileName: string): ConfirmedLinkedInProfile {
  // Entries of blanks only go before anything is counted, or they would raise the completeness
  // below.
  const profile = {
    ...edited,
    experience: edited.experience.filter(saysAnything),
    education: edited.education.filter(saysAnything),
    projects: edited.projects.filter(saysAnything),
    certifications: edited.certifications.filter(saysAnything),
  };
  const counted = ["experience", "education", "skills", "certifications", "languages"] as const;
  const completeness = recordOf(counted, (list) => profile[list].length);
  // The check runs on the plain profile, whose values are trimmed, so a headline of mere blanks is
  // reported as missing.
  return { ...profile, fileName, completeness, missing: missingIn(plainProfile(profile)) };
}
