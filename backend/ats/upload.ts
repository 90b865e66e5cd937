import { z } from "zod";
import { atsProfileFromText } from "../../core/ats/profile/profile";
import type { ReadUploadReply } from "../../core/contract/ats";
import { Refusal } from "../http/refusal";
import { textOfPdf } from "./ocr/text-of-pdf";

const MOST_BYTES = 5_242_880;

export const uploadRequestSchema = z.object({ resume: z.instanceof(File) });

/** A PDF that the page found no text in: its pages are recognised, then read as any text. */
export async function readUpload(file: File, sender: string, today: Date): Promise<ReadUploadReply> {
  if (file.size > MOST_BYTES) throw new Refusal(413, "The PDF is larger than 5 MB.");
  const rawText = await textOfPdf(new Uint8Array(await file.arrayBuffer()), sender);
  return { profile: atsProfileFromText(rawText, { fileName: file.name, today }), rawText };
}
