import { type Context, Hono } from "hono";
import { deleteCookie, getCookie, setCookie } from "hono/cookie";
import { z } from "zod";
import type { Provider, Providers } from "../../core/contract/session";
import { fieldsOf } from "../json-body";
import { isLocalVisit } from "../local-visit";
import { Refusal } from "../refusal";
import type { Services } from "../services";
import { deleteIdentity, identitiesOf } from "../store/identities";
import { deletePending, findPending, insertPending } from "../store/pending-sign-ins";
import { appCodeAddress, appSignInSchema, askInBrowser } from "./app-sign-in";
import {
  connectOutside,
  type OutsideFault,
  type OutsideOutcome,
  type OutsidePerson,
  outsideSignIn,
} from "./outside-sign-in";
import { consentPage, formPage, messagePage } from "./provider-pages";
import { signedInVisitor, signIn, visitorOf } from "./sessions";
import { hashOfToken, newToken } from "./tokens";

const STATE_COOKIE = "zm_outside";
const MINUTE_MS = 60_000;
const AWAY_MS = 10 * MINUTE_MS;
const START_PATH = "/zelmora/";

/**
 * Doubles as the parser for the query, where `catch("google")` covers a missing or unknown name.
 * `outcomeOf` and `returnAddress` have a local `provider` that hides it.
 */
const provider = z.enum(["google", "facebook"]);

/** Where a browser left for, and where it comes back to. */
const journeySchema = z.object({
  provider,
  next: z.string(),
  /** Connects the login to an account instead of signing in. */
  isLink: z.boolean(),
  /** The app that sent the browser; it gets the sign-in instead. */
  app: appSignInSchema.optional(),
});
type Journey = z.infer<typeof journeySchema>;

/**
 * An answer that is missing or unknown counts as "cancel", so nobody is signed in by a malformed
 * form. An unticked box is not sent at all, hence the optional `confirmed`.
 */
const returnSchema = z.object({
  state: z.string().default(""),
  name: z.string().trim().max(100).default(""),
  email: z.string().trim().max(254).default(""),
  confirmed: z.string().optional(),
  answer: z.enum(["agree", "cancel"]).catch("cancel"),
});

