import { MOST_PDF_BYTES } from "../../core/ats/limits";
import { Refusal } from "../http/refusal";
import { textOfPdf } from "./ocr/text-of-pdf";
import { type Asker, keepReading, profileOfText } from "./readings";

/** A PDF that the page found no text in: its pages are recognised, then read as any text. */
export async function readUpload(file: File, asker: Asker) {
  if (file.size > MOST_PDF_BYTES) throw new Refusal(413, "The PDF is larger than 5 MB.");
  const { text: rawText, made } = await textOfPdf(new Uint8Array(await file.arrayBuffer()), asker.sender);
  await keepReading(asker, rawText, made);
  return { profile: await profileOfText(asker, rawText, made, file.name), rawText };
}
