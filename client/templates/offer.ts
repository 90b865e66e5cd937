/*
 * Names what two modules export, each behind its import function.
 */
import { offer } from "../common/surface";

offer(() => import("./area"), ["ceAnalyzeSource", "ceTemplatePdf"]);
offer(() => import("./dialog/CeTemplateDialog"), ["CeTemplateDialog"]);
