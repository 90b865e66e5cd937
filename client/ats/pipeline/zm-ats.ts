import { MATCH_WEIGHTS } from "../../../core/ats/match-weights";
import type { AtsCheck } from "../../../core/contract/ats";
import { isRecord, local } from "../../common/storage";
import { publish } from "../../common/surface";
import { adopt, clearState, hydrateFromAccount, resumeSources, saveRemote } from "./account-copy";
import { loadState, saveState } from "./kept-state";

interface FlowCheck {
  atsCheck?: AtsCheck;
  atsSource?: string;
  atsSourceLabel?: string | null;
}

const isQuickCheck = (value: unknown): value is { check: AtsCheck; fileName?: string } =>
  isRecord(value) && isRecord(value.check);

/** The check that the evidence workflow takes along with the résumé. */
function flowCheck(): FlowCheck {
  const state = loadState();
  if (state) {
    const { check, profile, rawText, source, sourceLabel } = state;
    const atsCheck = { ...check, profile, rawText };
    return { atsCheck, atsSource: source || "upload", atsSourceLabel: sourceLabel };
  }
  const quick = local.readJson("zm_quick_check", isQuickCheck);
  return quick ? { atsCheck: quick.check, atsSource: "upload", atsSourceLabel: quick.fileName ?? null } : {};
}

type Runs = typeof import("./runs");

/** What reads, scores or checks is large and seldom needed at once: its chunk comes with the first use. */
function later<Inputs extends unknown[], Result>(operation: (runs: Runs) => (...inputs: Inputs) => Promise<Result>) {
  return async (...inputs: Inputs): Promise<Result> => operation(await import("./runs"))(...inputs);
}

/** The device's record of the latest check, and everything that makes or extends it. */
export const ZM_ATS = {
  MATCH_WEIGHTS,
  loadState,
  saveState,
  clearState,
  hydrateFromAccount,
  resumeSources,
  flowCheck,
  adopt,
  saveRemote,
  scoreJobs: later((runs) => runs.scoreJobs),
  screen: later((runs) => runs.screen),
  screeningVersion: later((runs) => runs.screeningVersion),
  refreshVersion: later((runs) => runs.refreshVersion),
  analyze: later((runs) => runs.analyze),
  analyzeResumeFile: later((runs) => runs.analyzeResumeFile),
  analyzeSource: later((runs) => runs.analyzeSource),
  checkWrittenResume: later((runs) => runs.checkWrittenResume),
  loadMoreMatches: later((runs) => runs.loadMoreMatches),
  buildCandidatePool: later((runs) => runs.buildCandidatePool),
};

declare module "../../common/surface" {
  interface Surface {
    ZM_ATS: typeof ZM_ATS;
  }
}
publish({ ZM_ATS });
