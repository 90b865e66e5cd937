import type { CvRecord } from "../../../core/contract/resume";
import type { TailoringRun } from "../../../core/contract/tailoring";
import { rtTemplateOf } from "../../../core/pages/worn-design";
import { tlWithCoverLetter } from "../../../core/resume/cover-letter";
import { buildCombinedPdfDoc } from "../../access/tailoring-pdf";
import { buildCvPdfDoc } from "../../documents/pdf/cv";
import { savePdf } from "../../documents/pdf/write";
import { ceTemplatePdf } from "../../templates/server-pdf";

export async function saveDesigned(run: TailoringRun, letter: string, name: string): Promise<void> {
  await ceTemplatePdf({
    id: run.tailoredDeliverableId,
    doc: tlWithCoverLetter(run.doc, letter),
    template: rtTemplateOf(run.doc),
    title: name,
    sendDoc: true,
    sendTemplate: true,
  });
}

export const saveRecord = (cv: CvRecord, name: string) => savePdf(buildCvPdfDoc(cv), `${name}.pdf`);

export async function savePlain({ cv, portrait, job }: TailoringRun, letter: string, name: string): Promise<void> {
  if (!letter) return saveRecord(cv, name);
  await savePdf(await buildCombinedPdfDoc(cv, letter, portrait ?? null, job), `${name}.pdf`);
}
