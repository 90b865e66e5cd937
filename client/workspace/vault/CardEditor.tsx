import { useState } from "react";
import type { CardFields, EvidenceCard } from "../../../core/contract/workspace";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { Button } from "../../kit/buttons/Button";
import { Select } from "../../kit/fields/Select";
import { Row } from "../../kit/page/layout";
import { useLinePlaces } from "../answer/use-line-places";
import { dropDraft, hasDraft, readDraft, useKeptDraft } from "../parts/draft";
import { CeCardForm } from "./CeCardForm";
import { ceCardToDraft, ceDraftToCard } from "./card-draft";

/** The id of a card that is being added. */
const NEW_CARD = "new";

/** A form that was left half-written opens by itself when its place is shown again. */
export const wasLeftOpen = (id = NEW_CARD) => hasDraft(`card-${id}`);

interface Props {
  /** None for a card that is being added. */
  id?: string;
  /** What the form starts from. */
  card: Partial<CardFields & Pick<EvidenceCard, "entry" | "source">>;
  saveLabel: string;
  /** Says whether it was stored. `place`: the job that a card without one belongs to. */
  onSave: (fields: CardFields & { place?: string }) => Promise<boolean>;
  onClose: () => void;
}

/** The card form with its buttons. It stays, with all that was typed, until that is stored. */
export function CardEditor({ id = NEW_CARD, card, saveLabel, onSave, onClose }: Props) {
  const noted = card.source === "Notes" ? (card.entry ?? "") : "";
  const [opened] = useState(() => ({ ...ceCardToDraft(card), place: noted }));
  const [draft, setDraft] = useState(() => (wasLeftOpen(id) ? { ...opened, ...readDraft(`card-${id}`) } : opened));
  const [busy, setBusy] = useState(false);
  const jobs = useLinePlaces(!card.entry || noted !== "").filter(({ isJob }) => isJob);
  useKeptDraft(`card-${id}`, draft === opened ? {} : draft);
  useLeaveWarning(draft !== opened);

  function close() {
    dropDraft(`card-${id}`);
    onClose();
  }

  async function save() {
    setBusy(true);
    const { place, ...fields } = draft;
    const stored = await onSave({ ...ceDraftToCard(fields), ...(place !== noted && { place }) });
    setBusy(false);
    if (stored) close();
  }

  return (
    <>
      <CeCardForm draft={draft} setDraft={(fields) => setDraft({ ...draft, ...fields })} />
      {jobs.length > 0 && (
        <Select
          label="Job that it belongs to"
          hint="Your documents then tell it there, in the words of the first field."
          options={[
            ...(noted ? [] : [{ value: "", label: "None of them" }]),
            ...jobs.map(({ name }) => ({ value: name, label: name, isName: true })),
          ]}
          value={draft.place}
          onChange={(place) => setDraft({ ...draft, place })}
        />
      )}
      <Row gap={2}>
        <Button variant="primary" busy={busy} disabled={!draft.claim.trim()} onClick={save}>
          {saveLabel}
        </Button>
        <Button variant="ghost" onClick={close}>
          Cancel
        </Button>
      </Row>
    </>
  );
}
