import { clamp } from "../../clamp";
import type { JobMatch, MatchPart } from "../../contract/jobs";
import { SENIORITY_LEVELS } from "../../contract/seniority";
import { isFirstLine, isHead, isLeading } from "../../trades/leading";
import { KINSHIP } from "../../trades/occupations";
import { areNear, countryOf, countryOfContact, sameTown } from "../places";
import { isDefinite } from "./definite";
import type { Findings, Place } from "./findings";
import { isSureOfLanguages, lists, speaks } from "./languages";
import { isReturn, lacksEducation, obstaclesTo } from "./obstacles";
import { hasTitleOf } from "./own-title";
import { FORGOTTEN_AFTER_MONTHS, type Person, type WorkRecord } from "./person";
import { type Posting, workNamedIn } from "./posting";
import { educationAsked } from "./posting-conditions";
import { sentencesOf } from "./sentences";
import { shownOf, showsStudy, trained } from "./shown";
import { isWorthShowing, MATCH_WEIGHTS } from "./weights";

const ENGINE = "zm-match/1";

/** Scores one job against a résumé by fixed rules, and says why. */
export function matchJob(
  person: Person,
  posting: Posting,
  findings = compare(person, posting),
): Required<Omit<JobMatch, "label">> {
  const { matched, related, close } = findings.skills;
  const obstacles = obstaclesTo(findings).map(({ name }) => name);
  return {
    score: Math.round(scoreOf(findings)),
    place: findings.place,
    engine: ENGINE,
    matchedSkills: matched,
    relatedSkills: related,
    closeSkills: close,
    missingSkills: [...findings.lacking],
    components: pointsOf(findings),
    ...sentencesOf(findings, obstacles),
  };
}

/** Whether somebody should see a job, and how early. */
export interface Outlook {
  /** From 0 to 1. */
  closeness: number;
  place: Place;
  /** It is work that they do, at a place that they can reach or would move to. */
  isOffered: boolean;
}

export function outlookOf(person: Person, posting: Posting): Outlook {
  const findings = compare(person, posting);
  const score = scoreOf(findings);
  const isInReach = findings.place !== "abroad" || person.wouldMove;
  const isOffered = isInReach && isWorthShowing({ score: Math.round(score), components: pointsOf(findings) });
  return { closeness: score / 100, place: findings.place, isOffered };
}

/** What keeps somebody from a job does so once: a second obstacle takes half of its share. */
const OF_A_FURTHER_OBSTACLE = 0.5;

function scoreOf(findings: Findings): number {
  const points = Object.values(pointsOf(findings)).reduce((sum, part) => sum + part, 0);
  const [gravest, ...others] = obstaclesTo(findings)
    .map(({ leaves }) => leaves)
    .toSorted((one, other) => one - other);
  return others.reduce((left, leaves) => left * (1 - (1 - leaves) * OF_A_FURTHER_OBSTACLE), points * (gravest ?? 1));
}

/** Everything that both sides say about each other. */
export function compare(person: Person, posting: Posting): Findings {
  const record = recordFor(person, posting);
  const level = levelIn(record, person);
  const skills = shownOf(person, posting, record);
  const languages = [posting.writtenIn, ...posting.alsoAsks];
  const isOwnTitle = hasTitleOf(person, posting);
  const isReached = isOwnTitle || (posting.level !== null && posting.level >= LEAD && record.hasLed);
  const steps = posting.level === null || level === null ? 0 : rankOf(posting.level) - rankOf(level);
  const stepsUp = isFarAbove(person, posting) ? STEPS_TO_A_HEAD : isReached ? Math.min(0, steps) : steps;
  const unnamed = skills.missing.filter((skill) => !person.hintsAt(skill));
  return {
    posting,
    person,
    record,
    skills,
    unnamed,
    lacking: unnamed.filter(isDefinite),
    place: placeOf(person, posting),
    stepsUp: isReturn(record, posting) ? Math.max(0, stepsUp) : stepsUp,
    missingLanguages: languages.filter((name) => !speaks(person, name)),
    isOwnTitle,
    listedLanguages: languages.filter((name) => lists(person, name)),
    againstWorkMode: person.profile.remotePreference === "remote" && !posting.job.remote,
  };
}

/** From a shift to a whole department are two steps, though both titles lead. */
const STEPS_TO_A_HEAD = 2;

const isFarAbove = ({ profile: { workHistory } }: Person, { job }: Posting) =>
  isHead(job.title) && workHistory.some(({ title }) => isFirstLine(title)) && !workHistory.some(isAboveFirstLine);

const isAboveFirstLine = ({ title }: { title: string }) => isLeading(title) && !isFirstLine(title);

