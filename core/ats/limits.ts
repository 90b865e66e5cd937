/** Five megabytes; larger résumés are photographs. */
export const MOST_PDF_BYTES = 5_242_880;
/** Of a résumé's earlier scores. */
export const CHECKS_KEPT = 20;

/** Below this a PDF holds pictures of text, perhaps with a letterhead over them. A thin résumé has some fifty words. */
export const LEAST_WORDS = 25;
