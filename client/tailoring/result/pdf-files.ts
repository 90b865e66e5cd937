import type { CvRecord } from "../../../core/contract/resume";
import type { TailoringRun } from "../../../core/contract/tailoring";
import { withLetterInFront } from "../../../core/pages/application";
import { rtTemplateOf } from "../../../core/pages/worn-design";
import { buildCvPdfDoc } from "../../documents/pdf/cv";
import { savePdf } from "../../documents/pdf/write";
import { ceTemplatePdf } from "../../templates/server-pdf";

export async function saveDesigned(run: TailoringRun, letter: string, name: string): Promise<void> {
  const { tailoredDeliverableId: id, doc, portrait } = run;
  await ceTemplatePdf({
    id,
    ...(letter ? withLetterInFront(doc, { text: letter, portrait }) : { doc, template: rtTemplateOf(doc) }),
    title: name,
    fileName: `${name}.pdf`,
    sendDoc: true,
    sendTemplate: true,
  });
}

export const saveRecord = (cv: CvRecord, name: string) => savePdf(buildCvPdfDoc(cv), `${name}.pdf`);
