import { randomBytes, type ScryptOptions, scrypt, timingSafeEqual } from "node:crypto";
import { tooBusy, workQueue } from "../heavy/queue";
import { Refusal } from "../http/refusal";

const SHORTEST_PASSWORD = 12;
const SALT_BYTES = 16;
const HASH_BYTES = 32;
const COST = { N: 2 ** 14, r: 8, p: 5 };

/** Hashing runs on the threads that also read files; some of them stay free for those. */
const hashing = workQueue({ atOnce: 3, mostWaiting: 500, deadlineMs: 60_000, overdue: tooBusy });

export function checkNewPassword(password: string): void {
  if ([...password].length < SHORTEST_PASSWORD)
    throw new Refusal(400, "Use at least 12 characters for the password.", { code: "weak_password" });
}

/** Salted and slow to guess; carries its cost, so that a later, higher one does not lock anybody out. */
export async function hashPassword(password: string, network: string): Promise<string> {
  const salt = randomBytes(SALT_BYTES);
  const hash = await derive(password, salt, COST, network);
  return ["scrypt", COST.N, COST.r, COST.p, salt.toString("base64url"), hash.toString("base64url")].join("$");
}

/** Takes as long when there is no password to compare with: the time must not tell who has an account. */
export async function passwordMatches(password: string, stored: string | null, network: string): Promise<boolean> {
  const [, N, r, p, salt = "", hash = ""] = (stored ?? "").split("$");
  const cost = stored ? { N: Number(N), r: Number(r), p: Number(p) } : COST;
  const derived = await derive(password, Buffer.from(salt, "base64url"), cost, network);
  const expected = Buffer.from(hash, "base64url");
  return stored !== null && expected.length === derived.length && timingSafeEqual(derived, expected);
}

/** Networks take turns: a hundred guesses from one keep nobody else from signing in. */
function derive(password: string, salt: Buffer, cost: ScryptOptions, network: string): Promise<Buffer> {
  return hashing(
    { network, ownerKey: null, isSignedIn: false },
    () =>
      new Promise((resolve, reject) =>
        // The same letters typed on another device may be composed differently.
        scrypt(password.normalize("NFKC"), salt, HASH_BYTES, cost, (failure, key) =>
          failure ? reject(failure) : resolve(key),
        ),
      ),
  );
}
