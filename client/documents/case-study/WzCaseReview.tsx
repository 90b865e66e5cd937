/*
 * Lets a person choose a confirmed card and an audience, fill in facts the card lacks, and confirm
 * them before a case study is written. The facts come from the card; typed ones are held per card
 * in the dialog and laid beside them for the checks. Generating first stores the typed facts with
 * the card, hands the stored card to the host, and only then reports the choice. A failed save
 * therefore stops before the choice is reported and leaves the typing in place.
 */
import { useState } from "react";
import type { CasePurpose } from "../../../core/contract/deliverable";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { type CaseFact, caseFactsOf, neededFor, repeatsOneOf } from "../../../core/evidence/case-facts";
import { ceApi } from "../../access/ce-api";
import { messageOf } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import "../../kit/career/career.css";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Select } from "../../kit/fields/Select";
import { TextArea } from "../../kit/fields/TextArea";
import { Tick } from "../../kit/fields/Tick";
import { Notice } from "../../kit/notice/Notice";
import "./case-study.css";

export interface CaseChoice {
  cardId: string;
  casePurpose: CasePurpose;
}

const AUDIENCES: readonly { value: CasePurpose; label: string }[] = [
  { value: "portfolio", label: "Portfolio readers" },
  { value: "interview", label: "Interview panel" },
  { value: "linkedin", label: "LinkedIn readers" },
  { value: "technical", label: "Technical reviewers" },
];

/**
 * The order here is the order in which known facts are listed and missing ones are asked for.
 */
const LABELS: readonly { field: CaseFact; label: string }[] = [
  { field: "context", label: "Problem and context" },
  { field: "role", label: "My ownership" },
  { field: "actions", label: "My actions" },
  { field: "result", label: "Confirmed outcome" },
];

/** What a case study cannot do without. */
function factsOf(card: EvidenceCard) {
  const facts = caseFactsOf(card);
  return LABELS.map((row) => ({ ...row, said: facts[row.field] }));
}

/**
 * Typed text by fact. A key may hold an empty string after its field was cleared, so readers trim
 * and test the text instead of looking for the key.
 */
type Added = Partial<Record<CaseFact, string>>;

/** What somebody jotted down is where they begin to say what they did. */
const startOf = (card: EvidenceCard): Added =>
  card.source === "Notes" && !caseFactsOf(card).actions ? { actions: card.claim } : {};

/** What was typed and says no more than another of the facts. */
const isRepeated = (card: EvidenceCard, added: Added, field: CaseFact) =>
  Boolean(added[field]?.trim()) &&
  repeatsOneOf(
    added[field] ?? "",
    factsOf(card).flatMap((fact) => (fact.field === field ? [] : fact.said || added[fact.field]?.trim() || [])),
  );

interface FactsProps {
  card: EvidenceCard;
  added: Added;
  /**
   * Receives the whole set for the card, not just the changed field, because the caller replaces
   * what it held.
   */
  onAdd: (added: Added) => void;
}

function Facts({ card, added, onAdd }: FactsProps) {
  const facts = factsOf(card);
  // Decided by the card alone, not by what is being typed. Otherwise a field would vanish into the
  // list above at its first letter.
  const missing = facts.filter(({ said }) => !said);
  // Tells facts the card cannot do without from optional ones; it changes only the sentence above
  // the fields, while the dialog decides by itself whether writing may begin.
  const isLacking = missing.some(({ field }) => neededFor(card).includes(field));
  return (
    <>
      {missing.length < facts.length && (
        <dl className="ce-case-facts">
          {facts
            .filter(({ said }) => said)
            .map(({ field, label, said }) => (
              <div key={field}>
                <dt>{label}</dt>
                <dd translate="no">{said}</dd>
              </div>
            ))}
        </dl>
      )}
      {missing.length > 0 && (
        <p>
          {isLacking
            ? "A case study also needs what follows. One sentence each is enough; it is saved with this evidence."
            : "That is enough for a case study. You can add what follows; it is saved with this evidence."}
        </p>
      )}
      {startOf(card).actions && (
        <p>Your note stands under “My actions”. Say it there in whole sentences, as others may read it.</p>
      )}
      {missing.map(({ field, label }) => (
        <TextArea
          key={field}
          label={label}
          rows={2}
          maxLength={LONGEST_FACT}
          value={added[field] ?? ""}
          error={isRepeated(card, added, field) ? "Another fact says this already. What else is there to say?" : ""}
          onChange={(text) => onAdd({ ...added, [field]: text })}
        />
      ))}
      <p className="ce-small">
        {card.approved_for_public_use
          ? "Approved for public use."
          : "Private copy: this evidence is not approved for public use."}
      </p>
    </>
  );
}

/**
 * In characters, for each field. It may stand below its use because `Facts` reads it only when
 * rendering, after the module has been evaluated.
 */
