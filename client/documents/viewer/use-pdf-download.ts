/*
 * Runs the PDF download of one document and keeps its state for the view, going from busy to
 * either a notice or an error.
 */
import { useState } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import { messageOf } from "../../common/texts";
import { pdfNotice } from "../../templates/pdf/notice";
import { ceDownloadPdf, type PdfOptions } from "../download-pdf";

interface PdfStatus {
  busy: boolean;
  text: string;
  error: boolean;
}

export interface PdfDownload {
  pdf: PdfStatus;
  downloadPdf: (options?: PdfOptions) => void;
}

const IDLE: PdfStatus = { busy: false, text: "", error: false };

/** The PDF action of the viewer, and what became of its last run. */
export function usePdfDownload(deliverable: Deliverable): PdfDownload {
  const [pdf, setPdf] = useState(IDLE);

  async function downloadPdf(options: PdfOptions = {}) {
    // These runs get a text while they work; others show only the busy flag.
    const takesLong = options.withLetter || deliverable.kind === "recruiter_resume";
    // Each update starts from `IDLE`, so an earlier error or text is gone and `busy` ends on
    // success and failure alike.
    setPdf({ ...IDLE, busy: true, text: takesLong ? "Creating your PDF…" : "" });
    try {
      setPdf({ ...IDLE, text: pdfNotice(await ceDownloadPdf(deliverable, options)) });
    } catch (failure) {
      setPdf({ ...IDLE, error: true, text: messageOf(failure, "The PDF couldn't be created. Try again.") });
    }
  }
  return { pdf, downloadPdf };
}
