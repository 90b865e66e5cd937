import { hash } from "node:crypto";
import { Hono } from "hono";
import { z } from "zod";
import {
  type JobDetail,
  type JobFeedPage,
  type JobFeedQuery,
  type JobRecord,
  jobFeedQuerySchema,
} from "../../core/contract/jobs";
import { DAY_MS } from "../../core/day";
import { deniedMark } from "../../core/jobs/conditions";
import { asMeantAt, countryOf, placeWords } from "../../core/jobs/places";
import { searchWords } from "../../core/jobs/search-words";
import { typedSearch } from "../../core/jobs/typed-words";
import { LANGUAGE_CODES } from "../../core/text/language";
import { titlesIn } from "../../core/trades/trade";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import { callerOf } from "../sign-in/caller";
import type { Database } from "../store/engine/database";
import {
  type FeedFilters,
  feedCounts,
  feedJobs,
  findsOnlyClose,
  jobsById,
  jobsInReach,
  jobsThatSay,
  WIDER_SEARCHES,
} from "../store/job-feed";
import { nearestOpenTrades } from "../store/nearest-trades";
import { companyLogo } from "./company-logo";
import { jobRecordOf } from "./job-record";
import { readingTimes } from "./reading-times";
import { SOURCE_CREDENTIALS } from "./source-credentials";
import { wantedPlaces } from "./wanted-places";

const query = jobFeedQuerySchema.extend({
  detail: z.string().optional(),
  /** Saved jobs, parted by commas. */
  ids: z.string().optional(),
  runId: z.string().default(""),
  ownerKey: z.string().optional(),
});

/** In one request for jobs by their ids. */
const MOST_NAMED = 200;

/** The jobs function: the feed of open jobs, one job's whole description, and the marks of sample companies. */
export function jobsFunction(services: Services) {
  const reading = readingTimes();
  return new Hono()
    .get("/", async (c) => {
      const asked = query.parse(c.req.query());
      if (asked.detail !== undefined) return c.json(await detailOf(services, asked.detail));
      if (asked.ids !== undefined) return c.json({ jobs: await openJobs(services, asked.ids.split(",")) });
      const now = services.now();
      // A run searches on behalf of a résumé: it wants what is close, not only what is exact.
      const closest = asked.runId !== "";
      const caller = await knownCaller(services, c.req.header("x-zm-auth"), closest ? asked.ownerKey : undefined);
      const wanted = closest && caller.ownerKey ? await wantedPlaces(services.database, caller.ownerKey) : [];
      const accepted = c.req.header("accept-language");
      const language = pageLanguage(accepted);
      const found = await searchOrNearest(
        services.database,
        filtersOf(asked, { language, region: regionOf(accepted) }, wanted, now),
      );
      const { filters, counts, inReach } = found;
      const { sort, offset, limit } = asked;
      const traits = JSON.stringify([c.req.header("user-agent"), sort, { ...filters, postedAfter: asked.last24 }]);
      const reader = hash("sha256", traits);
      // One more than asked tells whether there is a next page.
      const pageOf = (seenAt: Date) => feedJobs(services.database, filters, { sort, offset, limit: limit + 1, seenAt });
      let jobs = await pageOf(offset ? reading.begun(reader, now) : reading.begin(reader, now));
      // Real postings have taken the place of the samples that this list began with.
      if (offset && !jobs.length) jobs = await pageOf(reading.begin(reader, now));
      const page: JobFeedPage = {
        ...counts,
        ...(inReach !== undefined && { inReach }),
        ...(counts.total && { other: await otherThanAsked(services.database, found) }),
        jobs: jobs.slice(0, limit).map((job) => jobRecordOf(job, services)),
        hasMore: jobs.length > limit,
      };
      if (caller.account?.role === "admin") page.credentials = SOURCE_CREDENTIALS;
      return c.json(page);
    })
    .get("/logo", (c) => {
      c.header("cache-control", "public, max-age=604800, immutable");
      return c.body(companyLogo(c.req.query("of") ?? ""), 200, { "content-type": "image/svg+xml" });
    });
}

