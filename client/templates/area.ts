// What the résumé designs and their PDF files publish.

import { RT_FONTS } from "../../core/contract/fonts";
import {
  RT_CATALOG,
  RT_DRAFTS,
  RT_NEW_IDS,
  rtApplyOfficial,
  rtIsOfficial,
  rtOfficialConfig,
} from "../../core/pages/catalogue/catalogue";
import { rtSampleDoc } from "../../core/pages/catalogue/sample-document";
import { rtNormalize } from "../../core/pages/normalize";
import { rtBuildHtml } from "../../core/pages/page-document";
import { rtFromTheme, rtOriginalOf, rtTemplateOf } from "../../core/pages/worn-design";
import { publish } from "../common/surface";
import { buildDocPdf } from "./built-in-pdf";
import { CeTemplateFrame } from "./frame/CeTemplateFrame";
import { CeTemplatePages } from "./frame/CeTemplatePages";
import { ceTemplatePrint } from "./frame/print";
import { ceAnalyzeSource } from "./imaging/analyze-source";
import { ceColorGrid } from "./imaging/colour-grid";
import { ceImagePage, ceRenderPdfPages } from "./imaging/page-images";
import { ceCropPhoto, ceShapePhoto } from "./imaging/portrait";
import { RT_BUILTIN } from "./offered-designs";
import { CeResumePreview } from "./pdf/CeResumePreview";
import { ceDownloadDoc } from "./pdf/download";
import { docRuns } from "./pdf/runs";
import { ceTemplatePdf } from "./server-pdf";

/**
 * Adding a name here both publishes it and gives it a type on the surface, because the type below
 * is inferred from this object. Renaming a key therefore changes what users of the surface must
 * ask for.
 */
const pieces = {
  RT_FONTS,
  RT_BUILTIN,
  RT_CATALOG,
  RT_DRAFTS,
  RT_NEW_IDS,
  rtApplyOfficial,
  rtIsOfficial,
  rtOfficialConfig,
  rtSampleDoc,
  rtNormalize,
  rtFromTheme,
  rtTemplateOf,
  rtOriginalOf,
  rtBuildHtml,
  CeTemplateFrame,
  CeTemplatePages,
  ceTemplatePdf,
  ceTemplatePrint,
  buildDocPdf,
  docRuns,
  ceDownloadDoc,
  CeResumePreview,
  ceRenderPdfPages,
  ceImagePage,
  ceColorGrid,
  ceCropPhoto,
  ceShapePhoto,
};

type Pieces = typeof pieces;
/**
 * Merges the pieces into the Surface interface declared in common/surface. This exists for the
 * type checker only; the values get there through the publish call.
 */
declare module "../common/surface" {
  interface Surface extends Pieces {}
}
// Runs as soon as the module is imported, so the import itself has an effect. ceAnalyzeSource is
// added outside pieces, and so this declaration does not put it on the Surface type.
publish({ ...pieces, ceAnalyzeSource });
