import type { JobFeedPage, JobRecord, JobSort } from "../../core/contract/jobs";
import { type AskedCondition, deniedMark, languageMark } from "../../core/jobs/conditions";
import { countryOf } from "../../core/jobs/places";
import { ENGLISH_NAMES, type LanguageCode } from "../../core/text/language";
import { isTelling, LEADING_MARK, occupationMark, type TitleInSearch, UNTRAINED_MARKS } from "../../core/trades/marks";
import type { Database, Parameter } from "./engine/database";
import { inText, placesAround, readTyped, type TypedWords, wholeOrBeginning } from "./typed-words";

/** What the feed is narrowed by. Empty texts and lists narrow nothing. */
export interface FeedFilters {
  words: readonly string[];
  /** Every word must be found; for a résumé's own words half of them will do, or the same occupation, most first. */
  closest: boolean;
  /** What a posting has to state beside its work, such as its hours, or must not. */
  conditions: readonly AskedCondition[];
  /** Words that the text of a posting must not have. */
  unwanted: readonly string[];
  /** In which jobs' texts the words stand that say more of a trade: `jobsThatSay`. */
  said: ReadonlyMap<string, readonly number[]>;
  reader: Reader;
  /** One of `WIDER_SEARCHES`. */
  without: Without;
  /** Words of a place or a country. */
  place: readonly string[];
  /** The countries whose other jobs shall follow the place's own, together with those open to anywhere. */
  around: readonly string[];
  country: string;
  sources: readonly string[];
  seniority: readonly string[];
  remote: boolean;
  freelance: boolean;
  special: boolean;
  /** Only jobs posted after this. */
  postedAfter: Date | null;
}

/** Whose list it is: what can be read and reached comes first. */
interface Reader {
  language: LanguageCode;
  /** Where they live, when that is known. */
  home?: string;
  countries: readonly string[];
  /** What their browser is set to, "GB" as "United Kingdom": it tells less, but better than nothing. */
  region?: readonly string[];
}

/**
 * What a search for a trade does without: the wishes beside it, so that those who meet most of them come first; the place,
 * whose country's jobs come first then; the kind of the work, so that the trade it belongs to will do. The trade stays, and
 * so does a subject: whoever seeks a forester's job is not helped by a gardener's.
 */
type Without = readonly ("wishes" | "place" | "kind")[];

/** In this order a search that finds nothing is made wider. */
export const WIDER_SEARCHES: readonly Without[] = [
  ["wishes"],
  ["place"],
  ["wishes", "place"],
  ["wishes", "kind"],
  ["wishes", "kind", "place"],
];

export type StoredJob = Omit<JobRecord, "desc" | "posted"> & { description: string; postedAt: Date };

/** Numbers each value that a query is given; the same value may be used twice. */
function parameters() {
  const values: Parameter[] = [];
  return {
    values,
    add(value: Parameter): string {
      values.push(value);
      return `$${values.length}`;
    },
  };
}
type Parameters = ReturnType<typeof parameters>;

interface JobConditions {
  /** On `open_jobs`; empty when only its groups are narrowed. */
  where: string[];
  /**
   * The beginning of an order by, with `nearer` behind the wishes that are met. Its values are added only when it is asked
   * for: PostgreSQL takes none that is not used.
   */
  closeness(nearer?: string): string;
  /** Whether a job can be read and reached; of words that name no trade only who is known to live somewhere learns it. */
  isInReach?(): string;
}

function jobConditions(filters: FeedFilters, typed: TypedWords, of: Parameters): JobConditions {
  const where = filters.postedAfter ? [`posted_at > ${of.add(filters.postedAfter)}`] : [];
  if (!typed.words.length && !filters.conditions.length) return { where, closeness: () => "" };
  const found = filters.closest ? closestTo(typed, of) : allOf(typed, filters, of);
  return { ...found, where: [...where, ...found.where] };
}

const finds = (query: string, of: Parameters) => `words @@ ${of.add(query)}::tsquery`;

