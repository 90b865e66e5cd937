/*
 * Draws the step in which a person rules on each statement drawn from their material. A single
 * `useCards` result holds the list and its actions and is handed to the open items, the ledger and
 * the bulk button, so that they work from the same cards. A save replaces the card in that list,
 * and the card then moves between the open and confirmed sections by itself. Text typed for
 * follow-up questions is held above both sections. Going on needs at least one confirmed card and
 * first lets the career part settle.
 */
import { type ReactNode, useRef, useState } from "react";
import { flushSync } from "react-dom";
import type { EvidenceCard } from "../../../../core/contract/workspace";
import { oneOrMany } from "../../../common/texts";
import { Button } from "../../../kit/buttons/Button";
import { Icon } from "../../../kit/icons";
import { Card, Row, Stack } from "../../../kit/page/layout";
import { type CareerHandle, CeCareer } from "../../../workspace/career/CeCareer";
import { readDraft, useKeptDraft } from "../../../workspace/parts/draft";
import { useWork } from "../../../workspace/parts/use-work";
import { CardEditor, wasLeftOpen } from "../../../workspace/vault/CardEditor";
import { AgentCard } from "../parts/AgentCard";
import { StepNote } from "../parts/StepNote";
import { StepPage } from "../parts/StepPage";
import { WzFoot } from "../parts/WzFoot";
import type { EvidenceProps } from "../props";
import "./confirm.css";
import { Tally, UndoToast } from "./Tally";
import { type Cards, useCards } from "./use-cards";
import { useKeptFocus } from "./use-kept-focus";
import { WzSlip } from "./WzSlip";

/**
 * The count covers open and confirmed cards together, so marking one true leaves the lead as it
 * is, while removing one lowers it. Zero is answered first because `oneOrMany` is given words only
 * for one and for several.
 */
function leadFor(count: number): string {
  if (!count) return "There is nothing to confirm yet. Have your resume checked, or add what you did yourself.";
  return oneOrMany(
    count,
    "This is what your material says about you. New documents use only what you confirm.",
    `These ${count} things your material says about you. New documents use only what you confirm.`,
  );
}

/**
 * The missing confirmation goes first, since it is what keeps Continue disabled. With 0 confirmed
 * and 3 open the note asks for a first true item; with 2 confirmed and 3 open it reads "3
 * unchecked items won't be used"; with nothing open it is empty.
 */
function footNote(confirmed: number, open: number): string {
  if (!confirmed) return "Mark at least one item true to continue";
  return open ? oneOrMany(open, "1 unchecked item won't be used", `${open} unchecked items won't be used`) : "";
}

/** Only what the person confirms here is ever written into a document. */
export function WzEvidence(props: EvidenceProps) {
  const cards = useCards(props);
  const { list, open, confirmed, removed } = cards;
  const keptFocus = useKeptFocus();
  // Asked without an id, as this editor is for a card that does not exist yet; `WzSlip` asks the
  // same with the id of its card. The function form runs on the first render only.
  const [isAdding, setAdding] = useState(() => wasLeftOpen());
  // By card. Kept here, since an item that is confirmed is drawn anew in the other list.
  const [typed, setTyped] = useState(() => readDraft("follow-ups"));
  // Uses the same name as `readDraft` above. Change one without the other and the typed answers
  // are no longer found on the next visit.
  useKeptDraft("follow-ups", typed);
  const addButton = useRef<HTMLButtonElement>(null);
  const career = useRef<CareerHandle>(null);
  const { busy, attempt } = useWork(props.setError);
  const onward = useRef<HTMLButtonElement>(null);

  // The add button is not in the page while the editor stands in its place. `flushSync` draws it
  // before the next line runs; with a plain state update the ref would still be null there and the
  // focus would go nowhere.
  function stopAdding() {
    flushSync(() => setAdding(false));
    addButton.current?.focus();
  }

  /** Whoever goes on has nothing to correct. */
  async function goOn() {
    // Only an explicit false keeps the person here. When the handle is not set, the optional call
    // gives undefined, and that lets them pass.
    const isSettled = await career.current?.settle();
    if (isSettled !== false) props.onNext();
  }

  // Both lists draw their cards through this function, so an answer is wired the same way in
  // either. Changing lists mounts a new slip, which loses its own state, such as open details,
  // while the answer is found again in `typed` by card id.
  const slipOf = (card: EvidenceCard) => (
    <WzSlip
      key={card.id}
      card={card}
      fresh={card.id === cards.freshId}
      answer={typed[card.id] ?? ""}
      onAnswer={(text) => setTyped((last) => ({ ...last, [card.id]: text }))}
      onSave={cards.save}
      onRemove={cards.remove}
    />
  );

  return (
    <StepPage title="Is this true?" lead={leadFor(list.length)}>
      <StepNote icon="check" tone={open.length || !list.length ? "neutral" : "good"} title="You decide what counts">
        What you mark not true is removed. A tailored resume that you have already quotes your own resume and stays as
        it is.
      </StepNote>
      <CeCareer resumeText={props.ws?.source_text ?? ""} handle={career} />
      {list.length > 0 && <Tally list={list} confirmed={confirmed.length} />}
      <div className="wz-step wz-cards" {...keptFocus}>
        {removed && <UndoToast key={removed.id} card={removed} onUndo={cards.undo} />}
        {open.length > 0 && <OpenItems {...{ cards, slipOf }} />}
        <Ledger {...{ cards, slipOf }} />
        {isAdding ? (
          <Card>
            <CardEditor card={{}} saveLabel="Add as true" onSave={cards.save} onClose={stopAdding} />
          </Card>
        ) : (
          <button ref={addButton} type="button" className="wz-add" onClick={() => setAdding(true)}>
            <Icon.plus />
            <span>Add something we missed</span>
          </button>
        )}
      </div>
      <AgentCard {...props} />
      <WzFoot onBack={props.onBack} note={footNote(confirmed.length, open.length)}>
        <MarkAll isNext={!confirmed.length} cards={cards} onMarked={() => onward.current?.focus()} />
        <Button
          ref={onward}
          variant={confirmed.length ? "coral" : undefined}
          busy={busy}
          disabled={!confirmed.length}
          onClick={() => attempt(goOn)}
        >
          <span>Continue</span>
          <Icon.arrowR />
        </Button>
      </WzFoot>
    </StepPage>
  );
}

