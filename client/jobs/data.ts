import type { JobDetail, JobFeedPage, JobFilters, JobRecord, JobSort } from "../../core/contract/jobs";
import { SOURCES } from "../../core/jobs/sources";
import { ZMAuth } from "../access/auth";
import { reach } from "../access/reach";
import { settings } from "../common/settings";
import { publish } from "../common/surface";
import { COMPANIES } from "./companies";

export interface JobSearch {
  offset?: number;
  limit?: number;
  filters?: Partial<JobFilters>;
  sort?: JobSort;
  runId?: string;
  ownerKey?: string;
  /** Where the résumé in work says that the person lives: jobs there come first. */
  home?: string;
}

/** The query of a search: texts and lists only when they say something, flags only when they are on. */
export function feedQuery({ offset = 0, limit = 10, filters = {}, sort = "recent", runId, ownerKey, home }: JobSearch) {
  const query = new URLSearchParams({ offset: String(offset), limit: String(limit), sort });
  const add = (key: string, value: string | undefined) => value && query.set(key, value);
  add("runId", runId);
  add("ownerKey", ownerKey);
  add("home", home);
  add("q", filters.q?.trim());
  add("location", filters.location?.trim());
  add("country", filters.country?.trim());
  add("sources", filters.specialOnly ? "special" : filters.sources?.join(","));
  add("seniority", filters.seniority?.join(","));
  add("last24", filters.last24 ? "1" : "");
  add("remote", filters.remote ? "1" : "");
  add("freelanceOnly", filters.freelanceOnly ? "1" : "");
  return query;
}

/** The page's language in the browser's region: "en-GB". */
function pageLocale(): string {
  const [region] = /-[A-Z]{2}$/.exec(navigator.language) ?? [""];
  return `${window.ZMI18N?.lang ?? "en"}${region}`;
}

/** One page of the open jobs. */
export async function fetchJobs(search: JobSearch = {}): Promise<JobFeedPage> {
  const headers = search.runId || ZMAuth.signedIn() ? await ZMAuth.headers() : {};
  const response = await reach(`${settings.jobsFunction}?${feedQuery(search)}`, {
    headers: { ...headers, "accept-language": pageLocale() },
  });
  if (!response.ok) throw new Error(`Failed to load jobs (HTTP ${response.status})`);
  return response.json();
}

/** A job's whole description; the feed carries only its beginning. */
export async function fetchJobDetail(id: string): Promise<JobDetail> {
  const response = await reach(`${settings.jobsFunction}?detail=${encodeURIComponent(id)}`, {});
  if (!response.ok) throw new Error(`Failed to load job detail (HTTP ${response.status})`);
  return response.json();
}

/** As many ids as one address has room for. */
const MOST_NAMED = 100;

/** Those of the named jobs that are still open. */
export async function fetchNamedJobs(ids: readonly string[]): Promise<JobRecord[]> {
  if (ids.length > MOST_NAMED) {
    const portions = [ids.slice(0, MOST_NAMED), ids.slice(MOST_NAMED)];
    return (await Promise.all(portions.map(fetchNamedJobs))).flat();
  }
  const response = await reach(`${settings.jobsFunction}?${new URLSearchParams({ ids: ids.join() })}`, {});
  if (!response.ok) throw new Error(`Failed to load jobs (HTTP ${response.status})`);
  return (await response.json()).jobs;
}

const HOURS_A_DAY = 24;

export function ago(hours: number): string {
  if (!(hours >= 1)) return "just now";
  if (hours < HOURS_A_DAY) return `${hours}h ago`;
  const days = Math.round(hours / HOURS_A_DAY);
  return days === 1 ? "1 day ago" : `${days} days ago`;
}

export const ZM_DATA = {
  SOURCES,
  COMPANIES,
  ago,
  fetchJobs,
  fetchJobDetail,
  API_BASE: settings.jobsFunction,
  ATS_API_BASE: settings.atsFunction,
  AUTH_BASE: settings.signInService,
};

declare module "../common/surface" {
  interface Surface {
    ZM_DATA: typeof ZM_DATA;
  }
}
publish({ ZM_DATA });
