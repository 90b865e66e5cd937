import type { AtsLayout } from "../../../core/contract/ats";
import { isPdf } from "../../intake/file-kinds";
import { readPdf } from "../../intake/read-pdf";
import { extractFileText } from "../../intake/text-layer";

export interface FileForCheck {
  text: string;
  /** Nothing for a text file: nobody can judge its layout. */
  layout: AtsLayout | null;
  /** The id that the app writes into its own PDFs. */
  resumeUid: string;
}

export async function zmReadForCheck(file: File): Promise<FileForCheck> {
  if (!isPdf(file)) return { text: await extractFileText(file), layout: null, resumeUid: "" };
  const { text, layout, resumeUid } = await readPdf(new Uint8Array(await file.arrayBuffer()));
  return { text, layout, resumeUid: resumeUid ?? "" };
}
