import type { PDFWorker } from "pdfjs-dist";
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

const KEEP_WORKER_MS = 60_000;

let shared: PDFWorker | undefined;
let inUse = 0;
let closing: number | undefined;

/**
 * The same for a PDF that we wrote. Starting the reader's worker takes longer than the reading, so these share one. A
 * stranger's file might never let it go, and gets its own.
 */
export async function readOwnPdf(pdf: Blob): Promise<PdfText> {
  const reader = await zmLib.pdfReader();
  shared ??= new reader.PDFWorker();
  const worker = shared;
  inUse += 1;
  clearTimeout(closing);
  try {
    return await atsReadPdf(await pdf.arrayBuffer(), {
      getDocument: (source) => reader.getDocument({ ...source, worker }),
    });
  } catch (failure) {
    // It may be the worker that failed: the next try gets a new one.
    if (shared === worker) shared = undefined;
    throw new Error(whyUnopened(failure), { cause: failure });
  } finally {
    inUse -= 1;
    if (!inUse) closing = window.setTimeout(() => close(worker), KEEP_WORKER_MS);
  }
}

function close(worker: PDFWorker): void {
  worker.destroy();
  if (shared === worker) shared = undefined;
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
