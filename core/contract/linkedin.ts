import type { Contradiction, Severity } from "./findings";

/** `was` is the excerpt in the text that was read. */
export type LiField =
  string | { value: string; status: "extracted" | "normalized" | "missing" | "edited"; was: string };

type Fields<Key extends string> = Record<Key, LiField>;

export interface LinkedInProfile
  extends Fields<"name" | "headline" | "location" | "industry" | "url" | "email" | "phone" | "website" | "about">,
    Record<"skills" | "languages" | "courses" | "publications" | "awards" | "volunteering", LiField[]> {
  experience: Fields<"title" | "company" | "employmentType" | "dates" | "location" | "description">[];
  education: Fields<"school" | "degree" | "field" | "dates" | "description">[];
  projects: Fields<"title" | "dates" | "description">[];
  certifications: Fields<"name" | "authority" | "date">[];
  importCoverage?: { files: string[]; profileOnly: boolean };
  exportFields?: Record<string, string>[];
}

export interface ConfirmedLinkedInProfile extends LinkedInProfile {
  fileName: string;
  completeness: Record<"experience" | "education" | "skills" | "certifications" | "languages", number>;
  missing: string[];
}

export type EntryState = "new" | "changed" | "unchanged" | "removed" | "conflict";

export type EntryList = "experience" | "education" | "projects";

/** A profile that was read and waits for the person's word. */
export interface LinkedInDraft {
  id: string;
  profile: LinkedInProfile;
  fileName: string;
  missing: string[];
  text: string;
  duplicates: Partial<Record<EntryList, string[]>>;
  previous: Pick<LinkedInProfile, EntryList>;
  /** Against the confirmed profile; `first` when there is none. */
  diff: {
    first: boolean;
    counts: Record<EntryState, number>;
    fields: Record<"name" | "headline" | "location" | "industry" | "url", EntryState>;
    items: Record<EntryList, { key: string; state: EntryState; label: string }[]>;
  };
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
