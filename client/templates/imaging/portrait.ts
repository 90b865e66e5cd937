import { canvasOf, decoded } from "./canvas";

const JPEG_QUALITY = 0.9;
/** Sides of a portrait cut from a page, in pixels. */
const SMALLEST_CUT = 20;
const LARGEST_CUT = 420;
const WIDEST_UPLOAD = 480;
/** Faces stand in the upper part of a photo. */
const UPPER_SHARE = 0.6;
const ROUNDED_CORNER = 0.1;

type CanvasRoundRect = Pick<CanvasRenderingContext2D, "roundRect">;

/** Everything outside the shape stays transparent. */
export function deClip(context: CanvasRenderingContext2D, shape: string, width: number, height: number): void {
  if (shape === "square") return;
  const shorter = Math.min(width, height);
  // Browsers that are a few years old have no rounded rectangles.
  const { roundRect }: Partial<CanvasRoundRect> = context;
  context.beginPath();
  if (shape === "circle") context.arc(width / 2, height / 2, shorter / 2, 0, 2 * Math.PI);
  else if (roundRect) roundRect.call(context, 0, 0, width, height, shorter * ROUNDED_CORNER);
  else context.rect(0, 0, width, height);
  context.clip();
}

interface Region {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** A part of a picture in a shape, as a data address. Only a square needs no transparency. */
function cut(source: CanvasImageSource, from: Region, width: number, height: number, shape: string): string {
  const { canvas, context } = canvasOf(width, height);
  deClip(context, shape, canvas.width, canvas.height);
  context.drawImage(source, from.left, from.top, from.width, from.height, 0, 0, canvas.width, canvas.height);
  return shape === "square" ? canvas.toDataURL("image/jpeg", JPEG_QUALITY) : canvas.toDataURL("image/png");
}

/** The portrait on a page, or nothing where the box is too small to hold one. The box has fractions of the page. */
export function ceCropPhoto(canvas: HTMLCanvasElement, box: unknown, shape: string): string | null {
  const [x1, y1, x2, y2] = (Array.isArray(box) ? box : []).map(Number);
  if (x1 === undefined || y1 === undefined || x2 === undefined || y2 === undefined) return null;
  const left = Math.max(0, x1 * canvas.width);
  const top = Math.max(0, y1 * canvas.height);
  const width = Math.min(canvas.width, x2 * canvas.width) - left;
  const height = Math.min(canvas.height, y2 * canvas.height) - top;
  if (!(width > SMALLEST_CUT && height > SMALLEST_CUT)) return null;
  const scale = Math.min(1, LARGEST_CUT / Math.max(width, height));
  return cut(canvas, { left, top, width, height }, width * scale, height * scale, shape);
}

/** An uploaded portrait cut to the frame of its shape. */
export async function ceShapePhoto(dataUrl: string, shape: string): Promise<string> {
  const image = await decoded(dataUrl);
  const { naturalWidth, naturalHeight } = image;
  const width = Math.min(WIDEST_UPLOAD, naturalWidth, naturalHeight);
  const height = shape === "circle" ? width : Math.round(1.25 * width);
  const scale = Math.min(naturalWidth / width, naturalHeight / height);
  const from = { width: width * scale, height: height * scale };
  const left = (naturalWidth - from.width) / 2;
  const top = ((naturalHeight - from.height) / 2) * UPPER_SHARE;
  return cut(image, { ...from, left, top }, width, height, shape);
}
