/*
 * Prints real PDFs with a real browser and reads them back. Some tests go through the HTTP action
 * as a signed-in person; others call printPage or withBrowser directly, to reach deadlines, a
 * missing browser and pages that no résumé would produce. They share one backend, one running
 * browser and a small server on this machine that notes every request it gets, so that a page
 * reaching out can be noticed.
 */
import { mkdtempSync, rmSync, symlinkSync } from "node:fs";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { setTimeout } from "node:timers/promises";
import { getDocument } from "pdfjs-dist/legacy/build/pdf.mjs";
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { atsReadPdf } from "../../core/ats/pdf-text";
import { RT_CATALOG } from "../../core/pages/catalogue/catalogue";
import { rtSampleDoc } from "../../core/pages/catalogue/sample-document";
import { tlWithCoverLetter } from "../../core/resume/cover-letter";
import { signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { closeBrowser, withBrowser } from "./browser";
import { printPage } from "./print-page";
import { hugePicture } from "./testing/huge-picture";

// A browser has to start.
vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 });

const RESUME_ID = "0b0f6f0e-1111-4222-8333-444455556666";
/**
 * Direct calls skip the HTTP layer, which would otherwise say who is asking.
 */
const SENDER = { network: "", ownerKey: null, isSignedIn: false };

let backend: TestBackend;
let headers: Record<string, string>;
let ownerKey: string;
const pages = mkdtempSync(join(tmpdir(), "zelmora-pages-"));

/** Where nothing of a résumé may lead. */
const reached: string[] = [];
/**
 * It answers at once, so a request that does get through is noted and does not keep the page
 * waiting.
 */
const trap = createServer((request, response) => {
  reached.push(request.url ?? "");
  response.end();
});
/**
 * Known only once the server listens, so the tests must read it while they run, not while they are
 * declared.
 */
let address = "";

beforeAll(async () => {
  // The fonts are linked, not copied. Removing the folder at the end removes the link and leaves
  // the fonts alone.
  symlinkSync(resolve("node_modules/@fontsource"), join(pages, "fonts"));
  backend = await testBackend({ PAGES_DIR: pages, CHROMIUM: process.env.CHROMIUM ?? "" });
  ({ headers, ownerKey } = await signedInPerson(backend));
  // Port 0 lets the system choose a free one, so that runs side by side do not collide.
  await new Promise<void>((listening) => trap.listen(0, "127.0.0.1", listening));
  address = `127.0.0.1:${(trap.address() as AddressInfo).port}`;
});
// Emptied in place, because the server keeps adding to this same array.
beforeEach(() => void reached.splice(0));
// Without this call the browser would stay for its idle minute.
afterAll(async () => {
  await closeBrowser();
  trap.close();
  rmSync(pages, { recursive: true });
  await backend.services.database.close();
});

/**
 * The last two parameters let a test ask another backend or as another person.
 */
async function ask(body: object, from = backend, as = headers) {
  const request = { method: "POST", headers: as, body: JSON.stringify({ action: "ce_resume_pdf", ...body }) };
  const reply = await from.app.request("/functions/v1/merkavo-cv", request);
  return { status: reply.status, ...(await reply.json()) };
}

/**
 * Joins the pages with form feeds, so that splitting at them gives the number of pages. Items
 * without text of their own add nothing. pdf.js wants a plain Uint8Array and may take over its
 * memory, so it gets a copy.
 */
async function textOf(pdf: Uint8Array): Promise<string> {
  const file = await getDocument({ data: new Uint8Array(pdf), verbosity: 0 }).promise;
  const texts: string[] = [];
  // pdf.js counts pages from 1.
  for (let number = 1; number <= file.numPages; number++) {
    const { items } = await (await file.getPage(number)).getTextContent();
    texts.push(items.map((item) => ("str" in item ? item.str + (item.hasEOL ? "\n" : " ") : "")).join(""));
  }
  return texts.join("\f");
}

