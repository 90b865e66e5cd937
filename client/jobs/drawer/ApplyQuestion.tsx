import { useState } from "react";
import type { JobRecord } from "../../../core/contract/jobs";
import { CeSpin } from "../../kit/career/widgets";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Icon } from "../../kit/icons";

interface ApplyQuestionProps {
  job: JobRecord;
  onAnswer: (sentCv: boolean) => Promise<void>;
  onClose: () => void;
}

/** Asked after the posting was opened, so that the person's applications stay together here. */
export function ApplyQuestion({ job, onAnswer, onClose }: ApplyQuestionProps) {
  const [busy, setBusy] = useState(false);
  const answer = async (sentCv: boolean) => {
    setBusy(true);
    // An answer that could not be kept changes nothing on screen; the question comes again with the next visit.
    await onAnswer(sentCv).catch(() => {});
    onClose();
  };
  return (
    <ZmDialog
      art="match"
      title="Did you apply with your CV?"
      onClose={busy ? undefined : onClose}
      actions={
        <>
          <button type="button" className="btn" disabled={busy} onClick={() => void answer(false)}>
            No, not yet
          </button>
          {/* Not the coral button: that one would get the first focus, and an Enter too many would note an application. */}
          <button type="button" className="btn btn-primary" disabled={busy} onClick={() => void answer(true)}>
            {busy ? <CeSpin light /> : <Icon.check />}
            <span>Yes, I applied</span>
          </button>
        </>
      }
    >
      <p>
        <span>You opened the application page for</span> <strong translate="no">{job.title}</strong> <span>at</span>{" "}
        <span translate="no">{`${job.company}.`}</span> <span>Did you send / apply with your Resume / CV?</span>
      </p>
    </ZmDialog>
  );
}
