import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import type { EmailDraft } from "../core/call-state";
import { zmvCall } from "../core/zmv-call";
import { PERSONS_OWN } from "../page/guards";
import { mailAddress } from "../ui/panel/panel-model";

/** An e-mail that Odalie wrote for the person. Only the person sends it, and an administrator's test sends none. */
export function MeetingEmail({ draft, isTest }: { draft: EmailDraft; isTest: boolean }) {
  const { to, subject, body, sent, sending, error } = draft;
  const label = isTest ? "Sending disabled in test" : "Send to my email";
  // A failure stands in the draft.
  const send = () => void zmvCall.sendEmailDraft().catch(() => {});
  return (
    <section className="zmv-proposal" {...PERSONS_OWN}>
      <span>
        <span>Email draft for</span> <span translate="no">{to}</span>
      </span>
      <div className="zm-meeting-mail" translate="no">
        <strong>{subject}</strong>
        <br />
        {body}
      </div>
      <Notice>{error}</Notice>
      {sent ? (
        <p role="status">Sent to your signed-in address.</p>
      ) : (
        <div className="zmv-proposal-actions">
          <Button small variant="primary" disabled={isTest} busy={sending} onClick={send}>
            {sending ? "Sending…" : label}
          </Button>
          {/* In a tab of its own: where mail is a web page, it would take the place of this one and end the meeting. */}
          <a className="btn btn-sm" href={mailAddress(draft)} target="_blank" rel="noreferrer">
            Open email app
          </a>
        </div>
      )}
    </section>
  );
}
