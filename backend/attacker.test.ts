import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { createApp } from "./app";
import { type Browser, browserOf, latestLink, signedUp } from "./test-browser";
import { type TestBackend, testBackend } from "./test-services";

const PASSWORD = "correct horse battery";
const PAGE = Buffer.from("<script>top.stolen = document.cookie</script>").toString("base64");

let backend: TestBackend;
let victim: Browser;
let attacker: Browser;
let before: unknown;

/** Everything of the victim that somebody could want to read or change. */
async function belongings() {
  const { account, accessToken } = await victim.get("/auth/session");
  return {
    account,
    files: await victim.get("/uploads"),
    jobs: await victim.get("/account/own-jds"),
    resumes: await victim.ask("ce_resumes", {}, accessToken),
    methods: await victim.get("/auth/identities"),
  };
}

beforeAll(async () => {
  backend = await testBackend();
  victim = await signedUp(backend, "victim@example.com", PASSWORD);
  attacker = await signedUp(backend, "attacker@example.com", PASSWORD);
  await victim.post("/uploads", { filename: "secret.html", mime: "text/html", kind: "document", dataBase64: PAGE });
  await victim.post("/account/own-jds", { title: "Secret job", description: "Write to boss@example.com" });
  const { accessToken } = await victim.get("/auth/session");
  await victim.ask("ce_resume_new", {}, accessToken);
  await victim.ask("ce_resume_keep", {}, accessToken);
});
beforeEach(async () => {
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
  expect(await attacker.get(`/account/own-jds/${job.id}/evidence`)).toEqual({ status: 200, evidence: [] });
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
  for (const action of ["status", "keep-both", "use-new"])
    expect(
      await attacker.post("/auth/resume-choice", { action, anonOwnerKey: account.ownerKey, confirm: "DELETE" }),
    ).toMatchObject({ status: 403 });
  expect(await belongings()).toEqual(before);
});

test("a used or forged link and token sign nobody in", async () => {
  await victim.post("/auth/login-link", { email: "victim@example.com" });
  const token = await latestLink(backend, "victim@example.com", "signin_link");
  expect((await attacker.post("/auth/confirm", { token })).status).toBe(400);
  expect((await browserOf(backend).post("/auth/login-link/consume", { token })).status).toBe(200);
  expect((await attacker.post("/auth/login-link/consume", { token })).status).toBe(400);

  const { accessToken } = await attacker.get("/auth/session");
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

  // A plain form needs no permission to be sent, but it cannot be JSON.
  const form = { method: "POST", headers: { "content-type": "text/plain" }, body: '{"confirm":"RESET"}' };
  for (const site of [lured, victim]) expect((await site.request("/zm-auth/account/reset", form)).ok).toBe(false);
  const reply = await lured.request("/zm-auth/auth/session");
  expect(reply.headers.get("access-control-allow-origin")).not.toBe("https://evil.example");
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
  expect(headers.get("content-type")).toBe("application/octet-stream");
  expect(headers.get("content-disposition")).toMatch(/^attachment/);
  expect(headers.get("content-security-policy")).toContain("sandbox");
  expect(headers.get("x-content-type-options")).toBe("nosniff");
});

test("SQL in any field is only text", async () => {
  const sql = "x'); drop table accounts cascade; --\0";
  const { accessToken } = await attacker.get("/auth/session");
  const fields = Object.fromEntries(
    [
      ...[
        "email",
        "password",
        "displayName",
        "token",
        "title",
        "place",
        "draftId",
        "subject",
        "body",
        "reason",
        "term",
      ],
      ...["location", "description", "jobId", "id", "filename", "mime", "accountId", "anonOwnerKey", "evidenceId"],
      ...["runId", "cvText", "rawText", "providerLink", "jobTitle", "req", "ticket", "code", "verifier"],
    ].map((field) => [field, sql]),
  );
  const more = { approved: true, kind: "document", dataBase64: PAGE, on: false, sentResumeCv: true };
  const paths = [
    ...["/auth/signup", "/auth/login", "/auth/login-link", "/auth/confirm", "/auth/password/reset", "/uploads"],
    ...["/account/own-jds", "/account/job-favorites", "/account/odalie-email", "/jobs/special-search"],
    ...["/mobile/content-report", "/auth/resume-choice", "/auth/mobile/exchange"],
  ];
  for (const path of paths) expect((await attacker.post(path, { ...fields, ...more })).status).toBeLessThan(500);
  for (const action of [
    "get_application",
    "track_application",
    "ce_resume_open",
    "ce_resume_identify",
    "ce_resume_prepare",
  ])
    expect(
      (await attacker.ask(action, { ...fields, ...more, applicationStatus: "applied" }, accessToken)).status,
    ).toBeLessThan(500);
  const query = new URLSearchParams({ title: sql, place: sql, q: sql, detail: sql });
  for (const path of ["/zm-auth/account/job-picks", "/functions/v1/merkavo-jobs"])
    expect((await attacker.request(`${path}?${query}`)).status).toBeLessThan(500);
  expect(await belongings()).toEqual(before);
});

test("passwords cannot be tried without end, not even after a restart", async () => {
  const guess = (app = backend.app) =>
    browserOf({ ...backend, app }).post("/auth/login", { email: "Victim@example.com", password: "wrong wrong wrong" });
  const guesses = await Promise.all(Array.from({ length: 14 }, () => guess()));
  expect(guesses.filter(({ status }) => status === 401)).toHaveLength(10);
  expect(guesses.filter(({ status }) => status === 429)).toHaveLength(4);
  expect((await guess(createApp(backend.services))).status).toBe(429);

  // The owner still gets in by mail, and with the password a quarter of an hour later.
  await victim.post("/auth/login-link", { email: "victim@example.com" });
  const token = await latestLink(backend, "victim@example.com", "signin_link");
  expect((await victim.post("/auth/login-link/consume", { token })).status).toBe(200);
  backend.clock.now = new Date(backend.clock.now.getTime() + 15 * 60_000);
  expect((await victim.post("/auth/login", { email: "victim@example.com", password: PASSWORD })).status).toBe(200);
});

test("no answer tells who has an account, and no log line tells who was here", async () => {
  backend.clock.now = new Date(backend.clock.now.getTime() + 60 * 60_000);
  for (const [path, fields] of [
    ["/auth/signup", { password: PASSWORD, displayName: "" }],
    ["/auth/login", { password: "wrong wrong wrong" }],
    ["/auth/login-link", {}],
    ["/auth/password/forgot", {}],
    ["/auth/resend-confirmation", {}],
  ] as const) {
    const [known, unknown] = ["victim@example.com", "nobody@example.com"].map((email) =>
      browserOf(backend).post(path, { email, ...fields }),
    );
    expect(await known).toEqual(await unknown);
  }
  expect(backend.lines.length).toBeGreaterThan(50);
  expect(backend.lines.filter((line) => !/^[A-Z]+ \/[\w/.-]* (?:[a-z_]+ )?\d{3} \d+ ms$/.test(line))).toEqual([]);
  expect(backend.lines.join()).not.toContain("example.com");
});
