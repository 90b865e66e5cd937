import type { AtsLayout } from "../contract/ats";
import { type Drawing, withBorderedCells } from "../reading/print/borders";
import { atsLinesOf, type PdfTextItem } from "../reading/print/pdf-lines";
import { hasSpacedLetters, withClosedLetters } from "../reading/print/spaced-letters";
import { withDrawnBullets } from "./drawn-bullets";
import { withLineEnds } from "./line-ends";
import { layoutOf, type PdfPageText } from "./pdf-layout";
import { isText, type PdfMark, withSpokenTexts } from "./spoken-texts";
import { withTaggedBullets } from "./tagged-bullets";

/** What is asked of the PDF reader that the caller has loaded. */
export interface PdfReader {
  getDocument(source: { data: Uint8Array; isEvalSupported: boolean }): {
    promise: Promise<PdfDocument>;
    destroy?(): Promise<void>;
  };
}

interface PdfDocument {
  numPages: number;
  getPage(number: number): Promise<PdfPage>;
  getMetadata(): Promise<{ info: unknown }>;
  /** The whole file. */
  getData(): Promise<Uint8Array>;
}

interface PdfPage {
  getViewport(options: { scale: number }): { width: number; height: number };
  getTextContent(options: { includeMarkedContent: boolean }): Promise<{
    items: (PdfTextItem | PdfMark)[];
    styles: Record<string, { fontFamily?: string }>;
  }>;
  getOperatorList?(): Promise<Drawing>;
}

export interface PdfText {
  text: string;
  lines: string[];
  /** The texts of each page where they stand, for reading them in another order. */
  pageItems: PdfTextItem[][];
  pages: number;
  layout: AtsLayout;
  /** The id that the app's own PDF writer stores in the résumés it makes. */
  resumeUid: string | null;
}

/** Reading more would keep everybody else waiting; further pages are only counted. */
const MOST_PAGES = 300;
/** A résumé's borders and spaced letters stand on its first pages, and drawing takes time. */
const MOST_DRAWN = 8;

/** Reads a PDF as a simple extractor does: its text layer alone, line by line. A failure to open it is passed on. */
export async function atsReadPdf(bytes: Uint8Array | ArrayBuffer, reader: PdfReader): Promise<PdfText> {
  // The reader takes its buffer over. This copies a byte array, which the caller may still use, and wraps a raw buffer.
  const data = new Uint8Array(bytes);
  const opening = reader.getDocument({ data, isEvalSupported: false });
  try {
    const pdf = await opening.promise;
    const read: ReadPage[] = [];
    const numbers = Array.from({ length: Math.min(pdf.numPages, MOST_PAGES) }, (_, at) => at + 1);
    const info = await infoOf(pdf);
    const program = String(entryOf(info, "Producer") ?? "");
    for (const number of numbers) read.push(await readPage(await pdf.getPage(number), number <= MOST_DRAWN, program));
    const tagged = withBorderedCells(read, isText).map(withTaggedBullets);
    const spoken = await withSpokenTexts(tagged, () => pdf.getData());
    const pageItems = spoken.map((items, at) => withDrawnBullets(items, read[at]?.drawing));
    const isWritten = ({ isDrawn }: PdfTextItem) => !isDrawn;
    const pages = read.map((page, at) => ({
      ...page,
      lines: atsLinesOf((pageItems[at] ?? []).filter(isWritten), page.height),
    }));
    const lines = pages.flatMap((page) => [...page.lines.map(({ text }) => text), ""]);
    return {
      text: lines
        .join("\n")
        .replace(/\n{3,}/g, "\n\n")
        .trim(),
      lines: lines.filter(Boolean),
      pageItems,
      pages: pdf.numPages,
      layout: { ...layoutOf(pages), pages: pdf.numPages },
      resumeUid: resumeUidIn(info),
    };
  } finally {
    // Each opened document holds a worker until it is let go.
    await opening.destroy?.();
  }
}

/** Why `atsReadPdf` failed, for the person who brought the file. */
export function whyUnopened(failure: unknown): string {
  const isLocked = failure instanceof Error && /password/i.test(`${failure.name} ${failure.message}`);
  return isLocked
    ? "This PDF is password-protected. An ATS can't open it either — upload an unlocked copy."
    : "This PDF could not be opened. It may be damaged.";
}

interface ReadPage extends Omit<PdfPageText, "lines"> {
  items: (PdfTextItem | PdfMark)[];
  drawing: Drawing | undefined;
}

async function readPage(page: PdfPage, isDrawn: boolean, program: string): Promise<ReadPage> {
  const { width, height } = page.getViewport({ scale: 1 });
  const { items: written, styles } = await page.getTextContent({ includeMarkedContent: true });
  // A page that cannot be drawn is read as its text stands.
  const drawing = isDrawn ? await page.getOperatorList?.().catch(() => undefined) : undefined;
  const ended = withLineEnds(written, drawing, program);
  const items = drawing && hasSpacedLetters(ended) ? withClosedLetters(ended, drawing) : ended;
  const families = Object.entries(styles).map(([font, { fontFamily }]) => [font, fontFamily]);
  return { width, height, items, drawing, families: Object.fromEntries(families) };
}

const UUID = /^[\da-f]{8}-[\da-f]{4}-[\da-f]{4}-[\da-f]{4}-[\da-f]{12}$/;

/** The résumé reads as well without it. */
const infoOf = (pdf: PdfDocument): Promise<unknown> =>
  pdf.getMetadata().then(
    ({ info }) => info,
    () => undefined,
  );

function resumeUidIn(info: unknown): string | null {
  const stored = entryOf(entryOf(info, "Custom"), "ZelmoraResumeId");
  const uid = typeof stored === "string" ? stored.trim().toLowerCase() : "";
  return UUID.test(uid) ? uid : null;
}

function entryOf(record: unknown, key: string): unknown {
  return typeof record === "object" && record !== null ? Reflect.get(record, key) : undefined;
}
