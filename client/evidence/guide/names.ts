// What the guide publishes.
import { publish } from "../../common/surface";
import { ZMEG_CSS } from "./GuideStyle";
import { ZM_EVIDENCE_GUIDE } from "./guide";
import { ZmegReel } from "./player/ZmegReel";
import { ZmegScene } from "./player/ZmegScene";
import { ZmEvidenceGuide } from "./ZmEvidenceGuide";
import { ZmEvidenceIntro, zmegIntroSeen } from "./ZmEvidenceIntro";
import { ZmEvidenceCtx, ZmEvidenceStrip } from "./ZmEvidenceStrip";

/**
 * Gives the types of what is handed over below. A new piece needs its name in both places: here
 * for the compiler, and in the call for the value.
 */
declare module "../../common/surface" {
  interface Surface {
    ZMEG_CSS: typeof ZMEG_CSS;
    ZM_EVIDENCE_GUIDE: typeof ZM_EVIDENCE_GUIDE;
    ZmegReel: typeof ZmegReel;
    ZmegScene: typeof ZmegScene;
    ZmEvidenceGuide: typeof ZmEvidenceGuide;
    ZmEvidenceIntro: typeof ZmEvidenceIntro;
    zmegIntroSeen: typeof zmegIntroSeen;
    ZmEvidenceCtx: typeof ZmEvidenceCtx;
    ZmEvidenceStrip: typeof ZmEvidenceStrip;
  }
}
// Runs while the module loads, so importing it is enough to make these names available on the
// surface.
publish({
  ZMEG_CSS,
  ZM_EVIDENCE_GUIDE,
  ZmegReel,
  ZmegScene,
  ZmEvidenceGuide,
  ZmEvidenceIntro,
  zmegIntroSeen,
  ZmEvidenceCtx,
  ZmEvidenceStrip,
});
