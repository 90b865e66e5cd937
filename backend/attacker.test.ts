/*
 * Sends requests to a whole test backend as two signed-up people and checks that foreign ids,
 * keys, used tokens, another site, markup, SQL or guessing do not let one of them at what is the
 * other's. One backend, one clock and both sessions are set up once and shared by all tests. The
 * victim's belongings are read before each test, and several tests end by reading them again and
 * comparing. The clock only goes forward, and the tests on limits use up tries and mails, so these
 * depend on their order.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { createApp } from "./app";
import { type TestBackend, testBackend } from "./testing/backend";
import { type Browser, browserOf, latestLink, signedUp } from "./testing/browser";

const PASSWORD = "correct horse battery";
const PAGE = Buffer.from("<script>top.stolen = document.cookie</script>").toString("base64");

let backend: TestBackend;
let victim: Browser;
let attacker: Browser;
let before: unknown;

/** Everything of the victim that somebody could want to read or change. */
async function belongings() {
  // The session comes first because the résumé action needs its access token. The token is left
  // out of the result, so the comparison does not hang on it.
  const { account, accessToken } = await victim.get("/auth/session");
  return {
    account,
    files: await victim.get("/uploads"),
    jobs: await victim.get("/account/own-jds"),
    resumes: await victim.ask("ce_resumes", {}, accessToken),
    methods: await victim.get("/auth/identities"),
  };
}

const later = (minutes: number) => {
  // Nothing sets the clock back: later(15) adds 900,000 ms, and the next test starts from there.
  backend.clock.now = new Date(backend.clock.now.getTime() + minutes * 60_000);
};

beforeAll(async () => {
  backend = await testBackend();
  victim = await signedUp(backend, "victim@example.com", PASSWORD);
  attacker = await signedUp(backend, "attacker@example.com", PASSWORD);
  // One upload, one job and one résumé, since a comparison of empty lists would prove little and
  // the first test takes the first file and the first job from here.
  await victim.post("/uploads", { filename: "secret.html", mime: "text/html", kind: "document", dataBase64: PAGE });
  await victim.post("/account/own-jds", { title: "Secret job", description: "Write to boss@example.com" });
  const { accessToken } = await victim.get("/auth/session");
  await victim.ask("ce_resume_new", {}, accessToken);
  await victim.ask("ce_resume_keep", {}, accessToken);
});
beforeEach(async () => {
  // Read anew for each test, so that a difference found at its end does not come from a test
  // before it.
  before = await belongings();
});
afterAll(() => backend.services.database.close());

test("another person's ids open nothing", async () => {
  const { files, jobs, account } = await belongings();
  const [file, job] = [files.files[0].id, jobs.jobs[0]];
  const { accessToken } = await attacker.get("/auth/session");

  expect((await attacker.request(`/zm-auth/uploads/${file}`)).status).toBe(404);
  expect((await attacker.delete(`/uploads/${file}`)).status).toBe(404);
  expect((await attacker.get(`/account/own-jds/${job.id}`)).status).toBe(404);
  // Unlike the job itself, which gives 404, the evidence of a foreign job is an ordinary reply
  // with an empty list.
  expect(await attacker.get(`/account/own-jds/${job.id}/evidence`)).toEqual({ status: 200, evidence: [] });
  // The token is the caller's own while ownerKey names the other account. This mismatch gives 403,
  // whereas a forged token gives 401 further down.
  expect((await attacker.ask("ce_resumes", { ownerKey: account.ownerKey }, accessToken)).status).toBe(403);
  for (const path of ["/admin/accounts", "/admin/audit"]) expect((await attacker.get(path)).status).toBe(403);
  for (const [path, fields] of [
    ["/admin/role", { role: "admin" }],
    ["/admin/reset", { confirm: "RESET", scope: "package" }],
    ["/admin/delete-account", { confirm: "DELETE" }],
  ] as const)
    expect((await attacker.post(path, { accountId: account.id, ...fields })).status).toBe(403);
  expect(await belongings()).toEqual(before);
});

test("an account's data key is no key without its sign-in", async () => {
  const { account } = await belongings();
  const device = browserOf(backend);
  for (const action of ["ce_resumes", "ce_resume_new", "ce_ats_get", "get_application"])
    expect(await device.ask(action, { ownerKey: account.ownerKey, jobId: "1" })).toMatchObject({
      status: 401,
      code: "signin_required",
    });
  // Here the caller is signed in but passes the other account's key off as that of a device
  // without an account. That has to be 403 for all three actions, even with the confirming word
  // sent along.
  for (const action of ["status", "keep-both", "use-new"])
    expect(
      await attacker.post("/auth/resume-choice", { action, anonOwnerKey: account.ownerKey, confirm: "DELETE" }),
    ).toMatchObject({ status: 403 });
  expect(await belongings()).toEqual(before);
});

