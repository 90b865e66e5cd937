/*
 * Restores the stored template choice to a window global and replaces it whenever a readable new
 * one is handed in, also telling `rtApplyOfficial` if it is there by then.
 */
import type { OfficialTemplates } from "../../../core/contract/app-settings";
import { isRecord, isTextList, local } from "../../common/storage";

const KEY = "zm_tpl_official";

function readConfiguration(value: unknown): OfficialTemplates | undefined {
  if (!isRecord(value)) return undefined;
  const { on, off } = value;
  // A list that is missing or malformed becomes empty without costing the other one.
  return { on: isTextList(on) ? on : [], off: isTextList(off) ? off : [] };
}

/** Keeps the last known choice of résumé designs ready for the design catalogue, which loads later. */
export function startOfficialTemplates(): void {
  window.ZM_TEMPLATE_OFFICIAL = readConfiguration(local.readJson(KEY, isRecord));
  window.ZMOfficialTemplates = (value) => {
    const configuration = readConfiguration(value);
    // A failed request hands in undefined, which leaves the last known choice in place.
    if (!configuration) return;
    window.ZM_TEMPLATE_OFFICIAL = configuration;
    local.writeJson(KEY, configuration);
    window.rtApplyOfficial?.(configuration);
  };
}
