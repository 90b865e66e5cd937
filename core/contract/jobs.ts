import { z } from "zod";

/** The parts of a job match score; their most points are `MATCH_WEIGHTS`. */
export type MatchPart =
  | "hardSkills"
  | "roleTitle"
  | "yearsSeniority"
  | "industryDomain"
  | "locationWorkMode"
  | "language"
  | "educationCerts"
  | "recency";

/** Where a job is, seen from where somebody lives; "anywhere" is work from home that is open there. */
export type JobPlace = "same town" | "nearby" | "same country" | "anywhere" | "unknown" | "abroad";

export interface JobMatch {
  score: number;
  /** Older matches have none. */
  place?: JobPlace;
  label?: string;
  /** Matches of an earlier scorer carry none. */
  engine?: string;
  matchedSkills: string[];
  /** Found under another name. */
  relatedSkills: string[];
  /** Not found, but something close `to` them is. Older matches have none. */
  closeSkills?: { skill: string; to: string }[];
  missingSkills: string[];
  experienceAlignment?: string;
  reasoning?: string;
  components?: Partial<Record<MatchPart, number>>;
  whyMatches?: string[];
  whyNotMatch?: string[];
  improvementTips?: string[];
  seniorityFit?: string;
  locationFit?: string;
}

/** A link that does not lead to the web is kept as a missing one. */
export const webAddressSchema = z.string().transform((link) => (/^https?:\/\//i.test(link.trim()) ? link.trim() : ""));

/** What a captured job description said about the people behind the job and the number of applicants. */
const jobIntelSchema = z.object({
  contacts: z
    .array(z.object({ name: z.string(), email: z.string(), role: z.string(), url: z.string() }).partial())
    .optional(),
  applicants: z
    .object({
      count: z.number(),
      raw: z.string(),
      /** "APPLY_CLICKS" counts clicks on Apply, not applications. */
      measure: z.string(),
    })
    .partial()
    .optional(),
  capturedAt: z.string().optional(),
  /** The saved capture these facts come from. */
  evidenceId: z.string().optional(),
  hasImages: z.boolean().optional(),
});
export type JobIntelRecord = z.infer<typeof jobIntelSchema>;

/** One job as the feed gives it; also the shape of a person's own job descriptions. */
export const jobRecordSchema = z.object({
  id: z.string().min(1),
  /** A source of the catalogue, or "own_jd". */
  source: z.string(),
  /** On a person's own job descriptions only. */
  sourceType: z.literal("USER_CAPTURED_JD").optional(),
  title: z.string(),
  company: z.string(),
  logoUrl: z.string().optional(),
  /** The place as the board writes it. */
  location: z.string(),
  /** The country's English name; empty when the board names none. */
  country: z.string(),
  remote: z.boolean(),
  /** Employment type, such as "Full-time". */
  type: z.string(),
  seniority: z.string(),
  /** Amounts in `cur` per `per`; absent when the posting names no pay. */
  salaryMin: z.number().optional(),
  salaryMax: z.number().optional(),
  cur: z.string().optional(),
  /** "yr", "mo", "day" or "hr". */
  per: z.string().optional(),
  /** Age in whole hours. */
  posted: z.number(),
  skills: z.array(z.string()),
  /** The feed's text, shortened; the whole one is asked for by id. */
  desc: z.string(),
  url: webAddressSchema,
  jobIntel: jobIntelSchema.optional(),
  /** An invented posting; the page says so. */
  sample: z.boolean().optional(),
  /** Closeness to a résumé, as ranking gave it; comes back unchanged when the job is scored. */
  semantic: z.number().optional(),
  match: z.custom<JobMatch>().optional(),
});
export type JobRecord = z.infer<typeof jobRecordSchema>;

/** What tailoring shows of a job; the posting itself is the backend's. */
export type JobToTailor = Pick<JobRecord, "id" | "title" | "company" | "logoUrl" | "jobIntel">;

export type JobSort = "recent" | "salary";

/** The one form in which the app asks the feed for a subset of jobs. */
export interface JobFilters {
  /** Words of the title, the company or a skill. */
  q: string;
  /** City, country or region. */
  location: string;
  /** One country, named as `countryCounts` names it. */
  country: string;
  sources: string[];
  seniority: string[];
  last24: boolean;
  remote: boolean;
  freelanceOnly: boolean;
  specialOnly: boolean;
}

const flag = z.literal("1").optional().catch(undefined);
const MOST_CHOSEN = 50;
const list = z
  .string()
  .default("")
  .transform((joined) => joined.split(",").filter(Boolean).slice(0, MOST_CHOSEN));
const MOST_TYPED = 200;
const words = z
  .string()
  .default("")
  .transform((typed) => typed.trim().slice(0, MOST_TYPED));

/** The feed's query string. Odd numbers and sorts are brought into range, so that an old address still shows jobs. */
export const jobFeedQuerySchema = z.object({
  offset: z.coerce.number().int().min(0).catch(0).default(0),
  limit: z.coerce
    .number()
    .int()
    .transform((asked) => Math.min(Math.max(asked, 1), 50))
    .catch(10)
    .default(10),
  sort: z.enum(["recent", "salary"]).catch("recent").default("recent"),
  q: words,
  location: words,
  country: words,
  /** Where the résumé in work says that the person lives. */
  home: words,
  /** Source ids, or the one word "special". */
  sources: list,
  seniority: list,
  last24: flag,
  remote: flag,
  freelanceOnly: flag,
});
export type JobFeedQuery = z.infer<typeof jobFeedQuerySchema>;

/** A source that could be connected with credentials, and where to get them. Administrators only. */
export interface SourceCredential {
  source: string;
  label: string;
  signupUrl: string;
}

/** One page of the feed. Each count leaves out its own filter, so that a chosen row has others beside it. */
export interface JobFeedPage {
  jobs: JobRecord[];
  /** Missing when a feed elsewhere does not count. */
  total?: number;
  hasMore: boolean;
  /**
   * No job is all that the search names. These come closest: they are at another place, or do not name everything. Or only
   * jobs "farther" away name it, in other countries or languages, and those in reach come first.
   */
  other?: "place" | "work" | "farther";
  /** How many jobs, from the first, are in a language and a country of the person; missing when nobody can tell. */
  inReach?: number;
  sourceCounts: Record<string, number>;
  seniorityCounts: Record<string, number>;
  countryCounts: Record<string, number>;
  /** Most jobs first. */
  locationCounts: { location: string; count: number }[];
  freelanceCount: number;
  credentials?: SourceCredential[];
}

export interface JobDetail {
  description: string;
}

/** The whole catalogue in numbers, for administrators. Times are ISO. */
export interface JobCatalogueStats {
  refreshedAt?: string;
  computedAt: string;
  total: number;
  last24: number;
  remote: number;
  bySource: { source: string; count: number }[];
  /** Jobs without a country stand under "(none)". */
  byCountry: { country: string; count: number }[];
  /** The 200 places with the most jobs. */
  byLocation: { location: string; count: number }[];
  locationTotal: number;
}

export type ApplicationStatus = "applied" | "not_applied";

/** A person's application to one job, as they reported it. */
export interface JobApplication {
  id: string;
  application_status: ApplicationStatus;
  /** ISO time; null while they have not applied. */
  applied_on: string | null;
  user_confirmation_sent_resume_cv?: boolean;
  provider_apply_link?: string;
}

/** One saved capture of a person's own job description. */
export interface JobCapture {
  id: string;
  captured_at: string;
  /** The capture agrees with the description saved with the job. */
  matches_jd_snapshot: boolean;
  findings: {
    contacts: { quote: string }[];
    observations: JobObservation[];
    sources: {
      /** "IMAGE" for a screenshot, else pasted text. */
      kind: string;
      text: string;
      findings: { contacts: { quote: string }[]; applicants?: { raw: string }; observations: JobObservation[] };
    }[];
  };
  images: { kind: string; url: string }[];
  extracted_text: string;
}

/** What was read in a pasted advert. What it does not tell is empty. */
export interface AdvertFacts {
  title: string;
  company: string;
  location: string;
  remote: boolean;
  /** What it asks for, in its own words. */
  skills: string[];
  /** The only address on the web that it names. */
  url: string;
}

export interface JobObservation {
  label: string;
  value: string;
  quote: string;
}

/** One round of job picks for a target role and place, kept with the account. */
export interface JobPicksRound {
  id?: string;
  round: number;
  createdAt: string;
  title: string;
  place: string;
  /** Where the picks came from: "special", "matches", "all" or "remote". */
  source: string;
  scored: number;
  best: number | null;
  picks: { job: JobRecord; match: JobMatch }[];
}
