import { LEAST_SCORE } from "../../ats/grades";
import type { JobMatch, JobPlace, MatchPart } from "../../contract/jobs";

/** In this order somebody can reach a job. */
export const NEAREST_FIRST: readonly JobPlace[] = [
  "same town",
  "nearby",
  "same country",
  "anywhere",
  "unknown",
  "abroad",
];

/** Somebody who has done the work reaches it; below, a job is another trade, and nobody is told that it fits. */
export const LEAST_MATCH = LEAST_SCORE.needs_work;

/** The most points each part adds to a job match score; 100 together. */
export const MATCH_WEIGHTS: Record<MatchPart, number> = {
  hardSkills: 30,
  roleTitle: 20,
  yearsSeniority: 15,
  industryDomain: 10,
  locationWorkMode: 10,
  language: 5,
  educationCerts: 5,
  recency: 5,
};

/** The work is somebody's own trade or kin to it. */
const isKindred = ({ components }: Pick<JobMatch, "components">): boolean =>
  (components?.roleTitle ?? 0) >= MATCH_WEIGHTS.roleTitle / 2;

/** Who looks at all matches also sees weak ones in their own trade; of others nobody is shown those. */
export const isWorthShowing = (match: Pick<JobMatch, "score" | "components">): boolean =>
  match.score >= LEAST_MATCH || isKindred(match);