/** Each of them is searched for. */
const MOST_NEAR = 4;

/** Where nobody seeks the trade, or no list knows a word of it, the jobs that come nearest. */
async function searchOrNearest(database: Database, asked: FeedFilters): Promise<Found> {
  const found = await search(database, asked);
  if (found.counts.total || asked.closest || !asked.words.length) return found;
  const places = asked.words.filter(countryOf);
  let nearest = found;
  for (const trade of (await nearestOpenTrades(database, asked.words)).slice(0, MOST_NEAR)) {
    const [title = ""] = titlesIn(trade[asked.reader.language]);
    const words = [...searchWords(title), ...places];
    const near = { ...(await search(database, { ...asked, words, unwanted: [] })), other: "work" as const };
    if (near.inReach) return near;
    if (!nearest.counts.total) nearest = near;
  }
  return nearest;
}

/** Where nothing is open at the place that was chosen, it is sought like one typed behind the work: nearby, then elsewhere. */
async function search(database: Database, asked: FeedFilters): Promise<Found> {
  const found = await searchAsAsked(database, asked);
  if ((found.counts.total && !found.isClose) || asked.closest || !asked.place.length || !isForWork(asked)) return found;
  // "Geelong VIC": there is a Vic in Spain too.
  const [country = ""] = asked.place.map(countryOf).filter(Boolean);
  const known = asked.place.filter((word) => country && countryOf(word) === country);
  const wider = await searchAsAsked(database, { ...asked, place: [], words: [...asked.words, ...known] });
  const { filters } = wider;
  // Nowhere else is there the very trade either.
  if (found.isClose && wider.isClose) return found;
  return known.length || filters.without.includes("place")
    ? wider
    : { ...wider, filters: { ...filters, without: [...filters.without, "place" as const] } };
}

const isForWork = ({ words, conditions }: FeedFilters) => words.length + conditions.length > 0;

interface Found {
  filters: FeedFilters;
  counts: Awaited<ReturnType<typeof feedCounts>>;
  inReach: number | undefined;
  /** There are only trades close to the one that was asked for. */
  isClose: boolean;
  /** What the jobs are known not to name; else it is yet to be asked. */
  other?: JobFeedPage["other"];
}

/** What the filters name and how much there is of it; where there is nothing, what comes closest. */
async function searchAsAsked(database: Database, asked: FeedFilters): Promise<Found> {
  let filters = asked.closest ? asked : { ...asked, said: await jobsThatSay(database, asked) };
  let counts = await feedCounts(database, filters);
  if (asked.closest) return { filters, counts, inReach: undefined, isClose: false };
  let isClose = Boolean(counts.total) && (await findsOnlyClose(database, filters));
  const without = (parts: FeedFilters["without"]): FeedFilters => ({ ...filters, without: parts });
  // Of a trade that nobody seeks the widest search finds nothing either.
  const isSought = async () => ((await feedCounts(database, without(WIDER_SEARCHES.at(-1) ?? []))).total ?? 0) > 0;
  if (!counts.total && isForWork(asked) && (await isSought())) {
    for (const parts of WIDER_SEARCHES) {
      filters = without(parts);
      counts = await feedCounts(database, filters);
      if (counts.total) break;
    }
  }
  // A hospital's nurse may move for her work sooner than nurse the old.
  if (isClose) {
    const elsewhere = without(["place"]);
    if (!(await findsOnlyClose(database, elsewhere))) {
      [filters, isClose] = [elsewhere, false];
      counts = await feedCounts(database, filters);
    }
  }
  const inReach = await jobsInReach(database, filters);
  if (inReach !== 0 || !counts.total || filters.without.includes("wishes"))
    return { filters, counts, inReach, isClose };
  // Nobody moves abroad for part-time work: a job in reach that meets some wishes helps more.
  const nearby = without([...filters.without, "wishes"]);
  const nearer = await jobsInReach(database, nearby);
  return nearer
    ? { filters: nearby, counts: await feedCounts(database, nearby), inReach: nearer, isClose, other: "farther" }
    : { filters, counts, inReach, isClose };
}

