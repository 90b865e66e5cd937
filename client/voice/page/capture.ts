import { zmLib } from "../../common/libraries";
import { zmvShutter } from "./shutter";
import { zmvEvidenceSurface } from "./surface";

const WIDEST_PX = 1_600;
const QUALITY = 0.84;
const GROUND = "#f5f5f4";
/** Shorter than any picture of a page. */
const LEAST_CHARACTERS = 512;

/** Not part of what the person works on. */
const LEFT_OUT = ".zmv-shutter, .zmm-badge";

const WRITTEN_IN =
  'textarea, input:not([type="checkbox"], [type="radio"], [type="submit"], [type="button"], [type="reset"], [type="range"], [type="color"])';

/** A picture of what the person sees, with nothing that stands in its fields. */
export interface Screenshot {
  /** A JPEG as data address. */
  screenshot: string;
  /** In dots of the picture. */
  width: number;
  height: number;
  /** In the page's own pixels. */
  viewportWidth: number;
  viewportHeight: number;
}

export async function zmvCaptureEvidenceScreenshot(): Promise<Screenshot> {
  // Where the agent may not work she takes no picture either.
  zmvEvidenceSurface();
  const draw = await zmLib.pageCapture();
  const viewportWidth = Math.max(1, innerWidth);
  const viewportHeight = Math.max(1, innerHeight);
  zmvShutter();
  const canvas = await draw(document.body, {
    backgroundColor: GROUND,
    scale: Math.min(1, WIDEST_PX / viewportWidth),
    x: scrollX,
    y: scrollY,
    width: viewportWidth,
    height: viewportHeight,
    windowWidth: viewportWidth,
    windowHeight: viewportHeight,
    useCORS: true,
    allowTaint: false,
    foreignObjectRendering: false,
    removeContainer: true,
    logging: false,
    ignoreElements: (element) => element.matches(LEFT_OUT),
    onclone: emptyFields,
  });
  return { screenshot: encoded(canvas), width: canvas.width, height: canvas.height, viewportWidth, viewportHeight };
}

/** Only in the copy that is drawn; the page keeps what was typed. */
export function emptyFields(copy: Document): void {
  for (const field of copy.querySelectorAll<HTMLInputElement | HTMLTextAreaElement>(WRITTEN_IN)) {
    field.value = "";
    field.removeAttribute("value");
    if (field.matches("textarea")) field.textContent = "";
  }
}

function encoded(canvas: HTMLCanvasElement): string {
  let picture: string;
  try {
    picture = canvas.toDataURL("image/jpeg", QUALITY);
  } catch (failure) {
    const reason = (failure instanceof Error && failure.message) || "export refused";
    throw new Error(
      `The screen could not be turned into a picture (${reason}). The visible-control snapshot is still available.`,
      { cause: failure },
    );
  }
  if (picture.length < LEAST_CHARACTERS) throw new Error("The screenshot came out empty.");
  return picture;
}
