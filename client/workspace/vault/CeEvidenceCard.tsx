/*
 * Shows one evidence card with its state, its facts, its next question and the buttons that change
 * it. Single changes go through `useCardSaving`, which stores one at a time for this card, while
 * the edit form hands all its fields to `onSave` at once. The card itself is never altered here: a
 * stored change comes back from the host as a new `card` prop. Much of the remaining code keeps
 * the keyboard focus on the card when the control that held it disappears.
 */
import { useEffect, useRef, useState } from "react";
import type { CardFields, Confidence, EvidenceCard } from "../../../core/contract/workspace";
import { classNames } from "../../common/class-names";
import { Button } from "../../kit/buttons/Button";
import { CE_LANGS, type CeTone } from "../../kit/career/vocabulary";
import { CeBadge } from "../../kit/career/widgets";
import { Row, Stack } from "../../kit/page/layout";
import { CardEditor, wasLeftOpen } from "./CardEditor";
import { CardQuestion } from "./CardQuestion";
import { cardMarks } from "./card-marks";
import { type SaveCard, type Saves, useCardSaving } from "./use-card-saving";

/**
 * As a Record over Confidence it must name each level, so a new level does not compile until it
 * has a tone and a label here.
 */
export const CE_CONF: Record<Confidence, { tone: CeTone; label: string }> = {
  confirmed: { tone: "green", label: "Confirmed" },
  needs_confirmation: { tone: "coral", label: "Needs confirmation" },
  inferred: { tone: "neutral", label: "Inferred · not used" },
};

/** An important field is shown as missing; any other only when it is filled. */
const FACTS: readonly { field: keyof CardFields; label: string; important?: true }[] = [
  { field: "context", label: "Context", important: true },
  { field: "role", label: "Owned", important: true },
  { field: "actions", label: "Actions", important: true },
  { field: "technology", label: "Technology" },
  { field: "constraints", label: "Constraints" },
  { field: "scale", label: "Scale" },
  { field: "result", label: "Result", important: true },
  { field: "metric", label: "Metric" },
];

interface Props {
  card: EvidenceCard;
  onSave: SaveCard;
  onDelete: (id: string) => void;
  /** What is typed for its question. */
  answer: string;
  /**
   * Gets the whole text after each edit. The host keeps it by card id, so it also outlives this
   * component.
   */
  onAnswer: (text: string) => void;
}

