import type { JobRecord } from "../../core/contract/jobs";

/** A job as it comes from a board. */
export interface NewJob extends Omit<JobRecord, "desc" | "posted" | "semantic" | "match" | "jobIntel" | "sourceType"> {
  description: string;
  postedAt: Date;
  freelance: boolean;
  /** The employer promises an answer within a week. */
  special: boolean;
}
