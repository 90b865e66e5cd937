import type { Ornament } from "../contract/design";
import { rtKebab } from "../text/html";

/** How a drawing meets the box of its slot. */
const FIT = {
  contain: "xMidYMid meet",
  stretch: "none",
  cover: "xMidYMid slice",
  coverRight: "xMaxYMid slice",
} as const;

const steps = (count: number, step: number, from = 0) =>
  Array.from({ length: count }, (_, index) => from + index * step);
const round = (value: number) => Math.round(value * 100) / 100;

function filled(shapes: string): string {
  return `<g fill="currentColor">${shapes}</g>`;
}

/** Lines keep their width however large the drawing is shown. */
function lines(width: number, shapes: readonly string[], ends: "butt" | "round" = "butt"): string {
  const drawn = shapes.map((shape) => shape.replace("/>", ' vector-effect="non-scaling-stroke"/>')).join("");
  const join = ends === "round" ? ' stroke-linecap="round" stroke-linejoin="round"' : "";
  return `<g fill="none" stroke="currentColor" stroke-width="${width}"${join}>${drawn}</g>`;
}

const path = (d: string) => `<path d="${d}"/>`;
const circle = (x: number, y: number, r: number) => `<circle cx="${x}" cy="${y}" r="${r}"/>`;

function dots(): string {
  const places = steps(9, 11, 6);
  return filled(places.flatMap((y) => places.map((x) => circle(x, y, 1.6))).join(""));
}

function grid(): string {
  return lines(0.4, [...steps(43, 5).map((x) => path(`M${x} 0V297`)), ...steps(60, 5).map((y) => path(`M0 ${y}H210`))]);
}

/** Two leaves on each of four joints of a curved stem. */
function sprig(): string {
  const joints = [
    [33, 77],
    [44, 60],
    [56, 43],
    [67, 27],
  ];
  const leaves = joints.flatMap(([x, y]) => [
    path(`M${x} ${y}c-10 0-17-8-18-19c11 1 18 9 18 19z`),
    path(`M${x} ${y}c1-10 9-17 19-17c0 10-8 17-19 17z`),
  ]);
  return lines(1.3, [path("M22 96C36 74 62 46 78 10"), ...leaves], "round");
}

function contour(): string {
  return lines(
    1,
    steps(7, 1, 1).map(
      (k) => `<ellipse cx="62" cy="40" rx="${6 + 7 * k}" ry="${4 + 5 * k}" transform="rotate(${-20 + 4 * k} 62 40)"/>`,
    ),
  );
}

function constellation(): string {
  const stars = [
    [10, 22],
    [28, 12],
    [42, 30],
    [62, 16],
    [80, 34],
    [92, 12],
    [56, 50],
    [30, 56],
    [74, 64],
  ];
  const ties = ["M10 22L28 12L42 30L62 16L80 34L92 12", "M42 30L56 50L30 56", "M56 50L74 64L80 34"];
  const bright = [0, 3, 6];
  return (
    lines(0.8, ties.map(path)) +
    filled(stars.map(([x = 0, y = 0], index) => circle(x, y, bright.includes(index) ? 2.2 : 1.4)).join(""))
  );
}

function brackets(): string {
  return lines(1.2, ["M17 7H7V17", "M193 7H203V17", "M17 290H7V280", "M193 290H203V280"].map(path));
}

function plus(): string {
  const places = [
    [12, 14],
    [40, 8],
    [70, 20],
    [90, 10],
    [24, 44],
    [58, 48],
    [86, 56],
    [36, 78],
    [72, 86],
  ];
  return lines(
    1.4,
    places.map(([x = 0, y = 0]) => path(`M${round(x - 3.5)} ${y}h7M${x} ${round(y - 3.5)}v7`)),
    "round",
  );
}

/** Three pointed leaves that fan out of the corner. */
function leafCorner(): string {
  const leaves = [
    [84, 26],
    [60, 48],
    [30, 72],
  ];
  return filled(
    leaves
      .map(([x = 0, y = 0]) => {
        const bulge = 0.15;
        const side = (way: number) => `${round(x * 0.5 - y * bulge * way)} ${round(y * 0.5 + x * bulge * way)}`;
        return path(`M0 0Q${side(1)} ${x} ${y}Q${side(-1)} 0 0Z`);
      })
      .join(""),
  );
}

