import type { DeliverableSummary } from "../../../core/contract/deliverable";

/** An English ATS résumé as the workspace lists it, unless the fields say otherwise. */
export function listed(id: string, fields: Partial<DeliverableSummary> = {}): DeliverableSummary {
  const head = { id, kind: "ats_resume", title: `Document ${id}`, language: "en", revision: 1 } as const;
  return { ...head, created_at: "2026-03-05T10:00:00Z", quality: {}, changes: 0, changesNeedingYou: 0, ...fields };
}

/** As much of a written document as a run reads. */
export const written = (id: string, fields?: Partial<DeliverableSummary>) => ({
  ...listed(id, fields),
  change_log: [],
});
