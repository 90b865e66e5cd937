import type { JobFilters, JobSort } from "../../../core/contract/jobs";

/** The shortest place that filters while it is typed. */
const LOCATION_MIN_CHARS = 3;
/** A country may be as short as "UK". */
export const isLongEnough = (place: string) => place.length >= LOCATION_MIN_CHARS || /^(?:UK|US|NZ)$/.test(place);

export const EMPTY_FILTERS: JobFilters = {
  q: "",
  location: "",
  country: "",
  sources: [],
  seniority: [],
  last24: false,
  remote: false,
  freelanceOnly: false,
  specialOnly: false,
};

/** The filters that are switches, each with its key in the address and its name on screen. */
export const FLAGS = [
  { field: "remote", key: "remote", label: "Remote" },
  { field: "last24", key: "last24", label: "Past 24h" },
  { field: "freelanceOnly", key: "freelanceOnly", label: "Freelance" },
  { field: "specialOnly", key: "special", label: "Special jobs" },
] as const;

const TEXTS = ["q", "location", "country"] as const;
const LISTS = ["sources", "seniority"] as const;

export function filtersIn(query: URLSearchParams): JobFilters {
  const filters = { ...EMPTY_FILTERS };
  for (const text of TEXTS) filters[text] = query.get(text) ?? "";
  for (const list of LISTS) filters[list] = (query.get(list) ?? "").split(",").filter(Boolean);
  for (const { field, key } of FLAGS) filters[field] = query.get(key) === "1";
  return filters;
}

export function queryOf(filters: JobFilters, sort: JobSort): URLSearchParams {
  const query = new URLSearchParams({ route: "jobs" });
  for (const text of TEXTS) if (filters[text].trim()) query.set(text, filters[text].trim());
  for (const list of LISTS) if (filters[list].length) query.set(list, filters[list].join(","));
  for (const { field, key } of FLAGS) if (filters[field]) query.set(key, "1");
  if (sort !== "recent") query.set("sort", sort);
  return query;
}

export const initialFiltersFromUrl = (): JobFilters => filtersIn(new URLSearchParams(location.search));

export const initialSortFromUrl = (): JobSort =>
  new URLSearchParams(location.search).get("sort") === "salary" ? "salary" : "recent";

/** Whose jobs are listed: all, those of the feed, the person's own postings, or what they have saved. */
export const ORIGINS = [
  { value: "all", label: "All" },
  { value: "feed", label: "Zelmora Jobs" },
  { value: "own", label: "Own JD" },
  { value: "saved", label: "Saved" },
] as const;

export type Origin = (typeof ORIGINS)[number]["value"];

export function initialOriginFromUrl(): Origin {
  const named = new URLSearchParams(location.search).get("list");
  return ORIGINS.find(({ value }) => value === named)?.value ?? "all";
}

/** Back and Forward find the list as it was left. */
export function writeFiltersToUrl(filters: JobFilters, sort: JobSort, origin: Origin = "all"): void {
  const query = queryOf(filters, sort);
  if (origin !== "all") query.set("list", origin);
  history.replaceState(history.state, "", `${location.pathname}?${query}${location.hash}`);
}

/** What the feed is asked for: blanks and the order of choices make no difference. */
export function filterKey(filters: JobFilters, sort: JobSort): string {
  const { sources, seniority } = filters;
  return queryOf({ ...filters, sources: [...sources].sort(), seniority: [...seniority].sort() }, sort).toString();
}
