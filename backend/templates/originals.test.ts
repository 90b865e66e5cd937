/*
 * Follows an uploaded original through the actions: its pages are sent, listed and fetched, a
 * photo is added, and the look is read from the store. The tests also check that other owners get
 * nothing of it and that an upload meant for one résumé never ends up on another. All of them
 * share one backend, and the later ones build on a new résumé or on requests that are refused.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import type { ActionFields } from "../../core/contract/actions/all";
import { originalLookOf } from "../store/originals";
import { type TestBackend, testBackend } from "../testing/backend";
import { browserOf } from "../testing/browser";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

/**
 * These bytes are no real picture. The test only needs them to come back unchanged.
 */
const JPEG = Buffer.from("a page").toString("base64");
/**
 * Four dark cells and eight white ones make a row of twelve. Sixteen such rows show a dark band at
 * the left, which the first test expects to be read as the layout sidebar-left.
 */
const row = ["#102030", "#102030", "#102030", "#102030", ...Array(8).fill("#ffffff")].join(" ");

/**
 * A valid upload, of which a test changes only the fields it is about. The hash stays the same
 * unless it is replaced, so two uploads count as the same file.
 */
const upload = (changes: Partial<ActionFields<"ce_source_pages">> = {}): ActionFields<"ce_source_pages"> => ({
  fileSha256: "a".repeat(64),
  filename: "resume.pdf",
  transcript: "",
  expectedResumeId: null,
  pages: [{ jpegBase64: JPEG, width: 1240, height: 1754 }],
  colorGrid: Array(16).fill(row),
  ...changes,
});

const [OWNER, STRANGER] = ["u_0123456789abcdef", "u_fedcba9876543210"];
const ask = (action: string, fields: object, ownerKey = OWNER) =>
  browserOf(backend).ask(action, { ownerKey, ...fields });

test("an uploaded original is kept once, with its design, for the résumé in work and its owner alone", async () => {
  const { activeId } = await ask("ce_resume_new", {});
  const { sourceId } = await ask("ce_source_pages", upload({ expectedResumeId: activeId }));
  // The same hash under another name gives the same id, and the list below has one entry with the
  // newer name.
  const again = await ask("ce_source_pages", upload({ filename: "new.pdf" }));
  expect(again).toMatchObject({ status: 200, sourceId, hasPhoto: false });
  expect((await ask("ce_sources", {})).sources).toEqual([{ id: sourceId, filename: "new.pdf", hasDesign: true }]);

  const pageUrls = [`data:image/jpeg;base64,${JPEG}`];
  expect(await ask("ce_source_get", {})).toMatchObject({ source: { id: sourceId, pageUrls } });
  expect(await ask("ce_source_get", { sourceId }, STRANGER)).toMatchObject({ status: 404 });
  expect(await ask("ce_source_get", {}, STRANGER)).toMatchObject({ status: 404 });
  expect((await ask("ce_sources", {}, STRANGER)).sources).toEqual([]);

  const photo = "data:image/png;base64,AAAA";
  expect(await ask("ce_source_photo", { sourceId, photo }, STRANGER)).toMatchObject({ status: 404 });
  expect(await ask("ce_source_photo", { sourceId, photo })).toMatchObject({ status: 200 });
  // Sending the pages again must not lose the photo that was saved in between.
  expect(await ask("ce_source_pages", upload())).toMatchObject({ sourceId, hasPhoto: true });

  const lookFor = (ownerKey: string) => originalLookOf(backend.services.database, ownerKey, activeId);
  expect(await lookFor(OWNER)).toMatchObject({
    sourceId,
    photo,
    design: { source: "original", layout: "sidebar-left" },
  });
  expect(await lookFor(STRANGER)).toBeUndefined();
});

test("a file never lands on another résumé, and odd pages are refused", async () => {
  // The three refusals differ: 409 for a résumé that is not the one in work, 400 for no pages and
  // for a colour grid of the wrong shape.
  expect(await ask("ce_source_pages", upload({ expectedResumeId: "gone" }))).toMatchObject({ status: 409 });
  expect(await ask("ce_source_pages", upload({ pages: [] }))).toMatchObject({ status: 400 });
  expect(await ask("ce_source_pages", upload({ colorGrid: ["#fff"] }))).toMatchObject({ status: 400 });
});

test("nor on a résumé that is deleted while its pages are on their way", async () => {
  const { activeId } = await ask("ce_resume_new", {});
  // Not awaited, so that the résumé can be deleted while the request is still on its way.
  const sending = ask("ce_source_pages", upload({ expectedResumeId: activeId }));
  const { database } = backend.services;
  // Taken before the spy replaces it, so that the mock can go on to the real transaction.
  const { transaction } = database;
  // The résumé is deleted just before the next transaction begins. It was still there when the
  // request was sent, so the refusal must come from a check made later. Only one call is changed.
  vi.spyOn(database, "transaction").mockImplementationOnce(async (...given) => {
    await database.query("delete from resumes where id = $1", [activeId]);
    return transaction(...given);
  });
  expect(await sending).toMatchObject({ status: 409 });
});