/** Who has done the work that a posting wants to see behind somebody comes from the right trade, whatever the post is called. */
function recordFor(person: Person, posting: Posting): WorkRecord {
  const { job, occupation, alsoOf, subject } = posting;
  const own = person.recordIn({ title: job.title, occupation, alsoOf, subject });
  const [asked] = posting.backgrounds
    .flatMap((demand) => {
      const work = person.recordIn(workNamedIn(demand));
      if (work.everDone || educationAsked([demand]) !== "training") return work.everDone ? work : [];
      // Whoever has learnt what is wanted works in it, whatever their jobs are called.
      const { isMet, has } = trained(demand, person, posting);
      const learnt = isMet && has ? person.recordIn(workNamedIn(has)) : undefined;
      return learnt?.closest ? learnt : [];
    })
    .toSorted((one, other) => other.kinship - one.kinship || other.years - one.years);
  const kinship = Math.min(asked?.kinship ?? KINSHIP.none, KINSHIP.close);
  // Years beside lawyers make nobody a lawyer.
  return asked && kinship > own.kinship ? { ...asked, kinship, isSame: false, everDone: own.everDone } : own;
}

/** The years that each level usually takes, in the order of the levels. */
const USUAL_YEARS = [0, 2, 5, 8, 6];
const MOST_OF_A_CAREER = 0.75;

/** A level belongs to the trade it was reached in. In another one only the years spent there count. */
function levelIn({ closest, weighedYears }: WorkRecord, { level, profile }: Person): number | null {
  if (!closest) return 0;
  if (level === null || !closest.time || weighedYears >= (profile.years ?? 0) * MOST_OF_A_CAREER) return level;
  const notReached = USUAL_YEARS.findIndex((years) => years > weighedYears);
  return notReached < 0 ? level : Math.min(level, notReached - 1);
}

const LEAD = SENIORITY_LEVELS.indexOf("Lead");

/** "Staff" and "Lead" stand side by side: one leads by knowledge, the other leads people. */
const rankOf = (level: number) => Math.min(level, 3);

function placeOf({ profile }: Person, { job }: Posting): Place {
  const homes = [profile.location, ...profile.locations].filter(Boolean);
  if (job.remote && !job.country) return "anywhere";
  if (!job.remote && homes.some((home) => sameTown(home, job.location))) return "same town";
  const named = homes.map(countryOf).filter(Boolean);
  const countries = named.length ? named : [countryOfContact(profile)].filter(Boolean);
  if (!countries.length || !job.country) return "unknown";
  if (!countries.includes(job.country)) return "abroad";
  if (job.remote) return "anywhere";
  return homes.some((home) => areNear(home, job.location)) ? "nearby" : "same country";
}

const share = (part: MatchPart, of: number) => Math.round(MATCH_WEIGHTS[part] * clamp(of, 0, 1));

const PLACE_SHARE: Record<Place, number> = {
  anywhere: 1,
  "same town": 1,
  nearby: 0.9,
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
  const { posting, skills, record, place, stepsUp, againstWorkMode } = findings;
  const asked = posting.asks.length;
  const yearsWanted = posting.years || USUAL_YEARS[posting.level ?? 1];
  const yearsFit = yearsWanted ? record.weighedYears / yearsWanted : Number(record.closest !== undefined);
  const levelFit = record.closest ? 1 - Math.max(stepsUp * STEP_UP, -stepsUp * STEP_DOWN) : 0;
  return {
    hardSkills: share("hardSkills", asked ? skills.had / asked : 0.5),
    roleTitle: share("roleTitle", record.kinship),
    yearsSeniority: share(
      "yearsSeniority",
      Math.min(1, yearsFit) * YEARS_SHARE + Math.max(0, levelFit) * (1 - YEARS_SHARE),
    ),
    industryDomain: share("industryDomain", fieldFit(findings)),
    locationWorkMode: share("locationWorkMode", PLACE_SHARE[place] * (againstWorkMode ? OTHER_MODE_SHARE : 1)),
    language: share("language", languageFit(findings)),
    educationCerts: share("educationCerts", educationFit(findings)),
    recency: share("recency", record.closest ? 1 - record.monthsAway / FORGOTTEN_AFTER_MONTHS : 0),
  };
}

/** Whoever reads manuals in English need not speak it at work. */
const HARDLY_KNOWN_SHARE = 0.6;
const FURTHER_MISSING_SHARE = 0.4;

function languageFit(findings: Findings): number {
  const { posting, missingLanguages } = findings;
  if (missingLanguages.includes(posting.writtenIn)) return 0;
  if (missingLanguages.length) return FURTHER_MISSING_SHARE;
  return isSureOfLanguages(findings) ? 1 : HARDLY_KNOWN_SHARE;
}

function fieldFit({ posting, person, record }: Findings): number {
  const shared = posting.industries.some((industry) => person.profile.industries.includes(industry));
  if (record.closest) return shared || !person.profile.industries.length ? 1 : 0.8;
  return shared || record.kinship >= KINSHIP.field ? 0.5 : 0;
}

/** Years of the same work answer for a missing paper, though not in full. */
const YEARS_FOR_A_PAPER = 3;

/** A degree in another subject than the one asked for may do, and nobody knows it. */
const OTHER_STUDY_SHARE = 0.6;

function educationFit(findings: Findings): number {
  if (!lacksEducation(findings)) return showsStudies(findings) ? 1 : OTHER_STUDY_SHARE;
  if (findings.posting.education === "doctorate") return 0;
  return findings.record.weighedYears >= YEARS_FOR_A_PAPER ? 0.6 : 0.2;
}

const showsStudies = ({ posting, person }: Findings) =>
  !posting.studies.length || posting.studies.some((demand) => showsStudy(demand, person, posting));
