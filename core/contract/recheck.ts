/** What could be done about the checks that a written résumé does not pass. */
export interface RecheckPlan {
  /**
   * `isMendable`: the writer mends it from what is known. `needsAnswer`: it takes an answer, to the `question` with this
   * key where that is among those below.
   */
  fixes: { title: string; what: string; isMendable: boolean; needsAnswer: boolean; question?: string | undefined }[];
  /** The key is the question's text, under which the page finds a saved answer again. */
  questions: { key: string; label: string; detail?: string }[];
}

/** One changed line. One that was added has no `old`, one that was taken out an empty `new`. */
export interface AppliedEdit {
  where: string;
  why: string;
  old?: string;
  new: string;
}

/** Something that still costs points, and whose turn it is. */
export interface OpenItem {
  title: string;
  why?: string;
  points: number;
  owner: "you" | "writer";
  /** What to ask the person. */
  question?: string;
  /** What will be done, or what the person can do. */
  action?: string;
}
