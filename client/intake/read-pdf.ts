import { atsReadPdf, type PdfText, whyUnopened } from "../../core/ats/pdf-text";
import { zmLib } from "../common/libraries";

const SIGNATURE = "%PDF";

const readings = new WeakMap<Blob, Promise<PdfText>>();

/**
 * Reads a PDF the way an application system does: its text in order, and what its pages do to that text. The quick check
 * and the full one ask for the same file, which is read once.
 */
export function readPdf(file: Blob): Promise<PdfText> {
  const known = readings.get(file);
  if (known) return known;
  const reading = read(file);
  readings.set(file, reading);
  reading.catch(() => readings.delete(file));
  return reading;
}

async function read(file: Blob): Promise<PdfText> {
  const bytes = await file.arrayBuffer();
  const start = String.fromCharCode(...new Uint8Array(bytes).subarray(0, SIGNATURE.length));
  if (start !== SIGNATURE) throw new Error("The file is not a valid PDF.");
  const reader = await zmLib.pdfReader();
  try {
    return await atsReadPdf(bytes, reader);
  } catch (failure) {
    throw new Error(whyUnopened(failure), { cause: failure });
  }
}
