/*
 * Plays the whole life of an account through the backend's own calls: signing up, confirming,
 * signing in by password or mailed link, changing the password, signing out. Each browser holds
 * its own cookies, so several of them stand for several devices or people. Links are read from the
 * mails that the backend sent. All tests share one database and one clock, which is why each gets
 * a new address.
 */
import { createHash } from "node:crypto";
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { type TestBackend, testBackend } from "../testing/backend";
import { type Browser, browserOf, latestLink, signedUp } from "../testing/browser";

const PASSWORD = "a short sentence I know";
const MINUTE_MS = 60_000;

let backend: TestBackend;
let browser: Browser;
let email: string;
/**
 * Counts on through the file and is never set back, so no test meets an account that an earlier
 * one left behind.
 */
let people = 0;
beforeAll(async () => {
  backend = await testBackend();
});
beforeEach(() => {
  browser = browserOf(backend);
  email = `person${++people}@example.com`;
});
afterAll(() => backend.services.database.close());

/**
 * Moves the backend's clock forward for good: tests that follow start from the later time.
 */
const later = (minutes: number) => {
  backend.clock.now = new Date(backend.clock.now.getTime() + minutes * MINUTE_MS);
};

test("an account is ready when its address was confirmed, and its cookie alone carries the session", async () => {
  expect(await browser.get("/auth/session")).toEqual({ status: 200, account: null, caps: [] });
  // Eleven characters, one fewer than the least that is allowed.
  expect(await browser.post("/auth/signup", { email, password: "eleven char" })).toMatchObject({
    status: 400,
    error: "Use at least 12 characters for the password.",
  });
  expect(await browser.post("/auth/signup", { email, password: PASSWORD, displayName: "Ada" })).toEqual({
    status: 200,
  });
  // The password is right. What is missing is the proof of the address, and the answer says so.
  expect(await browser.post("/auth/login", { email, password: PASSWORD })).toMatchObject({
    status: 401,
    error: expect.stringContaining("open our confirmation mail"),
  });

  const token = await latestLink(backend, email, "confirm");
  const { session } = await browser.post("/auth/confirm", { token });
  expect(session).toMatchObject({ account: { email, displayName: "Ada", emailConfirmed: true }, expiresIn: 900 });
  // No token is handed over here, so the cookie set by the confirmation has to be enough.
  expect(await browser.get("/auth/session")).toMatchObject({ account: { email }, caps: session.caps });
  // The link was used up by the first confirmation.
  expect((await browser.post("/auth/confirm", { token })).status).toBe(400);
});

test("who confirmed the address elsewhere and asks for the mail again gets a link that signs in here", async () => {
  await signedUp(backend, email, PASSWORD);
  // There is nothing left to confirm, so the mail that arrives is a sign-in link instead of a
  // second confirmation.
  await browser.post("/auth/resend-confirmation", { email });
  await browser.post("/auth/login-link/consume", { token: await latestLink(backend, email, "signin_link") });
  expect(await browser.get("/auth/session")).toMatchObject({ account: { email } });
});

test("a mailed sign-in link works for fifteen minutes, once", async () => {
  browser = await signedUp(backend, email, PASSWORD);
  const phone = browserOf(backend);
  await phone.post("/auth/login-link", { email });
  const late = await latestLink(backend, email, "signin_link");
  // Moved by the full fifteen minutes, the link is already refused: its last moment does not
  // count.
  later(15);
  expect((await phone.post("/auth/login-link/consume", { token: late })).status).toBe(400);

  await phone.post("/auth/login-link", { email });
  const token = await latestLink(backend, email, "signin_link");
  // Both requests are under way at once, and either may win. Sorting the answers leaves only the
  // rule that one gets in and the other does not.
  const [first, second] = await Promise.all([1, 2].map(() => phone.post("/auth/login-link/consume", { token })));
  expect([first?.status, second?.status].sort()).toEqual([200, 400]);
  expect(await phone.get("/auth/session")).toMatchObject({ account: { email } });
});

test("a new password signs every other browser out", async () => {
  browser = await signedUp(backend, email, PASSWORD);
  const [phone, library] = [browserOf(backend), browserOf(backend)];
  for (const other of [phone, library]) await other.post("/auth/login", { email, password: PASSWORD });
  // Kept from before the change, to show below that an access token ends with its session and not
  // only after its 900 seconds.
  const { accessToken } = await library.get("/auth/session");

  expect(
    await phone.post("/auth/password/change", { currentPassword: "wrong", newPassword: `${PASSWORD}!` }),
  ).toMatchObject({ status: 400 });
  await phone.post("/auth/password/change", { currentPassword: PASSWORD, newPassword: `${PASSWORD}!` });
  // The browser that changed the password stays signed in; the library's session is gone.
  expect(await phone.get("/auth/session")).toMatchObject({ account: { email } });
  expect(await library.get("/auth/session")).toMatchObject({ account: null });
  expect(await library.ask("ce_resumes", {}, accessToken)).toMatchObject({ status: 401 });

  await library.post("/auth/password/forgot", { email });
  const token = await latestLink(backend, email, "reset");
  // A password that is too short must not use up the link, since the next line resets with the
  // same token.
  expect((await library.post("/auth/password/reset", { token, password: "short" })).status).toBe(400);
  await library.post("/auth/password/reset", { token, password: `${PASSWORD}?` });
  // This time the library sets the password, so it is signed in and the phone is put out.
  expect(await library.get("/auth/session")).toMatchObject({ account: { email } });
  expect(await phone.get("/auth/session")).toMatchObject({ account: null });
  expect((await phone.post("/auth/login", { email, password: `${PASSWORD}!` })).status).toBe(401);
});

