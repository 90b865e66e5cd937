/*
 * Fetches the opportunity cases of an account, lists them in a dialog and opens one of them. The
 * list is asked for once on mount, narrowed to `jobId` where one is given, and kept in state.
 * `useCaseDialog` supplies the request state, the loader and the case itself, so listing and
 * opening share one `busy` and one `error`. The list dialog gives way as soon as a case is shown.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { CaseSummary } from "../../../core/contract/opportunity";
import { ceCaseStatus, labelIn } from "../../../core/opportunity/tables";
import { ceApi } from "../../access/ce-api";
import type { CasesProps } from "../../access/later-pieces";
import { dotted } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Notice } from "../../kit/notice/Notice";
import { Stack } from "../../kit/page/layout";
import "./entry.css";
import { useCaseDialog } from "./use-case-dialog";

/** The applications of an account. Where there is only one to choose, it opens by itself. */
export function CeCases({ jobId, onClose }: CasesProps) {
  // Undefined until an answer arrives, which is not the same as empty: "None yet" appears only for
  // a list that came back with nothing in it for this job.
  const [cases, setCases] = useState<CaseSummary[]>();
  const { requests, isShown, load, close, view } = useCaseDialog(onClose);
  const { busy, error, request } = requests;

  const open = useEffectEvent(() =>
    request(
      () => ceApi("ce_opportunity_list"),
      ({ opportunities }) => {
        const found = opportunities.filter(({ job_id }) => !jobId || job_id === jobId);
        setCases(found);
        const [newest, ...others] = found;
        // Nothing here sorts, so the first row is taken as the newest. With a `jobId` it opens
        // even if others match; without one, a single case opens and two stay a list to choose
        // from.
        if (newest && (jobId || !others.length)) return load(newest.id);
      },
    ),
  );
  useEffect(() => void open(), []);

  return (
    <>
      {!isShown && (
        <ZmDialog art="match" title="Your applications" onClose={close}>
          <Notice>{error}</Notice>
          {busy && <p role="status">Loading your applications…</p>}
          {cases?.length === 0 && (
            <p>None yet. Tailor your resume for a job: beside the copy stands how to send it from here.</p>
          )}
          <Stack as="ul" gap={2}>
            {cases?.map(({ id, role_title, company_name, created_at, status }) => (
              <li key={id} className="oc-saved">
                <Button variant="link" disabled={busy} onClick={() => load(id)}>
                  <span translate="no">{dotted(role_title, company_name)}</span>
                </Button>
                <span translate="no">{ceDate(created_at)}</span>
                <span className="pill">{labelIn(ceCaseStatus, status)}</span>
              </li>
            ))}
          </Stack>
        </ZmDialog>
      )}
      {view}
    </>
  );
}
