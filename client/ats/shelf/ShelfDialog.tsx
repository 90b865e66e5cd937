/*
 * Shows the saved résumés in a dialog where they can be opened or deleted and, if the host offers
 * it, another one added. Both row actions go through one function that notes what is under way,
 * and while it is noted the buttons of the rows are off. A deletion hands the list from the reply
 * to the host, which gives it back as the shelf; an opening puts the résumé in work and reloads
 * the page.
 */
import { useRef, useState } from "react";
import type { ResumeShelf, SavedResume } from "../../../core/contract/ats";
import { ceApi } from "../../access/ce-api";
import { messageOf } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { IconButton } from "../../kit/buttons/IconButton";
import { ceDate } from "../../kit/career/texts";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Notice } from "../../kit/notice/Notice";
import { Joined } from "../parts/Joined";
import { zmOpenSavedResume } from "./open-saved";

/**
 * The host owns the list: onShelf takes a whole new one, not a change to it. Without onAdd the
 * button for another résumé is left out.
 */
interface ShelfDialogProps {
  shelf: ResumeShelf;
  onShelf: (shelf: ResumeShelf) => void;
  onClose: () => void;
  onAdd: (() => void) | undefined;
}

/** The saved résumés: open one, delete one, add one. */
export default function ShelfDialog({ shelf, onShelf, onClose, onAdd }: ShelfDialogProps) {
  // Null when nothing runs. The action is kept beside the id because only an opening shows as busy
  // on its own row, while either action turns the buttons off.
  const [running, setRunning] = useState<{ id: string; action: "open" | "delete" } | null>(null);
  const [error, setError] = useState("");
  const rows = useRef<HTMLUListElement>(null);

  // Runs one action and reports its failure in the dialog. The opening is awaited before the
  // return so that a rejection still lands in the catch; returned bare, it would skip the message
  // and leave the buttons off.
  const run = async (id: string, action: "open" | "delete") => {
    setRunning({ id, action });
    setError("");
    try {
      // The page ends with it, and its buttons stay off until then.
      if (action === "open") return await zmOpenSavedResume(id);
      // The reply is the list that remains, so no second request is needed to show the row gone.
      onShelf(await ceApi("ce_resume_delete", { id }));
    } catch (failure) {
      // Both actions end here on failure, and the shelf is left as it was.
      setError(messageOf(failure, "That did not work. Try again."));
    }
    // Reached after a deletion or a failure, but not after a successful opening, which has already
    // returned.
    setRunning(null);
    // The pressed button is gone or was off; without the focus the dialog hears no key.
    rows.current?.focus();
  };

  // The dialog is closed before the host starts its own way of adding.
  const add = () => {
    onClose();
    onAdd?.();
  };

  // Adding is off once the list has reached its limit: with a max of 5, the fifth saved résumé
  // disables the button.
  return (
    <ZmDialog
      wide
      art="shelf"
      title="Your resumes"
      onClose={onClose}
      actions={
        <>
          <Button onClick={onClose}>Close</Button>
          {onAdd && (
            <Button variant="coral" disabled={shelf.resumes.length >= shelf.max} onClick={add}>
              Add another resume
            </Button>
          )}
        </>
      }
    >
      <p>
        Each resume is kept whole: its ATS check, the text, its design, the job it aims for and its diagnosis. Opening
        one puts it in work; the others wait unchanged.
      </p>
      {shelf.resumes.length ? (
        <ul className="shelf-rows" ref={rows} tabIndex={-1}>
          {shelf.resumes.map((resume) => (
            <ShelfRow
              key={resume.id}
              resume={resume}
              active={resume.id === shelf.activeId}
              busy={running !== null}
              opening={running?.id === resume.id && running.action === "open"}
              onOpen={() => void run(resume.id, "open")}
              onDelete={() => void run(resume.id, "delete")}
            />
          ))}
        </ul>
      ) : (
        <p>Check a resume and it is saved here.</p>
      )}
      <Notice>{error}</Notice>
      <ZmInfo tone="info" icon="shield" title="Each resume keeps its own work">
        <ul>
          <li>
            Its evidence, its documents, the questions you answered about it and its job matches open with it — nothing
            from another resume is mixed in
          </li>
          <li>Its documents follow the file you uploaded for it, in that file's own design</li>
          <li>Deleting a resume deletes all of that with it, and that cannot be undone</li>
          <li>Your LinkedIn profile is yours and stays across all of them</li>
        </ul>
      </ZmInfo>
    </ZmDialog>
  );
}

/**
 * While any action runs, busy is true for every row, whereas opening is true just for the row
 * whose résumé is being opened.
 */
interface ShelfRowProps {
  resume: SavedResume;
  active: boolean;
  busy: boolean;
  opening: boolean;
  onOpen: () => void;
  onDelete: () => void;
}

function ShelfRow({ resume, active, busy, opening, onOpen, onDelete }: ShelfRowProps) {
  // A score of null means not checked and shows as a dash. A score of 0 is a real result, so it
  // must be told apart from null and not merely tested for being falsy.
  const { label, score, headline, role, checkedAt } = resume;
  // The role is left out when it repeats the headline. The row in work has a label in place of its
  // buttons, so it can be neither opened nor deleted from here.
  return (
    <li className={active ? "active" : ""}>
      <span className="score num" role="img" aria-label={score === null ? "Not checked yet" : `ATS score ${score}`}>
        {score ?? "–"}
      </span>
      <div>
        <strong translate="no">{label}</strong>
        <p className="dim">
          <Joined>
            {headline && <span translate="no">{headline}</span>}
            {role && role !== headline && (
              <span>
                aiming for <span translate="no">{role}</span>
              </span>
            )}
            {checkedAt && (
              <span>
                checked <time translate="no">{ceDate(checkedAt)}</time>
              </span>
            )}
          </Joined>
        </p>
      </div>
      {active ? (
        <span className="pill green">In work</span>
      ) : (
        <span className="doing">
          <IconButton icon="trash" label={`Delete ${label}`} disabled={busy} onClick={onDelete} />
          <Button small busy={opening} disabled={busy} onClick={onOpen}>
            Open
          </Button>
        </span>
      )}
    </li>
  );
}
