import { signedPass, subjectOfPass } from "./signed-pass";

export const ACCESS_TOKEN_LIFETIME_S = 900;

/** The short-lived token that the functions accept in "x-zm-auth". It names a session and ends with it. */
export function makeAccessToken(secret: string, sessionId: string, now: Date): string {
  return signedPass(secret, sessionId, ACCESS_TOKEN_LIFETIME_S, now);
}

/** The session a token stands for, or nothing when it is forged or too old. */
export const sessionOfAccessToken = subjectOfPass;
