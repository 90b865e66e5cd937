/*
 * Offers a button for each end that `endsOf` still allows from the present status, and at times
 * one more that reports the interview as held. Both kinds of press run through the same
 * `useRequests`, so they share one busy state and one error line. Both also pass `onChanged` as
 * the receiver, which loads the case again; no status is changed here by hand.
 */
import type { CaseEnd } from "../../../core/contract/opportunity";
import { endsOf } from "../../../core/opportunity/status";
import { ceApi } from "../../access/ce-api";
import { Notice } from "../../kit/notice/Notice";
import { Row } from "../../kit/page/layout";
import { agrees } from "../mail/use-mail-panel";
import { OperationButton } from "../OperationButton";
import { useRequests } from "../requests";
import type { PanelProps } from "./panel-props";

const ENDS: Record<CaseEnd, string> = {
  HIRED: "I got the job",
  DECLINED: "They declined",
  WITHDRAWN: "I no longer want it",
};

/** Much is said on the telephone or in another mailbox: then the person's own word ends the case. */
export function HowItEnded({ detail, onChanged }: Pick<PanelProps, "detail" | "onChanged">) {
  const { busy, error, request } = useRequests();
  const tell = (end: CaseEnd) => {
    // Refusing the question returns before anything is sent, so the case stays as it is.
    if (!agrees("Close this case? Nothing more is drafted or sent from it.")) return;
    return request(() => ceApi("ce_opportunity_end", { id: detail.opportunity.id, end, confirm: true }), onChanged);
  };
  const { opportunity, interview, events } = detail;
  // Just the last event counts: with INTERVIEW_HELD at the end the waiting button is left out.
  // With no events `at(-1)` gives undefined and this is false.
  const isWaiting = events.at(-1)?.event_type === "INTERVIEW_HELD";
  const wait = () =>
    request(() => ceApi("ce_opportunity_interview_held", { id: opportunity.id, confirm: true }), onChanged);
  return (
    <>
      <Row gap={2}>
        {opportunity.status === "INTERVIEW" && interview?.isOver && !isWaiting && (
          <OperationButton busy={busy} onClick={wait}>
            I am waiting to hear
          </OperationButton>
        )}
        {endsOf(opportunity.status).map((end) => (
          <OperationButton key={end} busy={busy} onClick={() => tell(end)}>
            {ENDS[end]}
          </OperationButton>
        ))}
      </Row>
      <Notice>{error}</Notice>
    </>
  );
}
