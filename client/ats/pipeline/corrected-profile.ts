import type { AtsState } from "../../../core/contract/ats";
import type { ZmEvents } from "../../common/events";
import { scoreFirstJobs } from "./analysis";
import { loadState, ReplacedCheck, saveState } from "./kept-state";
import { NO_MATCHES, qualityOf } from "./state";

/**
 * The device's check takes over what its owner has set right, at once; then jobs are found and scored anew. `show` gets
 * both states. A check of another text, such as a résumé that was written here, stays as it is.
 */
export async function followCorrection(
  { text, profile }: ZmEvents["zm:career-corrected"],
  show: (state: AtsState) => void,
): Promise<void> {
  const state = loadState();
  if (!state || state.rawText.trim() !== text.trim()) return;
  const corrected = { ...state, profile, ...(state.check && { quality: qualityOf(state.check, profile) }) };
  saveState(corrected);
  show(corrected);
  if (!state.jobsSnapshot.length) return;
  try {
    show(await scoreFirstJobs({ ...corrected, ...NO_MATCHES }));
  } catch (failure) {
    // The next correction, or another check, has begun a search of its own.
    if (!(failure instanceof ReplacedCheck)) throw failure;
  }
}
