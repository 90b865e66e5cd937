// What is around Odalie: paper like that of the product's pictures.
import { group, hatch, INK, inked, line, part } from "./ink.js";

const PAPER = "#fffdf8";
const PINK = "#f5d3c9";
const CORAL = "#e8543f";
const GREY = "#ddd6c9";

/**
 * SVG applies the rightmost step first: the content turns about its own 0, 0 and only then moves
 * to x, y.
 */
export const placed = (x, y, turn, ...content) =>
  part("g", { transform: `translate(${x} ${y}) rotate(${turn})` }, ...content);

/**
 * The corners are up to 3 units off square: 150 by 204 runs 0 0, 150 3, 147 204, 2 201.
 */
const sheet = (width, height) => `M0 0L${width} 3L${width - 3} ${height}L2 ${height - 3}Z`;

const bar = (x, y, long, { color = GREY, thick = 7 } = {}) =>
  line(`M${x} ${y}h${long}`, { color, thick, thin: 0.8, waver: 1 });

const pin = (x, y) => part("circle", { cx: x, cy: y, r: 6, fill: CORAL, stroke: INK, "stroke-width": 3 });

/**
 * Its 0, 0 is the top left corner. The five lower bars take their lengths by row, so both lists
 * must stay equally long.
 */
export const resume = () =>
  group(
    inked(sheet(150, 204), PAPER, { aside: 3, thick: 5.5, waver: 2 }),
    part("circle", { cx: 36, cy: 42, r: 19, fill: PINK }),
    part("circle", { cx: 36, cy: 37, r: 7, fill: CORAL }),
    part("path", { d: "M23 54A14 12 0 0 1 49 54A19 19 0 0 1 23 54Z", fill: CORAL }),
    bar(66, 36, 58, { color: INK, thick: 9 }),
    bar(66, 54, 38),
    ...[84, 104, 124, 144, 164].map((at, row) => bar(20, at, [108, 94, 110, 70, 100][row])),
  );

/**
 * The hatched L, 40 wide at the right and 16 deep below, is fitted to a sheet of 150 by 204, as is
 * the pin at half its width.
 */
export const pinnedResume = () =>
  group(
    hatch("M150 10h40v220H20v-16H150Z", { from: [166, 6], to: [166, 200], count: 17, lean: 22, thick: 2.6 }),
    resume(),
    pin(75, 6),
  );

/** A note that is done. */
export const pinnedNote = () =>
  group(
    hatch("M100 10h30v110H16v-14h84Z", { from: [112, 6], to: [112, 96], count: 9, lean: 18, thick: 2.6 }),
    inked(sheet(100, 96), PAPER, { aside: 3, thick: 5.5, waver: 2, seed: 21 }),
    part("circle", { cx: 50, cy: 52, r: 25, fill: CORAL, stroke: INK, "stroke-width": 4 }),
    line("M39 52L48 61L63 43", { color: PAPER, thick: 7, thin: 0.8, waver: 0.4 }),
    pin(50, 6),
  );

/** The round of colour behind her head. */
export function halo(x, y, radius) {
  // Handles of this share of the radius bend four cubic curves into a near circle: 262 gives about
  // 144.7.
  const side = radius * 0.5523;
  const round = `M${-radius} 0C${-radius} ${-side} ${-side} ${-radius} 0 ${-radius}C${side} ${-radius} ${radius} ${-side} ${radius} 0C${radius} ${side} ${side} ${radius} 0 ${radius}C${-side} ${radius} ${-radius} ${side} ${-radius} 0Z`;
  return placed(x, y, 0, part("path", { d: round, fill: PINK }), line(round, { color: PINK, thick: 6, waver: 3 }));
}

/**
 * `size` is a pair: [720, 960] becomes the view box 0 0 720 960.
 */
export const scene = (size, ...content) =>
  part(
    "svg",
    { viewBox: `0 0 ${size.join(" ")}`, width: "100%", height: "100%", style: "display: block" },
    group(...content),
  );
