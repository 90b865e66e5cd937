// Which of somebody's documents are current, and which a newer one has replaced.
import type { DeliverableKind, DeliverableSummary } from "../../../core/contract/deliverable";

export const isCurrent = (deliverable: DeliverableSummary) => !deliverable.superseded_at;

const SIDE_BY_SIDE: readonly DeliverableKind[] = ["case_study", "tailored_resume"];

type Place = Pick<DeliverableSummary, "kind" | "language">;

/** Of most kinds a language has one document: the newest. */
export const replaces = (newer: Place, older: Place) =>
  newer.kind === older.kind && newer.language === older.language && !SIDE_BY_SIDE.includes(newer.kind);

/** The list as the backend has it once a document was written. One that came back unchanged keeps its score. */
export function withWritten(
  dels: readonly DeliverableSummary[],
  deliverable: DeliverableSummary,
): DeliverableSummary[] {
  const known = dels.find(({ id }) => id === deliverable.id);
  const others = dels
    .filter((other) => other !== known)
    .map((other) => (replaces(deliverable, other) ? { superseded_at: deliverable.created_at, ...other } : other));
  return [{ ...known, ...deliverable }, ...others];
}
