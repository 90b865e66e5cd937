import { z } from "zod";
import type { JobPicksRound, JobRecord } from "./jobs";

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

export interface AtsEducationEntry {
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
  years: number | null;
  seniority: AtsSeniority | "";
  workHistory: AtsWorkEntry[];
  education: AtsEducationEntry[];
  certifications: string[];
  /** English names of the languages. */
  languages: string[];
  completeness: number;
  file: { name: string };
}

/** A long academic résumé has 60,000 characters; what comes after this many tells nothing new. */
const MOST_CHARACTERS = 200_000;
const resumeText = z.string().transform((text) => text.slice(0, MOST_CHARACTERS));

/** Mode "parse_text" of the ATS function. */
export const parseTextRequestSchema = z.object({
  rawText: resumeText,
  /** The same text of a PDF, column by column. */
  inReadingOrder: resumeText.optional(),
  fileName: z.string().max(300).nullish(),
});
export interface ParseTextReply {
  profile: AtsProfile;
}

/** "ce_ocr": always a PDF; the digest is that of the file the person chose, or "" when it is not known. */
export const readFileRequestSchema = z.object({
  fileBase64: z.base64(),
  fileSha256: z.string().regex(/^(?:[\da-f]{64})?$/),
  filename: z.string().max(300).catch(""),
});
export interface ReadFileReply {
  text: string;
  /** Read from the same file before. */
  reused: boolean;
}

/** The ATS function's answer to a PDF without a text layer. */
export interface ReadUploadReply extends ParseTextReply {
  /** What was recognised on the pages. */
  rawText: string;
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

/** The parts of a job match score; their most points are `MATCH_WEIGHTS`. */
export type MatchPart =
  | "hardSkills"
  | "roleTitle"
  | "yearsSeniority"
  | "industryDomain"
  | "locationWorkMode"
  | "language"
  | "educationCerts"
  | "recency";

export interface JobMatch {
  score: number;
  label?: string;
  /** Matches of an earlier scorer carry none. */
  engine?: string;
  matchedSkills: string[];
  relatedSkills: string[];
  missingSkills: string[];
  experienceAlignment?: string;
  reasoning?: string;
  components?: Partial<Record<MatchPart, number>>;
  whyMatches?: string[];
  whyNotMatch?: string[];
  improvementTips?: string[];
  seniorityFit?: string;
  locationFit?: string;
}

/** A job of the candidate pool; its `semantic` says how close it is to the profile. */
export type CandidateJob = JobRecord;

/** The part of a saved round of job picks that the check's state takes over. */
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

export interface MatchPaging {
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

/** What the backend reads of a check; the rest is kept as it came. */
const readOfCheck = z.object({
  score: z.int().min(0).max(100),
  checkedAt: z.iso.datetime(),
  fileName: z.string().max(300).nullable(),
});
const record = z.record(z.string(), z.unknown());

/** "ce_ats_save": the short form of the quick check leaves out what has a default here. */
export const saveCheckRequestSchema = z.object({
  check: z.custom<AtsCheck>((value) => readOfCheck.safeParse(value).success),
  profile: z.custom<AtsProfile>((value) => record.safeParse(value).success).nullish(),
  rawText: resumeText,
  source: z.enum(["upload", "original", "text", "ats_resume", "recruiter_resume"]),
  sourceLabel: z.string().max(300).nullish(),
  sourceKey: z.string().max(300).nullish(),
  /** The id in a checked PDF that was made here: the résumé it was made from stays as it is. */
  uid: z.string().max(100).nullish(),
  /** The digest of the chosen file, by which it is found again among the account's files. */
  fileSha256: z.hash("sha256").nullish(),
});
export interface SaveCheckReply {
  /** Oldest first. */
  history: AtsHistoryEntry[];
  startedNewResume: boolean;
}

/** "ce_ats_get" and "ce_resume_open". */
export interface KeptCheckReply {
  check?: AtsKeptCheck;
  history: AtsHistoryEntry[];
}

export interface ScreeningVersionReply {
  version: AtsVersion;
  global: AtsVersion;
}
export const chooseVersionRequestSchema = z.object({
  version: z.enum(["v1", "v2"]),
  scope: z.enum(["mine", "global"]),
});

/** The résumés of an account that can be checked: the uploaded one and those written from it. */
export interface AtsSources {
  original: { sha256: string | null; filename: string | null } | null;
  documents: { id: string; kind: "ats_resume" | "recruiter_resume"; title: string }[];
}

/** A skill that the person counts as their own, and how it came to their list: "existing" was read from their résumé. */
export interface OwnSkill {
  skill_label: string;
  source: string;
}

/** The application id under which the skills that count for every job are kept. */
const allJobs = z.literal("upload");

export const saveSkillsRequestSchema = z.object({
  applicationId: allJobs,
  skills: z.array(z.object({ skill: z.string().trim().min(1).max(300), source: z.string().max(40) })).max(500),
});
export const contextRequestSchema = z.object({ applicationId: allJobs });
export interface ContextReply {
  skills: OwnSkill[];
}
export const suggestSkillsRequestSchema = z.object({
  text: z.string().trim().min(1).max(300),
  selected: z.array(z.string()).max(500).default([]),
});
export interface SuggestSkillsReply {
  suggestions: string[];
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

export const resumeIdSchema = z.object({ id: z.string().min(1).max(100) });
/** The id that a PDF made from a résumé carries: the résumé's own. */
export const resumeUidSchema = z.object({ uid: z.string().min(1).max(100) });

export interface ResumeInWorkReply {
  activeId: string | null;
}

export interface KnownResumeReply {
  known: boolean;
  resume?: { uid: string; title: string; updates: number };
}

/** "ce_get_workspace". */
export interface WorkspaceReply {
  workspace?: { source_text: string };
  evidence?: { id: string };
}

export const prepareResumeRequestSchema = z.object({
  cvText: resumeText.refine((text) => text.trim().length >= 40),
  fileName: z.string().max(300).default(""),
});
export interface PrepareResumeReply {
  /** The text is another résumé than the one that was in work. */
  startedNewResume: boolean;
  activeId: string;
}

export const startEvidenceRequestSchema = z.object({ intent: z.enum(["open", "new"]).default("open") });
export interface StartEvidenceReply {
  action: "created" | "opened";
  evidenceId: string;
}
