import pageCaptureUrl from "html2canvas-pro?url";
import type * as PageCapture from "html2canvas-pro";
import type * as PdfReader from "pdfjs-dist";
// The "legacy" build runs in browsers of the last years; the other one only in those of the last months.
import pdfReaderUrl from "pdfjs-dist/legacy/build/pdf.min.mjs?url";
import pdfWorkerUrl from "pdfjs-dist/legacy/build/pdf.worker.min.mjs?url";
import type * as PdfWriter from "pdfmake";
import pdfWriterUrl from "pdfmake/build/pdfmake.min.js?url";
import pdfFontsUrl from "pdfmake/build/vfs_fonts.js?url";
import { publish } from "./surface";
import "./window";

declare global {
  interface Window {
    pdfMake?: typeof PdfWriter;
  }
}

const failures = new Map<string, number>();

/**
 * Loads a library file of our own origin. A browser remembers for the life of the page that a module could not be
 * fetched, so every further try asks under an address of its own.
 */
async function load<Module>(address: string): Promise<Module> {
  const failed = failures.get(address) ?? 0;
  try {
    return await import(/* @vite-ignore */ failed ? `${address}?retry=${failed}` : address);
  } catch (cause) {
    failures.set(address, failed + 1);
    throw new Error(`Could not load ${address}`, { cause });
  }
}

/** One shared run; after a failure the next call starts again. */
export function once<T>(start: () => Promise<T>): () => Promise<T> {
  let running: Promise<T> | undefined;
  return () => {
    running ??= start().catch((failure) => {
      running = undefined;
      throw failure;
    });
    return running;
  };
}

async function* chunksOf(this: ReadableStream) {
  const reader = this.getReader();
  try {
    for (let next = await reader.read(); !next.done; next = await reader.read()) yield next.value;
  } finally {
    reader.releaseLock();
  }
}

/** Safari up to 26 cannot go through a stream by `for await`, as the PDF reader does with the text of every page. */
function letStreamsBeWalked() {
  if (Symbol.asyncIterator in ReadableStream.prototype) return;
  Object.defineProperty(ReadableStream.prototype, Symbol.asyncIterator, { value: chunksOf, configurable: true });
}

/** The large libraries. None is fetched before a feature needs it; each comes once for the life of the page. */
export const zmLib = {
  pdfWriter: once(async () => {
    await load(pdfWriterUrl);
    await load(pdfFontsUrl);
    const writer = window.pdfMake;
    if (!writer) throw new Error("The PDF generator did not start.");
    try {
      await window.ZM_REGISTER_PDF_FONTS?.();
    } catch {
      // The writer's own fonts stay usable.
    }
    return writer;
  }),

  pdfReader: once(async () => {
    letStreamsBeWalked();
    const reader = await load<typeof PdfReader>(pdfReaderUrl);
    reader.GlobalWorkerOptions.workerSrc = pdfWorkerUrl;
    return reader;
  }),

  pageCapture: once(async () => (await load<typeof PageCapture>(pageCaptureUrl)).default),
};

declare module "./surface" {
  interface Surface {
    zmLib: typeof zmLib;
  }
}
publish({ zmLib });
