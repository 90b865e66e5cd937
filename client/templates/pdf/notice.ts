import { s } from "../../common/texts";

/** Says how a PDF reached the person. */
export function pdfNotice({ printed, pages }: { printed?: boolean; pages?: number } = {}): string {
  if (printed) return "The PDF service isn't reachable, so your browser's print dialog opened instead.";
  return pages ? `PDF downloaded, ${pages} page${s(pages)}.` : "PDF downloaded.";
}
