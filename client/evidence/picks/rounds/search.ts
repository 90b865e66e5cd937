/*
 * Finds the jobs of one round by going through the sources in a fixed order: special jobs, matches
 * stored with the résumé, the full feed and, if a place is given, remote jobs. All steps write to
 * one shared result, and each does nothing once that holds picks. The scoring steps also share one
 * budget, so what an early source uses up is missing for a later one.
 */
import type { NewJobPicksRound } from "../../../../core/contract/account";
import type { AtsState } from "../../../../core/contract/ats";
import type { JobFilters, JobRecord } from "../../../../core/contract/jobs";
import { ZMAuth } from "../../../access/auth";
import { currentRunId } from "../../../ats/pipeline/requests";
import { ZM_ATS } from "../../../ats/pipeline/zm-ats";
import { messageOf, s } from "../../../common/texts";
import { fetchJobs } from "../../../jobs/data";
import { type Finds, NO_FINDS, picksAmong, WZ_PICK_BUDGET, WZ_PICK_MAX, WZ_PICK_MIN } from "./picks";
import { type PickTarget, placeFilter } from "./target";

const SPECIAL_WINDOW_HOURS = 72;
/**
 * Seen jobs are taken out only after the fetch, so a page holds far more than the 12 jobs that a
 * round may score.
 */
const SPECIAL_PAGE = 50;
const FEED_PAGE = 40;

type Source = NewJobPicksRound["source"];

export interface Search extends Finds {
  source: Source;
  /**
   * Holds the low scorers too, so that later rounds do not score them again.
   */
  scoredIds: string[];
}

/** A source that does not answer has no jobs; the next one is tried. */
const jobsFrom = (reply: Promise<{ jobs: JobRecord[] }>) =>
  reply.then(
    ({ jobs }) => jobs,
    () => [],
  );

/** Tries one source after the other, until one holds jobs that fit and were not seen before. */
export async function searchPicks(
  { title, place }: PickTarget,
  resume: AtsState,
  seen: ReadonlySet<string>,
  onPhase: (text: string) => void,
): Promise<Search> {
  // scoredIds needs an array of its own because it is pushed to; picks is only ever replaced,
  // which leaves NO_FINDS untouched.
  const found: Search = { ...NO_FINDS, scoredIds: [] };
  // Reads the ids scored so far at each call, so a job that two sources offer is scored once.
  const isFresh = ({ id }: JobRecord) => !seen.has(id) && !found.scoredIds.includes(id);
  const budget = () => WZ_PICK_BUDGET - found.scored;
  // On behalf of a résumé the feed also gives the same work under another title.
  const runId = resume.runId || currentRunId();
  const feed = (limit: number, filters: Partial<JobFilters>) =>
    jobsFrom(fetchJobs({ limit, runId, filters: { q: title, ...filters } }));

  async function specialJobs(): Promise<JobRecord[]> {
    const pool = [
      ...(ZMAuth.signedIn() ? await jobsFrom(ZMAuth.specialSearch(title, place)) : []),
      ...(await feed(SPECIAL_PAGE, { specialOnly: true, ...placeFilter(place) })),
    ];
    // Of two copies with the same id the earlier one stays, which is the account's.
    const isFirst = (job: JobRecord) => pool.find(({ id }) => id === job.id) === job;
    return pool.filter((job) => isFirst(job) && job.posted <= SPECIAL_WINDOW_HOURS);
  }

  // Takes a function, not a list, so that a source is not asked when its jobs would not be used.
  async function score(source: Source, jobsOfSource: () => Promise<JobRecord[]>): Promise<void> {
    if (found.picks.length || budget() <= 0) return;
    const jobs = (await jobsOfSource()).filter(isFresh);
    if (!jobs.length) return;
    const cap = budget();
    const count = Math.min(cap, jobs.length);
    onPhase(`Scoring ${count} job${s(count)} against your resume`);
    const { ordered, scored } = await ZM_ATS.scoreJobs(jobs, { want: WZ_PICK_MAX, min: WZ_PICK_MIN, cap });
    for (const [id, match] of Object.entries(scored)) {
      found.scoredIds.push(id);
      found.scored++;
      found.best = Math.max(found.best ?? 0, match.score);
    }
    // Source and best are set even if nothing fits: an empty round names the last source that was
    // scored.
    found.picks = picksAmong(ordered, scored);
    found.source = source;
  }

  // Costs no budget and leaves scored and best as they are, so it works even when the budget is
  // spent.
  function takeStoredMatches(): void {
    if (found.picks.length) return;
    found.picks = picksAmong(resume.jobsSnapshot.filter(isFresh), resume.matchesById);
    if (found.picks.length) found.source = "matches";
  }

  try {
    await score("special", specialJobs);
    takeStoredMatches();
    await score("all", () => feed(FEED_PAGE, placeFilter(place)));
    // Without a place the full feed was not narrowed, so there is nothing to widen.
    if (place) await score("remote", () => feed(FEED_PAGE, { remote: true }));
  } catch (failure) {
    // What was scored before the failure stays in the result.
    found.error = messageOf(failure, "The jobs could not be scored.");
  }
  return found;
}
