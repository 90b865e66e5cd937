import { offer } from "../common/surface";

offer(() => import("./area"), ["ceAnalyzeSource", "ceTemplatePdf"]);
