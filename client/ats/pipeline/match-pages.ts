/*
 * Scores jobs against the checked résumé in small requests, either page by page through the stored
 * pool or for a chosen list. A page is sent all at once, and its answers sort the jobs into
 * scored, late and dropped; the pool is then rebuilt so that `nextIndex` stands just behind the
 * scored ones. Page results are written through a saver made at the start, which throws if another
 * check has taken over meanwhile. Scoring a chosen list saves nothing: it returns the order and
 * the scores to its caller.
 */
import type { AtsState, CandidateJob } from "../../../core/contract/ats";
import type { JobMatch, JobRecord } from "../../../core/contract/jobs";
import { isWorthShowing } from "../../../core/jobs/match/weights";
import { Unreachable } from "../../access/reach";
import { messageOf, s } from "../../common/texts";
import { type CheckedResume, prepareCandidatePool, rankJobs } from "./candidate-pool";
import { loadState, saverFor } from "./kept-state";
import { currentRunId, postAts, withoutText } from "./requests";
import { fittingIn, NO_JOB_FITS } from "./state";

/**
 * A request fails as a whole, so its size is also the number of jobs that one failure delays. A
 * page of 10 becomes requests of 4, 4 and 2.
 */
const MATCH_REQUEST_SIZE = 4;
const MATCH_REQUEST_TIMEOUT_MS = 60_000;

type Matches = Record<string, JobMatch>;

function inRequests(jobs: readonly CandidateJob[]): CandidateJob[][] {
  const count = Math.ceil(jobs.length / MATCH_REQUEST_SIZE);
  return Array.from({ length: count }, (_, at) => jobs.slice(at * MATCH_REQUEST_SIZE, (at + 1) * MATCH_REQUEST_SIZE));
}

async function match(
  { profile, rawText, runId }: CheckedResume,
  jobs: CandidateJob[],
  signal?: AbortSignal,
): Promise<Matches> {
  // Only these fields travel, with the description cut to its first 900 characters.
  const short = jobs.map(({ id, title, company, location, country, remote, seniority, skills, desc, semantic }) => ({
    id,
    title,
    company,
    location,
    country,
    remote,
    seniority,
    skills,
    desc: (desc ?? "").slice(0, 900),
    semantic,
  }));
  const reply = await postAts("match", { profile: withoutText(profile), rawText, runId, jobs: short }, signal);
  return reply.matchesById ?? {};
}

/** Scores the next page of the pool; jobs whose score did not come back open the page after it. */
export async function loadMoreMatches(state: AtsState): Promise<AtsState> {
  if (!state?.profile) throw new Error("Check a resume first.");
  // Made before the first wait, so that a check replaced while the pool is being prepared is
  // noticed too.
  const save = saverFor(state);
  const prepared = await prepareCandidatePool(state);
  const { matchPaging: paging, matchCandidatePool: pool } = prepared;
  if (!paging.hasMore) return prepared;
  const start = paging.nextIndex;
  const page = pool.slice(start, start + paging.pageSize);
  if (!page.length) return save({ ...prepared, matchPaging: { ...paging, hasMore: false } });

  // Every request has its own time limit, and `allSettled` keeps the answers that came when
  // another request fails.
  const answers = await Promise.allSettled(
    inRequests(page).map((jobs) => match(prepared, jobs, AbortSignal.timeout(MATCH_REQUEST_TIMEOUT_MS))),
  );
  const failure = answers.find((answer) => answer.status === "rejected");
  // Throws only when no request succeeded. The paging is then still as it was, and the same page
  // can be asked for again.
  if (failure && answers.every((answer) => answer.status === "rejected")) throw pageFailure(failure.reason);

  const found: Matches = Object.assign(
    {},
    ...answers.map((answer) => (answer.status === "fulfilled" ? answer.value : {})),
  );
  const matches = Object.fromEntries(Object.entries(found).filter(([, one]) => isWorthShowing(one)));
  const scored = page.filter(({ id }) => matches[id]);
  // Looks in `found`, not in `matches`: a job that was scored but is not worth showing is missing
  // from `matches` and must not be tried again.
  const late = page.filter(({ id }) => !found[id]);
  // Jobs that could not be ranked may fit nobody: they leave the pool.
  const rest = [...pool.slice(0, start), ...scored, ...late, ...pool.slice(start + page.length)];
  // Counts scored jobs only. From 0, with 6 scored, 3 late and 1 dropped, the next page starts at
  // 6, on the first late job.
  const nextIndex = start + scored.length;
  const known = new Set(prepared.jobsSnapshot.map(({ id }) => id));
  const matchesById = { ...prepared.matchesById, ...matches };
  const total = fittingIn(rest, matchesById);
  const reached = save({
    ...prepared,
    matchesById,
    jobsSnapshot: [...prepared.jobsSnapshot, ...scored.filter(({ id }) => !known.has(id))],
    matchCandidatePool: rest,
    matchPaging: {
      ...paging,
      nextIndex,
      hasMore: nextIndex < rest.length,
      total,
      source: "candidate_pool",
    },
    matchError: failure
      ? `${scored.length} job${s(scored.length)} scored; ${late.length} will be tried again next time.`
      : total
        ? ""
        : NO_JOB_FITS,
  });
  // A page whose jobs were all dropped would show the person nothing new, so the next one is
  // scored at once. Each such round has taken a page that was not empty out of the pool.
  return scored.length || late.length || !reached.matchPaging.hasMore ? reached : loadMoreMatches(reached);
}

function pageFailure(reason: unknown): Error {
  // Passed on unchanged, so that a caller can still tell it from a failed match by its class.
  if (reason instanceof Unreachable) return reason;
  const timedOut = reason instanceof DOMException && reason.name === "TimeoutError";
  return new Error(timedOut ? "Matching took too long. Try again." : messageOf(reason, "Matching failed."));
}

/** Scores chosen jobs, closest first, until enough of them fit well. */
export async function scoreJobs(
  jobs: readonly JobRecord[],
  { want = 5, min = 80, cap = 8 } = {},
): Promise<{ ordered: CandidateJob[]; scored: Matches }> {
  const state = loadState();
  if (!state) throw new Error("Check a resume first.");
  const resume = { profile: state.profile, rawText: state.rawText, runId: state.runId || currentRunId() };
  // Without a ranking the jobs are scored in the order given.
  const ordered = await rankJobs(resume, jobs).catch(() => [...jobs]);
  const scored: Matches = {};
  // One request after another, unlike a page, so that the loop can stop early. With `want` 3 and
  // `min` 80, first scores of 85, 82, 90 and 40 leave the second request unsent.
  for (const request of inRequests(ordered.slice(0, cap))) {
    Object.assign(scored, await match(resume, request));
    if (Object.values(scored).filter(({ score }) => score >= min).length >= want) break;
  }
  return { ordered, scored };
}
