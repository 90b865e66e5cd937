import * as reader from "pdfjs-dist/legacy/build/pdf.mjs";
import { atsReadPdf, whyUnopened } from "../../../core/ats/pdf-text";
import { printOf } from "../../../core/reading/print/runs";
import { tidyTextOf } from "../../../core/reading/tidy-text";
import { childTask } from "../../heavy/child-task";
import { Refusal } from "../../http/refusal";
import { ofBearableLength } from "./refusals";

/** The text that a PDF holds as text: as a simple extractor gets it, as it is set, and as a person reads it. */
export default childTask(async (pdf: Uint8Array) => {
  const { text, pageItems } = await atsReadPdf(pdf, reader).catch((failure) => {
    throw new Refusal(422, whyUnopened(failure));
  });
  const layer = ofBearableLength(text);
  const print = printOf(pageItems);
  return { text: layer, print, tidyText: print ? tidyTextOf(print) : layer };
});
