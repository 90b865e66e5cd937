/*
 * Builds and saves the PDFs of a download. A designed copy goes to ceTemplatePdf, while a record
 * is drawn by buildCvPdfDoc. The person's own file is saved as it came, or joined behind a letter
 * made by letterPdf. The saving functions add ".pdf" themselves, so names are passed without it.
 */
import type { CvRecord } from "../../../core/contract/resume";
import type { TailoringRun } from "../../../core/contract/tailoring";
import { withLetterInFront } from "../../../core/pages/application";
import { rtTemplateOf } from "../../../core/pages/worn-design";
import { saveFile } from "../../common/files";
import { zmLib } from "../../common/libraries";
import { buildCvPdfDoc } from "../../documents/pdf/cv";
import { letterPages } from "../../documents/pdf/letter";
import { pdfBytes, savePdf } from "../../documents/pdf/write";
import type { OriginalFile } from "../../intake/original-file";
import { ceTemplatePdf, isOutOfReach } from "../../templates/server-pdf";
import { withLetterBefore } from "./own-pages";

export function saveDesigned(run: TailoringRun, letter: string, name: string) {
  const { tailoredDeliverableId: id, doc, portrait } = run;
  // The outcome is returned as it is, because downloadCopy looks in it for "printed".
  return ceTemplatePdf({
    id,
    ...(letter ? withLetterInFront(doc, { text: letter, portrait }) : { doc, template: rtTemplateOf(doc) }),
    title: name,
    fileName: `${name}.pdf`,
    sendDoc: true,
    sendTemplate: true,
  });
}

async function letterPdf({ tailoredDeliverableId: id, doc, cv, portrait }: TailoringRun, text: string, title: string) {
  const alone = withLetterInFront(doc, { text, portrait }, true);
  try {
    return (await ceTemplatePdf({ id, ...alone, sendDoc: true, sendTemplate: true, bytesOnly: true })).bytes;
  } catch (failure) {
    // Only a failure that isOutOfReach accepts falls back to the letter drawn by letterPages; any
    // other goes on to the caller.
    if (!isOutOfReach(failure)) throw failure;
    return pdfBytes(letterPages(text, title, cv));
  }
}

/** Saves the person's own résumé as it is, behind the letter if there is one. */
export async function saveOwn(run: TailoringRun, own: OriginalFile, letter: string, name: string): Promise<void> {
  const file = await own.load();
  if (!letter) return saveFile(file, `${name}.pdf`);
  // Neither needs the other, so they are awaited together; if one fails, nothing is saved.
  const [front, reader] = await Promise.all([letterPdf(run, letter, name), zmLib.pdfReader()]);
  const joined = await withLetterBefore(new Uint8Array(await file.arrayBuffer()), front, reader);
  await saveFile(new Blob([joined], { type: "application/pdf" }), `${name}.pdf`);
}

export const saveRecord = (cv: CvRecord, name: string) => savePdf(buildCvPdfDoc(cv), `${name}.pdf`);
