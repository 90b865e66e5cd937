/*
 * Shows one row with two buttons, the name and the eye, that both run the same open step. On a
 * click it fetches the package, passes it through ceCheckPackage, builds one report in the browser
 * from its matchRounds and hands that to onOpen. Nothing is fetched before the click, so each
 * opening works from rounds read at that moment.
 */
import type { Deliverable } from "../../../../core/contract/deliverable";
import { ceApi } from "../../../access/ce-api";
import { ceCheckPackage } from "../../../access/evidence-state";
import { jobMatchesReport } from "../../../documents/pdf/job-matches";
import { type SetError, useWork } from "../../../workspace/parts/use-work";
import { Action } from "../../package/DocumentRow";
import "../../package/rows.css";
import { WzResIcon } from "../../recheck/WzResIcon";

interface Props {
  onOpen: (report: Deliverable<"job_matches">) => void;
  setError: SetError;
}

/** A row like those of the documents: it opens every saved round of this résumé as one report. */
export function WzMatchesReport({ onOpen, setError }: Props) {
  const { busy, attempt } = useWork(setError);

  async function open() {
    // The name button is not disabled while a fetch runs, so this check is what ignores a further
    // click on it.
    if (busy) return;
    // Fetching, checking and building all sit inside attempt, so a failure in one of them goes to
    // setError and onOpen is not reached.
    await attempt(async () => onOpen(jobMatchesReport(ceCheckPackage(await ceApi("ce_package", {})).matchRounds)));
  }

  return (
    <ul className="card wz-rows">
      <li>
        <div className="wz-res done">
          <WzResIcon kind="job_matches" status="done" />
          <div className="wz-res-text">
            <div className="wz-res-title">
              <button
                type="button"
                className="wz-res-name"
                aria-label="Open all saved rounds of job matches"
                onClick={open}
              >
                Job matches, round 01 to latest
              </button>
            </div>
            <div className="wz-res-status">All saved rounds for this resume. Preview and download as PDF.</div>
          </div>
          <div className="wz-res-actions">
            <Action icon="eye" tip="Open the rounds" label="Open all saved rounds" busy={busy} onClick={open} />
          </div>
        </div>
      </li>
    </ul>
  );
}
