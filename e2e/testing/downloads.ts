/*
 * Catches a file that the page downloads as bytes, and reads the text out of such bytes when they
 * are a PDF.
 */
import { readFile } from "node:fs/promises";
import { getDocument } from "pdfjs-dist/legacy/build/pdf.mjs";
import type { Page } from "playwright-core";
import { atsReadPdf } from "../../core/ats/pdf-text";

/** The file that the page saves when `start` is done. */
export async function saved(page: Page, start: () => Promise<unknown>): Promise<Uint8Array> {
  // The listening starts before the press, or a quick download could be missed.
  const [download] = await Promise.all([page.waitForEvent("download"), start()]);
  return new Uint8Array(await readFile(await download.path()));
}

export const textOf = async (pdf: Uint8Array) => (await atsReadPdf(pdf, { getDocument })).text;
