/*
 * Ties two modules to the names offered from them, each behind a dynamic import.
 */
import { offer } from "../common/surface";

offer(() => import("./area"), ["UploadScreen", "DashboardScreen"]);
offer(
  () => import("./landing/result-area"),
  ["ZM_QUICK_RESULT", "zmQuickCheck", "ZmResumeSwitch", "zmOpenSavedResume", "ZmParseMap"],
);
