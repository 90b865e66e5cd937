/*
 * Shows the replies found for a case and, for each connected mailbox, whether replies are looked
 * for. Both parts read the loaded record and hand every press to followups or the panel, so what
 * they show changes only when a new record comes in or a class is chosen. A reply arrives with a
 * suggested class, which the person can replace once; the corrected one is then shown as theirs.
 */
import { type CaseMailbox, REPLY_CLASSES } from "../../../core/contract/case-mail";
import { canConnect, isMonitored } from "../../../core/opportunity/emails";
import { ceReplyClass, ceReplyConfidence } from "../../../core/opportunity/mail-tables";
import { ceMailCanRead } from "../../../core/opportunity/mailboxes";
import { labelIn } from "../../../core/opportunity/tables";
import { ceDate } from "../../kit/career/texts";
import { Select } from "../../kit/fields/Select";
import { Row, Stack } from "../../kit/page/layout";
import { OperationButton } from "../OperationButton";
import type { Followups } from "./use-follow-ups";
import type { MailPanel, MailRecord } from "./use-mail-panel";

/**
 * Shared by the parts that deal with replies and follow-ups. The record is required here, so the
 * caller must wait until it is loaded before drawing any of them.
 */
export interface FollowupProps {
  panel: MailPanel;
  followups: Followups;
  record: MailRecord;
}

/** Whether Zelmora looks for replies in a mailbox. */
export function Monitoring({ mailbox, panel, followups, record }: FollowupProps & { mailbox: CaseMailbox }) {
  // An account that is not connected still has its line and its disconnect button among the
  // mailboxes; only the monitoring controls are dropped.
  if (mailbox.status !== "CONNECTED") return null;
  const { busy } = panel;
  // Reading is a permission apart from sending, so a connected mailbox may lack it. In that case
  // the only offer is to connect again, with true as the second argument, and only if canConnect
  // allows that provider.
  const canRead = ceMailCanRead(mailbox);
  // Matters for the buttons only together with canRead: on gives a check and a pause, off gives a
  // resume. The explanation below depends on this value alone.
  const isOn = isMonitored(record.mail, mailbox.id);
  return (
    <Stack gap={2}>
      <Row gap={2}>
        <span translate="no">{mailbox.email_address}</span>
        {!canRead && canConnect(record.mail, mailbox.provider) && (
          <OperationButton small busy={busy} onClick={() => panel.connectMailbox(mailbox.provider, true)}>
            Enable reply monitoring
          </OperationButton>
        )}
        {canRead && isOn && (
          <>
            <OperationButton small icon="refresh" busy={busy} onClick={() => followups.syncReplies(mailbox)}>
              Check Zelmora replies
            </OperationButton>
            <OperationButton small busy={busy} onClick={() => followups.changeMonitor(mailbox, false)}>
              Pause reply monitoring
            </OperationButton>
          </>
        )}
        {canRead && !isOn && (
          <OperationButton small busy={busy} onClick={() => followups.changeMonitor(mailbox, true)}>
            Resume reply monitoring
          </OperationButton>
        )}
      </Row>
      {isOn && (
        <p className="dim">
          We only check for replies to emails that Zelmora sent. While you wait for an answer, this also happens
          automatically.
        </p>
      )}
    </Stack>
  );
}

/**
 * Built once, in the order of REPLY_CLASSES, so the select offers every class in that order.
 */
const CLASS_OPTIONS = REPLY_CLASSES.map((code) => ({ value: code, label: ceReplyClass[code] }));

/**
 * Drawn for open and closed cases alike. It leaves nothing behind when there are no replies, not
 * even the heading.
 */
export function Replies({ panel, followups, record }: FollowupProps) {
  const { replies } = record.mail;
  if (!replies.length) return null;
  // Choosing a class only goes to chooseClass, and the select reads it back through classOf;
  // nothing is saved until the button is pressed. Once humanCorrected is set, the select and the
  // button are gone and the confidence is no longer shown, as it described the suggestion and not
  // the person's word.
  return (
    <Stack as="section" gap={3} aria-label="Replies in this opportunity">
      <h4>Replies found in Zelmora threads</h4>
      {replies.map((reply) => (
        <Stack key={reply.id} gap={2} className="oc-sheet">
          <p translate="no">{`${reply.senderEmail} · ${ceDate(reply.receivedAt)}`}</p>
          <strong translate="no">{reply.subject}</strong>
          <p className="oc-lines" translate="no">
            {reply.excerpt}
          </p>
          {reply.humanCorrected ? (
            <p>
              <strong>{labelIn(ceReplyClass, reply.classification)}</strong>
              {". "}
              <span>Corrected by you.</span>
            </p>
          ) : (
            <p>
              <span>Suggested classification:</span>{" "}
              <strong>
                <span>{labelIn(ceReplyClass, reply.classification)}</span> (
                <span>{labelIn(ceReplyConfidence, reply.classificationConfidence)}</span>)
              </strong>
              {"; "}
              <span>human review required.</span>
            </p>
          )}
          {!reply.humanCorrected && (
            <Row gap={2} className="oc-correction">
              <Select
                label="Correct classification"
                disabled={panel.busy}
                options={CLASS_OPTIONS}
                value={followups.classOf(reply)}
                onChange={(chosen) => followups.chooseClass(reply, chosen)}
              />
              <OperationButton busy={panel.busy} onClick={() => followups.correctReply(reply)}>
                Save correction
              </OperationButton>
            </Row>
          )}
        </Stack>
      ))}
    </Stack>
  );
}
