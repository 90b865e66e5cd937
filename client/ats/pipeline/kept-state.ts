import type { AtsState } from "../../../core/contract/ats";
import { isRecord, local } from "../../common/storage";

export const STORE_KEY = "zm_ats_state_v4";
const OLD_KEY = "zm_ats_state_v2";
const HAS_RESUME_KEY = "zm_resume";

const isState = (value: unknown): value is AtsState =>
  isRecord(value) && value.version === 4 && isRecord(value.profile) && isRecord(value.check);

export function loadState(): AtsState | null {
  return local.readJson(STORE_KEY, isState);
}

export function saveState(state: AtsState): void {
  local.writeJson(STORE_KEY, state);
  local.writeText(HAS_RESUME_KEY, state.profile ? "1" : "0");
  local.remove(OLD_KEY);
}

export function forgetState(): void {
  for (const key of [STORE_KEY, HAS_RESUME_KEY, OLD_KEY]) local.remove(key);
}
