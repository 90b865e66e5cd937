import type { PageBox, PictureOnPage } from "../../../core/contract/original";

/** Icons and bullets come by the hundred; no portrait is smaller than these. */
const MOST_PICTURES = 20;
const CHANNELS = 4;
/** A circle leaves more of its corners free than this share of its sides. */
const CORNER = 0.06;
/** Places along the lower edge that lie within a circle too. */
const LOWER_EDGE = [0.4, 0.44, 0.48, 0.52, 0.56, 0.6];
/** Paper on a drawn page varies by less, in the sum of its channels. */
const LEAST_DIFFERENCE = 12;

const area = ([left, top, right, bottom]: PageBox) => (right - left) * (bottom - top);
const onPage = (fraction: number) => Math.min(1, Math.max(0, fraction));

/** The boxes of a page's pictures, the largest first, from three corners of each as the PDF reader notes them. */
export function pictureBoxes(corners: ArrayLike<number>): PageBox[] {
  const boxes = Array.from({ length: corners.length / 6 }, (_, picture): PageBox => {
    const points = Array.from({ length: 6 }, (_, at) => onPage(corners[picture * 6 + at] ?? 0));
    const across = points.filter((_, at) => at % 2 === 0);
    const down = points.filter((_, at) => at % 2 === 1);
    return [Math.min(...across), Math.min(...down), Math.max(...across), Math.max(...down)];
  });
  return boxes.sort((one, other) => area(other) - area(one)).slice(0, MOST_PICTURES);
}

/** Share of the dots that have the colour of the dot before them. */
function evennessOf({ data }: ImageData): number {
  const dots = new Uint32Array(data.buffer);
  const even = dots.reduce((count, dot, at) => count + Number(at > 0 && dot === dots[at - 1]), 0);
  return even / dots.length;
}

/** How many of 4,096 colours there are. */
function coloursOf({ data }: ImageData): number {
  const found = new Set<number>();
  for (let at = 0; at < data.length; at += CHANNELS)
    found.add((((data[at] ?? 0) >> 4) << 8) | (((data[at + 1] ?? 0) >> 4) << 4) | ((data[at + 2] ?? 0) >> 4));
  return found.size;
}

function edgeOf({ data, width, height }: ImageData): PictureOnPage["edge"] {
  const dotAt = (x: number, y: number) => {
    const start = (Math.floor(y * height) * width + Math.floor(x * width)) * CHANNELS;
    return [...data.subarray(start, start + 3)];
  };
  const paper = dotAt(CORNER, CORNER);
  const isPaper = (dot: number[]) =>
    dot.reduce((sum, channel, at) => sum + Math.abs(channel - (paper[at] ?? 0)), 0) < LEAST_DIFFERENCE;
  const ends = [CORNER, 1 - CORNER];
  if (!ends.every((y) => ends.every((x) => isPaper(dotAt(x, y))))) return "filled";
  return LOWER_EDGE.every((x) => isPaper(dotAt(x, 1 - CORNER / 2))) ? "free" : "round";
}

/** What tells a portrait from other pictures, measured on the drawn page. */
export function picturesOn(canvas: HTMLCanvasElement, boxes: readonly PageBox[]): PictureOnPage[] {
  const context = canvas.getContext("2d");
  if (!context) throw new Error("This browser cannot draw pictures.");
  // The outermost dots are mixed with the paper.
  const [across, down] = [1 / canvas.width, 1 / canvas.height];
  return boxes.flatMap((outer) => {
    const box: PageBox = [outer[0] + across, outer[1] + down, outer[2] - across, outer[3] - down];
    const [left, top, right, bottom] = box;
    const [width, height] = [(right - left) * canvas.width, (bottom - top) * canvas.height];
    if (width < 1 || height < 1) return [];
    const dots = context.getImageData(left * canvas.width, top * canvas.height, width, height);
    return { box, evenness: evennessOf(dots), colours: coloursOf(dots), edge: edgeOf(dots) };
  });
}
