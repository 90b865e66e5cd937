import type { JobCatalogueStats } from "../../core/contract/jobs";
import { DAY_MS } from "../../core/day";
import type { Services } from "../services";
import type { Database } from "../store/engine/database";
import { countCatalogue } from "../store/job-statistics";

const COUNTED_AFRESH_MS = 21_600_000;
/** Somebody who presses Refresh again and again gets the figures that stand. */
const SHORTEST_BETWEEN_MS = 300_000;

const counted = new WeakMap<Database, JobCatalogueStats>();

/** The catalogue's figures, counted every six hours or when an administrator asks for it. */
export async function catalogueStatistics({ database, now }: Services, refresh: boolean): Promise<JobCatalogueStats> {
  const standing = counted.get(database);
  const age = standing ? now().getTime() - Date.parse(standing.computedAt) : Number.POSITIVE_INFINITY;
  if (standing && age < (refresh ? SHORTEST_BETWEEN_MS : COUNTED_AFRESH_MS)) return standing;
  const figures = {
    ...(await countCatalogue(database, new Date(now().getTime() - DAY_MS))),
    computedAt: now().toISOString(),
  };
  counted.set(database, figures);
  return figures;
}
