/*
 * Edits the personal details at the head of the career. Only the fields that were touched are kept
 * in `corrections.person`; the others show the saved values, and saving lays the touched ones over
 * them.
 */
import type { CareerPerson } from "../../../core/contract/career";
import { Field } from "../../kit/fields/Field";
import { Columns } from "../../kit/page/layout";
import { CorrectionForm } from "./CorrectionForm";
import { type Corrections, PERSON } from "./use-corrections";

export function PersonForm({ person, corrections }: { person: CareerPerson; corrections: Corrections }) {
  // The fallback is `??` and not `||`, so that a field somebody has emptied stays empty instead of
  // showing the saved value again.
  const bound = (field: keyof CareerPerson) => ({
    value: corrections.person[field] ?? person[field] ?? "",
    // Builds on the latest state, so two changes in quick succession, as when a browser fills in
    // several fields, do not overwrite each other.
    onChange: (text: string) => corrections.setPerson((last) => ({ ...last, [field]: text })),
  });
  return (
    <CorrectionForm id={PERSON} corrections={corrections}>
      <Columns gap={3}>
        <Field label="Name" autoComplete="name" {...bound("name")} />
        <Field label="Headline" {...bound("headline")} />
        <Field label="Town" autoComplete="address-level2" {...bound("place")} />
        <Field label="Address" autoComplete="street-address" {...bound("address")} />
        <Field label="E-mail" type="email" autoComplete="email" {...bound("email")} />
        <Field label="Phone" type="tel" autoComplete="tel" {...bound("phone")} />
      </Columns>
    </CorrectionForm>
  );
}
