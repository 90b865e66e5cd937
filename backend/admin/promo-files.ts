/*
 * Takes promo files from administrators and hands them out to visitors. The upload action records
 * type, size and the hash of a fresh token, and answers with an address that holds the token. A
 * PUT to that address claims the record and stores the body part by part; a GET on the public path
 * streams the bytes back. The record must exist before the PUT and is finished once the byte count
 * matches. A failure after the claim deletes it, so another try starts with a new announcement.
 */
import { type Context, Hono } from "hono";
import { MOST_PROMO_BYTES, type PromoType, promoKindOf } from "../../core/contract/promo";
import { adminAct } from "../actions/action";
import { storing } from "../heavy/storing";
import { giveWay } from "../http/give-way";
import { rangedReply } from "../http/ranged-reply";
import { Refusal } from "../http/refusal";
import { bodyParts } from "../http/request-body";
import { networkOf } from "../http/sender";
import { streamOf } from "../http/stream-of";
import type { Services } from "../services";
import { hashOfToken, newKey, newToken } from "../sign-in/tokens";
import {
  addPromoPart,
  announcePromoFile,
  claimPromoUpload,
  deletePromoFile,
  findPromoFile,
  finishPromoFile,
  PROMO_PART_BYTES,
  type PromoFile,
  promoBytes,
} from "../store/promo-files";

export const PROMO_FILES_PATH = "/functions/v1/promo-files";
const ADDRESS_HOLDS_MS = 60 * 60_000;

/** How files of each type begin, in hexadecimal digits. */
const SIGNATURES: Record<PromoType, RegExp> = {
  "video/mp4": /^.{8}66747970/,
  "video/webm": /^1a45dfa3.*7765626d/,
  "image/webp": /^52494646.{8}57454250/,
  "image/png": /^89504e470d0a1a0a/,
  "image/jpeg": /^ffd8ff/,
};
const SIGNATURE_BYTES = 64;

/** An administrator announces a file, sends its bytes to an address of its own, and deletes it when it has had its day. */
export const promoFileActions = [
  adminAct("ce_ads_upload", "Promo file uploaded", async ({ contentType, size }, { services: { database, now } }) => {
    const kind = promoKindOf(contentType);
    if (size > MOST_PROMO_BYTES[kind]) throw new Refusal(413, "This file is too large for the promo panels.");
    // The path is public, the token is not: the database is given the token's hash, and the PUT
    // hashes what it receives to find the record.
    const [path, token] = [newKey(""), newToken()];
    await announcePromoFile(database, { id: path, mime: contentType, bytes: size }, hashOfToken(token), now());
    return {
      uploadUrl: `${PROMO_FILES_PATH}/uploads/${token}`,
      publicUrl: `${PROMO_FILES_PATH}/${path}`,
      path,
      kind,
    };
  }),

  adminAct("ce_ads_delete", "Promo file deleted", async ({ path }, { services: { database } }) => {
    if (!(await deletePromoFile(database, path)))
      throw new Refusal(404, "This file is gone already, or visitors are still shown it.");
  }),
];

export function promoFileCalls(services: Services) {
  const { database, now } = services;
  return new Hono()
    .put("/uploads/:token", async (c) => {
      const announcedAfter = new Date(now().getTime() - ADDRESS_HOLDS_MS);
      const file = await claimPromoUpload(database, hashOfToken(c.req.param("token")), announcedAfter);
      if (!file) throw new Refusal(410, "This upload has run out. Choose the file again.");
      try {
        await storing(services, { network: networkOf(c), ownerKey: null, isSignedIn: true }, () => keep(c, file));
      } catch (failure) {
        await deletePromoFile(database, file.id);
        throw failure;
      }
      return c.json({});
    })

    .get("/:path", async (c) => {
      const file = await findPromoFile(database, c.req.param("path"));
      if (!file) throw new Refusal(404, "This file is not there any more.");
      // Browsers may keep a copy for 31,536,000 seconds, which is 365 days, without asking again,
      // so deleting a file does not call back the copies they hold.
      const headers = new Headers({
        "Content-Type": file.mime,
        "Cache-Control": "public, max-age=31536000, immutable",
        // Opened by itself it is a picture or a film, whatever else somebody has hidden in it.
        "Content-Security-Policy": "default-src 'none'; sandbox",
      });
      return rangedReply(c, headers, {
        tag: `"${file.id}"`,
        bytes: file.bytes,
        read: (stretch) => streamOf(promoBytes(database, file.id, stretch), networkOf(c)),
      });
    });

  /** Stores the bytes as they arrive. */
  async function keep(c: Context, { id, mime, bytes }: PromoFile): Promise<void> {
    if (c.req.header("content-type") !== mime) throw wrongType();
    let part = 0;
    let stored = 0;
    for await (const content of partsOf(c, bytes)) {
      // Comes before the first part is stored, so a wrong kind leaves no bytes behind. 64 bytes
      // give at most 128 digits for the patterns to look at.
      if (part === 0 && !SIGNATURES[mime].test(content.toString("hex", 0, SIGNATURE_BYTES))) throw wrongType();
      await giveWay(networkOf(c));
      // Must finish before the loop goes on, because partsOf fills the same buffer again for the
      // next part.
      await addPromoPart(database, id, part++, content);
      stored += content.length;
    }
    if (stored !== bytes) throw new Refusal(400, "The upload did not arrive whole. Try again.");
    await finishPromoFile(database, id);
  }
}

const wrongType = () => new Refusal(415, "This is not the kind of file that its name says. Choose another one.");

/** The body in parts of the size that they are stored in. One at a time is in memory, always in the same place. */
async function* partsOf(c: Context, bytes: number): AsyncGenerator<Buffer> {
  const { hold } = c.get("intake");
  const part = Buffer.alloc(PROMO_PART_BYTES);
  let filled = 0;
  for await (const arrived of bodyParts(c, bytes)) {
    for (let taken = 0; taken < arrived.length; ) {
      // A view on the arrived bytes, copied until either side runs out. With parts of 10, arrivals
      // of 7 and 8 bytes go like this: 7 are copied, then 3 complete a part, the remaining 5 start
      // the next one and leave as the short last part.
      const copied = Buffer.from(arrived.buffer, arrived.byteOffset, arrived.length).copy(part, filled, taken);
      taken += copied;
      filled += copied;
      if (filled < part.length) break;
      yield part;
      // Runs when the consumer asks for more, thus after the part was stored, and needs `filled`
      // before it is reset.
      hold(-filled);
      filled = 0;
    }
  }
  // Cuts off what an earlier part left further back in the buffer.
  if (filled) yield part.subarray(0, filled);
}
