// What others wrote to somebody is kept encrypted: a copy of the database's tables alone does not show it.
import { createCipheriv, createDecipheriv, hkdfSync, randomBytes } from "node:crypto";
import type { Services } from "../../services";

const CIPHER = "aes-256-gcm";
const NONCE_BYTES = 12;
const TAG_BYTES = 16;

const keyOf = ({ tokenSecret }: Pick<Services, "tokenSecret">) =>
  new Uint8Array(hkdfSync("sha256", tokenSecret, "", "reply-excerpts", 32));

/** Nonce, tag and text, in this order. */
export function sealed(services: Pick<Services, "tokenSecret">, text: string): Uint8Array {
  const nonce = randomBytes(NONCE_BYTES);
  const cipher = createCipheriv(CIPHER, keyOf(services), nonce);
  const content = Buffer.concat([cipher.update(text, "utf8"), cipher.final()]);
  return Buffer.concat([nonce, cipher.getAuthTag(), content]);
}

export function unsealed(services: Pick<Services, "tokenSecret">, content: Uint8Array): string {
  const start = NONCE_BYTES + TAG_BYTES;
  const decipher = createDecipheriv(CIPHER, keyOf(services), content.subarray(0, NONCE_BYTES));
  decipher.setAuthTag(content.subarray(NONCE_BYTES, start));
  return Buffer.concat([decipher.update(content.subarray(start)), decipher.final()]).toString("utf8");
}
