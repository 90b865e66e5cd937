/*
 * Lays out the whole mail side of a case: what to do next, the emails, the replies, the mailboxes
 * and the form for a new email. useMailPanel supplies the record, the form and the requests, and
 * useFollowups builds on that panel; the parts below receive both and keep no data themselves.
 * Until the record is loaded there is only a button to load it. After that a closed case shows its
 * replies and emails, an open one without an accepted package shows a hint, and an open one with a
 * package or an earlier email shows the full correspondence.
 */
import { useEffect, useRef } from "react";
import type { EmailAction, EmailStatus } from "../../../core/contract/case-mail";
import { MAIL_PROVIDER_IDS } from "../../../core/contract/mailboxes";
import { canConnect } from "../../../core/opportunity/emails";
import { hasWrittenApplication, nextWithMail } from "../../../core/opportunity/mail-guide";
import { ceMailboxStatus } from "../../../core/opportunity/mail-tables";
import { CONNECT_MAILBOX, ceMailProviderName } from "../../../core/opportunity/mailboxes";
import { isClosed, isEndedByReply } from "../../../core/opportunity/status";
import { labelIn } from "../../../core/opportunity/tables";
import { smoothly } from "../../common/media";
import { Button } from "../../kit/buttons/Button";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { TextArea } from "../../kit/fields/TextArea";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import type { PanelProps } from "../case/panel-props";
import { OperationButton } from "../OperationButton";
import { EmailCard } from "./EmailCard";
import { FollowupTiming } from "./FollowupTiming";
import "./mail.css";
import { type FollowupProps, Monitoring, Replies } from "./Replies";
import { useFollowups } from "./use-follow-ups";
import { hasSent, type MailPanel, type MailRecord, useMailPanel } from "./use-mail-panel";

/** E-mails that the person approves one by one, from their own mailbox, and what comes back. */
export function CeOpportunityActions({ detail, active, onChanged, onNavigate }: PanelProps) {
  const panel = useMailPanel({ detail, active, onChanged });
  // Takes the panel made just before it, so the two hooks must stay in this order.
  const followups = useFollowups(panel, detail.opportunity);
  const { busy, record } = panel;
  // Falsy until the record has arrived. The checks on shared below therefore also assure the parts
  // of a record, which their props require.
  const shared = record && { panel, followups, record };
  const isOver = isClosed(detail.opportunity.status);
  // An earlier email is enough, even if the first package is not approved now. With packages[0]
  // unapproved and one SENT action this is true, so the thread and its replies stay in reach;
  // Compose checks the package again before it lets a new preview be saved.
  const isAccepted = record?.packages[0]?.status === "APPROVED" || Boolean(record?.mail.actions.length);
  // Replies are shown for a closed case too, because correcting a misread one is the way to carry
  // it on. The email cards are listed here only when the case is over; for an open case
  // Correspondence places them, so no card is drawn twice.
  return (
    <Stack as="section" gap={4} className="oc-mail" aria-label="External action approval">
      {isOver ? (
        <Stack gap={1}>
          <h3>This case is closed</h3>
          {detail.opportunity.status === "REJECTED" ? (
            <p>
              The employer has declined. Nothing more is drafted or sent here. For another try at this job, start a new
              case.
            </p>
          ) : (
            <p>Nothing more is drafted or sent here.</p>
          )}
          {isEndedByReply(detail) && (
            <p>If we misread their reply, correct its classification and this case carries on.</p>
          )}
        </Stack>
      ) : (
        <Stack gap={1}>
          <h3>Review an email action</h3>
          <p className="dim">
            Review the sending account, one recipient, message and frozen attachments. Approval expires with the vacancy
            check. Sending is a separate one-shot action after approval.
          </p>
        </Stack>
      )}
      <Notice kind={panel.notice.kind} reveal>
        {panel.notice.text}
      </Notice>
      {busy && (
        <p className="dim" role="status">
          Loading action…
        </p>
      )}
      {!record && (
        <OperationButton variant="coral" icon="mail" busy={busy} onClick={panel.load}>
          Review email actions
        </OperationButton>
      )}
      {shared && isOver && <Replies {...shared} />}
      {shared && !isOver && !isAccepted && <p>Accept a prepared package before creating an email action preview.</p>}
      {shared && !isOver && isAccepted && <Correspondence {...shared} detail={detail} onNavigate={onNavigate} />}
      {isOver &&
        record?.mail.actions.map((email) => <EmailCard key={email.id} email={email} panel={panel} record={record} />)}
    </Stack>
  );
}

