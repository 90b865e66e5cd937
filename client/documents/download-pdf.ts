import type { Deliverable } from "../../core/contract/deliverable";
import { withLetterInFront } from "../../core/pages/application";
import { rtTemplateOf } from "../../core/pages/worn-design";
import { ceLetterText, ceSlug } from "../kit/career/texts";
import { ceDownloadDoc } from "../templates/pdf/download";
import { ceTemplatePdf } from "../templates/server-pdf";
import { isResume } from "./kinds";
import { ceDeliverablePdf } from "./pdf/deliverable";
import { hasGenerator, savePdf } from "./pdf/write";
import { cePrintHtml } from "./text/print";
import { wordPage } from "./text/word";

export interface PdfOptions {
  withLetter?: boolean;
}

/** "printed": what makes the file was out of reach, and the print dialog opened instead. */
type PdfOutcome = { downloaded: true; pages?: number } | { printed: true };

/** Hands a document to the person as a PDF, by the best way that its kind and content allow. */
export async function ceDownloadPdf(deliverable: Deliverable, { withLetter }: PdfOptions = {}): Promise<PdfOutcome> {
  const { id, title } = deliverable;
  const filename = `${ceSlug(title)}.pdf`;
  if (!isResume(deliverable)) {
    await savePdf(ceDeliverablePdf(deliverable), filename);
    return { downloaded: true };
  }

  const { doc, resumeUid } = deliverable.content;
  const letter = withLetter && ceLetterText(deliverable);
  if (letter) {
    const joined = withLetterInFront(doc, { text: letter, portrait: deliverable.coverLetter?.portrait });
    // not translated: names a file
    return ceTemplatePdf({ id, ...joined, sendDoc: true, sendTemplate: true, title: `${title} - with cover letter` });
  }
  if (deliverable.kind !== "ats_resume") return ceTemplatePdf({ id, doc, template: rtTemplateOf(doc), title });

  if (!(await hasGenerator())) {
    cePrintHtml(wordPage(deliverable));
    return { printed: true };
  }
  await ceDownloadDoc(doc, filename, resumeUid);
  return { downloaded: true };
}
