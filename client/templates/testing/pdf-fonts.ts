import { mkdtempSync, readFileSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import pdfmake from "pdfmake";
import { sayThaiWhole } from "../pdf/thai-letters";

/** Gives the generator its fonts from the packages, as the page gives them from its own origin. */
export async function installPdfFonts(): Promise<void> {
  // The build's scripts are plain JavaScript, which the client's types leave out.
  const script = resolve("scripts/thai-font.mjs");
  const { thaiTtf }: { thaiTtf: (font: Buffer) => Buffer } = await import(/* @vite-ignore */ script);
  const folder = mkdtempSync(join(tmpdir(), "zelmora-fonts-"));
  const font = (name: string) => join("node_modules", name);
  const roboto = (style: string) => font(`pdfmake/build/fonts/Roboto/Roboto-${style}.ttf`);
  const thai = (style: string) => {
    const file = join(folder, `${style}.ttf`);
    writeFileSync(
      file,
      thaiTtf(readFileSync(font(`@expo-google-fonts/noto-sans-thai/${style}/NotoSansThai_${style}.ttf`))),
    );
    return file;
  };
  pdfmake.setFonts({
    Roboto: {
      normal: roboto("Regular"),
      bold: roboto("Medium"),
      italics: roboto("Italic"),
      bolditalics: roboto("MediumItalic"),
    },
    NotoSansThai: { normal: thai("400Regular"), bold: thai("700Bold") },
  });
  pdfmake.setUrlAccessPolicy(() => false);
  pdfmake.setLocalAccessPolicy(() => true);
  await sayThaiWhole(pdfmake);
}
