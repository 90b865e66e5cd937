import { MATCH_WEIGHTS } from "../../ats/match-weights";
import type { JobMatch, MatchPart } from "../../contract/jobs";
import { countryOf, sameTown } from "../places";
import { KINSHIP } from "./occupations";
import type { FoundSkills, Person, WorkRecord } from "./person";
import type { Posting } from "./posting";
import { sentencesOf } from "./sentences";

const ENGINE = "zm-match/1";

/** What keeps somebody from a job whatever else fits, and the most such a match can score. */
export type Obstacle = "language" | "licence" | "level above" | "level below";
const CEILINGS: Record<Obstacle, number> = {
  language: 50,
  licence: 40,
  "level above": 50,
  "level below": 74,
};

export type Place = "anywhere" | "same town" | "same country" | "abroad" | "unknown";

/** Everything that the points and the sentences are made from. */
export interface Findings {
  posting: Posting;
  person: Person;
  skills: FoundSkills;
  record: WorkRecord;
  place: Place;
  /** Steps from the person's level up to the job's; 0 when either is not known. */
  stepsUp: number;
  missingLanguages: readonly string[];
  /** The person looks for remote work only, and this is none. */
  againstWorkMode: boolean;
  obstacle: Obstacle | undefined;
}

/** Scores one job against a résumé by fixed rules, and says why. */
export function matchJob(person: Person, posting: Posting): Required<Omit<JobMatch, "label">> {
  const findings = compare(person, posting);
  const components = pointsOf(findings);
  const { matched, related, missing } = findings.skills;
  return {
    score: scoreOf(findings, components),
    engine: ENGINE,
    matchedSkills: matched,
    relatedSkills: related,
    missingSkills: missing,
    components,
    ...sentencesOf(findings),
  };
}

/** Jobs abroad come after all that is as good at home: few people can or want to move. */
const ABROAD_POINTS = 15;

/** How early somebody should see a job, from 0 to 1. */
export function closenessOf(person: Person, posting: Posting): number {
  const findings = compare(person, posting);
  const score = scoreOf(findings, pointsOf(findings));
  return Math.max(0, score - (findings.place === "abroad" ? ABROAD_POINTS : 0)) / 100;
}

function scoreOf({ obstacle }: Findings, components: Record<MatchPart, number>): number {
  const sum = Object.values(components).reduce((total, points) => total + points, 0);
  return obstacle ? Math.min(sum, CEILINGS[obstacle]) : sum;
}

function compare(person: Person, posting: Posting): Findings {
  const record = person.recordIn({ title: posting.job.title, occupation: posting.occupation });
  // In another trade everybody begins again.
  const level = record.closest ? person.level : 0;
  const stepsUp = posting.level === null || level === null ? 0 : rankOf(posting.level) - rankOf(level);
  const missingLanguages = [posting.writtenIn, ...posting.alsoAsks].filter((name) => !person.languages.includes(name));
  return {
    posting,
    person,
    record,
    skills: person.findSkills(posting.skills),
    place: placeOf(person, posting),
    stepsUp,
    missingLanguages,
    againstWorkMode: person.profile.remotePreference === "remote" && !posting.job.remote,
    obstacle: obstacleTo(person, posting, { record, stepsUp, missingLanguages }),
  };
}

/** A job this far from the level somebody has reached is hardly theirs. */
const MOST_STEPS = 2;

function obstacleTo(
  { trainedFor }: Person,
  { occupation, writtenIn }: Posting,
  { record, stepsUp, missingLanguages }: Pick<Findings, "record" | "stepsUp" | "missingLanguages">,
): Obstacle | undefined {
  if (missingLanguages.includes(writtenIn)) return "language";
  const mayWork = record.isSame || trainedFor.some((trained) => trained === occupation);
  if (occupation?.licensed && !mayWork) return "licence";
  if (Math.abs(stepsUp) < MOST_STEPS) return undefined;
  return stepsUp > 0 ? "level above" : "level below";
}

/** "Staff" and "Lead" stand side by side: one leads by knowledge, the other leads people. */
const rankOf = (level: number) => Math.min(level, 3);

function placeOf({ profile }: Person, { job }: Posting): Place {
  const homes = [profile.location, ...profile.locations].filter(Boolean);
  if (job.remote && !job.country) return "anywhere";
  if (!job.remote && homes.some((home) => sameTown(home, job.location))) return "same town";
  const countries = homes.map(countryOf).filter(Boolean);
  if (!countries.length || !job.country) return "unknown";
  if (!countries.includes(job.country)) return "abroad";
  return job.remote ? "anywhere" : "same country";
}

const share = (part: MatchPart, of: number) => Math.round(MATCH_WEIGHTS[part] * Math.max(0, Math.min(1, of)));

const PLACE_SHARE: Record<Place, number> = {
  anywhere: 1,
  "same town": 1,
  "same country": 0.7,
  unknown: 0.5,
  abroad: 0.1,
};

const OTHER_MODE_SHARE = 0.5;

/** Of the points for a level: what each step above the person costs, and each step below. */
const STEP_UP = 0.45;
const STEP_DOWN = 0.4;
const YEARS_SHARE = 0.65;

function pointsOf(findings: Findings): Record<MatchPart, number> {
  const { posting, skills, record, place, stepsUp, missingLanguages, againstWorkMode, person } = findings;
  const asked = posting.skills.length;
  const yearsFit = posting.years ? record.years / posting.years : 1;
  const levelFit = 1 - Math.max(stepsUp * STEP_UP, -stepsUp * STEP_DOWN);
  return {
    hardSkills: share("hardSkills", asked ? skills.had / asked : 0.5),
    roleTitle: share("roleTitle", record.kinship),
    yearsSeniority: share(
      "yearsSeniority",
      Math.min(1, yearsFit) * YEARS_SHARE + Math.max(0, levelFit) * (1 - YEARS_SHARE),
    ),
    industryDomain: share("industryDomain", fieldFit(findings)),
    locationWorkMode: share("locationWorkMode", PLACE_SHARE[place] * (againstWorkMode ? OTHER_MODE_SHARE : 1)),
    language: share("language", missingLanguages.includes(posting.writtenIn) ? 0 : missingLanguages.length ? 0.4 : 1),
    educationCerts: share("educationCerts", educationFit(posting, person, record)),
    recency: share("recency", record.closest ? 1 - record.closest.monthsAgo / FORGOTTEN_AFTER_MONTHS : 0),
  };
}

/** After six years away from a trade, having done it counts no more than having heard of it. */
const FORGOTTEN_AFTER_MONTHS = 72;

function fieldFit({ posting, person, record }: Findings): number {
  const shared = posting.industries.some((industry) => person.profile.industries.includes(industry));
  if (record.closest) return shared || !person.profile.industries.length ? 1 : 0.8;
  return shared || record.kinship >= KINSHIP.field ? 0.5 : 0;
}

function educationFit({ education }: Posting, { hasDegree, profile }: Person, { years }: WorkRecord): number {
  if (education === "none" || hasDegree) return 1;
  if (education === "training" && (profile.education.length || profile.certifications.length)) return 1;
  // Years of the same work answer for a missing paper, though not in full.
  return years >= 3 ? 0.6 : 0.2;
}
