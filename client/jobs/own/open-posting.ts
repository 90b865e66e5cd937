import type { JobRecord } from "../../../core/contract/jobs";
import { send } from "../../common/events";
import { createStore } from "../../common/store";

/** What the form for a posting of one's own is open for: a new one, or a saved one that is to be set right. */
export const openPosting = createStore<{ job: JobRecord | null } | null>(null);

/** Leads to the form from wherever somebody is. */
export function askForPosting(job: JobRecord | null = null): void {
  openPosting.set({ job });
  send("zm:ownjd-form");
}
