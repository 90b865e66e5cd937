/*
 * Offers terms as searches that take one press. No state is kept here: the term that equals the
 * current search text exactly is marked as pressed, and a press only reports the term to the
 * caller. Without terms nothing is drawn, the clear button included.
 */
import { Button } from "../../kit/buttons/Button";
import { Row } from "../../kit/page/layout";

interface EvidenceTermsProps {
  terms: readonly string[];
  /** The search text as it stands. */
  current: string;
  onChoose: (term: string) => void;
  onClear: () => void;
}

/** The person's confirmed evidence as searches. */
export function EvidenceTerms({ terms, current, onChoose, onClear }: EvidenceTermsProps) {
  if (!terms.length) return null;
  return (
    <Row as="section" gap={2} className="jobs-terms" aria-label="Search from confirmed Evidence">
      <strong>From confirmed Evidence</strong>
      {terms.map((term) => (
        <button
          key={term}
          type="button"
          className="chip"
          aria-pressed={current === term}
          translate="no"
          onClick={() => onChoose(term)}
        >
          {term}
        </button>
      ))}
      <Button variant="link" onClick={onClear}>
        Clear Evidence search
      </Button>
    </Row>
  );
}
