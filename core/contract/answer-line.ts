/**
 * What the line of an answer is: work that stands behind a yes, a licence or certificate that does, work done in a role
 * that was asked about, or something that goes on from a line, as a figure does.
 */
export type LinePurpose = "deed" | "paper" | "work" | "addition";

/** An answer that no document prints until the person has put it as one line. */
export interface WaitingAnswer {
  /** By it the answer is saved. */
  key: string;
  question: string;
  answer: string;
  purpose: LinePurpose;
  /** How the line could read. */
  draft: string;
  /** The entries that it may belong to, and "none of these". With a single one it is known. */
  places?: string[];
  /** The only one of them that the answer fits, as far as it tells. */
  likely?: string;
}