/** Where most people who search in a language look for work. English is typed everywhere. */
const HOMES: Record<LanguageCode, readonly string[]> = {
  en: [],
  de: ["Germany", "Austria", "Switzerland"],
  th: ["Thailand"],
};

const isInCountries = (countries: readonly string[], of: Parameters) =>
  `group_id in (select job_groups.id from ${GROUPS} where country = any(${of.add(countries)}::text[]))`;

const anyOf = (marks: readonly string[]) => `(${marks.map((mark) => `'${mark}'`).join("|")})`;
const hasMark = (marks: readonly string[]) => `(words @@ $$${anyOf(marks)}$$::tsquery)`;

/** In a language of the reader: the page's, or the one that they typed in. */
const isReadable = ({ language }: Reader, typedIn: LanguageCode) =>
  hasMark([...new Set([language, typedIn])].map((code) => languageMark(ENGLISH_NAMES[code])));

/** In the country that the search names, or else where the reader lives or people of their language do; or open to anywhere. */
function isInReach(named: readonly string[], reader: Reader, typedIn: LanguageCode, of: Parameters): string {
  const known = [named, reader.countries, HOMES[typedIn], HOMES[reader.language], reader.region ?? []];
  const homes = known.find(({ length }) => length);
  const readable = isReadable(reader, typedIn);
  return homes ? `(${isInCountries(homes, of)} or (${readable} and ${isInCountries([""], of)}))` : readable;
}

/** Those who do such work come before whoever leads them, what can be read before the rest, and the very trade before others. */
function byTrade(title: TitleInSearch, words: readonly string[], { reader }: FeedFilters): string {
  const { mark, closeMarks, widerMarks, kindMarks, isLeading } = title;
  const trades = anyOf([mark, ...closeMarks, ...widerMarks]);
  const isRightRank = `${trades}&${isLeading ? "" : "!"}'${LEADING_MARK}'`;
  const named = words.map((query) => `(words @@ $$${query}$$::tsquery)::int`).join(" + ");
  return [
    `(words @@ $$${isRightRank}$$::tsquery)`,
    isReadable(reader, title.language),
    hasMark([mark]),
    // A barber's shop seeks a hairdresser of one kind, and so does a pastry kitchen a cook.
    ...(kindMarks.length ? [] : [`(not words @@ $$'${mark}/':*$$::tsquery)`]),
    ...(words.length > 1 ? [`(${named})`] : []),
  ]
    .map((value) => `${value} desc,`)
    .join(" ");
}

/** Who names no trade looks for work that needs none. */
const EASIEST = `${hasMark(UNTRAINED_MARKS)} desc, ${hasMark(["@@beginners"])} desc, ${hasMark([LEADING_MARK])},`;