test("a used or forged link and token sign nobody in", async () => {
  await victim.post("/auth/login-link", { email: "victim@example.com" });
  const token = await latestLink(backend, "victim@example.com", "signin_link");
  // The sign-in token is first tried on the route that confirms an address. That route must refuse
  // it without using it up, because the next line still signs in with it; only the second use
  // there gives 400.
  expect((await attacker.post("/auth/confirm", { token })).status).toBe(400);
  expect((await browserOf(backend).post("/auth/login-link/consume", { token })).status).toBe(200);
  expect((await attacker.post("/auth/login-link/consume", { token })).status).toBe(400);

  const { accessToken } = await attacker.get("/auth/session");
  // The token is three parts joined by dots. The first three forgeries keep some true parts: a
  // later expiry with the old proof, another session with the same proof, and no proof at all. If
  // the proof did not cover both session and expiry, one of the first two would pass.
  const [session, expires, proof] = accessToken.split(".");
  for (const forged of [
    `${session}.${Number(expires) + 9_999}.${proof}`,
    `s_other.${expires}.${proof}`,
    `${session}.${expires}.`,
    "null",
  ])
    expect((await attacker.ask("ce_resumes", {}, forged)).status).toBe(401);
});

test("another site cannot use the victim's cookie", async () => {
  const lured = victim.from("https://evil.example");
  const { account } = await belongings();
  expect((await lured.post("/account/reset", { confirm: "RESET" })).status).toBe(403);
  expect((await lured.post("/account/delete", { confirm: "DELETE", email: account.email })).status).toBe(403);
  expect((await lured.patch("/auth/profile", { displayName: "Mallory" })).status).toBe(403);
  expect((await lured.post("/auth/logout", { all: true })).status).toBe(403);

  // A made-up bearer token beside the cookie does not make it an app.
  const headers = { "content-type": "application/json", authorization: "Bearer made-up" };
  const asApp = await lured.request("/zm-auth/account/reset", { method: "POST", headers, body: '{"confirm":"RESET"}' });
  expect(asApp.status).toBe(403);

  // A plain form needs no permission to be sent, but it cannot be JSON.
  const form = { method: "POST", headers: { "content-type": "text/plain" }, body: '{"confirm":"RESET"}' };
  for (const site of [lured, victim]) expect((await site.request("/zm-auth/account/reset", form)).ok).toBe(false);
  // Reading is not refused. Without a header that names the other site, though, a browser keeps
  // the reply from that site's script, and no-store keeps it out of caches.
  const reply = await lured.request("/zm-auth/auth/session");
  expect(reply.headers.get("access-control-allow-origin")).not.toBe("https://evil.example");
  expect(reply.headers.get("cache-control")).toBe("no-store");
  expect(await belongings()).toEqual(before);
});

test("what people type or upload never runs", async () => {
  const script = '<script>alert("x")</script>';
  await attacker.patch("/auth/profile", { displayName: script });
  expect((await attacker.get("/auth/session")).account.displayName).toBe(script);
  await attacker.post("/account/odalie-email", { draftId: "1", subject: script, body: script, approved: true });
  const outbox = await (await attacker.request("/outbox")).text();
  expect(outbox).toContain("&lt;script&gt;");
  expect(outbox).not.toContain("<script>");

  const { files } = await belongings();
  const { headers } = await victim.request(`/zm-auth/uploads/${files.files[0].id}`);
  // The file went up as text/html but comes back as plain bytes to be saved. Should a browser open
  // it all the same, sandbox stops its script and nosniff stops the browser from guessing a type.
  expect(headers.get("content-type")).toBe("application/octet-stream");
  expect(headers.get("content-disposition")).toMatch(/^attachment/);
  expect(headers.get("content-security-policy")).toContain("sandbox");
  expect(headers.get("x-content-type-options")).toBe("nosniff");
});

const JOB = { title: "Nurse", place: "Berlin" };
const PICKS = { source: "all", scored: 1, best: 1, scoredIds: ["1"], jobIds: ["1"], jobs: [], evidenceId: "1" };

/** Requests that are in order as they stand, so that a changed field gets as far as the database. */
const REQUESTS: Record<string, Record<string, unknown>> = {
  "/auth/signup": { email: "new@example.com", password: PASSWORD, displayName: "Eve" },
  "/auth/login": { email: "nobody@example.com", password: PASSWORD },
  "/auth/login-link": { email: "nobody@example.com" },
  "/auth/confirm": { token: "t" },
  "/auth/password/reset": { token: "t", password: PASSWORD },
  "/auth/resume-choice": { action: "keep-saved", anonOwnerKey: "u_somedevice" },
  "/auth/mobile/exchange": { code: "c".repeat(43), verifier: "v" },
  "/uploads": { filename: "a.txt", mime: "text/plain", kind: "document", dataBase64: PAGE },
  "/account/own-jds": { title: "Nurse", description: "Care", company: "Clinic", location: "Berlin" },
  "/account/job-picks": { ...JOB, ...PICKS },
  "/account/job-favorites": { jobId: "1", on: false },
  "/account/odalie-email": { draftId: "2", subject: "Hello", body: "Text", approved: true },
  "/jobs/special-search": { term: "nurse", location: "Berlin" },
  "/mobile/content-report": { reason: "Rude", excerpt: "Text", platform: "ios" },
  get_application: { jobId: "1" },
  track_application: { jobId: "1", jobTitle: "Nurse", sentResumeCv: true, applicationStatus: "applied" },
  ce_resume_open: { id: "1" },
  ce_resume_identify: { uid: "1" },
  ce_resume_prepare: { cvText: "Text", fileName: "cv.pdf", evidenceId: "", runId: "1" },
};

