/** What somebody does with a reply. */
export type ReplyAct =
  | "refuses"
  /** Speaks as refusals do, but could mean something else. */
  | "seemsToRefuse"
  | "wishesLuck"
  /** The job itself. */
  | "offersJob"
  | "invites"
  | "asksForTime"
  | "asksForPapers"
  | "asks"
  | "forbids"
  | "praises"
  | "isAway"
  | "confirmsReceipt"
  | "isAutomatic"
  | "advertises"
  | "isReturned";

/** Ideas that stand in one sentence, in any order: to refuse is to negate, and to name what one does with applicants. */
export type Sign = readonly RegExp[];

/** How people of one language do it. All of it reads small letters, one sentence at a time. */
export interface ReplyPatterns {
  /** Thanks and memories: what they name has been, or is no more than polite. */
  courtesy: RegExp;
  /** What is told to everybody, or under a condition: "Successful candidates will be invited." */
  general: RegExp;
  /** Nothing is decided yet, or it hangs on something. */
  pending: RegExp;
  /** What stands in any receipt, and decides nothing. */
  routine: RegExp;
  /** Begins the signature. */
  signOff: RegExp;
  acts: Record<ReplyAct, readonly Sign[]>;
  /** A decision or a meeting may be meant, though no act is plain. */
  hints: RegExp;
}

/** A sentence without any of these ideas. */
export const noneOf = (...ideas: readonly RegExp[]) =>
  new RegExp(`^(?!.*(?:${ideas.map(({ source }) => source).join("|")}))`, "s");

/** The whole sentence in which an idea stands. */
export const around = ({ source }: RegExp) => new RegExp(`^.*(?:${source}).*$`, "s");
