import type { TemplateSpec } from "./design";

/** One résumé: what every editor changes, every design draws and every backend request carries, always whole. */
export interface ResumeDoc {
  version?: number;
  /** "ats" prints one plain column without a photo; every other value, normally "recruiter", wears a design. */
  variant: string;
  language: string;
  identity: ResumeIdentity;
  theme?: ResumeTheme;
  header?: RunningText;
  footer?: RunningText;
  sections: ResumeSection[];
  /** The chosen design; null wears the one that follows from the theme. */
  template: TemplateSpec | null;
  /** The design read from the person's uploaded original. */
  templateOriginal?: TemplateSpec | null;
}

export interface ResumeIdentity {
  name: string;
  headline: string;
  /** A data address; null for none, "" where the person wants none. */
  photo?: string | null;
}

/** A header or footer on every page. Its texts may hold "{page}", "{pages}" and "{name}". */
export interface RunningText {
  show?: boolean;
  left: string;
  center: string;
  right: string;
  /** Footer only: the left text alone, across the whole page. */
  workModelNote?: boolean;
}

/** The older page look, kept beside the design: it decides the PDF written on the device. */
export interface ResumeTheme {
  layout?: "single" | "sidebar-left" | "sidebar-right";
  /** Fraction of the page width. */
  sidebarWidth?: number;
  sidebarBackground?: string;
  sidebarText?: string;
  pageBackground?: string;
  text?: string;
  muted?: string;
  accent?: string;
  headingFont?: "sans" | "serif";
  bodyFont?: "sans" | "serif";
  /** Points. */
  fontSize?: number;
  headingUppercase?: boolean;
  headingRule?: "underline" | "none";
  nameAlign?: "left" | "center";
  nameInSidebar?: boolean;
  photoPosition?: "none" | "sidebar" | "header";
  photoShape?: string;
  /** Millimetres. */
  pageMargin?: number;
  /** Millimetres. */
  sectionGap?: number;
  /** Factor of the type size. */
  lineHeight?: number;
}

interface SectionBase {
  id: string;
  /** A blank title prints no heading. */
  title: string;
  /** "contact", "summary", "experience", "skills", "languages", "interests", "education", … or "other". */
  role: string;
  column: "main" | "side";
  /** Only false hides. */
  visible?: boolean;
  breakBefore?: boolean;
  breakAfter?: boolean;
}

export interface EntryItem {
  title: string;
  org: string;
  location: string;
  dates: string;
  lines: string[];
  /** So many of the first lines stand without a bullet, as their owner set them. */
  unmarked?: number;
  /** What a page has in place of the head, in its owner's own words, for as long as the head stays `of` these. */
  written?: { title: string; below: string; dates: string; of: string };
}

export interface PairItem {
  label: string;
  value: string;
}

export interface LevelItem {
  label: string;
  /** 0 to 100; null prints no bar. */
  level: number | null;
  note: string;
}

interface LinesSection extends SectionBase {
  type: "text" | "list" | "contact";
  items: string[];
}

interface TagsSection extends SectionBase {
  type: "tags";
  items: (string | LevelItem)[];
}

interface EntriesSection extends SectionBase {
  type: "entries";
  items: EntryItem[];
}

interface PairsSection extends SectionBase {
  type: "pairs";
  items: PairItem[];
}

interface LevelsSection extends SectionBase {
  type: "levels";
  items: LevelItem[];
}

export interface TableSection extends SectionBase {
  type: "table";
  /** Always empty: a table's content is in its columns and rows. */
  items: string[];
  columns: string[];
  rows: string[][];
}

export type ResumeSection = LinesSection | TagsSection | EntriesSection | PairsSection | LevelsSection | TableSection;

export type SectionType = ResumeSection["type"];

/** The plain record of a tailored résumé, from which a PDF, a page and a text can be made without a design. */
export interface CvRecord {
  name?: string;
  headline?: string;
  /** One line of items separated by "|", "•" or "·". */
  contact?: string;
  profile?: string;
  highlights?: string[];
  skillGroups?: { group: string; items: string[] }[];
  /** Used only without skill groups. */
  coreSkills?: string[];
  experience?: { title: string; company: string; location: string; dates: string; bullets: string[] }[];
  projects?: { name: string; desc: string; technologies: string[]; bullets: string[] }[];
  tools?: string[];
  education?: { title: string; org: string; dates: string }[];
  certifications?: string[];
  languages?: string[];
  /** Section headings that replace the English ones. */
  labels?: Partial<Record<CvSectionKey, string>>;
}

export type CvSectionKey =
  "summary" | "highlights" | "competencies" | "experience" | "projects" | "tools" | "education" | "languages";
