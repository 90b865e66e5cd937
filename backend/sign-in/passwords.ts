import { randomBytes, type ScryptOptions, scrypt, timingSafeEqual } from "node:crypto";
import { Refusal } from "../http/refusal";

const SHORTEST_PASSWORD = 12;
const SALT_BYTES = 16;
const HASH_BYTES = 32;
const COST = { N: 2 ** 14, r: 8, p: 5 };

/** Hashing runs on the threads that also read files; some of them stay free for those. */
const AT_ONCE = 3;
let running = 0;
const waiting: (() => void)[] = [];

export function checkNewPassword(password: string): void {
  if ([...password].length < SHORTEST_PASSWORD)
    throw new Refusal(400, "Use at least 12 characters for the password.", { code: "weak_password" });
}

/** Salted and slow to guess; carries its cost, so that a later, higher one does not lock anybody out. */
export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(SALT_BYTES);
  const hash = await derive(password, salt, COST);
  return ["scrypt", COST.N, COST.r, COST.p, salt.toString("base64url"), hash.toString("base64url")].join("$");
}

/** Takes as long when there is no password to compare with: the time must not tell who has an account. */
export async function passwordMatches(password: string, stored: string | null): Promise<boolean> {
  const [, N, r, p, salt = "", hash = ""] = (stored ?? "").split("$");
  const cost = stored ? { N: Number(N), r: Number(r), p: Number(p) } : COST;
  const derived = await derive(password, Buffer.from(salt, "base64url"), cost);
  const expected = Buffer.from(hash, "base64url");
  return stored !== null && expected.length === derived.length && timingSafeEqual(derived, expected);
}

async function derive(password: string, salt: Buffer, cost: ScryptOptions): Promise<Buffer> {
  if (running === AT_ONCE) await new Promise<void>((free) => waiting.push(free));
  else running += 1;
  try {
    return await new Promise((resolve, reject) =>
      // The same letters typed on another device may be composed differently.
      scrypt(password.normalize("NFKC"), salt, HASH_BYTES, cost, (failure, key) =>
        failure ? reject(failure) : resolve(key),
      ),
    );
  } finally {
    const next = waiting.shift();
    if (next) next();
    else running -= 1;
  }
}
