// What the evidence route publishes.
import { publish } from "../common/surface";
import "./guide/names";
import { EvidenceRoute } from "./route/EvidenceRoute";
import { CareerWizard } from "./shell/CareerWizard";

declare module "../common/surface" {
  interface Surface {
    CareerWizard: typeof CareerWizard;
  }
}
// Publishing is a side effect of importing this module, so loading it is enough to offer both
// components.
publish({ EvidenceRoute, CareerWizard });
