/*
 * Shows how the account can be opened, lets logins be disconnected, and offers the providers that
 * could still be added. On mount the outcome of a provider round trip is read from the address,
 * the list is loaded from ZMAuth, and only then are those parameters removed. Loading,
 * disconnecting and connecting all run through one attempt helper, so their failures end in the
 * same notice. Disconnecting reloads the list, from which both the rows and the connect buttons
 * are derived.
 */
import { type ReactNode, useCallback, useEffect, useState } from "react";
import type { Identities } from "../../core/contract/account";
import type { Provider } from "../../core/contract/session";
import { ZMAuth } from "../access/auth";
import { AU_PROVIDER_NAME, auOAuthMessage, isProvider } from "../access/form/oauth-message";
import { AU_PROVIDER_MARKS } from "../access/form/provider-marks";
import { isOpenInBrowser } from "../access/session/sign-in";
import { localDate } from "../common/lang";
import { messageOf } from "../common/texts";
import { Button } from "../kit/buttons/Button";
import { Icon } from "../kit/icons";
import { Notice } from "../kit/notice/Notice";
import { Card, Row, Stack } from "../kit/page/layout";
import { Sentence } from "../kit/page/Sentence";

/**
 * Other parameters survive the clean-up: ?route=account&connected=google&lang=en becomes ?lang=en.
 */
const RETURN_PARAMETERS = ["connected", "oauth_error", "provider", "route"];

/** How connecting a login ended, when the person has just come back from its provider. */
function connectionEnd(): { connected: string; error: string } {
  const query = new URLSearchParams(location.search);
  const connected = query.get("connected") ?? "";
  const fault = query.get("oauth_error");
  // A connected value that is no known provider yields an empty string, and so no notice.
  return {
    connected: isProvider(connected) ? AU_PROVIDER_NAME[connected] : "",
    error: fault ? auOAuthMessage(fault, query.get("provider") ?? "") : "",
  };
}

/** It is told once: a reload must not tell it again. */
function forgetConnectionEnd(): void {
  const query = new URLSearchParams(location.search);
  // An ordinary visit leaves the address alone, even if it carries a route.
  if (!query.has("connected") && !query.has("oauth_error")) return;
  for (const name of RETURN_PARAMETERS) query.delete(name);
  // Replacing adds no history entry, so Back doesn't return to the outcome; the question mark is
  // written only when parameters remain.
  history.replaceState(history.state, "", location.pathname + (query.size ? `?${query}` : ""));
}

/** The ways into the account: its password and the logins of others that open it. */
export function AcSignInMethods() {
  // The initialiser runs at the first render, before the effect strips the address, so the outcome
  // outlives the parameters it came from.
  const [{ connected, error: refusal }] = useState(connectionEnd);
  const [error, setError] = useState(refusal);
  const [methods, setMethods] = useState<Identities | null>(null);

  // Catches the failure, so the promise it returns fulfils even then; the effect relies on that to
  // clean the address after a failed load too.
  const attempt = useCallback(async (work: () => Promise<unknown>) => {
    try {
      await work();
    } catch (failure) {
      setError(messageOf(failure, "That did not work. Try again."));
    }
  }, []);
  // Keeps its identity, as attempt does, so the effect that depends on both isn't run again by
  // later renders.
  const load = useCallback(async () => setMethods(await ZMAuth.identities()), []);

  useEffect(() => {
    // Not before it has been shown: signing in may reload the page once.
    void attempt(load).then(forgetConnectionEnd);
  }, [attempt, load]);

  // A refused unlink skips the reload, so the row stays and the error says why.
  const disconnect = (id: string) => {
    setError("");
    void attempt(async () => {
      await ZMAuth.unlinkIdentity(id);
      await load();
    });
  };

  // Nothing is drawn while the first load is pending, unless there is already a refusal to show;
  // after a failed load the card holds just the error.
  if (!methods && !error) return null;
  return (
    <Card title="Sign-in methods" className="ac-card">
      {methods && <Methods {...methods} onDisconnect={disconnect} />}
      {methods && <Connect {...methods} attempt={attempt} />}
      <Notice kind="info" reveal>
        {connected && methods && `${connected} is connected. You can sign in with it from now on.`}
      </Notice>
      <Notice reveal>{error}</Notice>
    </Card>
  );
}

function Methods({ identities, hasPassword, onDisconnect }: Identities & { onDisconnect: (id: string) => void }) {
  // The password counts as one way in. One login without a password gives 1 and locks its button;
  // the same login with a password gives 2 and frees it.
  const isOnlyOne = identities.length + (hasPassword ? 1 : 0) <= 1;
  return (
    <Stack as="ul" gap={1} className="ac-lines">
      <Method mark={<Icon.shield />} name="Email and password">
        {hasPassword ? "Set" : "Not set — use “Forgot your password” on the sign-in page to add one"}
      </Method>
      {identities.map(({ id, provider, email, linkedAt }) => (
        <Method
          key={id}
          mark={<ProviderMark provider={provider} />}
          name={
            <span id={id} translate="no">
              {AU_PROVIDER_NAME[provider]}
            </span>
          }
          action={
            <Button
              variant="link"
              disabled={isOnlyOne}
              title={isOnlyOne ? "Your only way to sign in can't be removed" : undefined}
              aria-describedby={id}
              onClick={() => onDisconnect(id)}
            >
              Disconnect
            </Button>
          }
        >
          {email ? <span translate="no">{email}</span> : <span>Connected</span>}
          {` · connected ${localDate(linkedAt)}`}
        </Method>
      ))}
    </Stack>
  );
}

interface MethodProps {
  mark: ReactNode;
  name: ReactNode;
  action?: ReactNode;
  children: ReactNode;
}

function Method({ mark, name, action, children }: MethodProps) {
  return (
    <li>
      <span className="ac-line-mark">{mark}</span>
      <span className="ac-line-text">
        <strong>{name}</strong>
        <span>{children}</span>
      </span>
      {action}
    </li>
  );
}

function ProviderMark({ provider }: { provider: Provider }) {
  // Entries of other providers yield false, which React draws as nothing.
  return AU_PROVIDER_MARKS.map(([id, Mark]) => id === provider && <Mark key={id} />);
}

interface ConnectProps extends Identities {
  attempt: (work: () => Promise<unknown>) => Promise<void>;
}

function Connect({ identities, providers, attempt }: ConnectProps) {
  // Offers what is available here and not yet linked: with both providers available and Google
  // linked, only Facebook remains.
  const open = AU_PROVIDER_MARKS.filter(
    ([id]) =>
      // The phone's bridge, which all app pages carry, opens no provider's page for this.
      (window.ZMMobile ? isOpenInBrowser(providers[id]) : providers[id]) &&
      !identities.some(({ provider }) => provider === id),
  );
  if (!open.length) return null;
  return (
    <>
      <Row gap={2}>
        {open.map(([provider, Mark]) => (
          <Button key={provider} onClick={() => attempt(() => ZMAuth.startOAuth(provider, { link: true }))}>
            <Mark />
            <Sentence text="Connect {name}" name={AU_PROVIDER_NAME[provider]} />
          </Button>
        ))}
      </Row>
      <p className="ac-note dim">Once connected, you can sign in to this account with either one.</p>
    </>
  );
}
