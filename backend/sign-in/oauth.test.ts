/*
 * Plays whole sign-ins against a test backend, with separate browsers standing for separate people
 * or devices. `visitProvider` makes the round trip: it opens a start address, reads the state from
 * the consent form, posts an answer and returns the address the backend redirects to. Most tests
 * share one backend, and accounts and logins made in one are still there in the next, so a reused
 * address can change a result. The last test builds its own backend with a public page origin.
 */
import { createHash } from "node:crypto";
import { afterAll, beforeAll, expect, test } from "vitest";
import { type TestBackend, testBackend } from "../testing/backend";
import { type Browser, browserOf, signedUp } from "../testing/browser";

const PASSWORD = "a short sentence I know";
const VERIFIER = "v".repeat(64);
/**
 * The start call carries this hash and the exchange shows the verifier itself, so knowing the
 * challenge is not enough to use a code.
 */
const CHALLENGE = createHash("sha256").update(VERIFIER).digest("base64url");

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

/**
 * Needs `value` to follow directly after `name` in the markup; a missing or empty field gives an
 * empty string, not an error.
 */
const fieldIn = (page: string, name: string) => new RegExp(`name="${name}" value="([^"]+)"`).exec(page)?.[1] ?? "";

/**
 * Reads the redirect without following it. The localhost base lets relative addresses parse, while
 * an absolute one keeps its own host.
 */
async function press(browser: Browser, path: string, fields: Record<string, string>): Promise<URL> {
  const reply = await browser.request(path, { method: "POST", body: new URLSearchParams(fields) });
  return new URL(reply.headers.get("location") ?? "/", "http://localhost");
}

/** Leaves for the provider's page and comes back the way the person answers there. */
async function visitProvider(browser: Browser, query: string, answer: Record<string, string> = {}): Promise<URL> {
  const page = await browser.request(`/zm-auth/auth/${query}`);
  // A redirect at this point means the start was refused and no consent page came; "signin_first"
  // and "provider_off" reach the tests this way.
  if (page.status === 302) return new URL(page.headers.get("location") ?? "", "http://localhost");
  const state = fieldIn(await page.text(), "state");
  const person = { name: "Robin", email: "robin@example.com", confirmed: "on", answer: "agree" };
  // `answer` is spread last, so a test can replace any field, even the state.
  return press(browser, "/zm-auth/auth/oauth/return", { state, ...person, ...answer });
}

const signIn = (provider: string) => `oauth/start?provider=${provider}&next=/zelmora/`;

test("a provider's login makes an account, opens it again, and is told when it cannot", async () => {
  const browser = browserOf(backend);
  const first = await visitProvider(browser, signIn("google"));
  expect(first.pathname + first.search).toBe("/zelmora/?signed_in=1&welcome=1");
  expect(await browser.get("/auth/session")).toMatchObject({ account: { email: "robin@example.com" } });
  // A second browser with the same person finds the login by its subject, so `welcome` is absent
  // this time.
  expect((await visitProvider(browserOf(backend), signIn("google"))).search).toBe("?signed_in=1");

  await signedUp(backend, "ada@example.com", PASSWORD);
  // An empty address with the name "Robin" still has the subject "robin" and fails only at the
  // address check in `oauthSignIn`; with both empty, `outcomeOf` stops it earlier. The foreign
  // state differs from the cookie, so it ends as "expired". Ada's account has a password and a
  // confirmed address, and the capital letter must not hide that.
  for (const [answer, code] of [
    [{ answer: "cancel" }, "cancelled"],
    [{ email: "" }, "no_email"],
    [{ email: "", name: "" }, "no_email"],
    [{ email: "robin" }, "no_email"],
    [{ email: "Ada@example.com" }, "use_password"],
    [{ state: "of another browser" }, "expired"],
  ] as const) {
    const stranger = browserOf(backend);
    const { searchParams } = await visitProvider(stranger, signIn("facebook"), answer);
    expect([searchParams.get("oauth_error"), searchParams.get("auth")]).toEqual([code, "signin"]);
    expect(await stranger.get("/auth/session")).toMatchObject({ account: null });
  }
});

test("a login is connected to an account and taken off again, but never the last way in", async () => {
  const link = "oauth/start?provider=facebook&next=/zelmora/&link=1";
  // Nobody is signed in here, so the start route refuses before any consent page.
  expect((await visitProvider(browserOf(backend), link)).searchParams.get("oauth_error")).toBe("signin_first");

  const browser = await signedUp(backend, "eve@example.com", PASSWORD);
  expect((await visitProvider(browser, link)).search).toBe("?connected=facebook&route=account");
  const { identities, hasPassword } = await browser.get("/auth/identities");
  expect([identities.length, hasPassword]).toEqual([1, true]);
  const other = await signedUp(backend, "kim@example.com", PASSWORD);
  expect((await visitProvider(other, link)).searchParams.get("oauth_error")).toBe("linked_elsewhere");
  // Eve has a password besides this login, two methods in all, so one may go.
  expect((await browser.delete(`/auth/identities/${identities[0].id}`)).status).toBe(200);

  const onlyGoogle = browserOf(backend);
  await visitProvider(onlyGoogle, signIn("google"), { email: "only@example.com" });
  const [only] = (await onlyGoogle.get("/auth/identities")).identities;
  // An account made through a provider has no password, so this login is its only method and the
  // count of 1 is refused.
  expect((await onlyGoogle.delete(`/auth/identities/${only.id}`)).status).toBe(400);
});

