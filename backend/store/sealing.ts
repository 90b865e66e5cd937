// What nobody may read in a copy of the database's tables.
import { createCipheriv, createDecipheriv, hkdfSync, randomBytes } from "node:crypto";

const CIPHER = "aes-256-gcm";
const NONCE_BYTES = 12;
const TAG_BYTES = 16;

/** A key for each use, so that nothing sealed for one opens in another. */
const keyOf = (secret: string, use: string) => new Uint8Array(hkdfSync("sha256", secret, "", use, 32));

/** Nonce, tag and text, in this order. */
export function sealed(secret: string, use: string, text: string): Uint8Array {
  const nonce = randomBytes(NONCE_BYTES);
  const cipher = createCipheriv(CIPHER, keyOf(secret, use), nonce);
  const content = Buffer.concat([cipher.update(text, "utf8"), cipher.final()]);
  return Buffer.concat([nonce, cipher.getAuthTag(), content]);
}

/** Throws when it was sealed with another secret or changed since. */
export function unsealed(secret: string, use: string, content: Uint8Array): string {
  const start = NONCE_BYTES + TAG_BYTES;
  const decipher = createDecipheriv(CIPHER, keyOf(secret, use), content.subarray(0, NONCE_BYTES));
  decipher.setAuthTag(content.subarray(NONCE_BYTES, start));
  return Buffer.concat([decipher.update(content.subarray(start)), decipher.final()]).toString("utf8");
}
