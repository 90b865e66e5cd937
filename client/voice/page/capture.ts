import { zmLib } from "../../common/libraries";
import { zmvShutter } from "./shutter";
import { zmvEvidenceSurface } from "./surface";
import { tailoredFramesIn } from "./tailored-frame";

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
  const scale = Math.min(1, WIDEST_PX / viewportWidth);
  zmvShutter();
  const resumes = await Promise.all(
    tailoredFramesIn(document.body).map(({ contentWindow }) => contentWindow && draw(...viewOf(contentWindow, scale))),
  );
  const [page, options] = viewOf(window, scale);
  const canvas = await draw(page, {
    ...options,
    ignoreElements: (element) => element.matches(LEFT_OUT),
    onclone(copy) {
      emptyFields(copy);
      for (const [at, frame] of tailoredFramesIn(copy.body).entries()) showDrawn(frame, resumes[at]);
    },
  });
  return { screenshot: encoded(canvas), width: canvas.width, height: canvas.height, viewportWidth, viewportHeight };
}

/** What a window shows at its place of scrolling, for the renderer. */
function viewOf({ document: page, innerWidth, innerHeight, scrollX, scrollY }: Window, scale: number) {
  const [width, height] = [Math.max(1, innerWidth), Math.max(1, innerHeight)];
  const options = {
    backgroundColor: GROUND,
    scale,
    x: scrollX,
    y: scrollY,
    width,
    height,
    windowWidth: width,
    windowHeight: height,
    useCORS: true,
    allowTaint: false,
    foreignObjectRendering: false,
    removeContainer: true,
    // The copy never stands in a résumé that is being edited.
    iframeContainer: document.body,
    logging: false,
  };
  return [page.body, options] as const;
}

/** The renderer's copy of a frame is empty, so the frame is drawn before and put in its place. */
function showDrawn(frame: HTMLIFrameElement, drawn: HTMLCanvasElement | null | undefined): void {
  if (!drawn) return;
  drawn.style.cssText = "display: block; width: 100%; height: 100%";
  frame.replaceWith(drawn);
}

/** Only in the copy that is drawn; the page keeps what was typed. */
function emptyFields(copy: Document): void {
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