test("the way back leads to our own pages only", async () => {
  // The third address starts with our path, but resolving the dots leaves "//evil.example", which
  // a browser would read as another host.
  for (const next of [
    "https://evil.example/zelmora/",
    "//evil.example/zelmora/",
    "/zelmora/..//evil.example",
    "javascript:0",
  ]) {
    const query = `oauth/start?provider=google&next=${encodeURIComponent(next)}`;
    const { host, pathname } = await visitProvider(browserOf(backend), query);
    expect([host, pathname]).toEqual(["localhost", "/zelmora/"]);
  }
});

test("the phone's code is exchanged once, by the phone that asked", async () => {
  const start = `mobile/start?provider=google&state=s1&challenge=${CHALLENGE}&anon=`;
  const phone = browserOf(backend);
  // The provider visit runs in a different browser from the exchange: what ties them together is
  // the verifier, not a cookie.
  const link = await visitProvider(browserOf(backend), start);
  expect([link.protocol, link.searchParams.get("state")]).toEqual(["app.zelmora.client:", "s1"]);
  const code = link.searchParams.get("code");
  const { session } = await phone.post("/auth/mobile/exchange", { code, verifier: VERIFIER });
  expect(session).toMatchObject({ account: { email: "robin@example.com" }, sessionToken: expect.any(String) });
  expect((await phone.post("/auth/mobile/exchange", { code, verifier: VERIFIER })).status).toBe(400);

  const stolen = (await visitProvider(browserOf(backend), start)).searchParams.get("code");
  expect((await phone.post("/auth/mobile/exchange", { code: stolen, verifier: "guessed" })).status).toBe(400);
  // The wrong verifier above has used up the code, so even the right one fails now.
  expect((await phone.post("/auth/mobile/exchange", { code: stolen, verifier: VERIFIER })).status).toBe(400);
});

test("a desktop app gets in when the person allows it, not before", async () => {
  const desktop = browserOf(backend);
  const { req } = await desktop.post("/oauth/start", { challenge: CHALLENGE });
  // The request id doubles as the code, so the same call can be repeated before and after the
  // person allows it.
  const exchange = () => desktop.post("/auth/mobile/exchange", { code: req, verifier: VERIFIER });
  const signedOut = await browserOf(backend).request(`/zm-auth/oauth/continue?req=${req}`);
  expect(signedOut.headers.get("location")).toBe(`/zelmora/?auth=signin&desktop=${req}`);

  const browser = await signedUp(backend, "lee@example.com", PASSWORD);
  const page = await browser.request(`/zm-auth/oauth/continue?req=${req}`);
  expect(page.headers.get("content-security-policy")).toContain("frame-ancestors 'none'");
  expect(await page.text()).toContain("lee@example.com");
  // 409 means not allowed yet, and asking early must not use up the request: the same id succeeds
  // at the end.
  expect((await exchange()).status).toBe(409);

  // The signed-in browser, but with a foreign origin. `ownPagesOnly` refuses its POST, and the
  // next exchange shows that nothing was allowed.
  const lured = browser.from("https://evil.example");
  const allow = { method: "POST", body: new URLSearchParams({ req }) };
  expect((await lured.request("/zm-auth/oauth/continue", allow)).status).toBe(403);
  expect((await exchange()).status).toBe(409);
  await browser.request("/zm-auth/oauth/continue", allow);
  expect((await exchange()).session.account.email).toBe("lee@example.com");
});

test("behind a public address nobody stands in for a provider", async () => {
  // With a public page origin a visit no longer counts as local, and no provider client is set, so
  // no provider is left to offer.
  const open = await testBackend({ PAGE_ORIGIN: "https://zelmora.example" });
  const browser = browserOf(open);
  expect((await browser.get("/auth/providers")).providers).toEqual({});
  expect((await visitProvider(browser, signIn("google"))).searchParams.get("oauth_error")).toBe("provider_off");
  expect((await browser.request("/outbox")).status).toBe(404);

  const ask = await visitProvider(browser, `mobile/start?provider=google&state=s1&challenge=${CHALLENGE}&anon=`);
  // The app start does not end in a fault here; it leads to a page address with a ticket. 43
  // characters of base64url hold 32 bytes.
  const ticket = ask.searchParams.get("mobile_ticket") ?? "";
  expect(ticket).toMatch(/^[\w-]{43}$/);
  // `afterAll` closes the shared backend only, so this one is closed here.
  await open.services.database.close();
});
