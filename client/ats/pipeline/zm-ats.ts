import type { AtsCheck, AtsKeptCheck } from "../../../core/contract/ats";
import { MATCH_WEIGHTS } from "../../../core/jobs/match/weights";
import { afterDictionary } from "../../common/dictionary";
import { isRecord, local } from "../../common/storage";
import { publish } from "../../common/surface";
import { adopt, clearState, hydrateFromAccount, resumeSources, saveRemote } from "./account-copy";
import { loadState, saveState } from "./kept-state";
import { followOwnPostings } from "./own-postings";

interface FlowCheck {
  atsCheck?: AtsCheck & Partial<Pick<AtsKeptCheck, "profile" | "rawText">>;
  atsSource?: string;
  atsSourceLabel?: string | null;
}

const isQuickCheck = (value: unknown): value is { check: AtsCheck; fileName?: string } =>
  isRecord(value) && isRecord(value.check);

/** The check that the evidence workflow takes along with the résumé. */
function flowCheck(): FlowCheck {
  const state = loadState();
  if (state?.check) {
    const { check, profile, rawText, source, sourceLabel } = state;
    return { atsCheck: { ...check, profile, rawText }, atsSource: source, atsSourceLabel: sourceLabel };
  }
  const quick = local.readJson("zm_quick_check", isQuickCheck);
  return quick ? { atsCheck: quick.check, atsSource: "upload", atsSourceLabel: quick.fileName ?? null } : {};
}

type Runs = typeof import("./runs");

/** What reads, scores or checks is large and seldom needed at once: its chunk comes with the first use. */
function later<Name extends keyof Runs>(name: Name): Runs[Name] {
  const run = async (...inputs: unknown[]) => {
    const runs = await afterDictionary(() => import("./runs")).catch((cause) => {
      throw new Error("The ATS check could not be loaded. Reload the page.", { cause });
    });
    return Reflect.apply(runs[name], undefined, inputs);
  };
  // Every operation of the chunk gives a promise, so the stand-in has its type.
  return run as Runs[Name];
}

const scoreJobs = later("scoreJobs");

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
  scoreJobs,
  followOwnPostings: () => followOwnPostings(scoreJobs),
  screen: later("screen"),
  screeningVersion: later("screeningVersion"),
  refreshVersion: later("refreshVersion"),
  analyze: later("analyze"),
  analyzeResumeFile: later("analyzeResumeFile"),
  analyzeSource: later("analyzeSource"),
  loadMoreMatches: later("loadMoreMatches"),
  buildCandidatePool: later("buildCandidatePool"),
  followCorrection: later("followCorrection"),
};

declare module "../../common/surface" {
  interface Surface {
    ZM_ATS: typeof ZM_ATS;
  }
}
publish({ ZM_ATS });
