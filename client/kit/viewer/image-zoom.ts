/*
 * Holds the zoom of one image and writes it to the element as a CSS transform. Every change goes
 * through one setter, which limits the wanted zoom with the sizes of image and view, paints it and
 * reports the scale.
 */
import { prefersReducedMotion } from "../../common/media";
import { held, WHOLE, type Zoom, zoomedAbout } from "./zoom";

const CENTRE = { x: 0, y: 0 };

/** The zoom of the image on show; without an image nothing happens. */
export function buildImageZoom(view: HTMLElement, changed: (scale: number) => void) {
  let image: HTMLImageElement | undefined;
  let zoom = WHOLE;

  const set = (next: Zoom, animated = false) => {
    if (!image) return;
    // Offset sizes leave transforms out, so the current scale does not distort the measure.
    const size = { width: image.offsetWidth, height: image.offsetHeight };
    zoom = held(next, size, { width: view.clientWidth, height: view.clientHeight });
    image.style.transition = animated && !prefersReducedMotion() ? "transform 0.22s ease-out" : "none";
    image.style.transform = `translate(${zoom.x}px, ${zoom.y}px) scale(${zoom.scale})`;
    changed(zoom.scale);
  };

  return {
    set,
    // Undefined without an image, whatever zoom was kept from the last one.
    current: () => image && zoom,
    by: (factor: number) => set(zoomedAbout(zoom, zoom.scale * factor, CENTRE), true),
    showWhole: () => set(WHOLE, true),
    /** Another image, or none. */
    take(next: HTMLImageElement | undefined) {
      image = next;
      // A new image starts whole and without a transition.
      set(WHOLE);
    },
  };
}

export type ImageZoom = ReturnType<typeof buildImageZoom>;
