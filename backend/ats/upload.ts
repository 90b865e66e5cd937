import { z } from "zod";
import { atsProfileFromText } from "../../core/ats/profile/profile";
import { atsWords } from "../../core/ats/text";
import type { ReadUploadReply } from "../../core/contract/ats";
import { Refusal } from "../refusal";
import { textOfPictures } from "./recognition/text-of-pictures";

const MOST_BYTES = 5_242_880;
/** Fewer recognised words are specks and lines, not a résumé. */
const FEWEST_WORDS = 20;

export const uploadRequestSchema = z.object({ resume: z.instanceof(File) });

/** A PDF whose text layer is empty: a scan or a photo. Its pages are recognised, then read as any text. */
export async function readUpload(file: File, today: Date): Promise<ReadUploadReply> {
  if (file.size > MOST_BYTES) throw new Refusal(413, "The PDF is larger than 5 MB.");
  const rawText = await textOfPictures(new Uint8Array(await file.arrayBuffer()));
  if (atsWords(rawText).length < FEWEST_WORDS) {
    throw new Refusal(422, "This PDF has no readable text, and the pages could not be read either.");
  }
  return { profile: atsProfileFromText(rawText, { fileName: file.name, today }), rawText };
}