/**
 * What both sections take. Handing down `slipOf` spares them from knowing about typed answers or
 * the card that was just confirmed.
 */
interface ListProps {
  cards: Cards;
  slipOf: (card: EvidenceCard) => ReactNode;
}

interface MarkAllProps {
  cards: Cards;
  /** Nothing is confirmed yet, so nobody can go on. */
  isNext: boolean;
  /**
   * Runs after `saveAll` has come back. The bulk button disappears once fewer than two resume
   * items are open, so the step uses this to put the focus on Continue.
   */
  onMarked: () => void;
}

/** Beside the way on that it opens, in sight wherever the list is. */
function MarkAll({ cards: { open, isBulkBusy, saveAll }, isNext, onMarked }: MarkAllProps) {
  // Cards from other sources have to be marked one by one. The confidence is not looked at, so an
  // inferred card counts here too if its source is the resume.
  const fromResume = open.filter(({ source }) => source === "Resume");
  // For a single card the True button on its slip does the same job. With 5 open cards, 3 of them
  // from the resume, the button offers to mark 3.
  if (fromResume.length < 2) return null;
  return (
    <Button
      icon="check"
      variant={isNext ? "coral" : undefined}
      busy={isBulkBusy}
      onClick={async () => {
        await saveAll(fromResume, { confidence: "confirmed" });
        onMarked();
      }}
    >
      {`Mark the ${fromResume.length} from your resume true`}
    </Button>
  );
}

/**
 * Drawn only while at least one card is open, so the heading needs no words for zero.
 */
function OpenItems({ cards: { open }, slipOf }: ListProps) {
  return (
    <Stack as="section" gap={3}>
      <h3>{oneOrMany(open.length, "One still needs a look", `${open.length} still need a look`)}</h3>
      {open.map(slipOf)}
    </Stack>
  );
}

/**
 * Lists what is confirmed, folded while open items still need the person and unfolded once none is
 * left. Pressing the show or hide button overrules that for as long as the ledger is mounted.
 */
function Ledger({ cards: { open, confirmed, isBulkBusy, saveAll }, slipOf }: ListProps) {
  // Undefined means that no wish was made. The `|| undefined` matters: a stored false would win
  // over `wasSettled` below and keep the list folded after the last item is settled. It starts as
  // true when a confirmed card's editor was left open, because that editor shows only if its row
  // is drawn.
  const [wish, setWish] = useState<boolean | undefined>(() => confirmed.some(({ id }) => wasLeftOpen(id)) || undefined);
  // Once shown it stays, also when a card is taken back from it.
  const [wasSettled, setSettled] = useState(false);
  // Setting state while rendering is allowed here because the `!wasSettled` check stops it from
  // repeating. It has to stand before the early return, so that a step with no cards at all also
  // counts as settled and a first confirmed card appears in an unfolded list.
  if (!open.length && !wasSettled) setSettled(true);
  if (!confirmed.length) return null;

  const isShown = wish ?? wasSettled;
  // Only these go to "Allow all publicly", so cards that are already allowed are not saved again.
  // With 4 confirmed and 1 allowed, 3 are saved and the hint reads "1 of 4".
  const hidden = confirmed.filter((card) => !card.approved_for_public_use);
  const allowed = confirmed.length - hidden.length;
  return (
    <Stack as="section" gap={2}>
      {open.length > 0 && <h3>Confirmed</h3>}
      <Row className="wz-ledger-head">
        <p className="wz-hint">
          {allowed
            ? `${allowed} of ${confirmed.length} may appear on LinkedIn or in a case study.`
            : "Nothing is marked for public use yet, so LinkedIn text and case studies stay general."}
        </p>
        {isShown && hidden.length > 0 && (
          <Button variant="link" busy={isBulkBusy} onClick={() => saveAll(hidden, { approved_for_public_use: true })}>
            Allow all publicly
          </Button>
        )}
        <Button variant="link" onClick={() => setWish(!isShown)}>
          {isShown ? "Hide the list" : "Show the list"}
        </Button>
      </Row>
      {isShown && <div className="card wz-ledger">{confirmed.map(slipOf)}</div>}
    </Stack>
  );
}
