// Google and Facebook as their makers describe them, played by a small server.
import { createHash } from "node:crypto";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { type TestBackend, testBackend } from "../testing/backend";
import { type Browser, browserOf, latestLink, signedUp } from "../testing/browser";
import { type PlayedProviders, playedProviders } from "../testing/providers";

const PASSWORD = "a short sentence I know";
/**
 * The app keeps this text to itself until the exchange. Only CHALLENGE, its SHA-256 in base64url,
 * travels ahead in the start address.
 */
const VERIFIER = "v".repeat(64);
const CHALLENGE = createHash("sha256").update(VERIFIER).digest("base64url");

let backend: TestBackend;
let providers: PlayedProviders;
/**
 * Keeps warnings out of the terminal and records them, so that a test below can search them for a
 * code that must not be quoted.
 */
const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
beforeAll(async () => {
  // The played providers come first, because the backend is started with their settings.
  providers = await playedProviders();
  backend = await testBackend(providers.settings);
});
afterAll(async () => {
  await backend.services.database.close();
  await providers.close();
});

const GMAIL = { sub: "g1", name: "Robin", email: "robin@gmail.com", email_verified: true };
const start = (provider: string) => `oauth/start?provider=${provider}&next=/zelmora/`;

/**
 * Starts a sign-in and reads the provider's address from the redirect without going there. Without
 * a redirect it gives an empty text.
 */
const pageOf = async (browser: Browser, query: string) =>
  (await browser.request(`/zm-auth/auth/${query}`)).headers.get("location") ?? "";

/** Agrees at the provider and follows the way back. */
async function visit(browser: Browser, query: string, person: Parameters<PlayedProviders["agree"]>[1]) {
  // The same browser has to make both requests: a state that comes back in another one counts as
  // expired, as the forged way back below shows.
  const reply = await browser.request(providers.agree(await pageOf(browser, query), person));
  return { to: reply.headers.get("location") ?? "", page: await reply.text() };
}
const accountIn = async (browser: Browser) => (await browser.get("/auth/session")).account?.email;

test("an address that Google vouches for makes an account and opens it again", async () => {
  const browser = browserOf(backend);
  expect((await visit(browser, start("google"), GMAIL)).to).toBe("/zelmora/?signed_in=1&welcome=1");
  expect(await accountIn(browser)).toBe(GMAIL.email);
  // The person counts, not the address.
  const moved = { ...GMAIL, email: "robin.new@gmail.com" };
  // The same sub with another address finds the account again: there is no welcome=1 this time,
  // and the account keeps its first address.
  expect((await visit(browser, start("google"), moved)).to).toBe("/zelmora/?signed_in=1");
  expect(await accountIn(browser)).toBe(GMAIL.email);
});

test("without an address there is no account, and nobody comes in by a forged way back", async () => {
  const browser = browserOf(backend);
  // Facebook may leave the address out. The person's form turns that into an empty text instead of
  // failing, so the sign-in ends with a reason of its own.
  expect((await visit(browser, start("facebook"), { sub: "f0", name: "Kim" })).to).toContain("oauth_error=no_email");

  const refused = await browser.request(providers.refuse(await pageOf(browser, start("google"))));
  expect(refused.headers.get("location")).toContain("oauth_error=cancelled");

  // Code and state fit each other here, but the visit was begun in another browser. Otherwise a
  // lured person would end up in somebody else's account.
  const attackers = providers.agree(await pageOf(browserOf(backend), start("google")), GMAIL);
  const lured = await browser.request(attackers);
  expect(lured.headers.get("location")).toContain("oauth_error=expired");

  const path = providers.agree(await pageOf(browser, start("google")), GMAIL);
  // The state stays genuine, so this gets past the check that stopped the lured browser and fails
  // only when the code is redeemed.
  const guessed = await browser.request(path.replace(/code=[^&]+/, "code=guessed"));
  expect(guessed.headers.get("location")).toContain("oauth_error=failed");
  expect(warn.mock.calls.join()).not.toContain("guessed");

  // The page that stands in for a provider lets anybody be anybody.
  const state = new URL(await pageOf(browser, start("google"))).searchParams.get("state") ?? "";
  // The state is fresh and belongs to this browser, so it cannot be the reason for the refusal:
  // the form's answer itself must not count here.
  const body = new URLSearchParams({ state, email: GMAIL.email, confirmed: "on", answer: "agree" });
  const played = await browser.request("/zm-auth/auth/oauth/return", { method: "POST", body });
  expect(played.headers.get("location")).toContain("oauth_error=failed");
  expect(await accountIn(browser)).toBeUndefined();
});

// Google's row has email_verified set and is still not vouched for, since example.com is no
// gmail.com address and no hd is given. The last column is the kind of mail that has to arrive.
test.each([
  ["a new account", "facebook", { sub: "f1", name: "Lee", email: "lee@example.com" }, "confirm"],
  ["an existing one", "facebook", { sub: "f2", name: "Ada", email: "ada@example.com" }, "signin_link"],
  ["an existing one", "google", { ...GMAIL, sub: "g2", email: "eve@example.com" }, "signin_link"],
])(
  "an address that nobody vouches for opens %s at %s once our own mail was opened",
  async (_, provider, person, link) => {
    const { email } = person;
    if (link === "signin_link") await signedUp(backend, email, PASSWORD);
    const open = async (browser: Browser) => {
      // Takes the newest mail of the kind that link names at the time of the call, so it has to
      // run after the visit that sends the mail.
      const token = await latestLink(backend, email, link);
      return browser.post(link === "confirm" ? "/auth/confirm" : "/auth/login-link/consume", { token });
    };
    const stranger = browserOf(backend);
    const { to } = await visit(stranger, start(provider), person);
    expect(await (await stranger.request(to)).text()).toContain(email);
    expect(await accountIn(stranger)).toBeUndefined();
    // The owner opens the stranger's link in their own browser: it lets them in, and the stranger's login stays outside.
    const owner = browserOf(backend);
    await open(owner);
    expect(await accountIn(owner)).toBe(email);
    // Opening the mail proves the address only. The provider login was begun in the stranger's
    // browser and is not attached.
    expect((await owner.get("/auth/identities")).identities).toEqual([]);

    await visit(owner, start(provider), person);
    // By now the account exists in each row, so the second visit is answered with a sign-in link,
    // also where the first mail was a confirmation.
    link = "signin_link";
    await open(owner);
    expect((await owner.get("/auth/identities")).identities).toMatchObject([{ provider, email }]);
    // Once attached, the login opens the account from a new browser without another mail.
    expect((await visit(browserOf(backend), start(provider), person)).to).toBe("/zelmora/?signed_in=1");
  },
);

test("the phone app gets a code of its own, never the provider's", async () => {
  const query = `mobile/start?provider=google&state=s1&challenge=${CHALLENGE}&anon=`;
  const link = new URL((await visit(browserOf(backend), query, GMAIL)).to);
  expect([link.protocol, link.searchParams.get("state")]).toEqual(["app.zelmora.client:", "s1"]);
  const code = link.searchParams.get("code");
  // A browser without any cookie of the visit makes the exchange: the code and the verifier are
  // enough.
  const { session } = await browserOf(backend).post("/auth/mobile/exchange", { code, verifier: VERIFIER });
  expect(session.account.email).toBe(GMAIL.email);
});