/** All words of a search. In place of a title's words a job may have that title's trade or one close to it. */
function allOf(typed: TypedWords, filters: FeedFilters, of: Parameters): JobConditions {
  const { title } = typed;
  const { without, reader, said, unwanted, conditions } = filters;
  const { ofTitle, narrowing, places, further } = partsOfSearch(typed);
  const isWide = without.includes("wishes");
  const wishes = () => [
    ...conditions.flatMap(({ mark, isRefused }) => (isRefused ? [] : hasMark([mark]))),
    ...(title ? further.map(({ word, query }) => `(${finds(query, of)} or ${isAmong(said.get(word), of)})`) : []),
  ];
  // Who refuses something is not helped by it, however wide the search, nor by a posting that says no to what they want.
  const refusals = [
    ...conditions.map(({ mark, isRefused }) => `not ${hasMark([isRefused ? mark : deniedMark(mark)])}`),
    ...(unwanted.length ? [isAmong(said.get(unwantedKey(unwanted)), of)] : []),
  ];
  const everywhere = title ? [titleOrTrade(title, ofTitle, filters)] : further.map(({ query }) => query);
  const isForAnyWork = !everywhere.length && conditions.length > 0;
  const isAnywhere = without.includes("place") && (everywhere.length > 0 || isForAnyWork);
  const countries = places.map(({ word }) => countryOf(word)).filter(Boolean);
  const isPlaced = countries.length + reader.countries.length + (reader.region?.length ?? 0) > 0;
  return {
    where: [
      ...(everywhere.length ? [finds(everywhere.join("&"), of)] : []),
      ...refusals,
      ...(isWide ? (isForAnyWork ? [`(${["false", ...wishes()].join(" or ")})`] : []) : wishes()),
      // Who looks for a cook's job cannot lead a kitchen. Of a field all its jobs are wanted.
      ...(title && (title.isWorkplace || !title.isWork) && !title.isLeading && !filters.seniority.length
        ? [`not ${hasMark([LEADING_MARK])}`]
        : []),
      ...(isAnywhere ? [] : places).map(
        ({ query, place }) =>
          `(${finds(query, of)} or group_id in (
             select job_groups.id from ${GROUPS} where job_places.words @@ ${of.add(place)}::tsquery))`,
      ),
    ],
    closeness: (nearer = "") => {
      if (!title && !isForAnyWork) return nearer;
      const met = [...(isWide ? wishes() : []), ...conditions.flatMap(isPlain)].map((wish) => `(${wish})::int`);
      // "Teacher (Primary)" is nearer to "primary school teacher" than others.
      const telling = [...ofTitle, ...[...narrowing, ...further].map(({ query }) => query)];
      return `${met.length ? `${met.join(" + ")} desc, ` : ""}${nearer} ${title ? byTrade(title, telling, filters) : EASIEST}`;
    },
    ...((title || isForAnyWork || isPlaced) && {
      isInReach: () => isInReach(countries, reader, title?.language ?? reader.language, of),
    }),
  };
}

/** A posting that says "no nights" comes first for whoever wants none. */
const isPlain = ({ mark, isRefused }: AskedCondition) => (isRefused ? hasMark([deniedMark(mark)]) : []);

const isAmong = (jobs: readonly number[] = [], of: Parameters) => `number = any(${of.add(jobs)}::int[])`;

/** The words of a search by what they say: the title, its subject or kind, where, and what else. */
function partsOfSearch({ words, title }: TypedWords) {
  const isOfTitle = (at: number) => title !== undefined && at >= title.at && at < title.at + title.length;
  const others = words.filter((_, at) => !isOfTitle(at));
  const isNarrowing = ({ word }: { word: string }) => title?.narrowing.has(word) ?? false;
  return {
    ofTitle: words.filter((_, at) => isOfTitle(at)).map(({ query }) => query),
    narrowing: others.filter(isNarrowing),
    places: others.filter(({ place }) => place),
    further: others.filter((word) => !word.place && !isNarrowing(word)),
  };
}

const unwantedKey = (unwanted: readonly string[]) => `no ${unwanted.join(" ")}`;

/** Reading more texts would keep people waiting; the nearest and newest jobs are read. */
const MOST_TEXTS = 200;

/**
 * Titles say little of the work: "mechanic garage", "cook, school". For each such word of a search the jobs of the trade
 * that have it in their text, and for what is unwanted those that do not, so that these need not be read for every question
 * asked of them.
 */
export async function jobsThatSay(database: Database, filters: FeedFilters): Promise<FeedFilters["said"]> {
  const typed = await readTyped(database, filters.words);
  const { title } = typed;
  const { ofTitle, places, further } = partsOfSearch(typed);
  const wanted = further.map(({ word }) => word).filter(isTelling);
  const { unwanted } = filters;
  if (!title || !(wanted.length || unwanted.length)) return new Map();
  const of = parameters();
  const says = wanted.map((word) => `text ~* ${of.add(inText(word))}`);
  if (unwanted.length) says.push(`text !~* ${of.add(inText(unwanted.join(" ")))}`);
  const countries = places.map(({ word }) => countryOf(word)).filter(Boolean);
  const rows = await database.query<{ number: number; said: boolean[] }>(
    `select number, array[${says.join(", ")}] as said
     from (
       select number from open_jobs where ${finds(titleOrTrade(title, ofTitle, { ...filters, without: ["kind"] }), of)}
       order by ${isInReach(countries, filters.reader, title.language, of)} desc, posted_at desc limit ${MOST_TEXTS}
     ) as nearest join jobs using (number), concat(record ->> 'title', ' ', description) as text`,
    of.values,
  );
  const keys = [...wanted, ...(unwanted.length ? [unwantedKey(unwanted)] : [])];
  return new Map(keys.map((key, at) => [key, rows.flatMap(({ number, said }) => (said[at] ? number : []))]));
}

