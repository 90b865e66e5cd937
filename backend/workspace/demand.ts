import type { CareerTarget } from "../../core/contract/workspace";
import { newestFirst } from "../../core/evidence/career";
import { type Demand, demandOf, firstRole } from "../../core/evidence/demand";
import { searchWords } from "../../core/jobs/search-words";
import type { Reading } from "../../core/reading/reading";
import type { Services } from "../services";
import { postingsCloseTo } from "../store/job-feed";

const POSTINGS_READ = 60;
const LONGEST_ROLE = 120;

/** What the feed's postings ask of the target role, or of the person's latest one while they have named none. */
export async function demandFor({ database, now }: Services, target: CareerTarget, reading: Reading): Promise<Demand> {
  const [latest = ""] = newestFirst(reading.roles)[0]?.title.split(" (") ?? [];
  const role = (firstRole(target.roles) || latest).slice(0, LONGEST_ROLE);
  const words = searchWords(role);
  return demandOf(role, words.length ? await postingsCloseTo(database, words, POSTINGS_READ, now()) : []);
}
