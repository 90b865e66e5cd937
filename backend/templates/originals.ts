/*
 * Keeps the originals that people upload, with a design read from their colours, and gives their
 * pages back. An upload is prepared first, and only then checked and saved in the owner's turn, so
 * that no other upload of the same person comes between check and save. Reading pages goes through
 * a queue of its own. Access rests on the owner key: the store is asked for originals by owner,
 * and pages and photos are reached by an id found that way.
 */
import { MEGABYTE } from "../../core/contract/fields";
import { designOfOriginal, withoutMargins } from "../../core/pages/original-design";
import { portraitAmong } from "../../core/pages/original-portrait";
import { action } from "../actions/action";
import { tooBusy, workQueue } from "../heavy/queue";
import { giveWay } from "../http/give-way";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import type { Database } from "../store/engine/database";
import { bytesOfOtherOriginals, findOriginal, originalsOf, pagesOf, saveOriginal, savePhoto } from "../store/originals";
import { inOwnersTurn } from "../store/owner-keys";
import { findInWork, isInWork, resumeInWork } from "../store/resumes";

const bytesOf = (base64: string) => Buffer.from(base64, "base64");

/** A full shelf, each of its résumés uploaded in several versions. */
const MOST_BYTES_PER_OWNER = 40 * MEGABYTE;

/** Pages are megabytes: whoever asks for them many times at once gets them one after the other. */
const fetching = workQueue({ atOnce: 3, mostWaiting: 60, deadlineMs: 15_000, overdue: tooBusy });

/** An original's pages as data addresses, which a picture shows without a sign-in of its own. */
export function pageUrlsOf(database: Database, sender: Sender, originalId: string): Promise<string[]> {
  // The place in the queue is held until the last page is read. The function does not check whose
  // original it is, so the caller must have found the id for the right owner.
  return fetching(sender, async () => {
    const pageUrls: string[] = [];
    for await (const jpeg of pagesOf(database, originalId)) {
      pageUrls.push(`data:image/jpeg;base64,${Buffer.from(jpeg).toString("base64")}`);
      // Other requests get their chance after each page, not only after the whole original.
      await giveWay(sender.network);
    }
    return pageUrls;
  });
}

/**
 * Counts what the owner already keeps, without the file that is being replaced, so that sending
 * the same file again is not refused for its own size. The size of the coming upload does not
 * count: 39 megabytes let it through, 40 refuse it.
 */
async function refuseWhenFull(database: Database, ownerKey: string, replacedSha256 = ""): Promise<void> {
  if ((await bytesOfOtherOriginals(database, ownerKey, replacedSha256)) >= MOST_BYTES_PER_OWNER)
    throw new Refusal(413, "There is no room for more uploaded originals. Delete a resume that you no longer need.");
}

/**
 * The search includes the owner key, so another person's original gets the same 404 as one that
 * does not exist.
 */
async function ownOriginal(database: Database, ownerKey: string, id: string) {
  const found = await findOriginal(database, ownerKey, id);
  if (!found) throw new Refusal(404, "No uploaded original was found for this resume.");
  return found;
}

/** The résumé a person uploaded, as it looks: its pages, and the design read from them. */
export const originalActions = [
  action("ce_sources", async (_, { services: { database }, ownerKey }) => {
    // There may be no résumé in work; the originals are then asked for with null, and the last
    // field of the answer is empty too.
    const inWork = await findInWork(database, ownerKey);
    const originals = await originalsOf(database, ownerKey, inWork?.id ?? null);
    return {
      // An original is only kept together with its design.
      sources: originals.map(({ id, filename, has_photo }) => ({
        ...{ id, filename, hasDesign: true },
        ...(has_photo && { hasPhoto: true }),
      })),
      resume: inWork && { id: inWork.id, fileName: inWork.file_name, fileSha256: inWork.file_sha256 },
    };
  }),

  action("ce_source_pages", async (fields, { services, ownerKey, sender }) => {
    // What is not named here stays in file and is stored as it came. The named fields are only
    // used to work out the design, the pages and the résumé.
    const { pages, colorGrid, ground, pictures, expectedResumeId, ...file } = fields;
    const { database, now } = services;
    // The portrait is looked for on the first page only. Its box helps to read the design and is
    // returned, if there is one.
    const photoBox = portraitAmong(pictures, pages[0]);
    const original = {
      ...file,
      design: designOfOriginal(ground ? withoutMargins(ground) : colorGrid, photoBox),
      pages: pages.map(({ jpegBase64 }) => bytesOf(jpegBase64)),
    };
    // Gives way before the turn is taken, so that this wait does not hold up the owner's other
    // requests.
    await giveWay(sender.network);
    const saved = await inOwnersTurn(database, ownerKey, async () => {
      // Checked inside the turn, because the person may have opened another résumé since the
      // upload began. Without an expected id the file goes to whichever résumé is in work.
      if (expectedResumeId && !(await isInWork(database, ownerKey, expectedResumeId)))
        throw new Refusal(409, "Another resume is in work now. Open the one this file belongs to and upload it again.");
      await refuseWhenFull(database, ownerKey, file.fileSha256);
      return saveOriginal(database, ownerKey, { ...original, resumeId: await resumeInWork(database, ownerKey) }, now());
    });
    return { sourceId: saved.id, hasPhoto: saved.has_photo, ...(photoBox && { photoBox }) };
  }),

  action("ce_source_photo", async ({ sourceId, photo }, { services: { database }, ownerKey }) => {
    // The photo is saved by id alone, so this search is what keeps strangers from changing it.
    const { id } = await ownOriginal(database, ownerKey, sourceId);
    await refuseWhenFull(database, ownerKey);
    await savePhoto(database, id, photo);
  }),

  action("ce_source_get", async ({ sourceId }, { services: { database }, ownerKey, sender }) => {
    // With a sourceId the list is not read at all, and the original is looked up by that id below.
    // Without one, the first original of the résumé in work is taken.
    const [latest] = sourceId ? [] : await originalsOf(database, ownerKey, await resumeInWork(database, ownerKey));
    const { id, filename } = latest ?? (await ownOriginal(database, ownerKey, sourceId ?? ""));
    return { source: { id, filename, pageUrls: await pageUrlsOf(database, sender, id) } };
  }),
];
