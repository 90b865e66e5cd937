/*
 * Sorts documents into résumés and reports by their kind alone, and condenses one to the fields
 * that a list needs. The two guards are exact opposites, so filtering by one and then by the other
 * puts a document into one group and never into both.
 */
import type {
  Deliverable,
  DeliverableKind,
  DeliverableSummary,
  ResumeDeliverable,
  ResumeKind,
} from "../../core/contract/deliverable";
import { wordedIn } from "../../core/writing/with-model/own-text";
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
  coverLetter,
}: Deliverable): DeliverableSummary {
  const changesNeedingYou = change_log.filter((change) => change.approvalRequired).length;
  // A cover letter keeps its worded texts on itself, outside the change log, so both are counted;
  // without a letter the second part is 0.
  const worded = wordedIn(change_log).length + (coverLetter?.worded?.length ?? 0);
  const head = { id, kind, title, language, created_at, revision, quality };
  return { ...head, changes: change_log.length, changesNeedingYou, worded };
}
