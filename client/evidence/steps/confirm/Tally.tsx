// How far the confirmation is, and the way back from a removal.
import { useState } from "react";
import type { EvidenceCard } from "../../../../core/contract/workspace";
import { sayNow } from "../../../common/lang";
import { Button } from "../../../kit/buttons/Button";
import { Row, Stack } from "../../../kit/page/layout";

/**
 * Limits the bars only; the label and the text still count the whole list, so 55 cards give 40
 * bars and "of 55".
 */
const MOST_BARS = 40;
const LONGEST_CLAIM = 70;

/**
 * The closing words appear when `confirmed` equals the length of the list, which is also so for an
 * empty list with 0 confirmed.
 */
export function Tally({ list, confirmed }: { list: readonly EvidenceCard[]; confirmed: number }) {
  return (
    <Stack gap={2}>
      <div className="wz-tally" role="img" aria-label={`${confirmed} of ${list.length} confirmed`}>
        {list.slice(0, MOST_BARS).map(({ id, confidence }) => (
          <i key={id} className={confidence} />
        ))}
      </div>
      <Row justify="space-between" className="wz-hint" aria-live="polite">
        {confirmed > 0 && <strong>{`${confirmed} confirmed`}</strong>}
        {confirmed === list.length && <span>Nothing left to check</span>}
      </Row>
    </Stack>
  );
}

export function UndoToast({ card, onUndo }: { card: EvidenceCard; onUndo: (card: EvidenceCard) => Promise<unknown> }) {
  const [busy, setBusy] = useState(false);
  // A claim of 70 characters stays whole; one of 71 is cut to 70 and gets the ellipsis.
  const claim = card.claim.length > LONGEST_CLAIM ? `${card.claim.slice(0, LONGEST_CLAIM)}…` : card.claim;

  // The toast does not close itself after the undo; it stays until the parent stops rendering it.
  async function undo() {
    setBusy(true);
    await onUndo(card);
    setBusy(false);
  }

  return (
    <div className="wz-toast" role="status">
      <span>{sayNow("Removed “{claim}”", { claim })}</span>
      <Button small busy={busy} onClick={undo}>
        Undo
      </Button>
    </div>
  );
}
