/*
 * Draws a PDF as one canvas a page, 350 ms after `read` last changed. The effect measures the
 * host, gets the bytes, draws the pages outside the document and then swaps them in together.
 * React holds only the busy and failure state, while the canvases are put into the host by hand.
 * Every run has its own `outdated` flag, set by its cleanup, so an overtaken run changes neither
 * pages nor state.
 */
import type { PDFDocumentProxy } from "pdfjs-dist";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { clamp } from "../../../core/clamp";
import { zmLib } from "../../common/libraries";
import { Spinner } from "../../kit/progress/Spinner";
import "./preview.css";

const DRAW_AFTER_MS = 350;
const NARROWEST_PX = 280;
const WIDEST_PX = 760;
const UNKNOWN_WIDTH_PX = 640;
const SHARPEST = 2;

/** The reader takes the bytes over. */
type ReadPdf = () => Promise<Uint8Array<ArrayBuffer>>;

async function drawPage(file: PDFDocumentProxy, number: number, width: number): Promise<HTMLCanvasElement> {
  const page = await file.getPage(number);
  const sharpness = Math.min(SHARPEST, window.devicePixelRatio || 1);
  // At a width of 640 and a pixel ratio of 3, sharpness stops at 2: the canvas is 1,280 pixels
  // wide and shown at 640.
  const viewport = page.getViewport({ scale: (width * sharpness) / page.getViewport({ scale: 1 }).width });
  const canvas = document.createElement("canvas");
  canvas.width = Math.round(viewport.width);
  canvas.height = Math.round(viewport.height);
  canvas.style.width = `${width}px`;
  canvas.className = "de-page";
  canvas.setAttribute("role", "img");
  canvas.setAttribute("aria-label", `Page ${number} of ${file.numPages}`);
  await page.render({ canvas, viewport }).promise;
  return canvas;
}

/** The pages of a PDF; nothing once `isOutdated` says so. */
async function drawPages(read: ReadPdf, width: number, isOutdated: () => boolean): Promise<HTMLCanvasElement[]> {
  const [data, reader] = await Promise.all([read(), zmLib.pdfReader()]);
  if (isOutdated()) return [];
  const opening = reader.getDocument({ data });
  try {
    const file = await opening.promise;
    const pages: HTMLCanvasElement[] = [];
    // Checked between pages, so an overtaken run stops after the page at hand.
    while (pages.length < file.numPages && !isOutdated()) pages.push(await drawPage(file, pages.length + 1, width));
    return pages;
  } finally {
    void opening.destroy();
  }
}

interface Props {
  /** Another one draws anew, and the old pages stay until then. */
  read: ReadPdf;
  onPages?: ((count: number) => void) | undefined;
}

/**
 * `read` must keep its identity between renders, since a new function restarts the delay and the
 * drawing.
 */
export function PdfPages({ read, onPages }: Props) {
  const host = useRef<HTMLDivElement>(null);
  // As an effect event it calls the latest `onPages` without making a changed callback draw again.
  const report = useEffectEvent((count: number) => onPages?.(count));
  const [state, setState] = useState<{ busy: boolean; failure: string }>({ busy: true, failure: "" });

  useEffect(() => {
    let outdated = false;
    setState({ busy: true, failure: "" });
    const timer = setTimeout(async () => {
      // A host without a width counts as 640; one of 900 is drawn at 760.
      const width = clamp(host.current?.clientWidth || UNKNOWN_WIDTH_PX, NARROWEST_PX, WIDEST_PX);
      try {
        const pages = await drawPages(read, width, () => outdated);
        if (outdated) return;
        host.current?.replaceChildren(...pages);
        setState({ busy: false, failure: "" });
        report(pages.length);
      } catch (cause) {
        if (outdated) return;
        const failure = (cause instanceof Error && cause.message) || "The preview couldn't be drawn.";
        setState({ busy: false, failure });
      }
    }, DRAW_AFTER_MS);
    return () => {
      outdated = true;
      clearTimeout(timer);
    };
  }, [read]);

  return (
    <div className="de-preview">
      {state.busy && (
        <div className="de-busy" role="status">
          <Spinner />
          <span>Drawing your PDF…</span>
        </div>
      )}
      {state.failure && (
        <div className="de-err" role="alert">
          {state.failure}
        </div>
      )}
      <div className="de-pages" ref={host} />
    </div>
  );
}