/** A hotel seeks more managers than a hotel manager: several words name a trade, and their jobs are known by its mark. */
function titleOrTrade(
  title: TitleInSearch,
  words: readonly string[],
  { without, conditions }: Pick<FeedFilters, "without" | "conditions">,
): string {
  const { isWork, isWorkplace, mark, closeMarks, widerMarks, subjectMarks, kindMarks } = title;
  const isAnyKind = without.includes("kind");
  // "Customer service" is a skill of plumbers too: where wishes are dropped or things refused, the trade has to be left.
  const isStrict = without.includes("wishes") || conditions.some(({ isRefused }) => isRefused);
  const isByWords = !isStrict && !isWorkplace && (isWork || words.length === 1);
  const marks = anyOf([mark, ...closeMarks, ...(isAnyKind ? widerMarks : [])]);
  return [
    isByWords ? `(${words.join("&")}|${marks})` : marks,
    ...(subjectMarks.length ? [anyOf(subjectMarks)] : []),
    ...(isAnyKind ? [] : kindMarks.map((kind) => `'${kind}'`)),
  ].join("&");
}

/** For a résumé's own words half of them will do, or the same occupation. */
function closestTo({ words }: TypedWords, of: Parameters): JobConditions {
  const telling = words.filter(({ word }) => isTelling(word));
  const weighed = (telling.length ? telling : words).map(({ query }) => ({ query, weight: 1 }));
  const enough = Math.ceil(weighed.length / 2);
  const occupation = occupationMark(words.map(({ word }) => word).join(" "));
  if (occupation) weighed.push({ query: `'${occupation}'`, weight: enough });
  const found = weighed.map(({ query, weight }) => `(${finds(query, of)})::int * ${weight}`).join(" + ");
  const any = finds(weighed.map(({ query }) => query).join("|"), of);
  return { where: [any, `${found} >= ${enough}`], closeness: () => `${found} desc,` };
}

/** The filters that have counts beside them. A job that misses only one still counts for that one's other choices. */
const FACETS = { source: 1, country: 2, place: 4, seniority: 8, freelance: 16 } as const;

const GROUPS = "job_groups join job_places on job_places.id = place_id";

function groupsQuery(filters: FeedFilters, of: Parameters): string {
  const misses = [
    filters.sources.length ? `(source <> all(${of.add(filters.sources)}::text[]))::int * ${FACETS.source}` : "0",
    filters.country ? `(lower(country) <> lower(${of.add(filters.country)}))::int * ${FACETS.country}` : "0",
    filters.place.length ? `(not (${withinReach(filters, of)}))::int * ${FACETS.place}` : "0",
    filters.seniority.length
      ? `(seniority <> all(${of.add(filters.seniority)}::text[]))::int * ${FACETS.seniority}`
      : "0",
    filters.freelance ? `(not freelance)::int * ${FACETS.freelance}` : "0",
  ].join(" + ");
  const flags = [filters.remote && "remote", filters.special && "special"].filter(Boolean);
  return `select job_groups.*, ${misses} as missed
    from ${GROUPS}
    ${flags.length ? `where ${flags.join(" and ")}` : ""}`;
}

const atPlace = ({ place }: FeedFilters, of: Parameters) =>
  `job_places.words @@ ${of.add(place.map(wholeOrBeginning).join("&"))}::tsquery`;

function withinReach(filters: FeedFilters, of: Parameters): string {
  return filters.around.length
    ? `${atPlace(filters, of)} or country = any(${of.add([...filters.around, ""])}::text[])`
    : atPlace(filters, of);
}