test("a saved résumé is printed in the design it wears, only for its owner", async () => {
  const { database, now } = backend.services;
  const doc = { ...rtSampleDoc("long"), template: RT_CATALOG[6] };
  // The rows are written straight into the database, so the test depends on no other action to
  // save a résumé.
  await database.query("insert into resumes (id, owner_key, created_at) values ('r1', $1, $2)", [ownerKey, now()]);
  await database.query(
    `insert into documents (id, owner_key, resume_id, kind, title, content, created_at)
     values ('d1', $1, 'r1', 'recruiter_resume', 'Résumé: ศิริพร', $2, $3)`,
    [ownerKey, JSON.stringify({ doc, resumeUid: RESUME_ID }), now()],
  );
  const { status, pdf, pages, filename } = await ask({ id: "d1" });
  // The colon and the space in the title become one underscore, while accented and Thai letters
  // stay.
  expect({ status, filename }).toEqual({ status: 200, filename: "Résumé_ศิริพร.pdf" });
  const text = await textOf(Buffer.from(pdf, "base64"));
  // The number of pages in the reply must be the number that the file really has.
  expect(text.split("\f")).toHaveLength(pages);
  expect(text).toContain(doc.identity.headline);
  const read = await atsReadPdf(Buffer.from(pdf, "base64"), { getDocument });
  // The id stored beside the document must be found again inside the PDF.
  expect(read.resumeUid).toBe(RESUME_ID);

  // A document sent along with the id is printed in place of the stored one, and the file name
  // still comes from the stored title.
  const letter = await ask({ id: "d1", doc: tlWithCoverLetter(rtSampleDoc(), "Dear team,\n\nKind regards\nMara") });
  expect(letter.filename).toBe("Résumé_ศิริพร-with-cover-letter.pdf");
  expect(await textOf(Buffer.from(letter.pdf, "base64"))).toContain("Kind regards\nMara");

  const stranger = await signedInPerson(backend);
  // Somebody else's document and one that does not exist are answered alike.
  expect(await ask({ id: "d1" }, backend, stranger.headers)).toMatchObject({ status: 404 });
  expect(await ask({ id: "d2" })).toMatchObject({ status: 404 });
});

/**
 * Each such section starts a page, so 301 of them make one page more than the limit of 300.
 */
const pageOfItsOwn = { type: "text", items: ["Words"], breakBefore: true };

test.each([
  ["more pages than are printed", Array(301).fill(pageOfItsOwn), "", "longer than 300 pages"],
  ["letters taller than the page", [pageOfItsOwn], ".rt-text{line-height:400mm}", "no room"],
  ["more columns than a line has letters", [{ type: "table", rows: [Array(300).fill("m")] }], "", "no room"],
  ["a line wider than the page", [pageOfItsOwn], ".rt-text{white-space:nowrap;font-size:90mm}", "no room"],
])("%s: a refusal, not a PDF with less in it", async (_what, sections, css, sentence) => {
  // The row's css takes the place of the catalogue design's own; the rest of that design stays.
  const reply = await ask({ doc: { ...rtSampleDoc("short", false), sections }, template: { ...RT_CATALOG[0], css } });
  expect(reply).toMatchObject({ status: 422, error: expect.stringContaining(sentence) });
});

test("a text that would hold the backend while its page is put together is refused unprinted", async () => {
  // There are no sections, so the two million characters in the photo field alone must lead to the
  // refusal.
  const doc = { identity: { name: "A", photo: "<".repeat(2_000_000) }, sections: [] };
  expect(await ask({ doc })).toMatchObject({ status: 422, error: expect.stringContaining("too large to print") });
});

// The memory of a page is read from /proc, which only Linux has.
test.runIf(process.platform === "linux")("a page that takes gigabytes is ended", async () => {
  const doc = { identity: { name: "A", photo: hugePicture() }, sections: [] };
  // On a busy machine its deadline comes first.
  expect([422, 503]).toContain((await ask({ doc })).status);
});

test("a page that never lets go is ended at the deadline, and others are printed meanwhile", async () => {
  const { settings } = backend.services;
  const deadline = new AbortController();
  // The next deadline asked for is one that the test ends by hand; the ones after it are real.
  const timeout = vi.spyOn(AbortSignal, "timeout").mockReturnValueOnce(deadline.signal);
  const endless = printPage('<html data-rt-ready="1"><script>for (;;);</script>', settings, SENDER);
  // The first print must have taken its signal before the mock is removed, or it would get a real
  // deadline.
  await vi.waitUntil(() => timeout.mock.calls.length, { timeout: 50_000 });
  timeout.mockRestore();
  // Printed while the endless page still runs, which shows that one stuck page does not block the
  // others.
  expect(await printPage('<html data-rt-ready="1">', settings, SENDER)).toMatchObject({ pages: 1 });
  // After the deadline withBrowser waits eight seconds more before it ends the browser, which fits
  // into the fifteen allowed below. If those run out first, the race resolves and the test fails.
  deadline.abort();
  // Sooner than the driver would give up by itself.
  await expect(Promise.race([endless, setTimeout(15_000)])).rejects.toMatchObject({ status: 503 });
});

