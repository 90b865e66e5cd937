// Which pictures there are, in which sizes and styles; draw.mjs asks for them one by one.

import { SIGNS } from "./signs.js";
import { STILL_LIFES } from "./still-lifes.js";
import { Studio } from "./studio.js";

const LARGE = { width: 960, height: 720 };
const SMALL = { cutOut: true, from: [0, 24, 10], angle: 21, line: 0.015, waver: 2 };
const QUALITY = 0.86;
/** The folder inside a picture's own that holds each style. */
const STYLES = [
  { style: "drawInInk", folder: "" },
  { style: "photograph", folder: "v2/" },
];

const canvas = document.querySelector("canvas");
const studio = new Studio(canvas);

globalThis.pictures = STYLES.flatMap(({ style, folder }) => [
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
globalThis.draw = ({ name, style, view }) => {
  const scene = STILL_LIFES[name] ?? SIGNS[name.replace("zm-", "")];
  studio[style](scene(), view);
  return canvas.toDataURL("image/webp", QUALITY);
};
