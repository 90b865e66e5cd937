import { createHmac } from "node:crypto";
import type { Services } from "../services";
import { attemptsIn, countAttempts, forgetAttempts, uncountAttempt } from "../store/rate-limits";
import { Refusal } from "./refusal";

const MINUTE_MS = 60_000;

const TOO_MANY_TRIES = "Too many tries. Wait a few minutes and try again.";
const TOO_MANY_MAILS = "Too many links were asked for. Use the newest mail from us, or try again in an hour.";
const TOO_MANY_INVITATIONS = "You have booked and moved many meetings today. Try again tomorrow.";
const TOO_MANY_PDFS = "That was a lot of PDFs in a short time. Try again in an hour.";
const TOO_MANY_REVIEWS = "Up to 10 fit reviews per account in 24 hours. Try again later.";
const TOO_MANY_RESCUES = "Up to 20 rescue checks per account in 24 hours. Try again later.";
const TOO_MUCH_STORED = "Too much was saved today. Try again tomorrow.";
const TOO_MUCH_ANONYMOUSLY = "Nothing more can be saved without an account just now. Sign in to go on.";

const storedInADay = (megabytes: number, refusal: string) => ({ most: megabytes * 1_024, minutes: 60 * 24, refusal });

/** What may be tried how often: `most` times within `minutes`. Kept in the database, so a restart forgives nothing. */
const LIMITS = {
  /** Passwords for one e-mail address. A mailed link still works meanwhile, so nobody can lock somebody out. */
  password: { most: 10, minutes: 15 },
  /** Wrong passwords from one network address: more than a whole office mistypes on a Monday. */
  passwordsFrom: { most: 300, minutes: 15 },
  /**
   * Mails of one kind to one address. No longer than a link to a new password lives: when a stranger has used up the
   * hour's mails, the owner holds a link that works.
   */
  mail: { most: 5, minutes: 60, refusal: TOO_MANY_MAILS },
  /** Mails that one network address asks for; a whole class may sign up in one lesson. */
  mailsFrom: { most: 200, minutes: 60, refusal: TOO_MANY_MAILS },
  /** Sign-ins that apps begin from one network address: each is stored until it runs out. */
  appSignInsFrom: { most: 200, minutes: 15 },
  reportsFrom: { most: 20, minutes: 60 },
  /** Refused mails that administrators are told of. Made-up addresses must not fill their list. */
  reportedRefusals: { most: 10, minutes: 60 * 24 },
  agentEmails: { most: 20, minutes: 60 * 24 },
  /** Each mails somebody, perhaps not the person who books. */
  invitations: { most: 30, minutes: 60 * 24, refusal: TOO_MANY_INVITATIONS },
  /** Of one owner, and of one network address: a class of thirty may do each twenty times in a lesson. */
  recognitions: { most: 60, minutes: 60, refusal: TOO_MANY_PDFS },
  recognitionsFrom: { most: 600, minutes: 60, refusal: TOO_MANY_PDFS },
  prints: { most: 200, minutes: 60, refusal: TOO_MANY_PDFS },
  printsFrom: { most: 2_000, minutes: 60, refusal: TOO_MANY_PDFS },
  /** Beyond these the rules answer. A package in three languages takes some thirty calls. */
  modelCalls: { most: 300, minutes: 60 },
  modelCallsFrom: { most: 1_500, minutes: 60 },
  /** Calls with Odalie that begin in one network, those of its guide included. */
  callsFrom: { most: 300, minutes: 60 },
  /** Seconds with the guide of the landing pages. What is left is counted where it is granted. */
  guideSeconds: { most: 120, minutes: 60 * 24 },
  /** The page names this number. */
  fitReviews: { most: 10, minutes: 60 * 24, refusal: TOO_MANY_REVIEWS },
  /** Questions to public job boards on somebody's behalf. They come one a second, and others wait in the same line. */
  boardLooks: { most: 60, minutes: 60 },
  rescueChecks: { most: 20, minutes: 60 * 24, refusal: TOO_MANY_RESCUES },
  /** Openings of shared proof packs from one network; each is counted at its link. */
  proofViewsFrom: { most: 300, minutes: 15 },
  /** Each reads all that an owner has. */
  exports: { most: 20, minutes: 60 },
  /** In kilobytes. A résumé with its check and the pictures of its pages has about a thousand. */
  storedAnonymously: storedInADay(50, TOO_MUCH_ANONYMOUSLY),
  storedAnonymouslyFrom: storedInADay(250, TOO_MUCH_ANONYMOUSLY),
  stored: storedInADay(1_000, TOO_MUCH_STORED),
  storedFrom: storedInADay(4_000, TOO_MUCH_STORED),
} as const;

export type Limit = keyof typeof LIMITS;

/** Names neither the address nor the person it counts for. */
function bucketOf({ tokenSecret }: Services, limit: Limit, subject: string): string {
  // The database finds "tim@" for "tİm@" too: such spellings must not bring tries of their own.
  const plain = subject.toLowerCase().normalize("NFKD").replace(/\p{M}/gu, "");
  return `${limit}:${createHmac("sha256", tokenSecret).update(plain).digest("base64url")}`;
}

/** Counts a try before it is made, so that many at the same time cannot slip through together. */
export async function rateLimit(services: Services, limit: Limit, subject: string): Promise<void> {
  if (!(await isWithinLimit(services, limit, subject))) throw refusalOf(limit);
}

/** The same for work that can be done without. */
export const isWithinLimit = async (services: Services, limit: Limit, subject: string) =>
  (await countUse(services, limit, subject, 1)) <= LIMITS[limit].most;

/** Adds to what is used of a limit, and gives the sum. */
export async function countUse(services: Services, limit: Limit, subject: string, amount: number): Promise<number> {
  const [sum = amount] = Object.values(await countUses(services, [[limit, subject]], amount));
  return sum;
}

export type Use = readonly [limit: Limit, subject: string];

/** The same for several limits, in one write. */
export function countUses(services: Services, uses: readonly Use[], amount: number) {
  const now = services.now();
  const spans = uses.map(([limit, subject]) => [
    bucketOf(services, limit, subject),
    new Date(now.getTime() + LIMITS[limit].minutes * MINUTE_MS),
  ]);
  return countAttempts(services.database, Object.fromEntries(spans), amount, now);
}

/** For uses whose amount is known only afterwards. */
export async function refuseWhenUsedUp(services: Services, uses: readonly Use[]): Promise<void> {
  const buckets = uses.map((use) => bucketOf(services, ...use));
  const used = await attemptsIn(services.database, buckets, services.now());
  for (const [at, [limit]] of uses.entries())
    if ((used[buckets[at] ?? ""] ?? 0) >= LIMITS[limit].most) throw refusalOf(limit);
}

function refusalOf(limit: Limit): Refusal {
  const { refusal } = { refusal: TOO_MANY_TRIES, ...LIMITS[limit] };
  return new Refusal(429, refusal, { code: "too_many_tries" });
}

/** For a try that was none after all. */
export const refundRateLimit = (services: Services, limit: Limit, subject: string) =>
  uncountAttempt(services.database, bucketOf(services, limit, subject));

export const resetRateLimit = (services: Services, limit: Limit, subject: string) =>
  forgetAttempts(services.database, bucketOf(services, limit, subject));
