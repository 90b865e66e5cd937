/*
 * Turns a finished ATS check into what the start page shows, and ranks scored jobs for it and for
 * the matches list. zmQuickCheck condenses a check into a summary, from which the verdict, the
 * outlook and the hero notes are worded. Jobs take a second path: allMatches joins matches to
 * their jobs and sorts them, zmTopMatches keeps those that fit, and bestInReach picks one.
 * heroFindings brings both paths together. The functions hold no state and leave their input
 * unchanged.
 */
import { CREDIT, gradeOf, isReadWhole } from "../../../core/ats/grades";
import type {
  AtsCheck,
  AtsCheckItem,
  AtsGrade,
  AtsGroup,
  AtsParseMap,
  AtsProfile,
  AtsState,
} from "../../../core/contract/ats";
import type { JobMatch, JobRecord } from "../../../core/contract/jobs";
import { LEAST_MATCH } from "../../../core/jobs/match/weights";
import { localNumber } from "../../common/lang";
import { oneOrMany, s } from "../../common/texts";
import { scanFinding } from "../parts/scan-finding";
import { jobsThatFit, NO_JOB_FITS } from "../pipeline/state";
import { FINDS_JOBS, type HeroNote } from "./hero-notes";

/**
 * The order here is the order of the groups in a summary. heroFindings writes the number 3 into
 * its text, so a change in the number of groups has to be made there too.
 */
export const ZM_CHECK_GROUPS: readonly { id: AtsGroup; label: string; hint: string }[] = [
  { id: "readable", label: "Readable by systems", hint: "Text layer, columns, tables, icons" },
  { id: "structure", label: "Structure", hint: "Contact details, headings, dates, length" },
  { id: "content", label: "Content", hint: "Results, actions, summary, skills, wording" },
];

interface CheckGroup {
  id: AtsGroup;
  label: string;
  hint: string;
  /** Share of the group's weight that passed; a warning counts half. */
  pct: number;
  /**
   * Counts checks, not weight, so it can differ from pct: one light pass beside one heavy failure
   * is 1 of 2 with a low pct.
   */
  pass: number;
  total: number;
}

export interface QuickCheckSummary {
  score: number;
  grade: AtsGrade;
  words: number;
  /** What costs the most, at most three. */
  issues: { id: string; title: string; status: "warn" | "fail"; fix: string }[];
  /**
   * Labels of the passed checks, not their ids.
   */
  passed: string[];
  checked: number;
  /**
   * Null when the check brings no map, and also when there is a scan finding, even if the check
   * has a map.
   */
  parseMap: AtsParseMap | null;
  version: "v1" | "v2";
  /**
   * Holds only groups with at least one check, so it may be shorter than ZM_CHECK_GROUPS.
   */
  groups: CheckGroup[];
  facts: { label: string; value: string }[];
}

/**
 * Lower comes first. Passed checks are taken out before the sort, so their entry does not affect
 * the order.
 */
const URGENCY = { fail: 0, warn: 1, pass: 2 };
const ISSUES_SHOWN = 3;

/** A text has no columns or icons to be tested, so it gets no figure for them. */
export function zmCheckGroups({ checks }: Pick<AtsCheck, "checks">): CheckGroup[] {
  // A group without checks is dropped at the end of the chain instead of being shown with 0
  // percent.
  return ZM_CHECK_GROUPS.map((group) => {
    const own = checks.filter((check) => check.group === group.id);
    const weight = own.reduce((sum, check) => sum + check.weight, 0);
    // A pass of weight 10 and a warning of weight 4 reach 12 of 14, which gives 86 percent.
    const reached = own.reduce((sum, check) => sum + check.weight * CREDIT[check.status], 0);
    // Checks that weigh nothing in total give 0; the division would otherwise yield NaN.
    return {
      ...group,
      pct: weight ? Math.round((100 * reached) / weight) : 0,
      pass: own.filter(({ status }) => status === "pass").length,
      total: own.length,
    };
  }).filter(({ total }) => total > 0);
}

