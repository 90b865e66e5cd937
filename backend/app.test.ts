/*
 * Sends requests straight to the app, with no listening server, and checks who may read or change
 * the app settings, what the request log keeps, how unknown actions are refused and when the https
 * header is sent. One backend is made before the tests and shared by them, so changed settings
 * stay changed and log lines pile up from test to test.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { createApp } from "./app";
import { readSettings } from "./settings";
import { signedInPerson, type TestBackend, testBackend } from "./testing/backend";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

async function ask(body: object, headers: Record<string, string> = { "content-type": "application/json" }) {
  const reply = await backend.app.request("/functions/v1/merkavo-cv", {
    method: "POST",
    headers,
    body: JSON.stringify(body),
  });
  return { status: reply.status, body: await reply.json() };
}

test("everybody reads the app settings, and only administrators change them, one at a time", async () => {
  expect(await ask({ action: "ce_app_settings" })).toEqual({ status: 200, body: { iconSet: "v2" } });

  const admin = await signedInPerson(backend, "admin");
  const user = await signedInPerson(backend);
  const change = { action: "ce_app_settings_set", buttonSet: "pill" };
  // Sent without sign-in headers this is 401; a signed-in person who is no administrator gets 403.
  // Headers that are passed replace the default ones.
  expect((await ask(change)).status).toBe(401);
  expect((await ask(change, user.headers)).status).toBe(403);
  expect((await ask({ ...change, iconSet: "v1" }, admin.headers)).status).toBe(400);
  expect((await ask({ ...change, buttonSet: "<b>" }, admin.headers)).status).toBe(400);
  expect(await ask(change, admin.headers)).toEqual({ status: 200, body: { buttonSet: "pill" } });
  // "nothing" is dropped from the answer, and "crest", named in both lists, stays in `on` alone.
  const templates = { on: ["crest", "nothing"], off: ["crest"] };
  expect((await ask({ action: "ce_app_settings_set", templates }, admin.headers)).body).toEqual({
    templates: { on: ["crest"], off: [] },
  });
  // The icon set is still "v2": the refused request that also asked for "v1" wrote nothing.
  expect(await ask({ action: "ce_app_settings" })).toEqual({
    status: 200,
    body: expect.objectContaining({ buttonSet: "pill", iconSet: "v2" }),
  });
});

test("the log names the action, and nothing else of what was sent", async () => {
  await ask({ action: "ce_app_settings", ownerKey: "u_device1" });
  await ask({ action: "ada@example.com" });
  // The log is shared, so only the last two lines count, and the varying duration is cut off.
  expect(backend.lines.slice(-2).map((line) => line.replace(/ \d+ ms$/, ""))).toEqual([
    "POST /functions/v1/merkavo-cv ce_app_settings 200",
    "POST /functions/v1/merkavo-cv 400",
  ]);
});

test("an unknown action says so", async () => {
  // "constructor" is a name every plain object inherits, so a careless lookup would find something
  // under it.
  for (const action of ["ce_nothing", "constructor", "", 7]) {
    const { status, body } = await ask({ action });
    expect(status).toBe(400);
    expect(body.error).toMatch(/unknown career action/i);
  }
});

test.each([
  ["https://zelmora.example", "max-age=31536000"],
  ["http://zelmora.example", null],
])("browsers are told to stay with https only where the pages have it: %s", async (PAGE_ORIGIN, header) => {
  const app = createApp({ ...backend.services, settings: readSettings({ PAGE_ORIGIN }) });
  expect((await app.request("/zelmora")).headers.get("strict-transport-security")).toBe(header);
});
