/*
 * Draws one card with what a person can do to it, as an editor, as a question or as a row of the
 * ledger. Which of the last two appears follows from the card's confidence, so a save switches the
 * face only when the parent passes the changed card back in. Saving and removing both run through
 * `change`, which lets one run at a time and sets the `busy` flag that the faces show. The details
 * open below either face and share the same actions.
 */
import { useRef, useState } from "react";
import type { EvidenceCardPatch } from "../../../../core/contract/actions/workspace";
import type { EvidenceCard } from "../../../../core/contract/workspace";
import { classNames } from "../../../common/class-names";
import { Button } from "../../../kit/buttons/Button";
import { IconButton } from "../../../kit/buttons/IconButton";
import { Select } from "../../../kit/fields/Select";
import { Icon } from "../../../kit/icons";
import { Row, Stack } from "../../../kit/page/layout";
import { Spinner } from "../../../kit/progress/Spinner";
import { useLinePlaces } from "../../../workspace/answer/use-line-places";
import { CardEditor, wasLeftOpen } from "../../../workspace/vault/CardEditor";
import { cardMarks } from "../../../workspace/vault/card-marks";
import type { SaveCard } from "../../../workspace/vault/use-card-saving";
import { dropSecondPress } from "../parts/single-press";
import { reasonToAsk, wzQuoteAdds } from "./card-text";
import { followUpOf, Quote, SlipDetails } from "./SlipDetails";
import "./slip.css";

interface Props {
  card: EvidenceCard;
  /** It was confirmed a moment ago. */
  fresh: boolean;
  /** What is typed for its follow-up question. */
  answer: string;
  /**
   * The parent keeps the text, since a slip is mounted anew when its card changes lists and would
   * forget it.
   */
  onAnswer: (text: string) => void;
  onSave: SaveCard;
  /**
   * Gives true when the removal went through, which `change` passes on to the caller.
   */
  onRemove: (card: EvidenceCard) => Promise<boolean>;
}

/** One statement about the person: a question while it is open, a row of the ledger once it is confirmed. */
export function WzSlip({ card, fresh, answer, onAnswer, onSave, onRemove }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Looks for an editor left open on this very card, so that it opens again when the slip is
  // mounted.
  const [isEditing, setEditing] = useState(() => wasLeftOpen(card.id));
  const [busy, setBusy] = useState(false);
  const article = useRef<HTMLElement>(null);
  // Only "confirmed" makes a row of the ledger; an inferred card is still a question, just like
  // one that needs confirmation.
  const settled = card.confidence === "confirmed";

  /** One change at a time, since each is made from the card as it stands. */
  async function change(work: () => Promise<boolean>) {
    // A press during a running change is dropped, not queued, and gives false like a failed one.
    // The buttons that wait with `aria-disabled` still fire their clicks, so this check is what
    // holds them back.
    if (busy) return false;
    setBusy(true);
    const isDone = await work();
    setBusy(false);
    return isDone;
  }
  // Callers name only the fields that change, such as `{ confidence: "confirmed" }`, and the id is
  // added here. An id inside the patch would win, as the patch is spread last.
  const save = (patch: EvidenceCardPatch) => change(() => onSave({ id: card.id, ...patch }));
  const remove = () => change(() => onRemove(card));

  // The field that had the focus leaves the page with the editor, so the focus goes to the slip
  // itself. The article is the same element before and after, which is why no `flushSync` is
  // needed as it is in `stopAdding`.
  function closeEditor() {
    setEditing(false);
    article.current?.focus({ preventScroll: true });
  }

  // What both faces need. Removing is left out because only the question offers it directly; for a
  // confirmed card it is reached through the details.
  const face = { card, busy, save, isOpen, toggle: () => setOpen(!isOpen) };
  return (
    <article
      ref={article}
      className={classNames("wz-slip", settled ? "settled" : "card", fresh && "fresh")}
      onClickCapture={dropSecondPress}
      {...cardMarks(card)}
    >
      {isEditing ? (
        <Stack className="wz-slip-editor">
          <CardEditor
            id={card.id}
            card={card}
            saveLabel="Save as true"
            onSave={(fields) => save({ ...fields, confidence: "confirmed" })}
            onClose={closeEditor}
          />
        </Stack>
      ) : (
        <>
          {settled ? <LedgerRow {...face} /> : <Question {...face} remove={remove} />}
          {isOpen && (
            <SlipDetails {...{ card, busy, save, remove, answer, onAnswer }} onEdit={() => setEditing(true)} />
          )}
        </>
      )}
    </article>
  );
}

