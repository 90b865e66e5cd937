/*
 * Asks what to do with a file that is recognised as an earlier resume: start an update of it or
 * check it as new. The dialog only reports the answer, and the caller does the work and says
 * through `busy` when it is under way. It is the default export because React's lazy loads it that
 * way.
 */
import type { KnownResume } from "../../../core/contract/ats";
import { oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { ZmInfo } from "../../kit/notes/ZmInfo";

interface KnownResumeProps {
  resume: KnownResume;
  busy: boolean;
  /**
   * Also called when the dialog is closed, so dismissing it counts as choosing a new check.
   */
  onFresh: () => void;
  onUpdate: () => void;
}

/** The file carries the mark of a résumé that Zelmora wrote for this person. */
export default function KnownResumeDialog({ resume, busy, onFresh, onUpdate }: KnownResumeProps) {
  const { title, updates } = resume;
  // While busy, the dialog has no onClose and the other button is disabled, so an update that has
  // begun cannot be answered a second time. An empty title becomes "Your resume", and 0 updates
  // leaves out the count.
  return (
    <ZmDialog
      art="shelf"
      title="We have made this resume before"
      onClose={busy ? undefined : onFresh}
      actions={
        <>
          <Button disabled={busy} onClick={onFresh}>
            Check it as a new resume
          </Button>
          <Button variant="coral" busy={busy} onClick={onUpdate}>
            Start an update
          </Button>
        </>
      }
    >
      <p>This file is a resume that Zelmora wrote for you. Do you want to start an update of it?</p>
      <ZmInfo
        tone="good"
        icon="check"
        title={
          <>
            {title ? <span translate="no">{title}</span> : <span>Your resume</span>}
            {updates > 0 && <span>{`, updated ${updates} ${oneOrMany(updates, "time", "times")}`}</span>}
          </>
        }
      >
        <ul>
          <li>
            An update checks it again the way an application system reads it, and changes only the lines holding it back
          </li>
          <li>Your design, your wording and everything you confirmed stay as they are</li>
        </ul>
      </ZmInfo>
      <p>Checking it as a new resume is fine too: it starts a fresh check and leaves the one we made untouched.</p>
    </ZmDialog>
  );
}
