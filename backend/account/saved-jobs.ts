import { MEGABYTE } from "../../core/contract/fields";
import { Refusal } from "../http/refusal";
import type { Database } from "../store/engine/database";
import { bytesOfJobList, type JobList } from "../store/saved-jobs";

/** Some two thousand jobs. A list is read and sent whole, and everybody else waits meanwhile. */
const MOST_BYTES = 3 * MEGABYTE;

export const tooManyJobs = () => new Refusal(413, "You have saved as many jobs as an account can hold.");

export async function refuseTooManyJobs(database: Database, list: JobList, ownerKey: string): Promise<void> {
  if ((await bytesOfJobList(database, list, ownerKey)) >= MOST_BYTES) throw tooManyJobs();
}
