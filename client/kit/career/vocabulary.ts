/*
 * Holds the fixed wording, reading order and colours for career documents; nothing here runs
 * beyond building the constants. Lists of pairs carry an order as well as labels, while records
 * are for lookup by key. A check's status finds its colours in two steps, from status to tone and
 * from tone to a pair of colours.
 */
import type { DeliverableKind } from "../../../core/contract/deliverable";
import type { LanguageCode } from "../../common/window";

/**
 * The record is keyed by the whole `DeliverableKind` union, so a new kind does not compile until
 * it has a label here.
 */
export const CE_KIND_LABEL: Readonly<Record<DeliverableKind, string>> = {
  ats_resume: "ATS resume",
  recruiter_resume: "Recruiter resume",
  tailored_resume: "Tailored resume",
  case_study: "Case study",
  job_matches: "Job matches",
  interview_stories: "Interview cards",
  linkedin_pack: "LinkedIn update pack",
  work_model: "Work-model statement",
};

/** Kinds that leave as report PDFs instead of résumé layouts. */
export const CE_REPORT_KINDS: readonly DeliverableKind[] = [
  "linkedin_pack",
  "interview_stories",
  "case_study",
  "work_model",
  "job_matches",
];

/** The languages documents are written in, each in its own name. */
export const CE_LANGS: readonly (readonly [code: LanguageCode, name: string])[] = [
  ["en", "English"],
  ["de", "Deutsch"],
  ["th", "ไทย"],
];

/**
 * Derived from `CE_LANGS`, so a language is added in one place: ["de", "Deutsch"] becomes value
 * "de" with label "Deutsch".
 */
export const LANGUAGE_OPTIONS = CE_LANGS.map(([value, label]) => ({ value, label, isName: true }));

/**
 * The keys are open strings, so a lookup can find nothing. `CeQuality` then shows the key itself.
 */
export const CE_QUALITY_LABELS: Readonly<Record<string, string>> = {
  atsRecheck: "Checked again",
  factualIntegrity: "Factual integrity",
  atsParsingRisk: "ATS parsing risk",
  targetRoleRelevance: "Target-role relevance",
  humanReadability: "Human readability",
  naturalVoice: "Natural voice",
  linkedinConsistency: "LinkedIn consistency",
  languageQuality: "Language quality",
  internationalClarity: "International clarity",
  unresolvedDecisions: "Unresolved decisions",
  legal: "Legal boundary",
};

/** A case study's sections in reading order. */
export const CE_CASE_SECTIONS = [
  ["context", "Context"],
  ["roleAndOwnership", "Role and ownership"],
  ["constraints", "Constraints"],
  ["approach", "Approach"],
  ["technicalDetail", "Technical or professional detail"],
  ["result", "Result"],
  ["tradeoffsAndLessons", "Trade-offs and lessons"],
  ["evidenceNote", "Evidence note"],
] as const;

/** The short versions of a case study. */
export const CE_VERSIONS = [
  ["resumeBullet", "Resume bullet"],
  ["linkedinProject", "LinkedIn project"],
  ["portfolioCaseStudy", "Portfolio case study"],
  ["interviewAnswer", "Interview answer"],
  ["recruiterMessage", "Recruiter message"],
  ["technicalDeepDive", "Technical deep dive"],
] as const;

/**
 * A tone added here also needs its colours in `CE_TONES`, or that record does not compile.
 */
export type CeTone = "green" | "coral" | "red" | "amber" | "neutral";

/**
 * Each entry is used directly as an inline style, so its keys must stay CSS property names.
 * Background and text colour belong together and are changed as a pair.
 */
export const CE_TONES: Readonly<Record<CeTone, { background: string; color: string }>> = {
  green: { background: "var(--green-soft)", color: "#1f6e49" },
  coral: { background: "var(--coral-soft)", color: "var(--coral-ink)" },
  red: { background: "#fde8e8", color: "#b42318" },
  amber: { background: "#fdf3dc", color: "#8a5a00" },
  neutral: { background: "var(--bg-sink)", color: "var(--ink-2)" },
};

/**
 * "warn" leads to amber, and so to #8a5a00 on #fdf3dc. A status without an entry gives undefined,
 * which `CeBadge` shows as neutral.
 */
export const CE_STATUS_TONE: Readonly<Record<string, CeTone>> = { pass: "green", warn: "amber", fail: "red" };

/** The palette of every report PDF. */
export const CE_PDF = {
  ink: "#17283b",
  body: "#293746",
  muted: "#586879",
  rule: "#d9e1e8",
  accent: "#c63d2a",
  soft: "#f3f6f9",
} as const;