test("whoever knew the old password stays out: with a sign-in on its way, and with one allowed to an app", async () => {
  browser = await signedUp(backend, email, PASSWORD);
  const [thief, app] = [browserOf(backend), browserOf(backend)];
  await thief.post("/auth/login", { email, password: PASSWORD });
  const verifier = "only the app knows this";
  const { req } = await app.post("/oauth/start", {
    challenge: createHash("sha256").update(verifier).digest("base64url"),
  });
  // The thief's session allows the app's sign-in, but the app does not fetch it yet. Ending
  // sessions alone would leave this way in open.
  await thief.request("/zm-auth/oauth/continue", { method: "POST", body: new URLSearchParams({ req }) });

  await browser.post("/auth/password/forgot", { email });
  const token = await latestLink(backend, email, "reset");
  // Passwords are compared a few at a time, so the last of these wait until the new one is set.
  const tries = Array.from({ length: 6 }, () => browserOf(backend));
  await Promise.all([
    browser.post("/auth/password/reset", { token, password: `${PASSWORD}!` }),
    ...tries.map((one) => one.post("/auth/login", { email, password: PASSWORD })),
  ]);
  // A try may get in before the reset and lose its session, or come too late and be refused.
  // Either way nobody is left signed in.
  for (const one of [thief, ...tries]) expect(await one.get("/auth/session")).toMatchObject({ account: null });
  // The verifier is the right one, so the refusal shows that the allowed sign-in was thrown away
  // with the old password.
  expect((await app.post("/auth/mobile/exchange", { code: req, verifier })).status).toBe(400);
});

test("an account begins in the language of the browser that made it", async () => {
  // The region is dropped: de-AT comes first and gives de.
  const headers = { "content-type": "application/json", "accept-language": "de-AT,en;q=0.8" };
  const body = JSON.stringify({ email, password: PASSWORD });
  await browser.request("/zm-auth/auth/signup", { method: "POST", headers, body });
  const { session } = await browser.post("/auth/confirm", { token: await latestLink(backend, email, "confirm") });
  expect(session.account.preferences.language).toBe("de");
});

test("signing out ends this browser's session, or all of them", async () => {
  browser = await signedUp(backend, email, PASSWORD);
  const phone = browserOf(backend);
  await phone.post("/auth/login", { email, password: PASSWORD });
  await phone.post("/auth/logout", {});
  expect(await phone.get("/auth/session")).toMatchObject({ account: null });
  expect(await browser.get("/auth/session")).toMatchObject({ account: { email } });

  await phone.post("/auth/login", { email, password: PASSWORD });
  // Sent from the phone, this has to reach the other browser's session as well.
  await phone.post("/auth/logout", { all: true });
  expect(await browser.get("/auth/session")).toMatchObject({ account: null });
});

test("a password that somebody else may have chosen is gone when the address is proved", async () => {
  const stranger = browserOf(backend);
  await stranger.post("/auth/signup", { email, password: "the stranger's password" });
  await browser.post("/auth/signup", { email, password: PASSWORD });
  await browser.post("/auth/confirm", { token: await latestLink(backend, email, "confirm") });
  // Neither sign-up named a device, so nothing ties either password to whoever opened the link.
  // Both get the same answer, a mailed link to set a new one, and no session.
  for (const password of ["the stranger's password", PASSWORD])
    expect(await stranger.post("/auth/login", { email, password })).toEqual({ status: 200, setupLinkSent: true });
  expect(await stranger.get("/auth/session")).toMatchObject({ account: null });
});

// The password outlives the confirmation only when sign-up and opened link name the same device.
// Naming none on both sides is no match.
test.each([
  ["on the device that signed up", "u_laptop", "u_laptop", { session: {} }],
  ["on another device", "u_stranger", "u_laptop", { setupLinkSent: true }],
  ["where no device is named", "", "", { setupLinkSent: true }],
])("the password of a sign-up after its link was opened %s", async (_, signedUpOn, openedOn, reply) => {
  await browserOf(backend).post("/auth/signup", { email, password: PASSWORD, anonOwnerKey: signedUpOn });
  const token = await latestLink(backend, email, "confirm");
  expect(await browser.post("/auth/confirm", { token, anonOwnerKey: openedOn })).toHaveProperty("session");
  // Asks from a new browser, so that the cookie from the confirmation plays no part.
  expect(await browserOf(backend).post("/auth/login", { email, password: PASSWORD })).toMatchObject(reply);
});

test("preferences are merged, and a session lives on with every visit", async () => {
  browser = await signedUp(backend, email, PASSWORD);
  expect(await browser.patch("/auth/preferences", { preferences: { language: "xx" } })).toMatchObject({ status: 400 });
  // An unknown language is refused, but an unknown key is dropped and the rest of the request
  // still counts.
  await browser.patch("/auth/preferences", { preferences: { language: "th", colour: "red" } });
  const { preferences } = await browser.patch("/auth/preferences", { preferences: { emailTips: true } });
  // The language comes from the earlier request and emailProduct from neither, so what a request
  // leaves out stays as it was.
  expect(preferences).toMatchObject({ language: "th", emailTips: true, emailProduct: true });
  expect(preferences).not.toHaveProperty("colour");

  // Together 139 days, far beyond the 60 of one session. Each visit sets the end to 60 days ahead
  // again: after the first 40 days 20 are left, and the visit makes them 60.
  for (const days of [40, 40, 59]) {
    later(days * 24 * 60);
    expect(await browser.get("/auth/session")).toMatchObject({ account: { email, preferences } });
  }
  // One day more than a session lasts without a visit.
  later(61 * 24 * 60);
  expect(await browser.get("/auth/session")).toMatchObject({ account: null });
});
