import { hex, randomBytes } from "../../common/random";
import { local } from "../../common/storage";

export const OWNER_KEY = "zm_owner";
const KEY_FORM = /^u_[A-Za-z0-9]{6,60}$/;
const KEY_BYTES = 18;

/** The key under which the backend keeps this device's anonymous work; made when there is none. */
export function anonKey(): string {
  const stored = local.readText(OWNER_KEY);
  if (stored && KEY_FORM.test(stored)) return stored;
  const made = `u_${hex(randomBytes(KEY_BYTES))}`;
  local.writeText(OWNER_KEY, made);
  return made;
}
