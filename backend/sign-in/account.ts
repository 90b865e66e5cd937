/*
 * Builds the routes through which signed-in people change their display name, preferences and
 * password. Each handler takes the account from the request's session, so the body cannot name
 * another one. The password route also counts tries and does its hashing before it opens the
 * transaction that writes.
 */
import { Hono } from "hono";
import { zmPrefs } from "../../core/access/preferences";
import {
  changePasswordRequestSchema,
  preferencesRequestSchema,
  profileRequestSchema,
} from "../../core/contract/session";
import { bodyOf } from "../http/json-body";
import { rateLimit, resetRateLimit } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import { networkOf } from "../http/sender";
import type { Services } from "../services";
import { mergePreferences, updateAccount } from "../store/accounts";
import { accountRecord } from "./account-record";
import { mailLetter } from "./mailed-links";
import { checkNewPassword, hashPassword, passwordMatches } from "./passwords";
import { signedInVisitor, signOutEverywhere } from "./sessions";

/** What people change about their own account. */
export function accountCalls(services: Services) {
  const { database } = services;
  return new Hono()
    .patch("/auth/profile", async (c) => {
      const visitor = await signedInVisitor(services, c);
      const { displayName } = await bodyOf(c, profileRequestSchema);
      const account = await updateAccount(database, visitor.id, { display_name: displayName });
      return c.json({ account: accountRecord(account) });
    })

    .patch("/auth/preferences", async (c) => {
      const visitor = await signedInVisitor(services, c);
      const { preferences } = await bodyOf(c, preferencesRequestSchema);
      return c.json({ preferences: zmPrefs(await mergePreferences(database, visitor.id, preferences)) });
    })

    .post("/auth/password/change", async (c) => {
      const visitor = await signedInVisitor(services, c);
      const { currentPassword, newPassword } = await bodyOf(c, changePasswordRequestSchema);
      // Comes before the try is counted, so a new password that is turned down costs none.
      checkNewPassword(newPassword);
      // Counted before comparing, so tries sent at the same moment are counted too; a right
      // password clears the count below.
      await rateLimit(services, "password", visitor.email);
      if (!(await passwordMatches(currentPassword, visitor.password_hash, networkOf(c))))
        throw new Refusal(
          400,
          "The current password is not right. Type it again, or choose a new one with “Forgot it?” on the sign-in page.",
        );
      await resetRateLimit(services, "password", visitor.email);
      const passwordHash = await hashPassword(newPassword, networkOf(c));
      // The letter is a row in the same database, so sign-outs, new hash and notice belong to one
      // transaction. Hashing stays outside, which keeps the transaction short.
      await database.transaction(async () => {
        await signOutEverywhere(services, visitor.id, visitor.session_id);
        await updateAccount(database, visitor.id, { password_hash: passwordHash });
        await mailLetter(services, visitor, "passwordChanged", c.req.header("accept-language"));
      });
      return c.json({});
    });
}
