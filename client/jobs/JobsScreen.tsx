import { useEffect, useRef, useState } from "react";
import type { JobFilters, JobSort } from "../../core/contract/jobs";
import { SOURCES } from "../../core/jobs/sources";
import "../common/funnel";
import type { ScreenInputs } from "../common/screens";
import { useStore } from "../common/store";
import { published, usePublished } from "../common/surface";
import { oneOrMany } from "../common/texts";
import { CeSpin } from "../kit/career/widgets";
import { Icon } from "../kit/icons";
import "./evidence-search";
import { createJobFeed } from "./feed/job-feed";
import {
  EMPTY_FILTERS,
  filterChips,
  filterKey,
  initialFiltersFromUrl,
  initialSortFromUrl,
  writeFiltersToUrl,
} from "./filters/address";
import { FilterRail, LOCATION_MIN_CHARS } from "./filters/FilterRail";
import { FilterSheet } from "./filters/FilterSheet";
import "./jobs.css";
import { matchingOwnJobs, useOwnJobs } from "./own-jobs";
import { JobCard } from "./parts/JobCard";
import { useMedia } from "./parts/use-media";
import { JobsPromoRail } from "./promo/JobsPromoRail";
import { JobsAdminStats, type StatsPick } from "./stats/JobsAdminStats";
import { useIsAdmin } from "./stats/use-is-admin";
import { useDelayed } from "./use-delayed";

const TYPING_PAUSE_MS = 500;
const NEXT_PAGE_AHEAD_PX = 400;
const CARD_DELAY_MS = 40;
const CARDS_DELAYED = 6;

const SEGMENTS = [
  { id: "all", label: "All" },
  { id: "feed", label: "Zelmora Jobs" },
  { id: "own", label: "Own JD" },
] as const;

const SORTS = [
  { id: "recent", label: "Recent" },
  { id: "salary", label: "Top pay" },
] as const satisfies readonly { id: JobSort; label: string }[];

/** The filters in force, the texts being typed, and the feed that follows them. */
function useJobSearch() {
  const [feed] = useState(() => createJobFeed());
  const [filters, setFilters] = useState(initialFiltersFromUrl);
  const [sort, setSort] = useState(initialSortFromUrl);
  const [searchDraft, setSearchDraft] = useState(filters.q);
  const [locationDraft, setLocationDraft] = useState(filters.location);
  const [terms, setTerms] = useState<readonly string[]>([]);
  const key = filterKey(filters, sort);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another key is another search
  useEffect(() => {
    writeFiltersToUrl(filters, sort);
    feed.restart(filters, sort);
  }, [key]);

  const change = (part: Partial<JobFilters>) => setFilters((now) => ({ ...now, ...part }));
  const applyPlace = (draft: string) => {
    const place = draft.trim();
    // A place that was chosen from a list may be as short as "UK".
    if (place !== filters.location.trim()) change({ location: place.length < LOCATION_MIN_CHARS ? "" : place });
  };
  useDelayed(searchDraft, TYPING_PAUSE_MS, (draft) => draft.trim() !== filters.q.trim() && change({ q: draft.trim() }));
  useDelayed(locationDraft, TYPING_PAUSE_MS, applyPlace);

  return {
    feed,
    filters,
    setFilters,
    sort,
    setSort,
    searchDraft,
    locationDraft,
    terms,
    typeSearch(text: string) {
      setSearchDraft(text);
      setTerms([]);
    },
    typeLocation(text: string) {
      setLocationDraft(text);
      if (text.trim().length < LOCATION_MIN_CHARS) applyPlace(text);
    },
    setPlace(place: string) {
      setLocationDraft(place);
      change({ location: place });
    },
    searchNow(term: string, all: readonly string[]) {
      setTerms(all);
      setSearchDraft(term);
      change({ q: term });
    },
    remove(cleared: Partial<JobFilters>) {
      change(cleared);
      if (cleared.q === "") {
        setSearchDraft("");
        setTerms([]);
      }
      if (cleared.location === "") setLocationDraft("");
    },
    clear() {
      setSearchDraft("");
      setLocationDraft("");
      setTerms([]);
      setFilters(EMPTY_FILTERS);
    },
  };
}

type Search = ReturnType<typeof useJobSearch>;

