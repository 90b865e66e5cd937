import type { Services } from "../services";
import { StartFault } from "../start-fault";
import { accountWithEmail, updateAccount } from "../store/accounts";
import { writeAudit } from "../store/audit";
import { isEmailAddress } from "./link-requests";
import { makeLink } from "./mailed-links";
import { createAccount } from "./new-account";

/**
 * A one-time sign-in link that makes its account an administrator's. Whoever can start the backend has everything in
 * hand anyway, so this needs no password, and no password has to be built in.
 */
export async function administratorLink(services: Services, email: string): Promise<string> {
  if (!isEmailAddress(email)) throw new StartFault("Name the administrator's email address after --admin-link.");
  const { database, now } = services;
  return database.transaction(async () => {
    const known = await accountWithEmail(database, email);
    // Anybody may have signed up with an address that nobody has confirmed.
    const unproved = known?.email_confirmed_at ? {} : { password_hash: null };
    const account = known
      ? await updateAccount(database, known.id, { role: "admin", ...unproved })
      : await createAccount(services, { email, displayName: "", passwordHash: null }, { role: "admin" });
    if (!account) throw new StartFault("This account is being made at the moment. Try again.");
    await writeAudit(database, now(), { action: "Made administrator on the server", actor: null, target: account });
    return makeLink(services, account, "signin_link");
  });
}
