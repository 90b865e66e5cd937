import { createHmac, timingSafeEqual } from "node:crypto";

/** A text that names something for a while. It carries its own proof, so that making one writes nothing. */
export function signedPass(secret: string, subject: string, lifetimeS: number, now: Date): string {
  const content = `${subject}.${Math.floor(now.getTime() / 1_000) + lifetimeS}`;
  return `${content}.${proofOf(secret, content).toString("base64url")}`;
}

/** What a pass names, or nothing when it is forged or too old. */
export function subjectOfPass(secret: string, pass: string, now: Date): string | undefined {
  const [subject, expires, proof, ...rest] = pass.split(".");
  if (!subject || !expires || !proof || rest.length) return undefined;
  const expected = proofOf(secret, `${subject}.${expires}`);
  const given = Buffer.from(proof, "base64url");
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  return Number(expires) * 1_000 > now.getTime() ? subject : undefined;
}

function proofOf(secret: string, content: string): Buffer {
  return createHmac("sha256", secret).update(content).digest();
}
