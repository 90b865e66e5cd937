import type { Cut } from "./page-data";

/** No résumé is this long, but an endless text has to end somewhere: beyond it, printing is refused. */
const MOST_PAGES = 300;

/** How a page document is built for a PDF or a printer. */
export const FOR_PAPER = { thumb: true, maxPages: MOST_PAGES } as const;

/** Paper holds all of a résumé or nothing. */
export function whyNotPrinted(cut: Cut): string {
  return cut === "limit"
    ? `This resume is longer than ${MOST_PAGES} pages. Shorten it to print it or save it as a PDF.`
    : "Part of this resume has no room on the page. Shorten the longest text or choose another design.";
}
