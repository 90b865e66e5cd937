import { type Context, Hono } from "hono";
import { emailRequestSchema } from "../../core/contract/session";
import { bodyOf } from "../http/json-body";
import { rateLimit } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import { networkOf } from "../http/sender";
import type { Services } from "../services";
import { accountWithEmail } from "../store/accounts";
import type { LinkPurpose } from "../store/mailed-links";
import { inEvenTime } from "./even-time";
import { mailLink } from "./mailed-links";

const EMAIL = /^[^\s@<>"(),:;\\]+@[^\s@<>"(),:;\\]+\.[^\s@.<>"(),:;\\]{2,}$/;

export const isEmailAddress = (text: string) => EMAIL.test(text);

/** Asking for a link by mail. The answer is the same whether the address has an account or not. */
export function linkRequestCalls(services: Services) {
  const mails = (purpose: LinkPurpose) => async (c: Context) => {
    const { email } = await bodyOf(c, emailRequestSchema);
    await takeMailTry(services, c, email, purpose);
    await inEvenTime(async () => {
      const account = await accountWithEmail(services.database, email);
      // Who confirmed the address on another device still waits on this one: there a sign-in link helps.
      const link = purpose === "confirm" && account?.email_confirmed_at ? "signin_link" : purpose;
      if (account) await mailLink(services, account, link, c.req.header("accept-language"));
    });
    return c.json({});
  };
  return new Hono()
    .post("/auth/resend-confirmation", mails("confirm"))
    .post("/auth/login-link", mails("signin_link"))
    .post("/auth/password/forgot", mails("reset"));
}

/** Everything that mails somebody needs an address, and is counted for the one who gets it and the one who asks. */
export async function takeMailTry(services: Services, c: Context, email: string, purpose: LinkPurpose): Promise<void> {
  if (!isEmailAddress(email)) throw new Refusal(400, "Enter a complete email address.", { code: "invalid_email" });
  await rateLimit(services, "mailsFrom", networkOf(c));
  await rateLimit(services, "mail", `${purpose} ${email}`);
}
