import type { AtsState } from "../../../core/contract/ats";
import type { ZmEvents } from "../../common/events";
import { scoreFirstJobs } from "./analysis";
import { isSameProfile, loadState, ReplacedCheck, saveState } from "./kept-state";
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
  if (!state || state.rawText.trim() !== text.trim() || isSameProfile(state.profile, profile)) return;
  const quality = state.check ? qualityOf(state.check, profile) : state.quality;
  const corrected = { ...state, profile, quality, ...NO_MATCHES };
  saveState(corrected);
  show(corrected);
  try {
    show(await scoreFirstJobs(corrected));
  } catch (failure) {
    // The next correction, or another check, has begun a search of its own.
    if (!(failure instanceof ReplacedCheck)) throw failure;
  }
}
