/*
 * Sends texts, PDF prints and whole files to the ATS function and compares the profiles that come
 * back with the expected ones, then checks the refusals for requests, files and sizes it cannot
 * take. `ask` posts either JSON or a form and merges the status into the reply, and `upload`
 * builds the form for a file. All tests share one backend and its log. One test goes to the
 * workspace function instead, to see that a file already read is not read again.
 */
import { spawnSync } from "node:child_process";
import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { afterAll, beforeAll, expect, test } from "vitest";
import { missesOf, WRITTEN_ON } from "../../core/ats/testing/profile-fields";
import { MOST_RUNS_SENT } from "../../core/contract/print-limits";
import resumes from "../../e2e/resumes/expected.json";
import { type TestBackend, testBackend } from "../testing/backend";
import { notJustNow, tooHeavy } from "./ocr/refusals";
import { longTextPdf, twiceDeflatedPdf } from "./testing/hostile-pdfs";

const OWNER = "u_0123456789abcdef";
/**
 * A missing program does not throw here: its status is null, so the scan test is skipped.
 */
const hasTesseract = spawnSync("tesseract", ["--version"]).status === 0;

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
  // Fixes the backend's clock, so that results do not shift with the day the tests run.
  backend.clock.now = WRITTEN_ON;
});
afterAll(() => backend.services.database.close());

const resumeFile = (name: string) => readFileSync(fileURLToPath(new URL(`../../e2e/resumes/${name}`, import.meta.url)));

async function ask(body: string | FormData) {
  // A form must go without a content type of ours: the runtime writes it with the boundary, by
  // which the function splits the body.
  const headers = typeof body === "string" ? { "content-type": "application/json" } : undefined;
  const reply = await backend.app.request("/functions/v1/merkavo-ats", { method: "POST", body, headers });
  return { status: reply.status, ...(await reply.json()) };
}

function upload(name: string, bytes: Buffer = resumeFile(name)) {
  const form = new FormData();
  form.append("resume", new File([new Uint8Array(bytes)], name, { type: "application/pdf" }));
  form.append("ownerKey", OWNER);
  return ask(form);
}

test("a text becomes a profile, and no log tells of it", async () => {
  const rawText = resumeFile("plain.txt").toString();
  const { status, profile } = await ask(
    JSON.stringify({ mode: "parse_text", ownerKey: OWNER, rawText, fileName: "plain.txt", runId: "r1" }),
  );
  expect(status).toBe(200);
  expect(missesOf(profile, resumes["plain.txt"])).toEqual([]);
  expect(profile.file.name).toBe("plain.txt");
  // The pattern covers the whole log from start to end, so this has to stay the first request made
  // to the shared backend.
  expect(backend.lines.join("\n")).toMatch(/^POST \/functions\/v1\/merkavo-ats 200 \d+ ms$/);
});

test("a long text is read outside this process, to the same profile", async () => {
  // The added line breaks make the text long without changing what it says, so the same profile is
  // expected.
  const rawText = resumeFile("plain.txt").toString() + "\n".repeat(20_000);
  const { profile } = await ask(JSON.stringify({ mode: "parse_text", ownerKey: OWNER, rawText }));
  expect(missesOf(profile, resumes["plain.txt"])).toEqual([]);
});

const run = { text: "Ann Lee", page: 0, x: 40, y: 700, width: 70, size: 20, font: 0 };

// The text says "Bea Roy" and the print "Ann Lee", so the name in the profile tells which was
// read. In the first row the name stands at 700 and the other runs go down by 12 each: -12, -24
// and so on.
test.each([
  [
    "the largest that a page sends",
    Array.from({ length: MOST_RUNS_SENT }, (_, at) => (at ? { ...run, text: "a", y: -at * 12, size: 10 } : run)),
    "Ann Lee",
  ],
  ["an empty one", [], "Bea Roy"],
  ["one off every page", [{ ...run, x: 1e9 }], "Bea Roy"],
])("a PDF's print is read where it is of use, and else its text: %s", async (_, print, name) => {
  // Each row has a print of another length and thus an owner of its own. A reading made from print
  // is kept under the text sent, so with one owner the first row's "Ann Lee" could answer for the
  // later rows.
  const request = { mode: "parse_text", ownerKey: `u_print${print.length}`, rawText: "Bea Roy", print };
  expect(await ask(JSON.stringify(request))).toMatchObject({ profile: { name } });
});

test("requests it cannot answer are refused with a sentence", async () => {
  expect(await ask(JSON.stringify({ mode: "dream", ownerKey: OWNER }))).toMatchObject({ status: 400 });
  expect(await ask(JSON.stringify({ mode: "parse_text", ownerKey: OWNER }))).toMatchObject({ status: 400 });
  expect(await ask(JSON.stringify({ mode: "parse_text", rawText: "Mara" }))).toMatchObject({ status: 400 });
  // A form needs no mode, since the function sets "upload" itself; here just the file is lacking.
  const withoutFile = new FormData();
  withoutFile.append("ownerKey", OWNER);
  expect(await ask(withoutFile)).toMatchObject({ status: 400 });
});

test("a file is read once for its owner", async () => {
  const reply = async (ownerKey: string) => {
    const body = {
      action: "ce_ocr",
      ownerKey,
      fileBase64: resumeFile("german.pdf").toString("base64"),
      fileSha256: "ab".repeat(32),
      filename: "german.pdf",
    };
    const headers = { "content-type": "application/json" };
    const answer = await backend.app.request("/functions/v1/merkavo-cv", {
      method: "POST",
      headers,
      body: JSON.stringify(body),
    });
    return answer.json();
  };
  expect(await reply(OWNER)).toEqual({ text: expect.stringContaining("Elsterwerke Maschinenbau"), reused: false });
  expect(await reply(OWNER)).toMatchObject({ reused: true });
  // The digest is the same made-up one in all three calls, but texts are kept by owner, so another
  // person's file is read anew.
  expect(await reply("u_somebodyelse")).toMatchObject({ reused: false });
});

test.runIf(hasTesseract)("a scan is recognised and read like any text", { timeout: 120_000 }, async () => {
  const { status, profile, rawText } = await upload("scan.pdf");
  expect(status).toBe(200);
  expect(missesOf(profile, resumes["scan.pdf"])).toEqual([]);
  expect(rawText).toContain("Severn Cold Stores");
});

test.each([
  ["unpacks to gigabytes", twiceDeflatedPdf()],
  ["holds a book's worth of text", longTextPdf(3_000)],
])("a small PDF that %s is refused, and takes none of this process's memory", async (_, pdf) => {
  // The peak memory of this process, in kilobytes. It never falls, so even memory that was freed
  // again would show; the limit below is about 300 MB.
  const before = process.resourceUsage().maxRSS;
  // On a busy machine the deadline may come before the limit of memory.
  const { status, error } = await upload("resume.pdf", pdf);
  expect([`422 ${tooHeavy().message}`, `503 ${notJustNow().message}`]).toContain(`${status} ${error}`);
  expect(process.resourceUsage().maxRSS - before).toBeLessThan(300_000);
});

test("a locked file says so", async () => {
  expect(await upload("locked.pdf")).toEqual({
    status: 422,
    error: "This PDF is password-protected. An ATS can't open it either — upload an unlocked copy.",
  });
});
