// Tailoring by one press, while the person goes on browsing: whatever shows the job follows its run.
import { useEffect, useEffectEvent, useSyncExternalStore } from "react";
import type { JobToTailor } from "../../core/contract/jobs";
import type { ChangePriority, TailoringRun } from "../../core/contract/tailoring";
import { useAuth } from "../access/auth";
import { cvApi } from "../access/cv-api";
import { send } from "../common/events";
import { publish } from "../common/surface";
import { messageOf } from "../common/texts";
import type { TailorJobState, TailorNow } from "../jobs/tailoring";
import { improve } from "./improve";
import { tlPlan, tlRun } from "./replies";

export const RUN_FAILED = "Tailoring failed. Try again.";
const MOST_CHANGES = 6;

const entries = new Map<string, TailorJobState>();
const listeners = new Set<() => void>();

function announce(): void {
  for (const listener of [...listeners]) {
    try {
      listener();
    } catch {
      // Outside scripts listen too; theirs must not stop a run or the other listeners.
    }
  }
}

function enter(job: JobToTailor, change: Pick<TailorJobState, "phase"> & Partial<TailorJobState>): void {
  entries.set(job.id, { ...entries.get(job.id), job, error: "", ...change, at: Date.now() });
  announce();
}

/** A change as a run is asked for it. */
export const focusLine = ({ title, change }: ChangePriority) => `${title}: ${change}`.trim();

async function proposedFocus(jobId: string): Promise<string[]> {
  try {
    const { plan } = await cvApi("tailor_plan", { jobId });
    // Nobody looks it over here, so only what is named as ours counts.
    const ours = tlPlan({ ...plan, priorities: plan.priorities.filter((change) => change?.owner === "we") });
    return (ours?.priorities ?? []).slice(0, MOST_CHANGES).map(focusLine);
  } catch {
    // The plan only points the run at something; it can do without.
    return [];
  }
}

async function run(job: JobToTailor): Promise<TailoringRun | undefined> {
  const jobId = job.id;
  if (!jobId || entries.get(jobId)?.phase === "working") return undefined;
  enter(job, { phase: "working" });
  try {
    const result = await improve({ jobId, focus: await proposedFocus(jobId) });
    enter(job, { phase: "done", result });
    send("zm:tailored", { jobId });
    return result;
  } catch (failure) {
    enter(job, { phase: "error", error: messageOf(failure, RUN_FAILED) });
    return undefined;
  }
}

/** Tells the job's card and drawer of a copy that the dialog has made or found. */
export function noteTailored(job: JobToTailor, result: TailoringRun): void {
  if (entries.get(job.id)?.phase !== "working") enter(job, { phase: "done", result });
}

export const ZMTailor = {
  of: (jobId: string) => entries.get(jobId),
  running: () => [...entries.values()].some(({ phase }) => phase === "working"),
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  forget(jobId: string): void {
    entries.delete(jobId);
    announce();
  },
  /** Gives nothing when the run did not start or failed; it never throws. */
  run,
};

/** A copy of another day, or from before its person signed in, is still theirs. */
async function recall(job: JobToTailor): Promise<void> {
  const latest = await cvApi("get_latest_run", { jobId: job.id });
  if (latest.found && !entries.has(job.id)) noteTailored(job, tlRun(latest));
}

export function useTailorNow(job: JobToTailor, looksBack = false): TailorNow {
  const accountId = useAuth().account?.id;
  const look = useEffectEvent(() => {
    // Without an answer the job can be tailored as if for the first time.
    if (looksBack && !entries.has(job.id)) recall(job).catch(() => {});
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has other copies
  useEffect(look, [job.id, accountId]);
  const state = useSyncExternalStore(ZMTailor.subscribe, () => ZMTailor.of(job.id));
  return { state, run: () => run(job) };
}

declare module "../common/surface" {
  interface Surface {
    ZMTailor: typeof ZMTailor;
  }
}
publish({ ZMTailor, useTailorNow });
