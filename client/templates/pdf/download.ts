import type { ResumeDoc } from "../../../core/contract/resume";
import { saveFile } from "../../common/files";
import { zmLib } from "../../common/libraries";
import { docPdfBytes } from "./doc-bytes";

/** Writes the résumé's own PDF and hands it to the person. By its id the check knows the file again. */
export async function ceDownloadDoc(doc: ResumeDoc, filename: string, resumeUid = ""): Promise<void> {
  const writer = await zmLib.pdfWriter();
  const bytes = await docPdfBytes(writer, doc, resumeUid);
  await saveFile(new Blob([bytes], { type: "application/pdf" }), filename);
}
