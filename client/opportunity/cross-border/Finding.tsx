/*
 * Edits one finding about the employer: its status, source address, excerpt and note. It holds no
 * state; an edit passes up a copy with one value replaced. The copy is essential, since the parent
 * finds the entry to replace by comparing it with the very object it handed down.
 */
import { BORDER_STATUSES, LONGEST_BORDER_NOTE, LONGEST_EXCERPT } from "../../../core/contract/border-questions";
import type { BorderFinding } from "../../../core/contract/cross-border";
import { ceCrossBorderFields, ceCrossBorderStatuses } from "../../../core/opportunity/tables";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { TextArea } from "../../kit/fields/TextArea";
import { Columns } from "../../kit/page/layout";

/**
 * Built once when the module loads, in the order of `BORDER_STATUSES`, so a status added there
 * appears here with its label from the table.
 */
const STATUSES = BORDER_STATUSES.map((value) => ({ value, label: ceCrossBorderStatuses[value] }));

interface FindingProps {
  finding: BorderFinding;
  onChange: (finding: BorderFinding) => void;
  readOnly: boolean;
}

/** One question about the employer, and the source that answers it. */
export function Finding({ finding, onChange, readOnly }: FindingProps) {
  // `finding.field` picks the question in the legend and is also the parent's key. No input
  // changes it, so a finding stays with its question while it is edited.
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
