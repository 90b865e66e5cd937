import type { CareerTarget, Workspace } from "../../../../core/contract/workspace";
import type { LanguageCode } from "../../../../core/text/language";
import { type PackageKind, WZ_DOCS } from "../tables";
import { type Languages, wzHasLinkedIn, wzHasLocation } from "../target";

/** The answer to the question about a work-model footnote. */
export interface Footnote {
  resumeWorkFootnote: "yes" | "no";
  resumeWorkFootnoteText: string;
}

/** What a package is to hold; the footnote only when it was asked about. */
export interface PackageChoice extends Partial<Footnote> {
  /** In the order of choosing. */
  sel: PackageKind[];
  langs: Languages;
  /** The id of the card that a case study is about, or "". */
  caseCard: string;
}

export const LONGEST_FOOTNOTE = 180;

/** What a kind of document needs and the workspace lacks; empty when it can be written. `home` is the résumé's. */
export function whyUnavailable(kind: PackageKind, ws: Workspace | undefined, home: string): string {
  if (kind === "linkedin_pack" && !wzHasLinkedIn(ws)) return "Add your LinkedIn profile on page 2 first.";
  if (kind === "work_model" && !wzHasLocation(ws?.target)) {
    return home
      ? "Add your work permit or how you want to work on page 1 first."
      : "Add where you live or your work permit on page 1 first.";
  }
  return "";
}

export function documentCount(sel: readonly PackageKind[], langs: readonly LanguageCode[]): number {
  const chosen = WZ_DOCS.filter(({ kind }) => sel.includes(kind));
  return chosen.reduce((sum, { perLanguage }) => sum + (perLanguage ? langs.length : 1), 0);
}

const START_SECONDS = 25;
const SECONDS_A_DOCUMENT = 14;

export const writingMinutes = (documents: number) =>
  Math.max(1, Math.round((START_SECONDS + SECONDS_A_DOCUMENT * documents) / 60));

const WITH_FOOTNOTE: readonly PackageKind[] = ["ats_resume", "recruiter_resume", "work_model"];

/** Only about what the person has told: the home that we took from the résumé stands in every résumé anyway. */
export function asksForFootnote(sel: readonly PackageKind[], target: CareerTarget | undefined, home: string): boolean {
  const told = target?.residence?.trim() === home.trim() ? { ...target, residence: "" } : target;
  return wzHasLocation(told) && sel.some((kind) => WITH_FOOTNOTE.includes(kind));
}
