// Fonts that are asked for under fixed names.
import { readFileSync } from "node:fs";

const read = (path) => readFileSync(new URL(`../${path}`, import.meta.url));

/** Thai letters of the interface; the head script asks for them when a person reads Thai. */
function thaiFont() {
  const fontFile = "node_modules/@fontsource-variable/noto-sans-thai/files/noto-sans-thai-thai-wght-normal.woff2";
  return [
    { path: "thai-font.css", content: read("client/head/language/thai-font.css") },
    { path: "thai-font.woff2", content: read(fontFile) },
  ];
}

export function fontFiles() {
  return thaiFont();
}
