// What turns documents into files. It needs no screen, so it is a chunk of its own.
import { publish } from "../common/surface";
import { ceDownloadPdf } from "./download-pdf";
import { ceDownloadPackage } from "./package/download";
import { buildCoverPage } from "./pdf/cover-page";
import { buildCvPdfDoc } from "./pdf/cv";
import { ceMarkdown } from "./text/markdown";

declare module "../common/surface" {
  interface Surface {
    ceDownloadPdf: typeof ceDownloadPdf;
    ceDownloadPackage: typeof ceDownloadPackage;
    ceMarkdown: typeof ceMarkdown;
  }
}
publish({ ceDownloadPdf, ceDownloadPackage, ceMarkdown, buildCvPdfDoc, buildCoverPage });
