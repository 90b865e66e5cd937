import type { Change, Deliverable, Quality } from "./deliverable";
import type { JobPicksRound } from "./jobs";
import type { LinkedInUpdatePack } from "./linkedin";
import type { CvRecord } from "./resume";
import type { WordedSentence } from "./tailoring";
import type { Diagnosis, PositioningBrief } from "./workspace";

/** Everything that was made for the evidence in work. The device turns it into files. */
export interface ApplicationPackage {
  evidenceId: string | null;
  /** `pages` are data addresses of JPEG pictures. */
  original: { sha256?: string; filename?: string; pages: string[]; text?: string };
  /** Of each kind and language the current one, and every case study. Tailored résumés stand in `tailored`. */
  documents: Deliverable[];
  tailored: TailoredCopy[];
  /** The first round first. */
  matchRounds: JobPicksRound[];
  manifest: object;
  linkedin: { audit?: LinkedInUpdatePack; pack?: LinkedInUpdatePack };
  analysis: PackageAnalysis;
}

export interface TailoredCopy {
  jobId: string;
  /** The run's `generatedCvId`. */
  id: string;
  company: string;
  jobTitle: string;
  createdAt: string;
  /** "ce_tailored_pdf" prints it in its design. */
  designed: boolean;
  /** By the person: it goes with the letter, and not the résumé as they brought it. */
  isEdited: boolean;
  cv: CvRecord;
  coverLetter?: string | { greeting: string; paragraphs: string[]; closing: string };
  /** What a language model worded in the résumé and in the letter, each with what it rests on. */
  worded?: WordedSentence[];
  changes: TailoredChanges;
}

interface TailoredChanges {
  /** Names the résumé that the copy was made from. */
  from: string;
  skillsBefore?: number;
  skillsAfter?: number;
  skillsTotal?: number;
  chanceBefore?: number;
  chanceAfter?: number;
  added: string[];
  madeChanges: string[];
  missing: string[];
}

export interface PackageAnalysis {
  diagnosis?: Pick<Diagnosis, "priorityIssues" | "contradictions" | "missingEvidence"> & {
    diagnosis: Diagnosis["executive"];
  };
  brief?: PositioningBrief;
  checks: { title: string; quality: Quality; changes: Change[] }[];
}
