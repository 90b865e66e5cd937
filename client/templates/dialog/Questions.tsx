/*
 * Holds the three questions the template dialog can ask: about leaving, editing and deleting. None
 * of them changes anything itself; each words its text from the design choice or the design given
 * and reports the answer through callbacks. They are drawn into the root element of the template
 * dialog, so its handling of focus and keys covers them too.
 */
import type { TemplateSpec } from "../../../core/contract/design";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { zmEditAnim } from "../../kit/edit-art/edit-art";
import { DesignName } from "./DesignName";
import type { DesignChoice } from "./use-design-choice";

interface QuestionProps {
  /** The template dialog's root element. */
  portalTarget: Element | null;
  /**
   * Closing gives no answer: the person is back in the templates and the choice is as it was.
   */
  onClose: () => void;
  onYes: () => void;
}

/** One word beside a name is too little for a phrase, so the word is translated by itself. */
function Act({ verb, design }: { verb: string; design: TemplateSpec }) {
  return (
    <span className="rtd-act">
      <span>{verb}</span> <DesignName design={design} />
    </span>
  );
}

/** Asked of whoever closes with a design that is not saved. */
export function LeaveQuestion(props: QuestionProps & { choice: DesignChoice; onKeep: () => void }) {
  // What remains in dialog is the portal target and onClose. Keeping is a separate callback
  // because it leaves the templates, while onClose stays in them.
  const { choice, onKeep, onYes, ...dialog } = props;
  const { shown, current, customised } = choice;
  // The original's name is swapped in a copy so that it reads well after "Keep" and "still wears".
  // The source stays "original", so DesignName still lets it be translated.
  const worn = current.source === "original" ? { ...current, name: "your original design" } : current;
  const use = <Act verb="Use" design={shown} />;
  return (
    <ZmDialog
      {...dialog}
      art="templates"
      anim={zmEditAnim("templates")}
      title={`Use ${shown.name} for this resume?`}
      closeLabel="Stay in templates"
      actions={
        <>
          <Button onClick={onKeep}>
            <Act verb="Keep" design={worn} />
          </Button>
          <Button variant="coral" onClick={onYes}>
            {use}
          </Button>
        </>
      }
    >
      <p>
        You picked <DesignName design={shown} />
        {customised && " and changed it"}, but it isn't saved yet. Your resume still wears <DesignName design={worn} />.
      </p>
      <ul className="rtd-points">
        <li>
          <strong>{use}</strong> saves it with your resume and closes the templates.
        </li>
        <li>
          <strong>Keep</strong> closes without changing the design.
        </li>
        <li>The text of your resume stays the same either way.</li>
      </ul>
    </ZmDialog>
  );
}

export function EditHint({ choice, onYes, ...dialog }: QuestionProps & { choice: DesignChoice }) {
  // With an unsaved choice the button and the list say that going to edit mode saves the design
  // first; without one there is nothing to save and they speak only of editing.
  const { shown, wantsSaving } = choice;
  return (
    <ZmDialog
      {...dialog}
      art="templates"
      anim={zmEditAnim("templates")}
      title="Found a design you like?"
      actions={
        <>
          <Button onClick={dialog.onClose}>Close</Button>
          <Button variant="coral" onClick={onYes}>
            {wantsSaving ? `Use ${shown.name} and edit` : "Edit template"}
          </Button>
        </>
      }
    >
      <p>
        You're looking at <DesignName design={shown} />. In edit mode you change the text of your resume and see it in
        this design straight away.
      </p>
      <ul className="rtd-points">
        <li>Click any part of the preview to jump to its text.</li>
        {wantsSaving ? (
          <li>
            Going to edit mode saves <DesignName design={shown} /> with your resume first.
          </li>
        ) : (
          <li>Your resume keeps this template while you edit it.</li>
        )}
        <li>You can go back and pick another template at any time.</li>
      </ul>
    </ZmDialog>
  );
}

/**
 * The design comes from the card or button that asked, not from the current choice. Résumés that
 * wear it are not touched, which the text says so that nobody fears for them.
 */
export function DeleteQuestion({ design, onYes, ...dialog }: QuestionProps & { design: TemplateSpec }) {
  return (
    <ZmDialog
      {...dialog}
      art="reset"
      anim={zmEditAnim("remove")}
      title={`Delete the design "${design.name}"?`}
      actions={
        <>
          <Button onClick={dialog.onClose}>Cancel</Button>
          <Button variant="danger" onClick={onYes}>
            Delete the design
          </Button>
        </>
      }
    >
      <p>
        It is taken out of your designs for good. A resume that already wears it keeps its look until you pick another
        one.
      </p>
    </ZmDialog>
  );
}
