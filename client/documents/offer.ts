import { offer } from "../common/surface";

offer(() => import("./files-area"), ["ceDownloadPdf", "ceDownloadPackage", "buildCvPdfDoc", "buildCoverPage"]);
