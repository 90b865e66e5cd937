/*
 * Draws the job board: the feed with the person's own postings before it, either of them alone, or
 * the saved jobs. The search hook holds the filters, sort, drafts and origin, and hands over the
 * feed as a store that this screen follows. An open posting lives in a store of its own and takes
 * over the whole page while it is set. What the person picks goes back to the hook, and the next
 * render derives the list, chips and count anew from the result.
 */
import { useMemo, useState } from "react";
import type { JobSort } from "../../core/contract/jobs";
import { edTrack } from "../access/ce-api";
import { localNumber } from "../common/lang";
import type { ScreenProps } from "../common/screens";
import { useStore } from "../common/store";
import { usePublished } from "../common/surface";
import { oneOrMany } from "../common/texts";
import { Button } from "../kit/buttons/Button";
import { Segmented } from "../kit/fields/Segmented";
import { Icon } from "../kit/icons";
import { Notice } from "../kit/notice/Notice";
import { Row, Stack } from "../kit/page/layout";
import { Page, PageHeader } from "../kit/page/Page";
import "./evidence-search";
import { ActiveFilters, filterChips } from "./filters/ActiveFilters";
import { ORIGINS, type Origin } from "./filters/address";
import { EvidenceTerms } from "./filters/EvidenceTerms";
import { FilterRail } from "./filters/FilterRail";
import { SearchField } from "./filters/SearchField";
import "./jobs.css";
import { SidePanel } from "../kit/side-panel/SidePanel";
import { FeedState } from "./list/FeedState";
import { JobList } from "./list/JobList";
import { ListEnd } from "./list/ListEnd";
import { SavedJobs } from "./list/SavedJobs";
import { openPosting } from "./own/open-posting";
import { jobsThatName, useOwnJobs } from "./own/own-jobs";
import { PostingForm } from "./own/PostingForm";
import { SampleNote } from "./parts/SampleNote";
import { useMedia } from "./parts/use-media";
import { JobsPromoRail } from "./promo/JobsPromoRail";
import { JobsAdminStats, type StatsPick } from "./stats/JobsAdminStats";
import { useIsAdmin } from "./stats/use-is-admin";
import { useJobSearch } from "./use-job-search";

/**
 * The literal types are kept for the control, while each value is still checked against the sorts
 * that the feed knows.
 */
const SORTS = [
  { value: "recent", label: "Recent" },
  { value: "salary", label: "Top pay" },
] as const satisfies readonly { value: JobSort; label: string }[];

