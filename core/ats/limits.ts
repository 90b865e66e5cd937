/** Five megabytes; larger résumés are photographs. */
export const MOST_PDF_BYTES = 5_242_880;
/** Of a résumé's earlier scores. */
export const CHECKS_KEPT = 20;
