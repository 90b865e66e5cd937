import { Refusal } from "../http/refusal";
import { letterLanguage, letters } from "../mail/letters";
import type { Services } from "../services";
import { type AccountRow, accountWithId } from "../store/accounts";
import { insertLink, type LinkPurpose, takeLink } from "../store/mailed-links";
import { insertMail } from "../store/mails";
import { hashOfToken, newToken } from "./tokens";

const MINUTE_MS = 60_000;

/** Each purpose is also the name of the address parameter that the app page reads. */
const LINKS = {
  confirm: { letter: "confirm", minutes: 24 * 60 },
  reset: { letter: "reset", minutes: 60 },
  signin_link: { letter: "signInLink", minutes: 15 },
} as const satisfies Record<LinkPurpose, { letter: keyof typeof letters; minutes: number }>;

/** A link that stands for an account, for whoever opens it first. */
export async function makeLink(services: Services, account: AccountRow, purpose: LinkPurpose): Promise<string> {
  const token = newToken();
  await insertLink(services.database, {
    token_hash: hashOfToken(token),
    account_id: account.id,
    purpose,
    expires_at: new Date(services.now().getTime() + LINKS[purpose].minutes * MINUTE_MS),
  });
  return `${services.settings.pageOrigin}/zelmora/?${purpose}=${token}`;
}

export async function mailLink(
  services: Services,
  account: AccountRow,
  purpose: LinkPurpose,
  acceptLanguage?: string,
): Promise<void> {
  const link = await makeLink(services, account, purpose);
  await mailLetter(services, account, LINKS[purpose].letter, acceptLanguage, link);
}

/** Writes to an account in its language. Letters without a link of their own lead to the sign-in page. */
export async function mailLetter(
  { database, settings, now }: Services,
  { email, preferences }: Pick<AccountRow, "email" | "preferences">,
  name: keyof typeof letters,
  acceptLanguage?: string,
  link = `${settings.pageOrigin}/zelmora/?auth=signin`,
): Promise<void> {
  const letter = letters[name][letterLanguage(preferences.language, acceptLanguage)](link);
  await insertMail(database, { recipient: email, ...letter }, now());
}

/** Spends a mailed link and gives the account it stands for. */
export async function openLink(services: Services, token: string, purpose: LinkPurpose): Promise<AccountRow> {
  const id = await takeLink(services.database, hashOfToken(token), purpose, services.now());
  const account = id && (await accountWithId(services.database, id));
  if (!account) throw new Refusal(400, "This link was already used or has expired. Ask for a new one.");
  return account;
}
