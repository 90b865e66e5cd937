/*
 * Tests the housekeeping on one test backend, moving time by passing a later date instead of
 * waiting. Rows come partly from real requests and partly from direct inserts, and the row counts
 * afterwards show what was deleted. The first two tests call tidyUp with a time that is taken as
 * it is; the last goes through keepTidy, where a series of clock readings decides whether anything
 * may go. The backend is shared, so what one test leaves behind is still there for the next.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { testResume } from "../../core/evidence/testing/facts";
import { applicant } from "../documents/testing/applicant";
import { signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { browserOf } from "../testing/browser";
import { keepTidy, tidyUp } from "./housekeeping";

const DAY_MS = 86_400_000;
/**
 * Tables that must hold something before the time jump and nothing after it. A table added here
 * also needs a request in the first test that fills it.
 */
const EMPTIED = ["sessions", "mailed_links", "pending_sign_ins", "tries", "mails"];

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

/**
 * The name becomes part of the SQL text, so pass only the fixed names of this file.
 */
const rowsIn = async (table: string) => (await backend.services.database.query(`select * from ${table}`)).length;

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
  // Scores two jobs: the person's own description, and one whose id is in no table of own
  // descriptions. Only the second match may run out.
  await app.request("/functions/v1/merkavo-ats", {
    method: "POST",
    headers,
    body: JSON.stringify({ mode: "match", profile: {}, rawText: "Buyer", jobs: [job, { ...job, id: "gone" }] }),
  });

  const counts = async () => Promise.all([...EMPTIED, "job_matches", "accounts"].map(rowsIn));
  const before = await counts();
  await tidyUp(services.database, clock.now);
  // Tidying at the present moment must delete nothing. Together with the minimum above zero, this
  // proves that the zeros further down come from the time jump and not from tables that were empty
  // all along.
  expect(await counts()).toEqual(before);
  expect(Math.min(...before)).toBeGreaterThan(0);
  // One day past the 90 days that matches are kept, the longest period that matters for these
  // tables.
  await tidyUp(services.database, new Date(clock.now.getTime() + 91 * DAY_MS));
  // What is left is the match of the person's own description and the account itself.
  expect(await counts()).toEqual([...EMPTIED.map(() => 0), 1, 1]);
});

test("documents and uploaded résumés go after their year and no sooner; the evidence and other uploads stay", async () => {
  const { database, now } = backend.services;
  const { ask, generate, ownerKey } = await applicant(backend, testResume("software-us"));
  await generate();
  await ask("ce_source_pages", {
    fileSha256: "a".repeat(64),
    filename: "cv.pdf",
    transcript: "",
    pages: [{ jpegBase64: btoa("page"), width: 1, height: 1 }],
    colorGrid: Array(16).fill(Array(12).fill("#ffffff").join(" ")),
  });
  // Three files that differ in what decides their fate: "cv" goes for its kind, "package" for
  // being a zip, and "reference" is neither and stays.
  await database.query(
    `insert into files (id, owner_key, filename, mime, kind, bytes, sha256, created_at)
     select name, $1, name, mime, kind, 1, name, $2 from (values
       ('cv', 'application/pdf', 'resume'), ('package', 'application/zip', 'document'),
       ('reference', 'application/pdf', 'document')) as kept (name, mime, kind)`,
    [ownerKey, now()],
  );
  // Deletions add up from call to call, so the calls must go from fewer days to more.
  const countsAfter = async (days: number) => {
    await tidyUp(database, new Date(now().getTime() + days * DAY_MS));
    return Promise.all(["documents", "original_pages", "files", "resumes"].map(rowsIn));
  };
  // The limit itself still keeps everything, since rows go only when they are older than the
  // cutoff. A day later the document, its pages and two of the three files are gone, while the
  // résumé's evidence remains.
  expect(await countsAfter(365)).toEqual([1, 1, 3, 1]);
  expect(await countsAfter(366)).toEqual([0, 0, 1, 1]);
});

/** Twice a day. */
const running = (from: number, to: number) => Array.from({ length: 2 * (to - from) + 1 }, (_, at) => from + at / 2);

// Readings are days after the backend's clock, in the order in which the starts happen, and may
// jump back. The third and fourth cases differ only in how long the new time has lasted: readings
// up to day 406 keep the row, up to day 407 they delete it. The last case makes 56 weekly starts,
// from day 0 to day 385.
test.each([
  ["a clock that is 400 days ahead once", "stays", [0, 400, 400.1, 0.2]],
  ["one that is ahead at every start, until it is set", "stays", [0, 400, 0.1, 3, 400, 3.1, 4, 800, 4.1]],
  ["more than a year without the backend, and the first days after it", "stays", [0, ...running(400, 406)]],
  ["the same, and a week", "goes", [0, ...running(400, 407)]],
  ["one start a week, for more than a year", "goes", Array.from({ length: 56 }, (_, week) => 7 * week)],
])("with %s, what runs out after a year %s", async (_, fate, readings) => {
  const { database } = backend.services;
  const day = (at: number) => new Date(backend.clock.now.getTime() + at * DAY_MS);
  // Readings of the case before would otherwise influence which time is believed in this one.
  await database.query("delete from clock_readings");
  // Runs out on day 366, so a reading of 400 deletes it as soon as that time is believed.
  await database.query("insert into tries (bucket, count, until) values ('a year', 1, $1)", [day(366)]);
  // One after the other, because the order of the readings is what is being tested.
  for (const at of readings) await keepTidy(database, day(at));
  // Tells whether the row survived and removes it, so that the next case starts with a single row
  // of its own.
  const left = await database.query("delete from tries where bucket = 'a year' returning 1");
  expect(left.length ? "stays" : "goes").toBe(fate);
});
