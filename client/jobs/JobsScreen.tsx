import { useMemo, useState } from "react";
import type { JobSort } from "../../core/contract/jobs";
import "../common/funnel";
import type { ScreenProps } from "../common/screens";
import { useStore } from "../common/store";
import { published, usePublished } from "../common/surface";
import { oneOrMany } from "../common/texts";
import { Icon } from "../kit/icons";
import "./evidence-search";
import { ActiveFilters, filterChips } from "./filters/ActiveFilters";
import { EvidenceTerms } from "./filters/EvidenceTerms";
import { FilterRail } from "./filters/FilterRail";
import { SearchField } from "./filters/SearchField";
import "./jobs.css";
import { FeedState } from "./list/FeedState";
import { JobList } from "./list/JobList";
import { ListEnd } from "./list/ListEnd";
import { matchingOwnJobs, useOwnJobs } from "./own-jobs";
import { Panel } from "./panel/Panel";
import { SampleNote } from "./parts/SampleNote";
import { useMedia } from "./parts/use-media";
import { JobsPromoRail } from "./promo/JobsPromoRail";
import { JobsAdminStats, type StatsPick } from "./stats/JobsAdminStats";
import { useIsAdmin } from "./stats/use-is-admin";
import { useJobSearch } from "./use-job-search";

const ORIGINS = [
  { id: "all", label: "All" },
  { id: "feed", label: "Zelmora Jobs" },
  { id: "own", label: "Own JD" },
] as const;

const SORTS = [
  { id: "recent", label: "Recent" },
  { id: "salary", label: "Top pay" },
] as const satisfies readonly { id: JobSort; label: string }[];

/** The open jobs with everything that narrows them. */
export function JobsScreen({ saved, onSave, onOpen, matchFor, hasResume, onGo }: ScreenProps["JobsScreen"]) {
  const search = useJobSearch();
  const { feed, filters, setFilters, sort, terms } = search;
  const view = useStore(feed);
  const ownJobs = useOwnJobs();
  const [origin, setOrigin] = useState<(typeof ORIGINS)[number]["id"]>("all");
  const [sheetOpen, setSheetOpen] = useState(false);
  const admin = useIsAdmin();
  const desktop = useMedia("(min-width: 980px)");
  const wide = useMedia("(min-width: 1280px)");
  const EvidenceDiscoveryBanner = usePublished("EvidenceDiscoveryBanner");

  const jobs = useMemo(() => {
    const own = origin === "feed" ? [] : matchingOwnJobs(ownJobs, filters.q);
    return origin === "own" ? own : [...own, ...view.jobs];
  }, [origin, ownJobs, filters.q, view.jobs]);
  // Until jobs have come nobody knows whether they are samples.
  const isLive = view.jobs.some(({ sample }) => !sample);
  const chips = filterChips(filters);
  const count = view.total || view.jobs.length;

  const pick = ({ kind, value }: StatsPick) => {
    if (value === "(none)") return;
    if (kind === "location") search.choosePlace(value);
    else setFilters((now) => ({ ...now, ...(kind === "source" ? { sources: [value] } : { country: value }) }));
  };
  const chooseTerm = (term: string) => {
    search.searchFromEvidence(term, terms);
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
          <p className="upper dim">{isLive ? "Live feed, worldwide" : "Worldwide"}</p>
          <h1>Open roles</h1>
          {admin ? (
            <CountedLine count={count} />
          ) : (
            <p className="dim">Explore open roles across industries and countries.</p>
          )}
        </div>
        {!desktop && (
          <button type="button" className="btn" onClick={() => setSheetOpen(true)}>
            <Icon.filter />
            <span>{chips.length ? `Filters - ${chips.length}` : "Filters"}</span>
          </button>
        )}
        <Segment name="Sort" options={SORTS} chosen={sort} onChoose={search.setSort} />
      </header>
      {admin && <JobsAdminStats onPick={pick} credentials={view.credentials} />}
      <div className="jobs-bench">
        {desktop && (
          <aside className="card jobs-side" aria-label="Refine results">
            <header>
              <h2>
                <Icon.sliders /> <span>Refine results</span>
              </h2>
              {chips.length > 0 && (
                <button type="button" className="link" onClick={() => search.clear()}>
                  Clear
                </button>
              )}
            </header>
            {rail}
          </aside>
        )}
        <section className="jobs-results" aria-label="Jobs">
          <div className="jobs-bar">
            <SearchField text={search.searchDraft} onType={search.typeSearch} />
            <Segment name="Job source" options={ORIGINS} chosen={origin} onChoose={setOrigin} />
          </div>
          {EvidenceDiscoveryBanner && (
            <EvidenceDiscoveryBanner onGo={onGo} onEvidenceSearch={search.searchFromEvidence} />
          )}
          <EvidenceTerms
            terms={terms}
            current={search.searchDraft}
            onChoose={chooseTerm}
            onClear={() => search.typeSearch("")}
          />
          <ActiveFilters chips={chips} onClear={search.clear} />
          <SampleNote jobs={jobs} />
          <FeedState
            feed={view}
            empty={!jobs.length}
            onRetry={() => feed.restart(filters, sort)}
            onClear={() => search.clear()}
          />
          <JobList
            jobs={jobs}
            saved={saved}
            onSave={onSave}
            onOpen={onOpen}
            matchFor={hasResume ? matchFor : undefined}
          />
          {/* The end of the feed says nothing about a person's own jobs, and would load it page after page behind them. */}
          {origin !== "own" && <ListEnd feed={feed} showCounts={admin} />}
          {!wide && <JobsPromoRail onGo={onGo} inline />}
        </section>
        {wide && <JobsPromoRail onGo={onGo} />}
      </div>
      {sheetOpen && !desktop && (
        <Panel
          edge="bottom"
          title="Filters"
          closeLabel="Close filters"
          onClose={() => setSheetOpen(false)}
          foot={
            <button type="button" className="btn btn-coral" onClick={() => setSheetOpen(false)}>
              {admin ? `Show ${count.toLocaleString()} ${oneOrMany(count, "role", "roles")}` : "Show roles"}
            </button>
          }
        >
          {rail}
        </Panel>
      )}
    </div>
  );
}

function CountedLine({ count }: { count: number }) {
  return (
    <p className="dim">
      <span>Explore</span> <strong className="num">{count.toLocaleString()}</strong>{" "}
      <span>
        {oneOrMany(count, "open role across industries and countries.", "open roles across industries and countries.")}
      </span>
    </p>
  );
}

interface SegmentProps<Id extends string> {
  name: string;
  options: readonly { id: Id; label: string }[];
  chosen: Id;
  onChoose: (id: Id) => void;
}

function Segment<Id extends string>({ name, options, chosen, onChoose }: SegmentProps<Id>) {
  return (
    <fieldset className="seg" aria-label={name}>
      {options.map(({ id, label }) => (
        <button key={id} type="button" aria-pressed={chosen === id} onClick={() => onChoose(id)}>
          {label}
        </button>
      ))}
    </fieldset>
  );
}
