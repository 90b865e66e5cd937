/*
 * Pairs exported names with dynamic imports, so the modules behind them can load later than this
 * one.
 */
import { offer } from "../common/surface";

offer(() => import("./area"), ["EvidenceRoute", "zmOpenPackage"]);
offer(() => import("./steps/upload-area"), ["WzAnswersUpload"]);
offer(() => import("./picks/saved/WzJobPicksOverview"), ["WzJobPicksOverview"]);
offer(() => import("./discovery/area"), ["EvidenceDiscoveryBanner"]);
