import { useState } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import type { RescueCheck, RescueIntake, RescueList } from "../../../core/contract/rescue";
import { isDirect } from "../../../core/opportunity/rescue";
import {
  ceRescueChannels,
  ceRescueOutcome,
  ceRescuePrior,
  ceRescueReason,
  LONGEST_RESCUE_NOTE,
  RESCUE_CHANNELS,
  RESCUE_PRIOR,
} from "../../../core/opportunity/rescue-tables";
import { ceApi } from "../../access/ce-api";
import { safeHref } from "../../common/links";
import { publish } from "../../common/surface";
import { CeStageIcon } from "../../documents/stage/icons";
import { leaveFullScreen } from "../../documents/stage/use-full-screen";
import type { OpportunityButtonProps } from "../../documents/viewer/later-pieces";
import { JobIntel } from "../../jobs/parts/JobIntel";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { TextArea } from "../../kit/fields/TextArea";
import { Tick } from "../../kit/fields/Tick";
import { Notice } from "../../kit/notice/Notice";
import { Columns, Stack } from "../../kit/page/layout";
import { useOpportunityAccess } from "../entry/use-access";
import { useRequestId, useRequests } from "../requests";
import "./rescue.css";

const jobIdOf = (del: Deliverable) => (del.kind === "tailored_resume" ? (del.content.jobId ?? "") : "");

/** The "Rescue" button of a tailored résumé: one next step for an application that was sent and not answered. */
export function CeApplicationRescue({ del }: OpportunityButtonProps) {
  const jobId = jobIdOf(del);
  const accountId = useOpportunityAccess(jobId !== "");
  return accountId ? <Rescue key={`${accountId} ${del.id}`} artifactId={del.id} jobId={jobId} /> : null;
}

interface Form extends RescueIntake {
  applicationId: string;
  submittedVersionConfirmed: boolean;
  receiptNotAssumed: boolean;
}

function formFor({ applications: [application] }: RescueList): Form | undefined {
  return (
    application && {
      ...{ applicationId: application.id, appliedOn: application.applied_on?.slice(0, 10) ?? "" },
      ...{ channel: "JOB_BOARD", contactConfirmed: false },
      ...{ communicationScope: false, priorCommunication: "NONE", note: "" },
      ...{ submittedVersionConfirmed: false, receiptNotAssumed: false },
    }
  );
}

