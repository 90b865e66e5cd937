// What the start page needs only once there is a file: reading it, and its result.
import { publish } from "../../common/surface";
import { ZmParseMap } from "../parts/ParseMap";
import { zmOpenSavedResume } from "../shelf/open-saved";
import { ZmResumeSwitch } from "../shelf/ResumeSwitch";
import { heroFindings, zmQuickCheck } from "./quick-check";
import { ResultBoard } from "./ResultBoard";
import { zmReadForCheck } from "./read-for-check";

/**
 * One object under one name, so the start page gets the reader, the summary and the components
 * together.
 */
const ZM_QUICK_RESULT = { zmReadForCheck, zmQuickCheck, heroFindings, ResultBoard, ZmResumeSwitch };

/**
 * Merges these names into the Surface type. Keep the list in step with the call to publish below.
 */
declare module "../../common/surface" {
  interface Surface {
    ZM_QUICK_RESULT: typeof ZM_QUICK_RESULT;
    zmQuickCheck: typeof zmQuickCheck;
    ZmResumeSwitch: typeof ZmResumeSwitch;
    zmOpenSavedResume: typeof zmOpenSavedResume;
    ZmParseMap: typeof ZmParseMap;
  }
}
// Runs on import, so loading the module is enough to make the names available.
publish({ ZM_QUICK_RESULT, zmQuickCheck, ZmResumeSwitch, zmOpenSavedResume, ZmParseMap });
