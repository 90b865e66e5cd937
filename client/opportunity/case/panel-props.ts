import type { OpportunityCaseDetail } from "../../../core/contract/opportunity";
import type { CaseTab } from "../../../core/opportunity/guide";

/** What every panel of a case gets. It may name only what it uses. */
export interface PanelProps {
  /** Replaced whole whenever the case is loaded again. */
  detail: OpportunityCaseDetail;
  /** Its tab is the selected one. All panels stay mounted, so that nothing typed in them is lost. */
  active: boolean;
  /**
   * Loads the case again and resolves when that is over; a failure shows in the dialog's error line. Call it in the
   * `receive` of `useRequests`, which leaves it out once the panel has gone.
   */
  onChanged: () => Promise<void>;
  onNavigate: (tab: CaseTab) => void;
}
