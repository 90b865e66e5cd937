import type * as PdfWriter from "pdfmake";
import type { ResumeDoc } from "../../../core/contract/resume";
import { pageSettings } from "../../../core/pages/page-settings";
import { buildDocPdf } from "../built-in-pdf";
import "./fonts";
import type { Closeness } from "./look";

/**
 * The gentlest first, each with how full a last page it can save. Even the closest leaves letters of 9.5 points and lines
 * a fifth taller than they are. A fuller page is one in its own right.
 */
const STEPS: readonly (Closeness & { takesIn: number })[] = [
  { air: 0.8, leading: 0.96, size: 1, takesIn: 0.1 },
  { air: 0.65, leading: 0.91, size: 1, takesIn: 0.17 },
  { air: 0.55, leading: 0.88, size: 0.97, takesIn: 0.24 },
  { air: 0.45, leading: 0.86, size: 0.95, takesIn: 0.3 },
];
/** In a longer document nobody minds, and every trial lays all of it out again. */
const MOST_PAGES = 4;

/**
 * Writes a résumé's own PDF. Where its last page would hold a few lines only, all is set a little closer to save that
 * page, unless the person chose the spacing.
 */
export async function docPdfBytes(
  writer: Pick<typeof PdfWriter, "createPdf">,
  doc: ResumeDoc,
  resumeUid?: string,
): Promise<Uint8Array<ArrayBuffer>> {
  const write = async (closer?: Closeness) => {
    const laid = { pages: 1, lowest: 0 };
    const definition = buildDocPdf(doc, { resumeUid, closer });
    const buffer = await writer
      .createPdf({
        ...definition,
        // Asked for every piece once all have their places.
        pageBreakBefore({ pages, startPosition: { pageNumber, verticalRatio } }) {
          if (laid.pages !== pages) Object.assign(laid, { pages, lowest: 0 });
          if (pageNumber === pages) laid.lowest = Math.max(laid.lowest, verticalRatio);
          return false;
        },
      })
      .getBuffer();
    return { ...laid, bytes: new Uint8Array(buffer) };
  };
  const designed = await write();
  const { pages, lowest, bytes } = designed;
  const { marginX, gap, leading } = pageSettings(doc.theme);
  const isChosen = [marginX, gap, leading, doc.theme?.fontSize].some((setting) => setting !== undefined);
  if (isChosen || pages < 2 || pages > MOST_PAGES) return bytes;
  for (const step of STEPS.filter(({ takesIn }) => lowest <= takesIn)) {
    const closer = await write(step);
    if (closer.pages < pages) return closer.bytes;
  }
  return bytes;
}
