import { createHash, randomBytes } from "node:crypto";

const TOKEN_BYTES = 32;
const KEY_CHARACTERS = "abcdefghijklmnopqrstuvwxyz0123456789";
const KEY_LENGTH = 24;

/** A secret for a link, a cookie or a code: 43 characters of A-Z a-z 0-9 _ - that nobody can guess. */
export function newToken(): string {
  return randomBytes(TOKEN_BYTES).toString("base64url");
}

/** What is stored of a token. It is random, so one fast round is enough. */
export function hashOfToken(token: string): string {
  return createHash("sha256").update(token).digest("base64url");
}

/** A key of letters and digits, in the form of the anonymous keys that devices make for themselves. */
export function newKey(prefix: string): string {
  const characters = Array.from(randomBytes(KEY_LENGTH), (byte) => KEY_CHARACTERS[byte % KEY_CHARACTERS.length]);
  return `${prefix}${characters.join("")}`;
}
