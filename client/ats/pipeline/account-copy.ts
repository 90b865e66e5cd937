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

/** A newer check whose saving failed must not give way to the account's older one. */
function isNewer({ trackingError, check }: AtsState, kept: AtsKeptCheck | null | undefined): boolean {
  if (!trackingError || !check) return false;
  return !kept || check.checkedAt > kept.checkedAt;
}

function priorCheck({ check, profile, rawText, source, sourceLabel, fileName }: AtsState): AtsKeptCheck | null {
  return check && { ...check, profile, rawText, source, sourceLabel, fileName };
}

/** Brings the check of the account's résumé in work onto this device, with the jobs that were scored for it. */
export async function hydrateFromAccount(current?: AtsState | null): Promise<AtsState | null> {
  if (!ZMAuth.signedIn()) return null;
  const owner = ZMAuth.ownerKey();
  const before = loadState();
  const reply = await postWorkspace("ce_ats_get").catch(() => null);

  // The person did not wait for this reply: they may have left, checked or deleted a résumé, or scored more jobs.
  if (ZMAuth.ownerKey() !== owner) return null;
  const kept = loadState();
  if (kept?.check?.checkedAt !== before?.check?.checkedAt) return kept;
  const prior = kept?.updatedAt === before?.updatedAt ? (current ?? kept) : kept;
  if (prior && isNewer(prior, reply?.check)) return prior;
  const check = reply?.check ?? (prior && priorCheck(prior));
  return adopt(check, reply?.history ?? prior?.history, reply?.matchRounds, prior);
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