/** The open jobs with everything that narrows them. */
export function JobsScreen(inputs: ScreenInputs["JobsScreen"]) {
  const { saved, onSave, onOpen, matchFor, hasResume, onGo } = inputs;
  const search = useJobSearch();
  const { feed, filters, setFilters, sort, setSort, terms } = search;
  const view = useStore(feed);
  const own = matchingOwnJobs(useOwnJobs(), filters.q);
  const [segment, setSegment] = useState<(typeof SEGMENTS)[number]["id"]>("all");
  const [sheetOpen, setSheetOpen] = useState(false);
  const admin = useIsAdmin();
  const desktop = useMedia("(min-width: 980px)");
  const wide = useMedia("(min-width: 1280px)");
  const EvidenceDiscoveryBanner = usePublished("EvidenceDiscoveryBanner");

  const chips = filterChips(filters, (id) => SOURCES[id]?.label ?? id);
  const jobs = segment === "own" ? own : segment === "feed" ? view.jobs : [...own, ...view.jobs];
  const count = view.total || view.jobs.length;

  const pick = ({ kind, value }: StatsPick) => {
    if (value === "(none)") return;
    if (kind === "location") search.setPlace(value);
    else setFilters((now) => ({ ...now, ...(kind === "source" ? { sources: [value] } : { country: value }) }));
  };
  const chooseTerm = (term: string) => {
    search.searchNow(term, terms);
    published("edTrack")?.("evidence_job_search_started", "job_matching", "existing");
  };
  const rail = (
    <FilterRail
      f={filters}
      setF={setFilters}
      counts={view.counts}
      locationDraft={search.locationDraft}
      setLocationDraft={search.typeLocation}
      showCounts={admin}
    />
  );

  return (
    <div className="jobs-page">
      <header className="jobs-head">
        <div>
          <p className="upper dim">Live feed, worldwide</p>
          <h1>Open roles</h1>
          {admin ? (
            <p className="dim">
              <span>Explore</span> <strong className="num">{count.toLocaleString()}</strong>{" "}
              <span>
                {oneOrMany(
                  count,
                  "open role across industries and countries.",
                  "open roles across industries and countries.",
                )}
              </span>
            </p>
          ) : (
            <p className="dim">Explore open roles across industries and countries.</p>
          )}
          <p className="dim jobs-samples">Sample jobs: the companies and postings are invented.</p>
        </div>
        <div className="jobs-tools">
          {!desktop && (
            <button type="button" className="btn" onClick={() => setSheetOpen(true)}>
              <Icon.filter />
              <span>{chips.length ? `Filters - ${chips.length}` : "Filters"}</span>
            </button>
          )}
          <fieldset className="seg" aria-label="Sort">
            {SORTS.map(({ id, label }) => (
              <button key={id} type="button" aria-pressed={sort === id} onClick={() => setSort(id)}>
                {label}
              </button>
            ))}
          </fieldset>
        </div>
      </header>
      {admin && <JobsAdminStats onPick={pick} credentials={view.credentials} />}
      <div className="jobs-bench">
        {desktop && (
          <aside className="card jobs-side" aria-label="Refine results">
            <header>
              <h2>
                <Icon.sliders width="16" /> <span>Refine results</span>
              </h2>
              {chips.length > 0 && (
                <button type="button" className="link" onClick={search.clear}>
                  Clear
                </button>
              )}
            </header>
            {rail}
          </aside>
        )}
        <section className="jobs-results" aria-label="Jobs">
          <SearchField search={search} />
          <fieldset className="seg" aria-label="Job source">
            {SEGMENTS.map(({ id, label }) => (
              <button key={id} type="button" aria-pressed={segment === id} onClick={() => setSegment(id)}>
                {label}
              </button>
            ))}
          </fieldset>
          {EvidenceDiscoveryBanner && <EvidenceDiscoveryBanner onGo={onGo} onEvidenceSearch={search.searchNow} />}
          {terms.length > 0 && <EvidenceTerms search={search} onChoose={chooseTerm} />}
          {chips.length > 0 && <Chips chips={chips} search={search} />}
          {!view.jobs.length && view.loading && (
            <p className="card jobs-state" role="status">
              <CeSpin /> <span>Loading live roles...</span>
            </p>
          )}
          {!view.jobs.length && view.error && (
            <div className="card jobs-state" role="alert">
              <strong>Could not load live roles</strong>
              <p className="dim">{view.error}</p>
              <button type="button" className="btn" onClick={() => feed.restart(filters, sort)}>
                Retry
              </button>
            </div>
          )}
          {view.loaded && !view.loading && !view.error && !jobs.length && (
            <div className="card jobs-state">
              <Icon.search width="26" />
              <strong>No roles match those filters</strong>
              <p className="dim">Try widening your search or clearing filters.</p>
              <button type="button" className="btn" onClick={search.clear}>
                Clear all filters
              </button>
            </div>
          )}
          {jobs.map((job, at) => (
            <div
              key={job.id}
              className="fadein"
              style={{ animationDelay: `${Math.min(at % 10, CARDS_DELAYED) * CARD_DELAY_MS}ms` }}
            >
              <JobCard
                job={job}
                onOpen={onOpen}
                saved={saved.includes(job.id)}
                onSave={onSave}
                match={hasResume ? matchFor(job.id) : undefined}
              />
            </div>
          ))}
          <ListEnd search={search} admin={admin} />
          {!wide && <JobsPromoRail onGo={onGo} inline />}
        </section>
        {wide && <JobsPromoRail onGo={onGo} />}
      </div>
      {sheetOpen && !desktop && (
        <FilterSheet onClose={() => setSheetOpen(false)}>
          {rail}
          <button type="button" className="btn btn-coral" onClick={() => setSheetOpen(false)}>
            {admin ? `Show ${count} ${oneOrMany(count, "role", "roles")}` : "Show roles"}
          </button>
        </FilterSheet>
      )}
    </div>
  );
}

