import { useState } from "react";
import type { CardFields } from "../../../core/contract/workspace";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { Button } from "../../kit/buttons/Button";
import { Row } from "../../kit/page/layout";
import { CeCardForm } from "./CeCardForm";
import { ceCardToDraft, ceDraftToCard } from "./card-draft";

interface Props {
  /** What the form starts from. */
  card: Partial<CardFields>;
  saveLabel: string;
  /** Says whether it was stored. */
  onSave: (fields: CardFields) => Promise<boolean>;
  onClose: () => void;
}

/** The card form with its buttons. It stays, with all that was typed, until that is stored. */
export function CardEditor({ card, saveLabel, onSave, onClose }: Props) {
  const [opened] = useState(() => ceCardToDraft(card));
  const [draft, setDraft] = useState(opened);
  const [busy, setBusy] = useState(false);
  useLeaveWarning(draft !== opened);

  async function save() {
    setBusy(true);
    const stored = await onSave(ceDraftToCard(draft));
    setBusy(false);
    if (stored) onClose();
  }

  return (
    <>
      <CeCardForm draft={draft} setDraft={setDraft} />
      <Row gap={2}>
        <Button variant="primary" busy={busy} disabled={!draft.claim.trim()} onClick={save}>
          {saveLabel}
        </Button>
        <Button variant="ghost" onClick={onClose}>
          Cancel
        </Button>
      </Row>
    </>
  );
}
