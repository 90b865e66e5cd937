import type { OpportunityCaseDetail, RelatedListing, VacancyDossier } from "../../core/contract/opportunity";
import { DAY_MS } from "../../core/day";
import { searchWords } from "../../core/jobs/search-words";
import { REVIEW_POLICY } from "../../core/opportunity/review/review";
import type { Owner } from "../ats/resume-in-work";
import type { Database } from "../store/engine/database";
import { latestReview } from "../store/fit-reviews";
import { ANYWHERE, feedJobs } from "../store/job-feed";
import { eventsOfCase } from "../store/opportunities";
import { latestSighting } from "../store/vacancy-checks";
import { caseNamed } from "./cases";
import { dossierOf } from "./vacancy";

const MOST_LISTINGS = 20;

/** What decides whether a case may go on: its latest look at the vacancy, and its latest review. */
export type Grounds = Pick<OpportunityCaseDetail, "opportunity" | "observations" | "vacancyDossier" | "reviews">;

export async function groundsOf(owner: Owner, id: string): Promise<Grounds> {
  const { database, now } = owner.services;
  const opportunity = await caseNamed(owner, id);
  const seen = await latestSighting(database, id);
  const latest = await latestReview(database, id);
  const reviewContext: VacancyDossier["reviewContext"] = latest && {
    ...(latest.checkedAt && { sourceFresh: now().getTime() - latest.checkedAt.getTime() <= DAY_MS }),
    olderPolicy: latest.policy < REVIEW_POLICY,
    newerObservation: latest.review.observation_id !== seen?.id,
  };
  return {
    opportunity,
    observations: seen ? [seen] : [],
    vacancyDossier: { ...(await dossierOf(database, opportunity)), ...(reviewContext && { reviewContext }) },
    reviews: latest ? [latest.review] : [],
  };
}

/** A case with everything that has gathered around it. */
export async function detailOf(owner: Owner, id: string): Promise<OpportunityCaseDetail> {
  const { database, now } = owner.services;
  const grounds = await groundsOf(owner, id);
  return {
    ...grounds,
    events: await eventsOfCase(database, id),
    relatedListings: await relatedTo(database, grounds.opportunity, now()),
  };
}

const sameWords = (one: string, other: string) => searchWords(one).join(" ") === searchWords(other).join(" ");

/** The same employer's openings with the same title. */
async function relatedTo(
  database: Database,
  { job_id, role_title, company_name }: OpportunityCaseDetail["opportunity"],
  now: Date,
): Promise<RelatedListing[]> {
  const words = searchWords(`${company_name} ${role_title}`);
  if (!words.length) return [];
  const page = { sort: "recent", offset: 0, limit: MOST_LISTINGS, seenAt: now } as const;
  const found = await feedJobs(database, { ...ANYWHERE, words }, page);
  return found
    .filter(
      ({ id, title, company }) => id !== job_id && sameWords(title, role_title) && sameWords(company, company_name),
    )
    .map(({ id, source, location, postedAt, url }) => ({
      ...{ jobId: id, source, location, postedAt: postedAt.toISOString() },
      ...(url && { url }),
    }));
}
