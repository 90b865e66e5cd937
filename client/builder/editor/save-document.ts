import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import type { ResumeDoc } from "../../../core/contract/resume";
import { ceApi } from "../../access/ce-api";
import { BackendError, postWorkspace } from "../../access/workspace-request";
import { isResume } from "../../documents/kinds";

interface SaveOutcome {
  /** False when a later revision was saved meanwhile. */
  isSaved: boolean;
  /** What the backend holds now. */
  deliverable: ResumeDeliverable;
}

export async function saveDocument(id: string, doc: ResumeDoc, baseRevision: number): Promise<SaveOutcome> {
  try {
    return { isSaved: true, ...(await ceApi("ce_save_document", { id, doc, baseRevision })) };
  } catch (failure) {
    if (!(failure instanceof BackendError && failure.data.code === "stale_revision")) throw failure;
    // Without the evidence in work, which the other tab may have changed as well.
    const { deliverable } = await postWorkspace("ce_get_deliverable", { id });
    if (!isResume(deliverable)) throw failure;
    return { isSaved: false, deliverable };
  }
}
