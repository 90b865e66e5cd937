/*
 * Has the person type RESET, runs the onReset given by the caller, and then shows what was
 * removed. Which of the two dialogs is drawn depends on deleted: null stands for the question, a
 * record of counts for the result. Giving up ends in onClose and finishing in onDone, and the
 * caller has to unmount the dialog in both cases.
 */
import { useState } from "react";
import { kindsOfWork } from "../../../core/access/kinds-of-work";
import type { Removed } from "../../../core/contract/account";
import { publish } from "../../common/surface";
import { RemovedDialog, TypedConfirmation } from "../../kit/dialog/TypedConfirmation";
import { ZmExample } from "../../kit/notes/ZmExample";
import { Sentence } from "../../kit/page/Sentence";
import { MEETINGS_TOO } from "../../workspace/data/delete-work";

interface Props {
  title: string;
  /** "your" for the person's own work. */
  who: string;
  /** Whose work it is otherwise: their email address. */
  subject?: string;
  onClose: () => void;
  onReset: () => Promise<{ deleted?: Removed }>;
  /** Everything is gone, and the person has seen what it was. */
  onDone: () => void;
}

/** Empties an application package. The account stays. */
export function ResetDialog({ title, who, subject, onClose, onReset, onDone }: Props) {
  // An empty record is truthy, so a reply without counts still moves on to the result; a rejected
  // onReset leaves null, and with it the question.
  const [deleted, setDeleted] = useState<Removed | null>(null);
  // Any other value of who needs subject, whose text fills the sentence about the other person's
  // work.
  const isOwn = who === "your";
  if (deleted) return <Emptied isOwn={isOwn} deleted={deleted} onDone={onDone} />;

  return (
    <TypedConfirmation
      title={title}
      expected="RESET"
      keepLabel="Keep everything"
      removeLabel="Delete everything"
      failedText="The work could not be deleted."
      onClose={onClose}
      onConfirm={async () => setDeleted((await onReset()).deleted ?? {})}
    >
      <p>
        {isOwn ? (
          "This deletes your documents, evidence cards, skills, tailored resumes, applications, uploaded files and matches."
        ) : (
          <Sentence
            text="This deletes {name}'s documents, evidence cards, skills, tailored resumes, applications, uploaded files and matches."
            name={<strong>{subject}</strong>}
          />
        )}
      </p>
      <ul>
        <li>{MEETINGS_TOO}</li>
        <li>The account itself is not deleted and can start again straight away.</li>
        <li>This cannot be undone.</li>
      </ul>
    </TypedConfirmation>
  );
}

interface EmptiedProps {
  isOwn: boolean;
  deleted: Removed;
  onDone: () => void;
}

function Emptied({ isOwn, deleted, onDone }: EmptiedProps) {
  // Becomes pairs of label and count; when there are none, a sentence takes the place of the
  // table.
  const kinds = kindsOfWork(deleted);
  return (
    <RemovedDialog title="Everything is gone" onClose={onDone}>
      <p>{isOwn ? "Your application package is empty again." : "This application package is empty again."}</p>
      {kinds.length > 0 ? (
        <ZmExample title="Deleted" rows={kinds.map(([kind, count]) => [kind, String(count)])} />
      ) : (
        <p>There was nothing stored to delete.</p>
      )}
    </RemovedDialog>
  );
}

/**
 * Merges the component's type into Surface, so that the published name is known to the type
 * checker; it has no effect at run time.
 */
declare module "../../common/surface" {
  interface Surface {
    ResetDialog: typeof ResetDialog;
  }
}
publish({ ResetDialog });
