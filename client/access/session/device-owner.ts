import type { Account } from "../../../core/contract/session";
import { settings } from "../../common/settings";
import { local } from "../../common/storage";
import { localWorkSummary } from "./local-work";
import { anonKey, OWNER_KEY } from "./owner-key";
import { type Owner, ownerOf, ownerStep } from "./owner-step";
import { reopen } from "./reopen";
import { pendingChoice } from "./resume-gate";
import { SESSION_TOKEN_KEY } from "./session-token";
import { clearOwnedKeys, hasLocalData, wipeLocal } from "./wipe";

const DATA_OWNER_KEY = "zm_data_owner";

let wipeRuns = false;

/** The owner's data is leaving the device: nobody may write any more of it. */
export const wiping = () => wipeRuns;

export function emptyDevice(spared: readonly string[]): Promise<void> {
  wipeRuns = true;
  return wipeLocal(spared);
}

/** Scripts of a page run until the next one arrives; what they still write belongs to the last owner. */
function dropLateWrites(): void {
  wipeRuns = true;
  window.addEventListener("pagehide", () => clearOwnedKeys([SESSION_TOKEN_KEY, OWNER_KEY]));
}

async function passOn(to: Owner, address: string): Promise<never> {
  await emptyDevice([SESSION_TOKEN_KEY]);
  local.writeText(DATA_OWNER_KEY, to);
  dropLateWrites();
  reopen(address);
  // Whoever waits for this must not go on with the last owner's data in hand.
  return new Promise(() => {});
}

/** A device without any data belongs to nobody yet. One with data but no owner keeps it for the first account. */
export function claimFreshDevice(): void {
  if (!local.readText(DATA_OWNER_KEY) && !hasLocalData()) local.writeText(DATA_OWNER_KEY, "anon");
}

/** Another tab changed the owner, or settled the résumé choice that this one still waits for. */
export function followOtherTabs(choiceOpen: () => boolean): void {
  window.addEventListener("storage", ({ key, oldValue, newValue }) => {
    if (key === DATA_OWNER_KEY && oldValue && newValue && oldValue !== newValue) {
      // An empty device has been wiped.
      if (!hasLocalData()) dropLateWrites();
      reopen();
    } else if (key === pendingChoice.key && !newValue && choiceOpen()) reopen();
  });
}

/**
 * Who the data on the device belongs to. Anonymous work that still waits for the person's decision has not gone over to
 * the account they signed in with: when that session ends, it is theirs as before.
 */
function storedOwner(now: Owner): string | null {
  const owner = local.readText(DATA_OWNER_KEY);
  const pending = pendingChoice.read();
  if (owner === now || !pending || pending.answer) return owner;
  pendingChoice.remove();
  return "anon";
}

/**
 * Makes sure that the device holds only the data of who is here now. Data of somebody else leaves it, and the page with
 * it: then this never returns.
 */
export async function settleOwner(account: Account | null, link: string | null): Promise<void> {
  const now = ownerOf(account);
  const step = ownerStep(storedOwner(now), now, hasLocalData());
  if (step === "wipe") await passOn(now, link ?? (account ? location.href : settings.appPath));
  if (step === "ask") pendingChoice.write({ anonKey: anonKey(), local: localWorkSummary(), at: Date.now() });
  local.writeText(DATA_OWNER_KEY, now);
}
