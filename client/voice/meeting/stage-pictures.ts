/*
 * Finds, each time it is asked, the element that can be drawn for either side of the meeting. The
 * stage element is taken from the ref once, but what it holds is looked up anew at each call.
 */
import type { RefObject } from "react";
import type { Stage } from "./recorder";

/** A drawing as a picture that a canvas can take. */
function pictureOfDrawing(drawing: SVGSVGElement): HTMLImageElement {
  const copy = drawing.cloneNode(true);
  const { width, height } = drawing.viewBox.baseVal;
  if (copy instanceof SVGSVGElement) {
    // An image needs a size of its own: a view box of 200 by 300 gives a picture of 200 by 300.
    copy.setAttribute("width", String(width));
    copy.setAttribute("height", String(height));
  }
  const picture = new Image();
  picture.src = `data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(copy))}`;
  return picture;
}

/** What the stage shows of Odalie and of the person, at any moment. */
export function picturesOf({ current: stage }: RefObject<HTMLElement | null>): Stage {
  let drawn: HTMLImageElement | null = null;
  return {
    odalie() {
      const live = stage?.querySelector<HTMLVideoElement>(":scope > video");
      if (live && live.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA) return live;
      const shown = stage?.querySelector(".zmv-portrait > :is(video, img, svg)");
      if (shown instanceof HTMLVideoElement || shown instanceof HTMLImageElement) return shown;
      // Converted once and kept, so a drawing that changes later is still shown as it was first.
      if (shown instanceof SVGSVGElement) drawn ??= pictureOfDrawing(shown);
      return drawn;
    },
    person() {
      const camera = stage?.querySelector<HTMLVideoElement>(".zm-meeting-self > video");
      return camera?.srcObject ? camera : null;
    },
  };
}
