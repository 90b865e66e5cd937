/*
 * Shows the connected mailboxes with what can be done about each, and the buttons for connecting
 * another. State and requests live in useEmailAccount, whose result is passed down as mail; the
 * components here read it and call its methods. Two of its strings steer the buttons: busy names
 * the action under way, and leaving names the account whose disconnection is being asked about.
 * What a provider allows is worked out from the status by the helpers in mail-providers.
 */
import { useState } from "react";
import type { CommunicationAccount, MailStatus } from "../../core/contract/mailboxes";
import { CONNECT_MAILBOX } from "../../core/opportunity/mailboxes";
import { Button } from "../kit/buttons/Button";
import { Tick } from "../kit/fields/Tick";
import { Icon } from "../kit/icons";
import { ZmInfo } from "../kit/notes/ZmInfo";
import { Notice } from "../kit/notice/Notice";
import { Card, Row, Stack } from "../kit/page/layout";
import "./email-account.css";
import { AC_MAIL_PROVIDERS, acMailProvider, connectable, statementsOf, stateOf } from "./mail-providers";
import { type EmailAccountState, useEmailAccount } from "./use-email-account";

/** The person's own mailboxes, from which the applications that they approve are sent. */
export function AcEmailAccount() {
  const mail = useEmailAccount();
  // Nothing is drawn while the feature is off, not even the title. Once it is on, a missing status
  // means that it is still loading.
  if (!mail.enabled) return null;
  return (
    <Card title="Email account" className="ac-card">
      <p className="ac-note dim">
        Connect your Gmail or Outlook so Zelmora can send the applications and follow-ups you approve from your own
        address, and, if you allow it, notice replies. You sign in with Google or Microsoft; Zelmora never sees your
        password.
      </p>
      <Notice>{mail.error}</Notice>
      <Notice kind="info">{mail.note}</Notice>
      {mail.status ? <Mailboxes mail={mail} status={mail.status} /> : <p className="dim">Loading…</p>}
    </Card>
  );
}

interface Props {
  mail: EmailAccountState;
  status: MailStatus;
}

function Mailboxes({ mail, status }: Props) {
  const isSetUp = AC_MAIL_PROVIDERS.some(({ id }) => stateOf(status, id).configured);
  // Both conditions are needed: a mailbox connected earlier stays listed when no provider is
  // configured any more, so that the person can still disconnect it.
  if (!isSetUp && !status.accounts.length)
    return (
      <ZmInfo icon="mail" title="Coming soon">
        Connecting an email account is being set up. Once it is ready you sign in with Google or Microsoft here.
      </ZmInfo>
    );
  // Connected mailboxes come first. The part for connecting is left out when no provider can be
  // connected, as its tick would then stand there without a button.
  return (
    <>
      {status.accounts.map((account) => (
        <Mailbox key={account.id} account={account} mail={mail} status={status} />
      ))}
      {connectable(status).length > 0 && <Connect mail={mail} status={status} />}
    </>
  );
}

function Mailbox({ account, mail, status }: Props & { account: CommunicationAccount }) {
  const { id, name, company } = acMailProvider(account.provider);
  // The empty string means idle; any other value disables the actions of every mailbox, not just
  // of the one concerned. The value also tells which button shows progress: for account "m1",
  // "monm1" is the button for reading replies and "offm1" the one that disconnects. These strings
  // must match what the hook sets.
  const isBusy = mail.busy !== "";
  // There is a single leaving value for the whole card, so asking about one mailbox takes back the
  // question at another.
  const isAsked = mail.leaving === account.id;
  // Signing in again passes on canReadReplies, so it asks for the same extent of access as before,
  // while "Also allow reading replies" goes through the same connect with true. Pausing and
  // resuming needs no new sign-in, and is offered once the permission is there. Disconnecting
  // takes two presses: the first only sets leaving, which brings up "Yes, disconnect" beside it.
  return (
    <Stack as="section" gap={3} className="ac-mailbox" aria-label={account.email}>
      <Row gap={2}>
        <Icon.mail width="18" />
        <strong translate="no">{account.email}</strong>
        <span className="pill" translate="no">
          {name}
        </span>
        <span className={account.needsReconnect ? "pill amber" : "pill green"}>
          {account.needsReconnect ? "Sign in again" : "Connected"}
        </span>
      </Row>
      <Stack as="ul" gap={1} className="dim">
        {statementsOf(account, stateOf(status, id)).map((statement) => (
          <li key={statement}>{statement}</li>
        ))}
      </Stack>
      <Row gap={2}>
        {account.needsReconnect && (
          <Button small variant="primary" disabled={isBusy} onClick={() => mail.connect(id, account.canReadReplies)}>
            {`Sign in with ${company} again`}
          </Button>
        )}
        {account.canReadReplies ? (
          <Button small disabled={isBusy} busy={mail.busy === `mon${account.id}`} onClick={() => mail.monitor(account)}>
            {account.readingReplies ? "Pause reading replies" : "Resume reading replies"}
          </Button>
        ) : (
          <Button small disabled={isBusy} onClick={() => mail.connect(id, true)}>
            Also allow reading replies
          </Button>
        )}
        {isAsked && (
          <Button
            small
            variant="danger"
            disabled={isBusy}
            busy={mail.busy === `off${account.id}`}
            onClick={() => mail.disconnect(account)}
          >
            Yes, disconnect
          </Button>
        )}
        {/* One element, so that it keeps the focus, and a second press takes the question back. */}
        <Button
          key="leave"
          small
          variant={isAsked ? undefined : "ghost"}
          disabled={isBusy && !isAsked}
          onClick={() => mail.setLeaving(isAsked ? "" : account.id)}
        >
          {isAsked ? "Keep it" : "Disconnect"}
        </Button>
      </Row>
    </Stack>
  );
}

function Connect({ mail, status }: Props) {
  // Starts unticked, so reading replies is asked for only if the person chooses it. The one tick
  // counts for whichever provider is pressed.
  const [wantsReplies, setWantsReplies] = useState(false);
  // While anything is under way all of these buttons are disabled, but only the provider whose
  // connect is running changes its label to "Opening…".
  return (
    <Stack gap={3} className="ac-mailbox">
      <Tick
        label="Also let Zelmora read replies to emails it sends for me (optional)"
        checked={wantsReplies}
        onChange={setWantsReplies}
      />
      <Row gap={2}>
        {connectable(status).map(({ id, company }) => (
          <Button
            key={id}
            variant="primary"
            icon="mail"
            disabled={mail.busy !== ""}
            busy={mail.busy === `connect${id}`}
            onClick={() => mail.connect(id, wantsReplies)}
          >
            {mail.busy === `connect${id}` ? `Opening ${company}…` : CONNECT_MAILBOX[id]}
          </Button>
        ))}
      </Row>
      <p className="ac-note dim">Google or Microsoft shows exactly what you allow. You can disconnect at any time.</p>
    </Stack>
  );
}
