import type { JobRecord, JobToTailor } from "../../core/contract/jobs";
import type { TailoringRun } from "../../core/contract/tailoring";
import { createStore } from "../common/store";

/** How far the background tailoring of one job is. */
export interface TailorJobState {
  phase: "working" | "done" | "error";
  job: JobToTailor;
  /** Of the last run that succeeded. */
  result?: TailoringRun;
  /** Empty unless the last run failed. */
  error: string;
  /** The last change, in milliseconds since the epoch. */
  at: number;
}

export interface TailorNow {
  state?: TailorJobState;
  run: () => Promise<unknown>;
}

/** The job whose drawer begins with the tailoring: one press has added it for that. */
export const toTailorOnSight = createStore<string | null>(null);

declare module "../common/surface" {
  interface Surface {
    /**
     * Follows and starts the tailoring of one job; published by the tailoring area. Who `looksBack` also finds a copy that
     * was made before this page was opened.
     */
    useTailorNow: (job: JobRecord, looksBack?: boolean) => TailorNow;
  }
}
