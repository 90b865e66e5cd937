const DARK = "#111111";
const LIGHT = "#ffffff";

/** Red, green and blue, 0 to 255. */
function channels(colour: string): [number, number, number] {
  const value = Number.parseInt(colour.slice(1), 16);
  return [(value >> 16) & 255, (value >> 8) & 255, value & 255];
}

function linear(channel: number): number {
  const share = channel / 255;
  return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
}

/** Relative luminance as the web's accessibility guidelines define it. */
export function rtLum(colour: string): number {
  const [red, green, blue] = channels(colour);
  return 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);
}

export function rtContrast(a: string, b: string): number {
  const [one, other] = [rtLum(a), rtLum(b)];
  return (Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05);
}

/** `a` moved towards `b` by the share `t`. */
export function rtMix(a: string, b: string, t: number): string {
  const from = channels(a);
  const to = channels(b);
  const mixed = from.map((channel, index) => Math.round(channel * (1 - t) + (to[index] ?? 0) * t));
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, "0")).join("")}`;
}

export function rtReadableOn(background: string): string {
  return rtContrast(DARK, background) >= rtContrast(LIGHT, background) ? DARK : LIGHT;
}

/** The colour itself when it reads well enough, else the first mix towards readable ink that does. */
export function rtEnsure(foreground: string, background: string, minimum: number): string {
  const ink = rtReadableOn(background);
  const mixes = [0, 0.2, 0.4, 0.6, 0.8, 1].map((t) => rtMix(foreground, ink, t));
  return mixes.find((mix) => rtContrast(mix, background) >= minimum) ?? ink;
}
