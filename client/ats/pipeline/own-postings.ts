import type { AtsState } from "../../../core/contract/ats";
import { ownJobs } from "../../jobs/own/own-jobs";
import { loadState, saverFor } from "./kept-state";
import type { scoreJobs } from "./match-pages";

/**
 * Scores the person's own postings that this résumé was not compared with yet, and lets go of deleted ones; null where
 * nothing has changed.
 */
export async function followOwnPostings(score: typeof scoreJobs): Promise<AtsState | null> {
  const state = loadState();
  if (!state) return null;
  const save = saverFor(state);
  const jobs = await ownJobs();
  const unscored = jobs.filter(({ id, match }) => !match || !state.matchesById[id]);
  const isGone = ({ id, sourceType }: AtsState["jobsSnapshot"][number]) =>
    sourceType === "USER_CAPTURED_JD" && !jobs.some((job) => job.id === id);
  if (!unscored.length && !state.jobsSnapshot.some(isGone)) return null;

  const all = unscored.length;
  const { scored } = all ? await score(unscored, { want: all, cap: all }) : { scored: {} };
  // More jobs may have been scored meanwhile.
  const latest = loadState() ?? state;
  const others = latest.jobsSnapshot.filter((job) => !isGone(job) && !unscored.some(({ id }) => id === job.id));
  return save({
    ...latest,
    matchesById: { ...latest.matchesById, ...scored },
    jobsSnapshot: [...others, ...unscored],
  });
}
