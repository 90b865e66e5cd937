/*
 * Sums up the feed for a statistics view. Most figures come from the running counts in job_groups,
 * which spares a walk over the single jobs; recency alone is counted on open_jobs, since groups
 * hold no dates.
 */
import type { JobCatalogueStats } from "../../core/contract/jobs";
import type { Database } from "./engine/database";

type Counted = Omit<JobCatalogueStats, "computedAt" | "refreshedAt">;

/**
 * Caps the list of locations only; locationTotal is counted without it.
 */
const MOST_LOCATIONS = 200;

/** The whole catalogue in numbers. Jobs without a country stand under "(none)". */
export async function countCatalogue(database: Database, postedAfter: Date): Promise<Counted> {
  const [totals] = await database.query<Pick<Counted, "total" | "last24" | "remote" | "locationTotal">>(
    `select coalesce(sum(open_jobs), 0)::int as total,
       coalesce(sum(open_jobs) filter (where remote), 0)::int as remote,
       (select count(*)::int from open_jobs where posted_at > $1) as last24,
       (select count(distinct location)::int from job_places) as "locationTotal"
     from job_groups`,
    [postedAfter],
  );
  // Column, name and limit go into the SQL as they are, so pass fixed text only. Equal counts are
  // ordered by name.
  const by = <Row>(column: string, name: string, limit = "") =>
    database.query<Row>(
      `select ${column} as ${name}, sum(open_jobs)::int as count
       from job_groups join job_places on job_places.id = place_id
       group by 1 order by 2 desc, 1 ${limit}`,
    );
  return {
    ...(totals ?? { total: 0, last24: 0, remote: 0, locationTotal: 0 }),
    bySource: await by("source", "source"),
    byCountry: await by("coalesce(nullif(country, ''), '(none)')", "country"),
    byLocation: await by("location", "location", `limit ${MOST_LOCATIONS}`),
  };
}
