import { useEffect, useState } from "react";
import type { BorderFinding, CrossBorderReview, CrossBorderState } from "../../../core/contract/cross-border";
import { BORDER_STATUSES, LONGEST_BORDER_NOTE, LONGEST_EXCERPT } from "../../../core/opportunity/border-questions";
import { countryCode, countryCodes, reviewToEdit } from "../../../core/opportunity/cross-border";
import { ceCrossBorderFields, ceCrossBorderStatuses } from "../../../core/opportunity/tables";
import { ceApi } from "../../access/ce-api";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { TextArea } from "../../kit/fields/TextArea";
import { Tick } from "../../kit/fields/Tick";
import { Notice } from "../../kit/notice/Notice";
import { Columns, Stack } from "../../kit/page/layout";
import type { PanelProps } from "../case/panel-props";
import { useRequestId, useRequests } from "../requests";

/** What somebody finds out for themselves about working across a border. Nothing else ever reads it. */
export function CeOpportunityCrossBorder({ detail }: Pick<PanelProps, "detail">) {
  const { id } = detail.opportunity;
  const [state, setState] = useState<CrossBorderState>();
  const [form, setForm] = useState<CrossBorderReview>();
  const [isPrivate, setIsPrivate] = useState(false);
  const { busy, error, request } = useRequests();
  const requestId = useRequestId();

  useEffect(() => {
    void request(
      () => ceApi("ce_opportunity_cross_border_review", { id }),
      (reply) => {
        if (!("eligible" in reply)) return;
        setState(reply);
        setForm(reviewToEdit(reply.latest?.payload));
      },
    );
  }, [id, request]);

  if (!state || !form) {
    return (
      <section aria-label="Cross-border opportunity review">
        <h3>Cross-border review</h3>
        {busy && <p role="status">Loading private review…</p>}
        <Notice>{error}</Notice>
      </section>
    );
  }
  const { eligible, stale, latest } = state;
  if (!eligible && !latest) return null;

  const save = () => {
    const fields = { id, save: true, privacyConfirmed: true, payload: form } as const;
    void request(
      () => ceApi("ce_opportunity_cross_border_review", { ...fields, requestId: requestId.for(fields) }),
      (reply) => {
        requestId.done();
        if ("review" in reply) setState({ eligible, stale: false, latest: reply.review });
      },
    );
  };

  return (
    <Stack as="section" aria-label="Cross-border opportunity review">
      <h3>Cross-border opportunity review</h3>
      <p className="dim">
        This is your private, structured review—not a legal assessment, eligibility engine, or score. Zelmora does not
        verify entered source quotes. Declarations stay private to this account and are not included in employer or
        interview exports. You can leave sensitive items as “Not shared.”
      </p>
      <p className="dim">
        An employer of record (EOR) provider being available in a country does not mean this employer accepts hiring
        through one. Mark an EOR route as supported only when the employer's own source says so.
      </p>
      {!eligible && (
        <Notice kind="info">
          This opportunity is closed or already activated, so the private review is read-only.
        </Notice>
      )}
      {stale && eligible && (
        <Notice kind="info">
          The saved review belongs to an earlier version of this opportunity. Check it again and save a new private
          version.
        </Notice>
      )}
      <Declarations form={form} onChange={setForm} readOnly={!eligible} />
      <Stack gap={1}>
        <h3>Employer-source findings</h3>
        <p className="dim">
          Choose your current finding for each question. “Supported” or “Contradicted” needs a public HTTPS source and
          excerpt; uncertain legal or employment questions should remain for a qualified specialist.
        </p>
      </Stack>
      {form.employerFindings.map((finding) => (
        <Finding
          key={finding.field}
          finding={finding}
          readOnly={!eligible}
          onChange={(changed) =>
            setForm({
              ...form,
              employerFindings: form.employerFindings.map((one) => (one === finding ? changed : one)),
            })
          }
        />
      ))}
      {eligible && (
        <>
          <Tick
            label="I understand this review is private and is not legal advice or a determination of eligibility."
            checked={isPrivate}
            onChange={setIsPrivate}
          />
          <Button variant="coral" busy={busy} disabled={!isPrivate} onClick={save}>
            {busy ? "Saving…" : "Save private review version"}
          </Button>
        </>
      )}
      <Notice reveal>{error}</Notice>
      {latest && (
        <p className="dim" role="status">
          {`Private version ${latest.revision} saved · ${ceDate(latest.created_at)}. No overall feasibility score or conclusion was generated.`}
        </p>
      )}
    </Stack>
  );
}

const COUNTRY_BOX = { maxLength: 2, placeholder: "TH", autoComplete: "off" };

const WORK_AUTHORIZATIONS = [
  { value: "NOT_SHARED", label: "Not shared" },
  { value: "HAS_RIGHT_TO_WORK", label: "I believe I have the right to work" },
  { value: "NEEDS_SPONSORSHIP", label: "I believe I need sponsorship" },
  { value: "UNSURE", label: "Unsure" },
] as const;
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

function Declarations({ form, onChange, readOnly }: DeclarationsProps) {
  const { corridor, candidateDeclarations: declared } = form;
  // As typed: a comma at the end is no country yet.
  const [citizenships, setCitizenships] = useState(() => declared.citizenshipCountries.join(", "));
  const setCorridor = (change: Partial<CrossBorderReview["corridor"]>) =>
    onChange({ ...form, corridor: { ...corridor, ...change } });
  const declare = (change: Partial<CrossBorderReview["candidateDeclarations"]>) =>
    onChange({ ...form, candidateDeclarations: { ...declared, ...change } });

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

const STATUSES = BORDER_STATUSES.map((value) => ({ value, label: ceCrossBorderStatuses[value] }));

interface FindingProps {
  finding: BorderFinding;
  onChange: (finding: BorderFinding) => void;
  readOnly: boolean;
}

function Finding({ finding, onChange, readOnly }: FindingProps) {
  return (
    <fieldset className="oc-group">
      <legend>{ceCrossBorderFields[finding.field]}</legend>
      <Columns least={220} gap={3}>
        <Select
          label="Your current finding"
          options={STATUSES}
          value={finding.status}
          disabled={readOnly}
          onChange={(status) => onChange({ ...finding, status })}
        />
        <Field
          label="Public source URL (HTTPS)"
          type="url"
          translate="no"
          value={finding.sourceUrl}
          readOnly={readOnly}
          onChange={(sourceUrl) => onChange({ ...finding, sourceUrl })}
        />
      </Columns>
      <TextArea
        label="Relevant source excerpt"
        rows={2}
        maxLength={LONGEST_EXCERPT}
        translate="no"
        value={finding.sourceExcerpt}
        readOnly={readOnly}
        onChange={(sourceExcerpt) => onChange({ ...finding, sourceExcerpt })}
      />
      <TextArea
        label="Private note or question"
        rows={2}
        maxLength={LONGEST_BORDER_NOTE}
        translate="no"
        value={finding.note}
        readOnly={readOnly}
        onChange={(note) => onChange({ ...finding, note })}
      />
    </fieldset>
  );
}
