import { createHash } from "node:crypto";
import { z } from "zod";
import {
  type AtsSources,
  type AtsVersion,
  chooseVersionRequestSchema,
  type KeptCheckReply,
  type ReadFileReply,
  readFileRequestSchema,
  type SaveCheckReply,
  type ScreeningVersionReply,
  saveCheckRequestSchema,
} from "../../core/contract/ats";
import { action, adminAct } from "../actions/action";
import { ocrText, saveOcrText } from "../store/ocr-texts";
import { deleteCheck } from "../store/resume-checks";
import { changeResumes, findInWork, markUsed, resumeInWork, saveText } from "../store/resumes";
import { chooseVersion, chosenVersions } from "../store/screening-versions";
import { keepCheck, keptCheck } from "./kept-check";
import { textOfPdf } from "./ocr/text-of-pdf";
import { type Owner, resumeForText, startResume } from "./resume-in-work";

const DEFAULT_VERSION: AtsVersion = "v2";
const nothing = z.object({});

export const atsActions = {
  ce_ats_version: action({
    right: "owner",
    body: nothing,
    async run(_, { services, ownerKey }): Promise<ScreeningVersionReply> {
      const { own, everybody = DEFAULT_VERSION } = await chosenVersions(services.database, ownerKey);
      return { version: own ?? everybody, global: everybody };
    },
  }),

  ce_ats_version_set: adminAct("Screening version changed", {
    body: chooseVersionRequestSchema,
    async run({ version, scope }, { services, ownerKey }) {
      await chooseVersion(services.database, scope === "global" ? "everybody" : ownerKey, version);
      return {};
    },
  }),

  /** Reads a file that the page cannot read itself. */
  ce_ocr: action({
    right: "owner",
    body: readFileRequestSchema,
    async run({ fileBase64, fileSha256 }, { services: { database }, ownerKey }): Promise<ReadFileReply> {
      const known = fileSha256 ? await ocrText(database, ownerKey, fileSha256) : undefined;
      if (known !== undefined) return { text: known, reused: true };
      const text = await textOfPdf(new Uint8Array(Buffer.from(fileBase64, "base64")), ownerKey);
      if (fileSha256) await saveOcrText(database, ownerKey, fileSha256, text);
      return { text, reused: false };
    },
  }),

  ce_ats_save: action({
    right: "owner",
    body: saveCheckRequestSchema,
    run: (made, owner): Promise<SaveCheckReply> =>
      changeResumes(owner.services.database, owner.ownerKey, async () => {
        const { id, startedNewResume } = await resumeOfCheck(owner, made);
        await markUsed(owner.services.database, owner.ownerKey);
        return { history: await keepCheck(owner.services.database, id, made), startedNewResume };
      }),
  }),

  ce_ats_get: action({
    right: "owner",
    body: nothing,
    run: async (_, { services: { database }, ownerKey }): Promise<KeptCheckReply> =>
      keptCheck(database, await resumeInWork(database, ownerKey)),
  }),

  /** What can be checked without choosing a file. The digest finds the uploaded file among the account's others. */
  ce_ats_sources: action({
    right: "owner",
    body: nothing,
    async run(_, { services: { database }, ownerKey }): Promise<AtsSources> {
      const inWork = await findInWork(database, ownerKey);
      if (!inWork?.text) return { original: null, documents: [] };
      // Without a digest the page would take any file of the account; that of a pasted text matches none.
      const sha256 = inWork.file_sha256 ?? createHash("sha256").update(inWork.text).digest("hex");
      return { original: { sha256, filename: inWork.file_name || null }, documents: [] };
    },
  }),

  /** Takes the check away; the résumé and what was made from it stay. */
  ce_ats_clear: action({
    right: "owner",
    body: nothing,
    async run(_, { services: { database }, ownerKey }) {
      const id = await resumeInWork(database, ownerKey);
      if (id) await deleteCheck(database, id);
      return {};
    },
  }),
};

/** A document that was written here belongs to the résumé in work, however its text reads; any other text says itself. */
async function resumeOfCheck(owner: Owner, made: z.output<typeof saveCheckRequestSchema>) {
  const { source, rawText, check, uid, fileSha256 } = made;
  const { database } = owner.services;
  if (source === "ats_resume" || source === "recruiter_resume") {
    const inWork = await findInWork(database, owner.ownerKey);
    return { id: inWork?.id ?? (await startResume(owner)), startedNewResume: false };
  }
  const found = await resumeForText(owner, rawText, uid);
  if (found.isEmpty || source === "upload") {
    await saveText(database, found.id, { text: rawText, fileName: check.fileName ?? "", fileSha256 });
  }
  return found;
}