const LIGHT_RINGS = 40;

/**
 * A light that fades to its edge, of rings that each add a little. PDF readers disagree on a gradient that turns
 * transparent: some paint it with a hard edge.
 */
function light(colour: string, opacity: number, [x, y, width, height]: readonly number[]): string {
  const strength = (ring: number) => (opacity * ring) / LIGHT_RINGS;
  const rings = steps(LIGHT_RINGS, 1, 1).map((ring) => {
    const size = 1 - (ring - 1) / LIGHT_RINGS;
    const added = 1 - (1 - strength(ring)) / (1 - strength(ring - 1));
    return `<ellipse cx="${x}" cy="${y}" rx="${round((width ?? 0) * size)}" ry="${round((height ?? 0) * size)}" fill-opacity="${added.toFixed(3)}"/>`;
  });
  return `<g fill="${colour}">${rings.join("")}</g>`;
}

/** Two soft lights in the design's accents. */
function aurora(): string {
  return light("var(--rt-accent)", 0.9, [150, 10, 70, 48]) + light("var(--rt-accent2)", 0.85, [195, 55, 60, 40]);
}

type Drawing = readonly [width: number, height: number, fit: keyof typeof FIT, draw: () => string];

const DRAWINGS: Readonly<Record<Ornament["id"], Drawing>> = {
  dots: [100, 100, "contain", dots],
  grid: [210, 297, "stretch", grid],
  wave: [200, 20, "stretch", () => filled(path("M0 11C22 3 42 2 66 8S112 17 138 10S180 1 200 7V20H0Z"))],
  blob: [
    100,
    100,
    "contain",
    () => filled(path("M52 4C72 2 92 14 96 36S88 70 76 84S40 99 23 90S1 62 6 42S31 6 52 4Z")),
  ],
  rings: [
    100,
    100,
    "contain",
    () =>
      lines(
        1,
        steps(6, 16, 18).map((radius) => circle(100, 0, radius)),
      ),
  ],
  sprig: [100, 100, "contain", sprig],
  stripes: [
    100,
    100,
    "cover",
    () =>
      lines(
        1.1,
        steps(29, 7).map((x) => path(`M${x} 0L${x - 100} 100`)),
      ),
  ],
  contour: [100, 100, "contain", contour],
  constellation: [100, 70, "contain", constellation],
  brackets: [210, 297, "stretch", brackets],
  arch: [100, 50, "contain", () => filled(path("M0 50A50 50 0 0 1 100 50Z"))],
  triangles: [
    100,
    100,
    "contain",
    () =>
      filled(
        ["M70 8L80 25H60Z", "M86 34L93 46H79Z", "M52 30L58 40H46Z", "M78 56L90 76H66Z", "M40 10L45 18H35Z"]
          .map(path)
          .join(""),
      ),
  ],
  plus: [100, 100, "contain", plus],
  squiggle: [
    100,
    16,
    "stretch",
    () => lines(2, [path("M2 9C10 1 18 1 26 8S42 15 50 8S66 1 74 8S90 15 98 7")], "round"),
  ],
  "leaf-corner": [100, 100, "contain", leafCorner],
  aurora: [200, 60, "coverRight", aurora],
};

export function rtOrnSvg(id: string): string {
  const drawing = Object.entries(DRAWINGS).find(([known]) => known === id)?.[1];
  if (!drawing) return "";
  const [width, height, fit, draw] = drawing;
  // Rings and contours run past their box; only the page cuts them.
  const beyond = fit === "contain" ? ' overflow="visible"' : "";
  return `<svg viewBox="0 0 ${width} ${height}" preserveAspectRatio="${FIT[fit]}"${beyond} aria-hidden="true">${draw()}</svg>`;
}

export function rtOrnHtml({ id, slot, color, opacity, size }: Ornament): string {
  const style = `--c:var(--rt-${rtKebab(color)});--o:${opacity};--s:${size}`;
  return `<div class="rt-orn rt-os-${slot}" style="${style}">${rtOrnSvg(id)}</div>`;
}
