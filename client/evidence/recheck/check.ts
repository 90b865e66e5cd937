// A written résumé in the same check that the upload went through.
import type { AtsCheck } from "../../../core/contract/ats";
import type { DeliverableSummary } from "../../../core/contract/deliverable";
import type { Workspace } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { ZM_ATS } from "../../ats/pipeline/zm-ats";

export type Checked = Pick<DeliverableSummary, "id" | "kind">;

/** While résumés of these kinds are being written, their check gets ready. */
export function wzPrepareChecks(kinds: readonly string[]): void {
  import("../../ats/pipeline/runs").then(
    (runs) => runs.prepareWrittenChecks(kinds),
    // The check itself asks again, and says when it cannot be loaded.
    () => {},
  );
}

/** Reads the PDF as it would be downloaded. No job is matched, and the device's own check stays as it is. */
export async function wzCheckDoc({ id, kind }: Checked): Promise<AtsCheck> {
  const source = { id, kind: kind === "ats_resume" ? kind : "recruiter_resume" } as const;
  const noSources = { original: null, documents: [] };
  const { check } = await ZM_ATS.analyzeSource(source, noSources, undefined, { match: false, store: false });
  return check;
}

/** The same, and the score is kept, unless the résumé has been changed meanwhile. */
export async function wzCheckGenerated(deliverable: Checked & Pick<DeliverableSummary, "revision">, ws?: Workspace) {
  const check = await wzCheckDoc(deliverable);
  await ceApi("ce_doc_score_save", { id: deliverable.id, revision: deliverable.revision, check });
  return { check, uploadScore: wzUploadScore(ws) };
}

export const wzUploadScore = (ws: Workspace | undefined) => ws?.ats_check?.score;
