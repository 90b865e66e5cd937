/*
 * Keeps one random id per browser in local storage and replaces it if the stored text has the
 * wrong form.
 */
import { base64Url, randomBytes } from "../../common/random";
import { local } from "../../common/storage";

const KEY = "zm_device_id";
const DEVICE_ID = /^[\w-]{16,80}$/;
/**
 * Gives 24 base64url characters, within the 16 to 80 that `DEVICE_ID` accepts.
 */
const RANDOM_BYTES = 18;

/** Empty on a device that keeps nothing. */
export function zmDeviceId(): string {
  const kept = local.readText(KEY) ?? "";
  if (DEVICE_ID.test(kept)) return kept;
  const id = base64Url(randomBytes(RANDOM_BYTES));
  return local.writeText(KEY, id) ? id : "";
}
