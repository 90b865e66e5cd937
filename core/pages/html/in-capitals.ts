/**
 * Capitals, but for the "ß": a browser that sets them writes "SS" instead, also into a PDF, and whoever searches it for
 * the name finds nothing. Many fonts have no capital one.
 */
export const inCapitals = (text: string) => text.replace(/[^ß]+/g, (letters) => letters.toUpperCase());
