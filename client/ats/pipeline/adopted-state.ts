import type { AtsHistoryEntry, AtsKeptCheck, AtsState, MatchRound } from "../../../core/contract/ats";
import type { JobMatch, JobRecord } from "../../../core/contract/jobs";
import { freshState, latest } from "./state";
import { wholeCheck, wholeProfile } from "./whole-records";

/** Scores belong to a text. Many people call all of their résumés "cv.pdf". */
function isSameCheck({ check, rawText }: AtsState, kept: AtsKeptCheck): boolean {
  return check?.checkedAt === kept.checkedAt || (rawText !== "" && rawText === kept.rawText);
}

interface Adoption {
  check: AtsKeptCheck | null | undefined;
  history: readonly AtsHistoryEntry[];
  /** The jobs that were scored for this résumé, as the backend keeps them. */
  rounds: readonly MatchRound[];
  current: AtsState | null;
  runId: string;
  now: Date;
}

/** The device's state made from a check that the account kept; nothing when that check was never read into a profile. */
export function adoptedState({ check, history, rounds, current, runId, now }: Adoption): AtsState | null {
  if (!check?.profile) return null;
  const whole = wholeCheck(check);
  const same = current?.check && isSameCheck(current, check) ? current : null;

  const picks = rounds.flatMap((round) => round.picks ?? []).filter((pick) => pick.job?.id);
  const savedMatches: Record<string, JobMatch> = {};
  for (const { job, match } of picks) if (match) savedMatches[job.id] = match;
  // A later record of a job replaces the earlier one and keeps its place.
  const jobs = new Map<string, JobRecord>((same?.jobsSnapshot ?? []).map((job) => [job.id, job]));
  const savedIds = new Set(picks.map(({ job }) => job.id));
  for (const { job } of picks) jobs.set(job.id, job);

  const state = freshState(
    {
      check: whole,
      profile: wholeProfile(check.profile),
      rawText: check.rawText ?? "",
      source: check.source,
      sourceLabel: check.sourceLabel,
      fileName: check.fileName,
      sourceKey: null,
      runId,
    },
    [],
    now,
  );
  return {
    ...state,
    history: latest(history),
    matchesById: { ...same?.matchesById, ...savedMatches },
    jobsSnapshot: [...jobs.values()],
    matchCandidatePool: same?.matchCandidatePool ?? [],
    matchError: same?.matchError ?? "",
    matchPaging: same?.matchPaging ?? { ...state.matchPaging, nextIndex: savedIds.size, source: "saved_rounds" },
  };
}
