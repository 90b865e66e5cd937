import type { JobRecord } from "../../core/contract/jobs";

/** How far the background tailoring of one job is. */
export interface TailorJobState {
  phase: "working" | "done" | "error";
  error?: string;
}

export interface TailorNow {
  state?: TailorJobState;
  run: () => Promise<unknown>;
}

declare module "../common/surface" {
  interface Surface {
    /** Follows and starts the tailoring of one job; published by the documents area. */
    useTailorNow: (job: JobRecord) => TailorNow;
  }
}
