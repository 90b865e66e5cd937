/*
 * Presents a finished résumé with a preview and offers to keep it, edit it or download it as a
 * PDF. It holds no state of its own: progress, error and success text come in as props, and the
 * buttons call back to the owner. While an action runs, the action buttons are disabled and the
 * dialog is given no close handler.
 */
import { useEffect, useRef } from "react";
import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { ZmExample } from "../../kit/notes/ZmExample";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Notice } from "../../kit/notice/Notice";
import type { ReadyAction } from "../screen/state";
import { BuildNotes } from "./BuildNotes";
import { ZmBuilderFit } from "./previews";
import ZM_READY_CSS from "./ready-dialog.css?inline";

interface Props {
  del: ResumeDeliverable;
  /** What to know of the build before its PDF goes out. */
  notes?: readonly string[];
  /**
   * The action under way; the empty text means that none is, and unlocks the buttons.
   */
  busy: ReadyAction | "";
  err: string;
  note: string;
  onClose: () => void;
  onDownload: () => void;
  onKeep: () => void;
  onEdit: () => void;
}

export function ZmResumeReadyDialog({ del, notes = [], busy, err, note, onClose, onDownload, onKeep, onEdit }: Props) {
  const { doc, adopted } = del.content;
  const disabled = busy !== "";
  const name = doc.template?.name;
  // The kind is looked at first, so an ATS résumé shows its fixed text even if the document names
  // a template.
  const design =
    del.kind === "ats_resume" ? (
      "ATS resume · one plain column"
    ) : name ? (
      <span translate="no">{name}</span>
    ) : (
      "Standard design"
    );
  const download = useRef<HTMLButtonElement>(null);
  // The keep button takes the focus with it when it goes, and the dialog's keys with that.
  useEffect(() => {
    // A disabled button cannot take the focus, so this waits until `busy` is empty again, which is
    // why `disabled` is among the dependencies. A résumé that was adopted before gets the focus
    // here as soon as the dialog opens.
    if (adopted && !disabled) download.current?.focus({ preventScroll: true });
  }, [adopted, disabled]);
  return (
    <ZmDialog
      wide
      className="zmb-ready-dialog"
      title="Your resume is ready"
      media={
        <>
          <style>{ZM_READY_CSS}</style>
          <ZmBuilderFit doc={doc} title={del.title} />
        </>
      }
      closeLabel="Close — the resume stays on this page"
      onClose={busy ? undefined : onClose}
      actions={
        <>
          {!adopted && (
            <Button icon="layers" busy={busy === "keep"} disabled={disabled} onClick={onKeep}>
              {busy === "keep" ? "Keeping it…" : "Keep as a separate resume"}
            </Button>
          )}
          <Button icon="pencil" disabled={disabled} onClick={onEdit}>
            Edit and change design
          </Button>
          <Button
            ref={download}
            variant="coral"
            icon="download"
            busy={busy === "download"}
            disabled={disabled}
            onClick={onDownload}
          >
            {busy === "download" ? "Creating your PDF…" : "Download PDF"}
          </Button>
        </>
      }
    >
      <ZmExample title="This resume" rows={[["Design", design]]} />
      <Notice kind="good">{note}</Notice>
      <Notice>{err}</Notice>
      {notes.length > 0 && (
        <ZmInfo icon="pencil" title="Check before you send it">
          <BuildNotes notes={notes} />
        </ZmInfo>
      )}
      <p>Keep this one next to your others, or edit it and change its design.</p>
    </ZmDialog>
  );
}
