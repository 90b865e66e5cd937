/*
 * Edits the part of the review that concerns the person: countries, right to work, sponsorship,
 * engagement and relocation. The values live in the parent's form; an edit builds a new form with
 * one value replaced and passes it up, and the parent hands it back down. The citizenship box is
 * the exception, since it also keeps its own text. The findings about the employer pass through
 * untouched.
 */
import { useState } from "react";
import type { CrossBorderReview } from "../../../core/contract/cross-border";
import { countryCode, countryCodes } from "../../../core/opportunity/cross-border";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { Columns } from "../../kit/page/layout";

/**
 * Shared by the three boxes that hold a single country. The length limits typing to two
 * characters; what is typed still goes through `countryCode` before it reaches the form.
 */
const COUNTRY_BOX = { maxLength: 2, placeholder: "TH", autoComplete: "off" };

/**
 * In this list and the three below, `value` is what the form stores and `label` what the person
 * reads. `as const` keeps the values as literal types, so a value the contract doesn't know fails
 * to compile in `declare`.
 */
const WORK_AUTHORIZATIONS = [
  { value: "NOT_SHARED", label: "Not shared" },
  { value: "HAS_RIGHT_TO_WORK", label: "I believe I have the right to work" },
  { value: "NEEDS_SPONSORSHIP", label: "I believe I need sponsorship" },
  { value: "UNSURE", label: "Unsure" },
] as const;
/**
 * Separate from the work authorization above, although one label is the same. Choosing in one list
 * does not change the other.
 */
const SPONSORSHIPS = [
  { value: "NOT_SHARED", label: "Not shared" },
  { value: "YES", label: "I believe I need sponsorship" },
  { value: "NO", label: "I believe I do not need sponsorship" },
  { value: "UNSURE", label: "Unsure" },
] as const;
const ENGAGEMENTS = [
  { value: "NOT_SHARED", label: "Not shared" },
  { value: "DIRECT_EMPLOYEE", label: "Direct employee" },
  { value: "CONTRACTOR", label: "Contractor" },
  { value: "EITHER", label: "Either" },
  { value: "UNSURE", label: "Unsure" },
] as const;
const RELOCATIONS = [
  { value: "NOT_SHARED", label: "Not shared" },
  { value: "WILLING", label: "Willing to relocate" },
  { value: "NOT_WILLING", label: "Not willing to relocate" },
  { value: "UNSURE", label: "Unsure" },
] as const;

interface DeclarationsProps {
  form: CrossBorderReview;
  onChange: (form: CrossBorderReview) => void;
  readOnly: boolean;
}

/** Where the person is and may work, in their own words. */
export function Declarations({ form, onChange, readOnly }: DeclarationsProps) {
  const { corridor, candidateDeclarations: declared } = form;
  // As typed: a comma at the end is no country yet.
  const [citizenships, setCitizenships] = useState(() => declared.citizenshipCountries.join(", "));
  // Copies both levels, because `onChange` expects a whole form. With base country TH and target
  // DE, a change to target SG gives TH and SG, and the old form stays as it was.
  const setCorridor = (change: Partial<CrossBorderReview["corridor"]>) =>
    onChange({ ...form, corridor: { ...corridor, ...change } });
  // The same for the declarations: a change of `relocation` leaves the countries and the other
  // choices alone.
  const declare = (change: Partial<CrossBorderReview["candidateDeclarations"]>) =>
    onChange({ ...form, candidateDeclarations: { ...declared, ...change } });

  // Text boxes take `readOnly`, but an HTML select has no such state, so the selects are disabled
  // instead.
  return (
    <Columns least={220} className="oc-fields">
      <Field
        {...COUNTRY_BOX}
        label="Candidate base country (optional, ISO-2)"
        value={corridor.candidateBaseCountry}
        readOnly={readOnly}
        onChange={(typed) => setCorridor({ candidateBaseCountry: countryCode(typed) })}
      />
      <Field
        {...COUNTRY_BOX}
        label="Destination country (required, ISO-2)"
        value={corridor.targetCountry}
        readOnly={readOnly}
        onChange={(typed) => setCorridor({ targetCountry: countryCode(typed) })}
      />
      <Field
        {...COUNTRY_BOX}
        label="Candidate residence (optional, ISO-2)"
        value={declared.residenceCountry}
        readOnly={readOnly}
        onChange={(typed) => declare({ residenceCountry: countryCode(typed) })}
      />
      <Field
        label="Citizenship country codes (optional, comma-separated)"
        autoComplete="off"
        value={citizenships}
        readOnly={readOnly}
        onChange={(typed) => {
          // The box keeps the text and the form gets the parsed codes. If the box were filled from
          // the form, "TH," would be parsed and written back as "TH", and a second country could
          // hardly be typed. The text is read from the form at mount and not again later.
          setCitizenships(typed.toUpperCase());
          declare({ citizenshipCountries: countryCodes(typed) });
        }}
      />
      <Select
        label="Candidate work-authorization declaration"
        options={WORK_AUTHORIZATIONS}
        value={declared.workAuthorization}
        disabled={readOnly}
        onChange={(workAuthorization) => declare({ workAuthorization })}
      />
      <Select
        label="Candidate sponsorship declaration"
        options={SPONSORSHIPS}
        value={declared.sponsorshipNeed}
        disabled={readOnly}
        onChange={(sponsorshipNeed) => declare({ sponsorshipNeed })}
      />
      <Select
        label="Preferred engagement"
        options={ENGAGEMENTS}
        value={declared.engagementPreference}
        disabled={readOnly}
        onChange={(engagementPreference) => declare({ engagementPreference })}
      />
      <Select
        label="Relocation preference"
        options={RELOCATIONS}
        value={declared.relocation}
        disabled={readOnly}
        onChange={(relocation) => declare({ relocation })}
      />
    </Columns>
  );
}