/** One missing heading, or a second column, fails two checks: one of them is enough. */
const withoutRepeats = (checks: readonly AtsCheckItem[]) =>
  checks.filter(({ sameAs }) => !checks.some(({ id, status }) => id === sameAs && status !== "pass"));

/** What the start page says of a check. */
export function zmQuickCheck(check: AtsCheck): QuickCheckSummary {
  const { checks, stats } = check;
  const passed = checks.filter(({ status }) => status === "pass").map(({ label }) => label);
  // A scan finding stands in for the whole list of issues below, while the counts of passed and
  // checked still cover all checks.
  const scan = scanFinding(check);
  // Repeats go before the cut, so they take none of the three places. Equal urgency makes the
  // first difference 0, and the heavier check then wins; equal weights keep the check's own order
  // because the sort is stable. The weight is carried along only for sorting and removed at the
  // end.
  const issues = (scan ? [scan] : withoutRepeats(checks))
    .flatMap(({ id, label, status, weight, detail, fix }) =>
      status === "pass" ? [] : [{ id, title: label, status, weight, fix: `${detail} ${fix}` }],
    )
    .sort((one, other) => URGENCY[one.status] - URGENCY[other.status] || other.weight - one.weight)
    .slice(0, ISSUES_SHOWN)
    .map(({ weight, ...issue }) => issue);
  return {
    score: check.score,
    grade: check.grade,
    words: stats.words,
    issues,
    passed,
    checked: checks.length,
    parseMap: scan ? null : (check.parseMap ?? null),
    version: check.version ?? "v1",
    groups: zmCheckGroups(check),
    facts: [
      { label: "checks passed", value: `${passed.length} of ${checks.length}` },
      {
        label: oneOrMany(stats.quantified, "result with a number", "results with numbers"),
        value: stats.quantified ? String(stats.quantified) : "none",
      },
      { label: oneOrMany(stats.dateRanges, "date range", "date ranges"), value: String(stats.dateRanges ?? 0) },
      check.layoutChecked
        ? { label: oneOrMany(stats.pages, "page", "pages"), value: String(stats.pages) }
        : { label: oneOrMany(stats.words, "word", "words"), value: String(stats.words) },
    ],
  };
}

/** The file holds a picture of text. */
export const isScan = ({ issues }: QuickCheckSummary): boolean =>
  issues.some(({ id, status }) => id === "text_layer" && status === "fail");

/**
 * The record type demands a sentence for each grade, so a new grade does not compile until it has
 * one.
 */
const VERDICTS: Readonly<Record<AtsGrade, string>> = {
  ready: "Application systems read this resume well",
  good: "Readable, with a few things holding it back",
  needs_work: "A system reads part of this resume",
  at_risk: "Most of this resume gets lost in a system",
};

/** Where each field was read, it is the content that costs the points. */
export const verdictOf = ({ score, parseMap }: Pick<QuickCheckSummary, "score" | "parseMap">): string => {
  // The grade is worked out from the score again, not taken from the summary. A score of 55 with
  // every field read gets the "good" sentence, since the harsher ones speak of lost text; "ready"
  // is kept as it is.
  const grade = gradeOf(score);
  return VERDICTS[isReadWhole(parseMap) && grade !== "ready" ? "good" : grade];
};

/** How many checks passed and how much there is to gain. */
export function outlookOf({ passed: { length: passed }, checked, issues }: QuickCheckSummary): string {
  // Passed and issues need not add up to checked: repeats are left out and the list is cut at
  // three, so the number named here is that of the issues shown.
  if (!issues.length) return `${passed} of ${checked} checks passed. Nothing important is missing.`;
  if (issues.length === 1) return `${passed} of ${checked} checks passed. Fixing one thing below moves the score most.`;
  return `${passed} of ${checked} checks passed. Fixing ${issues.length} things below moves the score most.`;
}

