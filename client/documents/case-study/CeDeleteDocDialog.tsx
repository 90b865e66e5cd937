/*
 * Asks for confirmation before a case study is deleted. It keeps no state: the host shows it by
 * passing a document, reports progress through `busy` and a failure through `error`, and hides it
 * by passing nothing.
 */
import type { Deliverable } from "../../../core/contract/deliverable";
import { Button } from "../../kit/buttons/Button";
import { CE_KIND_LABEL } from "../../kit/career/vocabulary";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Notice } from "../../kit/notice/Notice";

interface Props {
  /**
   * The title names the document in the text; an empty one falls back to the label of its kind.
   */
  del: Pick<Deliverable, "title" | "kind"> | null | undefined;
  busy: boolean;
  error: string;
  onCancel: () => void;
  /** The host deletes, and then stops showing the dialog. */
  onConfirm: () => void;
}

export function CeDeleteDocDialog({ del, busy, error, onCancel, onConfirm }: Props) {
  // Nothing to delete means no dialog, and below this line the document is known to exist.
  if (!del) return null;
  const actions = (
    <>
      <Button variant="ghost" disabled={busy} onClick={onCancel}>
        Keep it
      </Button>
      <Button variant="danger" icon="trash" busy={busy} onClick={onConfirm}>
        Delete it for good
      </Button>
    </>
  );
  // While the deletion runs there is no close handler and Cancel is disabled, so the dialog stays
  // to show an error.
  return (
    <ZmDialog art="reset" title="Delete this case study?" actions={actions} onClose={busy ? undefined : onCancel}>
      <p>
        <strong translate="no">{del.title || CE_KIND_LABEL[del.kind]}</strong> is removed from your account, together
        with the pages rendered from it. It cannot be brought back.
      </p>
      <ZmInfo tone="info" icon="shield" title="What stays">
        <ul>
          <li>The evidence it was written from — the card itself is untouched</li>
          <li>Your other documents</li>
          <li>You can write another case study from any confirmed piece of work</li>
        </ul>
      </ZmInfo>
      <Notice>{error}</Notice>
    </ZmDialog>
  );
}
