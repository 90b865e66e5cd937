import { CHECKS_KEPT } from "../../core/ats/limits";
import type { AtsCheck, AtsHistoryEntry, AtsProfile, AtsSource, KeptCheck, MatchRound } from "../../core/contract/ats";
import type { JobRecord } from "../../core/contract/jobs";
import { jobRecordOf } from "../jobs/job-record";
import { aged } from "../jobs/kept-jobs";
import type { Database } from "../store/engine/database";
import { jobsById } from "../store/job-feed";
import { matchesOfResume } from "../store/job-matches";
import { ownJobsById } from "../store/own-jobs";
import { checkOf, saveCheck } from "../store/resume-checks";
import type { Owner } from "./resume-in-work";

interface NewCheck {
  check: AtsCheck;
  profile?: AtsProfile | null;
  rawText: string;
  source: AtsSource;
  sourceLabel?: string | null;
  sourceKey?: string | null;
}

/** The best of them: more than anybody goes through, and all of them are sent with every start of the app. */
const MOST_MATCHES = 100;

/** The check of a résumé with the jobs scored for it, in the form in which a device takes them over. */
export async function keptCheck(owner: Owner, resumeId: string | null): Promise<KeptCheck> {
  const kept = resumeId && (await checkOf(owner.services.database, resumeId));
  if (!kept) return { history: [], matchRounds: [] };
  const { result, profile, raw_text, source, source_label, history } = kept;
  return {
    check: { ...result, profile, rawText: raw_text, source, sourceLabel: source_label },
    history,
    matchRounds: [{ picks: await scoredJobs(owner, resumeId) }],
  };
}

/** Jobs that have left the feed since are nobody's match any more. */
async function scoredJobs({ services, ownerKey }: Owner, resumeId: string): Promise<MatchRound["picks"]> {
  const { database } = services;
  const matches = await matchesOfResume(database, ownerKey, resumeId, MOST_MATCHES);
  const ids = matches.map(({ job_id }) => job_id);
  const jobs = new Map<string, JobRecord>();
  for (const { postedAt, ...job } of await jobsById(database, ids))
    if (postedAt) jobs.set(job.id, jobRecordOf({ ...job, postedAt }, services));
  for (const { job, created_at } of await ownJobsById(database, ownerKey, ids))
    jobs.set(job.id, aged(job, created_at, services));
  return matches.flatMap(({ job_id, match }) => {
    const job = jobs.get(job_id);
    return job ? [{ job, match }] : [];
  });
}

/** Keeps a check and gives the résumé's score history with it. */
export async function keepCheck(database: Database, resumeId: string, made: NewCheck): Promise<AtsHistoryEntry[]> {
  const { check, profile, rawText, source, sourceLabel = null, sourceKey = null } = made;
  const before = await checkOf(database, resumeId);
  const sameText = before?.raw_text === rawText ? before : undefined;
  // A quick check comes first without a profile and again with it: that is one check, not two.
  const earlier = sameText?.is_quick ? sameText.history.slice(0, -1) : (before?.history ?? []);
  const entry = { at: check.checkedAt, score: check.score, source, fileName: check.fileName };
  const history = [...earlier.filter(({ at }) => at !== entry.at), entry].slice(-CHECKS_KEPT);
  await saveCheck(database, resumeId, {
    result: check,
    // What was read from the same text before still holds.
    profile: profile ?? sameText?.profile ?? null,
    raw_text: rawText,
    source,
    source_label: sourceLabel,
    source_key: sourceKey,
    is_quick: !profile,
    history,
  });
  return history;
}
