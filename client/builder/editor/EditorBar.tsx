/*
 * Draws the bar above the editor: the status with the page count, undo and redo, download, saving
 * and closing. It owns only the busy flag of the download; the document, the errors and the status
 * live in the editing state, which it changes through editing.tell and editing.change. In draft
 * mode the host decides about saving, so the save button gives way to one that asks for approval
 * or grants it, the draft tools appear, and download is offered only if the host handles it.
 */
import { useState } from "react";
import { rtOriginalOf } from "../../../core/pages/worn-design";
import { messageOf, s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { isAts, withDesign } from "./changes";
import { downloadShown } from "./download";
import type { Editing, EditingState } from "./editing";
import type { CeDocEditorProps } from "./props";

interface Props {
  host: CeDocEditorProps;
  editing: Editing;
  state: EditingState;
  /** 0 while it is not known. */
  pages: number;
  /** How far undo and redo reach. */
  steps: { back: number; on: number; undo?: () => void; redo?: () => void };
  onSave: () => void;
  onClose: () => void;
}

export function EditorBar({ host, editing, state, pages, steps, onSave, onClose }: Props) {
  const { doc, dirty, saving, error } = state;
  const [isDownloading, setDownloading] = useState(false);
  // An error blanks the status, and unsaved changes come before the last stored message: after
  // "Saved", one more edit turns it into "Unsaved changes". The page count is added separately and
  // stays in each case.
  const status = error ? "" : dirty ? "Unsaved changes" : state.status;

  // The catch turns a failure into a message, so the last line is reached either way and the
  // button does not stay busy. The old error is cleared first, as it would hide the new status.
  async function download() {
    editing.tell({ error: "" });
    setDownloading(true);
    try {
      // Takes the document from the editing state, so unsaved changes are in the PDF.
      editing.tell({ status: await downloadShown(doc, host) });
    } catch (failure) {
      editing.tell({ error: messageOf(failure, "The PDF couldn't be created.") });
    }
    setDownloading(false);
  }

  return (
    <div className="de-bar">
      <span className="brand-mark" role="img" aria-label="Zelmora" translate="no">
        ZM
      </span>
      <div className="de-title">
        <h2>{isAts(doc) ? "Edit ATS resume" : "Edit recruiter resume"}</h2>
        <p className="de-status" role="status" data-dirty={dirty}>
          {status && <span>{status}</span>}
          {status && pages > 0 && ", "}
          {pages > 0 && <span>{`${pages} page${s(pages)}`}</span>}
        </p>
      </div>
      <div className="de-actions">
        <Button
          small
          title="Undo (Ctrl+Z). Goes back up to three changes"
          disabled={!steps.back}
          onClick={() => steps.undo?.()}
        >
          {steps.back ? `Undo (${steps.back})` : "Undo"}
        </Button>
        <Button
          small
          title="Redo (Ctrl+Y). Goes forward up to three changes"
          disabled={!steps.on}
          onClick={() => steps.redo?.()}
        >
          {steps.on ? `Redo (${steps.on})` : "Redo"}
        </Button>
        {host.draftMode && <DraftTools {...{ host, editing, state }} />}
        {(!host.draftMode || host.onDownloadPdf) && (
          <Button small icon="download" busy={isDownloading} onClick={download}>
            Download PDF
          </Button>
        )}
        {host.draftMode ? (
          <Button
            small
            variant="coral"
            onClick={() => (host.approvalRequested ? host.onApproveSave : host.onRequestSave)?.()}
          >
            {host.approvalRequested ? "Approve and save" : "Request save approval"}
          </Button>
        ) : (
          // Not disabled: once its work is saved, it keeps the focus.
          <Button
            small
            variant="coral"
            busy={saving}
            aria-disabled={saving || !dirty}
            onClick={saving || !dirty ? undefined : onSave}
          >
            Save changes
          </Button>
        )}
      </div>
      <Button small variant="ghost" icon="x" data-close="" onClick={onClose}>
        Close
      </Button>
    </div>
  );
}

function DraftTools({ host, editing, state }: Pick<Props, "host" | "editing" | "state">) {
  // Null hides the button below, as an ATS résumé wears no template to go back to. withDesign is
  // called there without its third argument, so it swaps the template and leaves a kept
  // templateOriginal as it is.
  const original = isAts(state.doc) ? null : rtOriginalOf(state.doc);
  return (
    <>
      {host.restoreOriginalAvailable && (
        <Button small onClick={() => host.onRestoreOriginal?.()}>
          Restore original draft
        </Button>
      )}
      {original && (
        <Button small onClick={() => editing.change((doc) => withDesign(doc, original))}>
          Restore original design
        </Button>
      )}
      <span
        className="de-select-note"
        title="Selected wording is shown in amber so Odalie can replace or rewrite that range."
      >
        Selected wording is amber
      </span>
    </>
  );
}
