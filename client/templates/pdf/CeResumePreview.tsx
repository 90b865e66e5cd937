import { useCallback } from "react";
import type { ResumeDoc } from "../../../core/contract/resume";
import { zmLib } from "../../common/libraries";
import { docPdfBytes } from "./doc-bytes";
import { PdfPages } from "./PdfPages";

interface CeResumePreviewProps {
  doc: ResumeDoc;
  onPages?: (count: number) => void;
}

/** The very PDF that a download saves, drawn page by page. */
export function CeResumePreview({ doc, onPages }: CeResumePreviewProps) {
  const read = useCallback(async () => docPdfBytes(await zmLib.pdfWriter(), doc), [doc]);
  return <PdfPages {...{ read, onPages }} />;
}
