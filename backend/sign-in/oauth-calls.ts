/*
 * Sends a browser off to a sign-in provider, takes it back, and lists or removes the logins of an
 * account. Both start routes can end in `leave`, which stores the journey under the hash of a
 * fresh token and gives the token itself to the browser as a cookie. Both return routes compare
 * that cookie with the state sent back and call `comeBack`, which uses up the stored journey
 * before it asks its callback who came. `outcomeOf` turns that arrival into an account, a fault or
 * an unproved login, and `goOn` answers with a session, an app code or a fault address.
 */
import { type Context, Hono } from "hono";
import { deleteCookie, getCookie, setCookie } from "hono/cookie";
import { z } from "zod";
import type { Providers } from "../../core/contract/session";
import { fieldsOf, formOf } from "../http/json-body";
import { isLocalVisit } from "../http/local-visit";
import { rateLimit } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import { networkOf } from "../http/sender";
import type { Services } from "../services";
import { inTurn } from "../store/engine/in-turn";
import { deleteIdentity, identitiesOf } from "../store/identities";
import { deletePending, findPending, insertPending } from "../store/pending-sign-ins";
import { mailSentPage, notSignedInPage, sendForm } from "./app-pages";
import { appCodeAddress, appSignInSchema, askInBrowser } from "./app-sign-in";
import { consentPage, PROVIDER_NAMES } from "./consent-page";
import { type Journey, journeySchema, ownPath, providerSchema, returnAddress, START_PATH } from "./journey";
import { connectOauth, type OauthEnd, type OauthOutcome, type OauthPerson, oauthSignIn } from "./oauth";
import { WAYS } from "./providers/people";
import { signedInVisitor, signIn, visitorOf } from "./sessions";
import { hashOfToken, newToken } from "./tokens";
import { translationFor } from "./translation";
import { awaitProof, waitingLogin } from "./waiting-login";

const STATE_COOKIE = "zm_oauth_state";
/**
 * Limits the stored row and the cookie alike: 600,000 ms for the row, and 600 for the cookie,
 * whose `maxAge` counts in seconds.
 */
const AWAY_MS = 10 * 60_000;

/** What the provider's page sends back: the person it told us about, or that they did not agree. */
const consentSchema = z.object({
  state: z.string().max(100).default(""),
  name: z.string().trim().max(100).default(""),
  email: z.string().trim().max(254).default(""),
  confirmed: z.string().max(10).default(""),
  answer: z.enum(["agree", "cancel"]).catch("cancel"),
});

/**
 * Missing parameters become empty strings, so a return without a code parses and ends as "failed"
 * in the handler.
 */
const backSchema = z.object({
  state: z.string().max(100).default(""),
  code: z.string().max(4_000).default(""),
  error: z.string().max(100).default(""),
});

