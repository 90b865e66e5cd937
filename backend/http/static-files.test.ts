/*
 * Writes a small tree of built pages to a temporary folder, starts a test backend on it and checks
 * the replies to real paths: caching, compression, ranges, missing files and redirects. The tests
 * share the folder and the backend and only read from them.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { afterAll, beforeAll, expect, test } from "vitest";
import { type TestBackend, testBackend } from "../testing/backend";

/**
 * Each text tells which file was served. The secret lies one level above the served folder, each
 * digit of the film is its own offset, and the hash in the asset's name has eight characters, the
 * fewest that count as one.
 */
const FILES = {
  "secret.txt": "secret",
  "pages/index.html": "app page",
  "pages/de/index.html": "German page",
  "pages/not-found/index.html": "no page",
  "pages/head.js": "plain",
  "pages/head.js.br": "brotli",
  "pages/head.js.gz": "gzip",
  "pages/assets/main-Ab3_x9Qz.js": "hashed",
  "pages/film.mp4": "0123456789",
};

const folder = mkdtempSync(join(tmpdir(), "zelmora-"));
let backend: TestBackend;
beforeAll(async () => {
  for (const [path, content] of Object.entries(FILES)) {
    mkdirSync(dirname(join(folder, path)), { recursive: true });
    writeFileSync(join(folder, path), content);
  }
  backend = await testBackend({ PAGES_DIR: join(folder, "pages") });
});
afterAll(async () => {
  await backend.services.database.close();
  rmSync(folder, { recursive: true });
});

const get = async (path: string, headers: Record<string, string> = {}) => backend.app.request(path, { headers });

test("a page is asked for again every time, and what carries its version never", async () => {
  const caching = async (path: string) => (await get(`/zelmora/${path}`)).headers.get("cache-control");
  for (const path of ["", "head.js"]) expect(await caching(path)).toBe("no-cache");
  for (const path of ["head.js?v=7", "assets/main-Ab3_x9Qz.js"]) expect(await caching(path)).toContain("immutable");

  // The tag comes from size and time of change, so an untouched file answers its own tag with 304.
  const { headers } = await get("/zelmora/");
  expect(headers.get("content-security-policy")).toMatch(/script-src 'self' 'wasm-unsafe-eval' 'sha256-[^']+';/);
  expect((await get("/zelmora/", { "if-none-match": headers.get("etag") ?? "" })).status).toBe(304);
});

// The order in the browser's header does not matter: br stands last in the first row and still
// wins, because it is tried first.
test.each([
  ["gzip, deflate, br", "br", "brotli"],
  ["gzip, deflate", "gzip", "gzip"],
  ["", null, "plain"],
])("a browser that takes %j gets %s", async (accepted, encoding, body) => {
  const reply = await get("/zelmora/head.js", { "accept-encoding": accepted });
  expect([reply.headers.get("content-encoding"), await reply.text()]).toEqual([encoding, body]);
});

// With ten bytes, "-2" starts at 10 - 2 = 8, an end of 99 is cut to 9, and a start of 10 is
// already outside. Two ranges at once do not fit the pattern, so the whole film is sent.
test.each([
  ["bytes=2-4", 206, "bytes 2-4/10", "234"],
  ["bytes=7-", 206, "bytes 7-9/10", "789"],
  ["bytes=-2", 206, "bytes 8-9/10", "89"],
  ["bytes=8-99", 206, "bytes 8-9/10", "89"],
  ["bytes=10-", 416, "bytes */10", ""],
  ["bytes=0-1,4-5", 200, null, "0123456789"],
])("%s of a film is answered with %i", async (range, ...expected) => {
  const reply = await get("/zelmora/film.mp4", { range });
  expect([reply.status, reply.headers.get("content-range"), await reply.text()]).toEqual(expected);
});

test("what is not there is a 404: a page for a person, never the app page, and nothing from outside", async () => {
  // The encoded slash and backslash survive the parsing of the address and become separators only
  // when the path is decoded, so they test the check that follows decoding. "%E0" is no complete
  // UTF-8 and cannot be decoded at all.
  for (const path of ["missing.js", "de/missing/", "..%2Fsecret.txt", "..%5Csecret.txt", "%E0"]) {
    const reply = await get(`/zelmora/${path}`);
    expect([reply.status, await reply.json()], path).toEqual([404, { error: "There is nothing at this address." }]);
  }
  // Only the Accept header makes the difference between this page and the JSON above.
  const page = await get("/zelmora/missing/", { accept: "text/html,*/*" });
  expect([page.status, await page.text()]).toEqual([404, "no page"]);
});

// The query has to survive the redirect, or the chosen language and route would be lost.
test.each([
  ["/?lang=de", "/zelmora/?lang=de"],
  ["/zelmora?route=jobs", "/zelmora/?route=jobs"],
  ["/zelmora/de?lang=de", "/zelmora/de/?lang=de"],
])("%s leads to %s", async (path, page) => expect((await get(path)).headers.get("location")).toBe(page));
