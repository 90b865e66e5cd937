// Fonts that are asked for under fixed names.
import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { runnerImport } from "vite";

const read = (path) => readFileSync(new URL(`../${path}`, import.meta.url));

/** Thai letters of the interface; the head script asks for them when a person reads Thai. */
function thaiFont() {
  const fontFile = "node_modules/@fontsource-variable/noto-sans-thai/files/noto-sans-thai-thai-wght-normal.woff2";
  return [
    { path: "thai-font.css", content: read("client/head/language/thai-font.css") },
    { path: "thai-font.woff2", content: read(fontFile) },
  ];
}

let pageFonts;

/** The fonts of the résumé designs, each read when it is asked for. */
async function designFonts() {
  const root = fileURLToPath(new URL("..", import.meta.url));
  pageFonts ??= runnerImport("./core/pages/html/font-faces.ts", { root, configFile: false, logLevel: "error" });
  const { module } = await pageFonts;
  return module.pageFontFiles().map((file) => ({
    path: `fonts/${file}`,
    get content() {
      return read(`node_modules/@fontsource/${file}`);
    },
  }));
}

export async function fontFiles() {
  return [...thaiFont(), ...(await designFonts())];
}
