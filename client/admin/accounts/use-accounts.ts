/*
 * Loads the accounts for a search and the version settings that belong to them, and keeps late
 * answers from overwriting newer state. Searches are numbered, and only the answer with the latest
 * number counts. Settings are tied to the identity of the list they were asked for, so a new list,
 * even with the same accounts, makes them null until they are read again.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import type { AdminAccount } from "../../../core/contract/account";
import type { ExecutionVersion } from "../../../core/contract/actions/admin";
import type { ActionReply } from "../../../core/contract/actions/all";
import { ZMAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";
import { messageOf } from "../../common/texts";

type OnError = (text: string) => void;

/** The found accounts; null until the first answer. A slow answer to an earlier search never replaces a later one. */
export function useAccounts(onError: OnError) {
  const [accounts, setAccounts] = useState<AdminAccount[] | null>(null);
  const latest = useRef(0);

  const load = useCallback(
    async (text: string) => {
      // Each search takes the next number. If search 1 answers after search 2 has begun, its own
      // is 1 while latest is 2, and it is dropped below.
      latest.current += 1;
      const own = latest.current;
      onError("");
      // A failure is turned into an empty list and a text, so that it passes the same check as an
      // answer and an outdated failure is not reported either.
      const [found, problem] = await ZMAuth.adminAccounts(text).then(
        (reply) => [reply.accounts, ""] as const,
        (failure) => [[], messageOf(failure, "The accounts could not be loaded.")] as const,
      );
      if (own !== latest.current) return;
      setAccounts([...found]);
      if (problem) onError(problem);
    },
    [onError],
  );

  // Runs again whenever load changes, which happens when onError does. Callers must pass an
  // onError that stays the same between renders, or the list is loaded again with an empty search.
  useEffect(() => {
    void load("");
    return () => {
      // Makes every answer still on its way outdated, so none is applied after unmounting.
      latest.current += 1;
    };
  }, [load]);

  return { accounts, load };
}

type Settings = ActionReply<"ce_execution_settings">;

/** Who sees the opportunity features. Null while that is not known, and then nothing can be chosen. */
export function useExecutionSettings(accounts: readonly AdminAccount[] | null, onError: OnError) {
  const [settings, setSettings] = useState<Settings | null>(null);
  const [busy, setBusy] = useState(false);
  const listed = useRef(accounts);

  const read = useCallback(async () => {
    // Remembers the list by identity. If another one has taken its place when the reply comes, the
    // reply is dropped, as it answers for other accounts.
    const asked = listed.current;
    if (!asked) return;
    const reply = await ceApi("ce_execution_settings", { accountIds: asked.map(({ id }) => id) });
    if (asked === listed.current) setSettings(reply);
  }, []);

  useEffect(() => {
    // Must come before read, which takes its accounts from this ref. With null, read returns at
    // once and the settings stay null, hence locked.
    listed.current = accounts;
    setSettings(null);
    read().catch(
      (failure) => accounts === listed.current && onError(messageOf(failure, "The versions could not be loaded.")),
    );
    return () => {
      listed.current = null;
    };
  }, [accounts, read, onError]);

  // The scope is "global" or an account's id. The settings are read back afterwards, so the
  // selects show what the backend holds and not merely what was picked.
  async function choose(scope: string, version: ExecutionVersion | "inherit") {
    setBusy(true);
    onError("");
    try {
      await ceApi("ce_execution_version_set", { scope, version });
      await read();
    } catch (failure) {
      onError(messageOf(failure, "The version could not be changed."));
    }
    setBusy(false);
  }

  return { settings, locked: busy || !settings, choose };
}
