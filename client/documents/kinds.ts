import type { Deliverable, DeliverableKind, ResumeDeliverable, ResumeKind } from "../../core/contract/deliverable";
import { ceIsResume } from "../kit/career/texts";

/** What is no résumé is shown and saved as a report. */
export type ReportDeliverable = Deliverable<Exclude<DeliverableKind, ResumeKind>>;

export const isResume = (del: Deliverable): del is ResumeDeliverable => ceIsResume(del.kind);
export const isReport = (del: Deliverable): del is ReportDeliverable => !isResume(del);
