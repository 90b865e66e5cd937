import { isSameResume } from "../../core/ats/same-resume";
import type { ResumeShelf } from "../../core/contract/ats";
import type { LanguageCode } from "../../core/text/language";
import { action } from "../actions/action";
import { keptCheck } from "../ats/kept-check";
import { MOST_RESUMES, resumeForText, startResume } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import type { Database } from "../store/engine/database";
import {
  changeResumes,
  countUpdate,
  deleteResume,
  findInWork,
  findResume,
  putInWork,
  type ResumeRow,
  resumeInWork,
  saveText,
  shelfRows,
  wasOnlyChecked,
} from "../store/resumes";

/** The shelf: which résumés an owner keeps, and which one is in work. */
export const resumeActions = [
  action("ce_resumes", (_, { services, ownerKey, language }) => shelfOf(services.database, ownerKey, language)),

  action("ce_resume_new", (_, owner) =>
    changeResumes(owner.services.database, owner.ownerKey, async () => ({ activeId: await startResume(owner) })),
  ),

  action("ce_resume_keep", async (_, { services, ownerKey }) => ({
    activeId: await resumeInWork(services.database, ownerKey),
  })),

  action("ce_resume_open", async ({ id }, owner) => {
    const { ownerKey } = owner;
    const { database } = owner.services;
    await changeResumes(database, ownerKey, async () => {
      await ownResume(database, ownerKey, id);
      await putInWork(database, ownerKey, id);
    });
    return keptCheck(owner, id);
  }),

  action("ce_resume_delete", ({ id }, { services: { database }, ownerKey, language }) =>
    changeResumes(database, ownerKey, async () => {
      if (id === (await resumeInWork(database, ownerKey)))
        throw new Refusal(409, "This resume is in work. Open another one first, then delete it.");
      await deleteResume(database, ownerKey, id);
      return shelfOf(database, ownerKey, language);
    }),
  ),

  /** The id stands in every PDF that was sent to an employer, so it tells something to its owner only. */
  action("ce_resume_identify", async ({ uid }, { services, ownerKey, language }) => {
    const resume = await findResume(services.database, ownerKey, uid);
    return resume
      ? { known: true, resume: { uid, title: titleOf(resume.file_name, language), updates: resume.updates } }
      : { known: false };
  }),

  action("ce_resume_update_start", ({ uid }, { services: { database }, ownerKey }) =>
    changeResumes(database, ownerKey, async () => {
      const resume = await ownResume(database, ownerKey, uid);
      const checked = await findInWork(database, ownerKey);
      await putInWork(database, ownerKey, uid);
      await countUpdate(database, uid);
      // The file that came back was checked on a place of its own, which the update has no use for.
      const isItsFile = checked && checked.id !== uid && isSameResume(checked.text, resume.text);
      if (isItsFile && (await wasOnlyChecked(database, checked.id))) await deleteResume(database, ownerKey, checked.id);
      return { activeId: uid };
    }),
  ),

  action("ce_resume_prepare", ({ cvText, fileName }, owner) =>
    changeResumes(owner.services.database, owner.ownerKey, async () => {
      const { id, startedNewResume } = await resumeForText(owner, cvText);
      await saveText(owner.services.database, id, { text: cvText, fileName });
      return { startedNewResume, activeId: id };
    }),
  ),

  action("ce_evidence_start", ({ intent }, owner) =>
    changeResumes(owner.services.database, owner.ownerKey, async () => {
      const inWork = await findInWork(owner.services.database, owner.ownerKey);
      const makesAnother = intent === "new" && inWork !== undefined && !inWork.is_new;
      // After "created" the page drops the résumé that was just checked on it, so a first one is never called that.
      return makesAnother
        ? { action: "created", evidenceId: await startResume(owner) }
        : { action: "opened", evidenceId: inWork?.id ?? (await startResume(owner)) };
    }),
  ),
];

async function ownResume(database: Database, ownerKey: string, id: string): Promise<ResumeRow> {
  const resume = await findResume(database, ownerKey, id);
  if (!resume) throw new Refusal(404, "This resume is not on your shelf any more.");
  return resume;
}

async function shelfOf(database: Database, ownerKey: string, language: LanguageCode): Promise<ResumeShelf> {
  const rows = await shelfRows(database, ownerKey);
  return {
    resumes: rows.map((row) => ({
      id: row.id,
      label: titleOf(row.file_name, language),
      score: row.score,
      headline: row.headline ?? "",
      role: "",
      checkedAt: row.checked_at ?? "",
    })),
    activeId: await resumeInWork(database, ownerKey),
    max: MOST_RESUMES,
  };
}

const UNTITLED: Record<LanguageCode, string> = { en: "Your resume", de: "Ihr Lebenslauf", th: "เรซูเม่ของคุณ" };

function titleOf(fileName: string, language: LanguageCode): string {
  return fileName.replace(/\.\w{2,4}$/, "") || UNTITLED[language];
}
