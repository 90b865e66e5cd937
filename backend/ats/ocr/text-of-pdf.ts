import { atsReadPdf, whyUnopened } from "../../../core/ats/pdf-text";
import { atsWords } from "../../../core/ats/text";
import { Refusal } from "../../http/refusal";
import { textOfPictures } from "./text-of-pictures";

/** A text layer with fewer words is a letterhead over a scan. */
const FEWEST_WORDS_OF_A_LAYER = 60;
/** Fewer recognised words are specks and lines, not a document. */
const FEWEST_WORDS_OF_PICTURES = 20;

/** The text of a PDF: its text layer, or what stands in the pictures of its pages. */
export async function textOfPdf(pdf: Uint8Array): Promise<string> {
  const reader = await import("pdfjs-dist/legacy/build/pdf.mjs");
  const { text } = await atsReadPdf(pdf, reader).catch((failure) => {
    throw new Refusal(422, whyUnopened(failure));
  });
  if (atsWords(text).length >= FEWEST_WORDS_OF_A_LAYER) return text;
  const recognised = await textOfPictures(pdf);
  if (atsWords(recognised).length < FEWEST_WORDS_OF_PICTURES) {
    throw new Refusal(422, "This PDF has no readable text, and the pages could not be read either.");
  }
  return recognised;
}
