import type { Preferences } from "../../core/contract/session";
import { letterLanguage } from "../mail/letters";
import type { Services } from "../services";
import { type AccountRow, insertAccount } from "../store/accounts";
import { newKey } from "./tokens";

export interface NewPerson {
  email: string;
  displayName: string;
  passwordHash: string | null;
  /** A hash of the key of the device on which the password was typed. */
  device?: string;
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
