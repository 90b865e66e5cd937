import type { PDFWorker } from "pdfjs-dist";
import { atsReadPdf, type PdfReader, type PdfText, whyUnopened } from "../../core/ats/pdf-text";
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

let ownWorker: PDFWorker | undefined;

/**
 * Starting the reader's worker takes longer than reading a résumé, so the PDFs that we wrote share one for the life of
 * the page. A stranger's file might never let it go, and gets its own.
 */
export async function startOwnReader(): Promise<PdfReader> {
  const reader = await zmLib.pdfReader();
  ownWorker ??= new reader.PDFWorker();
  const worker = ownWorker;
  await worker.promise.catch((failure) => {
    ownWorker = undefined;
    throw failure;
  });
  return { getDocument: (source) => reader.getDocument({ ...source, worker }) };
}

export const readOwnPdf = async (pdf: Blob) => atsReadPdf(await pdf.arrayBuffer(), await startOwnReader());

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
