/*
 * Decides for whom a function's request runs, from an optional access token and an optional owner
 * key. With a token, its session's account decides, and a key that differs is refused. Without
 * one, a well-formed key is enough unless the store says that it needs a sign-in, and a request
 * with neither gets a caller without owner or account.
 */
import { OWNER_KEY_FORM } from "../../core/access/owner-key";
import type { Caller } from "../actions/action";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import type { AccountRow } from "../store/accounts";
import { keyNeedsSignIn } from "../store/owner-keys";
import { openSession } from "../store/sessions";
import { sessionOfAccessToken } from "./access-token";

/**
 * The owner that a request of a function speaks for. An account's key is shown on its pages, so it is no secret:
 * without the account's token it opens nothing.
 */
export async function callerOf(services: Services, token: string | undefined, ownerKey: unknown): Promise<Caller> {
  if (token) {
    const account = await accountOfToken(services, token);
    if (ownerKey !== undefined && ownerKey !== "" && ownerKey !== account.owner_key)
      throw new Refusal(403, "This work belongs to somebody else. Reload the page and try again.");
    return { ownerKey: account.owner_key, account };
  }
  if (ownerKey === undefined || ownerKey === "") return { ownerKey: null, account: null };
  // The order matters: the database is asked only about strings that already have the form of a
  // key.
  if (
    typeof ownerKey !== "string" ||
    !OWNER_KEY_FORM.test(ownerKey) ||
    (await keyNeedsSignIn(services.database, ownerKey))
  )
    throw keyRefused();
  return { ownerKey, account: null };
}

export const keyRefused = () => new Refusal(401, "Sign in to open this work.", { code: "signin_required" });

async function accountOfToken(services: Services, token: string): Promise<AccountRow> {
  const now = services.now();
  const sessionId = sessionOfAccessToken(services.tokenSecret, token, now);
  // A token that yields no session skips the lookup and ends in the same refusal as a closed
  // session.
  const account = sessionId && (await openSession(services.database, "id", sessionId, now));
  if (!account) throw new Refusal(401, "Your session has ended. Sign in again.");
  return account;
}
