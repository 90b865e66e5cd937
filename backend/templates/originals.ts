import { designOfOriginal } from "../../core/pages/original-design";
import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import type { Database } from "../store/engine/database";
import { findOriginal, originalsOf, pagesOf, saveOriginal, savePhoto } from "../store/originals";
import { isInWork, resumeInWork } from "../store/resumes";

const bytesOf = (base64: string) => Buffer.from(base64, "base64");

async function ownOriginal(database: Database, ownerKey: string, id: string) {
  const found = await findOriginal(database, ownerKey, id);
  if (!found) throw new Refusal(404, "No uploaded original was found for this resume.");
  return found;
}

/** The résumé a person uploaded, as it looks: its pages, and the design read from them. */
export const originalActions = [
  action("ce_sources", async (_, { services: { database }, ownerKey }) => {
    const originals = await originalsOf(database, ownerKey, await resumeInWork(database, ownerKey));
    // An original is only kept together with its design.
    return { sources: originals.map(({ id, filename }) => ({ id, filename, hasDesign: true })) };
  }),

  action("ce_source_pages", async ({ pages, colorGrid, expectedResumeId, ...file }, { services, ownerKey }) => {
    const { database, now } = services;
    if (expectedResumeId && !(await isInWork(database, ownerKey, expectedResumeId)))
      throw new Refusal(409, "Another resume is in work now. Open the one this file belongs to and upload it again.");
    const original = {
      ...file,
      resumeId: await resumeInWork(database, ownerKey),
      design: designOfOriginal(colorGrid),
      pages: pages.map(({ jpegBase64 }) => bytesOf(jpegBase64)),
    };
    const saved = await saveOriginal(database, ownerKey, original, now());
    return { sourceId: saved.id, hasPhoto: saved.has_photo };
  }),

  action("ce_source_photo", async ({ sourceId, photo }, { services: { database }, ownerKey }) => {
    const { id } = await ownOriginal(database, ownerKey, sourceId);
    await savePhoto(database, id, photo);
  }),

  action("ce_source_get", async ({ sourceId }, { services: { database }, ownerKey }) => {
    const [latest] = sourceId ? [] : await originalsOf(database, ownerKey, await resumeInWork(database, ownerKey));
    const { id, filename } = latest ?? (await ownOriginal(database, ownerKey, sourceId ?? ""));
    const pages = await pagesOf(database, id);
    const pageUrls = pages.map((jpeg) => `data:image/jpeg;base64,${Buffer.from(jpeg).toString("base64")}`);
    return { source: { id, filename, pageUrls } };
  }),
];
