/*
 * Puts a button on a tailored résumé that opens a dialog for following up an application already
 * sent. The list for the job is loaded on mount, because the button itself depends on it, and
 * again on opening, after a start or check, and when a case is left. Starting sends the intake
 * form and checking sends the id of a saved rescue; both then reload the list, from which the
 * dialog is drawn.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import type { RescueList } from "../../../core/contract/rescue";
import { ceApi } from "../../access/ce-api";
import { listen } from "../../common/events";
import { publish } from "../../common/surface";
import { CeStageIcon } from "../../documents/stage/icons";
import { leaveFullScreen } from "../../documents/stage/use-full-screen";
import type { OpportunityButtonProps } from "../../documents/viewer/later-pieces";
import { JobIntel } from "../../jobs/parts/JobIntel";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Notice } from "../../kit/notice/Notice";
import { useOpportunityAccess } from "../entry/use-access";
import { useRequestId, useRequests } from "../requests";
import { emptyIntake, type Intake, IntakeForm } from "./IntakeForm";
import "./rescue.css";
import { SavedRescue } from "./SavedRescue";

/**
 * Gives "" for other kinds of document and for a résumé without a job, and the access hook is told
 * so.
 */
const jobIdOf = (del: Deliverable) => (del.kind === "tailored_resume" ? (del.content.jobId ?? "") : "");

/** The "Rescue" button of a tailored résumé: one next step for an application that was sent and not answered. */
export function CeApplicationRescue({ del }: OpportunityButtonProps) {
  const jobId = jobIdOf(del);
  const accountId = useOpportunityAccess(jobId !== "");
  // Another account or document changes the key, so React mounts a new `Rescue` and no list, form
  // or request id carries over.
  return accountId ? <Rescue key={`${accountId} ${del.id}`} artifactId={del.id} jobId={jobId} /> : null;
}

function Rescue({ artifactId, jobId }: { artifactId: string; jobId: string }) {
  const [isOpen, setIsOpen] = useState(false);
  const [list, setList] = useState<RescueList>();
  const [form, setForm] = useState<Intake>();
  const { busy, error, request, drop } = useRequests();
  const startId = useRequestId();
  const evaluationId = useRequestId();

  const load = () =>
    request(
      () => ceApi("ce_rescue_list", { jobId }),
      (loaded) => {
        setList(loaded);
        const empty = emptyIntake(loaded);
        // A reload must not wipe what has been typed. While the first application is still "a1"
        // the form stays; once "a2" comes first, a blank one for it takes its place.
        setForm((typed) => (typed?.applicationId === empty?.applicationId ? typed : empty));
      },
    );

  const loadUnseen = useEffectEvent(() => void load());
  // The effect runs once per mount, and the event effect calls the current `load` without being
  // set up again on each render. What `listen` returns ends the subscription on unmount.
  useEffect(() => {
    loadUnseen();
    return listen("zm:case-left", loadUnseen);
  }, []);

  function open() {
    leaveFullScreen();
    setIsOpen(true);
    void load();
  }

  function close() {
    setIsOpen(false);
    // Dropping clears busy and error, and a late reply is ignored. The list and the typed form
    // stay for the next opening.
    drop();
  }

  function start() {
    // Repeats the condition of the disabled button, and also covers the time when there is no
    // form.
    if (!form?.submittedVersionConfirmed || !form.receiptNotAssumed) return;
    const fields = { ...form, artifactId, submittedVersionConfirmed: true, receiptNotAssumed: true } as const;
    // The id depends on the fields: an unchanged form sent again after a failure keeps it, while
    // an edited note gets a new one.
    void request(
      () => ceApi("ce_rescue_start", { ...fields, requestId: startId.for(fields) }),
      () => {
        startId.done();
        // Has to come before the reload, which would otherwise keep the typed form because its
        // application id is still the same.
        setForm(undefined);
        return load();
      },
    );
  }

  const evaluate = (rescueId: string) =>
    request(
      () => ceApi("ce_rescue_evaluate", { rescueId, requestId: evaluationId.for({ rescueId }) }),
      () => {
        // Released after success, so that a later check of the same rescue is a new one and not a
        // repeat answered with the old result.
        evaluationId.done();
        return load();
      },
    );

  // Until the first list has arrived there is no button, and a failed first load therefore shows
  // nothing either.
  if (!list || list.isDeclined) return null;
  const isConfirmed = form?.submittedVersionConfirmed && form.receiptNotAssumed;
  return (
    <>
      <Button
        variant="ghost"
        small
        title="Rescue an application you already sent: check the posting and replies, get one next step"
        onClick={open}
      >
        <CeStageIcon.rescue />
        <span>Rescue</span>
      </Button>
      {isOpen && (
        <ZmDialog
          art="review"
          wide
          title="Rescue an application you sent"
          onClose={close}
          actions={
            <>
              <Button variant="ghost" onClick={close}>
                Close
              </Button>
              {form && (
                <Button variant="coral" busy={busy} disabled={!isConfirmed} onClick={start}>
                  Start rescue check
                </Button>
              )}
            </>
          }
        >
          {list?.job && <JobIntel job={list.job} />}
          <p>
            Zelmora looks at what you already sent: whether the posting is still published, any replies it knows about,
            and how long it has been. It suggests one next step. It never writes to, emails or escalates to anyone, and
            a follow-up always needs your own approval in the opportunity case.
          </p>
          <Notice>{error}</Notice>
          {busy && <p role="status">Checking…</p>}
          {list && !list.applications.length && (
            <p>
              No application for this job is marked as sent. Mark it as applied in the job view first. Zelmora only
              rescues applications you confirm you sent.
            </p>
          )}
          {list?.rescues.map((rescue) => (
            <SavedRescue key={rescue.id} rescue={rescue} busy={busy} onCheck={() => void evaluate(rescue.id)} />
          ))}
          {form && <IntakeForm form={form} onChange={setForm} />}
        </ZmDialog>
      )}
    </>
  );
}

publish({ CeApplicationRescue });
