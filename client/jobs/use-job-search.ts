import { useEffect, useEffectEvent, useState } from "react";
import type { JobFilters } from "../../core/contract/jobs";
import { listen } from "../common/events";
import { createJobFeed } from "./feed/job-feed";
import {
  EMPTY_FILTERS,
  filterKey,
  initialFiltersFromUrl,
  initialOriginFromUrl,
  initialSortFromUrl,
  isLongEnough,
  writeFiltersToUrl,
} from "./filters/address";
import { openPosting } from "./own/open-posting";

const LOCATION_DEBOUNCE_MS = 500;

/** Passes a typed text on once the typing has paused. */
function useTyped(text: string, pass: (text: string) => void): void {
  const passNow = useEffectEvent(pass);
  useEffect(() => {
    const timer = setTimeout(() => passNow(text), LOCATION_DEBOUNCE_MS);
    return () => clearTimeout(timer);
  }, [text]);
}

/** The filters in force, the texts being typed, and the feed that follows them. */
export function useJobSearch(home: string) {
  const [feed] = useState(() => createJobFeed());
  const [filters, setFilters] = useState(initialFiltersFromUrl);
  const [sort, setSort] = useState(initialSortFromUrl);
  const [origin, setOrigin] = useState(initialOriginFromUrl);
  const [searchDraft, setSearchDraft] = useState(filters.q);
  const [locationDraft, setLocationDraft] = useState(filters.location);
  /** Confirmed evidence terms that can be searched for. */
  const [terms, setTerms] = useState<readonly string[]>([]);
  const key = filterKey(filters, sort);

  const startAgain = () => feed.restart(filters, sort, home);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for filters and order
  useEffect(() => writeFiltersToUrl(filters, sort, origin), [key, origin]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another key is another search
  useEffect(() => {
    startAgain();
  }, [key, home]);

  const change = (part: Partial<JobFilters>) => setFilters((now) => ({ ...now, ...part }));
  const applyPlace = (draft: string) => {
    const place = draft.trim();
    if (place !== filters.location.trim()) change({ location: isLongEnough(place) ? place : "" });
  };
  const typeSearch = (text: string) => {
    setSearchDraft(text);
    setTerms([]);
  };
  /** A search that begins elsewhere shows what it finds, whatever was open here. */
  const showFound = () => {
    openPosting.set(null);
    setOrigin((now) => (now === "feed" ? now : "all"));
  };
  const searchFor = useEffectEvent((search: string) => {
    showFound();
    setFilters({ ...EMPTY_FILTERS, q: search });
    setLocationDraft("");
    typeSearch(search);
  });
  useEffect(() => listen("zm:job-search", (wanted) => wanted && searchFor(wanted.search)), []);
  useTyped(searchDraft, (draft) => draft.trim() !== filters.q.trim() && change({ q: draft.trim() }));
  useTyped(locationDraft, applyPlace);

  return {
    feed,
    startAgain,
    filters,
    setFilters,
    sort,
    setSort,
    origin,
    setOrigin,
    searchDraft,
    locationDraft,
    terms,
    typeSearch,
    typeLocation(text: string) {
      setLocationDraft(text);
      if (!isLongEnough(text.trim())) applyPlace(text);
    },
    /** Takes a place from a list as it is. */
    choosePlace(place: string) {
      setLocationDraft(place);
      change({ location: place });
    },
    searchFromEvidence(term: string, all: readonly string[]) {
      showFound();
      setTerms(all);
      setSearchDraft(term);
      change({ q: term });
    },
    /** Takes filters back, with what was typed for them. */
    clear(cleared: Partial<JobFilters> = EMPTY_FILTERS) {
      change(cleared);
      if (cleared.q === "") typeSearch("");
      if (cleared.location === "") setLocationDraft("");
    },
  };
}
