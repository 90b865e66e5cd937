/*
 * Saves a resume together with the revision that the edit started from. A refusal for a stale
 * revision becomes a normal result holding the backend's document; other failures are thrown on.
 */
import type { ResumeDeliverable } from "../../core/contract/deliverable";
import type { ResumeDoc } from "../../core/contract/resume";
import { ceApi } from "../access/ce-api";
import { BackendError } from "../access/workspace-request";
import type { Refusal } from "../common/answer";

interface SaveOutcome {
  /** False when a later revision was saved meanwhile. */
  isSaved: boolean;
  /** What the backend holds now. */
  deliverable: ResumeDeliverable;
}

const isStale = (refusal: Refusal): refusal is { deliverable: ResumeDeliverable } => refusal.code === "stale_revision";

export async function saveDocument(id: string, doc: ResumeDoc, baseRevision: number): Promise<SaveOutcome> {
  try {
    // The await must stay inside the try: a promise returned without it would reject past the
    // catch.
    return { isSaved: true, ...(await ceApi("ce_save_document", { id, doc, baseRevision })) };
  } catch (failure) {
    if (!(failure instanceof BackendError && isStale(failure.data))) throw failure;
    return { isSaved: false, deliverable: failure.data.deliverable };
  }
}
