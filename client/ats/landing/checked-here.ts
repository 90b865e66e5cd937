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

/** A check that stays on this device, because its owner wants nothing sent. */
export const checkedHere = createStore(local.readJson(KEY, isChecked));

export function keepHere(checked: CheckedHere | null): void {
  checkedHere.set(checked);
  local.keep(KEY, checked && JSON.stringify(checked));
}

listen("zm:evidence-cleared", () => keepHere(null));
