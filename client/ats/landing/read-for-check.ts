import type { AtsLayout } from "../../../core/contract/ats";
import { isPdf } from "../../intake/file-kinds";
import { readPdf } from "../../intake/read-pdf";
import { extractFileText } from "../../intake/text-layer";

interface FileForCheck {
  text: string;
  /** Nothing for a text file: nobody can judge its layout. */
  layout: AtsLayout | null;
  /** The id that the app writes into its own PDFs. */
  resumeUid: string;
}

export async function zmReadForCheck(file: File): Promise<FileForCheck> {
  if (isPdf(file)) {
    const { text, layout, resumeUid } = await readPdf(file);
    return { text, layout, resumeUid: resumeUid ?? "" };
  }
  const text = await extractFileText(file);
  // No text holds a zero character: this is another kind of file under a text file's name.
  if (text.includes("\0")) throw new Error("This file couldn't be read.");
  return { text, layout: null, resumeUid: "" };
}
