import { useEffect, useEffectEvent, useState } from "react";
import type { JobToTailor } from "../../core/contract/jobs";
import type { NoSafeImprovement, TailoringRun, TailoringStatus } from "../../core/contract/tailoring";
import { cvApi } from "../access/cv-api";
import { BackendError } from "../access/workspace-request";
import type { Refusal } from "../common/answer";
import { messageOf } from "../common/texts";
import { focusLine, noteTailored, RUN_FAILED } from "./background";
import { improve } from "./improve";
import { chosenChanges } from "./plan/choices";
import { usePlan } from "./plan/use-plan";
import { tlRun, tlStatus, tlStrings } from "./replies";

/** What the last run, or its refusal, leaves for the person to do. */
export interface Advice {
  suggestions: readonly string[];
  /** The job's terms that are answered already. */
  settled: readonly string[];
  /** Claims that the person's material does not support. */
  blocked: readonly string[];
  /** No run could follow: this is to be read before anything else. */
  isRefusal: boolean;
}

const NO_ADVICE: Advice = { suggestions: [], settled: [], blocked: [], isRefusal: false };

const findsNothingSafe = (refusal: Refusal): refusal is Refusal & NoSafeImprovement =>
  refusal.code === "no_safe_improvement";

function adviceIn(failure: unknown): Advice {
  if (!(failure instanceof BackendError && findsNothingSafe(failure.data))) return NO_ADVICE;
  const { report, issues } = failure.data;
  return {
    suggestions: tlStrings(report?.suggestions),
    settled: tlStrings(report?.settled),
    blocked: tlStrings(issues ?? report?.issues),
    isRefusal: true,
  };
}

/** The tailoring of one job for one person. For another of either it is mounted anew, so late replies reach nobody. */
export function useTailoring(job: JobToTailor) {
  const jobId = job.id;
  const [doing, setDoing] = useState<"loading" | "working" | null>("loading");
  const [status, setStatus] = useState<TailoringStatus>();
  const [result, setResult] = useState<TailoringRun>();
  const [advice, setAdvice] = useState(NO_ADVICE);
  const [error, setError] = useState("");
  const planning = usePlan(jobId);

  function show(run: TailoringRun) {
    // The photo is the person's, not the copy's.
    setResult((last) => ({ ...run, portrait: run.portrait ?? last?.portrait }));
    noteTailored(job, run);
  }

  async function loadStatus() {
    setDoing("loading");
    setError("");
    try {
      const [standing, latest] = await Promise.all([
        cvApi("tailor_status", { jobId }).then(tlStatus),
        cvApi("get_latest_run", { jobId }),
      ]);
      setStatus(standing);
      setAdvice({ ...NO_ADVICE, settled: standing.settled });
      if (latest.found) show(tlRun(latest));
      // Its questions would push away what somebody is about to press.
      if (standing.base) await planning.load();
    } catch (failure) {
      setError(messageOf(failure, "Could not load your tailoring details."));
    } finally {
      setDoing(null);
    }
  }

  /** "stronger" is refused where it would change nothing. */
  async function tailor(mode?: "stronger") {
    setDoing("working");
    setAdvice(NO_ADVICE);
    setError("");
    try {
      await planning.save();
      const focus = planning.plan ? chosenChanges(planning.plan, planning.choices).map(focusLine) : [];
      const run = await improve({ jobId, mode, focus });
      const { targetMet, suggestions, settled } = run.report;
      // What has been answered is no longer open.
      await planning.load();
      setAdvice({ ...NO_ADVICE, suggestions: targetMet ? [] : suggestions, settled });
      show(run);
    } catch (failure) {
      setAdvice(adviceIn(failure));
      setError(messageOf(failure, RUN_FAILED));
    } finally {
      setDoing(null);
    }
  }

  const open = useEffectEvent(loadStatus);
  useEffect(() => {
    void open();
  }, []);

  return {
    phase: doing ?? (result ? ("result" as const) : ("start" as const)),
    status,
    result,
    advice,
    error,
    setError,
    planning,
    loadStatus,
    tailor,
    /** A change that arrives after the next run belongs to a copy that is no longer shown. */
    changeResult: (change: Pick<TailoringRun, "generatedCvId"> & Partial<TailoringRun>) =>
      setResult((last) => (last?.generatedCvId === change.generatedCvId ? { ...last, ...change } : last)),
  };
}

export type Tailoring = ReturnType<typeof useTailoring>;
