// A LinkedIn profile on its way from the person's file into their evidence, and the advice written for it.
import type { Contradiction, Severity } from "./findings";

/** The longest profiles have half of this. */
export const LONGEST_PROFILE_TEXT = 100_000;
export const SHORTEST_PROFILE_TEXT = 80;
export const SHORTEST_AUDITED_TEXT = 40;
export const LONGEST_FIELD = 10_000;
/** In any one list; LinkedIn allows 100 skills. */
export const MOST_ENTRIES = 200;
export const LONGEST_EXCERPT = 200;

export const TOP_FIELDS = [
  "name",
  "headline",
  "location",
  "industry",
  "url",
  "email",
  "phone",
  "website",
  "about",
] as const;

export const ENTRY_FIELDS = {
  experience: ["title", "company", "employmentType", "dates", "location", "description"],
  education: ["school", "degree", "field", "dates", "description"],
  projects: ["title", "dates", "description"],
  certifications: ["name", "authority", "date"],
} as const;

export const VALUE_LISTS = ["skills", "languages", "courses", "publications", "awards", "volunteering"] as const;

export type TopField = (typeof TOP_FIELDS)[number];
export type EntryKind = keyof typeof ENTRY_FIELDS;
export type ValueList = (typeof VALUE_LISTS)[number];

export type EntryOf<Kind extends EntryKind, Field> = Record<(typeof ENTRY_FIELDS)[Kind][number], Field>;

export type ProfileOf<Field> = Record<TopField, Field> & { [Kind in EntryKind]: EntryOf<Kind, Field>[] } & Record<
    ValueList,
    Field[]
  >;

/** A profile as bare texts; what it does not say is "". */
export type PlainProfile = ProfileOf<string>;

export const FIELD_STATES = ["extracted", "normalized", "missing", "edited"] as const;

export interface LiField {
  value: string;
  status: (typeof FIELD_STATES)[number];
  /** Where in the text that was read the value came from; "" where that is not known. */
  was: string;
}

type Columns<Name extends string> = Partial<Record<Name, string>>;

/** LinkedIn's data export as the device reads it. */
export interface LinkedInExport
  extends Columns<Exclude<TopField, "url">>,
    Record<"skills" | "certifications" | "languages" | "volunteering", string[]> {
  experience: Columns<"title" | "company" | "dates" | "location" | "description">[];
  education: Columns<"school" | "degree" | "dates">[];
  projects: Columns<"title" | "dates" | "description">[];
  source: "export";
  readAt: string;
  /** The records of Profile.csv with all their columns. */
  exportFields: Record<string, string>[];
  /** `profileOnly`: the export brought no positions. */
  importCoverage: { files: string[]; profileOnly: boolean };
}

export type LinkedInProfile = ProfileOf<LiField> & Partial<Pick<LinkedInExport, "exportFields" | "importCoverage">>;

/** The sections whose absence is worth a word. */
export type ProfileSection = "headline" | "about" | "experience" | "education" | "skills";

/** The profile that the person confirmed. It belongs to them, not to one of their résumés. */
export type ConfirmedLinkedInProfile = LinkedInProfile & {
  fileName: string;
  completeness: Record<"experience" | "education" | "skills" | "certifications" | "languages", number>;
  missing: ProfileSection[];
};

export const ENTRY_LISTS = ["experience", "education", "projects"] as const;
export const COMPARED_FIELDS = ["name", "headline", "location", "industry", "url"] as const;
export type EntryList = (typeof ENTRY_LISTS)[number];

/** "conflict": the file says something else than what the person once typed there. */
export const ENTRY_STATES = ["new", "changed", "conflict", "removed", "unchanged"] as const;
export type EntryState = (typeof ENTRY_STATES)[number];

export interface LinkedInDiff {
  /** There is no confirmed profile to compare with. */
  first: boolean;
  counts: Record<EntryState, number>;
  fields: Record<(typeof COMPARED_FIELDS)[number], EntryState>;
  items: Record<EntryList, { key: string; state: EntryState; label: string }[]>;
}

/** A profile that was read and waits for the person. */
export interface LinkedInDraft {
  id: string;
  fileName: string;
  text: string;
  profile: LinkedInProfile;
  missing: ProfileSection[];
  diff: LinkedInDiff;
  /** The labels of entries that the file lists more than once. */
  duplicates: Record<EntryList, string[]>;
  /** The confirmed entries that this file no longer lists. */
  previous: Pick<LinkedInProfile, EntryList>;
}

export interface LinkedInUpdatePack {
  createdAt: string;
  currentStrengths: string[];
  criticalProblems: { severity: Severity; issue: string; fix: string }[];
  headlineOptions: string[];
  about: string;
  experienceUpdates: { role: string; employer: string; current: string; suggested: string }[];
  skills: { add: string[]; remove: string[]; reorder: string[] };
  projectsToAdd: { title: string; description: string }[];
  featured: string[];
  itemsRequiringConfirmation: string[];
  manualSteps: string[];
  contradictions: Contradiction[];
  linkedinGaps: string[];
  platformNote?: string;
}
