import type { MatchPart } from "../../contract/jobs";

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
