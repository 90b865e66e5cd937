import { Activity, useState } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import type { CaseSummary, OpportunityCaseDetail } from "../../../core/contract/opportunity";
import { ceCaseStatus, labelIn } from "../../../core/opportunity/tables";
import { useAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";
import { send } from "../../common/events";
import { useLangSwitch } from "../../common/lang";
import { publish } from "../../common/surface";
import { leaveFullScreen } from "../../documents/stage/use-full-screen";
import type { CaseOfferProps, OpportunityButtonProps } from "../../documents/viewer/later-pieces";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import { CaseView } from "../case/CaseView";
import { type Requests, useRequests } from "../requests";
import "./entry.css";
import { useOpportunityAccess } from "./use-access";

const isEligible = (del: Deliverable) => del.kind === "tailored_resume" && del.content.doc.sections.length > 0;

/** The "Case" button of a tailored résumé, with the dialog that it opens. */
export function CeOpportunityEntry({ del }: OpportunityButtonProps) {
  const accountId = useOpportunityAccess(isEligible(del));
  // Another account or another résumé starts afresh: nothing of the last one stays on screen or arrives late.
  return accountId ? <Entry key={`${accountId} ${del.id}`} artifactId={del.id} title={del.title} /> : null;
}

/** The same beside a copy that has just been tailored, with what it is good for. */
export function CeCaseOffer(props: CaseOfferProps) {
  const { account } = useAuth();
  const accountId = useOpportunityAccess(true);
  if (!account) return <p className="dim">With an account you can send this application from here and follow it up.</p>;
  if (!accountId) return null;
  return (
    <Row gap={2}>
      <Entry key={`${accountId} ${props.artifactId}`} {...props} />
      <span className="dim">Send this application from here and follow it up.</span>
    </Row>
  );
}

function Entry({ artifactId, title }: CaseOfferProps) {
  const [shown, setShown] = useState<"list" | "case">();
  const [cases, setCases] = useState<CaseSummary[]>([]);
  /** Of the last case that was shown. */
  const [detail, setDetail] = useState<OpportunityCaseDetail>();
  const requests = useRequests();
  const { request, drop } = requests;

  function open() {
    leaveFullScreen();
    setShown("list");
    void request(
      () => ceApi("ce_opportunity_list"),
      ({ opportunities }) => setCases(opportunities.filter(({ artifact_id }) => artifact_id === artifactId)),
    );
  }

  function close() {
    setShown(undefined);
    drop();
    send("zm:case-left");
  }

  function show(loaded: OpportunityCaseDetail) {
    setDetail(loaded);
    setShown("case");
  }
  const load = (id: string) => request(() => ceApi("ce_opportunity_get", { id }), show);

  /** For panels. One that finishes late must not bring its case back over the one that is shown by then. */
  const reload = (id: string) =>
    request(
      () => ceApi("ce_opportunity_get", { id }),
      (loaded) => setDetail((last) => (last?.opportunity.id === id ? loaded : last)),
    );

  // A fit review speaks the language in which it is asked for.
  useLangSwitch(() => shown === "case" && detail && void reload(detail.opportunity.id));

  const create = () =>
    request(
      () => ceApi("ce_opportunity_create", { artifactId, confirm: true }),
      ({ opportunity }) => {
        show({ opportunity, events: [], observations: [], reviews: [], relatedListings: [] });
        return load(opportunity.id);
      },
    );

  return (
    <>
      <Button
        variant="ghost"
        small
        icon="briefcase"
        title="Opportunity case: check the vacancy, review your fit and prepare this application"
        onClick={open}
      >
        Case
      </Button>
      {shown === "list" && <StartDialog {...{ title, cases, requests, create }} onOpen={load} onClose={close} />}
      {detail && (
        // A closed case keeps what was half-typed until another one is opened.
        <Activity mode={shown === "case" ? "visible" : "hidden"}>
          <CaseView
            key={detail.opportunity.id}
            detail={detail}
            requests={requests}
            onChanged={() => reload(detail.opportunity.id)}
            onClose={close}
          />
        </Activity>
      )}
    </>
  );
}

interface StartDialogProps {
  title: string;
  cases: readonly CaseSummary[];
  requests: Requests;
  create: () => void;
  onOpen: (id: string) => void;
  onClose: () => void;
}

function StartDialog({ title, cases, requests: { busy, error }, create, onOpen, onClose }: StartDialogProps) {
  return (
    <ZmDialog
      art="match"
      wide
      title="Start an opportunity case"
      onClose={onClose}
      actions={
        <>
          <Button variant="ghost" onClick={onClose}>
            Close
          </Button>
          <Button variant="coral" busy={busy} onClick={create}>
            Create opportunity case
          </Button>
        </>
      }
    >
      <Notice>{error}</Notice>
      {busy && <p role="status">Loading opportunity case…</p>}
      <p>
        An opportunity case turns this tailored resume and its job into one place to work from: check that the vacancy
        is still live, review your fit, prepare the application and keep a record.
      </p>
      <strong translate="no">{title}</strong>
      <ul className="oc-promises">
        <li>Your resume is not changed</li>
        <li>Nothing is sent to an employer without your approval.</li>
      </ul>
      {cases.length > 0 && (
        <Stack as="section" gap={2} aria-label="Saved opportunity cases">
          <h3>Saved opportunity cases</h3>
          <Stack as="ul" gap={2}>
            {cases.map(({ id, created_at, status }) => (
              <li key={id} className="oc-saved">
                <Button small disabled={busy} onClick={() => onOpen(id)}>
                  Open saved case
                </Button>
                <span translate="no">{ceDate(created_at)}</span>
                <span className="pill">{labelIn(ceCaseStatus, status)}</span>
              </li>
            ))}
          </Stack>
        </Stack>
      )}
    </ZmDialog>
  );
}

publish({ CeOpportunityEntry, CeCaseOffer });
