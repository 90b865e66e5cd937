/*
 * Answers an owner's requests to export or delete everything stored under their key. The export
 * walks through the tables batch by batch, shortens repeated pictures, stops at a size limit and
 * lets other requests in between. The deletion needs a typed confirmation and removes the database
 * rows last.
 */
import { hash } from "node:crypto";
import { MEGABYTE } from "../../core/contract/fields";
import { action } from "../actions/action";
import { deleteFilesFirst } from "../heavy/deleting-files";
import { giveWay } from "../http/give-way";
import { rateLimit } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import { callOffMeetings } from "../mail/meetings";
import type { Database } from "../store/engine/database";
import { deleteWork, exportWork } from "../store/work";

const ABOUT_FILES = {
  en: "Uploaded files and page pictures are listed without their contents. The files can be downloaded on the account page.",
  de: "Hochgeladene Dateien und Seitenbilder sind ohne ihren Inhalt aufgeführt. Die Dateien lassen sich auf der Kontoseite herunterladen.",
  th: "ไฟล์ที่อัปโหลดและภาพหน้าเอกสารแสดงเป็นรายการโดยไม่มีเนื้อหา ดาวน์โหลดไฟล์ได้ที่หน้าบัญชี",
};

/** Characters of JSON; room for several hundred applications. The reply is put together in this process. */
const LARGEST_EXPORT = 24 * MEGABYTE;

/** Every version of a résumé holds the portrait: the export shows it once. */
function picturesOnce() {
  // Holds digests instead of the pictures, so the set stays small however large the images are.
  const shown = new Set<string>();
  return (_: string, value: unknown) => {
    if (typeof value !== "string" || !value.startsWith("data:image/")) return value;
    const digest = hash("sha256", value);
    if (shown.has(digest)) return "(the same picture as above)";
    shown.add(digest);
    return value;
  };
}

async function rowsByTable(database: Database, ownerKey: string, { network }: Sender) {
  const exported: Record<string, object[]> = {};
  // One replacer serves the whole export, so a picture repeated in another table is shortened too.
  const once = picturesOnce();
  let length = 0;
  for await (const { table, rows } of exportWork(database, ownerKey)) {
    const json = JSON.stringify(rows, once);
    // Counted after the replacement, so a portrait in ten versions counts once in full and nine
    // times as a short note.
    length += json.length;
    if (length > LARGEST_EXPORT)
      throw new Refusal(
        413,
        "This is too much for one file. Download your packages, then delete the resumes you no longer need.",
      );
    // A table may come in several batches, so later rows are added to the earlier ones.
    exported[table] ??= [];
    // Parsing the JSON again keeps the shortened rows; the originals would bring every picture
    // back.
    exported[table].push(...JSON.parse(json));
    await giveWay(network);
  }
  await giveWay(network);
  return exported;
}

/** All that is kept for an owner, over all their evidences. */
export const ownDataActions = [
  action("ce_export", async (_, { services, ownerKey, account, language, sender }) => {
    // Comes first, so a refused request reads no tables.
    await rateLimit(services, "exports", ownerKey);
    return {
      export: {
        exported_at: services.now().toISOString(),
        note: ABOUT_FILES[language],
        account: account && { email: account.email, name: account.display_name, preferences: account.preferences },
        ...(await rowsByTable(services.database, ownerKey, sender)),
      },
    };
  }),

  action("ce_delete_all", async ({ confirm }, { services, ownerKey, account, sender }) => {
    const { database } = services;
    // The comparison is exact: "delete" in small letters is refused.
    if (confirm !== "DELETE") throw new Refusal(400, "Type DELETE to delete everything.");
    const files = await deleteFilesFirst(database, ownerKey, sender.network);
    if (account) await callOffMeetings(services, account);
    // Comes last: if deleting the files or calling off meetings throws, the rows are still there
    // and the request can be repeated.
    return { deleted: { ...(await deleteWork(database, ownerKey)), files } };
  }),
];
