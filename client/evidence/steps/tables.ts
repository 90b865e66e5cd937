/*
 * Holds the fixed wording and choices of the guided steps as constant tables: documents,
 * severities, voices, work models and icon names. The document table is also the source of types:
 * `PackageDoc` and `PackageKind` are derived from its entries, and `isPackageKind` searches the
 * same entries at run time, so the compile-time and run-time lists cannot drift apart. Other
 * tables are typed against the shared contract, so that a value unknown there fails to compile.
 */
import type { DeliverableKind } from "../../../core/contract/deliverable";
import type { Severity } from "../../../core/contract/findings";
import type { VOICES } from "../../../core/contract/workspace";
import { ENGLISH_NAMES } from "../../../core/text/language";
import type { CeTone } from "../../kit/career/vocabulary";

/** The documents of a package, in the order in which they are written. */
export const WZ_DOCS = [
  {
    kind: "ats_resume",
    title: "ATS resume",
    description: "Your improved resume in one clean column without a photo, so application systems read it correctly.",
    perLanguage: true,
  },
  {
    kind: "recruiter_resume",
    title: "Recruiter resume",
    description: "Your improved resume, with your photo, for sending to people directly.",
    withoutPhoto: "Your improved resume, for sending to people directly.",
    perLanguage: true,
  },
  {
    kind: "linkedin_pack",
    title: "LinkedIn updates",
    description: "New headline, About, Experience and Skills text to paste into LinkedIn yourself.",
    perLanguage: false,
  },
  {
    kind: "interview_stories",
    title: "Interview cards",
    description:
      "Answers to “What did you do, and what changed?”, written from your evidence, each one a card you can download.",
    perLanguage: false,
  },
  {
    kind: "case_study",
    title: "Case study",
    description: "Your strongest piece of work, with versions for portfolio, LinkedIn and interviews.",
    perLanguage: false,
  },
  {
    kind: "work_model",
    title: "Location and work-permit note",
    description: "A short factual note on where you're based and how you can work.",
    perLanguage: true,
  },
] as const satisfies readonly {
  /**
   * `satisfies` checks each entry against this shape without widening it, so the kinds stay
   * literals for the types below. A plain annotation would turn `PackageKind` into the whole of
   * `DeliverableKind`.
   */
  kind: DeliverableKind;
  title: string;
  description: string;
  /**
   * Only the recruiter resume has this text. A `PackageDoc` therefore has to be narrowed, for
   * example with `in`, before it can be read.
   */
  withoutPhoto?: string;
  perLanguage: boolean;
}[];

export type PackageDoc = (typeof WZ_DOCS)[number];
/**
 * A new entry in `WZ_DOCS` widens this union by itself.
 */
export type PackageKind = PackageDoc["kind"];

/**
 * Narrows loose text to a kind that a package can hold: "case_study" passes, while
 * "tailored_resume" does not, although it is a `DeliverableKind`.
 */
export const isPackageKind = (text: string): text is PackageKind => WZ_DOCS.some(({ kind }) => kind === text);

/**
 * Its own keys also decide which codes `isLanguage` in target.ts accepts, so a language added here
 * becomes valid in a target as well.
 */
export const WZ_LANG_NAME = ENGLISH_NAMES;

/** The résumés that are scored and checked again. */
export const WZ_RECHECK_KINDS: readonly DeliverableKind[] = ["ats_resume", "recruiter_resume"];

/** What the package page may show in its side panel. */
export const WZ_STAGE_KINDS: readonly DeliverableKind[] = [...WZ_RECHECK_KINDS, "tailored_resume"];

/**
 * The record needs an entry for each `Severity`; a new one in the contract does not compile until
 * it has a tone and a label here.
 */
export const WZ_SEV: Readonly<Record<Severity, { tone: CeTone; label: string }>> = {
  critical: { tone: "red", label: "Critical" },
  high: { tone: "coral", label: "High" },
  medium: { tone: "amber", label: "Medium" },
  low: { tone: "neutral", label: "Low" },
};

/** Those for documents in any language. */
export const WZ_VOICES = [
  { value: "concise and factual", label: "Concise and factual" },
  { value: "direct and technical", label: "Direct and technical" },
  { value: "calm and senior", label: "Calm and senior" },
  { value: "practical and hands-on", label: "Practical and hands-on" },
  { value: "warm and collaborative", label: "Warm and collaborative" },
] as const satisfies readonly { value: (typeof VOICES)[number]; label: string }[];

export const WZ_WORK = [
  { value: "remote", label: "Remote" },
  { value: "hybrid", label: "Hybrid" },
  { value: "onsite", label: "On-site" },
  { value: "", label: "Open to all" },
] as const;

/** The name of each kind's icon picture. */
export const WZ_KIND_ART: Readonly<Partial<Record<string, string>>> = {
  ats_resume: "ats",
  recruiter_resume: "recruiter",
  linkedin_pack: "linkedin",
  interview_stories: "cards",
  case_study: "casestudy",
  work_model: "workmodel",
  tailored_resume: "tailored",
  package: "package",
  job_matches: "matches",
  evidence: "evidence",
  rounds: "rounds",
  archive: "archive",
};