/** The open jobs with everything that narrows them. */
export function JobsScreen({ saved, onSave, onOpen, matchFor, hasResume, home, onGo }: ScreenProps["JobsScreen"]) {
  const search = useJobSearch(home);
  const { feed, filters, setFilters, sort, terms } = search;
  const view = useStore(feed);
  const ownJobs = useOwnJobs();
  const posting = useStore(openPosting);
  // An open posting counts as the person's own whatever the search holds, so the switch above the
  // form shows the right choice without the search being changed.
  const origin = posting ? "own" : search.origin;
  const [sheetOpen, setSheetOpen] = useState(false);
  const admin = useIsAdmin();
  // From 980 pixels the filters stand in a side column instead of a sheet, and from 1280 the
  // promotion gets a column too. A window of 1100 has the filters at the side and the promotion
  // inline.
  const desktop = useMedia("(min-width: 980px)");
  const wide = useMedia("(min-width: 1280px)");
  // Comes from the shared surface and may be absent; the banner is drawn only when it is there.
  const EvidenceDiscoveryBanner = usePublished("EvidenceDiscoveryBanner");

  // The feed alone takes no own jobs, and the own view drops the feed's. Otherwise the own ones
  // come first: 2 of them and 10 from the feed make a list of 12.
  const jobs = useMemo(() => {
    const own = origin === "feed" ? [] : jobsThatName(ownJobs, filters.q);
    return origin === "own" ? own : [...own, ...view.jobs];
  }, [origin, ownJobs, filters.q, view.jobs]);
  const chips = filterChips(filters);
  // Without a total, the jobs loaded so far are counted. Own postings are in neither number.
  const count = view.total || view.jobs.length;

  const pick = ({ kind, value }: StatsPick) => {
    // This row stands for a missing value, so there is nothing to filter by.
    if (value === "(none)") return;
    // The picked filter works on the feed, which the own and saved views do not show.
    search.setOrigin("all");
    // A place goes through the search, which also holds the draft in the location field. A picked
    // source replaces all chosen sources, and the remaining filters stay as they are.
    if (kind === "location") search.choosePlace(value);
    else setFilters((now) => ({ ...now, ...(kind === "source" ? { sources: [value] } : { country: value }) }));
  };
  const chooseTerm = (term: string) => {
    search.searchFromEvidence(term, terms);
    // The event carries fixed labels; the chosen term is not among them.
    edTrack("evidence_job_search_started", "job_matching", "existing");
  };
  // What is in the form is kept for the next time.
  const chooseOrigin = (next: Origin) => {
    // Has to be emptied: an open posting forces the origin to "own" and would keep the form on the
    // page whatever was chosen.
    openPosting.set(null);
    search.setOrigin(next);
  };
  // Serves both the side column and the sheet. One needs a wide window and the other a narrow one,
  // so it is not on the page twice, and the location draft survives a change between them because
  // the search holds it.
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

  // Shared by the feed's list and the saved one. Without a résumé there is nothing to match, so
  // the match function is left out.
  const marks = { saved, onSave, onOpen, matchFor: hasResume ? matchFor : undefined };
  // Saved jobs stand in the order in which they were saved, and only the typed words narrow them.
  const narrows = origin !== "saved";
  // The notices speak of the feed, so they are silent for own jobs. With no own postings at all
  // the form is shown, and the empty state is held back. A search counts as words only when the
  // chips are those of the words and the place: a further filter makes three chips with a place,
  // and it no longer does. Jobs in reach are counted within the feed, so the own ones before it
  // are added: 12 shown, 10 of them from the feed and 4 in reach, give 6.
  const found = (
    <>
      <ActiveFilters chips={chips} onClear={search.clear} />
      <SampleNote jobs={jobs} />
      {view.other === "place" && origin !== "own" && (
        <Notice kind="info">There is no such job at that place right now. These are elsewhere.</Notice>
      )}
      {view.other === "work" && origin !== "own" && (
        <Notice kind="info">No posting here names everything that you searched for.</Notice>
      )}
      {view.other === "farther" && origin !== "own" && (
        <Notice kind="info">
          The first jobs here do not name everything that you searched for. Some farther away do.
        </Notice>
      )}
      {view.other && origin !== "own" && <h2>Similar jobs</h2>}
      <FeedState
        feed={view}
        empty={!jobs.length && !(origin === "own" && !ownJobs.length)}
        onlySearched={origin !== "own" && filters.q.trim() !== "" && chips.length === (filters.location ? 2 : 1)}
        onRetry={search.startAgain}
        onClear={() => search.clear()}
      />
      <JobList
        {...marks}
        jobs={jobs}
        inReach={view.inReach === undefined ? undefined : jobs.length - view.jobs.length + view.inReach}
      />
      {/* The end of the feed says nothing about a person's own jobs, and would load it page after page behind them. */}
      {origin !== "own" && <ListEnd feed={feed} showCounts={admin} />}
    </>
  );

  // Whoever came with a posting at hand has found their job: the search would only be in the way.
  if (posting) {
    // Returns only after all hooks have run, since their order must be the same in every render.
    // The key gives each saved posting a fresh form, so that what was typed for one does not turn
    // up in another. Closing empties the store and leads to the list of own jobs.
    return (
      <Page width="text">
        <PageHeader
          title="Open roles"
          actions={<Segmented label="Job source" options={ORIGINS} value={origin} onChange={chooseOrigin} />}
        />
        <PostingForm
          key={posting.job?.id}
          job={posting.job}
          hasResume={hasResume}
          isWanted
          onClose={() => chooseOrigin("own")}
        />
      </Page>
    );
  }

  // Saved jobs get neither sort nor filter controls. Exact counts, in the lead and on the sheet's
  // button, are for admins; others read the same without a number. The sheet hides once the window
  // is wide enough for the side column, but its state stays open, so it comes back when the window
  // narrows again.
  return (
    <Page>
      <PageHeader
        title="Open roles"
        badge={<span className="pill">{view.live ? "Live feed, worldwide" : "Worldwide"}</span>}
        lead={admin ? <CountedLine count={count} /> : "Explore open roles across industries and countries."}
        actions={
          narrows && (
            <>
              {!desktop && (
                <Button icon="filter" onClick={() => setSheetOpen(true)}>
                  {chips.length ? `Filters - ${chips.length}` : "Filters"}
                </Button>
              )}
              <Segmented label="Sort" options={SORTS} value={sort} onChange={search.setSort} />
            </>
          )
        }
      />
      {admin && <JobsAdminStats onPick={pick} credentials={view.credentials} />}
      <div className="jobs-bench">
        {desktop && narrows && (
          <aside className="card jobs-side" aria-label="Refine results">
            <header>
              <h2>
                <Icon.sliders /> <span>Refine results</span>
              </h2>
              {chips.length > 0 && (
                <Button variant="link" onClick={() => search.clear()}>
                  Clear
                </Button>
              )}
            </header>
            {rail}
          </aside>
        )}
        <Stack as="section" gap={3} aria-label="Jobs">
          <Row className="jobs-bar">
            <SearchField text={search.searchDraft} onType={search.typeSearch} />
            <Segmented label="Job source" options={ORIGINS} value={origin} onChange={chooseOrigin} />
          </Row>
          {origin === "own" &&
            (!ownJobs.length ? (
              <PostingForm job={null} hasResume={hasResume} isWanted={false} onClose={undefined} />
            ) : (
              <Button icon="plus" onClick={() => openPosting.set({ job: null })}>
                Add a posting of your own
              </Button>
            ))}
          {EvidenceDiscoveryBanner && (
            <EvidenceDiscoveryBanner onGo={onGo} onEvidenceSearch={search.searchFromEvidence} />
          )}
          <EvidenceTerms
            terms={terms}
            current={search.searchDraft}
            onChoose={chooseTerm}
            onClear={() => search.typeSearch("")}
          />
          {narrows ? found : <SavedJobs q={filters.q} {...marks} />}
          {!wide && <JobsPromoRail onGo={onGo} inline />}
        </Stack>
        {wide && <JobsPromoRail onGo={onGo} />}
      </div>
      {sheetOpen && !desktop && (
        <SidePanel
          edge="bottom"
          title="Filters"
          closeLabel="Close filters"
          onClose={() => setSheetOpen(false)}
          actions={
            <Button variant="coral" onClick={() => setSheetOpen(false)}>
              {admin ? `Show ${localNumber(count)} ${oneOrMany(count, "role", "roles")}` : "Show roles"}
            </Button>
          }
        >
          {rail}
        </SidePanel>
      )}
    </Page>
  );
}

/**
 * The explicit spaces are needed because JSX drops the white space around line breaks, and the
 * words would run into the number. A count of 1 reads "Explore 1 open role across industries and
 * countries."
 */
function CountedLine({ count }: { count: number }) {
  return (
    <>
      <span>Explore</span> <strong className="num">{localNumber(count)}</strong>{" "}
      <span>
        {oneOrMany(count, "open role across industries and countries.", "open roles across industries and countries.")}
      </span>
    </>
  );
}
