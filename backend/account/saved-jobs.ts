import { MEGABYTE } from "../../core/contract/fields";
import { tooManyJobs } from "../jobs/kept-jobs";
import type { Database } from "../store/engine/database";
import { bytesOfJobList, type JobList } from "../store/saved-jobs";

/** Some two thousand jobs. A list is read and sent whole, and everybody else waits meanwhile. */
const MOST_BYTES = 3 * MEGABYTE;

export async function refuseTooManyJobs(database: Database, list: JobList, ownerKey: string): Promise<void> {
  if ((await bytesOfJobList(database, list, ownerKey)) >= MOST_BYTES) throw tooManyJobs();
}
