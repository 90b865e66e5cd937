/*
 * Signs people in by password, by mailed link or by password reset, tells the page about its
 * current session, and signs out. The three ways in all end in signIn, whose result is the reply.
 * Tries with a password are counted before the slow comparison and given back when it succeeds. A
 * mailed link is spent in the same transaction that changes its account, and the session opens
 * only after that.
 */
import { Hono } from "hono";
import {
  linkRequestSchema,
  logInRequestSchema,
  logOutRequestSchema,
  resetPasswordRequestSchema,
} from "../../core/contract/session";
import { bodyOf } from "../http/json-body";
import { rateLimit, refundRateLimit, resetRateLimit } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import { networkOf } from "../http/sender";
import type { Services } from "../services";
import { accountWithEmail, accountWithId, updateAccount } from "../store/accounts";
import { writeAudit } from "../store/audit";
import { inTurn } from "../store/engine/in-turn";
import { inEvenTime } from "./even-time";
import { takeMailTry } from "./link-requests";
import { mailLink, openLink } from "./mailed-links";
import { checkNewPassword, hashPassword, passwordMatches } from "./passwords";
import { currentSession, endSession, signIn, signOutEverywhere, visitorOf } from "./sessions";
import { connectWaiting } from "./waiting-login";

const NO_MATCH =
  "That email and password do not match a confirmed account. Check them, open our confirmation mail, or ask for a sign-in link.";

/** Signing in and out, with a password or with a mailed link. */
export function logInCalls(services: Services) {
  const { database } = services;
  return new Hono()
    .get("/auth/session", async (c) => c.json(await currentSession(services, c)))

    .post("/auth/login", async (c) => {
      const { email, password } = await bodyOf(c, logInRequestSchema);
      const from = networkOf(c);
      // Two counts, because either alone leaves a gap: one network trying many addresses, or many
      // networks trying one address.
      await rateLimit(services, "passwordsFrom", from);
      await rateLimit(services, "password", email);
      const found = await accountWithEmail(database, email);
      // An address that nobody confirmed answers like an unknown one: else signing up with somebody's address and
      // then signing in would tell whether they have an account.
      const account = found?.email_confirmed_at ? found : undefined;
      const matches = await passwordMatches(password, account?.password_hash ?? null, from);
      // Null means a confirmed account that has no password, whatever was typed; it gets a link to
      // set one. For an unknown or unconfirmed address the value is undefined, so that case goes
      // on to the refusal below.
      if (account?.password_hash === null) {
        await takeMailTry(services, c, email, "reset");
        await mailLink(services, account, "reset", c.req.header("accept-language"));
        return c.json({ setupLinkSent: true });
      }
      if (!account || !matches) {
        // Only a confirmed account leaves an audit entry. The even time hides whether that write
        // took place.
        await inEvenTime(async () => {
          if (account)
            await writeAudit(database, services.now(), { action: "Sign-in failed", actor: null, target: account });
        });
        throw new Refusal(401, NO_MATCH);
      }
      // The network's count is shared by everybody behind it, so only this try is refunded there,
      // while the address starts afresh.
      await refundRateLimit(services, "passwordsFrom", from);
      await resetRateLimit(services, "password", email);
      const reply = await inTurn(database, account.id, async () => {
        // Comparing takes long enough for the password to be replaced meanwhile.
        const current = await accountWithId(database, account.id);
        // An account that has vanished meanwhile is refused here too, since undefined never equals
        // the hash that was compared.
        if (current?.password_hash !== account.password_hash) throw new Refusal(401, NO_MATCH);
        return signIn(services, c, current);
      });
      return c.json(reply);
    })

    .post("/auth/login-link/consume", async (c) => {
      const { token } = await bodyOf(c, linkRequestSchema);
      const account = await database.transaction(async () => {
        const found = await openLink(services, token, "signin_link");
        // A confirmed account keeps its password; only the first proof of an address goes on to
        // clear it.
        if (found.email_confirmed_at) return found;
        // The address is proved now, but not that its owner chose the password.
        return updateAccount(database, found.id, { email_confirmed_at: services.now(), password_hash: null });
      });
      await connectWaiting(services, c, account);
      return c.json(await signIn(services, c, account));
    })

    .post("/auth/password/reset", async (c) => {
      const { token, password } = await bodyOf(c, resetPasswordRequestSchema);
      // Checked before the link is opened, so a password that is turned down does not use up the
      // link.
      checkNewPassword(password);
      const from = networkOf(c);
      await rateLimit(services, "passwordsFrom", from);
      // Hashing is slow, so it is counted against the network first and finished before the
      // transaction begins.
      const passwordHash = await hashPassword(password, from);
      const account = await database.transaction(async () => {
        const found = await openLink(services, token, "reset");
        await signOutEverywhere(services, found.id);
        // Opening the link proves the address as well, but an earlier confirmation time is kept.
        return updateAccount(database, found.id, {
          password_hash: passwordHash,
          email_confirmed_at: found.email_confirmed_at ?? services.now(),
        });
      });
      await refundRateLimit(services, "passwordsFrom", from);
      // Whoever ran out of tries with the forgotten password can use the new one at once.
      await resetRateLimit(services, "password", account.email);
      return c.json(await signIn(services, c, account));
    })

    .post("/auth/logout", async (c) => {
      const { all } = await bodyOf(c, logOutRequestSchema);
      // Looked up before endSession, while the session can still tell whose it is. Without `all`,
      // or when nobody is signed in, only this browser's session is ended.
      const visitor = all ? await visitorOf(services, c) : undefined;
      if (visitor) await signOutEverywhere(services, visitor.id);
      await endSession(services, c);
      return c.json({});
    });
}
