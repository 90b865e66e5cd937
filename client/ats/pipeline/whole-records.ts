/*
 * Makes whole profiles, checks and states out of partial stored ones by laying the fields that are
 * given over empty defaults. A state is built from the inside out: its profile and check are
 * filled first, because the default quality is worked out from both. The filling goes one level
 * deep, so a nested object such as stats or contact is taken as it was stored.
 */
import type { AtsCheck, AtsProfile, AtsState } from "../../../core/contract/ats";
import { MATCH_WEIGHTS } from "../../../core/jobs/match/weights";
import { NO_MATCHES, qualityOf } from "./state";

/** Devices and accounts hold records of earlier releases. Filled up, they show what they have and break no screen. */
function filled<Whole extends object>(empty: Whole, record: Partial<Whole>): Whole {
  // Null counts as not given, while 0, false and "" are kept: { years: 0, skills: null } over the
  // empty profile gives years 0 and skills [].
  const given = Object.entries(record).filter(([, value]) => value !== null && value !== undefined);
  return { ...empty, ...Object.fromEntries(given) };
}

const EMPTY_PROFILE: AtsProfile = {
  name: "",
  email: "",
  phone: "",
  headline: "",
  summary: "",
  jobTitles: [],
  skills: [],
  industries: [],
  location: "",
  locations: [],
  remotePreference: "",
  years: null,
  seniority: "",
  workHistory: [],
  education: [],
  certifications: [],
  languages: [],
  completeness: 0,
  file: { name: "" },
};

const EMPTY_CHECK: AtsCheck = {
  engine: "zm-ats-core/1",
  score: 0,
  grade: "needs_work",
  checks: [],
  layoutChecked: false,
  sections: [],
  contact: { email: null, phone: null, linkedin: false },
  stats: { words: 0, pages: 0, quantified: 0, actionLines: 0, dateRanges: 0 },
  preview: "",
  fileName: null,
  checkedAt: "",
};

export const wholeProfile = (profile: Partial<AtsProfile>): AtsProfile => filled(EMPTY_PROFILE, profile);
export const wholeCheck = (check: Partial<AtsCheck>): AtsCheck => filled(EMPTY_CHECK, check);

/** What a stored state has at least. */
export type StoredState = Partial<AtsState> & Pick<AtsState, "profile">;

export function wholeState(stored: StoredState): AtsState {
  const profile = wholeProfile(stored.profile);
  // A state without a check keeps null here; the empty check only serves to work out the default
  // quality.
  const check = stored.check ? wholeCheck(stored.check) : null;
  const empty: AtsState = {
    version: 4,
    check,
    profile,
    rawText: "",
    source: "upload",
    sourceLabel: null,
    fileName: null,
    sourceKey: null,
    runId: "",
    history: [],
    quality: qualityOf(check ?? EMPTY_CHECK, profile),
    ...NO_MATCHES,
    matchPaging: { ...NO_MATCHES.matchPaging, hasMore: false },
    weights: MATCH_WEIGHTS,
    updatedAt: "",
  };
  // The filled check and profile have to come last, since spreading the stored state brings its
  // partial ones back.
  return { ...filled(empty, stored), check, profile };
}