// Buttons wait with `aria-disabled`: a disabled one would drop the focus.
interface FaceProps {
  card: EvidenceCard;
  busy: boolean;
  /**
   * This is the slip's own `save`, already guarded by `change`, so a face can call it without
   * checking `busy`.
   */
  save: SaveCard;
  isOpen: boolean;
  toggle: () => void;
}

/**
 * True saves the card as confirmed, and Not true removes it altogether. The quote is drawn only
 * where it adds to the claim. The question about the place is asked only for a card from the notes
 * that has actions but no entry, so a card that already shows an entry is never asked.
 */
function Question({ card, busy, save, isOpen, toggle, remove }: FaceProps & { remove: () => void }) {
  return (
    <>
      {card.entry && (
        <p className="wz-entry" translate="no">
          {card.entry}
        </p>
      )}
      <p className="wz-claim" translate="no">
        {card.claim}
      </p>
      <p className="wz-hint">{reasonToAsk(card)}</p>
      {wzQuoteAdds(card) && <Quote card={card} />}
      {card.source === "Notes" && card.actions.length > 0 && !card.entry && <NotePlace save={save} />}
      <Row gap={2} className="wz-slip-tools">
        <fieldset aria-label="Is this true?">
          <Button icon="check" aria-disabled={busy} onClick={() => save({ confidence: "confirmed" })}>
            True
          </Button>
          <Button icon="x" aria-disabled={busy} onClick={remove}>
            Not true
          </Button>
        </fieldset>
        <WzPublicToggle {...{ card, busy, save }} />
        {busy && <Spinner />}
        <Button variant="link" aria-expanded={isOpen} onClick={toggle}>
          {isOpen ? "Hide details" : followUpOf(card) ? "Add detail" : "Details"}
        </Button>
      </Row>
    </>
  );
}

/** Few people name the employer in what they note for themselves. */
function NotePlace({ save }: Pick<FaceProps, "save">) {
  const jobs = useLinePlaces(true).filter(({ isJob }) => isJob);
  // With no job to pick, "None of them" would be the only choice, so the whole field is left out.
  if (!jobs.length) return null;
  // The name doubles as the value, so picking a job saves `{ place: name }` at once, with no
  // button to press afterwards.
  const options = jobs.map(({ name }) => ({ value: name, label: name, isName: true }));
  return (
    <Select
      label="Where was that?"
      options={[{ value: "", label: "None of them" }, ...options]}
      value=""
      onChange={(place) => save({ place })}
    />
  );
}

/**
 * The tick does not delete anything: it sets the confidence back to "needs_confirmation", and the
 * card returns to the open items. The claim and the arrow open the same details, so both carry the
 * same `aria-expanded`.
 */
function LedgerRow({ card, busy, save, isOpen, toggle }: FaceProps) {
  return (
    <div className="wz-ledger-row">
      <IconButton
        className="wz-tick"
        icon="check"
        title="Take this back to unconfirmed"
        label={`Confirmed: ${card.claim}. Press to take it back.`}
        aria-disabled={busy}
        onClick={() => save({ confidence: "needs_confirmation" })}
      />
      <button type="button" className="wz-ledger-claim" translate="no" aria-expanded={isOpen} onClick={toggle}>
        {card.claim} {card.entry && <span className="wz-entry">{card.entry}</span>}
      </button>
      <div className="wz-ledger-tools">
        {busy && <Spinner />}
        <WzPublicToggle {...{ card, busy, save }} brief />
        <IconButton
          icon="chevD"
          label={isOpen ? "Hide details" : "Show details"}
          aria-expanded={isOpen}
          onClick={toggle}
        />
      </div>
    </div>
  );
}

/** A row of the ledger has no room for the words while they only offer something. */
function WzPublicToggle({ card, busy, save, brief }: Pick<FaceProps, "card" | "busy" | "save"> & { brief?: true }) {
  // Read from the card and not from a local copy, so the eye changes only when the saved card
  // comes back. A press sends the opposite of what is shown. With `brief`, the words of the offer
  // remain for screen readers.
  const on = card.approved_for_public_use;
  return (
    <button
      type="button"
      className="wz-public"
      title={on ? "This may appear on LinkedIn or in a case study" : "Kept out of anything public. Press to allow it."}
      aria-pressed={on}
      aria-disabled={busy}
      onClick={() => save({ approved_for_public_use: !on })}
    >
      {on ? <Icon.eye /> : <Icon.eyeOff />}
      {on ? <span>Public</span> : <span className={brief && "sr-only"}>Allow this publicly</span>}
    </button>
  );
}
