// Which pictures there are, in which sizes and styles; draw.mjs asks for them one by one.

import { GUIDE_SCENES } from "./guide-scenes.js";
import { SIGNS } from "./signs.js";
import { STILL_LIFES } from "./still-lifes.js";
import { Studio } from "./studio.js";

const LARGE = { width: 960, height: 720 };
const GUIDE = { from: [1.8, 21, 15.2], towards: [1.8, 0.5, 0.1], angle: 22 };
/**
 * Each key is a width in pixels and each value the mark that follows the name in the file. Heights
 * come from the width at 3:2, so 1280 gives 853 and 720 gives 480.
 */
const GUIDE_WIDTHS = { 1280: "", 720: "-720" };
const SMALL = { cutOut: true, from: [0, 24, 10], angle: 21, line: 0.015, waver: 2 };
const QUALITY = 0.86;
/** The folder inside a picture's own that holds each style. */
const STYLES = [
  { style: "drawInInk", folder: "" },
  { style: "photograph", folder: "v2/" },
];

const canvas = document.querySelector("canvas");
const studio = new Studio(canvas);

const both = STYLES.flatMap(({ style, folder }) => [
  ...Object.keys(STILL_LIFES).map((name) => ({ name, style, view: LARGE, file: `art/${folder}${name}.webp` })),
  ...Object.keys(SIGNS).flatMap((sign) =>
    [64, 128].map((side) => ({
      name: `zm-${sign}`,
      style,
      view: { ...SMALL, width: side, height: side },
      file: `img/icons/${folder}zm-${sign}-${side}.webp`,
    })),
  ),
]);
const guide = Object.keys(GUIDE_SCENES).flatMap((name) =>
  Object.entries(GUIDE_WIDTHS).map(([width, mark]) => ({
    name,
    style: "photograph",
    view: { ...GUIDE, width: Number(width), height: Math.round(Number(width) / 1.5) },
    file: `art/evidence-guide/${name}${mark}.webp`,
  })),
);
globalThis.pictures = [...both, ...guide];
globalThis.draw = ({ name, style, view }) => {
  const still = STILL_LIFES[name];
  // A still life wins over a guide scene of the same name. Signs come last, because only their
  // names need the "zm-" taken off: "zm-trash" finds `trash`, while "zmReady" has no hyphen there
  // and is found as it stands.
  const scene = still ?? GUIDE_SCENES[name] ?? SIGNS[name.replace("zm-", "")];
  // Only still lifes are fitted to the view; guide scenes and signs are drawn at the size they
  // were built.
  studio[style](still ? studio.fit(still(), view) : scene(), view);
  return canvas.toDataURL("image/webp", QUALITY);
};
