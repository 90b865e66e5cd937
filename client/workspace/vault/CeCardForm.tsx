/*
 * Lays out the inputs for a card draft and hands each edit back as a complete new draft. It has no
 * state of its own: the host owns the draft and decides when it is stored. Actions and
 * technologies are edited here as plain text and become lists only in `ceDraftToCard`.
 */
import { Field } from "../../kit/fields/Field";
import { TextArea } from "../../kit/fields/TextArea";
import { Columns, Stack } from "../../kit/page/layout";
import type { EvidenceCardDraft } from "./card-draft";

interface Props {
  draft: EvidenceCardDraft;
  setDraft: (draft: EvidenceCardDraft) => void;
}

/** The nine fields of an evidence card. Its buttons are the host's. */
export function CeCardForm({ draft, setDraft }: Props) {
  // Ties one input to one key of the draft. The whole draft is spread first, so keys without an
  // input here, such as the `place` that CardEditor adds, survive an edit.
  const bound = (field: keyof EvidenceCardDraft) => ({
    value: draft[field],
    onChange: (text: string) => setDraft({ ...draft, [field]: text }),
  });
  return (
    <Stack>
      <TextArea
        label="What you did (the claim)"
        placeholder="e.g. Rebuilt the dispatch planning tool used by regional depots"
        rows={2}
        autoFocus
        {...bound("claim")}
      />
      <Columns least={400}>
        <TextArea label="Why it was needed" rows={2} {...bound("context")} />
        <TextArea label="What you personally owned" rows={2} {...bound("role")} />
        <TextArea label="Concrete actions (one per line)" rows={2} {...bound("actions")} />
        <TextArea label="What was difficult or risky" rows={2} {...bound("constraints")} />
        <Field label="Technologies (comma-separated)" {...bound("technology")} />
        <Field label="Scale (users, teams, requests…)" {...bound("scale")} />
        <TextArea label="Result" rows={2} {...bound("result")} />
        <Field label="Metric — only if you can back it up" {...bound("metric")} />
      </Columns>
    </Stack>
  );
}
