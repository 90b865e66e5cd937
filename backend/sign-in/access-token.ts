import { createHmac, timingSafeEqual } from "node:crypto";

export const ACCESS_TOKEN_LIFETIME_S = 900;

/**
 * The short-lived token that the functions accept in "x-zm-auth". It names a session and carries its own proof, so
 * that making one writes nothing; it ends with the session.
 */
export function makeAccessToken(secret: string, sessionId: string, now: Date): string {
  const content = `${sessionId}.${Math.floor(now.getTime() / 1_000) + ACCESS_TOKEN_LIFETIME_S}`;
  return `${content}.${proofOf(secret, content).toString("base64url")}`;
}

/** The session a token stands for, or nothing when it is forged or too old. */
export function sessionOfAccessToken(secret: string, token: string, now: Date): string | undefined {
  const [sessionId, expires, proof, ...rest] = token.split(".");
  if (!sessionId || !expires || !proof || rest.length) return undefined;
  const expected = proofOf(secret, `${sessionId}.${expires}`);
  const given = Buffer.from(proof, "base64url");
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  return Number(expires) * 1_000 > now.getTime() ? sessionId : undefined;
}

function proofOf(secret: string, content: string): Buffer {
  return createHmac("sha256", secret).update(content).digest();
}
