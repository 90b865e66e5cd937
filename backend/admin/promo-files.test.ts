/*
 * Takes promo files through the running backend: an administrator announces type and size,
 * receives an address for the upload and a public one, puts the bytes there, and they are fetched
 * without signing in. The tests share one backend, database and administrator, so what earlier
 * tests uploaded is still there in later ones. The last test therefore looks at its own files and
 * at the newest audit entries.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { latestAudit } from "../store/audit";
import { tidyUp } from "../store/housekeeping";
import { askingAs, signedInPerson, type TestBackend, testBackend } from "../testing/backend";

let backend: TestBackend;
let ask: ReturnType<typeof askingAs>;
beforeAll(async () => {
  backend = await testBackend();
  const { ownerKey, headers } = await signedInPerson(backend, "admin");
  ask = askingAs(backend, ownerKey, headers);
});
afterAll(() => backend.services.database.close());

/** Larger than a stored part, each byte telling its place. */
const PNG = Buffer.from(Array.from({ length: 1_200_000 }, (_, at) => (at * 7) % 251));
// Overwrites the first eight bytes with the signature of a PNG file; the length stays the same.
// With "latin1" each character becomes one byte, where UTF-8 would make two of the first.
PNG.write("\x89PNG\r\n\x1a\n", "latin1");

const get = (address: string, headers: Record<string, string> = {}) => backend.app.request(address, { headers });

const put = async (address: string, body: Uint8Array<ArrayBuffer>, type: string) =>
  (await backend.app.request(address, { method: "PUT", body, headers: { "content-type": type } })).status;

/**
 * The defaults fit `PNG` exactly, so a test passes only what it wants to be different.
 */
const announce = (contentType = "image/png", size = PNG.length) => ask("ce_ads_upload", { contentType, size });

async function uploaded() {
  const slot = await announce();
  expect(await put(slot.uploadUrl, PNG, "image/png")).toBe(200);
  return slot;
}

test("an uploaded picture is served whole and in parts, and runs nothing", async () => {
  const { uploadUrl, publicUrl } = await uploaded();
  const whole = await get(publicUrl);
  expect(Buffer.from(await whole.arrayBuffer()).equals(PNG)).toBe(true);
  expect(Object.fromEntries(whole.headers)).toMatchObject({
    "content-type": "image/png",
    "x-content-type-options": "nosniff",
    "content-security-policy": "default-src 'none'; sandbox",
  });
  for (const [start, end] of [
    [500_000, 1_100_000],
    [524_288, 524_288],
    [1_199_990, 1_199_999],
  ] as const) {
    // Both ends of an HTTP range are included: 524288-524288 asks for a single byte, and 1199999
    // is the last byte of the file.
    const part = await get(publicUrl, { range: `bytes=${start}-${end}` });
    expect([part.status, part.headers.get("content-range")]).toEqual([206, `bytes ${start}-${end}/1200000`]);
    // `subarray` leaves out its end, hence the 1. The pattern repeats only after 251 bytes, so a
    // part shifted by a few would not be equal.
    expect(Buffer.from(await part.arrayBuffer()).equals(PNG.subarray(start, end + 1))).toBe(true);
  }
  // Its address has done its work.
  expect(await put(uploadUrl, PNG, "image/png")).toBe(410);
});

test.each([
  ["a page under a picture's type", "image/png", Buffer.from("<script>alert(1)</script>"), "image/png", 415],
  ["another type than announced", "image/png", PNG, "text/html", 415],
  ["more than announced", "image/png", Buffer.concat([PNG, PNG]), "image/png", 413],
  ["less than announced", "image/png", PNG.subarray(0, 900_000), "image/png", 400],
])("%s is refused and leaves nothing", async (_, announced, body, type, status) => {
  const { uploadUrl, publicUrl, path } = await announce(announced);
  // The size announced is that of `PNG` in each row, 1,200,000 bytes, against which the doubled
  // body has 2,400,000 and the cut one 900,000. The page is shorter than announced as well, yet
  // gets 415 and not 400: its content is judged before its missing length.
  expect(await put(uploadUrl, body, type)).toBe(status);
  expect((await get(publicUrl)).status).toBe(404);
  // The 404 alone could hide parts of an upload that broke off, so the table itself is asked.
  // `select from` names no columns, but in PostgreSQL each part left over would still come back as
  // an empty row.
  const parts = await backend.services.database.query("select from promo_file_parts where file_id = $1", [path]);
  expect(parts).toEqual([]);
});

test("types and sizes have their limits, and only administrators upload", async () => {
  expect((await announce("text/html")).status).toBe(400);
  // An image type too, but one that can carry scripts, so it is refused like a page.
  expect((await announce("image/svg+xml")).status).toBe(400);
  // One byte over 8 MiB is too much for a picture, while a video of 50 MiB is accepted.
  expect((await announce("image/png", 8 * 1_048_576 + 1)).status).toBe(413);
  expect((await announce("video/mp4", 50 * 1_048_576)).kind).toBe("video");
  const { ownerKey, headers } = await signedInPerson(backend);
  expect(
    (await askingAs(backend, ownerKey, headers)("ce_ads_upload", { contentType: "image/png", size: 9 })).status,
  ).toBe(403);
});

test("a file that visitors are shown stays; one that nobody saved goes, at once or after a day", async () => {
  const { services, clock } = backend;
  // Three equal files with different fates: the first is named in the saved advertising, the
  // second is deleted by hand, the third is left for housekeeping.
  const [shown, dropped, forgotten] = [await uploaded(), await uploaded(), await uploaded()];
  const media = {
    id: "u-1",
    kind: "image",
    path: shown.path,
    url: shown.publicUrl,
    shape: "tall",
    label: "Ours",
    kicker: "",
    title: "",
    text: "",
    ctaLabel: "Read on",
    ctaHref: "javascript:alert(1)",
  };
  const ads = {
    videos: { items: ["zelmora-intro-45s"], advance: "end", seconds: 30 },
    cards: { items: ["u-1"], seconds: 8 },
    media: [media],
  };
  // Saving the advertising puts `shown` to use. The script address of its link is emptied, and the
  // rest of the change is kept rather than refused.
  expect((await ask("ce_app_settings_set", { ads })).ads.media[0].ctaHref).toBe("");

  const remove = async ({ path }: { path: string }) => (await ask("ce_ads_delete", { path })).status;
  // The order matters: the file in use is answered with 404 and stays, the dropped one goes, and
  // asking for it again finds nothing.
  expect([await remove(shown), await remove(dropped), await remove(dropped)]).toEqual([404, 200, 404]);
  // Only the date handed over is two days ahead; the backend's clock stands still. `shown` is as
  // old as `forgotten` and stays because the settings name it.
  await tidyUp(services.database, new Date(clock.now.getTime() + 2 * 86_400_000));
  const left = await Promise.all([shown, dropped, forgotten].map(async (file) => (await get(file.publicUrl)).status));
  expect(left).toEqual([200, 404, 404]);

  const acts = (await latestAudit(services.database, 5)).map(({ action }) => action);
  // The newest entry comes first. A single deletion stands directly above the saved advertising,
  // so the two refused removals left no entry.
  expect(acts.slice(0, 2)).toEqual(["Promo file deleted", "Advertising changed"]);
});