const ORDER: Record<JobSort, string> = {
  recent: "posted_at desc, number",
  salary: "yearly_pay desc, posted_at desc, number",
};

/** A stretch of the feed as it was at `seenAt`: what arrived later does not move the pages of somebody who is reading. */
export async function feedJobs(
  database: Database,
  filters: FeedFilters,
  { sort, offset, limit, seenAt }: { sort: JobSort; offset: number; limit: number; seenAt: Date },
): Promise<StoredJob[]> {
  const of = parameters();
  const typed = await readTyped(database, filters.words);
  const { where, closeness, isInReach } = jobConditions(filters, typed, of);
  const around = isInReach && sort === "recent" ? await placesAround(database, typed, filters.reader.home) : undefined;
  // "= true" keeps the planner from joining the groups, which takes three times as long on the later pages.
  where.push(`(group_id in (select id from (${groupsQuery(filters, of)}) as grouped where missed = 0)) = true`);
  where.push(`arrived_at <= ${of.add(seenAt)}`);
  const veryTrade = typed.title ? [hasMark(veryMarks(typed.title))] : [];
  const isIn = (places: readonly number[], ...others: readonly string[]) => {
    const isThere = `group_id in (select id from job_groups where place_id = any(${of.add(places)}::int[]))`;
    return `(${[...veryTrade, ...others, isThere].join(" and ")})::int`;
  };
  const nextTown = around?.near.length ? `${isIn(around.near)} desc,` : "";
  // Whoever has to move for it anyway looks first at what they can read.
  const readable = isReadable(filters.reader, typed.title?.language ?? filters.reader.language);
  const circles = around?.wider.map((places) => isIn(places, readable)) ?? [];
  const nearer = circles.length ? `${circles.join(" + ")} desc,` : "";
  const nearness = filters.around.length
    ? `group_id in (select job_groups.id from ${GROUPS} where ${atPlace(filters, of)}) desc,`
    : "";
  const rows = await database.query<{ record: JobRecord; description: string; posted_at: Date }>(
    `with page as (
       select number, posted_at, row_number() over () as position from (
         select number, posted_at from open_jobs where ${where.join(" and ")}
         order by ${nextTown} ${isInReach ? `${isInReach()} desc,` : ""} ${closeness(nearer)} ${nearness} ${ORDER[sort]} limit ${of.add(limit)} offset ${of.add(offset)}
       ) as ordered
     )
     select record, description, posted_at from page join jobs using (number) order by position`,
    of.values,
  );
  return rows.map(({ record, description, posted_at }) => ({ ...record, description, postedAt: posted_at }));
}

/** Narrows nothing. */
export const ANYWHERE: FeedFilters = {
  words: [],
  closest: false,
  conditions: [],
  unwanted: [],
  said: new Map(),
  reader: { language: "en", countries: [] },
  without: [],
  place: [],
  around: [],
  country: "",
  sources: [],
  seniority: [],
  remote: false,
  freelance: false,
  special: false,
  postedAfter: null,
};

/** The postings that are closest to the words of a job title, wherever they are. */
export function postingsCloseTo(database: Database, words: readonly string[], limit: number, now: Date) {
  const page = { sort: "recent", offset: 0, limit, seenAt: now } as const;
  return feedJobs(database, { ...ANYWHERE, words, closest: true }, page);
}

/** How many jobs of a search for a trade can be read and reached. They come first. */
export async function jobsInReach(database: Database, filters: FeedFilters): Promise<number | undefined> {
  const of = parameters();
  const { where, isInReach } = jobConditions(filters, await readTyped(database, filters.words), of);
  if (!isInReach) return undefined;
  where.push(`group_id in (select id from (${groupsQuery(filters, of)}) as grouped where missed = 0)`, isInReach());
  const [found] = await database.query<{ jobs: number }>(
    `select count(*)::int as jobs from open_jobs where ${where.join(" and ")}`,
    of.values,
  );
  return found?.jobs;
}