/** They want the person's word. */
const WAITING: readonly EmailStatus[] = ["REVIEW_REQUIRED", "APPROVED"];

/** What can be done now, the next thing first. */
function Correspondence({ detail, onNavigate, ...shared }: FollowupProps & Pick<PanelProps, "detail" | "onNavigate">) {
  // What remains in shared after detail and onNavigate are taken out is panel, followups and
  // record, just the props that Replies, Monitoring and FollowupTiming have in common.
  const { panel, record } = shared;
  const { mail } = record;
  const next = useRef<HTMLDivElement>(null);
  // Undefined when there is no package yet, which can happen here since an earlier email alone
  // opens this part.
  const destination = record.packages[0]?.payload.hiringPath.destination;
  const { text, way, page } = nextWithMail(mail, destination?.startsWith("https://") ? destination : undefined);
  // What led here was pressed further down: each time the way on begins here.
  const news = `${text} ${mail.replies.length}`;
  // Runs after the first drawing and whenever the text or the number of replies changes. The count
  // is part of it because the advice may stay the same: going from 1 to 2 replies still scrolls to
  // the top. Other redraws, such as typing in the form, leave the page where it is.
  useEffect(() => {
    if (news) next.current?.scrollIntoView({ block: "start", behavior: smoothly() });
  }, [news]);
  // Used as it stands for the cards above and negated for those at the end, so each email appears
  // exactly once and moves down when it no longer waits for the person.
  const isWaiting = ({ status }: EmailAction) => WAITING.includes(status);
  // Compose appears only when some account is listed, and folds away once an application has been
  // written, so that a second email is a deliberate step. Moving into the fold builds it anew, but
  // its text survives because the form belongs to the panel. The closing note covers an approved
  // email whose card has no send button.
  return (
    <>
      <div ref={next}>
        <ZmInfo tone="info" icon="send">
          <p>{text}</p>
          {page && (
            <a className="link" href={page} target="_blank" rel="noopener noreferrer">
              Open the application page
            </a>
          )}
          {way && (
            <div>
              <Button small onClick={() => onNavigate(way.tab)}>
                {way.button}
              </Button>
            </div>
          )}
        </ZmInfo>
      </div>
      {mail.actions.filter(isWaiting).map((email) => (
        <EmailCard key={email.id} email={email} panel={panel} record={record} />
      ))}
      <Replies {...shared} />
      <Mailboxes panel={panel} record={record} />
      {mail.accounts.map((mailbox) => (
        <Monitoring key={mailbox.id} mailbox={mailbox} {...shared} />
      ))}
      {hasSent(mail) && <FollowupTiming opportunity={detail.opportunity} {...shared} />}
      {mail.accounts.length > 0 &&
        (hasWrittenApplication(mail) ? (
          <Disclosure title="Write another email">
            <Compose panel={panel} record={record} />
          </Disclosure>
        ) : (
          <Compose panel={panel} record={record} />
        ))}
      {mail.actions
        .filter((email) => !isWaiting(email))
        .map((email) => (
          <EmailCard key={email.id} email={email} panel={panel} record={record} />
        ))}
      {!mail.sendingAvailable && mail.actions.some(({ status }) => status === "APPROVED") && (
        <p>
          This exact action is approved, but sending from this mailbox is not configured or connected. Approval alone
          has not sent it.
        </p>
      )}
    </>
  );
}

/**
 * The record is passed beside the panel because the panel's own may still be missing; here it is
 * certain to be loaded.
 */
interface Props {
  panel: MailPanel;
  record: MailRecord;
}

/**
 * Lists the accounts with a way to disconnect each, and offers the providers that can be
 * connected. If no account is listed but a recipient is known, it also gives a mailto link filled
 * from the compose form, for people who write from their own mail program.
 */
