/*
 * Turns the editor's open decisions into dialogs and hands the answer back to the caller. A
 * question carries its own continuation in `go`, while `about` picks the words, the picture and
 * the colour of the button. Nothing is remembered here: the caller mounts a dialog and takes it
 * away again. The choice between two saved versions is reported as one of the three words that
 * `settle` in editing.ts accepts.
 */
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { zmEditAnim } from "../../kit/edit-art/edit-art";

/** What the editor asks before it lets something go. */
export type Question = { go: () => void } & ({ about: "close" | "templates" } | { about: "remove"; title: string });

/**
 * Has no default on purpose of the types: in strict mode a new kind of question without a case
 * makes the result possibly undefined, and the destructuring in `EditorQuestion` stops compiling.
 */
function wordsOf(question: Question) {
  switch (question.about) {
    case "close":
      return {
        picture: "leave",
        title: "Close without saving?",
        text: "Your changes to this resume are not saved yet. Closing now leaves them behind.",
        confirm: "Close without saving",
      };
    case "remove":
      // A title of nothing but spaces counts as empty and reads "Untitled"; any other title is
      // shown as typed, untrimmed.
      return {
        picture: "remove",
        title: question.title.trim() ? `Remove "${question.title}"?` : 'Remove "Untitled"?',
        text: "The section and everything in it leave the resume. Undo brings it back until you close the editor.",
        confirm: "Remove the section",
      };
    case "templates":
      return {
        picture: "templates",
        title: "Go back to the templates?",
        text: "Your text changes are not saved yet. Save them first if you want to keep them.",
        confirm: "Go to the templates",
      };
  }
}

export function EditorQuestion({ question, mount, onClose }: { question: Question; mount: Element; onClose(): void }) {
  const { picture, title, text, confirm } = wordsOf(question);
  // The question closes before `go` runs, so whatever `go` puts on the screen is not taken down by
  // `onClose`. Cancel and the dialog's own closing call `onClose` alone.
  const agree = () => {
    onClose();
    question.go();
  };
  const actions = (
    <>
      <Button onClick={onClose}>Cancel</Button>
      <Button variant={question.about === "templates" ? "coral" : "danger"} onClick={agree}>
        {confirm}
      </Button>
    </>
  );
  return (
    <ZmDialog {...{ title, actions, onClose }} anim={zmEditAnim(picture)} portalTarget={mount}>
      <p>{text}</p>
    </ZmDialog>
  );
}

interface RivalQuestionProps {
  mount: Element;
  onChoose(choice: "mine" | "theirs" | "later"): void;
}

/** Two tabs have changed one résumé. No answer is the obvious one, so none is coral. */
export function RivalQuestion({ mount, onChoose }: RivalQuestionProps) {
  const actions = (
    <>
      <Button onClick={() => onChoose("theirs")}>Show the other version</Button>
      <Button variant="danger" onClick={() => onChoose("mine")}>
        Save mine instead
      </Button>
    </>
  );
  // Closing without an answer counts as "later", for which `settle` drops the rival but keeps the
  // unsaved text and its base revision.
  return (
    <ZmDialog
      title="This resume was saved in another place"
      anim={zmEditAnim("compare")}
      portalTarget={mount}
      actions={actions}
      onClose={() => onChoose("later")}
    >
      <p>Another tab or device saved it while you were editing. Your changes are still here, but not saved.</p>
      <p>If you look at the other version, Undo brings yours back. If you save yours, it replaces the other one.</p>
    </ZmDialog>
  );
}