/** Signing in with Google and Facebook, and the sign-in methods of an account. */
export function outsideCalls(services: Services) {
  const { database, settings, now } = services;

  // The page that stands in for the providers lets anybody be anybody.
  const providersFor = (c: Context): Providers => (isLocalVisit(c, settings) ? { google: true, facebook: true } : {});

  async function leave(c: Context, journey: Journey, accountId: string | null): Promise<Response> {
    const state = newToken();
    // The row is keyed by the hash, while the plain token goes into the cookie and the form; the
    // return needs both of those to agree.
    await insertPending(database, {
      token_hash: hashOfToken(state),
      kind: "provider",
      details: journey,
      account_id: accountId,
      expires_at: new Date(now().getTime() + AWAY_MS),
    });
    // Only the browser that left may come back.
    setCookie(c, STATE_COOKIE, state, { path: "/zm-auth", httpOnly: true, sameSite: "Lax", maxAge: AWAY_MS / 1_000 });
    return formPage(c, settings, consentPage(journey.provider, state));
  }

  // `state` comes separately from the form fields because the caller blanks it when the cookie
  // does not match.
  async function arrive(c: Context, { answer, email, name, confirmed }: z.infer<typeof returnSchema>, state: string) {
    const pending = await findPending(database, "provider", hashOfToken(state), now());
    // The delete has to succeed too, so a state opens one arrival and a repeated form post ends as
    // "expired". The journey is unknown in that case, so the start page is used and no provider is
    // named.
    if (!pending || !(await deletePending(database, pending.token_hash)))
      return c.redirect(returnAddress({ next: START_PATH, isLink: false }, { fault: "expired" }));
    const journey = journeySchema.parse(pending.details);
    const person: OutsidePerson = { subject: (email || name).toLowerCase(), email, emailConfirmed: !!confirmed, name };
    const outcome = await outcomeOf(journey, pending.account_id, answer === "agree" ? person : null);
    // Faults are answered first, so the lines below can rely on an account. An app's browser gets
    // a plain page, as it has no page of its own to return to.
    if ("fault" in outcome)
      return journey.app
        ? c.html(
            messagePage("You are not signed in", "Go back to the Zelmora app and try again, or use your email there."),
          )
        : c.redirect(returnAddress(journey, outcome));
    // Comes before `signIn`, so an app's journey leaves no session in the browser that carried it.
    if (journey.app) return c.redirect(await appCodeAddress(services, journey.app, outcome.account.id));
    if (!journey.isLink) await signIn(services, c, outcome.account);
    return c.redirect(returnAddress(journey, outcome));
  }

  async function outcomeOf(
    { provider, isLink }: Journey,
    accountId: string | null,
    person: OutsidePerson | null,
  ): Promise<OutsideOutcome> {
    if (!person) return { fault: "cancelled" };
    if (!isLink) return outsideSignIn(services, provider, person);
    // The id comes from the stored row, not from the session at the time of return.
    return accountId ? connectOutside(services, accountId, provider, person) : { fault: "signin_first" };
  }

  return new Hono()
    .get("/auth/providers", (c) => c.json({ providers: providersFor(c) }))

    .get("/auth/oauth/start", async (c) => {
      const isLink = c.req.query("link") === "1";
      const journey = { provider: provider.catch("google").parse(c.req.query("provider")), isLink, next: nextPath(c) };
      const visitor = isLink ? await visitorOf(services, c) : undefined;
      // A provider that is off is reported before a missing session, since signing in would not
      // help there.
      const fault: OutsideFault | undefined = !providersFor(c)[journey.provider]
        ? "provider_off"
        : isLink && !visitor
          ? "signin_first"
          : undefined;
      return fault ? c.redirect(returnAddress(journey, { fault })) : leave(c, journey, visitor?.id ?? null);
    })

    .get("/auth/mobile/start", async (c) => {
      const app = fieldsOf(c.req.query(), appSignInSchema);
      const asked = provider.catch("google").parse(c.req.query("provider"));
      // Without an offered provider the app's request is kept going through `askInBrowser` instead
      // of ending in a fault.
      if (!providersFor(c)[asked]) return c.redirect(await askInBrowser(services, app));
      return leave(c, { provider: asked, isLink: false, next: START_PATH, app }, null);
    })

    .post("/auth/oauth/return", async (c) => {
      const fields = fieldsOf(await c.req.parseBody(), returnSchema);
      const isSameBrowser = getCookie(c, STATE_COOKIE) === fields.state;
      // Cleared with the same path it was set with, and before the outcome is known, so a failed
      // attempt cannot be posted again.
      deleteCookie(c, STATE_COOKIE, { path: "/zm-auth" });
      return arrive(c, fields, isSameBrowser ? fields.state : "");
    })

    .get("/auth/identities", async (c) => {
      const visitor = await signedInVisitor(services, c);
      return c.json({
        identities: await identitiesOf(database, visitor.id),
        providers: providersFor(c),
        hasPassword: visitor.password_hash !== null,
      });
    })

    .delete("/auth/identities/:id", async (c) => {
      const visitor = await signedInVisitor(services, c);
      // The count and the delete belong in one transaction, so that the delete rests on the number
      // of methods just counted.
      await database.transaction(async () => {
        // Two logins without a password make 2 and one may go; a single login without a password
        // makes 1 and stays.
        const methods = (await identitiesOf(database, visitor.id)).length + (visitor.password_hash ? 1 : 0);
        if (methods <= 1) throw new Refusal(400, "Your only way to sign in can't be removed.");
        await deleteIdentity(database, visitor.id, c.req.param("id"));
      });
      return c.json({});
    });

  // Declared after the `return` but hoisted, so the routes above can call it.
  function nextPath(c: Context): string {
    const next = c.req.query("next") ?? "";
    const address = URL.canParse(next, settings.pageOrigin) ? new URL(next, settings.pageOrigin) : undefined;
    // Checked on the resolved address, where dot segments are already gone: "/zelmora/../x" has
    // become "/x" and falls back to the start page.
    const isOwn = address?.origin === settings.pageOrigin && address.pathname.startsWith(START_PATH);
    // Only path and query are given back, so the result has no host and any fragment is dropped.
    return isOwn ? address.pathname + address.search : START_PATH;
  }
}

/** The page that somebody comes back to, told how it went. */
function returnAddress(
  { next, isLink, provider }: Pick<Journey, "next" | "isLink"> & { provider?: Provider },
  outcome: OutsideOutcome,
): string {
  // Parameters already in the address survive: "/zelmora/?tab=2" after a first sign-in becomes
  // "/zelmora/?tab=2&signed_in=1&welcome=1".
  const [path, query] = next.split("?");
  const address = new URLSearchParams(query);
  if ("fault" in outcome) {
    address.set("oauth_error", outcome.fault);
    if (provider) address.set("provider", provider);
    // Without it no sign-in form opens that could show the message.
    if (!isLink) address.set("auth", "signin");
  } else if (isLink) address.set("connected", provider ?? "");
  else {
    address.set("signed_in", "1");
    if (outcome.isNew) address.set("welcome", "1");
  }
  // Applies to success and fault alike, so a link ends at the account view either way.
  if (isLink) address.set("route", "account");
  return `${path}?${address}`;
}