/** One statement about the person's work, with everything they can decide about it. */
export function CeEvidenceCard({ card, onSave, onDelete, answer, onAnswer }: Props) {
  const { id, confidence, approved_for_public_use: isPublic } = card;
  const frame = useRef<HTMLElement>(null);
  // Looked up once, when the card is mounted: a kept draft for this id opens the form at once.
  const [editing, setEditing] = useState(() => wasLeftOpen(id));
  // The language chips, the question and the action buttons share this one lock, so while one of
  // them saves, the others wait.
  const saves = useCardSaving(id, onSave);
  const isConfirmed = confidence === "confirmed";

  // An answer disables or removes the button that saved it. The keyboard goes on from this card, not from the page's top.
  const answered = useRef(card.answers.length);
  // The last count is held in a ref, so the first run does nothing and a later one acts only when
  // the number of answers changed, say from 0 to 1. Focus moves only if it fell to the body or
  // sits on a disabled element; someone who has already gone on to another control is left there.
  // The article can take focus because `cardMarks` gives it a tabIndex of -1.
  useEffect(() => {
    if (answered.current === card.answers.length) return;
    answered.current = card.answers.length;
    if (document.activeElement?.matches("body, :disabled")) frame.current?.focus({ preventScroll: true });
  }, [card.answers.length]);

  // Runs after a stored save as well as after Cancel. The pressed button vanishes with the form,
  // so the focus is put on the card.
  function closeForm() {
    setEditing(false);
    frame.current?.focus({ preventScroll: true });
  }

  // Saving the form sends `confidence: "confirmed"` along with the fields, so an edit also
  // confirms a card that was open or inferred.
  return (
    <article
      ref={frame}
      className={classNames("card lay-stack lay-card ce-card", isConfirmed && "confirmed")}
      {...cardMarks(card)}
    >
      <Row gap={2}>
        <CeBadge tone={CE_CONF[confidence].tone}>{CE_CONF[confidence].label}</CeBadge>
        <span className="ce-card-source">{card.source}</span>
        {isPublic && <CeBadge tone="green">Public use OK</CeBadge>}
        <Languages card={card} saves={saves} />
      </Row>
      {editing && (
        <CardEditor
          id={id}
          card={card}
          saveLabel="Save and confirm"
          onSave={(fields) => onSave({ id, ...fields, confidence: "confirmed" })}
          onClose={closeForm}
        />
      )}
      {/* Only hidden, so that a half-written answer is still there after a look at the form. */}
      <div className="ce-card-body" hidden={editing}>
        <Statement card={card} />
        <CardQuestion {...{ card, saves, answer, onAnswer }} />
        <Row gap={2} className="ce-card-actions">
          <Button
            small
            variant={isConfirmed ? undefined : "primary"}
            icon={isConfirmed ? undefined : "check"}
            {...saves("confirm", () => ({ confidence: isConfirmed ? "needs_confirmation" : "confirmed" }))}
          >
            {isConfirmed ? "Unconfirm" : "This is true — confirm"}
          </Button>
          <Button small variant="ghost" icon="pencil" onClick={() => setEditing(true)}>
            Edit
          </Button>
          <Button
            small
            variant="ghost"
            icon={isPublic ? "lock" : "globe"}
            {...saves("public", () => ({ approved_for_public_use: !isPublic }))}
          >
            {isPublic ? "Make private" : "Approve public use"}
          </Button>
          <Button small variant="ghost" icon="trash" onClick={() => onDelete(id)}>
            Remove
          </Button>
        </Row>
      </div>
    </article>
  );
}

/**
 * One toggle for each language code. The patch carries the full new list, not just the difference.
 */
function Languages({ card: { approved_languages: chosen }, saves }: { card: EvidenceCard; saves: Saves }) {
  return (
    <Row gap={1} className="ce-card-languages" role="group" aria-label="Use in">
      <span aria-hidden="true">Use in</span>
      {CE_LANGS.map(([code]) => {
        const isOn = chosen.includes(code);
        // With x and y chosen, pressing x sends only y, and pressing z sends x, y, z. The list is
        // built from the card as last rendered, which is why two such saves of one card must not
        // overlap.
        const { onClick, disabled } = saves(code, () => ({
          approved_languages: isOn ? chosen.filter((other) => other !== code) : [...chosen, code],
        }));
        // Uses `aria-disabled` and not `disabled`, so the pressed chip keeps the keyboard focus
        // while it saves. A press in that time still reaches `onClick`, where `useCardSaving`
        // drops it.
        return (
          <button
            key={code}
            type="button"
            className="chip"
            aria-pressed={isOn}
            aria-disabled={disabled}
            onClick={onClick}
          >
            {code.toUpperCase()}
          </button>
        );
      })}
    </Row>
  );
}

function Statement({ card }: { card: EvidenceCard }) {
  // Wrapping and flattening lets texts and lists take the same path: the list Built, Tested
  // becomes "Built · Tested", and a plain text stays as it is. An empty text or list gives "",
  // which is shown as missing for an important fact and left out for another.
  const facts = FACTS.map((fact) => ({ ...fact, text: [card[fact.field]].flat().join(" · ") }));
  return (
    <Stack gap={3}>
      <Stack gap={1} translate="no">
        {card.entry && <span className="ce-card-source">{card.entry}</span>}
        <h3>{card.claim}</h3>
        {card.source_excerpt && <i className="ce-card-source">{`“${card.source_excerpt}”`}</i>}
      </Stack>
      <dl className="ce-card-facts">
        {facts
          .filter(({ text, important }) => text || important)
          .map(({ field, label, text }) => (
            <div key={field}>
              <dt>{label}</dt>
              {text ? <dd translate="no">{text}</dd> : <dd className="missing">missing</dd>}
            </div>
          ))}
      </dl>
    </Stack>
  );
}
