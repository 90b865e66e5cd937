import { Hono } from "hono";
import { confirmRequestSchema, signUpRequestSchema } from "../../core/contract/session";
import { bodyOf } from "../http/json-body";
import { networkOf } from "../http/sender";
import type { Services } from "../services";
import { accountWithEmail, updateAccount } from "../store/accounts";
import { inEvenTime } from "./even-time";
import { takeMailTry } from "./link-requests";
import { mailLetter, mailLink, openLink } from "./mailed-links";
import { createAccount, firstPreferences, type NewPerson } from "./new-account";
import { checkNewPassword, hashPassword } from "./passwords";
import { signIn } from "./sessions";
import { hashOfToken } from "./tokens";
import { connectWaiting } from "./waiting-login";

/** Making an account: it is ready once its address was confirmed by a link. */
export function signUpCalls(services: Services) {
  const { database } = services;
  return new Hono()
    .post("/auth/signup", async (c) => {
      const { email, password, displayName, anonOwnerKey } = await bodyOf(c, signUpRequestSchema);
      checkNewPassword(password);
      await takeMailTry(services, c, email, "confirm");
      const passwordHash = await hashPassword(password, networkOf(c));
      const person = { email, displayName, passwordHash, device: anonOwnerKey ? hashOfToken(anonOwnerKey) : undefined };
      await inEvenTime(() => signUp(services, person, c.req.header("accept-language")));
      return c.json({});
    })

    .post("/auth/confirm", async (c) => {
      const { token, anonOwnerKey } = await bodyOf(c, confirmRequestSchema);
      const account = await database.transaction(async () => {
        const found = await openLink(services, token, "confirm");
        if (found.email_confirmed_at) return found;
        // Anybody can sign up with any address. The password stays only when the link is opened where it was typed.
        const unproved = found.sign_up_device === hashOfToken(anonOwnerKey) ? {} : { password_hash: null };
        return updateAccount(database, found.id, { email_confirmed_at: services.now(), ...unproved });
      });
      await connectWaiting(services, c, account);
      return c.json(await signIn(services, c, account));
    });
}

/** The answer is the same for every address; the mail says what is the case. */
async function signUp(services: Services, person: NewPerson, acceptLanguage?: string): Promise<void> {
  const { database } = services;
  const known = await accountWithEmail(database, person.email);
  if (known?.email_confirmed_at) return mailLetter(services, known, "alreadyRegistered", acceptLanguage);
  const account = known
    ? // Two sign-ups for one address may be two people. Whoever reads its mail chooses the password anew.
      await updateAccount(database, known.id, { display_name: person.displayName, password_hash: null })
    : await createAccount(services, person, { preferences: firstPreferences(acceptLanguage) });
  if (account) await mailLink(services, account, "confirm", acceptLanguage);
}
