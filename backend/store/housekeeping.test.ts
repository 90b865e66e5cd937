import { afterAll, beforeAll, expect, test } from "vitest";
import { signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { browserOf } from "../testing/browser";
import { tidyUp } from "./housekeeping";

const DAY_MS = 86_400_000;
const EMPTIED = ["sessions", "mailed_links", "pending_sign_ins", "tries", "mails"];

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

test("what has run out goes, and what people keep stays", async () => {
  const { services, clock, app } = backend;
  const { sessionToken, headers } = await signedInPerson(backend, "user", "ada@example.com");
  const browser = browserOf(backend);
  await browser.post("/auth/login-link", { email: "ada@example.com" });
  await browser.post("/oauth/start", { challenge: "c".repeat(43) });
  const own = await app.request("/zm-auth/account/own-jds", {
    method: "POST",
    headers: { ...headers, authorization: `Bearer ${sessionToken}` },
    body: JSON.stringify({ title: "Buyer", description: "Buys shoes" }),
  });
  const { job } = await own.json();
  await app.request("/functions/v1/merkavo-ats", {
    method: "POST",
    headers,
    body: JSON.stringify({ mode: "match", profile: {}, rawText: "Buyer", jobs: [job, { ...job, id: "gone" }] }),
  });

  const rowsIn = async (table: string) => (await services.database.query(`select * from ${table}`)).length;
  const counts = async () => Promise.all([...EMPTIED, "job_matches", "accounts"].map(rowsIn));
  const before = await counts();
  await tidyUp(services.database, clock.now);
  expect(await counts()).toEqual(before);
  expect(Math.min(...before)).toBeGreaterThan(0);
  await tidyUp(services.database, new Date(clock.now.getTime() + 91 * DAY_MS));
  expect(await counts()).toEqual([...EMPTIED.map(() => 0), 1, 1]);
});
