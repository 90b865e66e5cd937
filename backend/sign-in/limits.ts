import { createHmac } from "node:crypto";
import { Refusal } from "../refusal";
import type { Services } from "../services";
import { countTry, forgetTries, uncountTry } from "../store/tries";

const MINUTE_MS = 60_000;

/** What may be tried how often: `most` times within `minutes`. Kept in the database, so a restart forgives nothing. */
const LIMITS = {
  /** Passwords for one e-mail address. A sign-in link still works meanwhile, so nobody can lock somebody out. */
  password: { most: 10, minutes: 15 },
  /** Wrong passwords from one network address: more than a whole office mistypes on a Monday. */
  passwordsFrom: { most: 300, minutes: 15 },
  /** Mails to one address. */
  mail: { most: 5, minutes: 60 },
  /** Mails that one network address asks for; a whole class may sign up in one lesson. */
  mailsFrom: { most: 200, minutes: 60 },
  reportsFrom: { most: 20, minutes: 60 },
  agentEmails: { most: 20, minutes: 60 * 24 },
} as const;

type Limit = keyof typeof LIMITS;

/** Names neither the address nor the person it counts for. */
function bucketOf({ tokenSecret }: Services, limit: Limit, subject: string): string {
  return `${limit}:${createHmac("sha256", tokenSecret).update(subject.toLowerCase()).digest("base64url")}`;
}

/** Counts a try before it is made, so that many at the same time cannot slip through together. */
export async function takeTry(services: Services, limit: Limit, subject: string): Promise<void> {
  const { most, minutes } = LIMITS[limit];
  const now = services.now();
  const until = new Date(now.getTime() + minutes * MINUTE_MS);
  if ((await countTry(services.database, bucketOf(services, limit, subject), now, until)) > most)
    throw new Refusal(429, "Too many tries. Wait a few minutes and try again.", { code: "too_many_tries" });
}

/** For a try that was none after all. */
export const giveTryBack = (services: Services, limit: Limit, subject: string) =>
  uncountTry(services.database, bucketOf(services, limit, subject));

export const clearTries = (services: Services, limit: Limit, subject: string) =>
  forgetTries(services.database, bucketOf(services, limit, subject));
