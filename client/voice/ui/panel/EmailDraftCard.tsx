import { useState } from "react";
import { messageOf } from "../../../common/texts";
import { Button } from "../../../kit/buttons/Button";
import { Notice } from "../../../kit/notice/Notice";
import type { EmailDraft } from "../../core/call-state";
import { zmvCall } from "../../core/zmv-call";
import { PERSONS_OWN } from "../../page/guards";
import "./panel.css";
import { mailAddress } from "./panel-model";

/** An e-mail that Odalie wrote for the person. Only the person sends it, and only to themselves. */
export function EmailDraftCard({ draft }: { draft: EmailDraft }) {
  const { to, subject, body, sent, sending, error } = draft;
  const [refused, setRefused] = useState("");

  async function send() {
    setRefused("");
    try {
      await zmvCall.sendEmailDraft();
    } catch (failure) {
      // What went wrong on the way stands in the draft; this is for a send that was never begun.
      setRefused(messageOf(failure, "Email could not be sent. Your draft is still here."));
    }
  }

  return (
    <section className="zmv-card" aria-label="Email draft to your account" {...PERSONS_OWN}>
      <header>
        <div>
          <span>Email draft</span>
          <strong>
            <span>To:</span> <span translate="no">{to}</span>
          </strong>
        </div>
        <Button small onClick={zmvCall.dismissEmailDraft}>
          Close
        </Button>
      </header>
      <p>
        <b>Subject:</b> <span translate="no">{subject}</span>
      </p>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: a text that scrolls must be reachable by keyboard */}
      <div className="zmv-mail-body" translate="no" tabIndex={0}>
        {body}
      </div>
      <Notice>{error || refused}</Notice>
      <footer>
        {sent ? (
          <>
            <p role="status">{`Email sent to ${to}.`}</p>
            <span className="pill green">Sent</span>
          </>
        ) : (
          <>
            <p>Review the message. Press Send to my email to send it only to your signed-in address.</p>
            {/* In a tab of its own: where mail is a web page, it would take the place of this one and end the call. */}
            <a className="btn btn-sm" href={mailAddress(draft)} target="_blank" rel="noreferrer">
              Open email app
            </a>
            <Button small variant="primary" busy={sending} onClick={() => void send()}>
              {sending ? "Sending…" : "Send to my email"}
            </Button>
          </>
        )}
      </footer>
    </section>
  );
}
