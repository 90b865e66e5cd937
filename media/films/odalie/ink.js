// Lines and shades as a pen draws them: they waver, swell and thin out, and the colour lies a little beside them.
import { numbers } from "../../pictures/numbers.js";

const NAMESPACE = "http://www.w3.org/2000/svg";
const STEP = 3;

export function part(name, attributes = {}, ...content) {
  const made = document.createElementNS(NAMESPACE, name);
  for (const [key, value] of Object.entries(attributes)) made.setAttribute(key, value);
  made.append(...content);
  return made;
}

export const group = (...content) => part("g", {}, ...content);

/** A soft curve of values from -1 to 1, the same for the same seed. */
function hand(seed) {
  const random = numbers(seed);
  const waves = [31, 53, 97].map((length) => ({ length, turn: random() * 7, high: random() * 0.4 + 0.3 }));
  return (at) => waves.reduce((sum, { length, turn, high }) => sum + Math.sin(at / length + turn) * high, 0) / 1.5;
}

const measured = part("path");

/** The outline of a pen's line along a path: `thick` in the middle, thin where it begins and ends. */
export function stroke(
  path,
  { thick = 7, waver = 1.5, thin = 0.25, closed = /z$/i.test(path), seed = path.length } = {},
) {
  measured.setAttribute("d", path);
  const length = measured.getTotalLength();
  const [off, pressed] = [hand(seed), hand(seed + 1)];
  const steps = Math.max(6, Math.round(length / STEP));
  const [one, other] = [[], []];
  for (let step = 0; step <= steps; step++) {
    const at = (step / steps) * length;
    const [before, after] = [at - 1, at + 1].map((place) =>
      measured.getPointAtLength(Math.min(length, Math.max(0, place))),
    );
    const far = Math.hypot(after.x - before.x, after.y - before.y) || 1;
    const normal = { x: -(after.y - before.y) / far, y: (after.x - before.x) / far };
    const here = measured.getPointAtLength(at);
    const run = Math.min(at, length - at) / Math.min(length / 2, thick * 9);
    const pressure = closed ? 1 : thin + (1 - thin) * Math.sin((Math.min(1, run) * Math.PI) / 2);
    // A closed line ends where it began.
    const free = closed ? Math.min(1, at / 30, (length - at) / 30) : 1;
    const aside = off(at) * waver * free;
    const half = (thick / 2) * pressure * (1 + pressed(at) * 0.22 * free);
    one.push([here.x + normal.x * (aside + half), here.y + normal.y * (aside + half)]);
    other.push([here.x + normal.x * (aside - half), here.y + normal.y * (aside - half)]);
  }
  const line = (points) => points.map((point) => point.map((value) => value.toFixed(1)).join(" ")).join("L");
  if (closed) return `M${line(one)}ZM${line(other.reverse())}Z`;
  return `M${line(one)}L${line(other.reverse())}Z`;
}

export const INK = "#1c1b19";

/** A pen's line. */
export const line = (path, { color = INK, ...pen } = {}) =>
  part("path", { d: stroke(path, pen), fill: color, "fill-rule": "evenodd" });

export const fill = (path, color) => part("path", { d: path, fill: color });

/** A coloured shape with its outline. `aside`: how far the colour lies beside the line. */
export const inked = (path, color, { aside = 0, ...pen } = {}) =>
  group(part("path", { d: path, fill: color, transform: `translate(${-aside} ${aside * 0.7})` }), line(path, pen));

let clips = 0;

/** Shows of something only what lies in a shape. */
export function within(path, ...content) {
  const id = `within-${clips++}`;
  const clipped = part("g", { "clip-path": `url(#${id})` }, ...content);
  return group(part("clipPath", { id }, part("path", { d: path })), clipped);
}

/** Shade: lines side by side across a shape. */
export function hatch(path, { from, to, count, lean = 40, color = INK, thick = 3, seed = 3, opacity = 1 }) {
  const random = numbers(seed);
  const lines = Array.from({ length: count }, (_, at) => {
    const share = at / (count - 1);
    const x = from[0] + (to[0] - from[0]) * share + random() * 3;
    const y = from[1] + (to[1] - from[1]) * share + random() * 8;
    const long = 0.75 + random() * 0.35;
    return line(`M${x} ${y}l${-lean * long} ${lean * 1.25 * long}`, {
      thick,
      color,
      waver: 1,
      thin: 0.1,
      seed: at + seed,
    });
  });
  const shade = within(path, ...lines);
  shade.setAttribute("opacity", opacity);
  return shade;
}
