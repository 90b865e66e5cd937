import { createCanvas } from "@napi-rs/canvas";
import { getDocument, VerbosityLevel } from "pdfjs-dist/legacy/build/pdf.mjs";

/** What recognition reads best; more only takes longer. */
const DOTS_PER_INCH = 200;
const POINTS_PER_INCH = 72;
const MOST_PAGES = 8;
/** A4 at the resolution above has four million dots; a page of odd size is drawn smaller. */
const MOST_DOTS = 8_000_000;

/** A page as it is drawn here. The reader's own types ask for the canvas of a browser. */
interface Drawn {
  render(onto: { canvas: unknown; canvasContext?: unknown; viewport: unknown }): { promise: Promise<void> };
}

/** The pages of a PDF as PNG pictures, one after the other. */
export async function* pagePictures(pdf: Uint8Array): AsyncGenerator<Uint8Array> {
  const opening = getDocument({ data: new Uint8Array(pdf), isEvalSupported: false, verbosity: VerbosityLevel.ERRORS });
  try {
    const document = await opening.promise;
    for (let number = 1; number <= Math.min(document.numPages, MOST_PAGES); number++) {
      const page = await document.getPage(number);
      const { width, height } = page.getViewport({ scale: 1 });
      const scale = Math.min(DOTS_PER_INCH / POINTS_PER_INCH, Math.sqrt(MOST_DOTS / (width * height)));
      const canvas = createCanvas(Math.ceil(width * scale), Math.ceil(height * scale));
      const drawn: Drawn = page;
      await drawn.render({
        canvas: null,
        canvasContext: canvas.getContext("2d"),
        viewport: page.getViewport({ scale }),
      }).promise;
      page.cleanup();
      yield canvas.toBuffer("image/png");
    }
  } finally {
    await opening.destroy();
  }
}