interface ScoredJob {
  job: JobRecord;
  match: JobMatch;
}

/**
 * A score that is no number counts as 0. A NaN in the comparison would leave the order of the jobs
 * undefined.
 */
const pointsOf = ({ match }: ScoredJob) => Number(match.score) || 0;

/**
 * Just the two fields that the ranking needs, so a caller can pass a whole state or only these
 * two.
 */
interface ScoredJobs {
  matchesById: Readonly<Record<string, JobMatch>>;
  jobsSnapshot: readonly JobRecord[];
}

/** The scored jobs of a state that fit, best first. */
export const zmTopMatches = (state: ScoredJobs | null): ScoredJob[] =>
  allMatches(state).filter(({ match }) => match.score >= LEAST_MATCH);

/** Also the weak ones in the person's own trade. */
export function allMatches(state: ScoredJobs | null): ScoredJob[] {
  // Object keys are strings, so the job ids are made strings as well; a numeric id would otherwise
  // never be found. A null state gives an empty map and in the end an empty list.
  const jobs = new Map(state?.jobsSnapshot.map((job) => [String(job.id), job]));
  return Object.entries(state?.matchesById ?? {})
    .flatMap(([id, match]) => {
      // A match whose job is not in the snapshot is left out, as there would be nothing to show
      // for it.
      const job = jobs.get(id);
      return job ? [{ job, match }] : [];
    })
    .sort((one, other) => pointsOf(other) - pointsOf(one));
}

/** The best job that the person need not move abroad for; such a one only when there is no other. */
export function bestInReach(state: ScoredJobs | null): ScoredJob | undefined {
  // The list is sorted best first, so the first job that is not abroad is also the best of them.
  // Of 91 abroad, 74 and 70 it takes the 74. An empty list gives undefined.
  const matches = zmTopMatches(state);
  return matches.find(({ match }) => match.place !== "abroad") ?? matches[0];
}

/**
 * Inclusive: a group at exactly 80 counts as reading well.
 */
const WELL_READ_PCT = 80;

export function headlineOf(profile: AtsProfile): string {
  return profile.headline;
}

/**
 * Only null means that the years are unknown; 0 is told as a number.
 */
function experienceOf({ seniority, years }: AtsProfile): string {
  return years === null ? seniority : `${localNumber(years)} year${s(years)} of work in all`;
}

/** The same three notes once they can speak of this résumé. */
export function heroFindings({ score, groups }: QuickCheckSummary, state: AtsState): HeroNote[] {
  const { profile, matchError } = state;
  const wellRead = groups.filter(({ pct }) => pct >= WELL_READ_PCT).length;
  const headline = headlineOf(profile);
  // The note takes its text from this job but its count from jobsThatFit, so the count also
  // includes jobs abroad or not loaded here, as far as that function counts them.
  const best = bestInReach(state);
  const fitting = jobsThatFit(state);
  // The third note is chosen in order: a best job, then the message that no job fits, then any
  // other matching error, then a plain note. The comparison with NO_JOB_FITS has to come before
  // the general error test, which would catch it too.
  return [
    { title: `ATS score ${score}`, text: `${wellRead} of 3 areas ${oneOrMany(wellRead, "reads", "read")} well` },
    {
      title: headline ? `Read as ${headline}` : "No clear job title found",
      text: experienceOf(profile) || "Your profile",
    },
    best
      ? {
          title: `${fitting} ${oneOrMany(fitting, "job fits", "jobs fit")}`,
          text: `Best: ${best.match.score} for ${best.job.title}`,
        }
      : matchError === NO_JOB_FITS
        ? { title: "No job fits yet", text: "None of today's open jobs is your work and in your reach" }
        : matchError
          ? FINDS_JOBS
          : { title: "Jobs matched", text: "Scored against job postings" },
  ];
}
