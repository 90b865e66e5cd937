import type { AtsProfile, AtsState, CandidateJob } from "../../../core/contract/ats";
import type { JobRecord } from "../../../core/contract/jobs";
import { saysToMove } from "../../../core/jobs/match/moves";
import { NEAREST_FIRST } from "../../../core/jobs/match/weights";
import { ZMAuth } from "../../access/auth";
import { Unreachable } from "../../access/reach";
import { messageOf } from "../../common/texts";
import { fetchJobs, type JobSearch } from "../../jobs/data";
import { saverFor } from "./kept-state";
import { currentRunId, postAts, withoutText } from "./requests";
import { fits, fittingIn, MATCH_PAGE_SIZE, NO_JOB_FITS } from "./state";

const MAX_SEARCH_QUERIES = 8;
const SEARCH_PAGE_LIMIT = 50;
const RANKED_AT_ONCE = 160;
const CANDIDATE_POOL_TARGET = 120;
const LONGEST_TITLE = 80;
/** Refusals of the ranking that concern the whole run, not just the order of the jobs. */
const TRACKING_FAILURE = /tracking record could not be saved|tracking is not configured/i;

function distinct(values: readonly (string | undefined)[]): string[] {
  return [...new Set(values.map((value) => String(value ?? "").trim()).filter(Boolean))];
}

/** What the job feed is asked for on behalf of a profile. */
export function searchQueries(profile: AtsProfile): string[] {
  const titles = distinct([profile.headline, ...profile.jobTitles]).filter((title) => title.length <= LONGEST_TITLE);
  const skills = distinct(profile.skills).slice(0, 10);
  const [title] = titles;
  return distinct([
    ...titles.slice(0, 4),
    title && skills[0] && `${title} ${skills[0]}`,
    skills.length >= 2 ? skills.slice(0, 3).join(" ") : "",
    ...distinct(profile.industries)
      .slice(0, 2)
      .map((industry) => title && `${title} ${industry}`),
  ]).slice(0, MAX_SEARCH_QUERIES);
}

/** All searches for a profile: by its words and by remote work, each around the person's home, and at other places. */
export function searchesFor(profile: AtsProfile, rawText = ""): JobSearch["filters"][] {
  const queries = searchQueries(profile);
  const [first] = queries;
  if (!first) return [{}];
  const [home, other] = distinct([profile.location, ...profile.locations]).filter((place) => !/remote/i.test(place));
  const around = home ? { location: home } : {};
  return [
    ...queries.map((q) => ({ q, ...around })),
    ...(/remote/i.test(profile.remotePreference) ? [{ q: first, remote: true, ...around }] : []),
    ...(other ? [{ q: first, location: other }] : []),
    ...(home && saysToMove(rawText) ? [{ q: first }] : []),
  ];
}

/** Orders jobs by their closeness to the résumé; a job that was not ranked counts as far away. */
function byCloseness(jobs: readonly JobRecord[], ranked: readonly { id: string; semantic: number }[]): CandidateJob[] {
  const closeness = new Map(ranked.map(({ id, semantic }) => [String(id), semantic]));
  return jobs
    .map((job) => ({ ...job, semantic: closeness.get(job.id) ?? 0 }))
    .sort((one, other) => other.semantic - one.semantic);
}

/** What jobs are held against. */
export type CheckedResume = Pick<AtsState, "profile" | "rawText" | "runId">;

async function ranksOf({ profile, rawText, runId }: CheckedResume, jobs: readonly JobRecord[]) {
  const short = jobs.map(({ id, title, company, skills, desc }) => ({
    id,
    title,
    company,
    skills: (skills ?? []).slice(0, 12),
    desc: (desc ?? "").slice(0, 700),
  }));
  const { ranked } = await postAts("rank", { profile: withoutText(profile), rawText, jobs: short, runId });
  return ranked ?? [];
}

/** Has the backend order jobs for a profile; gives them as they are when it names no order. */
export async function rankJobs(resume: CheckedResume, jobs: readonly JobRecord[]): Promise<CandidateJob[]> {
  const ranked = await ranksOf(resume, jobs);
  return ranked.length ? byCloseness(jobs, ranked) : [...jobs];
}

/** The jobs that are the person's work and in their reach, those that fit first, and of these the ones around their home. */
async function offeredJobs(resume: CheckedResume, jobs: readonly JobRecord[]): Promise<CandidateJob[]> {
  const ranked = await ranksOf(resume, jobs);
  if (!ranked.length) return [...jobs];
  const offered = ranked.filter(({ isOffered }) => isOffered);
  const places = new Map(offered.map(({ id, place }) => [id, place]));
  const wayTo = ({ id }: JobRecord) => NEAREST_FIRST.indexOf(places.get(id) ?? "unknown");
  return byCloseness(
    jobs.filter(({ id }) => places.has(id)),
    offered,
  ).sort((one, other) => Number(fits(other)) - Number(fits(one)) || wayTo(one) - wayTo(other));
}

/** The jobs worth scoring for a profile, closest first. */
export async function buildCandidatePool(
  profile: AtsProfile,
  runId = currentRunId(),
  rawText = "",
): Promise<CandidateJob[]> {
  const ownerKey = ZMAuth.ownerKey();
  const pages = await Promise.allSettled(
    searchesFor(profile, rawText).map((filters) => fetchJobs({ limit: SEARCH_PAGE_LIMIT, filters, runId, ownerKey })),
  );
  const unanswered = pages.filter((page) => page.status === "rejected");
  if (unanswered.length === pages.length) throw unanswered[0]?.reason;
  const found = new Map<string, JobRecord>();
  for (const page of pages) {
    if (page.status === "rejected") continue;
    for (const job of page.value.jobs) if (job.id && !found.has(job.id)) found.set(job.id, job);
  }
  const jobs = [...found.values()].slice(0, RANKED_AT_ONCE);
  const ordered = jobs.length
    ? await offeredJobs({ profile, rawText, runId }, jobs).catch((failure) => {
        if (failure instanceof Unreachable || TRACKING_FAILURE.test(messageOf(failure, ""))) throw failure;
        return jobs;
      })
    : [];
  if (!ordered.length) throw new Error(NO_JOB_FITS);
  return ordered.slice(0, CANDIDATE_POOL_TARGET);
}

/**
 * A state with a pool to score from. Jobs that already have a match (an account's earlier rounds) come first, and
 * scoring goes on behind them.
 */
export async function prepareCandidatePool(state: AtsState): Promise<AtsState> {
  if (state.matchCandidatePool.length) return state;
  const save = saverFor(state);
  const pool = await buildCandidatePool(state.profile, state.runId, state.rawText);
  const scored = pool.filter(({ id }) => state.matchesById[id]);
  return save({
    ...state,
    matchCandidatePool: [...scored, ...pool.filter(({ id }) => !state.matchesById[id])],
    matchPaging: {
      pageSize: MATCH_PAGE_SIZE,
      nextIndex: scored.length,
      hasMore: scored.length < pool.length,
      total: fittingIn(pool, state.matchesById),
      source: "candidate_pool",
    },
  });
}
