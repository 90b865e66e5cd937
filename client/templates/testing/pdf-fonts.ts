import { join } from "node:path";
import pdfmake from "pdfmake";

/** Gives the generator its fonts from the packages, as the page gives them from its own origin. */
export function installPdfFonts(): void {
  const font = (name: string) => join("node_modules", name);
  const roboto = (style: string) => font(`pdfmake/build/fonts/Roboto/Roboto-${style}.ttf`);
  const thai = (style: string) => font(`@expo-google-fonts/noto-sans-thai/${style}/NotoSansThai_${style}.ttf`);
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
}
