import "../../common/libraries";
import { settings } from "../../common/settings";
import { sayThaiWhole } from "./thai-letters";

const fontAt = (path: string) => `${settings.webOrigin}${settings.appPath}fonts/${path}.ttf`;
const serif = (style: string) => fontAt(`NotoSerif/hinted/ttf/NotoSerif-${style}`);
const thai = (style: string) => fontAt(`NotoSansThai/hinted/ttf/NotoSansThai-${style}`);

const FONTS = {
  NotoSerif: {
    normal: serif("Regular"),
    bold: serif("Bold"),
    italics: serif("Italic"),
    bolditalics: serif("BoldItalic"),
  },
  // Thai has no italics.
  NotoSansThai: { normal: thai("Regular"), bold: thai("Bold"), italics: thai("Regular"), bolditalics: thai("Bold") },
};

/** Gives the PDF generator the fonts it does not bring along. Without the generator it does nothing. */
export async function ZM_REGISTER_PDF_FONTS(): Promise<void> {
  const writer = window.pdfMake;
  if (!writer?.addFonts) return;
  writer.addFonts(FONTS);
  // It would otherwise fetch every font again for every document.
  if ("setUrlResourceCaching" in writer && typeof writer.setUrlResourceCaching === "function") {
    writer.setUrlResourceCaching(true);
  }
  await sayThaiWhole(writer);
}

window.ZM_REGISTER_PDF_FONTS = ZM_REGISTER_PDF_FONTS;
// Another area may have loaded the generator before. Without these fonts its own stay usable.
ZM_REGISTER_PDF_FONTS().catch(() => {});
