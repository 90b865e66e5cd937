import type { TDocumentDefinitions } from "pdfmake/interfaces";
import { FONT, flushEnd, text } from "./nodes";

/** A letter as it is sent: nothing stands on the page but its own words. */
export const letterPages = (letter: string, title: string): TDocumentDefinitions => ({
  pageSize: "A4",
  pageMargins: 70,
  defaultStyle: { font: FONT, fontSize: 11, lineHeight: 1.35 },
  info: { title },
  content: flushEnd(letter.split(/\n{2,}/).map((paragraph) => text(paragraph, { marginBottom: 10 }))),
});