function Rescue({ artifactId, jobId }: { artifactId: string; jobId: string }) {
  const [isOpen, setIsOpen] = useState(false);
  const [list, setList] = useState<RescueList>();
  const [form, setForm] = useState<Form>();
  const { busy, error, request, drop } = useRequests();
  const startId = useRequestId();
  const evaluationId = useRequestId();

  const load = () =>
    request(
      () => ceApi("ce_rescue_list", { jobId }),
      (loaded) => {
        setList(loaded);
        setForm(formFor(loaded));
      },
    );

  function open() {
    leaveFullScreen();
    setIsOpen(true);
    void load();
  }

  function close() {
    setIsOpen(false);
    drop();
  }

  function start() {
    if (!form?.submittedVersionConfirmed || !form.receiptNotAssumed) return;
    const fields = { ...form, artifactId, submittedVersionConfirmed: true, receiptNotAssumed: true } as const;
    void request(
      () => ceApi("ce_rescue_start", { ...fields, requestId: startId.for(fields) }),
      () => {
        startId.done();
        return load();
      },
    );
  }

  const evaluate = (rescueId: string) =>
    request(
      () => ceApi("ce_rescue_evaluate", { rescueId, requestId: evaluationId.for({ rescueId }) }),
      () => {
        evaluationId.done();
        return load();
      },
    );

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

const VACANCY_FOUND: Partial<Record<string, string>> = {
  OPEN_OBSERVED: "Posting observed on employer board",
  CLOSED_OBSERVED: "Posting no longer published at this endpoint",
  SOURCE_UNAVAILABLE: "Vacancy source unavailable",
};

interface SavedRescueProps {
  rescue: RescueCheck;
  busy: boolean;
  onCheck: () => void;
}

function SavedRescue({ rescue, busy, onCheck }: SavedRescueProps) {
  const { revision, created_at, intake, latestEvaluation } = rescue;
  return (
    <Stack as="section" gap={2} className="rescue-saved" aria-label="Saved rescue">
      <p>
        <strong>{`Rescue ${revision}`}</strong>
        {" · "}
        <span translate="no">{ceDate(created_at)}</span>
        {" · "}
        <span>{ceRescueChannels[intake.channel]}</span>
      </p>
      {latestEvaluation ? <Advice {...latestEvaluation} /> : <p>Not checked yet.</p>}
      <Button small disabled={busy} onClick={onCheck}>
        Check now
      </Button>
    </Stack>
  );
}

function Advice({ created_at, vacancy, result }: NonNullable<RescueCheck["latestEvaluation"]>) {
  const { recommendation, reason, dueAt, alternatives } = result;
  return (
    <>
      <strong className="rescue-advice">{ceRescueOutcome[recommendation]}</strong>
      <p>{ceRescueReason[reason]}</p>
      {dueAt && (
        <p>
          <span>Earliest follow-up:</span> <span translate="no">{ceDate(dueAt)}</span>
        </p>
      )}
      <p className="dim">
        <span>Vacancy check:</span> <span>{VACANCY_FOUND[vacancy.status] ?? "Vacancy status unknown"}</span>
        {" · "}
        <span translate="no">{ceDate(created_at)}</span>
      </p>
      {alternatives.length > 0 && (
        <Disclosure look="inline" title="Other listings from this company (catalog only, not checked as open)">
          <ul className="rescue-others" translate="no">
            {alternatives.map(({ jobId, title, url }) => {
              const href = safeHref(url);
              return (
                <li key={jobId}>
                  {href ? (
                    <a href={href} target="_blank" rel="noopener noreferrer">
                      {title}
                    </a>
                  ) : (
                    title
                  )}
                </li>
              );
            })}
          </ul>
        </Disclosure>
      )}
      <p className="dim">
        Nothing was sent. The application tracker is your own record, not proof the employer received it.
      </p>
    </>
  );
}

const CHANNELS = RESCUE_CHANNELS.map((value) => ({ value, label: ceRescueChannels[value] }));
const PRIOR = RESCUE_PRIOR.map((value) => ({ value, label: ceRescuePrior[value] }));

function IntakeForm({ form, onChange }: { form: Form; onChange: (form: Form) => void }) {
  const set = (change: Partial<Form>) => onChange({ ...form, ...change });
  return (
    <Stack as="section" gap={3} aria-label="New rescue check">
      <h3>Tell Zelmora about this application</h3>
      <Columns least={200} gap={3}>
        <Field
          label="Date you sent it"
          type="date"
          value={form.appliedOn}
          onChange={(appliedOn) => set({ appliedOn })}
        />
        <Select
          label="How you sent it"
          options={CHANNELS}
          value={form.channel}
          onChange={(channel) => set({ channel })}
        />
      </Columns>
      {isDirect(form.channel) && (
        <Tick
          label="I have a direct contact for this application from my own earlier communication."
          checked={form.contactConfirmed}
          onChange={(contactConfirmed) => set({ contactConfirmed })}
        />
      )}
      <Tick
        label="Include what I have heard back (optional)"
        checked={form.communicationScope}
        onChange={(communicationScope) => set({ communicationScope })}
      />
      {form.communicationScope && (
        <>
          <Select
            label="What you have heard back"
            options={PRIOR}
            value={form.priorCommunication}
            onChange={(priorCommunication) => set({ priorCommunication })}
          />
          <TextArea
            label="Private note (optional)"
            rows={2}
            maxLength={LONGEST_RESCUE_NOTE}
            translate="no"
            value={form.note}
            onChange={(note) => set({ note })}
          />
        </>
      )}
      <Tick
        label="This tailored resume is the version I sent with this application."
        checked={form.submittedVersionConfirmed}
        onChange={(submittedVersionConfirmed) => set({ submittedVersionConfirmed })}
      />
      <Tick
        label="I understand my application tracker is not proof the employer received it."
        checked={form.receiptNotAssumed}
        onChange={(receiptNotAssumed) => set({ receiptNotAssumed })}
      />
    </Stack>
  );
}

publish({ CeApplicationRescue });
