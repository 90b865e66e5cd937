import { action } from "../actions/action";
import { deleteFilesFirst } from "../heavy/deleting-files";
import { rateLimit } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import { deleteWork, exportWork } from "../store/work";

const ABOUT_FILES = {
  en: "Uploaded files and page pictures are listed without their contents. The files can be downloaded on the account page.",
  de: "Hochgeladene Dateien und Seitenbilder sind ohne ihren Inhalt aufgeführt. Die Dateien lassen sich auf der Kontoseite herunterladen.",
  th: "ไฟล์ที่อัปโหลดและภาพหน้าเอกสารแสดงเป็นรายการโดยไม่มีเนื้อหา ดาวน์โหลดไฟล์ได้ที่หน้าบัญชี",
};

/** All that is kept for an owner, over all their evidences. */
export const ownDataActions = [
  action("ce_export", async (_, { services, ownerKey, account, language }) => {
    await rateLimit(services, "exports", ownerKey);
    return {
      export: {
        exported_at: services.now().toISOString(),
        note: ABOUT_FILES[language],
        account: account && { email: account.email, name: account.display_name, preferences: account.preferences },
        ...(await exportWork(services.database, ownerKey)),
      },
    };
  }),

  action("ce_delete_all", async ({ confirm }, { services: { database }, ownerKey, sender }) => {
    if (confirm !== "DELETE") throw new Refusal(400, "Type DELETE to delete everything.");
    const files = await deleteFilesFirst(database, ownerKey, sender.network);
    return { deleted: { ...(await deleteWork(database, ownerKey)), files } };
  }),
];
