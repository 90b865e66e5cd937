/*
 * Lets an app outside the browser get a session through somebody signed in inside it, in two ways.
 * A ticket is spent when the person allows it, and the browser is sent to the app's own scheme
 * with a fresh code. A request from /oauth/start stays in place and gets the account attached,
 * while the app keeps asking with the value it already holds. Both end at /auth/mobile/exchange,
 * where the app must show the verifier behind its challenge.
 */
import { createHash } from "node:crypto";
import { type Context, Hono } from "hono";
import { z } from "zod";
import { bodyOf, fieldsOf, formOf } from "../http/json-body";
import { rateLimit } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import { networkOf } from "../http/sender";
import type { Services } from "../services";
import { accountWithId } from "../store/accounts";
import { deletePending, findPending, grantPending, insertPending, type PendingSignIn } from "../store/pending-sign-ins";
import { allowedPage, grantPage, sendForm } from "./app-pages";
import { signedInVisitor, signIn, visitorOf } from "./sessions";
import { hashOfToken, newToken } from "./tokens";
import { translationFor } from "./translation";

const MINUTE_MS = 60_000;
/**
 * One lifetime for tickets, requests and codes: 15 × 60,000 = 900,000 ms from the moment the row
 * is stored. A code made from a ticket starts its own fifteen minutes.
 */
const PENDING_MS = 15 * MINUTE_MS;

/**
 * A SHA-256 digest has 32 bytes, which base64url without padding writes in 43 characters.
 */
const challenge = z.string().regex(/^[\w-]{43}$/);
/**
 * These characters need no escaping, so a value that passed can be put into an address as it is.
 */
const token = z.string().regex(/^[\w-]{20,100}$/);

/** An app proves with the text behind `challenge` that it is the one that asked; `state` comes back to it unchanged. */
export const appSignInSchema = z.object({ state: z.string().max(200), challenge });
type AppSignIn = z.infer<typeof appSignInSchema>;

/**
 * Rows from /oauth/start hold a challenge alone, so reading them back must not insist on a state.
 */
const pendingSchema = z.object({ challenge, state: z.string().default("") });
const ticketSchema = z.object({ ticket: token });
const requestSchema = z.object({ req: token });

/** Signing in apps outside the browser through somebody who is signed in inside it. */
export function appSignInCalls(services: Services) {
  const { database, settings, now } = services;

  async function pendingOf(value: string): Promise<PendingSignIn> {
    const pending = await findPending(database, "app", hashOfToken(value), now());
    if (!pending) throw new Refusal(400, "This sign-in has expired. Start it again in the app.");
    return pending;
  }

  /** Never grants by itself: a stranger may have sent the link. */
  async function ask(c: Context, name: "req" | "ticket", value: string, signInAddress: string): Promise<Response> {
    const visitor = await visitorOf(services, c);
    if (!visitor) return c.redirect(signInAddress);
    // The row itself is not needed here: the call refuses an expired request before the page
    // offers to allow it.
    await pendingOf(value);
    return sendForm(c, settings, grantPage(translationFor(c), visitor.email, { name, value }));
  }

  return new Hono()
    .get("/auth/mobile/complete", (c) => {
      const { ticket } = fieldsOf(c.req.query(), ticketSchema);
      return ask(c, "ticket", ticket, ticketAddress(ticket));
    })

    .post("/auth/mobile/complete", async (c) => {
      const visitor = await signedInVisitor(services, c);
      const pending = await pendingOf((await formOf(c, ticketSchema)).ticket);
      await deletePending(database, pending.token_hash);
      // The code is a new secret: whoever made the ticket does not know it.
      return c.redirect(await appCodeAddress(services, appSignInSchema.parse(pending.details), visitor.id));
    })

    .post("/auth/mobile/exchange", async (c) => {
      const { code, verifier } = await bodyOf(c, z.object({ code: token, verifier: z.string().max(200) }));
      const pending = await pendingOf(code);
      // Thrown before the row is deleted, so the app can ask again with the same value until
      // somebody has allowed it.
      if (!pending.account_id)
        throw new Refusal(409, "Allow the sign-in in your browser first.", { code: "signin_pending" });
      const isAsker =
        pendingSchema.parse(pending.details).challenge === createHash("sha256").update(verifier).digest("base64url");
      // Deleted even when the verifier is wrong, so a code allows one guess. The result decides
      // between two exchanges at the same time: without it both could open a session.
      const isFirst = await deletePending(database, pending.token_hash);
      const account = isAsker && isFirst ? await accountWithId(database, pending.account_id) : undefined;
      if (!account) throw new Refusal(400, "This sign-in has expired. Start it again in the app.");
      return c.json(await signIn(services, c, account));
    })

    .post("/oauth/start", async (c) => {
      // No state is asked for, because this app is not reopened through an address but fetches the
      // result itself.
      const details = await bodyOf(c, z.object({ challenge }));
      await rateLimit(services, "appSignInsFrom", networkOf(c));
      return c.json({ req: await waitFor(services, details) });
    })

    .get("/oauth/continue", (c) => {
      const { req } = fieldsOf(c.req.query(), requestSchema);
      return ask(c, "req", req, `/zelmora/?auth=signin&desktop=${req}`);
    })

    .post("/oauth/continue", async (c) => {
      const visitor = await signedInVisitor(services, c);
      const pending = await pendingOf((await formOf(c, requestSchema)).req);
      // The row must stay: the app sends this same value as `code` to the exchange, which answers
      // "signin_pending" until the account is attached.
      await grantPending(database, pending.token_hash, visitor.id);
      return c.html(allowedPage(translationFor(c)));
    });
}

/**
 * Stores only the hash and hands out the secret once. Without an account the row waits for
 * somebody's consent; with one it can be exchanged at once.
 */
async function waitFor({ database, now }: Services, details: object, accountId: string | null = null): Promise<string> {
  const secret = newToken();
  await insertPending(database, {
    token_hash: hashOfToken(secret),
    kind: "app",
    details,
    account_id: accountId,
    expires_at: new Date(now().getTime() + PENDING_MS),
  });
  return secret;
}

/** The address that opens the app again, with a code that it exchanges for its session. */
export async function appCodeAddress(services: Services, app: AppSignIn, accountId: string): Promise<string> {
  const code = await waitFor(services, app, accountId);
  // URLSearchParams escapes the state, which may hold any characters: "a b&c" travels as
  // "a+b%26c".
  return `${services.settings.appScheme}://auth/callback?${new URLSearchParams({ code, state: app.state })}`;
}

/** Where no provider is offered, the person signs in on the web page and lets the app in from there. */
export async function askInBrowser(services: Services, app: AppSignIn): Promise<string> {
  return ticketAddress(await waitFor(services, app));
}

const ticketAddress = (ticket: string) => `/zelmora/?auth=signin&mobile_ticket=${ticket}`;
