/*
 * Tells that a draft has no layout to edit, and offers a button that closes the player through the
 * call engine.
 */
import { createPortal } from "react-dom";
import { classNames } from "../../common/class-names";
import { Button } from "../../kit/buttons/Button";
import { useWorkspaceMount } from "../../kit/viewer/use-workspace-mount";
import { zmvCall } from "../core/zmv-call";
import "./draft-empty.css";

/** Stands where the editor would be, for a draft that it cannot open. */
export function OdalieDraftEmpty() {
  const workspace = useWorkspaceMount();
  // A portal puts it into the viewer's workspace, not where its parent stands. Without a workspace
  // it goes to the body and gets a class of its own.
  return createPortal(
    <div className={classNames("zmv-draft-empty", !workspace && "alone")} role="status">
      <strong>This document has no editable layout</strong>
      <p>
        This document was made in an older format, so it cannot be opened in the editor. Ask Odalie to prepare it again,
        or open it from Your package.
      </p>
      <Button onClick={zmvCall.closeResumePlayer}>Close</Button>
    </div>,
    workspace ?? document.body,
  );
}