test("SQL in any field is only text", async () => {
  const sql = "x'); drop table accounts cascade; --";
  const { accessToken } = await attacker.get("/auth/session");
  for (const [name, fields] of Object.entries(REQUESTS)) {
    for (const [field, value] of Object.entries(fields)) {
      // One text field at a time is swapped while the others stay valid, so signup with its three
      // texts is sent three times. Numbers, booleans and lists are passed over.
      if (typeof value !== "string") continue;
      const body = { ...fields, [field]: `${sql}\0` };
      const { status } = await (name.startsWith("/")
        ? attacker.post(name, body)
        : attacker.ask(name, body, accessToken));
      // A refusal is fine here. A status of 500 or more would mean that the value broke something
      // behind the checks.
      expect(status, `${field} of ${name}`).toBeLessThan(500);
    }
  }
  const query = new URLSearchParams({ title: sql, place: sql, q: sql, location: sql, country: sql, sources: sql });
  for (const path of ["/zm-auth/account/job-picks", "/functions/v1/merkavo-jobs"])
    expect((await attacker.request(`${path}?${query}`)).status).toBe(200);
  expect(await belongings()).toEqual(before);
});

const GUESSES = 10_000;

test("of ten thousand passwords ten are looked at, also after a restart", { timeout: 180_000 }, async () => {
  const guess = async (email: string, password: string, app = backend.app) =>
    (await browserOf({ app }).post("/auth/login", { email, password })).status;
  // The database finds the account under each of these.
  const spellings = ["victim@example.com", "Victim@Example.com", "vİctim@example.com", " victİm@example.com"];
  const statuses: number[] = [];
  while (statuses.length < GUESSES) {
    // 25 times 4 spellings are 100 guesses at once, and 100 rounds make 10,000. The number of
    // statuses stands still while map runs, so passwords do not repeat: 0 to 99 in the first
    // round, 100 to 199 in the second.
    const atOnce = Array.from({ length: 25 }, () => spellings).flat();
    statuses.push(...(await Promise.all(atOnce.map((email, at) => guess(email, `guess ${statuses.length + at}`)))));
  }
  expect(statuses.filter((status) => status !== 429)).toEqual(Array(10).fill(401));
  // A second app over the same services stands for the restart, so the count has to live in the
  // services and not in the app's memory. Even the right password gets 429 until the 15 minutes
  // below have passed.
  expect(await guess("victim@example.com", PASSWORD, createApp(backend.services))).toBe(429);

  later(15);
  expect(await guess("victim@example.com", PASSWORD)).toBe(200);
});

test("who uses up somebody's tries and mails has not locked them out", async () => {
  const email = "victim@example.com";
  later(60);
  for (const path of ["/auth/resend-confirmation", "/auth/login-link", "/auth/password/forgot"]) {
    // Six requests at once, of which exactly one is refused: five get through on each of the three
    // routes.
    const asked = await Promise.all(Array.from({ length: 6 }, () => attacker.post(path, { email })));
    expect(asked.filter(({ status }) => status === 429)).toHaveLength(1);
  }
  // The mailed link has to work 59 minutes on, although somebody else used up the mails.
  later(59);
  const token = await latestLink(backend, email, "reset");
  expect((await victim.post("/auth/password/reset", { token, password: PASSWORD })).status).toBe(200);
});

test("no answer tells who has an account, and no log line tells who was here", async () => {
  later(60);
  for (const [path, fields] of [
    ["/auth/signup", { password: "chosen by the attacker", displayName: "" }],
    ["/auth/login", { password: "wrong wrong wrong" }],
    ["/auth/login", { password: "chosen by the attacker" }],
    ["/auth/login-link", {}],
    ["/auth/password/forgot", {}],
    ["/auth/resend-confirmation", {}],
  ] as const) {
    // Both requests start before either reply is awaited, and whole replies are compared, not only
    // statuses. The order of the rows matters: the third logs in with the password that the first
    // sent at signup.
    const [known, unknown] = ["victim@example.com", "nobody@example.com"].map((email) =>
      browserOf(backend).post(path, { email, ...fields }),
    );
    expect(await known).toEqual(await unknown);
  }
  // Without this, an empty log would pass the two checks that follow.
  expect(backend.lines.length).toBeGreaterThan(50);
  // Allows method, path, an optional action name, status and duration, such as POST /auth/login
  // 401 12 ms. A question mark or an @ in the path does not match, so a logged query or mail
  // address would show up.
  expect(backend.lines.filter((line) => !/^[A-Z]+ \/[\w/.-]* (?:[a-z_]+ )?\d{3} \d+ ms$/.test(line))).toEqual([]);
  expect(backend.lines.join()).not.toContain("example.com");
});
