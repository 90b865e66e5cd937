/*
 * Maps the status of a case to the panels that stand in its tabs, as plain data. `PANELS` pairs
 * tabs with components and a condition on the status, and `CASE_TABS` gives the tabs their order,
 * label and icon. The two meet through the tab's id. A panel that a status keeps away has a
 * counterpart from `unavailable` in the interview and proof tabs, so these are not left empty.
 */
import type { ComponentType } from "react";
import type { CaseStatus } from "../../../core/contract/opportunity";
import type { CaseTab } from "../../../core/opportunity/guide";
import { hasProofPacks, isClosed, isInterviewReady, isPrepared } from "../../../core/opportunity/status";
import type { IconName } from "../../kit/icons";
import { CeOpportunityCrossBorder } from "../cross-border/CeOpportunityCrossBorder";
import { CeOpportunityInterview } from "../interview/CeOpportunityInterview";
import { CeOpportunityActions } from "../mail/MailPanel";
import { CeOpportunityPreparation } from "../prepare/Preparation";
import { CeOpportunityProofPack } from "../proof/CeOpportunityProofPack";
import { FitReviewPanel } from "../review/FitReviewPanel";
import { VacancyPanel } from "../vacancy/VacancyPanel";
import { OverviewPanel } from "./OverviewPanel";
import type { PanelProps } from "./panel-props";
import { RecordPanel } from "./RecordPanel";
import { NoInterviewAnyMore, NoInterviewYet, NoProofPacks } from "./unavailable";

/**
 * Conditions of one tab have to be read together. For "prepare", a closed case shows the sending
 * panel alone, a prepared one that is still open shows sending above preparation, and an earlier
 * one shows preparation alone. For "interview", the middle condition negates the two others, so at
 * least one panel shows for whatever status.
 */
interface CasePanel {
  tab: CaseTab;
  /**
   * Gets the full props, but a component that declares fewer of them, or none, fits here as well.
   */
  Panel: ComponentType<PanelProps>;
  /** Without it the panel is always there. */
  shows?: (status: CaseStatus) => boolean;
  /** It forgets what was typed and reads again when the case's status changes. */
  startsAfreshWithStatus?: true;
}

/** Panels of the same tab stand one below the other, in this order. */
export const PANELS: readonly CasePanel[] = [
  { tab: "overview", Panel: OverviewPanel },
  { tab: "vacancy", Panel: VacancyPanel },
  { tab: "review", Panel: FitReviewPanel },
  // Once a package is accepted, sending it is what comes next.
  { tab: "prepare", Panel: CeOpportunityActions, shows: (status) => isPrepared(status) || isClosed(status) },
  { tab: "prepare", Panel: CeOpportunityPreparation, shows: (status) => !isClosed(status) },
  { tab: "interview", Panel: NoInterviewAnyMore, shows: isClosed },
  { tab: "interview", Panel: NoInterviewYet, shows: (status) => !isInterviewReady(status) && !isClosed(status) },
  { tab: "interview", Panel: CeOpportunityInterview, shows: isInterviewReady },
  { tab: "crossborder", Panel: CeOpportunityCrossBorder, startsAfreshWithStatus: true },
  { tab: "proof", Panel: NoProofPacks, shows: (status) => !hasProofPacks(status) },
  { tab: "proof", Panel: CeOpportunityProofPack, shows: hasProofPacks },
  { tab: "record", Panel: RecordPanel },
];

/**
 * "posting" has no entry in `PANELS`. Its `controls` names the id of the section that
 * `PostingPane` renders, so the two must be changed together.
 */
export const CASE_TABS: readonly { id: CaseTab; label: string; icon: IconName; controls?: string }[] = [
  { id: "overview", label: "Overview", icon: "grid" },
  { id: "vacancy", label: "Vacancy", icon: "globe" },
  { id: "review", label: "Fit review", icon: "target" },
  { id: "prepare", label: "Prepare & send", icon: "send" },
  { id: "interview", label: "Interview", icon: "calendar" },
  { id: "crossborder", label: "Cross-border", icon: "pin" },
  { id: "proof", label: "Proof pack", icon: "shield" },
  { id: "record", label: "Record", icon: "book" },
  // Only where the posting does not fit beside the case.
  { id: "posting", label: "Job posting", icon: "file", controls: "oc-jd" },
];
