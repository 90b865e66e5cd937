import type {
  Deliverable,
  DeliverableKind,
  DeliverableSummary,
  ResumeDeliverable,
  ResumeKind,
} from "../../core/contract/deliverable";
import { ceIsResume } from "../kit/career/texts";

/** What is no résumé is shown and saved as a report. */
export type ReportDeliverable = Deliverable<Exclude<DeliverableKind, ResumeKind>>;

export const isResume = (deliverable: Deliverable): deliverable is ResumeDeliverable => ceIsResume(deliverable.kind);
export const isReport = (deliverable: Deliverable): deliverable is ReportDeliverable => !isResume(deliverable);

/** A document as the workspace lists it. */
export function summaryOf({
  id,
  kind,
  title,
  language,
  created_at,
  revision,
  quality,
  change_log,
}: Deliverable): DeliverableSummary {
  const changesNeedingYou = change_log.filter((change) => change.approvalRequired).length;
  return { id, kind, title, language, created_at, revision, quality, changes: change_log.length, changesNeedingYou };
}
