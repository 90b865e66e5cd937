/**
 * What an answer is in the résumé: a line of work under a job that the person chooses, lines under the job that was asked
 * about, a licence or certificate, a language, or what a line still lacks, as a figure.
 */
export type LinePurpose = "deed" | "work" | "paper" | "language" | "addition";

/** Where a line may stand: a job, a school or another entry. */
export interface LinePlace {
  name: string;
  title: string;
  organisation: string;
  /** Its town. */
  town?: string;
  isJob: boolean;
  /** From which year to which it lasted, 9999 for one that still does; nothing where the résumé does not say. */
  years?: [from: number, to: number];
  /** What stands under it already. */
  lines?: string[];
}

/** Told in talk, or in an earlier version: no document prints it until its owner has written it as a line. */
export interface WaitingAnswer {
  /** By it the answer is saved. */
  key: string;
  question: string;
  answer: string;
  purpose: LinePurpose;
}
