/*
 * Draws a report's PDF onto canvases and appends them one at a time to a div that React renders
 * empty and does not otherwise fill. An effect keyed on `del` clears that div, then pulls pages
 * from an async generator, which opens the file and closes it again. The end of a run is stored
 * with its document, so after a switch the notice falls back to the preparing text without a
 * reset.
 */
import { useEffect, useRef, useState } from "react";
import { zmLib } from "../../common/libraries";
import { messageOf } from "../../common/texts";
import { Notice } from "../../kit/notice/Notice";
import type { ReportDeliverable } from "../kinds";
import { ceDeliverablePdf } from "../pdf/deliverable";
import { pdfBytes } from "../pdf/write";

const SCALE = 1.4;
const SHARPEST = 2;

/** The pages of the PDF that a download would save, each as soon as it is drawn. */
async function* drawnPages(del: ReportDeliverable): AsyncGenerator<HTMLCanvasElement> {
  const [data, reader] = await Promise.all([pdfBytes(ceDeliverablePdf(del)), zmLib.pdfReader()]);
  const opening = reader.getDocument({ data });
  try {
    const file = await opening.promise;
    for (let number = 1; number <= file.numPages; number++) {
      const page = await file.getPage(number);
      // A pixel ratio of 1 gives a scale of 1.4; a ratio of 3 is capped at 2 and gives 2.8, which
      // bounds the canvas size.
      const viewport = page.getViewport({ scale: SCALE * Math.min(SHARPEST, window.devicePixelRatio) });
      const canvas = document.createElement("canvas");
      canvas.width = viewport.width;
      canvas.height = viewport.height;
      canvas.setAttribute("role", "img");
      canvas.setAttribute("aria-label", `${del.title}, page ${number} of ${file.numPages}`);
      await page.render({ canvas, viewport }).promise;
      yield canvas;
    }
  } finally {
    // Runs after the last page, after a failure, and when the consumer leaves its loop early,
    // because `for await` then calls the generator's `return`.
    void opening.destroy();
  }
}

export function CeReportPreview({ del }: { del: ReportDeliverable }) {
  const host = useRef<HTMLDivElement>(null);
  const [ended, setEnded] = useState<{ del: ReportDeliverable; failure: string }>();

  useEffect(() => {
    let isOutdated = false;
    async function show() {
      for await (const page of drawnPages(del)) {
        // Without this check, a page still being drawn for the previous document would land among
        // those of the new one.
        if (isOutdated) return;
        host.current?.append(page);
      }
    }
    host.current?.replaceChildren();
    const end = (failure: string) => isOutdated || setEnded({ del, failure });
    show().then(
      () => end(""),
      (cause) => end(messageOf(cause, "Preview unavailable. Try opening the document again.")),
    );
    return () => {
      isOutdated = true;
    };
  }, [del]);

  return (
    <>
      <div className="ce-report-pages" ref={host} />
      {ended?.del === del ? <Notice>{ended.failure}</Notice> : <Notice kind="info">Preparing PDF preview…</Notice>}
    </>
  );
}