test("a browser that no longer answers is ended, and the next one prints", async () => {
  const { settings } = backend.services;
  const deadline = new AbortController();
  const timeout = vi.spyOn(AbortSignal, "timeout").mockReturnValueOnce(deadline.signal);
  // As it looks when the browser hangs: nothing that is asked of it comes back.
  const hung = withBrowser(settings, SENDER, () => new Promise(() => {}));
  await vi.waitUntil(() => timeout.mock.calls.length, { timeout: 50_000 });
  timeout.mockRestore();
  // Eight seconds later the process is killed, and only when the browser is disconnected does the
  // work fail with 503.
  deadline.abort();
  await expect(hung).rejects.toMatchObject({ status: 503 });
  // The ended browser was forgotten as it disconnected, so this print starts a new one.
  expect(await printPage('<html data-rt-ready="1">', settings, SENDER)).toMatchObject({ pages: 1 });
});

test("without a browser the person is told to print by themselves", async () => {
  // A path given in the settings is used without looking whether it exists, so here it is the
  // launch that fails.
  const settings = { ...backend.services.settings, chromium: "/no/such/browser" };
  // A browser that still runs would be lent whatever the settings say, and the wrong path would
  // never be tried.
  await closeBrowser();
  await expect(printPage("", settings, SENDER)).rejects.toMatchObject({ status: 503 });
});

test("a hostile résumé in a hostile design is printed as the text it is, and reaches nothing", async () => {
  const doc = rtSampleDoc("short", false);
  // It closes a script element early, opens one of its own and adds a picture, so it would do
  // something wherever it were put into the page unescaped.
  const attack = `</script><script>fetch("http://${address}/script")</script><img src="http://${address}/picture">`;
  doc.identity = { name: attack, headline: attack, photo: `http://${address}/photo` };
  // Three ways out of a style: in CSS a backslash before the r still gives url, image-set loads an
  // address without that word, and the last closes the style element to add a picture.
  const css = [
    `.rt-name{background:u\\rl(http://${address}/css)}`,
    `.rt-name{background:image-set("http://${address}/set" 1x)}`,
    `</style><img src="http://${address}/style">`,
  ];
  const { status, pdf } = await ask({ doc, template: { ...RT_CATALOG[0], css: css.join("") } });
  expect(status).toBe(200);
  // The words of the script must be on the page: it was neither run nor dropped.
  expect(await textOf(Buffer.from(pdf, "base64"))).toContain("fetch(");
  expect(reached).toEqual([]);
});

test("the printing browser itself reaches no address and no file, should a page ever ask for one", async () => {
  // This page goes to printPage directly, past everything that makes a résumé into a page, so only
  // the limits of the browser and of the print itself are tested. It tries pictures, frames, a
  // socket, a window and fetches.
  const html = `<!doctype html><html data-rt-ready="1"><title>Open</title>
    <img src="http://${address}/picture"><iframe src="file:///etc/hosts"></iframe><iframe src="http://${address}/frame"></iframe>
    <p id="told"></p><script>
      new WebSocket("ws://${address}/socket");
      open("http://${address}/window");
      Promise.allSettled([fetch("http://${address}/fetch"), fetch("file:///etc/hosts")])
        .then((all) => { told.textContent = all.map(({ status }) => status).join(" "); });
    </script>`;
  const { pdf } = await printPage(html, backend.services.settings, SENDER);
  const text = await textOf(pdf);
  // This also proves that the script ran: without it the paragraph would be empty, and the silence
  // of the server would say nothing.
  expect(text).toContain("rejected rejected");
  // A hosts file usually names localhost, so the word would show that the frame had opened the
  // file.
  expect(text).not.toContain("localhost");
  expect(reached).toEqual([]);
});
