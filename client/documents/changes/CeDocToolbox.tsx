/*
 * Shows a bar that names the design, says how many lines were rewritten, and offers editing and a
 * change of design. It only displays what the host passes and reports clicks back.
 */
import { Button } from "../../kit/buttons/Button";
import { Row } from "../../kit/page/layout";
import "./changes.css";

interface Props {
  /** Empty for the person's own design. */
  templateName: string;
  /**
   * 0 has a sentence of its own, without the tint; 1 reads "One line was rewritten", and 3 reads
   * "3 lines were rewritten".
   */
  changedCount: number;
  /**
   * Without a handler its button is not drawn at all, so the host decides which of the two ways is
   * open.
   */
  onEdit?: (() => void) | undefined;
  onTemplates?: (() => void) | undefined;
}

/** Above a designed résumé: what it wears, what was reworded, and the ways to change both. */
export function CeDocToolbox({ templateName, changedCount, onEdit, onTemplates }: Props) {
  // Also worked out for 0, where it would read "0 lines", but it is shown only when the count is
  // not 0.
  const rewritten =
    changedCount === 1
      ? "One line was rewritten and tinted below. Everything else is your own wording."
      : `${changedCount} lines were rewritten and tinted below. Everything else is your own wording.`;
  return (
    <div className="ce-toolbox">
      <div>
        {templateName ? (
          <p>
            Wearing <strong translate="no">{templateName}</strong>
          </p>
        ) : (
          <p>A plain design. Paper, sidebar and header keep the colours of the resume you uploaded.</p>
        )}
        {changedCount ? (
          <p className="ce-small ce-tinted">{rewritten}</p>
        ) : (
          <p className="ce-small">
            Every word here is yours. Change any of it, or try another design — the text follows the design you pick.
          </p>
        )}
      </div>
      <Row gap={2}>
        {onEdit && (
          <Button variant="ghost" small icon="sliders" onClick={onEdit}>
            Edit the text
          </Button>
        )}
        {onTemplates && (
          <Button variant="primary" small icon="layers" onClick={onTemplates}>
            Change the design
          </Button>
        )}
      </Row>
    </div>
  );
}
