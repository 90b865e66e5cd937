import { OWNER_KEY_FORM } from "../../../core/access/owner-key";
import { hex, randomBytes } from "../../common/random";
import { local } from "../../common/storage";

export const OWNER_KEY = "zm_owner";
const KEY_BYTES = 18;

/** The key under which the backend keeps this device's anonymous work; made when there is none. */
export function anonKey(): string {
  const stored = local.readText(OWNER_KEY);
  if (stored && OWNER_KEY_FORM.test(stored)) return stored;
  const made = `u_${hex(randomBytes(KEY_BYTES))}`;
  local.writeText(OWNER_KEY, made);
  return made;
}
