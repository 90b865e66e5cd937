/*
 * Has the PDF generator turn a definition into bytes, and saves them as a file. The generator is
 * awaited at each use, so a failure to load it rejects the call that needed it.
 */
import type { TDocumentDefinitions } from "pdfmake/interfaces";
import { saveFile } from "../../common/files";
import { zmLib } from "../../common/libraries";
import "../../templates/pdf/fonts";

export async function pdfBytes(definition: TDocumentDefinitions): Promise<Uint8Array<ArrayBuffer>> {
  const writer = await zmLib.pdfWriter();
  return new Uint8Array(await writer.createPdf(definition).getBuffer());
}

/**
 * The bytes are complete before saveFile is called, so a failed generation saves nothing.
 */
export async function savePdf(definition: TDocumentDefinitions, filename: string): Promise<void> {
  await saveFile(new Blob([await pdfBytes(definition)], { type: "application/pdf" }), filename);
}

/** For work that has another way to go when the generator does not load. */
export const hasGenerator = (): Promise<boolean> => zmLib.pdfWriter().then(Boolean, () => false);
