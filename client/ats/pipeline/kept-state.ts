import type { AtsProfile, AtsState } from "../../../core/contract/ats";
import { isRecord, local } from "../../common/storage";
import { type StoredState, wholeProfile, wholeState } from "./whole-records";

const STORE_KEY = "zm_ats_state_v4";
const OLD_KEY = "zm_ats_state_v2";
const HAS_RESUME_KEY = "zm_resume";

const isStored = (value: unknown): value is StoredState =>
  isRecord(value) && value.version === 4 && isRecord(value.profile);

export function loadState(): AtsState | null {
  const stored = local.readJson(STORE_KEY, isStored);
  return stored && wholeState(stored);
}

export function saveState(state: AtsState): void {
  local.writeJson(STORE_KEY, state);
  local.writeText(HAS_RESUME_KEY, state.profile ? "1" : "0");
  local.remove(OLD_KEY);
}

export function forgetState(): void {
  for (const key of [STORE_KEY, HAS_RESUME_KEY, OLD_KEY]) local.remove(key);
}

/** Says that a result came too late: another résumé is in work by now, or the person deleted this one. */
export class ReplacedCheck extends Error {
  constructor() {
    super("Another resume was chosen meanwhile.");
  }
}

function isKept({ check, profile }: AtsState): boolean {
  const kept = loadState();
  return kept !== null && kept.check?.checkedAt === check?.checkedAt && isSameProfile(kept.profile, profile);
}

/** Its owner may have set it right since. */
export const isSameProfile = (one: AtsProfile, other: AtsProfile) => written(one) === written(other);

const written = (profile: AtsProfile) => JSON.stringify(wholeProfile(profile), inOneOrder);

/** The account gives a record's fields back in another order. */
const inOneOrder = (_field: string, value: unknown) =>
  isRecord(value) ? Object.fromEntries(Object.entries(value).sort(([one], [other]) => (one < other ? -1 : 1))) : value;

/**
 * For long work on a state: gives the way to save what it adds. It never writes over another check that has taken the
 * state's place meanwhile, here or in another tab, and never brings a deleted one back.
 */
export function saverFor(state: AtsState): (next: AtsState) => AtsState {
  const wasKept = isKept(state);
  return (next) => {
    if (wasKept && !isKept(state)) throw new ReplacedCheck();
    const saved = { ...next, updatedAt: new Date().toISOString() };
    saveState(saved);
    return saved;
  };
}
