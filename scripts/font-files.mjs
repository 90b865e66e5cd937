// Fonts that are asked for under fixed names.
import { readFileSync } from "node:fs";
import { loadModule } from "./load-module.mjs";
import { thaiTtf, thaiWoff2 } from "./thai-font.mjs";

/** @param {string} path */
const read = (path) => readFileSync(new URL(`../${path}`, import.meta.url));

/** @type {Promise<typeof import("../core/pages/html/font-faces")> | undefined} */
let pageFonts;

/** The fonts of the résumé designs, each read when it is asked for. */
async function designFonts() {
  pageFonts ??= loadModule("core/pages/html/font-faces.ts");
  return (await pageFonts).pageFontFiles().map((file) => ({
    path: `fonts/${file}`,
    get content() {
      const font = read(`node_modules/@fontsource/${file}`);
      return file.includes("-thai-thai-") ? thaiWoff2(font) : font;
    },
  }));
}

/** The fonts that a PDF written on the device embeds, under the names of their own project. */
const PDF_FONTS = {
  "NotoSerif/hinted/ttf/NotoSerif-Regular.ttf": "noto-serif/400Regular/NotoSerif_400Regular.ttf",
  "NotoSerif/hinted/ttf/NotoSerif-Bold.ttf": "noto-serif/700Bold/NotoSerif_700Bold.ttf",
  "NotoSerif/hinted/ttf/NotoSerif-Italic.ttf": "noto-serif/400Regular_Italic/NotoSerif_400Regular_Italic.ttf",
  "NotoSerif/hinted/ttf/NotoSerif-BoldItalic.ttf": "noto-serif/700Bold_Italic/NotoSerif_700Bold_Italic.ttf",
  "NotoSansThai/hinted/ttf/NotoSansThai-Regular.ttf": "noto-sans-thai/400Regular/NotoSansThai_400Regular.ttf",
  "NotoSansThai/hinted/ttf/NotoSansThai-Bold.ttf": "noto-sans-thai/700Bold/NotoSansThai_700Bold.ttf",
};

function pdfFonts() {
  return Object.entries(PDF_FONTS).map(([path, file]) => ({
    path: `fonts/${path}`,
    get content() {
      const font = read(`node_modules/@expo-google-fonts/${file}`);
      return file.includes("Thai") ? thaiTtf(font) : font;
    },
  }));
}

export async function fontFiles() {
  return [...pdfFonts(), ...(await designFonts())];
}
