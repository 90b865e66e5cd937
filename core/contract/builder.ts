import { singleSpaced } from "../text/spacing";
import type { AtsParseField } from "./ats";
import type { EntryItem, PairItem, ResumeSection } from "./resume";

export const BUILT_KINDS = ["recruiter_resume", "ats_resume"] as const;

export type BuiltKind = (typeof BUILT_KINDS)[number];

/** The one-click builder and the generator. */
export const BUILDER_ROUTES = ["oneclick", "generator"] as const;

export type BuilderRoute = (typeof BUILDER_ROUTES)[number];

/** Characters of a text worth building from, every run of white space counted as one. */
const SHORTEST_BUILD_TEXT = 180;

export const isEnoughToBuild = (text: string) => singleSpaced(text).length >= SHORTEST_BUILD_TEXT;

/** While it runs, no further résumé is built. */
export interface Cooldown {
  nextAt: string;
}

export interface BuiltResume {
  id: string;
  title: string;
  createdAt: string;
}

export interface ContactItem extends PairItem {
  sourceLine: string;
}

export interface MappedRole extends EntryItem {
  sourceLines?: string[];
}

/** A résumé's text as the device maps it, quickly enough to follow typing. The previews are drawn from it. */
export interface ResumeData {
  version: 1;
  sourceText: string;
  identity: { name: string; headline: string };
  contact: ContactItem[];
  headline: string;
  summary: string[];
  workHistory: MappedRole[];
  education: string[];
  certifications: string[];
  languages: string[];
  projects: string[];
  skills: string[];
  achievements: string[];
  links: ContactItem[];
  sections: ResumeSection[];
  precheck: { words: number; fields: AtsParseField[]; recognizedSections: string[] };
}
