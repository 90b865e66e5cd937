/*
 * Makes small but whole job, match, check and state records, so that a test names just the values
 * it is about. Checks and states go through the same filling as stored ones.
 */
import type { AtsCheck, AtsState } from "../../../core/contract/ats";
import type { JobMatch, JobRecord } from "../../../core/contract/jobs";
import { wholeCheck, wholeProfile, wholeState } from "../pipeline/whole-records";

// Small records for tests of what is made from a check.

export const jobCalled = (id: string, title = id): JobRecord => ({
  id,
  title,
  source: "board",
  company: "",
  location: "",
  country: "",
  remote: false,
  type: "",
  seniority: "",
  posted: 0,
  skills: [],
  desc: "",
  url: "",
});

export const matchOf = (score: number): JobMatch => ({
  score,
  matchedSkills: [],
  relatedSkills: [],
  missingSkills: [],
});

export const checkAt = (checkedAt: string, score = 70): AtsCheck =>
  wholeCheck({ checkedAt, score, fileName: "cv.pdf" });

/**
 * The given part comes last and wins over the defaults: stateOf({ check: null }) is a state
 * without a check.
 */
export const stateOf = (part: Partial<AtsState> = {}): AtsState =>
  wholeState({ profile: wholeProfile({ headline: "Buyer" }), check: checkAt("2026-01-02T00:00:00.000Z"), ...part });
