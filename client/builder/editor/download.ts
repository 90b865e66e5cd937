/*
 * Picks one of three ways to a PDF: the host's own in draft mode, ceDownloadDoc for an ATS résumé,
 * and ceTemplatePdf for the rest. Failures are not caught here, so the caller has to show them.
 */
import type { ResumeDoc } from "../../../core/contract/resume";
import { rtTemplateOf } from "../../../core/pages/worn-design";
import { s } from "../../common/texts";
import { ceSlug } from "../../kit/career/texts";
import { ceDownloadDoc } from "../../templates/pdf/download";
import { ceTemplatePdf } from "../../templates/server-pdf";
import { isAts } from "./changes";
import type { CeDocEditorProps } from "./props";

/** Hands over the PDF of what the editor shows, saved or not, and gives the status that says how it went. */
export async function downloadShown(doc: ResumeDoc, host: CeDocEditorProps): Promise<string> {
  const { id, kind, language, title, content } = host.del;
  const template = isAts(doc) ? null : rtTemplateOf(doc);
  if (host.draftMode) {
    // The host may have no handler or report no page count; either way the status leaves the
    // number out.
    const pages = (await host.onDownloadPdf?.({ kind, language, title, doc, template }))?.pages;
    return pages ? `PDF downloaded, ${pages} page${s(pages)}` : "PDF downloaded";
  }
  if (isAts(doc)) {
    await ceDownloadDoc(doc, `${ceSlug(title)}.pdf`, content.resumeUid);
    return "PDF downloaded";
  }
  const outcome = await ceTemplatePdf({ id, doc, template, title, sendDoc: true });
  // A printed key in the outcome marks the fallback to the print dialog.
  return "printed" in outcome ? "PDF service unreachable, print dialog opened" : "PDF downloaded";
}
