import type { AtsLayout } from "../../../core/contract/ats";
import type { Print } from "../../../core/contract/print";
import { MOST_RUNS_SENT } from "../../../core/contract/print-limits";
import { printOf } from "../../../core/reading/print/runs";
import { isPdf } from "../../intake/file-kinds";
import { readPdf } from "../../intake/read-pdf";
import { extractFileText } from "../../intake/text-layer";

interface FileForCheck {
  text: string;
  /** Nothing for a text file: nobody can judge its layout. */
  layout: AtsLayout | null;
  /** Of a PDF: where its words stand. */
  print?: Print | undefined;
  /** The id that the app writes into its own PDFs. */
  resumeUid: string;
}

export async function zmReadForCheck(file: File): Promise<FileForCheck> {
  if (isPdf(file)) {
    const { text, layout, pageItems, resumeUid } = await readPdf(file);
    return { text, layout, print: printOf(pageItems, MOST_RUNS_SENT), resumeUid: resumeUid ?? "" };
  }
  const text = await extractFileText(file);
  // No text holds a zero character: this is another kind of file under a text file's name.
  if (text.includes("\0")) throw new Error("This file couldn't be read.");
  return { text, layout: null, resumeUid: "" };
}