/** What the jobs do not name that was asked for. Few say that there are no nights, and one that is silent may have some. */
async function otherThanAsked(database: Database, found: Found): Promise<JobFeedPage["other"]> {
  if (found.other) return found.other;
  const { filters, inReach } = found;
  const { without, conditions } = filters;
  if (without.some((one) => one !== "place")) return "work";
  const denied = conditions.flatMap(({ mark, isRefused }) =>
    isRefused ? { mark: deniedMark(mark), isRefused: false } : [],
  );
  if (denied.length) {
    const saying = { ...filters, conditions: [...conditions, ...denied] };
    const { total } = await feedCounts(database, saying);
    if (!total) return "work";
    if (inReach && !(await jobsInReach(database, saying))) return "farther";
  }
  return without.length ? "place" : undefined;
}

const pageLanguage = (accepted = "") => LANGUAGE_CODES.find((code) => accepted.startsWith(code)) ?? "en";

const REGIONS = new Intl.DisplayNames("en", { type: "region" });

/** "en-GB" is set in the United Kingdom. */
function regionOf(accepted = ""): readonly string[] {
  const code = /^[a-z]{2}-([A-Z]{2})(?![A-Z])/.exec(accepted)?.[1];
  const country = code ? countryOf(REGIONS.of(code) ?? "") : "";
  return country ? [country] : [];
}

async function detailOf({ database }: Services, id: string): Promise<JobDetail> {
  const [job] = await jobsById(database, [id]);
  if (!job) throw new Refusal(404, "This job is not known here.");
  return { description: job.description };
}

/** Those that are still in the feed. */
async function openJobs(services: Services, ids: readonly string[]): Promise<JobRecord[]> {
  const found = await jobsById(services.database, ids.slice(0, MOST_NAMED));
  return found.flatMap(({ postedAt, ...job }) => (postedAt ? [jobRecordOf({ ...job, postedAt }, services)] : []));
}

function filtersOf(
  asked: z.output<typeof query>,
  page: Pick<FeedFilters["reader"], "language" | "region">,
  wanted: readonly string[],
  now: Date,
): FeedFilters {
  const closest = asked.runId !== "";
  const typed = typedSearch(asked.q);
  const special = asked.sources.includes("special");
  const location = asMeantAt(asked.home, asked.location);
  const home = countryOf(location);
  return {
    ...typed,
    words: typed.words.map((word) => asMeantAt(asked.home, word)),
    closest,
    conditions: closest ? [] : typed.conditions,
    said: new Map(),
    reader: { ...page, home: asked.home, countries: [asked.home].map(countryOf).filter(Boolean) },
    without: [],
    // Nobody knows what lies around a town that no list has.
    place: closest && !home ? [] : placeWords(location),
    around: closest && home ? [home, ...wanted.map(countryOf)] : [],
    country: asked.country,
    sources: special ? [] : asked.sources,
    seniority: asked.seniority,
    remote: isSet(asked.remote),
    freelance: isSet(asked.freelanceOnly),
    special,
    postedAfter: isSet(asked.last24) ? new Date(now.getTime() - DAY_MS) : null,
  };
}

const isSet = (flag: JobFeedQuery["remote"]) => flag === "1";

/** The feed is open to everybody, so a session that has ended only takes away what is known of its owner. */
async function knownCaller(services: Services, token: string | undefined, ownerKey: string | undefined) {
  try {
    return await callerOf(services, token, ownerKey);
  } catch (failure) {
    if (failure instanceof Refusal) return { ownerKey: null, account: null };
    throw failure;
  }
}
