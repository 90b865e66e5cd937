import type { JobMatch, JobPicksRound, JobRecord, MatchPart } from "./jobs";

/** What a PDF's pages do to text extraction; measured by the reader, judged by the checks. */
export interface AtsLayout {
  pages: number;
  /** Pages with fewer than 40 characters. */
  emptyPages: number;
  /** Pages with two columns or a sidebar. */
  columnPages: number;
  /** Lines of three or more separate runs, as table rows have. */
  tableLines: number;
  headerFooterLines: string[];
  privateGlyphs: number;
  iconFonts: number;
  chars: number;
}

export type AtsGroup = "readable" | "structure" | "content";
export type AtsGrade = "ready" | "good" | "needs_work" | "at_risk";
export type AtsVersion = "v1" | "v2";
export type AtsSectionKey =
  "summary" | "experience" | "education" | "skills" | "certifications" | "languages" | "projects";

export interface AtsCheckItem {
  id: string;
  group: AtsGroup;
  weight: number;
  label: string;
  status: "pass" | "warn" | "fail";
  detail: string;
  fix: string;
  /** The check that fails by the same fault; who mends one has mended both. */
  sameAs?: string;
}

export interface AtsParseField {
  id: string;
  label: string;
  status: "read" | "partial" | "missing";
  detail: string;
  fix: string;
}

export interface AtsParseMap {
  engine: "zm-ats-core/2";
  fields: AtsParseField[];
  readable: number;
  total: number;
  words: number;
  summary: string;
}

/** The outcome of one check. `version` and `parseMap` come with screening version 2. */
export interface AtsCheck {
  engine: "zm-ats-core/1" | "zm-ats-core/2";
  score: number;
  grade: AtsGrade;
  checks: AtsCheckItem[];
  /** False for plain text, whose layout nobody can judge. */
  layoutChecked: boolean;
  sections: AtsSectionKey[];
  contact: { email: string | null; phone: string | null; linkedin: boolean };
  stats: { words: number; pages: number; quantified: number; actionLines: number; dateRanges: number };
  preview: string;
  fileName: string | null;
  /** ISO 8601, UTC. */
  checkedAt: string;
  version?: "v2";
  parseMap?: AtsParseMap;
}

export type AtsSeniority = "Junior" | "Mid" | "Senior" | "Lead" | "Staff";

export interface AtsWorkEntry {
  title: string;
  company: string;
  /** As `atsFormatDate` prints it: "03/2021", "2018" or "Present"; empty when not given. */
  startDate: string;
  endDate: string;
  /** The lines written under the role. */
  details: string[];
}

interface AtsEducationEntry {
  degree: string;
  school: string;
  startDate: string;
  endDate: string;
}

/** What a résumé says about a person. A text it does not give is empty, a number null: nothing is guessed. */
export interface AtsProfile {
  name: string;
  email: string;
  phone: string;
  headline: string;
  summary: string;
  jobTitles: string[];
  skills: string[];
  industries: string[];
  location: string;
  locations: string[];
  /** "remote", "hybrid", "on-site" or several of them. */
  remotePreference: string;
  /** In work of any kind. */
  years: number | null;
  /** Only what the title of the newest job says. */
  seniority: AtsSeniority | "";
  workHistory: AtsWorkEntry[];
  education: AtsEducationEntry[];
  certifications: string[];
  /** English names of the languages. */
  languages: string[];
  completeness: number;
  file: { name: string };
  /** Of a PDF: its text as a person reads and edits it. The checked text has its columns mixed. */
  tidyText?: string;
}

export type AtsSource = "upload" | "original" | "text" | "ats_resume" | "recruiter_resume";

export interface AtsHistoryEntry {
  at: string;
  score: number;
  source: AtsSource;
  fileName: string | null;
}

/** A check as an account keeps it: with the text it was made from and the profile read from that text. */
export interface AtsKeptCheck extends AtsCheck {
  profile: AtsProfile | null;
  rawText: string;
  source: AtsSource;
  sourceLabel: string | null;
}

/** A job of the candidate pool; its `semantic` says how close it is to the profile. */
export type CandidateJob = JobRecord;

/** Jobs that were scored against a résumé. */
export type MatchRound = Pick<JobPicksRound, "picks">;

export interface AtsQuality {
  readinessScore: number;
  completenessScore: number | null;
  detectedRoleFocus: string | null;
  topSkills: string[];
  issues: { id: string; title: string; detail: string; fix: string; status: "fail" | "warn" }[];
  strengths: string[];
  weakSections: AtsSectionKey[];
  suggestions: string[];
}

interface MatchPaging {
  pageSize: number;
  nextIndex: number;
  hasMore: boolean;
  total: number | null;
  source: "candidate_pool" | "saved_rounds";
}

/** The device's record of the latest check and everything made from it. */
export interface AtsState {
  version: 4;
  /** Null in a state from before checks had findings. */
  check: AtsCheck | null;
  profile: AtsProfile;
  rawText: string;
  source: AtsSource;
  sourceLabel: string | null;
  fileName: string | null;
  sourceKey: string | null;
  runId: string;
  history: AtsHistoryEntry[];
  quality: AtsQuality;
  matchesById: Record<string, JobMatch>;
  jobsSnapshot: JobRecord[];
  matchCandidatePool: CandidateJob[];
  matchPaging: MatchPaging;
  matchError: string;
  weights: Record<MatchPart, number>;
  updatedAt: string;
  /** Present only when saving the check to the account failed. */
  trackingError?: string;
}

/** The check that is kept for a résumé, the scores it had before, and the jobs that were scored for it. */
export interface KeptCheck {
  check?: AtsKeptCheck;
  history: AtsHistoryEntry[];
  /** A later round holds newer scores. */
  matchRounds: MatchRound[];
}

/** The résumés of an account that can be checked: the uploaded one and those written from it. */
export interface AtsSources {
  original: {
    sha256: string | null;
    filename: string | null;
    /** The file itself is among the account's; of any other only the text is left. */
    isKept: boolean;
  } | null;
  documents: { id: string; kind: "ats_resume" | "recruiter_resume"; title: string }[];
}

/** A skill that the person counts as their own, and how it came to their list: "existing" was read from their résumé. */
export interface OwnSkill {
  skill_label: string;
  source: string;
}

export interface SavedResume {
  id: string;
  label: string;
  score: number | null;
  headline: string;
  role: string;
  checkedAt: string;
}

export interface ResumeShelf {
  resumes: SavedResume[];
  activeId: string | null;
  max: number;
}

/** A résumé of the shelf, recognised by the id in a PDF that was made from it. */
export interface KnownResume {
  uid: string;
  title: string;
  updates: number;
}
