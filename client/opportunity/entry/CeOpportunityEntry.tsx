/*
 * Offers the way from a tailored résumé into an opportunity case, either from the open document or
 * from a copy that was just made. Both paths first ask the access hooks, and render nothing until
 * those say yes. After that `useCaseDialog` creates or loads the case and hands back the `view`
 * that each host has to render. Somebody without an account is led through signing in first.
 */
import { useState } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import type { CaseSummary } from "../../../core/contract/opportunity";
import { ceCaseStatus, labelIn } from "../../../core/opportunity/tables";
import { useAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";
import { ZmAuthDialog } from "../../access/ZmAuthDialog";
import { keepSignInPlace } from "../../common/auth-return";
import { publish } from "../../common/surface";
import { leaveFullScreen } from "../../documents/stage/use-full-screen";
import type { CaseOfferProps, OpportunityButtonProps } from "../../documents/viewer/later-pieces";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import type { Requests } from "../requests";
import { CeCases } from "./CeCases";
import "./entry.css";
import { useOpportunityAccess, useOpportunityOffer } from "./use-access";
import { useCaseDialog } from "./use-case-dialog";

/**
 * A résumé without sections does not count. The hook below then gets false and asks the server
 * nothing, so other kinds of document cost no request.
 */
const isEligible = (del: Deliverable) => del.kind === "tailored_resume" && del.content.doc.sections.length > 0;

/** The "Case" button of a tailored résumé, with the dialog that it opens. */
export function CeOpportunityEntry({ del }: OpportunityButtonProps) {
  // Undefined while the question is still open as well as after a refusal, so the button appears
  // only once access is confirmed for this very account.
  const accountId = useOpportunityAccess(isEligible(del));
  // Another account or another résumé starts afresh: nothing of the last one stays on screen or arrives late.
  return accountId ? <Entry key={`${accountId} ${del.id}`} artifactId={del.id} title={del.title} /> : null;
}

/** The same beside a copy that has just been tailored, with what it is good for. */
export function CeCaseOffer({ artifactId, job }: CaseOfferProps) {
  const { account } = useAuth();
  // Both hooks run before this return, as hooks must run in the same order on each render. Signing
  // in changes who is asked about, so the offer disappears until the answer for the new account is
  // in, and comes back as `SendFromHere`.
  if (!useOpportunityOffer()) return null;
  return account ? (
    <SendFromHere key={`${account.id} ${artifactId}`} artifactId={artifactId} />
  ) : (
    <AccountFirst job={job} />
  );
}

/** The copy stays where it is meanwhile, and is the account's afterwards. */
function AccountFirst({ job }: Pick<CaseOfferProps, "job">) {
  // Tells only whether the sign-in dialog is open. Finishing and cancelling both just close it;
  // the switch to the sending button comes from the account changing in the parent.
  const [isAsked, setIsAsked] = useState(false);
  const close = () => setIsAsked(false);
  return (
    <Row gap={2}>
      <Button
        small
        icon="send"
        onClick={() => {
          // The job is handed over before the dialog opens, so that this has happened by the time
          // any sign-in can begin.
          keepSignInPlace(job);
          setIsAsked(true);
        }}
      >
        Send this application
      </Button>
      <span className="dim">With a free account</span>
      {isAsked && (
        <ZmAuthDialog
          title="Sign in to send your application"
          message="Your tailored resume and your letter stay here while you do."
          onDone={close}
          onClose={close}
        />
      )}
    </Row>
  );
}

/**
 * Creates a case with one click, without the introductory dialog that `Entry` shows. No callback
 * goes to `useCaseDialog`, because there is no list behind the case to close: closing it leaves
 * the button standing.
 */
function SendFromHere({ artifactId }: Pick<CaseOfferProps, "artifactId">) {
  const { requests, create, view } = useCaseDialog();
  return (
    <>
      <Row>
        <Button small icon="send" busy={requests.busy} onClick={() => create(artifactId)}>
          Send this application
        </Button>
      </Row>
      <Notice>{requests.error}</Notice>
      {view}
    </>
  );
}

function Entry({ artifactId, title }: { artifactId: string; title: string }) {
  // Stays true while a case is on screen; the start dialog is merely held back by `isShown`. The
  // callback given to `useCaseDialog` resets it, so closing a case ends both dialogs and does not
  // return to the list.
  const [isListed, setIsListed] = useState(false);
  // Empty both before the first answer and when there are no saved cases; the dialog leaves the
  // section out either way. Cases from an earlier opening stay visible while the list is fetched
  // again.
  const [cases, setCases] = useState<CaseSummary[]>([]);
  const { requests, isShown, load, create, close, view } = useCaseDialog(() => setIsListed(false));

  function open() {
    leaveFullScreen();
    setIsListed(true);
    // The dialog is already open at this point and fills in when the answer comes. The server
    // lists cases of the whole account, so they are narrowed to this résumé: from cases for the
    // artifacts a, b and a, two remain for a.
    void requests.request(
      () => ceApi("ce_opportunity_list"),
      ({ opportunities }) => setCases(opportunities.filter(({ artifact_id }) => artifact_id === artifactId)),
    );
  }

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
      {isListed && !isShown && (
        <StartDialog {...{ title, cases, requests }} create={() => create(artifactId)} onOpen={load} onClose={close} />
      )}
      {view}
    </>
  );
}

interface StartDialogProps {
  title: string;
  cases: readonly CaseSummary[];
  /**
   * The same object that the case dialog uses, so `busy` covers listing, creating and opening
   * alike, and a failure of any of them is reported in this dialog while it is up.
   */
  requests: Requests;
  /**
   * Takes no argument: `Entry` binds the artifact id, and the dialog needs only the title to show.
   */
  create: () => void;
  onOpen: (id: string) => void;
  onClose: () => void;
}

/**
 * Keeps no state of its own. Creating or opening a case makes `isShown` true in `Entry`, which
 * takes this dialog away; it never has to close itself after a success.
 */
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

// Runs when the module is loaded. The shorthand makes each component's name its key, so renaming
// one here also changes the name under which it is published.
publish({ CeOpportunityEntry, CeCaseOffer, CeCases });
