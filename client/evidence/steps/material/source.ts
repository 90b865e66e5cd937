import type { AtsState } from "../../../../core/contract/ats";
import type { Workspace } from "../../../../core/contract/workspace";
import { isResumeText } from "../../../workspace/drop/resume-text";

/** The résumé that the ATS check read, the one kept with the evidence, or one that is yet to be brought. */
type Source = "ats" | "saved" | "new";

/** Somebody who replaced the checked résumé here and comes back finds the replacement. */
function wasReplaced({ rawText, updatedAt }: AtsState, ws: Workspace | undefined): boolean {
  if (!ws?.diagnosis || ws.diagnosis.createdAt < updatedAt) return false;
  return rawText.trim() !== ws.source_text.trim();
}

export function firstSource(ws: Workspace | undefined, atsState: AtsState | null): Source {
  if (atsState && isResumeText(atsState.rawText) && !wasReplaced(atsState, ws)) return "ats";
  return ws?.source_text ? "saved" : "new";
}
