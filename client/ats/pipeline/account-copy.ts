import type { AtsHistoryEntry, AtsKeptCheck, AtsSources, AtsState, MatchRound } from "../../../core/contract/ats";
import { ZMAuth } from "../../access/auth";
import { postWorkspace } from "../../access/workspace-request";
import { send } from "../../common/events";
import { adoptedState } from "./adopted-state";
import { forgetState, loadState, saveState } from "./kept-state";
import { currentRunId } from "./requests";
import { endChecks } from "./turns";

/** Copies a check to the account, or, when forced, to the anonymous work; gives the history kept there. */
export async function saveRemote(
  state: AtsState,
  force = false,
  fileSha256?: string,
): Promise<AtsHistoryEntry[] | null> {
  if (!ZMAuth.signedIn() && !force) return null;
  const { check, profile, rawText, source, sourceLabel, sourceKey, runId } = state;
  if (!check) return null;
  const reply = await postWorkspace("ce_ats_save", {
    check,
    profile,
    rawText,
    source,
    sourceLabel,
    sourceKey,
    fileSha256,
    runId: runId || currentRunId(),
    requestedVersion: check.version ?? "v1",
  });
  if (reply.startedNewResume || reply.replacedResume) send("zm:resumes");
  return reply.history ?? null;
}

export async function clearState(): Promise<void> {
  endChecks();
  // The person's device is emptied at once; the account follows when it can be reached.
  if (ZMAuth.signedIn()) void postWorkspace("ce_ats_clear").catch(() => {});
  forgetState();
}

const optional = <T>(work: Promise<T>): Promise<T | null> => work.catch(() => null);

/** Own job descriptions that were scored stand as one more round. */
async function ownRound(): Promise<MatchRound> {
  const { jobs = [] } = (await optional(ZMAuth.ownJds())) ?? {};
  return { picks: jobs.flatMap((job) => (job.match ? [{ job, match: job.match }] : [])) };
}

/** A newer check whose saving failed must not give way to the account's older one. */
function isNewer({ trackingError, check }: AtsState, kept: AtsKeptCheck | null | undefined): boolean {
  if (!trackingError || !check) return false;
  return !kept || check.checkedAt > kept.checkedAt;
}

function priorCheck({ check, profile, rawText, source, sourceLabel, fileName }: AtsState): AtsKeptCheck | null {
  return check && { ...check, profile, rawText, source, sourceLabel, fileName };
}

/** Brings the account's check and its scored jobs onto this device. */
export async function hydrateFromAccount(current?: AtsState | null): Promise<AtsState | null> {
  if (!ZMAuth.signedIn()) return null;
  const owner = ZMAuth.ownerKey();
  const before = loadState();
  const reply = await optional(postWorkspace("ce_ats_get"));
  const saved = reply?.matchRounds?.length ? reply.matchRounds : (await optional(ZMAuth.allJobPicks()))?.rounds;
  const rounds = [...(saved ?? []), await ownRound()];

  // The person did not wait for these replies: they may have left, checked or deleted a résumé, or scored more jobs.
  if (ZMAuth.ownerKey() !== owner) return null;
  const kept = loadState();
  if (kept?.check?.checkedAt !== before?.check?.checkedAt) return kept;
  const prior = kept?.updatedAt === before?.updatedAt ? (current ?? kept) : kept;
  if (prior && isNewer(prior, reply?.check)) return prior;
  return adopt(reply?.check ?? (prior && priorCheck(prior)), reply?.history ?? prior?.history ?? [], rounds, prior);
}

export function adopt(
  check: AtsKeptCheck | null | undefined,
  history: readonly AtsHistoryEntry[] = [],
  rounds: readonly MatchRound[] = [],
  current: AtsState | null = null,
): AtsState | null {
  const state = adoptedState({ check, history, rounds, current, runId: currentRunId(), now: new Date() });
  if (state) saveState(state);
  return state;
}

export async function resumeSources(): Promise<AtsSources> {
  return ZMAuth.signedIn() ? postWorkspace("ce_ats_sources") : { original: null, documents: [] };
}
