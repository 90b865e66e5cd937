import type { Context } from "hono";
import { deleteCookie, getCookie, setCookie } from "hono/cookie";
import { zmCapsOf } from "../../core/access/roles";
import type { Session } from "../../core/contract/session";
import { DAY_MS } from "../../core/day";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import type { AccountRow } from "../store/accounts";
import { inTurn } from "../store/engine/in-turn";
import { deleteLinksOf } from "../store/mailed-links";
import { deletePendingOf } from "../store/pending-sign-ins";
import {
  deleteSession,
  deleteSessionsOf,
  insertSession,
  type OpenSession,
  openSession,
  prolongSession,
} from "../store/sessions";
import { ACCESS_TOKEN_LIFETIME_S, makeAccessToken } from "./access-token";
import { accountRecord } from "./account-record";
import { hashOfToken, newKey, newToken } from "./tokens";

const COOKIE = "zm_session";
const SESSION_LIFETIME_MS = 60 * DAY_MS;

/** A new session of an account. Its token is given away here and kept only as a hash. */
export async function startSession({ database, now }: Services, accountId: string) {
  const session = { id: newKey("s_"), token: newToken() };
  const created = now();
  await insertSession(database, {
    id: session.id,
    account_id: accountId,
    token_hash: hashOfToken(session.token),
    created_at: created,
    expires_at: new Date(created.getTime() + SESSION_LIFETIME_MS),
  });
  return session;
}

/** Signs the asking browser in, in place of whoever was signed in there. */
export async function signIn(services: Services, c: Context, account: AccountRow): Promise<{ session: Session }> {
  if (account.locked) throw new Refusal(403, "This account is locked. Get in touch if that is unexpected.");
  await deleteSessions(services, c);
  const { id, token } = await startSession(services, account.id);
  sendCookie(services, c, token);
  return { session: { ...sessionRecord(services, account, id), sessionToken: token } };
}

/** Who asks: by the bearer token of an app, else by the cookie of a browser. */
export async function visitorOf({ database, now }: Services, c: Context): Promise<OpenSession | undefined> {
  for (const token of tokensOf(c)) {
    const found = await openSession(database, "token_hash", hashOfToken(token), now());
    if (found) return found;
  }
  return undefined;
}

export async function signedInVisitor(services: Services, c: Context): Promise<OpenSession> {
  const visitor = await visitorOf(services, c);
  if (!visitor) throw new Refusal(401, "Your session has ended. Sign in again.", { code: "signin_required" });
  return visitor;
}

/** What the page learns about who asks. Each visit keeps the session alive, written at most once a day. */
export async function currentSession(services: Services, c: Context): Promise<Session> {
  const visitor = await visitorOf(services, c);
  if (!visitor) return { account: null, caps: [] };
  const until = services.now().getTime() + SESSION_LIFETIME_MS;
  if (until - visitor.session_expires_at.getTime() > DAY_MS) {
    await prolongSession(services.database, visitor.session_id, new Date(until));
    const cookie = getCookie(c, COOKIE);
    if (cookie) sendCookie(services, c, cookie);
  }
  return sessionRecord(services, visitor, visitor.session_id);
}

export async function endSession(services: Services, c: Context): Promise<void> {
  await deleteSessions(services, c);
  deleteCookie(c, COOKIE, { path: "/" });
}

/**
 * Ends an account's sessions, all or all but one, and whatever would open a new one: mailed links, and sign-ins that
 * were allowed to an app but not fetched yet.
 */
export function signOutEverywhere({ database }: Services, accountId: string, exceptSessionId?: string): Promise<void> {
  return inTurn(database, accountId, async () => {
    await deleteSessionsOf(database, accountId, exceptSessionId);
    await deleteLinksOf(database, accountId);
    await deletePendingOf(database, accountId);
  });
}

async function deleteSessions({ database }: Services, c: Context): Promise<void> {
  for (const token of tokensOf(c)) await deleteSession(database, hashOfToken(token));
}

export const hasSessionCookie = (c: Context) => getCookie(c, COOKIE) !== undefined;

function tokensOf(c: Context): string[] {
  const [, bearer] = /^Bearer (\S+)$/.exec(c.req.header("authorization") ?? "") ?? [];
  return [bearer, getCookie(c, COOKIE)].filter((token) => token !== undefined);
}

function sessionRecord({ tokenSecret, now }: Services, account: AccountRow, sessionId: string): Session {
  return {
    account: accountRecord(account),
    caps: zmCapsOf(account.role),
    accessToken: makeAccessToken(tokenSecret, sessionId, now()),
    expiresIn: ACCESS_TOKEN_LIFETIME_S,
  };
}

function sendCookie({ settings }: Services, c: Context, token: string): void {
  setCookie(c, COOKIE, token, {
    path: "/",
    httpOnly: true,
    // Lax, so that links from mails find the person signed in.
    sameSite: "Lax",
    secure: settings.pageOrigin.startsWith("https:"),
    maxAge: SESSION_LIFETIME_MS / 1_000,
  });
}
