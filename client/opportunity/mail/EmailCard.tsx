/*
 * Draws one email action as a card, with its parties, its status and the buttons that the status
 * permits. REVIEW_REQUIRED leads to two ticks and an approval, APPROVED to revoking or sending,
 * SENT and DELIVERY_UNKNOWN to an explanation. The card holds no state: the email comes from the
 * loaded record, while the ticks and all requests belong to the panel, whose busy flag is shared
 * by the buttons. The message and its attachments stay in a fold that is there in each status, so
 * they can be read before and after the decision.
 */
import type { EmailAction, EmailStatus } from "../../../core/contract/case-mail";
import { canReconcile, headingOfEmail } from "../../../core/opportunity/emails";
import { ceEmailStatus } from "../../../core/opportunity/mail-tables";
import { ceMailProviderName } from "../../../core/opportunity/mailboxes";
import { labelIn } from "../../../core/opportunity/tables";
import { sayNow, useLang } from "../../common/lang";
import { kilobytes } from "../../common/texts";
import { ceDate } from "../../kit/career/texts";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Tick } from "../../kit/fields/Tick";
import { Row, Stack } from "../../kit/page/layout";
import { ForExperts } from "../ForExperts";
import { OperationButton } from "../OperationButton";
import { Line } from "./Line";
import type { MailPanel, MailRecord } from "./use-mail-panel";

/** A sent one does not. */
const EXPIRES: readonly EmailStatus[] = ["REVIEW_REQUIRED", "APPROVED"];

/**
 * The helpers below take this without record, since the email and the panel are enough for them;
 * only the card needs the accounts and sendingAvailable.
 */
interface Props {
  email: EmailAction;
  panel: MailPanel;
  record: MailRecord;
}

/** One exact e-mail: what it says, how it stands, and the one thing that can be done with it now. */
export function EmailCard({ email, panel, record: { mail } }: Props) {
  useLang();
  const { busy } = panel;
  const { status, payload } = email;
  // The account may no longer be in the list, and find then gives undefined. The email is still
  // shown, because its sender address comes from its own payload and not from the mailbox.
  const mailbox = mail.accounts.find(({ id }) => id === email.communication_account_id);
  // May come back without a name, which is why the two result texts below each have a wording that
  // names no provider.
  const provider = ceMailProviderName(mailbox?.provider ?? "");
  const heading = headingOfEmail(email);
  // Approving and sending are separate presses: Approval is drawn only for REVIEW_REQUIRED, the
  // send button only for APPROVED. Revoking does not depend on sendingAvailable, so an approval
  // can be withdrawn even when nothing can be sent. The check in Sent hangs on canReconcile rather
  // than on the status text above it.
  return (
    <Stack as="section" gap={3} className="oc-sheet" aria-label={heading}>
      <Stack gap={1}>
        <h4>{heading}</h4>
        <p>
          <span>{labelIn(ceEmailStatus, status)}</span>
          {EXPIRES.includes(status) && (
            <span translate="no">{` · ${sayNow("expires {n}", { n: ceDate(email.expires_at) })}`}</span>
          )}
        </p>
        <Line name="From:">{payload.sender.email}</Line>
        <Line name="To:">{payload.recipient}</Line>
        <Line name="Subject:">{payload.subject}</Line>
      </Stack>
      {status === "SENT" && (
        <p>
          {provider
            ? `${provider} accepted the message into the sender account. Delivery to, and reading by, the recipient are not confirmed.`
            : "The email provider accepted the message into the sender account. Delivery to, and reading by, the recipient are not confirmed."}
        </p>
      )}
      {status === "DELIVERY_UNKNOWN" && (
        <p>
          {provider
            ? `The send result is uncertain. Do not retry until it has been reconciled against the ${provider} Sent folder.`
            : "The send result is uncertain. Do not retry until it has been reconciled against the Sent folder."}
        </p>
      )}
      {canReconcile(mail, email) && (
        <OperationButton busy={busy} onClick={() => panel.reconcile(email)}>
          Check this exact action in Sent
        </OperationButton>
      )}
      <ExactEmail email={email} panel={panel} />
      {status === "REVIEW_REQUIRED" && <Approval email={email} panel={panel} />}
      {status === "APPROVED" && (
        <Row gap={2}>
          <OperationButton variant="danger" busy={busy} onClick={() => panel.decide(email, "REVOKE")}>
            Revoke approval
          </OperationButton>
          {mail.sendingAvailable && (
            <OperationButton variant="primary" icon="send" busy={busy} onClick={() => panel.send(email)}>
              Send this approved email once
            </OperationButton>
          )}
        </Row>
      )}
    </Stack>
  );
}

/**
 * Shows the payload as stored, with line breaks left to the oc-lines class. The download passes
 * the position in attachment_metadata, not a name or digest, so this list must not be filtered or
 * sorted before it is mapped: the second entry asks for index 1. The digests are listed again for
 * experts, to compare with a downloaded file.
 */
function ExactEmail({ email, panel }: Omit<Props, "record">) {
  return (
    <Disclosure title="Exact email and attachments">
      <Stack gap={3}>
        <p className="oc-lines" translate="no">
          {email.payload.message}
        </p>
        {email.attachment_metadata.map(({ filename, bytes, sha256 }, at) => (
          <Stack key={sha256} gap={1}>
            <p>
              <span translate="no">{`${filename} · ${kilobytes(bytes)} KB`}</span>
            </p>
            <OperationButton small icon="download" busy={panel.busy} onClick={() => panel.download(email, at)}>
              Download exact attachment
            </OperationButton>
          </Stack>
        ))}
        <ForExperts>
          <Line name="Package version">
            <span className="oc-hash">{email.payload.packageHash}</span>
          </Line>
          {email.attachment_metadata.map(({ filename, sha256 }) => (
            <p key={sha256} className="oc-hash" translate="no">{`${filename} · SHA-256 ${sha256}`}</p>
          ))}
        </ForExperts>
      </Stack>
    </Disclosure>
  );
}

/**
 * Keeps the approve button locked until both ticks are set. They are read by email id, so the
 * ticks for one email do not count for another card on the same page.
 */
function Approval({ email, panel }: Omit<Props, "record">) {
  const { busy, setTicks } = panel;
  const ticks = panel.ticksOf(email.id);
  // Each change spreads the present ticks first, so that setting one keeps the other: with
  // recipient true, ticking materials gives both true and frees the button. A follow-up asks about
  // the reply and its thread, any other kind about the message and every attachment.
  return (
    <>
      <Tick
        label="I checked this recipient address."
        disabled={busy}
        checked={ticks.recipient}
        onChange={(recipient) => setTicks({ ...ticks, recipient })}
      />
      <Tick
        label={
          email.action_kind === "FOLLOW_UP"
            ? "I reviewed this exact reply message and its existing email thread."
            : "I reviewed this exact message and every attachment."
        }
        disabled={busy}
        checked={ticks.materials}
        onChange={(materials) => setTicks({ ...ticks, materials })}
      />
      <OperationButton
        variant="primary"
        busy={busy}
        disabled={!ticks.recipient || !ticks.materials}
        onClick={() => panel.decide(email, "APPROVE")}
      >
        Approve email action
      </OperationButton>
    </>
  );
}