const LONGEST_FACT = 1_000;

interface Props {
  /** The confirmed cards. */
  cards: readonly EvidenceCard[];
  /** The id of the one to show first, or "". */
  initial: string;
  /** The card with what they have added here. */
  onSaved: (card: EvidenceCard) => void;
  /** Null: the person does not want one. */
  onDone: (choice: CaseChoice | null) => void;
}

/** Before a case study is written, the person picks the work and the audience and vouches for the facts. */
export function WzCaseReview({ cards, initial, onSaved, onDone }: Props) {
  // With "" or an id that is not among the cards, no card is found: no facts are shown and the
  // button stays disabled until one is picked.
  const [choice, setChoice] = useState<CaseChoice>({ cardId: initial, casePurpose: "portfolio" });
  const [isChecked, setChecked] = useState(false);
  const card = cards.find(({ id }) => id === choice.cardId);
  /** By card, so that another choice in between loses nothing. */
  const [added, setAdded] = useState<Partial<Record<string, Added>>>({});
  const [state, setState] = useState({ busy: false, error: "" });
  const start = card ? startOf(card) : {};
  // Until something is typed, a note stands in as the first action. The first change in any field
  // stores the whole set, so typing a context on such a card keeps the note under `actions` too.
  const own = added[choice.cardId] ?? start;
  // Ready takes the tick, a card, and a note that was put into other words. Besides that, no typed
  // fact may repeat another, not even an optional one, and each needed fact must come from the
  // card or from typing. With ownership needed and missing, spaces alone in its field do not
  // count, as they trim to nothing.
  const isReady =
    isChecked &&
    card &&
    !(start.actions && repeatsOneOf(own.actions ?? "", [start.actions])) &&
    factsOf(card).every(
      ({ field, said }) =>
        !isRepeated(card, own, field) && (said || own[field]?.trim() || !neededFor(card).includes(field)),
    );

  // The tick vouches for one card and one audience, so changing either takes it away. Typed facts
  // go through `setAdded` and leave it.
  function change(changed: Partial<CaseChoice>) {
    setChoice({ ...choice, ...changed });
    setChecked(false);
  }

  /** What was added becomes part of the evidence, which is what the writer reads. */
  async function generate() {
    // The card keeps actions as a list while the other facts are plain texts. So { role: "Lead",
    // actions: "Built it" } is sent as role "Lead" and actions ["Built it"], and empty actions are
    // left out.
    const { actions, ...texts } = own;
    setState({ busy: true, error: "" });
    try {
      // A card to which nothing was added needs no save and goes straight to the choice.
      if (Object.keys(own).length) {
        const card = { id: choice.cardId, ...texts, ...(actions && { actions: [actions] }) };
        const saved = await ceApi("ce_save_card", { card });
        onSaved(saved.card);
      }
      // `busy` stays set after success, so the button does not come back to life while the host
      // takes over.
      onDone(choice);
    } catch (failure) {
      setState({ busy: false, error: messageOf(failure, "That did not work. Try again.") });
    }
  }

  const cancel = () => onDone(null);
  const actions = (
    <>
      <Button variant="ghost" onClick={cancel}>
        Cancel
      </Button>
      <Button variant="coral" busy={state.busy} disabled={!isReady} onClick={generate}>
        Generate this case study
      </Button>
    </>
  );
  // Counts needed facts that the card itself does not hold; what was typed here does not count, so
  // the list keeps its order during typing.
  const lacking = (card: EvidenceCard) =>
    factsOf(card).filter(({ field, said }) => !said && neededFor(card).includes(field)).length;
  // Cards that lack least come first. The sort is stable and works on a copy: with 2, 0 and 1
  // facts lacking, the second card leads, then the third, then the first, and `cards` stays as it
  // was.
  const works = [
    { value: "", label: "Select confirmed evidence" },
    ...cards
      .toSorted((one, other) => lacking(one) - lacking(other))
      .map(({ id, claim }) => ({ value: id, label: claim, isName: true })),
  ];
  return (
    <ZmDialog wide art="evidence" title="Choose and review your case study" actions={actions} onClose={cancel}>
      <p>
        Choose the work and the audience. Review the facts below before writing. You can change your selection from the
        package page.
      </p>
      <Select label="Piece of work" options={works} value={choice.cardId} onChange={(cardId) => change({ cardId })} />
      <Select
        label="Primary audience"
        options={AUDIENCES}
        value={choice.casePurpose}
        onChange={(casePurpose) => change({ casePurpose })}
      />
      {card && <Facts card={card} added={own} onAdd={(facts) => setAdded({ ...added, [card.id]: facts })} />}
      <Tick
        label="I have checked my contribution and outcome, and want this project written for the selected audience."
        checked={isChecked}
        onChange={setChecked}
      />
      <Notice reveal>{state.error}</Notice>
    </ZmDialog>
  );
}
