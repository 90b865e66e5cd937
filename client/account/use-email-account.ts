/*
 * Holds the state behind the email connection card: whether it is shown, the loaded status, the
 * action under way, and an error or a note. The three actions go through run, which marks the
 * state busy, clears old texts, calls the backend and then either reloads the status or hands the
 * reply to a follow-up. Connecting stays busy after its request has been answered, until a message
 * about the end of the sign-in arrives or the poll sees that the window was closed.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { CommunicationAccount, MailProviderId, MailStatus } from "../../core/contract/mailboxes";
import { ceApi } from "../access/ce-api";
import { messageOf } from "../common/texts";
import { acMailProvider, signInEnd } from "./mail-providers";

const LOOK_AFTER_WINDOW_MS = 700;

/**
 * Empty means idle. Otherwise the prefix tells the action and the rest its target: a mailbox with
 * id 7 gives "mon7" or "off7". The poll for the closed window depends on the "connect" prefix.
 */
type Busy = "" | `connect${MailProviderId}` | `mon${string}` | `off${string}`;

/** The mailboxes of the account and what can be done with them, one thing at a time. */
export function useEmailAccount() {
  const [enabled, setEnabled] = useState(false);
  const [status, setStatus] = useState<MailStatus | null>(null);
  const [busy, setBusy] = useState<Busy>("");
  const [error, setError] = useState("");
  const [note, setNote] = useState("");
  /** The mailbox that the person is asked about before it is disconnected. */
  const [leaving, setLeaving] = useState("");
  const signInWindow = useRef<Window | null>(null);

  // Handles its own failure, so callers can await it without a catch. After a failed reload the
  // earlier status stays and only the error is set.
  const load = () =>
    ceApi("ce_mail_status").then(setStatus, (failure: unknown) =>
      setError(messageOf(failure, "The email connection could not be loaded.")),
    );

  // Lets the effects call the load of the latest render without naming it as a dependency.
  const reload = useEffectEvent(load);

  useEffect(() => {
    let isHere = true;
    ceApi("ce_execution_version").then(
      ({ version }) => {
        // Any version but v3 leaves the card hidden and the status unasked for, and so does an
        // answer that comes after unmounting.
        if (!isHere || version !== "v3") return;
        setEnabled(true);
        void reload();
      },
      // Without an answer the card stays away.
      () => {},
    );
    return () => {
      isHere = false;
    };
  }, []);

  const hear = useEffectEvent((event: MessageEvent<unknown>) => {
    const end = signInEnd(event);
    // The listener gets whatever is posted to the window, so a message that signInEnd does not
    // recognise must change nothing.
    if (!end) return;
    const { name, company } = end.provider;
    // Forgotten first, so that the poll does not take the closing of this window for a sign-in
    // given up and wipe the note set below.
    signInWindow.current = null;
    setBusy("");
    setNote(end.connected ? `${name} is connected.` : `${company} did not connect the account. Nothing was changed.`);
    void load();
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => hear(event);
    window.addEventListener("message", listener);
    // After a provider's pages the window may not know any more who opened it, and tells all our pages.
    const channel = new BroadcastChannel("zelmora-mail-oauth");
    channel.addEventListener("message", listener);
    return () => {
      window.removeEventListener("message", listener);
      channel.close();
    };
  }, []);

  // Somebody who closes the window says nothing, and must not wait for ever.
  useEffect(() => {
    if (!busy.startsWith("connect")) return;
    const looking = setInterval(() => {
      // Also returns while the ref is null, which is the case until the backend has sent the
      // address to open.
      if (!signInWindow.current?.closed) return;
      signInWindow.current = null;
      setBusy("");
      setNote("");
      void reload();
    }, LOOK_AFTER_WINDOW_MS);
    return () => clearInterval(looking);
  }, [busy]);

  async function run<Reply>(key: Busy, act: () => Promise<Reply>, then?: (reply: Reply) => Promise<void> | void) {
    setBusy(key);
    setError("");
    setNote("");
    try {
      const reply = await act();
      // A follow-up takes over the ending: busy is not cleared after it, so it must do that itself
      // or leave it to the listeners. The await keeps its rejection inside this try.
      if (then) return await then(reply);
      await load();
    } catch (failure) {
      setError(messageOf(failure, "That did not work."));
    }
    setBusy("");
  }

  return {
    enabled,
    status,
    busy,
    error,
    note,
    leaving,
    setLeaving,

    connect: (provider: MailProviderId, monitorReplies: boolean) =>
      run(
        `connect${provider}`,
        () => ceApi("ce_mail_connect_start", { confirm: true, monitorReplies, provider }),
        ({ authorizationUrl }) => {
          signInWindow.current = window.open(authorizationUrl, "zm-mail", "width=520,height=720");
          // A blocked window gives null, and then the whole page goes to the provider instead.
          if (signInWindow.current)
            setNote(`Finish signing in with ${acMailProvider(provider).company} in the window that opened.`);
          else window.location.assign(authorizationUrl);
        },
      ),

    // Sends the opposite of the present state: a mailbox whose replies are being read is sent
    // enabled false.
    monitor: ({ id, readingReplies }: CommunicationAccount) =>
      run(`mon${id}`, () =>
        ceApi("ce_mail_monitor", { confirm: true, communicationAccountId: id, enabled: !readingReplies }),
      ),

    disconnect: ({ id, provider }: CommunicationAccount) =>
      run(
        `off${id}`,
        () => ceApi("ce_mail_disconnect", { confirm: true, communicationAccountId: id }),
        async ({ warning }) => {
          // The status is loaded before busy ends, so the next action starts from the list without
          // this mailbox. A warning from the backend takes the place of the usual sentence.
          const { name, company } = acMailProvider(provider);
          setLeaving("");
          await load();
          setBusy("");
          setNote(warning || `${name} disconnected. Zelmora asked ${company} to withdraw its access.`);
        },
      ),
  };
}

export type EmailAccountState = ReturnType<typeof useEmailAccount>;
