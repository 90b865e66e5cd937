/*
 * Holds the state of a case's e-mails and carries out what can be done with them. Packages and
 * e-mails are read into one record, from which the form takes its defaults; what a person typed is
 * laid over them. Actions run through one request function that clears the last message, and after
 * a change the server's state is read again, merged and passed on through onChanged. The follow-up
 * hook builds on the same record, request function and request ids, so changes to these reach
 * both.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { ActionsReply, EmailAction, FollowupState } from "../../../core/contract/case-mail";
import type { MailProviderId } from "../../../core/contract/mailboxes";
import type { OpportunityPackage } from "../../../core/contract/opportunity";
import { applicationSubject } from "../../../core/opportunity/follow-up-draft";
import { MAIL_PROVIDERS } from "../../../core/opportunity/mailboxes";
import { addressIn } from "../../../core/text/contact";
import { ceApi } from "../../access/ce-api";
import { send } from "../../common/events";
import { saveFile } from "../../common/files";
import { sayNow } from "../../common/lang";
import { ceB64Bytes } from "../../kit/career/bytes";
import type { PanelProps } from "../case/panel-props";
import { useRequestId, useRequests, useReturn } from "../requests";
import { useTyped } from "../typed";
import { leadToSignIn, openSignIn, whenBack } from "./sign-in-window";

/**
 * What was last read from the server. It is undefined until the first loading succeeds, and merge
 * leaves it so.
 */
export interface MailRecord {
  /**
   * The first one supplies the default message and is the package a preview is made for.
   */
  packages: OpportunityPackage[];
  mail: ActionsReply;
  /** Once something was sent. */
  followup: FollowupState | undefined;
}

/** Without an accepted package nothing is asked for. */
const NO_MAIL: ActionsReply = {
  accounts: [],
  actions: [],
  sendingAvailable: false,
  gmailConnectAvailable: false,
  outlookConnectAvailable: false,
  monitors: [],
  replies: [],
};

/**
 * The kind sets the tone in which the text is shown.
 */
interface Outcome {
  kind: "good" | "warn";
  text: string;
}

const warning = (text: string): Outcome => ({ kind: "warn", text });
const NO_OUTCOME = warning("");

/**
 * The state before anything is confirmed, and the one returned to after a preview or a decision.
 */
const UNTICKED = { emailId: "", recipient: false, materials: false };

/**
 * Decides whether follow-up timing is asked for. It needs only the actions, so it works on a fresh
 * reply as well as on the record.
 */
export const hasSent = ({ actions }: Pick<ActionsReply, "actions">) => actions.some(({ status }) => status === "SENT");

/** The platform's own question; whoever says no has done nothing. */
export const agrees = (question: string, gaps: Record<string, string | number> = {}) => confirm(sayNow(question, gaps));

