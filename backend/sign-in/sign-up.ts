import { Hono } from "hono";
import { confirmRequestSchema, type Preferences, signUpRequestSchema } from "../../core/contract/session";
import { bodyOf } from "../http/json-body";
import { networkOf } from "../http/sender";
import { letterLanguage } from "../mail/letters";
import type { Services } from "../services";
import { type AccountRow, accountWithEmail, insertAccount, updateAccount } from "../store/accounts";
import { inEvenTime } from "./even-time";
import { takeMailTry } from "./link-requests";
import { mailLetter, mailLink, openLink } from "./mailed-links";
import { checkNewPassword, hashPassword } from "./passwords";
import { signIn } from "./sessions";
import { hashOfToken, newKey } from "./tokens";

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
      return c.json(await signIn(services, c, account));
    });
}

interface NewPerson {
  email: string;
  displayName: string;
  passwordHash: string | null;
  /** A hash of the key of the device on which the password was typed. */
  device?: string;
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

/** An account's languages become the page's: who signs up in German must not find everything in English afterwards. */
export function firstPreferences(acceptLanguage?: string): Pick<Preferences, "language" | "documentLanguage"> {
  const language = letterLanguage(undefined, acceptLanguage);
  return { language, documentLanguage: language };
}

/** Nothing when somebody else took the address a moment ago. */
export function createAccount(
  { database, now }: Services,
  { email, displayName, passwordHash, device }: NewPerson,
  more: Partial<Pick<AccountRow, "role" | "email_confirmed_at" | "preferences">> = {},
): Promise<AccountRow | undefined> {
  return insertAccount(database, {
    id: newKey("a_"),
    email,
    display_name: displayName,
    role: "user",
    owner_key: newKey("u_"),
    password_hash: passwordHash,
    sign_up_device: device,
    preferences: {},
    email_confirmed_at: null,
    created_at: now(),
    ...more,
  });
}
