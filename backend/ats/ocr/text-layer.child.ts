import * as reader from "pdfjs-dist/legacy/build/pdf.mjs";
import { atsReadPdf, whyUnopened } from "../../../core/ats/pdf-text";
import { childTask } from "../../heavy/child-task";
import { Refusal } from "../../http/refusal";
import { ofBearableLength } from "./refusals";

/** The text that a PDF holds as text. */
export default childTask(async (pdf: Uint8Array) => {
  const { text } = await atsReadPdf(pdf, reader).catch((failure) => {
    throw new Refusal(422, whyUnopened(failure));
  });
  return { text: ofBearableLength(text) };
});
