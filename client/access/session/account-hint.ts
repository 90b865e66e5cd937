import type { Account } from "../../../core/contract/session";
import { isRecord, local } from "../../common/storage";
import { initialsOf } from "../../common/texts";

export const HINT_KEY = "zm_account_hint";

/** What the top bar shows of the account until the session is known; the static pages read it too. */
export interface AccountHint {
  initials: string;
  admin: boolean;
}

const isHint = (value: unknown): value is AccountHint => isRecord(value) && typeof value.initials === "string";

export const hint = () => local.readJson(HINT_KEY, isHint);

export const initials = ({ displayName, email }: Account) => initialsOf(displayName || email);

export function keepHint(account: Account | null): void {
  if (account)
    local.writeJson(HINT_KEY, { initials: initials(account), admin: account.role === "admin" } satisfies AccountHint);
  else local.remove(HINT_KEY);
}