function SearchField({ search: { searchDraft, typeSearch } }: { search: Search }) {
  return (
    <div className="jobs-search">
      <Icon.search width="18" />
      <input
        className="input"
        aria-label="Search jobs by title, company or skill"
        placeholder="Search title, company or skill"
        value={searchDraft}
        onChange={({ currentTarget }) => typeSearch(currentTarget.value)}
      />
      {searchDraft && (
        <button type="button" aria-label="Clear search" onClick={() => typeSearch("")}>
          <Icon.x width="16" />
        </button>
      )}
    </div>
  );
}

function EvidenceTerms({ search, onChoose }: { search: Search; onChoose: (term: string) => void }) {
  return (
    <section className="jobs-terms" aria-label="Search from confirmed Evidence">
      <strong>From confirmed Evidence</strong>
      {search.terms.map((term) => (
        <button
          key={term}
          type="button"
          className="chip"
          aria-pressed={search.searchDraft === term}
          translate="no"
          onClick={() => onChoose(term)}
        >
          {term}
        </button>
      ))}
      <button type="button" className="link" onClick={() => search.typeSearch("")}>
        Clear Evidence search
      </button>
    </section>
  );
}

function Chips({ chips, search }: { chips: ReturnType<typeof filterChips>; search: Search }) {
  return (
    <section className="jobs-chips" aria-label="Active filters">
      {chips.map(({ label, value, cleared }) => {
        const name = [label, value].filter(Boolean).join(" ");
        return (
          <button
            key={name}
            type="button"
            className="chip"
            aria-label={`Remove ${name} filter`}
            onClick={() => search.remove(cleared)}
          >
            {label && <span>{label}</span>}
            {value && <span translate="no">{value}</span>}
            <Icon.x />
          </button>
        );
      })}
      <button type="button" className="link" onClick={search.clear}>
        Clear all
      </button>
    </section>
  );
}

/** Brings the next page before the person reaches the end, and says when there is none. */
function ListEnd({ search: { feed }, admin }: { search: Search; admin: boolean }) {
  const { jobs, hasMore, loading, error, total } = useStore(feed);
  const marker = useRef<HTMLDivElement>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: watched anew after each page, so that a short page is followed by the next
  useEffect(() => {
    if (!marker.current || !hasMore) return;
    const watch = new IntersectionObserver(([entry]) => entry?.isIntersecting && feed.more(), {
      rootMargin: `${NEXT_PAGE_AHEAD_PX}px`,
    });
    watch.observe(marker.current);
    return () => watch.disconnect();
  }, [feed, hasMore, jobs.length]);

  const left = total - jobs.length;
  return (
    <>
      <div ref={marker} className="jobs-end" aria-hidden="true" />
      {jobs.length > 0 && hasMore && (
        <button type="button" className="btn jobs-more" disabled={loading} onClick={feed.more}>
          {loading ? (
            <>
              <CeSpin /> <span>Loading...</span>
            </>
          ) : (
            <>
              <span>Load more roles</span>
              {admin && left > 0 && <span className="dim">{`${left.toLocaleString()} left`}</span>}
            </>
          )}
        </button>
      )}
      {jobs.length > 0 && !hasMore && !error && (
        <p className="dim jobs-more">
          <span>End of live results</span>
          {admin && <span>{` - ${jobs.length} ${oneOrMany(jobs.length, "role", "roles")}`}</span>}
        </p>
      )}
    </>
  );
}
