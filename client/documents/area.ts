// What the screens of the documents publish.
import { publish } from "../common/surface";
import { CeDocsSummary } from "./changes/CeDocsSummary";
import { CeOutputsTab } from "./tab/CeOutputsTab";
import { CeDeliverableView } from "./viewer/CeDeliverableView";

/**
 * Merged into the shared interface, so that callers get each component's own type by its name.
 */
declare module "../common/surface" {
  interface Surface {
    CeDeliverableView: typeof CeDeliverableView;
    CeDocsSummary: typeof CeDocsSummary;
  }
}
// Runs on import, so loading this module is what makes the pieces available.
publish({ CeOutputsTab, CeDeliverableView, CeDocsSummary });
