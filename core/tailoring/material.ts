import type { AtsProfile } from "../contract/ats";
import type { ImprovementItem } from "../contract/tailoring";
import type { Facts } from "../evidence/facts";
import type { KeptAnswer } from "../evidence/topics";
import type { ScoredJob } from "../jobs/match/posting";
import type { LanguageCode } from "../text/language";
import type { Look } from "../writing/resume/resume";
import type { Written } from "../writing/written";

export type WrittenResume = Written<"ats_resume" | "recruiter_resume" | "tailored_resume">;

/** All that tailoring to one job starts from. */
export interface Material {
  job: ScoredJob;
  facts: Facts;
  /** The résumé as the person brought it. `profile` is its check's, by which the job lists score it too. */
  original: { text: string; profile: AtsProfile | null };
  /** Those that the person counts as theirs for every job. */
  ownSkills: string[];
  /** A résumé that the person has edited here. The copy starts from it, not from a new writing. */
  edited: WrittenResume | undefined;
  look: Look;
  /** The saved answers and choices for this job. */
  improvements: ImprovementItem[];
  /** All that the person has answered about this résumé, also with a "no". */
  answers: readonly KeptAnswer[];
  /** The language of plan and report. The copy keeps the language of the person's own sentences. */
  reader: LanguageCode;
  today: Date;
}
