/*
 * Draws the questions asked before a rescue check and supplies their blank starting values. The
 * form keeps no state: the parent owns one `Intake`, and every change hands back a whole new
 * object through `onChange`. Two answers open further questions, namely a direct channel and the
 * wish to include what was heard back. Sending is left to the parent, which requires both
 * confirmations at the end.
 */
import type { RescueIntake, RescueList } from "../../../core/contract/rescue";
import { LONGEST_RESCUE_NOTE, RESCUE_CHANNELS, RESCUE_PRIOR } from "../../../core/contract/rescue-choices";
import { isDirect } from "../../../core/opportunity/rescue";
import { ceRescueChannels, ceRescuePrior } from "../../../core/opportunity/rescue-tables";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { TextArea } from "../../kit/fields/TextArea";
import { Tick } from "../../kit/fields/Tick";
import { Columns, Stack } from "../../kit/page/layout";

/**
 * Adds to the contract's answers the application they belong to and the two confirmations. The
 * parent compares `applicationId` to decide whether typed answers survive a reload.
 */
export interface Intake extends RescueIntake {
  applicationId: string;
  submittedVersionConfirmed: boolean;
  receiptNotAssumed: boolean;
}

/** Nothing to fill in while no application is marked as sent. */
export function emptyIntake({ applications: [application] }: RescueList): Intake | undefined {
  // Only the first application of the list is used; an empty list yields undefined, and the parent
  // then shows no form. A time such as "2026-03-02T09:00:00Z" is cut to "2026-03-02", the form a
  // date input accepts, and a missing one becomes "". Both confirmations start as false, so the
  // person has to tick them.
  return (
    application && {
      applicationId: application.id,
      appliedOn: application.applied_on?.slice(0, 10) ?? "",
      channel: "JOB_BOARD",
      contactConfirmed: false,
      communicationScope: false,
      priorCommunication: "NONE",
      note: "",
      submittedVersionConfirmed: false,
      receiptNotAssumed: false,
    }
  );
}

/**
 * The order on screen is that of the contract's list, and the label is looked up by value, so a
 * new channel needs an entry in both places.
 */
const CHANNELS = RESCUE_CHANNELS.map((value) => ({ value, label: ceRescueChannels[value] }));
const PRIOR = RESCUE_PRIOR.map((value) => ({ value, label: ceRescuePrior[value] }));

export function IntakeForm({ form, onChange }: { form: Intake; onChange: (form: Intake) => void }) {
  // Builds on the `form` of this render and leaves the parent's object untouched, so a change of
  // one field carries the others along.
  const set = (change: Partial<Intake>) => onChange({ ...form, ...change });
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
