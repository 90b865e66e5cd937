import type { CvRecord } from "../../../core/contract/resume";
import type { TailoringRun } from "../../../core/contract/tailoring";
import { LANGUAGE_CODES, type LanguageCode } from "../../../core/text/language";
import { cvApi } from "../../access/cv-api";
import type { OriginalFile } from "../../intake/original-file";

// not translated: names of files, in the document's language
const WITH_LETTER: Record<LanguageCode, string> = { en: "application", de: "Bewerbung", th: "ใบสมัครงาน" };
const NAMELESS: Record<LanguageCode, string> = { en: "Resume", de: "Lebenslauf", th: "เรซูเม่" };

const fileName = (...parts: string[]) => parts.filter(Boolean).join("_").replace(/\s+/g, "_");

/** The writers of PDFs are large, and most people look before they download. */
const writers = () => import("./pdf-files");

/**
 * Saves the copy as a PDF, or the person's own résumé in its place, behind the letter if one is given. Gives back the
 * file's name, or nothing where the person printed it themselves. The copy's document holds what was edited by hand.
 */
export async function downloadCopy(run: TailoringRun, letter: string, own?: OriginalFile): Promise<string | undefined> {
  const language = LANGUAGE_CODES.find((code) => code === run.doc.language) ?? "en";
  const name = fileName(run.cv.name || NAMELESS[language], run.job.company, letter && WITH_LETTER[language]);
  const { saveDesigned, saveOwn } = await writers();
  const outcome = await (own ? saveOwn(run, own, letter, name) : saveDesigned(run, letter, name));

  const { generatedCvId } = run;
  const pdfDownloadType = letter ? "cover_letter_plus_cv" : "cv_only";
  // The person has the file, whether or not these arrive.
  cvApi("save_download_prefs", { generatedCvId, cvOnlySelected: !letter, pdfDownloadType }).catch(() => {});
  cvApi("complete", { generatedCvId }).catch(() => {});
  return outcome && "printed" in outcome ? undefined : `${name}.pdf`;
}

export async function downloadGerman(cv: CvRecord): Promise<void> {
  const { saveRecord } = await writers();
  await saveRecord(cv, fileName(cv.name || NAMELESS.de, "DE"));
}
