import type { Provider } from "../../core/contract/session";
import type { Services } from "../services";
import { type AccountRow, accountWithEmail, accountWithId, updateAccount } from "../store/accounts";
import { accountOfIdentity, insertIdentity } from "../store/identities";
import { isEmailAddress } from "./link-requests";
import { createAccount, firstPreferences } from "./new-account";
import { newKey } from "./tokens";

/** What Google or Facebook says about somebody who agreed. */
export interface OauthPerson {
  /** The provider's own name for the person, which never changes. */
  subject: string;
  email: string;
  emailConfirmed: boolean;
  name: string;
}

/** The codes for which the sign-in page has a sentence. */
type OauthFault =
  | "cancelled"
  | "provider_off"
  | "expired"
  | "no_email"
  | "failed"
  | "use_password"
  | "inactive"
  | "linked_elsewhere"
  | "signin_first";

export type OauthEnd = { account: AccountRow; isNew: boolean } | { fault: OauthFault };

/** `unproved`: whoever reads the mail of this account has to say first that the login may open it. */
export type OauthOutcome = OauthEnd | { unproved: AccountRow; person: OauthPerson };

/** Whose account a login at a provider opens. */
export function oauthSignIn(
  services: Services,
  provider: Provider,
  person: OauthPerson,
  acceptLanguage?: string,
): Promise<OauthOutcome> {
  const { database, now } = services;
  return database.transaction(async (): Promise<OauthOutcome> => {
    const linked = await accountOfIdentity(database, provider, person.subject);
    if (linked) return linked.locked ? { fault: "inactive" } : { account: linked, isNew: false };
    if (!isEmailAddress(person.email)) return { fault: "no_email" };
    const known = await accountWithEmail(database, person.email);
    const newcomer = { email: person.email, displayName: person.name, passwordHash: null };
    const preferences = firstPreferences(acceptLanguage);
    if (!person.emailConfirmed) {
      const unproved = known ?? (await createAccount(services, newcomer, { preferences }));
      return unproved ? { unproved, person } : { fault: "expired" };
    }
    if (known?.locked) return { fault: "inactive" };
    // Connecting the two is the account's own choice, made after signing in with the password.
    if (known?.email_confirmed_at && known.password_hash) return { fault: "use_password" };
    const account = known
      ? // Nobody has proved yet that they chose the password and read the mail; the provider proves the mail.
        await updateAccount(database, known.id, { email_confirmed_at: now(), password_hash: null })
      : await createAccount(services, newcomer, { email_confirmed_at: now(), preferences });
    if (!account) return { fault: "expired" };
    await connect(services, account.id, provider, person);
    return { account, isNew: !known };
  });
}

/** Adds a provider's login to the account that asked for it. */
export function connectOauth(
  services: Services,
  accountId: string,
  provider: Provider,
  person: OauthPerson,
): Promise<OauthEnd> {
  const { database } = services;
  return database.transaction(async (): Promise<OauthEnd> => {
    const account = await accountWithId(database, accountId);
    if (!account) return { fault: "signin_first" };
    const linked = await accountOfIdentity(database, provider, person.subject);
    if (linked && linked.id !== accountId) return { fault: "linked_elsewhere" };
    await connect(services, accountId, provider, person);
    return { account, isNew: false };
  });
}

export async function connect(
  { database, now }: Services,
  accountId: string,
  provider: Provider,
  { subject, email }: Pick<OauthPerson, "subject" | "email">,
): Promise<void> {
  await insertIdentity(database, { id: newKey("i_"), accountId, provider, subject, email }, now());
}
