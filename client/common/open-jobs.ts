import type { JobRecord, JobToTailor } from "../../core/contract/jobs";
import { base36Id } from "./random";

/** A job that lies over a screen: in its drawer, or in the tailoring dialog. */
export type OpenJob = { view: "drawer"; job: JobRecord } | { view: "tailoring"; job: JobToTailor };

/** By the id that entries of the history carry. The jobs stay here: the browser would keep them for the next person. */
const jobs = new Map<string, OpenJob>();

export function rememberOpenJob(job: OpenJob): string {
  const id = base36Id(8);
  jobs.set(id, job);
  return id;
}

/** For one that was closed by its own button: Back and Forward pass its entries by. */
export const forgetOpenJob = (id: string) => void jobs.delete(id);

export const openJobOf = (id: string): OpenJob | undefined => jobs.get(id);
