import type { TDocumentDefinitions } from "pdfmake/interfaces";
import type { CvRecord } from "../../../core/contract/resume";
import { FONT, flushEnd, text } from "./nodes";

const senderOf = ({ name = "", contact = "" }: CvRecord) => [name, ...contact.split(/\s*[|•·]\s*/)].filter(Boolean);

/** A letter as it is sent: who writes, and nothing else but its own words. */
export const letterPages = (letter: string, title: string, writer: CvRecord): TDocumentDefinitions => ({
  pageSize: "A4",
  pageMargins: 70,
  defaultStyle: { font: FONT, fontSize: 11, lineHeight: 1.35 },
  info: { title },
  content: [
    text(senderOf(writer).join("\n"), { marginBottom: 30 }),
    ...flushEnd(letter.split(/\n{2,}/).map((paragraph) => text(paragraph, { marginBottom: 10 }))),
  ],
});
