import type { OpportunityCaseDetail, RelatedListing, VacancyDossier } from "../../core/contract/opportunity";
import { DAY_MS } from "../../core/day";
import { REVIEW_POLICY } from "../../core/opportunity/review/review";
import type { Circumstances } from "../actions/action";
import type { Owner } from "../ats/resume-in-work";
import type { Sender } from "../http/sender";
import type { Database } from "../store/engine/database";
import { latestReview } from "../store/fit-reviews";
import { eventsOfCase } from "../store/opportunities";
import { latestSighting } from "../store/vacancy-checks";
import { caseNamed } from "./cases";
import { interviewOf } from "./interview/invitation";
import { otherListings } from "./listings";
import { dossierOf } from "./vacancy";

/** What decides whether a case may go on: its latest look at the vacancy, and its latest review. */
export type Grounds = Pick<OpportunityCaseDetail, "opportunity" | "observations" | "vacancyDossier" | "reviews">;

/** An owner, and the language in which they read. */
type Reader = Owner & Pick<Circumstances, "language">;

export async function groundsOf(owner: Reader, id: string): Promise<Grounds> {
  const { database, now } = owner.services;
  const opportunity = await caseNamed(owner, id);
  const seen = await latestSighting(database, id);
  const latest = await latestReview(database, id, owner.language);
  // A look that could not tell whether the job is open is neither fresh nor old.
  const isTold = latest?.vacancy === "OPEN_OBSERVED" || latest?.vacancy === "CLOSED_OBSERVED";
  const reviewContext: VacancyDossier["reviewContext"] = latest && {
    ...(isTold && latest.checkedAt && { sourceFresh: now().getTime() - latest.checkedAt.getTime() <= DAY_MS }),
    olderPolicy: latest.policy < REVIEW_POLICY,
    newerObservation: latest.review.observation_id !== seen?.id,
  };
  return {
    opportunity,
    observations: seen ? [seen] : [],
    vacancyDossier: { ...(await dossierOf(owner.services, opportunity)), ...(reviewContext && { reviewContext }) },
    reviews: latest ? [latest.review] : [],
  };
}

/** A case with everything that has gathered around it. */
export async function detailOf(owner: Reader & { sender: Sender }, id: string): Promise<OpportunityCaseDetail> {
  const { database, now } = owner.services;
  const grounds = await groundsOf(owner, id);
  const interview = await interviewOf(owner, grounds.opportunity);
  return {
    ...grounds,
    ...(interview && { interview }),
    events: await eventsOfCase(database, id),
    relatedListings: await relatedTo(database, grounds.opportunity, now()),
  };
}

/** The same employer's openings with the same title. */
async function relatedTo(
  database: Database,
  { job_id, role_title, company_name }: OpportunityCaseDetail["opportunity"],
  now: Date,
): Promise<RelatedListing[]> {
  const found = await otherListings(database, { id: job_id, company: company_name, title: role_title }, now);
  return found.map(({ id, source, location, postedAt, url }) => ({
    jobId: id,
    source,
    location,
    postedAt: postedAt.toISOString(),
    ...(url && { url }),
  }));
}
