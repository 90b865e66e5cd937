/*
 * Draws one finding as a badge beside up to three paragraphs. The severity picks the badge's
 * colour and its word from two tables with the same keys; title, detail and fix each drop their
 * paragraph when empty.
 */
import type { Severity } from "../../../core/contract/findings";
import type { CeTone } from "../../kit/career/vocabulary";
import { CeBadge } from "../../kit/career/widgets";
import "./issue.css";

/**
 * The Record type demands a tone for each severity, so a new level doesn't compile until it has
 * one.
 */
export const CE_SEV_TONE: Record<Severity, CeTone> = {
  critical: "red",
  high: "coral",
  medium: "amber",
  low: "neutral",
};

const SEVERITY_LABELS = { critical: "Critical", high: "High", medium: "Medium", low: "Low" };

interface Props {
  severity: Severity;
  title?: string;
  detail?: string;
  fix?: string;
  /**
   * Only `ats_check` shows a pill, and it stands inside the title's paragraph: without a title
   * there is none.
   */
  source?: string;
}

/** One finding: how grave it is, what it is and what mends it. Rows in a row are set apart by a line. */
export function CeIssue({ severity, title, detail, fix, source }: Props) {
  return (
    <div className="ce-issue">
      <CeBadge tone={CE_SEV_TONE[severity]}>{SEVERITY_LABELS[severity]}</CeBadge>
      <div>
        {title && (
          <p className="ce-issue-title">
            <strong translate="no">{title}</strong>
            {source === "ats_check" && <span className="pill">measured by the ATS check</span>}
          </p>
        )}
        {detail && (
          <p className="dim" translate="no">
            {detail}
          </p>
        )}
        {fix && (
          <p>
            <b>Fix:</b> <span translate="no">{fix}</span>
          </p>
        )}
      </div>
    </div>
  );
}