/** Signing in with Google and Facebook, and the sign-in methods of an account. */
export function oauthCalls(services: Services) {
  const { database, settings } = services;
  return new Hono()
    .get("/auth/providers", (c) => c.json({ providers: offered(services, c) }))

    .get("/auth/oauth/start", async (c) => {
      const isLink = c.req.query("link") === "1";
      // The session is looked up only for a link; a plain sign-in leaves with a null account id.
      const visitor = isLink ? await visitorOf(services, c) : undefined;
      const journey = {
        provider: providerSchema.catch("google").parse(c.req.query("provider")),
        next: ownPath(c.req.query("next") ?? "", settings.pageOrigin),
        isLink,
      };
      // Both faults are settled before `leave`, so a refused start stores no row and sets no
      // cookie.
      if (!offered(services, c)[journey.provider]) return c.redirect(returnAddress(journey, { fault: "provider_off" }));
      if (isLink && !visitor) return c.redirect(returnAddress(journey, { fault: "signin_first" }));
      // The account is fixed at departure. A link goes to whoever asked for it, even if the
      // browser's session has changed by the time it returns.
      return leave(services, c, journey, visitor?.id ?? null);
    })

    .get("/auth/mobile/start", async (c) => {
      const app = fieldsOf(c.req.query(), appSignInSchema);
      await rateLimit(services, "appSignInsFrom", networkOf(c));
      const provider = providerSchema.catch("google").parse(c.req.query("provider"));
      // An app whose provider is not offered gets no fault: its request is handed to
      // `askInBrowser`, and the browser goes to the address that returns.
      if (!offered(services, c)[provider]) return c.redirect(await askInBrowser(services, app));
      return leave(services, c, { provider, isLink: false, next: START_PATH, app }, null);
    })

    .post("/auth/oauth/return", async (c) => {
      const { state, answer, confirmed, email, name } = await formOf(c, consentSchema);
      // Without a cookie this compares `undefined` with a string, so it is false.
      const isSameBrowser = getCookie(c, STATE_COOKIE) === state;
      // The path has to equal the one given in `leave`, or the browser keeps the cookie. It goes
      // before the outcome is known, so each attempt needs a new start.
      deleteCookie(c, STATE_COOKIE, { path: "/zm-auth" });
      const person = { subject: (email || name).toLowerCase(), email, emailConfirmed: confirmed === "on", name };
      return comeBack(services, c, isSameBrowser ? state : "", async ({ provider }) => {
        // Where a real provider is asked, nobody may say for themselves who they are.
        if (settings.signInClients[provider]) return "failed";
        return answer === "agree" ? person : "cancelled";
      });
    })

    .get("/auth/oauth/return", async (c) => {
      // The real providers lead back to here.
      const { state, code, error } = fieldsOf(c.req.query(), backSchema);
      const isSameBrowser = getCookie(c, STATE_COOKIE) === state;
      deleteCookie(c, STATE_COOKIE, { path: "/zm-auth" });
      // On a mismatch the state that was sent is not passed on, so its row is neither looked up
      // nor used up by the wrong browser.
      return comeBack(services, c, isSameBrowser ? state : "", async ({ provider }) => {
        const client = settings.signInClients[provider];
        // Tested before the code, because somebody who declined comes back without one and would
        // otherwise be told "failed".
        if (error === "access_denied") return "cancelled";
        if (!client || !code) return "failed";
        return WAYS[provider].person(services, client, { state, code }).catch((failure: Error) => {
          // not translated: read in a terminal
          console.warn(`A sign-in failed (${provider}): ${failure.message}`);
          return "failed";
        });
      });
    })

    .get("/auth/oauth/mail-sent", async (c) => {
      const waiting = await waitingLogin(services, c);
      if (!waiting) return c.redirect(`${START_PATH}?auth=signin`);
      const { email, provider } = waiting.login;
      return c.html(mailSentPage(translationFor(c), email, PROVIDER_NAMES[provider]));
    })

    .get("/auth/identities", async (c) => {
      const visitor = await signedInVisitor(services, c);
      return c.json({
        identities: await identitiesOf(database, visitor.id),
        providers: offered(services, c),
        hasPassword: visitor.password_hash !== null,
      });
    })

    .delete("/auth/identities/:id", async (c) => {
      const visitor = await signedInVisitor(services, c);
      // Counting and deleting share one turn per account. Otherwise two removals at once could
      // each count two methods and together take both.
      await inTurn(database, visitor.id, async () => {
        // One login and no password make 1, which is refused; one login and a password make 2, so
        // the login may go.
        const methods = (await identitiesOf(database, visitor.id)).length + (visitor.password_hash ? 1 : 0);
        if (methods <= 1)
          throw new Refusal(
            400,
            "Your only way to sign in can't be removed. Set a password or connect another login first.",
          );
        await deleteIdentity(database, visitor.id, c.req.param("id"));
      });
      return c.json({});
    });
}

