import type { Account } from "../../../core/contract/session";
import { isRecord, local } from "../../common/storage";
import { initialsOf } from "../../common/texts";

export const HINT_KEY = "zm_account_hint";

/** What a page needs of the account before the session is known; the static pages read it too. */
interface AccountHint {
  initials: string;
  admin: boolean;
  /** A form may open before the session is known, and begins in this language. */
  documentLanguage?: string;
}

const isHint = (value: unknown): value is AccountHint => isRecord(value) && typeof value.initials === "string";

export const hint = () => local.readJson(HINT_KEY, isHint);

export const initials = ({ displayName, email }: Account) => initialsOf(displayName || email);

const hintOf = (account: Account): AccountHint => ({
  initials: initials(account),
  admin: account.role === "admin",
  documentLanguage: account.preferences.documentLanguage,
});

export function keepHint(account: Account | null): void {
  if (account) local.writeJson(HINT_KEY, hintOf(account));
  else local.remove(HINT_KEY);
}
