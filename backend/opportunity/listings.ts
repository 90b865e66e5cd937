/*
 * Finds an employer's other openings in the job feed, by a word search that is then narrowed to
 * equal names.
 */
import { searchWords } from "../../core/jobs/search-words";
import type { Database } from "../store/engine/database";
import { ANYWHERE, feedJobs, type StoredJob } from "../store/job-feed";

const MOST_LISTINGS = 20;

const sameWords = (one: string, other: string) => searchWords(one).join(" ") === searchWords(other).join(" ");

/** What else an employer has open; with a title, only openings of that name. */
export async function otherListings(
  database: Database,
  { id, company, title = "" }: { id: string; company: string; title?: string },
  now: Date,
): Promise<StoredJob[]> {
  const words = searchWords(`${company} ${title}`);
  // Without this, a company name that yields no search words would leave the title alone to search
  // by.
  if (!searchWords(company).length) return [];
  const page = { sort: "recent", offset: 0, limit: MOST_LISTINGS, seenAt: now } as const;
  const found = await feedJobs(database, { ...ANYWHERE, words }, page);
  // Filtering comes after the limit of 20, so fewer may remain.
  return found.filter(
    (job) => job.id !== id && sameWords(job.company, company) && (!title || sameWords(job.title, title)),
  );
}
