import type { PageBox } from "../../../core/contract/original";
import { zmLib } from "../../common/libraries";
import { canvasOf, type DrawingArea, decoded } from "./canvas";
import { pictureBoxes } from "./pictures-on-page";

const PAGE_WIDTH_PX = 1_240;
const JPEG_QUALITY = 0.82;
const MOST_PAGES = 4;

/** A page of an uploaded file. The canvas never leaves the device. */
export interface PageImage {
  canvas: HTMLCanvasElement;
  /** Without the beginning of a data address. */
  jpegBase64: string;
  width: number;
  height: number;
  /** Where a PDF has set pictures into the page. */
  pictures: PageBox[];
}

/** A white page with something drawn on it. */
async function pageImage(width: number, height: number, draw: (area: DrawingArea) => unknown): Promise<PageImage> {
  const area = canvasOf(width, height);
  const { canvas, context } = area;
  context.fillStyle = "#fff";
  context.fillRect(0, 0, canvas.width, canvas.height);
  await draw(area);
  const [, jpegBase64 = ""] = canvas.toDataURL("image/jpeg", JPEG_QUALITY).split(",");
  return { canvas, jpegBase64, width: canvas.width, height: canvas.height, pictures: [] };
}

export async function ceRenderPdfPages(file: Blob, maxPages = MOST_PAGES): Promise<PageImage[]> {
  const reader = await zmLib.pdfReader();
  const opening = reader.getDocument({ data: new Uint8Array(await file.arrayBuffer()) });
  try {
    const pdf = await opening.promise;
    const images: PageImage[] = [];
    for (let number = 1; number <= Math.min(pdf.numPages, maxPages); number++) {
      const page = await pdf.getPage(number);
      const viewport = page.getViewport({ scale: PAGE_WIDTH_PX / page.getViewport({ scale: 1 }).width });
      const draw = ({ canvas }: DrawingArea) => page.render({ canvas, viewport, recordImages: true }).promise;
      const image = await pageImage(viewport.width, viewport.height, draw);
      images.push({ ...image, pictures: pictureBoxes(page.imageCoordinates ?? []) });
    }
    return images;
  } finally {
    void opening.destroy();
  }
}

/** A photographed or scanned page, made smaller when it is wider than a drawn one. */
export async function ceImagePage(file: Blob): Promise<PageImage> {
  const address = URL.createObjectURL(file);
  try {
    const image = await decoded(address);
    const scale = Math.min(1, PAGE_WIDTH_PX / image.naturalWidth);
    return await pageImage(image.naturalWidth * scale, image.naturalHeight * scale, ({ canvas, context }) =>
      context.drawImage(image, 0, 0, canvas.width, canvas.height),
    );
  } finally {
    URL.revokeObjectURL(address);
  }
}
