/** Dots of the picture for each pixel of the page: enough for paper. */
const SHARPNESS = 6;

/**
 * Initials that stand for a missing photo, as a picture: as text they would be read as part of the name by everything
 * that reads the page or its PDF.
 */
export function drawMonogram(inside: Element): void {
  const place = inside.querySelector<HTMLElement>(".rt-monogram");
  const pen = document.createElement("canvas").getContext("2d");
  const initials = place?.dataset.initials;
  if (!place || !pen || !initials) return;
  const { fontWeight, fontSize, fontFamily, color } = getComputedStyle(place);
  const font = `${fontWeight} ${fontSize} ${fontFamily}`;
  pen.font = font;
  const box = pen.measureText(initials);
  const width = box.actualBoundingBoxLeft + box.actualBoundingBoxRight;
  const height = box.actualBoundingBoxAscent + box.actualBoundingBoxDescent;
  Object.assign(pen.canvas, { width: Math.ceil(width * SHARPNESS), height: Math.ceil(height * SHARPNESS) });
  // A new size has made the pen forget everything.
  pen.scale(SHARPNESS, SHARPNESS);
  Object.assign(pen, { font, fillStyle: color });
  pen.fillText(initials, box.actualBoundingBoxLeft, box.actualBoundingBoxAscent);
  const picture = new Image(width, height);
  picture.alt = "";
  picture.src = pen.canvas.toDataURL();
  place.replaceChildren(picture);
}
