import * as reader from "pdfjs-dist/legacy/build/pdf.mjs";
import { atsReadPdf, whyUnopened } from "../../../core/ats/pdf-text";
import { printOf } from "../../../core/reading/print/runs";
import { readToKeep } from "../../../core/reading/tidy-text";
import { childTask } from "../../heavy/child-task";
import { Refusal } from "../../http/refusal";
import { ofBearableLength } from "./refusals";

/** The text that a PDF holds as text: as a simple extractor gets it, and what a person reads in it. */
export default childTask(async (pdf: Uint8Array) => {
  const { text, pageItems } = await atsReadPdf(pdf, reader).catch((failure) => {
    throw new Refusal(422, whyUnopened(failure));
  });
  const layer = ofBearableLength(text);
  return { text: layer, made: readToKeep(printOf(pageItems) ?? layer) };
});
