import type { ActionReply } from "../../core/contract/actions/all";
import type { TemplateSpec } from "../../core/contract/design";
import type { ResumeDoc } from "../../core/contract/resume";
import { ceApi } from "../access/ce-api";
import { saveFile } from "../common/files";
import { ceB64Bytes } from "../kit/career/bytes";
import { ceTemplatePrint } from "./frame/print";

const RELEASE_AFTER_MS = 60_000;

interface TemplatePdfRequest {
  /** The saved document whose résumé is printed. */
  id?: string | number | undefined;
  doc?: ResumeDoc | undefined;
  template?: TemplateSpec | null;
  title?: string | undefined;
  /** Of the saved file, where the backend's own will not do. */
  fileName?: string;
  /** Print what is given here instead of what is saved. */
  sendDoc?: boolean;
  sendTemplate?: boolean;
  /** Gives the file instead of saving it. */
  bytesOnly?: boolean;
}

interface PdfBytes {
  bytes: Uint8Array<ArrayBuffer>;
  pages: number;
  filename: string | undefined;
}

type PdfHandedOver = { downloaded: true; pages: number; filename: string | undefined } | { printed: true };

/** No reply at all, or one that says that there is no browser to print with. */
export function isOutOfReach(failure: unknown): boolean {
  const status = failure instanceof Error && "status" in failure ? failure.status : undefined;
  return status === undefined || status === 502 || status === 503;
}

/**
 * Has the backend print a résumé in its design, and saves the file or gives its bytes. In a browser the person prints
 * by themselves while the service is out of reach.
 */
export async function ceTemplatePdf(request: TemplatePdfRequest & { bytesOnly: true }): Promise<PdfBytes>;
export async function ceTemplatePdf(request: TemplatePdfRequest & { bytesOnly?: false }): Promise<PdfHandedOver>;
export async function ceTemplatePdf(request: TemplatePdfRequest): Promise<PdfBytes | PdfHandedOver>;
export async function ceTemplatePdf(request: TemplatePdfRequest): Promise<PdfBytes | PdfHandedOver> {
  const { id, doc, template, title, fileName, sendDoc, sendTemplate, bytesOnly } = request;
  let reply: ActionReply<"ce_resume_pdf">;
  try {
    reply = await ceApi("ce_resume_pdf", { id, ...(sendDoc && { doc }), ...(sendTemplate && { template }) });
  } catch (failure) {
    if (!doc || bytesOnly || window.ZMMobile?.native || !isOutOfReach(failure)) throw failure;
    await ceTemplatePrint(doc, template, title);
    return { printed: true };
  }
  const { pages } = reply;
  const filename = fileName ?? reply.filename;
  const bytes = ceB64Bytes(reply.pdf);
  if (bytesOnly) return { bytes, pages, filename };
  await saveFile(new Blob([bytes], { type: "application/pdf" }), filename || "resume.pdf", RELEASE_AFTER_MS);
  return { downloaded: true, pages, filename };
}