function Mailboxes({ panel, record: { mail } }: Props) {
  const { busy, form } = panel;
  // Decides both the connect buttons and the wording when no account is listed: an empty result
  // says that connection is not configured, instead of asking for something the person cannot do.
  const connectable = MAIL_PROVIDER_IDS.filter((id) => canConnect(mail, id));
  // URLSearchParams writes a space as "+", which a mail program would show as a plus. A real plus
  // is already %2B by then, so replacing "+" touches only spaces: "C++ role" becomes
  // "C%2B%2B+role" and then "C%2B%2B%20role". An account that is not CONNECTED keeps its button,
  // as a retry of the same call.
  return (
    <Stack gap={3}>
      {!mail.accounts.length && (
        <p>
          <span>No sending email account is connected yet.</span>{" "}
          {connectable.length ? (
            <span>Connect Gmail or Outlook with the requested send permission to prepare an email action.</span>
          ) : (
            <span>Email connection is not configured for this environment.</span>
          )}
        </p>
      )}
      {!mail.accounts.length && form.recipient && (
        <p>
          <span>
            Is your mailbox with another provider? Write from your own mail program and attach your resume there:
          </span>{" "}
          <a
            className="link"
            href={`mailto:${form.recipient}?${new URLSearchParams({ subject: form.subject, body: form.message }).toString().replaceAll("+", "%20")}`}
          >
            Apply by email
          </a>
        </p>
      )}
      <Stack as="ul" gap={2}>
        {mail.accounts.map((mailbox) => (
          <li key={mailbox.id} className="oc-entry">
            <span>
              <span translate="no">{`${mailbox.email_address} · ${ceMailProviderName(mailbox.provider)}`}</span>
              {" · "}
              <span>{labelIn(ceMailboxStatus, mailbox.status)}</span>
            </span>
            <OperationButton small busy={busy} onClick={() => panel.disconnectMailbox(mailbox)}>
              {mailbox.status === "CONNECTED" ? "Disconnect" : "Retry disconnect"}
            </OperationButton>
          </li>
        ))}
      </Stack>
      <Row gap={2}>
        {connectable.map((id) => (
          <OperationButton key={id} small icon="mail" busy={busy} onClick={() => panel.connectMailbox(id)}>
            {CONNECT_MAILBOX[id]}
          </OperationButton>
        ))}
        <OperationButton small icon="refresh" busy={busy} onClick={panel.load}>
          Refresh email connection status
        </OperationButton>
      </Row>
    </Stack>
  );
}

/**
 * Edits the form held by the panel one field at a time, each change passing only its own key to
 * edit. Saving makes a preview and sends nothing; the result is an email that must still be
 * approved on its card.
 */
function Compose({ panel, record: { packages, mail } }: Props) {
  const { busy, form, edit } = panel;
  // Other accounts stay visible under Mailboxes but cannot be chosen as sender. With none
  // connected, the select has only its placeholder and the preview stays locked.
  const connected = mail.accounts.filter(({ status }) => status === "CONNECTED");
  const senders = connected.map(({ id, email_address, provider }) => ({
    value: id,
    label: `${email_address} (${ceMailProviderName(provider)})`,
    isName: true,
  }));
  // Holds the first empty part or the trimmed message, not a boolean, and is only ever negated. A
  // subject of three spaces trims to nothing and counts as missing. The address itself is not
  // checked here beyond being filled in.
  const isComplete = form.sender && form.recipient && form.subject.trim() && form.message.trim();
  // The placeholder has an empty value, so an unchosen sender keeps the form incomplete. A
  // complete form is still not enough: the first package must be APPROVED, which matters when this
  // is shown because of an earlier email.
  return (
    <Stack gap={3} className="oc-sheet">
      <Select
        label="Send from"
        disabled={busy}
        options={[{ value: "", label: "Choose a connected account" }, ...senders]}
        value={form.sender}
        onChange={(sender) => edit({ sender })}
      />
      <Field
        label="Recipient email"
        type="email"
        maxLength={254}
        disabled={busy}
        value={form.recipient}
        onChange={(recipient) => edit({ recipient })}
      />
      <Field
        label="Subject"
        maxLength={200}
        disabled={busy}
        value={form.subject}
        onChange={(subject) => edit({ subject })}
      />
      <TextArea
        label="Email message"
        rows={7}
        maxLength={12_000}
        disabled={busy}
        value={form.message}
        onChange={(message) => edit({ message })}
      />
      <OperationButton
        variant="primary"
        busy={busy}
        disabled={!isComplete || packages[0]?.status !== "APPROVED"}
        onClick={panel.preview}
      >
        Save email preview
      </OperationButton>
    </Stack>
  );
}
