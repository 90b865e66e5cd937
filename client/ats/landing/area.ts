// What the start page publishes.
import { publish } from "../../common/surface";
import { ZmParseMap } from "../parts/ParseMap";
import { zmOpenSavedResume } from "../shelf/open-saved";
import { ZmResumeSwitch } from "../shelf/ResumeSwitch";
import { LandingScreen } from "./LandingScreen";
import { zmQuickCheck } from "./quick-check";

declare module "../../common/surface" {
  interface Surface {
    zmQuickCheck: typeof zmQuickCheck;
    ZmResumeSwitch: typeof ZmResumeSwitch;
    zmOpenSavedResume: typeof zmOpenSavedResume;
    ZmParseMap: typeof ZmParseMap;
  }
}
publish({ LandingScreen, zmQuickCheck, ZmResumeSwitch, zmOpenSavedResume, ZmParseMap });