/** The page that stands in for a provider lets anybody be anybody, so it is for this machine alone. */
function offered({ settings }: Services, c: Context): Providers {
  const { google, facebook } = settings.signInClients;
  const standIns: Providers = isLocalVisit(c, settings) ? { google: true, facebook: true } : {};
  // Later spreads win: on a local visit with only a Google client set, the result is Google "real"
  // and Facebook `true`. An unset client spreads nothing.
  return { ...standIns, ...(google && { google: "real" }), ...(facebook && { facebook: "real" }) };
}

async function leave(services: Services, c: Context, journey: Journey, accountId: string | null): Promise<Response> {
  const { database, settings, now } = services;
  const state = newToken();
  // The row holds the hash alone, so the state cannot be read back from the database.
  await insertPending(database, {
    token_hash: hashOfToken(state),
    kind: "provider",
    details: journey,
    account_id: accountId,
    expires_at: new Date(now().getTime() + AWAY_MS),
  });
  // Only the browser that left may come back.
  setCookie(c, STATE_COOKIE, state, { path: "/zm-auth", httpOnly: true, sameSite: "Lax", maxAge: AWAY_MS / 1_000 });
  const client = settings.signInClients[journey.provider];
  if (client) return c.redirect(WAYS[journey.provider].address(services, client, state));
  return sendForm(c, settings, consentPage(journey.provider, state));
}

/** Who came back from a provider, or why nobody did. */
type Arrival = OauthPerson | "cancelled" | "failed";

async function comeBack(
  services: Services,
  c: Context,
  state: string,
  whoCame: (journey: Journey) => Promise<Arrival>,
): Promise<Response> {
  const { database, now } = services;
  const pending = await findPending(database, "provider", hashOfToken(state), now());
  // Finding the row is not enough: the delete must succeed as well, so that of two returns with
  // the same state only one goes on.
  if (!pending || !(await deletePending(database, pending.token_hash)))
    return c.redirect(`${START_PATH}?auth=signin&oauth_error=expired`);

  const journey = journeySchema.parse(pending.details);
  // `whoCame` is awaited first, which keeps the request to the provider outside the database
  // transaction that `oauthSignIn` opens.
  const outcome = await outcomeOf(services, c, journey, pending.account_id, await whoCame(journey));
  if (!("unproved" in outcome)) return goOn(services, c, journey, outcome);
  const { unproved, person } = outcome;
  try {
    await awaitProof(services, c, unproved, journey.provider, person);
  } catch (failure) {
    // Too many mails to one address.
    if (failure instanceof Refusal) return goOn(services, c, journey, { fault: "failed" });
    throw failure;
  }
  // An address of its own: in this one stands what the provider sent along.
  return c.redirect("/zm-auth/auth/oauth/mail-sent");
}

async function goOn(services: Services, c: Context, journey: Journey, end: OauthEnd): Promise<Response> {
  // The app branch returns before `signIn`: the browser that ran the errand gets no session, and
  // the app gets a code to exchange.
  if (journey.app)
    return "fault" in end
      ? c.html(notSignedInPage(translationFor(c)))
      : c.redirect(await appCodeAddress(services, journey.app, end.account.id));
  // A link starts no new session, since its visitor was already signed in when leaving.
  if (!("fault" in end) && !journey.isLink) await signIn(services, c, end.account);
  return c.redirect(returnAddress(journey, end));
}

async function outcomeOf(
  services: Services,
  c: Context,
  { provider, isLink }: Journey,
  accountId: string | null,
  person: Arrival,
): Promise<OauthOutcome> {
  // The two string arrivals are fault codes themselves, so they pass through unchanged.
  if (typeof person === "string") return { fault: person };
  // Everybody without name and address would be the same person.
  if (!person.subject) return { fault: "no_email" };
  if (!isLink) return oauthSignIn(services, provider, person, c.req.header("accept-language"));
  // `connectOauth` has no unproved outcome, so linking never waits for a mail.
  return accountId ? connectOauth(services, accountId, provider, person) : { fault: "signin_first" };
}
