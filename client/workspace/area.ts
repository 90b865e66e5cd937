// What the workspace publishes.
import { publish } from "../common/surface";
import { CeAccountDownloads } from "./data/CeAccountDownloads";
import { CareerScreen } from "./screen/CareerScreen";

/**
 * Declaration merging adds both components to `Surface`, so their published names carry the
 * components' own types.
 */
declare module "../common/surface" {
  interface Surface {
    CareerScreen: typeof CareerScreen;
    CeAccountDownloads: typeof CeAccountDownloads;
  }
}
publish({ CareerScreen, CeAccountDownloads });