/** Everything about the case's e-mails: one thing at a time, and what came of it. */
export function useMailPanel({ detail, active, onChanged }: Pick<PanelProps, "detail" | "active" | "onChanged">) {
  const { opportunity } = detail;
  const { id } = opportunity;
  const requests = useRequests();
  const requestId = useRequestId();
  const [record, setRecord] = useState<MailRecord>();
  const [outcome, setOutcome] = useState<Outcome>(NO_OUTCOME);
  const warn = (text: string) => setOutcome(warning(text));
  // Defaults worked out anew on each render: the first connected mailbox, the address found in the
  // job description, and the outreach text of the first package.
  const ours = {
    sender: record?.mail.accounts.find(({ status }) => status === "CONNECTED")?.id ?? "",
    recipient: addressIn(opportunity.job_snapshot.description),
    subject: applicationSubject(opportunity),
    message: record?.packages[0]?.payload.outreach ?? "",
  };
  // Holds only the fields that were changed, kept by case id.
  const [theirs, setTheirs] = useTyped(id, "email", (): Partial<typeof ours> => ({}));
  // Changed fields win, even emptied ones. After an edit of the message to "Hello!", the sender
  // and subject still follow the defaults, but the message no longer follows the package.
  const form = { ...ours, ...theirs };
  /** What nobody has changed goes on following the package and the mailboxes. */
  const edit = (changes: Partial<typeof ours>) => setTheirs((before) => ({ ...before, ...changes }));
  /** They belong to one e-mail: what was confirmed of it says nothing of another. */
  const [ticks, setTicks] = useState(UNTICKED);

  const readPackages = async () => (await ceApi("ce_opportunity_packages", { id })).packages;
  const readMail = () => ceApi("ce_opportunity_actions", { id });
  const readTiming = () => ceApi("ce_opportunity_followup_evaluate", { id });
  const readBoth = async () => {
    // Neither reading depends on the other, so they run together; if either fails, both are given
    // up.
    const [packages, mail] = await Promise.all([readPackages(), readMail()]);
    return { packages, mail };
  };
  const untick = () => setTicks(UNTICKED);

  /** Puts what was read anew into the record; the rest stays. */
  const merge = (changes: Partial<MailRecord>) => setRecord((shown) => shown && { ...shown, ...changes });

  const request: typeof requests.request = (send, receive) => {
    // Clears the last message first, so that old news does not stand beside a new action. Inside
    // this function send is the parameter, not the imported event sender.
    setOutcome(NO_OUTCOME);
    return requests.request(send, receive);
  };

  /** A change, then everything as it stands after it. */
  const change = (act: () => Promise<unknown>) =>
    request(
      async () => {
        // Must finish before the reading starts, or the record would show the state before the
        // change.
        await act();
        return readBoth();
      },
      (read) => {
        // Leaves the follow-up timing alone, since only packages and e-mails were read.
        merge(read);
        return onChanged();
      },
    );

  const load = () =>
    request(async (): Promise<MailRecord> => {
      // Read in turn, as the packages decide whether e-mails are asked for, and the e-mails
      // whether timing is.
      const packages = await readPackages();
      const mail = packages.some(({ status }) => status === "APPROVED") ? await readMail() : NO_MAIL;
      return { packages, mail, followup: hasSent(mail) ? await readTiming() : undefined };
    }, setRecord);

  // Reads again only what had been loaded once; the first loading is left to the effect below.
  useReturn(() => record && load());

  // What can be sent changes with each decision on a package.
  const decisions = detail.events.filter(({ event_type }) => event_type.startsWith("PACKAGE_")).length;
  // No count of decisions can be -1, so the first activation loads even a case with none.
  const loadedAt = useRef(-1);
  // An effect event sees the current load without being a dependency, so the effect does not run
  // on every render.
  const loadWhenNew = useEffectEvent((latest: number) => {
    // Leaving the tab and coming back with 2 decisions loads nothing new; a third one does.
    if (loadedAt.current === latest) return;
    // Noted before loading, so a failed attempt is not repeated by the effect for the same count.
    // The returned load can still be called by hand.
    loadedAt.current = latest;
    void load();
  });
  useEffect(() => {
    if (active) loadWhenNew(decisions);
  }, [active, decisions]);

  // Ends the current wait for a sign-in window. It begins as a function that does nothing, so it
  // can be called without a check.
  const endWaiting = useRef(() => {});
  // Reads the ref at cleanup time and so stops the latest wait, not the one from the first render.
  useEffect(() => () => endWaiting.current(), []);

  // In the notice, an error of the request takes precedence over the outcome.
  return {
    id,
    busy: requests.busy,
    notice: requests.error ? warning(requests.error) : outcome,
    record,
    form,
    edit,
    request,
    requestId,
    merge,
    warn,
    readMail,
    readTiming,
    untick,
    onChanged,
    load,

    // For another e-mail this gives empty ticks that already bear its id, so ticking one there
    // starts a set of its own.
    ticksOf: (emailId: string) => (ticks.emailId === emailId ? ticks : { ...UNTICKED, emailId }),
    setTicks,

    preview: () => {
      const { sender, recipient, subject, message } = form;
      const packageId = record?.packages[0]?.id ?? "";
      const email = { id, packageId, communicationAccountId: sender, recipient, subject, message } as const;
      // The request id is made from the whole body, so a failed preview sent again unchanged keeps
      // its id. The steps after the call run only on success: the id is retired, the ticks go, and
      // the recipient is emptied rather than returned to its default.
      return change(async () => {
        const body = { ...email, confirm: true } as const;
        await ceApi("ce_opportunity_action_preview", { ...body, requestId: requestId.for(body) });
        requestId.done();
        untick();
        edit({ recipient: "" });
      });
    },

    decide: ({ id: actionId, payload_hash: payloadHash }: EmailAction, decision: "APPROVE" | "REVOKE") => {
      const { emailId, recipient, materials } = ticks;
      // With "new" ticked, a decision on "old" sends both confirmations as false.
      const isTicked = emailId === actionId;
      const confirmations = {
        recipientConfirmed: isTicked && recipient,
        materialsConfirmed: isTicked && materials,
      };
      // The hash of the e-mail as shown goes along, which names the content decided on and not
      // only its id.
      return change(async () => {
        const body = { id, actionId, payloadHash, decision, confirm: true, ...confirmations } as const;
        await ceApi("ce_opportunity_action_decide", body);
        untick();
      });
    },

    send: ({ id: actionId, payload_hash: payloadHash }: EmailAction) =>
      request(
        async () => {
          const { delivery } = await ceApi("ce_opportunity_action_send", { id, actionId, payloadHash });
          const read = await readBoth();
          // Timing is read only if the fresh list holds a sent e-mail, so this waits for the
          // reading above.
          return { delivery, read: { ...read, followup: hasSent(read.mail) ? await readTiming() : undefined } };
        },
        ({ delivery, read }) => {
          merge(read);
          // Only a plain SENT counts as an application and raises the event. Any other result is
          // told as uncertain, because the e-mail may have left all the same.
          if (delivery === "SENT") {
            send("zm:applied", { jobId: opportunity.job_id });
            setOutcome({ kind: "good", text: "Sent." });
          } else
            warn(
              "The email provider’s result is uncertain. This action will not be retried automatically; check the Sent folder or reconcile first.",
            );
          return onChanged();
        },
      ),

    reconcile: ({ id: actionId }: EmailAction) => {
      if (
        !agrees(
          "Check the Sent folder for this exact Zelmora message? This is read-only. If no exact copy is found, the result stays uncertain and Zelmora will not resend it.",
        )
      )
        return;
      // Only the e-mails are read again; packages and timing keep their last values.
      return request(
        async () => {
          const { outcome: found } = await ceApi("ce_opportunity_action_reconcile", { id, actionId, confirm: true });
          return { found, mail: await readMail() };
        },
        ({ found, mail }) => {
          merge({ mail });
          // A copy found later counts as an application just as a direct sending does.
          if (found === "FOUND") send("zm:applied", { jobId: opportunity.job_id });
          setOutcome(
            found === "FOUND"
              ? {
                  kind: "good",
                  text: "An exact action-specific copy is in the Sent folder. This confirms the provider stored it in the sender account, not that the recipient received or read it.",
                }
              : warning(
                  "No unique exact Sent copy was confirmed. This action remains DELIVERY_UNKNOWN; it was not and will not be automatically retried.",
                ),
          );
          return onChanged();
        },
      );
    },

    // The index is the place in attachment_metadata. An empty or absent name in the reply falls
    // back to the one listed there, then to "attachment".
    download: ({ id: actionId, attachment_metadata }: EmailAction, index: number) =>
      request(
        () => ceApi("ce_opportunity_action_attachment", { id, actionId, index }),
        ({ attachment: { base64, mime, filename } }) =>
          saveFile(
            new Blob([ceB64Bytes(base64)], { type: mime }),
            filename || attachment_metadata[index]?.filename || "attachment",
          ),
      ),

    connectMailbox: (provider: MailProviderId = "GMAIL", monitorReplies = false) => {
      const { name } = MAIL_PROVIDERS[provider];
      const question = monitorReplies
        ? "Enable reply monitoring with {provider} read permission? Zelmora will check only threads for email actions sent from this account and store matching reply excerpts encrypted. You can pause monitoring or disconnect."
        : "Connect {provider} with send permission? Zelmora will only send exact email actions you separately approve; it will not read your inbox with this permission.";
      if (!agrees(question, { provider: name })) return;
      // Has to come before any await, while the press still allows a window. The question above
      // does not break this, as confirm holds the script until it is answered.
      const signIn = openSignIn();
      if (!signIn) {
        warn(`Allow the ${name} sign-in window, then try again.`);
        return;
      }
      return request(async () => {
        await leadToSignIn(signIn, provider, () =>
          ceApi("ce_opportunity_gmail_connect_start", { id, confirm: true, monitorReplies, provider }),
        );
        // The former wait is ended before the ref is overwritten, or its timer and focus listener
        // would have no one left to stop them. A failed sign-in throws earlier and leaves the
        // former wait in place.
        endWaiting.current();
        endWaiting.current = whenBack(signIn, load);
      });
    },

    disconnectMailbox: (mailbox: { id: string; email_address: string }) => {
      if (!agrees("Disconnect {address} from Zelmora?", { address: mailbox.email_address })) return;
      return request(
        async () => {
          const body = { id, communicationAccountId: mailbox.id, confirm: true } as const;
          return { ...(await ceApi("ce_opportunity_gmail_disconnect", body)), read: await readBoth() };
        },
        ({ providerRevoked, warning: reason, read }) => {
          // The record is refreshed even when the provider did not confirm, so the mailbox shows
          // its new state beside the warning.
          merge(read);
          // The reason given in the reply goes before the general text.
          if (!providerRevoked)
            warn(reason || "The provider could not confirm that access was withdrawn. Retry disconnect.");
          return onChanged();
        },
      );
    },
  };
}

/**
 * Derived from what the hook returns, so the follow-up hook is checked against each change here.
 */
export type MailPanel = ReturnType<typeof useMailPanel>;
