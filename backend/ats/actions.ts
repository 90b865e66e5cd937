/*
 * Answers the workspace actions around a résumé's check: choosing the screening version, reading
 * the text of a PDF, and saving, fetching and clearing the check, along with what it can be run
 * on. Handlers get the sent fields and the asker, and work on the database under the asker's owner
 * key, mostly on the one résumé that is in work. Saving is the longest path: it first settles
 * which résumé a text belongs to, then keeps the check there.
 */
import type { ReadActionFields } from "../../core/contract/actions/all";
import { action, adminAct } from "../actions/action";
import { noteInRun } from "../actions/runs";
import { listDocuments } from "../store/documents";
import { filesOf } from "../store/files";
import { dropUnusedMatches } from "../store/job-matches";
import { ocrText, saveOcrText } from "../store/ocr-texts";
import { inOwnersTurn } from "../store/owner-keys";
import { findReading } from "../store/readings";
import { deleteCheck } from "../store/resume-checks";
import { changeResumes, findInWork, markUsed, resumeInWork, saveText } from "../store/resumes";
import { chooseVersion, screeningVersions } from "../store/screening-versions";
import { keepCheck, keptCheck } from "./kept-check";
import { textOfPdf } from "./ocr/text-of-pdf";
import { ownSkillActions } from "./own-skills";
import { digestOf, keepReading } from "./readings";
import { type Owner, resumeForText, startResume } from "./resume-in-work";

export const atsActions = [
  ...ownSkillActions,

  action("ce_ats_version", (_, { services, ownerKey }) => screeningVersions(services.database, ownerKey)),

  adminAct(
    "ce_ats_version_set",
    ({ version, scope }) =>
      scope === "global"
        ? `Screening changed to ${version.toUpperCase()} for everybody`
        : `Own screening changed to ${version.toUpperCase()}`,
    async ({ version, scope }, { services, ownerKey }) => {
      // The word "everybody" takes the place of an owner key, so one table of choices serves both
      // scopes.
      await chooseVersion(services.database, scope === "global" ? "everybody" : ownerKey, version);
    },
  ),

  action("ce_ocr", async ({ fileBase64, fileSha256 }, asker) => {
    const { services, ownerKey, sender } = asker;
    const { database } = services;
    const known = fileSha256 ? await ocrText(database, ownerKey, fileSha256) : undefined;
    // A kept text is reused only if its reading is still kept too; otherwise the PDF is read
    // again, which restores both.
    if (known !== undefined && (await findReading(database, ownerKey, digestOf(known))))
      return { text: known, reused: true };
    const { text: plain, made } = await textOfPdf(Buffer.from(fileBase64, "base64"), sender);
    // The reading and the saved text must both use this same string: the next call looks the
    // reading up by the digest of the saved text, and would miss it if the plain text were saved
    // instead.
    const text = made.tidyText ?? plain;
    await keepReading(asker, text, made);
    if (fileSha256) await inOwnersTurn(database, ownerKey, () => saveOcrText(database, ownerKey, fileSha256, text));
    return { text, reused: false };
  }),

  action("ce_ats_save", async (made, owner) => {
    // Finding the résumé, marking it used and keeping the check happen inside one `changeResumes`
    // call.
    const saved = await changeResumes(owner.services.database, owner.ownerKey, async () => {
      const { id, startedNewResume } = await resumeOfCheck(owner, made);
      await markUsed(owner.services.database, owner.ownerKey);
      return { history: await keepCheck(owner.services.database, id, made), startedNewResume };
    });
    // Reached only once the check is saved, so a failed save leaves no note in the run.
    await noteInRun(owner, { stage: "check", text: made.rawText, score: { score: made.check.score } });
    return saved;
  }),

  action("ce_ats_get", async (_, owner) =>
    keptCheck(owner, await resumeInWork(owner.services.database, owner.ownerKey)),
  ),

  action("ce_ats_sources", async (_, { services: { database }, ownerKey }) => {
    const inWork = await findInWork(database, ownerKey);
    if (!inWork) return { original: null, documents: [] };
    const documents = (await listDocuments(database, ownerKey, inWork.id)).flatMap(
      ({ id, kind, title, superseded_at }) =>
        !superseded_at && (kind === "ats_resume" || kind === "recruiter_resume") ? { id, kind, title } : [],
    );
    // A résumé without text has no original to offer, but its documents are still listed.
    if (!inWork.text) return { original: null, documents };
    // Without a digest the page would take any file of the account; that of a pasted text matches none.
    const sha256 = inWork.file_sha256 ?? digestOf(inWork.text);
    const files = await filesOf(database, ownerKey);
    const isKept = files.some((file) => file.kind === "resume" && file.sha256 === sha256);
    // `resumeOfCheck` stores an empty file name when the check has none; here that becomes null.
    return { original: { sha256, filename: inWork.file_name || null, isKept }, documents };
  }),

  action("ce_ats_clear", async (_, { services: { database }, ownerKey }) => {
    const id = await resumeInWork(database, ownerKey);
    // With no résumé in work there is nothing to clear, and that is no error.
    if (!id) return;
    await deleteCheck(database, id);
    await dropUnusedMatches(database, ownerKey);
  }),
];

/** A document that was written here belongs to the résumé in work, however its text reads; any other text says itself. */
async function resumeOfCheck(owner: Owner, made: ReadActionFields<"ce_ats_save">) {
  const { source, rawText, check, uid, fileSha256 } = made;
  const { database } = owner.services;
  if (source === "ats_resume" || source === "recruiter_resume") {
    const inWork = await findInWork(database, owner.ownerKey);
    return { id: inWork?.id ?? (await startResume(owner)), startedNewResume: false };
  }
  const found = await resumeForText(owner, rawText, uid);
  // An upload replaces the text and file name even of a résumé that already has them. Any other
  // source fills only an empty one, so pasting does not overwrite what is there.
  if (found.isEmpty || source === "upload") {
    await saveText(database, found.id, { text: rawText, fileName: check.fileName ?? "", fileSha256 });
  }
  return found;
}
