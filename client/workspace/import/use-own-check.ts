import { useMemo } from "react";
import { comparedLines, shareMost } from "../../../core/ats/shared-lines";
import type { AtsState } from "../../../core/contract/ats";
import type { Workspace } from "../../../core/contract/workspace";

/** The device's ATS check, unless an import has put another résumé in work since: that one must not be mixed with it. */
export function useOwnCheck(atsState: AtsState | null, ws: Workspace | undefined): AtsState | null {
  const [checked, inWork] = [atsState?.rawText, ws?.source_text];
  const isOwn = useMemo(
    () => !checked || !inWork || shareMost(comparedLines(checked), comparedLines(inWork)),
    [checked, inWork],
  );
  // A résumé that was written here has other lines than the one it was written from.
  return isOwn || atsState?.source?.endsWith("_resume") ? atsState : null;
}
