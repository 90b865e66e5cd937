import { atsReadPdf } from "../../core/ats/pdf-text";
import { zmLib } from "../common/libraries";

export type PdfReading = Awaited<ReturnType<typeof atsReadPdf>>;

const SIGNATURE = "%PDF";

/** Reads a PDF the way an application system does: its text in order, and what its pages do to that text. */
export async function readPdf(bytes: Uint8Array<ArrayBuffer>): Promise<PdfReading> {
  const start = String.fromCharCode(...bytes.subarray(0, 8));
  if (!start.startsWith(SIGNATURE)) throw new Error("The file is not a valid PDF.");
  const reader = await zmLib.pdfReader();
  try {
    return await atsReadPdf(bytes, reader);
  } catch (failure) {
    throw new Error(sentenceFor(failure), { cause: failure });
  }
}

function sentenceFor(failure: unknown): string {
  const locked = failure instanceof Error && /password/i.test(`${failure.name} ${failure.message}`);
  return locked
    ? "This PDF is password-protected. An ATS can't open it either — upload an unlocked copy."
    : "This PDF could not be opened. It may be damaged.";
}
