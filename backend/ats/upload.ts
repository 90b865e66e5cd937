import { MOST_PDF_BYTES } from "../../core/ats/limits";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import { textOfPdf } from "./ocr/text-of-pdf";
import { profileOf } from "./profile";

/** A PDF that the page found no text in: its pages are recognised, then read as any text. */
export async function readUpload(file: File, sender: Sender, today: Date) {
  if (file.size > MOST_PDF_BYTES) throw new Refusal(413, "The PDF is larger than 5 MB.");
  const { text: rawText, print } = await textOfPdf(new Uint8Array(await file.arrayBuffer()), sender);
  return { profile: await profileOf(sender, print ?? rawText, { fileName: file.name, today }), rawText };
}
