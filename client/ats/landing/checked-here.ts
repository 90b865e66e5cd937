import type { AtsCheck } from "../../../core/contract/ats";
import { listen } from "../../common/events";
import { isRecord, local } from "../../common/storage";
import { createStore } from "../../common/store";

const KEY = "zm_check_here";

interface CheckedHere {
  check: AtsCheck;
  text: string;
  fileName: string;
}

const isChecked = (value: unknown): value is CheckedHere => isRecord(value) && isRecord(value.check);
const kept = () => local.readJson(KEY, isChecked);

/** A check that stays on this device, because its owner wants nothing sent. */
export const checkedHere = createStore(kept());

export function keepHere(checked: CheckedHere | null): void {
  checkedHere.set(checked);
  local.keep(KEY, checked && JSON.stringify(checked));
}

// It belongs to no evidence: it goes only where the device lets go of everything.
listen("zm:evidence-cleared", () => checkedHere.set(kept()));
