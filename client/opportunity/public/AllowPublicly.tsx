/*
 * Lists the claims saved with a case and lets the person allow them all for employers with one
 * button. The claims come from the case's own snapshot, and the case id is all that the request
 * names, so there is no choosing of single statements here.
 */
import type { OpportunityCase } from "../../../core/contract/opportunity";
import { ceApi } from "../../access/ce-api";
import { Notice } from "../../kit/notice/Notice";
import { Stack } from "../../kit/page/layout";
import { OperationButton } from "../OperationButton";
import { useRequests } from "../requests";

/**
 * An employer sees only what the person has allowed: where nothing is, it can be done on the spot. Every panel that
 * offers it hears of it by `useEvidenceChange`.
 */
export function AllowPublicly({ opportunity }: { opportunity: OpportunityCase }) {
  const { busy, error, request } = useRequests();
  const { id: caseId, evidence_snapshot } = opportunity;
  const { evidence } = evidence_snapshot;
  // With an empty snapshot there is nothing to allow, so the way to get a statement is explained
  // instead of a button being offered.
  if (!evidence.length)
    return (
      <p>
        No confirmed statement is saved with this case. Confirm what is true of your work under Evidence, tailor your
        resume again and start a new case.
      </p>
    );
  // The reply is not used here; a failure shows up in the notice through `error`.
  const allow = () => request(() => ceApi("ce_opportunity_allow_evidence", { id: caseId, confirm: true }));
  return (
    <Stack gap={3} className="oc-sheet">
      <p>
        Employers see only statements that you allow. You confirmed these; allow them, then choose which ones to use.
      </p>
      <ul className="oc-notes" translate="no">
        {evidence.map(({ id, claim }) => (
          <li key={id}>{claim}</li>
        ))}
      </ul>
      <Notice reveal>{error}</Notice>
      <div>
        <OperationButton variant="primary" icon="check" busy={busy} onClick={allow}>
          Allow all publicly
        </OperationButton>
      </div>
    </Stack>
  );
}
