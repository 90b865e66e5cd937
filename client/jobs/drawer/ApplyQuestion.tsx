import { useState } from "react";
import type { JobRecord } from "../../../core/contract/jobs";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";

interface ApplyQuestionProps {
  job: JobRecord;
  /** They wrote to the employer instead of opening a page. */
  byEmail: boolean;
  onAnswer: (sentCv: boolean) => Promise<void>;
  onClose: () => void;
}

/** Asked after the way to apply was taken, so that the person's applications stay together here. */
export function ApplyQuestion({ job: { title, company }, byEmail, onAnswer, onClose }: ApplyQuestionProps) {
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
          <Button disabled={busy} onClick={() => void answer(false)}>
            No, not yet
          </Button>
          {/* Not the coral button: that one would get the first focus, and an Enter too many would note an application. */}
          <Button variant="primary" icon="check" busy={busy} onClick={() => void answer(true)}>
            Yes, I applied
          </Button>
        </>
      }
    >
      <p>
        <span>{byEmail ? "You started an email to apply for" : "You opened the application page for"}</span>{" "}
        <strong translate="no">{company ? title : `${title}.`}</strong>{" "}
        {company && (
          <>
            <span>at</span> <span translate="no">{`${company}.`}</span>{" "}
          </>
        )}
        <span>Did you send / apply with your Resume / CV?</span>
      </p>
    </ZmDialog>
  );
}
