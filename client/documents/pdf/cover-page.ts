// not translated: the texts of a file

import type { Column, Content } from "pdfmake/interfaces";
import type { CvRecord } from "../../../core/contract/resume";
import { hasOwnHead } from "../../../core/resume/cover-letter";
import { filled } from "../../../core/resume/cv-page";
import { dateIn } from "../../../core/text/local-dates";
import { languageOfText } from "../../../core/text/written-language";
import { CV_PDF, type LetterJob } from "../../access/tailoring-pdf";
import { spacedContact } from "./cv";
import { fitsOnePage, flushEnd, rule, text } from "./nodes";

const { P, MUT, ACC, CW } = CV_PDF;
const PORTRAIT_SIZE: [width: number, height: number] = [104, 128];
/** The last sentence, the farewell and the name stay on one page. */
const CLOSING_LINES = 3;

/** The letter that goes in front of a plain résumé. */
export function buildCoverPage(letter: string, portrait: string | null, cv: CvRecord, job: LetterJob): Content[] {
  const sender = [
    text(cv.name ?? "", { fontSize: 19, bold: true, color: P }),
    text(cv.headline ?? "", { fontSize: 11, marginTop: 1 }),
    text(spacedContact(cv.contact ?? ""), { fontSize: 9, color: MUT, marginTop: 5 }),
  ];
  // The image is scaled to fit within 104 by 128 points and keeps its proportions. Without a
  // portrait the column is left out, so the sender takes the full width.
  const photo: Column[] = portrait
    ? [{ width: PORTRAIT_SIZE[0], stack: [{ image: portrait, fit: PORTRAIT_SIZE, alignment: "right" }] }]
    : [];
  // The date follows the language the letter is written in, not the language of the page.
  const today = dateIn(languageOfText(letter), new Date(), { day: "numeric", month: "long", year: "numeric" });
  const head = [
    text(today, { fontSize: 9.5, color: MUT, alignment: "right", marginBottom: 4 }),
    text(`Re: ${filled([job.title, job.company]).join(" — ")}`, {
      fontSize: 11.5,
      bold: true,
      color: P,
      marginBottom: 8,
    }),
  ];

  // Blank lines go first, so that the closing is counted in lines that hold text.
  const lines = filled(letter.split("\n")).map((line) => line.trim());
  // Of ten lines, seven flow freely and three form the closing. A letter of three lines or fewer
  // is all closing, and the slice for the body is then empty.
  const closing = lines.slice(-CLOSING_LINES);
  const paragraph = (line: string) => text(line, { alignment: "justify", lineHeight: 1.42, marginBottom: 6 });
  // A letter that brings its own head gets neither the date nor the "Re:" line, which would
  // otherwise appear twice. The closing stays unbroken only while it is short enough for one page;
  // a very long last sentence may break, so that none of it is cut off.
  return [
    { columns: [{ stack: sender }, ...photo], columnGap: 18, marginBottom: 12 },
    rule(CW, { lineWidth: 1, lineColor: ACC }, [0, 0, 0, 10]),
    ...(hasOwnHead(letter) ? [] : head),
    ...lines.slice(0, -CLOSING_LINES).map(paragraph),
    { stack: flushEnd(closing.map(paragraph)), unbreakable: fitsOnePage(closing) },
  ];
}
