import type { JobFeedPage, JobFilters, JobRecord, JobSort, SourceCredential } from "../../../core/contract/jobs";
import { createStore, type ReadableStore } from "../../common/store";
import { messageOf } from "../../common/texts";
import { fetchJobs } from "../data";

export const PAGE_SIZE = 10;

export interface JobFilterCounts {
  source: Record<string, number>;
  sen: Record<string, number>;
  country: Record<string, number>;
  locations: { location: string; count: number }[];
}

export interface FeedView {
  jobs: readonly JobRecord[];
  total: number;
  hasMore: boolean;
  /** Nothing is exactly what the search names, and these come closest. */
  other: JobFeedPage["other"];
  inReach: JobFeedPage["inReach"];
  loading: boolean;
  /** The first answer for the current filters is here, good or bad. */
  loaded: boolean;
  error: string;
  /** Real postings have come, under whatever filters. Until then nobody knows that the feed is more than samples. */
  live: boolean;
  counts: JobFilterCounts;
  credentials: readonly SourceCredential[];
}

const NO_COUNTS: JobFilterCounts = { source: {}, sen: {}, country: {}, locations: [] };
const EMPTY: FeedView = {
  jobs: [],
  total: 0,
  hasMore: true,
  other: undefined,
  inReach: undefined,
  loading: false,
  loaded: false,
  error: "",
  live: false,
  counts: NO_COUNTS,
  credentials: [],
};

export interface JobFeed extends ReadableStore<FeedView> {
  /** Starts again at the first page of other filters. */
  restart(filters: JobFilters, sort: JobSort, home?: string): void;
  /** Asks for the next page, unless one is on its way. */
  more(): void;
}

const countsOf = (page: JobFeedPage): JobFilterCounts => ({
  source: page.sourceCounts ?? {},
  sen: page.seniorityCounts ?? {},
  country: page.countryCounts ?? {},
  locations: page.locationCounts ?? [],
});

const isSampled = (jobs: readonly JobRecord[]) => jobs.some(({ sample }) => sample);

/** The open jobs, page after page. What was asked for under earlier filters is dropped when it arrives. */
export function createJobFeed(fetchPage: typeof fetchJobs = fetchJobs): JobFeed {
  const view = createStore(EMPTY);
  let generation = 0;
  let search: { filters: JobFilters; sort: JobSort; home: string } | undefined;
  let offset = 0;

  function restart(filters: JobFilters, sort: JobSort, home = ""): void {
    generation++;
    search = { filters, sort, home };
    offset = 0;
    view.update(({ live, counts, credentials }) => ({ ...EMPTY, live, counts, credentials }));
    void load();
  }

  async function load(): Promise<void> {
    if (!search) return;
    const own = generation;
    const { jobs: listed } = view.get();
    view.update((now) => ({ ...now, loading: true, error: "" }));
    try {
      const page = await fetchPage({ offset, limit: PAGE_SIZE, ...search });
      if (own !== generation) return;
      // The samples have left while they were read: no list shows them beside real jobs.
      if (isSampled(listed) && page.jobs.length && !isSampled(page.jobs)) {
        restart(search.filters, search.sort, search.home);
        return;
      }
      const known = new Set(listed.map(({ id }) => id));
      const added = page.jobs.filter(({ id }) => !known.has(id));
      const jobs = [...listed, ...added];
      // New jobs push the known ones down the feed. A page without anything new is passed over, or paging would stand still.
      offset = added.length ? jobs.length : offset + page.jobs.length;
      view.update((now) => ({
        ...now,
        jobs,
        total: page.total ?? 0,
        hasMore: page.hasMore ?? false,
        other: page.other,
        inReach: page.inReach,
        live: now.live || added.some(({ sample }) => !sample),
        counts: countsOf(page),
        credentials: page.credentials ?? now.credentials,
        loading: false,
        loaded: true,
      }));
      if (!added.length && page.hasMore && page.jobs.length) await load();
    } catch (failure) {
      if (own !== generation) return;
      const error = messageOf(failure, "Failed to load jobs");
      view.update((now) => ({ ...now, error, hasMore: false, loading: false, loaded: true }));
    }
  }

  return {
    get: view.get,
    subscribe: view.subscribe,
    restart,
    more() {
      const { loading, hasMore } = view.get();
      if (!loading && hasMore) void load();
    },
  };
}
