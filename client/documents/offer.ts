/*
 * Ties names to two chunks; each import waits inside a function.
 */
import { offer } from "../common/surface";

offer(() => import("./files-area"), ["ceDownloadPdf", "ceDownloadPackage", "buildCvPdfDoc", "buildCoverPage"]);
offer(() => import("./area"), ["CeOutputsTab", "CeDeliverableView", "CeDocsSummary"]);
