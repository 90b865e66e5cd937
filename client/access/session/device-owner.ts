import type { Account } from "../../../core/contract/session";
import { settings } from "../../common/settings";
import { local, sealStorage } from "../../common/storage";
import { localWorkSummary } from "./local-work";
import { anonKey } from "./owner-key";
import { type Owner, ownerOf, ownerStep } from "./owner-step";
import { reopen } from "./reopen";
import { pendingChoice } from "./resume-gate";
import { SESSION_TOKEN_KEY } from "./session-token";
import { clearTabKeys, hasLocalData, wipeLocal } from "./wipe";

const DATA_OWNER_KEY = "zm_data_owner";

/** Whose data this page has read. The device may have gone to somebody else since. */
let pageOwner = local.readText(DATA_OWNER_KEY);

function mark(owner: Owner): void {
  pageOwner = owner;
  local.writeText(DATA_OWNER_KEY, owner);
}

/** This page's address for somebody who has just signed in: it must not ask them to sign in again. */
function signedInAddress(): string {
  const address = new URL(location.href);
  if (address.searchParams.has("auth")) address.searchParams.delete("auth");
  return address.href;
}

async function passOn(to: Owner, address: string): Promise<never> {
  await wipeLocal([SESSION_TOKEN_KEY]);
  mark(to);
  // Scripts of a page run until the next one arrives; what they would still write belongs to the last owner.
  sealStorage();
  reopen(address);
  // Whoever waits for this must not go on with the last owner's data in hand.
  return new Promise(() => {});
}

/** A device without any data belongs to nobody yet. One with data but no owner keeps it for the first account. */
export function claimFreshDevice(): void {
  if (!pageOwner && !hasLocalData()) mark("anon");
}

function followOwner(from: string | null, to: string | null): void {
  if (!from || !to || from === to) return;
  // Anonymous work goes along into the account; an account's goes nowhere.
  if (from !== "anon") {
    clearTabKeys();
    sealStorage();
  }
  reopen(to === "anon" ? location.href : signedInAddress());
}

/** Another tab changed the owner, or settled the résumé choice that this one still waits for. */
export function followOtherTabs(choiceOpen: () => boolean): void {
  window.addEventListener("storage", ({ key, oldValue, newValue }) => {
    if (key === DATA_OWNER_KEY) followOwner(oldValue, newValue);
    else if (key === pendingChoice.key && !newValue && choiceOpen()) reopen();
  });
  // A page that the browser brings back from its history may have heard nothing meanwhile.
  window.addEventListener("pageshow", () => followOwner(pageOwner, local.readText(DATA_OWNER_KEY)));
}

/**
 * Who the data on the device belongs to. Anonymous work that still waits for the person's decision has not gone over to
 * the account they signed in with: when that session ends, it is theirs as before.
 */
function storedOwner(now: Owner): string | null {
  // Without storage there is no mark, and still the page must not go on showing an account's work to the next person.
  const owner = local.readText(DATA_OWNER_KEY) ?? (pageOwner === "anon" ? null : pageOwner);
  if (owner === now || !pendingChoice.read()) return owner;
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
  if (step === "wipe") await passOn(now, link ?? (account ? signedInAddress() : settings.appPath));
  if (step === "ask") pendingChoice.write({ anonKey: anonKey(), local: localWorkSummary(), at: Date.now() });
  mark(now);
}
