import type { Context } from "hono";
import { deleteCookie, getCookie, setCookie } from "hono/cookie";
import { z } from "zod";
import type { Provider } from "../../core/contract/session";
import { DAY_MS } from "../../core/day";
import type { Services } from "../services";
import type { AccountRow } from "../store/accounts";
import { deletePending, findPending, insertPending } from "../store/pending-sign-ins";
import { providerSchema } from "./journey";
import { takeMailTry } from "./link-requests";
import { mailLink } from "./mailed-links";
import { connect, type OauthPerson } from "./oauth";
import { hashOfToken, newToken } from "./tokens";

const COOKIE = "zm_waiting_login";

const loginSchema = z.object({ provider: providerSchema, subject: z.string(), email: z.string() });

/**
 * A login whose provider does not vouch for its address waits until our own mail to that address was opened. That counts
 * in this browser only: the login may be a stranger's, who typed somebody else's address.
 */
export async function awaitProof(
  services: Services,
  c: Context,
  account: AccountRow,
  provider: Provider,
  { subject, email }: OauthPerson,
): Promise<void> {
  const { database, settings, now } = services;
  const purpose = account.email_confirmed_at ? "signin_link" : "confirm";
  await takeMailTry(services, c, account.email, purpose);
  const token = newToken();
  await insertPending(database, {
    token_hash: hashOfToken(token),
    kind: "login",
    details: { provider, subject, email },
    account_id: account.id,
    expires_at: new Date(now().getTime() + DAY_MS),
  });
  setCookie(c, COOKIE, token, {
    path: "/zm-auth",
    httpOnly: true,
    sameSite: "Lax",
    secure: settings.pageOrigin.startsWith("https:"),
    maxAge: DAY_MS / 1_000,
  });
  await mailLink(services, account, purpose, c.req.header("accept-language"));
}

/** The login that waits in this browser. */
export async function waitingLogin({ database, now }: Services, c: Context) {
  const waiting = await findPending(database, "login", hashOfToken(getCookie(c, COOKIE) ?? ""), now());
  return waiting && { ...waiting, login: loginSchema.parse(waiting.details) };
}

/** The address of an account has just been proved in this browser: a login that waited for that opens it from now on. */
export async function connectWaiting(services: Services, c: Context, account: AccountRow): Promise<void> {
  const waiting = await waitingLogin(services, c);
  if (waiting?.account_id !== account.id) return;
  deleteCookie(c, COOKIE, { path: "/zm-auth" });
  if (await deletePending(services.database, waiting.token_hash))
    await connect(services, account.id, waiting.login.provider, waiting.login);
}
