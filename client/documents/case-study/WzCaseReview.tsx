import { useState } from "react";
import type { CasePurpose } from "../../../core/contract/deliverable";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { Button } from "../../kit/buttons/Button";
import "../../kit/career/career.css";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Select } from "../../kit/fields/Select";
import { Tick } from "../../kit/fields/Tick";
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

/** What a case study cannot do without. */
const factsOf = ({ context, role, actions, result, metric }: EvidenceCard) => [
  { label: "Problem and context", said: context.trim() },
  { label: "My ownership", said: role.trim() },
  { label: "My actions", said: actions.join("; ").trim() },
  { label: "Confirmed outcome", said: result.trim() || metric.trim() },
];

function Facts({ card }: { card: EvidenceCard }) {
  return (
    <>
      <dl className="ce-case-facts">
        {factsOf(card).map(({ label, said }) => (
          <div key={label}>
            <dt>{label}</dt>
            {said ? (
              <dd translate="no">{said}</dd>
            ) : (
              <dd className="missing">Missing. Add this detail in Review evidence before generating.</dd>
            )}
          </div>
        ))}
      </dl>
      <p className="ce-small">
        {card.approved_for_public_use
          ? "Approved for public use."
          : "Private copy: this evidence is not approved for public use."}
      </p>
    </>
  );
}

interface Props {
  /** The confirmed cards. */
  cards: readonly EvidenceCard[];
  /** The id of the one to show first, or "". */
  initial: string;
  /** Null: the person does not want one. */
  onDone: (choice: CaseChoice | null) => void;
}

/** Before a case study is written, the person picks the work and the audience and vouches for the facts. */
export function WzCaseReview({ cards, initial, onDone }: Props) {
  const [choice, setChoice] = useState<CaseChoice>({ cardId: initial, casePurpose: "portfolio" });
  const [isChecked, setChecked] = useState(false);
  const card = cards.find(({ id }) => id === choice.cardId);
  const isReady = isChecked && card && factsOf(card).every(({ said }) => said);

  function change(changed: Partial<CaseChoice>) {
    setChoice({ ...choice, ...changed });
    setChecked(false);
  }

  const cancel = () => onDone(null);
  const actions = (
    <>
      <Button variant="ghost" onClick={cancel}>
        Cancel
      </Button>
      <Button variant="coral" disabled={!isReady} onClick={() => onDone(choice)}>
        Generate this case study
      </Button>
    </>
  );
  const works = [
    { value: "", label: "Select confirmed evidence" },
    ...cards.map(({ id, claim }) => ({ value: id, label: claim, isName: true })),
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
      {card && <Facts card={card} />}
      <Tick
        label="I have checked my contribution and outcome, and want this project written for the selected audience."
        checked={isChecked}
        onChange={setChecked}
      />
    </ZmDialog>
  );
}
