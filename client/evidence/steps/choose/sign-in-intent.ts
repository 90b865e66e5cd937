// A package needs an account. The choice of somebody without one waits on the device while they sign in.
import { ZMAuth } from "../../../access/auth";
import { isRecord, isTextList, local } from "../../../common/storage";
import { isPackageKind } from "../tables";
import { isLanguage } from "../target";
import type { PackageChoice } from "./choice";

const KEY = "zm_wiz_auth_package";
const KIND = "create_package_after_auth";
const WAITS_MS = 30 * 60_000;

/** Keeps the choice, and leaves the page for the sign-in. */
export function signInFor(payload: PackageChoice): void {
  const expiresAt = Date.now() + WAITS_MS;
  local.writeJson(KEY, { kind: KIND, payload, route: "career", step: 4, anonOwnerKey: ZMAuth.anonKey(), expiresAt });
  const address = new URL(location.href);
  address.searchParams.set("auth", "signin");
  address.searchParams.set("route", "career");
  location.assign(address);
}

/** The choice that waited, once; null when there is none, or it is too old or broken. */
export function takeKeptChoice(now = Date.now()): PackageChoice | null {
  const intent = local.readJson(KEY, isRecord);
  if (intent?.kind !== KIND) return null;
  local.remove(KEY);
  return Number(intent.expiresAt) >= now && isChoice(intent.payload) ? intent.payload : null;
}

const isListOf = (value: unknown, fits: (item: string) => boolean) =>
  isTextList(value) && value.length > 0 && value.every(fits);

function isChoice(value: unknown): value is PackageChoice {
  if (!isRecord(value)) return false;
  return isListOf(value.sel, isPackageKind) && isListOf(value.langs, isLanguage) && typeof value.caseCard === "string";
}
