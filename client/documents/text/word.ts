// not translated: the texts of a file

import type { Deliverable } from "../../../core/contract/deliverable";
import { letterParagraphs } from "../../../core/resume/cover-letter";
import { ceEsc, ceLetterText, ceWordHtml } from "../../kit/career/texts";
import { ceMarkdown } from "./markdown";

const LETTER_STYLE =
  "font-family:Arial,'Leelawadee UI',Tahoma,sans-serif;font-size:11pt;line-height:1.5;page-break-after:always";
/** The form that word processors read as a page break. */
const PAGE_BREAK = '<br clear="all" style="page-break-before:always">';

export const wordPage = (deliverable: Deliverable) => ceWordHtml(deliverable, ceMarkdown(deliverable));

/** The page that word processors open, with the cover letter on a first page of its own. */
export function ceWordWithLetter(deliverable: Deliverable): string {
  const page = wordPage(deliverable);
  const paragraphs = letterParagraphs(ceLetterText(deliverable)).map(
    (paragraph) => `<p style="margin:0 0 12pt">${ceEsc(paragraph).replaceAll("\n", "<br>")}</p>`,
  );
  if (!paragraphs.length) return page;
  const body = /<body\b[^<>]*>/i.exec(page);
  const start = body ? body.index + body[0].length : 0;
  return `${page.slice(0, start)}<div style="${LETTER_STYLE}">${paragraphs.join("")}</div>${PAGE_BREAK}${page.slice(start)}`;
}