/** Work, "nursing", and a workplace are those of several trades. */
const veryMarks = ({ isWork, mark, closeMarks }: TitleInSearch) => (isWork ? [mark, ...closeMarks] : [mark]);

/** Whether a search for a trade and a place finds only trades that are close to it. */
export async function findsOnlyClose(database: Database, filters: FeedFilters): Promise<boolean> {
  const of = parameters();
  const typed = await readTyped(database, filters.words);
  const isAtPlace = filters.place.length > 0 || partsOfSearch(typed).places.length > 0;
  if (!typed.title || !isAtPlace) return false;
  const { where } = jobConditions(filters, typed, of);
  where.push(`group_id in (select id from (${groupsQuery(filters, of)}) as grouped where missed = 0)`);
  where.push(hasMark(veryMarks(typed.title)));
  const found = await database.query(`select from open_jobs where ${where.join(" and ")} limit 1`, of.values);
  return !found.length;
}

type FeedCounts = Omit<JobFeedPage, "jobs" | "hasMore" | "credentials">;

/** All counts in one pass over the groups. */
export async function feedCounts(database: Database, filters: FeedFilters): Promise<FeedCounts> {
  const of = parameters();
  const { where } = jobConditions(filters, await readTyped(database, filters.words), of);
  const grouped = groupsQuery(filters, of);
  const counted = where.length
    ? `select grouped.*, found.jobs from (${grouped}) as grouped join (
         select group_id, count(*)::int as jobs from open_jobs where ${where.join(" and ")} group by group_id
       ) as found on found.group_id = grouped.id`
    : `select *, open_jobs as jobs from (${grouped}) as grouped`;
  const rows = await database.query<CountRow>(
    `select source, seniority, freelance, location, country, missed, jobs from (
       select source, seniority, freelance, place_id, missed, sum(jobs)::int as jobs
       from (${counted}) as counted
       where missed in (0, ${Object.values(FACETS).join(", ")})
       group by grouping sets ((source, missed), (seniority, missed), (freelance, missed), (place_id, missed))
     ) as sums left join job_places on job_places.id = place_id`,
    of.values,
  );
  return sumUp(rows);
}

interface CountRow {
  source: string | null;
  seniority: string | null;
  freelance: boolean | null;
  location: string | null;
  country: string | null;
  missed: number;
  jobs: number;
}

function sumUp(rows: readonly CountRow[]): FeedCounts {
  const counts = (facet: keyof typeof FACETS, nameOf: (row: CountRow) => string | null) => {
    const sums: Record<string, number> = {};
    for (const row of rows) {
      const name = nameOf(row);
      if (name && (row.missed === 0 || row.missed === FACETS[facet])) sums[name] = (sums[name] ?? 0) + row.jobs;
    }
    return sums;
  };
  const bySource = rows.filter(({ source, missed }) => source !== null && missed === 0);
  return {
    total: bySource.reduce((sum, { jobs }) => sum + jobs, 0),
    sourceCounts: counts("source", ({ source }) => source),
    seniorityCounts: counts("seniority", ({ seniority }) => seniority),
    countryCounts: counts("country", ({ country }) => country),
    locationCounts: Object.entries(counts("place", ({ location }) => location))
      .map(([location, count]) => ({ location, count }))
      .sort((a, b) => b.count - a.count || a.location.localeCompare(b.location)),
    freelanceCount: counts("freelance", ({ freelance }) => (freelance ? "yes" : null)).yes ?? 0,
  };
}

/** Jobs by their ids, whether or not they are still in the feed. */
export async function jobsById(
  database: Database,
  ids: readonly string[],
): Promise<(Omit<StoredJob, "postedAt"> & { postedAt: Date | null })[]> {
  const rows = await database.query<{ record: JobRecord; description: string; posted_at: Date | null }>(
    "select record, description, posted_at from jobs left join open_jobs using (number) where id = any($1)",
    [ids],
  );
  return rows.map(({ record, description, posted_at }) => ({ ...record, description, postedAt: posted_at }));
}
