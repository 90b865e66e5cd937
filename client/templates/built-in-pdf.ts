import type { TDocumentDefinitions } from "pdfmake/interfaces";
import type { ResumeDoc } from "../../core/contract/resume";

/** The app's own A4 writer for plain résumés. */
export function buildDocPdf(_doc: ResumeDoc, _options: { resumeUid?: string } = {}): TDocumentDefinitions {
  throw new Error("Plain PDFs cannot be written yet.");
}
