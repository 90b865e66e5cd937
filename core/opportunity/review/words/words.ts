import type { Place } from "../../../jobs/match/findings";
import type { Posting } from "../../../jobs/match/posting";

export type CheckName =
  "work" | "licence" | "education" | "experience" | "level" | "language" | "place" | "permit" | "workMode";

type Asked = Exclude<Posting["education"], "none">;

/** How a fit review speaks, in one language. Quotes and lists come ready to be set in. */
export interface ReviewWords {
  fields: Record<CheckName, string>;
  /** `years` is 0 where the dates are missing. */
  workDone(years: number): string;
  workLongAgo(yearsAgo: number): string;
  /** The same title, but another field of knowledge. */
  otherSubject: string;
  workUnclear: string;
  workNever: string;
  licence(isMet: boolean): string;
  /** `mayCount`: years of the same work may stand in for the paper. */
  education(asked: Asked, isMet: boolean, mayCount: boolean): string;
  masterAsked: string;
  years(asked: number, had: number): string;
  noDates: string;
  level(isAbove: boolean): string;
  /** `isWritten`: the posting is written in it. */
  language(name: string, isWritten: boolean, isMet: boolean): string;
  place: Record<Place, string>;
  permit: Record<"met" | "refused" | "open", string>;
  workMode(isRemote: boolean): string;

  priority: Record<"required" | "welcome" | "skill", string>;
  shown(terms: string): string;
  partlyShown(terms: string, missing: string): string;
  claimed(terms: string): string;
  /** The person's work usually comes with it. */
  expected(terms: string): string;
  missing(terms: string): string;
  open: string;
  similar: string;
  /** Stands below a quote that is of no role. */
  elsewhere: string;

  confirm(terms: string): string;
  leftOut: string;
  noRequirements: string;
  closed: string;
  notReached: string;
}
